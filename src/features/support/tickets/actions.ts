/*
 * Thunks that call the customer service, with the plain actions they dispatch. A call is awaited
 * through outcome, then isStillWanted is asked with the state as it stands after the wait, and
 * only then does answer.ok choose between the success and the failure action. An answer that is no
 * longer wanted dispatches nothing and resolves like a failure, as false or an empty list, so a
 * caller can't tell the two apart from the result. The store learns of tickets through two
 * separate pairs of actions, one for the lists on screen and one for a plain query.
 */
import * as v from 'valibot';

import { API } from '@/api/callParams';
import { noBody, outcome } from '@/api/outcome';
import { CustomerServiceApi } from '@/api/services/CustomerServiceApi';
import { idShape, listOf, recordOf } from '@/api/shapes';
import type { RequestConfig } from '@/api/types';
import { CustomerSupportStatus } from '@/config/constants/account';
import {
  CREATE_TICKET_ERROR,
  CREATE_TICKET_SUCCESS,
  CUSTOMER_SERVICE_GET_TICKETS_ERROR,
  CUSTOMER_SERVICE_GET_TICKETS_SUCCESS,
  CUSTOMER_SUPPORT_LOADING_FAILED,
  CUSTOMER_SUPPORT_LOADING_SUCCESS,
  GET_BUSINESS_UNITS_ERROR,
  GET_BUSINESS_UNITS_SUCCESS,
  GET_ISSUE_TYPES_ERROR,
  GET_ISSUE_TYPES_SUCCESS,
  SET_REFRESH_TICKETS,
} from '@/features/support/actionTypes';
import type { CreateTicketRequest, IssueType, SupportTicket, TicketQuery } from '@/features/support/types';
import { isStillWanted } from '@/state/calls/isStillWanted';
import type { AppThunk } from '@/state/types';

/**
 * The whole answer becomes the payload of the success action, so whoever handles it has to unwrap
 * data.issueTypes itself.
 */
interface IssueTypesAnswer {
  data: { issueTypes: IssueType[] };
}

/**
 * The units sit three levels deep as pairs of a numeric key and a text. They too are dispatched
 * with their wrapping.
 */
interface BusinessUnitsAnswer {
  catalogoBUResult: { value: { keyValueOfintstring: { key: number; value: string }[] } };
}

/**
 * Null and a missing field both pass, but a number or an object in its place does not.
 */
const text = v.nullish(v.string());
const issueTypesShape = recordOf({
  data: recordOf({ issueTypes: listOf({ issueName: text, reasons: v.nullish(listOf()) }) }),
});
const businessUnitsShape = recordOf({
  catalogoBUResult: recordOf({ value: recordOf({ keyValueOfintstring: listOf({ key: idShape, value: text }) }) }),
});
/**
 * Shared by the two calls that fetch tickets. It names no ticketId, so an unusual id is not caught
 * here and the sorting of the lists has to cope with it.
 */
const ticketsShape = listOf({
  status: text,
  description: text,
  additionalInfo: v.nullish(recordOf({ Empresa: text, SubClase: text })),
});

const issueTypesLoaded = (payload: IssueTypesAnswer) => ({ type: GET_ISSUE_TYPES_SUCCESS, payload });
const issueTypesFailed = () => ({ type: GET_ISSUE_TYPES_ERROR });
const unitsLoaded = (payload: BusinessUnitsAnswer) => ({ type: GET_BUSINESS_UNITS_SUCCESS, payload });
const unitsFailed = () => ({ type: GET_BUSINESS_UNITS_ERROR });
const ticketsLoaded = (payload: SupportTicket[]) => ({ type: CUSTOMER_SUPPORT_LOADING_SUCCESS, payload });
const ticketsFailed = () => ({ type: CUSTOMER_SUPPORT_LOADING_FAILED });
const ticketsFound = (payload: SupportTicket[]) => ({ type: CUSTOMER_SERVICE_GET_TICKETS_SUCCESS, payload });
const searchFailed = () => ({ type: CUSTOMER_SERVICE_GET_TICKETS_ERROR });
const created = () => ({ type: CREATE_TICKET_SUCCESS });
const notCreated = () => ({ type: CREATE_TICKET_ERROR });

