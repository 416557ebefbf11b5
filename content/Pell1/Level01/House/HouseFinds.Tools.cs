/*
 * Models the small household things as sculptures, each built by a function that shapes a Clay
 * step by step. Up is negative y and the viewer is at positive z; most standing things start at y
 * 0, while the cup hangs down from its hook. A turned outline gives the distance from the axis and
 * the height, and one marked as cut hollows what was made before it. Properties hold one sculpture
 * each, while methods that take colours return a new one per call. StormLantern, Wire and
 * BrassWheel each serve several finds, so a change there shows in each of them.
 */
using System.Globalization;
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>What Grandfather keeps: lamps, spares, tins and boxes.</summary>
internal static partial class HouseFinds
{
    private static readonly Material Copper = Material.Copper.Lit(0.06f), Rubber = Makings.Glaze(new(206, 96, 58)),
        Tin = new(new(146, 160, 156), Grain.Metal, 1, 0.4f, 0.5f), Wax = Makings.Glaze(new(176, 48, 44));

    /// <summary>Grandfather's storm lantern, without light.</summary>
    public static Sculpture DeadLantern { get; } = new(c => StormLantern(c, isLit: false));

    public static Sculpture Lamp { get; } = new(c => StormLantern(c, isLit: true));

    /// <summary>Rolled up and sealed.</summary>
    public static Sculpture Recipe { get; } = new(c =>
    {
        // The roll is built standing, centred on its axis, and this tips it onto its side. The
        // axis is raised by 2.6, about the roll's radius, so that it rests near y 0.
        using var lying = c.At(0, -2.6f, 0, roll: 90);
        c.Turned(Paper, "M0 -11L2.4 -11L2.4 11L0 11Z", 0.3f);
        // Both cuts begin beyond the ends of the paper, at 12 against 11, so that no skin is left
        // over the hollow.
        c.Turned(Paper.Lit(-0.3f), "M0 -12L1.5 -12L1.5 -10.6L0 -10.6Z", cut: true);
        c.Turned(Paper.Lit(-0.3f), "M0 10.6L1.5 10.6L1.5 12L0 12Z", cut: true);
        c.Block(Paper.Lit(0.06f), new(1.4f, 0, 2.1f), new(2.2f, 21.6f, 0.5f), 0.2f);
        foreach (var y in new[] { -1f, 1 })
            c.Hoop(new(new(64, 96, 150), Grain.Cloth), y * 0.4f, 2.5f, 0.22f);
        // Turns back the 90 degrees of the lying roll, so that the owl stands upright for the
        // viewer.
        using var seal = c.At(0.3f, 0, 2.5f, roll: -90);
        c.Cut(Wax, "M-2.6 0.2C-2.8 -1.4 -1.6 -2.4 -0.4 -2.5C1 -2.9 2.4 -1.9 2.5 -0.5C3 0.9 1.9 2.3 0.6 2.4C-0.9 2.9 -2.3 1.7 -2.6 0.2Z", 0.7f, 0.25f);
        c.Sign(Wax.Lit(-0.3f), "owl", new(0, 0, 0.4f), 3.2f, 0.2f);
    });

