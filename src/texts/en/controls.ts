import { failure as notPerformed, pleaseTryAgainLater } from '@/texts/en/common';

export const iconLabels = {
  back: 'Back',
  refresh: 'Refresh',
  add: 'Add',
  filter: 'Filter',
  search: 'Search',
  send: 'Send',
  dictate: 'Dictate',
  openMap: 'Open in Maps',
  showPassword: 'Show password',
  hidePassword: 'Hide password',
};

export const loadFailure = {
  text: 'Operation failed.',
  hint: 'Drag down to try again.',
  buttonHint: 'Press the refresh button to try again.',
  fieldHint: "Couldn't be loaded, try again.",
  deleted: 'This record has been deleted.',
};

/** Shown in an empty list of choices, unless the screen has a text of its own. */
export const nothingToChoose = 'There is no data to show.';

/** Shown when a request to create a record got no reply, so that the record may exist. */
export const lostReply = {
  text: 'No confirmation from the server. It may have worked anyway: check before you try again.',
  toList: 'GO TO LIST',
  tryAgain: 'No confirmation from the server. Try again: the app first checks whether it worked.',
  storedBefore: 'This record had already been created. What you entered last was not saved.',
};

/** Shown in place of a page or a sheet that failed to render. */
export const screenFailure = { text: 'This page could not be shown.', again: 'TRY AGAIN', back: 'BACK' };

/** Shown for a failure, unless the screen has a text of its own. */
export const failure = { ...notPerformed, pleaseTryAgainLater };

export const missingSetting = {
  smartPanelDevicePassword:
    "Smart panels can't be added with this version of the application: it lacks their device password.",
  close: 'CLOSE',
};
