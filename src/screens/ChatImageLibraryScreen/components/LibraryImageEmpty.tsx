/*
 * Fills the space of the image grid with a centered picture and two lines of text when the
 * selected filter has no images.
 */
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { Image } from "@/components/common/images/Image";
import { EMPTY_CASE_IMAGE_URL } from "@/services/links/images";
import type { ChatImageLibraryFilterType } from "../ChatImageLibraryContext";

/**
 * The wording depends on the filter's type, not its id, so filters of one type share it. Record
 * makes the compiler require an entry for each type.
 */
const TEXTS: Record<ChatImageLibraryFilterType, { title: string; line: string }> = {
  STARTING_SET: {
    title: "제작자가 등록한 이미지가 없어요",
    line: "이미지가 등록되면 여기서 모아볼 수 있어요",
  },
  GENERATED: { title: "아직 이미지가 없어요", line: "이미지가 생성되면 여기서 모아볼 수 있어요" },
};

export const LibraryImageEmpty = ({ type }: { type: ChatImageLibraryFilterType }) => (
  <VStack flex={1} alignItems="center" justifyContent="center" gap={8} ph={20} pb={20}>
    <Image uri={EMPTY_CASE_IMAGE_URL.DEFAULT} width={80} height={80} />
    <Typo size="lg" weight="semibold" textAlign="center">
      {TEXTS[type].title}
    </Typo>
    <Typo size="sm" weight="medium" fontColor="lineGray1" textAlign="center">
      {TEXTS[type].line}
    </Typo>
  </VStack>
);
