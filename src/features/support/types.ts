import type { Id, Texts } from '@/pricing/products/types';

/** One step of the scale on which a closed ticket is rated. */
export interface SupportRating {
  ratingId: Id;
  /** 1 to 4 */
  ratingValue: number;
  /** By language code in lower case. */
  ratingText?: Texts | null;
  applicationId: Id;
}

export interface RatingTile {
  id: Id;
  value: number;
  text?: string;
  emoji?: string;
}

export interface TicketFeedback {
  ticketId: Id;
  comments: string;
  ratingId: Id;
}

export interface IssueReason {
  reasonId: Id;
  reasonName: string;
}

export interface IssueType {
  issueTypeId: Id;
  issueName?: string | null;
  locale?: string;
  reasons?: IssueReason[] | null;
}

export interface BusinessUnitOption {
  /** The unit's number as text, like the key. */
  value: string;
  label: string;
  key: string;
}

export interface SupportTicket {
  /** A number, maybe as text: the highest is the newest. */
  ticketId?: Id | null;
  /** "Abierto" or "Cerrado". */
  status?: string | null;
  reason?: Id;
  description?: string | null;
  createdDate?: string | null;
  closeDate?: string | null;
  additionalInfo?: { Empresa?: string | null; SubClase?: string | null } | null;
  isUnread?: boolean;
  type?: string;
}

/** What the popup of a ticket shows. Its dates are the service's. */
export interface SupportTicketDetail extends Pick<SupportTicket, 'status' | 'createdDate' | 'closeDate'> {
  title?: string;
  id?: Id | null;
  providerName?: string | null;
  reason?: string | null;
  ticketComments?: string | null;
}

export interface TicketQuery {
  /** The store's id. */
  customerId: string;
  feedbackSubmitted?: boolean;
  ticketStatus?: string;
  pageNumber?: number;
  pageSize: number | string;
}

export interface CreateTicketRequest {
  customerId: string;
  reason?: Id;
  description: string;
  /** The business unit. */
  additionalInfo: { idempresa: string };
  createdBy?: string;
}

/** A new user whom customer support is to verify. "0" and "" stand for what is not known. */
export interface GenerateIDPVRequest {
  name: string;
  businessOperationId: number;
  streetNumber: string;
  streetAddress1: string;
  streetAddress2: string;
  zipcode: string;
  colony: string;
  city: string;
  stateId: string;
  municipalId: string;
  landmarkReference: string;
  telephoneNumber: string;
  mobileNumber: string;
  /** The store's id, like the customer id. */
  dalveroUid: string;
  customerId: string;
}

export interface CustomerServiceState {
  ratings: SupportRating[];
  /** Registration id of the last identity verification. */
  IDPV: Id | null;
  /** A closed ticket that the user is asked to rate. */
  pendingTicketId: Id | null;
  customerSupportData: SupportTicket[];
  /** The last load of the tickets failed: there may be some. */
  haveTicketsFailed: boolean;
  issueTypes: IssueType[];
  businessUnits: BusinessUnitOption[];
  /** Asks the list of open tickets to load again. */
  refreshTickets: boolean;
}

export interface HelpBottomSheetState {
  /** Asks every help sheet on the screen to open. */
  shouldShowHelpBottomSheet: boolean;
}

export interface FaqQuestion {
  question?: Texts | null;
  /** Markup. */
  answer?: Texts | null;
}

export interface FaqSection {
  title?: Texts | null;
  faqs?: readonly FaqQuestion[] | null;
}

/** Questions and answers about one subject. */
export interface FaqCategory {
  id: Id;
  /** Where it is shown, and the types of store that it is for. */
  tags?: readonly string[] | null;
  displayOrder?: number | null;
  title?: Texts | null;
  image?: string | null;
  section?: readonly FaqSection[] | null;
  /** Never sent: the screen marks the open ones with it. */
  enableTitle?: boolean;
}

export interface FaqAnswer {
  data?: readonly FaqCategory[] | null;
}
