import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { ListFailure } from "@/components/common/lists/ListFailure";
import { ListLoading } from "@/components/common/lists/ListLoading";
import { useGetChatDefaultSetting } from "@/features/chat/settings/useGetChatDefaultSetting";
import { Defaults } from "./components/Defaults";

/** What story chats begin with from now on, and what holds for all of them. */
export default function ChatDefaultSettingScreen() {
  const { data: setting, isError, refetch } = useGetChatDefaultSetting();
  return (
    <ScreenLayout>
      <TopNavigation back title="채팅방 설정" />
      {setting ? (
        <Defaults setting={setting} />
      ) : isError ? (
        <ListFailure title="설정을 불러오지 못했어요" onRetry={() => void refetch()} />
      ) : (
        <ListLoading />
      )}
    </ScreenLayout>
  );
}
