import { NavigationContext } from "@react-navigation/native";
import { useContext, useEffect, useEffectEvent } from "react";
import { BackHandler, Platform } from "react-native";
import { pressBackOnLayers } from "@/components/common/layers/layersStore";

const stay = () => true;

/**
 * Decides what the back button does while the calling screen is in front: true keeps the press, false lets the app
 * go back. A sheet or dialog above the screen is asked first.
 */
export function useAndroidBackHandler(handler: () => boolean = stay) {
  const navigation = useContext(NavigationContext);
  const answer = useEffectEvent(() => {
    if (navigation && !navigation.isFocused()) return false;
    return pressBackOnLayers() || handler();
  });
  useEffect(() => {
    if (Platform.OS !== "android") return;
    const subscription = BackHandler.addEventListener("hardwareBackPress", () => answer());
    return () => subscription.remove();
  }, []);
}
