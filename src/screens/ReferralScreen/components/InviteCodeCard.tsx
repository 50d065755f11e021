/*
 * Shows the user's invite code with buttons to share a link and to copy the code. Code and link
 * come from two separate queries, and they fail differently: without the code the card gives way
 * to a retry view, whereas a missing link shows up when the user presses share. Both buttons log
 * the press before they act, so a press that leads to nothing is counted too.
 */
import Copy from "lucide-react-native/icons/copy";
import Share from "lucide-react-native/icons/share-2";
import { ActivityIndicator } from "react-native";
import { Button } from "@/components/common/design/Button";
import { useColors } from "@/components/common/design/hooks/useColors";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { useCopyClipboard, useNativeShare } from "@/components/common/hooks/useNativeShare";
import { ListFailure } from "@/components/common/lists/ListFailure";
import { useToast } from "@/components/common/popups/useToast";
import { useGetReferralMyCode, useGetReferralShareLink } from "@/features/referral/referral";
import { createInvitation } from "../createInvitation";
import { logReferral } from "../logReferral";
import { ReferralCard } from "./ReferralCard";

export function InviteCodeCard() {
  const code = useGetReferralMyCode();
  const link = useGetReferralShareLink();
  const { colors } = useColors();
  const { share } = useNativeShare();
  const copy = useCopyClipboard();
  const toast = useToast();
  const { inviteCode } = code;
  const { shareUrl } = link;

  // Sharing needs both values, since createInvitation writes the code and the link into one
  // message. If either is missing, a toast asks the user to try later and the link is requested
  // again, so that a later press can succeed.
  function pressShare() {
    logReferral("click_referral_share_btn", { btn_type: "link_share" });
    if (inviteCode && shareUrl) void share(createInvitation({ inviteCode, shareUrl }));
    else {
      toast({ title: "잠시 후 다시 시도해주세요." });
      void link.refetch();
    }
  }
  function pressCopy() {
    logReferral("click_referral_share_btn", { btn_type: "code_copy" });
    // An absent or empty code copies nothing and shows no message.
    if (inviteCode) void copy(inviteCode, "초대 코드가 복사되었습니다.");
  }

  // Stands below the hooks so that their order stays the same on each render. A failure of the
  // link query doesn't lead here, so the code can still be read and copied without a link.
  if (code.hasFailed)
    return <ListFailure title="초대 코드를 불러오지 못했어요" onRetry={() => void code.refetch()} />;
  // The code sits in a box of fixed height, so replacing the spinner with the text doesn't move
  // the buttons. Share waits for both queries, copy just for the code.
  return (
    <VStack gap={12}>
      <ReferralCard gap={8}>
        <Typo size="sm" fontColor="mutedForeground">
          내 초대 코드
        </Typo>
        <VStack height={48} justifyContent="center">
          {code.isLoading ? (
            <ActivityIndicator color={colors.primary} />
          ) : (
            <Typo selectable size="3xl" leading="none" weight="semibold">
              {inviteCode}
            </Typo>
          )}
        </VStack>
      </ReferralCard>
      <HStack gap={8}>
        <Button
          flex={1}
          size="default"
          label="링크 공유"
          leftIcon={Share}
          disabled={code.isLoading || link.isLoading}
          onPress={pressShare}
        />
        <Button
          flex={1}
          size="default"
          variant="outline"
          label="코드 복사"
          leftIcon={Copy}
          disabled={code.isLoading}
          onPress={pressCopy}
        />
      </HStack>
    </VStack>
  );
}
