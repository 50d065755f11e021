import { useEffect, useEffectEvent, useRef, useState } from "react";
import { PixelRatio, Platform, StyleSheet } from "react-native";
import Svg, { Image, Mask, Rect, Text } from "react-native-svg";
import type { Card, CardItem } from "./records";

export type CardOrder = { card: Card; onEnd: (picture?: string) => void };

/** Pixels of the picture for each point of the card. iPhones multiply what they are asked for by the screen's own. */
const SCALE = 3 / (Platform.OS === "ios" ? PixelRatio.get() : 1);
/** A file that can't be read by then is no picture. */
const PATIENCE_MS = 2000;
/** A picture that has been read is drawn with the next frame. */
const DRAWING_MS = 100;
/** The middle of a letter's height lies so far above its baseline, measured in its size. */
const HALF_LETTER = 0.36;

const styles = StyleSheet.create({ stage: { position: "absolute", top: 0, left: 0, zIndex: -1 } });

function Item({ item, id, onLoad }: { item: CardItem; id: string; onLoad: () => void }) {
  const { x, y, width, height } = item;
  const place = { x, y, width, height };
  if (item.kind === "box")
    return <Rect {...place} rx={item.radius} fill={item.color} stroke={item.border} strokeWidth={1} />;
  if (item.kind === "text") {
    return (
      <Text
        x={x}
        y={y + height / 2 + item.size * HALF_LETTER}
        fontFamily={item.font}
        fontSize={item.size}
        fill={item.color}
      >
        {item.text}
      </Text>
    );
  }
  if (item.kind === "picture") {
    const fit = item.fit === "cover" ? "xMidYMid slice" : "xMidYMid meet";
    return <Image {...place} href={item.uri} preserveAspectRatio={fit} onLoad={onLoad} />;
  }
  return (
    <>
      <Mask id={id} maskType="alpha" {...place} maskUnits="userSpaceOnUse">
        <Image {...place} href={item.uri} onLoad={onLoad} />
      </Mask>
      <Rect {...place} fill={item.color} mask={`url(#${id})`} />
    </>
  );
}

const isRemote = ({ kind }: CardItem) => kind === "picture" || kind === "icon";

/** Draws a card where nobody sees it, and copies it once all its pictures have been read. */
export function CardStage({ card: { width, height, items }, onEnd }: CardOrder) {
  const svg = useRef<Svg>(null);
  const isOver = useRef(false);
  const [read, setRead] = useState<ReadonlySet<number>>(new Set());
  const isComplete = read.size === items.filter(isRemote).length;

  const copy = useEffectEvent(() => {
    if (isOver.current) return;
    isOver.current = true;
    if (!svg.current) return onEnd();
    svg.current.toDataURL((picture) => onEnd(picture || undefined), {
      width: Math.round(width * SCALE),
      height: Math.round(height * SCALE),
    });
  });
  useEffect(() => {
    const timer = setTimeout(copy, isComplete ? DRAWING_MS : PATIENCE_MS);
    return () => clearTimeout(timer);
  }, [isComplete]);

  return (
    <Svg ref={svg} width={width} height={height} viewBox={`0 0 ${width} ${height}`} style={styles.stage}>
      {items.map((item, index) => (
        <Item
          key={index}
          item={item}
          id={`card-${index}`}
          onLoad={() => setRead((before) => new Set(before).add(index))}
        />
      ))}
    </Svg>
  );
}