/** True asks the list of open tickets to load again. */
export const setRefreshTicketsAction = (payload: boolean) => ({ type: SET_REFRESH_TICKETS, payload });

/**
 * Built from the creators themselves, so a change to a payload carries over. A new creator joins
 * the union only once it is added here.
 */
export type TicketAction = ReturnType<
  | typeof issueTypesLoaded
  | typeof issueTypesFailed
  | typeof unitsLoaded
  | typeof unitsFailed
  | typeof ticketsLoaded
  | typeof ticketsFailed
  | typeof ticketsFound
  | typeof searchFailed
  | typeof created
  | typeof notCreated
  | typeof setRefreshTicketsAction
>;

/** Resolves whether the service's topics came. */
export const getIssueTypesAction =
  ({ locale }: { locale: string }, config: RequestConfig): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const answer = await outcome(
      CustomerServiceApi.getIssueTypes<IssueTypesAnswer>(config, { locale }),
      issueTypesShape,
    );
    // The check has to follow the await and come before the dispatch, or a late answer would
    // overwrite newer state. The calls for topics, units and new tickets pass 'signIn' here, while
    // the two that fetch tickets pass no third argument.
    if (!isStillWanted(config, getState(), 'signIn')) return false;
    dispatch(answer.ok ? issueTypesLoaded(answer.data) : issueTypesFailed());
    return answer.ok;
  };

/** Resolves whether the units came. */
export const getBusinessUnitsAction =
  (_params: undefined, config: RequestConfig): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const answer = await outcome(CustomerServiceApi.getBusinessUnits<BusinessUnitsAnswer>(config), businessUnitsShape);
    if (!isStillWanted(config, getState(), 'signIn')) return false;
    dispatch(answer.ok ? unitsLoaded(answer.data) : unitsFailed());
    return answer.ok;
  };

/** Resolves whether the service took the ticket. */
export const createTicketAction =
  (request: CreateTicketRequest, config: RequestConfig): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    // The answer's content is not used: noBody stands where the other calls pass a shape, and
    // success alone decides the action.
    const answer = await outcome(CustomerServiceApi.createTicket(config, request), noBody);
    if (!isStillWanted(config, getState(), 'signIn')) return false;
    dispatch(answer.ok ? created() : notCreated());
    return answer.ok;
  };

/** Loads the tickets that the two lists show; resolves whether they came. */
export const getAllCustomerSupportListAction =
  (query: TicketQuery, config: RequestConfig): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const answer = await outcome(
      CustomerServiceApi.getCustomerSupport<SupportTicket[]>(query, config),
      ticketsShape,
      [],
    );
    if (!isStillWanted(config, getState())) return false;
    dispatch(answer.ok ? ticketsLoaded(answer.data) : ticketsFailed());
    return answer.ok;
  };

/** Resolves the tickets of a query, none when it fails, and leaves the two lists alone. */
export const listTicketsAction =
  (query: TicketQuery & { type?: typeof API.IgnoreAPI }, config: RequestConfig): AppThunk<Promise<SupportTicket[]>> =>
  async (dispatch, getState) => {
    // Answers with one fixed closed ticket before any request is made, so in this case nothing is
    // dispatched and the config goes unused.
    if (query.type === API.IgnoreAPI) return [{ ticketId: 'ticket1', status: CustomerSupportStatus.CLOSE }];
    const answer = await outcome(CustomerServiceApi.listTickets<SupportTicket[]>(query, config), ticketsShape, []);
    if (!isStillWanted(config, getState())) return [];
    dispatch(answer.ok ? ticketsFound(answer.data) : searchFailed());
    // A failed query and a query without matches both give an empty list here. The action
    // dispatched just before is what tells them apart.
    return answer.ok ? answer.data : [];
  };
