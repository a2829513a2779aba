import { RequestFailure, send } from '@/api/clients/send';

type Answer = [status: number, body?: unknown];

/**
 * Speaks for the back ends in a test that mocks `@/api/clients/send`. Each call gets the answer of its address without the
 * query, which may follow a method ("POST survey"); one that has none finds no connection. Returns the calls as they
 * come in.
 */
export function answerCalls(answers: Readonly<Record<string, Answer>>) {
  const backEnd = jest.mocked(send).mockReset();
  backEnd.mockImplementation(async ({ url, method }) => {
    const address = url.replace(/\?.*/, '');
    const answer = answers[`${method} ${address}`] ?? answers[address];
    if (!answer) throw new RequestFailure('Network Error');
    const [status, data = {}] = answer;
    return { status, data, headers: { 'x-api-key': 'S3CRET' }, request: { url, method } };
  });
  return backEnd;
}
