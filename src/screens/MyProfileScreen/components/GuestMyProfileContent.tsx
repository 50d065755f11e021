/*
 * Lays out the profile tab for guests: a sign-up card, the shared menu and the community links.
 * The menu is the same component that takes real actions elsewhere, and here most of its handlers
 * are replaced with one gate function. Rows that work without an account keep a direct action.
 */
import { ScrollView } from "react-native";
import { Typo } from "@/components/common/design/Typo";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { useGateAction } from "@/features/session/useGateAction";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { useCommunitySection } from "../useCommunitySection";
import { useMyPageList } from "../useMyPageList";
import { CommunitySection } from "./CommunitySection";
import { GuestCtaCard } from "./GuestCtaCard";
import { MyPageList } from "./MyPageList";
import { SettingButton } from "./SettingButton";

/**
 * The fixed false flags keep the announcement dot off and mark the guest as not a creator.
 */
export function GuestMyProfileContent() {
  const navigation = useRootNavigation();
  const { runGate } = useGateAction();
  // Takes just the two actions open to guests; spreading the whole hook result would let the other
  // rows navigate past the gate.
  const { onPressReferral, onPressNotice } = useMyPageList();
  // Wrapped so that the press event isn't handed to runGate as an argument.
  const gate = () => runGate();
  return (
    <ScreenLayout bottomInset={false}>
      <TopNavigation
        LeftElement={
          <Typo size="xl" weight="bold" accessibilityRole="header">
            MY
          </Typo>
        }
        RightElement={<SettingButton onPress={gate} />}
      />
      <ScrollView bounces={false} showsVerticalScrollIndicator={false}>
        <GuestCtaCard />
        <MyPageList
          hasNewAnnouncement={false}
          isCreator={false}
          onPressNotice={onPressNotice}
          onPressCustomerService={() => navigation.navigate("CustomerServiceScreen")}
          onPressReferral={onPressReferral}
          onPressStore={gate}
          onPressMyRevenue={gate}
          onPressAssignment={gate}
          onPressImageGeneration={gate}
          onPressLikedCharacters={gate}
          onPressBlockCenter={gate}
          onPressPersonalizedSettings={gate}
          onPressChatRoomDefaultSetting={gate}
          onPressSubscribedStorySeries={gate}
        />
        <CommunitySection {...useCommunitySection()} />
      </ScrollView>
    </ScreenLayout>
  );
}
