/*
 * Builds one entry of the author's list of published works: a WorkRow with cover, badges and
 * title, then either the work's counts or its state in the originals programme, and below it up to
 * two moderation alerts. The entry keeps no state of its own; which alerts and figures appear
 * follows from the work and the props. Presses go up to the list through callbacks, mostly with
 * the whole work, so the list decides what to open. The alerts sit outside the WorkRow, so
 * pressing them doesn't count as pressing the card.
 */
import Ban from "lucide-react-native/icons/ban";
import ChevronRight from "lucide-react-native/icons/chevron-right";
import Heart from "lucide-react-native/icons/heart";
import MessageCircle from "lucide-react-native/icons/message-circle";
import MessageSquareText from "lucide-react-native/icons/message-square-text";
import { StyleSheet, View } from "react-native";
import { Badge } from "@/components/common/design/Badge";
import { useColors } from "@/components/common/design/hooks/useColors";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import { LogoIcon } from "@/components/common/icons/appIcons";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { PortraitThumbnail } from "@/components/common/images/PortraitThumbnail";
import { hitSlop, layout } from "@/components/common/layouts/layout";
import { Metric } from "@/components/content/Metric";
import { TavioOriginalBadge } from "@/components/story/cards/TavioOriginalBadge";
import { visibilityMap } from "@/features/content/records";
import { getTavioOriginalStatsStyle, type TavioOriginalStatus } from "@/features/myContent/originals";
import type { MyContentItem } from "@/features/myContent/records";
import { isSanctioned } from "@/features/myContent/sanctions";
import { CONTENT_CATEGORY, getContentCategoryLabel } from "@/lib/contentCategory";
import { MyCharacterAdultTransitionAlert, MyContentBlockedAlert } from "./MyContentAlerts";
import { WorkRow } from "./WorkRow";

/**
 * Shared by the frame, the thumbnail inside it and the originals badge, so a change of size or
 * corner radius reaches all three together.
 */
const FRAME = { width: 73, height: 108, borderRadius: 8 };

/**
 * The frame clips its content, which keeps the dark layer of a blocked work inside the rounded
 * corners.
 */
const myContentCoverStyles = StyleSheet.create({
  frame: { ...FRAME, borderWidth: 1, overflow: "hidden" },
  blocked: {
    ...layout.absoluteFill,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "rgba(0, 0, 0, 0.4)",
  },
});

function MyContentCover({ content }: { content: MyContentItem }) {
  const { colors } = useColors();
  // The dark layer with the ban icon depends on status being "blocked", while the alert under the
  // row depends on isSanctioned. These are separate tests, so check both when a moderation state
  // is added.
  const { _id, profileImage, portraitImage, original, status } = content;
  return (
    <View style={[myContentCoverStyles.frame, { borderColor: colors.border }]}>
      <PortraitThumbnail
        {...FRAME}
        profileImage={profileImage}
        portraitImage={portraitImage}
        recyclingKey={`my-content-${_id}`}
      />
      {original?.isOriginal && (
        <TavioOriginalBadge imageWidth={FRAME.width} positionOffset={1} borderRadius={FRAME.borderRadius} />
      )}
      {status === "blocked" && (
        <View style={myContentCoverStyles.blocked}>
          <ThemedIcon width={40} color="lineGray3">
            <Ban />
          </ThemedIcon>
        </View>
      )}
    </View>
  );
}

type OriginalStatsEvent = { content: MyContentItem; status: TavioOriginalStatus };
type OriginalStatsProps = OriginalStatsEvent & {
  /**
   * Gets the status along with the work, so the receiver can choose what to show without working
   * the status out again.
   */
  onPressTavioOriginalStats: (press: OriginalStatsEvent) => void;
};

/**
 * Also the minimum height of the row, so it stays 16 high when neither icon is drawn. The icons of
 * the counts it replaces have the same size.
 */
const ICON_SIZE = 16;

