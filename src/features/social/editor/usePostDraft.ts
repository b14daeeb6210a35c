import { useEffect, useRef, useState } from 'react';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import type { PostRecord } from '../records';
import { createPostAPI, getPostAPI, publishPostAPI } from '../requests';
import { setUpdated } from '../store';
import { useAttachments } from './attachments';
import { discardMedia, uploadMedia } from './mediaPipeline';

/** A post that is being written or, with `edited`, changed, and its way to the service. */
export function usePostDraft(edited?: PostRecord) {
  const dispatch = useAppDispatch();
  const [description, setDescription] = useState(edited?.post_text ?? '');
  const [items, attachments] = useAttachments(edited?.media);
  const [isSending, setIsSending] = useState(false);
  // Once begun, a post is gone on with, whatever fails: a second one would appear beside it.
  const key = useRef(edited?.post_public_key);

  // The files are needed until the post has been sent, also when its author has gone back meanwhile.
  const files = useRef({ areSent: false, isLeft: false });
  useEffect(() => {
    const { current } = files;
    current.isLeft = false;
    return () => {
      current.isLeft = true;
      if (!current.areSent) discardMedia(attachments);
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
    await publishPostAPI(key.current);
    // Whoever went back meanwhile looks at the feed already.
    if (files.current.isLeft) {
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
      files.current.areSent = true;
      setIsSending(true);
      try {
        await send(prepareMedia);
      } finally {
        files.current.areSent = false;
        setIsSending(false);
        if (files.current.isLeft) discardMedia(attachments);
      }
    },
  };
}

export type PostDraft = ReturnType<typeof usePostDraft>;
