import { createSelector } from 'reselect';
import type { RootState } from '@/core/store/rootReducer';
import { getGender, getPlanService } from '@/features/account/selectors';

export const recommendationsPages = ({ recommendations }: RootState) => recommendations.pages;

/**
 * The pages for a person of that gender with that package, sorted for a menu. Without an order the
 * package is null; a page that doesn't say whom it is for is for nobody.
 */
export const getAvailableMenu = createSelector(
  [
    recommendationsPages,
    (_state: RootState, gender: string) => gender,
    (_state: RootState, _gender: string, planPackage: unknown) => planPackage,
  ],
  (pages, gender, planPackage) =>
    pages
      .filter(({ acl }) => acl?.gender?.includes(gender) && acl.package?.includes(planPackage))
      .sort((a, b) => a.order - b.order),
);

/** The pages for the user as the profile tells of them. */
export const getOwnMenu = (state: RootState) =>
  getAvailableMenu(
    state,
    getGender(state),
    getPlanService(state).order?.Plan?.plan_package || null,
  );

/** The document of a page, "" without one. */
export const getPageSource = (state: RootState, id: number | string): string =>
  recommendationsPages(state).find((page) => String(page.id) === String(id))?.html ?? '';
