/*
 * Fills the shared picture sheet with a warning about unsettling monsters and hands the confirm
 * press to the caller, which decides what happens next.
 */
import { getARPGPictureUrl } from "@/features/arpg/pictures";
import { PictureSheet } from "./PictureSheet";

const PICTURE = getARPGPictureUrl("/tavio/graphics/arpg/warning_thumbnail.webp");

export const ARPGContentsWarningBottomSheet = ({
  onPressContentsWarningConfirm,
}: {
  onPressContentsWarningConfirm: () => void;
}) => (
  <PictureSheet
    picture={PICTURE}
    title="콘텐츠 경고"
    lines={["다소 불쾌하거나 무서운 외형의", "몬스터가 등장할 수 있으니,", "플레이 시 주의하시기 바랍니다."]}
    onPressConfirm={onPressContentsWarningConfirm}
  />
);
