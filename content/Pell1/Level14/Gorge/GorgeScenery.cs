using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Common.MachineParts;

namespace BrindleCove.Content.Pell1.Level14;

/// <summary>What rolls past in the paper theatre: two rows of cardboard cliffs, and the ground of clay before them.</summary>
internal static class GorgeScenery
{
    public const float FarShare = 0.12f, HillShare = 0.33f;

    /// <summary>The picture shakes at times, and nothing may end then.</summary>
    public const int Margin = 16;

    private static readonly SKRect All = new(0, 0, CloseUp.Width, CloseUp.Height);

    private const int FarHigh = 470, HillsHigh = 400, RockHigh = 330;

    private static readonly SKColor Red = new(206, 104, 78), Haze = new(246, 206, 186), Violet = new(150, 92, 140);

    public static Painting Sky { get; } = BoardPlate.Of("run-sky", CatcherLight.Gorge, p =>
    {
        p.Blend(All, new(72, 150, 206), new(160, 208, 214), new(250, 224, 180), new(250, 214, 170));
        p.Shining(Paths.Box(All), 0.8f);
    });

    /// <summary>It comes over the other sky with the way.</summary>
    public static Painting Evening { get; } = Cutout.Of("run-evening", CloseUp.Width, CloseUp.Height, p =>
    {
        p.Blend(All, new(92, 74, 150), new(226, 126, 130), new(255, 196, 120), new(255, 206, 140));
        p.Shining(Paths.Box(All), 0.8f);
    }, brightness: 1);

    public static Painting Sun { get; } = Cutout.Of("run-sun", 240, 240, Rays, brightness: 1);

    /// <summary>Who waits at the end of the gorge.</summary>
    public static Painting Cages { get; } = Cutout.Of("run-cages", 660, 400, p => p.PutAt(new Sculpture(c =>
    {
        c.Put(CageWall.Boxes(hasNumbers: false));
        CageWall.Guests(c, goat: new(-500, -60, 300));
        CageWall.Doors(c, areOpen: false);
    }).Seen(0, 3), 330, 390, 1.26f, Footing.Free), brightness: 1);

    /// <summary>On a thread from above.</summary>
    public static Painting[] Clouds { get; } = [.. new[] { 1.7f, 1.2f, 1.45f }.Select((size, i) => Cutout.Of($"run-cloud-on-threads-{i}", 260, 300, p =>
        p.PutAt(Machines.CloudOnThreads, 130, 270 - i * 50, size, Footing.Free), brightness: 1))];

    public static Painting Far { get; } = Row("run-far", FarShare, FarHigh, Red.Mix(Haze, 0.62f), Violet.Mix(Haze, 0.5f), 230, 440, 7);

    public static Painting Hills { get; } = Row("run-hills", HillShare, HillsHigh, Red.Mix(Haze, 0.26f), Violet.Mix(Haze, 0.2f), 130, 340, 31, hasCacti: true);

    public static Painting Rock { get; } = Cutout.Of("run-rock", SteamRun.Long + 2 * Margin, RockHigh, Ground, brightness: 1);

    public static Painting Curtain { get; } = Cutout.Of("run-curtain", CloseUp.Width, 90, p =>
    {
        Material velvet = Material.Velvet.Of(new(168, 40, 52));
        for (var i = 0; i < 9; i++)
            p.Form(FormattableString.Invariant($"M{i * 140 - 4} -10L{i * 140 + 144} -10L{i * 140 + 144} 26C{i * 140 + 120} 78 {i * 140 + 20} 78 {i * 140 - 4} 26Z"), velvet.Lit(i % 2 * 0.08f), 4, 8);
        for (var i = 0; i <= 9; i++)
            p.Ball(i * 140, 34, 9, Material.Brass);
    }, brightness: 1);

