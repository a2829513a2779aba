import { JiraStatus } from '@/config/constants/account';
import type { Store } from '@/features/session/types';

/** In markets that check a store's papers, only a store that has passed can be worked for. */
export const isVerified = ({ enrolledJiraStatus }: Store, isChecked: boolean): boolean =>
  !isChecked || enrolledJiraStatus === JiraStatus.Done;

/** A store without the field has not been checked yet. */
export const areAllRefused = (stores: readonly Store[]): boolean =>
  stores.length > 0 && stores.every(store => store.enrolledJiraStatus !== undefined && !isVerified(store, true));
