/*
 * Draws the switch for adult works and leaves its value and its press to the hook. With no profile
 * in the store the value reads as off, so the switch is disabled until the real setting is there.
 */
import { Toggle } from "@/components/common/design/Toggle";
import { useIsAllowSensitiveContentStatus } from "./useIsAllowSensitiveContentStatus";

/** It moves once the profile says so. */
export function AllowSensitiveContentsToggle() {
  const { isAllowSensitiveContents, isKnown, onPressAllowSensitiveContentsToggle } =
    useIsAllowSensitiveContentStatus();
  return (
    <Toggle
      value={isAllowSensitiveContents}
      disabled={!isKnown}
      accessibilityLabel="장르별 성인작 보기"
      onColor="brandStroke"
      offColor="lineGray3"
      thumbColor="whiteAllMode"
      onPress={onPressAllowSensitiveContentsToggle}
    />
  );
}
