/*
 * Lays out a small picture, a title and centred lines of text above a full-width confirm button.
 * Callers supply the content and the reaction to the press; the layout keeps no state and does not
 * close itself.
 */
import { Button } from "@/components/common/design/Button";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { Image } from "@/components/common/images/Image";
import { BOTTOM_SHEET_PADDING_TOP } from "@/components/common/layouts/layout";

type Props = {
  picture: string;
  title: string;
  /**
   * Each string becomes its own row and its own React key, so no two may be equal.
   */
  lines: string[];
  paddingBottom?: number;
  onPressConfirm: () => void;
};

export const PictureSheet = ({ picture, title, lines, paddingBottom = 0, onPressConfirm }: Props) => (
  <VStack ph={20} gap={24} style={{ paddingTop: BOTTOM_SHEET_PADDING_TOP, paddingBottom }}>
    <VStack alignItems="center" gap={12}>
      <Image uri={picture} width={80} height={80} />
      <Typo size="lg" weight="semibold">
        {title}
      </Typo>
      <VStack alignItems="center">
        {lines.map((line) => (
          <Typo key={line} leading="paragraph" weight="medium" fontColor="lineGray1" textAlign="center">
            {line}
          </Typo>
        ))}
      </VStack>
    </VStack>
    <Button fullWidth label="확인" onPress={onPressConfirm} />
  </VStack>
);
