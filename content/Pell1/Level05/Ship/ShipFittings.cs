using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level05;

/// <summary>The fixed things of the Patience, drawn once for room and close-up.</summary>
internal static class ShipFittings
{
    private static readonly Material Copper = ShipLight.Copper, Brass = Material.Brass, Iron = Material.Iron.Lit(0.1f);

    private static readonly string?[] DoorSigns = [null, "game-icons:sailboat", "game-icons:key", "game-icons:clownfish"];

    /// <summary>A fat copper engine with a flywheel. Its starter sits at the right.</summary>
    public static Figure Engine { get; } = new(new SKRect(0, 0, 340, 350), p =>
    {
        p.Form(Paths.Rect(10, 316, 320, 30), Iron, 5);
        p.Form("M96 316L84 150C84 110 130 92 190 92C250 92 300 110 300 150L290 316Z", Copper, 6, 7);
        foreach (var y in new[] { 140f, 196, 252 })
            p.Form(Paths.Rect(82, y, 222, 13), Copper.Lit(0.12f), 5);
        p.Form("M150 96L160 40L222 40L232 96Z", Copper.Lit(-0.08f), 4, 5, upright: true);
        p.Form(Paths.Rect(146, 26, 90, 20), Brass, 6);
        using var wheel = Paths.Circle(96, 214, 92);
        p.Shadow(wheel, 13, 0.7f);
        p.Ball(191, 68, 11, new(new(70, 92, 80), Grain.None, Gloss: 0.4f));
        foreach (var (x, y) in new[] { (196f, 172f), (250, 172) })
            p.Gauge(x, y, 19, 0.2f + x % 7 * 0.1f, Brass);
        p.Form(Paths.Rect(288, 224, 40, 62), Iron.Lit(0.16f), 8);
        p.Ball(308, 244, 11, new(new(176, 54, 46), Grain.None, Gloss: 0.4f));
    });

    /// <summary>A wheel that can turn: what it throws its shadow on keeps that.</summary>
    public static void Flywheel(Painter p, SKPoint middle, float radius, Material metal, Material hub)
    {
        using var rim = Paths.Circle(middle.X, middle.Y, radius);
        using (p.Inside(rim))
        {
            p.Wheel(middle.X, middle.Y, radius, metal, 6);
            p.Ball(middle.X, middle.Y, radius * 0.24f, hub);
        }
    }

    /// <summary>A horn that talks and doesn't listen.</summary>
    public static Figure Loudspeaker { get; } = new(new SKRect(0, 0, 110, 120), p =>
    {
        p.Form("M40 52L70 52L70 112L40 112Z", Iron, 4, 4, upright: true);
        p.Ball(55, 50, 48, Brass);
        using var horn = Paths.Circle(55, 50, 37);
        p.Fill(horn, new(30, 34, 50));
        p.Hollow(horn, 14);
        p.Ball(55, 50, 10, Brass.Lit(-0.2f));
    });

