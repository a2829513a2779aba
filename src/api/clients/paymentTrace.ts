/** The id under which the payment gateway traces a checkout; the card form's page brings a new one when it loads. */
export const paymentTrace: { randomUUID?: string } = {};
