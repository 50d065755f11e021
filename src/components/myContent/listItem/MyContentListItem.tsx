/*
 * Builds one row of the author's list from `WorkRow`, with the cover, badges, name and either the
 * counts or the originals status, and places moderation notices underneath. It keeps no state:
 * what is drawn follows from the props, and presses go back to the parent with the data its
 * handlers take. The notices stand outside `WorkRow`, so their presses are separate from the press
 * that opens the card.
 */
import { StyleSheet, View } from "react-native";
import { Badge } from "@/components/common/design/Badge";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import { MyCharacterAdultTransitionAlert } from "@/components/myContent/sanctions/MyCharacterAdultTransitionAlert";
import { MyContentBlockedAlert } from "@/components/myContent/sanctions/MyContentBlockedAlert";
import { visibilityMap } from "@/features/content/records";
import type { TavioOriginalStatus } from "@/features/myContent/originals";
import type { MyContentItem } from "@/features/myContent/records";
import { isSanctioned } from "@/features/myContent/sanctions";
import { CONTENT_CATEGORY, getContentCategoryLabel } from "@/lib/contentCategory";
import { MyContentCover } from "./MyContentCover";
import { MyContentListItemStats } from "./MyContentListItemStats";
import {
  MyContentListItemTavioOriginalStats,
  type OriginalStatsPress,
} from "./MyContentListItemTavioOriginalStats";
import { WorkRow } from "./WorkRow";

type Props = {
  content: MyContentItem;
  /**
   * Used just for the more-button press, where it tells the parent which row was meant.
   */
  index: number;
  /**
   * Comes from the parent and isn't worked out from `content` here, so the two have to describe
   * the same work.
   */
  tavioOriginalStatus: TavioOriginalStatus;
  /** Shown in place of the counts. */
  shouldShowTavioOriginalStats: boolean;
  /** The author has closed this story's notice. */
  adultAlertBlocked: boolean;
  onPressCard: (content: MyContentItem) => void;
  onPressMoreButton: (press: { content: MyContentItem; index: number; status: TavioOriginalStatus }) => void;
  onPressTavioOriginalStats: (press: OriginalStatsPress) => void;
  onPressBlockedInfo: (content: MyContentItem) => void;
  /**
   * Receives the work's `sourceId`, not its `_id`, so a record of closed notices has to be keyed
   * the same way to match.
   */
  onPressCloseAdultAlert: (characterId: string) => void;
  /**
   * Serves both notices. The adult notice passes a character id as well, which a handler without
   * parameters ignores.
   */
  onPressOperationPolicy: () => void;
};

const styles = StyleSheet.create({
  // Notices stand closer to their own work than to the next.
  noted: { gap: 8, marginTop: -4, paddingBottom: 16 },
  badges: { gap: 8 },
});

/** A registered work in its author's list, with what moderators have to say about it. */
export function MyContentListItem({
  content,
  index,
  tavioOriginalStatus: status,
  shouldShowTavioOriginalStats,
  adultAlertBlocked,
  onPressCard,
  onPressMoreButton,
  onPressTavioOriginalStats,
  onPressBlockedInfo,
  onPressCloseAdultAlert,
  onPressOperationPolicy,
}: Props) {
  // `type` may be missing; the category badge is then left out, while the visibility badge stays.
  const { name, type, visibility, sourceId, isConvertedToAdult } = content;
  // All three conditions must hold. For example, a converted story whose notice has been closed
  // gives true, true and false, so the notice is gone, while a converted work of another category
  // doesn't get one at all.
  const hasAdultAlert = type === CONTENT_CATEGORY.STORY && isConvertedToAdult && !adultAlertBlocked;
  // Decided by `isSanctioned`, whereas the cover compares `status` with "blocked" on its own. A
  // change to one of these rules doesn't carry over to the other.
  const isBlocked = isSanctioned(content);
  // The wrapper around the notices has its own condition because its style brings a bottom padding
  // of 16 and a negative margin, which would shift the layout of a row without notices. When both
  // notices apply, the adult one comes first, with a gap of 8 between them.
  return (
    <View>
      <WorkRow
        label={name}
        cover={<MyContentCover content={content} />}
        onPress={() => onPressCard(content)}
        onPressMore={() => onPressMoreButton({ content, index, status })}
        action={
          shouldShowTavioOriginalStats && (
            <MyContentListItemTavioOriginalStats
              content={content}
              status={status}
              onPressTavioOriginalStats={onPressTavioOriginalStats}
            />
          )
        }
      >
        <HStack style={styles.badges}>
          <Badge type="secondary" size="medium" label={visibilityMap[visibility]} />
          {type && <Badge type="secondary" size="medium" label={getContentCategoryLabel(type)} />}
        </HStack>
        <Typo size="sm" weight="medium" leading="paragraph" numberOfLines={1}>
          {name}
        </Typo>
        {!shouldShowTavioOriginalStats && <MyContentListItemStats {...content} />}
      </WorkRow>
      {(hasAdultAlert || isBlocked) && (
        <View style={styles.noted}>
          {hasAdultAlert && (
            <MyCharacterAdultTransitionAlert
              characterId={sourceId}
              onPressAlert={onPressOperationPolicy}
              onClose={onPressCloseAdultAlert}
            />
          )}
          {isBlocked && (
            <MyContentBlockedAlert
              content={content}
              blockedInfo={content.moderationInfo}
              onPressBlockedInfo={() => onPressBlockedInfo(content)}
              onPressOperationPolicy={onPressOperationPolicy}
            />
          )}
        </View>
      )}
    </View>
  );
}
