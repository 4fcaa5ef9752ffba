/*
 * Draws photos and videos as tiles of one fixed size that open something larger when tapped. A
 * photo goes straight to the picture viewer, while a video keeps its own state for whether its
 * window is open. The tile and the window of a video share only the address, not a player.
 */
import { useVideoPlayer, VideoView } from 'expo-video';
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { showPictures } from '../../components/PictureViewer';
import { Picture } from '../../platform/picture';
import { Pressable } from '../../platform/pressable';
import { PlayIcon } from '../../screens/post/PlayIcon';
import { VideoModal } from '../../screens/post/VideoModal';
import { Images } from '../../theme/images';
import { bubblesWith, type Content } from './bubbles';

/** A photo. Its room is there before it is. */
export const [FanChatSenderImageMessageBubble, FanChatReceiverImageMessageBubble] = bubblesWith(
  ({ message: { data } }) => (
    <Pressable
      role="button"
      aria-label="Photo"
      onPress={() => showPictures([data?.url ?? ''])}
      style={styles.medium}
    >
      <Picture
        source={data?.url}
        placeholder={Images.main.imagePlaceholder}
        style={styles.picture}
      />
    </Pressable>
  ),
);

/** A still of the beginning, which opens the video. */
const VideoContent: Content = ({ message }) => {
  const address = message.data?.url ?? '';
  // The window is mounted only while this is true, so each opening starts with a fresh one.
  const [isOpen, setIsOpen] = useState(false);
  // The player is set up without being told to play, so the tile stays a still. The void keeps the
  // setup function from returning the assigned value.
  const player = useVideoPlayer(address, (still) => void (still.muted = true));
  return (
    <>
      <Pressable
        role="button"
        aria-label="Play the video"
        onPress={() => setIsOpen(true)}
        style={[styles.medium, styles.video]}
      >
        <VideoView
          player={player}
          contentFit="contain"
          nativeControls={false}
          style={styles.picture}
        />
        <PlayIcon />
      </Pressable>
      {isOpen && <VideoModal isVisible source={address} onClose={() => setIsOpen(false)} />}
    </>
  );
};

export const [FanChatSenderVideoMessageBubble, FanChatReceiverVideoMessageBubble] =
  bubblesWith(VideoContent);

/**
 * The picture fills the tile, and the tile cuts off what reaches beyond its round corners. A video
 * that is fitted in whole can leave bars, which show the grey behind it.
 */
const styles = StyleSheet.create({
  medium: { width: 220, height: 200, borderRadius: 10, overflow: 'hidden' },
  video: { backgroundColor: '#f2f3f4' },
  picture: { width: '100%', height: '100%' },
});
