import { readdirSync } from 'node:fs';
import type { ComponentClass, ExoticComponent } from 'react';

/** Of a component only its props count. */
type Half<Module> = {
  [Name in keyof Module]: Module[Name] extends
    ComponentClass<infer Props> | ExoticComponent<infer Props>
    ? (props: Props) => any
    : Module[Name];
};

/**
 * Callers know only the phone's half of a pair. Here the compiler compares the browser's half with it:
 * where a name is missing or has another type, `true` doesn't compile.
 */
const fits = <Phone, Browser>(isSo: Half<Browser> extends Half<Phone> ? true : false) => isSo;

const pairs = {
  appFolder: fits<typeof import('./appFolder'), typeof import('./appFolder.web')>(true),
  appleSignIn: fits<typeof import('./appleSignIn'), typeof import('./appleSignIn.web')>(true),
  backButton: fits<typeof import('./backButton'), typeof import('./backButton.web')>(true),
  box: fits<typeof import('./box'), typeof import('./box.web')>(true),
  callView: fits<typeof import('./callView'), typeof import('./callView.web')>(true),
  cameraFile: fits<typeof import('./cameraFile'), typeof import('./cameraFile.web')>(true),
  contacts: fits<typeof import('./contacts'), typeof import('./contacts.web')>(true),
  dayPicker: fits<typeof import('./dayPicker'), typeof import('./dayPicker.web')>(true),
  deepLinks: fits<typeof import('./deepLinks'), typeof import('./deepLinks.web')>(true),
  drag: fits<typeof import('./drag'), typeof import('./drag.web')>(true),
  drawing: fits<typeof import('./drawing'), typeof import('./drawing.web')>(true),
  editPicture: fits<typeof import('./editPicture'), typeof import('./editPicture.web')>(true),
  errorReports: fits<typeof import('./errorReports'), typeof import('./errorReports.web')>(true),
  facebookSignIn: fits<typeof import('./facebookSignIn'), typeof import('./facebookSignIn.web')>(
    true,
  ),
  fetchHtml: fits<typeof import('./fetchHtml'), typeof import('./fetchHtml.web')>(true),
  filePart: fits<typeof import('./filePart'), typeof import('./filePart.web')>(true),
  focus: fits<typeof import('./focus'), typeof import('./focus.web')>(true),
  gestures: fits<typeof import('./gestures'), typeof import('./gestures.web')>(true),
  googleSignIn: fits<typeof import('./googleSignIn'), typeof import('./googleSignIn.web')>(true),
  inert: fits<typeof import('./inert'), typeof import('./inert.web')>(true),
  invertedList: fits<typeof import('./invertedList'), typeof import('./invertedList.web')>(true),
  keyboard: fits<typeof import('./keyboard'), typeof import('./keyboard.web')>(true),
  lastCall: fits<typeof import('./lastCall'), typeof import('./lastCall.web')>(true),
  lazyStyles: fits<typeof import('./lazyStyles'), typeof import('./lazyStyles.web')>(true),
  listCell: fits<typeof import('./listCell'), typeof import('./listCell.web')>(true),
  modal: fits<typeof import('./modal'), typeof import('./modal.web')>(true),
  openSettings: fits<typeof import('./openSettings'), typeof import('./openSettings.web')>(true),
  otherWindows: fits<typeof import('./otherWindows'), typeof import('./otherWindows.web')>(true),
  pageFrame: fits<typeof import('./pageFrame'), typeof import('./pageFrame.web')>(true),
  photoLibrary: fits<typeof import('./photoLibrary'), typeof import('./photoLibrary.web')>(true),
  picture: fits<typeof import('./picture'), typeof import('./picture.web')>(true),
  player: fits<typeof import('./player'), typeof import('./player.web')>(true),
  pressable: fits<typeof import('./pressable'), typeof import('./pressable.web')>(true),
  push: fits<typeof import('./push'), typeof import('./push.web')>(true),
  rovingFocus: fits<typeof import('./rovingFocus'), typeof import('./rovingFocus.web')>(true),
  saveFile: fits<typeof import('./saveFile'), typeof import('./saveFile.web')>(true),
  secrets: fits<typeof import('./secrets'), typeof import('./secrets.web')>(true),
  share: fits<typeof import('./share'), typeof import('./share.web')>(true),
  sms: fits<typeof import('./sms'), typeof import('./sms.web')>(true),
  sound: fits<typeof import('./sound'), typeof import('./sound.web')>(true),
  systemAlert: fits<typeof import('./systemAlert'), typeof import('./systemAlert.web')>(true),
  uploadFile: fits<typeof import('./uploadFile'), typeof import('./uploadFile.web')>(true),
  vibration: fits<typeof import('./vibration'), typeof import('./vibration.web')>(true),
  videoThumbnail: fits<typeof import('./videoThumbnail'), typeof import('./videoThumbnail.web')>(
    true,
  ),
  webView: fits<typeof import('./webView'), typeof import('./webView.web')>(true),
};

test('every pair is compared', () => {
  const twins = readdirSync(__dirname).filter((file) => /\.web\.tsx?$/.test(file));
  expect(Object.keys(pairs)).toEqual(twins.map((file) => file.split('.')[0]).sort());
  // The browser would get the phone's half if only that one ended in ".ts".
  const files = readdirSync(__dirname);
  expect(files).toEqual(expect.arrayContaining(twins.map((file) => file.replace('.web', ''))));
});
