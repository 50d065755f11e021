import { useHomeAlarmNudge } from "./useHomeAlarmNudge";

export default function HomeAlarmNudge() {
  useHomeAlarmNudge();
  return null;
}
