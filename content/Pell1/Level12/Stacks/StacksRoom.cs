using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12;

/// <summary>No hour at all. A gorge of books, two steep walls that lean together, and far up a grey slit of sky.</summary>
internal sealed class StacksRoom : Room
{
    private const float Top = 190, Foot = 780, Near = 1120;

    private static readonly SKPoint LeftFoot = new(556, Foot), LeftTop = new(886, Top),
        RightFoot = new(1364, Foot), RightTop = new(1034, Top);
    private static readonly Material Wood = Material.Walnut.Of(new(112, 62, 48)), Stone = Material.Granite.Of(new(112, 82, 84));
    private static readonly SKColor[] Bindings =
        [new(150, 50, 46), new(36, 104, 112), new(172, 112, 64), new(118, 38, 46), new(46, 82, 98), new(196, 146, 78)];

    public static readonly SKRect Door = Paths.Rect(862, 226, 196, 196);

    private static readonly SKRect Cupboard = Paths.Rect(1482, 262, 194, 566), Cards = Paths.Rect(1150, 500, 232, 290);

    private static readonly StacksRoom View = new();
    public static Painting Ground { get; } = View.Background("stacks");
    public static Painting RoundDoorOpen { get; } = View.Part("round-door-open");
    public static Painting GlobeMap { get; } = View.Part("globe-map");
    public static Painting HookInTheOpenCupboard { get; } =
        View.Part("hook-in-the-open-cupboard");
    public static Painting TubeInTheOpenCupboard { get; } =
        View.Part("tube-in-the-open-cupboard");
    public static Painting CupboardOpen { get; } = View.Part("cupboard-open");
    public static Painting SnoringBook { get; } = View.Part("snoring-book");
    public static Painting Ladder { get; } = View.Part("ladder");
    public static Painting PoleOnTheLadder { get; } = View.Part("pole-on-the-ladder");
    public static Painting LadderOnTwoWheels { get; } = View.Part("ladder-on-two-wheels");
    public static Painting PicnicWithCorkscrew { get; } = View.Part("picnic-with-corkscrew");
    public static Painting Picnic { get; } = View.Part("picnic");
    public static Painting OwlsBeads { get; } = View.Part("owls-beads");
    public static Painting OwlsStamp { get; } = View.Part("owls-stamp");

    protected override Stage Stage { get; } =
        new(Left: 556, Ceiling: Top, Right: 1364, Floor: Foot) { Eye = new SKPoint(960, 590), Distance = 1300, Detail = 2 };

    protected override Finish Finish { get; } = new(new SKColor(52, 12, 44), Contrast: 0.22f, Bloom: 0.5f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(112, 100, 112), new(92, 70, 80));
        s.Lamp(600, 470, 420, new(255, 184, 96), 1.25f, reach: 520, size: 40);
        s.Lamp(960, 120, 200, new(176, 204, 226), 0.5f, reach: 380, size: 90);
        s.Lamp(1260, 640, 560, new(255, 190, 110), 0.45f, reach: 360);
        s.Lamp(860, 620, 860, new(255, 188, 108), 0.75f, reach: 360, size: 60);

