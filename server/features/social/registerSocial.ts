import { join } from 'node:path';
import type { DemoService } from '../../core/DemoService';
import { serveFolder } from '../../core/serveFolder';
import { Community } from './Community';
import { registerComments } from './registerComments';
import { registerFeeds } from './registerFeeds';
import { registerPosts } from './registerPosts';
import { registerProfiles } from './registerProfiles';
import { registerReports } from './registerReports';
import { registerSearch } from './registerSearch';
import { servePostPage } from './servePostPage';

/**
 * The community: members with their posts, comments, likes and follows. Paths that name a comment
 * or an attachment come before those where any key may stand in that place.
 */
export function registerSocial(service: DemoService): void {
  const community = new Community(service);
  service.stampAnswers('x-social-keep-up', () => community.marker());
  registerReports(service, community);
  registerComments(service, community);
  registerFeeds(service, community);
  registerPosts(service, community);
  registerProfiles(service, community);
  registerSearch(service, community);
  servePostPage(service, community);
  for (const folder of ['photos', 'films', 'avatars']) {
    serveFolder(service, `/media/social/${folder}`, join(__dirname, folder));
  }
}
