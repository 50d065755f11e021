import { NavigationContext } from "@react-navigation/native";
import { useContext, useEffect, useEffectEvent } from "react";
import { BackHandler, Platform } from "react-native";
import { LayerContext } from "@/components/common/layers/LayerContext";
import { patchLayer, pressBackOnLayers } from "@/components/common/layers/layersStore";

const stay = () => true;

/**
 * Handles back presses while the calling screen is in front; returning false lets the app go back. Open layers
 * come first, unless the hook is called inside one.
 */
export function useAndroidBackHandler(handler: () => boolean = stay) {
  const navigation = useContext(NavigationContext);
  const layerId = useContext(LayerContext)?.id;
  const answer = useEffectEvent(() => handler());
  const answerForScreen = useEffectEvent(() => {
    if (navigation && !navigation.isFocused()) return false;
    return pressBackOnLayers() || handler();
  });
  useEffect(() => {
    if (layerId !== undefined) {
      patchLayer(layerId, { interceptBack: () => answer() });
      return () => patchLayer(layerId, { interceptBack: undefined });
    }
    if (Platform.OS !== "android") return;
    const subscription = BackHandler.addEventListener("hardwareBackPress", () => answerForScreen());
    return () => subscription.remove();
  }, [layerId]);
}
