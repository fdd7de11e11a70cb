import { AppRegistry } from 'react-native';
import { keepDragsFromPressing } from './drags.web';

const pressable = ['tab', 'radio', 'checkbox', 'combobox'].map((role) => `[role="${role}"]`).join();

/** React Native's web controls handle the space bar only as buttons. On these roles it would scroll the list. */
function pressBySpace(event: KeyboardEvent) {
  const control = event.target as HTMLElement;
  if (event.key !== ' ' || !control.matches(pressable)) return;
  event.preventDefault();
  if (!event.repeat) control.click();
}

/**
 * On computers, only browsers of the Chromium family have a picker for times. In the others, users type the time, so they
 * have to see the input while it has the focus. Until then its padding moves the hours and minutes out of the pointer's
 * reach: a press on the field then always begins with the hours.
 */
const typedTimes = `
  [type="time"] { box-sizing: border-box; padding-left: 100% !important; border-radius: 5px; font-size: 16px }
  [type="time"]:focus { opacity: 1 !important; padding-left: 12px !important; color-scheme: dark }
`;

export function startInPage(name: string) {
  const style = document.createElement('style');
  // The reasons, rule by rule:
  // - Covered screens stay in the page, where the Tab key would still reach them.
  // - An element that only scripts can focus is no control and needs no outline.
  // - The input of a date is invisible, so its parent shows the focus outline.
  // - A double click on a control would select the text around it.
  // - A disabled field swallows the mouse-up event: a button pressed before the mouse moved there would stay faded.
  style.textContent = `
    [aria-hidden="true"] * { visibility: hidden !important }
    [tabindex="-1"]:focus { outline: none }
    :has(> [type="date"]:focus-visible, > [type="time"]:focus-visible) {
      outline: auto;
      outline-color: -webkit-focus-ring-color;
    }
    [role="button"], [role="tab"], [role="radio"], [role="checkbox"], [role="combobox"] { user-select: none }
    :disabled { pointer-events: none }
    ${'userAgentData' in navigator ? '' : typedTimes}
  `;
  document.head.append(style);
  keepDragsFromPressing();
  document.addEventListener('keydown', pressBySpace);

  AppRegistry.runApplication(name, { rootTag: document.getElementById('root') });
}

/** Browsers use it for screen readers, hyphenation and offers to translate the page. */
export const setPageLanguage = (language: string) => (document.documentElement.lang = language);

/**
 * For tests that open a screen directly. It gives injected scripts no new access: they can also reach the navigation
 * through React.
 */
export const offerNavigation = (openScreen: (name: string, params: object) => void) =>
  void Object.assign(window, { openScreen });
