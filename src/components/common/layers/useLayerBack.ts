import { useEffect } from "react";
import { BackHandler } from "react-native";
import { pressBackOnLayers } from "./layersStore";

/** Subscribes again for each new layer, since Android calls the newest listener first. */
export function useLayerBack(topId: number) {
  useEffect(() => {
    if (!topId) return;
    const subscription = BackHandler.addEventListener("hardwareBackPress", pressBackOnLayers);
    return () => subscription.remove();
  }, [topId]);
}
