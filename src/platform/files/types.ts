/** The folder in which users find what they saved. */
export interface PublicFolder {
  /** Rejects, and leaves the file where it was, when that fails. */
  moveIn(sourcePath: string, name: string): Promise<void>;
  /** Names of the files there, as far as the app may see them. */
  list(): Promise<string[]>;
  remove(name: string): Promise<void>;
  /** Shows a file at once, on systems that hide the folder from their users. */
  show?(name: string): void;
}

interface RemoteFile {
  url: string;
  /** What the file is called once it is fetched. */
  name: string;
  headers?: Record<string, string>;
}

/** Resolves where the file lies now, for `saveFileToDevice`; nothing unless the server answered with a success. Never rejects. */
export type FetchFile = (file: RemoteFile) => Promise<string | undefined>;
