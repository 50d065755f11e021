/*
 * Asks for the character's name and moves on once the server has accepted it. Typing goes through
 * `change`, which validates locally and writes the text to both the component's state and the
 * builder's store. The next button and the keyboard's submit key both run `check`, and only a true
 * result navigates to the second screen. A single failure state supplies the error text and
 * decides whether going on is allowed.
 */
import TriangleAlert from "lucide-react-native/icons/triangle-alert";
import { useState } from "react";
import { BuilderButtons, BuilderStep } from "@/components/arpg/BuilderStep";
import { HStack } from "@/components/common/design/stacks/HStack";
import { ThemedIcon } from "@/components/common/design/ThemedIcon";
import { Typo } from "@/components/common/design/Typo";
import { TextField } from "@/components/common/forms/TextField";
import { getARPGNameExists } from "@/features/arpg/api";
import { useARPGCharacterBuilderStore } from "@/features/arpg/characterBuilder";
import { checkInvalidName } from "@/lib/arpg";
import { isTransientError, NetworkError } from "@/services/http/errors";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { useRootRoute } from "@/services/navigation/useRootRoute";

const NAME_TAKEN_TEXT = "이 이름은 이미 누군가의 운명을 품고 있습니다.";
const CHECK_FAILED_TEXT = "이름을 확인하지 못했어요. 다시 시도해 주세요.";

const getInvalidNameText = (name: string) =>
  name.length < 2 || name.length > 12
    ? "2자 이상 12자 이하로 입력해주세요"
    : "특수문자, 이모지, 자음, 모음을 사용할 수 없습니다";

/** `isInvalidName` is false if the check itself failed. */
type Failure = { text: string; isInvalidName: boolean };

/** Name field with its validation. */
function useCharacterName({ gameId, initialName }: { gameId: string; initialName?: string }) {
  // An empty `initialName` falls back to the store as well, which `??` would not do. The store is
  // read for the first render only; afterwards this state leads and `change` keeps the store in
  // step.
  const [name, setName] = useState(() => initialName || useARPGCharacterBuilderStore.getState().name);
  const [failure, setFailure] = useState<Failure>();

  return {
    name,
    errorText: failure?.text,
    isAllowed: name.trim() !== "" && !failure?.isInvalidName,
    change(text: string) {
      // Replaces the previous failure at every edit. Without this, a name once reported as taken
      // would keep the next button disabled whatever is typed afterwards.
      setFailure(
        checkInvalidName(text) ? { text: getInvalidNameText(text), isInvalidName: true } : undefined,
      );
      setName(text);
      useARPGCharacterBuilderStore.getState().setName(text);
    },
    /** Resolves to whether the name is available. */
    async check(): Promise<boolean> {
      try {
        // The answer's content is unused: resolving counts as available, and a taken name arrives
        // as a rejection with status 409.
        await getARPGNameExists(gameId, name);
        setFailure(undefined);
        return true;
      } catch (error) {
        const isTaken = error instanceof NetworkError && error.metadata.statusCode === 409;
        if (isTaken) setFailure({ text: NAME_TAKEN_TEXT, isInvalidName: true });
        else if (isTransientError(error)) setFailure({ text: CHECK_FAILED_TEXT, isInvalidName: false });
        else
          setFailure({ text: error instanceof NetworkError ? error.userMessage : "", isInvalidName: true });
        return false;
      }
    },
  };
}

/**
 * Repeats the upper bound in `getInvalidNameText`; change them together.
 */
const MAX_NAME_LENGTH = 12;

/** First step of the character builder: the name. */
export default function ARPGCharacterBuilderFirstScreen() {
  const { gameId, funnelId, initialName } = useRootRoute<"ARPGCharacterBuilderFirstScreen">().params;
  const navigation = useRootNavigation();
  const { name, errorText, isAllowed, change, check } = useCharacterName({ gameId, initialName });

  async function goToNextStep() {
    // `check` and `name` belong to the same render, so the name passed on is the one that was
    // checked, even if the text changes while the request runs.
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
