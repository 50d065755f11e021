/*
 * Shows the terms for fan fiction in a sheet and holds back publishing until the author agrees.
 * `useFanficConsentGate` keeps the pending request, and the sheet is visible as long as there is
 * one. Confirming clears the request and passes a consent record to its callback, while dismissing
 * only clears it. The screen has to connect the gate's `visible` and handlers to the sheet.
 */
import { useState } from "react";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo, type TypoProps } from "@/components/common/design/Typo";
import { ScrollBottomSheet } from "@/components/common/sheets/ScrollBottomSheet";
import type { FanficConsent } from "@/features/myContent/records";
import { PublishConsent, type PublishConsentProps } from "./PublishConsent";

/** The numbered clauses that an author of fan fiction agrees to. */
const CONSENT_ITEMS: { title: string; paragraphs: string[] }[] = [
  {
    title: "대상 콘텐츠",
    paragraphs: [
      "'오리지널 작품·시리즈'는 크리에이터가 경제적·상업적 권리를 회사에 넘긴 작품과 시리즈를 말합니다. '2차 창작 콘텐츠'는 오리지널의 등장인물, 이야기, 설정, 세계관, 명칭, 관계를 활용해 만든 모든 파생·각색 콘텐츠를 말하며 매체를 가리지 않습니다. '크리에이터'는 회사에 등록해 공식 크리에이터로 승인받은 회원을 말합니다.",
    ],
  },
  {
    title: "권리 귀속 및 이용",
    paragraphs: [
      "회사는 2차 창작 콘텐츠를 오리지널과 함께 관리합니다. 2차 창작 콘텐츠에 대한 2차적저작물작성권을 포함한 모든 저작재산권은 업로드와 동시에 회사에 귀속됩니다.",
      "회사는 2차 창작 콘텐츠를 기간 제한 없이 국내외 서비스에서 이용, 각색, 홍보할 수 있고 제3자에게 편집을 맡길 수 있으며, 뛰어난 작품을 오리지널로 표시할 수 있습니다.",
    ],
  },
  {
    title: "저작인격권 불행사",
    paragraphs: [
      "회원은 제2항에 따른 이용에 대하여 저작인격권을 행사하지 않습니다.",
      "회원의 이름을 표시할지, 어떻게 표시할지는 회사가 정합니다.",
    ],
  },
  {
    title: "동일 IP 권리 범주 관리",
    paragraphs: [
      "2차 창작 콘텐츠는 오리지널과 동일한 지식재산권(IP)의 일부로 관리되며, 같은 정산 기준이 적용됩니다.",
    ],
  },
  {
    title: "2차 창작 콘텐츠 관련 정산",
    paragraphs: [
      "회원이 정산 기간에 크리에이터 자격을 유지하는 동안, 회사는 해당 콘텐츠에 사용된 유료 페빗의 1.5%에 해당하는 금액을 현금으로 지급합니다.",
      "그 밖의 일시금이나 혜택은 지급되지 않습니다.",
    ],
  },
  {
    title: "진술 및 보증",
    paragraphs: [
      "회원은 2차 창작 콘텐츠가 제3자의 권리를 침해하지 않음을 보증하며, 같거나 비슷한 콘텐츠를 다른 곳에 게시하거나 제3자에게 제공하지 않습니다.",
    ],
  },
  {
    title: "기타",
    paragraphs: [
      "여기에서 정하지 않은 사항은 이용약관과 오리지널에 관한 기존 계약을 따릅니다.",
      "이 동의는 전자적 방식으로 체결할 수 있으며, 서면 서명과 같은 효력을 가집니다.",
    ],
  },
];

/**
 * Everything except `visible` is passed through to `PublishConsent` at the end of the terms.
 */
type Props = PublishConsentProps & { visible: boolean };

/**
 * The only snap point, with dynamic sizing turned off: the sheet keeps this height and the long
 * text scrolls inside it.
 */
const HEIGHT = "80%";
/**
 * A fixed width makes the clause texts start at the same edge, whatever digit precedes them.
 */
const NUMBER_WIDTH = 20;
/**
 * Serves as the visible heading and as the sheet's accessibility label, so the two stay the same.
 */
const TITLE = "타비오 오리지널 2차 창작 콘텐츠 제작·발행 동의";
const textProps: TypoProps = { size: "sm", leading: "paragraph" };

/**
 * Clause numbers come from the array position, so inserting or moving a clause renumbers those
 * after it. One clause refers to another by number in its text, and that reference has to be
 * adjusted by hand. Titles are React keys and must be unique, as must the paragraphs within a
 * clause.
 */
const Consent = (props: PublishConsentProps) => (
  <VStack ph={20} pt={12} pb={20} gap={24}>
    <VStack gap={8}>
      <Typo size="lg" leading="paragraph" weight="semibold" accessibilityRole="header">
        {TITLE}
      </Typo>
      <Typo {...textProps} fontColor="lineGray1">
        타비오 오리지널의 작품과 시리즈로 2차 창작 콘텐츠를 만들어 발행할 때 적용되는 내용이에요. 아래 항목을
        잘 읽고 동의 여부를 선택해 주세요.
      </Typo>
    </VStack>
    <VStack gap={16}>
      {CONSENT_ITEMS.map(({ title, paragraphs }, index) => (
        <HStack key={title} alignItems="flex-start">
          <Typo {...textProps} weight="medium" style={{ width: NUMBER_WIDTH }}>{`${index + 1}.`}</Typo>
          <VStack flex={1} gap={4}>
            <Typo {...textProps} weight="medium">
              {title}
            </Typo>
            {paragraphs.map((paragraph) => (
              <Typo key={paragraph} {...textProps} weight="regular" fontColor="lineGray1">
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

/** Asks for the author's consent before a fan fiction becomes public. */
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

/**
 * One attempt to publish. The gate reads `sourceSeriesId` and `onConfirm`; `storyId` is just
 * carried along in `pending`.
 */
export type FanficConsentRequest = {
  storyId: string;
  sourceSeriesId: string;
  onConfirm: (consent: FanficConsent) => void;
};

/** Waits for the author's consent before publishing a fan fiction. A new request replaces the pending one. */
export function useFanficConsentGate() {
  // Holds one request at most. A replaced request is dropped without its `onConfirm` being called.
  const [pending, setPending] = useState<FanficConsentRequest>();
  // `visible` is derived from `pending`, so the two can't disagree. The cast on `request` narrows
  // the state setter, so callers can pass neither undefined nor an updater function.
  return {
    pending,
    visible: pending !== undefined,
    request: setPending as (request: FanficConsentRequest) => void,
    // Clears the request before calling back, so a new request made inside `onConfirm` isn't wiped
    // out. The local `pending` still refers to the confirmed one. Without a pending request,
    // nothing happens.
    handleConfirm() {
      if (!pending) return;
      setPending(undefined);
      pending.onConfirm({ consented: true, isFanfic: true, sourceSeriesId: pending.sourceSeriesId });
    },
    // Dropping the request is the refusal: `onConfirm` isn't called, and the requester gets no
    // notice.
    handleDismiss: () => setPending(undefined),
  };
}
