/** A page can't close itself when a person opened it: it leaves an empty one behind. */
export const exitApp = () => window.location.replace('about:blank');
