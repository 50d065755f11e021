/*
 * Lays out one scrolling screen of small design parts, with a titled section for each part or
 * combination. The content component hands its whole set of props to the scroll frame and `isDark`
 * once more to the section list. Samples that need a changing value live in small function
 * components with their own state, so dragging the slider does not re-render the toggles or the
 * tabs. The other samples are written inline and get a handler without effect where a press has to
 * be accepted. The shared screen factory then turns the content into the exported screen.
 */
import Bell from "lucide-react-native/icons/bell";
import ChevronRight from "lucide-react-native/icons/chevron-right";
import Moon from "lucide-react-native/icons/moon";
import Plus from "lucide-react-native/icons/plus";
import { useState } from "react";
import { Badge } from "@/components/common/design/Badge";
import { Button } from "@/components/common/design/Button";
import { Divider } from "@/components/common/design/Divider";
import { EmptyCase } from "@/components/common/design/EmptyCase";
import {
  createExampleScreen,
  type ExampleContentProps,
  ExampleScroll,
} from "@/components/common/design/examples/frame/createExampleScreen";
import { ExampleRow, Sections } from "@/components/common/design/examples/frame/parts";
import { HeaderTab } from "@/components/common/design/HeaderTab";
import { LinearSlider } from "@/components/common/design/LinearSlider";
import { MenuItem } from "@/components/common/design/MenuItem";
import { NavigationHeader } from "@/components/common/design/NavigationHeader";
import { RadioGroup, RadioItem } from "@/components/common/design/RadioGroup";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { RoundedIcon } from "@/components/common/design/ThemedIcon";
import { Toggle } from "@/components/common/design/Toggle";
import { Typo } from "@/components/common/design/Typo";

/**
 * Feeds both header tabs and the radio sample, which passes `key` on as the item's `value`. The
 * tab state and the radio group's `defaultItem` both start from the literal "story", so renaming
 * that key here means changing both of them too.
 */
const TABS = [
  { key: "story", label: "스토리" },
  { key: "character", label: "캐릭터" },
];

/**
 * Handler for presses that should change nothing on this screen. It is declared at module level,
 * so its identity stays the same across renders.
 */
const nothing = () => {};

/**
 * The first three toggles read and write one state, so a change reported by one of them shows on
 * all three. The last one is fixed: a bare `value` means `true` in JSX, and it does not read
 * `isOn`, so it stays on while the others go off.
 */
function Toggles() {
  const [isOn, setIsOn] = useState(true);
  return (
    <ExampleRow>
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
    </ExampleRow>
  );
}

/**
 * Keeps the slider controlled: `zoom` goes in as its value and comes back through `setZoom`, and
 * the text below is built from the same state. At the start of 1.5 it reads "1.50배", because
 * `toFixed(2)` pads to two decimals. A new start value should stay between `min` 1 and `max` 3.
 */
function Slider() {
  const [zoom, setZoom] = useState(1.5);
  return (
    <>
      <LinearSlider accessibilityLabel="확대" min={1} max={3} value={zoom} onValueChange={setZoom} />
      <Typo size="sm">{`${zoom.toFixed(2)}배`}</Typo>
    </>
  );
}

/**
 * Both variants share one selected key, so choosing a tab in one moves the other as well and the
 * two looks can be compared in the same state.
 */
function HeaderTabs() {
  const [tab, setTab] = useState("story");
  return (
    <VStack gap={20}>
      <HeaderTab items={TABS} selectedKey={tab} onSelect={setTab} />
      <HeaderTab items={TABS} selectedKey={tab} onSelect={setTab} variant="normal" />
    </VStack>
  );
}

/** Components without a page of their own. */
const SmallPartsExampleContent = (props: ExampleContentProps) => (
  <ExampleScroll {...props}>
    <Sections
      isDark={props.isDark}
      sections={{
        Toggle: <Toggles />,
        RoundedIcon: (
          <ExampleRow>
            <RoundedIcon icon={Plus} accessibilityLabel="더하기" onPress={nothing} />
            <RoundedIcon icon={Plus} size={20} p="spacing-1" rounded="rounded-md" borderColor="brand" />
          </ExampleRow>
        ),
        Divider: (
          <VStack gap={12}>
            <Divider />
            <Divider thickness={8} color="secondary" />
            <HStack height={20}>
              <Divider vertical mh="spacing-2" />
              <Divider vertical color="brand" />
            </HStack>
          </VStack>
        ),
        HeaderTab: <HeaderTabs />,
        MenuItem: (
          <>
            <MenuItem label="알림 설정" leftIcon={Bell} rightIcon={ChevronRight} />
            <MenuItem
              label="받은 초대"
              onPress={nothing}
              rightElement={<Button label="거절" size="small" variant="outline" />}
            />
            <MenuItem
              label="꺼진 메뉴"
              disabled
              rightElement={<Badge label="NEW" type="brand" size="small" />}
            />
          </>
        ),
        "RadioItem with a button": (
          <RadioGroup itemVariant="plain" defaultItem="story">
            {TABS.map(({ key, label }) => (
              <RadioItem
                key={key}
                item={{ value: key, label }}
                rightElement={<Button label="미리 보기" size="small" variant="outline" />}
              />
            ))}
          </RadioGroup>
        ),
        LinearSlider: <Slider />,
        "NavigationHeader with a long title": (
          <NavigationHeader
            variant="modal"
            title="아주 길어서 한 줄에 다 들어가지 않는 화면 제목"
            onBackPress={nothing}
            rightSlot={<Button label="저장" size="small" variant="plain" />}
          />
        ),
        EmptyCase: (
          <EmptyCase
            title="아직 저장한 이야기가 없어요"
            description="마음에 드는 이야기를 찾아보세요"
            buttonLabel="둘러보기"
            onPressButton={nothing}
          />
        ),
      }}
    />
  </ExampleScroll>
);

export const SmallPartsExampleScreen = createExampleScreen(SmallPartsExampleContent);
