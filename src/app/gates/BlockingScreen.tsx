import { type ReactNode, useEffect } from "react";
import { closeAllLayers } from "@/components/common/layers/layersStore";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { resetPagePath } from "@/platform/browserHistory";

/** Replaces the whole app. Afterwards the app opens on its start screen. */
export function BlockingScreen({ children }: { children: ReactNode }) {
  useEffect(() => {
    closeAllLayers({ reason: "hidden" });
    resetPagePath();
  }, []);
  return <ScreenLayout bgColor="card">{children}</ScreenLayout>;
}
