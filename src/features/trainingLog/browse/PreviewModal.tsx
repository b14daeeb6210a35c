import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { BusyPressable } from '@/components/BusyPressable';
import { Heading } from '@/components/Heading';
import { Icon, type IconName } from '@/components/Icon';
import { ModalCard } from '@/components/ModalCard';
import { Picture } from '@/components/Picture';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { TextBlack } from '@/components/TextBlack';
import { TextSemiBold } from '@/components/TextSemiBold';
import { TintedImage } from '@/components/TintedImage';
import { TitleBadge } from '@/components/TitleBadge';
import { today } from '@/core/dates/day';
import { daysAgo } from '@/core/dates/daysAgo';
import { formatDay } from '@/core/dates/formatDay';
import { useEveryMinute } from '@/core/dates/useEveryMinute';
import type { ImageKey } from '@/core/images';
import { navigate } from '@/core/navigation/navigate';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { getExercisesFromIDs } from '@/features/exercisesAtlas/atlas';
import { Tl_removeNote, Tl_removeTraining } from '../actions';
import type { TlEntry, TlExercise, TlSeries, TlTraining } from '../records';
import { doneExercises, totalRepsInTraining, totalWeightInTraining } from '../series';

type Props = {
  show: boolean;
  data?: TlEntry;
  onClose: () => void;
  /** The entry above in the list, and the one below. */
  back?: () => void;
  next?: () => void;
};

/** An entry of the log in full, with the way to its neighbours. */
export function PreviewModal({ show, data, onClose, back, next }: Props) {
  const styles = useStyles();
  const isTraining = data?.type === 'training';
  return (
    <ModalCard
      isOpen={show}
      onClose={onClose}
      label={isTraining ? 'Podgląd treningu' : 'Podgląd notatki'}
      tall={isTraining}
      footer={data && <Footer data={data} onClose={onClose} back={back} next={next} />}
    >
      {data && (
        <>
          <DateTop date={data.date} />
          {data.type === 'training' ? (
            <TrainingContent data={data} />
          ) : (
            <Text style={styles.body}>{data.body}</Text>
          )}
        </>
      )}
    </ModalCard>
  );
}

function DateTop({ date }: { date: string }) {
  const styles = useStyles();
  const theme = useTheme();
  const ago = useEveryMinute(() => (date === today() ? '' : daysAgo(date)));
  return (
    <View style={styles.top}>
      <Icon name="calendar" size={18} color={theme.inputPlaceholder} />
      <Text style={styles.date}>{formatDay(date, 'EEEE, dd MMMM yyyy')}</Text>
      {ago !== '' && <Text style={styles.ago}>{ago}</Text>}
    </View>
  );
}

function TrainingContent({ data }: { data: TlTraining }) {
  const styles = useStyles();
  const { title, duration, exercisesList } = data;
  return (
    <>
      <View style={styles.header}>
        <TitleBadge title={title} />
        <Heading size={20} numberOfLines={1} style={styles.title}>
          {title}
        </Heading>
      </View>
      <ScrollView style={styles.scroll}>
        <View style={styles.stats}>
          <Stat label="Wykonane ćwiczenia">
            {doneExercises(exercisesList)}/{exercisesList.length}
          </Stat>
          <Stat label="Liczba powtórzeń" icon="workout_icn_reps">
            {totalRepsInTraining(exercisesList)}
          </Stat>
          <Stat label="Podniesiony ciężar" icon="workout_icn_weight">
            {totalWeightInTraining(exercisesList)} <Text style={styles.unit}>kg</Text>
          </Stat>
          <Stat label="Czas trwania" icon="workout_icn_duration">
            {duration}
          </Stat>
        </View>
        <Exercises exercisesList={exercisesList} />
      </ScrollView>
    </>
  );
}

type StatProps = { label: string; icon?: ImageKey; children: ReactNode };

function Stat({ label, icon, children }: StatProps) {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <View style={styles.stat}>
      <View style={styles.statValue}>
        {icon && <TintedImage image={icon} size={20} color={theme.inputPlaceholder} />}
        <TextBlack style={styles.statText}>{children}</TextBlack>
      </View>
      <Text style={styles.statLabel}>{label}</Text>
    </View>
  );
}

/** Only those that the atlas knows, each with its own series. */
function Exercises({ exercisesList }: { exercisesList: readonly TlExercise[] }) {
  const known = exercisesList.flatMap(({ id, series }) =>
    getExercisesFromIDs([id]).map((exercise) => ({ ...exercise, series })),
  );
  return known.map((exercise, index) => <Exercise key={index} {...exercise} number={index + 1} />);
}

type ExerciseProps = {
  title: string;
  image: string;
  series: readonly TlSeries[];
  number: number;
};