    /// <summary>A fresh sprig with its berries, good for the heart.</summary>
    public static Sculpture Hawthorn { get; } = new(c =>
    {
        var (bark, leaf, berry) = (Stalk, Makings.Glaze(new(96, 148, 78)), Makings.Glaze(new(204, 48, 44)));
        c.Bend(bark, 0.55f, 0.3f, 0, new(0, 0, 0), new(0.6f, -7, 0), new(-0.6f, -14, 0), new(1, -21, 0));
        // Leaves take alternate sides and start from the stalk through Along. The factor on y
        // makes them lighter towards the tip, from 0.03 at -5 to about 0.13 at -21.
        foreach (var (y, side, size) in new[] { (-5f, 1, 4.6f), (-8, -1, 5.4f), (-12, 1, 5.2f), (-15, -1, 4.6f), (-18, 1, 3.8f), (-21, -1, 3.4f) })
        {
            c.Leaf(leaf.Lit(y * -0.006f), new(Along(y) + side * 0.3f, y, 0.4f), size, side * -12, 8, side * 56);
            c.Leaf(leaf.Lit(-0.08f), new(Along(y - 1) + side * 0.2f, y - 1, -0.3f), size * 0.8f, 0, -14, side * 96);
        }
        foreach (var (x, y) in new[] { (2.4f, -6.6f), (3.8f, -5), (-2.6f, -10.4f), (-4, -9), (2.6f, -14.6f), (-2, -17.6f) })
        {
            // The stem leaves the stalk 1.6 above its end, and the berry is set 0.8 below that
            // end, so it hangs. Its dark tip lies lower still, just showing through the berry's
            // underside.
            c.Bend(bark, 0.2f, 0.2f, 0, new(Along(y - 1.6f), y - 1.6f, 0.4f), new(x * 0.6f, y - 1.4f, 1.4f), new(x, y, 1.8f));
            c.Ball(berry, new(x, y + 0.8f, 1.9f), 1.2f);
            c.Ball(Dark, new(x, y + 1.9f, 2.1f), 0.35f);
        }

        // Straight lines between the points of the stalk above: 0.6 at -7, -0.6 at -14 and 1 at
        // -21. Halfway, at -10.5, it gives 0. Change the points and these numbers together, or
        // leaves and berries come loose. Below -21 the last line simply runs on, which the back
        // leaf at -22 uses.
        static float Along(float y) => y switch           // where its stalk is
        {
            > -7 => y * -0.6f / 7,
            > -14 => 0.6f + (y + 7) * 1.2f / 7,
            _ => -0.6f - (y + 14) * 1.6f / 7,
        };
    });

    public static Sculpture Gloves { get; } = new(c =>
    {
        // Side mirrors the place, the tilt and the thumb, so the thumbs point outwards. Fingers
        // and the sign are the same on both gloves.
        foreach (var side in new[] { -1, 1 })
            using (c.At(side * 4.6f, 0, side * -0.8f, 0, 0, side * 9))
            {
                c.Ball(Rubber, new(0, -11, 0), new Vector3(4, 4.4f, 1.9f));
                // The fingers spread because their tips are set wider than their roots: one at 3
                // starts at 2.7 and ends at 3.45.
                foreach (var (x, top) in new[] { (-3f, -18f), (-1, -20), (1, -19.6f), (3, -17.4f) })
                    c.Rod(Rubber, 1.25f, 1.15f, 0.5f, new(x * 0.9f, -13, 0), new(x * 1.15f, top, 0));
                c.Bend(Rubber, 1.4f, 1.2f, 0.8f, new(side * 3, -10, 0), new(side * 5.6f, -12, 0.5f), new(side * 6.2f, -14.6f, 0.7f));
                c.Turned(Rubber, "M0 0L4.4 0L3.6 -8.6L0 -8.6Z", 0.4f, join: 1);
                c.Hoop(Rubber.Lit(0.14f), -0.6f, 4.3f, 0.6f);
                c.Cut(Makings.Glaze(Mustard), "M-0.6 -2.6L1 -2.6L0.2 -0.6L1.4 -0.6L-1 2.8L-0.3 0.3L-1.4 0.3Z", 0.6f, 0.1f);
            }
    });

    /// <summary>Of glass, with brass caps and a thin wire.</summary>
    public static Sculpture Fuse { get; } = new(c =>
    {
        using var lying = c.At(0, -2.2f, 0, roll: 90);
        c.Turned(Copper, "M0 -4L0.3 -4L0.3 4L0 4Z", 0.1f);
        c.Turned(Material.Glass, "M0 -5.6L1.8 -5.6L1.8 5.6L0 5.6Z", 0.3f);
        foreach (var side in new[] { -1, 1 })
        {
            // The caps reach from 4.6 to 8 and the glass ends at 5.6, so each cap grips 1 of it.
            // Shorten the glass below 4.6 and a gap opens.
            c.Turned(Brass, side < 0 ? "M0 -8L2 -8L2 -4.6L0 -4.6Z" : "M0 4.6L2 4.6L2 8L0 8Z", 0.3f);
            c.Hoop(Brass.Lit(0.1f), side * 5, 2, 0.3f);
        }
    });

