using System.Numerics;
using BrindleCove.Content.Kit;
using Pell_Common.Pell_Level_17.Puzzle_1;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level17;

/// <summary>A feather as it once was.</summary>
/// <param name="Place">Its middle, in pixels of the close-up.</param>
/// <param name="Kept">It has never lost its colour.</param>
internal sealed record Plume(int Patch, int Row, SKPoint Place, PaletteType Colour, bool Kept)
{
    public const int Height = 92, Across = 70, Down = 60;

    /// <summary>Rows lie over each other, but in a row nobody touches his neighbour.</summary>
    public bool Touches(Plume other) => Patch == other.Patch && Math.Abs(Row - other.Row) == 1 && Math.Abs(Place.X - other.Place.X) < Across;
}

/// <summary>The great bird on the wall, in centimetres from the middle of its close-up.</summary>
internal static class PaintedBird
{
    public const float Centimetre = 4.6f;

    /// <summary>The patch on its breast, which is a flap.</summary>
    public const int Breast = 3;

    /// <summary>The middle of its first row, and how each row was painted. The crest has kept its colours but for one feather, and shows how they meet. The last row of a wing is set off outwards.</summary>
    private static readonly (float X, float Y, float LastAside, string[] Rows)[] patches =
    [
        (800, 80, 0, ["BB", "PPp"]), (236, 290, -35, ["Rrrrr", "yyyy", "rrrr"]), (1024, 290, 35, ["bbbbb", "pppp", "bbbb"]),
        (630, 330, 0, ["yyyyy", "rrrrrr", "yyyyy"]), (630, 590, 0, ["ppp", "bbbb", "ppppp"]),
    ];

    private static readonly Material Gold = Material.Gilt.Lit(0.2f), Hollow = CourtClay.Chalk.Lit(-0.3f), Ink = new(new(64, 58, 74), Grain.None);

    public static IReadOnlyList<Plume> Feathers { get; } = [.. patches.SelectMany((patch, i) => patch.Rows.SelectMany((row, y) => row.Select((letter, x) => new Plume(i, y,
        new(patch.X + (y == 2 ? patch.LastAside : 0) + (x - (row.Length - 1) / 2f) * Plume.Across, patch.Y + y * Plume.Down), (PaletteType)" bpyr".IndexOf(char.ToLowerInvariant(letter)), char.IsUpper(letter)))))];

    public static SKColor ColourOf(PaletteType paint) => paint switch
    {
        PaletteType.Blue => new(62, 138, 204),
        PaletteType.Pink => new(244, 152, 178),
        PaletteType.Yellow => new(244, 196, 72),
        PaletteType.Red => new(198, 54, 46),
        _ => new(232, 220, 196),
    };

    /// <summary>About its middle. Each colour has a pattern of its own; what was never bleached has it in gold.</summary>
    /// <param name="sun">Which colour a colour has in its light, if no lamp of the court shines on it.</param>
    public static void Feather(Clay c, PaletteType paint, bool hasKept = false, Func<SKColor, SKColor>? sun = null)
    {
        var colour = ColourOf(paint);
        var body = new Material(sun?.Invoke(colour) ?? colour, Grain.Plaster, 1, 0.4f);
        var light = hasKept ? Gold : body.Lit(0.34f);
        c.Cut(body, "M0 -10C4.6 -10 6.2 -7.4 6.4 -3L6.7 2.4C6.7 6.6 3.4 9 0 10C-3.4 9 -6.7 6.6 -6.7 2.4L-6.4 -3C-6.2 -7.4 -4.6 -10 0 -10Z", 2.2f, 1);
        c.Rod(paint == PaletteType.None ? body.Lit(-0.12f) : hasKept ? Gold : body.Lit(-0.3f), 0.4f, 0.3f, 0, new(0, -9, 0.9f), new(0, 8.4f, 0.9f));
        switch (paint)
        {
            case PaletteType.Blue:
                foreach (var side in AnimalParts.Sides)
                    for (var i = 0; i < 3; i++)
                        c.Rod(light, 0.5f, 0.4f, 0, new(0, 0.6f + i * 3, 1), new(side * 4, -2.2f + i * 3, 0.9f));
                break;
            case PaletteType.Pink:
                foreach (var (x, y) in new[] { (-3.1f, -0.4f), (3.1f, -0.4f), (-2.7f, 4), (2.7f, 4) })
                    c.Ball(light, new(x, y, 0.9f), new Vector3(1.3f, 1.3f, 0.5f));
                break;
            case PaletteType.Yellow:
                for (var i = 0; i < 3; i++)
                    c.Rod(hasKept ? Gold : body.Lit(-0.3f), 0.55f, 0.55f, 0, new(-4.4f + i * 0.6f, -0.6f + i * 3, 0.9f), new(4.4f - i * 0.6f, -0.6f + i * 3, 0.9f));
                break;
            case PaletteType.Red:
                foreach (var y in new[] { -1.6f, 2, 5.6f })
                    c.Rod(light, 0.55f, 0.55f, 0, [.. Enumerable.Range(-2, 5).Select(i => new Vector3(i * 2.2f, y + (i % 2 == 0 ? 1.1f : -1.1f), 1))]);
                break;
        }
    }

