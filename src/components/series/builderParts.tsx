/*
 * Holds the shared pieces of the series editor: a confirm bar, a story's cover with its texts, and
 * a logger for button presses. They keep no state and do not use one another; the screens pass in
 * labels, flags, sizes and callbacks. The logger is bound to a series first and then called with a
 * button and the place where it was pressed.
 */
import { StyleSheet, View } from "react-native";
import { Badge } from "@/components/common/design/Badge";
import { Button } from "@/components/common/design/Button";
import { useColors } from "@/components/common/design/hooks/useColors";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import { PortraitThumbnail } from "@/components/common/images/PortraitThumbnail";
import type { StorySeries } from "@/features/series/records";
import type { ImageSet } from "@/lib/ImageSet";
import { Analytics } from "@/services/analytics/Analytics";

type ConfirmBarProps = {
  label: string;
  /**
   * Concerns the confirm button alone; cancelling stays possible when there is nothing to confirm.
   */
  isActive: boolean;
  /**
   * Shows the confirm button as loading and does not touch the cancel button.
   */
  isBusy?: boolean;
  onPressCancel: () => void;
  onPressConfirm: () => void;
};

/** Bottom bar of the series editor and its picker screens. */
export const ConfirmBar = ({ label, isActive, isBusy, onPressCancel, onPressConfirm }: ConfirmBarProps) => (
  <HStack gap={8} ph={20} pv={12} bgColor="background">
    <Button flex={1} variant="secondary" label="취소" onPress={onPressCancel} />
    <Button flex={1} label={label} disabled={!isActive} loading={isBusy} onPress={onPressConfirm} />
  </HStack>
);

type StorySummaryProps = {
  /**
   * A structural subset of a story; images may be null, which is turned into undefined for the
   * thumbnail.
   */
  story: {
    name: string;
    simpleDescription?: string;
    portraitImage?: ImageSet | null;
    profileImage?: ImageSet | null;
  };
  /**
   * One object sizes both the frame and the picture in it, so the two cannot drift apart.
   */
  cover: { width: number; height: number; borderRadius: number };
  /**
   * The labels double as React keys, so they must be unique within one story.
   */
  badges?: string[];
  /**
   * Joined into a single line, so a long list is cut at its end instead of wrapping.
   */
  tags?: string[];
};

/**
 * The texts' flex needs a parent that is a row, which StorySummary leaves to its caller.
 */
const styles = StyleSheet.create({
  cover: { borderWidth: 1, overflow: "hidden" },
  texts: { flex: 1, gap: 2 },
  badges: { flexDirection: "row", gap: 4, marginBottom: 2 },
});

/** Cover and texts of a story in the series editor. */
export function StorySummary({ story, cover, badges = [], tags = [] }: StorySummaryProps) {
  const { colors } = useColors();
  const { name, simpleDescription, portraitImage, profileImage } = story;
  return (
    <>
      <View style={[styles.cover, cover, { borderColor: colors.border }]}>
        <PortraitThumbnail
          {...cover}
          portraitImage={portraitImage ?? undefined}
          profileImage={profileImage ?? undefined}
          useGif
        />
      </View>
      <View style={styles.texts}>
        {badges.length > 0 && (
          <View style={styles.badges}>
            {badges.map((label) => (
              <Badge key={label} type="secondary" size="medium" label={label} />
            ))}
          </View>
        )}
        <Typo size="sm" weight="medium" numberOfLines={1}>
          {name}
        </Typo>
        {simpleDescription ? (
          <Typo size="xs" fontColor="lineGray1" numberOfLines={1}>
            {simpleDescription}
          </Typo>
        ) : null}
        {tags.length > 0 && (
          <Typo size="xs" fontColor="lineGray2" numberOfLines={1}>
            {tags.map((tag) => `#${tag}`).join(" ")}
          </Typo>
        )}
      </View>
    </>
  );
}

/**
 * The presence of page_type alone tells the two shapes apart, so a modal's source must not carry
 * that key, or its press is logged as a page event.
 */
type EventSource = { page_type: string } | { modal_type: string; option?: string };

/** Logs button presses of the series editor. */
export function useSeriesBuilderLog(series?: StorySeries) {
  // The source is spread first, so the fixed properties win over equal keys in it. A press of
  // "save" with page_type "edit" sends the page event with page_type "edit" and btn_type "save";
  // series_id and series_name are added only if a series was given.
  return (button: string, source: EventSource) =>
    Analytics.logEvent(
      "page_type" in source ? "click_series_character_page_btn" : "click_series_character_modal_btn",
      {
        ...source,
        btn_type: button,
        feature_name: "character",
        service_detail: "series_builder",
        ...(series && { series_id: series._id, series_name: series.name }),
      },
    );
}
