/*
 * Lets members write, change, like, delete and page through comments. The handlers find the
 * comment or post through the community on behalf of the caller, change the kept object in place,
 * and only then describe it through a CommunityView, so that the answer holds the new state.
 * Changing and deleting also pass through a check of authorship.
 */
import * as v from 'valibot';
import type { Account } from '../../core/Account';
import type { DemoService } from '../../core/DemoService';
import { errorCodes } from '../../core/errorCodes';
import { fail } from '../../core/fail';
import type { Community } from './Community';
import { CommunityView, pageOf } from './CommunityView';
import { flipKey } from './flipKey';
import { newKey } from './newKey';

/**
 * Trimming comes first, so a comment of mere spaces is refused as empty and the limit counts the
 * trimmed text.
 */
const Text = v.object({
  text: v.pipe(
    v.string(),
    v.trim(),
    v.nonEmpty('Komentarz nie może być pusty.'),
    v.maxLength(8192, 'Maksymalna długość komentarza to 8192 znaki.'),
  ),
});

export function registerComments({ api }: DemoService, community: Community): void {
  // Looks the comment up first, then compares its author with the caller. Callers take the result
  // apart at once, so they rely on fail not returning.
  const ownComment = (key: string, account: Account) => {
    const found = community.comment(key, account);
    return found.comment.author === community.keyOf(account)
      ? found
      : fail(errorCodes.refused, 'To nie jest Twój komentarz.');
  };

  api.post('/social/post/comment/:key/like/toggle', (call) => {
    const { comment } = community.comment(call.param('key'), call.account);
    // flipKey returns a new list, so it must be assigned back. A second call takes the like away
    // again.
    comment.likes = flipKey(comment.likes, community.keyOf(call.account));
    const likes = new CommunityView(community, call).commentLikes(comment.likes);
    return { liked: likes.i_liked, likes: likes.comment_likes };
  });

  api.post('/social/post/comment/:key', async (call) => {
    const { text } = await call.read(Text);
    const { comment, post } = ownComment(call.param('key'), call.account);
    // Sending the same text again leaves editedAt as it was.
    if (text !== comment.text) Object.assign(comment, { text, editedAt: community.now() });
    return {
      comment: new CommunityView(community, call).comment(comment),
      post_comments: community.comments(post).length,
    };
  });

  api.delete('/social/post/comment/:key', (call) => {
    const { comment, post } = ownComment(call.param('key'), call.account);
    // Compares the objects themselves, so the comment must be the very one held in the post's
    // list.
    post.comments = post.comments.filter((other) => other !== comment);
    return { post_comments: community.comments(post).length };
  });

  api.post('/social/post/:key/comment', async (call) => {
    // The body is awaited before the post is looked up, so that lookup and push run without
    // another request in between.
    const { text } = await call.read(Text);
    const { post } = community.post(call.param('key'), call.account);
    const comment = {
      key: newKey(),
      author: community.keyOf(call.account),
      text,
      writtenAt: community.now(),
      editedAt: null,
      likes: [],
    };
    post.comments.push(comment);
    return {
      comment: new CommunityView(community, call).comment(comment),
      post_comments: community.comments(post).length,
    };
  });

  api.get('/social/post/:key/comments/:page', (call) => {
    const { post } = community.post(call.param('key'), call.account);
    const view = new CommunityView(community, call);
    // New comments are pushed at the end, hence the reversal. It turns the array in place, so
    // community.comments has to hand out a list of its own, not the kept one.
    const latestFirst = community.comments(post).reverse();
    return {
      comments: pageOf(latestFirst, call.param('page'), (comment) => view.comment(comment)),
    };
  });
}
