/*
 * Puts the conversation's list above the form for a new message, or above a notice when the user
 * can't post. `useConversation` supplies the messages and their loading. Route parameters bring
 * the user here with or without a prepared text; an arrival stores that text, reloads a
 * conversation already known and scrolls to its newest message. The form takes the text from this
 * screen's state and has it cleared.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { View, type FlatList } from 'react-native';
import { AboveKeyboard } from '@/components/keyboard/AboveKeyboard';
import { Loaded } from '@/components/Loaded';
import { Text } from '@/components/Text';
import { useRouteParams } from '@/core/navigation/useRouteParams';
import { makeStyles } from '@/core/theme/makeStyles';
import { ChatForm } from './ChatForm';
import { Messages } from './Messages';
import type { ChatMessage } from './records';
import { useConversation } from './useConversation';
import { withAutoresponder } from './withAutoresponder';

/** The user's conversation with the experts. */
export default function ChatScreen() {
  const styles = useStyles();
  const list = useRef<FlatList<ChatMessage>>(null);
  // Kept here because the form is mounted only after loading, and only if the user can post; a
  // text that arrives earlier waits.
  const [prepared, setPrepared] = useState('');
  const chat = useConversation();

  // The list is inverted, so offset 0 is its bottom, where the newest message stands.
  const showNewest = () => list.current?.scrollToOffset({ offset: 0, animated: true });
  useArrival(async (text) => {
    // A banner may bring '', which still asks for a reload but mustn't wipe a prepared text that
    // hasn't been taken yet.
    if (text !== '') setPrepared(text);
    if (!chat.isKnown) return;
    await chat.reload(); // a banner may have told of a new message
    showNewest();
  });

  return (
    <View style={styles.screen}>
      <Loaded of={chat}>
        {({ messages, page, total_pages, can_post }) => (
          <AboveKeyboard>
            <Messages
              flRef={list}
              messages={withAutoresponder(messages)}
              loadMore={chat.loadOlder}
              loading={chat.status === 'loadingMore'}
              ended={page >= total_pages}
            />
            <View style={styles.footer}>
              {can_post ? (
                <ChatForm
                  prepared={prepared}
                  onPreparedTaken={() => setPrepared('')}
                  onSent={showNewest}
                />
              ) : (
                <FormInfo />
              )}
            </View>
          </AboveKeyboard>
        )}
      </Loaded>
    </View>
  );
}

/** Banners and other screens lead here, some with a text to be sent, also while the chat is open. */
function useArrival(onArrive: (prepared: string) => unknown) {
  const navigation = useNavigation<{ setParams: (params: object) => void }>();
  const { initialMessage } = useRouteParams('Chat') ?? {};
  // The parameter is cleared without waiting for the reload that `onArrive` starts.
  const arrive = useEffectEvent((text: string) => {
    onArrive(text);
    navigation.setParams({ initialMessage: undefined }); // the next screen may bring the same text
  });
  // '' counts as an arrival, undefined doesn't. Clearing the parameter runs this effect once more,
  // to no effect, and lets an equal text count as a change next time.
  useEffect(() => {
    if (initialMessage !== undefined) arrive(initialMessage);
  }, [initialMessage]);
}

function FormInfo() {
  const styles = useStyles();
  return <Text style={styles.info}>Obecnie nie możesz wysłać wiadomości.</Text>;
}

const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.mode === 'light' ? '#f6f7fb' : theme.bgLight },
  footer: {
    borderTopWidth: 1,
    borderColor: theme.borderColorLight,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: theme.bg,
  },
  info: { padding: 20, fontSize: 15, textAlign: 'center', color: theme.colorSecondary },
}));
