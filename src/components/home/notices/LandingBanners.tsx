/*
 * Holds two separate entries for the home feed. The game banner tracks its own impressions and
 * hands the impression id on to the screen it opens. The welcome mission place decides from the
 * session, the profile or cached data whether to appear, and loads its banner's code on demand.
 */
import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { lazyComponent } from "@/components/common/errors/lazyScreen";
import { Image } from "@/components/common/images/Image";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { PADDING_HORIZONTAL } from "@/components/common/layouts/measures";
import { etcQueryKeys } from "@/features/content/etcQueries";
import { useUserProfileStore } from "@/features/userProfile/myProfile";
import { ENV } from "@/platform/env";
import { Analytics } from "@/services/analytics/Analytics";
import { useViewImpressionTracking } from "@/services/analytics/impressions";
import { useIsScreenFocused } from "@/services/navigation/useIsScreenFocused";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { rootQueryClient } from "@/services/query/rootQueryClient";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";

const BANNER_IMAGE_URL = `${ENV.IMAGE_URL}/tavio/arpg/entry.webp`;

const arpgBannerStyles = StyleSheet.create({
  row: {
    height: 80,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    gap: 5,
    paddingHorizontal: 16,
    borderRadius: 8,
    overflow: "hidden",
  },
});

/** Link to the A-RPG game. */
export function ARPGBanner({ isVisible }: { isVisible: boolean }) {
  const { width } = useWindowFrame();
  const { colors } = useColors();
  const navigation = useRootNavigation();
  const isFocused = useIsScreenFocused();
  const { impIdsRef, startTracking, reset } = useViewImpressionTracking();

  // Tracking needs both a focused screen and a banner in view. When either ends, the cleanup
  // resets it, so a return to the banner is tracked afresh.
  useEffect(() => {
    if (!isFocused || !isVisible) return;
    startTracking(([impId]) =>
      Analytics.logEvent("imp_mission_banner_btn", { imp_id: impId, is_for_funnel: true }),
    );
    return reset;
  }, [isFocused, isVisible, startTracking, reset]);

  // The click event and the opened screen get the same id, which lets the visit be traced back to
  // this banner. If the tracker holds no id yet, both get an empty one, and the press still
  // navigates.
  function open() {
    const [impId = ""] = impIdsRef.current;
    Analytics.logEvent("click_mission_banner_btn", {
      content: "ARPG",
      feature_name: "",
      imp_id: impId,
      is_for_funnel: true,
      service_detail: "ARPG",
    });
    navigation.navigate("ARPGGameInfoScreen", { funnelId: impId });
  }

  // Takes the side margin off twice, once for each side, so that the banner keeps in line with
  // other content using `PADDING_HORIZONTAL` as the window's width changes.
  const sizeStyle = { width: width - 2 * PADDING_HORIZONTAL, backgroundColor: colors.secondary };
  return (
    <Pressable role="link" pressedEffect onPress={open} style={[arpgBannerStyles.row, sizeStyle]}>
      <VStack gap={4}>
        <Typo size="xs" weight="medium">
          타비오 오리지널 A-RPG
        </Typo>
        <Typo weight="semibold" fontColor="brand">
          별무리 연대기
        </Typo>
      </VStack>
      <View>
        <Image uri={BANNER_IMAGE_URL} width={100} height={80} />
      </View>
    </Pressable>
  );
}

/**
 * Created at module level, because a lazy component made during render would be a new type each
 * time and lose its state.
 */
const WelcomeMissionBanner = lazyComponent(() => import("@/components/welcomeMission/WelcomeMissionBanner"));

// Reserves the height before the banner loads, so that the feed doesn't jump.
const welcomeMissionStyles = StyleSheet.create({
  slot: { alignSelf: "stretch", height: 80, marginTop: 8 },
});

/** Only shown to guests and new users. */
export function WelcomeMissionPlace() {
  // Only null means a guest.
  const isGuest = useCurrentUserStore(({ currentUser }) => currentUser === null);
  const userProfile = useUserProfileStore((state) => state.userProfile);
  // The profile may load after the feed. Until then, use the saved mission status.
  const isNewbie = userProfile
    ? userProfile.isNewbie
    : rootQueryClient.getQueryData(etcQueryKeys.getWelcomeMissionStatus.queryKey) !== undefined;
  return isGuest || isNewbie ? (
    <View style={welcomeMissionStyles.slot}>
      <WelcomeMissionBanner />
    </View>
  ) : null;
}
