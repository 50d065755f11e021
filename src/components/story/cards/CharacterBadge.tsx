/*
 * Places up to two badges side by side at the bottom right of a cover, one for adult works and one
 * for works with images.
 */
import { View } from "react-native";
import { AdultIcon, PictureIcon } from "@/components/common/icons/appIcons";
import { BadgeItem, type BadgeItemProps } from "./BadgeItem";

type Props = Pick<BadgeItemProps, "size"> & { isAdult?: boolean; hasImage?: boolean; showRanking?: boolean };

/** What a cover says of its work's content. */
export function CharacterBadge({ isAdult, hasImage, showRanking, size = "medium" }: Props) {
  // Without either flag there is nothing to show, so no empty positioned view is left on the
  // cover.
  if (!isAdult && !hasImage) return null;
  // With `showRanking`, the badges sit 18 above the bottom edge instead of 8.
  return (
    <View
      style={{
        position: "absolute",
        right: size === "small" ? 6 : 8,
        bottom: showRanking ? 18 : 8,
        flexDirection: "row",
        gap: 4,
      }}
    >
      {isAdult && <BadgeItem Icon={AdultIcon} size={size} accessibilityLabel="성인 작품" />}
      {hasImage && <BadgeItem Icon={PictureIcon} size={size} accessibilityLabel="상황 이미지 있음" />}
    </View>
  );
}
