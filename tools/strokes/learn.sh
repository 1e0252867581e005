#!/usr/bin/env bash
# learn.sh SCRIPT SIZES PASSES THOUSANDS: makes samples of a script and learns it.
set -e
cd "$(dirname "$0")"
strokes=${STROKES:-/tmp/strokes}
samples=$strokes/samples-$1
rm -rf "$samples" && mkdir -p "$samples"
for seed in 1 2 3 4; do
  node run.mjs ./makeSamples.ts "$1" $(( $4 * 250 )) "$seed" "$samples/$seed.bin" &
done
node run.mjs ./makeSamples.ts "$1" 10000 999 "$samples/test.bin"
wait
# More threads wait for each other on a machine that has other things to do.
export OMP_NUM_THREADS=${OMP_NUM_THREADS:-2} OMP_WAIT_POLICY=PASSIVE
"${PYTHON:-python3}" train.py "$strokes/$1.bin" "$2" "$3" "$samples/test.bin.json" "$samples"/[0-9].bin "$samples/test.bin"
rm -r "$samples"
cp "$strokes/$1.bin" ../../server/recognition/data/
