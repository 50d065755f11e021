/*
 * Lets somebody choose how many paid pebbits to give, and reports the choice to the caller. The
 * amount lives in DonationBottomSheet, where step buttons raise it, the maximum button replaces it
 * and the clear button sets it to 0. Steps are checked against the balance rounded down to a full
 * unit, and the give button checks the amount against the balance itself. GiftableBalance shows
 * that balance and keeps its own state for the explanation.
 */
import CircleX from "lucide-react-native/icons/circle-x";
import Info from "lucide-react-native/icons/info";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { Button } from "@/components/common/design/Button";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { useDebouncedCallback } from "@/components/common/hooks/callbacks";
import { PebbitIcon } from "@/components/common/icons/appIcons";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { Tooltip } from "@/components/common/menus/Tooltip";
import { useToast } from "@/components/common/popups/useToast";
import { formatNumberWithCommas } from "@/lib/formatNumber";

/**
 * The tooltip is placed absolutely, so opening it doesn't move the row. `zIndex` lifts the whole
 * row over the siblings that follow, which would otherwise be drawn on top of the tooltip.
 */
const styles = StyleSheet.create({
  row: { zIndex: 1 },
  tooltip: { position: "absolute", right: 0, bottom: 20 },
});

/** The balance of paid pebbits, as free ones can't be given. */
function GiftableBalance({ paidQuantity }: { paidQuantity: number }) {
  // Shared by the info icon, which toggles it, and the tooltip's close button, which sets it to
  // false.
  const [isExplained, setExplained] = useState(false);
  return (
    <View style={styles.row}>
      <HStack alignItems="center" gap={6}>
        <Typo leading="none" weight="medium" fontColor="lineGray1" flex={1}>
          선물할 수 있는 페빗
        </Typo>
        <Typo leading="none" weight="semibold">
          {`${formatNumberWithCommas(paidQuantity)}개`}
        </Typo>
        <ThemedIcon.Pressable
          width={16}
          color="lineGray2"
          hitSlop={12}
          accessibilityRole="button"
          accessibilityLabel="선물할 수 있는 페빗 안내"
          aria-expanded={isExplained}
          onPress={() => setExplained(!isExplained)}
        >
          <Info />
        </ThemedIcon.Pressable>
      </HStack>
      {isExplained && (
        <Tooltip
          position="bottom-right"
          content="유료 페빗만 가능해요"
          closeButtonSize={12}
          onClose={() => setExplained(false)}
          containerStyle={styles.tooltip}
        />
      )}
    </View>
  );
}

/**
 * "MAX" has no number of its own, because the amount it stands for depends on the balance.
 */
type Step = 100 | 1000 | "MAX";

type Props = {
  /** Preselected amount. */
  currentDonation: number;
  /** Only paid pebbits can be given. */
  paidQuantity: number;
  /**
   * Gets the amount on display when the give button is pressed. Nothing in this sheet changes the
   * balance.
   */
  handleDonate: (amount: number) => void;
  onPressNavigateMegatalk: () => void;
  /**
   * Told about accepted steps; one refused for exceeding the balance isn't passed on.
   */
  onPressAddDonation?: (step: Step) => void;
};

const UNIT = 100;
const STEPS = [100, 1000] as const;

const Coin = () => <PebbitIcon width={16} height={16} />;

/** The caller sends the gift and closes the sheet. */
export function DonationBottomSheet({
  currentDonation,
  paidQuantity,
  handleDonate,
  onPressNavigateMegatalk,
  onPressAddDonation,
}: Props) {
  const toast = useToast();
  // `currentDonation` is just the starting value. If the prop changes while the sheet is mounted,
  // the amount stays as it is.
  const [amount, setAmount] = useState(currentDonation);
  // The largest full multiple of UNIT within the balance: 2350 paid pebbits give 23 units, so
  // 2300.
  const most = Math.floor(paidQuantity / UNIT) * UNIT;
  // Debounced so that a burst of presses doesn't send the gift several times.
  const donate = useDebouncedCallback(() => handleDonate(amount));

  // Refuses a step as a whole instead of filling up to the limit. With a limit of 2300 and an
  // amount of 2000, adding 1000 shows the toast and leaves 2000, while adding 100 gives 2100.
  function add(step: (typeof STEPS)[number]) {
    if (amount + step > most)
      return toast({ title: '보유한 "유료" 페빗 잔액을 초과하는\n금액을 입력하셨어요' });
    setAmount(amount + step);
    onPressAddDonation?.(step);
  }
  // Replaces the amount instead of adding to it, so it needs no check against the limit and can be
  // pressed repeatedly. It also lowers a preselected amount that was above the limit.
  function addMost() {
    setAmount(most);
    onPressAddDonation?.("MAX");
  }

  // The preselected amount skips the check in add(), so the give button compares it with
  // `paidQuantity` again. A preselected 500 with a balance of 300 is shown but can't be given
  // until it is lowered.
  return (
    <VStack ph={20} pb={20} gap={20}>
      <Typo size="lg" leading="none" weight="semibold" role="heading">
        페빗 선물
      </Typo>
      <GiftableBalance paidQuantity={paidQuantity} />
      <VStack gap={12}>
        <HStack
          alignItems="center"
          justifyContent="space-between"
          height={56}
          ph={16}
          borderRadius={12}
          bgColor="secondary"
          aria-live="polite"
        >
          {amount > 0 ? (
            <Typo size="lg" leading="none" weight="semibold">
              {`${formatNumberWithCommas(amount)}개`}
            </Typo>
          ) : (
            <Typo leading="none" weight="medium" fontColor="mutedForeground">
              얼마를 선물하시겠어요?
            </Typo>
          )}
          {amount > 0 && (
            <ThemedIcon.Pressable
              width={20}
              color="lineGray3"
              hitSlop={12}
              accessibilityRole="button"
              accessibilityLabel="금액 지우기"
              onPress={() => setAmount(0)}
            >
              <CircleX />
            </ThemedIcon.Pressable>
          )}
        </HStack>
        <HStack gap={8}>
          {STEPS.map((step) => (
            <Button
              key={step}
              flex={1}
              variant="outline"
              size="default"
              ph={4}
              label={`${step}개`}
              LeftElement={<Coin />}
              onPress={() => add(step)}
            />
          ))}
          <Button
            flex={1}
            variant="outline"
            size="default"
            ph={4}
            label="최대"
            LeftElement={<Coin />}
            onPress={addMost}
          />
        </HStack>
        <Typo size="xs" leading="paragraph" weight="medium" fontColor="lineGray2">
          {" · 선물하기 시 수수료를 제외한 페빗가 전달돼요.\n   (크리에이터 10%, 비 크리에이터 30%)"}
        </Typo>
      </VStack>
      <VStack gap={8}>
        <Button
          fullWidth
          variant="brand"
          label="선물하기"
          disabled={amount === 0 || paidQuantity === 0 || amount > paidQuantity}
          onPress={donate}
        />
        <Button
          fullWidth
          variant="brandOpacity"
          label="충전하고 더 선물하기"
          LeftElement={<Coin />}
          onPress={onPressNavigateMegatalk}
        />
      </VStack>
    </VStack>
  );
}
