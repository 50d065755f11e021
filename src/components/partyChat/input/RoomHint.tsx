import { type ReactNode, useEffect, useEffectEvent } from "react";
import { Tooltip, type TooltipProps } from "@/components/common/design/Tooltip";

const SHOWN_MS = 6000;
/** Whoever saw it for less hasn't read it. */
const READ_MS = 1500;

type Props = Pick<TooltipProps, "position"> & {
  label: string;
  visible: boolean;
  onSeen: () => void;
  children: ReactNode;
};

/** Points at a button the first time that it is of use. */
export function RoomHint({ visible, onSeen, children, ...bubble }: Props) {
  const noteSeen = useEffectEvent(onSeen);
  useEffect(() => {
    if (!visible) return;
    const since = Date.now();
    const timer = setTimeout(() => noteSeen(), SHOWN_MS);
    return () => {
      clearTimeout(timer);
      if (Date.now() - since > READ_MS) noteSeen();
    };
  }, [visible]);
  return (
    <Tooltip {...bubble} visible={visible} onPress={onSeen}>
      {children}
    </Tooltip>
  );
}
