/*
 * Shows how a checkbox carries larger content: custom children in place of a label, and a label
 * and description long enough to wrap. Each checkbox is controlled by state kept in its own
 * showcase, so toggling one does not affect another. Captions and secondary text share
 * getLabelColor, while getInk colours the main text.
 */
import { useState } from "react";
import { View } from "react-native";
import { Checkbox } from "@/components/common/design/Checkbox";
import { Typo } from "@/components/common/design/Typo";
import { CaseLabel, getLabelColor } from "./CaseLabel";

type Props = { isDark: boolean };

const LONG_LABEL = "아주 긴 라벨이 줄바꿈되는지 확인하기 위한 체크박스 예시 케이스입니다";
const LONG_DESCRIPTION =
  "설명 텍스트는 여러 줄에 걸쳐 표시될 수 있으며, 작은 글자와 paragraph leading(line height 1.5)으로 그려집니다. 컨텐츠는 부모의 너비에 맞춰 함께 줄어들기 때문에 좁은 화면에서도 넘치지 않습니다. 디자인 시안의 고정 width는 참고용일 뿐이며, Checkbox는 언제나 parent의 width를 따라갑니다.";

const getInk = (isDark: boolean) => ({ color: isDark ? "#FAFAFA" : "#09090B" });

/**
 * Neither Checkbox has a label prop here, so accessibilityLabel supplies the name as a string. The
 * nested Typo gets the same ink style as the outer one and differs only in weight.
 */
export function ChildrenShowcase({ isDark }: Props) {
  const [isPlainOn, setPlainOn] = useState(false);
  // Starts ticked, unlike the plain sample, so both looks are visible before any press.
  const [isCardOn, setCardOn] = useState(true);
  const ink = getInk(isDark);
  return (
    <View style={{ gap: 8 }}>
      <CaseLabel label="Plain · children 으로 커스텀 라벨 렌더" isDark={isDark} />
      <Checkbox accessibilityLabel="커스텀 라벨" checked={isPlainOn} onCheckedChange={setPlainOn}>
        <Typo size="sm" weight="medium" style={ink}>
          커스텀{" "}
          <Typo size="sm" weight="bold" style={ink}>
            라벨
          </Typo>
        </Typo>
      </Checkbox>
      <CaseLabel label="Card · children 슬롯" isDark={isDark} />
      <Checkbox
        variant="card"
        accessibilityLabel="Custom Content"
        checked={isCardOn}
        onCheckedChange={setCardOn}
      >
        <Typo size="sm" weight="medium" style={ink}>
          Custom Content
        </Typo>
        <Typo size="xs" weight="regular" style={{ color: getLabelColor(isDark) }}>
          children 으로 자유롭게 구성 가능
        </Typo>
      </Checkbox>
    </View>
  );
}

/**
 * Label and description go in as props, not children, so the wrapping seen here is that of
 * Checkbox's own text layout.
 */
export function LongTextShowcase({ isDark }: Props) {
  const [isOn, setOn] = useState(false);
  return (
    <View style={{ gap: 8 }}>
      <CaseLabel label="Card · 긴 라벨 + 긴 설명 줄바꿈" isDark={isDark} />
      <Checkbox
        variant="card"
        label={LONG_LABEL}
        description={LONG_DESCRIPTION}
        checked={isOn}
        onCheckedChange={setOn}
      />
    </View>
  );
}
