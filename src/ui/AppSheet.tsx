import { AppSheetHeader, type AppSheetHeaderProps } from './sheet/AppSheetHeader';
import { BottomSheet, type BottomSheetProps } from './sheet/BottomSheet';
import { useSheetColors } from './sheet/sheetPalette';

type PassedOn =
  | 'open'
  | 'onOpened'
  | 'onClosed'
  | 'heightPercent'
  | 'minHeightPercent'
  | 'maxHeightPercent'
  | 'deferContent'
  | 'dragRegion'
  | 'layer'
  | 'children';

export interface AppSheetProps extends AppSheetHeaderProps, Pick<BottomSheetProps, PassedOn> {}

/** The standard sheet: warm paper, a grabber, and a header with its title and close button. */
export function AppSheet(props: AppSheetProps) {
  const { title, subtitle, trailingLabel, trailingAction, trailing, dismissKind, closeAccessibilityLabel } =
    props;
  const { paper } = useSheetColors();
  const header = (
    <AppSheetHeader
      {...{ title, subtitle, trailingLabel, trailingAction, trailing, dismissKind, closeAccessibilityLabel }}
      onClose={props.onClose}
    />
  );
  return (
    <BottomSheet
      {...props}
      dragRegion={props.dragRegion ?? (trailing || trailingAction ? 'edge' : 'header')}
      label={title}
      header={header}
      backgroundColor={paper}
      showGrabber
    />
  );
}
