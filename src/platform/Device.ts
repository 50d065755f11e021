import { isTablet } from "./deviceInfo";

/** Layout choices that depend on the kind of device. */
export const Device = {
  isTablet,
  select: <Choice>({ mobile, tablet }: { mobile: Choice; tablet: Choice }): Choice =>
    isTablet ? tablet : mobile,
};