    /// <summary>All feathers of some patches, as they are at first or in the end.</summary>
    public static void Plumage(Clay c, bool isBright, Func<int, bool> patches)
    {
        foreach (var feather in Feathers.Where(feather => patches(feather.Patch)))
        {
            var place = Seen(feather.Place.X, feather.Place.Y, (2 - feather.Row) * 0.9f);
            using (c.At(place.X, place.Y, place.Z))
                Feather(c, isBright || feather.Kept ? feather.Colour : PaletteType.None, feather.Kept);
        }
    }

    /// <summary>What the feathers of its breast hang on.</summary>
    public static void Flap(Clay c, bool isBright) => Outlined(c, Plaster(isBright), 0, 12, 5, "M440 292C500 262 760 262 820 292C852 330 854 410 832 452C790 498 470 498 428 452C406 410 408 330 440 292Z");

    /// <summary>All of it that has no feathers.</summary>
    public static void Body(Clay c, bool isBright)
    {
        var (plaster, ornament) = (Plaster(isBright), isBright ? ColourOf(PaletteType.Blue) : new SKColor(176, 160, 150));
        Material shade = plaster.Lit(-0.16f), band = new(ornament, Grain.Plaster, 1, 0.5f), beak = new(isBright ? new(248, 190, 74) : new(196, 190, 168), Grain.Plaster, 1, 0.4f);
        Outlined(c, shade, -2.2f, 12, 5, "M690 176L706 62C712 34 734 22 764 22L842 22C876 26 886 52 888 86L912 146L898 172L730 200Z");                                             // its comb
        Outlined(c, shade, -2.2f, 12, 5, "M552 258C470 226 380 208 262 208C150 208 70 222 38 246C20 266 24 300 42 322L50 436L336 436L400 384L420 470L540 514C536 560 520 590 484 640L456 724L804 724"
            + "L776 640C740 590 724 560 720 514L840 470L860 384L924 436L1210 436L1218 322C1236 300 1240 266 1222 246C1190 222 1110 208 998 208C880 208 790 226 708 258Z");
        Outlined(c, Hollow, -2.2f, 60, 5, "M458 300C510 276 750 276 802 300C832 336 834 406 814 440C776 484 484 484 446 440C426 406 428 336 458 300Z", cut: true);
        foreach (var side in AnimalParts.Sides)
        {
            // The bone of the wing, with beads on it, and a foot.
            c.Bend(plaster, 5.4f, 3.8f, 0, Seen(630 + side * 40, 266, 0), Seen(630 + side * 180, 228, 0.4f), Seen(630 + side * 380, 218, 0.4f), Seen(630 + side * 540, 226, 0.4f), Seen(630 + side * 592, 252, 0.2f), Seen(630 + side * 594, 292, 0));
            for (var i = 0; i < 9; i++)
                c.Ball(band, Seen(630 + side * (182 + i * 44), 227 - MathF.Sin((i + 1) / 10f * MathF.PI) * 10, 4.2f), new Vector3(2.3f, 2.3f, 1.2f));
            for (var toe = -1; toe <= 1; toe++)
                c.Bend(beak, 1.7f, 1, 0, Seen(630 + side * 150, 512, 1), Seen(630 + side * 150 + toe * 18, 528, 2.4f), Seen(630 + side * 150 + toe * 24, 552, 0.6f));
            c.Rod(beak, 2.4f, 2, 0, Seen(630 + side * 140, 478, 0), Seen(630 + side * 150, 514, 1));
        }
        c.Ball(plaster, Seen(636, 236, -1), new Vector3(19, 12, 6));
        c.Ball(plaster, Seen(624, 156, 0), new Vector3(22, 20, 7), join: 6);
        for (var i = 0; i < 11; i++)
            c.Ball(i % 2 == 0 ? band : beak, Seen(552 + i * 17, 242 + MathF.Sin(i / 10f * MathF.PI) * 18, 5.4f), new Vector3(2, 2, 1.4f));
        Outlined(c, beak, 1, 12, 4, "M548 106C478 96 414 136 410 214C440 184 486 176 552 182Z");
        c.Bend(Ink, 0.7f, 0.5f, 0, Seen(546, 148, 4), Seen(490, 150, 4), Seen(430, 178, 3.6f));
        c.Ball(Ink, Seen(516, 128, 4), new Vector3(1.2f, 0.8f, 0.6f));
        Eye(c, isBright, plaster, band);
    }

