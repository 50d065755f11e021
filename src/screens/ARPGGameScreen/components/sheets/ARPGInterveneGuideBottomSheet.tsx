/*
 * Fills the shared picture sheet with an introduction to intervening. It asks for extra space
 * below the button, where the shared sheet would add none, and leaves closing to the confirm
 * callback.
 */
import { BOTTOM_SHEET_ADDITIONAL_PADDING_BOTTOM } from "@/components/common/layouts/layout";
import { getARPGPictureUrl } from "@/features/arpg/pictures";
import { PictureSheet } from "./PictureSheet";

const PICTURE = getARPGPictureUrl("/tavio/graphics/arpg/start_thumbnail.webp");

export const ARPGInterveneGuideBottomSheet = ({
  onPressInterventionGuideConfirm,
}: {
  onPressInterventionGuideConfirm: () => void;
}) => (
  <PictureSheet
    picture={PICTURE}
    title="개입을 시작합니다"
    lines={[
      "기적이 클수록 실패의 그림자도 짙어집니다.",
      "무모한 개입은 언제나 실패를 품고 있습니다.",
      "하지만 대가를 치르면 운명조차 새로 쓸 수 있습니다.",
    ]}
    paddingBottom={BOTTOM_SHEET_ADDITIONAL_PADDING_BOTTOM}
    onPressConfirm={onPressInterventionGuideConfirm}
  />
);
