using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>The wireless from behind, open: four wires between its valves.</summary>
internal sealed class RadioPanel : ItemPanel
{
    private const float Middle = 630, Foot = 720, Scale = 3.9f;

    private static readonly Material Wood = Material.Walnut.Lit(0.1f);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Put(Radios.ValveFromBehind(Wood), Middle, Foot, 156 * Scale, Footing.Lying);
        });
        foreach (var (name, wire, x, y, turn) in new[]
        {
            ("blue", Items.BlueWire, 390f, 404f, -10f), ("red", Items.RedWire, 616, 384, 12), ("cyan", Items.CyanWire, 752, 590, -6), ("green", Items.GreenWire, 500, 594, 10),
        })
            s.Apart($"radio-panel-{name}", p => p.Put(wire with { Turn = turn }, x, y, 172, Footing.Hanging));
        s.Apart("radio-panel-back", p =>
        {
            using var place = p.At(Middle, Foot, 0, Scale);
            var back = Radios.Back.Shrink(-5);
            p.Shadow(back, 3, radius: 15);
            p.Shape(back, Wood.Lit(0.12f), 15);
            p.Raise(back, 1.6f, 15);
            for (var row = 0; row < 7; row++)
                for (var column = 0; column < 15; column++)
                    p.Fill(SKRect.Create(-76 + column * 10.4f, -118 + row * 10, 6, 5), Tone.Shade.Fade(0.85f), 2.4f);
            foreach (var (x, y) in new[] { (-92f, -132f), (92, -132), (-92, -28), (92, -28) })
                p.Screw(x, y, 4, Material.Brass, x + y);
        });
    }
}
