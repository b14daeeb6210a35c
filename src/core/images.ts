// Written by scripts/pictures/draw.ts: change the drawings there and run it again.
import type { ImageSourcePropType } from 'react-native';

const pictures = {
  // logos
  logo: require('../assets/images/logos/logo.png'),
  appLogo: require('../assets/images/logos/appLogo.png'),

  // mainTabs
  mainTabsDashboard: require('../assets/images/mainTabs/mainTabsDashboard.png'),
  mainTabsDashboardActive: require('../assets/images/mainTabs/mainTabsDashboardActive.png'),
  mainTabsMore: require('../assets/images/mainTabs/mainTabsMore.png'),
  mainTabsMoreActive: require('../assets/images/mainTabs/mainTabsMoreActive.png'),
  mainTabsDiet: require('../assets/images/mainTabs/mainTabsDiet.png'),
  mainTabsDietActive: require('../assets/images/mainTabs/mainTabsDietActive.png'),
  mainTabsTraining: require('../assets/images/mainTabs/mainTabsTraining.png'),
  mainTabsTrainingActive: require('../assets/images/mainTabs/mainTabsTrainingActive.png'),
  mainTabsMovara: require('../assets/images/mainTabs/mainTabsMovara.png'),
  mainTabsMovaraActive: require('../assets/images/mainTabs/mainTabsMovaraActive.png'),
  mainTabsSocial: require('../assets/images/mainTabs/mainTabsSocial.png'),
  mainTabsSocialActive: require('../assets/images/mainTabs/mainTabsSocialActive.png'),

  // introSlides
  introSliderHello: require('../assets/images/introSlides/introSliderHello.png'),
  introSliderCalories: require('../assets/images/introSlides/introSliderCalories.png'),
  introSliderPedometr: require('../assets/images/introSlides/introSliderPedometr.png'),
  introSliderTrainingLog: require('../assets/images/introSlides/introSliderTrainingLog.png'),
  introSliderArticles: require('../assets/images/introSlides/introSliderArticles.png'),
  introSliderIrrigation: require('../assets/images/introSlides/introSliderIrrigation.png'),
  introSliderBarcodeScanner: require('../assets/images/introSlides/introSliderBarcodeScanner.png'),
  introSliderChallenges: require('../assets/images/introSlides/introSliderChallenges.png'),
  introSliderMetamorphosis: require('../assets/images/introSlides/introSliderMetamorphosis.png'),
};

export type ImageKey = keyof typeof pictures;

/** Every picture that is part of the app. A text that is no `ImageKey` gives `undefined`. */
export const images: Readonly<
  Record<ImageKey, ImageSourcePropType> & Record<string, ImageSourcePropType | undefined>
> = pictures;
