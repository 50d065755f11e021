import { type NavigationAction, useNavigation, usePreventRemove } from "@react-navigation/native";
import { useEffect, useRef } from "react";
import { closeAllLayers } from "@/components/common/layers/layersStore";
import { areLeaveGuardsBypassed } from "@/services/navigation/leaveGuards";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { usePageGuard } from "./usePageGuard";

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
  const isFree = useRef(false);
  const isAsking = useRef(false);
  const isThere = useRef(false);
  useEffect(() => {
    isThere.current = true;
    return () => {
      isThere.current = false;
    };
  }, []);
  usePageGuard(isOn);

  usePreventRemove(isOn, async ({ data: { action } }) => {
    if (isFree.current || areLeaveGuardsBypassed() || lets.includes(action.type))
      return navigation.dispatch(action);
    if (isAsking.current || isSaving) return;
    isAsking.current = true;
    const mayLeave = await ask().finally(() => {
      isAsking.current = false;
    });
    if (mayLeave && isThere.current) navigation.dispatch(action);
  });

  return function leave() {
    if (!isThere.current) return;
    // Saving finished while the dialog was open.
    if (isAsking.current) closeAllLayers({ reason: "hidden" });
    isFree.current = true;
    goBack();
    // The user has opened another screen meanwhile: this one closes when they return.
    isFree.current = !navigation.isFocused();
  };
}
