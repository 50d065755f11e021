import { isAddress } from "./isAddress";

const PAGE = /^[!-~]*$/;

/** What follows a link's text: in "[카이](웃으며)" it is the story that goes on. */
export const isLinkTarget = (text: string) => isAddress(text) || PAGE.test(text);
