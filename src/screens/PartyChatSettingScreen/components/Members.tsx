/*
 * Loads the members of a party and shows a profile row for each. A press sends the member record
 * to showMember, which opens MemberSheet with callbacks for editing and reporting. The sheet
 * closes itself before calling them, so navigation starts from the settings screen.
 */
import { View } from "react-native";
import { ListFailure } from "@/components/common/lists/ListFailure";
import { useCustomScreenTrueSheet } from "@/components/common/sheets/CustomScreenTrueSheet";
import type { PartyChatInfo, PartyChatMember } from "@/features/partyChat/records";
import { useGetPartyChatMembers } from "@/features/partyChat/settings/useGetPartyChatMembers";
import { useReportPartyChatNavigation } from "@/features/partyChat/useReportPartyChatNavigation";
import { useUserProfileStore } from "@/features/userProfile/myProfile";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { MemberSheet } from "./MemberSheet";
import { PartyChatProfile } from "./PartyChatProfile";
import type { useLogPartyChatSettingImpression } from "./useLogPartyChatSettingImpression";

type Props = {
  partyChat: PartyChatInfo;
  userPartyChatId: string;
  log: ReturnType<typeof useLogPartyChatSettingImpression>;
};

/** Who is in the party. */
export function Members({ partyChat: { _id: partyChatId, story }, userPartyChatId, log }: Props) {
  const navigation = useRootNavigation();
  const { show } = useCustomScreenTrueSheet();
  const { members, hasFailed, refetch } = useGetPartyChatMembers(partyChatId);
  // Compared with each member's userId to mark the user's own row; undefined while the store has
  // no profile.
  const myUserId = useUserProfileStore(({ userProfile }) => userProfile?.userId);
  // The party and story are fixed here, and the reported user's id is supplied later, when the
  // report item is pressed.
  const openReport = useReportPartyChatNavigation({
    characterId: story._id,
    partyChatId,
    partyChatReportKind: "partyChatUser",
    serviceDetail: "party_chat_room",
  });

  // The membership id for the edit form comes from the props and belongs to the current user,
  // whichever member was pressed.
  const showMember = (member: PartyChatMember) =>
    void show({
      Component: (
        <MemberSheet
          partyChatId={partyChatId}
          member={member}
          onPressEdit={() => navigation.navigate("PartyChatUserFormScreen", { partyChatId, userPartyChatId })}
          onShowReport={log.logComplaintButtonImpression}
          onPressReport={(userId) => {
            // Logging comes before the navigation, so the click is recorded while the settings
            // screen is still in front.
            log.logComplaintButtonClick(userId);
            openReport(userId);
          }}
        />
      ),
      trueSheetProps: { detents: ["auto"], accessibilityLabel: "프로필 정보" },
    });

  // Checked before the rows, so a failure hides the list. The hooks above still run on every
  // render.
  if (hasFailed) return <ListFailure title="참여자를 불러오지 못했어요" onRetry={() => void refetch()} />;
  return (
    <View style={{ gap: 8 }}>
      {members.map((member) => (
        <PartyChatProfile
          key={member._id}
          profile={member}
          isMyProfile={member.userId === myUserId}
          onPressProfile={showMember}
        />
      ))}
    </View>
  );
}
