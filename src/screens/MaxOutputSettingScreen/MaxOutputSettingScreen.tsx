import { isEqual } from "es-toolkit/predicate/isEqual";
import CircleQuestionMark from "lucide-react-native/icons/circle-question-mark";
import { Fragment, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { Divider } from "@/components/common/design/Divider";
import { RadioGroup, RadioItem } from "@/components/common/design/RadioGroup";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { BottomButton } from "@/components/common/layouts/BottomButton";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import Markdown from "@/components/common/markdown/Markdown";
import { useCustomScreenTrueSheet } from "@/components/common/sheets/CustomScreenTrueSheet";
import { useGetChatModelV3 } from "@/features/chat/models";
import { type ChatDefaultSetting, type MaxOutputMultiplier, ModelServiceType } from "@/features/chat/records";
import { useRootRoute } from "@/services/navigation/useRootRoute";
import { MaxOutputRow, MaxOutputValueProps } from "./MaxOutputRow";
import { useSaveMaxOutput } from "./useSaveMaxOutput";

const helpText = `
* 메가톡 2.5 기준 차감 예시
  801~900 토큰: 페빗 6개 추가 차감
  901~1000 토큰: 페빗 12개 추가 차감
  1001~1100 토큰: 페빗 18개 추가 차감
  (토큰은 AI가 이해하고, 처리하는 글자 단위입니다.)
`;

type Mode = NonNullable<ChatDefaultSetting["maxOutputPreference"]>;

const MODES: { value: Mode; label: string }[] = [
  { value: "CREATOR_RECOMMENDED", label: "제작자 권장 설정" },
  { value: "USER_CUSTOM", label: "직접 설정" },
];

const MaxOutputModeRadioGroup = ({
  value,
  disabled,
  onChange,
}: {
  value: Mode;
  disabled: boolean;
  onChange: (mode: Mode) => void;
}) => (
  <RadioGroup
    row
    value={value}
    disabled={disabled}
    onChangeItem={(next) => {
      const mode = MODES.find((each) => each.value === next);
      if (mode) onChange(mode.value);
    }}
  >
    {MODES.map((item) => (
      <RadioItem key={item.value} item={item} />
    ))}
  </RadioGroup>
);

const DESCRIPTIONS = {
  mine: "신규 스토리를 플레이할 때 적용될 최대 출력량을 조절해 보세요. 기본 출력량을 초과하는 100토큰 구간 마다 페빗가 차감돼요.",
  room: "각 채팅방 별로 조절할 수 있어요. 기본 출력량을 초과하는 100토큰 구간 마다 페빗가 차감돼요.",
};

const styles = StyleSheet.create({
  content: { gap: 16, paddingHorizontal: 20, paddingVertical: 12 },
  off: { pointerEvents: "none" },
  hidden: { opacity: 0 },
});

const Help = () => (
  <VStack ph={20} pt={36} pb={24} gap={12}>
    <Typo accessibilityRole="header" size="lg" weight="semibold">
      최대 출력량 조절 예시
    </Typo>
    <Markdown contents={helpText} />
  </VStack>
);

/** Maximum length of answers, for one room or for all new ones. */
export default function MaxOutputSettingScreen() {
  const { params } = useRootRoute<"MaxOutputSettingScreen">();
  const { maxOutputSettings, maxOutputPreference, characterInfo } = params;
  const [settings, setSettings] = useState(maxOutputSettings);
  const [mode, setMode] = useState(maxOutputPreference ?? "USER_CUSTOM");
  const { models, isLoadingModels } = useGetChatModelV3(ModelServiceType.STORY);
  const { show } = useCustomScreenTrueSheet();
  const isModeOffered = maxOutputPreference !== undefined;
  const isChanged = (isModeOffered && mode !== maxOutputPreference) || !isEqual(settings, maxOutputSettings);
  const change = { ...(isModeOffered && { maxOutputPreference: mode }), maxOutputSettings: settings };
  const { isSaving, askToSave } = useSaveMaxOutput(params, change);
  const isCreators = isModeOffered && mode === "CREATOR_RECOMMENDED";

  const getMultiplier = (id: string) =>
    settings.find(({ chatModelId }) => chatModelId === id)?.maxOutputMultiplier ?? "default";
  const setMultiplier = (id: string, maxOutputMultiplier: MaxOutputMultiplier) =>
    setSettings((before) =>
      before.map((each) => (each.chatModelId === id ? { ...each, maxOutputMultiplier } : each)),
    );
  const rows = models.filter(
    ({ _id, deletedAt, maxOutput }) => !deletedAt && maxOutput && getMultiplier(_id) in MaxOutputValueProps,
  );

  return (
    <ScreenLayout>
      <TopNavigation
        back
        title="최대 출력량 조절"
        RightElement={
          <ThemedIcon.Pressable
            role="button"
            accessibilityLabel="도움말"
            hitSlop={10}
            width={24}
            color="lineGray1"
            onPress={() => void show({ Component: <Help /> })}
          >
            <CircleQuestionMark />
          </ThemedIcon.Pressable>
        }
      />
      <ScrollView bounces={false} showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <Typo size="sm" leading="paragraph" fontColor="lineGray1">
          {characterInfo ? DESCRIPTIONS.room : DESCRIPTIONS.mine}
        </Typo>
        {isModeOffered ? (
          <MaxOutputModeRadioGroup value={mode} disabled={isSaving} onChange={setMode} />
        ) : null}
        <View
          style={[(isCreators || isSaving) && styles.off, isCreators && styles.hidden]}
          aria-hidden={isCreators}
        >
          {rows.map((model, index) => (
            <Fragment key={model._id}>
              {index > 0 && <Divider />}
              <MaxOutputRow
                model={model}
                multiplier={getMultiplier(model._id)}
                onChange={(multiplier) => setMultiplier(model._id, multiplier)}
              />
            </Fragment>
          ))}
        </View>
      </ScrollView>
      <BottomButton
        label="저장"
        disabled={!isChanged}
        loading={isLoadingModels || isSaving}
        onPress={askToSave}
      />
    </ScreenLayout>
  );
}
