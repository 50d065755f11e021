import { AnimationExample } from "./device/AnimationExample";
import { DateExample } from "./device/DateExample";
import { SharingExample } from "./device/SharingExample";

export default function DeviceSection() {
  return (
    <>
      <DateExample />
      <SharingExample />
      <AnimationExample />
    </>
  );
}
