import { useNavigation } from "@react-navigation/native";
import { useEffect } from "react";
import { useRedirectUrlStore } from "@/services/session/guestStores";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";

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
