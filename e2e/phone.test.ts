import { toMaya } from './chatSteps';
import { expect, Phone, test } from './phone/phone';
import { PASSWORD } from './steps';

async function openAs(name: string, ...start: ConstructorParameters<typeof Phone>) {
  const phone = new Phone(...start);
  await phone.press('Get Started');
  await phone.type('Email', `${name}@varno.test`);
  await phone.type('Password', PASSWORD);
  await phone.press('Log In');
  // A guest has neither, and an official account no menu.
  await phone.see(name === 'official' ? 'Edit Details' : 'Menu');
  return phone;
}

/** A tap on a notification. An iPhone hands out the fields of a message elsewhere than Android does. */
function tapNotification(phone: Phone, system: 'android' | 'ios', data: object) {
  const content = { title: 'Theo', data: system === 'ios' ? null : data };
  const request = { content, trigger: { type: 'push', payload: data } };
  phone.native.sendEvent('ExpoNotificationsEmitter', 'onDidReceiveNotificationResponse', {
    notification: { request },
  });
}

/** The trial apps know the web site by this address. */
const postLink = (id: string) => `http://localhost:4100/site/post/${id}`;

for (const system of ['android', 'ios'] as const) {
  test(`${system}: a person logs in, shares a post, looks at the settings and logs out`, async ({
    baseURL,
  }) => {
    const phone = await openAs('maya', system, baseURL!);
    await phone.openTo('Post options', 'Share via');
    await phone.press('Share via');
    await phone.press('Close');
    await phone.gone('Share via');
    await phone.openTo('Menu', 'Add Teammate');
    await phone.openTo('Add Teammate', 'Callum Reid');
    await phone.press('Back');
    await phone.openTo('Menu', 'Invite');
    await phone.press('Settings');
    await phone.openTo('Privacy Settings', 'Save Changes');
    await phone.openTo('Menu', 'Logout');
    await phone.openTo('Logout', 'Are you sure you want to logout?');
    await phone.press('Logout');
    await phone.see('Varno March Madness is Live!');
    expect(phone.asked()).toContain('RNShare.open');
  });

  test(`${system}: an official account changes its fan zone and logs out`, async ({ baseURL }) => {
    const phone = await openAs('official', system, baseURL!);
    await phone.openTo('Edit Details', 'Update Zone');
    // An iPhone's keyboard has no key of its own that closes it.
    expect(phone.native.find('Done').length > 0).toBe(system === 'ios');
    await phone.type('Zone Name', 'The Anchor Bar');
    // The sheet shows above the dialog, which stays as it is.
    await phone.openTo('Privacy, Public', 'Private');
    await phone.press('Private');
    // The sheet goes. The word stays in the form.
    await expect.poll(() => phone.native.find('Private').length).toBe(1);
    await phone.press('Update Zone');
    await phone.see('The Anchor Bar');
    await phone.gone('Update Zone');
    await phone.openTo('Logout', 'Are you sure you want to logout?');
    await phone.press('Logout');
    await phone.see('Varno March Madness is Live!');
  });

  test(`${system}: a photo from the library goes out with a post, when the camera is forbidden`, async ({
    baseURL,
  }) => {
    const phone = await openAs('maya', system, baseURL!);
    await phone.openTo('New post', 'Add photos');
    await phone.type("What's on your mind?", 'Straight from my phone.');
    // An iPhone's keyboard has no key of its own that closes it.
    expect(phone.native.find('Done').length > 0).toBe(system === 'ios');
    await phone.openTo('Add photos', 'Select from camera...');
    await phone.press('Select from camera...');
    await phone.see('Camera permission not granted.');
    await phone.press('Cancel');
    await phone.gone('Camera permission not granted.');
    await phone.openTo('Add photos', 'Select from library...');
    await phone.press('Select from library...');
    await phone.see('Crop');
    await phone.press('Post');
    await phone.gone("What's on your mind?");
    // This phone has no live connection that would tell of the new post.
    await phone.openTo('Home Plate', 'Straight from my phone.');
    // Most browsers can't show what an Android phone takes.
    const upload = phone.native.calls.find(([name]) => name === 'UploadTask.start');
    expect(upload?.[2].uri).toBe(system === 'ios' ? 'file:///photo.jpg' : 'file:///saved.jpeg');
  });

  test(`${system}: a photo from the library goes into an album, and can be taken out again`, async ({
    baseURL,
  }) => {
    const phone = await openAs('maya', system, baseURL!);
    await phone.openTo('Locker Room', 'Trophy Room');
    await phone.openTo('Trophy Room', 'Add: My Family');
    await phone.openTo('Add: My Family', 'Add Image');
    await phone.type('Title', 'Straight from my phone');
    await phone.type('Description', 'Front row.');
    // The sheet and what the phone forbids show above the dialog, which stays as it is.
    await phone.openTo('Add Image', 'Select from camera...');
    await phone.press('Select from camera...');
    await phone.see('Camera permission not granted.');
    await phone.press('Cancel');
    await phone.gone('Camera permission not granted.');
    phone.kept.hasPicker = false;
    await phone.openTo('Add Image', 'Select from library...');
    await phone.press('Select from library...');
    await phone.see('Something went wrong');
    phone.kept.hasPicker = true;
    await phone.openTo('Add Image', 'Select from library...');
    await phone.press('Select from library...');
    await phone.see('Remove');
    await phone.press('Add');
    await phone.gone('Add Image');
    await phone.openTo('Straight from my phone', 'Front row.');
    await phone.press('Close');
    await phone.gone('Front row.');
    await phone.openTo('Delete: Straight from my phone', 'Are you sure?');
    await phone.press('OK');
    await phone.gone('Straight from my phone');
  });

  test(`${system}: a chat group gets a photo from the phone`, async ({ baseURL }) => {
    const phone = await openAs('maya', system, baseURL!);
    await phone.openTo('Chat, 3 new', 'Groups');
    await phone.openTo('Groups', 'New group');
    await phone.openTo('New group', 'Ruth');
    await phone.openTo('Ruth', '1 selected');
    await phone.openTo('Next', 'Enter a group name');
    await phone.type('Enter a group name', 'Away days');
    await phone.openTo('Group picture', 'Photo Library');
    await phone.press('Photo Library');
    await expect.poll(phone.asked).toContain('ExponentImagePicker.launchImageLibraryAsync');
    // It waits for the photo, and isn't made without it.
    await phone.press('Create');
    await phone.see('Group created successfully.');
  });

  test(`${system}: a comment shows once it is sent, and can be taken back`, async ({
    baseURL,
    server,
  }) => {
    await server.seed({ posts: [{ by: 'maya', text: 'Say something!' }] });
    const phone = await openAs('maya', system, baseURL!);
    await phone.openTo('Comment, 0', 'No Comments Yet');
    await phone.type('Post a comment...', 'Something.');
    await phone.openTo('Send', 'Comment options');
    await phone.openTo('Comment options', 'Delete Comment');
    await phone.press('Delete Comment');
    await phone.press('OK');
    await phone.see('No Comments Yet');
  });

  test(`${system}: a photo goes out in the chat, and its reader can be blocked`, async ({
    baseURL,
  }) => {
    const phone = await openAs('maya', system, baseURL!);
    await phone.openTo('Chat, 3 new', 'Theo');
    await phone.openTo('Theo', 'Attach');
    await phone.openTo('Attach', 'Take Photo');
    await phone.press('Take Photo');
    await phone.see('Camera permission not granted.');
    await phone.press('Cancel');
    await phone.gone('Camera permission not granted.');
    await phone.openTo('Attach', 'Photo Library');
    await phone.press('Photo Library');
    await phone.openTo('Send photo', 'Photo');
    await phone.gone('Send photo');
    await phone.openTo('Details', 'Block User');
    await phone.press('Block User');
    await phone.openTo('Yes, Block', 'Unblock User');
    await phone.openTo('Unblock User', 'Type a message...');
  });

  test(`${system}: a call that rings already is taken in the chat`, async ({ baseURL, server }) => {
    await server.chat('amina', 'initiateCall', { ...toMaya, type: 'video' });
    const phone = await openAs('maya', system, baseURL!);
    await phone.openTo('Chat, 4 new', 'Accept');
    await phone.openTo('Accept', 'End call');
    await phone.gone('Connecting...');
    await phone.press('End call');
    await phone.gone('End call');
    await phone.see('Gate 4 or gate 5?');
    // The screen stays on during a call.
    expect(phone.asked()).toContain('ExpoKeepAwake.activate');
  });

  test(`${system}: a heart rises in the chat, and a reply goes into its thread`, async ({
    baseURL,
  }) => {
    const phone = await openAs('maya', system, baseURL!);
    await phone.openTo('Chat, 3 new', 'Snack committee');
    await phone.openTo('Snack committee', '1 reply');
    await phone.openTo('Send a heart', 'Hearts');
    await phone.gone('Hearts');
    await phone.openTo('1 reply', 'Salted.');
    await phone.type('Type a message...', 'Sweet is a dessert.');
    await phone.openTo('Send', 'Sweet is a dessert.');
  });

  test(`${system}: a tap on a notification opens whom it tells of`, async ({ baseURL }) => {
    const phone = await openAs('maya', system, baseURL!);
    tapNotification(phone, system, { context_type: 'user', created_user_name: 'theo' });
    await phone.see('Jersey LINDQVIST 21');
    await phone.openTo('Remove Teammate', 'Are you sure you want to remove this teammate?');
    await phone.press('Remove');
    await phone.see('Add as Teammate');
  });

  test(`${system}: a link opens its post each time, and a later link another one`, async ({
    baseURL,
  }) => {
    const sunset = 'Sunset, one hoop, no score. My favourite kind of game.';
    const phone = await openAs('maya', system, baseURL!, postLink('post-hoop'));
    await phone.see(sunset);
    await phone.press('Back');
    await phone.gone(sunset);
    phone.native.openLink(postLink('post-hoop'));
    await phone.see(sunset);
    phone.native.openLink(postLink('post-puck'));
    await phone.see('Puck or cookie? The photo that divided my family.');
  });

  test(`${system}: a link that brings the app a new window opens its post, and no earlier one`, async ({
    baseURL,
  }) => {
    const phone = await openAs('maya', system, baseURL!, postLink('post-hoop'));
    await phone.press('Back');
    await phone.gone('Back');
    phone.native.closeWindow();
    await phone.gone('Menu');
    phone.native.start();
    phone.native.openLink(postLink('post-puck'));
    await phone.pressLater('Back');
    await phone.gone('Back');
  });

  test(`${system}: the newest push token goes along with the log-in`, async ({ baseURL }) => {
    const phone = new Phone(system, baseURL!);
    await phone.press('Get Started');
    await phone.type('Email', 'maya@varno.test');
    await phone.type('Password', PASSWORD);
    const newest = { devicePushToken: 'the newest' };
    phone.native.sendEvent('ExpoPushTokenManager', 'onDevicePushToken', newest);
    await phone.press('Log In');
    await phone.see('Menu');
    const sent = phone.native.calls.map((call) => JSON.stringify(call));
    expect(sent.find((call) => call.includes('/auth/login'))).toContain('the newest');
  });

  test(`${system}: whoever deletes a post on its own page is asked once its menu has gone`, async ({
    baseURL,
  }) => {
    const phone = await openAs('maya', system, baseURL!);
    tapNotification(phone, system, { context_type: 'post', context_id: 'post-game-seven' });
    await phone.see('Back');
    await phone.openTo('Post options', 'Delete');
    await phone.press('Delete');
    await phone.see('Are you sure you want to delete?');
    await phone.press('OK');
    await phone.gone('Back');
    await phone.gone('Game seven, here we come!');
  });

  test(`${system}: a conversation opens, and its video plays`, async ({ baseURL }) => {
    const phone = await openAs('maya', system, baseURL!);
    await phone.openTo('Chat, 3 new', 'Amina');
    await phone.openTo('Amina', 'Gate 4 or gate 5?');
    await phone.openTo('Play the video', 'Play');
    await phone.openTo('Play', 'Pause');
    await phone.press('Close');
    await phone.gone('15 seconds back');
  });

  test(`${system}: a paused video stays so when the network is reported again`, async ({
    baseURL,
    server,
  }) => {
    await server.seed({ posts: [{ by: 'theo', text: 'Watch his left hand.', video: 'dunk' }] });
    const phone = await openAs('maya', system, baseURL!);
    await phone.openTo('Play the video', 'Pause');
    await phone.openTo('Pause', 'Play');
    phone.native.sendEvent('ExpoNetwork', 'onNetworkStateChanged', { isConnected: true });
    await phone.press('10 seconds back');
    await phone.see('Play');
  });

  test(`${system}: a vote counts in a chat group`, async ({ baseURL }) => {
    const phone = await openAs('maya', system, baseURL!);
    await phone.openTo('Chat, 3 new', 'Snack committee');
    await phone.openTo('Snack committee', '2 votes');
    await phone.press('Cheese');
    await phone.see('3 votes');
  });

  test(`${system}: a voice message plays, and a file is saved where its reader says`, async ({
    baseURL,
  }) => {
    const phone = await openAs('maya', system, baseURL!);
    await phone.openTo('Chat, 3 new', 'Snack committee');
    await phone.openTo('Snack committee', 'Seconded. Salted?');
    await phone.openTo('Play', 'Pause');
    await phone.openTo('Pause', 'Play');
    await phone.press('Download x.txt');
    const callsOf = (wanted: string) => phone.native.calls.filter(([name]) => name === wanted);
    const question = system === 'ios' ? 'RNShare.open' : 'FileSystem.pickDirectoryAsync';
    await expect.poll(() => callsOf(question).length).toBe(1);
    const [[, , file]] = callsOf('FileSystem.downloadFileAsync');
    expect(file.uri).toMatch(/^file:\/\/\/cache\/[\w-]+\/x\.txt$/);
    const alert =
      system === 'ios' ? 'AlertManager.alertWithArgs' : 'DialogManagerAndroid.showAlert';
    await expect.poll(() => callsOf(alert)[0]?.[1].title).toBe('File Downloaded');
    // One that no longer plays is left alone: on an iPhone that would end the sound of a video.
    await phone.press('Back');
    await phone.gone('Seconded. Salted?');
    expect(callsOf('Player.pause')).toHaveLength(1);
  });

  test(`${system}: an emoji goes under a reply, from a sheet over the thread’s window`, async ({
    baseURL,
  }) => {
    const phone = await openAs('maya', system, baseURL!);
    await phone.openTo('Chat, 3 new', 'Snack committee');
    await phone.openTo('Snack committee', '1 reply');
    await phone.openTo('1 reply', 'Salted.');
    await phone.openTo('Add a reaction', 'Search emojis');
    await phone.press('❤️');
    await phone.gone('Search emojis');
    // No live line here: it would bring the count.
    await phone.see('❤️, React');
  });

  test(`${system}: a team found by its name becomes a favorite`, async ({ baseURL }) => {
    const phone = await openAs('maya', system, baseURL!);
    await phone.openTo('Search', 'Search for Users, Celebrities or Teams');
    await phone.type('Search for Users, Celebrities or Teams', 'sailors');
    await phone.openTo('Teams (1)', 'Marlow Sailors');
    await phone.openTo('Options', 'Add to Favorites');
    await phone.press('Add to Favorites');
    await phone.see('Added to your favorites.');
  });

  test(`${system}: a short video rests while another app is in front`, async ({ baseURL }) => {
    const phone = await openAs('maya', system, baseURL!);
    await phone.openTo('Menu', 'Varno Sports TV');
    await phone.press('Varno Sports TV');
    await phone.openTo('He has been ready since Thursday', 'Sound off');
    const told = () => phone.asked().findLast((name) => name.startsWith('Player.'));
    await expect.poll(told).toBe('Player.play');
    phone.native.switchTo('background');
    await expect.poll(told).toBe('Player.pause');
    phone.native.switchTo('active');
    await expect.poll(told).toBe('Player.play');
  });

  test(`${system}: a team leads to its players`, async ({ baseURL }) => {
    const phone = await openAs('maya', system, baseURL!);
    await phone.openTo('Search', 'Search for Users, Celebrities or Teams');
    await phone.type('Search for Users, Celebrities or Teams', 'Kingsbridge');
    // The fan zones of the home plate name this team, too.
    await phone.openTo('Teams (1)', 'Options');
    await phone.openTo('Kingsbridge Meteors', 'Players (11)');
    await phone.openTo('Linus Jumper', 'Point Guard');
    await phone.openTo('Add To Favorites', 'Added to your favorites.');
  });

  test(`${system}: the owner of a fan zone lets somebody in, and goes on`, async ({ baseURL }) => {
    const phone = await openAs('maya', system, baseURL!);
    await phone.openTo('Fan Zone', 'Zones I Created / Follow');
    await phone.openTo('Zones I Created / Follow', 'Front Row Rumours, Private, 1 follower');
    await phone.openTo('Front Row Rumours, Private, 1 follower', 'Fan zone options');
    await phone.openTo('Fan zone options', 'Requests');
    await phone.openTo('Requests', 'Total Requests : 2');
    await phone.press('Accept');
    await phone.gone('Total Requests : 2');
    await phone.see('Followers, 2');
    await phone.openTo('Fan zone options', 'View Details');
  });

  test(`${system}: a web page comes back when the phone has ended it, unless it ends each time`, async ({
    baseURL,
  }) => {
    const phone = await openAs('maya', system, baseURL!);
    await phone.press('Scores Plus');
    await phone.see('Press box');
    phone.native.switchTo('background');
    phone.native.endWebPages();
    await phone.gone('Press box');
    phone.native.switchTo('active');
    await phone.see('Press box');
    phone.native.endWebPages();
    await phone.openTo('Try again', 'Press box');
  });

  test(`${system}: two quick taps on the arrow close one page`, async ({ baseURL }) => {
    const phone = await openAs('maya', system, baseURL!);
    await phone.openTo('Menu', 'Varno Sports TV');
    await phone.press('Varno Sports TV');
    await phone.openTo('He has been ready since Thursday', 'Sound off');
    await phone.press('Back');
    await phone.gone('Sound off');
    await phone.press('Back');
    await phone.openTo('He has been ready since Thursday', 'Sound off');
  });

  test(`${system}: news goes to the home plate and to fan zones`, async ({ baseURL }) => {
    const phone = await openAs('maya', system, baseURL!);
    await phone.openTo(
      'Meteors force game seven with a shot from the parking lot side of the court',
      'Back',
    );
    await phone.openTo('Share', 'Share News');
    await phone.type('Say something about this', 'Straight from my phone.');
    await phone.openTo('Home Plate', 'Both');
    await phone.press('Both');
    await phone.press('Select All');
    await phone.press('Share');
    await phone.see('News shared successfully.');
  });
}

