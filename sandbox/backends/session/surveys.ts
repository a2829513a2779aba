/*
 * Hands out the world's surveys and marks a store as done once a complete response arrives for it.
 */
import { signedIn } from '@sandbox/access/credentials';
import { backend } from '@sandbox/serving/backend';
import { ownStore } from '@sandbox/world/session/users';

interface Response {
  survey?: { storeid?: string; question?: string; answer?: string | null; date?: string; time?: string }[];
}

/** The survey that welcomes a store. Closed without an answer, it counts as answered too. */
export const surveys = backend()
  .get('/survey', signedIn, context => context.json(context.get('site').world.surveys))
  .post('/survey', signedIn, async context => {
    // Only the first response of the list is read, and a missing list gives undefined, which fails
    // below.
    const [response] = (await context.req.json<Response>()).survey ?? [];
    const store = ownStore(context.get('user'), response?.storeid);
    const isDated = /^\d{4}-\d\d-\d\d \d\d:\d\d:\d\d$/.test(`${response?.date} ${response?.time}`);
    // A null answer passes, as that is a survey closed without one. Only a missing answer is
    // refused.
    if (!store || !response?.question || response.answer === undefined || !isDated) {
      return context.json({ message: 'The response is not complete.' }, 400);
    }
    store.surveyCompleted = true;
    return context.json({ success: true });
  });
