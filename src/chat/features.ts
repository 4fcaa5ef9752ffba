/*
 * Decides whether a feature of the chat section is on. A table gives each feature a local switch
 * and, where the service has a say, a flag and perhaps an extension; all that it names must agree.
 * `isFeatureOn` waits for the service, while `useFeature` shows a first value at once and corrects
 * it when the answer comes. Both go through `askFor` and share the promises in `flags`, so
 * features that name the same key share one request. The list modes stand apart from this: they
 * are plain values that are set by name.
 */
import { useEffect, useState } from 'react';

import { chat } from '../services/chatService';

/** The chat section's own switches. All others are on. */
const switches: Record<string, boolean> = {
  setGroupInQnaModeByModerators: false,
  highlightMessageFromModerators: false,
  sendGifs: false,
  shareCopyForwardMessage: false,
  shareLocation: false,
  calls: false,
};

/** What each feature asks for: its switch, before it the service's flag, and its extension. */
const FeatureRestriction = {
  isRecentChatListEnabled: ['chats'],
  isGroupListEnabled: ['groups'],
  isUserSettingsEnabled: ['userSettings'],
  isEditMessageEnabled: ['editMessage'],
  isQNAModeEnabled: ['setGroupInQnaModeByModerators'],
  isHighlightMessagesEnabled: ['highlightMessageFromModerators'],
  isJoinLeaveGroupsEnabled: ['joinOrLeaveGroup'],
  isLargerSizeEmojisEnabled: ['sendEmojisInLargerSize'],
  isGifsEnabled: ['sendGifs'],
  isShareCopyForwardMessageEnabled: ['shareCopyForwardMessage'],
  isSharedMediaEnabled: ['viewShareMedia'],
  isMessagesSoundEnabled: ['enableSoundForMessages'],
  isCallsSoundEnabled: ['enableSoundForCalls'],
  isViewingGroupMembersEnabled: ['viewGroupMembers'],
  isCallActionMessagesEnabled: ['callNotifications'],
  isGroupDeletionEnabled: ['allowDeleteGroup'],
  isChangingGroupMemberScopeEnabled: ['allowPromoteDemoteMembers'],
  isAddingGroupMembersEnabled: ['allowAddMembers'],
  isLocationSharingEnabled: ['shareLocation'],
  isGroupActionMessagesEnabled: ['joinLeaveNotifications'],
  isGroupCreationEnabled: ['groupCreation'],
  isDeleteMessageEnabled: ['deleteMessage'],
  isHideDeletedMessagesEnabled: ['hideDeletedMessages'],
  isViewProfileEnabled: ['viewProfile'],
  isMessageInPrivateEnabled: ['messageInPrivate'],

  isCallListEnabled: ['calls', 'core.call.enabled'],
  isUserListEnabled: ['users', 'core.chat.users.list.enabled'],
  isOneOnOneVideoCallEnabled: ['userVideoCall', 'core.call.one-on-one.video.enabled'],
  isGroupVideoCallEnabled: ['groupVideoCall', 'core.call.groups.video.enabled'],
  isOneOnOneAudioCallEnabled: ['userAudioCall', 'core.call.one-on-one.audio.enabled'],
  isGroupAudioCallEnabled: ['groupAudioCall', 'core.call.groups.audio.enabled'],
  isOneOnOneChatEnabled: ['sendMessageInOneOnOne', 'core.chat.one-on-one.enabled'],
  isGroupChatEnabled: ['sendMessageInGroup', 'core.chat.groups.enabled'],
  isDeleteMemberMessageEnabled: [
    'allowModeratorToDeleteMemberMessages',
    'features.moderation.groups.moderators.enabled',
  ],
  isBlockUserEnabled: ['blockUser', 'features.moderation.users.block.enabled'],
  isEmojisEnabled: ['sendEmojis', 'features.ue.emojis.enabled'],
  isFilesEnabled: ['sendFiles', 'core.chat.messages.media.enabled'],
  isPhotosVideosEnabled: ['sendPhotoVideos', 'core.chat.messages.media.enabled'],
  isKickingGroupMembersEnabled: ['kickMember', 'features.moderation.groups.kick.enabled'],
  isBanningGroupMembersEnabled: ['banMember', 'features.moderation.groups.ban.enabled'],
  isVoiceNotesEnabled: ['sendVoiceNotes', 'core.chat.voice-notes.enabled'],
  isTypingIndicatorsEnabled: ['sendTypingIndicator', 'core.chat.typing-indicator.enabled'],
  isUserPresenceEnabled: ['showUserPresence', 'core.chat.users.presence.enabled'],
  isThreadedMessagesEnabled: ['threadedChats', 'core.chat.messages.threads.enabled'],
  isMessageRepliesEnabled: ['replyingToMessage', 'core.chat.messages.replies.enabled'],
  isDeliveryReceiptsEnabled: ['showReadDeliveryReceipts', 'core.chat.messages.receipts.enabled'],
  isLiveReactionsEnabled: ['sendLiveReaction', 'features.ue.live-reactions.enabled'],
  isPublicGroupEnabled: ['publicGroup', 'core.chat.groups.public.enabled'],
  isPrivateGroupEnabled: ['privateGroup', 'core.chat.groups.private.enabled'],
  isPasswordGroupEnabled: ['passwordGroup', 'core.chat.groups.password.enabled'],
  isUnreadCountEnabled: ['unreadCount', 'core.chat.messages.unread-count.enabled'],
  isUserSearchEnabled: ['searchUsers', 'core.chat.users.search.enabled'],
  isGroupSearchEnabled: ['searchGroups', 'core.chat.groups.search.enabled'],
  isMessageSearchEnabled: ['searchMessages', 'core.chat.messages.search.enabled'],
  isCallRecordingEnabled: ['callRecording', 'core.call.recording.enabled'],
  isCallLiveStreamingEnabled: ['callLiveStreaming', 'core.call.live-streaming.enabled'],
  isCallTranscriptEnabled: ['callTranscription', 'core.call.transcript.enabled'],
  isMessageHistoryEnabled: ['messageHistory', 'core.chat.messages.history.enabled'],

  isMessageTranslationEnabled: [
    'messageTranslation',
    'features.ue.message-translation.enabled',
    'message-translation',
  ],
  isReactionsEnabled: ['sendMessageReaction', 'features.ue.reactions.enabled', 'reactions'],
  isCollaborativeWhiteBoardEnabled: [
    'collaborativeWhiteboard',
    'features.collaboration.whiteboard.enabled',
    'whiteboard',
  ],
  isCollaborativeDocumentEnabled: [
    'collaborativeDocument',
    'features.collaboration.document.enabled',
    'document',
  ],
  isStickersEnabled: ['sendStickers', 'features.ue.stickers.enabled', 'stickers'],
  isEmailRepliesEnabled: ['emailReplies', 'features.ue.email-replies.enabled', 'email-replies'],
  isPollsEnabled: ['polls', 'features.ue.polls.enabled', 'polls'],
  isSmartRepliesEnabled: ['smartReplies', 'features.ue.smart-replies.enabled', 'smart-reply'],
  isThumbnailGenerationEnabled: [
    'thumbnailGeneration',
    'features.ux.thumbnail-generation.enabled',
    'thumbnail-generator',
  ],
  isLinkPreviewEnabled: ['linkPreview', 'features.ux.link-preview.enabled', 'link-preview'],
  isSaveMessagesEnabled: ['saveMessages', 'features.ux.messages.saved.enabled', 'save-message'],
  isPinMessagesEnabled: ['pinMessages', 'features.ux.messages.pinned.enabled', 'pin-message'],
  isRichMediaPreviewEnabled: [
    'richMediaPreview',
    'features.ux.rich-media-preview.enabled',
    'rich-media',
  ],
  isVoiceTranscriptionEnabled: [
    'voiceTranscription',
    'features.ux.voice-transcription.enabled',
    'voice-transcription',
  ],
  isMentionsEnabled: ['mentions', 'features.ue.mentions.enabled', 'mentions'],
  isXssFilterEnabled: ['xssFilter', 'features.moderation.xss-filter.enabled', 'xss-filter'],
  isProfanityFilterEnabled: [
    'profanityFilter',
    'features.moderation.profanity-filter.enabled',
    'profanity-filter',
  ],
  isImageModerationEnabled: [
    'imageModeration',
    'features.moderation.image-moderation.enabled',
    'image-moderation',
  ],
  isDataMaskingEnabled: ['dataMasking', 'features.moderation.data-masking.enabled', 'data-masking'],
  isMalwareScannerEnabled: [
    'malwareScanner',
    'features.moderation.malware-scanner.enabled',
    'virus-malware-scanner',
  ],
  isSentimentAnalysisEnabled: [
    'sentimentAnalysis',
    'features.moderation.sentiment-analysis.enabled',
    'sentiment-analysis',
  ],
} as const satisfies Record<string, Asked>;
/**
 * The place in the tuple gives a name its meaning, so the order matters. What is left out isn't
 * asked for: `['calls', 'core.call.enabled']` has a switch and a flag, but no extension.
 */
