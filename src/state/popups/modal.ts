/**
 * Keeps two independent things in the Redux store: which modal is shown, and whether the enrolment
 * service has answered. Showing or hiding a modal leaves the answer flag alone, and the other way
 * round.
 */
const SHOW_MODAL = 'SHOW_MODAL' as const;
const HIDE_MODAL = 'HIDE_MODAL' as const;
const JIRA_API_CALLED = 'JIRA_API_CALLED' as const;
const RESET_JIRA_API = 'RESET_JIRA_API' as const;

export const showModalAction = (payload: unknown) => ({ type: SHOW_MODAL, payload });
/**
 * The payload false is also the initial value, so a hidden modal looks the same as one never
 * shown.
 */
export const hideModalAction = () => ({ type: HIDE_MODAL, payload: false });
/** The service that knows how far the stores' enrolment is has answered. */
export const jiraApiCalledAction = () => ({ type: JIRA_API_CALLED });
export const resetJiraApiAction = () => ({ type: RESET_JIRA_API });

interface ModalState {
  jiraApiCalled: boolean;
  /**
   * Whatever showModalAction was given, or false for no modal; a reader has to narrow it.
   */
  shownModal: unknown;
}

const initialState: ModalState = { jiraApiCalled: false, shownModal: false };

type ModalAction = ReturnType<
  typeof showModalAction | typeof hideModalAction | typeof jiraApiCalledAction | typeof resetJiraApiAction
>;

export function modalReducer(state = initialState, action: ModalAction): ModalState {
  switch (action.type) {
    case SHOW_MODAL:
    case HIDE_MODAL:
      return { ...state, shownModal: action.payload };
    case JIRA_API_CALLED:
      return { ...state, jiraApiCalled: true };
    case RESET_JIRA_API:
      return { ...state, jiraApiCalled: false };
    default:
      return state;
  }
}
