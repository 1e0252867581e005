/** The commonest irregular forms by their dictionary form. */
export const IRREGULAR_ENGLISH: Record<string, string> = {
  be: 'am is are was were been',
  go: 'went gone',
  do: 'did done',
  have: 'had has',
  make: 'made',
  take: 'took taken',
  come: 'came',
  see: 'seen saw',
  child: 'children',
  man: 'men',
  woman: 'women',
  person: 'people',
  mouse: 'mice',
  tooth: 'teeth',
  foot: 'feet',
};
