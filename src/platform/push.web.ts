/** The browser build gets no push messages. */
export const requestPushToken = async () => '';

export const onForegroundMessage = () => {};
