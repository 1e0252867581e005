import { Component } from 'react';
import type { KeptPlaceProps } from './KeptPlace';

interface Place {
  part: Element;
  left: number;
  top: number;
}

/** The browser forgets how far a part of the page is scrolled when that part is moved in the document. */
class Keeper extends Component<KeptPlaceProps> {
  override getSnapshotBeforeUpdate({ order }: KeptPlaceProps): Place[] {
    if (order === this.props.order) return [];
    return [...document.querySelectorAll('*')]
      .map((part) => ({ part, left: part.scrollLeft, top: part.scrollTop }))
      .filter(({ left, top }) => left !== 0 || top !== 0);
  }

  override componentDidUpdate(_props: KeptPlaceProps, _state: unknown, places: Place[]) {
    for (const { part, left, top } of places) {
      part.scrollLeft = left;
      part.scrollTop = top;
    }
  }

  override render() {
    return this.props.children;
  }
}

export const KeptPlace = (props: KeptPlaceProps) => <Keeper {...props} />;
