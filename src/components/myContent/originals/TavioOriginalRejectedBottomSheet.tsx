/*
 * Fills `ResultSheet` with the rejection picture and a fixed message of thanks; the one thing it
 * takes from outside is the callback for the confirm button.
 */
import { Typo } from "@/components/common/design/Typo";
import { ORIGINALS_IMAGE_URL } from "@/features/myContent/images";
import { ResultSheet } from "./ResultSheet";

export const TavioOriginalRejectedBottomSheet = ({ callback }: { callback: () => void }) => (
  <ResultSheet imageUrl={ORIGINALS_IMAGE_URL.REJECTED} callback={callback}>
    <Typo size="lg" weight="semibold" textAlign="center">
      작가님의 도전을 진심으로 응원합니다
    </Typo>
    <Typo size="sm" leading="paragraph" fontColor="lineGray1" textAlign="center">
      타비오 오리지널에 소중한 작품을 보내주셔서 정말 감사합니다. 다만 이번 작품은 함께 하지 못하게 됐습니다.
      다시 한번 타비오 오리지널에 관심을 갖고 지원해 주셔서 감사드리며, 앞으로도 작가님의 멋진 창작 활동을 늘
      응원하겠습니다.
    </Typo>
  </ResultSheet>
);
