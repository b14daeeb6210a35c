/** A value the service sends loosely typed: a text, a number, yes/no, a list or a record. */
export type AsSent = any;

/** One of the user's services; `service_end` is its last day. */
export type ServiceEntry = {
  service_key: string;
  service_start?: string;
  service_end?: string;
  price?: number;
  exists?: boolean;
  service?: PlanService;
};

export type PlanPackage = {
  active?: AsSent;
  running?: AsSent;
  fromDate?: string;
  toDate?: string;
  syncObject?: AsSent;
};

/** The state of the user's diet and training plan. */
export type PlanService = {
  packages?: { diet?: PlanPackage; training?: PlanPackage; supplementation?: AsSent };
  shouldBuy?: boolean;
  shouldRenew?: boolean;
  shouldQuestionnaire?: boolean;
  possibleExtendPackage?: AsSent;
  order?: {
    status?: number;
    Plan?: { plan_start?: string; plan_end?: string; plan_package?: AsSent };
  };
};

/** The service's record of a login. */
export type ServerAuth = { access_token?: string; token_type?: string; expires_at?: string };

/** The service's record of a person; its three sub-records are always there in a sound answer. */
export type ServerUser = Record<string, AsSent> & {
  personal: Record<string, AsSent>;
  profile: Record<string, AsSent>;
  studio: Record<string, AsSent>;
};
