using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level09;

/// <summary>What can be carried about the villa. Each is drawn once, for room, close-up and bar.</summary>
internal static class VillaThings
{
    public static readonly SKColor Red = new(204, 56, 54), Faded = new(214, 158, 138);
    private static readonly SKColor[] Pans = [new(214, 70, 62), new(240, 156, 70), new(246, 214, 96), new(98, 168, 104),
        new(64, 112, 190), new(142, 98, 176), new(120, 84, 66)];
    private static readonly Material Wicker = new(new(196, 146, 88), Grain.Wood, 0.6f, 0.8f),
        Card = new(new(206, 190, 168), Grain.Paper);

    private static readonly (float X, float Y, float Turn)[] KiteBows =
        [(-10, 10, 20), (24, 42, 60), (30, 82, -30), (34, 118, 40), (72, 138, 74)];

    public static Material Enamel(SKColor colour) => new(colour, Grain.None, Gloss: 0.35f);

    /// <summary>A bow saw.</summary>
    public static Figure Saw { get; } = new(new SKRect(-150, -104, 150, 8), p =>
    {
        var teeth = new System.Text.StringBuilder("M-138 -10L138 -10L138 0");
        for (var x = 130; x >= -138; x -= 12)
            teeth.Append($"L{x} {(x / 12 % 2 == 0 ? 7 : -2)}");
        p.Form(teeth + "Z", Material.Steel.Lit(0.25f), 1.5f, 2);
        using var bow = Paths.Parse("M-138 -4C-140 -60 -96 -96 -20 -96C60 -96 124 -80 138 -4");
        p.Line(bow, Red.Lit(-0.6f), 19);
        p.Line(bow, Red, 15);
        p.SoftLine(Paths.Parse("M-128 -40C-116 -80 -60 -96 20 -98"), SKColors.White.Fade(0.4f), 4, 1.5f);
        p.Form("M104 -60C124 -60 144 -34 148 2L130 4C126 -24 116 -40 98 -46Z", Material.Oak, 3, 3);
    });

    public static Figure Ladder { get; } = new(new SKRect(-46, -300, 46, 0), p =>
    {
        var wood = Material.Oak.Of(new(214, 162, 104));
        for (var i = 0; i < 7; i++)
            p.Form(Paths.Rect(-36, -276 + i * 40, 72, 12), wood.Lit(0.08f), 4);
        foreach (var x in new[] { -46f, 32 })
            p.Form(Paths.Rect(x, -300, 14, 300), wood, 4, upright: true);
    });

    /// <summary>A lever of brass with a square pin.</summary>
    public static Figure Handle { get; } = new(new SKRect(-46, -38, 150, 38), p =>
    {
        var brass = Material.Brass with { Gloss = 1 };
        p.Form(Paths.Rect(-46, -10, 40, 20), Material.Steel, 2);
        p.Form("M0 -16C50 -22 90 -14 128 -10C150 -8 152 12 136 16C124 18 120 8 108 8C80 8 50 14 0 18Z", brass, 5, 4);
        p.Ball(-2, 0, 32, brass);
        p.Ball(-2, 0, 16, brass.Lit(0.15f));
    });

    /// <summary>Eight notches, and a knob at its end.</summary>
    public static Figure Rod { get; } = new(new SKRect(-160, -24, 160, 24), p =>
    {
        var brass = Material.Brass with { Gloss = 1 };
        p.Form(Paths.Rect(-150, -12, 296, 24), brass, 8);
        for (var i = 0; i < 8; i++)
            p.Form(Paths.Rect(-108 + i * 29, -14, 9, 28), brass.Lit(-0.35f), 2);
        p.Ball(-144, 0, 22, brass);
    });

