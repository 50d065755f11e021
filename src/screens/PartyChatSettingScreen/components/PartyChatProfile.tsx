/*
 * Draws one pressable member row with picture, nickname and marks for the host and the user. It
 * holds no state; a press returns the full record to the parent, which decides what to open.
 */
import { StyleSheet, View } from "react-native";
import { Badge } from "@/components/common/design/Badge";
import { Pressable } from "@/components/common/design/Pressable";
import { Typo } from "@/components/common/design/Typo";
import { Image } from "@/components/common/images/Image";
import { ManagerMark } from "@/components/partyChat/PartyInfo";
import { getMemberPicture } from "@/features/partyChat/pictures";
import type { PartyChatMember } from "@/features/partyChat/records";

type Props = {
  profile: PartyChatMember;
  isMyProfile: boolean;
  onPressProfile: (member: PartyChatMember) => void;
};

/**
 * The name may shrink, so a long nickname is cut to one line and the picture and badge keep their
 * size.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 8, height: 36, paddingHorizontal: 20 },
  name: { flexShrink: 1 },
});

/** One member of the party. */
export function PartyChatProfile({ profile: member, isMyProfile, onPressProfile }: Props) {
  // The role belongs to the membership record, the nickname and picture to the profile nested in
  // it.
  const { profile, role } = member;
  const isManager = role === "manager";
  // Builds the spoken counterpart of the visual marks. A host looking at their own row hears the
  // nickname followed by "방장, 나"; without marks the string is empty and the nickname stands alone,
  // with no trailing comma.
  const marks = [isManager && "방장", isMyProfile && "나"].filter(Boolean).join(", ");
  return (
    <Pressable
      role="button"
      accessibilityLabel={marks ? `${profile.nickname}, ${marks}` : profile.nickname}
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
