import type { GrantedBadge } from '@/features/challenges/badges/badges';
import type { ChallengeRecord } from '@/features/challenges/records';

/** "YYYY-MM-DD HH:mm:ss", local time. */
type DateTime = string;

/** A switch as the service sends it. */
export type Flag = boolean | 1 | 0;

export type Gender = 'male' | 'female';

/** Somebody as a post, a comment or a row of people shows them. What they hide comes empty. */
export type Person = {
  /** Without it there is no profile to open. */
  public_key?: string | null;
  login?: string;
  name?: string | null;
  avatar?: string | null;
  gender?: Gender | '' | null;
};

/** What the signed-in member may do with a post or a comment. */
export type Rights = { edit?: Flag; remove?: Flag };

export type MediaRecord = {
  media_public_key: string;
  media_type: 'image' | 'video';
  media_url: string;
  /** A still picture of it. */
  media_thumb_url?: string;
  media_mime?: string;
};

export type LikeInfoRow = {
  avatar?: string | null;
  me?: Flag;
  name?: string | null;
  login?: string;
};

export type PostRecord = {
  post_public_key: string;
  post_text?: string | null;
  post_likes?: number;
  i_liked?: Flag;
  post_comments?: number;
  post_publish_date?: DateTime;
  /** Some who like it; the first one is named. */
  like_info?: LikeInfoRow[] | null;
  share_url?: string;
  media?: MediaRecord[] | null;
  poster?: Person | null;
  can?: Rights | null;
};

export type CommentRecord = {
  comment_public_key: string;
  comment_poster?: (Person & { is_guest?: Flag }) | null;
  comment_date?: DateTime;
  comment_text?: string | null;
  /** 1 when it was edited. */
  comment_edited?: unknown;
  comment_edited_date?: DateTime | null;
  comment_likes?: number;
  i_liked?: Flag;
  can?: Rights | null;
};

/** A person in a list of people, in search results and among the contacts. */
export type ProfileRow = Person & {
  age?: number | null;
  address_city?: string | null;
  my_buddy?: Flag;
  me?: Flag;
};

export type ArticleRow = { id: number; title: string; image?: string };

export type PagedItems<Item> = { items?: Item[]; page?: number; more?: Flag };

export type ProfileRecord = {
  profile: {
    name?: string | null;
    login?: string;
    avatar?: string | null;
    gender?: Gender | '' | null;
    age?: number | null;
    /** Kilograms. */
    weight?: number | null;
    address_city?: string | null;
    /** More than 0: the profile has this section. */
    perm?: { badges?: number; challenges?: number; favorite_articles?: number };
  };
  social: {
    profile_public_key: string;
    me: Flag;
    /** The signed-in member follows this profile. */
    my_buddy?: Flag;
    /** How many it follows, how many follow it, and how much it has posted. */
    buddy_count?: number;
    buddy_watching_me_count?: number;
    post_count?: number;
    user?: { profile?: { badges?: GrantedBadge[] } };
  };
  challenges?: {
    active?: ChallengeRecord[];
    lastFinished?: ChallengeRecord | null;
    stats?: {
      finished?: number;
      failed?: number;
      /** A category of challenges, or "custom". */
      mostFrequentlyUndertaken?: string | null;
    };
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
