"""Cuts the icons of KitIcon from the two large sets they stand in: python3 scripts/cutIcons.py (needs fonttools)."""
import json
from fontTools.fontBuilder import FontBuilder
from fontTools.pens.transformPen import TransformPen
from fontTools.pens.ttGlyphPen import TTGlyphPen
from fontTools.ttLib import TTFont

SETS = 'node_modules/@expo/vector-icons/build/vendor/react-native-vector-icons'
ICONS = {
    'MaterialCommunityIcons': [
        'check',
        'chevron-left-circle',
        'minus-circle',
        'plus-circle',
        'text-box-check-outline',
        'ticket-confirmation-outline',
    ],
    'MaterialIcons': ['bar-chart', 'keyboard-arrow-down', 'radio-button-checked', 'radio-button-unchecked', 'search'],
}
SIZE = 512  # both sets draw in a square of this size, but only the second stands it on the line, as we do

codes, glyphs = {}, {'.notdef': TTGlyphPen(None).glyph()}
for name, icons in ICONS.items():
    font = TTFont(f'{SETS}/Fonts/{name}.ttf')
    with open(f'{SETS}/glyphmaps/{name}.json') as file:
        places = json.load(file)
    lift = -font['hhea'].descent
    for icon in icons:
        pen = TTGlyphPen(None)
        drawn = font.getGlyphSet()[font.getBestCmap()[places[icon]]]
        drawn.draw(TransformPen(pen, (1, 0, 0, 1, 0, lift)))
        glyphs[icon] = pen.glyph()
        codes[icon] = 0xE000 + len(codes)

builder = FontBuilder(SIZE, isTTF=True)
builder.setupGlyphOrder(list(glyphs))
builder.setupCharacterMap({code: icon for icon, code in codes.items()})
builder.setupGlyf(glyphs)
builder.setupHorizontalMetrics({icon: (SIZE, glyph.xMin if glyph.numberOfContours else 0) for icon, glyph in glyphs.items()})
builder.setupHorizontalHeader(ascent=SIZE, descent=0)
builder.setupNameTable({'familyName': 'Kit Icons', 'styleName': 'Regular'})
builder.setupOS2(sTypoAscender=SIZE, sTypoDescender=0, usWinAscent=SIZE, usWinDescent=0)
builder.setupPost(keepGlyphNames=False)
builder.save('src/assets/fonts/KitIcons.ttf')
with open('src/assets/fonts/KitIcons.json', 'w') as file:
    file.write(json.dumps(codes, indent=2) + '\n')
