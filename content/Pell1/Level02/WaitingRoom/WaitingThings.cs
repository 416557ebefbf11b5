/*
 * Models the larger things of the waiting room and paints the wall that has turned open. Ambulance
 * makes a new sculpture on each call, shut or open, while the others are built once and shared.
 * Covered and Counter are one piece of furniture in two states, so their posts and front panels
 * use the same numbers. TurnedWall is apart from these: it paints flat onto a Painter, within and
 * around the rectangle it is given.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level02;

/// <summary>What Oriska kept of her old waiting room.</summary>
internal static class WaitingThings
{
    /// <summary>An ambulance of tin. Its key belongs into its side, behind the doors.</summary>
    public static Sculpture Ambulance(bool isOpen) => new Sculpture(c =>
    {
        var (tin, red) = (SurgeryMaterials.CreamEnamel, Makings.Glaze(new(206, 56, 66)));
        c.Cut(tin,
            "M-13 -3L-13 -6.4C-12.8 -8 -11.4 -8.4 -9.6 -8.6L-7 -12C-6.4 -12.8 -5.6 -13 -4.6 -13L12 -13"
                + "C12.8 -13 13 -12.6 13 -11.6"
            + "L13 -3Z", 11, 0.8f);
        // The body is 11 deep. The red band at 11.5 and the windows at 11.6 go right through it
        // and stand out a little on both sides, so one block serves for the two flanks.
        c.Block(red, new(0.2f, -4.9f, 0), new(26.6f, 1.3f, 11.5f), 0.3f);
        c.Cut(Makings.Glass(new(120, 164, 186)), "M-8.6 -8.6L-6.2 -11.8L-3.2 -11.8L-3.2 -8.2L-8.4 -8.2Z", 11.6f, 0.2f);
        c.Block(tin.Lit(-0.4f), new(-2.4f, -8, 0), new(0.25f, 9, 11.4f), 0.1f);
        c.FirstAidSign(new(4.8f, -8.8f, 5.7f), 5);
        c.Turned(Makings.Glaze(new(84, 140, 226)) with { Glow = 0.3f }, "M0 -12.6L1.5 -12.6C1.5 -14 1 -14.4 0 -14.4Z", 0.2f);
        foreach (var x in new[] { -7.8f, 7.4f })
            foreach (var side in new[] { -1, 1 })
                MachineParts.Wheel(c, x, side * 5.4f, 2.4f, SurgeryMaterials.CreamEnamel);
        // Lamp and bumper sit at the negative end of x, so the front looks left, the way the toy
        // drives in its close-up.
        c.Ball(Makings.Brass, new(-13.2f, -6.2f, 3.6f), new Vector3(0.7f, 1.1f, 1.1f));
        c.Rod(SurgeryMaterials.Chrome, 0.6f, 0.6f, 0, new(-13.6f, -3, -5), new(-13.6f, -3, 5));
        if (!isOpen)
            return;
        // The open form adds to the shut one: a dark block that juts 0.7 out of the tail as the
        // opening, and a door swung by 62 about the near edge.
        c.Block(Makings.Dark, new(13, -7.8f, 0), new(1.4f, 8.6f, 9), 0.2f);
        using (c.At(13, -7.8f, 5.4f, 62))
            c.Block(tin.Lit(-0.05f), new(2.2f, 0, 0), new(4.6f, 9.4f, 0.7f), 0.3f);
    }).Seen(4, 6);

    /// <summary>The same under its sheets: one sees a board, and that things stand on the counter.</summary>
    public static Sculpture Covered { get; } = new(c =>
    {
        // These posts stand as in Counter, and so do the panels below; change both, or the
        // furniture jumps when the sheets come off. The linen top is 77 by 35 over a counter of 74
        // by 32, so it hangs over by 1.5 on every side.
        foreach (var x in new[] { -12f, 28 })
            c.Rod(SurgeryMaterials.Chrome, 1.4f, 1.4f, 0, new(x, -60, 3), new(x, -108, 3));
        c.Over(new(8, -126, 10), 52, 36, 10, 1.6f);
        for (var i = 0; i < 5; i++)
            c.Block(SurgeryMaterials.MintEnamel.Lit(-0.2f), new((i - 2) * 14.4f, -29, 14), new(14, 58, 22), 1.6f);
        c.Block(DustSheets.Linen, new(0, -62, 12), new(77, 4, 35), 1.6f);
        using (c.At(13, -64, 14, scale: 1.5f))
            c.Over(DustSheets.Bell);
        c.Block(DustSheets.Linen, new(-20, -70, 10), new(14, 16, 7), 1.6f, join: 3);
        c.Fall(new(0, -62, 29), 77, 44, 1.6f);
    });

    /// <summary>The counter of a reception, its board for numbers above it.</summary>
    public static Sculpture Counter { get; } = new(c =>
    {
        foreach (var x in new[] { -12f, 28 })
            c.Rod(SurgeryMaterials.Chrome, 1.4f, 1.4f, 0, new(x, -60, 3), new(x, -108, 3));
        c.Block(SurgeryMaterials.Chrome.Lit(-0.1f), new(8, -112, 4), new(48, 25, 6), 3);
        c.Block(Makings.Glaze(new(34, 32, 60)), new(8, -112, 7), new(42, 19, 2), 1);
        // The two rings mark the places of the digits, 10 to either side of the board's middle at
        // x 8.
        foreach (var x in new[] { -2f, 18 })
            c.Ring(Makings.Glaze(new(96, 88, 120)), new(x, -112, 8), 4.4f, 1);
        c.Block(SurgeryMaterials.CreamEnamel.Lit(-0.12f), new(0, -60, 12), new(74, 4, 32), 1.6f);
        // Panels 14 wide at steps of 14.4 leave seams of 0.4. Together they span 71.6 and stay
        // under the top of 74.
        for (var i = 0; i < 5; i++)
            c.Block(SurgeryMaterials.MintEnamel.Lit(-0.2f), new((i - 2) * 14.4f, -29, 14), new(14, 58, 22), 1.6f);
        c.Block(SurgeryMaterials.Chrome, new(-20, -63.4f, 12), new(14, 3, 11), 1);
        c.Block(SurgeryMaterials.Chrome.Lit(-0.1f), new(-20, -69, 9), new(10, 12, 2), 1);
        using (c.At(13, -62, 14))
            c.Put(Finds.DeskBell);
    });

    /// <summary>Two tyres for which the rack had no room, and what Oriska waters her herbs with.</summary>
    public static Sculpture TyresInFront { get; } = new(c =>
    {
        // The tyres lie flat and are 18 thick, so a step of 19 stacks them without overlap; the
        // second ends at -38, just under the can at -39. Its shift of 3 and turn of 40 keep the
        // pile from looking too even.
        for (var i = 0; i < 2; i++)
            using (c.At(i * 3, -10 - i * 19, 0, i * 40))
            {
                c.Turned(SurgeryMaterials.Rubber.Lit(0.34f), "M14 9L30 9C35 7 35 -7 30 -9L14 -9Z", 1);
                for (var tread = 0; tread < 22; tread++)
                {
                    var (sin, cos) = MathF.SinCos(tread * MathF.Tau / 22);
                    c.Rod(SurgeryMaterials.Rubber, 0.8f, 0.8f, 0, new(sin * 33.6f, -6, cos * 33.6f),
                        new(sin * 33.6f, 6, cos * 33.6f));
                }
            }
        using (c.At(2, -39, 2, -34, scale: 1.25f))
            c.Put(Finds.OilCan);
    });

    /// <summary>Laid out by size, as before an operation.</summary>
    public static Sculpture ToolsOnTowel { get; } = new(c =>
    {
        c.Block(DustSheets.Linen, new(0, -0.5f, 0), new(62, 1, 27), 0.5f);
        // The hems are 1.2 thick on a towel of 1, so they rise 0.2 above it. The tools are set
        // down at -1, which is the towel's upper face.
        foreach (var x in new[] { -27f, 27 })
            c.Block(DustSheets.Hem, new(x, -0.6f, 0), new(3, 1.2f, 27.2f), 0.5f);
        foreach (var (x, tool) in new[] { (-19f, Finds.Spanner), (-7f, Finds.Hammer), (3f, Finds.Toothbrush), (20f, Finds.Syringe) })
            using (c.At(x, -1, 0))
                c.Put(Set.Lying(tool));
    });

    /// <summary>The wall has turned on its middle: behind it, warm light and a way.</summary>
    public static void TurnedWall(Painter p, SKRect r)
    {
        p.Plate(r.Shrink(-10), SurgeryMaterials.Chrome, 5, 3);
        p.Blend(r, new(255, 240, 206), new(255, 214, 158), new(206, 166, 138));
        using var mouth = Paths.Box(r);
        p.Shining(mouth, 0.9f);
        using (p.Inside(mouth))
        {
            // Rail and floor follow the height of the opening: with a top of 100 and a bottom of
            // 500 they lie at 300 and 432. The clocks below keep fixed distances from the left
            // upper corner instead, so a much smaller opening would cut them off.
            var (rail, floor) = (r.Top + r.Height * 0.5f, r.Bottom - r.Height * 0.17f);
            p.Blocks(new SKRect(r.Left, rail, r.Right, floor), SurgeryMaterials.Mint, 24, 24, 2, 0, 0.05f);
            p.Form(new SKRect(r.Left, rail - 8, r.Right, rail), SurgeryMaterials.PinkEnamel, 2);
            p.FloorGround(new SKRect(r.Left, floor, r.Right, r.Bottom), 80,
                (q, ground) => q.Blocks(ground, SurgeryMaterials.Pink, 40, 30, 2, 0, 0.05f), 1.1f);
            foreach (var (i, x, y) in new[] { (1, 38, 62), (3, 132, 70), (4, 40, 134), (8, 134, 142) })
                p.PutAt(WallClocks.Small[i], r.Left + x, r.Top + y, 2.1f, Footing.Hanging);
        }
        // Its leaf points at us: paper and a rail on its side, and a thick edge of painted wood.
        using (var side = Paths.Polygon(new(r.MidX - 30, r.Top + 8), new(r.MidX + 4, r.Top - 10), new(r.MidX + 4, r.Bottom + 12), new(r.MidX - 30, r.Bottom - 8)))
        {
            p.Form(side, new Material(new(150, 84, 122), Grain.Paper), 2, 10, upright: true);
            using (p.Inside(side))
                p.Form(new SKRect(r.MidX - 30, r.MidY - 6, r.MidX + 4, r.MidY + 6), SurgeryMaterials.PinkEnamel.Lit(-0.2f), 2);
        }
        // The edge starts at MidX + 4, where the leaf's side ends, and takes over its near height,
        // 10 above and 12 below the opening. Both are painted after the clip to the mouth has
        // ended, as they reach beyond it.
        var edge = new SKRect(r.MidX + 4, r.Top - 10, r.MidX + 22, r.Bottom + 12);
        p.Form(edge, SurgeryMaterials.CreamEnamel.Lit(-0.06f), 3, upright: true);
        foreach (var y in new[] { edge.Top + 40, edge.Bottom - 52 })
            p.Form(Paths.Rect(edge.Left + 3, y, 12, 26), Material.Brass, 2);
        p.Later(q => q.Glow(r.MidX, r.MidY, 260, new(255, 214, 150), 0.4f));
    }
}
