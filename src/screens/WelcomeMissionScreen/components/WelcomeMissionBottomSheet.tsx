/*
 * Confirms a claimed step in a bottom sheet, with one button that hands the step back to the
 * owner. Step 2 shows the paid amount, its expiry date and a picture; other steps show a short
 * line and the progress bar. It neither closes itself nor logs anything: onClose has to do both.
 */
import { Button } from "@/components/common/design/Button";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { Image } from "@/components/common/images/Image";
import { getWelcomeMissionPicture } from "@/features/welcomeMission/steps";
import { WelcomeMissionProgressBar } from "./WelcomeMissionProgressBar";

type Props = {
  step: number;
  /**
   * Becomes 0 when the claim's answer holds no amount. Only step 2 displays it.
   */
  pebbitQuantity?: number;
  /**
   * Printed as it comes, so the owner formats it.
   */
  pebbitExpiredAt: string;
  onClose: (step: number) => void;
};

/** After a claimed step. The second one pays for what the third needs. */
export function WelcomeMissionBottomSheet({ step, pebbitQuantity = 0, pebbitExpiredAt, onClose }: Props) {
  // One flag switches the colour, the text and the picture together, so they cannot disagree.
  const isPaid = step === 2;
  return (
    <VStack alignItems="center" ph={20} pt={40} pb={8} gap={24}>
      <VStack alignItems="center" gap={12}>
        <Typo size="xl" weight="bold" role="heading">
          <Typo size="xl" weight="bold" fontColor={isPaid ? "brand" : "primary"}>
            {step}단계
          </Typo>
          {" 미션 성공!"}
        </Typo>
        {isPaid ? (
          <>
            <Typo leading="paragraph" textAlign="center">
              다음 미션에 필요한
              <Typo leading="paragraph" weight="bold">{` 페빗 ${pebbitQuantity}개`}</Typo>를 드렸어요.
              {"\n"}다음 미션에 바로 도전하세요.
            </Typo>
            <Typo size="xs" fontColor="lineGray2">{`(${pebbitExpiredAt}까지 사용 가능)`}</Typo>
          </>
        ) : (
          <Typo leading="paragraph">바로 다음 미션에 도전하세요</Typo>
        )}
      </VStack>
      {isPaid ? (
        <Image uri={getWelcomeMissionPicture("2_clear")} width={100} height={80} />
      ) : (
        <WelcomeMissionProgressBar completedStep={step} />
      )}
      <Button label="확인" fullWidth onPress={() => onClose(step)} />
    </VStack>
  );
}
