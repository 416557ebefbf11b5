using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level05;

/// <summary>The fixed things of the Patience, drawn once for room and close-up.</summary>
internal static class ShipFittings
{
    private static readonly Material Copper = ShipLight.Copper, Brass = Material.Brass, Iron = Material.Iron.Lit(0.1f);

    private static readonly string?[] DoorSigns = [null, "game-icons:sailboat", "game-icons:key", "game-icons:clownfish"];

    /// <summary>A fat copper engine. Its flywheel turns before it, its starter sits at the right.</summary>
    public static Sculpture Engine { get; } = new Sculpture(c =>
    {
        c.Block(Iron, new(0, -1.5f, 0), new(32, 3, 17), 0.8f);
        using (c.At(2, 0, 0))
        {
            c.Turned(Copper, "M0 -3L9.4 -3L10.4 -20C10.4 -24 6 -25.6 4 -26L0 -26Z", 0.6f);
            foreach (var y in new[] { -9f, -15, -20.4f })
                c.Hoop(Copper.Lit(0.12f), y, 10.3f, 0.8f);
            c.Turned(Copper.Lit(-0.08f), "M0 -25L4.2 -25L3.2 -31L0 -31Z", 0.4f);
            c.Turned(Brass, "M0 -30.6L4.4 -30.6L4.4 -32.6L0 -32.6Z", 0.4f);
            foreach (var (i, x) in new[] { 0.6f, 5.8f }.Index())
                using (c.At(x, -17.8f, 8.6f + (1 - i) * 1.4f, x * 5, 90))
                {
                    c.Turned(Brass, "M0 -0.9L2.1 -0.9L2.1 0.9L0 0.9Z", 0.2f);
                    c.Turned(Makings.White, "M0 -1.1L1.6 -1.1L1.6 -0.8L0 -0.8Z", 0.05f);
                }
            c.Ball(Makings.Glaze(new(70, 92, 80)), new(0, -28.2f, 4), 1.1f);
            for (var i = 0; i < 9; i++)
                c.Ball(Brass, c.Skin(new(0, -5.4f, 0), new(MathF.Sin(i * 0.35f - 1.4f), 0, MathF.Cos(i * 0.35f - 1.4f))), 0.5f);
        }
        c.Block(Iron.Lit(0.16f), new(14, -9.4f, 2), new(4.4f, 7, 6), 0.9f);
        c.Ball(Makings.Glaze(new(176, 54, 46)), new(14, -10.6f, 5), new Vector3(1.2f, 1.2f, 0.8f));
        c.Bend(Copper.Lit(-0.1f), 1, 1, 0, new(11, -6, 3), new(13, -4.4f, 4), new(14, -6, 3));
    }).Seen(0, 6);

    /// <summary>A wheel that can turn: what it throws its shadow on keeps that.</summary>
    public static void Flywheel(Painter p, SKPoint middle, float radius) =>
        p.Put(WheelOfIron, middle.X, middle.Y + radius, radius * 2, Footing.Free);

    private static readonly Sculpture WheelOfIron = new Sculpture(c =>
    {
        c.Ring(Iron.Lit(0.16f), default, 8.7f, 1.3f);
        for (var i = 0; i < 3; i++)
            using (c.At(0, 0, 0, 0, 0, i * 60))
                c.Rod(Iron.Lit(0.1f), 0.8f, 0.8f, 0, new(0, -8.2f, 0), new(0, 8.2f, 0));
        c.Ball(Brass, new(0, 0, 0.4f), new Vector3(2.4f, 2.4f, 1.6f));
        for (var i = 0; i < 6; i++)
            using (c.At(0, 0, 1.5f, 0, 0, i * 60 + 30))
                c.Ball(Iron, new(0, -1.5f, 0), 0.36f);
    }).Seen(0, 0);

