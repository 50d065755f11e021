import { useFocusEffect } from "@react-navigation/native";
import { useCallback } from "react";
import { ScrollView } from "react-native";
import { NavigationHeader } from "@/components/common/design/NavigationHeader";
import { NetworkErrorBoundary } from "@/components/common/errors/NetworkErrorBoundary";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { Analytics } from "@/services/analytics/Analytics";
import { HeroBannerSectionWrapper } from "./components/HeroBannerSectionWrapper";
import { PartyChatNowSectionWrapper } from "./components/now/PartyChatNowSectionWrapper";
import { PartyChatQueryListSectionWrapper } from "./components/stories/PartyChatQueryListSectionWrapper";

/** Where readers find parties to play a story with. */
export default function PartyChatLobbyScreen() {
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
