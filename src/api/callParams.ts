import { API_VERSION } from '@/config/environment';

/** Where a loader takes its data from: its own samples, or the back end. */
export const API = { IgnoreAPI: 1, WithAPI: 2 } as const;

/** The version of the main API that a dispatch asks for. */
export const Version = { VERSION_1: API_VERSION.V1, VERSION_2: API_VERSION.V2 } as const;
