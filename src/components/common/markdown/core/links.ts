import { openExternal } from "@/services/links/openExternal";

const WHOLE_ADDRESS = /^(?:[a-z][a-z\d+.-]*:\/\/|mailto:|tel:|www\.)/i;

/** "[장소]: /교실" and "[해시태그]: #첫사랑" are story text, not link definitions. */
export const isWholeAddress = (text: string) => WHOLE_ADDRESS.test(text);

const isAddress = (text: string) => /^[/#]/.test(text) || isWholeAddress(text);

const PAGE = /^[!-~]*$/;

/** In "[카이](웃으며)" the parentheses are story text, not a link's address. */
export const isLinkTarget = (text: string) => isAddress(text) || PAGE.test(text);

/** Relative addresses are resolved against `base`. */
export function getValidURL(base: string, address: string): string {
  if (/^[a-z]+:/i.test(address)) return address;
  const root = base.replace(/\/$/, "");
  return address.startsWith("/") ? root + address : `${root}/${address}`;
}

export const onLinkPress = (address: string) => () => {
  void openExternal(address);
};
