import { useEffect, useRef, useState, useSyncExternalStore } from 'react';
import { signInNumber } from '@/core/api/signInNumber';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import type { PostRecord } from '../records';
import { createPostAPI, getPostAPI, publishPostAPI } from '../requests';
import { setUpdated } from '../store';
import { createAttachments, type Attachments } from './attachments';
import { discardMedia, removeMedia, uploadMedia } from './mediaPipeline';

type Draft = {
  description: string;
  attachments: Attachments;
  /** Once begun, a post is gone on with, whatever fails: a second one would appear beside it. */
  key?: string;
};

/** What couldn't be sent after its author had gone back: the next editor begins with it. */
const unsent = new Map<string, Draft>();

const nameOf = (edited?: PostRecord) =>
  `${signInNumber.current()} ${edited?.post_public_key ?? 'new'}`;

function beginDraft(edited?: PostRecord): Draft {
  const name = nameOf(edited);
  const kept = unsent.get(name);
  unsent.delete(name);
  return (
    kept ?? {
      description: edited?.post_text ?? '',
      attachments: createAttachments(edited?.media),
      key: edited?.post_public_key,
    }
  );
}

/** A post that is being written or, with `edited`, changed, and its way to the service. */
export function usePostDraft(edited?: PostRecord) {
  const dispatch = useAppDispatch();
  const [begun] = useState(() => beginDraft(edited));
  const { attachments } = begun;
  const items = useSyncExternalStore(attachments.subscribe, attachments.all);
  const [description, setDescription] = useState(begun.description);
  const key = useRef(begun.key);
  const [isSending, setIsSending] = useState(false);

  // Whoever goes back while the post is being sent has it sent all the same.
  const state = useRef({ isLeft: false, isSending: false, mayBePublished: false });
  useEffect(() => {
    const { current } = state;
    current.isLeft = false;
    return () => {
      current.isLeft = true;
      if (!current.isSending) discardMedia(attachments);
    };
  }, [attachments]);

  const send = async (prepareMedia: () => Promise<void>) => {
    const { post } = await createPostAPI({
      post_public_key: key.current ?? null,
      text: description,
    });
    key.current = post?.post_public_key ?? key.current;
    if (!key.current) throw new Error('An answer without the new post');
    await prepareMedia();
    await uploadMedia(attachments, key.current);
    if (edited) {
      dispatch(setUpdated([{ id: key.current, data: await readAgain(key.current) }]));
      return;
    }
    state.current.mayBePublished = true;
    await publishPostAPI(key.current);
    // Its author looks at the feed already.
    if (state.current.isLeft) {
      dispatch(setUpdated([{ id: key.current, data: {}, isNew: true }]));
    }
  };

  /** What the lists are to show; the text alone when the post can't be read again. */
  const readAgain = (postKey: string): Promise<Partial<PostRecord>> =>
    getPostAPI(postKey).then(
      ({ post }) => post ?? { post_text: description },
      () => ({ post_text: description }),
    );

  return {
    description,
    setDescription,
    items,
    attachments,
    isSending,
    /** The service has a post for it. */
    isBegun: () => Boolean(key.current),
    /** Sends the text, then what is new of the attachments once `prepareMedia` has them ready. */
    save: async (prepareMedia: () => Promise<void>): Promise<void> => {
      const name = nameOf(edited);
      state.current.isSending = true;
      setIsSending(true);
      try {
        await send(prepareMedia);
        if (state.current.isLeft) discardMedia(attachments);
      } catch (failure) {
        // In a post that others may read already nobody should begin the next one.
        if (state.current.isLeft && !state.current.mayBePublished) {
          unsent.set(name, { description, attachments, key: key.current });
        }
        // Who signs in next isn't told of it.
        throw name === nameOf(edited) ? failure : '';
      } finally {
        state.current.isSending = false;
        setIsSending(false);
      }
    },
    /** What is on the service goes there at once, and from the lists, be the rest saved or not. */
    removeItem: async (itemKey: string): Promise<void> => {
      await removeMedia(attachments, itemKey);
      if (!edited) return;
      const ids = attachments.all().map(({ id }) => id);
      const media = edited.media?.filter((item) => ids.includes(item.media_public_key));
      dispatch(setUpdated([{ id: edited.post_public_key, data: { media } }]));
    },
  };
}

export type PostDraft = ReturnType<typeof usePostDraft>;
