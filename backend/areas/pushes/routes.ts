/*
 * Provides a push service over HTTP: permissions are read and set per device, and an operator
 * route sends messages to one user or to all. Messages from characters go through
 * sendCharacterMessage, which has the text written, checks the user's settings and then fills both
 * the device inboxes and the alarms. A timer calls the same function every 20 minutes.
 */
import { sum } from "es-toolkit/math";
import type { Area } from "../../core/createService";
import { badRequest } from "../../core/HttpError";
import { drawPage } from "../../pages/html";
import { createAlarms } from "../alarms/alarms";
import { sendContactMessage } from "../characterChat/answers";
import { createAlarmSettings } from "../settings";
import { createPushes, PUSH_WAYS, type PushPermission, type PushWay } from "./createPushes";

const STYLE = `
main { max-width: 480px; margin: 0 auto; padding: 24px 20px; display: grid; gap: 12px; }
h1 { margin: 0; font-size: 22px; }
label { display: flex; align-items: center; justify-content: space-between; min-height: 56px; padding: 0 16px; border-radius: 12px; background: var(--raised); }
input { width: 22px; height: 22px; accent-color: #FF4432; }`;

/**
 * Runs in the browser and derives the address for saving from the page's own, replacing the final
 * "settings" with "permission". The two routes must therefore keep the same path up to that last
 * word.
 */
const SCRIPT = `
const address = location.pathname.replace(/settings$/, "permission");
const field = document.querySelector("input");
field.onchange = async () => {
  const body = JSON.stringify({ permission: field.checked ? "granted" : "denied" });
  const response = await fetch(address, { method: "PUT", headers: { "Content-Type": "application/json" }, body });
  document.querySelector("[role=status]").textContent = response.ok ? "타비오로 돌아가면 반영돼요" : "저장하지 못했어요";
};`;

/** The app's page in the device's system settings. */
const drawSettingsPage = (isGranted: boolean) =>
  drawPage({
    title: "기기 설정",
    style: STYLE,
    body: `<main>
<h1>타비오</h1>
<label>알림 허용<input type="checkbox" ${isGranted ? "checked" : ""}></label>
<div role="status"></div>
</main>`,
    script: SCRIPT,
  });

/**
 * Request bodies are checked against this list at runtime, so a permission added to the type is
 * refused until it is listed here too.
 */
const PERMISSIONS: PushPermission[] = ["granted", "undecided", "denied"];
/** Interval of messages that characters send on their own. */
const CONTACT_INTERVAL_MS = 20 * 60 * 1000;
/**
 * The timer sends this message, and its type is also how the operator route recognises messages
 * from characters.
 */
const CONTACT = { tavio_data: { type: "contactCharacter" } };

type Device = { Params: { deviceId: string } };
type Message = {
  notification?: { title?: string; body?: string };
  data?: { appLink?: string };
  tavio_data?: { type?: string };
};
type Sending = { way?: PushWay; userId?: string; message?: Message };

export const pushRoutes: Area = ({ app, world }) => {
  const pushes = world.part(createPushes);
  const alarms = world.part(createAlarms);

  app.get<Device>("/services/push/:deviceId/permission", ({ params }) => ({
    permission: pushes.permissionOf(params.deviceId),
  }));

  app.put<Device & { Body: { permission?: PushPermission } }>(
    "/services/push/:deviceId/permission",
    ({ params, body }) => {
      // A missing body gives undefined as well and is refused.
      const permission = PERMISSIONS.find((each) => each === body?.permission);
      if (!permission) throw badRequest("No such permission");
      pushes.permit(params.deviceId, permission);
      return { permission };
    },
  );

  app.get<Device>("/services/push/:deviceId/settings", ({ params }, reply) => {
    // Only "granted" ticks the box, so an undecided device looks like a denied one.
    reply.type("text/html").send(drawSettingsPage(pushes.permissionOf(params.deviceId) === "granted"));
  });

  // A set, because a user with several devices should get one message and not one per device.
  const getUserIds = () => new Set([...world.devices.values()].map(({ userId }) => userId));

  /** Lets a character write to a user, and sends a push if the user's settings allow it. */
  async function sendCharacterMessage(userId: string, way: PushWay, message: Message) {
    const written = await sendContactMessage(world, userId);
    // The message is already written by now, so the setting only holds back the push and the
    // alarm. The result counts devices, hence 0.
    if (!written || !world.part(createAlarmSettings).of(userId).detail.etcSettings.contactCharacter) return 0;
    const { appLink, ...notification } = written;
    const devices = [...world.devices].filter(([, device]) => device.userId === userId).map(([id]) => id);
    // The written text replaces any notification of the given message, and appLink joins its data;
    // other fields such as tavio_data pass through.
    pushes.send(devices, way, { ...message, notification, data: { ...message.data, appLink } });
    // Added even if the user has no device, in which case the function still returns 0.
    alarms.add(userId, { label: "캐릭터 메시지", icon: "comment", push: notification, appLink });
    return devices.length;
  }
  // Because of unref, this timer alone doesn't keep the process running.
  setInterval(() => {
    for (const userId of getUserIds()) void sendCharacterMessage(userId, "arriving", CONTACT);
  }, CONTACT_INTERVAL_MS).unref();

  /** Sends a push to one user or to all. */
  app.post<{ Body: Sending }>("/operator/pushes", async ({ body }) => {
    const { way = "arriving", userId, message } = body ?? {};
    if (!PUSH_WAYS.includes(way) || typeof message !== "object") throw badRequest("No such push");
    // These messages are written separately for each user, so they can't share one push like the
    // others, and the device counts have to be added up.
    if (message.tavio_data?.type === CONTACT.tavio_data.type) {
      const userIds = userId ? [userId] : [...getUserIds()];
      const counts = await Promise.all(userIds.map((id) => sendCharacterMessage(id, way, message)));
      return { devices: sum(counts) };
    }
    // Without a userId, each known device matches.
    const devices = [...world.devices].filter(([, device]) => !userId || device.userId === userId);
    pushes.send(
      devices.map(([id]) => id),
      way,
      { ...message },
    );
    const { title = "", body: text = "" } = message.notification ?? {};
    // Somebody with two devices gets the push on both but only one alarm.
    for (const person of new Set(devices.map(([, device]) => device.userId)))
      alarms.add(person, { push: { title, body: text }, appLink: message.data?.appLink ?? "" });
    return { devices: devices.length };
  });
};
