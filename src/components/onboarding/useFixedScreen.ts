import { useNavigation } from "@react-navigation/native";
import { useLayoutEffect } from "react";

/** No swipe takes the calling screen away. */
export function useFixedScreen() {
  const navigation = useNavigation();
  useLayoutEffect(() => navigation.setOptions({ gestureEnabled: false }), [navigation]);
}
