/*
 * Lists the app's tabs in order, each with its route name, label, icon and a screen whose code is
 * loaded lazily. The preloader walks the same list to fetch that code before a tab is opened.
 */
import BookHeart from "lucide-react-native/icons/book-heart";
import CircleUserRound from "lucide-react-native/icons/circle-user-round";
import House from "lucide-react-native/icons/house";
import MessageCircle from "lucide-react-native/icons/message-circle";
import UsersRound from "lucide-react-native/icons/users-round";
import type { ComponentType } from "react";
import { type LazyScreen, lazyScreen } from "@/components/common/errors/lazyScreen";
import type { TabRouteName } from "@/services/navigation/routes";
import { rootQueryClient } from "@/services/query/rootQueryClient";

type Tab = { name: TabRouteName; label: string; Icon: ComponentType; component: LazyScreen };

export const tabs: Tab[] = [
  {
    name: "HomeScreen",
    label: "홈",
    Icon: House,
    component: lazyScreen(() => import("@/screens/HomeScreen/HomeScreen")),
  },
  {
    name: "ChatRoomListScreen",
    label: "채팅",
    Icon: MessageCircle,
    component: lazyScreen(() => import("@/screens/ChatRoomListScreen/ChatRoomListScreen")),
  },
  {
    name: "PartyChatLobbyScreen",
    label: "파티챗",
    Icon: UsersRound,
    component: lazyScreen(() => import("@/screens/PartyChatLobbyScreen/PartyChatLobbyScreen")),
  },
  {
    name: "MyContentScreen",
    label: "내 작품",
    Icon: BookHeart,
    component: lazyScreen(() => import("@/screens/MyContentScreen/MyContentScreen")),
  },
  {
    name: "MyProfileScreen",
    label: "MY",
    Icon: CircleUserRound,
    component: lazyScreen(() => import("@/screens/MyProfileScreen/MyProfileScreen")),
  },
];

const CHECK_INTERVAL_MS = 1500;

/** Loads the code of all tabs once the first tab's requests have finished. */
export function preloadTabs() {
  // The first check comes 1.5 seconds after the call. If the requests end after 2 seconds, loading
  // starts at the second check, after 3 seconds.
  const timer = setInterval(() => {
    // Counts the running queries of the whole client, so a query from elsewhere also postpones
    // loading to a later check.
    if (rootQueryClient.isFetching() > 0) return;
    clearInterval(timer);
    // Each failure is swallowed separately, so it causes no unhandled rejection and doesn't hold
    // up the other tabs.
    for (const { component } of tabs) component.preload().catch(() => {});
  }, CHECK_INTERVAL_MS);
  // Only ends the polling. Imports that have already begun carry on.
  return () => clearInterval(timer);
}
