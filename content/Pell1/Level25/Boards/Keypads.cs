using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level25;

/// <summary>The cupboard: who is waiting? Above the wheels one dot to four.</summary>
public sealed class ShadowsKeypad() : Keypad("1302", "NumSolvingBg_2Completed", hint: 61)
{
    protected override Painting Plate { get; } = PlateOf("shadows-plate", Mood.Lamplight, Material.Steel, wheels: 4, (p, dots, x, y) =>
    {
        for (var dot = 0; dot <= dots; dot++)
            p.Cut("plain-circle", x + (dot - dots / 2f) * 26, y, 18, Material.Steel.Color.Lit(-0.7f), 2);
    });

    protected override IReadOnlyList<Painting> Faces { get; } = KeypadPaintings.Signs("shadow", "robin-hood-hat", "suckered-tentacle", "hand", "feathered-wing", "steampunk-goggles", "teapot");
}
