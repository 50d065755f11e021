/*
 * Renders the button that leads to the next onboarding step. As long as `missing` holds a text,
 * the button is disabled and a press shows that text as a toast; `onPress` is for the complete
 * case.
 */
import { Button } from "@/components/common/design/Button";
import { useToast } from "@/components/common/popups/useToast";

/**
 * `missing` must be left undefined when the step is complete, since the check is against
 * undefined.
 */
type Props = { loading?: boolean; missing?: string; onPress: () => void };

/** Goes on to the next step, or says what is missing. */
export function NextButton({ loading, missing, onPress }: Props) {
  const toast = useToast();
  return (
    <Button
      flex={1}
      size="large"
      variant="brand"
      label="다음"
      loading={loading}
      disabled={missing !== undefined}
      onPressDisabled={missing === undefined ? undefined : () => toast({ title: missing })}
      onPress={onPress}
    />
  );
}