    /// <summary>Its tail has five bows.</summary>
    public static Figure Kite { get; } = new(new SKRect(-96, -250, 118, 176), p =>
    {
        p.Strand("M0 -20C-30 26 60 40 30 78C-4 118 90 120 62 168", new(226, 206, 176), 4);
        foreach (var (x, y, turn) in KiteBows)
            using (p.At(x, y, turn))
                Bow(p, 0.42f, Red);
        using (var sheet = Paths.Parse("M0 -250L96 -150L0 -10L-96 -150Z"))
        {
            p.Form(sheet, new(Faded, Grain.Cloth), 3, 6);
            using (p.Inside(sheet))
            {
                p.Fill(Paths.Parse("M0 -250L96 -150L0 -150Z"), new(228, 200, 150));
                p.Fill(Paths.Parse("M-96 -150L0 -150L0 -10Z"), new(152, 164, 178));
                p.Line(-96, -150, 96, -150, new(148, 108, 86), 5);
                p.Line(0, -250, 0, -10, new(148, 108, 86), 5);
            }
            p.Raise(sheet, 2);
        }
    });

    /// <summary>A ribbon tied to a bow, about 100 wide.</summary>
    public static void Bow(Painter p, float scale, SKColor colour)
    {
        using var size = p.At(0, 0, 0, scale);
        foreach (var side in new[] { -1, 1 })
        {
            using var loop = Paths.Parse("M0 0C14 -30 48 -38 56 -20C60 0 58 20 48 26C30 28 12 14 0 0Z", 0, 0, side, 1);
            p.Form(loop, new(colour, Grain.Cloth, 0.5f, 0.4f), 3, 3);
            p.Line(side * 8, 0, side * 40, -8, colour.Lit(-0.45f).Fade(0.7f), 4);
        }
        p.Ball(0, 0, 13, new(colour.Lit(-0.1f), Grain.None));
    }

    public static Figure Poker { get; } = new(new SKRect(-22, -300, 30, 0), p =>
    {
        var iron = Material.Iron.Lit(0.3f) with { Gloss = 0.7f };
        p.Form(Paths.Rect(-6, -230, 12, 226), iron, 5, upright: true);
        p.Line(Paths.Parse("M0 -34C18 -36 26 -24 24 -8"), iron.Color, 10);
        p.Form(Paths.Rect(-10, -286, 20, 60), Material.Brass, 8, upright: true);
        p.Ball(0, -288, 13, Material.Brass);
    });

    public static Figure ArchiveKey { get; } =
        new(new SKRect(-84, -34, 84, 34), p => p.Put(new Prop(Keys.Old(Material.Steel.Lit(0.35f))), 0, 30, 60, Footing.Free));

    public static Figure TinyKey { get; } =
        new(new SKRect(-84, -34, 84, 34), p => p.Put(new Prop(Keys.Flat(Material.Brass)), 0, 32, 64, Footing.Free));

    public static Figure CabinetKey { get; } = new(new SKRect(-84, -34, 116, 62), p =>
    {
        p.Put(new Prop(Keys.Old(Material.Copper.Lit(0.1f))), 0, 30, 60, Footing.Free);
        p.Strand("M-60 12C-50 50 -10 58 30 44", new(92, 150, 160), 7);
        p.Form("M28 28L104 36L100 58L28 56Z", Card, 3, 3);
    });

    public static Figure Spanner { get; } = Tools.Spanner();

    /// <summary>Shut, with a padlock that means it.</summary>
    public static Figure Basket { get; } = new(new SKRect(-150, -196, 150, 0), p =>
    {
        BasketBody(p);
        p.Form("M-150 -118L-140 -146L140 -146L150 -118Z", Wicker.Lit(0.08f), 4, 5);
        p.Form(Paths.Rect(-18, -134, 36, 50), Material.Leather, 4);
        p.Put(new Prop(Padlocks.Heavy(Material.Brass)), 0, -26, 66, Footing.Hanging);
    });

    public static void BasketBody(Painter p)
    {
        using (var handle = Paths.Parse("M-84 -140C-84 -206 84 -206 84 -140"))
        {
            p.Line(handle, Wicker.Color.Lit(-0.5f), 17);
            p.Line(handle, Wicker.Color.Lit(0.1f), 12);
        }
        using var body = Paths.Parse("M-146 -122L146 -122L126 0L-126 0Z");
        p.Form(body, Wicker, 4, 7);
        using var inside = p.Inside(body);
        for (var row = 0; row < 7; row++)
            for (var i = -8; i < 9; i++)
                p.Form(Paths.Rect(i * 18 + row % 2 * 9 - 8, -120 + row * 18, 16, 15), Wicker.Lit(row % 2 * 0.1f), 6);
    }