    public static Sculpture RedWire { get; } = Wire(new(212, 58, 48));
    public static Sculpture BlueWire { get; } = Wire(new(62, 104, 208));
    public static Sculpture GreenWire { get; } = Wire(new(86, 168, 78));
    public static Sculpture CyanWire { get; } = Wire(new(78, 196, 208));

    public static Sculpture Bolt { get; } = new(BrassBolt);

    /// <summary>Outlines of the signs that Grandfather has put on barrel and basket.</summary>
    public static string Moon => "M0.7 -1.5C-0.5 -1.9 -1.8 -0.9 -1.6 0.4C-1.4 1.8 0 2 1 1.3C-0.4 1 -0.9 -0.6 0.7 -1.5Z";
    public static string Star { get; } = Cog(5, 0.75f, 1.9f, 0.02f);

    /// <summary>With a paw on its label. A knife opens it.</summary>
    public static Sculpture FoodTin { get; } = new(c =>
    {
        c.Turned(Tin, "M0 0L6 0L6 -13L0 -13Z", 0.3f);
        // A quarter wider than the tin, so the label lies over the metal and leaves a bare band at
        // both ends. The paw at 6.2 is placed to sit on this surface.
        c.Turned(Makings.Glaze(new(196, 78, 52)), "M0 -1.6L6.25 -1.6L6.25 -11.4L0 -11.4Z", 0.2f);
        foreach (var y in new[] { -0.5f, -12.6f })
            c.Hoop(Tin.Lit(0.14f), y, 6, 0.5f);
        c.Paw(Cream, new(0, -6, 6.2f), 3.4f);
    });

    /// <summary>What was in it: the whole tin, upside down.</summary>
    public static Sculpture DogFood { get; } = new(c =>
    {
        // As wide at the foot as FoodTin, 6, so that it looks as if it came out of that tin. Keep
        // the two in step.
        var meat = new Material(new(160, 90, 60), Grain.Stone, 0.5f, 0.9f, 0.35f);
        c.Turned(meat, "M0 0L6 0C6.6 -2 6.2 -9 5.6 -11L0 -11Z", 0.8f);
        foreach (var y in new[] { -2.6f, -5.2f, -7.8f })
            c.Hoop(meat.Lit(0.08f), y, 5.9f, 0.5f);
        foreach (var (x, z) in new[] { (-2.6f, 1f), (1.4f, 2.4f), (3, -1), (-0.6f, -2) })
            c.Ball(meat.Lit(0.14f), new(x, -11, z), 1.3f, join: 0.4f);
    });

    /// <summary>Its lid is held by four screws.</summary>
    public static Sculpture TinBox { get; } = new(c =>
    {
        c.Block(Tin, new(0, -5.4f, 0), new(21, 10.8f, 14), 1);
        c.Block(Tin.Lit(0.1f), new(0, -11.4f, 0), new(22, 2.4f, 15), 0.8f);
        // The lid's top is at -12.6, so each screw sits half sunk in it. Nodding by 90 turns the
        // local negative z upwards, which is why the slot lies at -0.5.
        foreach (var x in new[] { -8.8f, 8.8f })
            foreach (var z in new[] { -5.4f, 5.4f })
                using (c.At(x, -12.6f, z, 0, 90))
                {
                    c.Ball(Brass, default, new Vector3(1.2f, 1.2f, 0.6f));
                    c.Block(Dark, new(0, 0, -0.5f), new(1.6f, 0.3f, 0.4f), 0.1f);
                }
        HawthornOnTheLid(c);
        c.Block(Paper, new(0, -5.6f, 7.1f), new(11, 5.4f, 0.4f), 0.2f);
        // The second line of writing sits 2 lower and ends 2 sooner, at 1.4 instead of 3.4. Both
        // lie just in front of the label.
        for (var i = 0; i < 2; i++)
            c.Rod(Dark, 0.2f, 0.2f, 0, new(-4, -6.6f + i * 2, 7.4f), new(3.4f - i * 2, -6.8f + i * 2, 7.4f));
        c.Blush(Tin, new SKColor(150, 92, 60, 160), new(8, -2, 7), 4);
    });