type Asked = readonly [own: string, flag?: string, extension?: string];
/**
 * Drawn from the table, so a new entry there is a feature at once, and a misspelt name doesn't
 * compile.
 */
export type Feature = keyof typeof FeatureRestriction;

/**
 * The table's `as const` keeps these names as literals. As plain strings they couldn't give
 * `UIKitSettings` its typed `set…` names.
 */
type Switch = (typeof FeatureRestriction)[Feature][0];

/** What the lists can hold. People are friends in either mode. */
const listModes = {
  userListMode: ['all_users', 'friends'],
  chatListMode: ['all_chats', 'users', 'groups'],
};
/** What they hold. */
export const modes = { userListMode: 'all_users', chatListMode: 'all_chats' };

/**
 * An unknown or blank mode leaves the list as it was: 'groups' is taken for the chats, while
 * 'friends' is not, since that belongs to the other list. `modes` is a plain object, so a change
 * here draws nothing anew by itself.
 */
function setMode(list: keyof typeof modes, mode: string) {
  if (!mode.trim()) return false;
  if (listModes[list].includes(mode)) modes[list] = mode;
}

/** Nothing in the app turns a switch yet: `UIKitSettings.setPolls(false)` would. */
export const UIKitSettings = {
  ...(Object.fromEntries(
    Object.values(FeatureRestriction).map(([own]) => [
      `set${own[0].toUpperCase()}${own.slice(1)}`,
      (isOn: boolean) => void (switches[own] = isOn),
    ]),
  ) as Record<`set${Capitalize<Switch>}`, (isOn: boolean) => void>),
  setUserListMode: (mode: string) => setMode('userListMode', mode),
  setChatListMode: (mode: string) => setMode('chatListMode', mode),
};

