import { Platform } from "react-native";

/** For a view: covered, it is out of reach: no touches, no focus, not read out. */
export const getReach = (isCovered: boolean): object =>
  Platform.OS === "web" ? { inert: isCovered } : { "aria-hidden": isCovered };
