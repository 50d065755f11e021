/*
 * Shows the first notice of the list as a bar, unless its id is among the dismissed ones in the
 * store. While the bar is shown on a focused screen, impression tracking runs and keeps its ids in
 * a ref. The open and close events read the first of those ids, which ties them to the impression.
 */
import Megaphone from "lucide-react-native/icons/megaphone";
import X from "lucide-react-native/icons/x";
import { useEffect, useEffectEvent } from "react";
import { Pressable } from "@/components/common/design/Pressable";
import { Typo } from "@/components/common/design/Typo";
import { View } from "@/components/common/design/View";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { PADDING_HORIZONTAL } from "@/components/common/layouts/measures";
import { useDismissedNoticeStore } from "@/features/home/notices";
import type { HeadLineNotice } from "@/features/home/records";
import { Analytics } from "@/services/analytics/Analytics";
import { useViewImpressionTracking } from "@/services/analytics/impressions";
import { openExternal } from "@/services/links/openExternal";
import { useIsScreenFocused } from "@/services/navigation/useIsScreenFocused";

/** News bar that the user can dismiss for good. */
export function HeadLineAnnouncement({
  items,
  filterName,
}: {
  items?: HeadLineNotice[];
  filterName: string;
}) {
  const notice = items?.[0];
  const isDismissed = useDismissedNoticeStore(({ dismissedNoticeIds }) =>
    dismissedNoticeIds.includes(notice?._id ?? ""),
  );
  const isFocused = useIsScreenFocused();
  const { impIdsRef, startTracking, reset } = useViewImpressionTracking();
  // Without a notice both values are undefined, and an undefined title is what keeps the bar
  // hidden below.
  const { _id: noticeId, title } = notice ?? {};
  const isShown = title !== undefined && !isDismissed;

  // Reads the id from the ref when called, not when rendered, so it gets the one that belongs to
  // the current tracking.
  const log = (name: string) =>
    Analytics.logEvent(name, {
      feature_name: "character",
      filter_name: filterName,
      imp_id: impIdsRef.current[0],
      is_for_funnel: "N",
      service_detail: "home",
      title,
      type: "infobar",
    });
  // As an effect event it sees the latest title and filter when tracking calls it back.
  const logImpression = useEffectEvent(() => log("imp_headline_announcement_bar"));
  // biome-ignore lint/correctness/useExhaustiveDependencies: log an impression for each notice
  useEffect(() => {
    // Losing focus, dismissing the bar or switching to another notice runs the cleanup, which
    // resets the tracking. Coming back starts it anew.
    if (!isFocused || !isShown) return;
    startTracking(() => logImpression());
    return reset;
  }, [isFocused, isShown, noticeId, title, filterName, startTracking, reset]);

  // Stays below all the hooks, which React needs to run in the same order on every render.
  if (!isShown) return null;

  // A notice without an app link still shows, but a press on it neither logs nor opens anything.
  function open() {
    if (!notice?.url?.app) return;
    log("click_headline_announcement_bar");
    void openExternal(notice.url.app);
  }
  function dismiss() {
    if (!notice?._id) return;
    log("click_headline_announcement_bar_close_btn");
    // The store is read directly here because a handler needs no subscription. The selector above
    // hides the bar once the store lists this id.
    useDismissedNoticeStore.getState().dismissNotice(notice._id);
  }

  return (
    <View
      row
      items="center"
      gap={8}
      height={48}
      ph={12}
      mt={16}
      mh={PADDING_HORIZONTAL}
      rounded={8}
      bg="accent"
    >
      <Pressable role="link" onPress={open} row items="center" gap={8} flex={1}>
        <ThemedIcon width={24} color="brandStroke">
          <Megaphone />
        </ThemedIcon>
        <Typo size="sm" weight="semibold" numberOfLines={1} style={{ flex: 1 }}>
          {title}
        </Typo>
      </Pressable>
      <ThemedIcon.Pressable
        role="button"
        accessibilityLabel="공지 닫기"
        hitSlop={8}
        onPress={dismiss}
        width={24}
        color="lineGray2"
      >
        <X />
      </ThemedIcon.Pressable>
    </View>
  );
}
