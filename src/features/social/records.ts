import type { GrantedBadge } from '@/features/challenges/badges/badges';
import type { ChallengeRecord } from '@/features/challenges/records';

/** The records of the community as `wholeRecords.ts` makes them of what the service sends. */

/** "YYYY-MM-DD HH:mm:ss", local time. */
type DateTime = string;

export type Gender = 'male' | 'female';

/** Somebody as a post, a comment or a row of people shows them. What they hide comes empty. */
export type Person = {
  /** Without it there is no profile to open. */
  public_key?: string;
  login?: string;
  name?: string;
  avatar?: string;
  gender?: Gender | '';
};

/** What the signed-in member may do with a post or a comment. */
export type Rights = { edit: boolean; remove: boolean };

export type MediaRecord = {
  media_public_key: string;
  media_type: 'image' | 'video';
  media_url: string;
  /** A still picture of it. */
  media_thumb_url?: string;
  media_mime?: string;
};

export type LikeInfoRow = {
  avatar?: string;
  me?: boolean;
  name?: string;
  login?: string;
};

export type PostRecord = {
  post_public_key: string;
  post_text: string;
  post_likes: number;
  i_liked: boolean;
  post_comments: number;
  post_publish_date?: DateTime;
  /** Some who like it; the first one is named. */
  like_info: LikeInfoRow[];
  share_url: string;
  media: MediaRecord[];
  poster: Person;
  can: Rights;
};

export type CommentRecord = {
  comment_public_key: string;
  comment_poster: Person & { is_guest?: boolean };
  comment_date?: DateTime;
  comment_text: string;
  /** 1 when it was edited. */
  comment_edited?: number;
  comment_edited_date?: DateTime;
  comment_likes: number;
  i_liked: boolean;
  can: Rights;
};

/** A person in a list of people, in search results and among the contacts. */
export type ProfileRow = Person & {
  age?: number;
  address_city?: string;
  my_buddy: boolean;
  me: boolean;
};

/** One page of a list. */
export type Page<Item> = { items: Item[]; hasMore: boolean };

export type ProfileRecord = {
  profile: {
    name?: string;
    login: string;
    avatar?: string;
    gender?: Gender | '';
    age?: number;
    /** Kilograms. */
    weight?: number;
    address_city?: string;
    /** More than 0: the profile has this section. */
    perm: { badges: number; challenges: number; favorite_articles: number };
  };
  social: {
    profile_public_key: string;
    /** It is the signed-in member's own. */
    me: boolean;
    /** The signed-in member follows this profile. */
    my_buddy: boolean;
    /** How many it follows, how many follow it, and how much it has posted. */
    buddy_count: number;
    buddy_watching_me_count: number;
    post_count: number;
    badges: GrantedBadge[];
  };
  challenges: {
    active: ChallengeRecord[];
    lastFinished?: ChallengeRecord;
    finished: number;
    failed: number;
    /** A category of challenges, or "custom". */
    mostFrequentlyUndertaken?: string;
  };
};

/** What of the member others see, and by what they find the member. */
export type SocialProfileSettings = {
  perm_login: boolean;
  perm_name: boolean;
  perm_avatar: boolean;
  perm_address_city: boolean;
  perm_age: boolean;
  perm_gender: boolean;
  perm_badges: boolean;
  perm_challenges: boolean;
  perm_weight: boolean;
  perm_favorite_articles: boolean;
  address_city: string | null;
  perm_search_name: boolean;
  perm_search_email: boolean;
  perm_search_phone: boolean;
  perm_search_address_city: boolean;
};
