using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12;

/// <summary>What stands in red light. Each is drawn from its upper left corner, large enough to be looked at from near.</summary>
internal static class DarkroomThings
{
    private static readonly Material Brass = Material.Brass, Copper = LibraryLight.Copper, Enamel = LibraryLight.Enamel,
        Iron = Material.Iron.Lit(0.18f), Walnut = Material.Walnut;

    public static readonly SKRect ProjectorGlass = new(150, 470, 390, 560);

    /// <summary>A projector with the neck of a goose, on its bench; 500 wide and 660 high.</summary>
    public static void Projector(Painter p, bool isFitted = false)
    {
        p.Form(Paths.Rect(0, 560, 500, 96), Walnut.Lit(0.04f), 8);
        for (var i = 0; i < 3; i++)
            p.Panel(new SKRect(20, 580, 480, 646).Cell(i, 3, 1, 14), Walnut.Lit(0.1f), 6);
        p.Form(new SKRect(120, 450, 420, 570), Iron, 14);
        p.Blend(ProjectorGlass, new(150, 120, 120), new(236, 206, 196));
        for (var i = 1; i < 6; i++)
            p.Line(ProjectorGlass.Left + i * 40, ProjectorGlass.Top, ProjectorGlass.Left + i * 40,
                ProjectorGlass.Bottom, Iron.Color, 5);
        p.Sink(ProjectorGlass, 5);
        using (var neck = Paths.Parse("M400 470C470 380 430 250 330 232C260 220 236 180 238 130"))
        {
            p.Line(neck, Copper.Color.Lit(-0.7f), 44);
            p.Line(neck, Copper.Color, 35);
            using (p.At(-7, -5))
                p.Line(neck, Copper.Color.Lit(0.5f).Fade(0.8f), 8);
        }
        for (var i = 0; i < 7; i++)
            p.Form(Paths.Rect(392 + i % 2 * 2 + MathF.Sin(i * 0.45f) * 34, 452 - i * 28, 52, 9), Copper.Lit(0.1f), 4);
        p.Form("M130 60L330 40L350 140L140 164Z", Enamel.Of(new(206, 88, 72)), 10, 8);
        p.Form("M130 56L132 168L92 152L90 76Z", Copper.Lit(-0.1f), 5, 4);
        p.Form("M92 70L96 156L30 150L28 80Z", isFitted ? Brass : Iron, 6, 5);
        p.Fill(Paths.Oval(new SKRect(14, 80, 46, 150)), isFitted ? new(186, 226, 236) : Tone.Shade);
        for (var i = 0; i < 5; i++)
            p.Line(196 + i * 22, 66, 199 + i * 22, 100, Tone.Shade.Fade(0.7f), 7);
    }

    /// <summary>Drawers for plates; 400 wide and 740 high. One has wheels.</summary>
    public static void PlateCabinet(Painter p)
    {
        p.Form(new SKRect(0, 16, 400, 740), Copper.Lit(-0.2f), 12);
        p.Moulding(new SKRect(-10, 0, 410, 34), Copper.Lit(0.1f));
        for (var i = 0; i < 7; i++)
        {
            if (i is 2 or 3)
                continue;
            var r = Paths.Rect(24, 52 + i * 96, 352, 84);
            p.Panel(r, Copper.Lit(-0.04f), 7);
            p.Plate(Paths.Rect(r.MidX - 44, r.Top + 14, 88, 26), Brass, 4, 2);
            p.Handle(r.MidX, r.Top + 52, 80);
        }
        PlateLock(p, Paths.Rect(24, 244, 352, 180));
    }

    /// <summary>Four wheels under two hats, a pair of boots and a cap.</summary>
    public static void PlateLock(Painter p, SKRect r, string digits = "0000")
    {
        p.Plate(r, Brass, 12, 6);
        for (var i = 0; i < 4; i++)
        {
            var cell = new SKRect(r.Left + r.Width * 0.06f, r.Top, r.Right - r.Width * 0.06f, r.Bottom)
                .Cell(i, 4, 1, r.Width * 0.03f);
            ThreeFriends.Wearer(p, i, cell.MidX, r.Top + r.Height * 0.26f, cell.Width * 0.82f, new(66, 34, 40));
            p.NumberWheel(new SKRect(cell.Left, r.Top + r.Height * 0.5f, cell.Right, r.Bottom - r.Height * 0.1f),
                digits[i] - '0');
        }
        p.Swallow(r.MidX, r.Bottom - r.Height * 0.045f, r.Height * 0.12f, new(90, 50, 40), 1);
    }

    public enum Lift { Shut, BagTooLow, BagHauledUp, Empty }

