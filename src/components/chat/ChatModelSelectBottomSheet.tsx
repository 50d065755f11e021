/*
 * Lets the user pick a chat model from a sheet opened by a select-like trigger. The parent owns
 * both the chosen id and the open state; this code derives the visible list and the current model
 * from them on each render. A choice comes back from the sheet as an id, is looked up in the
 * visible list and is passed to the parent as a whole model. The row with its price is exported
 * too, so it can be drawn outside the sheet.
 */
import Check from "lucide-react-native/icons/check";
import { Fragment } from "react";
import { type DimensionValue, StyleSheet } from "react-native";
import { Badge } from "@/components/common/design/Badge";
import { Divider } from "@/components/common/design/Divider";
import { useColors } from "@/components/common/design/hooks/useColors";
import { SelectSheet } from "@/components/common/design/SelectSheet";
import type { SelectSize } from "@/components/common/design/select/useSelection";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { PebbitIcon } from "@/components/common/icons/appIcons";
import { Image } from "@/components/common/images/Image";
import type { ChatModel } from "@/features/chat/records";
import { checkPebbitDiscount } from "@/lib/prices";

/**
 * The text column may shrink below its natural width, and the name gives way inside it, which
 * leaves room for the check mark beside them.
 */
const itemStyles = StyleSheet.create({
  row: { flex: 1, minWidth: 0 },
  texts: { flex: 1, minWidth: 0 },
  name: { flexShrink: 1 },
});

type ItemContentProps = { item: ChatModel; selected?: boolean };

/**
 * Shows the price of an answer. On a discount from 10 to 7, "10개" moves to the left in struck-out
 * type and the label becomes "7개"; a discount to 0 reads "0개".
 */
function CostBadge({
  item: { pebbitQuantity, pebbitEvent, isBlock },
  isDiscounted,
}: ItemContentProps & { isDiscounted: boolean }) {
  // False for 0 and for a missing quantity alike, so neither gets a badge, even during an event.
  if (!(pebbitQuantity > 0)) return null;
  const cost = `${pebbitQuantity}개`;
  // Blue for a discount comes before grey for a blocked model; with neither, the badge keeps its
  // own text colour.
  return (
    <Badge
      size="medium"
      type="outline"
      textColor={isDiscounted ? "blue" : isBlock ? "lineGray3" : undefined}
      label={isDiscounted ? `${pebbitEvent?.discountedPebbitQuantity}개` : cost}
      leftElement={
        <>
          <PebbitIcon width={12} height={12} />
          {isDiscounted && (
            <Typo size="xs" leading="none" fontColor="lineGray3" textDecorationLine="line-through">
              {cost}
            </Typo>
          )}
        </>
      }
    />
  );
}

/** Row of a chat model with its price. */
export function ChatModelBottomSheetItemContent({ item, selected = false }: ItemContentProps) {
  const { colors } = useColors();
  // Shared by the discount badge and CostBadge, so the two can't disagree within a row.
  const isDiscounted = checkPebbitDiscount(item);
  // `isBlock` only greys the text here. Whether the row can be chosen is decided by the `disabled`
  // flag of the sheet item around it.
  return (
    <HStack bgColor="card" alignItems="center" gap={12} style={itemStyles.row}>
      <VStack gap={4} style={itemStyles.texts}>
        <HStack alignItems="center" gap={4} flexWrap="wrap">
          <Image uri={item.assets.icon.default} width={16} height={16} />
          <Typo
            weight="semibold"
            leading="paragraph"
            numberOfLines={1}
            fontColor={item.isBlock ? "lineGray3" : "primary"}
            style={itemStyles.name}
          >
            {item.name}
          </Typo>
          {item.isBeta && <Badge size="medium" type="outline" label="Beta" textColor="brand" />}
          {isDiscounted && <Badge size="medium" type="brand" label="할인" />}
          <CostBadge item={item} isDiscounted={isDiscounted} />
          {item.isCreatorRecommended === true && (
            <Badge size="medium" label="제작자 권장" textColor="brand" bgColor="brandForeground" />
          )}
        </HStack>
        <Typo
          size="sm"
          leading="paragraph"
          numberOfLines={2}
          fontColor={item.isBlock ? "lineGray3" : "mutedForeground"}
        >
          {item.description}
        </Typo>
      </VStack>
      {selected && <Check width={20} height={20} color={colors.brand} />}
    </HStack>
  );
}

type Props = {
  /**
   * May contain deleted models, which are left out of the list.
   */
  availableModels: ChatModel[];
  /**
   * An id without a visible model counts as no selection, and the placeholder is used.
   */
  currentModelId?: string;
  /**
   * Gets the model object from `availableModels`, not just its id.
   */
  onPressModel: (model: ChatModel) => void;
  /**
   * The parent must store what the setter below reports, or the sheet won't follow the user's
   * presses.
   */
  isModelSelectBottomSheetVisible: boolean;
  setIsModelSelectBottomSheetVisible: (isVisible: boolean) => void;
  /** Return false to keep the sheet closed. */
  onBeforeOpen?: () => boolean;
  disabled?: boolean;
  placeholder?: string;
  width?: DimensionValue;
  size?: SelectSize;
  contentTitle?: string;
  enableDynamicSizing?: boolean;
};

const styles = StyleSheet.create({ name: { flexShrink: 1 } });

/** Select for the chat model. */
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
  // A `deletedAt` that is null, undefined or empty keeps the model. Everything below works on this
  // filtered list, so a deleted model can be neither shown nor chosen.
  const models = availableModels.filter(({ deletedAt }) => !deletedAt);
  // Undefined when the current model has been deleted or the id is missing. The trigger then has
  // no children, and no row is marked as selected.
  const current = models.find(({ _id }) => _id === currentModelId);
  // The select works with ids as values and names as labels. Rows compare with `current` by
  // reference, which holds because both come from the same filtered array. Dividers are drawn
  // before every row but the first, so three models get two.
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
        // Turns the sheet's value back into a model; an id that is no longer in the list is
        // ignored.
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
