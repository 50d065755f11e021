/*
 * Shows the app's main tabs and decides what a press on one of them does. Each press is compared
 * with the tab focused at that moment: a press on the same tab may switch its content category,
 * while a press on another is logged. Rendering of the navigator is held back while another screen
 * covers it, but the profile check, the deep link hook and the preloading start regardless.
 * Screens of unfocused tabs stay mounted and are made inert.
 */
import { createBottomTabNavigator } from "@react-navigation/bottom-tabs";
import { type ComponentType, type ReactNode, startTransition, useEffect, useState } from "react";
import { Platform, useWindowDimensions, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useColors } from "@/components/common/design/hooks/useColors";
import { getTypoStyle } from "@/components/common/design/tokens/typography";
import { useDebouncedCallback } from "@/components/common/hooks/callbacks";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { getInertProps } from "@/components/common/layers/LayerContext";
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

/**
 * The parts of the navigator's state that are read here. History entries needn't have a key.
 */
type TabState = { routes: { key: string; name: string }[]; history?: { type: string; key?: string }[] };

/**
 * The last history entry is the current tab, and its key leads to the route's name. Without a
 * history or a matching route, the home tab is assumed.
 */
function getFocusedTab({ routes, history }: TabState): string {
  const key = history?.at(-1)?.key;
  return routes.find((route) => route.key === key)?.name ?? "HomeScreen";
}

/**
 * Does nothing for tabs other than these two. The stores are read at the time of the press, so the
 * bar doesn't subscribe to them.
 */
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
  // Debounced so that quick repeated presses don't flip the category back and forth.
  const switchTabCategory = useDebouncedCallback(switchCategory, [], 250, { leading: true });

  return (pressed: TabRouteName, state: TabState) => {
    // `tabPress` is emitted before the navigator moves, so this is still the tab that the user is
    // leaving.
    const focusedTab = getFocusedTab(state);
    // A press on the focused tab changes no screen, so it returns before the click events are
    // logged.
    if (pressed === focusedTab) {
      switchTabCategory(pressed);
      return;
    }
    // This tab logs its own event in addition to the general one below.
    if (pressed === "MyContentScreen") {
      Analytics.logEvent("click_my_character_btn", {
        feature_name: "my_character",
        screen_name: focusedTab,
        service_detail: "my_character",
      });
    }
    Analytics.logEvent("click_tab", {
      feature_name: "tab",
      screen_name: focusedTab,
      service_detail: "home",
      tab_name: pressed,
    });
  };
}

/**
 * Created once outside the component; a new navigator on each render would remount all the tabs.
 */
const Tab = createBottomTabNavigator<BottomTabParamList>();

/**
 * Without the safe area at the bottom, which is added to the bar's style.
 */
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

/** Makes unfocused tabs inert, because browsers keep them in the page. */
function TabLayout({ children }: { children: ReactNode }) {
  const isFocused = useIsScreenFocused();
  return (
    <View style={layout.flex} {...getInertProps(!isFocused)}>
      {children}
    </View>
  );
}

const RENDER_DELAY_MS = 1000;

/** If the app opens on another screen, the tabs below it render later. */
function useShouldRender() {
  const isFocused = useIsScreenFocused();
  // Starts as true when the tabs are what the user sees first, so they appear without a delay.
  const [shouldRender, setShouldRender] = useState(isFocused);
  // Setting state during render makes React render again at once, so tabs that gain focus early
  // don't wait for the timer. The second condition prevents an endless loop.
  if (isFocused && !shouldRender) setShouldRender(true);
  useEffect(() => {
    // A transition gives this first render low priority, so it can be interrupted by more urgent
    // updates on the screen above.
    const timer = setTimeout(() => startTransition(() => setShouldRender(true)), RENDER_DELAY_MS);
    return () => clearTimeout(timer);
  }, []);
  return shouldRender;
}

/** Pressing the focused home or chat tab switches between stories and characters. */
export function BottomTabNavigation() {
  const { colors } = useColors();
  // Every tab gets an equal share of the window, for example 80 of 400 with five tabs; growing and
  // shrinking are turned off in the item style.
  const itemWidth = useWindowDimensions().width / tabs.length;
  const { bottom } = useSafeAreaInsets();
  const onTabPress = useTabPress();
  useCheckUserProfile();
  useDeferredDeeplink();
  // Stands before the early return, so the tabs are preloaded even while they aren't rendered.
  useEffect(preloadTabs, []);
  // Hooks must run in the same order on every render, so any new one belongs above this return.
  if (!useShouldRender()) return null;

  return (
    <Tab.Navigator
      detachInactiveScreens
      screenLayout={({ children }) => <TabLayout>{children}</TabLayout>}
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
