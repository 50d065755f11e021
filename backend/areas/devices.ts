/*
 * Keeps one push token per device, filed under the device-id header together with its user.
 */
import type { Area } from "../core/createService";
import { badRequest } from "../core/HttpError";
import { createPushes } from "./pushes/createPushes";

export const deviceRoutes: Area = ({ world, services: { tavio } }) => {
  const pushes = world.part(createPushes);
  tavio.post("/device/token", ({ user, body, request }) => {
    if (typeof body.deviceToken !== "string") throw badRequest("deviceToken is missing");
    const id = String(request.headers["device-id"]);
    // Must run before the new entry is stored, since it compares with the previous user. A new
    // token for the same user keeps the device's pushes.
    if (world.devices.get(id)?.userId !== user.id) pushes.forget(id);
    world.devices.set(id, { userId: user.id, token: body.deviceToken });
  });

  tavio.delete("/device/token", ({ request }) => {
    const id = String(request.headers["device-id"]);
    world.devices.delete(id);
    pushes.forget(id);
  });
};