function Exercise({ title, image, series, number }: ExerciseProps) {
  const styles = useStyles();
  return (
    <View style={styles.exercise}>
      <View style={styles.exerciseTop}>
        <View style={styles.number}>
          <Text style={styles.numberText}>{number}</Text>
        </View>
        <TextSemiBold style={[styles.exerciseTitle, series.length === 0 && styles.muted]}>
          {title}
        </TextSemiBold>
        <Picture uri={image} placeholder="navExercisesAtlas" style={styles.picture} />
      </View>
      {series.map(({ reps, value, units }, index) => (
        <View key={index} style={[styles.series, index > 0 && styles.ruled]}>
          <View style={styles.disc}>
            <Text style={styles.discText}>{index + 1}</Text>
          </View>
          <Text style={[styles.seriesText, styles.reps]}>{reps}</Text>
          <Text style={styles.seriesText}>×</Text>
          <Text style={styles.seriesText}>{units !== '-' && `${value} ${units}`}</Text>
        </View>
      ))}
    </View>
  );
}

type FooterProps = Pick<Props, 'onClose' | 'back' | 'next'> & { data: TlEntry };

function Footer({ data: { id, type }, onClose, back, next }: FooterProps) {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const isNote = type === 'note';
  // The card closes with its entry; by then another one may be shown.
  const remove = () => dispatch(isNote ? Tl_removeNote(id) : Tl_removeTraining(id));
  const edit = () => {
    onClose();
    if (isNote) navigate('TrainingLogNote', { noteID: id });
    else navigate('TrainingLogWorkout', { trainingID: id });
  };
  return (
    <View style={styles.footer}>
      <FooterButton
        key={`${type} ${id}`}
        icon="trash"
        label="Usuń"
        onPress={remove}
        question={
          isNote ? 'Czy na pewno chcesz usunąć notatkę?' : 'Czy na pewno chcesz usunąć ten trening?'
        }
      />
      <View style={styles.arrows}>
        <Arrow icon="chevron-back-circle" size={30} label="Poprzedni wpis" onPress={back} />
        <Arrow icon="chevron-forward-circle" size={36} label="Następny wpis" onPress={next} />
      </View>
      <FooterButton icon="create" label="Edytuj" onPress={edit} />
    </View>
  );
}

type FooterButtonProps = {
  icon: IconName;
  label: string;
  onPress: () => unknown;
  question?: string;
};

function FooterButton({ icon, label, onPress, question }: FooterButtonProps) {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <BusyPressable
      accessibilityLabel={label}
      action={onPress}
      question={question}
      style={styles.footerButton}
    >
      <Icon name={icon} size={18} color={theme.colorPrimary} />
      <Text style={styles.footerLabel}>{label}</Text>
    </BusyPressable>
  );
}

type ArrowProps = { icon: IconName; size: number; label: string; onPress?: () => void };

function Arrow({ icon, size, label, onPress }: ArrowProps) {
  const theme = useTheme();
  const grey = theme.mode === 'light' ? '#ced2e0' : theme.bgLightSecond;
  return (
    <PressableOpacity
      accessibilityLabel={label}
      accessibilityState={{ disabled: !onPress }}
      disabled={!onPress}
      hitSlop={4}
      onPress={onPress}
    >
      <Icon name={icon} size={size} color={onPress ? theme.colorPrimary : grey} />
    </PressableOpacity>
  );
}

const useStyles = makeStyles((theme) => ({
  top: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 16 },
  date: { flex: 1, fontSize: 14, color: theme.colorPrimary },
  ago: { fontSize: 12, color: theme.inputPlaceholder },
  body: {
    minHeight: 120,
    paddingHorizontal: 16,
    paddingBottom: 16,
    fontSize: 16,
    lineHeight: 23,
    color: theme.colorPrimary,
  },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingBottom: 12,
    borderBottomWidth: 1,
    borderBottomColor: theme.borderColorLight,
  },
  title: { flex: 1, minWidth: 0 },
  scroll: { flex: 1 },
  stats: { flexDirection: 'row', flexWrap: 'wrap' },
  stat: {
    width: '50%',
    alignItems: 'center',
    gap: 2,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderBottomColor: theme.borderColorLight,
  },
  statValue: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  statText: { fontSize: 18, color: theme.colorPrimary },
  unit: { fontSize: 13 },
  statLabel: { fontSize: 12, color: theme.inputPlaceholder },
  exercise: { paddingHorizontal: 16, paddingTop: 14 },
  exerciseTop: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 36 },
  number: {
    minWidth: 22,
    height: 22,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: theme.borderColorLight,
    borderRadius: 5,
  },
  numberText: { fontSize: 12, color: theme.colorPrimary },
  exerciseTitle: { flex: 1, minWidth: 0, fontSize: 15, lineHeight: 19, color: theme.colorPrimary },
  muted: { color: theme.mode === 'light' ? '#576f82' : theme.colorThird },
  picture: { width: 38, aspectRatio: 1.25, borderRadius: 4 },
  series: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 32, marginLeft: 32 },
  ruled: { borderTopWidth: 1, borderTopColor: theme.borderColorLightSecond },
  disc: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: theme.mode === 'light' ? '#000' : theme.bgLightSecond,
  },
  discText: { fontSize: 11, color: '#fff' },
  seriesText: { fontSize: 14, color: theme.colorPrimary },
  reps: { width: 36, textAlign: 'right' },
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 8,
    borderTopWidth: 1,
    borderTopColor: theme.borderColorLight,
  },
  footerButton: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 56,
    paddingHorizontal: 10,
  },
  footerLabel: { fontSize: 15, color: theme.colorPrimary },
  arrows: { flexDirection: 'row', alignItems: 'center', gap: 16 },
}));
