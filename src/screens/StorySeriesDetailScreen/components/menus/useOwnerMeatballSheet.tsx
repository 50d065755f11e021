/*
 * Builds the menu through which authors publish or unpublish, edit and delete a series. The hook
 * keeps the sheet's open state and returns a function to open it along with the sheet element.
 * Choosing an item logs it and then starts a mutation, a navigation or, for deletion, a confirming
 * dialog whose answer is logged too.
 */
import { useState } from "react";
import { SelectSheet } from "@/components/common/design/SelectSheet";
import { Dialog } from "@/components/common/popups/Dialog";
import { useToast } from "@/components/common/popups/useToast";
import { useMutateStorySeriesDelete, useMutateStorySeriesPublish } from "@/features/series/mutations";
import type { StorySeries } from "@/features/series/records";
import { Analytics, type EventProperties } from "@/services/analytics/Analytics";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";

type Options = { series: StorySeries; commonEventProps: EventProperties };

/** What authors do with a series of theirs. The caller draws `sheet`. */
export function useOwnerMeatballSheet({ series, commonEventProps }: Options) {
  const [isOpen, setOpen] = useState(false);
  const navigation = useRootNavigation();
  const toast = useToast();
  const publishing = useMutateStorySeriesPublish();
  const deletion = useMutateStorySeriesDelete();
  const { _id: seriesId, original, portraitImage, storyIds } = series;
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

  async function publish() {
    // A press while a request is still running is dropped before the log, so it neither counts nor
    // toggles twice.
    if (publishing.isPending) return;
    logItem(isPublic ? "cancel_publish" : "publish");
    try {
      // The same item works both ways: a public series sends publish false, any other sends true.
      await publishing.mutateAsync({ seriesId, publish: !isPublic });
      // isPublic belongs to the render in which the item was pressed, so after the await it still
      // means the visibility before the change, and the toast names the right direction.
      toast({ title: isPublic ? "시리즈가 미발행 상태로 변경됐어요" : "시리즈를 발행했어요" });
    } catch {
      // The mutation has told of it.
    }
  }
  function edit() {
    logItem("edit");
    navigation.navigate("StorySeriesEditScreen", { seriesId });
  }
  function askToDelete() {
    logItem("delete");
    void Dialog.show({
      title: "시리즈를 삭제할까요?",
      description: "포함된 스토리는 사라지지 않고 개별 작품으로 남아요.",
      primaryActionLabel: "확인",
      secondaryActionLabel: "취소",
      // The steps run in order, and a rejected deletion stops them: no toast is shown and the page
      // stays. The rejection goes on to the dialog through the returned promise.
      async onPressPrimaryAction() {
        logDialog("confirm");
        await deletion.mutateAsync({ seriesId });
        toast({ title: "시리즈를 삭제했어요" });
        // The page shows the series that was just deleted, so it is left once the deletion has
        // succeeded.
        navigation.goBack();
      },
      onPressSecondaryAction: () => logDialog("cancel"),
    });
  }

  // A public series passes this test whatever it holds, so that it can be withdrawn. Otherwise it
  // needs a portrait image and at least one story: an image with 0 stories gives false.
  const canPublish = isPublic || (portraitImage !== null && storyIds.length > 0);
  // An original series can be neither published, withdrawn nor deleted from here, while editing
  // stays open to it. Each value also serves as the React key, so it must be unique.
  const items = [
    {
      value: "publish",
      label: isPublic ? "발행 취소" : "발행",
      disabled: original.isOriginal || !canPublish,
      onPress: () => void publish(),
    },
    { value: "edit", label: "수정", disabled: false, onPress: edit },
    { value: "delete", label: "삭제", disabled: original.isOriginal, onPress: askToDelete },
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
