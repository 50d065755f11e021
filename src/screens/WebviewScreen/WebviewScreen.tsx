import { NavigationHeader } from "@/components/common/design/NavigationHeader";
import { KeyboardScreenLayout } from "@/components/common/layouts/KeyboardScreenLayout";
import { CoreWebView } from "@/components/common/webView/CoreWebView";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { useRootRoute } from "@/services/navigation/useRootRoute";
import { ChannelTalkButton } from "./components/ChannelTalkButton";
import { useChannelTalk } from "./useChannelTalk";

/** The browser inside the app. */
export default function WebviewScreen() {
  const { url, title, withChannelTalk } = useRootRoute<"WebviewScreen">().params;
  const navigation = useRootNavigation();
  const { isLoading, showChannelTalkModal } = useChannelTalk();
  return (
    <KeyboardScreenLayout>
      <NavigationHeader variant="modal" title={title} onBackPress={() => navigation.goBack()} />
      <CoreWebView url={url} title={title || "웹 페이지"} />
      {withChannelTalk && <ChannelTalkButton isLoading={isLoading} onPress={showChannelTalkModal} />}
    </KeyboardScreenLayout>
  );
}
