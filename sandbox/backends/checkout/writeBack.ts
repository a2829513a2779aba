/*
 * Takes in reports sent as GraphQL mutations, without a schema: mutationIn parses the query text,
 * answerTo picks the answer by the mutation's name, and keep stores valid reports in the world.
 * The key is checked first, then the token, and only then is the body read.
 */
import { credentials, validToken } from '@sandbox/access/credentials';
import { backend } from '@sandbox/serving/backend';
import { settingsFor } from '@sandbox/settings';
import type { Report, WriteBack } from '@sandbox/world/orders/writeBack';
import { Kind, parse, valueFromASTUntyped } from 'graphql';

import { checkValidation } from '@/writeback/record/validation';

/** The one mutation of a query with the values of its arguments; throws when there is none. */
export function mutationIn(query: string): { name: string; values: Record<string, unknown> } {
  const [definition] = parse(query).definitions;
  // Only the first definition and its first field count. A fragment in either place leads to the
  // error below, and a syntax error has already been thrown by parse.
  const field = definition?.kind === Kind.OPERATION_DEFINITION ? definition.selectionSet.selections[0] : undefined;
  if (field?.kind !== Kind.FIELD) throw new Error('The query names no operation.');
  // Arguments must be written as literals: no variables are passed in, so a variable would come
  // out as undefined.
  const values = (field.arguments ?? []).map(({ name, value }) => [name.value, valueFromASTUntyped(value)]);
  return { name: field.name.value, values: Object.fromEntries(values) };
}

/**
 * Any result other than "verified" is the reason for refusal, which the callers pass on as the
 * message.
 */
const isReport = (record: unknown): record is Report => checkValidation(record) === 'verified';

/**
 * The first report under a messageId stays, and later ones only raise the count. Sent three times,
 * it is kept once with repeats at 2.
 */
function keep({ reports }: WriteBack, report: Report) {
  const known = reports.get(report.messageId);
  reports.set(report.messageId, known ? { ...known, repeats: known.repeats + 1 } : { report, repeats: 0 });
}

/**
 * Judges one record of a list, so a bad one does not stop the rest. A valid record is stored only
 * while itemStatus is 200; with another value the sender sees that status and nothing is kept.
 */
function itemFor(service: WriteBack, record: unknown) {
  if (!isReport(record)) return { message: checkValidation(record), messageId: null, statusCode: 400 };
  if (service.itemStatus === 200) keep(service, record);
  return { message: 'Processed', messageId: record.messageId, statusCode: service.itemStatus };
}

const refusal = (message: string) => ({ errors: [{ message }] });

function answerTo(service: WriteBack, { name, values }: ReturnType<typeof mutationIn>) {
  const { b2BRecommendationWBDto: record, b2BRecommendationWBDtos: records } = values;
  if (name === 'getOfflineStatus') return { data: { [name]: service.mode } };
  // A list of more than five, or a value that is no list, fails this test and ends in the refusal
  // of an unknown mutation below.
  if (name === 'createRecommendationB2BWBList' && Array.isArray(records) && records.length <= 5) {
    return { data: { [name]: records.map(each => itemFor(service, each)) } };
  }
  if (name !== 'createRecommendationB2BWB')
    return refusal(`There is no such mutation as ${name} with these arguments.`);
  // A single record is refused as a whole, and itemStatus plays no part in storing it.
  if (!isReport(record)) return refusal(checkValidation(record));
  keep(service, record);
  return { data: { [name]: 'Success' } };
}

/** Each region's gateway has its own path. */
const paths = ['/latam/it/eaip/v1/appruntime', '/europe/it/eaip/v1/appruntime/', '/apac/it/eiap/v1/appruntime/'];

export const writeBack = backend()
  .use(credentials('authorization'), validToken)
  .on('POST', paths, async context => {
    const { market, world } = context.get('site');
    if (context.req.header('x-api-key') !== settingsFor(market, '').APP_RUNTIME_KEY) {
      return context.json(refusal('The key is missing or wrong.'), 403);
    }
    if (!context.get('token')) return context.json(refusal('Nobody is signed in.'), 401);
    // Unreadable JSON, a GraphQL syntax error and a query without an operation all end as 400.
    // Refusals that answerTo returns go out with status 200, as errors in the body.
    try {
      const { query } = await context.req.json<{ query: string }>();
      return context.json(answerTo(world.writeBack, mutationIn(query)));
    } catch (fault) {
      return context.json(refusal(String(fault)), 400);
    }
  });
