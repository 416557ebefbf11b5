/*
 * Lays out the whole darkroom in Furnish, and takes from it one background and a set of parts that
 * change it. A single View serves the static paintings, and each part is asked for by the name
 * that s.Apart gives it in Furnish, so the two strings have to agree. What stands outside Apart
 * belongs to the background: the lift and the plate cabinet shut, the projector without its lens.
 * The small cupboard and the padded one are found in parts alone. PhotoWall and Lens tie screen,
 * beams and photo together.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12;

/// <summary>Red light, prints that dry like washing, a bare wall, and a projector with the neck of a goose.</summary>
internal sealed class DarkroomRoom : Room
{
    /// <summary>The bare wall, and on it the photo, as tall as a man.</summary>
    public static readonly SKRect PhotoWall = Paths.Rect(304, 146, 510, 326);

    private static readonly Material Wall = Material.Plaster.Of(new(108, 68, 86)), Walnut = Material.Walnut.Lit(0.06f),
        Copper = LibraryLight.Copper;
    /// <summary>
    /// Paths.Rect takes a width and a height, new SKRect a right and a bottom edge; both are used
    /// in this class. Each rectangle is shared by the states of one piece. Lift is a rectangle
    /// here, not the enum of DarkroomFurniture.
    /// </summary>
    private static readonly SKRect Lift = Paths.Rect(1088, 196, 188, 198), Cupboard = Paths.Rect(1388, 290, 168, 186),
        Padded = Paths.Rect(1602, 256, 166, 572), Plates = Paths.Rect(1170, 470, 188, 348);
    /// <summary>
    /// The beams start here. The point isn't taken from the projector's rectangle, so the two have
    /// to be moved together.
    /// </summary>
    private static readonly SKPoint Lens = new(934, 508);

    /// <summary>
    /// Static initialisers run from top to bottom, so this has to stand above the paintings, which
    /// would otherwise call on null.
    /// </summary>
    private static readonly DarkroomRoom View = new();
    public static Painting Ground { get; } = View.Background("darkroom");
    public static Painting Picture { get; } = View.Part("picture");
    public static Painting LiftOpen { get; } = View.Part("lift-open");
    public static Painting LiftWithTheBagTooLow { get; } =
        View.Part("lift-with-the-bag-too-low");
    public static Painting LiftWithTheBag { get; } = View.Part("lift-with-the-bag");
    public static Painting CupboardOfTheFeltKey { get; } =
        View.Part("cupboard-of-the-felt-key");
    public static Painting Bars { get; } = View.Part("bars");
    public static Painting NoBars { get; } = View.Part("no-bars");
    public static Painting RedLamp { get; } = View.Part("red-lamp");
    public static Painting PlatesOpen { get; } = View.Part("plates-open");
    public static Painting PaddedDoor { get; } = View.Part("padded-door");
    public static Painting PaddedOpen { get; } = View.Part("padded-open");
    public static Painting ProjectorWithItsLens { get; } = View.Part("projector-with-its-lens");
    public static Painting ProjectorLit { get; } = View.Part("projector-lit");
    public static Painting RedCone { get; } = View.Part("red-cone");
    public static Painting WhiteCone { get; } = View.Part("white-cone");
    public static Painting PhotoOnTheWall { get; } = View.Part("photo-on-the-wall");
    public static Painting WetPrints { get; } = View.Part("wet-prints");

    /// <summary>
    /// The floor line, 784, is written out again as the foot of the tiles and of the door, and has
    /// to be changed there too.
    /// </summary>
    protected override Stage Stage { get; } =
        new(Left: 246, Ceiling: 64, Right: 1790, Floor: 784) { Eye = new SKPoint(940, 430) };

    protected override Finish Finish { get; } = new(new SKColor(60, 10, 34), Contrast: 0.04f, Bloom: 0.55f, Corners: 0.2f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(155, 104, 154), new(146, 104, 166));
        s.LightAll(new(255, 160, 150), 0.8f);
        // This light, and the glow in the air further down, stand outside the part "red-lamp".
        // They are there with or without the lamp, and don't move with its rectangle.
        s.Lamp(1450, 250, 330, new(255, 100, 68), 5.6f, reach: 460, size: 60);           // all that a darkroom may have
        s.Lamp(300, 480, 420, new(136, 170, 255), 2.4f, reach: 460, size: 60);          // and what gets in at the door
        s.Lamp(900, 380, 700, new(150, 180, 255), 1.1f, reach: 620, size: 160);        // it lies on all that stands there

        s.Floor((p, r) => p.Blocks(r, Material.Tile.Of(new(108, 98, 128)), 112, 112, 5, shift: 0));
        s.Ceiling((p, r) => p.Planks(r, Walnut.Lit(-0.3f), 100));
        s.Walls((p, r) =>
        {
            p.Shape(r, Wall, depth: 0.3f);
            // Tiles from 610 down to the floor. The moulding, from 598 to 616, comes after them
            // and covers the seam.
            p.Blocks(new SKRect(r.Left, 610, r.Right, 784), Material.Tile.Of(new(96, 104, 142)), 66, 58, 4);
            p.Moulding(new SKRect(r.Left, 598, r.Right, 616), Copper.Lit(-0.2f));
        });
        Door(s);
        // It doesn't shut quite well: one cold line runs over the tiles.
        s.On(s.Stage.FloorPlane, new SKRect(246, 0, 1700, 900), p => p.Later(q =>
        {
            // Made inside the action that is put off, so that the path still lives when it is
            // drawn. Outside, the using could dispose of it first.
            using var slit = Paths.Polygon(new(246, 236), new(246, 262), new(1380, 620), new(1340, 470));
            q.SoftFill(slit, new SKColor(150, 176, 255).Fade(0.4f), 10);
        }));
        s.OnBack(Screen);
        s.OnBack(Lines);
        s.Apart("picture", () => s.HangIn(Paths.Rect(890, 196, 132, 156), LibraryFinds.Picture, 10));
        s.OnBack(p =>
        {
            // The picture's rectangle less 6 on each side, so the picture hides it, and the knob
            // too, as long as it hangs.
            p.SoftFill(Paths.Box(Paths.Rect(896, 202, 120, 144)), new SKColor(255, 206, 196).Fade(0.3f), 2);       // where it hung, the wall is as it was
            p.Knob(956, 206, 5);
        });
        s.HangIn(Lift, DarkroomFurniture.BookLift(DarkroomFurniture.Lift.Shut), 30);
        // The background has the hatch shut, and these three lie over it at the same place and
        // depth. Each turn of the loop has its own state, so an action run later still finds the
        // right one.
        foreach (var (part, state) in new[] { ("lift-open", DarkroomFurniture.Lift.Empty),
            ("lift-with-the-bag-too-low", DarkroomFurniture.Lift.BagTooLow),
            ("lift-with-the-bag", DarkroomFurniture.Lift.BagHauledUp) })
            s.Apart(part, () => s.HangIn(Lift, DarkroomFurniture.BookLift(state), 30));
        // Three states of one cupboard, in one rectangle. None of them is in the background, so
        // without a part the wall is empty here.
        s.Apart("cupboard-of-the-felt-key", () => s.HangIn(Cupboard, DarkroomFurniture.SmallCupboardAjar, 30));
        s.Apart("bars", () => s.HangIn(Cupboard, DarkroomFurniture.BarredCupboard, 30));
        s.Apart("no-bars", () => s.HangIn(Cupboard, DarkroomFurniture.SmallCupboard, 30));
        s.Apart("red-lamp", () => s.HangIn(new SKRect(1404, 84, 1514, 228), LibraryFinds.RedLamp, 60));
        s.StandIn(Plates, DarkroomFurniture.PlateCabinet, 4);
        s.Apart("plates-open", () => s.StandIn(Plates, DarkroomFurniture.PlateCabinetOpen, 4));
        s.StandIn(new SKRect(1404, 500, 1556, 856), DarkroomFurniture.OldCamera, -24);
        var projector = new SKRect(876, 434, 1130, 842);
        s.StandIn(projector, DarkroomFurniture.Projector(hasLens: false, isLit: false));
        // Both parts go over the bare projector of the background, in its own rectangle. The lit
        // one has its lens as well.
        s.Apart("projector-with-its-lens", () => s.StandIn(projector, DarkroomFurniture.Projector(hasLens: true, isLit: false)));
        s.Apart("projector-lit", () => s.StandIn(projector, DarkroomFurniture.Projector(hasLens: true, isLit: true)));
        s.Apart("padded-door", () => s.StandIn(Padded, DarkroomFurniture.PaddedCupboard, -6));
        // Top and bottom both go up by 18, so the height stays 572. The with works on a copy and
        // leaves Padded as it is for the shut door.
        s.Apart("padded-open", () => s.StandIn(Padded with { Top = Padded.Top - 18, Bottom = Padded.Bottom - 18 }, DarkroomFurniture.PaddedCupboardOpen, -6));
        s.StandIn(new SKRect(286, 644, 850, 900), DarkroomFurniture.Baths);
        s.On(s.Stage.Facing(300), new SKRect(300, 500, 900, 800), p => p.Line(Paths.Parse("M430 552C560 584 680 584 800 548"), new(220, 176, 160), 3));
        s.OnBack(p => p.Later(q =>
        {
            // A glint for each bath, a broad warm one and a narrow pale one over it. Their places
            // are plain numbers and don't follow the rectangle of the baths.
            foreach (var x in new[] { 384f, 556, 726 })
            {
                q.SoftFill(Paths.Oval(new SKRect(x - 52, 694, x + 40, 702)), new SKColor(255, 186, 160).Fade(0.75f), 3);
                q.SoftFill(Paths.Oval(new SKRect(x - 20, 696, x + 14, 700)), new SKColor(255, 240, 230).Fade(0.9f), 1);
            }
        }));
        s.Apart("red-cone", () => s.OnBack(p => p.Later(q => Cone(q, new(255, 90, 70), 0.16f))));
        s.Apart("white-cone", () => s.OnBack(p => p.Later(q => Cone(q, new(255, 246, 226), 0.3f))));
        s.Apart("photo-on-the-wall", () => s.OnBack(Photo));
        // The sheets are 50 wide and 62 apart, which leaves 12 between them. They hang in the same
        // plane, Facing(300), as their string, which is in the background.
        s.Apart("wet-prints", () => s.On(s.Stage.Facing(300), new SKRect(300, 520, 900, 800), p =>
        {
            for (var i = 0; i < 4; i++)
                Print(p, 500 + i * 62, 578, 50, i);
        }));
        s.InAir(p => p.Glow(1459, 176, 380, new(255, 84, 62), 0.34f));
        s.Motes(new SKRect(320, 160, 1500, 820), 40, new(255, 130, 110));
        s.StandIn(new SKRect(1010, 880, 1120, 1020), Critter.BlackCat.SittingAnd(-20), 24);        // in a dark room, where else
    }

    private static void Door(Scenery s) => s.LeftWall((p, _) =>
    {
        var r = new SKRect(110, 270, 390, 784);
        p.Plate(r.Shrink(-20), Copper.Lit(-0.2f), 5, 5);
        p.Form(r, Walnut.Lit(-0.2f), 4, upright: true);
        foreach (var (top, foot) in new[] { (300f, 500f), (540, 750) })
            p.Panel(new SKRect(r.Left + 34, top, r.Right - 60, foot), Walnut.Lit(-0.1f), 8, upright: true);
        // The gap where the light comes in is a strip 22 wide. The panels stop 60 short of the
        // door's edge and so leave it free.
        using var slit = Paths.Box(new SKRect(r.Right - 26, r.Top, r.Right - 4, r.Bottom));
        p.Blend(slit, new(0, r.Top), new(0, r.Bottom), new(170, 190, 255), new(220, 230, 255), new(140, 164, 240));
        p.Shining(slit, 0.9f);
        p.Later(q => q.Glow(r.Right - 14, r.MidY, 150, new(130, 160, 255), 0.5f));
    });

    /// <summary>Linen in a frame, laced to it like a sail.</summary>
    private static void Screen(Painter p)
    {
        // Shrinking by a negative number widens. The frame reaches 34 beyond PhotoWall, the dark
        // gap 16 and the linen 6, each painted over the last.
        p.Plate(PhotoWall.Shrink(-34), Walnut.Lit(-0.1f), 4, 12);
        p.Fill(PhotoWall.Shrink(-16), new(40, 16, 30));
        p.Form(PhotoWall.Shrink(-6), Material.Linen.Of(new(188, 164, 176)), 4);
        var ink = new SKColor(150, 70, 96).Fade(0.4f);        // fine lines, by which one sees whether a lens is sharp
        // Six squares fill the height: (326 - 48) / 6 is about 46.3. The same step goes across, so
        // they are true squares. The + 1 in both loops keeps rounding from losing the last line.
        var (chart, step) = (PhotoWall.Shrink(24), (PhotoWall.Height - 48) / 6);
        for (var y = chart.Top; y < chart.Bottom + 1; y += step)
            p.Line(chart.Left, y, chart.Right, y, ink, 2.4f);
        // Counted from the middle, five steps to each side, which gives eleven lines.
        for (var x = chart.MidX - 5 * step; x < chart.MidX + 5 * step + 1; x += step)
            p.Line(x, chart.Top, x, chart.Bottom, ink, 2.4f);
        using (var ring = Paths.Circle(chart.MidX, chart.MidY, 2.6f * step))
            p.Line(ring, ink, 5);
        // One lace in the middle of each eleventh. It slants over 18 in height, more than the gap
        // of 10, and so catches both frame and linen.
        const int loops = 11;
        for (var i = 0; i < loops; i++)
            foreach (var y in new[] { PhotoWall.Top - 12, PhotoWall.Bottom + 12 })
                p.Line(PhotoWall.Left + (i + 0.5f) * PhotoWall.Width / loops - 5, y - 9, PhotoWall.Left + (i + 0.5f) * PhotoWall.Width / loops + 5, y + 9, new(226, 196, 160), 4);
        foreach (var x in new[] { PhotoWall.Left - 24, PhotoWall.Right + 24 })
            foreach (var y in new[] { PhotoWall.Top - 24, PhotoWall.Bottom + 24 })
                p.Ball(x, y, 7, Copper);
    }

    /// <summary>Prints on a string, like washing.</summary>
    private static void Lines(Painter p)
    {
        p.Line(Paths.Parse("M846 104C1000 140 1240 140 1396 96"), new(236, 196, 180), 4);
        // Place 2 stays empty but is still counted, so the others keep their spacing and pictures.
        // The heights, 111, 114, 117, 120 and back again, follow the sag of the string.
        for (var i = 0; i < 7; i++)
            if (i is not 2)
                Print(p, 872 + i * 72, 120 - MathF.Abs(i - 3) * 3, 40, i);
    }

    private static void Print(Painter p, float x, float y, float width, int number)
    {
        // A sheet is drawn as 50 by 64 and then scaled: a width of 40 gives 0.8. The tilt goes -3,
        // 0, 3 by threes and the picture goes by fours, so a number looks like another only after
        // twelve.
        using var place = p.At(x, y, number % 3 * 3 - 3, width / 50);
        p.Plate(new SKRect(0, 0, 50, 64), Material.Parchment.Of(new(250, 236, 226)), 2, 2);
        var picture = new SKRect(5, 5, 45, 50);
        p.Blend(picture, new(190, 176, 170), new(96, 80, 88));
        // The clip holds for this one statement, so the peg below can stick out over the sheet's
        // upper edge.
        using (p.Inside(picture))
            p.Print(new[] { "game-icons:lighthouse", "game-icons:cat", "game-icons:swan", "game-icons:sailboat" }[number % 4],
                25, 29, 30, new(44, 30, 44));
        p.Form(Paths.Rect(20, -8, 10, 18), Material.Oak.Lit(0.1f), 2);
    }

    /// <summary>Bright at the lens, and softer on its way to the linen.</summary>
    private static void Cone(Painter p, SKColor color, float strength)
    {
        // One outline from the lens, 32 high there, around the corners of PhotoWall, so the beam
        // takes in the linen as well as the air before it.
        using var cone = Paths.Polygon(new(Lens.X, Lens.Y - 16), new(Lens.X, Lens.Y + 16), new(PhotoWall.Right, PhotoWall.Bottom),
            new(PhotoWall.Left, PhotoWall.Bottom), new(PhotoWall.Left, PhotoWall.Top), new(PhotoWall.Right, PhotoWall.Top));
        // Plus adds the colour to what is already there, so a beam brightens things and doesn't
        // cover them.
        using var light = new SKPaint { IsAntialias = true, BlendMode = SKBlendMode.Plus, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 9) };
        // The strength counts 2.4 times at the lens, 0.9 times at 0.3 * 560 = 168 from it, and not
        // at all from 560 on. For 0.3 that is 0.72, 0.27 and 0. The wall's far upper corner, about
        // 727 away, gets nothing. Above 1 / 2.4 the first value would pass 1.
        light.Shader = SKShader.CreateRadialGradient(Lens, 560, [color.Fade(strength * 2.4f), color.Fade(strength * 0.9f), color.Fade(0)], [0, 0.3f, 1], SKShaderTileMode.Clamp);
        p.Canvas.DrawPath(cone, light);
    }

    private static void Photo(Painter p)
    {
        // The photo brings a beam of its own, at 0.16 where "white-cone" has 0.3. If both parts
        // are shown, their light adds up.
        ThreeFriends.Draw(p, PhotoWall.Left, PhotoWall.Top, PhotoWall.Width);
        p.Shining(Paths.Box(PhotoWall));
        p.Later(q =>
        {
            Cone(q, new(255, 246, 226), 0.16f);
            q.Glow(PhotoWall.MidX, PhotoWall.MidY, 520, new(255, 236, 206), 0.16f);
        });
    }
}