/** Flags hold for a whole run of the app: each is asked for once, unless the answer got lost. */
const flags = new Map<string, Promise<boolean>>();
/**
 * The last answer for each feature, kept outside the components, so that one mounted later starts
 * with it. Only `useFeature` fills it.
 */
const answers = new Map<Feature, boolean>();

/**
 * Stores the promise and not its result, so whoever asks while a request is still running shares
 * it. Files and photos, for example, both name 'core.chat.messages.media.enabled' and lead to one
 * request. Flag keys have dots and extension names have none, so both fit in one map.
 */
function isFlagOn(key: string, ask: () => Promise<boolean>) {
  const flag = flags.get(key) ?? ask();
  flags.set(key, flag);
  // Forgets a failure, so that the next caller asks anew; a plain no is kept. Those who wait now
  // still get the failure, because `flag` itself is returned and not the promise that `catch`
  // makes.
  flag.catch(() => flags.delete(key));
  return flag;
}

/**
 * Only switches that are off at the start, or were set since, have an entry. 'calls' is found as
 * false and stays false, while 'polls' isn't found and counts as on.
 */
const isSwitchedOn = (feature: Feature) => switches[FeatureRestriction[feature][0]] ?? true;

/**
 * Asks in turn, and the first no ends it: with its flag off, a feature's extension isn't asked
 * for. A lost answer is thrown on to the callers, who differ: `isFeatureOn` makes it false,
 * `useFeature` leaves what it shows.
 */
async function askFor(feature: Feature) {
  const [, key, name]: Asked = FeatureRestriction[feature];
  if (key && !(await isFlagOn(key, () => chat.isFeatureEnabled({ key })))) return false;
  if (name && !(await isFlagOn(name, () => chat.isExtensionEnabled({ name })))) return false;
  // Read last, so a switch that is turned while the service answers still counts. It can turn off
  // what the service allows, but not turn on what it refuses.
  return isSwitchedOn(feature);
}

/** Whatever the service doesn't answer for is off. */
export const isFeatureOn = (feature: Feature) => askFor(feature).catch(() => false);

/** Whether a feature shows. Nearly all do, so nothing waits for the service: it can only say no. */
export function useFeature(feature: Feature) {
  // A known answer goes before the switch, so a feature that the service has refused doesn't flash
  // up at each mount. This value counts for the first render only; later ones come through
  // `learn`.
  const [isOn, setIsOn] = useState(answers.get(feature) ?? isSwitchedOn(feature));
  useEffect(() => {
    // Each run of the effect has its own `isGone`. An answer that comes after the component has
    // left, or after `feature` has changed, is still stored for others, but no longer sets this
    // state.
    let isGone = false;
    const learn = (answer: boolean) => {
      answers.set(feature, answer);
      if (!isGone) setIsOn(answer);
    };
    // The callback runs only when the code at work now has finished, so requests that other
    // effects start directly in the same pass go out before it.
    Promise.resolve()
      // What the page itself asks for goes first: only so many requests run at a time.
      .then(() => askFor(feature))
      // A lost answer is no answer. Whoever shows the feature next asks again.
      .then(learn, () => {});
    return () => void (isGone = true);
  }, [feature]);
  return isOn;
}
