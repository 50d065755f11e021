/*
 * Offers a paid reroll of a character from a button that opens a dialog. Reroll owns the open
 * state, the card query and the mutation, and hands the dialog view plain data and callbacks, so
 * the view only renders and logs its appearance. A press on the reroll button checks the balance
 * first. With enough, the mutation starts and the dialog stays open with its buttons disabled;
 * with too little, the dialog closes and the store opens instead.
 */
import { useQuery } from "@tanstack/react-query";
import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import Animated, { type CSSAnimationProperties } from "react-native-reanimated";
import { Circle, Svg } from "react-native-svg";
import { ARPGMarkIcon } from "@/components/arpg/originIcons";
import { Button } from "@/components/common/design/Button";
import { useColors } from "@/components/common/design/hooks/useColors";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { PebbitIcon } from "@/components/common/icons/appIcons";
import { LayerPortal } from "@/components/common/layers/LayerPortal";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { layout } from "@/components/common/layouts/layout";
import { usePatchARPGCharacterReroll } from "@/features/arpg/mutations";
import { ARPGQueryKeys } from "@/features/arpg/queries";
import type { ARPGCardClass, ARPGCardParams, ARPGOptionKind } from "@/features/arpg/records/game";
import { useCanPay } from "@/features/wallet/balance";
import { useIapStore } from "@/features/wallet/shop";
import { ARPG_PEBBIT_COST } from "@/lib/arpg";
import { getPriceLabel } from "@/lib/prices";
import { Analytics } from "@/services/analytics/Analytics";

type ARPGLoadingSpinnerProps = { size?: number; color: string; borderWidth?: number; duration?: number };

/**
 * Spread into the spinner's style, which adds the duration. Linear timing and equal-looking end
 * points (0 and 360 degrees) make the repeated turns join without a visible jump.
 */
const rotation: CSSAnimationProperties = {
  animationName: { from: { transform: [{ rotate: "0deg" }] }, to: { transform: [{ rotate: "360deg" }] } },
  animationTimingFunction: "linear",
  animationIterationCount: "infinite",
};

function ARPGLoadingSpinner({ size = 20, color, borderWidth = 2, duration = 1000 }: ARPGLoadingSpinnerProps) {
  // A stroke is centred on its path, so half of it lies outside the radius. With size 20 and
  // border 2 the radius is 9 and the outer edge reaches 10, exactly half the box, so the ring
  // isn't clipped.
  const radius = (size - borderWidth) / 2;
  // Circumference, used for the dash pattern. A radius of 9 gives about 56.5, split into 42.4
  // drawn and 14.1 blank. The gap is what makes the rotation visible, since a closed ring would
  // seem to stand still.
  const length = 2 * Math.PI * radius;
  return (
    <Animated.View
      accessibilityRole="progressbar"
      style={{ width: size, height: size, ...rotation, animationDuration: duration }}
    >
      <Svg width={size} height={size}>
        <Circle
          cx={size / 2}
          cy={size / 2}
          r={radius}
          fill="none"
          stroke={color}
          strokeWidth={borderWidth}
          strokeLinecap="round"
          strokeDasharray={[length * 0.75, length * 0.25]}
        />
      </Svg>
    </Animated.View>
  );
}

type ARPGCharacterRerollDialogViewProps = {
  brood: ARPGCardClass;
  classCategory: ARPGCardClass;
  /**
   * Replaces the two origin rows with the spinner and disables both buttons, so a second reroll
   * can't be pressed during the first. The row area has a fixed height of 44, which keeps the
   * dialog from changing size when they swap.
   */
  isRerollPending: boolean;
  onPressReroll: () => void;
  onPressClose: () => void;
};

const styles = StyleSheet.create({
  center: { alignItems: "center", justifyContent: "center" },
  label: { width: 80 },
});

/**
 * One line of the dialog, used for both brood and class. The label has a fixed width, so the names
 * start at the same position in both rows. isHidden affects only the mark icon here; the name is
 * shown either way.
 */
function Origin({ kind, label, name, isHidden }: ARPGCardClass & { kind: ARPGOptionKind; label: string }) {
  const { colors } = useColors();
  return (
    <HStack alignItems="center" gap={4}>
      <Typo size="sm" leading="none" fontColor="lineGray1" style={styles.label}>
        {label}
      </Typo>
      <Typo size="sm" leading="none" weight="medium">
        {name}
      </Typo>
      <ARPGMarkIcon kind={kind} isHidden={isHidden} color={colors.primary} />
    </HStack>
  );
}

