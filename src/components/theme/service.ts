/*
 * Colours for the service request screens, one section for each screen. `ColorTheme` spreads these
 * sections into itself, and `usePageLook` finds a section by the name of the current route, so
 * each key has to equal its route name. Ticket cards read `serviceCard` directly from
 * `ScreenTechnicService`, on whatever screen they stand.
 */
import type { TicketStatus } from '@/core/backend/tickets';
import {
  darkInputArea,
  destructive,
  filterBottomSheet,
  inputColors,
  page,
  palette,
  secondary,
  sheet,
  signalCard,
  type StateColors,
} from './palette';

/**
 * `page` is spread first, so that a key written after it wins. `satisfies` checks the status table
 * against `TicketStatus` but keeps its own literal type; the `buttonColors` tables have no such
 * check. In eight-digit colours the last two digits are a hexadecimal alpha: `1A` is 26 of 255,
 * about 10%, and `50` is 80 of 255, about 31%, not 50%.
 */
export const service = {
  ScreenTechnicService: {
    ...page,
    inputColors,
    components: {
      inputArea: darkInputArea,
      filterBottomSheet,
      serviceCard: {
        background: palette.card,
        statusColor: {
          APPROVED: '#F3960B',
          NEW: '#AA96FD',
          PLANNED: palette.accent,
          CANCELLED: palette.danger,
          CLOSED: '#BDBEC0',
          RESOLVED: palette.confirm,
        } satisfies StateColors<TicketStatus>,
      },
      bottomSheet: {
        ...sheet,
        inputArea: {
          title: palette.black,
          text: '#00000050',
          borderColor: 'transparent',
          background: '#0000001A',
        },
        closeButton: secondary,
        continueButton: {
          buttonText: palette.white,
          buttonColors: {
            APPROVED: palette.confirm,
            NEW: palette.accent,
            PLANNED: palette.accent,
            CANCEL: palette.danger,
            UPDATED: palette.accent,
            COMPLETED: palette.accent,
          },
        },
      },
    },
  },
  ScreenTechnicServiceAdd: page,
  ScreenTechnicServiceDetails: { ...page, approvalBox: palette.line },
  ScreenTechnicServicePremise: page,
  ScreenTechnicServiceDevice: page,
  ScreenTechnicServiceHistory: page,
  ScreenTechnicServiceSignal: { ...page, inputColors, signalCard },
  ScreenTechnicServiceMessage: {
    ...page,
    messageBox: {
      me: { background: palette.confirm, user: palette.white, time: palette.white, text: palette.white },
      other: {
        background: palette.premiseCard,
        user: palette.accent,
        time: palette.white,
        text: palette.white,
      },
    },
  },
  ScreenTechnicServicePlan: {
    ...page,
    inputColors,
    cancelButton: destructive,
    continueButton: {
      buttonText: palette.white,
      buttonColors: { NEW: palette.accent, PLANNED: palette.accent, APPROVED: palette.confirm },
    },
  },
};
