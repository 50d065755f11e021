/*
 * Returns a function that opens the dialog about a withdrawn chat mode, with a second button only
 * if there is an announcement to open.
 */
import { Dialog } from "@/components/common/popups/Dialog";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";

type Notice = {
  /** A notice about the withdrawal. */
  announcementId?: string;
  logPressAction: (action: "confirm" | "notice") => void;
  onConfirm: () => unknown;
};

/** Tells that the room's chat mode was withdrawn. Both ways out lead to its replacement. */
export function useDeprecatedChatModelDialog() {
  const navigation = useRootNavigation();
  return ({ announcementId, logPressAction, onConfirm }: Notice) =>
    void Dialog.show({
      title: "대화 모드 이용 불가",
      description: "삭제된 대화 모드입니다.\n다른 대화 모드로 자동 전환됩니다.",
      dismissOnAndroidBackButton: false,
      primaryActionLabel: "확인",
      onPressPrimaryAction() {
        logPressAction("confirm");
        return onConfirm();
      },
      ...(announcementId && {
        secondaryActionLabel: "공지 바로가기",
        // Logs, opens the announcement and then confirms as the first button does, so the
        // replacement happens on this way too.
        onPressSecondaryAction() {
          logPressAction("notice");
          navigation.navigate("AnnouncementScreen", { id: announcementId });
          return onConfirm();
        },
      }),
    });
}
