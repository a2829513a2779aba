/*
 * Fetches the Jira enrolment status from `jiraEnrolledStatus` through the shared `getFrom`.
 */
import { getFrom } from './clients/endpoints';

export const JiraAPI = { getJiraStatus: getFrom('jiraEnrolledStatus') };
