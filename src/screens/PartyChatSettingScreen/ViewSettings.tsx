/*
 * Renders two toggles, one for showing user talk and one for showing situation images. The image
 * toggle writes straight to a store, while the talk toggle patches the settings on the server.
 * Turning talk on is sent at once; turning it off first asks in a dialog, because it also stops
 * sending. The log object from the parent records the impressions and clicks on the way.
 */
import Images from "lucide-react-native/icons/images";
import MessagesSquare from "lucide-react-native/icons/messages-square";
import { useEffect, useEffectEvent } from "react";
import { View } from "react-native";
import { ChatRoomSettingItemMenu } from "@/components/chat/ChatRoomSettingRows";
import { Dialog } from "@/components/common/popups/Dialog";
import { usePatchPartyChatSettings } from "@/features/partyChat/mutations";
import type { PartyChatSettings } from "@/features/partyChat/records";
import { useEpisodeChatImageSettingStore } from "@/features/storyChat/preferences";
import type { useLogPartyChatSettingImpression } from "./partyChatSettingEvents";

type Props = {
  settings?: PartyChatSettings;
  log: ReturnType<typeof useLogPartyChatSettingImpression>;
};

/** Display settings for all parties of the user. */
export function ViewSettings({ settings, log }: Props) {
  const { isImageVisible, setIsImageVisible } = useEpisodeChatImageSettingStore();
  const { mutate, mutateAsync, isPending, variables } = usePatchPartyChatSettings();
  // The effect event calls the newest reset without being a dependency. With the empty list the
  // cleanup runs when the component unmounts, not after every render that brings a new log object.
  const resetImpression = useEffectEvent(log.resetUserTalkToggleImpression);
  useEffect(() => () => resetImpression(), []);
  // A value being saved wins over the stored one, and missing settings count as false. Because ??
  // skips just null and undefined, a pending false is kept: with true stored, the toggle shows off
  // during the request.
  const isTalkVisible =
    (isPending ? variables.userTalk?.viewEnabled : undefined) ?? settings?.userTalk.viewEnabled ?? false;

  function changeTalk(viewEnabled: boolean) {
    // The patch needs the id of the settings, and a second change must not overlap a running one.
    if (!settings || isPending) return;
    const { _id: partyChatSettingId, userTalk } = settings;
    if (viewEnabled) {
      log.logUserTalkToggleClick();
      // The spread keeps sendEnabled as it was, so showing talk again doesn't turn sending back
      // on.
      return mutate({ partyChatSettingId, userTalk: { ...userTalk, viewEnabled } });
    }
    void Dialog.show({
      title: "유저톡을 숨길까요?",
      description:
        "플레이 중에는 유저톡이 보이지 않아요.\n유저톡 보내기도 함께 꺼져서 메시지를 보낼 때마다 페빗가 들어요.",
      primaryActionLabel: "숨기기",
      onPressPrimaryAction() {
        log.logModalOffButtonClick();
        // Otherwise the user's own talk would be hidden too.
        return mutateAsync({ partyChatSettingId, userTalk: { sendEnabled: false, viewEnabled } });
      },
      secondaryActionLabel: "취소",
      onPressSecondaryAction: log.logModalCancelButtonClick,
    });
    // These run right after the dialog is requested, without waiting for an answer, so that a
    // later press finds the id of its impression.
    log.logModalOffButtonImpression();
    log.logModalCancelButtonImpression();
  }

  return (
    <View onLayout={log.logUserTalkToggleImpression}>
      <ChatRoomSettingItemMenu
        type="toggle"
        title="유저톡 보기"
        Icon={MessagesSquare}
        value={isTalkVisible}
        onPress={changeTalk}
      />
      <ChatRoomSettingItemMenu
        type="toggle"
        title="상황 이미지 보기"
        Icon={Images}
        value={isImageVisible}
        onPress={setIsImageVisible}
      />
    </View>
  );
}
