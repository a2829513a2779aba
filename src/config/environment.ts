const AppEnvironment = { QA: 'qa', DEVELOPMENT: 'development', PROD: 'prod' } as const;

export const Environment = { PROD: 'production', DEV: 'development' } as const;

export const Platform = { Mobile: 'mobile', Tablet: 'tablet' } as const;

export const API_VERSION = { V1: 'v1', V2: 'v2' } as const;

/** Time-out of the loads at start-up, in milliseconds like all below. */
export const AppLaunchAPITimeoutTime = 20_000;
/** Time-out of the suggested-order calls and of the payment gateway. */
export const APITimeoutTime = 15_000;
/** When any other call is given up: some phones would wait for ever. */
export const CallTimeoutTime = 60_000;
/** The same for a call with a photo, whose upload counts. */
export const PhotoTimeoutTime = 300_000;
/** How often the header bell reloads the notifications. */
export const RecursiveAPICallTime = 600_000;
/** How often screens that show store credit reload it. */
export const creditManagementAPICallTime = 3_600_000;

/** Builds name the live environment "production" or "prod". */
export const isProduction = (environment: string) =>
  environment === Environment.PROD || environment === AppEnvironment.PROD;
