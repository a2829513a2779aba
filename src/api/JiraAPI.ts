import { getFrom } from './endpoints';

export const JiraAPI = { getJiraStatus: getFrom('jiraEnrolledStatus') };
