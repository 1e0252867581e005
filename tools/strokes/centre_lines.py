"""Turns the letters of handwriting fonts into the lines that a pen would draw.

centre_lines.py OUT.json CHARS.txt FONT_PACKAGE.tgz ...   one list of letters a font: [[char, [[xs, ys], ...]], ...]
"""
import io
import json
import sys
import tarfile
from multiprocessing import Pool

import numpy as np
from fontTools.ttLib import TTFont
from PIL import Image, ImageDraw, ImageFont
from skimage.morphology import skeletonize

SIZE = 112
AROUND = [(-1, 0), (0, 1), (1, 0), (0, -1), (-1, -1), (-1, 1), (1, 1), (1, -1)]


def smooth(line):
    points = np.array(line, dtype=float)
    for _ in range(3):
        inner = (points[:-2] + 2 * points[1:-1] + points[2:]) / 4
        points = np.concatenate([points[:1], inner, points[-1:]])
    return points[:: 3].tolist() + [points[-1].tolist()]


def trace(image):
    """The runs of pixels between the ends and the crossings of a thinned letter."""
    pixels = {(int(y), int(x)) for y, x in np.argwhere(image)}

    def neighbours(pixel):
        near = [(pixel[0] + dy, pixel[1] + dx) for dy, dx in AROUND]
        straight = [p for p in near[:4] if p in pixels]
        # A diagonal step beside a straight one is the same way twice.
        slanted = [
            p for p in near[4:]
            if p in pixels and (p[0], pixel[1]) not in pixels and (pixel[0], p[1]) not in pixels
        ]
        return straight + slanted

    links = {pixel: neighbours(pixel) for pixel in pixels}
    nodes = [p for p in pixels if len(links[p]) != 2]
    walked, lines = set(), []

    def walk(start, step):
        line = [start, step]
        walked.add((start, step))
        while len(links[line[-1]]) == 2:
            following = [p for p in links[line[-1]] if p != line[-2]]
            if not following or (line[-1], following[0]) in walked:
                break
            walked.add((line[-1], following[0]))
            line.append(following[0])
        walked.add((line[-1], line[-2]))
        return line

    for start in nodes + sorted(pixels):
        for step in links[start]:
            if (start, step) in walked or (start not in nodes and any(s == start for s, _ in walked)):
                continue
            line = walk(start, step)
            spur = len(line) < 7 and {len(links[line[0]]), len(links[line[-1]])} & {1} and len(lines) + len(nodes) > 2
            if spur and max(len(links[line[0]]), len(links[line[-1]])) > 2:
                continue
            lines.append(line)
    lonely = [[p, p] for p in pixels if not links[p]]
    return lines + lonely


def letters(job):
    package, chars = job
    faces, drawn = [], []
    with tarfile.open(package) as archive:
        names = [n for n in archive.getnames() if n.endswith('-normal.woff2')]
        weights = sorted({n.split('-')[-2] for n in names}, key=int)
        wanted = '400' if '400' in weights else weights[0]
        for name in names:
            if name.split('-')[-2] != wanted:
                continue
            font = TTFont(io.BytesIO(archive.extractfile(name).read()))
            covered = set(map(chr, font.getBestCmap())) & chars
            if not covered:
                continue
            font.flavor = None
            plain = io.BytesIO()
            font.save(plain)
            plain.seek(0)
            faces.append((ImageFont.truetype(plain, SIZE, layout_engine=ImageFont.Layout.BASIC), covered))
    done = set()
    for face, covered in faces:
        for char in covered - done:
            done.add(char)
            image = Image.new('L', (SIZE * 2, SIZE * 2))
            ImageDraw.Draw(image).text((SIZE // 2, SIZE // 4), char, font=face, fill=255)
            pixels = np.array(image) > 110
            if not pixels.any():
                continue
            lines = [smooth(line) for line in trace(skeletonize(pixels))]
            strokes = [[[round(x) for _, x in line], [round(y) for y, _ in line]] for line in lines]
            if strokes:
                drawn.append([char, strokes])
    print(package.split('/')[-1], len(drawn), flush=True)
    return drawn


if __name__ == '__main__':
    out, wanted, *packages = sys.argv[1:]
    with open(wanted, encoding='utf8') as file:
        chars = set(file.read()) - set(' \n')
    with Pool() as pool:
        fonts = pool.map(letters, [(package, chars) for package in packages], chunksize=1)
    with open(out, 'w', encoding='utf8') as file:
        json.dump(fonts, file, ensure_ascii=False, separators=(',', ':'))
