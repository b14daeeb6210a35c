import { EmptyScreen } from '@/components/screen/EmptyScreen';
import type { Nested, RecordId } from '@/core/navigation/RouteParams';
import type { StackScreens } from '@/core/navigation/StackScreens';

/** What this feature shows on its routes over the whole app. */
export const socialRoutes = {
  SocialCreate: EmptyScreen,
  v23SocialCreate: EmptyScreen,
  SocialProfile: EmptyScreen,
  SocialPost: EmptyScreen,
  SocialSearch: EmptyScreen,
  SocialSettings: EmptyScreen,
  SocialContacts: EmptyScreen,
  SocialRaport: EmptyScreen,
  SocialProfiles: EmptyScreen,
};

/** The tab "Społeczność". */
export const socialTabScreens = {
  SocialBrowse: { screen: EmptyScreen, options: { headerShown: false } },
} satisfies StackScreens;

declare module '@/core/navigation/RouteParams' {
  interface RouteParams {
    SocialCreate: { id?: string; refreshPost?: unknown } | undefined;
    v23SocialCreate: { id?: string; refreshPost?: unknown } | undefined;
    SocialProfile: { id: string };
    SocialPost: { id: string; refreshPost?: unknown };
    SocialSearch: { type?: string } | undefined;
    SocialSettings: undefined;
    SocialContacts: undefined;
    SocialRaport: { id: RecordId; type: 'post' | 'comment' | 'profile' };
    SocialProfiles: {
      title: string;
      resource: 'post' | 'profile';
      id: string;
      mode: 'like' | 'buddy' | 'buddy/watching';
    };
    Social: Nested;
    SocialBrowse: undefined;
  }
}
