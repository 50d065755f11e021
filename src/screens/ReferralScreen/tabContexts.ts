import { createContext } from "react";

export type ReferralTabKey = "myCode" | "codeInput";

/** The tab in front. */
export const ActiveTabContext = createContext<ReferralTabKey | undefined>(undefined);
/** The page scrolls as a whole: each tab tells how high it is. */
export const TabHeightContext = createContext<((key: ReferralTabKey, height: number) => void) | undefined>(
  undefined,
);
