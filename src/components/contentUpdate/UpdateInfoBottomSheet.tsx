/*
 * Shows what an update brings in a bottom sheet and, inside a chat, lets the reader apply it. The
 * hooks at the end hand show an element with hide bound as onClose; the two chat variants wrap the
 * shared body with their own apply hook, while the read-only variant fixes the mode and has
 * nothing to apply. The body decides from the mode and the two versions whether applying is
 * offered, and logs its impression and the apply press. While an update is being applied, the
 * body's buttons are disabled and the chat sheets can't be panned away, so the sheet stays until
 * the apply hook calls onClose.
 */
import X from "lucide-react-native/icons/x";
import { type ComponentProps, useEffect, useEffectEvent } from "react";
import { StyleSheet, View } from "react-native";
import { Button } from "@/components/common/design/Button";
import { Divider } from "@/components/common/design/Divider";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { hitSlop } from "@/components/common/layouts/layout";
import type { BottomSheetModalProps } from "@/components/common/sheets/SheetModal";
import { useVelvikBottomSheet } from "@/components/common/sheets/VelvikBottomSheet";
import {
  useCharacterChatSnapshotApplyHandlers,
  useEpisodeChatSnapshotApplyHandlers,
} from "@/features/contentUpdate/applySnapshot";
import { formatReleasedAt, getUpdateProperties } from "@/features/contentUpdate/updateInfo";
import { Analytics } from "@/services/analytics/Analytics";

/** `fromVersion` is missing on a work's page. */
export type ShownUpdate = {
  toVersion: number;
  releasedAt: string;
  /**
   * Without it there is nothing to compare toVersion with, so the body offers no apply button.
   */
  fromVersion?: number;
  /**
   * An empty note is treated like a missing one: the body shows its fallback text in a muted
   * colour.
   */
  releaseNote?: string;
};

type UpdateInfoBottomSheetBodyProps = {
  mode: "apply" | "readonly";
  updateInfo: ShownUpdate;
  eventParams: object;
  isApplying?: boolean;
  /**
   * Called after the press has been logged; the read-only sheet passes none.
   */
  onApply?: () => void;
  onClose: () => void;
};

/**
 * Positioned absolutely, so the close button sits in the corner without pushing the heading or
 * adding a row to the stack.
 */
const styles = StyleSheet.create({ close: { position: "absolute", top: 20, right: 20 } });

/** Release notes, with a button that applies the update. */
export function UpdateInfoBottomSheetBody({
  mode,
  updateInfo,
  eventParams,
  isApplying = false,
  onApply,
  onClose,
}: UpdateInfoBottomSheetBodyProps) {
  const { fromVersion, toVersion, releaseNote, releasedAt } = updateInfo;
  // Applying needs a known older version: 1 to 2 is offered, 2 to 2 is not, and a missing
  // fromVersion is not. The explicit undefined check also lets the comparison type-check. The same
  // flag governs the warning that there is no way back, so the warning and the button appear
  // together.
  const canApply = mode === "apply" && fromVersion !== undefined && fromVersion < toVersion;
  // The update's own properties are spread last and win over keys of the same name in eventParams.
  const log = (name: string) =>
    Analytics.logEvent(name, { ...eventParams, ...getUpdateProperties(updateInfo) });
  // An effect event reads the current props without being a dependency, so the empty list below
  // logs one impression per mount and not another when isApplying changes.
  const logImpression = useEffectEvent(() => log("imp_content_update_info_modal"));
  useEffect(() => logImpression(), []);

  return (
    <VStack ph={20} pt={24} pb={20} gap={16}>
      <VStack gap={6}>
        <Typo size="lg" weight="bold" role="heading">
          업데이트 정보
        </Typo>
        {canApply ? (
          <Typo size="sm" leading="paragraph" fontColor="lineGray2">
            {"적용하면 최신 버전으로 대화를 이어갈 수 있어요.\n이전 버전으로는 돌아갈 수 없어요."}
          </Typo>
        ) : null}
      </VStack>
      <HStack
        alignItems="center"
        justifyContent="space-between"
        borderWidth={1}
        borderColor="border"
        borderRadius={12}
        p={16}
      >
        <Typo weight="semibold">{`V${toVersion}`}</Typo>
        <Typo size="sm" fontColor="lineGray2">
          {formatReleasedAt(releasedAt)}
        </Typo>
      </HStack>
      <VStack bgColor="secondary" borderRadius={12} p={16} gap={12}>
        <Typo size="sm" weight="semibold">
          제작자 노트
        </Typo>
        <Divider />
        <Typo size="sm" leading="paragraph" fontColor={releaseNote ? "primary" : "mutedForeground"}>
          {releaseNote || "작성한 내용이 없어요"}
        </Typo>
      </VStack>
      {canApply ? (
        <Button
          label="적용"
          variant="brand"
          size="large"
          fullWidth
          loading={isApplying}
          disabled={isApplying}
          onPress={() => {
            // Logged before applying, so the press is recorded whatever becomes of the update.
            log("click_content_update_info_apply_btn");
            onApply?.();
          }}
        />
      ) : null}
      <View style={styles.close}>
        <ThemedIcon.Pressable
          role="button"
          accessibilityLabel="닫기"
          hitSlop={hitSlop.small}
          disabled={isApplying}
          onPress={onClose}
          width={24}
        >
          <X />
        </ThemedIcon.Pressable>
      </View>
    </VStack>
  );
}

