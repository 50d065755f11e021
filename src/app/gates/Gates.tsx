import type { ReactNode } from "react";
import { MaintenanceControlProvider } from "./MaintenanceControlProvider";
import { MinVersionControlProvider } from "./MinVersionControlProvider";
import { RecommendedVersionControlProvider } from "./RecommendedVersionControlProvider";

/** Decide whether the app may be used at all; they let it through until they know better. */
export const Gates = ({ children }: { children: ReactNode }) => (
  <MinVersionControlProvider>
    <MaintenanceControlProvider>
      <RecommendedVersionControlProvider>{children}</RecommendedVersionControlProvider>
    </MaintenanceControlProvider>
  </MinVersionControlProvider>
);