test('android: the back button leads step by step out of the way to a new favorite', async ({
  baseURL,
}) => {
  const phone = await openAs('maya', 'android', baseURL!);
  await phone.openTo('Locker Room', 'Favorites');
  await phone.openTo('Favorites', 'Add: Favorite Teams (3)');
  await phone.openTo('Add: Favorite Teams (3)', 'BASKETBALL');
  await phone.press('BASKETBALL');
  await phone.openTo('Next', 'Select League');
  phone.native.goBack();
  await phone.gone('Select League');
  await phone.see('Select Sports');
  phone.native.goBack();
  await phone.gone('Select Sports');
  await phone.see('Add: Favorite Teams (3)');
});

test('android: what was written and taken is there again when the app ended behind the camera', async ({
  baseURL,
}) => {
  const phone = await openAs('maya', 'android', baseURL!);
  phone.kept.hasCamera = true;
  await phone.openTo('New post', 'Add photos');
  await phone.type("What's on your mind?", 'Front row!');
  await phone.openTo('Add photos', 'Select from camera...');
  await phone.press('Select from camera...');
  await expect.poll(phone.asked).toContain('ExponentImagePicker.launchCameraAsync');

  const next = phone.startAnew();
  await next.openTo('New post', 'Crop');
  await next.press('Post');
  await next.gone("What's on your mind?");
  await next.openTo('Home Plate', 'Front row!');
});

