import { getActionFromState, StackActions } from "@react-navigation/native";
import { closeAllLayers } from "@/components/common/layers/layersStore";
import { getLinkPath } from "@/services/links/linkPrefixes";
import { navigationRef } from "@/services/navigation/navigationRef";
import type { AppLinking } from "./getLinkingConfig";

/** Opens the screen of one of the app's own addresses. False when it names none. */
export function openAppLink(linking: AppLinking, address: string): boolean {
  const path = getLinkPath(address);
  if (path === undefined || !navigationRef.isReady()) return false;
  const state = linking.getStateFromPath(path);
  const action = state && getActionFromState(state, linking.config);
  if (!action) return false;
  // The target would open beneath the sheet whose link was pressed.
  closeAllLayers({ reason: "hidden" });
  // Pushed, because `navigate` would replace what an open screen of the same name shows.
  const isPage = action.type === "NAVIGATE" && action.payload.name !== "BottomTabNavigator";
  const opening = isPage ? StackActions.push(action.payload.name, action.payload.params) : action;
  navigationRef.dispatch({ target: navigationRef.getRootState()?.key, ...opening });
  return true;
}
