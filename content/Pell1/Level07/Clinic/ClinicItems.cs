/*
 * Makes the things a player can carry, either as a Sculpture of solids or as a Figure, a flat
 * drawing in its own rectangle that gets a slight Relief. Both end up as a Prop, which a Sculpture
 * turns into by conversion where the property's type asks for it. The properties are made once and
 * shared, while Yarn, Feeder and FilmTin build a new model from their arguments at each call.
 * Solids stand on y = 0 and rise into negative y. Static initialisers run in text order, so shared
 * materials and arrays have to stand above the items that use them.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07;

/// <summary>What can be carried in the clinic, drawn once for room, close-up and bar.</summary>
internal static class ClinicItems
{
    /// <summary>
    /// Materials shared by several items below. They come first because the static properties are
    /// made in text order, and an item made earlier could find them still empty.
    /// </summary>
    private static readonly Material Brass = Material.Brass, Paper = Material.Parchment.Of(new(240, 234, 214)),
        Leather = Material.Leather.Of(new(176, 122, 78));
    private static readonly SKColor Ink = new(60, 62, 88);

    /// <summary>Fields with signs: the nine of the steel box.</summary>
    public static readonly string[] Signs =
        ["moon", "sheep", "key", "owl", "candle-light", "sailboat", "bed", "round-star", "feather"];

    /// <summary>
    /// Yarn takes any colour; this is the grey one that is carried.
    /// </summary>
    public static Prop Wool { get; } = Yarn(new(150, 160, 176));

    /// <summary>
    /// A ball of radius 4.7 with 13 thin rings round the same middle. The rings reach out to 5.05,
    /// so only their outer part shows as thread. Three different angles per step keep them from
    /// lying parallel, and i % 3 gives them three shades.
    /// </summary>
    public static Sculpture Yarn(SKColor colour) => new(c =>
    {
        var wool = new Material(colour, Grain.Cloth);
        c.Ball(wool, new(0, -5, 0), 4.7f);
        for (var i = 0; i < 13; i++)
            using (c.At(0, -5, 0, i * 47, i * 31, i * 20))
                c.Ring(wool.Lit(i % 3 * 0.1f - 0.06f), default, 4.5f, 0.55f);
        // The loose end, which runs from the ball along the ground.
        c.Bend(wool, 0.45f, 0.4f, 0, new(3, -1.4f, 2), new(5.6f, -0.5f, 2.6f), new(7, -2, 2), new(8.4f, -0.6f, 2));
    });

    /// <summary>Long and white, with a bobble.</summary>
    public static Prop Nightcap { get; } = new Sculpture(c =>
    {
        var (cloth, stripe) = (Material.Linen.Of(new(226, 230, 232)), Material.Linen.Of(new(122, 160, 176)));
        // The line through the middle of the cap, from the brim up, over and down to the bobble.
        // Each pair of neighbours becomes one stripe, so nine points give eight; another point
        // adds a stripe and also makes the tip thinner.
        Vector3[] way = [new(-3, -3, 0), new(-3, -6, 0), new(-2.6f, -9, 0), new(-1.6f, -12, 0), new(0.4f, -14.8f, 0),
            new(3.2f, -16.2f, 0), new(6, -15, 0), new(7.8f, -12.4f, 0), new(8.6f, -9.6f, 0)];
        // Each piece tapers by 0.6 and the next starts 0.56 thinner, so the widths nearly meet:
        // the first goes from 5.8 to 5.2, the second from 5.24 to 4.64, the last from 1.88 to
        // 1.28.
        for (var i = 0; i + 1 < way.Length; i++)
            c.Rod(i % 2 == 0 ? cloth : stripe, 5.8f - i * 0.56f, 5.2f - i * 0.56f, 0, way[i], way[i + 1]);
        c.Hoop(cloth.Lit(0.04f), -2.2f, 5.2f, 1.7f, x: -3);
        c.Ball(cloth, new(8.8f, -7, 0), 2.4f);
        // Tufts in a spiral over the bobble: y goes from -1 to 0.875 while the angle turns by 2.4
        // radians a step. Skin needs the bobble from the line before to set them on.
        for (var i = 0; i < 16; i++)
            c.Ball(cloth.Lit(-0.06f), c.Skin(new(8.8f, -7, 0), new(MathF.Sin(i * 2.4f), i / 8f - 1, MathF.Cos(i * 2.4f))), 0.7f);
    });

    public static Prop Feather { get; } = new(Finds.Plume);

    /// <summary>
    /// Differs from the second card in colour and sign only; both come from Card, so a change there
    /// shows on both.
    /// </summary>
    public static Prop PorterCard { get; } = Card(new(60, 128, 100), "moon");

    public static Prop SecondCard { get; } = Card(new(58, 106, 168), "round-star");

    /// <summary>
    /// Draws a card of 220 by 140. The sign sits in the middle of its pale field, at (53, 55), and
    /// takes a darker shade of the card's own colour, so it suits whichever colour is given.
    /// </summary>
    private static Prop Card(SKColor colour, string sign) => new(new Figure(new SKRect(0, 0, 220, 140), p =>
    {
        p.Form(Paths.Rect(2, 2, 216, 136), new(colour, Grain.Paper, 1, 0.3f, 0.2f), 12);
        p.Fill(Paths.Rect(2, 104, 216, 18), new(32, 36, 52));
        p.Fill(Paths.Rect(20, 20, 66, 70), new(232, 238, 228), 5);
        p.PrintedSign(sign, 53, 55, 50, colour.Lit(-0.45f), new(232, 238, 228));
        // Three lines in place of writing, each 22 shorter than the one above: they end at 196,
        // 174 and 152.
        for (var i = 0; i < 3; i++)
            p.Line(104, 32 + i * 22, 196 - i * 22, 32 + i * 22, new SKColor(240, 244, 226).Fade(0.8f), 7);
    })) { Relief = 0.2f };

    /// <summary>For clockwork: a large ring, a swallow in it, and a shaft that is hollow.</summary>
    public static Prop WindingKey { get; } = new Sculpture(c =>
    {
        c.Ring(Brass, new(0, -15.4f, 0), 4.8f, 1.1f);
        // The outline is drawn in far larger units, so it is scaled down to fit the ring. Its
        // thickness shrinks with it: 24 * 0.046 is about 1.1.
        using (c.At(0, -15.2f, 0, roll: -20, scale: 0.046f))
            c.Cut(Brass.Lit(0.14f), Engraving.SwallowOutline, 24, 4);
        c.Rod(Brass.Lit(-0.08f), 1.3f, 1.2f, 0, new(0, -10.4f, 0), new(0, -1.2f, 0));
        // Turned spins a half outline round the upright axis. These two make the collar below the
        // ring and the thicker end of the shaft.
        c.Turned(Brass.Lit(0.1f), "M0 -8L2.1 -8L2.1 -9.4L0 -9.4Z", 0.3f);
        c.Turned(Brass.Lit(0.1f), "M0 0L1.8 0L1.8 -2.6L0 -2.6Z", 0.2f);
    });

    /// <summary>A round case with four wheels that wait for a number.</summary>
    public static Prop MusicCase { get; } = new Sculpture(c =>
    {
        c.Bend(Leather.Lit(-0.2f), 1, 1, 0, new(-3.6f, -13, 0), new(-3, -16.4f, 0), new(3, -16.4f, 0), new(3.6f, -13, 0));
        // The rounding of 3.9 is almost half of the depth of 8, which makes the case round and not
        // a box.
        c.Block(Leather, new(0, -7, 0), new(25, 14, 8), 3.9f);
        foreach (var side in new[] { -1, 1 })
        {
            c.Block(Leather.Lit(-0.25f), new(side * 8.6f, -7, 0), new(1.8f, 14.4f, 8.4f), 0.8f);
            c.Block(Brass, new(side * 8.6f, -8.4f, 4.2f), new(2.6f, 2.4f, 0.7f), 0.3f);
        }
        c.Block(Brass, new(0, -7.4f, 3.9f), new(12.4f, 5.4f, 1), 0.4f);
        // The wheels stand at -4.2, -1.4, 1.4 and 4.2, even about the middle of the plate. They
        // come 0.45 further forward than the brass, so they aren't lost in it.
        for (var i = 0; i < 4; i++)
            c.Block(Paper, new(i * 2.8f - 4.2f, -7.4f, 4.4f), new(2.2f, 3.6f, 0.9f), 0.4f);
    });

    /// <summary>A sheet of music, folded once.</summary>
    public static Prop SongSheet { get; } = new(new Figure(new SKRect(0, 0, 190, 230), p =>
    {
        // The whole sheet first, a little darker, then the upper half over it. The difference in
        // shade is what makes the fold visible.
        p.Form("M8 10L176 4L184 222L14 226Z", Paper.Lit(-0.08f), 2, 4);
        p.Form("M8 10L176 4L180 118L10 122Z", Paper, 2, 4);
        // Two staves of four lines, starting at y 34 and 76. The right ends are 2 higher, to
        // follow the slant of the paper.
        for (var row = 0; row < 2; row++)
            for (var i = 0; i < 4; i++)
                p.Line(24, 34 + row * 42 + i * 7, 164, 32 + row * 42 + i * 7, Ink.Fade(0.7f), 1.6f);
        // The first four notes belong to the upper stave and the last three to the lower. They are
        // placed by hand, so they have to be moved along if the staves are.
        foreach (var (x, y) in new[] { (46f, 48f), (76, 40), (108, 52), (140, 44), (54, 92), (90, 84), (128, 78) })
        {
            p.Ball(x, y, 6, new(Ink, Grain.None));
            p.Line(x + 5, y, x + 5, y - 24, Ink, 2.4f);
        }
        // The crease, along the lower edge of the upper half. It comes last so that it lies over
        // both halves.
        p.Line(12, 121, 178, 117, Ink.Fade(0.25f), 4);
    })) { Relief = 0.25f };

    /// <summary>A wooden case on straps: it writes down how somebody sleeps.</summary>
    public static Prop SleepRecorder { get; } = new Sculpture(c =>
    {
        c.Block(Material.Oak, new(0, -5, 0), new(22, 10, 12), 1);
        // The lid is slightly larger than the box and reaches 0.2 down over it, so no gap opens
        // between them.
        c.Block(Material.Oak.Lit(0.12f), new(0, -11.8f, 0), new(22.4f, 4, 12.4f), 1.3f);
        foreach (var side in new[] { -1, 1 })
        {
            // The straps are higher and deeper than box and lid together, so they stand out all
            // round; the buckles then lie on their front.
            c.Block(Leather, new(side * 7, -7, 0), new(2.4f, 14.6f, 13.2f), 0.6f);
            c.Block(Brass, new(side * 7, -7.4f, 6.7f), new(3.2f, 2.6f, 0.7f), 0.4f);
        }
        c.Bend(Leather, 0.8f, 0.8f, 0, new(-4.4f, -13.4f, 0), new(-3.6f, -16.4f, 0), new(3.6f, -16.4f, 0), new(4.4f, -13.4f, 0));
        c.Block(Brass, new(0, -5.6f, 6), new(6.4f, 5.4f, 0.7f), 0.5f);
        // A crescent moon, set on the brass plate and far enough forward to show.
        using (c.At(0.3f, -5.6f, 6.4f))
            c.Cut(new(new(70, 66, 96), Grain.None), "M0.6 -1.9C-2.6 -1.7 -2.6 1.7 0.6 1.9C-0.7 0.9 -0.7 -0.9 0.6 -1.9Z",
                0.6f, 0.15f);
    });

    /// <summary>
    /// Both chairs use these two, so that the folded and the open one are seen to be the same. They
    /// have to stay above the chairs, which are made in text order.
    /// </summary>
    private static readonly Material Green = ClinicLight.Enamelled(new(120, 190, 146)), Seat = ClinicLight.Enamelled(new(236, 184, 92));

    /// <summary>Folded flat, as it leans on a wall.</summary>
    public static Prop FoldingChair { get; } = new Sculpture(c =>
    {
        // The second pair of legs is shorter and lies 1.2 behind the first, so the chair looks
        // folded but stays flat.
        foreach (var side in new[] { -1, 1 })
        {
            c.Rod(Green, 0.9f, 0.9f, 0, new(side * 5.4f, -0.9f, 0), new(side * 5.4f, -28, 0));
            c.Rod(Green.Lit(-0.2f), 0.7f, 0.7f, 0, new(side * 4.2f, -0.9f, -1.2f), new(side * 4.2f, -18, -1.2f));
            c.Ball(ClinicLight.Steel, new(side * 5.4f, -14.4f, 0.9f), 0.8f);
        }
        foreach (var y in new[] { -25.6f, -21.8f })
            c.Block(Green.Lit(0.1f), new(0, y, 0), new(10.4f, 2.6f, 1.1f), 0.5f);
        for (var i = 0; i < 4; i++)
            c.Block(Seat, new(0, -16 + i * 2.6f, 0.9f), new(9.4f, 2.3f, 1), 0.45f);
        c.Rod(Green, 0.6f, 0.6f, 0, new(-5.4f, -3.6f, 0), new(5.4f, -3.6f, 0));
    });

    /// <summary>Open, and high enough for a shelf.</summary>
    public static Sculpture StandingChair { get; } = new(c =>
    {
        foreach (var side in new[] { -1, 1 })
        {
            // This leg runs from the top of the back down to the front, and the next one from the
            // seat down to the rear. They cross a little above y -32, and the steel ball marks the
            // joint.
            c.Rod(Green, 1.7f, 1.7f, 0, new(side * 19, -86, -18), new(side * 19, -1.7f, 20));
            c.Rod(Green.Lit(-0.12f), 1.5f, 1.5f, 0, new(side * 16, -45, 16), new(side * 16, -1.7f, -20));
            c.Ball(ClinicLight.Steel, new(side * 21, -32, 4), 1.8f);
        }
        // The turn of 24 degrees is the slope of the long legs, which go 38 forward over a height
        // of 84.3. It brings the upper slat to about y -88 and z -19, right at the top of those
        // legs; if their slope changes, this has to change too.
        using (c.At(0, 0, 0, nod: -24))
            foreach (var y in new[] { -88f, -78 })
                c.Block(Green.Lit(0.1f), new(0, y, 18), new(36, 7, 2.4f), 1);
        for (var i = 0; i < 5; i++)
            c.Block(Seat, new(0, -46, i * 7 - 13), new(35, 2.6f, 6.2f), 1);
        foreach (var z in new[] { -17f, 16 })
            c.Rod(Green, 1, 1, 0, new(-17, -10, z), new(17, -10, z));
    });

    /// <summary>A page of a notebook. Somebody keeps account of soup.</summary>
    public static Prop SoupList { get; } = new(new Figure(new SKRect(0, 0, 180, 220), p =>
    {
        p.Form(Paths.Rect(6, 12, 168, 202), Paper, 5);
        // Seven rings of a binding, from x 24 to 156, laid over the upper edge of the page at y
        // 12.
        for (var i = 0; i < 7; i++)
            p.Ball(24 + i * 22, 14, 5, ClinicLight.Steel);
        p.Put(Finds.Pot, 90, 116, 66, Footing.Lying);
        for (var i = 0; i < 3; i++)
            p.Line(28, 138 + i * 24, 152, 138 + i * 24, Ink.Fade(0.4f), 3);
    })) { Relief = 0.2f };

    public static Prop Handle { get; } = new Sculpture(c =>
    {
        // The socket: a brass block, from which the next call cuts a square hole. The cutter is 6
        // deep and the block 3, so the hole goes right through. The cut has to follow the block,
        // or there is nothing to take away.
        c.Block(Brass, new(-5.5f, -3.3f, 0), new(5.4f, 5.4f, 3), 1);
        c.Block(Brass, new(-5.5f, -3.3f, 0), new(2, 2, 6), 0.2f, cut: true);
        // The arm ends at y -11, inside the wooden grip, which hides its end.
        c.Bend(Brass.Lit(0.04f), 1.3f, 1, 0, new(-5.5f, -5.6f, 0), new(-4.4f, -9.4f, 0), new(0, -10.8f, 0), new(4.8f, -11, 0));
        c.Rod(Material.Mahogany, 1.8f, 1.5f, 0, new(4.8f, -8.4f, 0), new(4.8f, -12.8f, 0));
        c.Ball(Brass, new(4.8f, -14.3f, 0), 0.7f);
    });

    /// <summary>Paper with holes: a song for a machine.</summary>
    public static Prop MusicRoll { get; } = new Sculpture(c =>
    {
        using (c.At(0, -10.4f, 1.6f, nod: 14))
        {
            c.Block(Paper, new(0, 5, 0), new(17, 10.4f, 0.5f), 0.15f);
            // Three rows of six holes. i % 6 is the column and i / 6 the row, the middle row is
            // shifted by 1.1, and every fourth hole is long. For i = 9 that is column 3 of row 1:
            // x = 7.8 - 7 + 1.1 = 1.9, y = 5.3, and long, as 9 % 4 is 1. They are dark blocks that
            // stand out of the paper, not real cuts.
            for (var i = 0; i < 18; i++)
                c.Block(new(new(76, 70, 92), Grain.None), new(i % 6 * 2.6f - 7 + i / 6 % 2 * 1.1f, 3 + i / 6 * 2.3f, 0.2f),
                    new(i % 4 == 1 ? 1.7f : 0.9f, 0.9f, 0.5f), 0.2f);
        }
        c.Rod(Paper.Lit(0.04f), 2.3f, 2.3f, 0, new(-7.6f, -10.8f, 0), new(7.6f, -10.8f, 0));
        foreach (var side in new[] { -1, 1 })
        {
            // Turned spins round the upright axis, so the end discs are rolled by 90 degrees to
            // lie on the axis of the roll.
            using (c.At(side * 10, -10.8f, 0, roll: 90))
                c.Turned(Material.Oak, "M0 -0.7L2.9 -0.7L2.9 0.7L0 0.7Z", 0.4f);
            c.Ball(Material.Oak.Lit(0.1f), new(side * 11.4f, -10.8f, 0), 1);
        }
    });

    /// <summary>A small bottle, for a very small patient.</summary>
    public static Prop Mash { get; } = new Sculpture(c =>
    {
        var mash = new Material(new(246, 220, 150), Grain.Paper, 1, 0, 0.4f);
        // The filled part of the bottle is the mash itself, with no glass round it. Glass is built
        // only above it, from -9.4 up.
        c.Turned(mash, "M0 0L4.4 0C5.4 -1 5.4 -8 4.8 -9.6L0 -9.6Z", 0.4f);
        // Nine lumps round the rim give the mash an uneven top. i % 3 makes them 0.7, 1 or 1.3
        // high, and i % 2 makes every second one lighter.
        foreach (var (i, at) in Makings.Circle(9, 4.3f, -9.4f).Index())
            c.Ball(mash.Lit(i % 2 * 0.1f), at, new Vector3(1.2f, 0.7f + i % 3 * 0.3f, 1.2f), 0.5f);
        // A boiled egg, cut in half.
        c.Ball(Makings.Glaze(Makings.Cream), new(-1.2f, -4.9f, 5), new Vector3(2.3f, 3.1f, 0.7f));
        c.Ball(Makings.Glaze(new(240, 160, 50)), new(-1.2f, -4.3f, 5.6f), new Vector3(1.25f, 1.3f, 0.5f));
        c.Turned(new(new(214, 228, 228), Grain.None, 1, 0, 1), "M0 -9.4L4.9 -9.4C4.6 -12 3.4 -13 2.6 -13.6L0 -13.6Z", 0.3f);
        c.Turned(ClinicLight.Mint, "M0 -13L3 -13L3 -15.6L0 -15.6Z", 0.4f);
        c.Turned(new(new(222, 176, 140), Grain.None, 1, 0, 0.5f),
            "M0 -15.4L2.4 -15.4C2 -17 1.5 -18 1.2 -19.6" + "C1 -20.6 0.4 -21 0 -21Z", 0.3f);
        // Four marks at heights 2, 4, 6 and 8. Both ends are sought on the skin, so they follow
        // the curve, and the directions put them on the right, clear of the egg. The body must be
        // built before them.
        for (var i = 0; i < 4; i++)
            c.Rod(new(new(98, 92, 84), Grain.None), 0.2f, 0.2f, 0, c.Skin(new(0, -2 - i * 2, 0), new(0.6f, 0, 1)),
                c.Skin(new(0, -2 - i * 2, 0), new(1.1f, 0, 1)));
    });

    /// <summary>For feeding: it has no needle.</summary>
    public static Prop Syringe { get; } = Feeder(plunger: 0, isFull: false);

    /// <summary>
    /// The same model with the plunger pulled out by ThingPanel.Pulled, so that this picture and
    /// the panel agree on how far that is.
    /// </summary>
    public static Prop FullSyringe { get; } = Feeder(ThingPanel.Pulled, isFull: true);

    /// <param name="plunger">How far it is pulled out, in centimetres.</param>
    public static Sculpture Feeder(float plunger, bool isFull) => new(c =>
    {
        Material glass = new(new(206, 232, 238), Grain.None, 1, 0, 1) { Clear = 0.6f }, dark = new(new(76, 92, 106), Grain.None, 1, 0, 0.4f);
        c.Rod(ClinicLight.Enamel, 0.6f, 0.9f, 0, new(-19.6f, -5, 0), new(-16.6f, -5, 0));
        c.Rod(ClinicLight.Enamel, 1.4f, 2.4f, 0, new(-16.6f, -5, 0), new(-13.4f, -5, 0));
        // The mash reaches from the tip to 0.4 inside the seal, so no gap shows between them at
        // any plunger. Both are thinner than the glass that is put round them.
        if (isFull)
            Barrel(new(new(246, 220, 150), Grain.None, 1, 0, 1), -12.8f, -11 + plunger, 2.6f);
        Barrel(dark, -11.4f + plunger, -9.4f + plunger, 2.7f);
        Barrel(glass, -13, 4);
        c.Rod(ClinicLight.Mint, 1, 1, 0, new(-10 + plunger, -5, 0), new(12 + plunger, -5, 0));
        c.Block(ClinicLight.Enamel, new(4, -5, 0), new(1.6f, 10, 6), 0.7f);
        c.Block(ClinicLight.Mint.Lit(0.1f), new(12.4f + plunger, -5, 0), new(1.6f, 7.6f, 6), 0.7f);
        // Six marks bent round the barrel, just outside the glass. Each has five points from 60
        // degrees downward, in steps of 14 for even i and 9 for odd, so long marks, ending at 4
        // degrees, alternate with short ones, ending at 24.
        for (var i = 0; i < 6; i++)
            c.Bend(dark, 0.24f, 0.24f, 0, [.. Enumerable.Range(0, 5).Select(k => (60 - k * (i % 2 == 0 ? 14 : 9)) * MathF.PI / 180)
                .Select(angle => new Vector3(-8.4f + i * 2, -5 - MathF.Sin(angle) * 3.4f, MathF.Cos(angle) * 3.4f))]);

        void Barrel(Material m, float from, float to, float radius = 3)
        {
            // Turned makes an upright shape, and the roll of 90 degrees lays it down so that it
            // runs from from to to. The length is from - to, negative because up is negative:
            // -17.0 for the glass. Invariant keeps a decimal point in the path under any culture,
            // and the format rounds the length to a tenth.
            using (c.At(from, -5, 0, roll: 90))
                c.Turned(m, FormattableString.Invariant($"M0 0L{radius} 0L{radius} {from - to:0.0}L0 {from - to:0.0}Z"), 0.3f);
        }
    });

    public static Prop RowCard { get; } = SignCard(isRow: true);

    public static Prop ColumnCard { get; } = SignCard(isRow: false);

    /// <summary>
    /// Both cards are one tag with a hole at half its height; isRow picks the colour and how the
    /// bars lie. A row card has three level bars at y 26, 66 and 106, a column card three upright
    /// ones at x 62, 108 and 154.
    /// </summary>
    private static Prop SignCard(bool isRow) => new(new Figure(new SKRect(0, 0, 220, 160), p =>
    {
        var colour = isRow ? new SKColor(222, 196, 132) : new(154, 196, 206);
        p.Form("M30 4L214 4L214 156L30 156L4 120L4 40Z", new(colour, Grain.Paper), 3, 4);
        using (var hole = Paths.Circle(28, 80, 11))
        {
            p.Fill(hole, Tone.Shade.Lit(0.1f));
            p.Line(hole, Brass.Color, 5);
        }
        for (var i = 0; i < 3; i++)
            if (isRow)
                p.Form(Paths.Rect(60, 26 + i * 40, 132, 26), new(colour.Lit(-0.4f), Grain.Paper), 6);
            else
                p.Form(Paths.Rect(62 + i * 46, 24, 34, 112), new(colour.Lit(-0.4f), Grain.Paper), 6);
    })) { Relief = 0.25f };

    /// <summary>
    /// The tin that is carried has month 4, shown as 04.
    /// </summary>
    public static Prop Film { get; } = new(FilmTin(4));

    /// <summary>The month stands on its lid.</summary>
    public static Sculpture FilmTin(int month) => new(c =>
    {
        // The disc is turned to face the viewer. Its middle is at 7.6 and the lid's radius is 7.6,
        // so it stands on its edge at y = 0.
        using (c.At(0, -7.6f, 0, nod: 90))
        {
            c.Turned(ClinicLight.Steel.Lit(0.04f), "M0 -1.7L7.2 -1.7L7.2 1.7L0 1.7Z", 0.5f);
            c.Turned(ClinicLight.Steel.Lit(0.14f), "M0 0.4L7.6 0.4L7.6 2.4L6.6 2.4L6.2 1.9L0 1.9Z", 0.4f);
        }
        c.Block(Material.Parchment.Of(new(226, 214, 180)), new(0, -7.6f, 1.9f), new(9, 5, 0.8f), 0.4f);
        // Tens on the left, ones on the right, with a leading nought: 4 gives 0 and 4, and 12
        // gives 1 and 2. Numbers from 0 to 99 work; others fall outside the table in Digit and
        // throw.
        Digit(month / 10, -2);
        Digit(month % 10, 2);

        // Seven strokes, as on a stamp.
        void Digit(int digit, float x)
        {
            (Vector3 From, Vector3 To)[] strokes =
                [(new(-1, -1.6f, 0), new(1, -1.6f, 0)), (new(1, -1.6f, 0), new(1, 0, 0)), (new(1, 0, 0), new(1, 1.6f, 0)),
                (new(-1, 1.6f, 0), new(1, 1.6f, 0)), (new(-1, 0, 0), new(-1, 1.6f, 0)), (new(-1, -1.6f, 0), new(-1, 0, 0)),
                (new(-1, 0, 0), new(1, 0, 0))];
            // One mask for each digit, with bit i for strokes[i]: from the lowest bit top, upper
            // right, lower right, bottom, lower left, upper left, middle. For 4 the mask is
            // 0b1100110, so bits 1, 2, 5 and 6 are set: both right strokes, upper left and middle.
            // The order of strokes and the masks belong together.
            int[] shown =
                [0b0111111, 0b0000110, 0b1011011, 0b1001111, 0b1100110, 0b1101101, 0b1111101, 0b0000111, 0b1111111, 0b1101111];
            // The shift comes before the &, so this tests bit i alone. Each stroke is moved from
            // round the origin to its place on the label.
            foreach (var (i, (from, to)) in strokes.Index())
                if ((shown[digit] >> i & 1) == 1)
                    c.Rod(Makings.Dark, 0.34f, 0.34f, 0, new Vector3(x, -7.6f, 2.4f) + from, new Vector3(x, -7.6f, 2.4f) + to);
        }
    });

    /// <summary>Length of its teeth, from the swallow on.</summary>
    public static readonly int[] Teeth = [2, 5, 1, 4];

    /// <summary>Its bow is a swallow, and its teeth are long and short.</summary>
    public static Prop GateKey { get; } = new Sculpture(c =>
    {
        var steel = ClinicLight.Steel.Lit(0.12f);
        c.Rod(steel, 1.2f, 1.2f, 0, new(-6, -11.2f, 0), new(14.6f, -11.2f, 0));
        // Teeth is read from the bow outward. A tooth is 1.4 + 1.7 per step long, so 2, 5, 1 and 4
        // give 4.8, 9.9, 3.1 and 8.2. Adding half the length keeps the upper ends at -10.6, inside
        // the shaft, so that they differ only below. A 5 ends at -0.7; a 6 would go below y = 0.
        for (var i = 0; i < Teeth.Length; i++)
        {
            var length = 1.4f + Teeth[i] * 1.7f;
            c.Block(steel, new(-1.2f + i * 4.7f, -10.6f + length / 2, 0), new(3, length, 1.6f), 0.4f);
        }
        c.Ring(steel, new(-10.6f, -11, 0), 4.7f, 1);
        // The swallow is brass in a steel ring, turned by 38 degrees, and sits in the middle of
        // the bow.
        using (c.At(-10.6f, -11.6f, 0, roll: 38))
            c.Cut(Brass.Lit(0.1f),
                "M0 -3.4L0.8 -2C3 -2.2 4.4 -1 5 1C3.4 0 2 -0.4 1 -0.1L0.6 2L1.8 4.6L0 2.8L-1.8 4.6" + "L-0.6 2L-1 -0.1"
                + "C-2 -0.4 -3.4 0 -5 1C-4.4 -1 -3 -2.2 -0.8 -2Z", 1.4f, 0.3f);
    });
}
