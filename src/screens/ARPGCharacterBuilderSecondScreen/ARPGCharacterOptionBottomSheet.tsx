/*
 * Shows a sheet in which the user picks a brood or a class from tabbed lists, or leaves it to
 * chance. The hook at the end opens it with the caller's options; useOptionGroups brings either
 * query result into one shape, and each group becomes a tab of rows. Pressing a row only moves the
 * local selection, which the caller learns of when the confirm button is pressed. The random
 * button reports at once through onPressRandom. Closing the sheet is left to the caller.
 */
import Check from "lucide-react-native/icons/check";
import Info from "lucide-react-native/icons/info";
import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { Button } from "@/components/common/design/Button";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { Image } from "@/components/common/images/Image";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import {
  BOTTOM_SHEET_ADDITIONAL_PADDING_BOTTOM,
  BOTTOM_SHEET_PADDING_TOP,
} from "@/components/common/layouts/layout";
import { ListFailure } from "@/components/common/lists/ListFailure";
import { Tooltip } from "@/components/common/menus/Tooltip";
import { useToast } from "@/components/common/popups/useToast";
import { useCustomScreenTrueSheet } from "@/components/common/sheets/CustomScreenTrueSheet";
import { SheetScrollView } from "@/components/common/sheets/SheetScrollView";
import { Tabs } from "@/components/common/tabs/Tabs";
import type { ARPGChoice } from "@/features/arpg/characterBuilder";
import { useArpgCharacterOptionTooltipStore } from "@/features/arpg/guideStores";
import { useGetARPGBrood, useGetARPGClass } from "@/features/arpg/queries";
import type { ARPGOption, ARPGOptionKind } from "@/features/arpg/records/game";
import { checkHiddenItem } from "@/features/arpg/rules";
import { ARPG_RANDOM_OPTION_ID, HIDDEN_ITEM_DESCRIPTION } from "@/lib/arpg";

type Group = { type: string; options: ARPGOption[] };

/** Broods or classes of the game in a common format. */
function useOptionGroups({ gameId, type }: { gameId: string; type: ARPGOptionKind }) {
  // Both queries are called for either type, since hooks must run in the same order on each
  // render.
  const broods = useGetARPGBrood({ gameId });
  const classes = useGetARPGClass({ gameId });
  const { isError, refetch } = type === "brood" ? broods : classes;
  // Stays undefined until the chosen query has data, so an empty list can be told from one that is
  // not there yet.
  const groups: Group[] | undefined =
    type === "brood"
      ? broods.data?.broodTypes.map((group) => ({ type: group.type, options: group.broods }))
      : classes.data?.classCategoryType.map((group) => ({
          type: group.type,
          options: group.classCategories,
        }));
  // A failed refetch does not count while older data is there, so a list already on screen is kept
  // instead of the error view.
  return { groups, hasFailed: isError && !groups, refetch };
}

type OptionItemProps = {
  data: ARPGOption;
  selected: boolean;
  onPress: (choice: ARPGChoice) => void;
};

/**
 * isHidden greys the texts but leaves the row pressable, so that a press can explain why the
 * option can't be chosen.
 */
type Props = OptionItemProps & { text?: string; isHidden: boolean; hasPicture?: boolean };

const PICTURE = { width: 56, height: 56, borderRadius: 8 };

const OptionRow = ({ data, selected, onPress, text, isHidden, hasPicture }: Props) => (
  <HStack.Pressable
    role="radio"
    aria-checked={selected}
    alignItems="center"
    gap={12}
    ph={20}
    pv={10}
    onPress={() => onPress({ id: data._id, name: data.name })}
  >
    {hasPicture && <Image uri={data.thumbnail} {...PICTURE} />}
    <VStack flex={1} gap={4}>
      <Typo size="sm" weight="semibold" fontColor={isHidden ? "lineGray3" : "primary"}>
        {data.name}
      </Typo>
      <Typo size="xs" leading="paragraph" weight="medium" fontColor={isHidden ? "lineGray3" : "lineGray2"}>
        {text}
      </Typo>
    </VStack>
    {selected && (
      <ThemedIcon width={20} color="brandStroke">
        <Check />
      </ThemedIcon>
    )}
  </HStack.Pressable>
);

/**
 * Broods show a thumbnail and their passive skill text, unlike classes, which show a description
 * and no picture.
 */
const ARPGCharacterBroodItem = (props: OptionItemProps) => (
  <OptionRow
    {...props}
    hasPicture
    text={props.data.passiveSkillDescription}
    isHidden={checkHiddenItem("brood", props.data)}
  />
);

const ARPGCharacterClassItem = (props: OptionItemProps) => (
  <OptionRow {...props} text={props.data.description} isHidden={checkHiddenItem("class", props.data)} />
);

/**
 * Both ids may be passed, but only the one that matches type sets the first selection.
 */
type CharacterOptions = {
  type: ARPGOptionKind;
  gameId: string;
  broodId?: string;
  classId?: string;
  onPressRandom: () => void;
  onPressSelect: (choice: ARPGChoice) => void;
};

const LIST_HEIGHT = 486;
/** Height of the title and buttons, with some space above the sheet. */
const SPACE_AROUND_LIST = 220;
/**
 * Has to come after the two row components: they are const, so reading them earlier would throw
 * while the module loads.
 */
const TEXTS = {
  brood: { title: "종족", hidden: "감춰진 형상은 뜻이 아닌 확률로 나타납니다", Item: ARPGCharacterBroodItem },
  class: { title: "클래스", hidden: "숨겨진 길은 뜻이 아닌 확률로 정해집니다", Item: ARPGCharacterClassItem },
};

