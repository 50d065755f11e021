/*
 * Draws one recent character chat as a round picture with a one-line name below, and makes the
 * whole item a link. A missing profile image, or one without a w600 size, falls back to the
 * default picture.
 */
import { StyleSheet } from "react-native";
import { Pressable } from "@/components/common/design/Pressable";
import { Typo } from "@/components/common/design/Typo";
import { Image } from "@/components/common/images/Image";
import type { RecentCharacterChat } from "@/features/home/records";
import { DEFAULT_CHARACTER_IMAGE_URL } from "@/services/links/images";

type Props = { chat: RecentCharacterChat; onPress: () => void };

/**
 * Half of this is the corner radius: 76 gives 38, which turns the square into a circle.
 */
const SIDE = 76;

const styles = StyleSheet.create({ item: { width: SIDE, gap: 8 } });

/** A character whom the reader lately talked to. */
export const RecentChatCircleItem = ({ chat: { character }, onPress }: Props) => (
  <Pressable role="link" pressedEffect style={styles.item} onPress={onPress}>
    <Image
      uri={character.profileImage?.w600 ?? DEFAULT_CHARACTER_IMAGE_URL}
      width={SIDE}
      height={SIDE}
      borderRadius={SIDE / 2}
    />
    <Typo size="xs" weight="medium" textAlign="center" numberOfLines={1}>
      {character.name}
    </Typo>
  </Pressable>
);
