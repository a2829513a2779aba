/*
 * Runs the support service in a real sandbox over HTTP. One sandbox serves both tests, and
 * firstOwner resets the market at the start of each, so neither depends on what the other left
 * behind.
 */
import { asUser } from '@sandbox/access/asUser';
import { startSandbox } from '@sandbox/server';

let sandbox: Awaited<ReturnType<typeof startSandbox>>;

beforeAll(async () => {
  sandbox = await startSandbox({ app: { folder: '.' } });
});
afterAll(() => sandbox.stop());

/** As the first owner, whose tickets are 997 to 1000; the last two are open. */
function firstOwner() {
  const site = sandbox.siteOf('Mexico');
  site.reset();
  const { TOKEN, STOREID: own } = asUser(site, sandbox.address);
  // The version is added with & when the path has a query already, otherwise with ?. A body turns
  // the call into a POST.
  const ask = (path: string, body?: object) =>
    fetch(`${sandbox.address}/Mexico/support/app/${path}${path.includes('?') ? '&' : '?'}apiVersion=v1.0`, {
      headers: { authorization: `Bearer ${TOKEN}` },
      ...(body && { method: 'POST', body: JSON.stringify(body) }),
    });
  const ids = async (query: string) => {
    const answer = await ask(`tickets?customerId=${own}&${query}`);
    // An answer with status 204 has no body, and parsing it as JSON would throw.
    const tickets: { ticketId: string }[] = answer.status === 204 ? [] : await answer.json();
    return tickets.map(({ ticketId }) => ticketId);
  };
  return { ask, ids, own, foreign: site.world.users[1]?.customer.contact[0]?.storeId };
}

test('what the service refuses', async () => {
  const { ask, own, foreign } = firstOwner();
  const ticket = {
    customerId: own,
    reason: 11,
    description: 'Late',
    additionalInfo: { idempresa: '1' },
    createdBy: 'me',
  };
  // Promise.all keeps the order of the calls: no store, another's store twice, an unknown reason,
  // an unknown unit, a ticket still open, and an unknown rating for a closed one.
  const answers = await Promise.all([
    ask('tickets'),
    ask(`tickets?customerId=${foreign}`),
    ask('ticket/', { ...ticket, customerId: foreign }),
    ask('ticket/', { ...ticket, reason: 99 }),
    ask('ticket/', { ...ticket, additionalInfo: { idempresa: '99' } }),
    ask('feedback', { ticketId: '1000', ratingId: 1 }),
    ask('feedback', { ticketId: '997', ratingId: 9 }),
  ]);
  expect(answers.map(({ status }) => status)).toEqual([400, 403, 403, 400, 400, 400, 400]);
});

test('a ticket waits for its rating once the bench has closed it', async () => {
  const { ids } = firstOwner();
  const unrated = 'feedbackSubmitted=false&ticketStatus=Cerrado&pageNumber=0&pageSize=1';
  // The newest ticket comes first.
  expect(await ids('pageSize=3')).toEqual(['1000', '999', '998']);
  expect(await ids(unrated)).toEqual([]);
  await fetch(`${sandbox.address}/bench/Mexico/tickets/999/closed`, { method: 'POST' });
  expect(await ids(unrated)).toEqual(['999']);
});
