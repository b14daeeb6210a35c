/*
 * Draws the button that opens a card with everything that can be started: a workout by a plan, a
 * note, or a new plan. The plans come from the store in two groups, and those in custom also get a
 * menu with start, edit and remove. Ways to another screen are built by leaveTo, which closes the
 * card before it navigates. The menu is shared by all rows: showMenu stores the chosen plan first
 * and then opens the sheet, whose items work on that plan.
 */
import { useRef, useState } from 'react';
import { ScrollView, View } from 'react-native';
import type { BottomSheetHandle } from '@/components/BottomSheet';
import { Heading } from '@/components/Heading';
import { Icon } from '@/components/Icon';
import { MenuSheet } from '@/components/MenuSheet';
import { ModalCard } from '@/components/ModalCard';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { TitleBadge } from '@/components/TitleBadge';
import { TrainingPlanOffer } from '@/components/TrainingPlanOffer';
import { navigate } from '@/core/navigation/navigate';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { Tl_removeTemplate } from '../actions';
import { PulsingButton } from '../parts/PulsingButton';
import type { TlTemplate } from '../records';
import { getTemplates, NOTE_COLOR, TRAINING_COLOR } from '../selectors';
import { translateExercisesNumber } from '../words';

/** The way to everything new: a workout by one of the plans, a note, an own plan. */
export function TlSelectTemplate({ emptyList }: { emptyList: boolean }) {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const { plans, custom } = useAppSelector(getTemplates);
  // Opens the card; the menu isn't driven by state but through its ref.
  const [show, setShow] = useState(false);
  // Undefined until a menu is first asked for, and afterwards it keeps the last plan, also when
  // the menu has closed.
  const [chosen, setChosen] = useState<TlTemplate>();
  const menu = useRef<BottomSheetHandle>(null);

  const close = () => setShow(false);
  // Gives back a handler and does nothing yet, so it can be called while rendering. The card
  // closes first, or it would still be open over the new screen.
  const leaveTo = (open: () => void) => () => {
    close();
    open();
  };
  // Also a maker of handlers. The menu's items are built at each render, even before a plan is
  // chosen, which is why template may be missing here.
  const start = (template?: TlTemplate) =>
    leaveTo(() => navigate('TrainingLogWorkout', { templateID: template?.id }));
  // The plan has to be stored along with the opening: the menu's label and its three items read it
  // from chosen.
  const showMenu = (template: TlTemplate) => {
    setChosen(template);
    menu.current?.open();
  };

  // With no plans in the first group an offer takes its place, while an empty custom group is left
  // out together with its title. The card is mounted along with the button and shown by isOpen.
  return (
    <>
      <PulsingButton
        label="Uzupełnij"
        icon="create"
        pulses={emptyList}
        onPress={() => setShow(true)}
      />
      <ModalCard isOpen={show} onClose={close} label="Dostępne plany treningowe" tall>
        <Heading size={20} style={styles.heading}>
          Dostępne plany treningowe
        </Heading>
        <ScrollView style={styles.body}>
          {plans.length > 0 ? (
            <Templates title="Plan Tervanta" items={plans} start={start} />
          ) : (
            <TrainingPlanOffer onClose={close} />
          )}
          {custom.length > 0 && (
            <Templates title="Plany własne" items={custom} start={start} showMore={showMenu} />
          )}
        </ScrollView>
        <View style={styles.footer}>
          <NewButton
            label="Notatka"
            color={NOTE_COLOR}
            onPress={leaveTo(() => navigate('TrainingLogNote'))}
          />
          <NewButton
            label="Utwórz własny plan"
            color={TRAINING_COLOR}
            onPress={leaveTo(() => navigate('TrainingLogTemplate'))}
          />
        </View>
        {/* Inside the card, which stays open behind it. */}
        <MenuSheet
          ref={menu}
          label={`Opcje planu ${chosen?.title}`}
          items={[
            { label: 'Rozpocznij trening', icon: 'pulse', onPress: start(chosen) },
            {
              label: 'Edytuj plan',
              icon: 'create',
              onPress: leaveTo(() => navigate('TrainingLogTemplate', { id: chosen?.id })),
            },
            {
              label: 'Usuń plan',
              icon: 'close-circle',
              removes: true,
              // The menu opens only through showMenu, which sets chosen, so the plan is there by
              // the time of a press. Unlike the other two items this one doesn't close the card,
              // and the list of plans stays in view.
              onPress: () => dispatch(Tl_removeTemplate(chosen!.id)),
            },
          ]}
        />
      </ModalCard>
    </>
  );
}

