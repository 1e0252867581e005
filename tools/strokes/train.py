"""Learns to read one script from samples.

train.py OUT.bin SIZES PASSES HEADS.json SAMPLES.bin ...   SIZES: of the layers in between, such as 256,128

The last file of samples is for the test.
"""
import json
import os
import sys

import numpy as np
import torch
from torch import nn

SHAPE = 400


def read(path, heads):
    rows = np.fromfile(path, dtype=np.uint8).reshape(-1, SHAPE + 2 * len(heads))
    return rows[:, :SHAPE], rows[:, SHAPE:].copy().view(np.uint16).astype(np.int64)


def packed(linear):
    """Weights in whole numbers from -127 to 127, with one scale for each row."""
    weights = linear.weight.detach().numpy()
    scale = np.abs(weights).max(axis=1) / 127 + 1e-12
    whole = np.round(weights / scale[:, None]).astype(np.int8)
    return scale.astype('<f4').tobytes() + linear.bias.detach().numpy().astype('<f4').tobytes() + whole.tobytes()


def begin_like(path, layers):
    """Takes over what another script has learned about strokes; only the last layer knows its characters."""
    with open(path, 'rb') as file:
        sizes = json.loads(file.readline())['layers']
        for (inputs, outputs), linear in list(zip(sizes, layers))[:-1]:
            scale, bias = np.frombuffer(file.read(8 * outputs), dtype='<f4').reshape(2, outputs)
            whole = np.frombuffer(file.read(inputs * outputs), dtype=np.int8).reshape(outputs, inputs)
            linear.weight.data = torch.from_numpy((whole * scale[:, None]).astype(np.float32))
            linear.bias.data = torch.from_numpy(bias.copy())


def main():
    out, sizes, passes, about, *files = sys.argv[1:]
    with open(about, encoding='utf8') as file:
        about = json.load(file)
    passes, heads = int(passes), about['heads']
    sizes = [SHAPE, *map(int, sizes.split(',')), sum(heads)]
    torch.manual_seed(1)
    parts = [read(path, heads) for path in files]
    test_shapes, test_labels = parts.pop()
    shapes = np.concatenate([part[0] for part in parts])
    labels = np.concatenate([part[1] for part in parts])
    print(len(shapes), 'samples', flush=True)

    layers = [nn.Linear(*size) for size in zip(sizes, sizes[1:])]
    net = nn.Sequential(layers[0], *(part for layer in layers[1:] for part in (nn.ReLU(), layer)))
    if 'START' in os.environ:
        begin_like(os.environ['START'], layers)

    batch = 1024
    steps = passes * (len(shapes) // batch)
    optimizer = torch.optim.AdamW(net.parameters(), lr=2e-3, weight_decay=1e-4)
    schedule = torch.optim.lr_scheduler.OneCycleLR(optimizer, 3e-3, total_steps=steps, pct_start=0.15)

    def losses(answers, labels, smoothing=0.0):
        split = torch.split(answers, heads, dim=1)
        return sum(nn.functional.cross_entropy(part, labels[:, i], label_smoothing=smoothing) for i, part in enumerate(split))

    def rate():
        net.eval()
        with torch.no_grad():
            answers = net(torch.from_numpy(test_shapes).float() / 127.5)
            right = torch.ones(len(test_labels), dtype=torch.bool)
            for i, part in enumerate(torch.split(answers, heads, dim=1)):
                right &= part.argmax(1) == torch.from_numpy(test_labels[:, i])
        net.train()
        return right.float().mean().item()

    step = 0
    for turn in range(passes):
        order = np.random.permutation(len(shapes))
        total = 0.0
        for start in range(0, len(shapes) - batch + 1, batch):
            rows = order[start : start + batch]
            loss = losses(net(torch.from_numpy(shapes[rows]).float() / 127.5), torch.from_numpy(labels[rows]), 0.02)
            optimizer.zero_grad()
            loss.backward()
            optimizer.step()
            schedule.step()
            total += loss.item()
            step += 1
        print(turn + 1, round(total / (len(shapes) // batch), 3), 'right', round(rate(), 4), flush=True)

    head = json.dumps({**about, 'layers': list(zip(sizes, sizes[1:]))}, ensure_ascii=False)
    with open(out, 'wb') as file:
        file.write(head.encode() + b'\n')
        for part in net:
            if isinstance(part, nn.Linear):
                file.write(packed(part))


main()
