import { NO_NETWORK } from '../services/failures';

/** Every text that screens look up. Blanks at either end belong to the text. */
export const Strings = {
  tagline: 'Just Sports',

  // App update and the log-in prompt
  updateRequired: 'Update Required',
  newVersionAvailable:
    'A new version of the app is available. Please update to continue using the app.',
  loginAlert: 'Log in to unlock exclusive features and get the most out of your Varno experience!',

  // Welcome, log-in and password reset
  intro: 'Here’s a\u00a0brief tour of our platform',
  welcomeBack: 'Welcome Back!',
  loginToAccount: 'Login to Your Account',
  email: 'Email',
  password: 'Password',
  login: 'Log In',
  mainLogin: 'Log In',
  jerseyNumber: 'Jersey Number',
  jerseyName: 'Jersey Name',
  forgotPassword: 'Forgot Password?',
  enterYourPass: "Enter your registered email id and we'll send you a link to reset your password.",
  haveNoAccount: "Don't have an account? ",
  signUp: 'Sign Up',
  createPage: 'Create a page ',
  categories: 'for Team/Athletes/Press',
  loginToAccountQ: 'Login to Your Account? ',
  backToLogin: 'Back to Login',
  resetPassword: 'Reset Password',

  // Where to share
  writeMsg: 'Write a message',
  whereToShare: 'Choose where to share this ',
  chooseAnyOption: 'Choose any Option',
  homeplate: 'Home Plate',
  fanzoneText: 'Fan Zone',
  favoriteFanzone: 'My Favorite Fan Zones',
  both: 'Both',

  // Profile set-up and sign-up
  usernameMandatory:
    'Please choose a unique username, your preferred jersey name, and a jersey number to continue using the app. This will help personalize your experience.',
  userNameInfo:
    'Username should only contain alphanumeric characters and underscore. Username length should be in between 3 and 20.',
  passwordInfo:
    'Password should contain at least one uppercase, one lowercase, one number, and one special character. Password length should be between 6 and 20.',
  passInfo2: 'Password should contain at least ',
  personalisationHeader: 'Personalize Your Experience',
  personalisationdescription: 'Make it uniquely yours and shine on the field!',
  getStarted: 'Get Started!',
  createAccount: 'Create Your Account',
  name: 'Name',
  userName: 'Username',
  confirmPassword: 'Confirm Password',
  signUpBtn: 'Sign Up',
  or: 'or',
  alreadyHaveAccount: 'Already have an account? ',

  // Invitation message
  appDescription:
    'to join Varno, a fully integrated social platform for sports. Varno will aggregate and displace various sports applications and news sources by providing a vastly improved user experience with additional features. Click on the link below to join Varno:',
  inviteText: 'Greetings From Varno,\nHi, \nYou have been invited by',
  bestRegards: 'Best Regards,',
  inviteMailSubject: 'Varno: User Invitation',

  // Page creation for teams, athletes and press
  createPageBtn: 'Create Page',
  createYourPage: 'Create Your Page',
  team: 'Team',
  athletes: 'Athletes',
  press: 'Press',
  create: 'Create',
  page: 'Page',
  phoneNumber: 'Phone Number',
  message: 'Message',

  // Favourites and search fields
  somethingWentWrong: 'Sorry!!! Something went wrong',
  selectFavSports: 'Select Favorite Sports',
  pickFavSports: 'Pick your favorite sports',
  pickFavTeams: 'Pick your favorite teams',
  selectFavTeams: 'Select Favorite Teams',
  selectFavPlayer: 'Select Favorite Player',
  addFavTeams: 'Add Favorite Teams',
  addFavPlayer: 'Add Favorite Players',
  selectFavTeamCaption: 'Customize your experience by selecting your favorite ',
  searchForTeams: 'Search For Teams',
  searchForATeam: 'Search for a Team',
  searchForPlayers: 'Search For Players',
  searchForPeople: 'Search for People',
  followFavTeams: 'Follow Your Favorite Teams',
  followFavChannels: 'Follow Favorite Channels',
  reactivateAccount: 'Reactivate Account',
  searchMember: 'Search Members',

  // Steps, drawer entries and legal pages
  next: 'Next',
  letsGo: 'Let’s Go',
  skip: 'Skip',
  back: 'Back',
  add: 'Add',
  messages: 'Messages',
  settings: 'Settings',
  invite: 'Invite',
  termsOfService: 'Terms & Conditions',
  privacyPolicy: 'Privacy Policy',
  logout: 'Logout',

  // Composer and reactions
  whatsOnMind: "What's on your mind?",
  enterCaption: 'Say something about this',
  urlPlaceholder: 'https://www.example.com',
  location: 'Location',
  addImage: 'Add Image',
  addVideo: 'Add Video',
  addLink: 'Add Link',
  createPost: 'Create Post',
  post: 'Post',
  like: 'Like',
  dislike: 'Dislike',
  hottake: 'Hottake',
  comment: 'Comment',
  share: 'Share',
  flag: 'Flag',
  cancel: 'Cancel',

  // Relations
  follow: 'Follow',
  cancelReq: 'Cancel Request',
  unfollow: 'Unfollow',
  addFavorite: 'Add Favorite',
  removeFavorite: 'Remove Favorite',
  remove: 'Remove',
  acceptRequest: 'Accept',
  rejectRequest: 'Reject',
  newTeammate: 'New Teammate',
  addTeammate: 'Add Teammate',

  // Settings and the account
  privacySettings: 'Privacy Settings',
  changePassword: 'Change Password',
  passGuidlines: 'Password guidelines',
  deactivateAccount: 'Deactivate Account',
  deactivateAccountAlert: 'Are you sure you want to deactivate your account?',
  deactivateAccountsub:
    'To reactivate your account, simply log in with your account details at any time.',
  deleteAccount: 'Delete Account',
  blockedUser: 'Blocked Users',
  account: 'Account',
  gallery: 'Gallery',
  timeline: 'Snapshot',
  favorites: 'Favorites',
  teammates: 'Teammates',
  sportHistory: 'Trophyroom',
  general: 'General',
  commentsNotification: 'Comments notification',
  save: 'Save Changes',
  update: 'Update',
  newPassword: 'New Password',
  oldPassword: 'Old Password',
  changePasswordTitle: 'Change Password',
  deleteAccountQuestion: 'Are you sure you want to delete your account?',
  deleteAccountDescription:
    'Important: This action is irreversible. All your account data, including personal info, uploaded videos, and profile visibility, will be permanently deleted.',

  // Profile words
  posts: 'Posts',
  follower: 'Follower',
  followers: 'Followers',
  following: 'Following',
  editProfile: 'Edit Profile',
  removeCoverPhoto: 'Remove Cover Photo',
  removeProfilePhoto: 'Remove Profile Photo',
  seeAll: 'See All',
  addMore: 'Add +',
  followInstruction: 'Follow user to stay updated on his posts and activity.',
  teammateInstruction: 'Request to add user as a teammate.',
  addFavouriteInstruction: 'Add a user to your favorites',
  addTeammateInstruction: 'Accept the request to add the user as a teammate.',
  searchVarnoMem: 'Search Current Varno Members',
  snapshots: 'Snapshots',
  myfan_zones: 'My Fan Zones',
  trophyRoom: 'Trophy Room',
  fan_zone: 'Fan Zone',
  favSports: 'Favorite Sports',
  nofavSports: 'No Favorite Sports Found.',

  // Post options
  addCustomFeed: 'Add to custom feed',
  shareVia: 'Share via',
  hide: 'Hide',
  block: 'Block',
  report: 'Report',
  delete: 'Delete',

  // Locked areas and empty lists
  privateAccount: 'This Account is Locked',
  noFeed: 'No posts yet. Stay tuned for updates!',
  emptyFeed:
    "Tap the '+' icon to start sharing your experiences and insights with your teammates and followers.",
  emptyFeedAllpost:
    'Connect with others by following or adding them as teammates to stay updated on their posts.',
  emptyFeedGuest: 'No feed to display.',
  privateAccountDesc: 'You do not have permission to view this area',
  inviteMessage: 'Invite teammates to show up on the list.',
  noSearchResult: "Sorry, we didn't find any results \nmatching your search.",
  noResult: '-- No results found --',
  noTeammates: 'No teammates found',
  noFollowers: 'No followers found',
  noPeople: 'No people found',
  noIncomingRequests: 'There is no request for you.',
  noSentRequests: 'There was no request made by you.',
  inviteFriendsSubtext: 'and make them your teammates on Varno',

  // Trophy room
  title: 'Title',
  description: 'Description',
  halloffameEmptyTitle: 'Showcase Your Wins!',
  halloffameEmptyDesc:
    'Celebrate your achievements by adding special moments here. Start building your legacy!',
  familyEmptyTitle: 'Celebrate Your Family Moments!',
  familyEmptyDesc: 'Capture and share those special family memories and achievements here.',
  goatsEmptyTitle: 'Showcase Your GOATs!',
  goatsEmptyDesc:
    'Highlight the greatest players and legends who inspire you and celebrate their achievements!',
  specialEmptyTitle: 'Highlight Your Special Moments!',
  specialEmptyDesc: 'Capture and share those unforgettable memories and milestones.',

  // Validation messages
  enterNewPassword: 'Please enter a new password',
  renterPassword: 'Please re-enter the password',
  passwordLength: 'Password should contain at least 8 characters',
  passwordMismatch: 'Password mismatch',
  enterEmail: 'Please enter your email id',
  incorrectEmail: 'Invalid email id',
  enterUserName: 'Please enter a username',
  enterJerseyName: 'Please enter a jersey name',
  enterJerseyNumber: 'Please enter a jersey number',
  validJNo: 'Jersey number must be numeric',
  validUserName: 'username is invalid ',
  usernameNotAv: 'username not available',
  enterUsername: 'Please enter the username',
  entertheName: 'Please enter the name',
  inValidNameError: 'Please enter a valid name',
  validPassword: 'Please enter a strong password',
  invalidPassword: 'Please enter a valid password',
  enterPhoneNumber: 'Please enter Phone Number',
  enterPassword: 'Please enter your password',
  enterName: 'Please enter your name',
  chooseTeams: 'Please select favorite teams',
  choosePlayer: 'Please select favorite players',
  selectSportWarning: 'Please select at least one sport',
  selectLeagueWarning: 'Please select at least one league.',
  chooseSports: 'Please select favorite sports',
  chooseCategory: 'Please choose a category',
  titleError: 'Please enter a valid title.',
  descriptionError: 'Please enter a description.',
  imageError: ' Please add an image.',
  signupPrivacy: 'By signing up, you are consenting to adhere to our ',
  privacy_policy: 'Privacy Policy ',
  terms_of_service: 'Terms of Service',
  createCustomFeild: 'Please enter a name',
  reasonForReport: 'Please enter the reason for reporting',

  // Welcome screen, news and other words
  sportsMedia: 'Sports Media',
  welcomeTo: 'Welcome to',
  varnoUppercase: 'VARNO',
  getStarted1: 'Get Started',
  continueguest: 'Continue as Guest',
  news: 'News',
  breakingNews: 'Breaking News',
  viewAll: 'View All',
  recentFeeds: 'Recent feeds',
  chats: 'Chats',
  mychats: 'My chats',
  viewPost: 'View post...',
  feeds: 'Feeds',
  selectATeam: 'Select Team',
  search: 'Search',
  noScheduleFound: 'No schedule found',
  addEditSports: 'Add / Edit Favorite Sports',
  enterSports: 'Enter name of sports',
  editSportsLabel: 'Press comma & space to add a tag',
  editSportsLabelNew: 'Press comma & space to add a tag',

  // Two keys that stand among the groups
  unblock: 'Unblock',
  inviteContact: 'Invite Contacts',

  common: {
    noNetwork: NO_NETWORK,
    noNetworkDesc:
      'You are not connected to the internet. Make sure Wi-Fi is on, Airplane Mode is off and try again.',
  },

  authOptions: {
    facebook: 'Continue With Facebook',
    google: 'Continue With Google',
    apple: 'Continue With Apple',
  },

  sportsBook: {
    headTitle: 'Varno will soon be launching',
    headTitle1: 'its Gateway to Sportsbooks',
    headsubtitle: '(a portal link to selected',
    headsubtitle1: 'sportsbooks)',
    legalStatusText: 'State-by-state legalization status',
    topRateText: 'Top Rated US Sportsbooks',
    source: 'Source : ',
    updated: 'Updated : ',
    sportsBook: 'Sports Book',
  },

  permission: {
    noPermissionCamera: 'Camera permission not granted.',
    noPermissionCameraDesc:
      'Varno will need access to your camera to take pictures. If disabled, you cannot use camera.',
    noPermissionGallery: 'Storage permission not granted.',
    noPermissionGalleryDesc:
      'Varno will need access to your storage to open gallery. If disabled, you cannot use gallery.',
    noPermissionVideoCameraDesc:
      'Varno will need access to your camera to take video. If disabled, you cannot use camera.',
    allow: 'Enable',
    cancel: 'Cancel',
    camera: 'Camera',
    gallery: 'Gallery',
    ok: 'OK',
  },

  fanzone: {
    findTeamZone: 'Find a Team Zone',
    addFavouriteZones: 'Add Favorite Fan Zones',
    createFanzone: 'Create Fan Zone',
    zonesCreateFollow: 'Zones I Created / I Follow',
    teamNews: ' News',
    teamFanzone: ' Fan Zone',
    zonesIFollow: 'Zones I Follow',
    zonesICreated: 'Zones I Created',
    myFavouriteZones: 'My Favorite Fan Zones',
    addToFavorites: 'Add to Favorites',
    removeFavorites: 'Remove from Favorites',
    videos: 'Videos',
    videoNotPlayError:
      "The video you're trying to watch is currently unavailable. Please check your internet connection or try again later.",
    photos: 'Photos',
    requests: 'Requests',
    selectDivision: 'Select a Division',
    division: 'Divisions',
    totalRequests: 'Total Requests :',
    noRequest: 'No requests found',
    reports: 'Reports',
    totalReports: 'Total Reports :',
    noReport: 'No Reports found',
    editFanzoneTitle: 'Edit Details',
    editFanzoneButton: 'Update Zone',
    flagReported: 'Flags Reported',
    searchZone: 'Search a Zone',
    searchFanzoneFollower: 'Search a User',
    searchTeammate: 'Search a Teammate',
    invite: 'Invite Friends',
    reportFanzone: 'Report Fan zone',
    inviteTeammates: 'Invite Teammates',
    addTeammate: 'Add Teammate',
    acceptRequest: 'Accept Request',
    rejectRequest: 'Reject Request',
    cancelRequest: 'Cancel Request',
    removeTeammate: 'Remove Teammate',
    follow: 'Follow',
    unFollow: 'Unfollow',
    invitesReceived: 'Invites Received',
    invites: 'Invites ',
    invitationDescription: 'You have received an invitation from',
    createNewFanzone: 'Create new\nfan zone',
    viewDetails: 'View Details',
    viewMembers: 'View Members',
    editDetails: 'Edit Details',
    searchForZone: 'Search for fan zone',
  },

  createFanZone: {
    createNewFanZoneFor: 'Create New Fan Zone For',
    createNewFanZone: 'Create New Fan Zone',
    createNewFanZoneForTeam: 'Create New Fan Zone For Team',
    zoneName: 'Zone Name',
    privacy: 'Privacy',
    selectLeague: 'Select League',
    selectTeam: 'Select Team',
    selectAllTeams: 'All Teams',
    selectMyTeams: 'My Teams',
    selectATeam: 'Select a Team',
    selectChannel: 'Select Team',
    description: 'Description',
    createZone: 'Create Fan Zone',
    selectPrivacy: 'Select Privacy',
    nameValidationError: 'Please enter Zone Name',
    privacyValidationError: 'Please select a privacy option',
    leagueValidationError: 'Please select a league',
    editFanzone: 'Edit Fan Zone',
    league: 'League',
    team: 'Team',
  },

  lockerRoom: {
    viewAll: 'View All',
  },

  auth: {
    facebookEmailError:
      'We are unable to retrieve your email ID. Kindly review your Facebook account settings.',
    appleEmailError:
      'We are unable to fetch your Apple ID. Kindly review your Apple account settings and refrain from concealing your Apple email ID during any step.',
    googleEmailError:
      'We are unable to retrieve your email ID. Kindly review your Google account settings.',
    signInInProgress: 'Sign in in progress',
    appleIdFetchError:
      'We are unable to fetch your Apple ID. Kindly review your Apple account settings and refrain from concealing your Apple email ID during any step. Google',
    googleIdFetchError:
      'We are unable to retrieve your email ID. Kindly review your Google account settings.',
    appleLoginCancelledError: 'Apple login cancelled',
    googleLoginCancelledError: 'Google login cancelled',
    facebookLoginCancelledError: 'Facebook login cancelled',
  },

  alerts: {
    deletePostalert: 'Are you sure you want to delete the post?',
    blockThisUser: 'Are you sure you want to block this user ?',
    deleteCustomFeed: 'Do you want to delete this custom feed?',
  },

  emptyMessage: {
    noactivefeeds: 'Your Feed Awaits!',
    refreshToSeeFeeds:
      "It's quiet here. Connect with teammates or follow people to see their posts.",
    noBlockedUsers: 'All Clear!',
    noBlockedUsersSub:
      'You have no blocked users. Stay connected with the community and enjoy the positive vibes.',
  },

  notification: {
    youhaveBlockedNoti: 'You have blocked notifications',
    showNotification: 'Show Notifications',
  },

  comments: {
    replies: 'Replies',
    postAComment: 'Post a comment...',
    empty: 'No Comments Yet',
    noReplies: 'No Replies Yet',
    beTheFirst: 'Be the first one to comment',
    delete: 'Delete Comment',
    deleteAlert: 'Are you sure you want to delete the comment?',
  },

  searchStrings: {
    placeholderSearchall: 'Search for Users, Celebrities or Teams',
    searchEmpty:
      'Find players, teams, and moments that inspire you. Start exploring and discover new favorites!',
    noResult: 'No results found',
    noResultsub:
      'No users found with that name. Please check the spelling or try a different keyword.',
  },

  homeplateStrings: {
    likesHeader: 'Likes',
    dislikesHeader: 'Dislikes',
    hottakeHeader: 'Hot takes',
    shareHeader: 'Shares',
    done: 'Done',
    deletePostAlert: 'Are you sure you want to delete this post?',
    reportPost: 'Report Post',
    disclaimer1: 'DISCLAIMER:',
    disclaimer2:
      'This app is for entertainment only and involves no real-money betting. Gambling can be addictive, please play responsibly. Anyone with a gambling problem who wants help should call the problem-gambling helpline, 1-800 GAMBLER, in the U.S.\u00a0',
  },

  fanzoneStrings: {
    editFanzoneCover: 'Edit Fan Zone Cover Image',
    coverUploaded: 'The cover picture has been updated.',
    reportFanzone: 'Report Fan Zone',
    whyReport: 'Why are you reporting this fan zone?',
    addInfo: 'Additional Info',
    gotoFAv: 'Go to My favorite fan zones',
  },

  commonStrings: {
    somethingWentWrong: 'Something went wrong',
  },

  chatStrings: {
    nochats: 'No Chats Yet!',
    connectFriends:
      'Connect with teammates and start a conversation to get the game day buzz going!',
    sayHello: 'Say Hello!',
    sendMessage: 'No messages here yet. Send a friendly greeting to kick things off!',
    noGroups: 'No Group Chats Yet!',
    noGroupsSub: 'Join or create a group and start a conversation to get the game day buzz going!',
  },
};
