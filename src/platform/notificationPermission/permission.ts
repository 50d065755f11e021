import { getUniqueDeviceId } from "@/platform/deviceInfo";
import { ENV } from "@/platform/env";
import { askSystemQuestion } from "./askSystemQuestion";

type Permission = "granted" | "undecided" | "denied";

const getAddress = async () => `${ENV.PUSH_URL}/${encodeURIComponent(await getUniqueDeviceId())}/permission`;

/** The push service knows what this device allows. */
async function readPermission(): Promise<Permission> {
  const answer = await fetch(await getAddress());
  if (!answer.ok) throw new Error(`The push service answered ${answer.status}`);
  return (await answer.json()).permission;
}

export const checkNotificationPermission = async (): Promise<boolean> =>
  (await readPermission()) === "granted";

/** The question is put once; what has been refused is changed in the device's settings only. */
export async function requestNotificationPermission(): Promise<boolean> {
  const known = await readPermission();
  if (known !== "undecided") return known === "granted";
  const isGranted = await askSystemQuestion("타비오에서 알림을 보내도록 허용할까요?");
  const permission: Permission = isGranted ? "granted" : "denied";
  await fetch(await getAddress(), {
    method: "PUT",
    headers: { "Content-Type": "application/json" },
    body: JSON.stringify({ permission }),
  });
  return isGranted;
}
