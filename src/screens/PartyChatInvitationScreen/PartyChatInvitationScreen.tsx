/*
 * Loads a party by the id in the route and decides what its invitation shows. The body is empty
 * while there is neither data nor error, and otherwise holds a retry view, an explanation of why
 * the party is closed, or the invitation with its start button. The top bar with the close button
 * stays in place throughout. Closed states are looked up in an ordered table of tests and texts.
 */
import CircleAlert from "lucide-react-native/icons/circle-alert";
import Lock from "lucide-react-native/icons/lock";
import { type ComponentType, useEffect } from "react";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { BottomButton, CloseButton } from "@/components/common/layouts/BottomButton";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { ListFailure } from "@/components/common/lists/ListFailure";
import { useGetPartyChat } from "@/features/partyChat/queries";
import type { PartyChatInfo } from "@/features/partyChat/records";
import { Analytics } from "@/services/analytics/Analytics";
import { isTransientError } from "@/services/http/errors";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { useRootRoute } from "@/services/navigation/useRootRoute";
import { Invitation } from "./Invitation";

type Props = { title: string; subtitle: string; Icon: ComponentType; onPress: () => void };

/** Shown when the party can't be joined. */
const InvitationErrorBody = ({ title, subtitle, Icon, onPress }: Props) => (
  <VStack flex={1}>
    <VStack flex={1} alignItems="center" justifyContent="center" gap={12} ph={20}>
      <ThemedIcon color="lineGray3" width={90}>
        <Icon />
      </ThemedIcon>
      <Typo size="xl" weight="semibold" textAlign="center" role="heading">
        {title}
      </Typo>
      <Typo size="sm" weight="medium" fontColor="lineGray1" textAlign="center">
        {subtitle}
      </Typo>
    </VStack>
    <BottomButton variant="brand" label="메인 홈으로 가기" onPress={onPress} />
  </VStack>
);

/**
 * Holds the props of InvitationErrorBody except onPress, so a reason can be spread straight into
 * it.
 */
type ClosedReason = { title: string; subtitle: string; Icon: ComponentType };

const CREATE_PARTY_HINT = "다른 스토리로 파티챗을 직접 만들어 보세요.";

/**
 * Used when loading fails and there is no party, so it stands outside the table below, whose tests
 * need one.
 */
const NOT_FOUND: ClosedReason = {
  title: "파티챗을 찾을 수 없어요",
  subtitle: "다른 스토리로 파티챗을 직접 만들어 보세요",
  Icon: CircleAlert,
};

/**
 * Order matters, as the first matching entry wins. The party's own deletion comes before the
 * story's state, and a story both blocked and private is reported as blocked. A party that is full
 * or already playing matches no entry for that; those cases are left to the start button.
 */
const REASONS: [applies: (party: PartyChatInfo) => boolean, reason: ClosedReason][] = [
  [
    ({ status }) => status === "deleted",
    { title: "파티챗이 삭제됐어요", subtitle: CREATE_PARTY_HINT, Icon: CircleAlert },
  ],
  [
    ({ story }) => story.status === "blocked",
    {
      title: "스토리가 이용이 제한됐어요",
      subtitle:
        "스토리가 운영 정책에 부합하지 않아 이용이 제한됐어요.\n제작자가 수정을 완료하면 다시 파티챗을 할 수 있어요.",
      Icon: CircleAlert,
    },
  ],
  [
    ({ story }) => story.status === "deleted",
    {
      title: "스토리가 삭제됐어요",
      subtitle: `스토리가 삭제되어 파티챗을 할 수 없어요.\n${CREATE_PARTY_HINT}`,
      Icon: CircleAlert,
    },
  ],
  [
    ({ story }) => story.visibility === "private",
    {
      title: "스토리가 비공개로 변경됐어요",
      subtitle: `스토리가 비공개로 변경되어\n파티챗을 할 수 없어요.\n${CREATE_PARTY_HINT}`,
      Icon: Lock,
    },
  ],
];

/** Why the party can't be joined, if so. */
const getClosedReason = (party: PartyChatInfo): ClosedReason | undefined =>
  REASONS.find(([applies]) => applies(party))?.[1];

/** Details of a party, with a button to join it. */
export default function PartyChatInvitationScreen() {
  const { partyChatId, serviceDetail } = useRootRoute<"PartyChatInvitationScreen">().params;
  const navigation = useRootNavigation();
  const { partyChat, error, refetch } = useGetPartyChat(partyChatId);

  // Logs a view on mount and again if the route params change, whether or not the party loads.
  useEffect(() => {
    Analytics.logEvent("view_partychat_invitation", {
      feature_name: "party_chat",
      partychat_id: partyChatId,
      service_detail: serviceDetail,
    });
  }, [partyChatId, serviceDetail]);

  function renderBody() {
    // Data is tested before the error, so a party at hand is shown even when an error is set as
    // well.
    if (!partyChat) {
      if (!error) return null;
      // Only a transient error offers a retry; other errors are shown as a party that can't be
      // found.
      return isTransientError(error) ? (
        <ListFailure title="파티챗을 불러오지 못했어요" onRetry={() => void refetch()} />
      ) : (
        <InvitationErrorBody {...NOT_FOUND} onPress={navigation.goBack} />
      );
    }
    // Worked out anew on each render, so fresh data that reports a deleted story swaps the
    // invitation for the explanation.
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
