/*
 * Connects push messages to analytics and navigation. A push that arrives in the foreground is
 * only logged. A tapped one, whether it came through the listener or launched the app, goes
 * through open, which logs it and then follows its link.
 */
import { onPush, onPushOpened, takeLaunchingPush } from "@/platform/pushDelivery";
import type { PushMessage } from "@/platform/pushMessaging";
import { Analytics } from "@/services/analytics/Analytics";
import { openExternal } from "@/services/links/openExternal";
import { whenNavigationIsReady } from "@/services/navigation/navigationRef";

type Message = PushMessage & {
  messageId?: string;
  from?: string;
  notification?: { title?: string; body?: string };
  data?: Record<string, string>;
};

const EVENT_CONTEXT = { screen_name: "", service_detail: "notification" };
const FEATURE = { feature_name: "notification" };

/**
 * The type check guards against payloads that don't match the declared type; without a string
 * there is no link.
 */
const getLink = ({ data }: Message) => (typeof data?.appLink === "string" ? data.appLink : null);

function logForeground(message: Message) {
  if (message.messageId) Analytics.logEvent("noti_foreground", { ...message, ...FEATURE, ...EVENT_CONTEXT });
  Analytics.logEvent("view_foreground_notification", {
    ...FEATURE,
    ...EVENT_CONTEXT,
    notification_id: message.messageId ?? "",
    url: getLink(message),
  });
}

/** Opens the link of a tapped push. */
function open(message: Message) {
  const { messageId, from = "", notification, data } = message;
  // Without an id the click isn't logged, but the link below still opens.
  if (messageId) {
    Analytics.logEvent("click_push_notification", {
      ...FEATURE,
      ...EVENT_CONTEXT,
      event_name: data?.eventName ?? "",
      push_contents: notification?.body ?? "",
      push_from: from,
      push_id: messageId,
      push_title: notification?.title ?? "",
    });
    Analytics.logEvent("noti_open", { ...FEATURE, ...message, ...EVENT_CONTEXT });
  }
  const link = getLink(message);
  // An empty link ends here too, so such a push is logged without navigating.
  if (!link) return;
  // The push may have launched the app.
  whenNavigationIsReady(
    () => void openExternal(link),
    () => {},
  );
}

const operations = {
  addOnMessageListener: () => onPush(logForeground),
  addOnNotificationOpenedAppListener: () => onPushOpened(open),
  async getInitialNotification() {
    // A launching push isn't handled by the listener above, so it is fetched once and passed on by
    // hand.
    const message = await takeLaunchingPush();
    if (message) open(message);
  },
};

/**
 * Returns the same object on each render, so effects that depend on it don't run again.
 */
export const useNotificationListener = () => operations;
