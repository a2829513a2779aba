/*
 * Drives the form for a new ticket: issue type, reason, business unit and comment. Issue types
 * come from useIssueTypes, and units are read from the store after a load of their own. The chosen
 * ids are local state, and the selected type and its reasons are looked up from them on each
 * render. A created ticket opens the success modal, and closing that leads on to the tickets.
 */
import { useCallback, useState } from 'react';

import { views } from '@/config/routes/views';
import {
  createTicketAction,
  getBusinessUnitsAction,
  setRefreshTicketsAction,
} from '@/features/support/tickets/actions';
import { asksForReason } from '@/features/support/tickets/issueTypes';
import type { IssueType } from '@/features/support/types';
import { allOf } from '@/hooks/loading/loadState';
import { useLoad } from '@/hooks/loading/useLoad';
import { useNavigate } from '@/hooks/navigation/useNavigate';
import { useSingleRequest } from '@/hooks/timing/useSingleRequest';
import { useReduxApi } from '@/hooks/useReduxApi';
import type { Id } from '@/pricing/products/types';
import { currentStoreId } from '@/state/currentStoreId';
import { useAppSelector } from '@/state/hooks';

import { useIssueTypes } from './useIssueTypes';
import { useProviderImage } from './useProviderImage';

export function useCreateSupport() {
  const { dispatch, dispatchApi } = useReduxApi();
  const { RedirectToView } = useNavigate();
  const { getProviderImage } = useProviderImage();
  const { issueTypes, isLoading, loadState, currentLanguageCode } = useIssueTypes();
  const businessUnits = useAppSelector(state => state.customerService.businessUnits);
  const customerId = useAppSelector(currentStoreId);
  const createdBy = useAppSelector(state => state.user.userDetail?.customers?.userId);

  // Type and reason share one object because a reason belongs to its type and must not outlive it.
  const [issue, setIssue] = useState<{ typeId?: Id; reasonId?: Id }>({});
  const [unit, setUnit] = useState('');
  const [comment, setComment] = useState('');
  const [showSuccessModal, setSuccessShown] = useState(false);

  // useCallback keeps the loader the same function from render to render while dispatchApi stays
  // the same.
  const units = useLoad(useCallback(() => dispatchApi(getBusinessUnitsAction), [dispatchApi]));

  const selectedIssueType = issueTypes.find(({ issueTypeId }) => issueTypeId === issue.typeId);
  const reasons = selectedIssueType?.reasons ?? [];
  const showReason = asksForReason(selectedIssueType?.issueName, currentLanguageCode);

  const { isRunning, run: onConfirmPress } = useSingleRequest(async () => {
    // Where no reason is asked for, the type's first reason is sent, or undefined if it has none.
    const reason = showReason ? issue.reasonId : reasons[0]?.reasonId;
    const request = { customerId, reason, description: comment, additionalInfo: { idempresa: unit }, createdBy };
    if (await dispatchApi(createTicketAction, request)) setSuccessShown(true);
  });

  // The button needs a reason only when the reason is shown. Comparing with ?? '' instead of
  // testing !issue.reasonId lets a reason with the id 0 count as chosen.
  return {
    loading: isLoading || units.isLoading || isRunning,
    loadState: allOf(loadState, units.loadState),
    issueTypes,
    selectedIssueType,
    // Another type drops the reason: from type 1 with reason 4, picking type 2 leaves type 2
    // alone. Picking type 1 again changes nothing and keeps reason 4.
    onIssueTypeSelect({ issueTypeId: typeId }: IssueType) {
      if (typeId !== issue.typeId) setIssue({ typeId });
    },
    businessUnitsWithImages: businessUnits.map(option => ({
      ...option,
      image: getProviderImage(option.label),
      isSelected: option.value === unit,
    })),
    selectedBusinessUnit: unit,
    onBusinessUnitSelect: ({ value }: { value: string }) => setUnit(value),
    showReason,
    reasonList: reasons.map(({ reasonId, reasonName }) => ({ value: reasonId, label: reasonName })),
    selectedReason: issue.reasonId,
    onReasonSelect: ({ value }: { value: Id }) => setIssue({ ...issue, reasonId: value }),
    comment,
    onTextChange: setComment,
    isButtonDisabled: !selectedIssueType || !unit || !comment || (showReason && (issue.reasonId ?? '') === ''),
    onConfirmPress,
    showSuccessModal,
    // The mark is set before the redirect, so it already stands when the ticket list is reached,
    // and the list loads again with the new ticket.
    onCloseSuccessModal() {
      setSuccessShown(false);
      dispatch(setRefreshTicketsAction(true));
      RedirectToView(views.customerSupport);
    },
  };
}
