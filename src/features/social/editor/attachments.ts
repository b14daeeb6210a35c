import { uuidv4 } from '@/core/uuidv4';
import type { MediaRecord } from '../records';

/** A photo or a film of a post that is being written. */
export type PostMediaItem = {
  /** Tells it from the others, wherever it stands, as long as the editor is open. */
  key: string;
  /** The service's key, once it is there. */
  id?: string;
  kind: 'image' | 'video';
  uri: string;
  /** Address of a still picture of it, once it is on the service. */
  still?: string;
  mime: string;
  /** Of a film: its width in pixels and its length in seconds. */
  width?: number;
  duration?: number;
  /**
   * "fetching": the phone is still getting it, from its cloud perhaps; "raw": a film that isn't made smaller yet;
   * none for what came with the post.
   */
  status?: 'fetching' | 'raw' | 'processing' | 'uploading' | 'removing' | 'done';
};

/** Something is being done with it: it can't be removed or opened. */
export const isBusy = ({ status }: PostMediaItem): boolean =>
  status !== undefined && status !== 'raw' && status !== 'done';

export const newItem = (item: Omit<PostMediaItem, 'key'>): PostMediaItem => ({
  key: uuidv4(),
  ...item,
});

/** The attachments of a post that is already on the service. */
export const getMediaFromPost = (media: readonly MediaRecord[]): PostMediaItem[] =>
  media.map((sent) =>
    newItem({
      id: sent.media_public_key,
      kind: sent.media_type,
      uri: sent.media_url,
      still: sent.media_thumb_url,
      mime: sent.media_mime ?? sent.media_type,
    }),
  );

/**
 * The attachments of one editor. Uploads and compressions take their time, so what they do goes by an
 * item's key and finds the list as it is then. `media` is what the post has already.
 */
export function createAttachments(media?: readonly MediaRecord[] | null) {
  let items: readonly PostMediaItem[] = getMediaFromPost(media ?? []);
  const watchers = new Set<() => void>();
  const set = (next: readonly PostMediaItem[]) => {
    items = next;
    watchers.forEach((lookAgain) => lookAgain());
  };
  return {
    all: () => items,
    find: (key: string) => items.find((item) => item.key === key),
    set,
    change: (key: string, fields: Partial<PostMediaItem>) =>
      set(items.map((item) => (item.key === key ? { ...item, ...fields } : item))),
    remove: (key: string) => set(items.filter((item) => item.key !== key)),
    /**
     * Keeps a place for what the phone is getting. The returned function gives it up; false when the editor has
     * closed meanwhile.
     */
    keepPlace(kind: PostMediaItem['kind']): () => boolean {
      const place = newItem({ kind, uri: '', mime: '', status: 'fetching' });
      set([...items, place]);
      return () => {
        const isWanted = items.includes(place);
        set(items.filter((item) => item !== place));
        return isWanted;
      };
    },
    /** An editor shows them. */
    areShown: () => watchers.size > 0,
    subscribe(lookAgain: () => void) {
      watchers.add(lookAgain);
      return () => void watchers.delete(lookAgain);
    },
  };
}

export type Attachments = ReturnType<typeof createAttachments>;