    /// <summary>Pressed into the tin, and painted once.</summary>
    private static void HawthornOnTheLid(Clay c)
    {
        var (leaf, berry) = (Makings.Glaze(new(108, 146, 112)) with { Gloss = 0.2f }, Makings.Glaze(new(190, 78, 66)) with { Gloss = 0.3f });
        // Nods the other way from the screws, so here positive z points up and the sprig can be
        // drawn like a flat picture. It starts 0.1 below the lid's top, which makes it look
        // pressed in.
        using var lid = c.At(0, -12.5f, 0, nod: -90);
        c.Bend(leaf.Lit(-0.3f), 0.3f, 0.2f, 0, new(-5.4f, 2.6f, 0.3f), new(-1, 1.2f, 0.3f), new(5, -2.4f, 0.3f));
        // The outline begins at 0, 0, so each leaf turns around its own foot on the stalk. The
        // roll also sets the shade: 130 gives 0.13 lighter, -20 gives 0.02 darker.
        foreach (var (x, y, roll) in new[] { (-3.4f, 1.8f, -20f), (-2.6f, 1.8f, 130), (0, 0.7f, 0), (0.8f, 0.4f, 128), (3, -1.1f, 8), (3.4f, -1.3f, 112), (5, -2.4f, 58) })
            using (c.At(x, y, 0.3f, roll: roll))
                c.Cut(leaf.Lit(roll * 0.001f), "M0 0C1.5 -0.9 1.5 -2.2 0 -3.3C-1.5 -2.2 -1.5 -0.9 0 0Z", 0.3f, 0.1f);
        foreach (var (x, y) in new[] { (-4.6f, 0.2f), (-1.3f, 3), (1.8f, -2.2f), (2.4f, 1.4f) })
            c.Ball(berry, new(x, y, 0.4f), new Vector3(0.85f, 0.85f, 0.4f));
    }

    /// <summary>Grandfather's, bound in leather, with a swallow.</summary>
    public static Sculpture Notebook { get; } = new(c =>
    {
        var (cover, page) = (new Material(new(140, 78, 48), Grain.Leather, 1, 0.6f, 0.2f), Paper.Lit(0.1f));
        // The boards reach inwards to 1.4 and the pages outwards to 1.6, so they overlap and no
        // slit shows. The pages are 0.8 short of the cover at top and bottom.
        c.Block(cover, new(0, -12, -1.9f), new(18, 24, 1), 0.5f);
        c.Block(page, new(0.3f, -12, 0), new(16.6f, 22.4f, 3.2f), 0.3f);
        c.Block(cover, new(0, -12, 1.9f), new(18, 24, 1), 0.5f);
        c.Block(cover.Lit(-0.1f), new(-8.8f, -12, 0), new(1.4f, 24, 4.6f), 0.7f);
        using (c.At(0.6f, -18.2f, 2.6f, scale: 0.115f))
            c.Cut(Brass, Engraving.SwallowOutline, 6, 1.4f);
        c.Bend(new(new(178, 52, 46), Grain.Cloth), 0.5f, 0.4f, 0, new(3, -23.6f, 0.4f), new(3.4f, -25.6f, 0.8f), new(4.6f, -26.6f, 2.4f));
    });

    /// <summary>A glass with a cork and a label, filled to a part of its height.</summary>
    public static Sculpture Jar(SKColor content, float full) => new(c =>
    {
        // Full goes from 0 to 1: a half puts the top at -7.5, and 1 puts it at -14, just under the
        // shoulder of the glass. Above 1 the content would push through the narrowing neck. The
        // invariant culture keeps the decimal points, as a comma would spoil the outline.
        c.Turned(new(content, Grain.Stone, 0.5f, 0.8f), string.Create(CultureInfo.InvariantCulture, $"M0 -0.8L4.4 -0.8L4.4 {-1 - 13 * full:0.0}L0 {-1 - 13 * full:0.0}Z"), 0.5f);
        c.Turned(Material.Glass, "M0 0L5 0C5.6 -1 5.6 -13 5 -14.6L3.8 -16L3.8 -17L0 -17Z", 0.4f);
        c.Turned(Cork, "M0 -16L3.6 -16L4.2 -19L0 -19Z", 0.5f);
        c.Block(Paper, new(0, -7.4f, 5.3f), new(5.6f, 4.4f, 0.5f), 0.2f);
        c.Rod(Dark, 0.22f, 0.22f, 0, new(-1.7f, -7.8f, 5.7f), new(1.6f, -8, 5.7f));
        c.Rod(Dark, 0.22f, 0.22f, 0, new(-1.7f, -6.6f, 5.7f), new(0.6f, -6.6f, 5.7f));
        c.Hoop(Tan, -15.8f, 3.9f, 0.35f);
    });

