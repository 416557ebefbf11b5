using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>A door of red wood with grooves between brass studs.</summary>
internal static class HousePathPaintings
{
    public static Painting Cursor { get; } = Cutout.Of("house-path-cursor", 130, 130, p =>
    {
        using var knob = Paths.Circle(65, 62, 33);
        p.Shadow(knob, 8, 0.8f);
        p.Ball(65, 62, 33, Material.Brass);
        p.Raise(knob, 3);
        p.Ball(65, 62, 17, new Material(Knobs.Claret.Lit(0.12f), Grain.None, Gloss: 0.6f));
        p.Later(q => q.Glow(65, 62, 62, new(255, 204, 112), 0.22f));
    });

    public static Action<Painter> Plate(SKPoint[] corners, (int From, int To)[] house, (int From, int To)[] others) => p =>
    {
        using var door = Paths.Polygon(new(290, 820), new(290, 330), new(630, 44), new(970, 330), new(970, 820));
        p.Shadow(door, 10, 0.7f);
        p.Shape(door, HouseMaterials.WorkshopWood, upright: true);
        p.Raise(door, 7);
        foreach (var (from, to) in house.Concat(others))
            Groove(p, corners[from], corners[to]);
        foreach (var corner in corners)
            p.Knob(corner.X, corner.Y, 20);
        p.Swallow(630, 124, 56, Material.Brass.Color);
        var sign = Paths.Rect(560, 738, 140, 66);
        p.Plate(sign, Material.Brass, 8, 3);
        using var place = p.At(630, 738, scale: 0.1f);
        foreach (var (from, to) in house)
            p.Line(corners[from].X - 630, corners[from].Y - 116, corners[to].X - 630, corners[to].Y - 116,
                Tone.Shade.Fade(0.85f), 38);
    };

    private static void Groove(Painter p, SKPoint from, SKPoint to)
    {
        using (p.At(1, 2))
            p.Line(from.X, from.Y, to.X, to.Y, p.Main.Color.Fade(0.3f), 18);
        p.Line(from.X, from.Y, to.X, to.Y, Tone.Shade.Fade(0.85f), 16);
        p.Line(from.X, from.Y + 1.5f, to.X, to.Y + 1.5f, HouseMaterials.WorkshopWood.Color.Lit(-0.62f), 11);
    }
}