        s.Floor((p, r) => p.Blocks(r, Stone, 120, 90, 5));
        s.OnBack(Sky);
        s.On(s.Stage.BackWall, new SKRect(400, 100, 1500, 800), BackWall);
        s.Fit(Door, 4, 440, StacksThings.RoundDoor);
        s.Apart("round-door-open", () => s.OnBack(OpenDoor));
        Wall(s, LeftFoot, LeftTop);
        Wall(s, RightFoot, RightTop);
        s.Fit(Paths.Rect(614, 322, 130, 480), 80, 240, Globe, stands: true);
        s.Apart("globe-map", () => s.Fit(Paths.Rect(614, 322, 130, 480), 80, 240, p =>
        {
            using (p.At(120, 122, 18, 1.02f))
                StacksThings.GlobeMap(p);
        }));
        Desk(s);
        Side(s, Cards, 0.88f);
        s.Fit(Cards, 150, 480, StacksThings.CardDrawers, stands: true);
        Side(s, Cupboard with { Top = Cupboard.Top + 8 }, 0.92f);
        s.Fit(Cupboard, 380, 300, p => NarrowCupboard(p, isOpen: false), stands: true);
        s.Apart("cupboard-open", () => s.Fit(Cupboard, 380, 300, p => NarrowCupboard(p, isOpen: true)));
        s.Apart("hook-in-the-open-cupboard",
            () => s.Fit(Cupboard, 380, 300, p => p.Put(LibraryThings.Hook, 88, 196, 116, Footing.Hanging)));
        s.Apart("tube-in-the-open-cupboard",
            () => s.Fit(Cupboard, 380, 300, p => p.Put(LibraryThings.Tube with { Turn = 8 }, 196, 252, 164, Footing.Standing)));
        s.Apart("snoring-book", () => s.Fit(Paths.Rect(1256, 206, 62, 150), 240, 120, DrawSnoringBook));
        Owl(s);
        DrawLadder(s, "ladder", hasWheel: false);
        DrawLadder(s, "ladder-on-two-wheels", hasWheel: true);
        s.Apart("pole-on-the-ladder",
            () => s.Fit(Paths.Rect(404, 420, 110, 410), 460, 220,
                p => p.Put(LibraryThings.Pole with { Turn = 9 }, 110, 816, 780, Footing.Free)));
        Basket(s, "picnic-with-corkscrew", hasCorkscrew: true);
        Basket(s, "picnic", hasCorkscrew: false);
        s.InAir(p =>
        {
            using var shaft = Paths.Polygon(new(900, 100), new(1020, 100), new(1130, 620), new(800, 620));
            p.SoftFill(shaft, new SKColor(176, 206, 226).Fade(0.09f), 26);
        });
        s.Motes(new SKRect(420, 160, 1500, 900), 80, new(255, 206, 124), 2);
    }

    private static void Sky(Painter p)
    {
        using var slit = Paths.Polygon(LeftTop, RightTop, new(1090, 0), new(830, 0));
        p.Blend(slit, new(0, 0), new(0, Top), new(206, 222, 230), new(150, 176, 192));
        p.Shining(slit);
        p.Later(q => q.Glow(960, 90, 240, new(170, 200, 220), 0.4f));
    }

    private static void BackWall(Painter p)
    {
        using var wall = Paths.Polygon(LeftFoot, LeftTop, RightTop, RightFoot);
        p.Shape(wall, Wood.Lit(-0.3f), upright: true);
        using var clip = p.Inside(wall);
        for (var y = Top; y < Foot; y += 84)
            Books(p, new SKRect(540, y, 1380, y + 76), p.Dice(new SKRect(0, y, 1, 1)));
        p.Hollow(new SKRect(560, Top - 60, 1360, Foot), 60, strength: 0.8f);
        p.Form(new SKRect(770, 436, 1150, Foot), Stone.Lit(-0.16f), 4);
        p.Form(new SKRect(830, 200, 1090, 470), Stone, 14);
        for (var i = 0; i < 4; i++)
            p.Form(new SKRect(850 - i * 26, 474 + i * 76, 1070 + i * 26, 552 + i * 76), Stone.Lit(0.1f - i * 0.03f), 3);
    }

    /// <summary>Seen along its length: it runs past the viewer, and leans over him.</summary>
    private static void Wall(Scenery s, SKPoint foot, SKPoint top)
    {
        var length = SKPoint.Distance(foot, top);
        s.On(s.Stage.Slope(foot, top), new SKRect(0, 0, length, Near), p =>
        {
            using var upright = p.In(new SKMatrix(0, -1, 0, 1, 0, 0, 0, 0, 1));
            p.Shape(new SKRect(0, -length, Near, 0), Wood.Lit(-0.24f), depth: 0);
            const int rows = 7;
            var step = (length - 20) / rows;
            for (var row = 0; row < rows; row++)
                for (var bay = 0; bay < 5; bay++)
                {
                    var r =
                        new SKRect(bay * 245 + 12, -length + 14 + row * step, bay * 245 + 235, -length + 6 + (row + 1) * step);
                    Books(p, r, p.Dice(new SKRect(foot.X, row, bay, 1)));
                }
            for (var bay = 0; bay < 6; bay++)
                p.Form(Paths.Rect(bay * 245 - 8, -length, 18, length), Wood.Lit(0.14f), 3, upright: true);
            p.Form(new SKRect(0, -20, Near, 0), Wood.Lit(0.06f), 2);
        });
    }

    private static void Books(Painter p, SKRect r, Dice dice)
    {
        p.Blend(r, new(26, 12, 28), new(66, 32, 36));
        for (var x = r.Left + 3; x < r.Right - 12;)
        {
            var (width, height) = (dice.Between(10, 21), r.Height * dice.Between(0.7f, 0.92f));
            if (dice.Below(26) == 0)
            {
                x += 20;
                continue;
            }
            var book = SKRect.Create(x, r.Bottom - height, MathF.Min(width, r.Right - x), height);
            var hue = dice.Pick(Bindings).Lit(dice.Between(-0.22f, 0.14f));
            using (var back = Paths.Box(book, 2))
                p.Blend(back, new(book.Left, 0), new(book.Right, 0), hue.Lit(-0.4f), hue.Lit(0.18f), hue, hue.Lit(-0.5f));
            foreach (var at in new[] { 0.1f, 0.84f })
                p.Fill(Paths.Rect(book.Left + 2, book.Top + height * at, book.Width - 4, 2.4f), new(236, 190, 104, 210));
            x += width + 0.8f;
        }
        p.Form(Paths.Rect(r.Left - 4, r.Bottom, r.Width + 8, 9), Wood.Lit(0.1f), 2);
    }

    private static void Globe(Painter p)
    {
        p.Form("M84 300L156 300L176 880L64 880Z", Stone.Lit(0.08f), 6, upright: true);
        p.Form(Paths.Rect(44, 286, 152, 34), Stone.Lit(0.2f), 6);
        StacksThings.GlobeStand(p);
    }

    /// <summary>What a cupboard on the right shows of its left side, and its shadow on floor and books.</summary>
    /// <param name="back">How large its back is beside its front.</param>
    private static void Side(Scenery s, SKRect front, float back) => s.OnBack(p =>
    {
        var eye = s.Stage.Eye;
        SKPoint Back(float x, float y) => new(eye.X + (x - eye.X) * back, eye.Y + (y - eye.Y) * back);
        using (var books = Paths.Polygon(new(front.Right - 20, front.Top + 10), new(front.Right + 46, front.Top + 50), new(front.Right + 60, front.Bottom + 10),
            new(front.Right - 20, front.Bottom)))
            p.SoftFill(books, Tone.Shade.Fade(0.8f), 14);
        using (var floor = Paths.Oval(new SKRect(Back(front.Left, 0).X - 26, front.Bottom - 26, front.Right + 50, front.Bottom + 20)))
            p.SoftFill(floor, Tone.Shade.Fade(0.9f), 10);
        p.Form(Paths.Polygon(new(front.Left + 4, front.Top), Back(front.Left, front.Top), Back(front.Left, front.Bottom), new(front.Left + 4, front.Bottom)),
            Material.Mahogany.Lit(-0.12f), 3, upright: true);
    });

    /// <summary>A slot for cards, a pad for stamps.</summary>
    private static void Desk(Scenery s) => s.Fit(Paths.Rect(1030, 420, 96, 110), 60, 200, p =>
    {
        p.Form("M70 90L130 90L146 226L54 226Z", Material.Copper.Of(new(150, 104, 66)), 5, upright: true);
        p.Form("M10 60L190 40L200 100L4 112Z", Material.Brass, 6, 6);
        p.Fill(Paths.Rect(34, 66, 60, 9), Tone.Shade, 3);
        p.Fill(Paths.Oval(new SKRect(118, 58, 172, 86)), new(120, 34, 44));
    });

    private static void OpenDoor(Painter p)
    {
        using var way = Paths.Circle(Door.MidX, Door.MidY, 86);
        p.Blend(way, new(0, Door.Top), new(0, Door.Bottom), new(40, 52, 116), new(96, 118, 190), new(206, 220, 250));
        p.Shining(way, 0.8f);
        p.Hollow(way, 14);
        p.Later(q => q.Glow(Door.MidX, Door.MidY + 20, 150, new(140, 170, 255), 0.5f));
        using var leaf = Paths.Oval(new SKRect(Door.Right - 34, Door.Top - 4, Door.Right + 10, Door.Bottom + 4));
        p.Form(leaf, Material.Copper.Of(new(168, 122, 72)), 4, 8, upright: true);
    }

    public static void NarrowCupboard(Painter p, bool isOpen)
    {
        var wood = Material.Mahogany.Lit(0.06f);
        p.Form(new SKRect(0, 20, 300, 870), wood, 10, upright: true);
        p.Moulding(new SKRect(-14, 0, 314, 40), wood.Lit(0.16f));
        var leaf = new SKRect(28, 62, 272, 830);
        if (!isOpen)
        {
            p.CupboardDoor(leaf, wood.Lit(0.12f), hingesLeft: true, hasKeyhole: true);
            return;
        }
        p.Blend(leaf, new(30, 16, 28), new(78, 42, 40));
        p.Hollow(leaf, 26);
        for (var i = 1; i < 4; i++)
            p.Form(Paths.Rect(leaf.Left, leaf.Top + i * 190, leaf.Width, 14), wood.Lit(0.1f), 3);
    }

    /// <summary>Its eyes are shut. It is long past page ninety.</summary>
    private static void DrawSnoringBook(Painter p)
    {
        p.Form(Paths.Rect(8, 8, 104, 280), new(new(74, 132, 84), Grain.Leather), 12, upright: true);
        foreach (var y in new[] { 34f, 250 })
            p.Fill(Paths.Rect(10, y, 100, 8), new(236, 196, 110));
        foreach (var x in new[] { 38f, 82 })
            p.Line(Paths.Parse($"M{x - 14} 110C{x - 8} 122 {x + 8} 122 {x + 14} 110"), new(24, 42, 36), 7);
        p.Fill(Paths.Oval(new SKRect(46, 146, 74, 178)), new(24, 42, 36));
    }

    /// <summary>A table in the bottom of the gorge. It waits for somebody to play.</summary>
    private static void Owl(Scenery s)
    {
        s.Fit(Paths.Rect(716, 700, 280, 190), 330, 420, p =>
        {
            p.Strand("M210 60L210 240", Wood.Color.Lit(0.1f), 26);
            foreach (var x in new[] { 110f, 310 })
                p.Strand($"M210 216L{x} 280", Wood.Color.Lit(0.1f), 18);
            using var top = Paths.Oval(new SKRect(4, 0, 416, 104));
            p.Form(top, Wood.Lit(0.22f), 6, 12);
        }, stands: true);
        s.Fit(Paths.Rect(770, 524, 166, 200), 320, 300, StacksThings.Owl);
        s.Apart("owls-beads", () => s.Fit(Paths.Rect(716, 700, 280, 190), 330, 420, p =>
        {
            using var board = Paths.Polygon(new(130, 34), new(290, 34), new(326, 88), new(94, 88));
            p.Form(board, new(new(86, 150, 148), Grain.None, Gloss: 0.4f), 3, 3);
            for (var i = 0; i < 18; i++)
                p.Ball(138 + i % 6 * 31 - i / 6 * 8, 46 + i / 6 * 14, 5,
                    new(i * 7 % 3 == 0 ? new(96, 190, 110) : new SKColor(70, 120, 200), Grain.None, Gloss: 0.5f));
        }));
        s.Apart("owls-stamp",
            () => s.Fit(Paths.Rect(900, 640, 52, 73), 340, 150, p => p.Put(LibraryThings.DateStamp, 75, 208, 206, Footing.Free)));
    }

    private static void DrawLadder(Scenery s, string name, bool hasWheel) =>
        s.Apart(name, () =>
        {
            s.OnBack(p =>
            {
                using var floor = Paths.Oval(new SKRect(236, 812, 430, 850));
                p.SoftFill(floor, Tone.Shade.Fade(0.8f), 10);
            });
            DrawLadder(s, hasWheel);
        });

    private static void DrawLadder(Scenery s, bool hasWheel) => s.Fit(Paths.Rect(244, 152, 170, 680), 470, 190, p =>
        {
            p.Form(Paths.Rect(-30, 30, 250, 14), Material.Brass, 6);
            StacksThings.Ladder(p, hasWheel);
            p.Strand("M150 250L208 250L208 268", Material.Iron.Color.Lit(0.2f), 7);
            p.Put(Lanterns.Storm(Material.Brass, isLit: true), 208, 402, 140, Footing.Free);
            p.Later(q => q.Glow(208, 350, 430, new(255, 176, 84), 0.7f));
        });

    private static void Basket(Scenery s, string name, bool hasCorkscrew) =>
        s.Apart(name,
            () => s.Fit(Paths.Rect(474, 822, 206, 144), 640, 400, p => StacksThings.PicnicBasket(p, hasCorkscrew), stands: true));
}
