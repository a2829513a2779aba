/** One choice. Callers may add fields of their own: they get the whole record back. */
export interface DropdownOption {
  label: string;
  /** Tells the options apart. */
  value: string | number;
}
