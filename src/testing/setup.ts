import { setMarket } from './setMarket';

// The browser's sides note in memory what they are told: `recording`, `monitoringReports` and `pushDevice`.
jest.mock('@/platform/recorder/recorder', () => jest.requireActual('@/platform/recorder/recorder.web'));
jest.mock('@/platform/monitoring/monitoring', () => jest.requireActual('@/platform/monitoring/monitoring.web'));
jest.mock('@/platform/push/push', () => jest.requireActual('@/platform/push/push.web'));

// Only what never comes fails a test, however busy the machine is. Jest's own limit, which doesn't say what was missing,
// is longer.
jest.mock('@testing-library/react-native', () => {
  const library = jest.requireActual<typeof import('@testing-library/react-native')>('@testing-library/react-native');
  library.configure({ asyncUtilTimeout: 30_000 });
  return library;
});

setMarket('Poland');
