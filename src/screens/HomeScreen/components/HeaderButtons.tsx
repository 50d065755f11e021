/*
 * Renders the home header's three buttons, for Pebbits, image creation and alarms, the last with a
 * dot while there are unread ones. Every press passes through one sign-in gate, which is given the
 * home screen and the current genre as its redirect. The two icon buttons come from a local helper
 * and log an event before they navigate, while the Pebbit button only navigates.
 */
import Bell from "lucide-react-native/icons/bell";
import ImagePlus from "lucide-react-native/icons/image-plus";
import type { ReactElement } from "react";
import { StyleSheet, View } from "react-native";
import { Pressable } from "@/components/common/design/Pressable";
import { HStack } from "@/components/common/design/stacks/HStack";
import { View as Box } from "@/components/common/design/View";
import { PebbitIcon } from "@/components/common/icons/appIcons";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { useGetCheckAlarm } from "@/features/alarms/alarms";
import { useGateAction } from "@/features/session/useGateAction";
import { Analytics } from "@/services/analytics/Analytics";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";

/**
 * Placed over the bell's corner without catching presses, so the button works there too.
 */
const styles = StyleSheet.create({ dot: { position: "absolute", top: 3, right: 0, pointerEvents: "none" } });

/** Pebbits, pictures and alarms; after signing in, a guest comes back to the same genre. */
export function HeaderButtons({ genreName }: { genreName?: string }) {
  const navigation = useRootNavigation();
  // Besides showing the dot, this changes the bell's label, so that screen readers announce new
  // alarms as well.
  const hasUnreadAlarms = useGetCheckAlarm();
  // Without a genreName the redirect still names HomeScreen, with name left undefined.
  const { gateAction } = useGateAction({
    defaultRedirectUrl: {
      screen: "BottomTabNavigator",
      params: { screen: "HomeScreen", params: { name: genreName } },
    },
  });

  // Called as a plain function, not used as a component: a component declared in here would be a
  // new type on each render, and React would remount the button.
  const button = (label: string, Icon: ReactElement, onPress: () => void) => (
    <ThemedIcon.Pressable
      role="button"
      accessibilityLabel={label}
      hitSlop={6}
      onPress={gateAction(onPress)}
      width={24}
      color="lineGray1"
    >
      {Icon}
    </ThemedIcon.Pressable>
  );

  return (
    <HStack gap={12} alignItems="center">
      <Pressable
        role="button"
        accessibilityLabel="페빗"
        hitSlop={6}
        onPress={gateAction(() => navigation.navigate("MegaTalkScreen", { from: "home" }))}
      >
        <PebbitIcon width={24} height={24} />
      </Pressable>
      {button("이미지 만들기", <ImagePlus />, () => {
        Analytics.logEvent("click_image_btn", {
          feature_name: "image_edit",
          position: "header",
          service_detail: "",
        });
        navigation.navigate("ImageGenerationScreen");
      })}
      <View>
        {button(hasUnreadAlarms ? "알림, 새 알림 있음" : "알림", <Bell />, () => {
          Analytics.logEvent("click_alarm_center_btn", {
            feature_name: "alarm_center",
            service_detail: "set",
          });
          navigation.navigate("AlarmScreen");
        })}
        {hasUnreadAlarms ? (
          <View style={styles.dot}>
            <Box width={8} height={8} rounded={8} bg="brandStroke" />
          </View>
        ) : null}
      </View>
    </HStack>
  );
}
