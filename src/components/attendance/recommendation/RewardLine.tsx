/*
 * Tells the user the reward has arrived and until when it can be used; `expiredAt` is printed as
 * given.
 */
import { Typo } from "@/components/common/design/Typo";

export const RewardLine = ({ expiredAt }: { expiredAt: string }) => (
  <Typo size="xs" leading="paragraph" fontColor="lineGray2" textAlign="center">
    {`출석 페빗 지급 완료!\n(${expiredAt}까지 사용가능)`}
  </Typo>
);
