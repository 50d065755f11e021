import { use } from "react";
import type { LayoutChangeEvent } from "react-native";
import { type ReferralTabKey, TabHeightContext } from "./tabContexts";

/** For the container of a tab's whole body. */
export function useReportTabHeight(key: ReferralTabKey) {
  const report = use(TabHeightContext);
  return ({ nativeEvent }: LayoutChangeEvent) => report?.(key, nativeEvent.layout.height);
}
