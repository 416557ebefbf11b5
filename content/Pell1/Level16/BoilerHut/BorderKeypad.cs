using BrindleCove.Content.Kit;
using Pell_Common.Pell_Level_16;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level16;

/// <summary>Up, right, down: a border of triangles runs on like writing, eight in the line above, four on the wheels, eight below. Nothing else is to be known.</summary>
public sealed class BorderKeypad() : Keypad("2012", LevelManager_16.BorderKeypadSolved, hint: 20, clues: 0)
{
    protected override Painting Plate { get; } = PlateOf("border-plate", StationLight.BoilerHut, Material.Brass, 4, (p, wheel, x, y) =>
    {
        for (var i = 2 * wheel; i < 2 * wheel + 2; i++)
            foreach (var line in new[] { y - 117, y + 509 })        // on the rim
                p.Sculpt(x + (i % 2 == 0 ? -41 : 41), line, (c, _) =>
                {
                    using (c.At(0, 0, 0, roll: i % 3 * 90, scale: 0.62f))
                        c.Cut(Makings.Glaze(new(62, 42, 60)), "M0 -2.7L2.7 2.1L-2.7 2.1Z", 1.4f, 0.3f);
                });
    }, floor: new(238, 214, 168), relief: "polar-star");

    protected override IReadOnlyList<Painting> Faces { get; } =
        [.. Enumerable.Range(0, 4).Select(face => KeypadPaintings.Face($"border-{face}", face, 4, (p, turn, y) => Triangle(p, turn, KeypadPaintings.Width / 2f, y)))];

    /// <param name="turn">Points up, right, down or left.</param>
    private static void Triangle(Painter p, int turn, float x, float y)
    {
        using var place = p.At(x, y, turn * 90);
        using var triangle = Paths.Parse("M0 -27L27 21L-27 21Z");
        p.Fill(triangle, new SKColor(48, 30, 38));
    }
}