    /// <summary>Shut, its clasp in front.</summary>
    public static Figure Paintbox { get; } = new(new SKRect(-130, -84, 130, 84), p =>
    {
        p.Form(Paths.Rect(-126, -80, 252, 160), Enamel(new(240, 232, 214)), 16);
        p.Form(Paths.Rect(-112, -66, 224, 132), Enamel(new(96, 156, 180)), 10);
        for (var i = 0; i < Pans.Length; i++)
            p.Ball(-78 + i * 26, -8 + (i % 2 * 2 - 1) * 13, 11, Enamel(Pans[i]));
        p.Form(Paths.Rect(-20, 62, 40, 22), Material.Brass, 5);
    });

    /// <summary>Open: seven colours, of which the blue one is used up, and three brushes.</summary>
    public static void OpenPaintbox(Painter p)
    {
        p.Form(Paths.Rect(-420, -290, 840, 270), Enamel(new(214, 224, 220)), 22);
        p.Form(Paths.Rect(-390, -262, 780, 214), Enamel(new(242, 240, 230)), 12);
        foreach (var (x, y, colour) in new[] { (-270f, -160f, Pans[0]), (-170, -190, Pans[4]), (-60, -140, Pans[4].Lit(0.3f)),
            (60, -180, Pans[4].Lit(-0.1f)), (190, -150, Pans[2]), (290, -190, Pans[3]) })
            using (var blot = Paths.Parse("M-46 0C-40 -30 -6 -34 18 -26C44 -20 56 2 38 20C16 36 -38 34 -46 0Z", x, y))
                p.Fill(blot, colour.Fade(0.45f));
        p.Form(Paths.Rect(-430, -20, 860, 310), Enamel(new(240, 232, 214)), 22);
        for (var i = 0; i < Pans.Length; i++)
        {
            var pan = Paths.Rect(-396 + i * 115, 6, 102, 100);
            p.Fill(pan, new(196, 198, 200), 10);
            p.Sink(pan, 5, 10);
            if (i != 4)
                p.Form(pan.Shrink(9), new(Pans[i], Grain.Paper, 0.6f, 0.5f, 0.2f), 8);
            else
                p.SoftLine(Paths.Parse($"M{pan.Left + 12} {pan.Bottom - 14}L{pan.Right - 14} {pan.Bottom - 14}"),
                    Pans[4].Fade(0.8f), 9, 2);
        }
        var tray = Paths.Rect(-396, 128, 792, 140);
        p.Fill(tray, new(206, 206, 204), 14);
        p.Sink(tray, 5, 14);
        for (var i = 0; i < 3; i++)
            using (p.At(-330 + i * 12, 156 + i * 42))
                Brush(p, new[] { Pans[0], Pans[3], Pans[2] }[i]);
    }

    /// <summary>Lying, its hair at the right; about 620 long.</summary>
    public static void Brush(Painter p, SKColor handle)
    {
        p.Form("M0 -5L420 -12L420 12L0 5Z", new(handle, Grain.Wood, 0.6f, 0.4f, 0.4f), 3, 4);
        p.Form(Paths.Rect(416, -13, 90, 26), Material.Steel.Lit(0.3f), 3);
        p.Form("M504 -13C550 -20 580 -6 622 2C580 10 546 20 504 13Z", new(new(112, 72, 52), Grain.Cloth), 2, 3);
    }

    public static Figure TinPlate { get; } = new(new SKRect(-112, -112, 112, 112), p =>
    {
        using (var rim = Paths.Circle(0, 0, 110))
            p.Form(rim, Enamel(new(240, 240, 234)), 5, 6);
        using (var edge = Paths.Circle(0, 0, 104))
            p.Line(edge, new(52, 96, 176), 9);
        using var well = Paths.Circle(0, 0, 74);
        p.Fill(well, new(226, 228, 226));
        p.Sink(well, 4);
    });

