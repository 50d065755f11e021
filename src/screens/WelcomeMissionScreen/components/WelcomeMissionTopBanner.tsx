/*
 * Shows the mission banner, sized by the window: 35% of the width from 700 upwards, otherwise 92%.
 */
import { VStack } from "@/components/common/design/stacks/VStack";
import { CommonImage } from "@/components/common/images/CommonImage";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { getWelcomeMissionPicture } from "@/features/welcomeMission/steps";

const TABLET_MIN_WIDTH = 700;
const RATIO = 1.84;

export function WelcomeMissionTopBanner() {
  const { width } = useWindowFrame();
  // A width of 1000 gives 350 and drops the fixed ratio; 400 gives 368 and keeps it.
  const isTablet = width >= TABLET_MIN_WIDTH;
  return (
    <VStack alignItems="center" pv={12}>
      <CommonImage
        uri={getWelcomeMissionPicture("banner_app")}
        width={width * (isTablet ? 0.35 : 0.92)}
        defaultAspectRatio={RATIO}
        useFixedAspectRatio={!isTablet}
        loadingBackgroundColor="blackAllMode"
        noAnimation
      />
    </VStack>
  );
}
