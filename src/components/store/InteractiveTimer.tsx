/*
 * Lets someone edit an offer's texts, prices and remaining time, then preview it as a running
 * promotion. The inputs hold strings; starting converts them into a promotion with a fresh
 * deadline, which is kept apart from the fields being edited. Each start also raises a counter
 * used as the preview's key, so the item is mounted anew.
 */
import { useState } from "react";
import type { KeyboardTypeOptions } from "react-native";
import { Button } from "@/components/common/design/Button";
import { Input } from "@/components/common/design/Input";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import type { PromotionDTO } from "@/features/wallet/records";
import { PromotionProductItem } from "./PromotionProductItem";

type Props = { promotion: PromotionDTO; onPress: (productId: string) => void };

/**
 * Starts the form at one minute, whatever deadline the given promotion has.
 */
const TIME = { hours: "0", minutes: "1", seconds: "0" };

/**
 * Numbers become strings because the text inputs work on strings; toPromotion turns them back.
 */
const getFields = (promotion: PromotionDTO) => ({
  ...TIME,
  title: promotion.title,
  productName: promotion.productName,
  bonusQuantity: String(promotion.bonusQuantity),
  originalPrice: String(promotion.originalPrice),
  discountedPrice: String(promotion.discountedPrice),
  discountRate: String(promotion.discountRate),
  buttonLabel: promotion.buttonLabel,
});

/**
 * Derived from getFields, so a field added there is at once a valid name for an input.
 */
type Fields = ReturnType<typeof getFields>;

/**
 * Empty or unreadable text counts as 0: "abc" gives NaN, which falls through to 0.
 */
const toNumber = (text: string) => Number(text) || 0;

/**
 * Spreading given first keeps whatever the form doesn't edit.
 */
const toPromotion = (given: PromotionDTO, fields: Fields): PromotionDTO => {
  const { hours, minutes, seconds, title, productName, buttonLabel } = fields;
  // For example, "0", "1" and "30" make 0 + 60 + 30 = 90 seconds, so expiresAt lies 90,000 ms
  // after the call.
  const total = toNumber(hours) * 3600 + toNumber(minutes) * 60 + toNumber(seconds);
  return {
    ...given,
    title,
    productName,
    buttonLabel,
    bonusQuantity: toNumber(fields.bonusQuantity),
    originalPrice: toNumber(fields.originalPrice),
    discountedPrice: toNumber(fields.discountedPrice),
    discountRate: toNumber(fields.discountRate),
    expiresAt: new Date(Date.now() + total * 1000).toISOString(),
  };
};

/** An offer with editable time and prices, for the catalogue. */
export function InteractiveTimer({ promotion, onPress }: Props) {
  // The initialiser runs only on mount, so a later promotion prop reaches the fields only through
  // reset.
  const [fields, setFields] = useState(() => getFields(promotion));
  const [shown, setShown] = useState<PromotionDTO>();
  const [round, setRound] = useState(0);

  // A plain function and not a component: a component defined inside the render would be a new
  // type each time, remounting the input and losing focus while typing.
  const field = (name: keyof Fields, label: string, keyboardType?: KeyboardTypeOptions) => (
    <VStack flex={1} gap={4}>
      <Typo size="xs" fontColor="mutedForeground">
        {label}
      </Typo>
      <Input
        accessibilityLabel={label}
        clearable={false}
        keyboardType={keyboardType}
        value={fields[name]}
        onChangeText={(text) => setFields((known) => ({ ...known, [name]: text }))}
      />
    </VStack>
  );

  // The deadline counts from this press. Later edits stay out of the preview until the next start.
  function start() {
    setShown(toPromotion(promotion, fields));
    setRound(round + 1);
  }
  // Removes the preview as well. round keeps its value, so the next start still gets an unused
  // key.
  function reset() {
    setFields(getFields(promotion));
    setShown(undefined);
  }

  return (
    <VStack gap={12}>
      <Typo weight="bold">타이머 설정</Typo>
      <HStack gap={8}>
        {field("hours", "시", "number-pad")}
        {field("minutes", "분", "number-pad")}
        {field("seconds", "초", "number-pad")}
      </HStack>
      <Typo weight="bold">프로모션 정보</Typo>
      {field("title", "타이틀")}
      <HStack gap={8}>
        {field("productName", "상품명")}
        {field("bonusQuantity", "보너스", "number-pad")}
      </HStack>
      <HStack gap={8}>
        {field("originalPrice", "원가", "number-pad")}
        {field("discountedPrice", "할인가", "number-pad")}
        {field("discountRate", "할인율(%)", "number-pad")}
      </HStack>
      {field("buttonLabel", "버튼 텍스트")}
      <HStack gap={8}>
        <Button flex={1} label="타이머 시작" onPress={start} />
        <Button flex={1} variant="secondary" label="리셋" onPress={reset} />
      </HStack>
      {shown && <PromotionProductItem key={round} promotion={shown} onPress={onPress} />}
    </VStack>
  );
}