    /// <summary>A horn that talks and doesn't listen.</summary>
    public static Sculpture Loudspeaker { get; } = new Sculpture(c =>
    {
        c.Block(Iron, new(0, -1.6f, -2), new(4.4f, 7, 3), 0.8f);
        using var front = c.At(0, -7, 0, 0, 90);
        c.Turned(Brass, "M0 3L1.6 3C2 0 3.4 -1.6 5.6 -2.4L5.2 -3L0 -3Z", 0.25f);
        c.Turned(Brass.Lit(-0.5f), "M0 -1L1.4 -1C2.2 -2 3.4 -2.6 4.8 -3.4L0 -3.4Z", 0.1f, cut: true);
        c.Hoop(Brass.Lit(0.15f), -2.8f, 5.4f, 0.5f);
        c.Ball(Iron, new(0, -0.6f, 0), 1.2f);
    }).Seen(0, 0);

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
    public static Sculpture Winch { get; } = new Sculpture(c =>
    {
        c.Block(Iron, new(0, -11, 0), new(10, 12, 2), 0.9f);
        foreach (var side in new[] { -1, 1 })
        {
            c.Block(Iron.Lit(0.14f), new(side * 4.2f, -11.6f, 2.2f), new(1.1f, 6.6f, 4.4f), 0.4f);
            foreach (var y in new[] { -16f, -6 })
                c.Ball(Brass, new(side * 4, y, 1), new Vector3(0.5f, 0.5f, 0.3f));
        }
        c.Rod(Copper, 2, 2, 0, new(-3.4f, -11.6f, 2.8f), new(3.4f, -11.6f, 2.8f));
        for (var i = 0; i < 7; i++)
            using (c.At(-3 + i, -11.6f, 2.8f, 90, 0, 5))
                c.Ring(Iron.Lit(0.3f), default, 2.2f, 0.42f);
        using (c.At(0, -11.6f, 5.4f, 0, 90))
            c.Turned(Brass, "M0 -0.5L1.5 -0.5L1.5 0.6L0 0.6Z", 0.2f);
        c.Block(Iron.Lit(0.4f), new(0, -11.6f, 6), new(1.5f, 1.5f, 1), 0.1f);
        c.Chain(Iron.Lit(0.3f), 0.72f, new(2.9f, -9.6f, 3.4f), new(2.9f, 0, 3.4f));
    }).Seen(0, 0);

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
    public static Sculpture SteeringWheel { get; } = new(c =>
    {
        c.Turned(Iron.Lit(0.2f), "M0 0L6 0L6 -1.6L0 -1.6Z", 0.4f);
        c.Rod(Copper.Lit(-0.1f), 2.8f, 1.7f, 0, new(0, -1, -1.6f), new(0, -21, -1.6f));
        using var wheel = c.At(0, -22, 1);
        c.Ring(Copper, default, 8, 0.9f);
        for (var i = 0; i < 4; i++)
            using (c.At(0, 0, 0, 0, 0, i * 45 + 22.5f))
            {
                c.Rod(Copper.Lit(0.1f), 0.55f, 0.55f, 0, new(0, -9, 0), new(0, 9, 0));
                foreach (var y in new[] { -9.8f, 9.8f })
                    c.Ball(Material.Walnut, new(0, y, 0), new Vector3(0.9f, 1.7f, 0.9f));
            }
        c.Ball(Brass, new(0, 0, 0.6f), new Vector3(2.4f, 2.4f, 1.4f));
        c.Ball(Copper, new(0, 0, 2), new Vector3(1, 1, 0.5f));
    });

    /// <summary>A microscope of black enamel and brass.</summary>
    public static Sculpture Microscope { get; } = new Sculpture(c =>
    {
        var black = Makings.Glaze(new(52, 54, 72));
        c.Block(black, new(0, -1.3f, 0), new(13.4f, 2.6f, 9), 1);
        c.Bend(black.Lit(0.08f), 1.8f, 1.4f, 0, new(3.6f, -2, -1), new(6, -8, -1), new(4.8f, -14, -1), new(2, -16.4f, -0.6f));
        c.Block(Brass, new(-1, -7.7f, 0), new(8.4f, 1.1f, 6.4f), 0.4f);
        c.Ball(Brass.Lit(0.2f), new(-1, -4.6f, 0.6f), new Vector3(2, 1.8f, 0.6f));
        using (c.At(-0.1f, -14.4f, 0, 0, 0, 16))
        {
            c.Turned(Brass, "M0 3L1.35 3L1.35 -8.2L0 -8.2Z", 0.3f);
            c.Turned(Brass.Lit(0.1f), "M0 -3.4L1.8 -3.4L1.8 -4.6L0 -4.6Z", 0.2f);
            c.Turned(Brass.Lit(-0.1f), "M0 5.2L0.6 5.2L1 2.8L0 2.8Z", 0.2f);
        }
        foreach (var z in new[] { -2.8f, 1.4f })
            c.Ball(Brass, new(5.2f, -10, z), new Vector3(1.6f, 1.6f, 0.9f));
    }).Seen(0, 4);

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
