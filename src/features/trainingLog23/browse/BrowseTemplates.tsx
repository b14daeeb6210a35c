/*
 * Shows the plans one can train by, in up to three lists, with buttons below for a new plan or
 * note. Each list comes from its own selector and is drawn by the same component, which shows a
 * replacement when there is nothing in it. Every row also watches the unfinished workout, so that
 * the plan it was begun from offers to go on instead of starting again. One's own plans get a menu
 * for training, editing and removing.
 */
import { memo, type ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Icon } from '@/components/Icon';
import { PillButton } from '@/components/PillButton';
import { PopupMenu } from '@/components/PopupMenu';
import { PressableOpacity } from '@/components/PressableOpacity';
import { TextBlack } from '@/components/TextBlack';
import { TextSemiBold } from '@/components/TextSemiBold';
import { TitleBadge } from '@/components/TitleBadge';
import { TrainingPlanOffer } from '@/components/TrainingPlanOffer';
import { navigate } from '@/core/navigation/navigate';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { isKids } from '@/features/account/selectors';
import { tl23RemoveTemplate } from '../actions/templatesAndNotes';
import { EmptyListInfo } from '../parts/EmptyListInfo';
import type { Tl23Template } from '../records';
import { isSameId } from '@/core/lists/isSameId';
import {
  tl23CurrentWorkout,
  tl23CustomTemplates,
  tl23PlanTemplates,
  tl23StudioPlanTemplates,
} from '../selectors';
import { useOnePressAtATime } from '@/components/useOnePressAtATime';

/** What one can train: the maker's plan, the studio's and one's own. */
export const BrowseTemplates = memo(function BrowseTemplates() {
  const styles = useStyles();
  const { bottom } = useSafeAreaInsets();
  // A children's account loses the whole first list, the offer that stands in for an empty one
  // included.
  const isKidsAccount = useAppSelector(isKids);
  const plan = useAppSelector(tl23PlanTemplates);
  // This list is left out altogether when empty, as it has no replacement to show; the other two
  // keep their heading.
  const studio = useAppSelector(tl23StudioPlanTemplates);
  const own = useAppSelector(tl23CustomTemplates);
  return (
    <ScrollView contentContainerStyle={[styles.content, { paddingBottom: bottom + 24 }]}>
      {!isKidsAccount && (
        <TemplatesList title="Plan Tervanta" items={plan} emptyComponent={<TrainingPlanOffer />} />
      )}
      {studio.length > 0 && <TemplatesList title="Studio Tervanta" items={studio} />}
      <TemplatesList
        title="Własne plany treningowe"
        items={own}
        emptyComponent={
          <EmptyListInfo text={'Tu pojawią się utworzone przez \n Ciebie plany treningowe.'} />
        }
      />
      <View style={styles.buttons}>
        <PillButton
          label="Utwórz własny plan"
          icon="create"
          iconSize={18}
          color="#0057ba"
          onPress={() => navigate('TrainingLog23Template')}
        />
        <PillButton
          label="Dodaj notatkę"
          icon="create"
          iconSize={18}
          color="#1470d9"
          onPress={() => navigate('TrainingLog23Note')}
        />
      </View>
    </ScrollView>
  );
});

type ListProps = { title: string; items: Tl23Template[]; emptyComponent?: ReactNode };

/**
 * Without an emptyComponent an empty list would leave a bare heading, so a caller that passes none
 * has to check the length first.
 */
function TemplatesList({ title, items, emptyComponent }: ListProps) {
  const styles = useStyles();
  return (
    <View style={styles.section}>
      <TextBlack accessibilityRole="header" style={styles.heading}>
        {title}
      </TextBlack>
      {items.length === 0
        ? emptyComponent
        : items.map((data) => <TemplatesListItem key={data.id} data={data} />)}
    </View>
  );
}

/**
 * The plan's type decides what a row offers: "custom" gets the menu, any other type gets an arrow
 * and can only be trained. The row and the menu's first item share one handler, so both resume or
 * start in the same way.
 */
function TemplatesListItem({ data: { id, title, type } }: { data: Tl23Template }) {
  const styles = useStyles();
  const theme = useTheme();
  const dispatch = useAppDispatch();
  // Read in each row, so the "Dokończ" label comes and goes as soon as the store's unfinished
  // workout changes.
  const unfinished = useAppSelector(tl23CurrentWorkout);
  // Not a saved one that is being corrected: who trains now wants a new one.
  const isNew = (unfinished?.id ?? null) === null;
  // For the plan with id 3, an unfinished workout with templateId 3 and no id makes this true, and
  // pressing the row goes on with it. If that workout has id 12, it is a saved one under
  // correction: this is false, and the press passes templateId 3 to start afresh.
  const isCurrent = isNew && isSameId(unfinished?.templateId, id);

  // Without a template the workout screen goes on with the unfinished workout.
  const train = () => navigate('TrainingLog23Workout', isCurrent ? undefined : { templateId: id });
  // The hook gets the question together with the action, so the menu item only has to call
  // `remove`. The arrow function returns the result of the dispatch, which gives the hook
  // something to wait for.
  const { press: remove } = useOnePressAtATime(
    () => dispatch(tl23RemoveTemplate(id)),
    'Czy na pewno chcesz usunąć ten plan?',
    { no: 'Nie!' },
  );

  return (
    <View style={styles.row}>
      <PressableOpacity
        accessibilityHint={isCurrent ? 'Wraca do treningu' : 'Otwiera trening'}
        onPress={train}
        style={styles.template}
      >
        <TitleBadge title={title} />
        <TextSemiBold numberOfLines={2} style={styles.title}>
          {title}
        </TextSemiBold>
        {isCurrent && (
          <View style={styles.resume}>
            <TextSemiBold style={styles.resumeText}>Dokończ</TextSemiBold>
          </View>
        )}
        {type !== 'custom' && <Icon name="chevron-forward" size={18} color={theme.colorThird} />}
      </PressableOpacity>
      {type === 'custom' && (
        <PopupMenu
          label={`Opcje planu ${title}`}
          items={[
            { label: 'Wykonaj', icon: 'play-circle', onPress: train },
            {
              label: 'Edytuj',
              icon: 'create',
              // The id makes the form open this plan; the button below the lists goes to the same
              // screen without one, for a new plan.
              onPress: () => navigate('TrainingLog23Template', { id }),
            },
            { label: 'Usuń plan', icon: 'trash', ruled: true, onPress: remove },
          ]}
        />
      )}
    </View>
  );
}

/**
 * The template part takes all the width that the menu leaves, so nearly the whole row can be
 * pressed, and the minimum height keeps rows with short titles easy to hit.
 */
const useStyles = makeStyles((theme) => ({
  content: { paddingTop: 8 },
  section: { paddingTop: 16 },
  heading: { paddingHorizontal: 16, paddingBottom: 8, fontSize: 20, color: theme.colorPrimary },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 64,
    marginHorizontal: 16,
    borderBottomWidth: 1,
    borderColor: theme.borderColorLight,
  },
  template: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 10 },
  title: { flex: 1, minWidth: 0, fontSize: 16, color: theme.colorPrimary }, // one long word breaks
  resume: {
    paddingVertical: 4,
    paddingHorizontal: 10,
    borderRadius: 12,
    backgroundColor: '#00aaba',
  },
  resumeText: { fontSize: 13, color: '#fff' },
  buttons: { alignItems: 'flex-start', gap: 10, paddingTop: 20, paddingHorizontal: 16 },
}));
