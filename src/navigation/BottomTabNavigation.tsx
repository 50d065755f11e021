import { createBottomTabNavigator } from "@react-navigation/bottom-tabs";
import { type ComponentType, type ReactNode, startTransition, useEffect, useState } from "react";
import { Platform, useWindowDimensions, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useColors } from "@/components/common/design/hooks/useColors";
import { getTypoStyle } from "@/components/common/design/tokens/typography";
import { useDebouncedCallback } from "@/components/common/hooks/callbacks";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { getReach } from "@/components/common/layers/LayerContext";
import { layout } from "@/components/common/layouts/layout";
import { useChatRoomListStore } from "@/features/chatList/stores";
import { useHomeFilterStore } from "@/features/home/useHomeFilterStore";
import { useCheckUserProfile } from "@/features/onboarding/onboarding";
import { useDeferredDeeplink } from "@/features/signIn/redirects";
import { getOtherCategory } from "@/lib/contentCategory";
import { Analytics } from "@/services/analytics/Analytics";
import type { BottomTabParamList, TabRouteName } from "@/services/navigation/routes";
import { useIsScreenFocused } from "@/services/navigation/useIsScreenFocused";
import { preloadTabs, tabs } from "./tabs";

type TabState = { routes: { key: string; name: string }[]; history?: { type: string; key?: string }[] };

function getTabInFront({ routes, history }: TabState): string {
  const key = history?.at(-1)?.key;
  return routes.find((route) => route.key === key)?.name ?? "HomeScreen";
}

function switchCategory(tab: TabRouteName) {
  if (tab === "HomeScreen") {
    const { selectedHomeTab, saveHomeTab } = useHomeFilterStore.getState();
    saveHomeTab(getOtherCategory(selectedHomeTab));
  } else if (tab === "ChatRoomListScreen") {
    const { selectedChatRoomListTab, setChatRoomListTab } = useChatRoomListStore.getState();
    setChatRoomListTab(getOtherCategory(selectedChatRoomListTab));
  }
}

function useTabPress() {
  const switchTabCategory = useDebouncedCallback(switchCategory, [], 250, { leading: true });

  return (pressed: TabRouteName, state: TabState) => {
    const inFront = getTabInFront(state);
    if (pressed === inFront) {
      switchTabCategory(pressed);
      return;
    }
    if (pressed === "MyContentScreen") {
      Analytics.logEvent("click_my_character_btn", {
        feature_name: "my_character",
        screen_name: inFront,
        service_detail: "my_character",
      });
    }
    Analytics.logEvent("click_tab", {
      feature_name: "tab",
      screen_name: inFront,
      service_detail: "home",
      tab_name: pressed,
    });
  };
}

const Tab = createBottomTabNavigator<BottomTabParamList>();

const BAR_HEIGHT = 72;
const ITEM_HEIGHT = 64;
const labelStyle = getTypoStyle("2xs", "paragraph", "semibold");

function TabIcon({ Icon, focused }: { Icon: ComponentType; focused: boolean }) {
  return (
    <ThemedIcon color={focused ? "primary" : "focus"} width={24}>
      <Icon />
    </ThemedIcon>
  );
}

/** In browsers the other tabs lie beneath the one in front, where Tab would find them. */
function TabReach({ children }: { children: ReactNode }) {
  const isInFront = useIsScreenFocused();
  return (
    <View style={layout.flex} {...getReach(!isInFront)}>
      {children}
    </View>
  );
}

const OTHERS_TURN_MS = 1000;

/** Where the app opens on another screen, that one has the processor for itself first. */
function useHasTurn() {
  const isInFront = useIsScreenFocused();
  const [hasTurn, setHasTurn] = useState(isInFront);
  if (isInFront && !hasTurn) setHasTurn(true);
  useEffect(() => {
    const timer = setTimeout(() => startTransition(() => setHasTurn(true)), OTHERS_TURN_MS);
    return () => clearTimeout(timer);
  }, []);
  return hasTurn;
}

/** The five tabs; a second press on home or chat switches between stories and characters. */
export function BottomTabNavigation() {
  const { colors } = useColors();
  const itemWidth = useWindowDimensions().width / tabs.length;
  const { bottom } = useSafeAreaInsets();
  const onTabPress = useTabPress();
  useCheckUserProfile();
  useDeferredDeeplink();
  useEffect(preloadTabs, []);
  if (!useHasTurn()) return null;

  return (
    <Tab.Navigator
      detachInactiveScreens
      screenLayout={({ children }) => <TabReach>{children}</TabReach>}
      screenOptions={{
        headerShown: false,
        freezeOnBlur: false,
        tabBarAllowFontScaling: false,
        tabBarHideOnKeyboard: Platform.OS === "android",
        tabBarActiveTintColor: colors.primary,
        tabBarInactiveTintColor: colors.lineGray2,
        tabBarItemStyle: { height: ITEM_HEIGHT, flexGrow: 0, flexShrink: 0, flexBasis: itemWidth },
        tabBarLabelStyle: labelStyle,
        tabBarLabelPosition: "below-icon",
        tabBarStyle: {
          backgroundColor: colors.background,
          borderTopWidth: 0,
          height: BAR_HEIGHT + bottom,
        },
      }}
      screenListeners={({ navigation, route }) => ({
        tabPress: () => onTabPress(route.name as TabRouteName, navigation.getState()),
      })}
    >
      {tabs.map(({ name, label, Icon, component }) => (
        <Tab.Screen
          key={name}
          name={name}
          component={component}
          options={{ title: label, tabBarIcon: ({ focused }) => <TabIcon Icon={Icon} focused={focused} /> }}
        />
      ))}
    </Tab.Navigator>
  );
}
