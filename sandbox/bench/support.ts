/*
 * Flattens feedback notes and support tickets into entries of one shape, notes before tickets.
 * Notes are numbered before the order is turned, so of three the top one is "Feedback 3". The
 * turning works on mapped copies and leaves the world's own lists in their order.
 */
import type { World } from '@sandbox/world/world';

/** The tickets with their ratings, and the notes of the feedback form; each newest first. */
export const supportOn = ({ support: { tickets, notes, ratings } }: World) => [
  ...notes
    .map(({ storeId, storeName, note }, place) => ({
      title: `Feedback ${place + 1}`,
      about: `${storeName}, store ${storeId}`,
      text: note,
    }))
    .reverse(),
  ...tickets
    .map(({ ticketId, customerId, status, closeDate, description, additionalInfo, feedback }) => {
      // Stays undefined when no rating has the ticket's id, and the filter below then drops it.
      const rating = ratings.find(({ ratingId }) => ratingId === feedback?.ratingId)?.ratingText.en;
      const facts = [`store ${customerId}`, additionalInfo.Empresa, additionalInfo.SubClase, status];
      // Only a ticket without a closing date carries an id to open it by.
      return {
        title: `Ticket ${ticketId}`,
        about: [...facts, rating && `rated "${rating}"`, feedback?.comments].filter(Boolean).join(', '),
        text: description,
        openId: closeDate ? undefined : ticketId,
      };
    })
    .reverse(),
];
