/*
 * Ties the community's screens to route names and gives each name the type of its parameters.
 * Every screen is passed to lazyScreen as a function around import(), so its module isn't pulled
 * in when this one is read. One map holds the routes over the whole app, the other the two faces
 * of the tab, chosen by the account's state. A new screen needs its entry in a map and its
 * parameters in the declaration below.
 */
import { lazyScreen } from '@/components/screen/lazyScreen';
import type { Nested } from '@/core/navigation/RouteParams';
import type { StackScreens } from '@/core/navigation/StackScreens';
import type { RecordId } from '@/core/RecordId';
import { hasSocialService } from '@/features/account/selectors';

/** What this feature shows on its routes over the whole app. */
export const socialRoutes = {
  SocialCreate: lazyScreen(() => import('./editor/older/CreateScreen')),
  v23SocialCreate: lazyScreen(() => import('./editor/CreateScreen')),
  SocialProfile: lazyScreen(() => import('./profile/ProfileScreen')),
  SocialPost: lazyScreen(() => import('./post/PostScreen')),
  SocialSearch: lazyScreen(() => import('./search/SearchScreen')),
  SocialSettings: lazyScreen(() => import('./settings/SettingsScreen')),
  SocialContacts: lazyScreen(() => import('./contacts/ContactsScreen')),
  SocialRaport: lazyScreen(() => import('./report/RaportScreen')),
  SocialProfiles: lazyScreen(() => import('./people/ProfilesScreen')),
};

/** The tab "Społeczność": whoever hasn't joined yet is asked to. */
export const socialTabScreens = {
  SocialRegister: {
    screen: lazyScreen(() => import('./register/RegisterScreen')),
    options: { headerShown: false },
    // The exact opposite of the condition of SocialBrowse: for a given state one of the two
    // applies, never both and never neither.
    when: (state) => !hasSocialService(state),
  },
  SocialBrowse: {
    screen: lazyScreen(() => import('./browse/BrowseScreen')),
    options: { headerShown: false },
    when: hasSocialService,
  },
} satisfies StackScreens;

/**
 * Merged into the app's own interface. Where undefined is allowed, a screen opens without
 * parameters and must cope with that.
 */
declare module '@/core/navigation/RouteParams' {
  interface RouteParams {
    SocialCreate: { id?: string } | undefined;
    v23SocialCreate: { id?: string } | undefined;
    /** Without a key the member's own. */
    SocialProfile: { id?: string } | undefined;
    SocialPost: { id: string };
    SocialSearch: { type?: string } | undefined;
    SocialSettings: undefined;
    SocialContacts: undefined;
    SocialRaport: { id: RecordId; type: 'post' | 'comment' | 'profile' };
    /**
     * The last three are what peoplePath takes: 'post', 'abc' and 'like' give
     * social/post/abc/like/profiles/.
     */
    SocialProfiles: {
      title: string;
      resource: 'post' | 'profile';
      id: string;
      mode: 'like' | 'buddy' | 'buddy/watching';
    };
    Social: Nested;
    SocialRegister: undefined;
    SocialBrowse: undefined;
  }
}
