using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Shell;

/// <summary>
/// The cove at night, as the title and the main menu show it. It is painted in the coordinates of the usual screen, 1920 × 1080, and goes
/// on around it, so that windows of other shapes see more of it.
/// </summary>
internal sealed partial class HarbourView : Room
{
    /// <summary>What lies beyond the usual screen on each side.</summary>
    public const int Beside = 320, Above = 180;

    /// <summary>Lamps, to hang moving light on.</summary>
    public static readonly Vector2 LighthouseLamp = new(Tower, Lamp), PierLantern = new(1342, 824), Dome = new(1461, 421);

    private const float Sea = 690;

    private static readonly SKRect Whole = new(-Beside, -Above, 1920 + Beside, 1080 + Above);
    private static readonly SKPoint Moon = new(1130, 205);

    protected override Stage Stage { get; } = Stage.Flat((int)Whole.Width, (int)Whole.Height);

    protected override Finish Finish { get; } = new(new SKColor(44, 34, 100), Contrast: 0.16f, Corners: 0.3f);

    protected override void Furnish(Scenery s)
    {
        Paint(s, p =>
        {
            Heaven(p);
            Mountains(p);
            Water(p);
            Town(p);
            Cliff(p);
            Pier(p);
            Wood(p);
        });
        s.Apart("boat", () => Paint(s, Boat));
        s.Apart("last-window", () => Paint(s, LastWindow));
        s.Apart("clouds", () => Paint(s, p => p.Clouds(new SKRect(0, 330, 1700, 420), 6, new(112, 112, 190, 70), 330, p.Dice(Whole, 7))));
        foreach (var salt in new[] { 1, 2 })
            s.Apart($"glints-{salt}", () => Paint(s, p => Glints(p, p.Dice(Whole, salt), 190)));
    }

    // Night is painted as it is: no lamp of the kit lights it.
    private static void Paint(Scenery s, Action<Painter> draw) => s.OnBack(p =>
    {
        using var place = p.At(Beside, Above);
        draw(p);
        using var all = Paths.Box(Whole);
        p.Shining(all);
    });

    private static void Heaven(Painter p)
    {
        var dice = p.Dice(Whole);
        p.Blend(new SKRect(Whole.Left, Whole.Top, Whole.Right, Sea),
            new(7, 10, 32), new(13, 19, 56), new(25, 32, 86), new(48, 46, 108), new(98, 70, 122), new(190, 120, 118));
        MilkyWay(p, dice);
        for (var i = 0; i < 420; i++)
        {
            var (depth, size) = (MathF.Pow(dice.Between(0, 1), 1.5f), dice.Between(0.5f, 1.5f));
            using var star = Paths.Circle(dice.Between(Whole.Left, Whole.Right), Whole.Top + depth * 640, i % 23 == 0 ? size + 1 : size);
            p.Fill(star, (i % 5 == 0 ? new SKColor(255, 226, 190) : new SKColor(224, 232, 255)).Fade(dice.Between(0.35f, 0.95f) * (1 - depth * 0.8f)));
        }
        FullMoon(p);
        p.Clouds(new SKRect(Whole.Left, 440, Whole.Right, 600), 9, new(176, 104, 150, 90), 400, dice);
    }

    private static void FullMoon(Painter p)
    {
        const float radius = 72;
        p.Glow(Moon.X, Moon.Y, 560, new(96, 116, 214), 0.42f);
        p.Glow(Moon.X, Moon.Y, 190, new(176, 186, 240), 0.4f);
        using var disc = Paths.Circle(Moon.X, Moon.Y, radius);
        p.Blend(disc, new SKPoint(Moon.X - radius, Moon.Y - radius), new SKPoint(Moon.X + radius, Moon.Y + radius), new(255, 250, 230), new(240, 230, 210), new(186, 180, 196));
        using var inside = p.Inside(disc);
        foreach (var (right, down, size) in new[] { (-26f, -14f, 20f), (-8, -34, 12), (20, 22, 24), (-16, 30, 13), (30, -22, 12), (2, 4, 9), (44, 4, 10), (-46, 18, 10) })
            using (var plain = Paths.Circle(Moon.X + right, Moon.Y + down, size))
                p.SoftFill(plain, new SKColor(150, 144, 168).Fade(0.42f), 4);
        p.Hollow(disc, 12, strength: 0.25f);
    }

