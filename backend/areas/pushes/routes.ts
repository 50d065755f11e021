import type { Area } from "../../core/Area";
import { badRequest } from "../../core/HttpError";
import { createAlarms } from "../alarms/createAlarms";
import { createPushes, PUSH_WAYS, type PushPermission, type PushWay } from "./createPushes";
import { drawSettingsPage } from "./settingsPage";

const PERMISSIONS: PushPermission[] = ["granted", "undecided", "denied"];

type Device = { Params: { deviceId: string } };
type Message = { notification?: { title?: string; body?: string }; data?: { appLink?: string } };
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
      const permission = PERMISSIONS.find((each) => each === body?.permission);
      if (!permission) throw badRequest("No such permission");
      pushes.permit(params.deviceId, permission);
      return { permission };
    },
  );

  app.get<Device>("/services/push/:deviceId/settings", ({ params }, reply) => {
    reply.type("text/html").send(drawSettingsPage(pushes.permissionOf(params.deviceId) === "granted"));
  });

  /** Sends a push to the devices of one person, or to all. */
  app.post<{ Body: Sending }>("/operator/pushes", ({ body }) => {
    const { way = "arriving", userId, message } = body ?? {};
    if (!PUSH_WAYS.includes(way) || typeof message !== "object") throw badRequest("No such push");
    const devices = [...world.devices].filter(([, device]) => !userId || device.userId === userId);
    pushes.send(
      devices.map(([id]) => id),
      way,
      { ...message },
    );
    const { title = "", body: text = "" } = message.notification ?? {};
    for (const person of new Set(devices.map(([, device]) => device.userId)))
      alarms.add(person, { push: { title, body: text }, appLink: message.data?.appLink ?? "" });
    return { devices: devices.length };
  });
};