    /// <summary>Mesas cut out of cardboard, painted in layers as the rock is.</summary>
    private static Painting Row(string name, float share, int high, SKColor rock, SKColor shade, int least, int most, int number, bool hasCacti = false)
    {
        var wide = CloseUp.Width + (int)(SteamRun.Rolls * share) + 2 * Margin;
        return Cutout.Of(name, wide, high, p =>
        {
            var dice = new Dice(new SKRect(number, 1, number + 7, 20));
            for (var x = -60f; x < wide;)
            {
                var (across, up) = (dice.Between(150, 340), dice.Between(least, most));
                Mesa(p, dice, x, across, high, up, rock.Lit(dice.Between(-0.05f, 0.05f)), shade);
                x += across * dice.Between(0.62f, 1.05f);
                if (hasCacti)
                    Cactus(p, dice, x - 30, high - 8);
            }
        }, brightness: 1);
    }

    private static void Rays(Painter p)
    {
        const float x = 120, y = 120;
        Material paper = new(new(255, 208, 112), Grain.Paper, 1, 0.5f);
        for (var i = 0; i < 16; i++)
            using (p.At(x, y, i * 22.5f))
                p.Form(i % 2 == 0 ? "M-13 -62L0 -104L13 -62Z" : "M-9 -62L0 -86L9 -62Z", paper.Lit(0.06f), 1.6f, 3);
        using var disc = Paths.Circle(x, y, 62);
        p.Form(disc, paper, 2.4f, 5);
    }

    /// <summary>Two storeys and a cap, as wind and water leave them.</summary>
    private static void Mesa(Painter p, Dice dice, float left, float across, float foot, float up, SKColor rock, SKColor shade)
    {
        var (waist, right) = (dice.Between(0.42f, 0.68f), left + across);
        var (inLeft, inRight, cap) = (dice.Between(8, across * 0.24f), dice.Between(8, across * 0.24f), dice.Between(14, 26));
        using var outline = new SKPathBuilder();
        outline.MoveTo(left - 34, foot + 30);
        foreach (var (x, y) in new[]
        {
            (left - 12, 0.2f), (left - 16, 0.24f), (left - 3, waist), (left + inLeft, waist + 0.03f), (left + inLeft + 5, 1 - cap / up), (left + inLeft - 7, 1 - cap / up + 0.012f), (left + inLeft - 4, 1),
            (right - inRight + 6, 1 + dice.Between(-0.03f, 0.02f)), (right - inRight + 9, 1 - cap / up + 0.012f), (right - inRight - 5, 1 - cap / up),
            (right - inRight, waist - 0.05f), (right + 4, waist - 0.09f), (right + 14, 0.26f), (right + 9, 0.22f), (right + 30, -30 / up),
        })
            outline.LineTo(x + dice.Between(-3, 3), foot - up * y);
        outline.Close();
        using var mesa = outline.Detach();
        p.Form(mesa, new(rock, Grain.Paper, 1.4f, 0.8f), 3, 7);
        using (p.Inside(mesa))
        {
            p.Fill(new SKRect(left - 60, foot - up - 20, right + 60, foot - up + cap), new SKColor(255, 240, 214).Fade(0.2f));
            for (var y = foot - up + cap + 12; y < foot; y += dice.Between(22, 44))
            {
                using var band = Paths.Parse(FormattableString.Invariant($"M{left - 40} {y}q{across / 4 + 20} {dice.Between(-9, 9)} {across / 2 + 40} 0t{across / 2 + 40} {dice.Between(-6, 6)}"));
                p.Line(band, shade.Fade(dice.Between(0.14f, 0.4f)), dice.Between(4, 15));
            }
            for (var i = 0; i < 4; i++)         // runnels
            {
                var (x, y) = (dice.Between(left + 10, right - 10), foot - up * dice.Between(0.2f, 0.75f));
                p.Line(x, y, x + dice.Between(-5, 5), y + dice.Between(30, 90), shade.Fade(0.3f), dice.Between(2, 5));
            }
            using var light = Paths.Parse(FormattableString.Invariant($"M{left - 40} {foot - up - 12}l{across * 0.34f} 0l{across * -0.1f} {up + 50}l{across * -0.4f} 0Z"));
            p.SoftFill(light, new SKColor(255, 236, 200).Fade(0.26f), 9);
        }
    }

