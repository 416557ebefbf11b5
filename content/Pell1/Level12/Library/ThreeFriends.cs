using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12;

/// <summary>The photo as the lens shows it: three friends, a cart of trunks, and behind it small boots. Each of the four wears an
/// animal.</summary>
internal static class ThreeFriends
{
    public const float Width = 500, Height = 320;

    /// <summary>The bird and the octopus on two hats, the bees on the boots, the gorilla on a cap: in the order of the wheels
    /// that ask for them.</summary>
    public static readonly (string Animal, SKPoint Place)[] Badges =
        [("game-icons:egyptian-bird", new(50, 90)), ("game-icons:octopus", new(251, 100)), ("game-icons:bee", new(479, 270)),
            ("game-icons:gorilla", new(150, 78))];

    /// <summary>A page of help: each of them beside his animal.</summary>
    public static Painting WhoWearsWhat { get; } = TipPage.Of("who-wears-what", p =>
    {
        for (var i = 0; i < Badges.Length; i++)
        {
            var x = 125 + i * 186f;
            Wearer(p, i, x, 130, 120, TipPage.Ink);
            p.Arrow(x, 190, x, 262);
            Badge(p, Badges[i].Animal, x, 336, 56);
        }
    });

    private static readonly SKColor Tea = new(40, 24, 17), Paper = new(246, 216, 166);

    private const float Fine = 2.66f;

    /// <summary>As it was when somebody said "Hold still".</summary>
    private static readonly Lazy<SKImage> Print = new(() => Cutout.Of("three-friends", (int)(Width * Fine), (int)(Height * Fine), p =>
    {
        using (p.In(SKMatrix.CreateScale(Fine, Fine)))
            OnTheMountain(p);
    }, brightness: 1).Render(1));

    /// <summary>The whole photo, five strips side by side.</summary>
    public static void Draw(Painter p, float x, float y, float width)
    {
        using var place = p.At(x, y, 0, width / Width);
        for (var i = 0; i < DarkPhoto.Strips; i++)
            using (p.At(i * Width / DarkPhoto.Strips, 0))
                Strip(i, 1).Draw(p);
        foreach (var (animal, at) in Badges)
            Badge(p, animal, at.X, at.Y, 9);
    }

    /// <summary>One of five strips.</summary>
    /// <param name="light">0 is as dark as it was found, 1 as it once was.</param>
    public static Figure Strip(int number, float light = 0) => new(new SKRect(0, 0, Width / DarkPhoto.Strips, Height), p =>
    {
        var strip = new SKRect(0, 0, Width / DarkPhoto.Strips, Height);
        p.Form(strip, new Material(Tea.Mix(Paper, 0.2f + 0.7f * light), Grain.Paper, 1, 0.5f), 2);
        using (p.Inside(strip.Shrink(2)))
        {
            using var old = new SKPaint { ColorFilter = SKColorFilter.CreateColorMatrix(Aged(light)), IsAntialias = true };
            p.Canvas.DrawImage(Print.Value, SKRect.Create(-number * strip.Width, 0, Width, Height), new SKSamplingOptions(SKCubicResampler.Mitchell), old);
        }
        p.Raise(strip, 1.5f, 2, 0.6f);
    });

    /// <summary>From black and white to brown, and from there into the dark.</summary>
    private static float[] Aged(float light)
    {
        var strength = 0.24f + 0.82f * light;
        return [.. Row(Tea.Red, Paper.Red), .. Row(Tea.Green, Paper.Green), .. Row(Tea.Blue, Paper.Blue), 0, 0, 0, 1, 0];

        float[] Row(byte dark, byte white)
        {
            var way = (white - dark) / 255f * strength;
            return [way * 0.3f, way * 0.59f, way * 0.11f, 0, dark / 255f * 0.8f];
        }
    }

    private static void OnTheMountain(Painter p)
    {
        p.Blend(new SKRect(0, 0, Width, 240), new(150, 150, 150), new(226, 226, 226));
        p.Put(Peaks, 250, 262, 236, Footing.Free);
        p.Blend(new SKRect(0, 238, Width, Height), new(226, 226, 226), new(150, 150, 150));
        foreach (var (x, y, half) in new[] { (90f, 300f, 110f), (330, 306, 150) })
            p.SoftFill(Paths.Oval(new SKRect(x - half, y - 9, x + half, y + 9)), new SKColor(110, 110, 110).Fade(0.4f), 8);
        foreach (var (who, x, foot, high, look) in new[] { (Puppets.Father, 50f, 297f, 236f, Feeling.Glad), (Puppets.Maltrave, 150, 299, 238, Feeling.Glad), (Puppets.Oriska, 250, 297, 218, Feeling.Glad) })
            p.Put(who.In(Pose.Standing with { RightHand = new(26, -98, 22), LeftHand = new(-26, -98, 22), RightGrip = 0.9f, LeftGrip = 0.9f, Face = look }).Seen(12), x, foot, high);
        // Each has two hands on the rope, and trusts the others to have theirs.
        p.Strand("M-10 180C16 200 30 196 50 184C84 200 118 202 150 184C186 200 218 204 250 188C290 200 308 216 338 212", new(226, 220, 208), 4.6f);
        p.Put(LibraryFinds.Boots, 479, 291, 30);
        p.Put(Finds.Suitcase, 434, 246, 76);
        p.Put(Finds.TreasureChest, 352, 246, 56);
        p.Put(Finds.Suitcase, 356, 194, 34);
        p.Put(Finds.Basket, 356, 164, 34);
        p.Form(Paths.Rect(300, 242, 172, 11), new(new(104, 104, 104), Grain.Wood), 2);
        foreach (var x in new[] { 338f, 438 })
            p.Put(Finds.Wheel, x, 292, 48);
        foreach (var (owner, x, y, size) in new[] { ("T. H.", 352f, 238f, 17f), ("M.", 356, 186, 15), ("O.", 434, 226, 20) })
            p.Text(owner, x, y, size, new(250, 250, 250));
    }

