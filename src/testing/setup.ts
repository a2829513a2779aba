import { setMarket } from './setMarket';

// The browser's sides note in memory what they are told: `recording` and `monitoringReports`.
jest.mock('@/platform/recorder/recorder', () => jest.requireActual('@/platform/recorder/recorder.web'));
jest.mock('@/platform/monitoring/monitoring', () => jest.requireActual('@/platform/monitoring/monitoring.web'));

setMarket('Poland');
