import { RequestFailure, send } from '@/api/clients/send';
import { CallTimeoutTime } from '@/config/environment';

type Answer = readonly [status: number, body?: unknown] | 'silence';

/**
 * Speaks for the back ends in a test that mocks `@/api/clients/send`. Each call gets the answer of its address without the
 * query, which may follow a method ("POST survey"); one that has none finds no connection, and one that meets silence is
 * given up when its time is over. Returns the calls as they come in.
 */
export function answerCalls(answers: Readonly<Record<string, Answer>>) {
  const backEnd = jest.mocked(send).mockReset();
  backEnd.mockImplementation(async ({ url, method, timeout = CallTimeoutTime }) => {
    const address = url.replace(/\?.*/, '');
    const answer = answers[`${method} ${address}`] ?? answers[address];
    if (answer === 'silence') await new Promise(resolve => setTimeout(resolve, timeout));
    if (!answer || answer === 'silence') throw new RequestFailure('Network Error');
    const [status, data = {}] = answer;
    return { status, data, headers: { 'x-api-key': 'S3CRET' }, request: { url, method } };
  });
  return backEnd;
}
