import Hash from "lucide-react-native/icons/hash";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { Portrait } from "@/components/common/images/Portrait";
import type { ProfileSearchItem, TagSearchItem } from "@/features/search/records";

type ResultRowProps = {
  image: ReactNode;
  title: string;
  description?: string | null;
  counts: string;
  onPress: () => void;
};

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 12, paddingVertical: 12 },
  texts: { flex: 1, gap: 6 },
});

/** Row of a found profile or tag. */
const ResultRow = ({ image, title, description, counts, onPress }: ResultRowProps) => (
  <Pressable role="link" pressedEffect style={styles.row} onPress={onPress}>
    {image}
    <View style={styles.texts}>
      <Typo weight="semibold" leading="none" numberOfLines={1}>
        {title}
      </Typo>
      {description ? (
        <Typo size="sm" leading="none" fontColor="lineGray1" numberOfLines={1}>
          {description}
        </Typo>
      ) : null}
      <Typo size="sm" leading="none" fontColor="lineGray1" numberOfLines={1}>
        {counts}
      </Typo>
    </View>
  </Pressable>
);

type TagItemProps = { item: TagSearchItem; onPressItem: (item: TagSearchItem) => void };

const tagItemStyles = StyleSheet.create({
  badge: {
    width: 40,
    height: 40,
    borderRadius: 20,
    borderWidth: 1,
    alignItems: "center",
    justifyContent: "center",
  },
});

export function TagItem({ item, onPressItem }: TagItemProps) {
  const { colors } = useColors();
  return (
    <ResultRow
      image={
        <View style={[tagItemStyles.badge, { borderColor: colors.border, backgroundColor: colors.accent }]}>
          <ThemedIcon width={24} color="lineGray1">
            <Hash />
          </ThemedIcon>
        </View>
      }
      title={item.tag}
      counts={`작품 ${item.count}개`}
      onPress={() => onPressItem(item)}
    />
  );
}

type UserProfileItemProps = { profile: ProfileSearchItem; onPressItem: (profile: ProfileSearchItem) => void };

const PORTRAIT_SIZE = 52;

export function UserProfileItem({ profile, onPressItem }: UserProfileItemProps) {
  const { nickname = "", introduction, profileImage, followerCount = 0, contentCount = 0 } = profile;
  return (
    <ResultRow
      image={<Portrait uri={profileImage?.w600} side={PORTRAIT_SIZE} />}
      title={nickname}
      description={introduction}
      counts={`팔로워 ${followerCount}명 • 작품 ${contentCount}개`}
      onPress={() => onPressItem(profile)}
    />
  );
}
