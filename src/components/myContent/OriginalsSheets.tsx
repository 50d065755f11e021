/*
 * Provides the sheets of the originals programme: an introduction for creators and the two results
 * of an application. Both results fill a common ResultSheet, which supplies the heading, the image
 * frame and the confirm button, and add only their own texts. Confirming a result runs the
 * caller's callback and then closes the sheet. The introduction works the other way round: it
 * closes first and then moves to the author's list of works.
 */
import type { ReactNode } from "react";
import { Badge } from "@/components/common/design/Badge";
import { Button } from "@/components/common/design/Button";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { Image } from "@/components/common/images/Image";
import {
  type TrueSheetDescription,
  useCustomScreenTrueSheet,
} from "@/components/common/sheets/CustomScreenTrueSheet";
import { SheetStyle } from "@/components/common/sheets/SheetContent";
import { ORIGINALS_IMAGE_URL } from "@/features/myContent/images";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";

/**
 * Options for whoever shows one of these sheets: the height follows the content, and there is no
 * handle at the top. With a fixed height, the longer rejection text and the shorter approval text
 * would need different values.
 */
export const ORIGINALS_SHEET: TrueSheetDescription["trueSheetProps"] = { detents: ["auto"], grabber: false };

/**
 * The children are the message between the image and the button, centred and spaced by the sheet.
 */
type ResultSheetProps = { imageUrl: string; callback: () => void; children: ReactNode };

/** The result of an application to the originals programme. */
function ResultSheet({ imageUrl, callback, children }: ResultSheetProps) {
  const { hide } = useCustomScreenTrueSheet();
  return (
    <VStack ph={20} {...SheetStyle.normal} gap={24} alignItems="center">
      <Typo size="xl" weight="semibold" accessibilityRole="header">
        심사 결과 안내
      </Typo>
      <Image uri={imageUrl} width={150} height={100} />
      <VStack gap={8} alignItems="center">
        {children}
      </VStack>
      <Button
        fullWidth
        label="확인"
        onPress={() => {
          // Runs before the sheet starts to close and isn't awaited. If it throws, hide isn't
          // reached and the sheet stays open. The callback runs only from this button, so closing
          // the sheet in another way doesn't trigger it.
          callback();
          void hide();
        }}
      />
    </VStack>
  );
}

/**
 * The sentence about getting in touch is built around the email, so it is left out when the
 * address is missing or empty. The congratulations appear either way.
 */
type TavioOriginalApprovedBottomSheetProps = { email?: string; callback: () => void };

export const TavioOriginalApprovedBottomSheet = ({
  email,
  callback,
}: TavioOriginalApprovedBottomSheetProps) => (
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

/**
 * The name serves as the badge label and as the React key, so each reward needs a different one.
 * The order here is the order on the sheet.
 */
const REWARDS = [
  {
    name: "콘텐츠 구매금",
    text: "타비오 오리지널에 선정되면 콘텐츠 구매금 30만원을 받을 수 있어요",
    imageUrl: ORIGINALS_IMAGE_URL.PURCHASE,
  },
  {
    name: "러닝 개런티",
    text: "타비오 오리지널에 사용된 유료 페빗의 5%를 현금으로 받을 수 있어요",
    imageUrl: ORIGINALS_IMAGE_URL.GUARANTEE,
  },
];

/** Introduces the originals programme to creators. */
export function TavioOriginalInfoBottomSheet() {
  const { hide } = useCustomScreenTrueSheet();
  const navigation = useRootNavigation();

  // Waits until the sheet has closed, so that the change of screen doesn't happen beneath it. If
  // hide rejects, the creator stays on the current screen.
  async function openMyContent() {
    await hide();
    // The list is a tab, so it is reached by naming the tab navigator and then the screen inside
    // it.
    navigation.navigate("BottomTabNavigator", { screen: "MyContentScreen" });
  }

  return (
    <VStack ph={20} {...SheetStyle.normal} gap={24}>
      <VStack gap={8}>
        <Typo size="xl" weight="semibold" accessibilityRole="header">
          타비오 오리지널 안내
        </Typo>
        <Typo leading="paragraph" fontColor="lineGray1">
          아직 공개하지 않은 스토리가 있다면 타비오 오리지널에 도전해 보세요!
        </Typo>
      </VStack>
      <VStack gap={12}>
        {REWARDS.map(({ name, text, imageUrl }) => (
          <HStack key={name} borderColor="border" borderRadius={12} p={16} gap={12} alignItems="center">
            <VStack flex={1} gap={8} alignItems="flex-start">
              <Badge type="brand" label={name} />
              <Typo size="sm" leading="paragraph" weight="medium">
                {text}
              </Typo>
            </VStack>
            <Image uri={imageUrl} width={80} height={80} />
          </HStack>
        ))}
      </VStack>
      <Button fullWidth label="확인" onPress={() => void openMyContent()} />
    </VStack>
  );
}

/**
 * Takes no details of the work or reasons for the decision; the message is the same for each
 * rejected application.
 */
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