function ARPGCharacterRerollDialogView({
  brood,
  classCategory,
  isRerollPending,
  onPressReroll,
  onPressClose,
}: ARPGCharacterRerollDialogViewProps) {
  const { colors } = useColors();
  // The card takes 80% of this width, rounded down, up to 296. A width of 360 gives 288; from 370
  // on the cap applies.
  const { width } = useWindowFrame();
  // Logs one view per mount. The pending state and new card data only re-render the dialog, so
  // they don't log again.
  useEffect(() => {
    Analytics.logEvent("view_popup_reroll_page", { feature_name: "", service_detail: "ARPG" });
  }, []);
  return (
    <View style={[layout.absoluteFill, styles.center, { backgroundColor: colors.dimmed50 }]}>
      <VStack width={Math.min(296, Math.floor(0.8 * width))} gap={16} p={20} borderRadius={16} bgColor="card">
        <VStack gap={8}>
          <Typo size="lg" weight="semibold" textAlign="center">
            캐릭터 재생성
          </Typo>
          <Typo size="sm" fontColor="lineGray1" textAlign="center">
            {"직접 입력한 내용은 유지되고,\n종족과 클래스, 능력치 등은 초기화됩니다."}
          </Typo>
        </VStack>
        <VStack
          height={44}
          alignItems={isRerollPending ? "center" : undefined}
          justifyContent="center"
          gap={8}
        >
          {isRerollPending ? (
            <ARPGLoadingSpinner size={20} color={colors.primary} />
          ) : (
            <>
              <Origin kind="brood" label="현재 종족" {...brood} />
              <Origin kind="class" label="현재 클래스" {...classCategory} />
            </>
          )}
        </VStack>
        <HStack gap={8}>
          <Button
            flex={1}
            variant="secondary"
            label="닫기"
            disabled={isRerollPending}
            onPress={onPressClose}
          />
          <Button
            flex={1}
            label="리롤"
            loading={false}
            accessibilityLabel={getPriceLabel("리롤", ARPG_PEBBIT_COST.CHARCTER_REROLL)}
            disabled={isRerollPending}
            RightElement={
              <HStack alignItems="center" gap={2}>
                <PebbitIcon width={16} height={16} />
                <Typo size="sm" leading="none" weight="medium" fontColor="primaryForeground">
                  {ARPG_PEBBIT_COST.CHARCTER_REROLL}
                </Typo>
              </HStack>
            }
            onPress={onPressReroll}
          />
        </HStack>
      </VStack>
    </View>
  );
}

/** Button and dialog to replace the character with a new random one. */
export function Reroll({ card, funnelId }: { card: ARPGCardParams; funnelId?: string }) {
  // The button stays disabled until this has data, and the dialog reads brood and classCategory
  // from the same result. When the cached card changes, an open dialog shows the new values
  // without being reopened.
  const { data } = useQuery(ARPGQueryKeys.getARPGCharacterCardInfo(card));
  const { mutate, isPending } = usePatchARPGCharacterReroll({ funnelId });
  const [isOpen, setIsOpen] = useState(false);
  const canPay = useCanPay();
  // Shared by the dialog's close button and the layer's own onClose, so neither can hide the
  // dialog while a reroll is pending.
  const close = () => {
    if (!isPending) setIsOpen(false);
  };

  function reroll() {
    // Checks the same constant that the button displays as its price. The dialog isn't closed on
    // this path, so the player can see the outcome and reroll again.
    if (canPay(ARPG_PEBBIT_COST.CHARCTER_REROLL)) return mutate(card);
    // The dialog would cover the store.
    setIsOpen(false);
    // getState reads the store at the time of the press, without subscribing this component to its
    // changes.
    useIapStore.getState().showIapSheet();
  }

  return (
    <>
      <Button
        flex={1}
        variant="secondary"
        label="캐릭터 재생성"
        disabled={!data}
        onPress={() => setIsOpen(true)}
      />
      <LayerPortal isOpen={isOpen} onClose={close} fades>
        {data && (
          <ARPGCharacterRerollDialogView
            {...data}
            isRerollPending={isPending}
            onPressReroll={reroll}
            onPressClose={close}
          />
        )}
      </LayerPortal>
    </>
  );
}
