import { useEffect, useEffectEvent, useRef, useState, useSyncExternalStore } from 'react';
import { object } from 'valibot';
import { isAnswerLost, isNotFound } from '@/core/api/client';
import { sendChange } from '@/core/api/sendChange';
import { sendOnce } from '@/core/api/sendOnce';
import { signInNumber } from '@/core/api/signInNumber';
import { useInterruptionQuestion } from '@/core/navigation/useLeaveQuestion';
import { manageErrors } from '@/core/errors/manageErrors';
import { useAppForm } from '@/core/forms/useAppForm';
import { useField } from '@/core/forms/useField';
import type { PostRecord } from '../records';
import { createPostAPI, getPostAPI, getPostsAPI, postsPath, publishPostAPI } from '../requests';
import { postNews } from '../posts/postChanges';
import { wasListed } from '../posts/usePosts';
import { createAttachments, type Attachments } from './attachments';
import { discardMedia, MEDIA_FAILURE, removeMedia, uploadMedia } from './mediaPipeline';

type Options = {
  /** The post that is changed; without it a new one is written. */
  edited?: PostRecord;
  /** Makes the attachments ready to be sent, once the service has the text. */
  prepareMedia: (attachments: Attachments) => Promise<void>;
  /** `wasBegun`: the service knew the post before the last press. */
  onSaved: (wasBegun: boolean) => void;
  onFailure?: (failure: unknown) => void;
};

/** A post that is being written or changed, and its way to the service. */
export function usePostForm({ edited, prepareMedia, onSaved, onFailure = manageErrors }: Options) {
  const [sentMedia] = useState(() => createAttachments(edited?.media));
  const isUploading = useRef(false);

  const form = useAppForm<{ description: string; attachments: Attachments }, boolean>({
    defaultValues: { description: edited?.post_text ?? '', attachments: sentMedia },
    rules: object({}),
    onSubmit: async ({ description: text, attachments: media }, key) => {
      const stopIfLeft = signInNumber.watch();
      let wasBegun = true;
      let begunPost = '';
      const changeText = async (postKey: string) => {
        begunPost = postKey;
        const send = () => createPostAPI({ post_public_key: postKey, text });
        await sendChange({ send, find: send, isRefusalFinal: true }); // once more it reads the same
        return postKey;
      };
      // Once begun, a post is gone on with, whatever fails: a second one would appear beside it.
      const begin = () =>
        sendOnce(key, {
          send: async () => {
            const { post } = await createPostAPI({ post_public_key: null, text });
            if (!post?.post_public_key) throw new Error('An answer without the new post');
            wasBegun = false;
            begunPost = post.post_public_key;
            return begunPost;
          },
          find: async () => undefined, // nobody sees it before it is published
          change: changeText,
          isShown: () => wasListed(begunPost),
        });
      const postKey = await (edited ? changeText(edited.post_public_key) : begin());

      await prepareMedia(media); // a film may take minutes
      stopIfLeft();
      isUploading.current = true;
      await uploadMedia(media, postKey);
      isUploading.current = false;

      if (edited) {
        postNews.tell({ id: postKey, data: await readAgain(postKey, text) });
      } else {
        await publish(postKey);
        postNews.tell({ id: postKey, data: {}, isNew: true });
      }
      return wasBegun;
    },
    onSaved,
    onFailure: (failure) => {
      const isMediaLost = isUploading.current && isAnswerLost(failure);
      isUploading.current = false;
      if (edited && isNotFound(failure)) {
        postNews.tell({ id: edited.post_public_key, data: null });
      }
      onFailure(isMediaLost ? MEDIA_FAILURE : failure);
    },
  });

  // They may come from an earlier form of this post that is still being sent.
  const { value: attachments } = useField(form, 'attachments');
  const items = useSyncExternalStore(attachments.subscribe, attachments.all);
  useInterruptionQuestion(() => {
    const isChanged =
      form.getValues().description !== (edited?.post_text ?? '') || items.some(({ id }) => !id);
    return isChanged && !form.submitting ? 'Czy na pewno chcesz porzucić wpis?' : undefined;
  });

  const close = useEffectEvent(() => {
    // The same post may be open in another editor below.
    if (!form.goesOn() && !attachments.areShown()) discardMedia(attachments);
  });
  useEffect(() => () => close(), []);

  return {
    form,
    items,
    attachments,
    /** Removes an attachment, on the service and in the lists too, whether the rest is saved or not. */
    removeItem: async (itemKey: string): Promise<void> => {
      await removeMedia(attachments, itemKey);
      if (!edited) return;
      const ids = attachments.all().map(({ id }) => id);
      const media = edited.media.filter((item) => ids.includes(item.media_public_key));
      postNews.tell({ id: edited.post_public_key, data: { media } });
    },
  };
}

export type PostFormState = ReturnType<typeof usePostForm>;

/** The feed tells whether a post is there whose answer got lost. */
const publish = (postKey: string) =>
  sendChange<unknown>({
    send: () => publishPostAPI(postKey),
    find: async () => {
      const { items } = await getPostsAPI(postsPath('feed'));
      return items.find(({ post_public_key: key }) => key === postKey);
    },
  });

/** What the lists are to show; the text alone when the post can't be read again. */
const readAgain = (postKey: string, post_text: string): Promise<Partial<PostRecord>> =>
  getPostAPI(postKey).then(
    ({ post }) => post,
    () => ({ post_text }),
  );
