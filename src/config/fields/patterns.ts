/** Markup tags, to be replaced. */
export const SYSTEM_INFO_REGEX = /(<([^>]+)>)/gi;

/** Tells whether a reward's description holds markup or a character reference. */
export const REWARD_PROOF_REGEX = /<\/?[^>]*>|&#/;

/** A web address: a domain name or an IPv4 address, and optionally scheme, port, path, query and fragment. */
export const VALID_URL_REGEX =
  /^(https?:\/\/)?((([a-z\d]([a-z\d-]*[a-z\d])?)\.)+[a-z]{2,}|((\d{1,3}\.){3}\d{1,3}))(:\d+)?(\/[-a-z\d%_.~+]*)*(\?[;&a-z\d%_.~+=-]*)?(#[-a-z\d_]*)?$/i;
