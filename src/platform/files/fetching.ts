/** Milliseconds until a download counts as failed. */
export const patience = 120_000;

/** Names come from remote texts and must not lead to another folder. */
export const withoutFolders = (name: string) => name.replace(/[/\\]/g, '_');

export const isSuccess = (status: number) => status >= 200 && status < 300;
