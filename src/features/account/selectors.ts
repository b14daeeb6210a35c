import { createSelector, weakMapMemoize } from 'reselect';
import { today, yearsSince } from '@/core/dates/day';
import type { RootState } from '@/core/store/rootReducer';
import type { StepKey } from '@/features/completeProfile/store';
import { isConsentGranted } from './isConsentGranted';
import type { PlanService, ServiceEntry } from './records';
import type { AuthState } from './store';

/**
 * What the app asks of the signed-in user. Selectors that build a record return the same one until
 * the user's data changes. `createSelector` looks at the state alone, so a record that depends on
 * today's date too is remembered by its values instead.
 */

const getAuth = ({ auth }: RootState) => auth;

// Services

export const services = ({ auth }: RootState) => auth.services;

const findService = (state: RootState, key: string) =>
  services(state).find(({ service_key }) => service_key === key);

/** A service's last day is still open. */
const isRunning = (entry?: ServiceEntry) =>
  Boolean(entry?.service_end && today() <= entry.service_end);

export const hasPlayService = (state: RootState) => isRunning(findService(state, 'play'));
export const hasMovaraService = (state: RootState) => isRunning(findService(state, 'movara'));

const describePlayService = weakMapMemoize((entry: ServiceEntry | undefined, running: boolean) => {
  const exists = entry ? (entry.exists ?? true) : false;
  return {
    exists,
    price: entry?.price ?? 20,
    available: exists && running,
    service_end: entry?.service_end,
  };
});

/** The additional services as the orders list shows them. */
export const getPlayService = (state: RootState) =>
  describePlayService(findService(state, 'play'), hasPlayService(state));

const NO_PLAN: PlanService = {};

export const getPlanService = (state: RootState): PlanService =>
  findService(state, 'plan')?.service ?? NO_PLAN;

export const getPlanDietService = createSelector([getPlanService], ({ packages }) => {
  const { active, running, fromDate, toDate } = packages?.diet ?? {};
  return { available: Boolean(active && running), fromDate, toDate };
});

export const getPlanShoppingListService = getPlanDietService;

export const getPlanSupplementationService = createSelector([getPlanService], (plan) => ({
  available: Object.keys(plan).length > 0 && !plan.shouldBuy && !plan.shouldRenew,
}));

// Community, partners, studio

export const hasNewMessage = ({ auth }: RootState) => auth.newMessage;
export const hasPartner = ({ auth }: RootState) => auth.partnership;
export const isKids = ({ auth }: RootState) => auth.isKids;

export const hasSocialEnabled = ({ auth }: RootState) => Boolean(auth.socialEnabled);
export const socialService = ({ auth }: RootState) => auth.social;
export const hasSocialService = (state: RootState) => socialService(state) !== null;
export const getSocialService = socialService;

export const ppService = createSelector([getAuth], (auth) => ({
  active: auth.partnerActive,
  balance: auth.partnerAccountBalance,
  tracking: auth.partnerTrackingCookie,
}));
export const getPpService = () => ppService;

export const isActiveStudio = ({ auth }: RootState) => auth.flagStudio;
export const hasAcceptedTermsStudio = ({ auth }: RootState) => auth.flagStudioTerms;
export const isEmployeeStudio = ({ auth }: RootState) => auth.flagStudioEmployee;
export const isManagerStudio = ({ auth }: RootState) => auth.flagStudioManager;

// Profile values

/** For words, pictures and exercises that differ; who hasn't said it gets those for men. */
export const getGender = ({ auth }: RootState): 'female' | 'male' =>
  auth.userGender === 'female' ? 'female' : 'male';

const STEPS: StepKey[] = [
  'userGender',
  'userBirthday',
  'userWeight',
  'userHeight',
  'userGoal',
  'userActivity',
];

/** The activity level 0 is an answer; any other 0 is a missing value. */
const isMissing = (auth: AuthState, field: StepKey) =>
  !auth[field] && !(field === 'userActivity' && auth[field] === 0);

/** The profile's fields that the wizard still has to ask for, in its order. */
export const getFieldsToComplete = createSelector([getAuth], (auth) =>
  STEPS.filter((field) => isMissing(auth, field)),
);

/** Who gave no birthday counts as an adult. */
export const getAge = ({ auth }: RootState) =>
  auth.userBirthday ? yearsSince(auth.userBirthday) : 18;

export const getBmiData = createSelector([getAuth], (auth) => ({
  gender: auth.userGender,
  weight: auth.userWeight,
  height: auth.userHeight,
}));

const describeBmr = weakMapMemoize((auth: AuthState, age: number) => ({
  gender: auth.userGender,
  weight: auth.userWeight,
  height: auth.userHeight,
  goal: auth.userGoal,
  activity: auth.userActivity,
  age,
}));

/** `age` is NaN without a birthday. */
export const getBmrData = ({ auth }: RootState) => describeBmr(auth, yearsSince(auth.userBirthday));

export const getSettingsData = createSelector([getAuth], (auth) => ({
  login: auth.userDisplay,
  name: auth.userName,
  surname: auth.userSurname,
  gender: auth.userGender,
  birthday: auth.userBirthday,
  phone: auth.userPhone,
  goal: auth.userGoal,
  activity: auth.userActivity,
  canChangeLogin: auth.canChangeLogin,
  marketingEmail: auth.marketingEmail,
  marketingPhone: auth.marketingPhone,
}));

export const getOrderData = createSelector([getAuth], (auth) => ({
  goal: auth.userGoal,
  gender: auth.userGender,
  name: auth.userName,
  surname: auth.userSurname,
  birthday: auth.userBirthday,
  phone: auth.userPhone,
  email: auth.userEmail,
  askForMarketing: !isConsentGranted(auth.marketingEmail) && !isConsentGranted(auth.marketingPhone),
}));

export const getPpData = createSelector([getAuth], (auth) => ({
  name: auth.userName,
  surname: auth.userSurname,
  phone: auth.userPhone,
  address_street: auth.addressStreet,
  address_city: auth.addressCity,
  address_region: auth.addressRegion,
  address_postalcode: auth.addressPostalcode,
  bank_number: auth.bankNumber,
  company: auth.company,
  company_name: auth.companyName,
  company_taxid: auth.companyTaxid,
}));
