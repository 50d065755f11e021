/*
 * Supplies the actions behind the menus of the series screen: the owner's sheet to publish, edit
 * or delete, the report sheet, and sharing. Each hook returns what its button needs to call, and
 * the owner's hook also returns the sheet element that its `open` brings up. Presses in the
 * owner's menu and submitted reports are logged before their action runs, so events count
 * attempts. Success toasts wait for the awaited mutation.
 */
import { useQuery } from "@tanstack/react-query";
import { useRef, useState } from "react";
import { Platform } from "react-native";
import { SelectSheet } from "@/components/common/design/SelectSheet";
import { useNativeShare } from "@/components/common/hooks/useNativeShare";
import { Dialog } from "@/components/common/popups/Dialog";
import { useToast } from "@/components/common/popups/useToast";
import { useCustomScreenTrueSheet } from "@/components/common/sheets/CustomScreenTrueSheet";
import SimpleReportBottomSheet from "@/components/common/sheets/SimpleReportBottomSheet";
import {
  useMutateStorySeriesDelete,
  useMutateStorySeriesPublish,
  useMutateStorySeriesReport,
} from "@/features/series/mutations";
import { storySeriesQueryKeys } from "@/features/series/queries";
import type { StorySeries } from "@/features/series/records";
import { STORY_SERIES_REPORT_ITEMS } from "@/features/series/seriesTables";
import { useGateAction } from "@/features/session/useGateAction";
import { joinLines } from "@/lib/text";
import { Analytics, type EventProperties } from "@/services/analytics/Analytics";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";

type OwnerMeatballSheetOptions = { series: StorySeries; commonEventProps: EventProperties };

/** Owner's menu of a series. The caller renders `sheet`. */
export function useOwnerMeatballSheet({ series, commonEventProps }: OwnerMeatballSheetOptions) {
  const [isOpen, setOpen] = useState(false);
  const navigation = useRootNavigation();
  const toast = useToast();
  const publishing = useMutateStorySeriesPublish();
  const deletion = useMutateStorySeriesDelete();
  const { _id: seriesId, original, portraitImage, storyIds } = series;
  // Decides the direction of the first menu item: it withdraws a public series and publishes one
  // of any other visibility.
  const isPublic = series.visibility === "public";

  const logItem = (action: string) =>
    Analytics.logEvent("click_series_character_action_item", {
      ...commonEventProps,
      action_type: action,
      btn_type: "meatball",
    });
  const logDialog = (button: "confirm" | "cancel") =>
    Analytics.logEvent("click_series_character_modal_btn", {
      ...commonEventProps,
      btn_type: button,
      modal_type: "delete",
    });

  // The pending check comes before the logging, so a repeated press leaves neither a second
  // request nor a second event.
  async function publish() {
    if (publishing.isPending) return;
    logItem(isPublic ? "cancel_publish" : "publish");
    try {
      await publishing.mutateAsync({ seriesId, publish: !isPublic });
      toast({ title: isPublic ? "시리즈가 미발행 상태로 변경됐어요" : "시리즈를 발행했어요" });
    } catch {
      // The mutation shows the error.
    }
  }
  function edit() {
    logItem("edit");
    navigation.navigate("StorySeriesEditScreen", { seriesId });
  }
  // Logs the menu press and asks first; the deletion itself is sent from the confirm button.
  function confirmDeletion() {
    logItem("delete");
    void Dialog.show({
      title: "시리즈를 삭제할까요?",
      description: "포함된 스토리는 사라지지 않고 개별 작품으로 남아요.",
      primaryActionLabel: "확인",
      secondaryActionLabel: "취소",
      async onPressPrimaryAction() {
        logDialog("confirm");
        // The toast and the way back depend on this finishing. If it rejects, both are skipped and
        // the owner stays on the screen of the series that still exists.
        await deletion.mutateAsync({ seriesId });
        toast({ title: "시리즈를 삭제했어요" });
        navigation.goBack();
      },
      onPressSecondaryAction: () => logDialog("cancel"),
    });
  }

  // A public series can be withdrawn whatever its content. Publishing needs a portrait image and
  // at least one story, so a private series with an image but no stories has the item disabled.
  const canPublish = isPublic || (portraitImage !== null && storyIds.length > 0);
  // `value` is also the React key, so it has to be unique. An original series leaves only editing
  // enabled.
  const items = [
    {
      value: "publish",
      label: isPublic ? "발행 취소" : "발행",
      disabled: original.isOriginal || !canPublish,
      onPress: () => void publish(),
    },
    { value: "edit", label: "수정", disabled: false, onPress: edit },
    { value: "delete", label: "삭제", disabled: original.isOriginal, onPress: confirmDeletion },
  ];
  return {
    open: () => setOpen(true),
    sheet: (
      <SelectSheet.Root isOpen={isOpen} onOpenChange={setOpen} accessibilityLabel="시리즈 메뉴">
        <SelectSheet.Content snapPoints={["50%"]} enableDynamicSizing={false}>
          {items.map(({ label, ...item }) => (
            <SelectSheet.Item key={item.value} {...item} label={label}>
              <SelectSheet.ItemText>{label}</SelectSheet.ItemText>
            </SelectSheet.Item>
          ))}
        </SelectSheet.Content>
      </SelectSheet.Root>
    ),
  };
}

