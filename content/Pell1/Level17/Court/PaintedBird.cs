using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level17;

/// <summary>
/// The great bird on the wall, about the middle of its breast. Its one wing was mended with school paints, and shows how: where
/// feathers touch, the colour changes.
/// </summary>
internal static class PaintedBird
{
    /// <summary>Blue, pink and yellow, row by row. Capitals have kept their colour.</summary>
    public const string Feathers = "PbpYbybpYPYb";

    public const int Columns = 4;

    public static readonly SKColor Blue = new(72, 148, 206), Pink = new(232, 122, 152), Yellow = new(240, 188, 70), Bleached = new(206, 200, 184);

    private static readonly Material Coral = new(new(222, 96, 84), Grain.Plaster, 1, 0.5f), Pale = new(new(216, 190, 176), Grain.Plaster, 1, 0.5f), Ink = new(new(64, 58, 74), Grain.None);

    /// <summary>Where a feather of the breast hangs, in centimetres.</summary>
    public static Vector2 PlaceOf(int feather) => new(feather % Columns * 29 - 43.5f, feather / Columns * 35 - 24);

    public static SKColor ColourOf(char letter) => char.ToLowerInvariant(letter) switch { 'b' => Blue, 'p' => Pink, _ => Yellow };

    /// <summary>About its middle. What has kept its colour has kept its golden quill.</summary>
    public static void Feather(Clay c, SKColor colour, bool isOld)
    {
        Material paint = new(colour, Grain.Plaster, 1, 0.4f);
        c.Cut(paint, "M-14 -20C-14 -25 14 -25 14 -20L15 6C15 18 7 25 0 28C-7 25 -15 18 -15 6Z", 4, 1.4f);
        c.Cut(paint.Lit(0.14f), "M-8 -4C-8 -10 8 -10 8 -4L8 6C8 12 4 16 0 18C-4 16 -8 12 -8 6Z", 5.4f, 0.8f);
        c.Rod(isOld ? Material.Gilt.Lit(0.2f) : paint.Lit(-0.24f), 0.9f, 0.6f, 0, new(0, -20, 2.6f), new(0, 24, 2.6f));
        if (isOld)
            foreach (var side in AnimalParts.Sides)
                for (var i = 0; i < 3; i++)
                    c.Rod(Material.Gilt.Lit(0.2f), 0.6f, 0.5f, 0, new(0, 2 + i * 7, 2.7f), new(side * 6, -3 + i * 7, 2.7f));
    }

    /// <summary>The twelve, the lowest row first. The front of the breast is z = 0.</summary>
    public static void Breast(Clay c, bool isBright)
    {
        for (var i = Feathers.Length - 1; i >= 0; i--)
            using (c.At(PlaceOf(i).X, PlaceOf(i).Y, 1.6f * (2 - i / Columns)))
                Feather(c, isBright || char.IsUpper(Feathers[i]) ? ColourOf(Feathers[i]) : Bleached, char.IsUpper(Feathers[i]));
    }

    /// <summary>What they hang on: a flap of plaster.</summary>
    public static void Flap(Clay c) => c.Cut(Pale, "M-63 -40C-50 -58 50 -58 63 -40C70 0 62 54 34 78C14 84 -14 84 -34 78C-62 54 -70 0 -63 -40Z", 5, 1.4f);

    /// <summary>Head and wings.</summary>
    public static void Body(Clay c, bool isBright)
    {
        var body = isBright ? Coral : Pale;
        foreach (var side in AnimalParts.Sides)
            for (var row = 0; row < 2; row++)
                for (var i = 6; i >= 0; i--)
                {
                    // The right wing was mended by somebody with three pots of paint.
                    var colour = side > 0 || isBright ? new[] { Blue, Pink, Yellow }[(i + row) % 3] : Bleached.Mix(new[] { Blue, Pink, Yellow }[(i + row) % 3], 0.14f);
                    var (sin, cos) = MathF.SinCos((114 - i * 15) * MathF.PI / 180);
                    Vector3 root = new(side * (54 + row * 2), -30 + i * 9, row * 2.4f - 3), way = new(side * sin, cos, 0);
                    c.Feather(new(colour, Grain.Plaster, 1, 0.4f), root, root + way * (row == 0 ? 66 - i * 2 : 38), Vector3.UnitZ, 8.4f);
                }
        c.Ball(body, new(0, -52, -4), new Vector3(30, 18, 7));
        c.Ball(body, new(-2, -72, -2), new Vector3(23, 20, 8), join: 6);
        for (var i = 0; i < 4; i++)
            c.Feather(new(isBright ? new[] { Blue, Yellow, Pink, Blue }[i] : Bleached, Grain.Plaster, 1, 0.4f), new(8 + i * 4, -84 + i * 3, -3), new(14 + i * 15, -108 + i * 9, -3), Vector3.UnitZ, 5);
        c.Cut(isBright ? new(new(244, 190, 84), Grain.Plaster, 1, 0.4f) : Pale.Lit(-0.12f), "M-20 -84C-34 -86 -48 -76 -47 -58C-40 -66 -30 -66 -20 -66Z", 7, 1.6f);
        c.Rod(Ink, 0.7f, 0.5f, 0, new(-20, -74, 3.4f), new(-38, -71, 3.4f));
        c.Ball(new(new(228, 222, 208), Grain.Plaster), new(-7, -76, 4), new Vector3(8, 8, 3.6f));
        if (isBright)
        {
            c.Ball(Ink, new(-8, -76, 6.4f), new Vector3(4.8f, 4.8f, 2));
            c.Ball(AnimalParts.White, new(-9.6f, -78, 8), 1.2f);
        }
        else
        {
            c.Ball(Pale.Lit(-0.06f), new(-7, -76.6f, 5), new Vector3(7.4f, 7.4f, 3.4f));
            c.Bend(Ink, 0.9f, 0.9f, 0, new(-13.4f, -74, 7), new(-7, -70.6f, 8.6f), new(-0.6f, -74, 7));
        }
    }

    /// <summary>As it is seen from afar.</summary>
    public static Sculpture Whole(bool isBright) => new(c =>
    {
        Body(c, isBright);
        Flap(c);
        using (c.At(0, 0, 3))
            Breast(c, isBright);
    });
}
