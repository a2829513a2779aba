/*
 * In a browser each call is only written down, in order, in a list that `globalThis` exposes.
 */
import type { Monitoring } from './types';

type Report = [operation: keyof Monitoring, ...values: unknown[]];

declare global {
  /** All that the monitoring agent was told since the start; a browser sends it nowhere. */
  var monitoringReports: Report[] | undefined;
}

const reports: Report[] = [];
// The same array, not a copy, so later calls show up in it too.
globalThis.monitoringReports = reports;

/**
 * Binds the operation's name first and takes the values later: `startTimer('a')` adds
 * `['startTimer', 'a']`.
 */
const note =
  (operation: keyof Monitoring) =>
  (...values: unknown[]): void => {
    reports.push([operation, ...values]);
  };

export const monitoring: Monitoring = {
  start: note('start'),
  startTimer: note('startTimer'),
  stopTimer: note('stopTimer'),
  startSessionFrame: note('startSessionFrame'),
  setUserData: note('setUserData'),
  setUserDataBoolean: note('setUserDataBoolean'),
  setUserDataDate: note('setUserDataDate'),
  setUserDataDouble: note('setUserDataDouble'),
  setUserDataInteger: note('setUserDataInteger'),
};
