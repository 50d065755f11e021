import UserRound from "lucide-react-native/icons/user-round";
import { StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { Image } from "@/components/common/images/Image";
import type { ProfileSearchItem } from "@/features/search/records";
import { ResultRow } from "./ResultRow";

type Props = { profile: ProfileSearchItem; onPressItem: (profile: ProfileSearchItem) => void };

const SIDE = 52;

const styles = StyleSheet.create({
  placeholder: {
    width: SIDE,
    height: SIDE,
    borderRadius: SIDE / 2,
    borderWidth: 1,
    alignItems: "center",
    justifyContent: "center",
  },
});

function NoPicture() {
  const { colors } = useColors();
  return (
    <View style={[styles.placeholder, { borderColor: colors.border }]}>
      <ThemedIcon width={24} color="lineGray2">
        <UserRound />
      </ThemedIcon>
    </View>
  );
}

export function UserProfileItem({ profile, onPressItem }: Props) {
  const { nickname = "", introduction, profileImage, followerCount = 0, contentCount = 0 } = profile;
  return (
    <ResultRow
      picture={
        profileImage?.w600 ? (
          <Image uri={profileImage.w600} width={SIDE} height={SIDE} borderRadius={SIDE / 2} />
        ) : (
          <NoPicture />
        )
      }
      title={nickname}
      description={introduction}
      figures={`팔로워 ${followerCount}명 • 작품 ${contentCount}개`}
      onPress={() => onPressItem(profile)}
    />
  );
}