    /// <summary>A round door of brass with four plates, and a finger plate below.</summary>
    /// <param name="signs">Eighths of a turn; they stand upright at first.</param>
    public static void CentreDoor(Painter p, float x, float y, float radius, bool withSigns = true, int[]? signs = null)
    {
        p.Ball(x, y, radius * 1.13f, Copper.Lit(-0.1f));
        using (var rim = Paths.Circle(x, y, radius * 1.02f))
            p.Sink(rim, radius * 0.03f);
        p.Ball(x, y, radius, Brass.Lit(-0.1f));
        for (var i = 0; i < 12; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.PI / 6 + 0.26f);
            p.Rivet(x + sin * radius * 0.88f, y - cos * radius * 0.88f, radius * 0.035f, Brass);
        }
        if (!withSigns)
            return;
        for (var i = 0; i < 4; i++)
        {
            var place = x + (i - 1.5f) * radius * 0.42f;
            p.Ball(place, y - radius * 0.06f, radius * 0.18f, Copper);
            DoorSign(p, i, place, y - radius * 0.06f, radius * 0.24f, 45 * (signs?[i] ?? 0));
        }
        p.Form(Paths.Rect(x - radius * 0.2f, y + radius * 0.34f, radius * 0.4f, radius * 0.18f),
            Copper.Lit(0.1f), radius * 0.05f);
    }

    /// <summary>Swallow, boat, key and fish.</summary>
    public static void DoorSign(Painter p, int number, float x, float y, float size, float turn, SKColor? ink = null)
    {
        var color = ink ?? new(66, 34, 34);
        using var place = p.At(x, y, turn);
        if (DoorSigns[number] is { } sign)
            p.Engrave(sign, 0, 0, size, color, 0, ink is null ? 1 : 0);
        else
            p.Swallow(0, 0, size, color, ink is null ? 1 : 0);
    }

    /// <summary>A post that feeds cards and balls with current.</summary>
    public static Figure ChargingPost { get; } = new(new SKRect(0, 0, 130, 250), p =>
    {
        p.Form("M18 20C18 6 30 2 65 2C100 2 112 6 112 20L118 246L12 246Z", ShipLight.Petrol.Lit(0.2f), 5, 6);
        p.Plate(Paths.Rect(30, 28, 70, 34), Brass, 5, 2);
        p.Fill(Paths.Rect(38, 42, 54, 6), Tone.Shade, 2);
        p.Plate(Paths.Rect(30, 76, 70, 58), Copper.Lit(0.1f), 5, 2);
        p.Engrave("game-icons:power-lightning", 65, 105, 40, new(70, 34, 34), 0, 1);
        p.Ball(65, 182, 34, Brass);
        using var cup = Paths.Circle(65, 182, 25);
        p.Fill(cup, new(70, 30, 60));
        p.Hollow(cup, 9);
    });

    /// <summary>As large as the post.</summary>
    public static Figure CardInThePost { get; } = new(new SKRect(0, 0, 130, 250), p =>
    {
        p.Form(Paths.Rect(44, 12, 42, 33), new(new(54, 88, 104), Grain.Paper, 1, 0.3f, 0.2f), 4);
        p.Fill(Paths.Rect(50, 12, 6, 33), Brass.Color);
    });

    /// <summary>A winch with a chain and an empty axle.</summary>
    public static Figure Winch { get; } = new(new SKRect(0, 0, 120, 190), p =>
    {
        p.Plate(Paths.Rect(10, 20, 100, 120), Iron, 10, 4);
        p.Form(Paths.Rect(22, 44, 76, 60), Copper, 16);
        for (var x = 32; x < 92; x += 10)
            p.Line(x, 46, x + 4, 102, Tone.Shade.Fade(0.5f), 4);
        p.Form(Paths.Rect(52, 66, 16, 16), Iron.Lit(0.4f), 1);
        for (var y = 108f; y < 186; y += 13)
            using (var link = Paths.Oval(new SKRect(84, y, 94, y + 16)))
                p.Line(link, Iron.Color.Lit(0.3f), 4);
    });

    /// <summary>A signal lamp on a folding arm.</summary>
    public static void SignalLamp(Painter p, float x, float y, float size, bool isFolded, bool isLit)
    {
        using var place = p.At(x, y, 0, size / 100);
        if (isFolded)
        {
            p.Form(Paths.Rect(-60, -14, 120, 14), Iron, 5);
            p.Form(Paths.Rect(-54, 2, 112, 12), Iron.Lit(0.1f), 5);
        }
        else
        {
            p.Line(0, -80, 34, 10, Iron.Color, 12);
            p.Line(34, 10, 0, 70, Iron.Color.Lit(0.1f), 12);
        }
        var (foot, turn) = isFolded ? (44f, 0f) : (96, 12);
        using var lamp = p.At(0, foot, turn);
        p.Form("M-44 -26L30 -34L30 34L-44 26Z", Brass, 4, 5);
        p.Form("M30 -40L48 -44L48 44L30 40Z", Brass.Lit(0.1f), 3);
        using var lens = Paths.Oval(new SKRect(40, -38, 60, 38));
        p.Fill(lens, isLit ? new(255, 244, 204) : new(120, 140, 160));
        if (!isLit)
            return;
        p.Shining(lens);
        p.Later(q => q.Glow(52, 0, 130, new(255, 226, 150), 0.8f));
    }

    /// <summary>A wall box with three knife switches.</summary>
    public static void Switchboard(Painter p, SKRect r, bool isOpen, bool isOn = false)
    {
        p.Plate(r, ShipLight.Petrol.Lit(0.12f), r.Width * 0.06f, r.Width * 0.03f);
        if (isOpen)
        {
            for (var i = 0; i < 3; i++)
                p.Lever(Paths.Rect(r.Left + r.Width * (0.12f + i * 0.28f), r.Top + r.Height * 0.36f,
                    r.Width * 0.2f, r.Height * 0.48f),
                    isUp: isOn);
            return;
        }
        p.Panel(r.Shrink(r.Width * 0.1f), ShipLight.Petrol.Lit(0.2f), r.Width * 0.03f);
        p.Engrave("game-icons:compass", r.MidX, r.Top + r.Height * 0.38f, r.Width * 0.36f, Brass.Color, 0, 1);
        p.Engrave("game-icons:power-lightning", r.MidX, r.Top + r.Height * 0.68f, r.Width * 0.3f, Brass.Color, 0, 1);
    }

    /// <summary>A steering wheel of copper on its post.</summary>
    public static Figure SteeringWheel { get; } = new(new SKRect(0, 0, 220, 330), p =>
    {
        p.Form("M92 150L128 150L140 322L80 322Z", Copper.Lit(-0.1f), 5, 6, upright: true);
        p.Form(Paths.Rect(56, 308, 108, 18), Iron, 6);
        p.Wheel(110, 110, 104, Copper, 8);
        p.Ball(110, 110, 26, Brass);
    });

    /// <summary>A microscope of black enamel and brass.</summary>
    public static Figure Microscope { get; } = new(new SKRect(0, 0, 150, 240), p =>
    {
        var black = new Material(new(44, 46, 62), Grain.None, Gloss: 0.5f);
        p.Form("M16 214L134 214L142 236L8 236Z", black, 4, 5);
        p.Form("M96 212C128 180 130 110 98 76L112 66C152 108 150 186 118 214Z", black.Lit(0.08f), 4, 5);
        p.Form(Paths.Rect(24, 158, 84, 11), Brass, 3);
        using (p.At(74, 96, 16))
        {
            p.Form(Paths.Rect(-13, -82, 26, 112), Brass, 6, upright: true);
            p.Form(Paths.Rect(-17, -46, 34, 12), Brass.Lit(0.1f), 4);
            p.Form(Paths.Rect(-9, 28, 18, 24), Brass.Lit(-0.1f), 3, upright: true);
        }
        p.Ball(126, 140, 13, Brass);
    });

    /// <summary>A glass for honey. Its rim says which.</summary>
    public static void HoneyGlass(Painter p, SKRect r, int honey, bool isFull)
    {
        var colour = ShipThings.Honeys[honey];
        using var place = p.At(r.MidX, r.MidY, 0, r.Height / 400);
        using var glass = Paths.Parse("M-30 -200L30 -200L34 -120C96 -90 106 -20 106 40C106 130 60 196 0 196"
            + "C-60 196 -106 130 -106 40C-106 -20 -96 -90 -34 -120Z");
        p.Fill(glass, isFull ? new(232, 240, 246) : new(88, 98, 124));
        if (isFull)
            using (p.Inside(glass))
            {
                p.Fill(new SKRect(-110, -70, 110, 200), colour);
                p.Later(q => q.Glow(0, 40, 200, colour, 0.6f));
            }
        p.Hollow(glass, 26, 0.5f);
        p.Line(glass, SKColors.White.Fade(0.85f), 9);
        p.Form(Paths.Rect(-70, -204, 140, 66), new(colour, Grain.None, Gloss: 0.5f), 18);
        p.SoftLine(Paths.Parse("M-70 30C-70 -20 -50 -60 -26 -76"), SKColors.White.Fade(0.85f), 16, 5);
    }

    /// <summary>A lock with four wheels, and over each of them a glass.</summary>
    public static void HoneyLock(Painter p, SKRect r)
    {
        var plate = r with { Top = r.Top + r.Height * 0.42f };
        p.Plate(plate, Brass, 8, 4);
        for (var i = 0; i < ShipThings.Honeys.Length; i++)
        {
            var glass = GlassOfLock(r, i);
            HoneyGlass(p, glass, i, isFull: false);
            p.NumberWheel(new SKRect(glass.MidX - 14, plate.Bottom - 44, glass.MidX + 14, plate.Bottom - 8), 0);
        }
    }

    public static SKRect GlassOfLock(SKRect r, int number)
    {
        var cell = r.Width / ShipThings.Honeys.Length;
        return Paths.Rect(r.Left + cell * number, r.Top, cell, r.Height * 0.64f);
    }

    /// <summary>A waist-high stand. What lies on it is glass, or hidden under leather.</summary>
    public static void Hood(Painter p, SKRect r)
    {
        var leather = Material.Leather.Of(new(122, 74, 54));
        p.Drape($"M{r.Left} {r.Bottom}C{r.Left + r.Width * 0.02f} {r.Top + r.Height * 0.05f} {r.Left + r.Width * 0.06f} {r.Top} {r.MidX} {r.Top}C{r.Right - r.Width * 0.06f} {r.Top} {r.Right - r.Width * 0.02f} {r.Top + r.Height * 0.05f} {r.Right} {r.Bottom}Z",
            leather, r.Width * 0.08f,
            $"M{r.Left + r.Width * 0.3f} {r.Top + r.Height * 0.1f}" + $"L{r.Left + r.Width * 0.2f} {r.Bottom}",
            $"M{r.MidX} {r.Top}L{r.MidX} {r.Bottom}",
            $"M{r.Right - r.Width * 0.3f} {r.Top + r.Height * 0.1f}L{r.Right - r.Width * 0.2f} {r.Bottom}");
        p.Strand($"M{r.MidX} {r.Top}C{r.MidX + r.Width * 0.1f} {r.Top + r.Height * 0.2f} {r.MidX + r.Width * 0.06f} {r.Top + r.Height * 0.3f} {r.MidX + r.Width * 0.12f} {r.Top + r.Height * 0.44f}",
            new(196, 150, 70), r.Width * 0.03f);
    }
}
