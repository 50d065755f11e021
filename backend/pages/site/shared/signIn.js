import { askApp, request } from "./bridge.js";

/** Opens a session for who can prove who they are, and hands it to the app. */
export async function signIn(proof) {
  const deviceId = await askApp("get_airbridge_uuid");
  const tokens = await request("POST", "/api/auth/v2/session", { ...proof, deviceId });
  const answer = await askApp("authenticate", tokens);
  if (!answer?.success) throw new Error("로그인하지 못했어요. 잠시 후 다시 시도해 주세요");
}
