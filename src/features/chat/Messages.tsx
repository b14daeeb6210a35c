/*
 * Shows the conversation as an inverted list, which starts at the bottom with the newest message.
 * Scrolling up therefore reaches the list's end, which asks for older messages, and its footer
 * appears at the top with a spinner or a closing note. Apart from drawing, the newest answer of an
 * expert is handed over to be announced to screen readers.
 */
import type { Ref } from 'react';
import { View, type FlatList } from 'react-native';
import { dragClosesKeyboard } from '@/components/keyboard/dragClosesKeyboard';
import { List } from '@/components/List';
import { Loading } from '@/components/Loading';
import { TextSemiBold } from '@/components/TextSemiBold';
import { useAnnouncedChanges } from '@/components/useAnnouncedChanges';
import { makeStyles } from '@/core/theme/makeStyles';
import { Message } from './Message';
import { isFromExpert, spoken, type ChatMessage } from './records';

type Props = {
  flRef: Ref<FlatList<ChatMessage>>;
  /** The newest first; it stands at the bottom. */
  messages: ChatMessage[];
  /** Asks for older ones. */
  loadMore: () => unknown;
  loading: boolean;
  /** There are no older ones. */
  ended: boolean;
};

/** The conversation, read upwards into the past. */
export function Messages({ flRef, messages, loadMore, loading, ended }: Props) {
  const styles = useStyles();
  useAnnouncedAnswers(messages);
  // Messages may share a date, so the key adds the index to it.
  return (
    <List
      ref={flRef}
      inverted
      data={messages}
      keyExtractor={({ date }, index) => `${date}-${index}`}
      renderItem={({ item }) => <Message message={item} />}
      onEndReached={loadMore}
      onEndReachedThreshold={0.2}
      keyboardShouldPersistTaps="handled"
      {...dragClosesKeyboard}
      contentContainerStyle={styles.content}
      ListFooterComponent={<LoadMore loading={loading} ended={ended} amount={messages.length} />}
    />
  );
}

/**
 * The messages come newest first, so `find` yields the latest answer. One made of parts is
 * announced as their texts joined by blanks, a link without a body by its address; without any
 * answer the text is ''.
 */
function useAnnouncedAnswers(messages: ChatMessage[]): void {
  const answer = messages.find(isFromExpert);
  const parts = answer?.extendedMessage?.map(({ body, link }) => body || link);
  useAnnouncedChanges(answer ? spoken(answer, parts?.join(' ') ?? answer.message) : '');
}

/** Stands above the oldest message. */
function LoadMore({
  loading,
  ended,
  amount,
}: {
  loading: boolean;
  ended: boolean;
  amount: number;
}) {
  const styles = useStyles();
  return (
    <View style={styles.end}>
      {loading && <Loading />}
      {!loading && ended && (
        <TextSemiBold style={styles.endText}>{getListInfo(amount)}</TextSemiBold>
      )}
    </View>
  );
}

/**
 * 0 messages give the invitation, 1 to 10 nothing, 11 and more the note that there are no older
 * ones. `LoadMore` asks for it once loading is over and the last page is held.
 */
function getListInfo(amount: number): string {
  if (amount === 0) return 'Tu pojawią się Twoje wiadomości...';
  return amount > 10 ? 'Brak starszych wiadomości...' : '';
}

const useStyles = makeStyles((theme) => ({
  content: { paddingVertical: 20, paddingHorizontal: 12 },
  end: { minHeight: 100, justifyContent: 'center', paddingVertical: 40, paddingHorizontal: 20 },
  endText: {
    textAlign: 'center',
    color: theme.mode === 'light' ? '#5f6e86' : theme.colorSecondary,
  },
}));
