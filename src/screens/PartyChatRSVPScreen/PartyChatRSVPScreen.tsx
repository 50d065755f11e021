import X from "lucide-react-native/icons/x";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { hitSlop } from "@/components/common/layouts/layout";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { ListFailure } from "@/components/common/lists/ListFailure";
import { useGetPartyChat } from "@/features/partyChat/useGetPartyChat";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { useRootRoute } from "@/services/navigation/useRootRoute";
import { OpenedParty } from "./components/OpenedParty";

/** Tells a host that the party is open, and hands out its link. */
export default function PartyChatRSVPScreen() {
  const { partyChatId, funnelId } = useRootRoute<"PartyChatRSVPScreen">().params;
  const navigation = useRootNavigation();
  const { partyChat, isError, refetch } = useGetPartyChat(partyChatId);
  return (
    <ScreenLayout>
      <TopNavigation
        RightElement={
          <ThemedIcon.Pressable
            width={24}
            hitSlop={hitSlop.small}
            accessibilityRole="button"
            accessibilityLabel="닫기"
            onPress={navigation.goBack}
          >
            <X />
          </ThemedIcon.Pressable>
        }
      />
      {partyChat && <OpenedParty partyChat={partyChat} funnelId={funnelId} />}
      {!partyChat && isError && (
        <ListFailure title="파티챗을 불러오지 못했어요" onRetry={() => void refetch()} />
      )}
    </ScreenLayout>
  );
}
