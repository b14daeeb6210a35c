// Written by drawing/pictures/draw.ts: change the drawings there and run it again.
import type { ImageSourcePropType } from 'react-native';

// Looked up when first used: the first screen needs ten of them.
const pictures = {
  // logos
  get logo() {
    return require('../assets/images/logos/logo.png');
  },
  // Key, file name and folder go together: the key `appLogo` is the file `appLogo.png` in the
  // folder that the group's comment names, `logos`. The path starts from `src/core`, so
  // `../assets/images/logos/appLogo.png` is `src/assets/images/logos/appLogo.png`. Moving this
  // module breaks every path in it.
  get appLogo() {
    return require('../assets/images/logos/appLogo.png');
  },

  // mainTabs
  get mainTabsDashboard() {
    return require('../assets/images/mainTabs/mainTabsDashboard.png');
  },
  // The groups are only comments and folders. The object itself is flat, so a key has to be unique
  // across all groups, not just within its own. With a name defined twice, the later getter would
  // win at run time, and the test would find the key twice in the source but once in
  // `Object.keys`.
  get mainTabsDashboardActive() {
    return require('../assets/images/mainTabs/mainTabsDashboardActive.png');
  },
  // A getter runs its `require` on each read, but the module system keeps the result of the first
  // one. Reading `images.mainTabsMore` in every render therefore gives the same value again and
  // loads nothing anew.
  get mainTabsMore() {
    return require('../assets/images/mainTabs/mainTabsMore.png');
  },
  // Each tab has two keys, the plain one and the same name with `Active` at the end:
  // `mainTabsMore` and `mainTabsMoreActive`. A tab added or renamed needs both, because nothing
  // here derives one from the other and the test does not look for pairs.
  get mainTabsMoreActive() {
    return require('../assets/images/mainTabs/mainTabsMoreActive.png');
  },
  get mainTabsDiet() {
    return require('../assets/images/mainTabs/mainTabsDiet.png');
  },
  // The path stays a literal inside `require`, since the React Native bundler collects assets by
  // reading the source and not by running it. A path put together from a variable at run time
  // could not be resolved, which is why there is one getter per picture and no helper that takes a
  // name.
  get mainTabsDietActive() {
    return require('../assets/images/mainTabs/mainTabsDietActive.png');
  },
  get mainTabsTraining() {
    return require('../assets/images/mainTabs/mainTabsTraining.png');
  },
  // The getters put off the loading of a picture and not its delivery: the bundler sees every
  // `require` here, so a picture ships with the app even if its key is never read.
  get mainTabsTrainingActive() {
    return require('../assets/images/mainTabs/mainTabsTrainingActive.png');
  },
  get mainTabsMovara() {
    return require('../assets/images/mainTabs/mainTabsMovara.png');
  },
  // Whatever reads all the values runs all the getters. `Object.values(images)` or a spread such
  // as `{ ...images }` would load every picture at once and undo the lookup on first use, while
  // `Object.keys(images)` or `key in images` loads none.
  get mainTabsMovaraActive() {
    return require('../assets/images/mainTabs/mainTabsMovaraActive.png');
  },
  get mainTabsSocial() {
    return require('../assets/images/mainTabs/mainTabsSocial.png');
  },
  // There are getters and no setters, so a picture cannot be swapped at run time: an assignment
  // throws in strict mode, which ES modules always use, and the `Readonly` type of `images`
  // already refuses it at compile time.
  get mainTabsSocialActive() {
    return require('../assets/images/mainTabs/mainTabsSocialActive.png');
  },

  // introSlides
  get introSliderHello() {
    return require('../assets/images/introSlides/introSliderHello.webp');
  },
  // The slides are `.webp` files, while other groups hold `.png` or `.jpg`. The extension is part
  // of the path, so converting a picture to another format means changing its path here as well;
  // the key, and with it the code that uses the picture, can stay.
  get introSliderCalories() {
    return require('../assets/images/introSlides/introSliderCalories.webp');
  },
  // The key is spelled `Pedometr`, in the file name too, and a lookup has to copy it exactly.
  // `images['introSliderPedometer']` would still compile through the `Record<string, …>` half of
  // the type and give `undefined`.
  get introSliderPedometr() {
    return require('../assets/images/introSlides/introSliderPedometr.webp');
  },
  get introSliderTrainingLog() {
    return require('../assets/images/introSlides/introSliderTrainingLog.webp');
  },
  get introSliderArticles() {
    return require('../assets/images/introSlides/introSliderArticles.webp');
  },
  // The position of a getter has no effect on a lookup by key. It matters only to the test, which
  // compares the order in the source with the order of `Object.keys`; both come from this object,
  // so moving a whole getter keeps them equal.
  get introSliderIrrigation() {
    return require('../assets/images/introSlides/introSliderIrrigation.webp');
  },
  get introSliderBarcodeScanner() {
    return require('../assets/images/introSlides/introSliderBarcodeScanner.webp');
  },
  get introSliderChallenges() {
    return require('../assets/images/introSlides/introSliderChallenges.webp');
  },
  get introSliderMetamorphosis() {
    return require('../assets/images/introSlides/introSliderMetamorphosis.webp');
  },

  // waterGlasses
  get irrigationGlassFull() {
    return require('../assets/images/waterGlasses/irrigationGlassFull.png');
  },
  get irrigationGlassEmpty() {
    return require('../assets/images/waterGlasses/irrigationGlassEmpty.png');
  },
  // This key starts with the whole of `irrigationGlassEmpty`, yet the two are separate pictures. A
  // lookup compares the complete key, so code that filters keys by their beginning would catch
  // both.
  get irrigationGlassEmptyTarget() {
    return require('../assets/images/waterGlasses/irrigationGlassEmptyTarget.png');
  },
  get irrigationGlassAdd() {
    return require('../assets/images/waterGlasses/irrigationGlassAdd.png');
  },
  get irrigationGlassGoal() {
    return require('../assets/images/waterGlasses/irrigationGlassGoal.png');
  },

  // challengeCategories
  get challengesSweets() {
    return require('../assets/images/challengeCategories/challengesSweets.png');
  },
  // The keys of this group and those of the next both begin with `challenges`, so the prefix alone
  // does not tell a category from a duration; the durations go on with `Badge`.
  get challengesChocolate() {
    return require('../assets/images/challengeCategories/challengesChocolate.png');
  },
  get challengesFastFood() {
    return require('../assets/images/challengeCategories/challengesFastFood.png');
  },
  get challengesPizza() {
    return require('../assets/images/challengeCategories/challengesPizza.png');
  },
  get challengesAlcohol() {
    return require('../assets/images/challengeCategories/challengesAlcohol.png');
  },
  get challengesCigarettes() {
    return require('../assets/images/challengeCategories/challengesCigarettes.png');
  },

  // challengeDurations
  get challengesBadge3days() {
    return require('../assets/images/challengeDurations/challengesBadge3days.png');
  },
  // The number of days sits inside the key: 7 gives `challengesBadge7days`. Only 3, 7, 30, 90, 180
  // and 365 have a picture, so a key built for 14 days, `challengesBadge14days`, gives
  // `undefined`, and the caller needs something to show in that case.
  get challengesBadge7days() {
    return require('../assets/images/challengeDurations/challengesBadge7days.png');
  },
  get challengesBadge30days() {
    return require('../assets/images/challengeDurations/challengesBadge30days.png');
  },
  get challengesBadge90days() {
    return require('../assets/images/challengeDurations/challengesBadge90days.png');
  },
  get challengesBadge180days() {
    return require('../assets/images/challengeDurations/challengesBadge180days.png');
  },
  // Adding a duration takes a drawing, its file and a getter of this shape. The test then reads
  // the new file, fails if it cannot be opened, and fails as well if its bytes equal those of
  // another picture.
  get challengesBadge365days() {
    return require('../assets/images/challengeDurations/challengesBadge365days.png');
  },

  // menuIcons
  get navDietLog() {
    return require('../assets/images/menuIcons/navDietLog.png');
  },
  // The menu's keys share the prefix `nav`, which keeps them apart from pictures on the same
  // subject elsewhere: `navMeasurements` is here, `badge_measurements` is among the badges, and
  // both can live in the one flat object.
  get navSupplementation() {
    return require('../assets/images/menuIcons/navSupplementation.png');
  },
  get navChat() {
    return require('../assets/images/menuIcons/navChat.png');
  },
  get navShoppingList() {
    return require('../assets/images/menuIcons/navShoppingList.png');
  },
  get navShop() {
    return require('../assets/images/menuIcons/navShop.png');
  },
  get navTrainingLog() {
    return require('../assets/images/menuIcons/navTrainingLog.png');
  },
  // Code that takes a key as a parameter does better with `ImageKey` than with `string`. With
  // `ImageKey` a wrong name is a compile error and the result is a picture; with `string` the
  // result may be `undefined` and has to be handled.
  get navExercisesAtlas() {
    return require('../assets/images/menuIcons/navExercisesAtlas.png');
  },
  get navExchangeMeals() {
    return require('../assets/images/menuIcons/navExchangeMeals.png');
  },
  get navCalculators() {
    return require('../assets/images/menuIcons/navCalculators.png');
  },
  get navNotifications() {
    return require('../assets/images/menuIcons/navNotifications.png');
  },
  get navMeasurements() {
    return require('../assets/images/menuIcons/navMeasurements.png');
  },
  get navChallenges() {
    return require('../assets/images/menuIcons/navChallenges.png');
  },
  get navArticles() {
    return require('../assets/images/menuIcons/navArticles.png');
  },
  get navMotivation() {
    return require('../assets/images/menuIcons/navMotivation.png');
  },
  // `navMotivationClips` is the menu's icon, while the numbered clips have keys of their own
  // further down, such as `motivationClips_1`. The two groups differ in prefix and in file type,
  // `.png` here and `.jpg` there.
  get navMotivationClips() {
    return require('../assets/images/menuIcons/navMotivationClips.png');
  },
  get navGallery() {
    return require('../assets/images/menuIcons/navGallery.png');
  },
  get navRecommendationsPages() {
    return require('../assets/images/menuIcons/navRecommendationsPages.png');
  },
  get navTrainingPlan() {
    return require('../assets/images/menuIcons/navTrainingPlan.png');
  },
  get navDietPlan() {
    return require('../assets/images/menuIcons/navDietPlan.png');
  },
  get navDietPartner() {
    return require('../assets/images/menuIcons/navDietPartner.png');
  },
  // Related pictures have to be different files in content too. If `navMovara.png` were a
  // byte-for-byte copy of `mainTabsMovara.png`, both would get the same SHA-1 digest and the test
  // would report the two keys together.
  get navMovara() {
    return require('../assets/images/menuIcons/navMovara.png');
  },
  get navPp() {
    return require('../assets/images/menuIcons/navPp.png');
  },
  get navPpEarn() {
    return require('../assets/images/menuIcons/navPpEarn.png');
  },
  get navCaloriesTable() {
    return require('../assets/images/menuIcons/navCaloriesTable.png');
  },

  // videoLogos
  get movaraLogo() {
    return require('../assets/images/videoLogos/movaraLogo.png');
  },
  // One logo in three forms is three keys, each with its own file. A copied file cannot hold the
  // place of a form that is not drawn yet, because the test refuses equal contents; a difference
  // of a single byte is enough to pass.
  get movaraLogoWhite() {
    return require('../assets/images/videoLogos/movaraLogoWhite.png');
  },
  get movaraLogoBasic() {
    return require('../assets/images/videoLogos/movaraLogoBasic.png');
  },

  // measurements
  get measurementsArm() {
    return require('../assets/images/measurements/measurementsArm.png');
  },
  // The key without an ending and the one with `Female` make a pair: `measurementsArm` and
  // `measurementsArmFemale`. Arm, chest, belly, hips, thigh, calf and height follow this scheme,
  // so there is no `measurementsArmMale` to ask for.
  get measurementsArmFemale() {
    return require('../assets/images/measurements/measurementsArmFemale.png');
  },
  get measurementsChest() {
    return require('../assets/images/measurements/measurementsChest.png');
  },
  get measurementsChestFemale() {
    return require('../assets/images/measurements/measurementsChestFemale.png');
  },
  get measurementsBelly() {
    return require('../assets/images/measurements/measurementsBelly.png');
  },
  get measurementsBellyFemale() {
    return require('../assets/images/measurements/measurementsBellyFemale.png');
  },
  get measurementsHips() {
    return require('../assets/images/measurements/measurementsHips.png');
  },
  get measurementsHipsFemale() {
    return require('../assets/images/measurements/measurementsHipsFemale.png');
  },
  get measurementsThigh() {
    return require('../assets/images/measurements/measurementsThigh.png');
  },
  get measurementsThighFemale() {
    return require('../assets/images/measurements/measurementsThighFemale.png');
  },
  get measurementsCalf() {
    return require('../assets/images/measurements/measurementsCalf.png');
  },
  get measurementsCalfFemale() {
    return require('../assets/images/measurements/measurementsCalfFemale.png');
  },
  get measurementsHeight() {
    return require('../assets/images/measurements/measurementsHeight.png');
  },
  get measurementsHeightFemale() {
    return require('../assets/images/measurements/measurementsHeightFemale.png');
  },
  // Weight is the exception in this group, with one picture and no `Female` form. Code that
  // appends `Female` to every measurement would ask for `measurementsWeightFemale` and get
  // `undefined`.
  get measurementsWeight() {
    return require('../assets/images/measurements/measurementsWeight.png');
  },
  // The info pictures name both forms, `Male` and `Female`, unlike the body parts, whose first
  // form has no ending. A plain `measurementsInfo` does not exist.
  get measurementsInfoMale() {
    return require('../assets/images/measurements/measurementsInfoMale.png');
  },
  get measurementsInfoFemale() {
    return require('../assets/images/measurements/measurementsInfoFemale.png');
  },

  // breathing
  get breath_focus() {
    return require('../assets/images/breathing/breath_focus.png');
  },
  // From this group on, many keys are written with underscores, as in `breath_calm`. The style is
  // part of the key: `breathCalm` is another string and finds nothing.
  get breath_calm() {
    return require('../assets/images/breathing/breath_calm.png');
  },
  get breath_sleep() {
    return require('../assets/images/breathing/breath_sleep.png');
  },
  get breath_health() {
    return require('../assets/images/breathing/breath_health.png');
  },

  // trainingRestrictions
  get trainingRestrictionsElbows() {
    return require('../assets/images/trainingRestrictions/trainingRestrictionsElbows.png');
  },
  // Singular and plural differ within this group, `Elbows` and `Knees` but `Wrist`, so a key
  // cannot be formed by one rule from the name of a joint; the exact text has to be kept.
  get trainingRestrictionsEpisodeLumbar() {
    return require('../assets/images/trainingRestrictions/trainingRestrictionsEpisodeLumbar.png');
  },
  get trainingRestrictionsKnees() {
    return require('../assets/images/trainingRestrictions/trainingRestrictionsKnees.png');
  },
  get trainingRestrictionsWrist() {
    return require('../assets/images/trainingRestrictions/trainingRestrictionsWrist.png');
  },

  // activities
  get activities_aerobics() {
    return require('../assets/images/activities/activities_aerobics.png');
  },
  // The activities follow no alphabetical order, and none is needed. A search by key does not
  // depend on position, so a new activity may go anywhere in the group as long as it is a complete
  // getter.
  get activities_babington() {
    return require('../assets/images/activities/activities_babington.png');
  },
  get activities_box() {
    return require('../assets/images/activities/activities_box.png');
  },
  get activities_golf() {
    return require('../assets/images/activities/activities_golf.png');
  },
  get activities_yoga() {
    return require('../assets/images/activities/activities_yoga.png');
  },
  get activities_horse() {
    return require('../assets/images/activities/activities_horse.png');
  },
  get activities_skateboarding() {
    return require('../assets/images/activities/activities_skateboarding.png');
  },
  get activities_skating() {
    return require('../assets/images/activities/activities_skating.png');
  },
  get activities_bowling() {
    return require('../assets/images/activities/activities_bowling.png');
  },
  // Cycling appears under three beginnings: `activities_bike10` and `activities_bike20` here,
  // `activities_bicycling_…` further down, and `activities_bike_stat_…` at the end of the group.
  // They are separate keys with separate files, and none of them falls back to another.
  get activities_bike10() {
    return require('../assets/images/activities/activities_bike10.png');
  },
  get activities_bike20() {
    return require('../assets/images/activities/activities_bike20.png');
  },
  get activities_basketball() {
    return require('../assets/images/activities/activities_basketball.png');
  },
  get activities_pilates() {
    return require('../assets/images/activities/activities_pilates.png');
  },
  get activities_pingpong() {
    return require('../assets/images/activities/activities_pingpong.png');
  },
  get activities_swimming() {
    return require('../assets/images/activities/activities_swimming.png');
  },
  get activities_squash() {
    return require('../assets/images/activities/activities_squash.png');
  },
  get activities_football() {
    return require('../assets/images/activities/activities_football.png');
  },
  get activities_handball() {
    return require('../assets/images/activities/activities_handball.png');
  },
  get activities_volleyball() {
    return require('../assets/images/activities/activities_volleyball.png');
  },
  get activities_tennis() {
    return require('../assets/images/activities/activities_tennis.png');
  },
  get activities_rowing() {
    return require('../assets/images/activities/activities_rowing.png');
  },
  get activities_climbing() {
    return require('../assets/images/activities/activities_climbing.png');
  },
  get activities_zumba() {
    return require('../assets/images/activities/activities_zumba.png');
  },
  get activities_trainingPlan() {
    return require('../assets/images/activities/activities_trainingPlan.png');
  },
  get activities_walking() {
    return require('../assets/images/activities/activities_walking.png');
  },
  get activities_briskWalking() {
    return require('../assets/images/activities/activities_briskWalking.png');
  },
  // The gym pictures are numbered 1 to 3 and there is no plain `activities_gym`. Dropping the
  // number gives `undefined` and not the first of them.
  get activities_gym_1() {
    return require('../assets/images/activities/activities_gym_1.png');
  },
  get activities_gym_2() {
    return require('../assets/images/activities/activities_gym_2.png');
  },
  get activities_gym_3() {
    return require('../assets/images/activities/activities_gym_3.png');
  },
  get activities_jogging() {
    return require('../assets/images/activities/activities_jogging.png');
  },
  get activities_joggingInPlace() {
    return require('../assets/images/activities/activities_joggingInPlace.png');
  },
  get activities_joggingOnMiniTramp() {
    return require('../assets/images/activities/activities_joggingOnMiniTramp.png');
  },
  // Names here are limited to letters, digits and underscores, because the test finds a key with
  // `\w+`. A quoted key with a dot or a hyphen would be valid in the object but would not be found
  // in the source, and the comparison with `Object.keys` would fail.
  get activities_running_6_4_kmph() {
    return require('../assets/images/activities/activities_running_6_4_kmph.png');
  },
  // The zero after the second underscore belongs to the key. `activities_running_8_0_kmph` is
  // found, `activities_running_8_kmph` is not, so a number formatted without its trailing zero
  // misses this picture.
  get activities_running_8_0_kmph() {
    return require('../assets/images/activities/activities_running_8_0_kmph.png');
  },
  get activities_running_8_4_kmph() {
    return require('../assets/images/activities/activities_running_8_4_kmph.png');
  },
  get activities_running_9_7_kmph() {
    return require('../assets/images/activities/activities_running_9_7_kmph.png');
  },
  get activities_running_10_8_kmph() {
    return require('../assets/images/activities/activities_running_10_8_kmph.png');
  },
  get activities_runningCrossCountry() {
    return require('../assets/images/activities/activities_runningCrossCountry.png');
  },
  get activities_runningStairsUp() {
    return require('../assets/images/activities/activities_runningStairsUp.png');
  },
  // However long the line gets, the path stays one single-quoted string on the same line as
  // `require(`. Split with `+` or moved to a line of its own, it would no longer match the test's
  // expression, and the key would be reported as missing from the source.
  get activities_runningPushingWheelchairOrBabyCarrier() {
    return require('../assets/images/activities/activities_runningPushingWheelchairOrBabyCarrier.png');
  },
  get activities_own() {
    return require('../assets/images/activities/activities_own.png');
  },
  // This group mixes two styles: `activities_briskWalking` in camel case and
  // `activities_nordic_walking` with underscores. Neither can be turned into the other by a common
  // rule, so a key that comes from data has to arrive in exactly the form written here.
  get activities_nordic_walking() {
    return require('../assets/images/activities/activities_nordic_walking.png');
  },
  get activities_aqua_aerobic() {
    return require('../assets/images/activities/activities_aqua_aerobic.png');
  },
  get activities_backpacking_hiking() {
    return require('../assets/images/activities/activities_backpacking_hiking.png');
  },
  get activities_beach_handball() {
    return require('../assets/images/activities/activities_beach_handball.png');
  },
  get activities_beach_running() {
    return require('../assets/images/activities/activities_beach_running.png');
  },
  get activities_beach_volleyball() {
    return require('../assets/images/activities/activities_beach_volleyball.png');
  },
  get activities_beach_walking() {
    return require('../assets/images/activities/activities_beach_walking.png');
  },
  get activities_bicycling_8_5_kmph() {
    return require('../assets/images/activities/activities_bicycling_8_5_kmph.png');
  },
  get activities_bicycling_15_0_kmph() {
    return require('../assets/images/activities/activities_bicycling_15_0_kmph.png');
  },
  // Here the number has no decimal part, unlike `activities_bicycling_15_0_kmph` just above.
  // Formatting every speed with one decimal turns 20 into `20_0`, and
  // `activities_bicycling_20_0_kmph` gives `undefined`.
  get activities_bicycling_20_kmph() {
    return require('../assets/images/activities/activities_bicycling_20_kmph.png');
  },
  get activities_bicycling_22_5_kmph() {
    return require('../assets/images/activities/activities_bicycling_22_5_kmph.png');
  },
  get activities_bicycling_25_7_kmph() {
    return require('../assets/images/activities/activities_bicycling_25_7_kmph.png');
  },
  get activities_bicycling_30_5_kmph() {
    return require('../assets/images/activities/activities_bicycling_30_5_kmph.png');
  },
  // This key and the one before it differ in a single digit, 30_5 and 30_6, and still need two
  // distinct drawings, as equal files would fail the test.
  get activities_bicycling_30_6_kmph() {
    return require('../assets/images/activities/activities_bicycling_30_6_kmph.png');
  },
  get activities_bicycling_pleasure() {
    return require('../assets/images/activities/activities_bicycling_pleasure.png');
  },
  get activities_bodyweight_home() {
    return require('../assets/images/activities/activities_bodyweight_home.png');
  },
  // The three `calisthenics` keys end in `light`, `moderate` and `vigorous`, but `poledance` has
  // only `light` and `vigorous`. A level that exists for one activity need not exist for another.
  get activities_calisthenics_light() {
    return require('../assets/images/activities/activities_calisthenics_light.png');
  },
  get activities_calisthenics_moderate() {
    return require('../assets/images/activities/activities_calisthenics_moderate.png');
  },
  get activities_calisthenics_vigorous() {
    return require('../assets/images/activities/activities_calisthenics_vigorous.png');
  },
  get activities_crossfit() {
    return require('../assets/images/activities/activities_crossfit.png');
  },
  get activities_gymnastics() {
    return require('../assets/images/activities/activities_gymnastics.png');
  },
  get activities_hockey_speedskating() {
    return require('../assets/images/activities/activities_hockey_speedskating.png');
  },
  get activities_ice_dancing() {
    return require('../assets/images/activities/activities_ice_dancing.png');
  },
  get activities_iceskating_general() {
    return require('../assets/images/activities/activities_iceskating_general.png');
  },
  get activities_iceskating_less9kmph() {
    return require('../assets/images/activities/activities_iceskating_less9kmph.png');
  },
  get activities_iceskating_more9mph() {
    return require('../assets/images/activities/activities_iceskating_more9mph.png');
  },
  get activities_kayaking() {
    return require('../assets/images/activities/activities_kayaking.png');
  },
  get activities_kitesurfing() {
    return require('../assets/images/activities/activities_kitesurfing.png');
  },
  get activities_martial_arts() {
    return require('../assets/images/activities/activities_martial_arts.png');
  },
  get activities_mountain_bicycling() {
    return require('../assets/images/activities/activities_mountain_bicycling.png');
  },
  get activities_mountain_race() {
    return require('../assets/images/activities/activities_mountain_race.png');
  },
  get activities_paddleboarding() {
    return require('../assets/images/activities/activities_paddleboarding.png');
  },
  get activities_poledance_light() {
    return require('../assets/images/activities/activities_poledance_light.png');
  },
  get activities_poledance_vigorous() {
    return require('../assets/images/activities/activities_poledance_vigorous.png');
  },
  // `activities_rowing_ergometer` stands beside the plain `activities_rowing` above. The longer
  // key does not lead back to the shorter one; if a fallback is wanted, the caller has to do a
  // second lookup.
  get activities_rowing_ergometer() {
    return require('../assets/images/activities/activities_rowing_ergometer.png');
  },
  get activities_sailing() {
    return require('../assets/images/activities/activities_sailing.png');
  },
  get activities_scuba_diving() {
    return require('../assets/images/activities/activities_scuba_diving.png');
  },
  get activities_step_aerobic() {
    return require('../assets/images/activities/activities_step_aerobic.png');
  },
  get activities_surfing() {
    return require('../assets/images/activities/activities_surfing.png');
  },
  get activities_tabata() {
    return require('../assets/images/activities/activities_tabata.png');
  },
  get activities_water_skiing() {
    return require('../assets/images/activities/activities_water_skiing.png');
  },
  get activities_windsurfing() {
    return require('../assets/images/activities/activities_windsurfing.png');
  },
  get activities_soccer_goalkeeper() {
    return require('../assets/images/activities/activities_soccer_goalkeeper.png');
  },
  get activities_snowboard() {
    return require('../assets/images/activities/activities_snowboard.png');
  },
  get activities_skiing_slalom() {
    return require('../assets/images/activities/activities_skiing_slalom.png');
  },
  get activities_skiing_offroad() {
    return require('../assets/images/activities/activities_skiing_offroad.png');
  },
  get activities_skiing_downhill() {
    return require('../assets/images/activities/activities_skiing_downhill.png');
  },
  get activities_skiing_cross() {
    return require('../assets/images/activities/activities_skiing_cross.png');
  },
  get activities_ski_jump() {
    return require('../assets/images/activities/activities_ski_jump.png');
  },
  // The numbers in this trio are 30, 100 and 160. No rounding to the nearest one takes place, so a
  // value of 90 has no picture until the caller has mapped it to one of the three.
  get activities_bike_stat_30() {
    return require('../assets/images/activities/activities_bike_stat_30.png');
  },
  get activities_bike_stat_100() {
    return require('../assets/images/activities/activities_bike_stat_100.png');
  },
  get activities_bike_stat_160() {
    return require('../assets/images/activities/activities_bike_stat_160.png');
  },

  // avatars
  get avatarDefaultMale() {
    return require('../assets/images/avatars/avatarDefaultMale.png');
  },
  // There are two defaults and no neutral `avatarDefault`. Code that does not know which of the
  // two applies has to choose one itself, since the shorter key gives `undefined`.
  get avatarDefaultFemale() {
    return require('../assets/images/avatars/avatarDefaultFemale.png');
  },

  // motivationClips
  get motivationClips_1() {
    return require('../assets/images/motivationClips/motivationClips_1.jpg');
  },
  get motivationClips_2() {
    return require('../assets/images/motivationClips/motivationClips_2.jpg');
  },
  get motivationClips_3() {
    return require('../assets/images/motivationClips/motivationClips_3.jpg');
  },
  get motivationClips_4() {
    return require('../assets/images/motivationClips/motivationClips_4.jpg');
  },
  // The numbers have gaps: 5, 7, 11, 13, 14, 16 and 17 are absent, while 18 to 30 are complete. A
  // loop from 1 to 30 that builds `motivationClips_${n}` would therefore get `undefined` seven
  // times; the number identifies a clip and is not a position in a list.
  get motivationClips_6() {
    return require('../assets/images/motivationClips/motivationClips_6.jpg');
  },
  get motivationClips_8() {
    return require('../assets/images/motivationClips/motivationClips_8.jpg');
  },
  get motivationClips_9() {
    return require('../assets/images/motivationClips/motivationClips_9.jpg');
  },
  get motivationClips_10() {
    return require('../assets/images/motivationClips/motivationClips_10.jpg');
  },
  get motivationClips_12() {
    return require('../assets/images/motivationClips/motivationClips_12.jpg');
  },
  get motivationClips_15() {
    return require('../assets/images/motivationClips/motivationClips_15.jpg');
  },
  get motivationClips_18() {
    return require('../assets/images/motivationClips/motivationClips_18.jpg');
  },
  get motivationClips_19() {
    return require('../assets/images/motivationClips/motivationClips_19.jpg');
  },
  get motivationClips_20() {
    return require('../assets/images/motivationClips/motivationClips_20.jpg');
  },
  get motivationClips_21() {
    return require('../assets/images/motivationClips/motivationClips_21.jpg');
  },
  get motivationClips_22() {
    return require('../assets/images/motivationClips/motivationClips_22.jpg');
  },
  get motivationClips_23() {
    return require('../assets/images/motivationClips/motivationClips_23.jpg');
  },
  get motivationClips_24() {
    return require('../assets/images/motivationClips/motivationClips_24.jpg');
  },
  get motivationClips_25() {
    return require('../assets/images/motivationClips/motivationClips_25.jpg');
  },
  get motivationClips_26() {
    return require('../assets/images/motivationClips/motivationClips_26.jpg');
  },
  get motivationClips_27() {
    return require('../assets/images/motivationClips/motivationClips_27.jpg');
  },
  get motivationClips_28() {
    return require('../assets/images/motivationClips/motivationClips_28.jpg');
  },
  get motivationClips_29() {
    return require('../assets/images/motivationClips/motivationClips_29.jpg');
  },
  // 30 is the highest number but not the count: the group has 23 pictures. Code that needs the
  // count or a random clip has to start from the existing keys and not from the last number.
  get motivationClips_30() {
    return require('../assets/images/motivationClips/motivationClips_30.jpg');
  },

  // badges
  get badge_measurements() {
    return require('../assets/images/badges/badge_measurements.png');
  },
  // Each badge has a partner in the next group under the same name with `locked_` in front:
  // `badge_statistics` and `locked_badge_statistics`. Both groups hold 16 pictures, so the locked
  // form of any badge can be found by adding the prefix.
  get badge_statistics() {
    return require('../assets/images/badges/badge_statistics.png');
  },
  get badge_master() {
    return require('../assets/images/badges/badge_master.png');
  },
  get badge_veteran() {
    return require('../assets/images/badges/badge_veteran.png');
  },
  // `badge_master` is a badge of its own and also the beginning of `badge_master_results` and
  // others. Testing a key with `startsWith('badge_master')` would treat them all as one badge.
  get badge_master_results() {
    return require('../assets/images/badges/badge_master_results.png');
  },
  get badge_collector() {
    return require('../assets/images/badges/badge_collector.png');
  },
  get badge_master_challenges() {
    return require('../assets/images/badges/badge_master_challenges.png');
  },
  get badge_master_motivations() {
    return require('../assets/images/badges/badge_master_motivations.png');
  },
  get badge_explorer_month() {
    return require('../assets/images/badges/badge_explorer_month.png');
  },
  get badge_shopaholic() {
    return require('../assets/images/badges/badge_shopaholic.png');
  },
  get badge_master_exchange() {
    return require('../assets/images/badges/badge_master_exchange.png');
  },
  get badge_tv_geek() {
    return require('../assets/images/badges/badge_tv_geek.png');
  },
  get badge_watchmaker() {
    return require('../assets/images/badges/badge_watchmaker.png');
  },
  get badge_personalizer() {
    return require('../assets/images/badges/badge_personalizer.png');
  },
  get badge_walk() {
    return require('../assets/images/badges/badge_walk.png');
  },
  get badge_analyst() {
    return require('../assets/images/badges/badge_analyst.png');
  },

  // lockedBadges
  get locked_badge_measurements() {
    return require('../assets/images/lockedBadges/locked_badge_measurements.png');
  },
  // Nothing enforces the pairing with the group above. A badge added without its `locked_` picture
  // passes the test and compiles, and shows up only when `images[`locked_${key}`]` gives
  // `undefined`.
  get locked_badge_statistics() {
    return require('../assets/images/lockedBadges/locked_badge_statistics.png');
  },
  get locked_badge_master() {
    return require('../assets/images/lockedBadges/locked_badge_master.png');
  },
  get locked_badge_veteran() {
    return require('../assets/images/lockedBadges/locked_badge_veteran.png');
  },
  get locked_badge_master_results() {
    return require('../assets/images/lockedBadges/locked_badge_master_results.png');
  },
  get locked_badge_collector() {
    return require('../assets/images/lockedBadges/locked_badge_collector.png');
  },
  get locked_badge_master_challenges() {
    return require('../assets/images/lockedBadges/locked_badge_master_challenges.png');
  },
  get locked_badge_master_motivations() {
    return require('../assets/images/lockedBadges/locked_badge_master_motivations.png');
  },
  get locked_badge_explorer_month() {
    return require('../assets/images/lockedBadges/locked_badge_explorer_month.png');
  },
  get locked_badge_shopaholic() {
    return require('../assets/images/lockedBadges/locked_badge_shopaholic.png');
  },
  get locked_badge_master_exchange() {
    return require('../assets/images/lockedBadges/locked_badge_master_exchange.png');
  },
  get locked_badge_tv_geek() {
    return require('../assets/images/lockedBadges/locked_badge_tv_geek.png');
  },
  get locked_badge_watchmaker() {
    return require('../assets/images/lockedBadges/locked_badge_watchmaker.png');
  },
  get locked_badge_personalizer() {
    return require('../assets/images/lockedBadges/locked_badge_personalizer.png');
  },
  get locked_badge_walk() {
    return require('../assets/images/lockedBadges/locked_badge_walk.png');
  },
  // The locked form is a separate drawing and not the same file used twice: if both keys of a
  // badge led to identical bytes, the test would list them as a duplicate.
  get locked_badge_analyst() {
    return require('../assets/images/lockedBadges/locked_badge_analyst.png');
  },

  // promotions
  get meal_placeholder() {
    return require('../assets/images/promotions/meal_placeholder.jpg');
  },
  // These are `.jpg` files like the motivation clips. The prefix `promo_` is not common to the
  // whole group, as `meal_placeholder` lacks it, so the folder and not the prefix marks what
  // belongs here.
  get promo_diet_btn_1() {
    return require('../assets/images/promotions/promo_diet_btn_1.jpg');
  },
  get promo_training() {
    return require('../assets/images/promotions/promo_training.jpg');
  },
  get promo_meals_placeholder() {
    return require('../assets/images/promotions/promo_meals_placeholder.jpg');
  },
  get promo_meal_screens_placeholder() {
    return require('../assets/images/promotions/promo_meal_screens_placeholder.jpg');
  },
  // The male and the female placeholder are two full keys, and `promo_training` is a third picture
  // without either word. None of them replaces another when a key is wrong.
  get promo_training_male_placeholder() {
    return require('../assets/images/promotions/promo_training_male_placeholder.jpg');
  },
  get promo_training_female_placeholder() {
    return require('../assets/images/promotions/promo_training_female_placeholder.jpg');
  },
  get promo_movara_placeholder() {
    return require('../assets/images/promotions/promo_movara_placeholder.jpg');
  },

  // serviceLogos
  get squareLogo() {
    return require('../assets/images/serviceLogos/squareLogo.png');
  },
  // The key has to keep working as a property name, so it is a plain identifier equal to the file
  // name. Replacing the artwork under the same file name needs no change here or in the code that
  // uses it.
  get payu() {
    return require('../assets/images/serviceLogos/payu.png');
  },
  get googleFit() {
    return require('../assets/images/serviceLogos/googleFit.png');
  },
  get appleHealth() {
    return require('../assets/images/serviceLogos/appleHealth.png');
  },

  // articleCategories
  get articles_1_k() {
    return require('../assets/images/articleCategories/articles_1_k.png');
  },
  // A key is made of a number and a final `k` or `m`: 2 with `k` gives `articles_2_k`, 2 with `m`
  // gives `articles_2_m`. Both endings cover the same numbers, 1 to 6, 9, 10 and 30, so 7 or 8
  // finds nothing with either.
  get articles_2_k() {
    return require('../assets/images/articleCategories/articles_2_k.png');
  },
  get articles_3_k() {
    return require('../assets/images/articleCategories/articles_3_k.png');
  },
  get articles_4_k() {
    return require('../assets/images/articleCategories/articles_4_k.png');
  },
  get articles_5_k() {
    return require('../assets/images/articleCategories/articles_5_k.png');
  },
  get articles_6_k() {
    return require('../assets/images/articleCategories/articles_6_k.png');
  },
  get articles_9_k() {
    return require('../assets/images/articleCategories/articles_9_k.png');
  },
  // The text around the number also keeps the order of the keys. JavaScript lists keys that are
  // bare integers first and in ascending order, so keys such as `10` and `2` would leave their
  // place in the source and break the test's comparison.
  get articles_10_k() {
    return require('../assets/images/articleCategories/articles_10_k.png');
  },
  get articles_30_k() {
    return require('../assets/images/articleCategories/articles_30_k.png');
  },
  // The second half repeats the numbers of the first with the other ending. A new category needs a
  // picture for both, or the lookup works for one ending and gives `undefined` for the other.
  get articles_1_m() {
    return require('../assets/images/articleCategories/articles_1_m.png');
  },
  get articles_2_m() {
    return require('../assets/images/articleCategories/articles_2_m.png');
  },
  get articles_3_m() {
    return require('../assets/images/articleCategories/articles_3_m.png');
  },
  get articles_4_m() {
    return require('../assets/images/articleCategories/articles_4_m.png');
  },
  get articles_5_m() {
    return require('../assets/images/articleCategories/articles_5_m.png');
  },
  get articles_6_m() {
    return require('../assets/images/articleCategories/articles_6_m.png');
  },
  get articles_9_m() {
    return require('../assets/images/articleCategories/articles_9_m.png');
  },
  get articles_10_m() {
    return require('../assets/images/articleCategories/articles_10_m.png');
  },
  get articles_30_m() {
    return require('../assets/images/articleCategories/articles_30_m.png');
  },

  // valueIcons
  get icns_kcal() {
    return require('../assets/images/valueIcons/icns_kcal.png');
  },
  // The icons in this group share a folder but no common prefix: `icns_kcal`, `workout_icn_…` and
  // `steps_achievement_icn`. They can be listed only by naming them one by one.
  get workout_icn_weight() {
    return require('../assets/images/valueIcons/workout_icn_weight.png');
  },
  get workout_icn_reps() {
    return require('../assets/images/valueIcons/workout_icn_reps.png');
  },
  get workout_icn_duration() {
    return require('../assets/images/valueIcons/workout_icn_duration.png');
  },
  get steps_achievement_icn() {
    return require('../assets/images/valueIcons/steps_achievement_icn.png');
  },

  // partnerDietSteps
  get diet_partner_step_1() {
    return require('../assets/images/partnerDietSteps/diet_partner_step_1.png');
  },
  // The steps count from 1 to 4 without a gap. A zero-based index needs one added: index 1 is this
  // picture, `diet_partner_step_2`, while index 0 used as it stands would ask for
  // `diet_partner_step_0` and get `undefined`.
  get diet_partner_step_2() {
    return require('../assets/images/partnerDietSteps/diet_partner_step_2.png');
  },
  get diet_partner_step_3() {
    return require('../assets/images/partnerDietSteps/diet_partner_step_3.png');
  },
  get diet_partner_step_4() {
    return require('../assets/images/partnerDietSteps/diet_partner_step_4.png');
  },

  // communityLogo
  get socialLogo() {
    return require('../assets/images/communityLogo/socialLogo.png');
  },
};

/**
 * The union of all the names above, taken from the object itself, so adding a getter extends it
 * and removing one turns typed uses of that name into compile errors. It exists only for the type
 * checker and runs no getter. It vouches for the name alone: `require` is typed as `any`, so the
 * compiler does not check what a getter returns.
 */
export type ImageKey = keyof typeof pictures;

/** Every picture that is part of the app. A text that is no `ImageKey` gives `undefined`. */
export const images: Readonly<
  Record<ImageKey, ImageSourcePropType> & Record<string, ImageSourcePropType | undefined>
> = pictures;
