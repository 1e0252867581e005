"""Writes the client's Thai letters: outlines of Noto Sans Thai Looped, and the way of a brush that uncovers them.

thai_letters.py FONT.woff2 OUT.json PLACES.json   all letters of thai_order.py, and where they stand in a word
thai_letters.py FONT.woff2 OUT.png --look กข      the lines and rings of some letters with their names, and their strokes
"""
import io
import json
import sys

import numpy as np
from fontTools.pens.basePen import BasePen
from fontTools.pens.boundsPen import ControlBoundsPen
from fontTools.ttLib import TTFont
from PIL import Image, ImageDraw, ImageFont
from scipy.ndimage import gaussian_filter1d, maximum_filter1d
from scipy.spatial import cKDTree

from thai_order import ORDER
from thai_ways import Letter, way_of

# Pixels a unit, and around the letter.
FINE = 4
MARGIN = 20
# How far a straight way may pass by a point that is left out.
SLACK = 0.2
# The brush grows and shrinks over so many pixels.
REACH = 12

FORMS = {'box': '', 'narrow': '.narrow', 'small': '.small'}


class PathPen(BasePen):
    """Path data in the letter's square of 100."""

    def __init__(self, glyphs, place):
        super().__init__(glyphs)
        self.place = place
        self.steps = []

    def add(self, command, *points):
        numbers = [f'{number:.1f}'.removesuffix('.0') for point in points for number in self.place(point)]
        self.steps.append(command + ' '.join(numbers))

    def _moveTo(self, point):
        self.add('M', point)

    def _lineTo(self, point):
        self.add('L', point)

    def _qCurveToOne(self, control, point):
        self.add('Q', control, point)

    def _closePath(self):
        self.steps.append('Z')


class Letters:
    def __init__(self, path):
        font = TTFont(path)
        self.glyphs, self.names = font.getGlyphSet(), font.getBestCmap()
        font.flavor = None
        plain = io.BytesIO()
        font.save(plain)
        self.font = plain.getvalue()

    def frame(self, char):
        """The upper left corner of the ink, its size, and how many font units one of ours is."""
        pen = ControlBoundsPen(self.glyphs)
        self.glyphs[self.names[ord(char)]].draw(pen)
        left, bottom, right, top = pen.bounds
        return left, top, right - left, top - bottom, max(right - left, top - bottom) / 100

    def outline(self, char):
        left, top, _, _, unit = self.frame(char)
        pen = PathPen(self.glyphs, lambda point: ((point[0] - left) / unit, (top - point[1]) / unit))
        self.glyphs[self.names[ord(char)]].draw(pen)
        return ''.join(pen.steps)

    def pixels(self, char):
        left, top, _, _, unit = self.frame(char)
        size = round(FINE * 1000 / unit)
        face = ImageFont.truetype(io.BytesIO(self.font), size, layout_engine=ImageFont.Layout.BASIC)
        image = Image.new('L', (100 * FINE + 2 * MARGIN,) * 2)
        corner = (round(MARGIN - left * size / 1000), round(MARGIN + top * size / 1000))
        ImageDraw.Draw(image).text(corner, char, font=face, fill=255, anchor='ls')
        return np.array(image) > 127


def on_paper(name):
    """The pixel of a point in the letter's square."""
    return [float(value) * FINE + MARGIN for value in name.split(',')]


def soft(way):
    """A hand takes its corners a little round."""
    smooth = np.column_stack([gaussian_filter1d(values, 3, mode='nearest') for values in way.T])
    smooth[0], smooth[-1] = way[0], way[-1]
    return smooth


def simplified(points):
    """Without the points that lie on the way between others, their radius included."""
    first, last = points[0], points[-1]
    way = last - first
    shares = np.clip((points - first) @ way / max(1e-9, way @ way), 0, 1)
    misses = np.linalg.norm(points - (first + shares[:, None] * way), axis=1)
    far = int(misses.argmax())
    if len(points) < 3 or misses[far] < SLACK:
        return np.array([first, last])
    return np.concatenate([simplified(points[: far + 1])[:-1], simplified(points[far:])])


def radii(ways, pixels, depth):
    """How broad a brush must be at each point to reach all the ink that lies nearest to it."""
    broad = [depth[tuple(np.round(way[:, ::-1]).astype(int).T)] for way in ways]
    ink = np.argwhere(pixels)[:, ::-1]
    far, owners = cKDTree(np.concatenate(ways)).query(ink)
    needed = np.zeros(sum(map(len, ways)))
    np.maximum.at(needed, owners, far + 1)
    parts = np.split(needed, np.cumsum([len(way) for way in ways])[:-1])
    return [
        gaussian_filter1d(maximum_filter1d(np.maximum(own, part), REACH), REACH / 4, mode='nearest')
        for own, part in zip(broad, parts)
    ]


def brush(way, broad):
    """The stroke as x, y and brush radius of each point."""
    points = np.column_stack([way, broad])
    points[:, :2] = np.clip((points[:, :2] - MARGIN) / FINE, 0, 100)
    points[:, 2] /= FINE
    return simplified(points)


def strokes(char, pixels):
    letter = Letter(pixels)
    ways = [soft(way_of(stroke, letter, on_paper)) for stroke in ORDER[char].split('/')]
    return [brush(way, broad) for way, broad in zip(ways, radii(ways, pixels, letter.depth))]