    /// <summary>A pile of six, one of them chipped.</summary>
    public static Sculpture Plates { get; } = new(c =>
    {
        // Each plate is 1.3 higher than the last and its middle is only 1.1 thick, so the next one
        // nests inside the raised rim. The remainder picks the second and fifth for blue.
        for (var i = 0; i < 6; i++)
            c.Turned(i % 3 == 1 ? Makings.Glaze(new(140, 176, 190)) : Cream, FormattableString.Invariant(
                $"M0 {-i * 1.3f}L5 {-i * 1.3f}L9.4 {-1.6f - i * 1.3f}L9.6 {-2.3f - i * 1.3f}L0 {-1.1f - i * 1.3f}Z"), 0.3f);
    });

    /// <summary>A letter that lies on its back.</summary>
    public static Sculpture Letter { get; } = new(c =>
    {
        c.Block(Paper.Lit(0.06f), new(0, -0.3f, 0), new(16, 0.6f, 12), 0.2f);
        var dice = new Dice(new SKRect(1, 1, 9, 9));
        // Rows lie 1.6 apart and just above the paper's top at -0.6. The last has shorter steps
        // and ends after 5.6 instead of 12.8, like the end of a letter, and the dice make each
        // line waver.
        for (var i = 0; i < 6; i++)
            c.Bend(Dark, 0.16f, 0.16f, 0, [.. Enumerable.Range(0, 9).Select(k => new Vector3(-6.4f + k * (i == 5 ? 0.7f : 1.6f), -0.66f, -4 + i * 1.6f + dice.Between(-0.3f, 0.3f)))]);
    });

    /// <summary>With the hook that it hangs from.</summary>
    public static Sculpture HangingCup(SKColor color) => new(c =>
    {
        c.Bend(Brass, 0.4f, 0.4f, 0, new(0, 0, 0), new(0, 2.4f, 0), new(1.4f, 4, 0), new(2.6f, 2.8f, 0));
        // Handle and cup both hang in this frame, so they swing together by 32 degrees around the
        // hook. The next frame turns only the cup onto its side, which is why the handle is made
        // before it.
        using var hanging = c.At(1.4f, 3.4f, 0, 0, 0, -32);
        var glaze = Makings.Glaze(color);
        c.Bend(glaze, 0.8f, 0.8f, 0, new(-2, 6, 0), new(-1, 1, 0), new(2.4f, 1.6f, 0), new(3, 6, 0));
        using var lying = c.At(0.4f, 9.6f, 0, 0, 0, 90);
        c.Turned(glaze, "M0 5L4 5C5 3 5.4 -3 5.4 -5L0 -5Z", 0.5f);
        // The same curve, 0.6 further in and moved by 1: that leaves a wall of 0.6 and a bottom of
        // 1, and carries the cut past the rim so that the mouth is open.
        c.Turned(glaze.Lit(-0.2f), "M0 4L3.4 4C4.4 2 4.8 -4 4.8 -6L0 -6Z", 0.3f, cut: true);
        c.Hoop(glaze.Lit(0.16f), -2, 5.3f, 0.3f);
    });

