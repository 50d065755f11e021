/*
 * Stores the push token of a device with its user, and removes it again; a second registration of
 * the same device replaces the first.
 */
import type { Area } from "../../core/Area";
import { badRequest } from "../../core/HttpError";

export const deviceRoutes: Area = ({ world, services: { tavio } }) => {
  tavio.post("/device/token", ({ user, body, request }) => {
    if (typeof body?.deviceToken !== "string") throw badRequest("deviceToken is missing");
    world.devices.set(String(request.headers["device-id"]), { userId: user.id, token: body.deviceToken });
  });

  tavio.delete("/device/token", ({ request }) => {
    world.devices.delete(String(request.headers["device-id"]));
  });
};
