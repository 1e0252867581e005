"""How a pen goes through a printed Thai letter: along its thinned lines, round its rings and into its corners."""
from string import ascii_lowercase

import numpy as np
from scipy.ndimage import distance_transform_edt, gaussian_filter1d, label
from skimage.measure import find_contours
from skimage.morphology import skeletonize

from centre_lines import trace

# Thinned lines bend where they meet: so much of them is left out there, in half widths of the line.
TRIM = 1.9
# Ends of lines are one place when they are as near as this.
NEAR = 4
# A smaller hole is where two lines nearly touch.
SMALLEST_RING = 150
# As cosines: how far the next line may lead away from the last one before there is a corner between them, ...
CORNER = 0.35
# ... how far a single line turns in a corner, ...
SHARP = 0
# ... and how far where it leads into a corner of its end.
BENT = 0.88


def unit(vector):
    return vector / max(1e-9, np.hypot(*vector))


def gap(one, two):
    return np.hypot(*(one - two))


def nearest(way, point):
    return np.hypot(*(way - point).T).min()


def heading(way, reach=14):
    """Where a line leads at its beginning."""
    return unit(way[min(len(way) - 1, reach)] - way[0])


def even(way):
    """A point for each pixel."""
    lengths = np.concatenate([[0], np.cumsum(np.hypot(*np.diff(way, axis=0).T))])
    steps = np.linspace(0, lengths[-1], max(2, round(lengths[-1]) + 1))
    return np.column_stack([np.interp(steps, lengths, values) for values in way.T])


