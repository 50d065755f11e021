import TriangleAlert from "lucide-react-native/icons/triangle-alert";
import { BuilderButtons } from "@/components/arpg/builder/BuilderButtons";
import { BuilderStep } from "@/components/arpg/builder/BuilderStep";
import { HStack } from "@/components/common/design/stacks/HStack";
import { ThemedIcon } from "@/components/common/design/ThemedIcon";
import { Typo } from "@/components/common/design/Typo";
import { TextField } from "@/components/common/forms/TextField";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { useRootRoute } from "@/services/navigation/useRootRoute";
import { useCharacterName } from "./useCharacterName";

const MAX_NAME_LENGTH = 12;

/** First step of the character builder: the name. */
export default function ARPGCharacterBuilderFirstScreen() {
  const { gameId, funnelId, initialName } = useRootRoute<"ARPGCharacterBuilderFirstScreen">().params;
  const navigation = useRootNavigation();
  const { name, errorText, isAllowed, change, check } = useCharacterName({ gameId, initialName });

  async function goToNextStep() {
    if (await check()) navigation.navigate("ARPGCharacterBuilderSecondScreen", { funnelId, gameId, name });
  }

  return (
    <BuilderStep
      step={1}
      page="name"
      funnelId={funnelId}
      buttons={
        <BuilderButtons
          gameId={gameId}
          funnelId={funnelId}
          isNextEnabled={isAllowed}
          onPressNext={goToNextStep}
        />
      }
    >
      <TextField
        required
        label="이름"
        labelSize="base"
        labelWeight="semibold"
        caption={
          "당신이 새긴 이름이 필멸자의 운명을 결정합니다.\n2~12자 이내로 정해주세요. (특수문자, 이모지 제외)"
        }
        captionSize="sm"
        captionLeading="paragraph"
        placeholder="필멸자의 이름을 기록해 주세요"
        value={name}
        onChangeText={change}
        maxLength={MAX_NAME_LENGTH}
        returnKeyType="next"
        onSubmitEditing={() => isAllowed && void goToNextStep()}
        error={errorText !== undefined}
        errorText={errorText}
      />
      <HStack gap={8} p={12} borderRadius={8} bgColor="secondary">
        <ThemedIcon icon={TriangleAlert} size={16} color="lineGray2" />
        <Typo size="xs" leading="paragraph" weight="medium" fontColor="lineGray2" flex={1}>
          폭력, 혐오, 성적묘사 등의 표현 및 이미지는 규정에 따라 영구적으로 제재될 수 있어요
        </Typo>
      </HStack>
    </BuilderStep>
  );
}
