/** What the community keeps about a person. People are named by their public keys. */
export interface CommunityState {
  key: string;
  /** Whom the person follows, the latest last. */
  follows: string[];
  /** Drafts and removed posts too, the latest last. */
  posts: Post[];
  reports: Report[];
}

export interface Post {
  key: string;
  text: string;
  media: Media[];
  /** In milliseconds, like all times here. */
  createdAt: number;
  /** null while it is a draft, which only its author gets. */
  publishedAt: number | null;
  /** A removed post keeps its place, so that "what is newer than this one" has an answer. */
  removed: boolean;
  /** The latest last, as those of comments. */
  likes: string[];
  comments: Comment[];
}

export interface Comment {
  key: string;
  author: string;
  text: string;
  writtenAt: number;
  editedAt: number | null;
  likes: string[];
}

export interface Media {
  key: string;
  type: 'image' | 'video';
  mime: string;
  /** Addresses on this service. */
  path: string;
  still: string;
}

export interface Report {
  type: 'post' | 'comment' | 'profile';
  key: string;
  reason: number;
  explained: string;
}

/** Where a person starts, as the demo's tables and the tests tell it; people go by their logins. */
export interface CommunityStart {
  demoFollows?: string[];
  demoPosts?: PostStart[];
}

export interface PostStart {
  text: string;
  /** In days, also parts of one. */
  age?: number;
  /** "18:42" on the day that `age` gives, instead of the present time of day. */
  time?: string;
  /** Names of pictures in this folder's `photos`; those of films begin with "film ". */
  media?: string[];
  likes?: string[];
  /** Told as it went on, from soon after the post to half a day later. */
  comments?: { by: string; text: string; likes?: string[] }[];
}
