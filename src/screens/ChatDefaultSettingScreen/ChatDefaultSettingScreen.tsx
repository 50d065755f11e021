/*
 * Shows the default settings for new story chats, with one row per setting. The screen loads the
 * setting and renders the rows only once it is there, so the row component can rely on a complete
 * object. Mode, output length and note get their value and press action from useDefaultEntries,
 * while the profile row reads the profile list and saves through its own mutation.
 */
import CircleUserRound from "lucide-react-native/icons/circle-user-round";
import NotebookPen from "lucide-react-native/icons/notebook-pen";
import Sparkles from "lucide-react-native/icons/sparkles";
import Slash from "lucide-react-native/icons/square-slash";
import TextQuote from "lucide-react-native/icons/text-quote";
import { ScrollView } from "react-native";
import { ChatRoomSettingItemMenu, PullToGenerateRow } from "@/components/chat/ChatRoomSettingRows";
import { Divider } from "@/components/common/design/Divider";
import { Typo } from "@/components/common/design/Typo";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { ListFailure } from "@/components/common/lists/ListFailure";
import { ListLoading } from "@/components/common/lists/ListLoading";
import type { ChatDefaultSetting } from "@/features/chat/records";
import { useGetChatDefaultSetting } from "@/features/chat/settings";
import { useGetCharacterChatProfiles, usePatchChatProfile } from "@/features/chatProfiles/chatProfiles";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { useDefaultEntries } from "./useDefaultEntries";

/**
 * Split from the screen so that its hooks run only with a loaded setting; useDefaultEntries reads
 * the setting's fields without a check for undefined.
 */
function ChatDefaultSettings({ setting }: { setting: ChatDefaultSetting }) {
  const navigation = useRootNavigation();
  const { mode, maxOutput, note } = useDefaultEntries(setting);
  // The profile row shows the name of the first representative profile. While there is none in the
  // list, its value is undefined.
  const { chatProfiles } = useGetCharacterChatProfiles();
  const { mutate: patchProfile } = usePatchChatProfile();
  return (
    <ScrollView>
      <Typo size="sm" leading="paragraph" fontColor="lineGray2" ph={20} pv={12}>
        새로 시작하는 스토리 채팅방에 적용돼요. 이미 있는 채팅방은 그 방의 설정에서 바꿀 수 있어요.
      </Typo>
      <ChatRoomSettingItemMenu title="대화 모드" Icon={Sparkles} value={mode.value} onPress={mode.open} />
      <ChatRoomSettingItemMenu
        title="최대 출력량"
        Icon={TextQuote}
        value={maxOutput.value}
        onPress={maxOutput.open}
      />
      <ChatRoomSettingItemMenu title="유저 노트" Icon={NotebookPen} value={note.value} onPress={note.open} />
      <ChatRoomSettingItemMenu
        title="대화 프로필"
        Icon={CircleUserRound}
        value={chatProfiles.find(({ isRepresentative }) => isRepresentative)?.name}
        onPress={() =>
          navigation.navigate("ChatProfileSettingScreen", {
            // Only the id of the picked profile is used: saving a default here means marking that
            // profile as the representative one.
            onUpdateChatProfile: ({ _id }) => patchProfile({ chatProfileId: _id, isRepresentative: true }),
          })
        }
      />
      <Divider mv={8} />
      <PullToGenerateRow />
      <ChatRoomSettingItemMenu
        title="내 단축어"
        Icon={Slash}
        onPress={() => navigation.navigate("ShortcutListScreen")}
      />
    </ScrollView>
  );
}

/** Default settings of new story chats. */
export default function ChatDefaultSettingScreen() {
  // Data is tested before the error, so a setting that is already there stays on screen even if
  // isError is true. The failure view with its retry appears only when there is nothing to show.
  const { data: setting, isError, refetch } = useGetChatDefaultSetting();
  return (
    <ScreenLayout>
      <TopNavigation back title="채팅방 설정" />
      {setting ? (
        <ChatDefaultSettings setting={setting} />
      ) : isError ? (
        <ListFailure title="설정을 불러오지 못했어요" onRetry={() => void refetch()} />
      ) : (
        <ListLoading />
      )}
    </ScreenLayout>
  );
}