type TemplatesProps = {
  title: string;
  items: readonly TlTemplate[];
  /**
   * Called while rendering, once for each row; the function it returns is what runs on the press.
   */
  start: (template: TlTemplate) => () => void;
  /**
   * Left out for the plans that have no menu, and the button with the dots is then not drawn.
   */
  showMore?: (template: TlTemplate) => void;
};

/**
 * The row holds two buttons side by side, not one inside the other, so pressing the dots doesn't
 * start a workout. The wide one takes all the width that the dots leave.
 */
function Templates({ title, items, start, showMore }: TemplatesProps) {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <View style={styles.templates}>
      <TextSemiBold accessibilityRole="header" style={styles.title}>
        {title}
      </TextSemiBold>
      {items.map((template) => (
        <View key={template.id} style={styles.row}>
          <PressableOpacity onPress={start(template)} style={styles.template}>
            <TitleBadge title={template.title} />
            <View style={styles.texts}>
              <TextSemiBold numberOfLines={1} style={styles.name}>
                {template.title}
              </TextSemiBold>
              <Text style={styles.amount}>
                {translateExercisesNumber(template.exercises.length)}
              </Text>
            </View>
            <Icon name="chevron-forward" size={18} color={theme.colorThird} />
          </PressableOpacity>
          {showMore && (
            <PressableOpacity
              accessibilityLabel={`Opcje planu ${template.title}`}
              onPress={() => showMore(template)}
              style={styles.more}
            >
              <Icon name="ellipsis-horizontal" size={20} color={theme.colorPrimary} />
            </PressableOpacity>
          )}
        </View>
      ))}
    </View>
  );
}

type NewButtonProps = { label: string; color: string; onPress: () => void };

/**
 * The button has a fixed height of 44 and shares its line with another, so its letters may grow by
 * 1.2 at most, from 14 to 16.8.
 */
function NewButton({ label, color, onPress }: NewButtonProps) {
  const styles = useStyles();
  return (
    <PressableOpacity onPress={onPress} style={styles.newButton}>
      <View style={[styles.plus, { backgroundColor: color }]}>
        <Icon name="add" size={18} color="#fff" />
      </View>
      <TextSemiBold numberOfLines={1} maxFontSizeMultiplier={1.2} style={styles.newLabel}>
        {label}
      </TextSemiBold>
    </PressableOpacity>
  );
}

/**
 * Both the new buttons and their labels may shrink, so on a narrow phone a label is cut and the
 * pair stays within the card. The plus is 28 high in a button of 44, which leaves 8 above and
 * below, the same as the padding on its left.
 */
const useStyles = makeStyles((theme) => ({
  heading: { padding: 16 },
  body: { flex: 1 },
  templates: { paddingHorizontal: 16, paddingBottom: 20 },
  title: { paddingVertical: 8, fontSize: 16, color: theme.inputPlaceholder },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    borderBottomWidth: 1,
    borderBottomColor: theme.borderColorLight,
  },
  template: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 68 },
  texts: { flex: 1, minWidth: 0 },
  name: { fontSize: 16, color: theme.colorPrimary },
  amount: { fontSize: 13, color: theme.colorSecondary },
  more: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: theme.borderColorLight,
    borderRadius: 8,
  },
  footer: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: 8,
    padding: 12,
    borderTopWidth: 1,
    borderTopColor: theme.borderColorLight,
  },
  newButton: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    height: 44,
    paddingLeft: 8,
    paddingRight: 12,
    borderWidth: 1,
    borderColor: theme.borderColorLight,
    borderRadius: 22,
  },
  plus: {
    width: 28,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 14,
  },
  newLabel: { flexShrink: 1, fontSize: 14, color: theme.colorPrimary },
}));
