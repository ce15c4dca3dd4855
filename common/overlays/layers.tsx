import { NavigationContext, NavigationRouteContext } from "@react-navigation/native";
import {
  createContext,
  useContext,
  useEffect,
  useLayoutEffect,
  useState,
  useSyncExternalStore,
} from "react";
import type { ReactNode } from "react";
import { Animated, StyleSheet } from "react-native";

import { back } from "../../platform/back";
import { motion } from "../../platform/motion";

/**
 * Everything that lies over the screens (dialogs, sheets, pickers, toasts) is a layer of the one host in the
 * root. The newest is on top and gets the back key.
 */
interface Layer {
  id: number;
  content: ReactNode;
  /** What the back key does. A layer without it (a toast) lets touches and the key through. */
  onBack?: () => void;
  /** Fading out; nothing in it can be pressed any more. */
  leaving?: boolean;
}

let layers: readonly Layer[] = [];
let count = 0;
const watchers = new Set<() => void>();

function change(next: readonly Layer[]) {
  layers = next;
  for (const watcher of watchers) watcher();
}

function put(layer: Layer) {
  const known = layers.some(({ id }) => id === layer.id);
  change(
    known ? layers.map((other) => (other.id === layer.id ? layer : other)) : [...layers, layer],
  );
}

function leave(id: number) {
  if (!layers.some((layer) => layer.id === id && !layer.leaving)) return;
  change(layers.map((layer) => (layer.id === id ? { ...layer, leaving: true } : layer)));
}

function remove(id: number) {
  change(layers.filter((layer) => layer.id !== id));
}

/** Shows a layer from any code. Returns what closes it; closing twice does no harm. */
export function showLayer(
  draw: (close: () => void) => ReactNode,
  onBack?: (close: () => void) => void,
): () => void {
  const id = ++count;
  const close = () => leave(id);
  put({ id, content: draw(close), onBack: onBack && (() => onBack(close)) });
  return close;
}

interface ScreenLayerProps {
  visible?: boolean;
  /** What the back key does; nothing when it is left out. */
  onBack?: () => void;
  children: ReactNode;
}

/**
 * A layer that belongs to the screen that draws it: it goes while another screen covers that screen, and is
 * there again on return. Its children may use the screen's `useNavigation` and `useRoute`.
 */
export function ScreenLayer({ visible = true, onBack, children }: ScreenLayerProps) {
  const [id] = useState(() => ++count);
  const navigation = useContext(NavigationContext);
  const route = useContext(NavigationRouteContext);
  const shown = useInSight() && visible;

  // Before the next frame, so that an input in the layer follows the typing.
  useLayoutEffect(() => {
    if (!shown) return;
    const content = (
      <NavigationContext value={navigation}>
        <NavigationRouteContext value={route}>{children}</NavigationRouteContext>
      </NavigationContext>
    );
    put({ id, content, onBack: onBack ?? nothing });
  }, [id, shown, navigation, route, onBack, children]);
  useLayoutEffect(() => (shown ? () => leave(id) : undefined), [id, shown]);
  return null;
}

const nothing = () => undefined;

/** Whether the surrounding screen is the one in front. Always true outside of screens. */
export function useInSight(): boolean {
  const navigation = useContext(NavigationContext);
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

const Progress = createContext(new Animated.Value(1));

/** From 0 (gone) to 1 (there), for contents that slide or grow while their layer fades in. */
export const useLayerProgress = () => useContext(Progress);

function LayerView({ id, content, onBack, leaving = false }: Layer) {
  const [progress] = useState(() => new Animated.Value(0));
  const takesBack = onBack !== undefined && !leaving;

  useEffect(() => {
    const move = Animated.timing(progress, {
      toValue: leaving ? 0 : 1,
      duration: motion.reduced() ? 0 : 200,
      useNativeDriver: motion.native,
    });
    move.start(({ finished }) => {
      if (finished && leaving) remove(id);
    });
    return () => move.stop();
  }, [id, leaving, progress]);

  useEffect(() => {
    if (!takesBack) return;
    return back.add(() => {
      layers.find((layer) => layer.id === id)?.onBack?.();
      return true;
    });
  }, [id, takesBack]);

  return (
    <Animated.View
      role={onBack && "dialog"}
      aria-modal={takesBack}
      style={[
        StyleSheet.absoluteFill,
        onBack && styles.shade,
        onBack ? leaving && styles.closed : leaving ? styles.untouchable : styles.through,
        { opacity: progress },
      ]}
    >
      <Progress value={progress}>{content}</Progress>
    </Animated.View>
  );
}

/** Drawn once, after everything that layers may cover. Toasts stay above dialogs. */
export function OverlayHost() {
  const shown = useSyncExternalStore(watch, () => layers);
  return [...shown.filter((layer) => layer.onBack), ...shown.filter((layer) => !layer.onBack)].map(
    (layer) => <LayerView key={layer.id} {...layer} />,
  );
}

function watch(watcher: () => void) {
  watchers.add(watcher);
  return () => {
    watchers.delete(watcher);
  };
}

const styles = StyleSheet.create({
  shade: { backgroundColor: "#00000080" },
  // The browser knows these only from a style sheet.
  through: { pointerEvents: "box-none" },
  untouchable: { pointerEvents: "none" },
  // The second tap of a hasty pair must not press what lies below.
  closed: { pointerEvents: "box-only" },
});
