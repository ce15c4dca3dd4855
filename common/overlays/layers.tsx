import { NavigationContext, NavigationRouteContext } from "@react-navigation/native";
import {
  type ContextType,
  createContext,
  useContext,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useState,
  useSyncExternalStore,
} from "react";
import type { ReactNode } from "react";
import { Animated, StyleSheet, View } from "react-native";
import { ReactReduxContext } from "react-redux";

import { back } from "#/platform/back";
import { Coverable } from "#/platform/coverable";
import { quickMs } from "#/platform/coverable/contract";
import { motion } from "#/platform/motion";

import { whenPageIsLeft } from "../navigation/navigationRef";
import { ErrorBoundary } from "../widgets/errorBoundary";
import { LiveRegion } from "../widgets/liveRegion";

/**
 * The stacking order from the bottom: dialogs of a page; loading overlays of the app, then those for a tool; how to
 * make a tool ready; messages; and what nobody may skip. Within a rank the newest is on top; toasts lie over
 * everything.
 */
const ranks = ["usual", "loading", "toolLoading", "standby", "message", "urgent"] as const;

export type Rank = (typeof ranks)[number];

/**
 * Everything that lies over the screens (dialogs, sheets, pickers, toasts) is a layer of the one host in the root. The
 * topmost dialog gets the back key, and nothing below it can be reached.
 */
interface Layer {
  id: number;
  rank?: Rank;
  content: ReactNode;
  /** What the back key does. A layer without it (a toast) lets touches and the key through. */
  onBack?: () => void;
  /** The layer could not be rendered. Whoever opened it has to close it, so that nothing stays covered. */
  onFailure: () => void;
  /** Rendered by a screen, with which it goes. */
  isOfScreen?: boolean;
  /** Fading out; nothing in it can be pressed any more. */
  leaving?: boolean;
}

/** From the bottom to the top. */
let layers: readonly Layer[] = [];
let count = 0;
/** When the last dialog closed. */
let lastGoneAt = -Infinity;
const watchers = new Set<() => void>();

function change(next: readonly Layer[]) {
  layers = next;
  for (const watcher of watchers) watcher();
}

const height = ({ onBack, rank = "usual" }: Layer) => (onBack ? ranks.indexOf(rank) : ranks.length);

function put(layer: Layer) {
  const isOpen = layers.some(({ id, leaving }) => id === layer.id && !leaving);
  const next = isOpen
    ? layers.map((other) => (other.id === layer.id ? layer : other))
    : [...layers.filter(({ id }) => id !== layer.id), layer];
  change(next.sort((lower, higher) => height(lower) - height(higher)));
}

function leave(id: number) {
  const left = layers.find((layer) => layer.id === id && !layer.leaving);
  if (!left) return;
  if (left.onBack) lastGoneAt = performance.now();
  change(layers.map((layer) => (layer.id === id ? { ...layer, leaving: true } : layer)));
}

function remove(id: number) {
  change(layers.filter((layer) => layer.id !== id));
}

const topmostDialog = (shown: readonly Layer[]) =>
  shown.filter(({ onBack, leaving }) => onBack && !leaving).at(-1);

/** Whether a dialog is open that the member has to answer first. */
export const isDialogOpen = (): boolean => topmostDialog(layers) !== undefined;

/**
 * Shows a layer from any code. Returns a function that closes it; calling that twice is harmless. A dialog without a rank
 * belongs to the page in front: when that is left, the dialog gets the back key.
 */
export function showLayer(
  draw: (close: () => void) => ReactNode,
  onBack?: (close: () => void) => void,
  rank?: Rank,
): () => void {
  const id = ++count;
  const close = () => leave(id);
  const onFailure = () => {
    onBack?.(close);
    close();
  };
  put({ id, rank, content: draw(close), onBack: onBack && (() => onBack(close)), onFailure });
  return close;
}

/**
 * Closes the questions, choices and toasts that code has opened, without an answer: whom they concern is gone. Messages
 * stay, since they tell why.
 */
export function closeLayers(): void {
  for (const { id, isOfScreen, rank } of layers) if (!isOfScreen && rank !== "message") leave(id);
}

