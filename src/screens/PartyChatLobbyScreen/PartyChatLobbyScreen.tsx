/*
 * Builds the home of party chats: a header, then one scroll view with banners, the parties that
 * are open now and a list of stories. The three sections load their own data and show their own
 * placeholders, so none waits for another. The header stays outside the error boundary and
 * therefore remains when a section throws.
 */
import { useFocusEffect } from "@react-navigation/native";
import { useQuery } from "@tanstack/react-query";
import { useCallback } from "react";
import { ScrollView } from "react-native";
import { NavigationHeader } from "@/components/common/design/NavigationHeader";
import { NetworkErrorBoundary } from "@/components/common/errors/NetworkErrorBoundary";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { MAX_MOBILE_SCREEN_WIDTH } from "@/components/common/layouts/measures";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { HeroBannerSection } from "@/components/home/hero/HeroBannerSection";
import { Bone } from "@/components/story/CardSkeletons";
import { partyChatQueryKeys } from "@/features/partyChat/queries";
import { Analytics } from "@/services/analytics/Analytics";
import { PartyChatNowSectionWrapper } from "./PartyChatNowSection";
import { PartyChatQueryListSectionWrapper } from "./PartyChatQueryListSection";

/** Banners are optional: on errors, nothing is shown. */
function HeroBannerSectionWrapper() {
  const { width } = useWindowFrame();
  // A failed query leaves data undefined, and the empty list below then stands in for the banners.
  const { data, isLoading } = useQuery(partyChatQueryKeys.getPartyChatHeroBanner);
  // The placeholder is a square on narrow screens and 40 lower on wide ones: with a width above
  // the limit, 800 gives a height of 760.
  if (isLoading) return <Bone width="100%" height={width > MAX_MOBILE_SCREEN_WIDTH ? width - 40 : width} />;
  return (
    <HeroBannerSection
      items={data?.banners ?? []}
      isVisible
      filterName="partyChat"
      featureName="party_chat"
      serviceDetail="party_chat_home"
      isHomeSection={false}
    />
  );
}

/** Lists open parties and stories to play in parties. */
export default function PartyChatLobbyScreen() {
  // The effect runs on each focus, so coming back to the screen logs another view. The callback
  // must keep its identity, since useFocusEffect runs again whenever it gets a new one, which
  // would log a view on every render.
  useFocusEffect(
    useCallback(() => {
      Analytics.logEvent("view_partychat_home", { feature_name: "party_chat", service_detail: "tavio" });
    }, []),
  );
  return (
    <ScreenLayout bottomInset={false}>
      <NavigationHeader title="파티챗" />
      <NetworkErrorBoundary>
        <ScrollView showsVerticalScrollIndicator={false}>
          <HeroBannerSectionWrapper />
          <PartyChatNowSectionWrapper />
          <PartyChatQueryListSectionWrapper />
        </ScrollView>
      </NetworkErrorBoundary>
    </ScreenLayout>
  );
}
