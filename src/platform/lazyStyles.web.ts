// @ts-expect-error -- the toolkit's browser half has no types
import StyleSheet from 'react-native-web/dist/exports/StyleSheet';

/**
 * The toolkit turns a module's styles into the browser's own as soon as the module is loaded. That was a
 * tenth of the start's work, and the first screen needs less than a third of them. Here each style waits
 * until it is read. So this comes before all modules that create styles.
 */
const { create } = StyleSheet;

StyleSheet.create = <Styles extends Record<string, object>>(styles: Styles) => {
  const waiting = new Set(Object.keys(styles));
  return new Proxy(styles, {
    get(_, name: string) {
      if (waiting.delete(name)) create({ [name]: styles[name] });
      return styles[name];
    },
  });
};
