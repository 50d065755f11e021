/*
 * Takes an optional free text on the character and passes it on to the fourth step, along with the
 * ids and name from the route params. The text lives in the builder store, so typing updates that
 * store and no local state. The next button needs both ids and a name that is not blank, but it
 * does not depend on the text.
 */
import { BuilderButtons, BuilderStep } from "@/components/arpg/BuilderStep";
import { TextField } from "@/components/common/forms/TextField";
import { getARPGNameExists } from "@/features/arpg/api";
import { useARPGCharacterBuilderStore } from "@/features/arpg/characterBuilder";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { useRootRoute } from "@/services/navigation/useRootRoute";

const MAX_CONCEPT_LENGTH = 300;

/** Third step of the character builder: an optional description. */
export default function ARPGCharacterBuilderThirdScreen() {
  const { params } = useRootRoute<"ARPGCharacterBuilderThirdScreen">();
  const { gameId, funnelId, name, brood, classCategory } = params;
  const navigation = useRootNavigation();
  const { concept, setConcept } = useARPGCharacterBuilderStore();

  async function goToNextStep() {
    // A taken name is only rejected in the first step.
    await getARPGNameExists(gameId, name).catch(() => {});
    // Reached once the name request has settled, even if it failed. A concept made of spaces trims
    // to an empty string, and spreading that adds no key; any other text is passed on untrimmed.
    navigation.navigate("ARPGCharacterBuilderFourthScreen", {
      ...{ brood, classCategory, funnelId, gameId, name },
      ...(concept?.trim() && { concept }),
    });
  }

  return (
    <BuilderStep
      step={3}
      page="background"
      funnelId={funnelId}
      buttons={
        <BuilderButtons
          gameId={gameId}
          funnelId={funnelId}
          isNextEnabled={Boolean(name.trim() && brood && classCategory)}
          onPressNext={goToNextStep}
        />
      }
    >
      <TextField
        multiline
        label="캐릭터 설정"
        labelSize="base"
        labelWeight="semibold"
        caption="직접 선택하지 않는다면, 운명에 의해 지켜볼 필멸자가 정해집니다."
        captionSize="sm"
        captionLeading="none"
        placeholder="성격, 배경, 외형 등을 묘사하세요"
        value={concept ?? ""}
        onChangeText={setConcept}
        maxLength={MAX_CONCEPT_LENGTH}
        style={{ minHeight: 156 }}
      />
    </BuilderStep>
  );
}
