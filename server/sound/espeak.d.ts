declare module 'espeak-ng' {
  interface Program {
    FS: { readFile(name: string): Uint8Array };
  }
  export default function run(options: {
    arguments: string[];
    print(line: string): void;
    printErr(line: string): void;
  }): Promise<Program>;
}
