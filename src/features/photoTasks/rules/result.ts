/*
 * Chooses the message that explains a task's result and finds the catalogue products the
 * recognition missed. Approval is handled first, then a missing submission, then the problems of
 * the images, and last the measured value against the threshold. The first case that applies wins,
 * so their order is part of the rules.
 */
import type { VistrelTask } from '@/features/photoTasks/types';

import { hasPhoto, type Slot } from './slots';
import { getTaskStatus, isCoolerTask } from './status';

type Name =
  | 'photos_with_errors_default_message'
  | 'notification_breakdown_link'
  | 'notification_success_title_challenge_complete'
  | `notification_success_description_${'missing_products' | `well_done${'' | '_cooler' | '_snacks'}`}`
  | `notification_error_title_challenge_${'ended' | 'not_met_this_time'}`
  | `notification_error_description_${'didnt_submit' | 'blurry' | 'unrelated' | 'cooler' | 'snacks'}`;

export interface ResultMessage {
  title: string;
  description: string;
  linkTitle?: string;
}

/** `slots` is absent while no list of photos was received: that says nothing about what the store sent. */
export function handleNotificationData(
  task: VistrelTask,
  slots: readonly Slot[] | undefined,
  text: (name: `Vistrel_rewards_targets_${Name}`) => string,
): ResultMessage | undefined {
  const isCooler = isCoolerTask(task);
  // A missing measurement becomes NaN, which makes both comparisons with the threshold false. An
  // approved task then gets the general praise, and a low-value message is ruled out.
  const found = (isCooler ? task.coolerPurity : task.productVariety) ?? Number.NaN;
  // parseFloat drops a trailing percent sign, so '80%' compares as 80, while the message still
  // shows the threshold as it was received.
  const least = Number.parseFloat(String(task.threshold));
  const [foundMark, leastMark] = isCooler ? ['$[percent]', '$[minimumPercent]'] : ['$[quantity]', '$[minimumQuantity]'];
  // The replacements are functions because a plain replacement string would have its dollar
  // patterns interpreted.
  const say = (name: Name) =>
    text(`Vistrel_rewards_targets_${name}`)
      .replace(foundMark, () => String(found))
      .replace(leastMark, () => String(task.threshold));
  const { taskApproved, taskNeverSubmitted } = getTaskStatus(task);

  if (taskApproved) {
    const praise = (description: Name) => ({
      title: say('notification_success_title_challenge_complete'),
      description: say(description),
      linkTitle: say('notification_breakdown_link'),
    });
    // Missing products come before the praise for reaching the threshold, and only for snack
    // tasks.
    if (!isCooler && task.missingProducts?.length) return praise('notification_success_description_missing_products');
    if (found >= least) return praise(`notification_success_description_well_done_${isCooler ? 'cooler' : 'snacks'}`);
    return praise('notification_success_description_well_done');
  }
  if (taskNeverSubmitted || (slots && !hasPhoto(slots))) {
    return {
      title: say('notification_error_title_challenge_ended'),
      description: say('notification_error_description_didnt_submit'),
    };
  }

  const notMet = (description: Name) => ({
    title: say('notification_error_title_challenge_not_met_this_time'),
    description: say(description),
  });
  const issues = task.imageErrorResponses?.map(({ imageQualityIssue }) => imageQualityIssue?.trim().toLowerCase());
  // Blurry wins over overexposed wherever the two stand in the list.
  if (issues?.includes('blurry')) return notMet('notification_error_description_blurry');
  if (issues?.includes('overexposed')) return notMet('notification_error_description_unrelated');
  // Zero must be tested before the threshold, or 0 against 80 would give the ordinary cooler text.
  if (isCooler && found === 0) return notMet('photos_with_errors_default_message');
  return found < least ? notMet(`notification_error_description_${isCooler ? 'cooler' : 'snacks'}`) : undefined;
}

/** In the catalogue's order. The recognition leaves out the leading zeros of an external id. */
export function getMissingProductsData<Product extends { externalId?: unknown }>(
  missing: NonNullable<VistrelTask['missingProducts']>,
  catalogue: readonly Product[],
): Product[] {
  // Product 123 is looked up as 123 with fifteen zeros in front. The set absorbs repeated ids, so
  // the filter returns a product once.
  const ids = new Set<unknown>(missing.map(({ productId }) => String(productId).padStart(18, '0')));
  return catalogue.filter(({ externalId }) => ids.has(externalId));
}