    /// <summary>The same as it stands on the ground.</summary>
    public static void PlateOnGround(Painter p, float x, float y, float width, bool isFull)
    {
        using var place = p.At(x, y, 0, width / 220);
        using (var rim = Paths.Oval(new SKRect(-110, -34, 110, 34)))
            p.Form(rim, Enamel(new(240, 240, 234)), 5, 6);
        using (var edge = Paths.Oval(new SKRect(-102, -30, 102, 29)))
            p.Line(edge, new(52, 96, 176), 7);
        using (var well = Paths.Oval(new SKRect(-76, -20, 76, 20)))
            p.Sink(well, 3);
        if (!isFull)
            return;
        for (var i = 0; i < 7; i++)
            Biscuit(p, -48 + i % 4 * 30 + i / 4 * 18, -8 - i / 4 * 18, 25);
    }

    public static void Biscuit(Painter p, float x, float y, float radius)
    {
        using var round = Paths.Oval(Paths.Rect(x - radius, y - radius * 0.6f, radius * 2, radius * 1.2f));
        p.Form(round, new(new(222, 170, 100), Grain.Stone, 0.5f), radius * 0.1f, radius * 0.12f);
        var dice = p.Dice(round.Bounds);
        for (var i = 0; i < 7; i++)
            p.Ball(x + dice.Between(-0.6f, 0.6f) * radius, y + dice.Between(-0.3f, 0.3f) * radius, radius * 0.08f,
                new(new(246, 222, 170), Grain.None));
    }

    /// <summary>A paper bag, and what looks out of it.</summary>
    public static Figure Biscuits { get; } = new(new SKRect(-86, -206, 86, 0), p =>
    {
        foreach (var (x, y) in new[] { (-36f, -172f), (30, -178), (-4, -186) })
            Biscuit(p, x, y, 34);
        p.Drape("M-76 -166C-60 -150 -40 -170 -20 -156C0 -170 20 -150 40 -164C56 -152 66 -158 78 -168L84 0L-84 0Z",
            new(new(206, 168, 122), Grain.Paper), 7, "M-50 -150L-56 0", "M46 -150L54 0", "M-6 -150L-10 -40");
        p.Print("game-icons:wheat", 0, -72, 74, new(150, 100, 62));
    });

    /// <summary>An iron crank with a red grip, and a square socket.</summary>
    public static Figure Crank { get; } = new(new SKRect(-124, -112, 130, 44), p =>
    {
        var iron = Material.Steel.Lit(0.1f);
        using (var arm = Paths.Parse("M-90 0L64 0L64 -80"))
        {
            p.Line(arm, iron.Color.Lit(-0.6f), 27);
            p.Line(arm, iron.Color.Lit(0.1f), 21);
        }
        p.Ball(-90, 0, 34, iron);
        p.Fill(Paths.Rect(-102, -12, 24, 24), Tone.Shade);
        p.Form(Paths.Rect(44, -112, 84, 40), Enamel(Red), 16);
    });

    /// <summary>Long, with a hook of brass.</summary>
    public static Figure Pole { get; } = new(new SKRect(-24, -520, 24, 0), p =>
    {
        p.Form(Paths.Rect(-7, -470, 14, 470), Material.Oak.Of(new(206, 152, 98)), 5, upright: true);
        using (var hook = Paths.Parse("M0 -466L0 -500C0 -516 20 -516 20 -498L20 -486"))
        {
            p.Line(hook, Material.Brass.Color.Lit(-0.5f), 12);
            p.Line(hook, Material.Brass.Color.Lit(0.1f), 8);
        }
        p.Form(Paths.Rect(-10, -478, 20, 30), Material.Brass, 4);
    });

    /// <summary>A round bulb, its socket below; it stands at the place and is about 130 high.</summary>
    public static void Bulb(Painter p, bool isLit = false)
    {
        using (var glass =
            Paths.Parse("M-18 -40C-20 -58 -46 -66 -46 -94C-46 -120 -24 -136 0 -136C24 -136 46 -120 46 -94C46 -66 20 -58 18 -40Z"))
        {
            p.Form(glass, Material.Glass.Of(isLit ? new(255, 226, 150) : new(206, 222, 230)), 3, 3);
            p.Line(Paths.Parse("M-9 -42L-14 -88L-4 -78L4 -90L14 -78L9 -42"), isLit ? new(255, 252, 220) : new(96, 84, 96), 3);
            p.SoftLine(Paths.Parse("M-30 -106C-28 -118 -18 -124 -8 -126"), SKColors.White.Fade(0.9f), 7, 1.6f);
            if (isLit)
                p.Shining(glass);
        }
        for (var i = 0; i < 4; i++)
            p.Form(Paths.Rect(-20, -42 + i * 9, 40, 9), Material.Brass, 4);
        p.Ball(0, -3, 8, Material.Iron);
    }

