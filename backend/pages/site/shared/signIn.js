import { askApp, request } from "./bridge.js";
import { createId } from "./createId.js";

/** Idempotency keys by credentials, so that a repeated request opens the same session. */
const keys = new Map();

/** Opens a session and passes it to the app. */
export async function signIn(credentials) {
  const deviceId = await askApp("get_airbridge_uuid");
  const name = JSON.stringify(credentials);
  if (!keys.has(name)) keys.set(name, createId());
  const tokens = await request("POST", "/api/auth/v2/session", { ...credentials, deviceId }, keys.get(name));
  const answer = await askApp("authenticate", tokens);
  if (!answer?.success) throw new Error(answer?.message ?? "로그인하지 못했어요. 잠시 후 다시 시도해 주세요");
}
