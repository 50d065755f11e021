/*
 * Picks one of two values depending on whether the device is a tablet.
 */
import { isTablet } from "./deviceInfo";

export const Device = {
  isTablet,
  select: <Choice>({ mobile, tablet }: { mobile: Choice; tablet: Choice }): Choice =>
    isTablet ? tablet : mobile,
};
