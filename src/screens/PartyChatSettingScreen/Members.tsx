/*
 * Lists the members of a party chat and opens a profile sheet for the one that is pressed. Members
 * loads the list by party id and hands every row the same handler; a row passes its whole member
 * record back, and the handler puts that record into a MemberSheet. Navigation, reporting and
 * logging reach the sheet as callbacks built here. A failed load replaces the list with a retry
 * view.
 */
import { StyleSheet, View } from "react-native";
import { Badge } from "@/components/common/design/Badge";
import { Pressable } from "@/components/common/design/Pressable";
import { Typo } from "@/components/common/design/Typo";
import { Image } from "@/components/common/images/Image";
import { ListFailure } from "@/components/common/lists/ListFailure";
import { useCustomScreenTrueSheet } from "@/components/common/sheets/CustomScreenTrueSheet";
import { ManagerMark } from "@/components/partyChat/PartyInfo";
import { getMemberPicture } from "@/features/partyChat/profiles";
import { useGetPartyChatMembers } from "@/features/partyChat/queries";
import type { PartyChatInfo, PartyChatMember } from "@/features/partyChat/records";
import { useReportPartyChatNavigation } from "@/features/partyChat/useReportPartyChatNavigation";
import { useUserProfileStore } from "@/features/userProfile/myProfile";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { MemberSheet } from "./MemberSheet";
import type { useLogPartyChatSettingImpression } from "./partyChatSettingEvents";

type PartyChatProfileProps = {
  profile: PartyChatMember;
  isMyProfile: boolean;
  onPressProfile: (member: PartyChatMember) => void;
};

/**
 * A row of 36 leaves 4 points around the 32 point picture. The shrinking name gives way when space
 * runs out, so a long nickname is cut to its one line instead of running past the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 8, height: 36, paddingHorizontal: 20 },
  name: { flexShrink: 1 },
});

function PartyChatProfile({ profile: member, isMyProfile, onPressProfile }: PartyChatProfileProps) {
  // The member record holds a nested profile with nickname and picture, while the role sits on the
  // record itself; the prop is renamed to keep the two apart.
  const { profile, role } = member;
  const isManager = role === "manager";
  // False entries are dropped before joining. The host's own row gives "방장, 나", and a row with
  // neither mark gives an empty string, so the label falls back to the bare nickname.
  const roles = [isManager && "방장", isMyProfile && "나"].filter(Boolean).join(", ");
  return (
    <Pressable
      role="button"
      accessibilityLabel={roles ? `${profile.nickname}, ${roles}` : profile.nickname}
      pressedEffect
      onPress={() => onPressProfile(member)}
      style={styles.row}
    >
      <View>
        <Image
          uri={getMemberPicture(profile.profileImageUrl)}
          width={32}
          height={32}
          borderRadius={16}
          borderWidth={1}
        />
        {isManager && <ManagerMark size={14} />}
      </View>
      {isMyProfile && <Badge type="secondary" size="small" label="나" />}
      <Typo weight="medium" numberOfLines={1} style={styles.name}>
        {profile.nickname}
      </Typo>
    </Pressable>
  );
}

type MembersProps = {
  partyChat: PartyChatInfo;
  userPartyChatId: string;
  log: ReturnType<typeof useLogPartyChatSettingImpression>;
};

export function Members({ partyChat: { _id: partyChatId, story }, userPartyChatId, log }: MembersProps) {
  const navigation = useRootNavigation();
  const { show } = useCustomScreenTrueSheet();
  const { members, hasFailed, refetch } = useGetPartyChatMembers(partyChatId);
  // Undefined while no user profile is in the store; a member with a user id is then not marked as
  // the user's own.
  const myUserId = useUserProfileStore(({ userProfile }) => userProfile?.userId);
  const openReport = useReportPartyChatNavigation({
    characterId: story._id,
    partyChatId,
    partyChatReportKind: "partyChatUser",
    serviceDetail: "party_chat_room",
  });

  // Editing opens the form with the userPartyChatId from the props, the user's own membership, not
  // the id of the pressed member. The discarded promise lets the handler return nothing to the
  // row.
  const showMember = (member: PartyChatMember) =>
    void show({
      Component: (
        <MemberSheet
          partyChatId={partyChatId}
          member={member}
          onPressEdit={() => navigation.navigate("PartyChatUserFormScreen", { partyChatId, userPartyChatId })}
          onShowReport={log.logComplaintButtonImpression}
          onPressReport={(userId) => {
            // The click is logged first: it reads the impression id stored when the report button
            // was shown, then resets that tracker.
            log.logComplaintButtonClick(userId);
            openReport(userId);
          }}
        />
      ),
      trueSheetProps: { detents: ["auto"], accessibilityLabel: "프로필 정보" },
    });

  // This return must stay below the hooks, which have to run in the same order on every render. An
  // empty list without a failure renders an empty container.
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
