import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import { forgetPerson } from "./forgetPerson";
import { leaveSession } from "./leaveSession";

/** Nothing of whoever was here last stays on this device, also when their session had ended before. */
export function clearDevice() {
  if (useCurrentUserStore.getState().currentUser) leaveSession();
  else forgetPerson();
}
