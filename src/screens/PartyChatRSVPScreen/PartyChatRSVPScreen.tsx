import { CloseButton } from "@/components/common/layouts/BottomButton";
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
      <TopNavigation RightElement={<CloseButton onPress={navigation.goBack} />} />
      {partyChat && <OpenedParty partyChat={partyChat} funnelId={funnelId} />}
      {!partyChat && isError && (
        <ListFailure title="파티챗을 불러오지 못했어요" onRetry={() => void refetch()} />
      )}
    </ScreenLayout>
  );
}
