import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { Heading } from '@/components/Heading';
import { Icon } from '@/components/Icon';
import { PressableOpacity } from '@/components/PressableOpacity';
import { TextSemiBold } from '@/components/TextSemiBold';
import { manageErrors } from '@/core/errors/manageErrors';
import { useLoaded } from '@/core/loading/useLoaded';
import { sleep } from '@/core/sleep';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { LoadingLayer } from '@/components/LoadingLayer';
import { OnePressAtATime } from '@/components/OnePressAtATime';
import { useOnePressAtATime } from '@/components/useOnePressAtATime';
import { useIfThere } from '@/core/useIfThere';
import { RequestInAppReview } from './requestInAppReview';

/** The loader stays this long after the answer. */
const DELAY_MS = 500;

type Props<Proposal> = {
  load: () => Promise<Proposal[] | undefined>;
  /** Draws one proposal. `save` runs the change that it stands for, then the modal closes. */
  renderProposal: (
    proposal: Proposal,
    save: (change: () => Promise<void>) => Promise<void>,
  ) => ReactNode;
  /** What to know before choosing; it stays in place under them. */
  notice: ReactNode;
  onClose: () => void;
};

/** What the service proposes instead of a meal or an ingredient. */
export function Proposals<Proposal>({ load, renderProposal, notice, onClose }: Props<Proposal>) {
  const styles = useStyles();
  const theme = useTheme();
  const { data: proposals } = useLoaded(
    async () => {
      const answer = await load();
      await sleep(DELAY_MS);
      return answer ?? [];
    },
    {
      onFailure: (failure) => {
        onClose();
        manageErrors(failure);
      },
    },
  );
  const close = useIfThere(onClose);
  const save = async (change: () => Promise<void>) => {
    await change();
    close();
    void RequestInAppReview();
  };
  return (
    <OnePressAtATime covers>
      {proposals && proposals.length > 0 && (
        <>
          <Heading size={16} style={styles.header}>
            Możesz wymienić na
          </Heading>
          <ScrollView style={styles.proposals}>
            {proposals.map((proposal, index) => (
              <View key={index} style={index > 0 && styles.ruled}>
                {renderProposal(proposal, save)}
              </View>
            ))}
          </ScrollView>
          <ScrollView style={styles.footer} contentContainerStyle={styles.footerContent}>
            <Icon name="information-circle" size={16} color={theme.colorThird} />
            <View style={styles.notice}>{notice}</View>
          </ScrollView>
        </>
      )}
      {!proposals && <LoadingLayer />}
    </OnePressAtATime>
  );
}

/** What a proposal would take the place of: its picture with its texts beside it. */
export function Selected({ picture, children }: { picture: ReactNode; children: ReactNode }) {
  const styles = useStyles();
  return (
    <View style={styles.replaced}>
      {picture}
      <View style={styles.replacedTexts}>{children}</View>
    </View>
  );
}

type ChooseBtnProps = {
  /** What is chosen. */
  name: string;
  onPress: () => Promise<void>;
};

/** Takes one of the proposals of a modal. */
export function ChooseBtn({ name, onPress }: ChooseBtnProps) {
  const styles = useStyles();
  const theme = useTheme();
  const { press } = useOnePressAtATime(onPress);
  return (
    <PressableOpacity
      accessibilityLabel={`Wybierz: ${name}`}
      onPress={press}
      style={styles.touchArea}
    >
      <View style={styles.chooseButton}>
        <Icon name="chevron-forward" size={24} color={theme.colorPrimary} />
      </View>
    </PressableOpacity>
  );
}

/** Marks the proposal that leads back to what the plan had first. */
export function DefaultBadge({ children }: { children: string }) {
  const styles = useStyles();
  return (
    <View style={styles.badge}>
      <TextSemiBold style={styles.badgeText}>{children}</TextSemiBold>
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  header: {
    paddingVertical: 10,
    paddingHorizontal: 16,
    lineHeight: 20,
  },
  // Takes what the notice leaves, but at least the height of two meals: on a low screen the notice
  // scrolls too.
  proposals: { flexBasis: '52%', flexShrink: 0, paddingHorizontal: 16 },
  ruled: { borderTopWidth: 1, borderTopColor: theme.borderColorLight },
  footer: { flexGrow: 0, borderTopWidth: 1, borderTopColor: theme.borderColorLight },
  footerContent: { flexDirection: 'row', gap: 8, padding: 12 },
  notice: { flex: 1 },
  replaced: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    borderBottomWidth: 1,
    borderBottomColor: theme.borderColorLight,
  },
  replacedTexts: { flex: 1, gap: 4 },
  touchArea: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  chooseButton: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: theme.borderColorLight,
    borderRadius: 8,
  },
  badge: {
    alignSelf: 'flex-start',
    paddingVertical: 2,
    paddingHorizontal: 8,
    borderRadius: 10,
    backgroundColor: theme.actionPrimary,
  },
  badgeText: { fontSize: 12, color: '#fff' },
}));
