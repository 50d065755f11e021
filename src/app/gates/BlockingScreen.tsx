import { type ReactNode, useEffect } from "react";
import { closeAllLayers } from "@/components/common/layers/layersStore";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";

/** Stands in place of the whole app, sheets and dialogs included. */
export function BlockingScreen({ children }: { children: ReactNode }) {
  useEffect(() => closeAllLayers({ reason: "hidden" }), []);
  return <ScreenLayout bgColor="card">{children}</ScreenLayout>;
}
