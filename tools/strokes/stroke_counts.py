"""Writes src/data/strokes/han.json: the Chinese characters that the server reads, sorted by their number of strokes.

Needs Debian's unicode-data.
"""
import bz2
import json
from pathlib import Path

ROOT = Path(__file__).parents[2]


def answers(name):
    header = (ROOT / f'server/recognition/data/{name}.bin').read_bytes().split(b'\n', 1)[0]
    return json.loads(header)['answers']


counts = {}
with bz2.open('/usr/share/unicode/Unihan_IRGSources.txt.bz2', 'rt', encoding='utf8') as file:
    for line in file:
        code, key, value = (line.rstrip('\n').split('\t') + ['', ''])[:3]
        if key == 'kTotalStrokes' and value:
            # A character with several forms counts with its longest.
            counts[chr(int(code[2:], 16))] = max(int(count) for count in value.split())

sorted_by_count = [''] * (max(counts.values()) + 1)
for char in dict.fromkeys(answers('chinese') + answers('japanese')):
    if char in counts:
        sorted_by_count[counts[char]] += char
while not sorted_by_count[-1]:
    sorted_by_count.pop()
(ROOT / 'src/data/strokes/han.json').write_text(
    json.dumps(sorted_by_count, ensure_ascii=False, indent=1) + '\n', encoding='utf8'
)
