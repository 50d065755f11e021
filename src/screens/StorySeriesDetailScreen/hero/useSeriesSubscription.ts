/*
 * Returns the press handler of the subscribe button, wrapped in `gateAction`. The current
 * `isSubscribed` picks the path: subscribing sends the mutation right away, unsubscribing opens a
 * dialog whose confirm button sends it. Both paths show their toast after the mutation has
 * succeeded.
 */
import { Dialog } from "@/components/common/popups/Dialog";
import { useToast } from "@/components/common/popups/useToast";
import { useMutateStorySeriesSubscribe } from "@/features/series/mutations";
import type { StorySeries } from "@/features/series/records";
import { useGateAction } from "@/features/session/useGateAction";
import { Analytics, type EventProperties } from "@/services/analytics/Analytics";

type Options = { series: StorySeries; commonEventProps: EventProperties };

/** Subscribes directly, and unsubscribes after a confirmation. */
export function useSeriesSubscription({ series, commonEventProps }: Options) {
  const toast = useToast();
  const { gateAction } = useGateAction();
  const { mutateAsync, isPending } = useMutateStorySeriesSubscribe();
  const { _id: seriesId, isSubscribed } = series;

  const logDialog = (button: "confirm" | "cancel") =>
    Analytics.logEvent("click_series_character_modal_btn", {
      ...commonEventProps,
      btn_type: button,
      modal_type: "subscribe_cancel",
    });
  const askToCancel = () =>
    Dialog.show({
      title: "시리즈 구독을 취소할까요?",
      description: "구독을 취소하면 신작 알림을 받을 수 없어요",
      primaryActionLabel: "확인",
      secondaryActionLabel: "취소",
      async onPressPrimaryAction() {
        logDialog("confirm");
        // Awaited before the toast, so a failed request doesn't announce a cancelled subscription.
        await mutateAsync({ seriesId, isSubscribed: false });
        toast({ title: "구독을 취소했어요" });
      },
      onPressSecondaryAction: () => logDialog("cancel"),
    });

  return gateAction(async () => {
    // Drops presses while a request is under way, so a double tap doesn't send a second one.
    if (isPending) return;
    // Logs the state being asked for, not the current one: a press while unsubscribed sends true,
    // even before the outcome is known.
    Analytics.logEvent("click_series_character_action_btn", {
      ...commonEventProps,
      btn_type: "subscribe",
      is_subscribed: !isSubscribed,
    });
    if (isSubscribed) return void askToCancel();
    try {
      await mutateAsync({ seriesId, isSubscribed: true });
      toast({ title: "시리즈를 구독했어요" });
    } catch {
      // The mutation shows the error.
    }
  });
}
