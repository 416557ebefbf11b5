using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12;

/// <summary>What the library keeps behind its round door. Each is drawn from its upper left corner, large enough to be looked at
/// from near.</summary>
internal static class TreasuryThings
{
    private static readonly Material Brass = Material.Brass, Steel = LibraryLight.Silver, Gold = Material.Gilt.Lit(0.1f),
        Blue = LibraryLight.Midnight, Walnut = Material.Walnut;

    public enum Stand { Empty, Covered, Mirror }

    /// <summary>A fork that holds a mirror; 260 wide and 600 high. The mirror's middle is at (130, 130).</summary>
    public static void MirrorStand(Painter p, Stand state)
    {
        foreach (var (x, y) in new[] { (24f, 590f), (236, 590), (130, 598) })
            p.Strand($"M130 420L{x} {y}", Brass.Color, 15);
        p.Form(Paths.Rect(119, 250, 22, 190), Brass, 7, upright: true);
        using (var fork = Paths.Parse("M130 262C10 250 4 170 22 126M130 262C250 250 256 170 238 126"))
        {
            p.Line(fork, Brass.Color.Lit(-0.6f), 20);
            p.Line(fork, Brass.Color, 15);
            using (p.At(-2, -3))
                p.Line(fork, Brass.Color.Lit(0.6f), 4);
        }
        foreach (var x in new[] { 22f, 238 })
            p.Ball(x, 122, 14, Brass);
        if (state == Stand.Mirror)
            using (p.At(130, 126, 0, 1.06f))
                LibraryThings.DrawMirror(p, 0);
        else if (state == Stand.Covered)
            StandCloth(p);
    }

    public static void StandCloth(Painter p) =>
        p.Drape("M130 8C190 8 240 60 244 130C252 200 236 270 246 330C206 352 174 322 140 348C104 328 58 350 16 328"
            + "C26 270 8 200 16 130C20 60 70 8 130 8Z",
            Material.Velvet.Of(new(132, 60, 92)), 18,
            "M92 26C62 110 84 220 62 336", "M152 22C146 120 160 230 140 344", "M200 50C214 140 192 240 210 338");

    /// <summary>A glass case on a round plinth; 500 wide and 540 high. What lies in it is painted by the caller.</summary>
    public static void GlassCase(Painter p, bool isOpen)
    {
        p.Form("M40 330L460 330L440 530C340 548 160 548 60 530Z", Blue.Lit(-0.1f), 7, 8, upright: true);
        for (var i = 0; i < 5; i++)
            p.Panel(new SKRect(72, 360, 428, 512).Cell(i, 5, 1, 14), Blue, 5, upright: true);
        p.Form(Paths.Rect(14, 302, 472, 36), Gold, 12);
        var glass = new SKRect(50, 30, 450, 304);
        p.Blend(glass, new(54, 66, 120), new(112, 128, 180));
        if (isOpen)
        {
            using var cushion = Paths.Parse("M90 290C80 250 140 232 250 232C360 232 420 250 410 290Z");
            p.Form(cushion, Material.Velvet.Of(new(134, 42, 62)), 7);
            p.Line(80, 250, 190, 60, SKColors.White.Fade(0.5f), 16);
        }
        else
            for (var i = 0; i < 9; i++)
                p.Form(Paths.Rect(54, 34 + i * 30, 392, 28), Steel.Lit(i % 2 * 0.08f - 0.16f), 4);
        foreach (var x in new[] { 40f, 444 })
            p.Form(Paths.Rect(x, 20, 16, 290), Gold, 5, upright: true);
        p.Form("M30 30L470 30L430 4L70 4Z", Gold, 5, 5);
        p.Engrave("game-icons:sun", 250, 318, 34, new(70, 46, 40), depth: 2);
    }