    /// <summary>Rolled up, its handle on top.</summary>
    public static Sculpture ShutUmbrella(SKColor color) => new(c =>
    {
        var silk = new Material(color, Grain.Cloth, 1, 0.6f, 0.2f);
        c.Turned(silk, "M0 0L1 0L5.6 -26L4 -42L1.4 -46L0 -46Z", 0.5f);
        // Eight folds of 45 degrees close the circle. Keep the number even, or two folds of the
        // same shade will meet.
        for (var i = 0; i < 8; i++)
            using (c.At(0, 0, 0, i * 45))
                c.Bend(silk.Lit(i % 2 * 0.1f), 0.7f, 0.8f, 0.5f, new(0, -2, 1), new(1, -14, 3.6f), new(2, -27, 5.6f), new(1, -42, 4));
        c.Hoop(silk.Lit(0.16f), -32, 5.6f, 0.8f);
        c.Turned(Brass, "M0 -45L1.6 -45L1.6 -49L0 -49Z", 0.3f);
        c.Bend(Oak.Lit(0.1f), 1.5f, 1.4f, 0, new(0, -48, 0), new(0, -60, 0), new(1, -66, 0), new(6, -69, 0), new(10.6f, -66, 0), new(11, -61, 0));
    });

    /// <summary>Shut, with a ribbon around it.</summary>
    public static Sculpture HatBox(SKColor color, SKColor ribbon) => new(c =>
    {
        var (card, silk) = (new Material(color, Grain.Paper, 1, 0.5f), new Material(ribbon, Grain.Cloth, 1, 0.6f));
        c.Turned(card, "M0 0L17 0L17 -20L0 -20Z", 0.6f);
        // Eighteen stripes at steps of 20 degrees go once around. They stand on the wall at 16.9,
        // inside the reach of the lid, which is 18 wide.
        for (var i = 0; i < 18; i++)
            using (c.At(0, 0, 0, i * 20))
                c.Block(card.Lit(0.2f), new(0, -8, 16.9f), new(2, 15, 0.5f), 0.2f);
        c.Turned(card.Lit(0.08f), "M0 -15.6L18 -15.6L18 -22L0 -22Z", 0.8f);
        // The same strips are laid twice, a quarter turn apart, and cross under the bow.
        foreach (var turn in new[] { 0f, 90 })
            using (c.At(0, 0, 0, turn))
            {
                c.Block(silk, new(0, -22.2f, 0), new(2.6f, 0.7f, 36.4f), 0.3f);
                foreach (var side in new[] { -1, 1 })       // over the lid, then close to the box again
                {
                    c.Block(silk, new(0, -18.8f, side * 18.1f), new(2.6f, 7, 0.7f), 0.3f);
                    c.Block(silk, new(0, -7.6f, side * 17.1f), new(2.6f, 15.6f, 0.7f), 0.3f);
                }
            }
        using (c.At(0, -23.4f, 2, 0, -50))
            c.Bow(silk, default, 6.4f);
    });

    /// <summary>Its lid leans beside it, and there is tissue paper inside.</summary>
    public static Sculpture OpenHatBox { get; } = new(c =>
    {
        var (card, tissue) = (new Material(new(222, 190, 134), Grain.Paper, 1, 0.5f), new Material(new(232, 224, 208), Grain.Paper, 1, 0.7f));
        c.Turned(card, "M0 0L18 0L18 -19L0 -19Z", 0.6f);
        // Leaves a wall and a floor of 1, and runs 1 beyond the rim to open the box.
        c.Turned(card.Lit(-0.2f), "M0 -1L17 -1L17 -20L0 -20Z", 0.3f, cut: true);
        for (var i = 0; i < 18; i++)
            using (c.At(0, 0, 0, i * 20 + 6))
                c.Block(card.Lit(0.18f), new(0, -9, 17.9f), new(2, 16, 0.5f), 0.2f);
        // Sixteen sheets of 22.5 degrees go around the inside. Height and shade repeat after
        // three, the tilt flips between -12 and 12, and so neighbours never match and the paper
        // looks crumpled.
        for (var i = 0; i < 16; i++)
            using (c.At(0, -13 + i % 3, 0, i * 22.5f, 20, i % 2 * 24 - 12))
                c.Block(tissue.Lit(i % 3 * 0.05f - 0.1f), new(0, -1, 11), new(9, 0.7f, 9), 0.3f);
        c.Turned(tissue.Lit(-0.1f), "M0 -8L16 -8L16 -11L0 -11Z", 0.6f);
        using (c.At(29, -1.4f, 4, -14, 0, -66))
        {
            c.Turned(card.Lit(0.06f), "M0 0L19 0L19 -5L0 -5Z", 0.6f);
            c.Turned(card.Lit(-0.1f), "M0 1L18 1L18 -4L0 -4Z", 0.4f, cut: true);
        }
    });

