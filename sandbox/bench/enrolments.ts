import type { World } from '@sandbox/world/world';

import { JiraStatus } from '@/config/constants/account';
import { useFeatureFlags } from '@/config/flags/featureFlags';
import { CountrySiteId } from '@/config/markets';
import type { ValueOf } from '@/utils/values';

export interface Enrolment {
  taxId: string;
  status: ValueOf<typeof JiraStatus>;
}

/** How far the papers of each tax id are, in the markets that check them. */
export function enrolmentsOf({ market, users }: World) {
  if (!useFeatureFlags(CountrySiteId[market]).isJiraStatusAPICall) return [];
  return users.flatMap(({ customer, enrolment }) =>
    [...new Set(customer.contact.map(({ taxId = '' }) => taxId))].map(taxId => ({
      taxId,
      owner: customer.phone,
      status: enrolment[taxId] ?? JiraStatus.Done,
      choices: Object.values(JiraStatus),
    })),
  );
}

export function setEnrolment({ users }: World, { taxId, status }: Enrolment): void {
  const user = users.find(({ customer }) => customer.contact.some(store => store.taxId === taxId));
  if (!user) return;
  // Only papers that are not in order are listed.
  if (status === JiraStatus.Done) delete user.enrolment[taxId];
  else user.enrolment[taxId] = status;
}
