/*
 * Explains play on a single sheet page: a header, two pictures with centred lines of text and a
 * button to confirm. The header's close button and the confirm button call the same onPressHide,
 * so both end the sheet in the same way. The hook at the end passes the content to
 * useGuidelineSheet under its own agreement type, so having read the other introduction doesn't
 * count for this one.
 */
import { PixelRatio } from "react-native";
import { Button } from "@/components/common/design/Button";
import { useColors } from "@/components/common/design/hooks/useColors";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { PebbitIcon } from "@/components/common/icons/appIcons";
import { Image } from "@/components/common/images/Image";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { getPartyPicture } from "@/features/partyChat/profiles";
import { GuidelineHeader, type GuidelineProps, useGuidelineSheet } from "./useGuidelineSheet";

/**
 * Width that the picture leaves free in the window, both sides together. The sheet's own padding
 * takes 40 of it, and the centred column splits the other 23.
 */
const HORIZONTAL_SPACE = 63;
/**
 * Height divided by width. In a window 375 wide, the picture is 375 - 63 = 312 wide and 166 high.
 */
const RATIO = 166 / 312;

/**
 * The size is computed from the window before the image has loaded, so the text below doesn't jump
 * when it arrives.
 */
function Picture({ name }: { name: string }) {
  const { isDark } = useColors();
  const width = useWindowFrame().width - HORIZONTAL_SPACE;
  const height = PixelRatio.roundToNearestPixel(width * RATIO);
  return <Image uri={getPartyPicture(name, isDark)} width={width} height={height} />;
}

/**
 * Takes one string and is used once per printed line, so the breaks stay where the texts were
 * split.
 */
const Line = ({ children }: { children: string }) => (
  <Typo size="sm" weight="medium" leading="paragraph" textAlign="center">
    {children}
  </Typo>
);

const SmallLine = ({ children }: { children: string }) => (
  <Typo size="xs" leading="paragraph" fontColor="lineGray2" textAlign="center">
    {children}
  </Typo>
);

/** Explains how a party is played. */
const PartyChatPlayGuidelineBottomSheetContent = ({ onPressHide }: GuidelineProps) => (
  <VStack gap={28} ph={20} pt={24} pb={16}>
    <GuidelineHeader title="파티챗 사용법" onPressHide={onPressHide} />
    <VStack alignItems="center" gap={16}>
      <Picture name="info_1" />
      <VStack alignItems="center">
        <Line>파티챗 시작 전까지 자유로운 대화와</Line>
        <Line>프로필 변경이 가능해요.</Line>
        <Line>(페빗는 소진되지 않아요)</Line>
      </VStack>
    </VStack>
    <VStack alignItems="center" gap={16}>
      <Picture name="info_2" />
      <VStack alignItems="center" gap={8}>
        <VStack alignItems="center">
          <Line>방장이 시작하기 버튼을 누르면 파티챗 시작!</Line>
          <Line>새로운 세계에서 함께 이야기를 만들어 보세요.</Line>
        </VStack>
        <HStack alignItems="center" gap={4}>
          <Line>메가톡 2.0, 맥스톡 1.0</Line>
          <PebbitIcon width={16} height={16} />
          <Typo size="sm" weight="semibold" fontColor="blue">
            25개
          </Typo>
          <Line>동일</Line>
        </HStack>
        <VStack alignItems="center">
          <SmallLine>(메시지 전송 시 페빗 소진)</SmallLine>
          <SmallLine>Tip. 이모티콘은 페빗가 소진되지 않아요!</SmallLine>
        </VStack>
      </VStack>
    </VStack>
    <Button label="확인했어요" size="large" fullWidth onPress={onPressHide} />
  </VStack>
);

/** Shows the explanation once, when the user first enters a party. */
export const useCheckPartyChatPlayGuideline = () =>
  useGuidelineSheet({
    type: "PARTY_CHAT_PLAY_GUIDE",
    label: "파티챗 사용법",
    Content: PartyChatPlayGuidelineBottomSheetContent,
  });