    /// <summary>Faded paint behind it: a sun with its rays, and steps below. The wall is z = 0.</summary>
    public static void Sun(Clay c)
    {
        for (var ray = 0; ray < 20; ray++)
            using (c.At(0, -56, 0, roll: ray * 18))
                c.Cut(ray % 2 == 0 ? CourtClay.Red.Lit(-0.1f) : CourtClay.Yellow.Lit(-0.1f), "M-4.6 -38L4.6 -38L0 -56Z", 0.6f, 0.1f);
        c.Ball(CourtClay.Yellow.Lit(-0.1f), new(0, -56, 0), new Vector3(36, 36, 0.6f));
        c.Ball(CourtClay.Red.Lit(-0.12f), new(0, -56, 0.2f), new Vector3(31, 31, 0.6f));
        for (var i = -7; i <= 7; i++)
            using (c.At(i * 21, 98, 0))
                c.Cut(i % 2 == 0 ? CourtClay.Blue.Lit(-0.1f) : CourtClay.Red.Lit(-0.1f), "M-10 0L-10 -4L-6 -4L-6 -8L-2 -8L-2 -12L2 -12L2 -8L6 -8L6 -4L10 -4L10 0Z", 0.6f, 0.1f);
    }

    /// <summary>It sleeps as long as it is bleached.</summary>
    private static void Eye(Clay c, bool isBright, Material plaster, Material band)
    {
        using var eye = c.At(-3, -60.4f, isBright ? 8 : 5.4f);          // open, it covers the lid
        c.Ball(band, default, new Vector3(11, 11, 3));
        c.Ball(new(new(236, 230, 214), Grain.Plaster), new(0, 0, 1.4f), new Vector3(8.4f, 8.4f, 3));
        if (isBright)
        {
            c.Ball(Ink, new(-1, 0, 3.6f), new Vector3(4.8f, 4.8f, 1.8f));
            c.Ball(AnimalParts.White, new(-2.6f, -2, 5.2f), 1.2f);
        }
        else
        {
            c.Ball(plaster.Lit(0.06f), new(0, -0.8f, 2.2f), new Vector3(7.8f, 7.6f, 3));
            c.Bend(Ink, 0.9f, 0.9f, 0, new(-6.4f, 1.4f, 4), new(0, 4.8f, 5.2f), new(6.4f, 1.4f, 4));
        }
    }

    private static Vector3 Seen(float x, float y, float z) => new((x - 630) / Centimetre, (y - 430) / Centimetre, z);

    /// <summary>A board by pixels of the close-up.</summary>
    private static void Outlined(Clay c, Material m, float z, float thick, float round, string outline, bool cut = false)
    {
        using var place = c.At(-630 / Centimetre, -430 / Centimetre, z, scale: 1 / Centimetre);
        c.Cut(m, outline, thick, round, cut: cut);
    }

    /// <summary>As it is seen from afar.</summary>
    public static Sculpture Whole(bool isBright) => new(c =>
    {
        Body(c, isBright);
        Flap(c, isBright);
        using (c.At(0, 0, 1.6f))
            Plumage(c, isBright, _ => true);
    });

    /// <summary>In all its colours, with its breast on one hinge.</summary>
    public static Sculpture Opened { get; } = new(c =>
    {
        Body(c, isBright: true);
        using (c.At(0, 0, 9))           // before the feathers that hung there
            Outlined(c, CourtClay.Hole.Lit(-0.4f), 0, 12, 3, "M458 300C510 276 750 276 802 300C832 336 834 406 814 440C776 484 484 484 446 440C426 406 428 336 458 300Z");
        using (c.At(0, 0, 1.6f))
            Plumage(c, isBright: true, patch => patch != Breast);
        using (c.At(-50, 0, 4, -102))
        using (c.At(50, 0, 0))
        {
            Flap(c, isBright: true);
            Plumage(c, isBright: true, patch => patch == Breast);
        }
    });

    private static Material Plaster(bool isBright) => new(isBright ? new(232, 124, 84) : new(168, 178, 184), Grain.Plaster, 1, 0.5f);
}
