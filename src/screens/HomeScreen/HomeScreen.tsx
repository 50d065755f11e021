/*
 * Lays out the home tab: a header with the category switch and shortcut buttons, a search field
 * that only acts as a button, and the story or character home below. The selected category lives
 * in useHomeFilterStore; ChatTab shows and changes it, and it decides which home is mounted. The
 * route's optional genre name goes to that home and also to the header buttons, whose sign-in gate
 * needs it for the way back. The user's profile decides whether the mission snack bar and the
 * alarm nudge appear.
 */
import { type RouteProp, useRoute } from "@react-navigation/native";
import Bell from "lucide-react-native/icons/bell";
import ImagePlus from "lucide-react-native/icons/image-plus";
import type { ReactElement } from "react";
import { StyleSheet, View } from "react-native";
import { InputBar } from "@/components/common/design/InputBar";
import { NavigationHeader } from "@/components/common/design/NavigationHeader";
import { Pressable } from "@/components/common/design/Pressable";
import { HStack } from "@/components/common/design/stacks/HStack";
import { View as Box } from "@/components/common/design/View";
import { lazyComponent, lazyScreen } from "@/components/common/errors/lazyScreen";
import { NetworkErrorBoundary } from "@/components/common/errors/NetworkErrorBoundary";
import { PebbitIcon } from "@/components/common/icons/appIcons";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { PADDING_HORIZONTAL } from "@/components/common/layouts/measures";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { ChatTab } from "@/components/home/ChatTab";
import { useHomeEventModal } from "@/components/home/notices/useHomeEventModal";
import { StoryHome } from "@/components/home/StoryHome";
import { useGetCheckAlarm } from "@/features/alarms/alarms";
import { useHomeFilterStore } from "@/features/home/useHomeFilterStore";
import { useGateAction } from "@/features/session/useGateAction";
import { useDeferredDeeplink } from "@/features/signIn/redirects";
import { useUserProfileStore } from "@/features/userProfile/myProfile";
import { CONTENT_CATEGORY } from "@/lib/contentCategory";
import { Analytics } from "@/services/analytics/Analytics";
import type { BottomTabParamList } from "@/services/navigation/routes";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";

/**
 * The dot lies over the bell button, so it must let presses through to it.
 */
const styles = StyleSheet.create({ dot: { position: "absolute", top: 3, right: 0, pointerEvents: "none" } });

/** Guests return to the same genre after signing in. */
function HeaderButtons({ genreName }: { genreName?: string }) {
  const navigation = useRootNavigation();
  // Drives both the dot and the bell's label, because a screen reader gets nothing from the dot.
  const hasUnreadAlarms = useGetCheckAlarm();
  // The target is nested because HomeScreen is a tab inside BottomTabNavigator. With genreName
  // "romance", the redirect names the navigator, then HomeScreen with name "romance".
  const { gateAction } = useGateAction({
    defaultRedirectUrl: {
      screen: "BottomTabNavigator",
      params: { screen: "HomeScreen", params: { name: genreName } },
    },
  });

  // Builds one icon button. The whole handler is wrapped by gateAction, so its analytics call and
  // its navigation are gated together.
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

/** Fake search field that opens the search screen. */
const SearchHeader = ({ onPressHeader }: { onPressHeader: () => void }) => (
  <Pressable
    role="button"
    accessibilityLabel="검색"
    onPress={onPressHeader}
    style={{ paddingHorizontal: PADDING_HORIZONTAL, paddingBottom: 12 }}
  >
    <View aria-hidden style={{ pointerEvents: "none" }}>
      <InputBar placeholder="검색어를 입력해 주세요" editable={false} tabIndex={-1} />
    </View>
  </Pressable>
);

/** Loaded on demand, since the app always starts on the story home. */
const CharacterHome = lazyScreen(() => import("@/components/characterHome/CharacterHome"));

/**
 * Both are mounted under a profile condition below, so their code needn't be part of the first
 * load.
 */
const HomeMissionSnackBar = lazyComponent(() => import("@/components/welcomeMission/HomeMissionSnackBar"));
const HomeAlarmNudge = lazyComponent(() => import("@/components/notifications/HomeAlarmNudge"));

export default function HomeScreen() {
  // The params can be missing, so the genre is read with ?. below and is then undefined.
  const { params } = useRoute<RouteProp<BottomTabParamList, "HomeScreen">>();
  const navigation = useRootNavigation();
  const { selectedHomeTab, saveHomeTab } = useHomeFilterStore();
  // True for any profile, newbie or not, so a newbie gets both the nudge and the snack bar.
  const hasProfile = useUserProfileStore(({ userProfile }) => userProfile !== null);
  // Comparing with true turns a missing profile or flag into false, so the snack bar stays hidden
  // until the profile is there.
  const isNewbie = useUserProfileStore(({ userProfile }) => userProfile?.isNewbie === true);
  // This hook and the next are called for their effects alone. Like all hooks they must run on
  // each render, so keep them above any early return.
  useDeferredDeeplink();
  useHomeEventModal();
  // The error boundary is keyed by the tab, so a switch remounts it and an error caught in one
  // home doesn't block the other. Any category except STORY shows the character home.
  return (
    <ScreenLayout bottomInset={false}>
      <NavigationHeader
        variant="title"
        leftSlot={<ChatTab chatTab={selectedHomeTab} onPress={saveHomeTab} />}
        rightSlot={<HeaderButtons genreName={params?.name} />}
      />
      <SearchHeader onPressHeader={() => navigation.navigate("SearchScreen", { initialTabKey: "all" })} />
      <NetworkErrorBoundary key={selectedHomeTab}>
        {selectedHomeTab === CONTENT_CATEGORY.STORY ? (
          <StoryHome genreName={params?.name} />
        ) : (
          <CharacterHome genreName={params?.name} />
        )}
      </NetworkErrorBoundary>
      {isNewbie ? <HomeMissionSnackBar /> : null}
      {hasProfile ? <HomeAlarmNudge /> : null}
    </ScreenLayout>
  );
}
