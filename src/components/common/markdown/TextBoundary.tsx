import { type ReactNode, useEffect, useRef } from "react";
import { Typo } from "@/components/common/design/Typo";
import { ErrorBoundary } from "@/components/common/errors/ErrorBoundary";

type Props = { contents: string; children: ReactNode };

function PlainText({ contents, retry }: { contents: string; retry: () => void }) {
  const failed = useRef(contents);
  useEffect(() => {
    if (contents !== failed.current) retry();
  }, [contents, retry]);
  return <Typo>{contents}</Typo>;
}

/** A text that can't be drawn stands as typed; what is around it stays. */
export const TextBoundary = ({ contents, children }: Props) => (
  <ErrorBoundary fallback={({ resetError }) => <PlainText contents={contents} retry={resetError} />}>
    {children}
  </ErrorBoundary>
);
