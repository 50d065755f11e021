import { AppErrorBoundaryFallbackComponent } from "./AppErrorBoundaryFallbackComponent";
import { useRefreshAfterFailure } from "./useRefreshAfterFailure";

type Props = { error: Error; resetError: () => void; onPressBack?: () => void };

export function AppErrorBoundaryFallbackComponentWrapper({ error, resetError, onPressBack }: Props) {
  const { errorType, refresh } = useRefreshAfterFailure({ error, resetError });
  return (
    <AppErrorBoundaryFallbackComponent
      error={error}
      errorType={errorType}
      resetError={refresh}
      onPressBack={onPressBack}
    />
  );
}
