import { useEffect } from "react";
import { BackHandler } from "react-native";
import { pressBackOnLayers } from "./layersStore";

/** The back button closes the top layer. The newest listener is asked first, so each new top subscribes anew. */
export function useLayerBack(topId: number) {
  useEffect(() => {
    if (!topId) return;
    const subscription = BackHandler.addEventListener("hardwareBackPress", pressBackOnLayers);
    return () => subscription.remove();
  }, [topId]);
}