    // A band of faint light from the lower left to the upper right.
    private static void MilkyWay(Painter p, Dice dice)
    {
        for (var i = 0; i < 70; i++)
        {
            var (way, size) = (dice.Between(0, 1), dice.Between(40, 150));
            using var cloud = Paths.Circle(Whole.Left + 300 + way * 1500, 420 - way * 560 + dice.Between(-60, 60), size);
            p.SoftFill(cloud, new SKColor(150, 160, 235).Fade(0.035f), size * 0.5f);
        }
    }

    private static void Mountains(Painter p)
    {
        Ridge(p, -320, 980, 0.4f, 160, 11, new(48, 48, 102), new(112, 82, 126));
        Ridge(p, 420, 1460, 0.46f, 96, 23, new(58, 56, 112), new(128, 90, 126));
        Observatory(p, Ridge(p, 1110, 2240, 0.44f, 300, 37, new(30, 32, 78), new(74, 60, 106)));
        Ridge(p, 1120, 2240, 0.5f, 130, 51, new(22, 24, 62), new(44, 38, 80));
    }

    /// <summary>A chain of hills that rises from the water and sinks into it again.</summary>
    /// <param name="peak">Place of its highest point, as a share of its length.</param>
    /// <returns>The top.</returns>
    private static SKPoint Ridge(Painter p, float left, float right, float peak, float height, int salt, SKColor high, SKColor low)
    {
        var dice = p.Dice(new SKRect(left, 0, right, height), salt);
        var top = new SKPoint(0, Sea);
        using var ridge = Paths.Make(b =>
        {
            b.MoveTo(left, Sea + 4);
            for (var x = left; x <= right; x += 16)
            {
                var t = (x - left) / (right - left);
                var hump = MathF.Sin(MathF.PI * MathF.Pow(t, MathF.Log(0.5f) / MathF.Log(peak)));
                var waves = 0.78f + 0.16f * MathF.Sin(t * 11 + salt) + 0.06f * MathF.Sin(t * 29 + salt);
                var rock = new SKPoint(x, Sea - height * hump * (waves + dice.Between(0, 0.05f)));
                b.LineTo(rock);
                top = rock.Y < top.Y ? rock : top;
            }
            b.LineTo(right, Sea + 4);
            b.Close();
        });
        p.Blend(ridge, new SKPoint(0, Sea - height), new SKPoint(0, Sea), high, high.Mix(low, 0.45f), low);
        using var inside = p.Inside(ridge);
        using (var rim = new SKPath(ridge))
            p.SoftLine(rim, new SKColor(178, 176, 236).Fade(0.3f), 4, 2.5f);
        for (var i = 0; i < 26; i++)
        {
            var (x, y, length) = (dice.Between(left, right), Sea - dice.Between(0.05f, 0.9f) * height, dice.Between(0.2f, 0.6f) * height);
            using var fold = Paths.Parse($"M0 0C{length * 0.2f} {length * 0.3f} {length * 0.1f} {length * 0.6f} {length * 0.5f} {length}", x, y);
            p.SoftLine(fold, (i % 2 == 0 ? Tone.Shade : new SKColor(170, 150, 214)).Fade(0.09f), length * 0.12f, length * 0.05f);
        }
        return top;
    }

    /// <summary>A dome far up on the mountain. Its lamp is a thing of its own: it blinks.</summary>
    private static void Observatory(Painter p, SKPoint top)
    {
        using var house = Paths.Parse("M-10 12L-10 0A10 10 0 0 1 10 0L10 12Z", top.X, top.Y - 7);
        p.Blend(house, new SKPoint(top.X - 10, 0), new SKPoint(top.X + 10, 0), new(112, 110, 166), new(40, 40, 88));
        p.Line(top.X + 1, top.Y - 16, top.X + 5, top.Y - 8, new(24, 22, 56), 2.2f);
    }

