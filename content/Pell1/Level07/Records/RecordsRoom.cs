/*
 * Paints the records room as one background and a set of separate pieces that a scene can show or
 * hide over it. Furnish lays everything out: what it paints directly belongs to the background,
 * and what it wraps in Apart becomes the piece that View.Part asks for by the same name. Steel
 * box, hatch and round glass are painted in several states on one spot, which is why their places
 * are shared fields. Tubes, alcove and hatch use picture coordinates, while the desk and the fixed
 * shelf are first converted to stage coordinates at their own depth.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07;

/// <summary>A canyon of steel drawers under brass tubes. All of them end at a round glass, as large as a cartwheel.</summary>
internal sealed class RecordsRoom : Room
{
    /// <summary>
    /// The lamp, the frame and the lit, joined and open states of the glass follow this centre by
    /// themselves. The ends of the tubes are written out as numbers in Tubes and must be moved by
    /// hand.
    /// </summary>
    public static readonly SKPoint Glass = new(1556, 664);
    public const float Radius = 150;

    /// <summary>A shelf on rails, how far it rolls, and its wheel.</summary>
    public static readonly SKRect Rolling = new(566, 236, 792, 866);
    /// <summary>
    /// Rolling is 226 wide, so a full roll uncovers the whole alcove with 36 to spare.
    /// </summary>
    public const int Way = 262;
    public static readonly SKPoint Wheel = new(680, 560);

    /// <summary>
    /// Box lies wholly within Rolling, so the shelf hides it until it rolls away. HatchPlace is 124
    /// wide, the width for which Mouth, Lips and Lamps are measured, so their unit is 1 there.
    /// </summary>
    public static readonly SKRect Box = new(590, 560, 772, 736), HatchPlace = new(1186, 560, 1310, 700);

    private static readonly Material Steel = ClinicLight.Steel.Of(new(116, 134, 130)),
        Drawers = ClinicLight.Enamelled(new(116, 156, 158)) with { Gloss = 0.08f }, Brass = Material.Brass;

    /// <summary>
    /// Static fields are set from top to bottom, so this must stay above the paintings that are
    /// asked of it. Each name below must match an Apart in Furnish letter for letter.
    /// </summary>
    private static readonly RecordsRoom View = new();
    public static Painting Ground { get; } = View.Background("records-room");
    public static Painting SteelBoxEmpty { get; } = View.Part("steel-box-empty");
    public static Painting FlyingCapsule { get; } = View.Part("flying-capsule");
    public static Painting HatchFed { get; } = View.Part("hatch-fed");
    public static Painting ColumnCardInTheGap { get; } = View.Part("column-card-in-the-gap");
    public static Painting RollingShelf { get; } = View.Part("rolling-shelf");
    public static Painting ShelfWheel { get; } = View.Part("shelf-wheel");
    public static Painting ClerksDesk { get; } = View.Part("clerks-desk");
    public static Painting RowCardOnTheDesk { get; } = View.Part("row-card-on-the-desk");
    public static Painting StampFar { get; } = View.Part("stamp");
    public static Painting Ladder { get; } = View.Part("ladder");
    public static Painting GlassLit { get; } = View.Part("glass-lit");
    public static Painting GlassJoined { get; } = View.Part("glass-joined");
    public static Painting GlassOpen { get; } = View.Part("glass-open");

    protected override Stage Stage { get; } =
        new(Left: 210, Ceiling: -340, Right: 1760, Floor: 850) { Eye = new SKPoint(960, 590), Distance = 1200 };

    protected override Finish Finish { get; } = new(new SKColor(34, 34, 62), Contrast: 0.26f, Bloom: 0.6f, Corners: 0.6f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(122, 134, 176), new(112, 122, 162));
        s.Lamp(330, 560, 330, new(255, 206, 124), 2.3f, reach: 680, size: 40);
        s.Lamp(Glass.X, Glass.Y, 260, new(170, 206, 240), 0.6f, reach: 320, size: 110);
        s.Lamp(900, 260, 620, new(226, 222, 210), 0.42f, reach: 700, size: 140);
        s.Lamp(800, 520, 760, new(255, 214, 150), 1.1f, reach: 440, size: 90);
        s.Lamp(960, 440, 330, new(255, 206, 130), 0.8f, reach: 400, size: 80);         // the shelf with the films

        s.Floor((p, r) => p.Blocks(r, Material.Tile.Of(new(126, 110, 98)), 170, 120, 5, vary: 0.06f));
        s.Walls((p, r) =>
        {
            p.Fill(r, new(44, 66, 78));
            var (width, height) = (138f, 84f);
            // Rows go from the bottom up, so that the front of an open drawer, which hangs 10
            // below its place, lies over the row beneath, already painted. A row is begun only if
            // it fits whole: a wall 1190 high gets 13, since 14 would need 1176 of the 1160 there
            // are. A last column may overhang the right edge by less than 28.
            for (var row = 0; r.Bottom - 30 - (row + 1) * height > r.Top; row++)
                for (var x = r.Left + 4; x + width < r.Right + 30; x += width)
                    FileDrawer(p,
                        new SKRect(x + 2, r.Bottom - 28 - (row + 1) * height, x + width - 2, r.Bottom - 32 - row * height), row);
            p.Moulding(new SKRect(r.Left, r.Bottom - 28, r.Right, r.Bottom), Steel);
        });
        s.InAir(p =>      // the clerk's lamp, as far as the trolley
        {
            using var pool = Paths.Oval(new SKRect(90, 852, 1010, 1110));
            p.SoftFill(pool, new SKColor(255, 190, 104).Fade(0.42f), 50);
        });
        s.OnBack(Alcove);
        // The tubes come before the fixed shelf, the hatch and the round glass, because each of
        // those covers tube ends that would otherwise show as cut pipes.
        s.OnBack(Tubes);
        FixedShelf(s);
        s.OnBack(p => Mouth(p, HatchPlace, isFed: false));
        s.Furnish(Archive.Trolley, 902, 500, -14, 1.9f);
        s.Apart("steel-box-empty", p =>
        {
            p.Plate(Box, Steel.Lit(0.2f), 10, 5);
            var inside = Box.Shrink(18);
            p.Shape(inside, Material.Velvet.Of(new(48, 84, 88)), 6);
            p.Hollow(inside, 22, 6);
            // Dividers at 30 and 70 percent make each outer bay 30 percent wide, so 0.15 of the
            // width from either side is the middle of a bay. There lie the note and the magnifier,
            // on the same sides as in the close view of SteelBox, and the two must agree.
            foreach (var x in new[] { inside.Left + inside.Width * 0.3f, inside.Left + inside.Width * 0.7f })
                p.Form(Paths.Rect(x - 2, inside.Top, 5, inside.Height), Material.Velvet.Of(new(64, 112, 110)), 2);
            using (p.At(inside.Left + inside.Width * 0.15f, inside.MidY + 12, 8))
                p.Form(Paths.Rect(-15, -24, 30, 48), Material.Parchment, 2);
            p.Put(new Prop(Finds.Magnifier) { Turn = 24 }, inside.Right - inside.Width * 0.15f, inside.MidY + 44, 58, Footing.Lying);
            // its lid, wide open
            p.Form(new SKRect(Box.Left - 8, Box.Top, Box.Left + 12, Box.Bottom), Steel.Lit(0.3f), 3, upright: true);
        });
        s.Apart("flying-capsule", p =>
        {
            // This is the first point of Flight, so the capsule is painted where its way begins.
            Hatch.Capsule(p, 1210, 580, 0.5f);
            p.Shining(Paths.Circle(1210, 580, 30), 0.8f);
            p.Later(q => q.Glow(1210, 580, 52, new(206, 250, 240), 0.8f));
        });
        // It covers the unfed mouth that the background has at the same place.
        s.Apart("hatch-fed", p => Mouth(p, HatchPlace, isFed: true));
        RoundGlass(s);
        // The card hangs from the hook that Alcove paints at 690, 392, so both keep the same x.
        s.Apart("column-card-in-the-gap", p => p.Put(ClinicItems.ColumnCard with { Turn = 8 }, 690, 452, 78, Footing.Hanging));
        s.Apart("rolling-shelf", () => s.OnBack(p =>
        {
            p.SoftFill(Paths.Box(Rolling.Shrink(4), 8), Tone.Shade.Fade(0.7f), 14);
            p.Put(Archive.Cabinet, Rolling.MidX, Rolling.Bottom, Rolling.Height, Footing.Free);
            p.Plate(Paths.Rect(Rolling.MidX - 46, Rolling.Top + 40, 92, 44), Material.Parchment, 4, 2);
            p.Swallow(Rolling.MidX, Rolling.Top + 62, 32, new(80, 62, 50), 1);
        }));
        // The wheel is no part of the rolling shelf's piece, so whatever slides the shelf has to
        // carry the wheel along.
        s.Apart("shelf-wheel", p => p.Wheel(Wheel.X, Wheel.Y, 62, Brass, 6));
        s.Apart("clerks-desk", () => Desk(s));
        // The blotter in Desk has the same x and the same depth, 330 - 54 + 8 = 330 - 46 = 284, so
        // the card lies on it.
        s.Apart("row-card-on-the-desk", () => s.PutIn(Archive.CardInItsSleeve, At(424), DeskTop(s), DeskFront - 46, 1.9f, 12));
        s.Apart("stamp", () => s.Stand(new Prop(Stamp), At(372), DeskFront - 30, 42, DeskTop(s)));
        s.Apart("ladder", () => s.On(s.Stage.Facing(80), new SKRect(820, -200, 1180, 900), p =>
        {
            // The origin moves to the middle of the ladder, so that it leans by turning about that
            // point, and the rungs are given relative to it.
            using (p.At(1062, 520, 5))
                p.Ladder(new SKRect(-36, -420, 36, 316), Material.Oak.Lit(0.04f));
        }));
        s.Motes(new SKRect(300, 100, 1600, 900), 60, new(255, 232, 180));
    }

    /// <summary>
    /// Paints one shut drawer and, now and then, an open one over it. Label and handle darken with
    /// the distance from 330, 620, just below the clerk's lamp, counted as across plus down and
    /// full at 900: a drawer centred at 930, 470 gives (600 + 150) / 900, or about 0.83.
    /// </summary>
    private static void FileDrawer(Painter p, SKRect r, int row)
    {
        p.Shape(r, Drawers.Lit(p.Dice(r).Between(-0.25f, -0.2f)), 7, depth: 0.4f);
        p.Raise(r, 3, 7, 0.6f);
        // It is quieter than what stands before it, and the more so the farther it is from the lamp.
        var far = Math.Clamp((MathF.Abs(r.MidX - 330) + MathF.Abs(r.MidY - 620)) / 900, 0, 1);
        p.Fill(Paths.Rect(r.MidX - 24, r.Top + 17, 48, 19), Material.Parchment.Color.Lit(row % 3 * -0.1f - 0.1f - far * 0.36f), 2);
        p.Fill(Paths.Rect(r.MidX - 18, r.Top + 50, 36, 8), Brass.Color.Lit(-0.16f - far * 0.42f), 3);
        // If the throws fall evenly, about 7 drawers in 100 get past this line.
        if (p.Dice(r).Between(0, 1) < 0.93f)
            return;
        // Somebody was looking for something, and has left it ajar.
        for (var i = 0; i < 5; i++)
            p.Form(Paths.Rect(r.Left + 14 + i * 21, r.Top - 12 + i * 7 % 9, 24, 30), Material.Parchment.Lit(i % 2 * -0.14f - far * 0.3f), 2);
        // The front comes after the papers to hide their lower ends, which reach 18 to 25 below
        // the drawer's top, while the front begins at 12. It also covers the shut label and
        // handle, so both are painted again, 12 and 14 lower.
        var front = new SKRect(r.Left - 4, r.Top + 12, r.Right + 4, r.Bottom + 10);
        p.Shadow(front, 16, 0.8f);
        p.Form(front, Drawers.Lit(-0.08f), 7);
        p.Form(Paths.Rect(front.MidX - 26, front.Top + 16, 52, 20), Material.Parchment.Lit(-far * 0.3f), 2);
        p.Form(Paths.Rect(front.MidX - 20, front.Top + 52, 40, 9), Brass.Lit(-far * 0.3f), 3);
    }

    /// <summary>What the rolling shelf hides.</summary>
    private static void Alcove(Painter p)
    {
        var hole = Rolling.Shrink(4, 4);
        p.Blend(hole, new(58, 62, 80), new(96, 96, 108), new(62, 64, 82));
        // The boards lie at 372 and 500. The files and tins below repeat these numbers as the
        // height they stand on, so change them together.
        for (var i = 0; i < 2; i++)
            p.Form(Paths.Rect(hole.Left, 372 + i * 128, hole.Width, 11), Steel, 2);
        foreach (var (i, x) in new[] { 606f, 638, 670 }.Index())
            p.Put(Archive.File(i), x, 372, 84);
        // April, month 4, is missing here, because its film lies in the steel box.
        foreach (var (month, x, y) in new[] { (8, 720f, 372f), (10, 752, 372), (12, 608, 500), (2, 646, 500) })
            p.Put(ClinicItems.FilmTin(month), x, y, 50);
        foreach (var (i, x) in new[] { 718f, 750 }.Index())
            p.Put(Archive.File(i + 3), x, 500, 80);
        p.Hook(690, 392, 12);
        // The signs are in the order the board starts with, so the box looks the same from afar as
        // close up.
        SteelBox(p, Box, SignsBoard.Mixed);
        p.Form(new SKRect(Box.Left - 10, Box.Bottom, Box.Right + 10, Box.Bottom + 14), Steel, 3);
        for (var i = 0; i < 5; i++)
            p.Put(Archive.File(i * 2 + 1), 608 + i * 35, hole.Bottom - 12, 78 + i % 3 * 8);
        p.Hollow(hole, 26, 0.5f);
        // The steel frame that the shelf rolls into.
        foreach (var x in new[] { hole.Left, hole.Right - 12 })
            p.Form(Paths.Rect(x, hole.Top, 12, hole.Height), Steel.Lit(0.16f), 3, upright: true);
        foreach (var y in new[] { hole.Top, hole.Bottom - 12 })
            p.Form(Paths.Rect(hole.Left, y, hole.Width, 12), Steel.Lit(0.2f), 3);
    }

    internal static void SteelBox(Painter p, SKRect r, string[] signs)
    {
        // Sizes are given for a box 180 wide and grow with it: unit is about 1.01 in the alcove
        // and 5.9 in the close view, where the box is 1060 wide. The signs array must hold at
        // least nine names, or the loop runs past its end.
        var unit = r.Width / 180;
        p.Plate(r, ClinicLight.Enamelled(new(226, 170, 84)), 10 * unit, 5 * unit);
        p.Rivets(r, 12 * unit, 4 * unit, Brass);
        for (var i = 0; i < 9; i++)
        {
            var cell = Paths.Rect(r.MidX - 60 * unit, r.MidY - 62 * unit, 120 * unit, 120 * unit).Cell(i, 3, 3, 4 * unit);
            p.Form(cell, Makings.White, 4 * unit);
            p.Fill(cell.Shrink(2 * unit), new(108, 174, 176), 3 * unit);
            p.Sign(signs[i], cell.MidX, cell.MidY, 28 * unit);
        }
        p.Swallow(r.Right - 16 * unit, r.MidY, 20 * unit, new(150, 70, 50), unit);
    }

    /// <summary>The way of a film from the hatch to the round glass. Its tube has a front of glass.</summary>
    public static readonly SKPoint[] Flight = [new(1210, 580), new(1210, 330), new(1233, 274), new(1290, 250), new(1540, 250),
        new(1597, 276), new(1620, 340), new(1620, 520)];

    /// <summary>Films fly through them.</summary>
    private static void Tubes(Painter p)
    {
        // The first three ways start within the hatch, and the first four end within the circle of
        // the round glass. The second follows the points of Flight and must stay second, since
        // index 1 is what gives it glaze and a narrower bore below.
        string[] ways =
        [
            "M1248 580L1248 420C1248 380 1270 360 1310 360L1460 360C1510 360 1530 390 1530 430L1530 540",
            "M1210 580L1210 330C1210 280 1240 250 1290 250L1540 250C1600 250 1620 290 1620 340L1620 540",
            "M1290 580L1290 500C1290 470 1310 456 1340 456L1440 456C1480 456 1480 500 1480 540",
            "M860 -20L860 60C860 110 890 140 940 140L1660 140C1700 140 1720 170 1720 210L1720 470C1720 520 1690 540 1660 560",
            "M420 -20L420 120C420 170 450 196 500 196L1040 196C1090 196 1110 220 1110 260L1110 330",
        ];
        p.Sculpt(0, 0, (c, plan) =>
        {
            var brass = Brass with { Gloss = 0.4f };
            foreach (var (i, way) in ways.Index())
            {
                using var tube = Paths.Parse(way);
                using var measure = new SKPathMeasure(tube);
                // One point for about every 24 of length, both ends included: a tube 700 long has
                // 29 steps and 30 points. A way must be at least 24 long, or steps is 0 and the
                // division gives no position. Length stands first in the product, so the division
                // is done in floats.
                var steps = (int)(measure.Length / 24);
                plan.Bend(c, i == 1 ? Makings.Glaze(new(62, 146, 158)) : brass, i == 1 ? 14 : 17, [.. Enumerable.Range(0, steps + 1).Select(step => measure.GetPosition(measure.Length * step / steps)).Select(at => (at.X, at.Y, 2f))]);
            }
            // Bands across the tubes. Each point lies on a straight stretch, and the flag says
            // whether the tube runs upright there, which makes the band lie flat, 46 by 18, and
            // not stand.
            foreach (var (x, y, isUpright) in new[] { (1390f, 360f, false), (1420, 250, false), (1400, 456, false), (1248, 500, true),
                (1210, 440, true), (1620, 420, true), (1200, 140, false), (1500, 140, false), (1720, 330, true), (760, 196, false) })
                plan.Slab(c, Makings.Glaze(new(206, 76, 60)), isUpright ? Paths.Rect(x - 23, y - 9, 46, 18) : Paths.Rect(x - 9, y - 23, 18, 46), 0, 4.4f, 0.8f);
        });
    }

    private void FixedShelf(Scenery s)
    {
        const float z = 60;
        // The picture's rectangle is converted at the shelf's depth. Its bottom of 0 is only a
        // filler, replaced at once by the floor.
        var r = s.Stage.FromPicture(new SKRect(800, 236, 1144, 0), z) with { Bottom = s.Stage.Floor };
        var boards = s.Shelves(r, z, 60, Steel, 5);
        s.On(s.Stage.Facing(z - 14), r, p =>
        {
            // Index comes before Skip, so rows count from 1 and the topmost entry gets nothing to
            // carry.
            foreach (var (row, board) in boards.Index().Skip(1))
                for (var i = 0; i < 5; i++)
                {
                    var (x, width) = (r.Left + 18 + i * (r.Width - 36) / 5, (r.Width - 36) / 5 - 8);
                    // Every fourth place along a diagonal holds a tin: in row 1 it is i = 2, with
                    // month 5 + (5 + 6) % 8 = 8. The months run from 5 to 12, so the missing April
                    // can't turn up here.
                    if ((row + i) % 4 == 3)
                        p.Put(ClinicItems.FilmTin(5 + (row * 5 + i * 3) % 8), x + width / 2, board, 56);
                    else
                        p.Put(Archive.File(row * 2 + i), x + width / 2, board, 68 + (row + i) % 3 * 8);
                }
        });
    }

    /// <summary>It looks hungry.</summary>
    internal static void Mouth(Painter p, SKRect r, bool isFed)
    {
        // Lips and Lamps divide by the same 124, so the three must change together, or lips and
        // lamps drift off the plate when the mouth is painted at another size.
        var unit = r.Width / 124;
        p.Sculpt(r, Brass with { Gloss = 0.3f });
        using var lips = Lips(r);
        p.Shadow(lips, 5 * unit);
        p.Line(lips, Brass.Color.Lit(0.24f), 13 * unit);
        p.Fill(lips, isFed ? Brass.Color.Lit(-0.2f) : new(26, 20, 34));
        p.Hollow(lips, 12 * unit);
        if (isFed)       // shut, and content
            using (var smile = Paths.Parse("M-34 -4C-18 14 18 14 34 -4", lips.Bounds.MidX, lips.Bounds.MidY, unit))
                p.Line(smile, Tone.Shade, 5 * unit);
        Lamps(p, r, isFed);
    }

    /// <summary>
    /// The caller owns the path and must dispose of it, as Mouth does.
    /// </summary>
    internal static SKPath Lips(SKRect r)
    {
        var unit = r.Width / 124;
        return Paths.Oval(new SKRect(r.Left + 14 * unit, r.Top + 34 * unit, r.Right - 14 * unit, r.Bottom - 30 * unit));
    }

    /// <summary>Amber while it waits, green when it has something to send.</summary>
    internal static void Lamps(Painter p, SKRect r, bool isFed)
    {
        var unit = r.Width / 124;
        foreach (var x in new[] { r.MidX - 26 * unit, r.MidX + 26 * unit })
            p.Ball(x, r.Top + 18 * unit, 7 * unit, new(isFed ? new(120, 240, 150) : new(242, 196, 100), Grain.None, Gloss: 0.5f));
    }

    private static void RoundGlass(Scenery s)
    {
        s.OnBack(p =>
        {
            p.SoftFill(Paths.Box(Paths.Rect(Glass.X - 170, Glass.Y - 168, 352, 366), 40), Tone.Shade.Fade(0.6f), 12);
            p.Sculpt(Glass.X, Glass.Y, (c, _) =>
            {
                // The block's 35.2 by 36.6 is a tenth of the shadow's 352 by 366, and the ball's
                // 15 a tenth of Radius, so a change to one needs the same change to the other.
                c.Block(ClinicLight.Enamelled(new(106, 148, 142)), new(0, 0.7f, -1), new(35.2f, 36.6f, 3), 1.4f);
                c.Ball(Makings.Glaze(new(34, 58, 98)), default, new Vector3(15, 15, 3));
                c.Ring(Brass with { Gloss = 0.4f }, new(0, 0, 1), 16.1f, 1.5f);
                for (var i = 0; i < 12; i++)
                {
                    var (sin, cos) = MathF.SinCos(i * MathF.PI / 6);
                    c.Ball(Brass.Lit(0.3f), new(sin * 16.1f, -cos * 16.1f, 2.4f), 0.6f);
                }
            });
            using var glass = Paths.Circle(Glass.X, Glass.Y, Radius);          // the room looks back at itself
            using (p.Inside(glass))
            {
                p.SoftFill(Paths.Parse("M-118 -60C-96 -112 -44 -134 6 -132C-40 -112 -78 -74 -96 -24Z", Glass.X, Glass.Y), new SKColor(196, 226, 255).Fade(0.5f), 5);
                p.SoftFill(Paths.Oval(Paths.Rect(Glass.X - 82, Glass.Y + 24, 54, 22)), new SKColor(112, 240, 160).Fade(0.7f), 5);
                p.SoftFill(Paths.Oval(Paths.Rect(Glass.X - 92, Glass.Y + 48, 74, 34)), new SKColor(255, 206, 124).Fade(0.5f), 10);
                p.SoftLine(Paths.Parse("M-60 118C10 140 84 104 112 34", Glass.X, Glass.Y), new SKColor(150, 190, 236).Fade(0.5f), 7, 4);
            }
        });
        s.Apart("glass-lit", p => Lit(p, NightFilm.Mixed));
        s.Apart("glass-joined", p => Lit(p, NightFilm.Joined));

        void Lit(Painter p, Action<Painter> film)
        {
            using var glass = Paths.Circle(Glass.X, Glass.Y, Radius);
            p.Blend(glass, new SKPoint(Glass.X, Glass.Y - 140), new SKPoint(Glass.X, Glass.Y + 140), new(236, 250, 244),
                new(186, 226, 222), new(150, 198, 204));
            // The film has its own coordinates, and its point 630, 430 has to land on the centre
            // of the glass at a scale of 0.4. So the origin goes to 1556 - 252 = 1304 and 664 -
            // 172 = 492. The clip keeps what is wider than the glass off the brass ring.
            using (p.Inside(glass))
            using (p.At(Glass.X - 630 * 0.4f, Glass.Y - 430 * 0.4f, 0, 0.4f))
                film(p);
            p.Shining(glass);
            p.Hollow(glass, 18, 0.5f);
            p.Later(q => q.Glow(Glass.X, Glass.Y, 330, new(206, 250, 240), 0.34f));
        }
        s.Apart("glass-open", p =>
        {
            using (var hole = Paths.Circle(Glass.X, Glass.Y, Radius))
            {
                Mist(p, Paths.Rect(Glass.X - Radius, Glass.Y - Radius, Radius * 2, Radius * 2), hole);
                p.Shining(hole, 0.84f);
                p.Hollow(hole, 14, 0.6f);
            }
            // The ring swung open to the right and seen nearly from its edge: 304 high, but only
            // 74 wide. The dark line of 24 under the bright one of 16 leaves a rim of 4 on either
            // side.
            using var frame = Paths.Oval(Paths.Rect(Glass.X + 112, Glass.Y - 152, 74, 304));
            p.Line(frame, Brass.Color.Lit(-0.5f), 24);
            p.Line(frame, Brass.Color, 16);
            p.Later(q => q.Glow(Glass.X, Glass.Y, 340, new(206, 222, 236), 0.2f));
        });
    }

    /// <summary>The first sun on a path beside the river.</summary>
    internal static void Mist(Painter p, SKRect r, SKPath hole)
    {
        p.Blend(hole, new SKPoint(0, r.Top), new SKPoint(0, r.Bottom), new(112, 154, 210),
            new(255, 222, 178), new(150, 190, 112));
        // The clip holds to the end of the method, so the calls of Soft are cut to the hole as
        // well. Their outlines run from -0.1 to 1.1 to keep the blurred sides out of sight.
        using var inside = p.Inside(hole);
        for (var i = 0; i < 3; i++)
        {
            // Three trees, each farther right, shorter and fainter than the one before. In a
            // square of 300 the first stands at 42 and is 186 high, the last at 204 and 126 high.
            var (x, height) = (r.Left + r.Width * (0.14f + i * 0.27f), r.Height * (0.62f - i * 0.1f));
            p.SoftLine(Paths.Parse($"M{x} {r.Bottom - r.Height * 0.3f}L{x + 6} {r.Bottom - r.Height * 0.3f - height}"),
                new SKColor(62, 84, 98).Fade(0.75f - i * 0.16f), r.Width * 0.035f, 4);
            p.SoftFill(Paths.Circle(x + 4, r.Bottom - r.Height * 0.3f - height, r.Width * 0.15f),
                new SKColor(74, 100, 108).Fade(0.62f - i * 0.14f), r.Width * 0.04f);
        }
        Soft("M-0.1 0.72C0.3 0.64 0.7 0.66 1.1 0.62L1.1 1.1L-0.1 1.1Z", new(136, 182, 104), 0.014f);
        Soft("M0.24 1.04C0.42 0.86 0.54 0.76 0.62 0.66L0.65 0.66C0.62 0.76 0.66 0.88 0.82 1.04Z", new(250, 214, 166), 0.008f);

        void Soft(string outline, SKColor colour, float blur)
        {
            // Outlines are in fractions of the width, for x and y alike, so they fit only when r
            // is about square.
            using var shape = Paths.Parse(outline, r.Left, r.Top, r.Width);
            p.SoftFill(shape, colour, r.Width * blur);
        }
    }

    /// <summary>
    /// A point of the picture has a different place on the stage at each depth. Desk, DeskTop and
    /// At all convert at this one, which keeps the card and the stamp on the desk.
    /// </summary>
    private const float DeskFront = 330;

    private static float DeskTop(Scenery s) => s.Stage.FromPicture(new SKRect(0, 748, 0, 0), DeskFront).Top;

    /// <summary>The x of a place in the picture, at the front of the desk.</summary>
    private float At(float x) => Stage.FromPicture(new SKRect(x, 0, x, 0), DeskFront).Left;

    private void Desk(Scenery s)
    {
        const float z = DeskFront - 54;
        var r = s.Stage.FromPicture(new SKRect(208, 748, 500, 0), DeskFront) with { Bottom = s.Stage.Floor };
        // The scale is chosen so that the desk's own height spans exactly from the floor to r.Top,
        // the level on which the lamp, blotter and inkwell are put.
        s.Furnish(Archive.Desk, r.MidX, z, centimetre: r.Height / ClinicFittings.DeskHigh);
        s.PutIn(ClinicFittings.DeskLamp, r.Left + 62, r.Top, z, 4.2f);
        s.PutIn(Archive.Blotter, At(424), r.Top, z + 8, 1.9f);
        s.PutIn(Finds.Inkwell, At(452), r.Top, z - 26, 1.8f, 14);
        // The plane must hold the whole glow. With its centre at 62, -70 and a radius of 170 it
        // reaches from -108 to 232 across and from -240 to 100 down, and the rectangle just
        // contains that.
        s.On(s.Stage.Facing(z), new SKRect(r.Left - 140, r.Top - 270, r.Left + 270, r.Top + 100),
            p => p.Later(q => q.Glow(r.Left + 62, r.Top - 70, 170, new(255, 214, 130), 0.55f)));
    }

    internal static Figure Stamp { get; } = new(new SKRect(0, 0, 70, 90), p =>
    {
        // Knob, handle and foot overlap a little and are painted from the top down, so the foot
        // hides the handle's lower end.
        p.Ball(35, 20, 18, Material.Oak.Lit(0.1f));
        p.Form(Paths.Rect(28, 32, 14, 34), Material.Oak, 4, upright: true);
        p.Form(Paths.Rect(4, 62, 62, 24), Brass, 5);
    });
}
