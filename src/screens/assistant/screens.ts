/*
 * Maps the names of the assistant's screens to functions that return their components.
 */
import { ScreenChatbot } from './ScreenChatbot';
import { ScreenChatbotChat } from './ScreenChatbotChat';

export const AssistantScreens = {
  ScreenChatbot: () => ScreenChatbot,
  ScreenChatbotChat: () => ScreenChatbotChat,
};
