import { GrowthBook } from '@growthbook/growthbook-react';

import { useEnv } from '@/config/build';
import { isProduction } from '@/config/environment';
import { device } from '@/platform/device';

const { COUNTRY_IDENTIFIER: country, ENVIRONMENT } = useEnv();

/** Decides which features are on for this customer. It asks no one itself: the definitions are handed to it. */
export const growthBook = new GrowthBook({ enableDevMode: !isProduction(ENVIRONMENT), attributes: { country } });

device.id().then(deviceId => growthBook.updateAttributes({ deviceId }));