    /// <summary>A general in marble; 260 wide and 360 high. He wears a paper hat.</summary>
    public static void Bust(Painter p, bool hasHat, bool hasNose = true)
    {
        var marble = new Material(new(214, 216, 226), Grain.Stone, 1, 0.5f, 0.1f);
        p.Form("M74 300L186 300L198 356L62 356Z", marble.Lit(-0.16f), 6, 4, upright: true);
        p.Form("M20 300C20 234 66 222 98 212L162 212C194 222 240 234 240 300C180 318 80 318 20 300Z", marble, 7,
            5, upright: true);
        p.Form("M98 168L162 168L168 228L92 228Z", marble.Lit(-0.1f), 5, upright: true);
        using (var head =
            Paths.Parse("M130 54C180 54 190 92 186 132C182 174 160 204 130 206C100 204 78 174 74 132C70 92 80 54 130 54Z"))
            p.Form(head, marble, 7, 4, upright: true);
        foreach (var x in new[] { 106f, 154 })
        {
            p.Line(Paths.Parse($"M{x - 15} 108C{x - 6} 98 {x + 6} 98 {x + 15} 108"), Tone.Shade.Fade(0.55f), 6);
            p.Fill(Paths.Oval(new SKRect(x - 10, 112, x + 10, 124)), marble.Color.Lit(-0.45f));
        }
        if (hasNose)
            p.Form("M123 108L137 108L146 148L114 148Z", marble.Lit(0.08f), 4, 3, upright: true);
        else
            p.Fill(Paths.Parse("M122 126L138 122L144 146L116 148Z"), marble.Color.Lit(-0.5f));
        p.Form("M130 154C146 146 176 156 186 148C178 170 150 174 130 166C110 174 82 170 74 148C84 156 114 146 130 154Z",
            marble.Lit(0.1f), 4, 3);
        foreach (var (x, y) in new[] { (78f, 262f), (108, 274) })
        {
            p.Fill(Paths.Rect(x - 8, y - 24, 16, 20), new(176, 56, 62));
            p.Ball(x, y, 12, Gold);
        }
        if (hasHat)
            PaperHat(p);
    }

    public static void PaperHat(Painter p)
    {
        p.Form("M130 -24L224 82C190 98 70 98 36 82Z", Material.Parchment.Of(new(240, 234, 216)), 4, 6);
        p.Form("M30 74C80 96 180 96 230 74L224 98C180 116 80 116 36 98Z", Material.Parchment.Of(new(250, 244, 228)), 3, 3);
        for (var i = 0; i < 4; i++)
            p.Line(100 - i * 14, 20 + i * 16, 156 + i * 15, 20 + i * 16, new SKColor(70, 66, 84).Fade(0.5f), 5);
    }

    /// <summary>It stands at attention; 270 wide and 800 high. A gauntlet holds a screwdriver.</summary>
    public static void Armour(Painter p, bool hasScrewdriver)
    {
        foreach (var way in new[] { 1, -1 })
            using (p.In(SKMatrix.CreateScale(way, 1, 135, 0)))
            {
                p.Form("M140 440L190 440L184 600L146 600Z", Steel.Lit(-0.1f), 6, 4, upright: true);
                p.Form("M146 596L184 596L180 750L150 750Z", Steel, 6, 4, upright: true);
                p.Ball(165, 600, 23, Steel.Lit(0.08f));
                p.Form("M146 744L186 744C206 760 214 780 210 792L146 792Z", Steel.Lit(-0.06f), 5, 4);
                p.Form("M200 200C232 210 240 250 236 330L204 330C204 280 200 240 190 220Z", Steel.Lit(-0.08f), 6,
                    4, upright: true);
                p.Ball(208, 204, 32, Steel.Lit(0.04f));
            }
        p.Form("M135 170C190 170 212 190 210 250C208 330 190 390 174 400L96 400C80 390 62 330 60 250C58 190 80 170 135 170Z",
            Steel, 8, 6, upright: true);
        p.Line(135, 186, 135, 394, Tone.Shade.Fade(0.5f), 5);
        p.Form("M82 394L188 394L206 462C170 480 100 480 64 462Z", Steel.Lit(-0.12f), 6, 5, upright: true);
        foreach (var y in new[] { 416f, 438 })
            p.Line(76, y, 194, y, Tone.Shade.Fade(0.5f), 4);
        p.Form("M80 92C80 26 190 26 190 92L186 168C160 186 110 186 84 168Z", Steel.Lit(0.04f), 7, 5, upright: true);
        p.Fill(Paths.Rect(94, 92, 82, 13), Tone.Shade, 5);
        for (var i = 0; i < 5; i++)
            p.Fill(Paths.Rect(110 + i * 11, 124, 5, 24), Tone.Shade.Fade(0.8f), 2);
        using (var plume = Paths.Parse("M132 42C120 0 60 -8 24 30C50 22 66 30 70 44C90 34 116 40 132 54Z"))
            p.Form(plume, Material.Velvet.Of(new(178, 58, 62)), 5, 4);
        if (hasScrewdriver)
            p.Put(LibraryThings.Screwdriver with { Turn = 12 }, 224, 400, 150, Footing.Free);
        foreach (var x in new[] { 50f, 220 })
        {
            p.Form(Paths.Rect(x - 26, 322, 52, 58), Steel.Lit(0.08f), 14);
            for (var i = 0; i < 3; i++)
                p.Line(x - 22, 338 + i * 13, x + 22, 338 + i * 13, Tone.Shade.Fade(0.55f), 3);
        }
    }

