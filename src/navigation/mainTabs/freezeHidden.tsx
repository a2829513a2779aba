/** On phones the screen containers freeze hidden tabs by themselves. */
export const freezeHidden = undefined;