    /// <summary>The other end of the book lift; 400 wide and 420 high.</summary>
    public static void BookLift(Painter p, Lift state)
    {
        p.Plate(new SKRect(0, 0, 400, 420), Walnut.Lit(0.06f), 8, 7);
        var shaft = new SKRect(40, 40, 360, 380);
        p.Blend(shaft, new(24, 16, 26), new(70, 40, 42));
        p.Hollow(shaft, 30);
        foreach (var x in new[] { 110f, 290 })
            p.Line(x, 40, x, 380, new(176, 134, 90), 8);
        if (state is Lift.BagTooLow or Lift.BagHauledUp)
            using (p.Inside(shaft))
            using (p.At(200, state == Lift.BagTooLow ? 470 : 320, 0, 0.62f))
                LiftView.Bag(p);
        if (state == Lift.Shut)
            for (var i = 0; i < 8; i++)
                p.Form(Paths.Rect(40, 40 + i * 42.5f, 320, 42), Walnut.Lit(i % 2 * 0.08f), 4);
        p.Form(Paths.Rect(160, 350, 80, 24), Brass, 8);
    }

    /// <summary>Six brass bars and nine screws before a small door; 360 wide and 400 high.</summary>
    public static void BarredCupboard(Painter p, bool hasBars, bool isOpen = false)
    {
        p.Plate(new SKRect(0, 0, 360, 400), Walnut.Lit(-0.06f), 8, 7);
        var leaf = new SKRect(34, 34, 326, 366);
        if (isOpen)
        {
            p.Blend(leaf, new(44, 20, 34), new(96, 50, 56));
            p.Hollow(leaf, 30);
            Cushion(p, leaf.MidX, leaf.Bottom, leaf.Width * 0.92f);
            return;
        }
        p.Panel(leaf, Walnut.Lit(0.1f), 10);
        p.Keyhole(270, 206, 26, Copper);
        if (hasBars)
            BarsBoard.Draw(p, new SKRect(50, 56, 310, 344), 32);
    }

    /// <summary>A woollen cushion, so that not even a key makes a sound.</summary>
    public static void Cushion(Painter p, float x, float foot, float width)
    {
        using var place = p.At(x, foot, 0, width / 200);
        var wool = new Material(new(238, 214, 186), Grain.Cloth);
        using var cushion = Paths.Parse("M-96 -6C-108 -40 -60 -54 0 -54C60 -54 108 -40 96 -6C60 4 -60 4 -96 -6Z");
        p.Form(cushion, wool, 12, 8);
        using (p.Inside(cushion))
            for (var i = -6; i <= 6; i++)
                p.SoftLine(Paths.Parse($"M{i * 16} -60C{i * 19} -36 {i * 19} -16 {i * 17} 6"),
                    wool.Color.Lit(-0.35f).Fade(0.6f), 2.4f, 0.8f);
    }

    /// <summary>Padded like a sofa, so that nothing is heard; 340 wide and 1160 high.</summary>
    public static void PaddedDoor(Painter p, SKRect r)
    {
        var felt = new Material(new(142, 58, 80), Grain.Leather, 1, 0.5f, 0.05f);
        p.Plate(r, Walnut, 8, 7);
        var field = r.Shrink(r.Width * 0.06f);
        p.Form(field, felt, 20);
        using var clip = p.Inside(field);
        var step = r.Width * 0.23f;
        for (var row = 0; row * step * 0.8f < field.Height + step; row++)
            for (var i = -1; i < 6; i++)
            {
                var (x, y) = (field.Left + (i + row % 2 * 0.5f) * step, field.Top + row * step * 0.8f);
                foreach (var way in new[] { 1, -1 })
                {
                    p.SoftLine(Paths.Parse($"M{x} {y}L{x + way * step / 2} {y + step * 0.8f}"),
                        felt.Color.Lit(-0.7f), step * 0.09f, step * 0.03f);
                    p.SoftLine(Paths.Parse($"M{x + step * 0.08f} {y + step * 0.02f}"
                        + $"L{x + way * step / 2 + step * 0.08f} {y + step * 0.8f}"),
                        felt.Color.Lit(0.3f).Fade(0.5f), step * 0.05f, step * 0.03f);
                }
                p.Ball(x, y, step * 0.08f, Brass);
            }
    }

    /// <summary>"Noise". A finger on two lips; 200 wide and 150 high.</summary>
    public static void Notice(Painter p)
    {
        p.Plate(new SKRect(0, 0, 200, 150), Enamel, 10, 4);
        p.Line(Paths.Box(new SKRect(10, 10, 190, 140), 6), new(176, 44, 50), 5);
        p.Engrave("game-icons:trumpet", 100, 75, 96, new(52, 34, 44), depth: 1);
        p.Line(44, 122, 156, 28, new(196, 44, 50), 11);
    }

    /// <summary>A red lamp that lets paper sleep; 220 wide and high.</summary>
    public static void RedLamp(Painter p)
    {
        p.Form(Paths.Rect(90, 0, 40, 54), Iron, 6, upright: true);
        p.Form("M60 48L160 48L186 92L34 92Z", Iron, 5, 5);
        using var bulb = Paths.Oval(new SKRect(44, 74, 176, 196));
        p.Blend(bulb, new(80, 76), new(150, 190), new(255, 150, 120), new(240, 46, 40), new(170, 16, 30));
        p.Shining(bulb);
        p.Later(q => q.Glow(110, 136, 330, new(255, 50, 40), 0.6f));
        for (var i = 0; i < 4; i++)
            p.Line(Paths.Parse($"M{56 + i * 36} 88C{50 + i * 38} 130 {66 + i * 30} 176 110 204"), Iron.Color, 6);
    }
}