test('android: a birthday is picked in a window of the phone, and not lost on the way back', async ({
  baseURL,
}) => {
  const phone = await openAs('maya', 'android', baseURL!);
  await phone.openTo('Menu', 'Settings');
  await phone.openTo('Settings', 'Edit Profile');
  await phone.openTo('Edit Profile', 'DOB, 14-03-1996');
  await phone.press('DOB, 14-03-1996');
  await phone.see('DOB, 31-05-1990');
  phone.native.goBack();
  await phone.see('Discard');
  await phone.press('Cancel');
  await phone.gone('Discard');
  await phone.press('Update');
  await phone.see('Successfully updated your profile');
});

test('ios: a birthday is picked in a sheet, which only its button confirms', async ({
  baseURL,
}) => {
  const phone = await openAs('maya', 'ios', baseURL!);
  await phone.openTo('Menu', 'Settings');
  await phone.openTo('Settings', 'Edit Profile');
  await phone.openTo('Edit Profile', 'DOB, 14-03-1996');
  await phone.openTo('DOB, 14-03-1996', 'Date of Birth');
  await phone.press('Confirm');
  await phone.gone('Date of Birth');
  await phone.see('DOB, 14-03-1996');
});

test('ios: a friend from the address book is invited by a text message', async ({ baseURL }) => {
  const phone = await openAs('maya', 'ios', baseURL!);
  await phone.openTo('Menu', 'Add Teammate');
  await phone.openTo('Add Teammate', 'Invite Contacts');
  await phone.openTo('Invite Contacts', 'Zoe');
  await phone.press('Invite');
  await phone.see('Re Invite');
  const sent = phone.native.calls.find(([name]) => name === 'ExpoSMS.sendSMSAsync');
  expect(sent?.[1]).toEqual(['555 0142']);
  expect(sent?.[2]).toContain('invited by Maya');
});

