/*
 * Compares a tab's key with the active one from context, so the calling component rerenders when
 * the active tab changes.
 */
import { use } from "react";
import { ActiveTabContext, type ReferralTabKey } from "./tabContexts";

export const useIsTabFocused = (key: ReferralTabKey) => use(ActiveTabContext) === key;
