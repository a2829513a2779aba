/** "YYYY-MM-DD HH:mm:ss" in the common era, whatever calendar the user sees. */
export const utcNow = () => new Date().toISOString().slice(0, 19).replace('T', ' ');
