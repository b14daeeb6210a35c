import { dashboardShopRedirect } from '@/core/analytics';
import { settings } from '@/core/settings';
import { shopOneTimeTokenAuth } from '@/features/account/requests';
import { openAddress } from '@/platform/openAddress';

const SHOP = `${settings.siteOrigin}/sklep/?utm_source=app_dashboard`;

/** Opens the maker's shop, signed in if the service allows it; else it opens all the same. */
export async function goToShop(): Promise<void> {
  const address = new URL(SHOP);
  const params: unknown = await shopOneTimeTokenAuth(SHOP).then(
    (answer) => answer?.params,
    () => undefined,
  );
  if (Array.isArray(params)) {
    for (const param of params) {
      if (typeof param?.key === 'string') address.searchParams.set(param.key, String(param.value));
    }
  }
  void dashboardShopRedirect();
  await openAddress(address.href).catch(() => undefined);
}
