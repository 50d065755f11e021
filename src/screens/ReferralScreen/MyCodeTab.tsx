/*
 * Shows the user's own invite code, with ways to share or copy it, to those who have passed
 * identity verification, and a request to verify to the others. The sign-in state and the
 * verification status decide which view appears. The code and the share link are loaded only once
 * InviteCodeCard is mounted, that is, after both checks have passed. The usage guide stands below
 * in each case.
 */
import Copy from "lucide-react-native/icons/copy";
import Share from "lucide-react-native/icons/share-2";
import { ActivityIndicator, View } from "react-native";
import { Button } from "@/components/common/design/Button";
import { useColors } from "@/components/common/design/hooks/useColors";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { useCopyClipboard, useNativeShare } from "@/components/common/hooks/useNativeShare";
import { Image } from "@/components/common/images/Image";
import { ListFailure } from "@/components/common/lists/ListFailure";
import { useToast } from "@/components/common/popups/useToast";
import {
  logReferral,
  REFERRAL_REWARD_PEBBIT,
  useGetReferralMyCode,
  useGetReferralShareLink,
} from "@/features/referral/referral";
import { useGateAction } from "@/features/session/useGateAction";
import { useGetUserVerification, useRequestIdentityVerification } from "@/features/verification/verification";
import { REFERRAL_IMAGE_URL } from "@/services/links/images";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import { RewardStatusCard } from "./RewardStatusCard";
import { ReferralCard, UsageGuide, useReportTabHeight } from "./tabParts";

/** Text to share. */
const createInvitation = ({ inviteCode, shareUrl }: { inviteCode: string; shareUrl: string }) =>
  [
    "친구가 타비오에 초대했어요 💌",
    "",
    `지금 가입 후 초대 코드를 입력하면 페빗 ${REFERRAL_REWARD_PEBBIT}개를 받아요!`,
    "코드 입력 방법 : MY > [혜택] > 친구초대 > '추천인 입력'",
    `친구 코드 : ${inviteCode}`,
    "",
    `👉 ${shareUrl}`,
  ].join("\n");

/** Codes are only shown after an identity verification. */
function IdentityVerificationCard() {
  // The gate gets this screen with empty params as its redirect target, so no refCode is carried
  // along.
  const { gateAction } = useGateAction({ defaultRedirectUrl: { screen: "ReferralScreen", params: {} } });
  const requestVerification = useRequestIdentityVerification();
  return (
    <ReferralCard>
      <Image uri={REFERRAL_IMAGE_URL.IDENTITY} width={72} height={72} />
      <VStack gap={4} alignItems="center">
        <Typo weight="semibold" textAlign="center" role="heading">
          본인인증 후 확인할 수 있어요
        </Typo>
        <Typo size="sm" fontColor="mutedForeground" textAlign="center">
          PASS 인증 1회 필요
        </Typo>
      </VStack>
      <Button label="본인인증 하기" size="default" onPress={gateAction(() => requestVerification())} />
    </ReferralCard>
  );
}

/**
 * The code and the link come from separate queries and fail differently. Without the code the
 * whole card gives way to a retry view; without the link only sharing is held up, and copying goes
 * on working.
 */
function InviteCodeCard() {
  const code = useGetReferralMyCode();
  const link = useGetReferralShareLink();
  const { colors } = useColors();
  const { share } = useNativeShare();
  const copy = useCopyClipboard();
  const toast = useToast();
  const { inviteCode } = code;
  const { shareUrl } = link;

  function pressShare() {
    // Logged before anything is checked, so the event counts presses and not completed shares.
    logReferral("click_referral_share_btn", { btn_type: "link_share" });
    if (inviteCode && shareUrl) void share(createInvitation({ inviteCode, shareUrl }));
    else {
      // The invitation needs both values. Only the link is fetched again here, because a failed
      // code has already replaced these buttons with its own retry.
      toast({ title: "잠시 후 다시 시도해주세요." });
      void link.refetch();
    }
  }
  function pressCopy() {
    logReferral("click_referral_share_btn", { btn_type: "code_copy" });
    // Without a code the press is logged, but nothing is copied and no message appears.
    if (inviteCode) void copy(inviteCode, "초대 코드가 복사되었습니다.");
  }

  // Stands below all the hooks, which have to run in the same order on every render.
  if (code.hasFailed)
    return <ListFailure title="초대 코드를 불러오지 못했어요" onRetry={() => void code.refetch()} />;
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

/**
 * Two blocks stand in for the cards during loading, hidden from screen readers. The heights double
 * as React keys, so they have to differ from each other.
 */
const MyCodeTabSkeleton = () => (
  <VStack gap={48} aria-hidden>
    {[196, 180].map((height) => (
      <VStack key={height} height={height} bgColor="accent" borderRadius={12} />
    ))}
  </VStack>
);

/**
 * The order of the checks matters. Signed-out users are sorted out first, whatever the status
 * query says. A failure comes before the undefined test, since a failed request may leave the
 * status undefined and the skeleton would then stay in place of the retry.
 */
function OwnInvitation() {
  const isSignedIn = useCurrentUserStore(({ currentUser }) => currentUser !== null);
  const { isPASSVerified, hasFailed, refetchStatus } = useGetUserVerification();
  if (!isSignedIn) return <IdentityVerificationCard />;
  if (hasFailed)
    return <ListFailure title="인증 정보를 불러오지 못했어요" onRetry={() => void refetchStatus()} />;
  // undefined means not known yet and has to be caught before the negated test below, which would
  // take it for false and briefly ask a verified user to verify.
  if (isPASSVerified === undefined) return <MyCodeTabSkeleton />;
  if (!isPASSVerified) return <IdentityVerificationCard />;
  return (
    <>
      <InviteCodeCard />
      <RewardStatusCard />
    </>
  );
}

export function MyCodeTab() {
  // Reports the height under the key myCode. It is measured on the outer view, so the paddings of
  // 24 above and 48 below are included; the surrounding page sizes the tab area from it.
  const reportHeight = useReportTabHeight("myCode");
  return (
    <View onLayout={reportHeight}>
      <VStack gap={48} ph={20} pt={24} pb={48}>
        <OwnInvitation />
        <UsageGuide />
      </VStack>
    </View>
  );
}