/** The work's state in the originals programme. Replaces its counts. */
function MyContentListItemTavioOriginalStats({
  content,
  status,
  onPressTavioOriginalStats,
}: OriginalStatsProps) {
  // A status may have no style, in which case the icon, label and arrow are all left out.
  // rightIconColor has two roles: it colours the arrow, and its absence hides it.
  const style = getTavioOriginalStatsStyle(status);
  return (
    <HStack.Pressable
      accessibilityRole="button"
      alignItems="center"
      alignSelf="flex-start"
      gap={2}
      minHeight={ICON_SIZE}
      hitSlop={hitSlop.small}
      onPress={() => onPressTavioOriginalStats({ content, status })}
    >
      {style?.hasTavioIcon && (
        <ThemedIcon width={ICON_SIZE} color={style.tavioIconColor}>
          <LogoIcon />
        </ThemedIcon>
      )}
      {style && (
        <Typo size="xs" weight="medium" leading="none" fontColor={style.labelColor}>
          {style.label}
        </Typo>
      )}
      {style?.rightIconColor && (
        <ThemedIcon width={ICON_SIZE} color={style.rightIconColor}>
          <ChevronRight />
        </ThemedIcon>
      )}
    </HStack.Pressable>
  );
}

/**
 * Partial, because a work may come without some of its counts.
 */
type MyContentListItemStatsProps = Partial<
  Pick<MyContentItem, "totalMessageCount" | "likeCount" | "commentCount">
>;

const metricProps = { iconSize: 16, gap: 2 };

/**
 * The defaults turn a missing count into 0, so a new work shows three zeros rather than gaps. They
 * apply to undefined only, not to null.
 */
const MyContentListItemStats = ({
  totalMessageCount = 0,
  likeCount = 0,
  commentCount = 0,
}: MyContentListItemStatsProps) => (
  <HStack gap={8} alignItems="center">
    <Metric {...metricProps} label="대화" count={totalMessageCount}>
      <MessageCircle />
    </Metric>
    <Metric {...metricProps} label="좋아요" count={likeCount}>
      <Heart />
    </Metric>
    <Metric {...metricProps} label="댓글" count={commentCount}>
      <MessageSquareText />
    </Metric>
  </HStack>
);

type MyContentListItemProps = {
  content: MyContentItem;
  /**
   * The work's position in the list. It isn't used for drawing, only handed back with a press on
   * the menu button.
   */
  index: number;
  /**
   * Needed even when the originals row is hidden, since the menu button reports it as well.
   */
  tavioOriginalStatus: TavioOriginalStatus;
  /** Replaces the counts. */
  shouldShowTavioOriginalStats: boolean;
  /** The author has closed the alert about sensitive content. */
  adultAlertBlocked: boolean;
  onPressCard: (content: MyContentItem) => void;
  onPressMoreButton: (press: { content: MyContentItem; index: number; status: TavioOriginalStatus }) => void;
  onPressTavioOriginalStats: (press: OriginalStatsEvent) => void;
  onPressBlockedInfo: (content: MyContentItem) => void;
  /**
   * Called with the work's sourceId, not its _id. The value for adultAlertBlocked has to be looked
   * up by the same id, or a closed alert would come back.
   */
  onPressCloseAdultAlert: (characterId: string) => void;
  onPressOperationPolicy: () => void;
};

/**
 * WorkRow ends with 12 of padding, and the margin of -4 takes some of it back: the alerts start 12
 * - 4 = 8 below the row's content and leave 16 beneath them.
 */
const myContentListItemStyles = StyleSheet.create({
  // Less space above than below, since the alerts belong to the work above.
  alerts: { gap: 8, marginTop: -4, paddingBottom: 16 },
  badges: { gap: 8 },
});

/** A published work in its author's list, with the moderators' alerts. */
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
}: MyContentListItemProps) {
  // The type can be missing, and its badge is then left out. The visibility badge is drawn in any
  // case.
  const { name, type, visibility, sourceId, isConvertedToAdult } = content;
  // All three conditions must hold. A converted story shows the alert until its author closes it;
  // a converted character doesn't show it at all.
  const hasAdultAlert = type === CONTENT_CATEGORY.STORY && isConvertedToAdult && !adultAlertBlocked;
  // Independent of the alert above, so a work can show both, the one about sensitive content
  // first. Unlike that one, this alert can't be closed: it stays for as long as isSanctioned
  // holds.
  const isBlocked = isSanctioned(content);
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
        <HStack style={myContentListItemStyles.badges}>
          <Badge type="secondary" size="medium" label={visibilityMap[visibility]} />
          {type && <Badge type="secondary" size="medium" label={getContentCategoryLabel(type)} />}
        </HStack>
        <Typo size="sm" weight="medium" leading="paragraph" numberOfLines={1}>
          {name}
        </Typo>
        {!shouldShowTavioOriginalStats && <MyContentListItemStats {...content} />}
      </WorkRow>
      {(hasAdultAlert || isBlocked) && (
        <View style={myContentListItemStyles.alerts}>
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
