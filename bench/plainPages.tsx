import { useEffect, useRef, type CSSProperties } from 'react';
import { AppRegistry, ScrollView, StyleSheet, Text, View } from 'react-native';

/**
 * The app is measured beside these: bare pages that move in the same way, draw all that they have at
 * once, and do nothing else.
 */
const rows = (count: number) => Array.from({ length: count }, (_, index) => `Row ${index + 1}`);

const List = () => (
  <ScrollView>
    {rows(500).map((row) => (
      <View key={row} role="article" style={styles.post}>
        <Text>{row}</Text>
      </View>
    ))}
  </ScrollView>
);

/** It begins at its lower end. */
const Conversation = () => (
  <div style={{ ...scroller, display: 'flex', flexDirection: 'column-reverse' }}>
    {rows(500).map((row) => (
      <View key={row} role="article" style={styles.message}>
        <Text>{row}</Text>
      </View>
    ))}
  </div>
);

const films = ['bat-swing', 'caps-wall', 'champions', 'field-goal', 'first-glove', 'foam-finger'];

const Videos = () => (
  <div style={{ ...scroller, scrollSnapType: 'y mandatory' }}>
    {[...films, ...films].map((film, index) => (
      <Video key={index} address={`/media/reels/${film}/index.m3u8`} />
    ))}
  </div>
);

function Video({ address }: { address: string }) {
  const video = useRef<HTMLVideoElement>(null);
  useEffect(() => {
    const observer = new IntersectionObserver(
      ([{ isIntersecting, target }]) => {
        if (isIntersecting) (target as HTMLVideoElement).play().catch(() => {});
        else (target as HTMLVideoElement).pause();
      },
      { threshold: 0.5 },
    );
    observer.observe(video.current!);
    return () => observer.disconnect();
  }, []);
  return <video ref={video} src={address} muted loop playsInline style={screen} />;
}

const scroller: CSSProperties = { height: '100%', width: '100%', overflowY: 'auto' };
const screen: CSSProperties = {
  display: 'block',
  width: '100%',
  height: '100%',
  scrollSnapAlign: 'start',
  scrollSnapStop: 'always',
};
const styles = StyleSheet.create({
  post: { height: 400, padding: 20 },
  message: { height: 100, flexShrink: 0, padding: 20 },
});

const pages: Record<string, () => React.JSX.Element> = {
  '': List,
  '?conversation': Conversation,
  '?videos': Videos,
};
AppRegistry.registerComponent('Page', () => pages[location.search]);
AppRegistry.runApplication('Page', { rootTag: document.getElementById('root') });