class Letter:
    """The lines and the rings of a letter, by the names that thai_order.py calls them."""

    def __init__(self, pixels):
        self.pixels = pixels
        self.depth = distance_transform_edt(pixels)
        thin = skeletonize(pixels)
        lines = [line for line in trace(thin) if len(line) > 1]
        lines.sort(key=lambda line: (min(line)[0] // 8, min(line)[1]))
        self.lines = {str(at): np.array([(x, y) for y, x in line], float) for at, line in enumerate(lines)}
        self.rings = dict(zip(ascii_lowercase, self.find_rings(thin)))

    def find_rings(self, thin):
        """Round each hole in the middle of the line: a thinned ring has dents where other lines meet it."""
        places, count = label(~self.pixels)
        rings = []
        for hole in set(range(1, count + 1)) - {places[0, 0]}:
            if (places == hole).sum() < SMALLEST_RING:
                continue
            away = distance_transform_edt(places != hole)
            half = np.median(self.depth[thin & (away - self.depth < 2)])
            ring = max(find_contours(away, half), key=len)[:-1, ::-1]
            rings.append(np.column_stack([gaussian_filter1d(values, 3, mode='wrap') for values in ring.T]))
        return sorted(rings, key=lambda ring: (min(ring[:, 1]) // 8, min(ring[:, 0])))

    def room(self, point):
        """How far it is to the edge of the letter."""
        x, y = np.round(point).astype(int)
        inside = 0 <= y < self.pixels.shape[0] and 0 <= x < self.pixels.shape[1]
        return self.depth[y, x] if inside else 0

    def lines_at(self, point):
        return [line for line in self.lines.values() for at in (0, -1) if gap(point, line[at]) < NEAR]

    def is_fork(self, line):
        """Thinned lines fork into the corners of a broad end."""
        ends = line[0], line[-1]
        return len(line) < 1.8 * max(map(self.room, ends)) and min(len(self.lines_at(end)) for end in ends) < 2

    def is_free(self, point):
        return sum(not self.is_fork(line) for line in self.lines_at(point)) < 2

    def straightened(self, line, is_first, is_last):
        """Without its bent ends. A free end runs on to the edge of the letter, that of a stroke to the line it meets."""
        room = round(np.median([self.room(point) for point in line]))
        way = even(sharpened(line, 2 * room))
        for is_outer in (is_last, is_first):
            is_free = self.is_free(way[-1])
            bent = min(forked(way, room) if is_free else round(TRIM * room), int(len(way) * 0.4))
            way = way[: len(way) - bent]
            if is_free:
                way = self.run_on(way)
            elif is_outer:
                way = np.concatenate([way, way[-1] - np.arange(1, bent)[:, None] * heading(way[::-1])])
            way = way[::-1]
        return way

    def run_on(self, way):
        step, more = -heading(way[::-1]), [way[-1]]
        while self.room(more[-1] + step) > 0:
            more.append(more[-1] + step)
        return np.concatenate([way[:-1], more])


def forked(way, room):
    """How much of its end leads into a corner of the edge."""
    for left in range(min(3 * room, len(way) // 2), room // 2, -1):
        at = len(way) - left
        if heading(way[at:], room) @ -heading(way[at::-1], room) < BENT:
            return left + room // 2
    return 6


def sharpened(line, reach):
    """Thinned lines cut the corners where a pen turns sharply."""
    ahead, behind = line[2 * reach :] - line[reach:-reach], line[reach:-reach] - line[: -2 * reach]
    if len(ahead) == 0:
        return line
    turns = (ahead * behind).sum(axis=1) / np.maximum(1e-9, np.hypot(*ahead.T) * np.hypot(*behind.T))
    at = int(turns.argmin()) + reach
    if turns.min() > SHARP:
        return line
    reach = min(reach, at // 3, (len(line) - at) // 3)
    one, two = line[: at - reach], line[at + reach :]
    if min(len(one), len(two)) < 5:
        return line
    return np.concatenate([one, bridge(one, two, line[at]), sharpened(two, reach)])


def bridge(one, two, middle):
    """From one line to the next: round a bend, or into a corner."""
    start, end, far = one[-1], two[0], gap(one[-1], two[0])
    out, on = -heading(one[::-1]), heading(two)
    if out @ on > CORNER:
        t = np.linspace(0, 1, max(2, round(far)))[:, None]
        first, second = start + out * far / 3, end - on * far / 3
        return (1 - t) ** 3 * start + 3 * t * (1 - t) ** 2 * first + 3 * t * t * (1 - t) * second + t**3 * end
    across, way = out[0] * on[1] - out[1] * on[0], end - start
    length = (way[0] * on[1] - way[1] * on[0]) / across if abs(across) > 0.2 else far / 2
    # Half way to where the lines would meet if they led straight on, because they bend until they do.
    return ((start + out * np.clip(length, 0, 1.5 * far) + middle) / 2)[None]


def touch(ring, point, leaves):
    """Where the straight way between a ring and a point touches the ring."""
    along = np.roll(ring, -4, axis=0) - np.roll(ring, 4, axis=0)
    away = point - ring if leaves else ring - point
    return int(((along * away).sum(axis=1) / np.hypot(*along.T) / np.maximum(1e-9, np.hypot(*away.T))).argmax())


def round_ring(ring, before, after):
    """From where the pen comes to where it goes on. A stroke that begins or ends with a ring closes it."""
    came = None if before is None else touch(ring, before[-1], False)
    goes = None if after is None else touch(ring, after[0], True)
    top = int(ring[:, 1].argmin())
    first = next(at for at in (came, goes, top) if at is not None)
    last = next(at for at in (goes, came, top) if at is not None)
    length = (last - first) % len(ring)
    if length < len(ring) / 2:
        length += len(ring)
    return ring[np.arange(first, first + length + 1) % len(ring)]


def ring_between(ring, before, after, ends):
    """The pen goes round in the direction that leaves it near the ends of the lines before and after."""
    ways = [round_ring(turned, before, after) for turned in (ring, ring[::-1])]
    if before is None and after is None:
        # As an o is written.
        return min(ways, key=lambda way: way[len(way) // 4][0])
    return min(ways, key=lambda way: sum(gap(way[at], end) for at, end in zip((0, -1), ends) if end is not None))


def part_of(name, letter, place):
    if ',' in name:
        return np.array([place(name)])
    if name.endswith("'"):
        line = letter.lines[name[:-1]]
        return line[[len(line) // 2]]
    return letter.rings[name] if name in letter.rings else letter.lines[name.strip('-')]


def turn_lines(parts, names, rings):
    """Each line the way the pen goes: away from what was written before it."""
    for at, (name, line) in enumerate(zip(names, parts)):
        if name in rings or len(line) == 1:
            continue
        if at and name == names[at - 1]:
            parts[at] = parts[at - 1][::-1]
            continue
        if at:
            before = parts[at - 1] if names[at - 1] in rings else parts[at - 1][-1:]
            is_turned = nearest(before, line[-1]) < nearest(before, line[0])
        elif len(names) > 1:
            is_turned = nearest(parts[1], line[0]) < nearest(parts[1], line[-1])
        else:
            is_turned = line[0][1] > line[-1][1]
        parts[at] = line[::-1] if is_turned != name.startswith('-') else line


def way_of(stroke, letter, place):
    """The way of a stroke, with a point for each pixel; `place` finds the points that are named by their numbers."""
    names = stroke.split()
    last = len(names) - 1
    parts = [part_of(name, letter, place) for name in names]
    turn_lines(parts, names, letter.rings)
    ways = [
        part if len(part) == 1 or name in letter.rings else letter.straightened(part, at == 0, at == last)
        for at, (name, part) in enumerate(zip(names, parts))
    ]
    for at, name in enumerate(names):
        if name in letter.rings:
            before, came = (ways[at - 1], parts[at - 1][-1]) if at > 0 else (None, None)
            after, goes = (ways[at + 1], parts[at + 1][0]) if at < last else (None, None)
            ways[at] = ring_between(parts[at], before, after, (came, goes))
    run = ways[:1]
    for at in range(1, len(names)):
        if min(len(ways[at - 1]), len(ways[at])) > 1 and names[at] != names[at - 1]:
            run.append(bridge(ways[at - 1], ways[at], parts[at][0]))
        run.append(ways[at])
    return even(np.concatenate(run))