test('android: a friend is invited with a picture', async ({ baseURL }) => {
  const phone = await openAs('maya', 'android', baseURL!);
  await phone.openTo('Menu', 'Invite');
  await phone.press('Invite');
  await expect.poll(phone.asked).toContain('RNShare.open');
  expect(phone.native.lost).toEqual([]);
});

test('android: whoever keeps the address book closed can open it in the settings', async ({
  baseURL,
}) => {
  const phone = await openAs('maya', 'android', baseURL!);
  await phone.openTo('Menu', 'Add Teammate');
  await phone.openTo('Add Teammate', 'Invite Contacts');
  await phone.openTo('Invite Contacts', 'Please grant permission to access your contacts.');
  await phone.press('Go To Settings');
  await phone.gone('Go To Settings');
  expect(phone.asked()).toContain('IntentAndroid.openSettings');
});

test('ios: whoever signs in with Facebook is known by their address', async ({ baseURL }) => {
  const phone = new Phone('ios', baseURL!);
  await phone.press('Get Started');
  await phone.see('Facebook');
  // The app was built without what these two ask for.
  await phone.gone('Google');
  await phone.gone('Apple');
  await phone.press('Facebook');
  await phone.see('Menu');
});

test('ios: whoever reported a post goes on using the app', async ({ baseURL }) => {
  const phone = await openAs('maya', 'ios', baseURL!);
  await phone.openTo('Post options', 'Report');
  await phone.press('Report');
  await phone.press('Spam');
  await phone.press('Back');
  await phone.gone('Report Post');
  await phone.openTo('Menu', 'Invite');
});