interface ScreenLayerProps {
  rank?: Rank;
  visible?: boolean;
  /** What the back key does; nothing by default. */
  onBack?: () => void;
  children: ReactNode;
}

/**
 * A layer that belongs to the screen that renders it: it disappears while another screen covers that one, and comes
 * back on return. Its children can use the screen's `useNavigation`, `useRoute` and store.
 */
export function ScreenLayer({ visible = true, onBack, rank, children }: ScreenLayerProps) {
  const [id] = useState(() => ++count);
  const navigation = useContext(NavigationContext);
  const route = useContext(NavigationRouteContext);
  const store = useContext(ReactReduxContext);
  const tellOthers = useContext(LayerFailure);
  // After a failure it stays closed until its screen opens it again.
  const [hasFailed, setHasFailed] = useState(false);
  if (hasFailed && !visible) setHasFailed(false);
  const shown = useIsScreenFocused() && visible && !hasFailed;

  // Before the next frame, so that an input in the layer keeps up with the typing.
  useLayoutEffect(() => {
    if (!shown) return;
    const content = (
      <NavigationContext value={navigation}>
        <NavigationRouteContext value={route}>
          <ReactReduxContext value={store}>{children}</ReactReduxContext>
        </NavigationRouteContext>
      </NavigationContext>
    );
    const onFailure = () => {
      setHasFailed(true);
      onBack?.();
      tellOthers();
    };
    put({ id, content, onBack: onBack ?? nothing, onFailure, rank, isOfScreen: true });
  }, [id, shown, navigation, route, store, onBack, tellOthers, rank, children]);
  useLayoutEffect(() => (shown ? () => leave(id) : undefined), [id, shown]);
  return null;
}

const nothing = () => undefined;

const LayerFailure = createContext<() => void>(nothing);

interface QueuedDialogProps {
  /** The dialog could not be rendered, be it here or in a layer. */
  onFailure: () => void;
  children: ReactNode;
}

/** Wraps a dialog that others queue behind: one that can't be rendered has to make way, too. */
export const QueuedDialog = ({ onFailure, children }: QueuedDialogProps) => (
  <LayerFailure value={onFailure}>
    <ErrorBoundary onFailure={onFailure}>{children}</ErrorBoundary>
  </LayerFailure>
);

/** Whether the surrounding screen is the one in front. Always true outside of screens. */
export const useIsScreenFocused = (): boolean => useFocusOf(useContext(NavigationContext));

/** The same for the screen that this navigation object belongs to. */
export function useFocusOf(navigation: ContextType<typeof NavigationContext>): boolean {
  const [subscribe] = useState(() => (changed: () => void) => {
    const ends = [
      navigation?.addListener("focus", changed),
      navigation?.addListener("blur", changed),
    ];
    return () => {
      for (const end of ends) end?.();
    };
  });
  return useSyncExternalStore(subscribe, () => navigation?.isFocused() ?? true);
}

const Movement = createContext({ progress: new Animated.Value(1), slideOut: () => {} });

/** From 0 (hidden) to 1 (visible), for contents that move or grow while their layer fades in. */
export const useLayerProgress = () => useContext(Movement).progress;

/** The same for contents that also slide out. They are kept until then, and do not fade. */
export function useLayerSlide() {
  const { progress, slideOut } = useContext(Movement);
  useLayoutEffect(slideOut, [slideOut]);
  return progress;
}

/** The second tap of a double tap comes within this time. */
const doubleTapMs = 300;

/**
 * Fades a layer in and, once it is closed, out, and then removes it. A loading overlay blocks the page at once but becomes
 * visible only after a moment.
 */
