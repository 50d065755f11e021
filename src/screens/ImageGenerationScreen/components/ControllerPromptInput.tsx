/*
 * Maps the controller's state and methods onto the props of the prompt field, so the tabs need to
 * pass only the controller and their own way of opening the options. It holds no state: edits go
 * to updateOptions and return as a new value.
 */
import type { ImageGenerationController } from "@/features/imageGeneration/useImageGeneration";
import { ImageGenerationPromptInput } from "../prompt/ImageGenerationPromptInput";

type Props = { controller: ImageGenerationController; onPressOptionButton: (onClose: () => void) => void };

export const ControllerPromptInput = ({ controller, onPressOptionButton }: Props) => (
  <ImageGenerationPromptInput
    value={controller.options.prompt}
    tabType={controller.options.type}
    canGenerateImage={controller.canGenerate}
    isPromptAutoCompletePending={controller.isPromptAutoCompletePending}
    pebbitCost={controller.pebbitCost}
    onUpdateOptions={controller.updateOptions}
    onPressOptionButton={onPressOptionButton}
    onPressGenerateButton={controller.generate}
    onPressAutoComplete={controller.onPromptAutoComplete}
  />
);
