/*
 * Shows the support chat in a web view and answers its page's request for the session over
 * messages. The answer goes back through the view's ref.
 */
import { useRef } from "react";
import { jsonParseSafely } from "@/lib/value";
import { channelTalk } from "@/platform/channelTalk";
import type { WebViewHandle, WebViewMessage } from "@/platform/webView/props";
import { WebView } from "@/platform/webView/WebView";

type Props = { session: string; theme: "dark" | "light" };

const { origin } = new URL(channelTalk.messengerUrl);

/** The talk with the support staff. Its page asks for the session, which no address carries. */
export function Messenger({ session, theme }: Props) {
  const view = useRef<WebViewHandle>(null);
  const receive = ({ data, url }: WebViewMessage) => {
    const { id, name } = jsonParseSafely<{ id?: number; name?: string }>(data);
    // Other messages and other origins are ignored, since the answer holds the session.
    if (name !== "get_member" || new URL(url).origin !== origin) return;
    // The id is returned as received, and the target origin limits which page can read the reply.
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
