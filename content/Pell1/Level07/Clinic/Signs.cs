/*
 * Models small picture signs and draws them either as enamel or as a one-ink print. Both ways look
 * a sign up by name in one dictionary, and PrintedSign calls Sign twice through different paints,
 * so a changed model shows on enamel and on paper alike. The names are plain strings that
 * ThingPanel and TipPages also use, so renaming a key means changing them there too. In the models
 * negative y points up.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07;

/// <summary>Nine small things that stand for places and verses: of enamel on locks, printed on cards.</summary>
internal static class Signs
{
    private static readonly Material White = Makings.Glaze(new(224, 218, 204)), Gold = Makings.Glaze(new(222, 164, 64)),
        Dark = Makings.Glaze(new(58, 56, 76));

    /// <summary>
    /// Static fields are filled in the order of the text, so the three glazes stay above this
    /// table. Entries taken from Finds and Porter are read as the table is built.
    /// </summary>
    private static readonly Dictionary<string, Sculpture> Things = new()
    {
        ["moon"] = new(c =>
        {
            c.Cut(Gold, "M5 -11C-5 -13 -13 -6 -12 2C-11 11 -2 15 7 12C-1 9 -4 4 -4 -1C-4 -6 0 -10 5 -11Z", 4, 1.4f);
            c.Bend(Dark, 0.5f, 0.5f, 0, new(-9.4f, -1, 2.2f), new(-8, 0.4f, 2.4f), new(-6.4f, -0.6f, 2.2f));
        }),
        ["sheep"] = new(c =>
        {
            foreach (var (x, z) in new[] { (-6f, 2f), (-2, -2), (4, 2), (7, -2) })
                c.Rod(Dark, 1.2f, 1.2f, 0, new(x, -4, z), new(x, 6, z));
            // Twenty balls of wool, each 2.4 radians round from the last, spread over an oval 16
            // wide and 8 deep in five heights from -12 to -2.4. Only the first has join 0.
            for (var i = 0; i < 20; i++)
                c.Ball(White.Lit(i % 3 * -0.04f), new(MathF.Sin(i * 2.4f) * 8, -8 + i % 5 * 2.4f - 4, MathF.Cos(i * 2.4f) * 4),
                    4, join: i == 0 ? 0 : 0.6f);
            c.Ball(Dark, new(12, -11, 4), new Vector3(4.4f, 5, 4));
            c.Ball(Dark, new(8.4f, -14, 4), new Vector3(3, 1.4f, 2));
            c.Ball(White, new(13.6f, -12.4f, 7.6f), 0.8f);
            c.Ball(White, new(11, -16, 4), 2.6f);
        }),
        ["key"] = new(c =>
        {
            var brass = Material.Brass.Lit(0.06f);
            c.Ring(brass, new(0, -8.4f, 0), 4.6f, 1.7f);
            c.Rod(brass, 1.5f, 1.5f, 0, new(0, -3, 0), new(0, 14, 0));
            c.Block(brass, new(3.4f, 12, 0), new(6, 3, 2.4f), 0.5f);
            c.Block(brass, new(2.8f, 7, 0), new(4.6f, 2.6f, 2.4f), 0.5f);
        }),
        ["owl"] = Finds.Owl,
        ["candle-light"] = new(c =>
        {
            c.Turned(Material.Brass, "M0 8L8.6 8L9.4 5.6L4 5L0 5Z", 0.5f);
            c.Ring(Material.Brass, new(10, 4, 0), 2.4f, 0.9f);
            c.Turned(White, "M0 5.4L3.4 5.4L3.2 -6L0 -6.6Z", 0.5f);
            c.Ball(Makings.Glaze(new(244, 150, 50)), new(0, -11, 0), new Vector3(2.4f, 4.4f, 2.2f));
            c.Rod(Makings.Glaze(new(244, 150, 50)), 1.4f, 0.2f, 0.6f, new(0, -13.6f, 0), new(0.6f, -17.6f, 0));
        }),
        ["sailboat"] = Finds.Sailboat,
        ["bed"] = new Sculpture(c => c.Put(WardThings.SmallBed)).Seen(-62, 16),
        ["round-star"] = new(c => c.Cut(Gold.Lit(0.1f),
            "M0 -12L3.6 -4.6L11.6 -3.6L5.8 2L7.2 10L0 6.2L-7.2 10L-5.8 2" + "L-11.6 -3.6L-3.6 -4.6Z", 4, 1.5f)),
        ["window"] = new(c =>
        {
            c.Block(White, default, new(20, 24, 2), 1);
            foreach (var (x, y) in new[] { (-4.6f, -5.6f), (4.6f, -5.6f), (-4.6f, 5.6f), (4.6f, 5.6f) })
                c.Block(Makings.Glaze(new(84, 134, 190)), new(x, y, 0.8f), new(7.4f, 9.4f, 1.4f), 0.4f);
        }),
        ["drop"] = new(c =>
        {
            c.Ball(Makings.Glaze(new(112, 176, 220)), new(0, 3, 0), 8);
            c.Rod(Makings.Glaze(new(112, 176, 220)), 5.4f, 0.4f, 4, new(0, -2, 0), new(0, -13, 0));
        }),
        ["clock"] = Finds.CuckooClock, ["porter"] = Porter.Leaning,
        ["feather"] = new Sculpture(c =>
        {
            using (c.At(0, 0, 0, roll: 34))
                c.Put(Finds.Plume);
        }),
    };

    /// <summary>A little thing of enamel, as large as its field.</summary>
    public static void Sign(this Painter p, string name, float x, float y, float size, Footing footing = Footing.Lying)
    {
        // An unknown name throws here, as the dictionary has no fallback.
        var thing = Things[name];
        // Scales the longer side to size: a thing twice as wide as high, at size 150, gets height
        // 75 and so width 150. Put measures from the foot, hence the half height added to y to
        // centre it.
        var height = thing.Bounds.Height * size / MathF.Max(thing.Bounds.Width, thing.Bounds.Height);
        p.Put(thing, x, y + height / 2, height, footing);
    }

    /// <summary>The same, printed with one ink.</summary>
    public static void PrintedSign(this Painter p, string name, float x, float y, float size, SKColor ink, SKColor paper)
    {
        // One row of the colour matrix: brightness runs from ink to paper, with the 1.3 reaching
        // paper early. With ink 60 and paper 240, black gives 60, half grey 177, and brightness
        // 0.77 is already 240; what passes 255 is cut off.
        float[] Row(byte dark, byte light) =>
            [.. new[] { 0.3f, 0.59f, 0.11f }.Select(share => share * (light - dark) / 255f * 1.3f), 0, dark / 255f];
        using var thick = SKImageFilter.CreateDilate(2.4f, 2.4f);
        // SrcIn keeps only the shape and fills it with ink. Widened by 2.4, it shows as an outline
        // round the print.
        using var line = new SKPaint { ImageFilter = thick, ColorFilter = SKColorFilter.CreateBlendMode(ink, SKBlendMode.SrcIn) };
        using var print = new SKPaint
        {
            ColorFilter = SKColorFilter.CreateColorMatrix([.. Row(ink.Red, paper.Red), .. Row(ink.Green, paper.Green),
                .. Row(ink.Blue, paper.Blue), 0, 0, 0, 1, 0]),
        };
        // The outline must come first, or it would cover the print. Each pass draws into its own
        // layer, and the paint takes effect when Restore lays that layer down.
        foreach (var layer in new[] { line, print })
        {
            p.Canvas.SaveLayer(layer);
            p.Sign(name, x, y, size, Footing.Free);
            p.Canvas.Restore();
        }
    }
}