    /// <summary>Of cardboard, too.</summary>
    private static void Cactus(Painter p, Dice dice, float x, float foot)
    {
        var high = dice.Between(60, 120);
        Material green = new(new SKColor(112, 148, 104).Lit(dice.Between(-0.1f, 0.1f)), Grain.Paper, 1, 0.7f);
        using var at = p.At(x, foot, dice.Between(-3, 3), high / 100);
        p.Form("M-9 6L-9 -92C-9 -106 9 -106 9 -92L9 -34L20 -34L20 -58C20 -67 33 -67 33 -58L33 -30C33 -24 30 -21 24 -21L9 -21L9 6Z", green, 2, 4);
        p.Form("M-8 -44L-18 -44L-18 -66C-18 -74 -30 -74 -30 -66L-30 -38C-30 -33 -27 -31 -22 -31L-8 -31Z", green, 2, 2);
    }

    /// <summary>Ledge by ledge, in layers of red clay.</summary>
    private static void Ground(Painter p)
    {
        const float scale = 4;
        var ledges = SteamRun.Ledges;
        foreach (var (i, (x, high)) in ledges.Index())
        {
            var from = i == 0 ? -Margin : x;
            var wide = ((i + 1 < ledges.Length ? ledges[i + 1].X : SteamRun.Long + Margin) - from) / scale;
            p.PutAt(Ledge(i, wide, (high + CloseUp.Height - SteamRun.Floor) / scale).Seen(0, 4), from + Margin, RockHigh, scale, Footing.Free);
        }
    }

    private static Sculpture Ledge(int number, float wide, float high) => new(c =>
    {
        var dice = new Dice(new SKRect(number, 3, number + 9, 12));
        c.Block(new(Red.Mix(Violet, 0.7f).Lit(-0.5f), Grain.Stone), new(wide / 2, 10 - high / 2, -6), new(wide, high + 8, 16), 1);      // nothing is seen between the stones
        c.Block(new(Red.Lit(0.2f), Grain.Stone, 1.2f), new(wide / 2, 3.5f - high, 1), new(wide, 7, 32), 2);
        for (var (row, y) = (0, 6.6f - high); y < 0; row++)
        {
            var thick = dice.Between(10, 16);
            for (var x = 0f; x < wide;)
            {
                var across = MathF.Min(dice.Between(24, 62), wide - x);
                if (wide - x - across < 14)
                    across = wide - x;
                var colour = Red.Mix(Violet, Math.Clamp((y + high) / 80, 0, 0.7f)).Lit(dice.Between(-0.16f, 0.06f));
                using (c.At(x + across / 2, y + thick / 2, dice.Between(-2.4f, 0), 0, 0, dice.Between(-0.6f, 0.6f)))
                    c.Block(new(colour, Grain.Stone, 1.2f), default, new(across - 0.5f, thick - 0.3f, 29), 3);
                x += across;
            }
            y += thick;
        }
        for (var x = dice.Between(8, 40); x < wide - 8; x += dice.Between(26, 90))          // what has blown here
            if (dice.Below(3) == 0)
                c.Ball(new(Red.Mix(Violet, 0.5f), Grain.Stone), new(x, -high, 13), new Vector3(dice.Between(2, 4), 1.8f, 2));
            else
                for (var blade = -2; blade < 3; blade++)
                    c.Rod(Straw, 0.5f, 0.2f, 0, new(x + blade * 0.7f, -high + 1, 14), new(x + blade * 1.9f, -high - 4.6f + MathF.Abs(blade), 15));
    });
}
