/*
 * Takes a post through its life: a draft has publishedAt null, gets text and media, and is dated
 * when published. Changes to a post are made through lookups limited to the caller's own, while
 * liking and reading go through community.post. The files lie in pictures and the post knows only
 * their paths, so whoever drops an attachment must also remove its file. A deleted post stays in
 * its owner's list as an emptied record marked removed.
 */
import * as v from 'valibot';
import type { SignedInCall } from '../../core/Call';
import type { DemoService } from '../../core/DemoService';
import { errorCodes } from '../../core/errorCodes';
import { fail } from '../../core/fail';
import type { Community } from './Community';
import { CommunityView, pageOf } from './CommunityView';
import type { Media, Post } from './CommunityState';
import { flipKey } from './flipKey';
import { mediaTypeOf } from './mediaTypeOf';
import { newKey } from './newKey';

/**
 * Empty text is allowed here because a post may consist of photos alone; publishing decides
 * whether there is enough.
 */
const Text = v.object({
  text: v.optional(
    v.pipe(v.string(), v.maxLength(8192, 'Maksymalna długość wpisu to 8192 znaki.')),
    '',
  ),
});

/**
 * In megabytes. The names match the types that the upload path accepts.
 */
const LARGEST = { image: 15, video: 80 };

/** One post: written as a draft, given its photos or film, then published. */
export function registerPosts({ api, pictures }: DemoService, community: Community): void {
  // Names the caller as the author, so it fits only posts that belong to the caller.
  const answer = (call: SignedInCall, post: Post) => ({
    post: new CommunityView(community, call).post({ post, author: call.account }),
  });

  api.post('/social/post/create', async (call) => {
    if (!call.account.user.social) {
      return fail(errorCodes.refused, 'Najpierw dołącz do społeczności.');
    }
    const post: Post = {
      key: newKey(),
      text: (await call.read(Text)).text,
      media: [],
      createdAt: community.now(),
      publishedAt: null,
      removed: false,
      likes: [],
      comments: [],
    };
    // Reached only after the text has been read, so a body that fails to be read leaves no draft
    // behind.
    community.stateOf(call.account).posts.push(post);
    return answer(call, post);
  });

  api.delete('/social/post/media/:key', (call) => {
    const isIt = ({ key }: Media) => key === call.param('key');
    // Searches just the caller's posts: the key of somebody else's attachment is answered as not
    // found.
    const post = community.stateOf(call.account).posts.find(({ media }) => media.some(isIt));
    if (!post) return fail(errorCodes.notFound, 'Tego załącznika już nie ma.');
    // The files go first, because their paths are known only from the entries that the next line
    // drops.
    post.media.filter(isIt).forEach(({ path }) => pictures.remove(path));
    post.media = post.media.filter((media) => !isIt(media));
    return answer(call, post);
  });

  api.post('/social/post/:key/text/update', async (call) => {
    const post = community.ownPost(call.param('key'), call.account);
    post.text = (await call.read(Text)).text;
    return answer(call, post);
  });

  api.post('/social/post/:key/upload/media/:type{image|video}', async (call) => {
    // Ownership is settled before the body is parsed, so nobody uploads a whole file to a post
    // they can't change.
    const post = community.ownPost(call.param('key'), call.account);
    const type = call.param('type') as Media['type'];
    // A body that can't be parsed counts as one without a file and gets the same answer.
    const { file } = await call.request.parseBody().catch(() => ({ file: undefined }));
    if (!(file instanceof File)) return fail(errorCodes.invalidFields, 'Brak pliku.');
    // For an image the limit is 15 * 1024 * 1024 = 15728640 bytes, and a file of exactly that size
    // still passes. It is checked before the content is copied into an array.
    if (file.size > LARGEST[type] * 1024 * 1024) {
      return fail(errorCodes.invalidFields, `Plik może mieć najwyżej ${LARGEST[type]} MB.`);
    }
    const bytes = new Uint8Array(await file.arrayBuffer());
    // The type comes from the content, not from what the upload claims. A PNG sent as a video
    // fails, since "image/png" doesn't start with "video/", and so does content of no known type.
    const mime = mediaTypeOf(bytes);
    if (!mime?.startsWith(`${type}/`)) {
      return fail(errorCodes.invalidFields, 'Niepoprawny format pliku.');
    }
    const path = pictures.keep({ type: mime, bytes }, call.account);
    // Films share one still picture; a photo is its own.
    const still = type === 'video' ? '/media/social/photos/film.webp' : path;
    const media: Media = { key: newKey(), type, mime, path, still };
    post.media.push(media);
    return { media: new CommunityView(community, call).media(media) };
  });

  api.post('/social/post/:key/publish', (call) => {
    const post = community.ownPost(call.param('key'), call.account);
    // Text of mere spaces doesn't count, but one attachment is enough without text.
    if (!post.text.trim() && post.media.length === 0) {
      return fail(errorCodes.refused, 'Post musi zawierać minimum opis lub film/zdjęcie');
    }
    // Keeps the first date, so publishing again doesn't make an old post new.
    post.publishedAt ??= community.now();
    return answer(call, post);
  });

  api.post('/social/post/:key/like/toggle', (call) => {
    const { post } = community.post(call.param('key'), call.account);
    post.likes = flipKey(post.likes, community.keyOf(call.account));
    const likes = new CommunityView(community, call).postLikes(post.likes);
    return { liked: likes.i_liked, likes: likes.post_likes, like_info: likes.like_info };
  });

  api.get('/social/post/:key/like/profiles/:page', (call) => {
    const { post } = community.post(call.param('key'), call.account);
    const view = new CommunityView(community, call);
    return {
      profiles: pageOf(view.likers(post.likes), call.param('page'), (account) =>
        view.profileRow(account),
      ),
    };
  });

  api.get('/social/post/:key', (call) => {
    const found = community.post(call.param('key'), call.account);
    const view = new CommunityView(community, call);
    // The post comes with the first page of its comments, in the same order as the route for
    // further pages gives them.
    const latestFirst = community.comments(found.post).reverse();
    return {
      post: view.post(found),
      comments: pageOf(latestFirst, '1', (comment) => view.comment(comment)),
    };
  });

  api.delete('/social/post/:key', (call) => {
    const post = community.ownPost(call.param('key'), call.account);
    // Must come before the record is emptied, which would lose the paths.
    post.media.forEach(({ path }) => pictures.remove(path));
    Object.assign(post, { removed: true, text: '', media: [], likes: [], comments: [] });
  });
}
