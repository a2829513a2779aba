/** A page can't know its address, and asking an outside service for it would tell that service who is here. */
export const address = async () => '192.0.2.1';
