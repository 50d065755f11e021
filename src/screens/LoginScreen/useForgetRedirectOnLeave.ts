import { useNavigation } from "@react-navigation/native";
import { useEffect } from "react";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import { useRedirectUrlStore } from "@/services/session/useRedirectUrlStore";

/** Who leaves without signing in has given up the screen that asked for it. */
export function useForgetRedirectOnLeave() {
  const navigation = useNavigation();
  useEffect(
    () =>
      navigation.addListener("beforeRemove", () => {
        if (useCurrentUserStore.getState().currentUser === null) {
          useRedirectUrlStore.getState().clearRedirectUrl();
        }
      }),
    [navigation],
  );
}
