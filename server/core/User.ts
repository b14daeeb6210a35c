/** What the service says about a person; the app reads all of it from here. */
export interface User {
  email: string;
  /** The login as people see it. */
  user_display: string;
  /** How many changes of the login are left. */
  can_change_login: number;
  gender: string;
  /** "YYYY-MM-DD" */
  birthday: string;
  weight: string | number;
  height: string | number;
  services: ServiceEntry[];
  newMessage: boolean;
  partnership: boolean;
  /** The person's community settings, null while they have not joined. */
  social: object | null;
  socialEnabled: boolean;
  serviceSatisfaction: boolean;
  isKids: boolean;
  partner_active: number;
  partnerTotalBalance: number | null;
  partner_tracking_cookie: string;
  marketingEmail: boolean | number | string;
  marketingPhone: boolean | number | string;
  personal: {
    name: string;
    surname: string;
    phone: string;
    user_pin: string | number | null;
    address_street: string;
    address_city: string;
    address_region: string;
    address_postalcode: string;
    bank_number: string;
    company: boolean;
    company_name: string;
    company_taxid: string;
  };
  profile: {
    user_avatar: string;
    user_goal: string;
    user_activity: string | number;
    /** 1 once the questionnaire about the person is finished. */
    user_complete: number;
    favoriteExercises: number[];
    favoriteMovaras: number[];
    favoriteArticles: number[];
    favoriteMotivations: number[];
    badges: { type: string; received_at: string }[];
  };
  studio: {
    studio: boolean;
    studio_terms: boolean;
    studio_no_objections: boolean;
    employee: boolean;
    manager: boolean;
  };
}

/** One bought service; days are "YYYY-MM-DD", both included. */
export interface ServiceEntry {
  service_key: 'plan' | 'play' | 'movara';
  service_start: string;
  service_end: string;
  price?: number;
  /** On the "plan" entry only. */
  service?: PlanService;
}

export interface PlanService {
  packages: {
    diet: PlanPackage;
    training: PlanPackage;
    supplementation: Record<string, unknown>;
  };
  shouldBuy: boolean;
  shouldRenew: boolean;
  shouldQuestionnaire: boolean;
  possibleExtendPackage: boolean;
  order: {
    status: number;
    Plan: { plan_start: string; plan_end: string; plan_package: string };
  };
}

export interface PlanPackage {
  /** Bought. */
  active: boolean;
  /** Prepared by the experts and in force. */
  running: boolean;
  fromDate: string;
  toDate: string;
  /** Changes whenever the experts change the plan, so that the app loads it again. */
  syncObject: string;
}
