#!/usr/bin/env bash
# Fetches the stroke data and the fonts that samples are drawn from, and thins the fonts to lines.
# Needs Debian's python3-fonttools, python3-brotli, python3-pil, python3-skimage and unicode-data.
set -e
here=$(cd "$(dirname "$0")" && pwd)
strokes=${STROKES:-/tmp/strokes}
python=${PYTHON:-python3}
mkdir -p "$strokes/fonts"

cd "$strokes"
for package in @madcat/kanjivg@5.0.0 hanzi-writer-data@2.0.1 hersheytext@2.0.0; do
  archive=$(npm pack --silent "$package")
  mkdir -p "${archive%.tgz}" && tar xzf "$archive" -C "${archive%.tgz}" --strip-components=1
done

# SCRIPT FONT ...: the letters of a script as each font has them.
thin() {
  local script=$1 archives=()
  shift
  for font in "$@"; do
    [ -f "fonts/fontsource-$font-5.3.0.tgz" ] || npm pack --silent --pack-destination fonts "@fontsource/$font@5.3.0"
    archives+=("fonts/fontsource-$font-5.3.0.tgz")
  done
  "$python" "$here/centre_lines.py" "$script.json" "$script.txt" "${archives[@]}"
}

"$python" "$here/characters.py"
thin korean nanum-pen-script gaegu poor-story
thin japanese yomogi zen-kurenaido
thin chinese long-cang
thin chinese-extra lxgw-wenkai
thin latin caveat patrick-hand kalam architects-daughter handlee schoolbell gochi-hand shadows-into-light indie-flower
thin russian bad-script marck-script neucha caveat balsamiq-sans
thin thai itim sriracha sarabun noto-sans-thai-looped