    /// <summary>Lumps of coal in a heap.</summary>
    public static void Coal(Clay c, Vector3 at, float wide, float high, int lumps)
    {
        // Heaps the lumps around a point, with wide as the radius and high as the height of the
        // middle. With no lumps it adds nothing.
        var (coal, dice) = (new Material(new(58, 60, 72), Grain.Stone, 0.5f, 0.6f, 0.6f), new Dice(new SKRect(at.X, at.Y, wide, lumps)));
        for (var i = 0; i < lumps; i++)
        {
            // The square root spreads the lumps evenly over the circle instead of crowding them in
            // the middle. A draw of 0.25 gives 0.5 of the radius, and there the heap is at three
            // quarters of its height. Each lump takes its draws in this order, so one more draw
            // changes the lumps that follow.
            var (far, turn, size) = (MathF.Sqrt(dice.Between(0, 1)), dice.Between(0, MathF.Tau), dice.Between(4, 8));
            var (sin, cos) = MathF.SinCos(turn);
            using (c.At(at.X + sin * far * wide, at.Y - high * (1 - far * far), at.Z + cos * far * wide, dice.Between(0, 90), dice.Between(-40, 40), dice.Between(0, 90)))
                c.Block(coal.Lit(dice.Between(-0.1f, 0.12f)), default, new(size, size * 0.8f, size * 0.9f), 0.7f);
        }
    }

    public static Sculpture SteelRod { get; } = new(c =>
    {
        c.Rod(Steel, 1.1f, 1.1f, 0, new(-17, -1.4f, 0), new(17, -1.4f, 0));
        foreach (var side in new[] { -1, 1 })
            using (c.At(side * 16, -1.4f, 0, 90))
                c.Cut(Steel.Lit(0.1f), Hexagon, 3, 0.2f);
    });

    /// <summary>A brass wheel with a square hole: it lacks a rod.</summary>
    public static Sculpture HandWheel { get; } = new(c => BrassWheel(c, isWhole: false));

    /// <summary>Wheel, rod and nut in one.</summary>
    public static Sculpture Crank { get; } = new(c => BrassWheel(c, isWhole: true));

    private static void StormLantern(Clay c, bool isLit)
    {
        var brass = Brass.Lit(-0.08f);
        c.Turned(brass, "M0 0L5.8 0L6.2 -1L5.6 -4.4L3.4 -5.6L0 -5.6Z", 0.3f);
        // The flame reaches from -12.8 to -6.4 and so stays within the glass, which goes from
        // -15.4 to -5.6. Unlit, a dark stub stands in its place.
        if (isLit)
        {
            var flame = new Material(new(255, 198, 104), Grain.None) { Glow = 0.9f };
            c.Ball(flame, new(0, -9.6f, 0), new Vector3(1.7f, 3.2f, 1.7f));
        }
        else
        {
            c.Turned(Dark, "M0 -5.4L1 -5.4L1 -7.4L0 -7.4Z", 0.2f);
        }
        c.Turned(Material.Glass, "M0 -5.6L3 -5.6C5.6 -8 5.4 -13 3.4 -15.4L0 -15.4Z", 0.2f);
        c.Turned(brass, "M0 -15.4L4.4 -15.4L3.6 -17L3 -17L3 -19L4 -19.6L1.6 -21.4L0 -21.4Z", 0.25f);
        foreach (var side in new[] { -1, 1 })
            c.Bend(brass, 0.8f, 0.8f, 0, new(side * 5.4f, -3, 0), new(side * 7.4f, -6, 0), new(side * 7.2f, -15, 0), new(side * 5, -18.4f, 0),
                new(side * 3, -18.4f, 0));
        c.Hoop(Steel, -8, 5.3f, 0.25f);
        c.Hoop(Steel, -12.4f, 5, 0.25f);
        c.Bend(Steel, 0.35f, 0.35f, 0, new(-7.2f, -15, 0), new(-8, -20, 0), new(-4, -25.6f, 0), new(0, -27, 0), new(4, -25.6f, 0), new(8, -20, 0),
            new(7.2f, -15, 0));
        c.Ball(Red, new(3, -2.6f, 5), 1);
    }

