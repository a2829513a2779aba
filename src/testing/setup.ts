import { setMarket } from './setMarket';

// The browser's sides note in memory what they are told: `recording`, `monitoringReports` and `pushDevice`.
jest.mock('@/platform/recorder/recorder', () => jest.requireActual('@/platform/recorder/recorder.web'));
jest.mock('@/platform/monitoring/monitoring', () => jest.requireActual('@/platform/monitoring/monitoring.web'));
jest.mock('@/platform/push/push', () => jest.requireActual('@/platform/push/push.web'));

setMarket('Poland');
