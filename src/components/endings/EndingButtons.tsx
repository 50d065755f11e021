/*
 * Draws the controls below a full-screen ending and the price of a custom card. `BottomButtons`
 * chooses between two rows: one button for generating the epilogue again after an error, or share,
 * library and create buttons. The create button shows the price as drawn by
 * `EndingCardPebbitPrice` and speaks it through its accessibility label. Nothing here holds state,
 * so prices, flags and handlers all come from the parent.
 */
import Images from "lucide-react-native/icons/images";
import Share from "lucide-react-native/icons/share";
import type { ReactElement, ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import Animated, { FadeIn } from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Button } from "@/components/common/design/Button";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import { PebbitIcon } from "@/components/common/icons/appIcons";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { Image } from "@/components/common/images/Image";
import { Tooltip } from "@/components/common/menus/Tooltip";
import { FADE_DURATION, PADDING_HORIZONTAL } from "@/components/endingCard/useEndingCardDisplay";
import { getCustomEndingCardPrice } from "@/features/collectedEndings/customCards";
import type { CustomEndingCardCostInfo } from "@/features/collectedEndings/records";
import { getPriceLabel } from "@/lib/prices";

const squareButtonStyles = StyleSheet.create({ button: { padding: 11, borderRadius: 10, borderWidth: 1 } });

type SquareButtonProps = {
  label: string;
  onPress: () => void;
  disabled?: boolean;
  /**
   * Asks for one element, since `ThemedIcon` wraps a single icon here; text or a list wouldn't
   * type-check.
   */
  children: ReactElement & ReactNode;
};

/**
 * The icon has no text of its own, so `label` is what a screen reader says. A disabled button is
 * also drawn at half opacity.
 */
export function SquareButton({ label, onPress, disabled = false, children }: SquareButtonProps) {
  const { colors } = useColors();
  return (
    <Pressable
      role="button"
      accessibilityLabel={label}
      pressedEffect
      disabled={disabled}
      onPress={onPress}
      style={[
        squareButtonStyles.button,
        { backgroundColor: colors.accent, borderColor: colors.border, opacity: disabled ? 0.5 : 1 },
      ]}
    >
      <ThemedIcon width={24}>{children}</ThemedIcon>
    </Pressable>
  );
}

function EndingCardPebbitPrice({ costInfo }: { costInfo: CustomEndingCardCostInfo }) {
  // The defaults apply when a field is undefined: a missing current price counts as the original
  // one, and a missing discount count as none left. With only an original price of 100, the row
  // shows a plain 100.
  const { originalPrice, currentPrice = originalPrice, remainingDiscountCount = 0 } = costInfo;
  // A remaining discount makes the card free whatever `currentPrice` says. With an original price
  // of 100, a current price of 80 and 2 discounts left, 100 is struck through and 0 is shown.
  const isFree = remainingDiscountCount > 0;
  // Also true for a lower current price: 100 and 80 with no discounts left give a struck 100
  // followed by 80. A current price equal to or above the original shows the original alone.
  const isDiscounted = isFree || currentPrice < originalPrice;
  return (
    <HStack alignItems="center" gap={4}>
      <PebbitIcon width={16} height={16} />
      {isDiscounted && (
        <Typo size="sm" weight="semibold" fontColor="lineGray2" textDecorationLine="line-through">
          {originalPrice}
        </Typo>
      )}
      <Typo size="sm" weight="semibold" fontColor="card">
        {isFree ? 0 : isDiscounted ? currentPrice : originalPrice}
      </Typo>
    </HStack>
  );
}

/**
 * The tooltip is positioned against the column, 52 above its bottom edge, so it takes no room in
 * the row. It spans the column to center its content, and ignoring touches keeps that area from
 * blocking what lies behind it.
 */
const createCardButtonStyles = StyleSheet.create({
  column: { flex: 1 },
  tooltip: {
    position: "absolute",
    bottom: 52,
    left: 0,
    right: 0,
    alignItems: "center",
    zIndex: 1,
    pointerEvents: "none",
  },
});

type CreateCardButtonProps = {
  /**
   * Feeds the visible price, the spoken price and the tooltip. The tooltip is left out when its
   * content is empty.
   */
  costInfo: CustomEndingCardCostInfo;
  /** The user already has a custom card. */
  isRegenerate: boolean;
  loading?: boolean;
  disabled?: boolean;
  onPress: () => void;
};

/** Orders a custom card and shows its price. */
export function CreateCardButton({
  costInfo,
  isRegenerate,
  loading,
  disabled,
  onPress,
}: CreateCardButtonProps) {
  // Used for both the visible and the spoken label, so that the two name the same action.
  const label = isRegenerate ? "이미지 재생성" : "나만의 엔딩 카드 만들기";
  return (
    <View style={createCardButtonStyles.column}>
      <Button
        size="large"
        width="100%"
        ph={12}
        label={label}
        accessibilityLabel={getPriceLabel(label, getCustomEndingCardPrice(costInfo))}
        loading={loading}
        disabled={disabled}
        onPress={onPress}
        RightElement={<EndingCardPebbitPrice costInfo={costInfo} />}
      />
      {costInfo.tooltipContent ? (
        <View style={createCardButtonStyles.tooltip}>
          <Tooltip
            content={costInfo.tooltipContent}
            position="bottom-center"
            showCloseButton={false}
            pv={6}
          />
        </View>
      ) : null}
    </View>
  );
}

const bottomButtonsStyles = StyleSheet.create({
  bar: {
    position: "absolute",
    left: PADDING_HORIZONTAL,
    right: PADDING_HORIZONTAL,
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
  },
});

/**
 * `hasEndingCards` does two things: it shows the library button and turns the create button into
 * one that makes the image again. On an epilogue error neither matters, because that row holds
 * only the button calling `onRegenerateEpilogue`.
 */
type BottomButtonsProps = {
  isEpilogueError: boolean;
  chatModelIconUrl?: string;
  hasEndingCards: boolean;
  costInfo: CustomEndingCardCostInfo;
  onRegenerateEpilogue: () => void;
  onPressUpload: () => void;
  onPressLibrary: () => void;
  onPressCustomEndingCard: () => void;
};

/** The buttons of the full-screen display of an ending. */
export function BottomButtons({
  isEpilogueError,
  chatModelIconUrl,
  hasEndingCards,
  costInfo,
  onRegenerateEpilogue,
  onPressUpload,
  onPressLibrary,
  onPressCustomEndingCard,
}: BottomButtonsProps) {
  // Added to the fixed distance of 16 to keep the bar clear of the system area: an inset of 34
  // places it 50 above the bottom.
  const { bottom } = useSafeAreaInsets();
  return (
    <Animated.View
      entering={FadeIn.duration(FADE_DURATION)}
      style={[bottomButtonsStyles.bar, { bottom: bottom + 16 }]}
    >
      {isEpilogueError ? (
        <Button
          size="large"
          flex={1}
          label="에필로그 재생성"
          LeftElement={chatModelIconUrl ? <Image uri={chatModelIconUrl} width={14} height={14} /> : undefined}
          onPress={onRegenerateEpilogue}
        />
      ) : (
        <>
          <SquareButton label="엔딩 공유" onPress={onPressUpload}>
            <Share />
          </SquareButton>
          {hasEndingCards && (
            <SquareButton label="엔딩 이미지 목록" onPress={onPressLibrary}>
              <Images />
            </SquareButton>
          )}
          <CreateCardButton
            costInfo={costInfo}
            isRegenerate={hasEndingCards}
            onPress={onPressCustomEndingCard}
          />
        </>
      )}
    </Animated.View>
  );
}
