export const iconLabels = {
  back: 'Back',
  refresh: 'Refresh',
  add: 'Add',
  filter: 'Filter',
  search: 'Search',
  send: 'Send',
  openMap: 'Open in the map',
  showPassword: 'Show password',
  hidePassword: 'Hide password',
};

export const loadFailure = {
  text: 'Operation failed.',
  hint: 'Drag down to try again.',
};
