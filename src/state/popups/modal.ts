const JIRA_API_CALLED = 'JIRA_API_CALLED' as const;
const RESET_JIRA_API = 'RESET_JIRA_API' as const;

/** The service that knows how far the stores' enrolment is has answered. */
export const jiraApiCalledAction = () => ({ type: JIRA_API_CALLED });
export const resetJiraApiAction = () => ({ type: RESET_JIRA_API });

interface ModalState {
  jiraApiCalled: boolean;
}

const initialState: ModalState = { jiraApiCalled: false };

type ModalAction = ReturnType<typeof jiraApiCalledAction | typeof resetJiraApiAction>;

export function modalReducer(state = initialState, action: ModalAction): ModalState {
  switch (action.type) {
    case JIRA_API_CALLED:
      return { jiraApiCalled: true };
    case RESET_JIRA_API:
      return { jiraApiCalled: false };
    default:
      return state;
  }
}
