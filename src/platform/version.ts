import Constants from 'expo-constants';

export const applicationVersion = Constants.expoConfig?.version ?? '';
