import { useRef, useState } from 'react';
import { View, type FlatList } from 'react-native';
import { AboveKeyboard } from '@/components/keyboard/AboveKeyboard';
import { Loaded } from '@/components/Loaded';
import { Text } from '@/components/Text';
import { uuidv4 } from '@/core/uuidv4';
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
  const [draft, setDraft] = useState(uuidv4);
  const chat = useConversation();

  const send = async (text: string) => {
    await chat.send(draft, text);
    setDraft(uuidv4()); // and with it a new, empty form
    list.current?.scrollToOffset({ offset: 0, animated: true });
  };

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
              {can_post ? <ChatForm key={draft} onSend={send} /> : <FormInfo />}
            </View>
          </AboveKeyboard>
        )}
      </Loaded>
    </View>
  );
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
