import { Fragment } from "react";
import { type DimensionValue, StyleSheet } from "react-native";
import { Divider } from "@/components/common/design/Divider";
import { SelectSheet } from "@/components/common/design/SelectSheet";
import type { SelectSize } from "@/components/common/design/select/useSelection";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import { Image } from "@/components/common/images/Image";
import type { ChatModel } from "@/features/chat/records";
import { ChatModelBottomSheetItemContent } from "./ChatModelBottomSheetItemContent";

type Props = {
  availableModels: ChatModel[];
  currentModelId?: string;
  onPressModel: (model: ChatModel) => void;
  isModelSelectBottomSheetVisible: boolean;
  setIsModelSelectBottomSheetVisible: (isVisible: boolean) => void;
  /** Asked before the trigger opens the sheet; false keeps it closed. */
  onBeforeOpen?: () => boolean;
  disabled?: boolean;
  placeholder?: string;
  width?: DimensionValue;
  size?: SelectSize;
  contentTitle?: string;
  enableDynamicSizing?: boolean;
};

const styles = StyleSheet.create({ name: { flexShrink: 1 } });

/** Shows the chat mode in use and offers the others. What a choice does is the caller's. */
export function ChatModelSelectBottomSheet({
  availableModels,
  currentModelId,
  onPressModel,
  isModelSelectBottomSheetVisible,
  setIsModelSelectBottomSheetVisible,
  onBeforeOpen,
  disabled = false,
  placeholder = "대화 모드 선택",
  width,
  size,
  contentTitle,
  enableDynamicSizing,
}: Props) {
  const models = availableModels.filter(({ deletedAt }) => !deletedAt);
  const current = models.find(({ _id }) => _id === currentModelId);
  return (
    <SelectSheet.Root
      width={width}
      size={size}
      disabled={disabled}
      placeholder={placeholder}
      currentOption={current && { label: current.name, value: current._id }}
      isOpen={isModelSelectBottomSheetVisible}
      onOpenChange={setIsModelSelectBottomSheetVisible}
      onBeforeOpen={onBeforeOpen}
      onChange={({ value }) => {
        const model = models.find(({ _id }) => _id === value);
        if (model) onPressModel(model);
      }}
    >
      <SelectSheet.Trigger>
        {current && (
          <HStack alignItems="center" gap={4}>
            <Image uri={current.assets.icon.default} width={16} height={16} />
            <Typo size={size === "small" ? "xs" : "sm"} weight="medium" numberOfLines={1} style={styles.name}>
              {current.name}
            </Typo>
          </HStack>
        )}
      </SelectSheet.Trigger>
      <SelectSheet.Content
        snapPoints={["80%"]}
        enableDynamicSizing={enableDynamicSizing}
        title={contentTitle}
      >
        {models.map((model, index) => (
          <Fragment key={model._id}>
            {index > 0 && <Divider mh={20} />}
            <SelectSheet.Item value={model._id} label={model.name} disabled={model.isBlock}>
              <ChatModelBottomSheetItemContent item={model} selected={model === current} />
            </SelectSheet.Item>
          </Fragment>
        ))}
      </SelectSheet.Content>
    </SelectSheet.Root>
  );
}
