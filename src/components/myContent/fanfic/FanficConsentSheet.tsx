/*
 * Shows the numbered terms for fan fiction in a bottom sheet and closes them with the
 * `PublishConsent` controls. `FanficConsentSheet` keeps `visible` for the sheet itself and passes
 * the other props through `Consent` to those controls. It holds no state, so the author's answer
 * leaves through the callbacks in the props.
 */
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo, type TypoProps } from "@/components/common/design/Typo";
import { ScrollBottomSheet } from "@/components/common/sheets/ScrollBottomSheet";
import { PublishConsent, type PublishConsentProps } from "@/components/myContent/PublishConsent";
import { CONSENT_ITEMS } from "./CONSENT_ITEMS";

type Props = PublishConsentProps & { visible: boolean };

/**
 * With dynamic sizing off, the sheet takes this share of the height however long the terms are.
 */
const HEIGHT = "80%";
/**
 * A fixed width keeps the text of all items on one left edge, whether the number has one digit or
 * two.
 */
const NUMBER_WIDTH = 20;
const TITLE = "타비오 오리지널 2차 창작 콘텐츠 제작·발행 동의";
const text: TypoProps = { size: "sm", leading: "paragraph" };

/**
 * Titles and paragraphs double as React keys, so titles must differ within the list and paragraphs
 * within their item. The numbers come from the array index: the item at index 0 reads "1.", and
 * reordering `CONSENT_ITEMS` renumbers it.
 */
const Consent = (props: PublishConsentProps) => (
  <VStack ph={20} pt={12} pb={20} gap={24}>
    <VStack gap={8}>
      <Typo size="lg" leading="paragraph" weight="semibold" accessibilityRole="header">
        {TITLE}
      </Typo>
      <Typo {...text} fontColor="lineGray1">
        타비오 오리지널의 작품과 시리즈로 2차 창작 콘텐츠를 만들어 발행할 때 적용되는 내용이에요. 아래 항목을
        잘 읽고 동의 여부를 선택해 주세요.
      </Typo>
    </VStack>
    <VStack gap={16}>
      {CONSENT_ITEMS.map(({ title, paragraphs }, index) => (
        <HStack key={title} alignItems="flex-start">
          <Typo {...text} weight="medium" style={{ width: NUMBER_WIDTH }}>{`${index + 1}.`}</Typo>
          <VStack flex={1} gap={4}>
            <Typo {...text} weight="medium">
              {title}
            </Typo>
            {paragraphs.map((paragraph) => (
              <Typo key={paragraph} {...text} weight="regular" fontColor="lineGray1">
                {paragraph}
              </Typo>
            ))}
          </VStack>
        </HStack>
      ))}
    </VStack>
    <PublishConsent {...props} />
  </VStack>
);

/** Asks the author of a fan fiction to agree to what its publishing means for their rights. */
export const FanficConsentSheet = ({ visible, ...consent }: Props) => (
  <ScrollBottomSheet
    isVisible={visible}
    snapPoints={HEIGHT}
    enableDynamicSizing={false}
    onDismiss={consent.onDismiss}
    accessibilityLabel={TITLE}
  >
    <Consent {...consent} />
  </ScrollBottomSheet>
);
