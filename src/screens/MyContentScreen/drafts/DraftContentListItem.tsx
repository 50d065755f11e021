/*
 * Draws one draft as a row with its cover, the time of its last change and its name. The name from
 * getDraftName serves both as the row's label and as its visible title, so an unnamed draft gets
 * the same placeholder in both places. Presses are passed up to the caller.
 */
import dayjs from "dayjs";
import { StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Typo } from "@/components/common/design/Typo";
import { PortraitThumbnail } from "@/components/common/images/PortraitThumbnail";
import { WorkRow } from "@/components/myContent/WorkRow";
import { type DraftListEntry, getDraftName } from "./getDraftName";

type Props = DraftListEntry & { onPressCard: () => void; onPressMoreButton: () => void };

/**
 * Shared by the frame and the thumbnail inside it, so the two keep the same size and corners.
 */
const COVER = { width: 74, height: 108, borderRadius: 8 };

const styles = StyleSheet.create({ cover: { ...COVER, borderWidth: 1, overflow: "hidden" } });

/**
 * Type and content are destructured together from the union, which lets the check on type narrow
 * content; only a story's portrait image is read.
 */
export function DraftContentListItem({ content, type, onPressCard, onPressMoreButton }: Props) {
  const { colors } = useColors();
  const name = getDraftName(content, type);
  return (
    <WorkRow
      label={name}
      onPress={onPressCard}
      onPressMore={onPressMoreButton}
      cover={
        <View style={[styles.cover, { borderColor: colors.border }]}>
          <PortraitThumbnail
            {...COVER}
            profileImage={content.profileImage}
            portraitImage={type === "story" ? content.portraitImage : undefined}
            recyclingKey={`draft-content-list-item-${content._id}`}
          />
        </View>
      }
    >
      <Typo size="xs" fontColor="lineGray2">
        {dayjs(content.updatedAt).format("YYYY년 M월 D일 HH:mm")}
      </Typo>
      <Typo size="sm" weight="medium" leading="paragraph" numberOfLines={2}>
        {name}
      </Typo>
    </WorkRow>
  );
}