    /// <summary>A coil of wire with both ends free.</summary>
    private static Sculpture Wire(SKColor color) => new(c =>
    {
        var skin = Makings.Glaze(color);
        // Three rings, each a little smaller and further forward than the last, read as one coil.
        // Only the middle one is lighter, to set them apart.
        for (var i = 0; i < 3; i++)
            using (c.At(0, -6, i * 1.1f - 1, 0, 0, i * 50))
                c.Ring(i == 1 ? skin.Lit(0.06f) : skin, default, 5 - i * 0.3f, 0.75f);
        foreach (var side in new[] { -1, 1 })
        {
            c.Bend(skin, 0.75f, 0.75f, 0, new(side * 2, -1.4f, 1), new(side * 6, -0.8f, 1.6f), new(side * 10, -1.6f, 1));
            c.Rod(Copper, 0.4f, 0.3f, 0, new(side * 10, -1.6f, 1), new(side * 12.6f, -2.2f, 0.8f));
        }
        c.Hoop(Paper, -10.9f, 1.2f, 0.5f);
    });

    private static void BrassBolt(Clay c)
    {
        c.Turned(Brass, "M0 0L1.9 0L1.9 -9L0 -9Z", 0.3f);
        // The thread ends at -6.6, which leaves the shank smooth up to the head.
        for (var i = 0; i < 5; i++)
            c.Hoop(Brass.Lit(-0.06f), -1 - i * 1.4f, 1.9f, 0.42f);
        using (c.At(0, -10.6f, 0, 0, 90, 0, 1.9f))
            c.Cut(Brass, Hexagon, 1.8f, 0.15f);
    }

    private static void BrassWheel(Clay c, bool isWhole)
    {
        // The wheel is built around its own centre and raised by 10, about its outer radius, so
        // that it stands near y 0.
        using var up = c.At(0, -10, 0);
        c.Ring(Brass, default, 9, 1.2f);
        for (var i = 0; i < 4; i++)
            using (c.At(0, 0, 0, roll: i * 90 + 45))
                c.Rod(Brass, 1, 0.8f, 0.2f, new(0, -2, 0), new(0, -8.4f, 0));
        c.Ball(Brass.Lit(-0.1f), default, new Vector3(2.9f, 2.9f, 1.8f));
        c.Block(Dark, new(0, 0, 1.5f), new(1.9f, 1.9f, 1.2f), 0.1f);
        // Up to here both wheels are the same, and the dark square shows as the hole. The whole
        // one goes on with a rod through it and a nut in front.
        if (!isWhole)
            return;
        c.Rod(Steel, 1, 1, 0, new(0, 0, 1), new(0, 0, -18));
        using (c.At(0, 0, 2.6f))
            c.Cut(Steel.Lit(0.1f), Hexagon, 1.6f, 0.2f);
        // 6.4 both ways is about 9 from the centre, so the pin stands on the rim where a spoke
        // meets it. Change the ring's radius and this place must follow.
        c.Rod(Brass, 0.8f, 0.8f, 0, new(6.4f, -6.4f, 0), new(6.4f, -6.4f, 9));
        // The nod lays the turning axis along z, in line with the pin. The wood reaches from 2.8
        // to 10 and so hides the pin's end at 9.
        using (c.At(6.4f, -6.4f, 6.4f, nod: 90))       // turned wood between two brass rings
        {
            c.Turned(Material.Walnut, "M0 -3.6L1.5 -3.6C2.4 -2 2.4 2 1.5 3.6L0 3.6Z", 0.2f);
            foreach (var end in new[] { -3.6f, 3.6f })
                c.Turned(Brass, $"M0 {end - 0.5f}L1.9 {end - 0.5f}L1.9 {end + 0.5f}L0 {end + 0.5f}Z", 0.2f);
        }
    }
}