/**
 * The hint hangs below the title, over the list. zIndex keeps the list, a later sibling, from
 * covering it, and pointerEvents none lets touches reach the rows underneath.
 */
const styles = StyleSheet.create({
  title: { zIndex: 1 },
  hint: { position: "absolute", top: 26, left: -16, width: 236, pointerEvents: "none" },
});

/** Picker for a brood or class, with a random option. */
function ARPGCharacterOptionBottomSheet({
  type,
  gameId,
  broodId,
  classId,
  onPressRandom,
  onPressSelect,
}: CharacterOptions) {
  const toast = useToast();
  const window = useWindowFrame();
  const { groups, hasFailed, refetch } = useOptionGroups({ gameId, type });
  const { isCharacterOptionInfoTooltipShown, setCharacterOptionInfoTooltipShown } =
    useArpgCharacterOptionTooltipStore();
  // Read from the store on the first render only, so the effect below can mark the hint as shown
  // without hiding it in this sheet.
  const [isHintShown, setHintShown] = useState(!isCharacterOptionInfoTooltipShown);
  // Starts at the earlier choice, which may be the random id, or at an empty string if there is
  // none.
  const [selectedId, setSelectedId] = useState((type === "brood" ? broodId : classId) ?? "");
  const { title, hidden, Item } = TEXTS[type];
  // A window 640 high leaves 640 - 220 = 420 for the list; from 706 upwards it stays at 486.
  const height = Math.min(LIST_HEIGHT, window.height - SPACE_AROUND_LIST);

  // Runs after the sheet has mounted, so that sheets opened later start with the hint closed.
  useEffect(() => setCharacterOptionInfoTooltipShown(true), [setCharacterOptionInfoTooltipShown]);

  // A hidden option only gives a toast and leaves the former selection in place. A normal one
  // becomes the selection, still without telling the caller.
  function selectOption(option: ARPGOption) {
    setHintShown(false);
    if (checkHiddenItem(type, option)) toast({ title: hidden });
    else setSelectedId(option._id);
  }
  function confirm() {
    // Searches all groups, as the selected row may be in a tab that is not open.
    const option = groups?.flatMap(({ options }) => options).find(({ _id }) => _id === selectedId);
    // Confirming an earlier random choice keeps it: the same id goes back, with the fixed text as
    // its name. For other ids without a match the name is an empty string.
    const isChance = selectedId === ARPG_RANDOM_OPTION_ID;
    onPressSelect({ id: selectedId, name: isChance ? HIDDEN_ITEM_DESCRIPTION : (option?.name ?? "") });
  }

  // The tabs and the error view exclude each other, as hasFailed requires that there are no
  // groups. During the first load neither shows, and the area stays blank at its fixed height.
  return (
    <VStack pt={BOTTOM_SHEET_PADDING_TOP} gap={8}>
      <HStack alignItems="center" gap={6} ph={20} style={styles.title}>
        <Typo size="lg" weight="semibold" role="heading">
          {title} 선택
        </Typo>
        <View>
          <ThemedIcon.Pressable
            accessibilityRole="button"
            accessibilityLabel="히든 안내"
            aria-expanded={isHintShown}
            color="lineGray2"
            width={18}
            hitSlop={12}
            onPress={() => setHintShown(!isHintShown)}
          >
            <Info />
          </ThemedIcon.Pressable>
          {isHintShown && (
            <Tooltip
              position="top-left"
              showCloseButton={false}
              content="랜덤 선택 시 확률적으로 히든이 등장해요"
              containerStyle={styles.hint}
            />
          )}
        </View>
      </HStack>
      <View style={{ height }}>
        {groups && (
          <Tabs
            type="compact"
            size="small"
            showTabSeparator
            scrollEnabled
            indicatorMargin={12}
            onIndexChange={() => setHintShown(false)}
            tabs={groups.map((group) => ({
              key: group.type,
              title: group.type,
              // Reads selectedId from the render that created it. The row's own choice argument is
              // dropped here, because the check for hidden items needs the full option.
              renderComponent: () => (
                <SheetScrollView bounces={false} showsVerticalScrollIndicator={false}>
                  {group.options.map((option) => (
                    <Item
                      key={option._id}
                      data={option}
                      selected={option._id === selectedId}
                      onPress={() => selectOption(option)}
                    />
                  ))}
                </SheetScrollView>
              ),
            }))}
          />
        )}
        {hasFailed && <ListFailure onRetry={() => void refetch()} />}
      </View>
      <HStack gap={8} ph={20} pb={BOTTOM_SHEET_ADDITIONAL_PADDING_BOTTOM}>
        <Button flex={1} variant="brandOpacity" label="랜덤 선택" onPress={onPressRandom} />
        <Button flex={1} label="선택" onPress={confirm} />
      </HStack>
    </VStack>
  );
}

export function useARPGCharacterOptionBottomSheet() {
  const { show } = useCustomScreenTrueSheet();
  return {
    // The element is built from the options at the moment of the call, so later changes in the
    // caller do not reach an open sheet.
    showARPGCharacterOptionBottomSheet: (options: CharacterOptions) =>
      void show({
        Component: <ARPGCharacterOptionBottomSheet {...options} />,
        trueSheetProps: { accessibilityLabel: options.type === "brood" ? "종족 선택" : "클래스 선택" },
      }),
  };
}
