using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level14;

/// <summary>What rolls past in the paper theatre: two rows of cardboard cliffs, and the ground of clay before them.</summary>
internal static class GorgeScenery
{
    public const float FarShare = 0.12f, HillShare = 0.33f;

    /// <summary>The picture shakes at times, and nothing may end then.</summary>
    public const int Margin = 16;

    private const int FarHigh = 470, HillsHigh = 400, RockHigh = 330;

    private static readonly SKColor Red = new(206, 104, 78), Haze = new(246, 206, 186), Violet = new(150, 92, 140);

    public static Painting Sky { get; } = BoardPlate.Of("run-sky", CatcherLight.Gorge, p =>
    {
        var all = new SKRect(0, 0, CloseUp.Width, CloseUp.Height);
        p.Blend(all, new(72, 150, 206), new(160, 208, 214), new(250, 224, 180), new(250, 214, 170));
        p.Shining(Paths.Box(all), 0.8f);
    });

    public static Painting Evening { get; } = Cutout.Of("run-evening", CloseUp.Width, CloseUp.Height, p =>
    {
        var all = new SKRect(0, 0, CloseUp.Width, CloseUp.Height);
        p.Blend(all, new(92, 74, 150), new(226, 126, 130), new(255, 196, 120), new(255, 206, 140));
        p.Shining(Paths.Box(all), 0.8f);
    }, brightness: 1);

    public static Painting Far { get; } = Row("run-far", FarShare, FarHigh, Red.Mix(Haze, 0.62f), Violet.Mix(Haze, 0.5f), 230, 440, 7);

    public static Painting Hills { get; } = Row("run-hills", HillShare, HillsHigh, Red.Mix(Haze, 0.26f), Violet.Mix(Haze, 0.2f), 130, 340, 31);

    public static Painting Rock { get; } = Cutout.Of("run-rock", 6300 + 2 * Margin, RockHigh, Ground, brightness: 1);

    public static Painting Curtain { get; } = Cutout.Of("run-curtain", CloseUp.Width, 90, p =>
    {
        Material velvet = Material.Velvet.Of(new(168, 40, 52));
        for (var i = 0; i < 9; i++)
            p.Form(FormattableString.Invariant($"M{i * 140 - 4} -10L{i * 140 + 144} -10L{i * 140 + 144} 26C{i * 140 + 120} 78 {i * 140 + 20} 78 {i * 140 - 4} 26Z"), velvet.Lit(i % 2 * 0.08f), 4, 8);
        for (var i = 0; i <= 9; i++)
            p.Ball(i * 140, 34, 9, Material.Brass);
    }, brightness: 1);

    /// <summary>Mesas cut out of cardboard, painted in layers as the rock is.</summary>
    private static Painting Row(string name, float share, int high, SKColor rock, SKColor shade, int least, int most, int number)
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
            }
        }, brightness: 1);
    }

    private static void Mesa(Painter p, Dice dice, float left, float across, float foot, float up, SKColor rock, SKColor shade)
    {
        using var outline = new SKPathBuilder();
        outline.MoveTo(left - 26, foot + 20);
        var steps = 5;
        for (var i = 0; i <= steps; i++)        // up in steps, and down again
            outline.LineTo(left - 24 + i * 7 + dice.Between(-6, 6), foot - up * (i + 0.4f) / (steps + 0.4f));
        outline.LineTo(left + across * 0.4f, foot - up - dice.Between(-4, 8));
        for (var i = steps; i >= 0; i--)
            outline.LineTo(left + across + 24 - i * 7 + dice.Between(-6, 6), foot - up * (i + 0.4f) / (steps + 0.4f));
        outline.LineTo(left + across + 26, foot + 20);
        outline.Close();
        using var mesa = outline.Detach();
        p.Form(mesa, new(rock, Grain.Paper, 1.4f, 0.8f), 3, 7);
        using (p.Inside(mesa))
        {
            for (var y = foot - up + 26; y < foot; y += dice.Between(26, 46))
            {
                using var band = Paths.Parse(FormattableString.Invariant($"M{left - 40} {y}q{across / 3} {dice.Between(-9, 9)} {across / 2 + 40} 0t{across / 2 + 40} {dice.Between(-6, 6)}"));
                p.Line(band, shade.Fade(dice.Between(0.16f, 0.42f)), dice.Between(5, 15));
            }
            using var light = Paths.Parse(FormattableString.Invariant($"M{left - 30} {foot - up - 12}l{across * 0.3f} 0l{across * -0.1f} {up + 40}l{across * -0.34f} 0Z"));
            p.SoftFill(light, new SKColor(255, 236, 200).Fade(0.24f), 9);
        }
    }

    /// <summary>Ledge by ledge, in layers of red clay.</summary>
    private static void Ground(Painter p)
    {
        const float scale = 4;
        var ledges = SteamRun.Ledges;
        foreach (var (i, (x, high)) in ledges.Index())
        {
            var end = i + 1 < ledges.Length ? ledges[i + 1].X : 6300 + Margin;
            var (from, wide) = (i == 0 ? -Margin : x, (end - (i == 0 ? -Margin : x)) / scale);
            var dice = new Dice(new SKRect(i, 3, i + 9, 12));
            p.PutAt(new Sculpture(c =>
            {
                var top = -(high + CloseUp.Height - SteamRun.Floor) / scale;
                for (var (row, y) = (0, top); y < 0; row++)
                {
                    var thick = row == 0 ? 9 : dice.Between(11, 17);
                    var colour = Red.Mix(Violet, Math.Clamp((y - top) / 90, 0, 0.6f)).Lit(row == 0 ? 0.16f : dice.Between(-0.12f, 0.04f));
                    using (c.At(wide / 2, y + thick / 2, row == 0 ? 0 : -2 - row * 0.6f))
                        c.Block(new(colour, Grain.Stone, 1.2f), default, new(wide - (row == 0 ? 0 : dice.Between(1, 5)), thick + 1, 30), row == 0 ? 2.4f : 4);
                    y += thick;
                }
            }).Seen(0, 4), from + Margin, RockHigh, scale, Footing.Free);
        }
    }
}