    public static Figure Bulbs { get; } = new(new SKRect(-104, -142, 108, 4), p =>
    {
        using (p.At(-40, 0, -10))
            Bulb(p);
        using (p.At(42, 0, 12))
            Bulb(p);
    });

    /// <summary>A roll of film in a tin, its end out.</summary>
    public static Figure Film { get; } = new(new SKRect(-90, -92, 150, 92), p =>
    {
        p.Form("M20 58C70 56 100 70 148 62L148 90C100 98 60 90 10 90Z", new(new(56, 46, 62), Grain.None, Gloss: 0.5f), 2, 4);
        for (var i = 0; i < 9; i++)
            p.Fill(Paths.Rect(36 + i * 12, 66 + i % 2, 6, 5), new(232, 220, 196));
        using (var rim = Paths.Circle(0, 0, 88))
            p.Form(rim, Material.Steel.Lit(0.25f), 7, 8);
        using (var well = Paths.Circle(0, 0, 74))
        {
            p.Fill(well, new(64, 50, 66));
            p.Sink(well, 4);
        }
        for (var r = 66f; r > 30; r -= 8)
            p.Line(Paths.Circle(0, 0, r), new(110, 86, 96), 2.4f);
        p.Ball(0, 0, 27, Material.Steel.Lit(0.1f));
        p.Fill(Paths.Rect(-52, -70, 104, 34), new(240, 230, 206), 4);
        p.Text("41 – 60", 0, -44, 28, new(64, 48, 76));
    });

    /// <summary>Half a wooden tag. Both together say 48.</summary>
    /// <param name="isSeen">From its front, where the number stands.</param>
    public static Figure Half(bool isFirst, bool isSeen = true) => new(new SKRect(-70, -96, 70, 96), p =>
    {
        using var half = Paths.Parse(isFirst
            ? "M-66 -60L-34 -94L54 -94L64 -62L48 -30L68 2L50 40L64 94L-66 94Z"
            : "M-70 -94L40 -94L66 -60L66 94L-60 94L-74 40L-56 2L-76 -30L-60 -62Z");
        p.Form(half, Material.Oak.Of(new(222, 170, 108)), 6, 7);
        p.Ball(isFirst ? -30 : 34, -62, 11, Material.Brass);
        p.Ball(isFirst ? -30 : 34, -62, 6, new(Tone.Shade, Grain.None));
        if (isSeen)
            p.Text(isFirst ? "4" : "8", -4, 62, 132, new(96, 44, 40));
    });

    /// <summary>Upright, its sign on the cover.</summary>
    public static Figure Folder(SKColor card, string? sign, Action<Painter>? onCover = null) =>
        new(new SKRect(-100, -260, 100, 0), p =>
    {
        p.Form("M-92 -248L-40 -248L-28 -232L100 -232L100 -6L-92 -6Z", Card.Of(card.Lit(-0.25f)), 3, 6);
        for (var i = 0; i < 3; i++)
            p.Form(Paths.Rect(-90 + i * 3, -228 + i * 4, 184, 216), Material.Parchment.Lit(0.3f), 2);
        p.Form(Paths.Rect(-100, -216, 192, 216), Card.Of(card), 5);
        if (sign is not null)
            p.Print(sign, -4, -112, 112, new(92, 70, 84));
        onCover?.Invoke(p);
    });

    public static Figure File48 { get; } = Folder(new(178, 182, 190), "game-icons:feather");

    /// <summary>As long as nobody knows its sign.</summary>
    public static Figure SomeFile48 { get; } = Folder(new(178, 182, 190), null, p => p.Text("48", -4, -76, 96, new(92, 70, 84)));

