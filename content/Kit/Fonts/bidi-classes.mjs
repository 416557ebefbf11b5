// Writes src/Engine/Text/BidiClasses.cs from the Unicode tables. Run it in content/ after a new Unicode version was put into package.json:
//   npm ci && node Kit/Fonts/bidi-classes.mjs
import { writeFileSync } from 'node:fs';
import packages from '../../package.json' with { type: 'json' };

const unicode = Object.keys(packages.dependencies).find(name => name.startsWith('@unicode/'));

// Left_To_Right is what remains. Marks for embeddings and isolates count as invisible.
const classes = {
    R: ['Right_To_Left'],
    AL: ['Arabic_Letter'],
    EN: ['European_Number'],
    ES: ['European_Separator'],
    ET: ['European_Terminator'],
    AN: ['Arabic_Number'],
    CS: ['Common_Separator'],
    NSM: ['Nonspacing_Mark'],
    BN: ['Boundary_Neutral', 'Left_To_Right_Embedding', 'Left_To_Right_Override', 'Left_To_Right_Isolate', 'Right_To_Left_Embedding',
        'Right_To_Left_Override', 'Right_To_Left_Isolate', 'First_Strong_Isolate', 'Pop_Directional_Format', 'Pop_Directional_Isolate'],
    ON: ['Other_Neutral', 'White_Space', 'Segment_Separator', 'Paragraph_Separator'],
};

const hex = number => number.toString(16).toUpperCase();
const lines = [];
for (const [name, properties] of Object.entries(classes)) {
    let line = name;
    for (const property of properties)
        for (const { begin, end } of (await import(`${unicode}/Bidi_Class/${property}/ranges.mjs`)).default) {
            const range = end - begin === 1 ? hex(begin) : `${hex(begin)}-${hex(end - 1)}`;
            if (line.length + range.length > 110) {
                lines.push(line);
                line = name;
            }
            line += ' ' + range;
        }
    lines.push(line);
}

writeFileSync('../src/Engine/Text/BidiClasses.cs', `namespace BrindleCove.Engine;

// Written by content/Kit/Fonts/bidi-classes.mjs.
internal static partial class Bidi
{
    // Each line is a class and its characters.
    private const string Classes = """
${lines.map(line => '        ' + line).join('\n')}
        """;
}
`);
