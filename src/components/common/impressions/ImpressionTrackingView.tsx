/*
 * Reports when a view has been visible in its scroll container for long enough. The view registers
 * with the provider's tracker, which calls back on visibility changes; a timer then waits for
 * viewTime before onChange gets a fresh impression id. Losing screen focus or tracking resets this
 * state, and regaining it starts the count again.
 */
import {
  type ComponentType,
  type Ref,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
} from "react";
import { type LayoutChangeEvent, View, type ViewProps } from "react-native";
import { uuid } from "@/lib/uuid";
import { useIsScreenFocused } from "@/services/navigation/useIsScreenFocused";
import { useImpressionTrackingContext } from "./ImpressionTrackingProvider";

export type ImpressionTrackingViewProps = ViewProps & {
  // biome-ignore lint/suspicious/noExplicitAny: the component gets all other props
  as?: ComponentType<any>;
  /** Milliseconds in view before an impression counts. */
  viewTime?: number;
  /** Reports once until tracking pauses. */
  triggerOnce?: boolean;
  trackingEnable?: boolean;
  /** Called on each impression, and when the view leaves the screen. */
  onChange?: (inView: boolean, impressionId?: string) => void;
  ref?: Ref<View>;
  [prop: string]: unknown;
};

export function ImpressionTrackingView({
  as: Component = View,
  viewTime = 0,
  triggerOnce = false,
  trackingEnable = true,
  onChange,
  onLayout,
  ref,
  ...props
}: ImpressionTrackingViewProps) {
  const tracker = useImpressionTrackingContext();
  const isActive = useIsScreenFocused() && trackingEnable;
  const [id] = useState(uuid);
  const node = useRef<View>(null);
  const dwell = useRef<ReturnType<typeof setTimeout>>(undefined);
  const hasFired = useRef(false);
  // The component needs the node itself for measuring, so the caller's ref is served from the
  // inner one.
  useImperativeHandle(ref, () => node.current as View);

  const stopDwell = () => {
    clearTimeout(dwell.current);
    dwell.current = undefined;
  };
  const fire = useEffectEvent(() => {
    stopDwell();
    hasFired.current = true;
    onChange?.(true, uuid());
  });
  const handleVisibility = useEffectEvent((inView: boolean) => {
    if (!isActive) return stopDwell();
    if (hasFired.current && triggerOnce) return;
    if (!inView) {
      stopDwell();
      // With triggerOnce, leaving early only stops the timer, and onChange(false) is not sent.
      if (triggerOnce) return;
      hasFired.current = false;
      onChange?.(false);
    } else if (dwell.current === undefined) {
      if (viewTime > 0) dwell.current = setTimeout(() => fire(), viewTime);
      else fire();
    }
  });

  // Must stay above the next effect: effects run in order, and a restart does nothing for an id
  // that is not yet registered.
  useEffect(() => {
    const layout = { x: 0, y: 0, width: 0, height: 0 };
    const handleChange = (inView: boolean) => handleVisibility(inView);
    tracker.registerElement({ id, inView: false, layout, node: node.current, onChange: handleChange });
    return () => tracker.unregisterElement(id);
  }, [tracker, id]);

  useEffect(() => {
    if (!isActive) return;
    tracker.restartElementTracking(id);
    // Pausing is silent: onChange(false) is not called. Clearing hasFired lets even a triggerOnce
    // view report again after the pause.
    return () => {
      clearTimeout(dwell.current);
      dwell.current = undefined;
      hasFired.current = false;
    };
  }, [tracker, id, isActive]);

  return (
    <Component
      {...props}
      ref={node}
      onLayout={(event: LayoutChangeEvent) => {
        tracker.updateElementLayout(id, event.nativeEvent.layout);
        onLayout?.(event);
      }}
    />
  );
}
