import { useEffect } from "react";
import { Typo } from "@/components/common/design/Typo";
import { CloseButton } from "@/components/common/layouts/BottomButton";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { ListFailure } from "@/components/common/lists/ListFailure";
import { useGetPartyChat } from "@/features/partyChat/useGetPartyChat";
import { Analytics } from "@/services/analytics/Analytics";
import { isTransientError } from "@/services/http/errors";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { useRootRoute } from "@/services/navigation/useRootRoute";
import { getClosedReason, NOT_FOUND } from "./closedReasons";
import { Invitation } from "./components/Invitation";
import { InvitationErrorBody } from "./components/InvitationErrorBody";

/** One party before somebody joins it: who leads it, what it plays, and the way in. */
export default function PartyChatInvitationScreen() {
  const { partyChatId, serviceDetail } = useRootRoute<"PartyChatInvitationScreen">().params;
  const navigation = useRootNavigation();
  const { partyChat, error, refetch } = useGetPartyChat(partyChatId);

  useEffect(() => {
    Analytics.logEvent("view_partychat_invitation", {
      feature_name: "party_chat",
      partychat_id: partyChatId,
      service_detail: serviceDetail,
    });
  }, [partyChatId, serviceDetail]);

  function renderBody() {
    if (!partyChat) {
      if (!error) return null;
      return isTransientError(error) ? (
        <ListFailure title="파티챗을 불러오지 못했어요" onRetry={() => void refetch()} />
      ) : (
        <InvitationErrorBody {...NOT_FOUND} onPress={navigation.goBack} />
      );
    }
    const reason = getClosedReason(partyChat);
    if (reason) return <InvitationErrorBody {...reason} onPress={navigation.goBack} />;
    return <Invitation partyChat={partyChat} serviceDetail={serviceDetail} />;
  }
  return (
    <ScreenLayout bgColor="card">
      <TopNavigation
        LeftElement={
          <Typo size="xl" weight="semibold" role="heading">
            파티챗
          </Typo>
        }
        RightElement={<CloseButton onPress={navigation.goBack} />}
      />
      {renderBody()}
    </ScreenLayout>
  );
}
