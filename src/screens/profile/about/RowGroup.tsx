import { Children, Fragment, type ReactNode } from 'react';
import { AppSectionTitle } from '../../../ui/settings/AppSectionTitle';
import { AppSettingDivider } from '../../../ui/settings/AppSettingDivider';
import { AppSettingGroup } from '../../../ui/settings/AppSettingGroup';

/** Rows under a title, with a line between two of them. */
export function RowGroup({ title, children }: { title: string; children: ReactNode }) {
  return (
    <>
      <AppSectionTitle title={title} />
      <AppSettingGroup radius={20}>
        {Children.toArray(children).map((row, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a line has nothing but its place
          <Fragment key={place}>
            {place > 0 && <AppSettingDivider />}
            {row}
          </Fragment>
        ))}
      </AppSettingGroup>
    </>
  );
}
