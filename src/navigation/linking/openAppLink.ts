import {
  CommonActions,
  getActionFromState,
  type NavigationAction,
  StackActions,
} from "@react-navigation/native";
import { closeAllLayers } from "@/components/common/layers/layersStore";
import { getLinkPath } from "@/services/links/linkPrefixes";
import { navigationRef } from "@/services/navigation/navigationRef";
import { hasScreenId } from "@/services/navigation/screenIds";
import type { AppLinking } from "./getLinkingConfig";

/** Pushes a page, because `navigate` would replace what an open screen of the same name shows. */
function toOpening(action: NonNullable<ReturnType<typeof getActionFromState>>): NavigationAction {
  if (action.type !== "NAVIGATE") return action;
  const { name, params } = action.payload;
  return hasScreenId(name)
    ? CommonActions.navigate(name, params, { pop: true })
    : StackActions.push(name, params);
}

/** Opens the screen of one of the app's own addresses. False when it names none. */
export function openAppLink(linking: AppLinking, address: string): boolean {
  const path = getLinkPath(address);
  if (path === undefined || !navigationRef.isReady()) return false;
  const state = linking.getStateFromPath(path);
  const action = state && getActionFromState(state, linking.config);
  if (!action) return false;
  // The target would open beneath the sheet whose link was pressed.
  closeAllLayers({ reason: "hidden" });
  navigationRef.dispatch({ target: navigationRef.getRootState()?.key, ...toOpening(action) });
  return true;
}
