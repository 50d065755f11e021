/*
 * Shows a 36 by 36 check picture whose file name is the given name.
 */
import { Image } from "@/components/common/images/Image";
import { getARPGPictureUrl } from "@/features/arpg/pictures";

export const CheckIcon = ({ name }: { name: "changed" | "dice" | "dice-death" | "failure" | "success" }) => (
  <Image uri={getARPGPictureUrl(`/tavio/arpg/check/${name}.webp`)} width={36} height={36} />
);
