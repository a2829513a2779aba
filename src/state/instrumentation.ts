/*
 * Passes usage data on to the monitoring platform and the session recorder. The exported functions
 * are all built with report, which checks the environment at the time of the call and sends
 * nothing from a development build. Screen views go to both services, timers and single user
 * values to monitoring, and sets of user variables to the recorder.
 */
import { useEnv } from '@/config/build';
import { Environment } from '@/config/environment';
import { monitoring } from '@/platform/monitoring';
import { recorder } from '@/platform/recorder';
import { harmless } from '@/utils/harmless';

/** Names of timers and of user data. */
export const customData = {
  Home: 'Home',
  Home_API: 'Home with api',
  BrowseBrands: 'BrowseBrands',
  ProductCatalogue: 'ProductCatalogue',
  ProductProof: 'ProductProof',
  Basket: 'Basket',
  Basket_API: 'Basket with api',
  Checkout_API: 'Checkout with api',
  PlaceOrder: 'PlaceOrder',
  SplitRuleId: 'SplitRuleId',
  PostalCode: 'PostalCode',
  LocationIds: 'LocationIds',
  FirstName: 'First Name',
  LastName: 'Last Name',
  UserId: 'User Id',
  MemberType: 'Member Type',
  Role: 'Role',
  LoginExpiryDate: 'Login Expiry Date',
  Phone: 'Phone',
  StoresCount: 'Stores Count',
  DeviceType: 'Device Type',
} as const;

/** A report that a development build leaves out. */
const report = <Values extends unknown[]>(send: (...values: Values) => void) =>
  harmless((...values: Values) => {
    // Read at the call and not on import, so this module can be loaded before the settings are
    // asked for.
    if (useEnv().ENVIRONMENT !== Environment.DEV) send(...values);
  });

export const startMonitoring = report(() => {
  const { APPD_KEY, APPD_URL } = useEnv();
  // Without a key monitoring is not started; the other reports do not look at the key.
  if (APPD_KEY) monitoring.start(APPD_KEY, APPD_URL);
});

/** A screen came into view. */
export const startSession = report((screenName: string) => {
  recorder.event('screen_view', { screen_name: screenName });
  monitoring.startSessionFrame(screenName);
});

export const startCustomTimer = report((name: string) => monitoring.startTimer(name));
export const stopCustomTimer = report((name: string) => monitoring.stopTimer(name));
/**
 * The same functions under a second name, so a change to the custom timers also changes these.
 */
export const startUserTimer = startCustomTimer;
export const stopUserTimer = stopCustomTimer;

/** Empty values, 0 and false among them, are not sent. */
export const setUserData = report((key: string, value: string | number | boolean | null | undefined) => {
  // The number 5 goes out as the text "5", and true as "true".
  if (value) monitoring.setUserData(key, String(value));
});
/**
 * Unlike setUserData this has no test for empty values, so false is sent too; the same holds for 0
 * in the number variants below.
 */
export const setUserDataBoolean = report((key: string, value: boolean) => monitoring.setUserDataBoolean(key, value));
export const setUserDataDate = report((key: string, value: Date) => monitoring.setUserDataDate(key, value));
export const setUserDataDouble = report((key: string, value: number) => monitoring.setUserDataDouble(key, value));
export const setUserDataInteger = report((key: string, value: number) => monitoring.setUserDataInteger(key, value));

/** User variables of the session recorder. */
export const setUserVarsFS = report((variables: Record<string, unknown>) => {
  if (Object.keys(variables).length > 0) recorder.setUserVariables(variables);
});
