/*
 * Lets the user pick a brood and a class and passes both ids on to the third step. Each picker
 * opens the option sheet through choose, which hands it the current ids and two callbacks; these
 * close the sheet and save an id and a name in the builder store. The pickers show the names from
 * that store, while the next button needs both ids and a name that is not blank. The character
 * name itself comes from the route params.
 */
import ChevronDown from "lucide-react-native/icons/chevron-down";
import { BuilderButtons, BuilderStep } from "@/components/arpg/BuilderStep";
import { useColors } from "@/components/common/design/hooks/useColors";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { ThemedIcon } from "@/components/common/design/ThemedIcon";
import { Typo } from "@/components/common/design/Typo";
import { withOpacity } from "@/components/common/design/utils/colors";
import { TextFieldHeader, type TextFieldHeaderProps } from "@/components/common/forms/TextField";
import { useToast } from "@/components/common/popups/useToast";
import { useCustomScreenTrueSheet } from "@/components/common/sheets/CustomScreenTrueSheet";
import { getARPGNameExists } from "@/features/arpg/api";
import { type ARPGChoice, useARPGCharacterBuilderStore } from "@/features/arpg/characterBuilder";
import { useGetARPGBrood, useGetARPGClass } from "@/features/arpg/queries";
import type { ARPGOptionKind } from "@/features/arpg/records/game";
import { ARPG_RANDOM_OPTION_ID, HIDDEN_ITEM_DESCRIPTION } from "@/lib/arpg";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { useRootRoute } from "@/services/navigation/useRootRoute";
import { useARPGCharacterOptionBottomSheet } from "./ARPGCharacterOptionBottomSheet";

/**
 * The header's own button props are left out, as the row below it is what gets pressed.
 */
type Props = Omit<TextFieldHeaderProps, "buttonText" | "onPressButton"> & {
  placeholder?: string;
  value?: string;
  disabled?: boolean;
  onPressPicker: () => void;
};

/** A text field that opens a picker. */
function OptionPicker({ placeholder, value, disabled = false, onPressPicker, ...header }: Props) {
  const { colors } = useColors();
  // An empty string counts as no value, so the placeholder shows in the muted colour until a name
  // is saved.
  return (
    <VStack gap={12}>
      <TextFieldHeader {...header} />
      <HStack.Pressable
        role="button"
        accessibilityLabel={`${header.label}, ${value || placeholder}`}
        alignItems="center"
        justifyContent="space-between"
        gap={8}
        ph={16}
        pv={11}
        borderRadius={8}
        borderColor="lineGray3"
        bgColor={disabled ? withOpacity(colors.hover, 0.08) : "card"}
        onPress={onPressPicker}
      >
        <Typo
          leading="paragraph"
          weight="medium"
          numberOfLines={1}
          flex={1}
          fontColor={value ? "primary" : "mutedForeground"}
        >
          {value || placeholder}
        </Typo>
        <ThemedIcon icon={ChevronDown} size={20} color="lineGray2" />
      </HStack.Pressable>
    </VStack>
  );
}

/**
 * With as const, values such as "base" and "none" keep their literal types, which would otherwise
 * widen to string when the object is spread into a picker.
 */
const PICKER_PROPS = {
  required: true,
  labelSize: "base",
  labelWeight: "semibold",
  captionSize: "sm",
  captionLeading: "none",
  placeholder: "선택하거나 운명에 맡기세요",
} as const;

/** Second step of the character builder: brood and class. */
export default function ARPGCharacterBuilderSecondScreen() {
  const { gameId, funnelId, name } = useRootRoute<"ARPGCharacterBuilderSecondScreen">().params;
  const navigation = useRootNavigation();
  const toast = useToast();
  const { hide } = useCustomScreenTrueSheet();
  const { showARPGCharacterOptionBottomSheet } = useARPGCharacterOptionBottomSheet();
  const { brood, classCategory, setBrood, setClassCategory } = useARPGCharacterBuilderStore();

  // Load both lists before a sheet opens.
  useGetARPGBrood({ gameId });
  // The sheet calls the same two hooks, so the gameId here has to match the one passed to it.
  useGetARPGClass({ gameId });

  // Opens the sheet for one kind. The type and the setter passed in must belong together: "brood"
  // with setBrood, "class" with setClassCategory.
  function choose(type: ARPGOptionKind, save: (choice: ARPGChoice) => void) {
    showARPGCharacterOptionBottomSheet({
      type,
      gameId,
      broodId: brood.id,
      classId: classCategory.id,
      onPressSelect(choice) {
        // The sheet does not close itself after a choice, so both callbacks have to call hide.
        // Saving does not wait for it to finish.
        void hide();
        save(choice);
      },
      onPressRandom() {
        void hide();
        // Each noun carries its own particle, so the sentence reads correctly for either kind.
        toast({ title: `성좌의 뜻으로 ${type === "brood" ? "기원이" : "길이"} 정해졌습니다` });
        // Saved like a normal choice: the id marks it as random, and the picker shows the fixed
        // text as its name.
        save({ id: ARPG_RANDOM_OPTION_ID, name: HIDDEN_ITEM_DESCRIPTION });
      },
    });
  }

  async function goToNextStep() {
    // A taken name is only rejected in the first step.
    await getARPGNameExists(gameId, name).catch(() => {});
    // Runs once the name request has settled, even if it failed. Only the ids travel on; the
    // display names stay in the store.
    navigation.navigate("ARPGCharacterBuilderThirdScreen", {
      brood: brood.id,
      classCategory: classCategory.id,
      funnelId,
      gameId,
      name,
    });
  }

  return (
    <BuilderStep
      step={2}
      page="class"
      funnelId={funnelId}
      buttons={
        <BuilderButtons
          gameId={gameId}
          funnelId={funnelId}
          isNextEnabled={Boolean(name.trim() && brood.id && classCategory.id)}
          onPressNext={goToNextStep}
        />
      }
    >
      <OptionPicker
        {...PICKER_PROPS}
        label="종족"
        caption={"지금까지 관측된 존재는 45종,\n가끔 예상치 못한 이형 존재가 발견되기도 합니다."}
        value={brood.name}
        onPressPicker={() => choose("brood", setBrood)}
      />
      <OptionPicker
        {...PICKER_PROPS}
        label="클래스"
        caption={"지금까지 보고된 클래스는 44개,\n가끔 분류되지 않은 능력이 발견되기도 합니다."}
        value={classCategory.name}
        onPressPicker={() => choose("class", setClassCategory)}
      />
    </BuilderStep>
  );
}
