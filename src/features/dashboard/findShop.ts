import { dashboardShopRedirect } from '@/core/analytics';
import { settings } from '@/core/settings';
import { withOneTimeLogin } from '@/features/account/openWithLogin';

/** The maker's shop, signed in if the service allows it. */
export async function findShop(): Promise<string> {
  const address = await withOneTimeLogin(`${settings.siteOrigin}/sklep/?utm_source=app_dashboard`);
  void dashboardShopRedirect();
  return address;
}
