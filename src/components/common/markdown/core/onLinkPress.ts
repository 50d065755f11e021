/*
 * Makes press handlers for link addresses; the promise of `openExternal` is deliberately not
 * awaited.
 */
import { openExternal } from "@/services/links/openExternal";

export const onLinkPress = (address: string) => () => {
  void openExternal(address);
};
