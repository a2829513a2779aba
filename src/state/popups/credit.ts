/**
 * Keeps in the Redux store whether the credit block message has been seen, so that code showing it
 * can ask. The two actions carry the new value themselves, and the reducer merges it.
 */
const CREDIT_BLOCK_MESSAGE_SET = 'CREDIT_BLOCK_MESSAGE_SET' as const;
const CREDIT_BLOCK_MESSAGE_CLEAR = 'CREDIT_BLOCK_MESSAGE_CLEAR' as const;

interface CreditState {
  /** For the current store. */
  creditBlockMessageWasSeen: boolean;
}

const initialState: CreditState = { creditBlockMessageWasSeen: false };

export const setCreditBlockMessageSeenAction = () => ({
  type: CREDIT_BLOCK_MESSAGE_SET,
  payload: { creditBlockMessageWasSeen: true },
});
export const clearCreditBlockMessageSeenAction = () => ({
  type: CREDIT_BLOCK_MESSAGE_CLEAR,
  payload: { creditBlockMessageWasSeen: false },
});

/**
 * Built from the action creators, whose literal types let the switch tell the actions apart.
 */
type CreditAction = ReturnType<typeof setCreditBlockMessageSeenAction | typeof clearCreditBlockMessageSeenAction>;

export function creditReducer(state = initialState, action: CreditAction): CreditState {
  switch (action.type) {
    case CREDIT_BLOCK_MESSAGE_SET:
    case CREDIT_BLOCK_MESSAGE_CLEAR:
      return { ...state, ...action.payload };
    default:
      return state;
  }
}
