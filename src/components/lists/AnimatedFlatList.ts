import { lazyComponent } from '../lazyComponent';

/** What browsers get for `Animated.FlatList`: the list itself comes with the later pages. See `metro.config.js`. */
export default lazyComponent('AnimatedFlatList');
