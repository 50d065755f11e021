import type { ReactNode } from "react";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { LayerHost } from "@/components/common/layers/LayerHost";

const METRICS = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

/** Providers for popups and sheets, used as `wrapper` of tests. */
export const TestRoot = ({ children }: { children?: ReactNode }) => (
  <SafeAreaProvider initialMetrics={METRICS}>
    <LayerHost>{children}</LayerHost>
  </SafeAreaProvider>
);