    /// <summary>A crown of paste between two lamps that light it; 360 wide and 280 high.</summary>
    public static void Showcase(Painter p, bool hasRound, bool hasLong)
    {
        p.Form(new SKRect(0, 0, 360, 280), Walnut.Lit(0.04f), 10);
        var inside = new SKRect(18, 18, 342, 246);
        p.Blend(inside, new(60, 44, 86), new(34, 30, 66));
        p.Hollow(inside, 22);
        if (hasLong)
            p.Put(LibraryThings.LongLamp with { Turn = 90 }, 270, 150, 150, Footing.Free);
        using (var cushion = Paths.Parse("M84 236C80 204 130 196 180 196C230 196 280 204 276 236Z"))
            p.Form(cushion, Material.Velvet.Of(new(126, 46, 84)), 6);
        p.Form("M106 206L94 122L134 162L154 104L180 156L206 104L226 162L266 122L254 206C220 218 140 218 106 206Z", Gold, 5, 5);
        foreach (var (x, color) in new[] { (124f, new SKColor(200, 54, 66)), (180, new(70, 150, 200)), (236, new(84, 176, 110)) })
            p.Ball(x, 188, 11, new(color, Grain.None, Gloss: 0.9f));
        if (hasRound)
            p.Put(LibraryThings.RoundLamp with { Turn = 180 }, 180, 104, 86, Footing.Free);
    }

    public enum Lid { Shut, Open, Empty }

    /// <summary>Its horn was confiscated; 330 wide and 300 high.</summary>
    public static void Gramophone(Painter p, bool isOpen, bool hasCrank = true)
    {
        if (isOpen)
            p.Form("M30 0L300 0L316 120L14 120Z", Walnut.Lit(-0.16f), 6, 6);
        p.Form("M14 116L316 116L330 170L0 170Z", Material.Velvet.Of(new(46, 92, 84)), 4);
        if (isOpen)
        {
            p.Fill(Paths.Oval(new SKRect(60, 118, 220, 166)), new(34, 30, 44));
            p.Fill(Paths.Oval(new SKRect(122, 136, 158, 148)), new(196, 92, 60));
            if (hasCrank)
                p.Put(LibraryThings.Crank, 254, 162, 40, Footing.Lying);
        }
        else
            p.Form("M10 84L320 84L330 172L0 172Z", Walnut.Lit(0.1f), 7, 5);
        p.Form(Paths.Rect(0, 166, 330, 128), Walnut, 8);
        p.Panel(Paths.Rect(24, 186, 282, 88), Walnut.Lit(0.06f), 8);
        p.Engrave("game-icons:musical-notes", 165, 230, 58, Brass.Color, depth: 2);
    }

