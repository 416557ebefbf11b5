/*
 * Models the casting corner of the workshop: the cupboard, its shutter and the things inside.
 * Corner assembles the whole from the smaller sculptures below it, and the casting bench uses the
 * crucible, the tripod and the tray again for its close-up. Sizes are therefore shared between
 * room and close-up. In the outlines given as text, x is the distance from the axis or middle, and
 * negative y is up.
 */
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;
using static BrindleCove.Content.Pell1.Level19.WorkshopClay;

namespace BrindleCove.Content.Pell1.Level19;

/// <summary>The casting corner: a fireproof cupboard as large as a kiosk, behind a steel shutter. 128 wide, 146 high.</summary>
internal static class CastingClay
{
    public static readonly Material Soot = new(new(92, 80, 104), Grain.Stone, 1, 0.4f, 0.1f), Sand = new(new(226, 190, 132), Grain.Stone, 0.6f, 0.9f), Clayware = new(new(212, 132, 92), Grain.Stone, 0.8f, 0.6f);

    public static Sculpture Corner { get; } = new(c =>
    {
        c.Block(Soot, new(0, -73, 0), new(128, 146, 42), 4);
        // Hollows out the cupboard. The cut runs from z -13 to 29 in a block from -21 to 21, so it
        // leaves a back 8 thick and opens the front.
        c.Block(Soot.Lit(-0.2f), new(0, -72, 8), new(114, 130, 42), 2, cut: true);
        c.Block(Brass.Lit(-0.1f), new(0, -142, 1), new(134, 9, 47), 3);
        c.Block(Soot.Lit(0.1f), new(0, -87, 3), new(114, 3, 34), 0.8f);
        c.Block(Bench, new(0, -38, 3), new(114, 5, 36), 1);
        for (var i = 0; i < 6; i++)
            c.Block(Soot.Lit(0.04f + i % 2 * 0.05f), new(i * 19 - 47.5f, -17, 0), new(18, 34, 30), 1);
        // The sculptures marked with ! are declared further down, and static members are filled
        // from top to bottom. They are still null while Corner is being created, so this function
        // must not run before the class is fully initialized.
        using (c.At(-37, -88.6f, 6, 8, scale: 1.36f))
            c.Put(BiscuitTin!);
        using (c.At(0, -88.6f, 5, -10, scale: 1.3f))
            c.Put(TagTin!);
        // Index gives the number first and the value second. The jars are 22, 26 and 30 high, and
        // the middle one stands 5 further forward and has the lilac lid.
        foreach (var (i, x) in new[] { 25f, 37, 49 }.Index())
            c.Jar(Material.Glass.Of(new(196, 222, 232)), new(x, -88.6f, 2 + i % 2 * 5), 12, 22 + i * 4, i == 1 ? LilacWood : Cork);
        using (c.At(-32, -40.6f, 6, scale: 1.2f))
            c.Put(Crucible!);
        using (c.At(6, -40.6f, 6, scale: 1.06f))
            c.Put(SandTray!);
    });

    /// <summary>It goes up by itself when there is something to cast with.</summary>
    public static Sculpture Shutter { get; } = new(c =>
    {
        // Slats 8.2 thick at steps of 7.7, so they overlap by 0.5 and let nothing show through.
        for (var i = 0; i < 17; i++)
            c.Rod(Tin.Lit(i % 2 * 0.05f - 0.14f), 4.1f, 4.1f, 0, new(-56, -8 - i * 7.7f, 19), new(56, -8 - i * 7.7f, 19));
        c.Block(Brass, new(0, -6, 21), new(26, 4, 4), 1.2f);
        c.Sign(Brass, "flame", new(0, -74, 23), 30, 1.4f);
    });

    /// <summary>A biscuit dog on its lid. He is the one who ate them.</summary>
    public static Sculpture BiscuitTin { get; } = new(c =>
    {
        Material red = Glaze(new(204, 72, 66));
        c.Turned(red, "M0 0L11 0L11 -17L0 -17Z", 0.8f);
        c.Hoop(Gold, -16.4f, 11, 0.7f);
        c.Hoop(Gold, -0.8f, 11, 0.7f);
        c.Turned(red.Lit(0.08f), "M0 -17L11.8 -17L11 -20L0 -21.4Z", 0.6f);
        c.Ball(Gold, new(0, -22.6f, 0), 1.8f);
        using (c.At(0, -8.6f, 10.8f, scale: 0.86f))
            c.Cut(Glaze(new(240, 206, 140)), Bone, 2.4f, 0.6f);
    });

    public static Sculpture TagTin { get; } = new(c =>
    {
        c.Block(Tin, new(0, -7, 0), new(26, 14, 17), 1.4f);
        // The cut reaches from -18 to -6 and the tin ends at -14, so the top is open and a floor 6
        // thick remains for the tags.
        c.Block(Makings.Dark, new(0, -12, 0), new(23, 12, 14), 1, cut: true);
        using (c.At(0, -8, 0, scale: 1.2f))
            c.Put(WorkshopFinds.OldTags);
        c.Sign(Black, "paw-print", new(0, -6, 8.6f), 7, 0.5f);
    });

    /// <summary>Three legs, with room for a fire between them.</summary>
    public static Sculpture Tripod { get; } = new(c =>
    {
        // Each leg runs from 11.7 out on the ground to 9 out at the height of 15, where the hoop
        // of 9.4 holds the three together.
        foreach (var at in Circle(3, 9, 0))
        {
            c.Rod(Material.Iron.Lit(0.16f), 1, 1, 0, at * 1.3f, at with { Y = -15 });
            c.Ball(Material.Iron.Lit(0.1f), at * 1.3f, 1.4f);
        }
        c.Hoop(Material.Iron.Lit(0.16f), -15, 9.4f, 1);
    });

    public static Sculpture Crucible { get; } = new(c =>
    {
        // The tripod belongs to this sculpture. A scene that tips the cup without its legs has to
        // put a Tripod of its own in the same place.
        c.Put(Tripod);
        c.Turned(Clayware, "M0 -13L6 -13C10 -16 11 -22 10.6 -28L9.2 -28C9.4 -22 8.4 -18 5 -15.4L0 -15.4Z", 0.6f);
        c.Cut(Clayware, "M9.6 -28.4L13.6 -29L11 -25.6Z", 4, 0.6f);
    });

    /// <summary>With a wooden frame, and raked by nobody.</summary>
    public static Sculpture SandTray { get; } = new(c =>
    {
        c.Block(Bench.Lit(0.06f), new(0, -3.4f, 0), new(40, 6.8f, 24), 1);
        c.Block(Bench.Lit(-0.3f), new(0, -6, 0), new(36.6f, 6, 20.6f), 0.6f, cut: true);
        // The sand ends at -5.7, a good 1 below the rim at -6.8. CastingBench lays its rough sand,
        // its smooth sand and its prints by this height.
        c.Block(Sand, new(0, -3.2f, 0), new(36.8f, 5, 20.8f), 0.8f);
    });
}
