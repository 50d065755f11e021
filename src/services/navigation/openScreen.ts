/*
 * Turns a screen name and params into one navigate action on the root container.
 */
import { CommonActions } from "@react-navigation/native";
import type { RedirectTarget } from "@/services/session/guestStores";
import { navigationRef } from "./navigationRef";
import type { TabRouteName } from "./routes";
import { hasId } from "./screenIds";

/**
 * The Record type makes a tab missing here a compile error.
 */
const TABS: Record<TabRouteName, true> = {
  HomeScreen: true,
  ChatRoomListScreen: true,
  PartyChatLobbyScreen: true,
  MyContentScreen: true,
  MyProfileScreen: true,
};

/** Opens a screen that is known by its name only, a tab too. */
export function openScreen({ screen, params }: Pick<RedirectTarget, "screen" | "params">) {
  // PartyChatLobbyScreen is also a root route, but opens as a tab here.
  const isTab = screen in TABS;
  // Tabs are nested, so the action names their navigator and passes the tab inside its params.
  const name = isTab ? "BottomTabNavigator" : screen;
  navigationRef.dispatch(
    CommonActions.navigate(name, isTab ? { screen, params } : params, { pop: hasId(name) }),
  );
}
