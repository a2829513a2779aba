/** The call failed or nothing came back, as opposed to an answer that says no. */
export const wasUnanswered = ({ rejected, status }: { rejected: boolean; status: number }) => rejected || status === 0;
