import {
  createContext,
  useContext,
  useId,
  useLayoutEffect,
  useState,
  useSyncExternalStore,
  type ReactNode,
} from 'react';
import { StyleSheet, View } from 'react-native';

/** What the portals of one host hold at the moment, in the order they were opened. */
function createLayers() {
  let layers: ReadonlyMap<string, ReactNode> = new Map();
  const listeners = new Set<() => void>();
  const replace = (change: (copy: Map<string, ReactNode>) => void) => {
    const copy = new Map(layers);
    change(copy);
    layers = copy;
    listeners.forEach((listener) => listener());
  };
  return {
    get: () => layers,
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    set: (key: string, content: ReactNode) => replace((copy) => copy.set(key, content)),
    remove: (key: string) => replace((copy) => copy.delete(key)),
  };
}

type Layers = ReturnType<typeof createLayers>;

const LayersContext = createContext<Layers | null>(null);

function DrawnLayers({ layers }: { layers: Layers }) {
  const drawn = useSyncExternalStore(layers.subscribe, layers.get, layers.get);
  return [...drawn].map(([key, content]) => (
    <View key={key} style={styles.layer}>
      {content}
    </View>
  ));
}

/** Stands around the whole app: what is put into a `Portal` is drawn above all its children. */
export function PortalHost({ children }: { children: ReactNode }) {
  const [layers] = useState(createLayers);
  return (
    <LayersContext.Provider value={layers}>
      {children}
      <DrawnLayers layers={layers} />
    </LayersContext.Provider>
  );
}

function Opened({ layers, children }: { layers: Layers; children: ReactNode }) {
  const key = useId();
  useLayoutEffect(() => layers.set(key, children), [layers, key, children]);
  useLayoutEffect(() => () => layers.remove(key), [layers, key]);
  return null;
}

/** Draws its children above every screen, or in place where there is no host. */
export function Portal({ children }: { children: ReactNode }) {
  const layers = useContext(LayersContext);
  return layers ? <Opened layers={layers}>{children}</Opened> : children;
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
});
