"""Writes the characters of each script that the server reads, from the tables of Debian's unicode-data."""
import bz2
import os

WORK = os.environ.get('STROKES', '/tmp/strokes')


def table(name, field):
    with bz2.open(f'/usr/share/unicode/Unihan_{name}.txt.bz2', 'rt', encoding='utf8') as file:
        rows = [line.rstrip('\n').split('\t') for line in file if line.startswith('U+')]
    return {chr(int(code[2:], 16)): value for code, key, value in rows if key == field}


def write(name, chars):
    with open(f'{WORK}/{name}.txt', 'w', encoding='utf8') as file:
        file.write(''.join(dict.fromkeys(chars)))


def span(first, last):
    return [chr(code) for code in range(ord(first), ord(last) + 1)]


# Korean: the 2,350 syllables of the national standard and the letters.
syllables = [bytes([row, cell]).decode('euc_kr') for row in range(0xB0, 0xC9) for cell in range(0xA1, 0xFF)]
write('korean', syllables + list('ㄱㄴㄷㄹㅁㅂㅅㅇㅈㅊㅋㅌㅍㅎㄲㄸㅃㅆㅉㅏㅑㅓㅕㅗㅛㅜㅠㅡㅣㅐㅒㅔㅖㅘㅙㅚㅝㅞㅟㅢ'))

# Japanese: kana and the characters of general use.
write('japanese', span('ぁ', 'ん') + span('ァ', 'ヶ') + list('ー々炒') + sorted(table('OtherMappings', 'kJoyoKanji')))

# Chinese: what Hong Kong's schools teach, what is frequent, what only Cantonese writes, and the simplified forms.
CANTONESE = '嘅咗喺嚟啲冇佢哋嗰噉咁唔嘢攞搵瞓嗌嘥乜啱靚嬲埋嚿嗱咩㗎喎囉啩嘞揸攰孖餸晒畀俾諗睇煲佬仔囡冚掟摷撳揼喐噏唞嚡曱甴煠焗趷踎嘈咪嘟嗮偈吖揾闩'
# Words for the kitchen that no list of frequent characters has.
KITCHEN = '辣檸砧鑊醋蒜蓉薑蔥'
# The words of the books that no list has, and simplified forms that the tables know under another character.
BOOKS = '啤晏閂闩揾镬姜柠钥匙魷鱿啫喱餃饺粥蕉橙芒橘梳鞋襪袜褲裤裙恤遮'
frequent = [char for char, rank in table('DictionaryLikeData', 'kFrequency').items() if int(rank) <= 4]
traditional = list(table('DictionaryLikeData', 'kGradeLevel')) + frequent + list(CANTONESE + KITCHEN + BOOKS)
simplified = table('Variants', 'kSimplifiedVariant')
forms = [chr(int(code[2:], 16)) for char in traditional if char in simplified for code in simplified[char].split()]
common = table('OtherMappings', 'kGB0')
write('chinese', traditional + [char for char in forms if char in common])

# What Chinese tables lack is drawn from a font.
write('chinese-extra', CANTONESE)

write('latin', span('0', '9') + span('A', 'Z') + span('a', 'z') + span('À', 'ÿ') + list('œăđơư') + span('ạ', 'ỹ'))
write('russian', span('А', 'я') + list('Ёё'))
# Fonts from which nothing is learned.
write('russian-strangers', span('а', 'я'))
write('thai', span('ก', 'ฮ') + span('ฯ', 'ู') + span('เ', 'ํ'))
