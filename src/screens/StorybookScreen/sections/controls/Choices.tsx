import Moon from "lucide-react-native/icons/moon";
import { useState } from "react";
import { Button } from "@/components/common/design/Button";
import { Checkbox, CheckboxGroup, CheckboxItem } from "@/components/common/design/Checkbox";
import { LinearSlider } from "@/components/common/design/LinearSlider";
import { Progress } from "@/components/common/design/Progress";
import { RadioGroup, RadioItem } from "@/components/common/design/RadioGroup";
import { Switch } from "@/components/common/design/Switch";
import { Toggle } from "@/components/common/design/Toggle";
import { Typo } from "@/components/common/design/Typo";
import { Specimen } from "./Specimen";

const ITEMS = [
  { value: "story", label: "스토리", description: "이야기의 흐름을 직접 정해요" },
  { value: "character", label: "캐릭터" },
  { value: "party", label: "파티챗", disabled: true },
];

function Agreements() {
  const [agreed, setAgreed] = useState(["terms"]);
  const isAll = agreed.length === 2;
  const toggle = (name: string) => (isOn: boolean) =>
    setAgreed(isOn ? [...agreed, name] : agreed.filter((each) => each !== name));
  return (
    <Specimen title="Checkbox" column>
      <Checkbox
        label="모두 동의해요"
        checked={isAll || (agreed.length > 0 && "intermediate")}
        onCheckedChange={(isOn) => setAgreed(isOn ? ["terms", "marketing"] : [])}
      />
      <Checkbox
        variant="card"
        label="이용약관"
        description="서비스를 쓰려면 필요해요"
        checked={agreed.includes("terms")}
        onCheckedChange={toggle("terms")}
      />
      <Checkbox
        variant="card"
        label="혜택 알림"
        checked={agreed.includes("marketing")}
        onCheckedChange={toggle("marketing")}
      />
      <Checkbox variant="card" label="삭제에 동의해요" destructive />
      <Checkbox variant="card" label="바꿀 수 없어요" checked disabled />
    </Specimen>
  );
}

function Motions() {
  const [isOn, setIsOn] = useState(true);
  const [percent, setPercent] = useState(33.3);
  const [zoom, setZoom] = useState(1.5);
  return (
    <>
      <Specimen title="Switch" column>
        <Switch
          label="새 소식 알림"
          description="새 회차가 나오면 알려요"
          value={isOn}
          onValueChange={setIsOn}
        />
        <Switch variant="card" direction="left" label="왼쪽 스위치" value={isOn} onValueChange={setIsOn} />
        <Switch variant="card" label="바꿀 수 없어요" value disabled />
      </Specimen>
      <Specimen title="Toggle">
        <Toggle accessibilityLabel="기본" value={isOn} onPress={setIsOn} />
        <Toggle
          accessibilityLabel="브랜드"
          value={isOn}
          onPress={setIsOn}
          onColor="brandStroke"
          thumbColor="whiteAllMode"
        />
        <Toggle
          accessibilityLabel="야간 모드"
          value={isOn}
          onPress={setIsOn}
          trackWidth={52}
          icon={<Moon />}
          iconSize={12}
        />
        <Toggle accessibilityLabel="꺼진 토글" value onPress={setIsOn} disabled />
      </Specimen>
      <Specimen title="Progress" column>
        <Progress accessibilityLabel="읽은 만큼" value={percent} />
        <Progress value={percent} variant="yellow" borderRadius={0} />
        <Button
          label="조금 더"
          size="small"
          variant="outline"
          onPress={() => setPercent((percent + 20) % 120)}
        />
      </Specimen>
      <Specimen title="LinearSlider" column>
        <LinearSlider accessibilityLabel="확대" min={1} max={3} value={zoom} onValueChange={setZoom} />
        <Typo size="sm">{`${zoom.toFixed(2)}배`}</Typo>
      </Specimen>
    </>
  );
}

export const Choices = () => (
  <>
    <Agreements />
    {(["card", "plain"] as const).map((itemVariant) => (
      <Specimen key={itemVariant} title={`CheckboxGroup, RadioGroup ${itemVariant}`} column>
        <CheckboxGroup itemVariant={itemVariant} defaultItems={["story"]}>
          {ITEMS.map((item) => (
            <CheckboxItem key={item.value} item={item} />
          ))}
        </CheckboxGroup>
        <RadioGroup itemVariant={itemVariant} defaultItem="story">
          {ITEMS.map((item) => (
            <RadioItem
              key={item.value}
              item={item}
              rightElement={item.description && <Button label="미리 보기" size="small" variant="outline" />}
            />
          ))}
        </RadioGroup>
      </Specimen>
    ))}
    <Specimen title="row, error" column>
      <CheckboxGroup row>
        {ITEMS.map((item) => (
          <CheckboxItem key={item.value} item={{ ...item, description: undefined }} />
        ))}
      </CheckboxGroup>
      <RadioGroup row variant="error">
        {ITEMS.slice(0, 2).map((item) => (
          <RadioItem key={item.value} item={{ ...item, description: undefined }} />
        ))}
      </RadioGroup>
    </Specimen>
    <Motions />
  </>
);
