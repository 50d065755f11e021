import { useNavigation } from "@react-navigation/native";
import { useEffect } from "react";
import { useRedirectUrlStore } from "@/services/session/guestStores";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";

/** Users who leave without logging in aren't redirected after a later login. */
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
