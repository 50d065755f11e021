/*
 * Fills `ResultSheet` with the congratulation and, if an email address is known, the announcement
 * that someone will write to it.
 */
import { Typo } from "@/components/common/design/Typo";
import { ORIGINALS_IMAGE_URL } from "@/features/myContent/images";
import { ResultSheet } from "./ResultSheet";

/**
 * Without an `email` the whole contact sentence is dropped, so no text with a gap in it appears.
 */
type Props = { email?: string; callback: () => void };

export const TavioOriginalApprovedBottomSheet = ({ email, callback }: Props) => (
  <ResultSheet imageUrl={ORIGINALS_IMAGE_URL.APPROVED} callback={callback}>
    <Typo size="lg" weight="semibold">
      축하합니다!
    </Typo>
    <Typo weight="medium" textAlign="center">
      <Typo weight="medium" fontColor="brandStroke">
        타비오 오리지널
      </Typo>
      {" 심사를 합격했어요."}
    </Typo>
    {email ? (
      <Typo size="sm" leading="paragraph" fontColor="lineGray1" textAlign="center">
        {`정식 런칭 및 계약을 위해 ${email}로\n담당자가 연락드릴 예정입니다. 다시 한번 축하드립니다!`}
      </Typo>
    ) : null}
  </ResultSheet>
);
