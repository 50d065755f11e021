import { type NavigationAction, useNavigation, usePreventRemove } from "@react-navigation/native";
import { useEffect, useRef } from "react";
import { closeAllLayers } from "@/components/common/layers/layersStore";
import { areLeaveGuardsBypassed } from "@/services/navigation/leaveGuards";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { usePageGuard } from "./usePageGuard";

type Options = {
  /** Something would be lost. */
  isOn: boolean;
  /** Asks the reader, or puts right what stands in the way; true lets them go. */
  ask: () => Promise<boolean>;
  /** It is being saved: nothing can be taken back, and its end decides whether the screen stays. */
  isSaving?: boolean;
  /** Actions that pass unasked, by their type, as "POP". */
  lets?: NavigationAction["type"][];
};

/**
 * Asks before a screen is left, by its buttons, the system's, a swipe or the browser. Returns the way out for after
 * saving: there the screen doesn't know yet that nothing would be lost any more.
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
    // Saved while the reader was being asked: there is nothing left to lose.
    if (isAsking.current) closeAllLayers({ reason: "hidden" });
    isFree.current = true;
    goBack();
    // Elsewhere by now, they find it closed when they come back.
    isFree.current = !navigation.isFocused();
  };
}