/**
 * The ids go to the apply hook, the other two fields to the body.
 */
type RoomUpdate = {
  chatId: string;
  characterId: string;
  updateInfo: ShownUpdate;
  eventParams: object;
};

function UpdateInfoBottomSheetForEpisodeChat({
  chatId,
  characterId,
  updateInfo,
  eventParams,
  onClose,
}: RoomUpdate & { onClose: () => void }) {
  // Called inside the sheet's own component, so a change of isApplying re-renders the body without
  // help from the screen that opened it.
  const { apply, isApplying } = useEpisodeChatSnapshotApplyHandlers({ chatId, characterId });
  // Closing is handed to apply as onSuccessExtra instead of happening at the press, which keeps
  // the loading state in view.
  return (
    <UpdateInfoBottomSheetBody
      mode="apply"
      updateInfo={updateInfo}
      eventParams={eventParams}
      isApplying={isApplying}
      onApply={() => apply({ toVersion: updateInfo.toVersion, onSuccessExtra: onClose })}
      onClose={onClose}
    />
  );
}

/**
 * Works like the episode variant but with the character hook; what is left after taking out the
 * ids and onClose goes to the body as it is.
 */
function UpdateInfoBottomSheetForCharacterChat({
  chatId,
  characterId,
  onClose,
  ...shown
}: RoomUpdate & { onClose: () => void }) {
  const { apply, isApplying } = useCharacterChatSnapshotApplyHandlers({ chatId, characterId });
  const { toVersion } = shown.updateInfo;
  return (
    <UpdateInfoBottomSheetBody
      {...shown}
      mode="apply"
      isApplying={isApplying}
      onApply={() => apply({ toVersion, onSuccessExtra: onClose })}
      onClose={onClose}
    />
  );
}

type UpdateInfoBottomSheetReadOnlyProps = {
  updateInfo: ShownUpdate;
  eventParams: object;
  onClose: () => void;
};

/**
 * The mode comes after the spread, so props can't turn this into an applying sheet.
 */
export const UpdateInfoBottomSheetReadOnly = (props: UpdateInfoBottomSheetReadOnlyProps) => (
  <UpdateInfoBottomSheetBody {...props} mode="readonly" />
);

/**
 * Without a backgroundColor, no backgroundStyle key is added at all, rather than one holding
 * undefined.
 */
type Options = { backgroundColor?: string; enablePanDownToClose?: boolean };

/** The sheets have a close button instead of a handle. */
export const buildSheetModalProps = ({
  backgroundColor,
  enablePanDownToClose = true,
}: Options = {}): BottomSheetModalProps => ({
  enablePanDownToClose,
  handleComponent: null,
  ...(backgroundColor && { backgroundStyle: { backgroundColor } }),
});

/**
 * Returns a function that opens the sheet, so the hook runs during render and the function can be
 * called later from a press.
 */
export function useShowUpdateInfoCharacterChatSheet() {
  const { show, hide } = useVelvikBottomSheet();
  return (update: RoomUpdate) =>
    show({
      Component: <UpdateInfoBottomSheetForCharacterChat {...update} onClose={hide} />,
      // Stays open while the update is applied.
      bottomSheetModalProps: buildSheetModalProps({ enablePanDownToClose: false }),
    });
}

export function useShowUpdateInfoEpisodeChatSheet() {
  const { show, hide } = useVelvikBottomSheet();
  return (update: RoomUpdate) =>
    show({
      Component: <UpdateInfoBottomSheetForEpisodeChat {...update} onClose={hide} />,
      // Stays open while the update is applied.
      bottomSheetModalProps: buildSheetModalProps({ enablePanDownToClose: false }),
    });
}

/**
 * onClose is left out because the hook below supplies it.
 */
type ReadOnlyUpdate = Omit<ComponentProps<typeof UpdateInfoBottomSheetReadOnly>, "onClose">;

/**
 * Keeps the default pan-down closing, since no update can be under way here.
 */
export function useShowUpdateInfoReadOnlySheet() {
  const { show, hide } = useVelvikBottomSheet();
  return (update: ReadOnlyUpdate) =>
    show({
      Component: <UpdateInfoBottomSheetReadOnly {...update} onClose={hide} />,
      bottomSheetModalProps: buildSheetModalProps(),
    });
}