test('ios: after the sheet with the leagues comes the window with the teams', async ({
  baseURL,
}) => {
  const phone = await openAs('maya', 'ios', baseURL!);
  await phone.openTo('View All: Breaking News', 'All Leagues');
  await phone.openTo('All Leagues', 'Select League');
  await phone.press('NFL');
  await phone.gone('Select League');
  await phone.openTo('My Teams', 'Granite Bay Foxes');
  await phone.press('Port Alder Anchors');
  await phone.gone('Granite Bay Foxes');
  await phone.see('Anchors sign a kicker who has never missed, or kicked');
});

test('ios: a tap on a notification leads out of a form, whatever lies over it', async ({
  baseURL,
}) => {
  const phone = await openAs('maya', 'ios', baseURL!);
  await phone.openTo('Locker Room', 'Trophy Room');
  await phone.openTo('Trophy Room', 'Add: My Family');
  await phone.openTo('Add: My Family', 'Add Image');
  const leaveForTheo = async () => {
    tapNotification(phone, 'ios', { context_type: 'user', created_user_name: 'theo' });
    await phone.see('Jersey LINDQVIST 21');
    await phone.gone('Add Image');
    await phone.press('Back');
    await phone.see('Add Image');
  };
  await phone.openTo('Add Image', 'Select from camera...');
  await leaveForTheo();
  await phone.openTo('Add Image', 'Select from camera...');
  await phone.press('Select from camera...');
  await phone.see('Camera permission not granted.');
  await leaveForTheo();
});

test('ios: whoever lets the account sleep is told that it does', async ({ baseURL }) => {
  const phone = await openAs('maya', 'ios', baseURL!);
  await phone.openTo('Menu', 'Settings');
  await phone.openTo('Settings', 'Deactivate Account');
  await phone.openTo('Deactivate Account', 'Yes, Deactivate');
  await phone.press('Yes, Deactivate');
  await phone.see('Success');
});

test('ios: a session that is refused ends on the log-in, with all its pages', async ({
  baseURL,
  server,
}) => {
  const phone = await openAs('maya', 'ios', baseURL!);
  await phone.openTo('Menu', 'Settings');
  await phone.openTo('Settings', 'Privacy Settings');
  await server.expire('access');
  await server.expire('refresh');
  await phone.press('Privacy Settings');
  await phone.see('Forgot Password?');
  await phone.gone('Save Changes');
});