    private static void Water(Painter p)
    {
        var area = new SKRect(Whole.Left, Sea, Whole.Right, Whole.Bottom);
        var dice = p.Dice(area);
        p.Blend(area, new(148, 102, 126), new(78, 70, 130), new(38, 44, 98), new(19, 25, 66), new(9, 13, 40));
        for (var i = 0; i < 900; i++)
        {
            var depth = MathF.Pow(dice.Between(0, 1), 1.6f);
            var (x, y, half) = (dice.Between(area.Left, area.Right), Sea + 3 + depth * area.Height, (10 + depth * 120) * dice.Between(0.4f, 1));
            Ripple(p, x, y, half, 0.8f + depth * 3.2f, (i % 2 == 0 ? new SKColor(172, 166, 226) : new SKColor(12, 14, 50)).Fade(0.16f));
        }
        using (var road = Paths.Parse($"M{Moon.X - 14} {Sea}L{Moon.X + 14} {Sea}L{Moon.X + 190} 1120L{Moon.X - 190} 1120Z"))
            p.SoftFill(road, new SKColor(214, 206, 240).Fade(0.14f), 26);
        Glints(p, dice, 190);
    }

    /// <summary>A flat wave that runs out at both ends.</summary>
    private static void Ripple(Painter p, float x, float y, float half, float thick, SKColor color)
    {
        using var wave = Paths.Parse($"M{-half} 0Q0 {-thick} {half} 0Q0 {thick} {-half} 0Z", x, y);
        p.Fill(wave, color);
    }

    /// <summary>The moon on the waves.</summary>
    private static void Glints(Painter p, Dice dice, int count)
    {
        using var deck = Paths.Parse(Deck);
        p.Canvas.Save();
        p.Canvas.ClipPath(deck, SKClipOperation.Difference);
        for (var i = 0; i < count; i++)
        {
            var depth = MathF.Pow(dice.Between(0, 1), 1.3f);
            var spread = 24 + depth * 170;
            var x = Moon.X + (dice.Between(-1, 1) + dice.Between(-1, 1)) / 2 * spread;
            Ripple(p, x, Sea + 4 + depth * 400, 4 + depth * 34 * dice.Between(0.2f, 1), 1 + depth * 2.2f, new SKColor(255, 242, 222).Fade(dice.Between(0.2f, 0.75f) * (1 - depth * 0.5f)));
        }
        p.Canvas.Restore();
    }

    private static void Wood(Painter p)
    {
        using (var hill = Paths.Parse("M-320 800C-40 760 240 800 470 900C640 970 800 1060 980 1180L1100 1270L-320 1270Z"))
        {
            p.Blend(hill, new SKPoint(0, 800), new SKPoint(160, 1180), new(32, 32, 76), new(16, 15, 44), new(8, 7, 26));
            using var inside = p.Inside(hill);
            p.SoftLine(hill, new SKColor(128, 128, 200).Fade(0.32f), 6, 4);
        }
        var dice = p.Dice(Whole, 3);
        for (var i = 0; i < 24; i++)
        {
            var x = -310 + i * 40 + dice.Between(-12, 12);
            var foot = 830 + MathF.Max(0, x + 100) * MathF.Max(0, x + 100) * 0.00038f;
            Pine(p, x, foot + dice.Between(0, 26), dice.Between(200, 390) * (1 - MathF.Max(0, x) / 1100), new SKColor(22, 23, 62).Lit(-0.16f * (i % 3)));
        }
    }

    private static void Pine(Painter p, float x, float foot, float height, SKColor color)
    {
        using var tree = Paths.Make(b =>
        {
            for (var i = 0; i < 8; i++)
            {
                var (reach, top) = (height * (0.05f + i * 0.026f), foot - height + i * height * 0.112f);
                var low = top + height * 0.2f;
                b.MoveTo(x, top);
                b.QuadTo(x + reach * 0.3f, low - height * 0.07f, x + reach, low);
                b.QuadTo(x + reach * 0.4f, low - height * 0.02f, x, low - height * 0.03f);
                b.QuadTo(x - reach * 0.4f, low - height * 0.02f, x - reach, low);
                b.QuadTo(x - reach * 0.3f, low - height * 0.07f, x, top);
            }
        });
        p.Blend(tree, new SKPoint(x - height * 0.2f, 0), new SKPoint(x + height * 0.24f, 0), color.Lit(-0.3f), color, color.Mix(new(108, 108, 178), 0.35f));
    }
}
