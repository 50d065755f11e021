import { NavigationContext } from "@react-navigation/native";
import { useContext, useEffect, useEffectEvent } from "react";
import { BackHandler, Platform } from "react-native";
import { LayerContext } from "@/components/common/layers/LayerContext";
import { patchLayer, pressBackOnLayers } from "@/components/common/layers/layersStore";

const stay = () => true;

/**
 * Decides what the back button does while the calling screen is in front: true keeps the press, false lets the app
 * go back. A sheet or dialog above the screen is asked first. Inside one, it decides before that closes.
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
      patchLayer(layerId, { answerBack: () => answer() });
      return () => patchLayer(layerId, { answerBack: undefined });
    }
    if (Platform.OS !== "android") return;
    const subscription = BackHandler.addEventListener("hardwareBackPress", () => answerForScreen());
    return () => subscription.remove();
  }, [layerId]);
}