type ReportSheetOptions = { seriesId: string; commonEventProps: EventProperties };

/**
 * Opens the report sheet through `gateAction`. The sheet collects the type and an optional text
 * and gives them to `report`.
 */
export function useReportSheet({ seriesId, commonEventProps }: ReportSheetOptions) {
  const { show } = useCustomScreenTrueSheet();
  const toast = useToast();
  const { gateAction } = useGateAction();
  const { mutateAsync } = useMutateStorySeriesReport();

  async function report(reportType: string, reportReason?: string) {
    // Sends the free text if there is one, and the chosen type otherwise.
    Analytics.logEvent("click_series_character_modal_btn", {
      ...commonEventProps,
      btn_type: "submit",
      modal_type: "complain",
      report_contents: reportReason ?? reportType,
    });
    // `report` hands its promise back to the sheet, so it settles with this request, and a
    // rejection reaches the sheet instead of the toast.
    await mutateAsync({ seriesId, reportType, reportReason });
    toast({ title: "신고를 제출했어요" });
  }
  return {
    open: gateAction(
      () =>
        void show({
          Component: (
            <SimpleReportBottomSheet
              title="시리즈 신고"
              types={STORY_SERIES_REPORT_ITEMS}
              waitsForReport
              onPressReport={({ value }, text) => report(value, text)}
            />
          ),
          trueSheetProps: { detents: ["auto"], accessibilityLabel: "시리즈 신고" },
        }),
    ),
  };
}

/** Returns a function that loads the share URL on demand. */
function useGetStorySeriesShareUrl(seriesId: string) {
  // Being disabled keeps the query from running on mount; `refetch` works regardless, so the URL
  // is requested on a press.
  const { refetch } = useQuery({ ...storySeriesQueryKeys.getStorySeriesShareUrl(seriesId), enabled: false });
  // `refetch` resolves with a result even when the request fails, so a failure with no earlier
  // data comes out as undefined.
  return async (): Promise<string | undefined> => (await refetch()).data?.shareUrl;
}

/** iOS uses the title only as the subject of mails. */
const getMessage = ({ name, description }: StorySeries) =>
  Platform.OS === "ios" ? joinLines(name, description ?? undefined) : (description ?? "");

export function useShareStorySeries({ detail }: { detail: StorySeries }) {
  const getShareUrl = useGetStorySeriesShareUrl(detail._id);
  const { share } = useNativeShare();
  // A ref changes at once, without waiting for a render, so a second tap in the same moment
  // already sees it.
  const isSharing = useRef(false);
  return {
    async onPressShare() {
      if (isSharing.current) return;
      isSharing.current = true;
      const url = await getShareUrl();
      // Without a URL no share dialog opens. On iOS the message starts with the series name, as
      // the title isn't shown in the text there; elsewhere it is the description alone, or empty
      // text if there is none.
      if (url) await share(getMessage(detail), { url, title: detail.name });
      // Reset after the dialog is done, so the button works again for the next share.
      isSharing.current = false;
    },
  };
}
