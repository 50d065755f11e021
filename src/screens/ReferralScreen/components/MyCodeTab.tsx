/*
 * Lays out the tab with the user's own invite code, the rewards it has earned and the usage guide.
 * The code and rewards appear for signed-in, verified users; the others get the identity card, a
 * skeleton or a retry view in their place. The guide stays below in each case.
 */
import { View } from "react-native";
import { VStack } from "@/components/common/design/stacks/VStack";
import { ListFailure } from "@/components/common/lists/ListFailure";
import { useGetUserVerification } from "@/features/verification/verification";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import { useReportTabHeight } from "../useReportTabHeight";
import { IdentityVerificationCard } from "./IdentityVerificationCard";
import { InviteCodeCard } from "./InviteCodeCard";
import { MyCodeTabSkeleton } from "./MyCodeTabSkeleton";
import { RewardStatusCard } from "./RewardStatusCard";
import { UsageGuide } from "./UsageGuide";

function OwnInvitation() {
  const isSignedIn = useCurrentUserStore(({ currentUser }) => currentUser !== null);
  const { isPASSVerified, hasFailed, refetchStatus } = useGetUserVerification();
  // Comes before the query's result is looked at, so a signed-out user sees the identity card and
  // not an error or a skeleton.
  if (!isSignedIn) return <IdentityVerificationCard />;
  if (hasFailed)
    return <ListFailure title="인증 정보를 불러오지 못했어요" onRetry={() => void refetchStatus()} />;
  // undefined means not yet known, false means not verified. Testing for undefined first keeps the
  // identity card from flashing up for verified users.
  if (isPASSVerified === undefined) return <MyCodeTabSkeleton />;
  if (!isPASSVerified) return <IdentityVerificationCard />;
  return (
    <>
      <InviteCodeCard />
      <RewardStatusCard />
    </>
  );
}

/** With what friends are invited, and what it has brought. */
export function MyCodeTab() {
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
