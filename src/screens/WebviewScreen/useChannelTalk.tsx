import { useRef, useState } from "react";
import { useColors } from "@/components/common/design/hooks/useColors";
import { useCustomScreenTrueSheet } from "@/components/common/sheets/CustomScreenTrueSheet";
import { channelTalk } from "@/platform/channelTalk";
import { ENV } from "@/platform/env";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import { unionLogger } from "@/services/unionLogger";
import { Messenger } from "./components/Messenger";
import { useChannelTalkProfileData } from "./useChannelTalkProfileData";

const getFailure = (error: unknown, subtype: string) => ({
  // The whole error would carry the request, with what was told about the person.
  error: error instanceof Error ? error.message : String(error),
  subtype,
  type: "channelTalk",
});

/** Opens the talk with the support staff. */
export function useChannelTalk() {
  const { colors, isDark } = useColors();
  const theme = isDark ? "dark" : "light";
  const facts = useChannelTalkProfileData();
  const sheet = useCustomScreenTrueSheet();
  const session = useRef<string>(undefined);
  const [isLoading, setIsLoading] = useState(false);

  const initChannelTalk = async (): Promise<void> => {
    if (session.current) {
      unionLogger.info("채널톡이 이미 초기화되어 있습니다");
      return;
    }
    const { currentUser } = useCurrentUserStore.getState();
    if (!currentUser) {
      unionLogger.warn("currentUser가 없어 채널톡 초기화 불가");
      throw new Error("사용자 정보가 없습니다");
    }
    const pluginKey = ENV.CHANNEL_PLUGIN_KEY;
    unionLogger.info("채널톡 초기화 시작", {
      memberId: currentUser.id,
      pluginKey: pluginKey ? "있음" : "없음",
    });
    try {
      session.current = await channelTalk.boot({ memberId: currentUser.id, pluginKey });
      unionLogger.info("채널톡 초기화 성공");
    } catch (error) {
      unionLogger.error("channelTalkInit failed", getFailure(error, "channelTalkInit"));
      throw error;
    }
  };

  const openMessenger = async () => {
    if (!session.current) {
      unionLogger.info("채널톡 초기화 필요");
      await initChannelTalk();
    }
    if (!session.current) return;
    const { currentUser } = useCurrentUserStore.getState();
    const profile = {
      ...(currentUser && {
        name: currentUser.name,
        user_id: currentUser.id,
        zorli_email: currentUser.email,
      }),
      ...facts,
    };
    unionLogger.info("채널톡 유저 정보 업데이트", facts);
    await channelTalk.updateUser(session.current, { language: "ko", profile });
    unionLogger.info("채널톡 유저 정보 업데이트 완료");
    unionLogger.info("채널톡 테마 설정 완료", { theme });
    void sheet.show({
      Component: <Messenger session={session.current} theme={theme} />,
      trueSheetProps: {
        detents: [0.92],
        scrollable: true,
        backgroundColor: colors.background,
        accessibilityLabel: "고객센터 채팅",
      },
    });
    unionLogger.info("채널톡 메신저 열기 완료");
  };

  const showChannelTalkModal = async () => {
    setIsLoading(true);
    unionLogger.info("채널톡 모달 열기 시작");
    try {
      await openMessenger();
    } catch (error) {
      unionLogger.error("showChannelTalkModal failed", getFailure(error, "showChannelTalkModal"));
    }
    setIsLoading(false);
  };

  return { initChannelTalk, isLoading, showChannelTalkModal };
}
