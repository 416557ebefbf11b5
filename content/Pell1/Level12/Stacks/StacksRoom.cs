/*
 * Paints a gorge of books as one background, together with the parts that can be laid over it,
 * such as the opened cupboard or either ladder. The static properties ask a single View for their
 * paintings by name, and the name of a part has to match one handed to Apart in Furnish. Furnish
 * sets the light first, then goes from the sky and the back wall to the two slopes, the furniture
 * and the shaft of light. Both kinds of wall fill their shelves through Books, and all of them
 * meet at the same four corner points.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12;

/// <summary>No hour at all. A gorge of books, two steep walls that lean together, and far up a grey slit of sky.</summary>
internal sealed class StacksRoom : Room
{
    private const float Top = 190, Foot = 780, Near = 1120;

    /// <summary>
    /// The corners mirror each other about x = 960, which is also the x of the Eye: (556 + 1364) /
    /// 2 and (886 + 1034) / 2. The gap narrows from 808 at the foot to 148 at the top. Stage
    /// repeats 556 and 1364 as plain numbers, so a foot that moves has to be moved there too.
    /// </summary>
    private static readonly SKPoint LeftFoot = new(556, Foot), LeftTop = new(886, Top),
        RightFoot = new(1364, Foot), RightTop = new(1034, Top);
    private static readonly Material Wood = Material.Walnut.Of(new(112, 62, 48));

    /// <summary>Of its floor.</summary>
    public static readonly Material Stone = Material.Granite.Of(new(112, 82, 84));

    private static readonly SKColor[] Bindings =
        [new(150, 50, 46), new(36, 104, 112), new(172, 112, 64), new(118, 38, 46), new(46, 82, 98), new(196, 146, 78)];

    public static readonly SKRect Door = Paths.Rect(862, 226, 196, 196);

    private static readonly SKRect Cupboard = Paths.Rect(1482, 262, 194, 566), Cards = Paths.Rect(1150, 500, 232, 290);

    /// <summary>
    /// Static initialisers run from top to bottom. View therefore stands below the materials and
    /// rectangles that the drawing reads, and above the paintings, which would otherwise find it
    /// null.
    /// </summary>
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

    protected override Finish Finish { get; } = new(new SKColor(52, 12, 44), Contrast: 0.08f, Bloom: 0.5f, Corners: 0.15f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(122, 124, 176), new(112, 92, 134));
        s.LightAll(new(255, 220, 180), 0.4f);
        s.Lamp(600, 470, 420, new(255, 178, 88), 2.6f, reach: 560, size: 40);
        s.Lamp(960, 160, 260, new(176, 210, 240), 1.2f, reach: 380, size: 90);
        s.Lamp(1260, 640, 560, new(255, 190, 110), 0.45f, reach: 360);
        s.Lamp(700, 600, 860, new(255, 180, 96), 1.1f, reach: 360, size: 60);

        s.Floor((p, r) => p.Blocks(r, Stone, 120, 90, 5));
        s.OnBack(Sky);
        s.On(s.Stage.BackWall, new SKRect(400, 100, 1500, 800), BackWall);
        s.Fit(Door, 4, 440, StacksThings.RoundDoor);
        s.Apart("round-door-open", () => s.OnBack(OpenDoor));
        Wall(s, LeftFoot, LeftTop);
        Wall(s, RightFoot, RightTop);
        s.PutIn(StacksClay.Steps, 960, Foot, 0);
        s.StandIn(Paths.Rect(620, 322, 130, 480), StacksClay.GlobePillar);
        s.Apart("globe-map", () => s.Fit(Paths.Rect(614, 322, 130, 480), 80, 240, p =>
        {
            using (p.At(120, 122, 18, 1.02f))
                StacksThings.GlobeMap(p);
        }));
        s.PutIn(StacksClay.ReadersDesk, 1070, 560, 70);
        s.StandIn(Cards, StacksClay.CardDrawers, -10);
        s.StandIn(Cupboard, StacksClay.Cupboard(isOpen: false), -12);
        // It has the rectangle and the turn of the shut cupboard in the background, so that it
        // takes the same place. The hook and the tube are fitted to that rectangle as well and
        // follow if it moves.
        s.Apart("cupboard-open", () => s.StandIn(Cupboard, StacksClay.Cupboard(isOpen: true), -12));
        s.Apart("hook-in-the-open-cupboard",
            () => s.Fit(Cupboard, 380, 300, p => p.Put(LibraryThings.Hook, 88, 196, 116, Footing.Hanging)));
        s.Apart("tube-in-the-open-cupboard",
            () => s.Fit(Cupboard, 380, 300, p => p.Put(LibraryThings.Tube with { Turn = 8 }, 196, 252, 164, Footing.Standing)));
        s.Apart("snoring-book", () =>
        {
            // The place is given in picture coordinates and turned into room coordinates for a
            // depth of 240. PutIn has to be given the same depth, or the book leaves its
            // rectangle. Its scale comes from the converted height.
            var r = s.Stage.FromPicture(Paths.Rect(1326, 174, 62, 150), 240);
            s.PutIn(StacksClay.SnoringBook, r.MidX, r.Bottom, 240, r.Height / 30, -14, hangs: true);
        });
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
            p.SoftFill(shaft, new SKColor(176, 206, 226).Fade(0.2f), 26);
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
        // The clip holds until the method ends. The shelves run from 540 to 1380 and the stone is
        // wider than the wall near its top, so the clip is what gives them their leaning edges.
        using var clip = p.Inside(wall);
        // Shelves begin at 190, 274 and so on up to 778, so the eighth has only its first two
        // units above Foot and the clip takes the rest. Books adds a board of 9 under its 76,
        // which covers the gap of 8 before the next shelf.
        for (var y = Top; y < Foot; y += 84)
            Books(p, new SKRect(540, y, 1380, y + 76), p.Dice(new SKRect(0, y, 1, 1)));
        p.Hollow(new SKRect(560, Top - 60, 1360, Foot), 60, strength: 0.8f);
        p.Form(new SKRect(770, 436, 1150, Foot), Stone.Lit(-0.16f), 4);
        p.Form(new SKRect(830, 200, 1090, 470), Stone, 14);
        // Each step is 52 wider than the one above and overlaps it by 2, so no gap shows. The last
        // one ends at 552 + 3 * 76 = 780, which is Foot.
        for (var i = 0; i < 4; i++)
            p.Form(new SKRect(850 - i * 26, 474 + i * 76, 1070 + i * 26, 552 + i * 76), Stone.Lit(0.1f - i * 0.03f), 3);
    }

    /// <summary>Seen along its length: it runs past the viewer, and leans over him.</summary>
    private static void Wall(Scenery s, SKPoint foot, SKPoint top)
    {
        var length = SKPoint.Distance(foot, top);
        s.On(s.Stage.Slope(foot, top), new SKRect(0, 0, length, Near), p =>
        {
            // This quarter turn sends (x, y) to (-y, x). Below it, x runs along the gorge from 0
            // to Near and y runs from 0 at the foot to -length at the top, so shelves can be drawn
            // level as on the back wall.
            using var upright = p.In(new SKMatrix(0, -1, 0, 1, 0, 0, 0, 0, 1));
            p.Shape(new SKRect(0, -length, Near, 0), Wood.Lit(-0.24f), depth: 0);
            const int rows = 7;
            // The slope is about 676 long, so a row takes (676 - 20) / 7, or about 94. The 20 kept
            // back is the height of the board along the foot.
            var step = (length - 20) / rows;
            for (var row = 0; row < rows; row++)
                for (var bay = 0; bay < 5; bay++)
                {
                    var r =
                        new SKRect(bay * 245 + 12, -length + 14 + row * step, bay * 245 + 235, -length + 6 + (row + 1) * step);
                    // The dice are asked for with foot.X, row and bay, a combination that no other
                    // shelf of the two slopes has.
                    Books(p, r, p.Dice(new SKRect(foot.X, row, bay, 1)));
                }
            for (var bay = 0; bay < 6; bay++)
                p.Form(Paths.Rect(bay * 245 - 8, -length, 18, length), Wood.Lit(0.14f), 3, upright: true);
            p.Form(new SKRect(0, -20, Near, 0), Wood.Lit(0.06f), 2);
        });
    }

    /// <summary>
    /// Fills r with books from left to right, standing on its lower edge, and then adds a board
    /// below that edge. The caller has to leave 9 units for the board. Widths, heights, gaps and
    /// colours come from the same dice in turn, so one more throw changes the books after it.
    /// </summary>
    private static void Books(Painter p, SKRect r, Dice dice)
    {
        p.Blend(r, new(26, 12, 28), new(66, 32, 36));
        for (var x = r.Left + 3; x < r.Right - 12;)
        {
            var (width, height) = (dice.Between(10, 21), r.Height * dice.Between(0.7f, 0.92f));
            // About one time in 26 a gap of 20 is left instead of a book. The width and height
            // have been thrown by then and are dropped.
            if (dice.Below(26) == 0)
            {
                x += 20;
                continue;
            }
            // The loop stops 12 before the right edge, so a book cut short here is still at least
            // 10 wide, and the bands, 4 narrower, keep a positive width.
            var book = SKRect.Create(x, r.Bottom - height, MathF.Min(width, r.Right - x), height);
            var hue = dice.Pick(Bindings).Lit(dice.Between(-0.44f, -0.1f));
            using (var back = Paths.Box(book, 2))
                p.Blend(back, new(book.Left, 0), new(book.Right, 0), hue.Lit(-0.4f), hue.Lit(0.18f), hue, hue.Lit(-0.5f));
            foreach (var at in new[] { 0.1f, 0.84f })
                p.Fill(Paths.Rect(book.Left + 2, book.Top + height * at, book.Width - 4, 2.4f), new(236, 190, 104, 120));
            x += width + 0.8f;
        }
        p.Form(Paths.Rect(r.Left - 4, r.Bottom, r.Width + 8, 9), Wood.Lit(0.1f), 2);
    }

    private static void OpenDoor(Painter p)
    {
        // The leaf of the shut door has a radius of 190 in a drawing 440 wide, which is about 84.6
        // at the door's 196. A radius of 86 just covers it and leaves the iron frame showing.
        using var way = Paths.Circle(Door.MidX, Door.MidY, 86);
        p.Blend(way, new(0, Door.Top), new(0, Door.Bottom), new(40, 52, 116), new(96, 118, 190), new(206, 220, 250));
        p.Shining(way, 0.8f);
        p.Hollow(way, 14);
        p.Later(q => q.Glow(Door.MidX, Door.MidY + 20, 150, new(140, 170, 255), 0.5f));
        using var leaf = Paths.Oval(new SKRect(Door.Right - 34, Door.Top - 4, Door.Right + 10, Door.Bottom + 4));
        p.Form(leaf, StacksThings.Bronze, 4, 8, upright: true);
    }

    /// <summary>A table in the bottom of the gorge. It waits for somebody to play.</summary>
    private static void Owl(Scenery s)
    {
        // The table top lies 70 * 1.68 = 117.6 above the floor, at about 662. Owl and beads are
        // placed from x, top and z and move with the table, but the stamp has a picture rectangle
        // of its own.
        const float x = 892, z = 470, centimetre = 1.68f, top = Foot - 70 * centimetre;
        s.Furnish(StacksClay.Table, x, z, centimetre: centimetre);
        s.PutIn(StacksClay.Owl, x - 6, top, z - 22, 3, 8);
        s.Apart("owls-beads", () => s.PutIn(StacksClay.Beads(isOver: false), x, top, z + 42, 2));
        s.Apart("owls-stamp",
            () => s.Fit(Paths.Rect(900, 640, 52, 73), 340, 150, p => p.Put(LibraryThings.DateStamp, 75, 208, 206, Footing.Free)));
    }

    /// <summary>
    /// Both ladders share one place and one glow, so either can stand for the other. The glow
    /// belongs to the part and is absent from the background.
    /// </summary>
    private static void DrawLadder(Scenery s, string name, bool hasWheel) => s.Apart(name, () =>
    {
        s.StandIn(Paths.Rect(244, 152, 170, 680), StacksClay.Ladder(hasWheel), 12);
        s.InAir(p => p.Glow(440, 450, 300, new(255, 176, 84), 0.5f));
    });

    /// <summary>
    /// Level12 is needed before Picnic because the bare name means this class's own painting of
    /// that name.
    /// </summary>
    private static void Basket(Scenery s, string name, bool hasCorkscrew) =>
        s.Apart(name, () => s.StandIn(Paths.Rect(330, 876, 370, 126), Level12.Picnic.Spread(hasCorkscrew), 14));
}
