import { File, Paths } from "expo-file-system";
import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from "react";
import { PixelRatio, Platform, StyleSheet } from "react-native";
import Svg, { Image, Mask, Rect, Text } from "react-native-svg";
import { wait } from "@/lib/async";
import { uuid } from "@/lib/uuid";

type Place = { x: number; y: number; width: number; height: number };

export type CardItem = Place &
  (
    | { kind: "box"; color: string; radius?: number; border?: string }
    | { kind: "picture"; uri: string; fit: "cover" | "contain" }
    /** Tinted with one colour. */
    | { kind: "icon"; uri: string; color: string }
    /** One left-aligned, vertically centred line. */
    | { kind: "text"; text: string; font: string; size: number; color: string }
  );

/** Items are drawn in order. */
export type Card = { width: number; height: number; items: CardItem[] };

export type CardImage = {
  /** Render it behind the visible card. */
  stage: ReactNode;
  /** Returns a PNG in triple resolution as base64, or undefined after an error. */
  capture: (card: Card) => Promise<string | undefined>;
};

type CaptureRequest = { card: Card; onEnd: (image?: string) => void };

/** iOS multiplies the size by the screen's pixel ratio. */
const SCALE = 3 / (Platform.OS === "ios" ? PixelRatio.get() : 1);
/** Images that haven't loaded by then are left out. */
const LOAD_TIMEOUT_MS = 2000;
/** Loaded images are drawn with the next frame. */
const DRAW_DELAY_MS = 100;
/** Distance between a text's baseline and its middle, relative to the font size. */
const BASELINE_OFFSET = 0.36;

const styles = StyleSheet.create({ stage: { position: "absolute", top: 0, left: 0, zIndex: -1 } });

function Item({ item, id, onLoad }: { item: CardItem; id: string; onLoad: () => void }) {
  const { x, y, width, height } = item;
  const frame = { x, y, width, height };
  if (item.kind === "box")
    return <Rect {...frame} rx={item.radius} fill={item.color} stroke={item.border} strokeWidth={1} />;
  if (item.kind === "text") {
    return (
      <Text
        x={x}
        y={y + height / 2 + item.size * BASELINE_OFFSET}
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
    return <Image {...frame} href={item.uri} preserveAspectRatio={fit} onLoad={onLoad} />;
  }
  return (
    <>
      <Mask id={id} maskType="alpha" {...frame} maskUnits="userSpaceOnUse">
        <Image {...frame} href={item.uri} onLoad={onLoad} />
      </Mask>
      <Rect {...frame} fill={item.color} mask={`url(#${id})`} />
    </>
  );
}

const isRemote = ({ kind }: CardItem) => kind === "picture" || kind === "icon";

/** Renders a card behind the visible one and captures it when all images have loaded. */
function CardStage({ card: { width, height, items }, onEnd }: CaptureRequest) {
  const svg = useRef<Svg>(null);
  const hasEnded = useRef(false);
  const [loaded, setLoaded] = useState<ReadonlySet<number>>(new Set());
  const isComplete = loaded.size === items.filter(isRemote).length;

  const capture = useEffectEvent(() => {
    if (hasEnded.current) return;
    hasEnded.current = true;
    if (!svg.current) return onEnd();
    svg.current.toDataURL((image) => onEnd(image || undefined), {
      width: Math.round(width * SCALE),
      height: Math.round(height * SCALE),
    });
  });
  useEffect(() => {
    const timer = setTimeout(capture, isComplete ? DRAW_DELAY_MS : LOAD_TIMEOUT_MS);
    return () => clearTimeout(timer);
  }, [isComplete]);

  return (
    <Svg ref={svg} width={width} height={height} viewBox={`0 0 ${width} ${height}`} style={styles.stage}>
      {items.map((item, index) => (
        <Item
          key={index}
          item={item}
          id={`card-${index}`}
          onLoad={() => setLoaded((before) => new Set(before).add(index))}
        />
      ))}
    </Svg>
  );
}

const DOWNLOAD_TIMEOUT_MS = 8000;

async function downloadImage(item: CardItem): Promise<CardItem | undefined> {
  if (!("uri" in item)) return item;
  // iOS adds this extension to files without one.
  const file = new File(Paths.cache, `${uuid()}.png`);
  const download = File.downloadFileAsync(item.uri, file).then(({ uri }) => ({ ...item, uri }));
  return Promise.race([download, wait(DOWNLOAD_TIMEOUT_MS).then(() => undefined)]).catch(() => undefined);
}

/** Each card needs its own files, because Android doesn't call `onLoad` for cached images. */
async function downloadImages(items: CardItem[]) {
  const downloaded = (await Promise.all(items.map(downloadImage))).filter((item) => item !== undefined);
  return {
    items: downloaded,
    deleteFiles() {
      for (const item of downloaded) if ("uri" in item) new File(item.uri).delete();
    },
  };
}

export function useCardImage(): CardImage {
  const [request, setRequest] = useState<CaptureRequest>();
  return {
    stage: request && (
      <CardStage
        {...request}
        onEnd={(image) => {
          setRequest(undefined);
          request.onEnd(image);
        }}
      />
    ),
    async capture(card) {
      const { items, deleteFiles } = await downloadImages(card.items);
      const image = await new Promise<string | undefined>((onEnd) =>
        setRequest({ card: { ...card, items }, onEnd }),
      );
      deleteFiles();
      return image;
    },
  };
}
