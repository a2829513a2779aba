/** The moment so many days from now, as the back ends write it; a past one for a negative number. */
export const inDays = (days: number) => new Date(Date.now() + days * 86_400_000).toISOString();
