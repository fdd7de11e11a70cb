/*
 * Lets the user type an area's name in a sheet and hands the finished item to the caller's onSave.
 * A name made of spaces doesn't count as complete, and the rest is trimmed on saving, so ' Salon '
 * is handed on as 'Salon'. The number passes through unchanged, which lets the caller put the item
 * back under the same key.
 */
import { LabelledInput } from '@/components/fields/LabelledInput';
import { ItemSheet } from '@/components/sheets/ItemSheet';
import type { SheetProps } from '@/components/sheets/sheetControl';
import type { AreaItem } from './data';

/**
 * isNew affects nothing but the title.
 */
type Props = SheetProps & { item: AreaItem; isNew: boolean; onSave: (item: AreaItem) => void };

/** Names an area. Its words are Turkish in every language. */
export function AreaItemBottomSheet({ sheet, item, isNew, onSave }: Props) {
  return (
    <ItemSheet
      sheet={sheet}
      title={isNew ? 'Alan Ekle' : 'Alanı Düzenle'}
      texts={{ save: 'KAYDET', cancel: 'İPTAL' }}
      item={item}
      complete={({ areaName }) => areaName.trim() !== ''}
      onSave={({ areaNo, areaName }) => onSave({ areaNo, areaName: areaName.trim() })}
    >
      {({ areaName }, change) => (
        <LabelledInput
          title="Alan Adı"
          value={areaName}
          onChangeText={(typed) => change({ areaName: typed })}
        />
      )}
    </ItemSheet>
  );
}
