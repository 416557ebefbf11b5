/*
 * Shapes the things that can be picked up in the gate hall and ties them to their items in the
 * scene. Small finds are drawn once and shared: the tin is its open half plus its lid, and the
 * soap puzzle draws its balls with the same method as the find. The gears come from one method
 * that takes a size in windlass pixels and derives radius and tooth count from it, so gears of
 * different sizes fit each other. Materials come partly from HallClay, whose table in turn borrows
 * the soup pot.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level21;

public sealed partial class Level21Scene
{
    /// <summary>
    /// Gives an item its sculpture, with a turn where the plain front view is not wanted. A new
    /// find of this hall needs its line here.
    /// </summary>
    private void GateHallItems()
    {
        Item(TapWheel, HallFinds.TapWheel, turn: 12);
        Item(SoapTin, HallFinds.SoapTin, turn: -8);
        Item(SoapBalls, HallFinds.SoapBalls);
        Item(SmallGear, HallFinds.SmallGear);
        Item(SunGear, HallFinds.SunGear);
        Item(LargeGear, HallFinds.LargeGear);
        Item(Scissors, Finds.Scissors, turn: 30);
    }
}

/// <summary>What the gate hall has to offer. Round things face the viewer, and stand on their lowest point.</summary>
internal static class HallFinds
{
    /// <summary>
    /// Gold is more than a colour here: Gear compares against it to decide whether to leave out the
    /// holes.
    /// </summary>
    private static readonly Material Red = Glaze(new(206, 66, 56)), Sooty = new(new(96, 92, 104), Grain.Metal, 1, 0.6f, 0.3f), Gold = new(new(240, 186, 76), Grain.Metal, 1, 0.3f, 0.7f);

    /// <summary>
    /// Indexed by the number of the ball, 0 to 2, in the find as well as in the puzzle.
    /// </summary>
    public static readonly SkiaSharp.SKColor[] SoapColours = [new(238, 146, 170), new(236, 232, 220), new(150, 208, 180)];

    /// <summary>The wheel of a tap: red, five spokes.</summary>
    public static Sculpture TapWheel { get; } = new(c =>
    {
        // The rim has radius 5.8 and thickness 1.2, together 7, so with its centre at -7 the wheel
        // just touches the floor.
        using var middle = c.At(0, -7, 0);
        c.Ring(Red, default, 5.8f, 1.2f);
        for (var i = 0; i < 5; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 5);
            c.Rod(Red, 0.9f, 0.8f, 0.6f, default, new(sin * 5.6f, -cos * 5.6f, 0));
        }
        c.Ball(Brass, new(0, 0, 0.6f), new Vector3(2, 2, 1.4f));
        c.Block(Dark, new(0, 0, 1.8f), new(1.2f, 1.2f, 1), 0.2f);
    });

    public static Sculpture OpenTin { get; } = new(c =>
    {
        c.Turned(HallClay.Pink, "M0 0L11 0L11.4 -8L0 -8Z", 0.8f);
        // The cut rises to -9, above the wall's -8, so the tin is open at the top, with a floor of
        // 1.4 and a thin wall left.
        c.Turned(HallClay.Pink.Lit(-0.2f), "M0 -1.4L10.2 -1.4L10.4 -9L0 -9Z", 0.4f, cut: true);
        c.Hoop(Glaze(new(246, 226, 224)), -3.8f, 11.2f, 0.5f);
    });

    /// <summary>
    /// Drawn where it sits on the tin, overlapping its edge by 0.6, so that SoapTin can put both at
    /// the same origin and be closed.
    /// </summary>
    public static Sculpture TinLid { get; } = new(c =>
    {
        c.Turned(HallClay.Pink.Lit(0.1f), "M0 -7.4L12 -7.4L12 -10.4L10 -11.6L0 -12Z", 0.6f);
        // Only the first bubble has x 0 and stands unblended; the others melt into it by 0.6.
        foreach (var (x, z, size) in new[] { (0f, 0f, 2.6f), (-2.6f, 1, 1.8f), (2.6f, 0.6f, 2), (0.6f, 2.4f, 1.5f) })
            c.Ball(Glaze(new(240, 232, 228)), new(x, -12.6f, z), size, x == 0 ? 0 : 0.6f);
    });

    /// <summary>Pink, with foam on its lid.</summary>
    public static Sculpture SoapTin { get; } = new(c =>
    {
        c.Put(OpenTin);
        c.Put(TinLid);
    });

    public static Sculpture SoapBalls { get; } = new(c =>
    {
        // Two balls lie side by side and the third rests in the dip between them. The index
        // chooses the colour.
        foreach (var (i, (x, y, z)) in new[] { (-4.6f, -4.4f, 0f), (4.6f, -4.4f, 1), (0, -11.6f, 0.6f) }.Index())
            using (c.At(x, y, z))
                Ball(c, i);
        HallClay.Foam(c, new(0, -0.4f, 4), 1.9f, 16);
        foreach (var (x, y, size) in new[] { (8.6f, -13f, 2.2f), (-8, -15, 1.6f), (5, -18.6f, 1.4f) })        // it bubbles when one only looks at it
            c.Ball(Glass(new(206, 236, 250)) with { Clear = 0.45f }, new(x, y, 1), size);
    });

    /// <summary>One of the three, with a bowl pressed into it.</summary>
    public static void Ball(Clay c, int i, float radius = 4.6f)
    {
        // i must be 0, 1 or 2, or the lookup throws.
        var soap = Glaze(SoapColours[i]) with { Gloss = 0.4f };
        c.Ball(soap, default, radius);
        // The mark is scaled with the ball, by 0.51 for radius 4.6 and 0.44 for radius 4, and sits
        // at 95 percent of the radius so that it meets the front skin.
        using (c.At(0, -radius * 0.06f, radius * 0.95f, scale: radius / 9))
            c.Cut(soap.Lit(-0.2f), "M-4.4 -2L4.4 -2C4 3 2 4.4 0 4.4C-2 4.4 -4 3 -4.4 -2Z", 1, 0.3f);
    }

    /// <summary>It has stood under a pot for years.</summary>
    public static Sculpture SmallGear { get; } = new(c => Gear(c, Sooty, 64));

    /// <summary>They had hung it up as a sun.</summary>
    public static Sculpture SunGear { get; } = new(c =>
    {
        Gear(c, Gold, 98);
        // -14.3 is the hub of a gear of 98 pixels, 98 / 7.2 + 0.7 above the floor. Another size
        // for the sun needs another height here.
        using var face = c.At(0, -14.3f, 2.2f, scale: 0.9f);
        foreach (var side in AnimalParts.Sides)
            c.Ball(Dark, new(side * 4, -4.6f, 0.4f), new Vector3(0.9f, 1.5f, 0.6f));
        c.Bend(Dark, 0.5f, 0.5f, 0, new(-4.6f, 4.6f, 0.3f), new(0, 7.4f, 0.3f), new(4.6f, 4.6f, 0.3f));
        foreach (var side in AnimalParts.Sides)
            c.Ball(Glaze(new(240, 140, 90)), new(side * 7.2f, 1.6f, 0), new Vector3(1.8f, 1.5f, 0.5f));
    });

    public static Sculpture LargeGear { get; } = new(c => Gear(c, HallClay.Iron.Lit(0.14f), 110));

    /// <summary>How large the windlass shows a centimetre, in pixels.</summary>
    public const float Unit = 7.2f;

    /// <summary>All gears of the windlass mesh: their teeth have one size.</summary>
    /// <param name="pixels">To the middle of its teeth, in the windlass.</param>
    public static void Gear(Clay c, Material metal, int pixels)
    {
        // Turns windlass pixels into centimetres: 64 gives about 8.9, 98 gives 13.6 and 110 gives
        // 15.3.
        var radius = pixels / Unit;
        // The teeth reach 0.7 beyond the radius, so raising the centre by both lets the lowest
        // tooth stand at y 0.
        using var middle = c.At(0, -radius - 0.7f, 0);
        c.Cut(metal, Cog(TeethOf(pixels), radius - 0.85f, radius + 0.7f), 3.4f, 0.3f);
        c.Ring(metal.Lit(0.1f), new(0, 0, 1.5f), radius * 0.72f, radius * 0.06f);
        c.Ball(metal.Lit(0.16f), new(0, 0, 1.6f), new Vector3(radius * 0.2f + 0.3f, radius * 0.2f + 0.3f, 1.2f));
        c.Ball(Dark, new(0, 0, 2.7f), new Vector3(0.8f, 0.8f, 0.5f));
        // The sun keeps a plain disc, because its face goes where the holes would be. The test is
        // on colour, so it holds for another metal of exactly this gold too.
        if (metal.Color == Gold.Color)
            return;
        for (var i = 0; i < 5; i++)
        {
            // The half step puts the first hole at 36 degrees from the top, and the rest follow
            // every 72.
            var (sin, cos) = MathF.SinCos((i + 0.5f) * MathF.Tau / 5);
            c.Ball(Dark, new(sin * radius * 0.46f, -cos * radius * 0.46f, 1.5f), new Vector3(radius * 0.11f, radius * 0.11f, 0.5f));
        }
    }

    /// <summary>
    /// Teeth grow in step with the radius, which keeps their spacing nearly equal: 64, 98 and 110
    /// pixels give 12, 18 and 20 teeth, each about 34 pixels apart along the rim.
    /// </summary>
    public static int TeethOf(int pixels) => (int)MathF.Round(pixels / 5.5f);

    /// <summary>Copper, and never empty.</summary>
    public static Sculpture SoupPot { get; } = new(c =>
    {
        Material copper = new(new(214, 122, 74), Grain.Metal, 1, 0.4f, 0.6f);
        // The base is at y 0, so whoever puts the pot somewhere gives the height of the surface it
        // stands on.
        c.Turned(copper, "M0 0L15 0L16.4 -3L16.4 -19L0 -19Z", 0.8f);
        c.Turned(copper.Lit(0.14f), "M0 -19L17 -19L16 -21L7 -25L0 -25.6Z", 0.7f);
        c.Ball(Brass, new(0, -27, 0), 2.4f);
        foreach (var side in AnimalParts.Sides)
            c.Bend(Brass, 1.2f, 1.2f, 0, new(side * 16, -14, -4), new(side * 21.4f, -14.6f, -3), new(side * 21.4f, -14.6f, 3), new(side * 16, -14, 4));
    });
}