function useMovement({ id, leaving = false, rank }: Layer) {
  const [progress] = useState(() => new Animated.Value(0));
  const [isDue, setIsDue] = useState(rank !== "loading" && rank !== "toolLoading");
  useEffect(() => {
    if (isDue) return undefined;
    const end = setTimeout(() => setIsDue(true), quickMs);
    return () => clearTimeout(end);
  }, [isDue]);
  const [isThere, setIsThere] = useState(false);
  useEffect(() => {
    if (!isDue && !leaving) return undefined;
    let settling: ReturnType<typeof setTimeout> | undefined;
    const settle = () => {
      // Ignore taps for a moment: the second tap of a double tap was meant for the dialog that has just closed.
      const rest = lastGoneAt + doubleTapMs - performance.now();
      if (rest > 0) settling = setTimeout(() => setIsThere(true), rest);
      else setIsThere(true);
    };
    const move = Animated.timing(progress, {
      toValue: leaving ? 0 : 1,
      duration: motion.reduced() || !isDue ? 0 : 200,
      useNativeDriver: motion.native,
    });
    move.start(({ finished }) => {
      if (!finished) return;
      if (leaving) remove(id);
      else settle();
    });
    return () => {
      clearTimeout(settling);
      move.stop();
    };
  }, [id, leaving, progress, isDue]);
  return { progress, isThere: isThere && !leaving };
}

function Dialog({ layer, isCovered }: { layer: Layer; isCovered: boolean }) {
  const { content, leaving = false } = layer;
  const { progress, isThere } = useMovement(layer);
  const [slides, setSlides] = useState(false);
  const [movement] = useState(() => ({ progress, slideOut: () => setSlides(true) }));
  const isOfPage = !layer.isOfScreen && layer.rank === undefined;
  const goWithPage = useEffectEvent(() => {
    // A press that closes the layer and leads on has been answered.
    if (layers.some(({ id, leaving: isLeaving }) => id === layer.id && !isLeaving))
      layer.onBack?.();
  });
  // In an effect: what opens together with a page belongs to that one.
  useEffect(() => (isOfPage ? whenPageIsLeft(() => goWithPage()) : undefined), [isOfPage]);
  return (
    <View style={[StyleSheet.absoluteFill, !isThere && styles.untouchable]}>
      <Animated.View style={[StyleSheet.absoluteFill, styles.shade, { opacity: progress }]} />
      {(!leaving || slides) && (
        <Coverable
          role="dialog"
          aria-modal={!isCovered}
          isCovered={isCovered}
          takesFocus
          style={styles.whole}
        >
          <Animated.View style={[styles.whole, !slides && { opacity: progress }]}>
            <Movement value={movement}>
              <ErrorBoundary onFailure={layer.onFailure}>{content}</ErrorBoundary>
            </Movement>
          </Animated.View>
        </Coverable>
      )}
    </View>
  );
}

function PassingLayer({ layer }: { layer: Layer }) {
  const { progress } = useMovement(layer);
  const [movement] = useState(() => ({ progress, slideOut: nothing }));
  const touches = layer.leaving ? styles.gone : styles.through;
  return (
    <Animated.View style={[StyleSheet.absoluteFill, touches, { opacity: progress }]}>
      <Movement value={movement}>
        <ErrorBoundary onFailure={layer.onFailure}>{layer.content}</ErrorBoundary>
      </Movement>
    </Animated.View>
  );
}

/** Rendered once, around everything that layers may cover. */
export function OverlayHost({ children }: { children?: ReactNode }) {
  const shown = useSyncExternalStore(watch, () => layers);
  const topmost = topmostDialog(shown);
  useEffect(
    () =>
      back.setForemost(() => {
        const dialog = topmostDialog(layers);
        dialog?.onBack?.();
        return dialog !== undefined;
      }),
    [],
  );
  return (
    <>
      <Coverable role="main" isCovered={topmost !== undefined} style={styles.whole}>
        {children}
      </Coverable>
      {shown.map(
        (layer) =>
          layer.onBack && <Dialog key={layer.id} layer={layer} isCovered={layer !== topmost} />,
      )}
      <LiveRegion role="status" style={[StyleSheet.absoluteFill, styles.through]}>
        {shown.map((layer) => !layer.onBack && <PassingLayer key={layer.id} layer={layer} />)}
      </LiveRegion>
    </>
  );
}

function watch(watcher: () => void) {
  watchers.add(watcher);
  return () => {
    watchers.delete(watcher);
  };
}

const styles = StyleSheet.create({
  whole: { flex: 1 },
  shade: { backgroundColor: "#00000080" },
  // React Native Web accepts these values only from a style sheet.
  through: { pointerEvents: "box-none" },
  gone: { pointerEvents: "none" },
  // A hasty tap is meant neither for a dialog that is still fading in nor for what lies below it.
  untouchable: { pointerEvents: "box-only" },
});
