/*
 * Shows a signed number with a matching picture, both picked by whether the change is above zero.
 */
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import { Image } from "@/components/common/images/Image";
import { STAT_FALL_IMAGE_URL, STAT_RISE_IMAGE_URL } from "@/services/links/images";

const LOOKS = {
  rise: { sign: "+", color: "brandStroke", picture: STAT_RISE_IMAGE_URL },
  fall: { sign: "-", color: "blue", picture: STAT_FALL_IMAGE_URL },
} as const;

/** By how much a stat has risen or fallen. */
export function StatChange({ change }: { change: number }) {
  // The sign comes from the look and the digits from the absolute value, so -3 reads "- 3" and not
  // "- -3".
  const { sign, color, picture } = LOOKS[change > 0 ? "rise" : "fall"];
  return (
    <HStack alignItems="center" gap={4}>
      <Typo size="sm" weight="medium" fontColor={color}>
        {`${sign} ${Math.abs(change)}`}
      </Typo>
      <Image uri={picture} width={16} height={16} />
    </HStack>
  );
}