    /// <summary>It presses one book; 400 wide and 380 high. A bar turns its head.</summary>
    public static void BookPress(Painter p, bool hasBar)
    {
        p.Form(Paths.Rect(0, 326, 400, 50), Material.Iron.Lit(0.1f), 8);
        foreach (var x in new[] { 20f, 344 })
            p.Form(Paths.Rect(x, 66, 36, 272), Material.Iron.Lit(0.16f), 8, upright: true);
        p.Form("M6 56C90 20 310 20 394 56L394 112L6 112Z", Material.Iron.Lit(0.2f), 8, 6);
        p.Form(Paths.Rect(178, 34, 44, 190), Steel, 5, upright: true);
        for (var y = 118; y < 218; y += 13)
            p.Line(179, y, 221, y + 6, Tone.Shade.Fade(0.6f), 5);
        p.Form(Paths.Rect(150, -2, 100, 46), Brass, 10);
        p.Fill(PressHole, Tone.Shade, 3);
        if (hasBar)
            p.Put(LibraryThings.SteelBar with { Turn = 90 }, 200, 170, 300, Footing.Free);
        p.Form(Paths.Rect(66, 214, 268, 34), Material.Iron.Lit(0.24f), 6);
        p.Form(Paths.Rect(80, 248, 240, 78), Material.Leather.Of(new(122, 44, 50)), 8);
        p.Fill(Paths.Rect(86, 262, 240, 50), Material.Parchment.Color);
        for (var i = 0; i < 5; i++)
            p.Line(88, 268 + i * 9, 324, 268 + i * 9, Tone.Shade.Fade(0.25f), 2);
    }

    public static readonly SKRect PressHole = new(185, 8, 215, 34);

    /// <summary>Iron bands and a lock with three wheels; 500 wide and 300 high.</summary>
    /// <param name="isRight">Its wheels show what opens it.</param>
    public static void Chest(Painter p, Lid lid, bool isRight = false)
    {
        var wood = Material.Oak.Of(new(124, 78, 62));
        if (lid == Lid.Shut)
            p.Form("M14 126C14 20 80 4 250 4C420 4 486 20 486 126Z", wood.Lit(0.08f), 8, 6);
        else
        {
            p.Form("M34 -60C60 -90 440 -90 466 -60L486 118L14 118Z", wood.Lit(-0.3f), 8, 6);
            p.Fill(Paths.Rect(22, 94, 456, 50), new(54, 38, 44));
            for (var i = 0; i < 44; i++)
                p.Strand($"M{30 + i * 10} {126 - i * 7 % 22}"
                    + $"C{46 + i * 10} {100 + i * 5 % 20} {60 + i * 9} {132 - i % 12} {74 + i * 9} {112 + i * 3 % 16}",
                    new(226, 186, 106), 4);
            if (lid == Lid.Open)
                p.Put(LibraryThings.ColdLamp, 250, 140, 124, Footing.Free);
        }
        p.Form(Paths.Rect(10, 122, 480, 170), wood, 8);
        foreach (var x in new[] { 44f, 420 })
        {
            p.Form(Paths.Rect(x, lid == Lid.Shut ? 14 : 122, 36, lid == Lid.Shut ? 278 : 170), Material.Iron.Lit(0.16f),
                4, upright: true);
            for (var y = 146; y < 290; y += 42)
                p.Rivet(x + 18, y, 7, Material.Iron.Lit(0.2f));
        }
        if (lid != Lid.Shut)
            return;
        p.Plate(ChestLock, Brass, 12, 5);
        ChestWheels(p, isRight ? ["gorilla", "octopus", "egyptian-bird"] : ["octopus", "octopus", "octopus"]);
        p.Fill(Paths.Rect(ChestLock.Left + 18, ChestLock.Top + 12, ChestLock.Width - 36, 24), Tone.Shade.Fade(0.6f), 4);
    }

