/*
 * Draws a warning in place of a sheet's content when that content fails. The warning gets the same
 * `sheet`, so its cancel button closes the failed sheet. Its accept button calls `again` and, as
 * `acceptCloses` isn't set, leaves the sheet open for the new attempt.
 */
import type { ReactNode } from 'react';
import { ErrorBoundary } from '@/components/loading/ErrorBoundary';
import { useTexts } from '@/texts/texts';
import { AlertBottomSheet, BottomSheetIconKeys } from './AlertBottomSheet';
import type { SheetProps } from './sheetControl';

/** Wraps every sheet. If one fails, another sheet replaces it and offers to try again. */
export function SheetBoundary({ sheet, name, children }: SheetProps & { name: string; children: ReactNode }) {
  const texts = useTexts((table) => table.screenFailure);
  return (
    <ErrorBoundary
      name={name}
      instead={(again) => (
        <AlertBottomSheet
          sheet={sheet}
          BottomSheetIconKey={BottomSheetIconKeys.warning}
          description={texts.text}
          acceptButtonText={texts.again}
          acceptHandler={again}
          cancelButtonText={texts.back}
        />
      )}
    >
      {children}
    </ErrorBoundary>
  );
}
