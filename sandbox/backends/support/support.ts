/*
 * Serves customer support: store registration, the lists for its forms, and tickets with their
 * ratings. Each call passes the token check and the version check before its route. Routes that
 * concern a store also go through refusalOfStore, which gives either a finished refusal or
 * undefined. Tickets live in the world's support data: one is opened by post, listed by store and
 * status, and can take a rating once it has a closeDate.
 */
import { randomUUID } from 'node:crypto';
import { credentials, signedIn, validToken } from '@sandbox/access/credentials';
import { backend } from '@sandbox/serving/backend';
import { noBodyWhenEmpty } from '@sandbox/serving/noBody';
import type { User } from '@sandbox/world/session/users';
import { openTicket } from '@sandbox/world/support/support';
import type { Context } from 'hono';

import type { CreateTicketRequest, TicketFeedback } from '@/features/support/types';

/**
 * Splitting at any run of white space also removes the line break and the indentation inside the
 * text.
 */
const verificationTexts = `name streetNumber streetAddress1 streetAddress2 zipcode colony city stateId municipalId
  landmarkReference telephoneNumber mobileNumber dalveroUid`.split(/\s+/);

const wrong = (context: Context, message: string) => context.json({ message }, 400);

/** The answer to who names no store, or another's. */
function refusalOfStore(context: Context, { customer }: User, storeId: string | undefined) {
  // An empty string counts as missing, so a ticket without a customerId, which defaults to one,
  // gets 400 and not 403.
  if (!storeId) return wrong(context, 'The customerId is missing.');
  const isOwn = customer.contact.some(store => store.storeId === storeId);
  return isOwn ? undefined : context.json({ message: "This store is not the user's." }, 403);
}

/** Customer support; its paths begin with the application's id. */
export const support = backend()
  .use(credentials('authorization'), validToken)
  .use(async (context, next) => {
    if (context.req.query('apiVersion') !== 'v1.0') {
      return context.json({ message: 'The query needs apiVersion=v1.0.' }, 400);
    }
    await next();
  })
  // With an application id that ends in a slash, the path arrives with two.
  .on('POST', ['/:application/register/:storeId', '/:application//register/:storeId'], signedIn, async context => {
    const storeId = context.req.param('storeId');
    const refusal = refusalOfStore(context, context.get('user'), storeId);
    if (refusal) return refusal;
    const body = await context.req.json<Record<string, unknown>>();
    // The fields must be strings, but their content is not checked, apart from dalveroUid, which
    // has to repeat the store id of the path.
    const isWhole = body.businessOperationId === 1 && verificationTexts.every(name => typeof body[name] === 'string');
    return isWhole && body.dalveroUid === storeId
      ? context.json({ registrationId: randomUUID() })
      : wrong(context, 'A field is missing or wrong.');
  })
  .get('/:application/ratings', signedIn, context => {
    const applicationId = context.req.param('application');
    // Each rating is copied, so that the application's id doesn't end up in the world's own list.
    return context.json({ data: context.get('site').world.support.ratings.map(step => ({ ...step, applicationId })) });
  })
  .get('/:application/business-units', signedIn, context =>
    context.json({
      catalogoBUResult: { value: { keyValueOfintstring: context.get('site').world.support.businessUnits } },
    }),
  )
  .get('/:application/issue-types', signedIn, context => {
    // Any locale but 'en' is answered in Spanish. The value then picks the name from each type and
    // reason.
    const locale = context.req.query('locale') === 'en' ? 'en' : 'es';
    const issueTypes = context.get('site').world.support.issueTypes.map(type => ({
      issueTypeId: type.id,
      issueName: type[locale],
      locale,
      reasons: type.reasons.map(reason => ({ reasonId: reason.id, reasonName: reason[locale] })),
    }));
    return context.json({ data: { issueTypes } });
  })
  .get('/:application/tickets', noBodyWhenEmpty, signedIn, context => {
    const { customerId, feedbackSubmitted, ticketStatus, pageNumber, pageSize } = context.req.query();
    const refusal = refusalOfStore(context, context.get('user'), customerId);
    if (refusal) return refusal;
    const found = context
      .get('site')
      .world.support.tickets.filter(
        ticket =>
          ticket.customerId === customerId &&
          (!ticketStatus || ticket.status === ticketStatus) &&
          (!feedbackSubmitted || String(!!ticket.feedback) === feedbackSubmitted),
      );
    // Without a page size, or with 0, all that was found makes one page. With pageSize=3 and
    // pageNumber=1 the page starts at index 3, the fourth ticket.
    const size = Number(pageSize) || found.length;
    const start = (Number(pageNumber) || 0) * size;
    // The filter made a new array, so reversing it leaves the world's order alone. Later tickets
    // then come first.
    return context.json(found.reverse().slice(start, start + size));
  })
  .post('/:application/ticket/', signedIn, async context => {
    const {
      customerId = '',
      reason,
      description,
      additionalInfo,
      createdBy,
    } = await context.req.json<Partial<CreateTicketRequest>>();
    const refusal = refusalOfStore(context, context.get('user'), customerId);
    if (refusal) return refusal;
    if (!description || description.length > 1000 || !createdBy) return wrong(context, 'A field is missing or wrong.');
    const ticket = openTicket(context.get('site').world.support, {
      customerId,
      reason,
      description,
      unit: additionalInfo?.idempresa,
    });
    // No ticket comes back when the unit or the reason is not known, and the caller learns only
    // that one of them is wrong.
    return ticket ? context.json({ ticketId: ticket.ticketId }) : wrong(context, 'The unit or the reason is unknown.');
  })
  .post('/:application/feedback', signedIn, async context => {
    const { ticketId, ratingId, comments = '' } = await context.req.json<Partial<TicketFeedback>>();
    const { tickets, ratings } = context.get('site').world.support;
    // The id is compared as a string, so 999 finds the ticket '999' too.
    const ticket = tickets.find(candidate => candidate.ticketId === String(ticketId));
    const rating = ratings.find(step => step.ratingId === ratingId);
    if (!ticket?.closeDate || !rating) return wrong(context, 'It takes a closed ticket and a known rating.');
    // The store is known only from the ticket, so this check has to follow the search.
    const refusal = refusalOfStore(context, context.get('user'), ticket.customerId);
    if (refusal) return refusal;
    // A second rating replaces the first. From here on the ticket is listed under
    // feedbackSubmitted=true.
    ticket.feedback = { ratingId: rating.ratingId, comments };
    return context.json({});
  });