    public static void ChestWheels(Painter p, params string[] animals)
    {
        for (var i = 0; i < animals.Length; i++)
        {
            var cell = new SKRect(ChestLock.Left + 14, ChestLock.Top + 44, ChestLock.Right - 14, ChestLock.Bottom - 12)
                .Cell(i, 3, 1, 8);
            p.Fill(cell, new(238, 224, 190), 5);
            p.Print($"game-icons:{animals[i]}", cell.MidX, cell.MidY, 40, new(56, 36, 44));
        }
    }

    public static readonly SKRect ChestLock = new(150, 96, 350, 222);

    /// <summary>Lacquer, rails, and a brass beetle far from home; 400 wide and 560 high.</summary>
    public static void BeetleCabinet(Painter p, bool isOpen = false)
    {
        var lacquer = new Material(new(38, 96, 96), Grain.None, Gloss: 0.35f);
        foreach (var x in new[] { 26f, 336 })
            p.Form($"M{x} 470L{x + 38} 470L{x + 28} 556L{x + 10} 556Z", Material.Walnut, 4, upright: true);
        p.Form(new SKRect(8, 20, 392, 484), lacquer, 12);
        p.Moulding(new SKRect(-4, 0, 404, 30), Gold);
        var lid = new SKRect(30, 52, 370, 300);
        p.Sink(lid, 6, 10);
        if (isOpen)
        {
            p.Shape(lid, Material.Velvet.Of(new(82, 38, 96)), 10);
            p.Hollow(lid, 34, 10);
        }
        else
        {
            BeetleBoard.Lid(p, new(62, 82), 55, 62);
            Beetle(p, 62, 206, 0.5f);
        }
        for (var i = 0; i < 3; i++)
        {
            p.Panel(Paths.Rect(32, 322 + i * 50, 336, 42), lacquer.Lit(0.06f), 5);
            p.Ball(200, 343 + i * 50, 8, Gold);
        }
    }

    /// <summary>It wants to go home. It looks up, about (x, y), 100 long.</summary>
    public static void Beetle(Painter p, float x, float y, float scale)
    {
        using var place = p.At(x, y, 0, scale);
        foreach (var way in new[] { 1, -1 })
        {
            foreach (var (from, to) in new[] { (-14f, -30f), (6, 8), (24, 42) })
                p.Line(Paths.Parse($"M{way * 20} {from}L{way * 42} {(from + to) / 2}L{way * 50} {to}"), new(94, 58, 34), 6);
            p.Line(Paths.Parse($"M{way * 8} -46C{way * 12} -58 {way * 20} -62 {way * 24} -66"), new(94, 58, 34), 4);
        }
        using (var head = Paths.Circle(0, -36, 17))
            p.Form(head, Brass.Lit(-0.2f), 3, 3);
        using (var shell = Paths.Parse("M0 -30C34 -28 38 44 0 54C-38 44 -34 -28 0 -30Z"))
            p.Form(shell, Brass.Lit(0.1f), 5, 5);
        p.Line(0, -26, 0, 50, new(94, 58, 34), 4);
        foreach (var (dx, dy) in new[] { (-15f, -4f), (15, -4), (-14, 22), (14, 22) })
            p.Ball(dx, dy, 5, new(new(42, 120, 116), Grain.None, Gloss: 0.8f));
    }

    /// <summary>White gloves in pairs; 330 wide and 220 high.</summary>
    public static void GloveBox(Painter p, bool hasCloth)
    {
        p.Form(new SKRect(0, 40, 330, 220), Walnut.Lit(0.1f), 8);
        var inside = new SKRect(16, 52, 314, 176);
        p.Blend(inside, new(38, 32, 52), new(72, 60, 76));
        for (var i = 0; i < 3; i++)
            p.Put(new Prop("gloves") { Tint = new(255, 250, 244), Saturation = 0 }, 62 + i * 58, 170, 112, Footing.Lying);
        if (hasCloth)
            p.Put(LibraryThings.Cloth, 262, 172, 84, Footing.Lying);
        p.Form(new SKRect(0, 166, 330, 220), Walnut.Lit(0.16f), 6);
        p.Plate(Paths.Rect(130, 178, 70, 28), Brass, 4, 2);
    }
}
