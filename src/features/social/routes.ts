import { EmptyScreen } from '@/core/navigation/EmptyScreen';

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
