import { useVariant } from "./useVariant";

/** Whether a toggle is on, whatever its variant. */
export const useFlag = (toggleName: string): boolean => useVariant(toggleName).feature_enabled;