    /// <summary>"Noon", a swallow, and a red ribbon round it all.</summary>
    public static Figure NoonFile { get; } = Folder(new(196, 180, 150), null, p =>
    {
        p.Text("Noon", 26, -150, 40, new(74, 56, 84));
        p.Swallow(50, -40, 34, Material.Brass.Color, 1.5f);
        p.Form(Paths.Rect(-52, -216, 18, 216), new(Red, Grain.Cloth, 0.5f), 2);
        p.Form(Paths.Rect(-100, -116, 192, 17), new(Red, Grain.Cloth, 0.5f), 2);
        using (p.At(-43, -108))
            Bow(p, 0.9f, Red);
    });

    /// <summary>The four strips that lay in the folder.</summary>
    public static Figure Photo { get; } = new(new SKRect(-200, -330, 210, 4), p =>
    {
        for (var i = 0; i < DarkPhoto.Strips - 1; i++)
            p.Put(new Prop(DarkPhoto.Strip(i)) { Turn = i * 5 - 8 }, -146 + i * 98, -4 - i % 2 * 8, 310, Footing.Lying);
    });

    // ---- the bag

    public static Figure Lens { get; } = new(new SKRect(-96, -150, 96, 130), p =>
    {
        using (p.At(0, 0, -34))
            p.Form(Paths.Rect(-14, 56, 28, 120), Material.Mahogany, 10, upright: true);
        using (var rim = Paths.Circle(0, -40, 92))
            p.Form(rim, Material.Brass, 6, 7);
        using var glass = Paths.Circle(0, -40, 74);
        p.Blend(glass, new SKPoint(-60, -100), new SKPoint(60, 30), new(220, 240, 250), new(150, 190, 220), new(190, 220, 236));
        p.Sink(glass, 5);
        p.SoftLine(Paths.Parse("M-48 -60C-44 -82 -26 -96 -8 -98"), SKColors.White, 9, 2);
    });

    public static Figure Coins { get; } = new(new SKRect(-84, -60, 84, 60), p =>
    {
        foreach (var (x, y, m) in new[] { (-36f, -8f, Material.Brass),
            (34, -16, Material.Steel.Lit(0.3f)), (6, 24, Material.Copper) })
        {
            using var coin = Paths.Circle(x, y, 36);
            p.Form(coin, m with { Gloss = 0.8f }, 4, 4);
            p.Engrave("game-icons:anchor", x, y, 40, m.Color.Lit(-0.3f), depth: 1.5f);
        }
    });

    /// <summary>A glass barrel full of ink, with a plunger.</summary>
    public static Figure PenFiller { get; } = new(new SKRect(-24, -180, 24, 0), p =>
    {
        p.Form(Paths.Rect(-20, -180, 40, 12), Material.Steel.Lit(0.2f), 5);
        p.Form(Paths.Rect(-5, -172, 10, 50), Material.Steel, 2, upright: true);
        var barrel = Paths.Rect(-18, -130, 36, 96);
        p.Form(barrel, Material.Glass, 8);
        p.Fill(new SKRect(-13, -92, 13, -40), new(42, 54, 130), 4);
        p.Form("M-10 -34L10 -34L3 0L-3 0Z", Material.Steel.Lit(0.2f), 2, 2);
    });

    public static Figure LetterKnife { get; } = new(new SKRect(-24, -220, 24, 0), p =>
    {
        p.Form("M0 -220C16 -170 16 -120 12 -84L-12 -84C-16 -120 -16 -170 0 -220Z", Material.Steel.Lit(0.3f), 3, 3, upright: true);
        p.Form(Paths.Rect(-24, -88, 48, 13), Material.Brass, 4);
        p.Form("M-11 -76L11 -76C18 -40 16 -16 0 0C-16 -16 -18 -40 -11 -76Z", Enamel(new(74, 150, 140)), 3, 3);
    });

    public static Figure Pen { get; } = new(new SKRect(-18, -220, 18, 0), p =>
    {
        p.Form(Paths.Rect(-14, -220, 28, 130), Enamel(new(126, 40, 60)), 12, upright: true);
        p.Form(Paths.Rect(-15, -102, 30, 13), Material.Brass, 3);
        p.Form("M-12 -90L12 -90L9 -44L-9 -44Z", Enamel(new(46, 40, 60)), 2);
        p.Form("M-9 -44L9 -44L0 0Z", Material.Brass.Lit(0.2f), 2, 2);
        p.Line(0, -30, 0, -6, Tone.Shade, 1.6f);
    });
}
