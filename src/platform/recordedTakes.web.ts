const addresses = new Map<string, string>();

/** A page has no files, so the take lies in memory; returns its address there. */
export function keepTake(path: string, take: Blob): string {
  const address = URL.createObjectURL(take);
  addresses.set(path, address);
  return address;
}

export function dropTake(path: string): void {
  const address = addresses.get(path);
  if (address) URL.revokeObjectURL(address);
  addresses.delete(path);
}
