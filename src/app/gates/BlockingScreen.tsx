import { type ReactNode, useEffect, useLayoutEffect } from "react";
import { Linking } from "react-native";
import { closeAllLayers } from "@/components/common/layers/layersStore";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { interruption } from "@/navigation/interruption";

/** Stands in place of the whole app, sheets and dialogs included. What it interrupts goes on afterwards. */
export function BlockingScreen({ children }: { children: ReactNode }) {
  useLayoutEffect(interruption.begin, []);
  useEffect(() => {
    closeAllLayers({ reason: "hidden" });
    const subscription = Linking.addEventListener("url", ({ url }) => interruption.holdLink(url));
    return () => subscription.remove();
  }, []);
  return <ScreenLayout bgColor="card">{children}</ScreenLayout>;
}
