/*
 * Asks for a rating from 1 to 5 in a bottom sheet. The sheet owns the chosen value and passes it
 * to the five face buttons, which report presses back. Submitting closes the sheet and goes to the
 * home screen, and the best rating also requests an in-app review. Callers get just a function
 * that shows the sheet.
 */
import { type ReactElement, useState } from "react";
import Svg, { Ellipse, Path, type SvgProps } from "react-native-svg";
import { Button } from "@/components/common/design/Button";
import { Pressable } from "@/components/common/design/Pressable";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { useVelvikBottomSheet } from "@/components/common/sheets/VelvikBottomSheet";
import { useRequestInAppReview } from "@/services/inAppReview";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";

type SatisfactionRate = { value: number; label: string; icon: ReactElement };

/**
 * Spread first in an entry of `FACES`, so that the entry's own `lines` replace the default.
 */
const OPEN_EYES = { lines: "", hasEyes: true, smile: "" };

/** By rating, from 1 to 5. */
const FACES = [
  { ...OPEN_EYES, lines: "M43 55L58 61M97 55L82 61M60 93Q70 83 80 93" },
  { ...OPEN_EYES, lines: "M61 92Q70 86 79 92" },
  { ...OPEN_EYES, lines: "M60 89H80" },
  { ...OPEN_EYES, lines: "M58 85Q70 97 82 85" },
  {
    hasEyes: false,
    lines: "M45 72Q53 61 61 72M79 72Q87 61 95 72",
    smile: "M56 83Q70 80 84 83Q84 101 70 101T56 83Z",
  },
] as const;

/**
 * The drawing is symmetric around x = 70: the viewBox runs from 12 to 128, and the eyes at 53 and
 * 87 lie 17 to either side. The fifth face has no ellipses; its `lines` draw two arcs as closed
 * eyes instead.
 */
function SatisfactionFace({ value, color, ...props }: SvgProps & { value: 1 | 2 | 3 | 4 | 5 }) {
  // Ratings start at 1 and the array at 0, so rating 4 reads `FACES[3]`. A value outside the range
  // falls back to the middle face.
  const { lines, hasEyes, smile } = FACES[value - 1] ?? FACES[2];
  return (
    <Svg viewBox="12 18 116 116" {...props}>
      <Path
        fill={color}
        d="M70 26c-32 0-54 20-54 46 0 16 9 29 23 37l-3 14c-1 4 3 6 6 4l18-10c3 .5 7 .5 10 .5 32 0 54-20 54-46S102 26 70 26Z"
      />
      {hasEyes && [53, 87].map((x) => <Ellipse key={x} cx={x} cy={71} rx={5.6} ry={7.6} fill="#fff" />)}
      {smile !== "" && <Path d={smile} fill="#fff" />}
      <Path
        d={lines}
        fill="none"
        stroke="#fff"
        strokeWidth={5}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}

type Props = {
  rate: SatisfactionRate;
  /** 0: none yet. */
  satisfaction: number;
  /**
   * Gets the rating itself, from 1 to 5, not a position in the list.
   */
  onPressSatisfaction: (value: number) => void;
};

function SatisfactionButton({ rate, satisfaction, onPressSatisfaction }: Props) {
  // Derived from the shared value, so at most one button is checked at a time.
  const isChosen = satisfaction === rate.value;
  return (
    <Pressable
      role="radio"
      aria-checked={isChosen}
      accessibilityLabel={rate.label}
      hitSlop={8}
      onPress={() => onPressSatisfaction(rate.value)}
    >
      <ThemedIcon width={40} color={isChosen ? "brand" : "lineGray3"}>
        {rate.icon}
      </ThemedIcon>
    </Pressable>
  );
}

/**
 * Built once for the module, so the icon elements stay the same between renders. Each `value` must
 * match that of its face, since the first is stored and the second selects the drawing.
 */
const RATES: SatisfactionRate[] = [
  { value: 1, label: "매우 불만족", icon: <SatisfactionFace value={1} /> },
  { value: 2, label: "불만족", icon: <SatisfactionFace value={2} /> },
  { value: 3, label: "보통", icon: <SatisfactionFace value={3} /> },
  { value: 4, label: "만족", icon: <SatisfactionFace value={4} /> },
  { value: 5, label: "매우 만족", icon: <SatisfactionFace value={5} /> },
];
/**
 * Must equal the highest `value` in `RATES`, or the top rating would no longer ask for a review.
 */
const BEST_RATE = 5;

function CustomerFeedbackBottomSheet({ onClose }: { onClose: () => void }) {
  // 0 stands for no choice. It matches no rate, so no face is checked, and being falsy it keeps
  // the submit button disabled.
  const [satisfaction, setSatisfaction] = useState(0);
  const navigation = useRootNavigation();
  const requestInAppReview = useRequestInAppReview();

  function submit() {
    // The sheet is closed before navigating, so it doesn't stay over the home screen.
    onClose();
    navigation.navigate("BottomTabNavigator", { screen: "HomeScreen", params: {} });
    // Ratings from 1 to 4 skip this step. The request isn't awaited, as nothing here depends on
    // its outcome.
    if (satisfaction === BEST_RATE) void requestInAppReview();
  }

  return (
    <VStack ph={20} pb={20} gap={28}>
      <Typo size="lg" weight="semibold" textAlign="center" role="heading">
        타비오 서비스에 얼마나 만족하시나요?
        <Typo size="lg" weight="semibold" fontColor="brand">
          {" *"}
        </Typo>
      </Typo>
      <HStack role="radiogroup" aria-label="만족도" justifyContent="space-between" ph={8}>
        {RATES.map((rate) => (
          <SatisfactionButton
            key={rate.value}
            rate={rate}
            satisfaction={satisfaction}
            onPressSatisfaction={setSatisfaction}
          />
        ))}
      </HStack>
      <Button label="제출" size="large" fullWidth disabled={!satisfaction} onPress={submit} />
    </VStack>
  );
}

export function useCustomerFeedbackBottomSheet() {
  // `hide` is handed to the sheet as `onClose`, which lets the sheet close itself on submit.
  const { show, hide } = useVelvikBottomSheet();
  return {
    showCustomerFeedbackBottomSheet: () =>
      show({ Component: <CustomerFeedbackBottomSheet onClose={hide} /> }),
  };
}
