import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { chat } from '../../services/chatService';
import { showErrorMessage } from '../../services/snackbar';
import type { ChatMessage } from '../../types/chat';
import { useFeature } from '../features';
import { useOpenConversation } from '../openConversation';
import { receiverOf } from '../partner';
import { useChatEvents } from '../useChatEvents';

/** Keeps a conversation's photos, and a place for them. Nothing of them is shown yet. */
export function FanChatSharedMedia() {
  useSharedMedia();
  return <View style={styles.section} />;
}

/** The last ten photos of a conversation, newest first. In a group, later ones join at the end. */
export function useSharedMedia() {
  const { partner } = useOpenConversation();
  const hideDeleted = useFeature('isHideDeletedMessagesEnabled');
  const [photos, setPhotos] = useState<ChatMessage[]>([]);

  const load = useEffectEvent(() => {
    const query = { ...receiverOf(partner), categories: ['message' as const], types: ['image'] };
    chat
      .messages({ ...query, hideDeleted, limit: 10 })
      .then(({ rows }) => {
        const newestFirst = [...rows].reverse();
        setPhotos((now) => [...newestFirst, ...without(now, rows)]);
      })
      .catch(showErrorMessage);
  });
  useEffect(() => load(), []);

  const isShared = ({ type, receiverType, receiverId }: ChatMessage) =>
    type === 'image' && receiverType === 'group' && receiverId === receiverOf(partner).receiverId;
  useChatEvents('shared_media_', {
    onMediaMessageReceived(photo) {
      if (isShared(photo)) setPhotos((now) => [...now, photo]);
    },
    onMessageDeleted(photo) {
      if (isShared(photo)) setPhotos((now) => without(now, [photo]));
    },
  });
  return photos;
}

const without = (photos: ChatMessage[], others: ChatMessage[]) =>
  photos.filter(({ id }) => !others.some((other) => other.id === id));

const styles = StyleSheet.create({ section: { width: '100%', alignSelf: 'center' } });