def uncovered(points, size):
    """Where the brush has been."""
    image = Image.new('L', (size, size))
    draw = ImageDraw.Draw(image)
    for (x0, y0, r0), (x1, y1, r1) in zip(points[:-1], points[1:]):
        for share in np.linspace(0, 1, 2 + int(np.hypot(x1 - x0, y1 - y0))):
            x, y, r = x0 + (x1 - x0) * share, y0 + (y1 - y0) * share, r0 + (r1 - r0) * share
            x, y, r = x * FINE + MARGIN, y * FINE + MARGIN, r * FINE
            draw.ellipse((x - r, y - r, x + r, y + r), fill=255)
    return np.array(image) > 0


def look(letters, out, chars):
    wide, side = 5, 100 * FINE + 2 * MARGIN
    colours = ['#e6194b', '#3cb44b', '#4363d8', '#f58231', '#911eb4', '#008080', '#9a6324', '#f032e6']
    sheet = Image.new('RGB', (min(wide, len(chars)) * side, -(-len(chars) // wide) * 2 * side), 'white')
    face = ImageFont.truetype('/usr/share/fonts/truetype/dejavu/DejaVuSans-Bold.ttf', 16)
    for at, char in enumerate(chars):
        pixels = letters.pixels(char)
        letter = Letter(pixels)
        grey = np.where(pixels, 222, 255).astype('uint8')
        named, written = (Image.fromarray(np.stack([grey] * 3, 2)) for _ in range(2))
        draw = ImageDraw.Draw(named)
        for name, line in letter.lines.items():
            draw.line([tuple(point) for point in line], fill=colours[int(name) % 8], width=3)
            draw.text(line[len(line) // 2] + 5, name, fill='black', font=face)
        for name, ring in letter.rings.items():
            draw.line([tuple(point) for point in ring], fill='black')
            draw.text(ring.mean(axis=0), name, fill='black', font=face, anchor='mm')
        covered = np.zeros_like(pixels)
        draw = ImageDraw.Draw(written)
        for number, points in enumerate(strokes(char, pixels)):
            covered |= uncovered(points, side)
            way = [tuple(point * FINE + MARGIN) for point in points[:, :2]]
            draw.line(way, fill=colours[number], width=3)
            for (x0, y0), (x, y) in zip(way[2::5], way[3::5]):
                dx, dy = (x - x0) / max(1, np.hypot(x - x0, y - y0)), (y - y0) / max(1, np.hypot(x - x0, y - y0))
                draw.polygon([(x + 9 * dx, y + 9 * dy), (x - 6 * dy, y + 6 * dx), (x + 6 * dy, y - 6 * dx)], fill=colours[number])
            x, y = way[0]
            draw.ellipse((x - 11, y - 11, x + 11, y + 11), fill='black')
            draw.text((x, y), str(number + 1), fill='white', font=face, anchor='mm')
        share = (pixels & covered).sum() / pixels.sum()
        bare = np.array(written)
        bare[pixels & ~covered] = (255, 0, 0)
        written = Image.fromarray(bare)
        ImageDraw.Draw(written).text((6, side - 24), f'{ord(char):04X} {share:.1%}', fill='black' if share > 0.99 else 'red', font=face)
        sheet.paste(named, (at % wide * side, at // wide * 2 * side))
        sheet.paste(written, (at % wide * side, at // wide * 2 * side + side))
    sheet.save(out)


def short(value):
    rounded = round(float(value), 1)
    return int(rounded) if rounded.is_integer() else rounded


def write(letters, out):
    rows = []
    for char in sorted(ORDER):
        _, _, width, height, unit = letters.frame(char)
        ways = [[short(value) for value in points.ravel()] for points in strokes(char, letters.pixels(char))]
        letter = {
            'box': [0, 0, short(width / unit), short(height / unit)],
            'outline': letters.outline(char),
            'strokes': ways,
        }
        rows.append(f'  "{char}": {json.dumps(letter, separators=(",", ":"))}')
    with open(out, 'w', encoding='utf8') as file:
        file.write('{\n' + ',\n'.join(rows) + '\n}\n')


def place(letters, name):
    """The box of a glyph's ink, from the point on the base line where it is set."""
    pen = ControlBoundsPen(letters.glyphs)
    letters.glyphs[name].draw(pen)
    left, bottom, right, top = map(round, pen.bounds)
    return [left, -top, right - left, top - bottom]


def write_places(letters, out):
    """In thousandths of the font size: how far each letter moves the next one on, and its boxes."""
    rows = [f'  " ": {{"advance":{letters.glyphs["space"].width}}}']
    for char in sorted(ORDER):
        name = letters.names[ord(char)]
        # Marks are narrow beside a tall letter, and small over another mark.
        boxes = {key: place(letters, name + end) for key, end in FORMS.items() if name + end in letters.glyphs}
        rows.append(f'  "{char}": {json.dumps({"advance": letters.glyphs[name].width, **boxes}, separators=(",", ":"))}')
    with open(out, 'w', encoding='utf8') as file:
        file.write('{\n' + ',\n'.join(rows) + '\n}\n')


if __name__ == '__main__':
    font, target, *options = sys.argv[1:]
    if options[0] == '--look':
        look(Letters(font), target, options[1])
    else:
        write(Letters(font), target)
        write_places(Letters(font), options[0])