    /// <summary>Clay mountains with sugar on top.</summary>
    private static readonly Sculpture Peaks = new(c =>
    {
        var dice = new Dice(new SKRect(5, 3, 9, 2));
        foreach (var (x, z, high, wide) in new[] { (-150f, -60f, 96f, 90f), (-82, -40, 128, 96), (4, -70, 176, 120), (78, -30, 120, 92), (150, -60, 132, 100), (214, -40, 96, 90), (-214, -50, 110, 90) })
            using (c.At(x, 0, z, dice.Between(0, 90)))
            {
                var stone = new Material(new(128, 128, 128), Grain.Stone, 1.4f).Lit(dice.Between(-0.12f, 0.08f));
                c.Turned(stone, FormattableString.Invariant($"M0 0L{wide} 0L{wide * 0.55f} {-high * 0.4f}L{wide * 0.4f} {-high * 0.52f}L6 {-high}L0 {-high}Z"), 3);
                c.Turned(new(new(236, 236, 236), Grain.Plaster), FormattableString.Invariant($"M0 {-high * 0.66f}L{wide * 0.3f} {-high * 0.64f}L{wide * 0.24f} {-high * 0.76f}L7 {-high - 3}L0 {-high - 3}Z"), 2);
            }
    });

    /// <summary>An animal on a round patch of enamel. The same signs stand on locks and maps.</summary>
    public static void Badge(Painter p, string animal, float x, float y, float radius)
    {
        using (var rim = Paths.Circle(x, y, radius * 1.08f))
            p.Form(rim, new(new(160, 58, 46), Grain.None, Gloss: 0.6f), radius * 0.12f, radius * 0.14f);
        using (var patch = Paths.Circle(x, y, radius * 0.9f))
            p.Form(patch, new(new(250, 240, 216), Grain.None, Gloss: 0.3f), radius * 0.06f);
        p.Engrave(animal, x, y, radius * 1.4f, new(66, 38, 44), depth: radius * 0.06f);
    }

    /// <summary>What is worn by one of the four, about (x, y).</summary>
    public static void Wearer(Painter p, int number, float x, float y, float size, SKColor ink)
    {
        (string Outline, float X)[] things = number switch
        {
            0 => [(DarkPhoto.FeatherHat, 0), (DarkPhoto.Feather, 0)],
            1 => [(DarkPhoto.WideHat, 0)],
            2 => [(DarkPhoto.Boot, 0), (DarkPhoto.Boot, 24)],
            _ => [(DarkPhoto.Cap, 0)],
        };
        using var whole = Paths.Make(b =>
        {
            foreach (var (outline, right) in things)
                b.AddPath(Paths.Parse(outline), right, 0);
        });
        var scale = size / MathF.Max(70, whole.Bounds.Width);
        using (p.At(x - whole.Bounds.MidX * scale, y - whole.Bounds.MidY * scale, 0, scale))
            p.Form(whole, new(ink, Grain.None, Gloss: 0.5f), 2, 2);
    }

    /// <summary>The same in clay, about a place on something that faces the viewer.</summary>
    public static void Worn(Clay c, int number, Vector3 at, float size, Material m)
    {
        var (outlines, middle, wide) = number switch
        {
            0 => (new[] { DarkPhoto.FeatherHat, DarkPhoto.Feather }, new SKPoint(52, 74), 70f),
            1 => ([DarkPhoto.WideHat], new(251, 108), 92),
            2 => ([DarkPhoto.Boot], new(4, -16), 42),
            _ => ([DarkPhoto.Cap], new(156, 72), 58),
        };
        using var place = c.At(at.X, at.Y, at.Z, scale: size / wide);
        using var around = c.At(-middle.X, -middle.Y, 0);
        foreach (var outline in outlines)
            c.Cut(m, outline, 9, 1.4f);
        if (number == 2)
            using (c.At(-22, 0, 0))
                c.Cut(m, DarkPhoto.Boot, 9, 1.4f);
    }
}
