/*
 * Gathers the props of the level in properties that are built once, when the class is initialised,
 * and then shared by whoever reads them. Many come ready from LibraryFinds, some of them by way of
 * Seen. The paper ones are mostly drawn here, as figures that go through Flat for a low relief.
 * The drawing methods stand apart from the props, and those that take a rectangle fit their
 * drawing to it, so the same envelope, card or cover can also be drawn elsewhere at another size.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12;

/// <summary>What can be carried through the library.</summary>
internal static class LibraryThings
{
    private static readonly Material Brass = Material.Brass, Steel = Material.Steel,
        Paper = Material.Parchment.Of(new(240, 230, 206));
    private static readonly SKColor Ink = new(72, 46, 46);

    public static Prop Umbrella { get; } = LibraryFinds.Umbrella.Seen(0, 26);
    public static Prop DrawerKey { get; } = LibraryFinds.DrawerKey;
    public static Prop Cocoa { get; } = LibraryFinds.Cocoa.Seen(0, 20);
    public static Prop Corkscrew { get; } = LibraryFinds.Corkscrew;
    public static Prop Pole { get; } = LibraryFinds.Pole;
    public static Prop DateStamp { get; } = LibraryFinds.DateStamp;
    public static Prop CupboardKey { get; } = LibraryFinds.CupboardKey;
    public static Prop Hook { get; } = LibraryFinds.Hook;
    public static Prop Cloth { get; } = LibraryFinds.Cloth.Seen(20, 34);
    public static Prop GlassKey { get; } = LibraryFinds.GlassKey;
    public static Prop Mirror { get; } = LibraryFinds.Mirror;
    public static Prop DustyMirror { get; } = LibraryFinds.DustyMirror;
    public static Prop LampOil { get; } = LibraryFinds.LampOil;
    public static Prop Screwdriver { get; } = LibraryFinds.Screwdriver;
    public static Prop RoundLamp { get; } = LibraryFinds.RoundLamp;
    public static Prop LongLamp { get; } = LibraryFinds.LongLamp;
    public static Prop BrassWheel { get; } = LibraryFinds.BrassWheel;
    public static Prop Crank { get; } = LibraryFinds.Crank;
    public static Prop Tube { get; } = LibraryFinds.Tube;
    public static Prop SteelBar { get; } = LibraryFinds.SteelBar;
    public static Prop BrassPlate { get; } = LibraryFinds.BrassPlate;
    public static Prop ColdLamp { get; } = LibraryFinds.ColdLamp;
    public static Prop Picture { get; } = LibraryFinds.Picture;
    public static Prop DarkroomKey { get; } = LibraryFinds.DarkroomKey;
    public static Prop FlatKey { get; } = LibraryFinds.FlatKey;
    public static Prop Wire { get; } = LibraryFinds.Wire;
    public static Prop WoollenHat { get; } = LibraryFinds.WoollenHat.Seen(0, 6);
    public static Prop FeltKey { get; } = LibraryFinds.FeltKey;
    public static Prop Spring { get; } = LibraryFinds.Spring;
    public static Prop Clapper { get; } = LibraryFinds.Clapper;
    public static Prop Dome { get; } = LibraryFinds.Dome;
    public static Prop BellFoot { get; } = LibraryFinds.BellFoot.Seen(0, 16);
    public static Prop Book { get; } = LibraryFinds.Book;
    public static Prop Boots { get; } = LibraryFinds.Boots;

    /// <summary>
    /// Static initialisers run from top to bottom, so this must stay above WarmCard; below it, the
    /// figure would get an empty rectangle.
    /// </summary>
    internal static readonly SKRect Card = new(0, 0, 320, 224);

    public static Prop WarmCard { get; } = Flat(new Figure(Card, DrawWarmCard));

    /// <summary>The card as it is found: nothing on it.</summary>
    public static void DrawBlankCard(Painter p) => p.Form(Card, Paper with { Grain = Grain.None }, 6);

    /// <summary>Lemon juice turns brown when it gets warm.</summary>
    public static void DrawWarmCard(Painter p)
    {
        // The blank card goes down first, as it would cover the picture. The picture is laid out
        // on the whole card but kept 4 units clear of the edge, so the rim stays bare.
        DrawBlankCard(p);
        using (p.Inside(Card.Shrink(4)))
            BookPicture.OnCard(p, Card);
    }

    public static Prop Coin { get; } = LostFinds.Coin;

    public static Prop Envelope { get; } =
        Flat(new Figure(new SKRect(0, 0, 260, 170), p => DrawEnvelope(p, new SKRect(0, 0, 260, 170))));

    /// <summary>Shut, with a green seal in which an M and a Q can't be told apart.</summary>
    public static void DrawEnvelope(Painter p, SKRect r)
    {
        // Painted from the bottom up: paper, flap, seal, quill. The flap's tip lies at 0.58 of the
        // height and the seal's middle at 0.54, so the seal sits over the tip and seems to hold it
        // shut.
        p.Form(r, Paper.Lit(-0.04f), 5);
        // Sizes follow the width alone: at 260 wide the seal's radius is 20, at 520 it is 40. Its
        // place down the envelope follows the height.
        var unit = r.Width / 260;
        using var flap =
            Paths.Polygon(new(r.Left + 3, r.Top + 2), new(r.Right - 3, r.Top + 2), new(r.MidX, r.Top + r.Height * 0.58f));
        p.Form(flap, Paper.Lit(0.08f), 2 * unit, 4 * unit);
        p.Ball(r.MidX, r.Top + r.Height * 0.54f, 20 * unit, new(new(40, 118, 84), Grain.None, Gloss: 0.4f));
        p.Engrave("game-icons:quill", r.MidX, r.Top + r.Height * 0.54f, 24 * unit, new(18, 62, 46), depth: unit);
    }

    public static Prop ReadersCard { get; } =
        Flat(new Figure(new SKRect(0, 0, 250, 160), p => DrawReadersCard(p, new SKRect(0, 0, 250, 160), isStamped: false)));

    public static void DrawReadersCard(Painter p, SKRect r, bool isStamped)
    {
        // From here on all is drawn on a grid of 250 by 160, scaled by the width. The height of
        // the rectangle is not read: one 500 wide gives a card 320 high, whatever its own height.
        using var place = p.At(r.Left, r.Top, 0, r.Width / 250);
        p.Form(new SKRect(0, 0, 250, 160), Paper, 8);
        p.Fill(Paths.Rect(0, 10, 250, 24), new(40, 118, 84));
        p.Engrave("game-icons:owl", 50, 92, 72, new(40, 118, 84), depth: 1);
        for (var i = 0; i < 3; i++)
            p.Line(104, 74 + i * 28, 230, 74 + i * 28, Ink.Fade(0.4f), 3);
        // The prop stops here, since it is made with isStamped false; the stamp appears only for a
        // caller that passes true.
        if (!isStamped)
            return;
        // This tilt works inside the card's own grid, so the stamp moves and grows with the card.
        // The using declarations end in reverse order, which takes the tilt off before the card's
        // placing.
        using var stamp = p.At(168, 96, -12);
        using var frame = Paths.Box(new SKRect(-66, -26, 66, 26), 8);
        p.Line(frame, new(176, 44, 48), 6);
        p.Text("SUN", 0, 15, 42, new(176, 44, 48));
    }

    public static void DrawDots(Painter p, SKRect r)
    {
        p.Plate(r, Brass, 14, 4);
        // The number of dots in each hollow, from left to right. The 3 given to Cell below has to
        // change along with the length of this array.
        int[] dots = [3, 1, 2];
        for (var i = 0; i < dots.Length; i++)
        {
            var cell = r.Shrink(10).Cell(i, 3, 1, 14);
            // The dots are centred in their hollow: three stand at -1, 0 and 1 steps from the
            // middle, two at -0.5 and 0.5. The division by 2f matters, because whole numbers would
            // put the two at 0 and 1.
            p.Sink(cell, 3, 8);
            for (var dot = 0; dot < dots[i]; dot++)
                p.Ball(cell.MidX + (dot - (dots[i] - 1) / 2f) * r.Width * 0.075f, cell.MidY, r.Width * 0.028f,
                    new(new(70, 38, 40), Grain.None, Gloss: 0.3f));
        }
    }

    public static void DrawCover(Painter p, SKRect r)
    {
        // All sizes are in units of 1/178 of the width, so the cover keeps its look at any scale.
        var (unit, cloth) = (r.Width / 178, new Material(new(214, 158, 56), Grain.Cloth));
        p.Form(r, cloth, 8 * unit);
        // The with expression changes a copy, so r still means the whole cover in the lines below.
        p.Form(r with { Right = r.Left + 22 * unit }, cloth.Lit(-0.3f), 6 * unit, upright: true);
        using (var border =
            Paths.Box(new SKRect(r.Left + 34 * unit, r.Top + 14 * unit, r.Right - 14 * unit, r.Bottom - 14 * unit), 10 * unit))
            p.Line(border, new(96, 54, 34), 3 * unit);
        // The shift of 10 units centres the bee between the sides of the border, not on the cover:
        // the border runs from 34 to 164, with its middle at 99, while the cover's middle is at
        // 89.
        p.Engrave("game-icons:bee", r.MidX + 10 * unit, r.MidY + 18 * unit, 96 * unit, new(84, 46, 34), depth: 2 * unit);
        p.Engrave("game-icons:drop", r.MidX + 10 * unit, r.Top + 46 * unit, 30 * unit, new(84, 46, 34), depth: unit);
    }

    public static Prop Lens { get; } = Lenses.Borrowed();

    /// <summary>Five strips, black as tea.</summary>
    public static Prop Photo { get; } = Flat(new Figure(new SKRect(0, 0, 530, 330), p =>
    {
        p.Form(new SKRect(0, 0, 530, 330), Material.Parchment.Of(new(246, 240, 226)), 4);
        // The count comes from DarkPhoto, but the step of 102 and the sheet's width are fixed
        // here. The fifth strip starts at 422; a sixth would start at 524, almost at the right
        // edge of 530. Every second strip hangs 5 lower.
        for (var i = 0; i < DarkPhoto.Strips; i++)
            using (p.At(14 + i * 102, 12 + i % 2 * 5, 0, 0.94f))
                ThreeFriends.Strip(i, 0.36f).Draw(p);
    }));

    /// <summary>
    /// Not passed through Flat, so it does not get the low relief of the paper things.
    /// </summary>
    public static Prop RedBulb { get; } = new Figure(new SKRect(0, 0, 220, 210), p => DarkroomThings.RedLamp(p));

    /// <summary>Torn, not read.</summary>
    public static Prop TornPage { get; } = Flat(new Figure(new SKRect(0, 0, 180, 230), p =>
    {
        // The lower edge zigzags between 148 and 182, which makes the tear; the other three sides
        // are straight.
        p.Form("M4 4L176 4L176 150L160 160L146 148L128 168L112 154L92 176L74 160L56 180L38 164L20 182L4 170Z", Paper, 4, 4);
        for (var i = 0; i < 4; i++)
            p.Line(24, 34 + i * 28, 156 - i % 2 * 30, 34 + i * 28, Ink.Fade(0.5f), 5);
        // The last line of writing is a short one, ending at 126, and so leaves room for the
        // figure at 140.
        p.Text("4", 140, 130, 44, new(176, 44, 48));
    }));

    /// <summary>A thing of paper.</summary>
    private static Prop Flat(Figure figure) => new(figure) { Relief = 0.1f };
}
