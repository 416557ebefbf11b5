using System.Numerics;
using BrindleCove.Content.Kit;
using Pell_Common.Pell_Level_17.Puzzle_1;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level17;

/// <summary>Four pots of school paint, two and two: blue belongs to pink, and red to yellow.</summary>
internal static class PaintPots
{
    public static readonly PaletteType[] Colours = [PaletteType.Blue, PaletteType.Pink, PaletteType.Red, PaletteType.Yellow];

    /// <summary>How large they are beside the bird, and where they stand, in its centimetres. Their labels lie in the plane of its feathers.</summary>
    public const float Size = 1.7f;
    public static readonly Vector3[] Places = [.. new[] { -113f, -87, 87, 113 }.Select(x => new Vector3(x, 76, -6 * Size))];

    private static readonly Vector3 Label = new(0, -4.2f, 6);

    /// <summary>Where the labels are in the close-up.</summary>
    public static IReadOnlyList<SKPoint> Labels { get; } =
        [.. Places.Select(place => new SKPoint(CloseUp.Width / 2f + place.X * PaintedBird.Centimetre, CloseUp.Height / 2f + (place.Y + Label.Y * Size) * PaintedBird.Centimetre))];

    /// <summary>What they stand on, below the wings.</summary>
    public static Sculpture Trays { get; } = new(c =>
    {
        foreach (var side in AnimalParts.Sides)
        {
            c.Block(CourtClay.Chalk.Lit(0.04f), new(side * 100, 79, -10), new(56, 6, 26), 1.6f);
            c.Block(side < 0 ? CourtClay.Blue : CourtClay.Red, new(side * 100, 85, -12), new(44, 6, 20), 1.6f);
        }
    });

    /// <summary>As they are seen from afar.</summary>
    public static Sculpture All { get; } = new(c =>
    {
        c.Put(Trays);
        foreach (var (i, paint) in Colours.Index())
            using (c.At(Places[i].X, Places[i].Y, Places[i].Z, scale: Size))
                c.Put(Pot(paint));
    });

    /// <summary>Enamel in its colour, with a white label in front.</summary>
    public static Sculpture Pot(PaletteType paint) => new(c =>
    {
        var glaze = Makings.Glaze(PaintedBird.ColourOf(paint));
        c.Turned(glaze, "M0 0L5 0L5.4 -8.4L0 -8.4Z", 0.6f);
        c.Turned(Makings.White, "M0 -8L5.8 -8L5.8 -9.6L0 -9.6Z", 0.5f);
        c.Turned(glaze.Lit(0.1f), "M0 -9L4.8 -9L4.8 -10L0 -10Z", 0.3f);
        c.Bend(glaze, 0.8f, 1, 0, new(3.6f, -9.8f, 4), new(4.2f, -8.4f, 4.3f), new(4.2f, -6.8f, 4.2f));
        c.Ball(Makings.White, Label - new Vector3(0, 0, 0.6f), new Vector3(3.9f, 3.1f, 0.7f));
    });
}
