/*
 * Opens the customer chat in a sheet. showChannelTalkModal boots a session for the current user if
 * there is none yet, sends the user's data to the service, and then shows Messenger, whose page
 * asks for the session by message. The session stays in a ref, so later openings skip the boot but
 * still send the data again. Errors on this path are logged and end there, while initChannelTalk
 * on its own rethrows them.
 */
import { useQuery } from "@tanstack/react-query";
import { useRef, useState } from "react";
import { useColors } from "@/components/common/design/hooks/useColors";
import { useCustomScreenTrueSheet } from "@/components/common/sheets/CustomScreenTrueSheet";
import { getIsPassIdentityVerified, userQueryKeys } from "@/features/verification/verification";
import { getMegaTalkPaymentHistory } from "@/features/wallet/api";
import { megaTalkQueryKeys } from "@/features/wallet/balance";
import { jsonParseSafely } from "@/lib/value";
import { channelTalk } from "@/platform/channelTalk";
import { getUpdateMetadata } from "@/platform/codePush";
import { ENV } from "@/platform/env";
import type { WebViewHandle, WebViewMessage } from "@/platform/WebView";
import { WebView } from "@/platform/WebView";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import { unionLogger } from "@/services/unionLogger";

/**
 * Gives "none" when the metadata can't be read, is absent, has no label or marks a failed install.
 * A label of "v7" from an install that didn't fail gives "v7".
 */
async function getUpdateLabel(): Promise<string> {
  const update = await getUpdateMetadata().catch(() => null);
  return (!update?.failedInstall && update?.label) || "none";
}

/** Information for the support staff. */
function useChannelTalkProfileData() {
  // Opening the chat doesn't wait for these queries; what hasn't arrived is sent as its fallback.
  const { data: update = "none" } = useQuery({ queryKey: ["updateLabel"], queryFn: getUpdateLabel });
  const { data: verification } = useQuery(userQueryKeys.getUserVerification);
  const { data: pebbits } = useQuery(megaTalkQueryKeys.getPebbitInfo);
  const { data: payments } = useQuery({
    queryKey: ["getMegaTalkPaymentHistory", "latest"],
    // One entry is enough, as only the first payment date is used.
    queryFn: () => getMegaTalkPaymentHistory({ limit: 1, page: 1, type: "all" }),
  });
  return {
    codepush_version: update,
    hasPaidPebbit: pebbits?.hasPaid ?? false,
    isPASSVerified: getIsPassIdentityVerified(verification),
    latestPaymentDate: payments?.histories?.[0]?.paymentDate,
  };
}

type Props = { session: string; theme: "dark" | "light" };

const { origin } = new URL(channelTalk.messengerUrl);

/** The customer chat. Its page requests the session by a message, which keeps it out of the URL. */
function Messenger({ session, theme }: Props) {
  const view = useRef<WebViewHandle>(null);
  const receive = ({ data, url }: WebViewMessage) => {
    const { id, name } = jsonParseSafely<{ id?: number; name?: string }>(data);
    // Answers just the session request, and just on the messenger's own origin, as the reply
    // contains the session.
    if (name !== "get_member" || new URL(url).origin !== origin) return;
    view.current?.postMessage(JSON.stringify({ id, payload: { session } }), origin);
  };
  return (
    <WebView
      ref={view}
      title="고객센터 채팅"
      source={{ uri: `${channelTalk.messengerUrl}?theme=${theme}` }}
      onMessage={receive}
    />
  );
}

/**
 * Errors keep only their message; any other thrown value is turned into a string.
 */
const getFailure = (error: unknown, subtype: string) => ({
  // The error object may contain the request with personal data.
  error: error instanceof Error ? error.message : String(error),
  subtype,
  type: "channelTalk",
});

export function useChannelTalk() {
  const { colors, isDark } = useColors();
  const theme = isDark ? "dark" : "light";
  const profileData = useChannelTalkProfileData();
  const sheet = useCustomScreenTrueSheet();
  // A ref, because openMessenger must see the new value right after the boot, within the same call
  // and without a render.
  const session = useRef<string>(undefined);
  const [isLoading, setIsLoading] = useState(false);

  // Does nothing once a session is kept. Throws without a current user, and passes on a failed
  // boot after logging it, so a caller can tell that no session was made.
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
    // Covers a boot that returned an empty session: nothing is sent or shown.
    if (!session.current) return;
    const { currentUser } = useCurrentUserStore.getState();
    const profile = {
      ...(currentUser && {
        name: currentUser.name,
        user_id: currentUser.id,
        zorli_email: currentUser.email,
      }),
      ...profileData,
    };
    // Logs profileData rather than profile, which also has the name and email.
    unionLogger.info("채널톡 유저 정보 업데이트", profileData);
    await channelTalk.updateUser(session.current, { language: "ko", profile });
    unionLogger.info("채널톡 유저 정보 업데이트 완료");
    unionLogger.info("채널톡 테마 설정 완료", { theme });
    // Not awaited, so the loading state doesn't depend on how long the sheet takes.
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
      // A failure is caught below and not rethrown, so the loading flag is cleared in either case.
      await openMessenger();
    } catch (error) {
      unionLogger.error("showChannelTalkModal failed", getFailure(error, "showChannelTalkModal"));
    }
    setIsLoading(false);
  };

  return { initChannelTalk, isLoading, showChannelTalkModal };
}
