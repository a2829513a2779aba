import type { Id, Texts } from '@/pricing/products/types';

/** One step of the scale on which a closed ticket is rated. */
export interface SupportRating {
  ratingId: Id;
  /** 1 to 4 */
  ratingValue: number;
  ratingText: Texts;
  applicationId: Id;
}

export interface IssueReason {
  reasonId: Id;
  reasonName: string;
}

export interface IssueType {
  issueTypeId: Id;
  issueName: string;
  locale?: string;
  reasons: IssueReason[];
}

export interface BusinessUnitOption {
  /** The unit's number as text, like the key. */
  value: string;
  label: string;
  key: string;
}

export interface SupportTicket {
  /** A number as text: the highest is the newest. */
  ticketId: string;
  /** "Abierto" or "Cerrado". */
  status: string;
  reason?: string | number;
  description?: string;
  createdDate?: string;
  closeDate?: string | null;
  additionalInfo?: { Empresa?: string; SubClase?: string };
  isUnread?: boolean;
  type?: string;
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
  pendingTicketId: string | null;
  customerSupportData: SupportTicket[];
  issueTypes: IssueType[];
  businessUnits: BusinessUnitOption[];
  /** Asks the list of open tickets to load again. */
  refreshTickets: boolean;
}

export interface HelpBottomSheetState {
  /** Asks every help sheet on the screen to open. */
  shouldShowHelpBottomSheet: boolean;
}
