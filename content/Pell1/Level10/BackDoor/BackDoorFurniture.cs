/*
 * Models in clay what stands by the iron door: the door itself, a cabinet with gloves, a tub of
 * umbrellas and a wall lamp. Each sculpture is a lambda that places its parts on a Clay, with
 * negative y going up. What can change has a sculpture of its own, made in the same frame as its
 * base, so that a room can set both at one spot.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level10;

/// <summary>What stands around the iron door.</summary>
internal static class BackDoorFurniture
{
    private static readonly Material Wood = PensionLight.Wood.Of(new(206, 138, 72)), Copper = Material.Copper;

    /// <summary>Rust, rivets, and a round hole for a pane.</summary>
    public static Sculpture IronDoor { get; } = new(c =>
    {
        var (rust, iron) = (PensionLight.Rust, Material.Iron.Lit(0.24f));
        // A cubic peaks at a quarter of its end height plus three quarters of its control height:
        // 289 here, 274 for the leaf below. So about 15 of stone shows above the leaf, and 16 at
        // its sides.
        c.Cut(Material.Granite.Of(new(128, 140, 126)), "M-95 0L-95 -195C-95 -320 95 -320 95 -195L95 0Z", 9, 2.4f);
        for (var i = 0; i < 11; i++)                                             // the joints of its stones
        {
            // The joints fan out about (0, -196); i = 5 gives angle zero, a line straight up from
            // -274 to -294.
            var (sin, cos) = MathF.SinCos((i - 5) * 0.3f);
            c.Rod(Makings.Dark, 0.4f, 0.4f, 0, new(sin * 78, -196 - cos * 78, 5), new(sin * 98, -196 - cos * 98, 5));
        }
        using var leaf = c.At(0, 0, 5);
        c.Cut(rust, "M-79 0L-79 -195C-79 -300 79 -300 79 -195L79 0Z", 7, 2);
        // The top band is shorter because the arch is closing: at -238 the leaf is about 136 wide,
        // and 156 would stick out.
        foreach (var (y, wide) in new[] { (-30f, 156f), (-124, 156), (-238, 126) })
        {
            c.Block(rust.Lit(0.12f), new(0, y, 4), new(wide, 14, 3), 1.2f);
            for (var i = 0; i < 7; i++)
                c.Ball(iron, new((i - 3) * wide / 7, y, 5.6f), new Vector3(2.6f, 2.6f, 1.8f));
        }
        c.Ring(rust.Lit(0.2f), new(0, -184, 4), 36, 5);
        for (var i = 0; i < 8; i++)
            c.Ball(iron, new(MathF.Cos(i * MathF.PI / 4) * 36, -184 + MathF.Sin(i * MathF.PI / 4) * 36, 8.4f), 2.2f);
        c.Block(Brass, new(0, -78, 4), new(30, 46, 3), 4);
        c.Ball(Makings.Dark, new(0, -70, 5.4f), new Vector3(3, 3, 0.8f));
        c.Block(Makings.Dark, new(0, -65, 5.4f), new(2.6f, 9, 1.4f), 0.4f);
        using (c.At(0, -88, 5.6f, 0, 0, 30, 0.16f))
            c.Cut(Makings.Dark, Engraving.SwallowOutline, 5, 1);
    });

    /// <summary>Two discs with a glove each, and a drawer that they keep shut.</summary>
    public static Sculpture GloveCabinet { get; } = new(c =>
    {
        const float wide = 80, high = 150, deep = 36;
        c.Feet(Wood.Lit(-0.2f), wide, deep, 4);
        c.Block(Wood, new(0, -high / 2 - 3, 0), new(wide, high - 6, deep), 2.4f);
        c.Block(Wood.Lit(0.1f), new(0, -high, 1), new(wide + 10, 6, deep + 8), 2.2f);
        c.Block(PensionLight.Navy.Lit(0.14f), new(0, -97, deep / 2), new(wide - 12, 90, 3), 2);
        foreach (var (side, color) in new[] { (-1, new SKColor(200, 64, 62)), (1, new(76, 122, 186)) })
        {
            // Turned shapes stand upright, so the nod of 90 tips their face to the front.
            using (c.At(side * 17, -97, deep / 2 + 2, nod: 90))
            {
                c.Turned(Brass, "M0 0L16 0L16 -1.4L0 -1.4Z", 0.5f);
                c.Turned(White, "M0 0L14.4 0L14.4 -2.4L0 -2.4Z", 0.5f);
            }
            using (c.At(side * 17, -86, deep / 2 + 4.6f, side < 0 ? 180 : 0, scale: 0.115f))
                c.Cut(Glaze(color), Gloves.Hand, 14, 3);
        }
        c.Drawer(Wood.Lit(0.06f), new(0, -29, deep / 2), wide - 12, 34, deep - 4, knobs: 2);
    });

    /// <summary>What they keep shut, once they agree.</summary>
    public static Sculpture GloveDrawer { get; } = new(c =>
    {
        // Must match the shut drawer in GloveCabinet, whose sums give these numbers: 36 / 2 = 18,
        // 80 - 12 = 68, 36 - 4 = 32.
        c.Drawer(Wood.Lit(0.06f), new(0, -29, 18), 68, 34, 32, open: 1.5f, knobs: 2);
        using (c.At(-17, -36, 38, roll: -12))
            c.Put(Level10.GloveCabinet.RubberGlove);
    });

    /// <summary>A washtub has more room than a stand: for umbrellas, and for whoever waits between them.</summary>
    public static Sculpture UmbrellaTub { get; } = Tub(null);
    public static Sculpture TubWithButton { get; } = Tub(c =>
    {
        using (c.At(0, -5, 18, scale: 1.6f))
            c.Put(ButtonTheMonkey.Peeping);
    });

    /// <summary>Asked nicely, he holds out a hand.</summary>
    public static Sculpture TubWithGivingButton { get; } = Tub(c =>
    {
        using (c.At(0, -12, 4, scale: 1.5f))
            c.Put(ButtonTheMonkey.HoldingOutHand());
    });

    /// <summary>It lies in his palm.</summary>
    public static Sculpture ToothInHisHand { get; } = new(c =>
    {
        // The tooth alone, in the tub's own frame, so it meets the hand of TubWithGivingButton
        // when both stand at one point.
        using (c.At(20, -41, 41, scale: 2))
            c.Put(PensionThings.Tooth.Sculpture!);
    });

    /// <summary>
    /// Null means no guest. Otherwise inside works in the tub's frame, after the umbrellas and
    /// before the copper.
    /// </summary>
    private static Sculpture Tub(Action<Clay>? inside) => new(c =>
    {
        foreach (var (x, lean, color) in new[] { (-24f, -14f, new SKColor(62, 104, 150)), (25, 12, new(166, 56, 58)), (8, 5, new(212, 160, 66)) })
            using (c.At(x, -6, -14, 0, 0, lean))
            {
                c.Turned(Cloth(color), "M0 0L2 0L6.4 -36L3 -52L0 -53Z", 0.8f);
                c.Bend(Oak, 1.3f, 1.3f, 0, new(0, -52, 0), new(0, -64, 0), new(3, -69, 0), new(7, -66, 0), new(7, -62, 0));
            }
        inside?.Invoke(c);
        // Up the outside, over the rim and down the inside: the bottom is 3 thick, so the
        // umbrellas, set at -6, start above it.
        c.Turned(Copper, "M0 0L28 0L36 -31L33.4 -31L26 -3L0 -3Z", 0.7f);
        foreach (var (y, radius) in new[] { (-31f, 35f), (-10, 31.2f) })
            c.Hoop(Copper.Lit(0.14f), y, radius, 1.7f);
    });

    /// <summary>Its shade bows to whoever looks for his key.</summary>
    public static Sculpture WallLamp { get; } = new(c =>
    {
        c.Block(Brass, new(-14, -14, 0), new(9, 26, 3), 2);
        c.Bend(Brass, 1.8f, 1.5f, 0, new(-14, -18, 1), new(-12, -24, 10), new(0, -24, 16), new(4, -16, 16));
        // The crown, at -15, meets the arm, which ends at -16 over the same x and z.
        using var shade = c.At(4, 0, 16);
        c.Turned(Glaze(new(214, 154, 68)), "M15 0L17 0C16 -9 9 -14 3 -15L0 -15L0 -12C7 -11 13 -7 15 0Z", 0.6f);
        c.Ball(White.Lit(-0.2f), new(0, -4, 0), 5);
    });
}
