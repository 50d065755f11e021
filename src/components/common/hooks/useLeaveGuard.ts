import { type NavigationAction, useNavigation, usePreventRemove } from "@react-navigation/native";
import { useEffect, useRef } from "react";
import { Platform } from "react-native";
import { closeAllLayers } from "@/components/common/layers/layersStore";
import { areLeaveGuardsBypassed } from "@/services/navigation/leaveGuards";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";

type Options = {
  /** The form has unsaved changes. */
  isOn: boolean;
  /** Resolves to true when the screen may be left. */
  ask: () => Promise<boolean>;
  /** Blocks leaving until the request has finished. */
  isSaving?: boolean;
  /** Navigation actions that need no confirmation, such as "POP". */
  lets?: NavigationAction["type"][];
};

/**
 * Asks before the user leaves a screen, by a button, gesture, key or in the browser. Returns a function that
 * leaves without asking, for use after saving.
 */
export function useLeaveGuard({ isOn, ask, isSaving = false, lets = [] }: Options) {
  const navigation = useNavigation();
  const { goBack } = useRootNavigation();
  const isConfirmed = useRef(false);
  const isAsking = useRef(false);
  const isMounted = useRef(false);
  useEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);
  useEffect(() => {
    if (!isOn || Platform.OS !== "web") return;
    // Lets the browser ask before the page is closed or reloaded.
    const ask = (event: BeforeUnloadEvent) => event.preventDefault();
    window.addEventListener("beforeunload", ask);
    return () => window.removeEventListener("beforeunload", ask);
  }, [isOn]);

  usePreventRemove(isOn, async ({ data: { action } }) => {
    if (isConfirmed.current || areLeaveGuardsBypassed() || lets.includes(action.type))
      return navigation.dispatch(action);
    if (isAsking.current || isSaving) return;
    isAsking.current = true;
    const mayLeave = await ask().finally(() => {
      isAsking.current = false;
    });
    if (mayLeave && isMounted.current) navigation.dispatch(action);
  });

  return function leave() {
    if (!isMounted.current) return;
    // Saving finished while the dialog was open.
    if (isAsking.current) closeAllLayers({ reason: "hidden" });
    isConfirmed.current = true;
    goBack();
    // The user has opened another screen meanwhile: this one closes when they return.
    isConfirmed.current = !navigation.isFocused();
  };
}
