/*
 * Binds two back-end paths to the shared endpoint helpers, ready for callers.
 */
import { getSoon, postTo } from '@/api/clients/endpoints';

export const AddStoreAPI = { AddNewStore: postTo('auth/addStore') };

export const JiraAPI = { getJiraStatus: getSoon('jiraEnrolledStatus') };
