using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level10;

/// <summary>The stairs to the cellar, an arch, and cupboards for all that is needed in the night.</summary>
internal static class StairsFurniture
{
    private static readonly Material Steps = PensionLight.Wainscot, Treads = new(new(206, 142, 74), Grain.Wood, 1, 0.3f, 0.2f),
        Iron = new(new(70, 50, 70), Grain.None, 1, 0, 0.4f), Runner = Cloth(new(206, 146, 62));

    private const float Across = 24, Down = 17, Wide = 150;

    /// <summary>
    /// The cellar stairs. They go down to the left, below the edge of the landing. Its head is at the origin, the wall beside them at z = 0.
    /// </summary>
    public static Sculpture CellarStairs { get; } = new(c =>
    {
        var paper = new Material(new(104, 104, 160), Grain.Paper, 1, 0.6f);
        c.Cut(paper, "M0 0L-420 0L-420 330L-400 300L0 14Z", 4, 0.4f);
        for (var x = -24; x > -420; x -= 24)
            c.Block(paper.Lit(0.16f), new(x, 2 - x * 0.34f, 2), new(6, -x * 0.7f, 1), 0.3f);
        c.Cut(Steps.Lit(0.1f), "M0 -36L-420 261L-420 330L-400 300L0 14Z", 6, 0.8f);
        c.Rod(PensionLight.Mustard, 2.6f, 2.6f, 0, new(0, -38, 3), new(-420, 259, 3));
        for (var i = 0; i < 10; i++)
        {
            var (x, top) = (-(i + 0.5f) * Across, (i + 1) * Down);
            c.Block(Treads.Lit(i % 2 * 0.06f), new(x - 1, top + 2, Wide / 2), new(Across + 3, 4, Wide), 1.2f);
            c.Block(Runner, new(x - 1, top - 0.4f, Wide / 2), new(Across + 3.4f, 2, Wide * 0.56f), 0.8f);
            c.Block(Runner.Lit(-0.3f), new(x - 1 - Across / 2, top - 0.6f, Wide / 2), new(2.4f, 3, Wide * 0.56f), 0.8f);
        }
        using (c.At(0, 0, Wide))
            c.Cut(Steps.Lit(0.04f), "M-2 4L-420 300L-420 460L-294 460Z", 4, 0.8f);
        // The edge of the landing, on both sides of the stairs.
        c.Block(Treads.Lit(-0.1f), new(-204, 1, -5), new(436, 7, 16), 1.4f);
        c.Block(Treads, new(8, 0, 110), new(18, 3, 240), 1.2f);
        // A lamp that burns for the cellar all night.
        c.Bend(Brass, 1.4f, 1.4f, 0, new(-196, 24, 0), new(-196, 26, 12), new(-196, 36, 14));
        using (c.At(-196, 32, 14))
        {
            c.Turned(Brass, "M0 0L4 0L15 13L13 13L0 4Z", 0.5f);
            c.Ball(new Material(new(255, 206, 120), Grain.None) { Glow = 1.6f }, new(0, 14, 0), 7);
        }
    });

    /// <summary>Along the edge of the landing, so that nobody falls down the stairs.</summary>
    public static Sculpture Railing { get; } = new(c =>
    {
        Post(c);
        c.Rod(Iron, 2.8f, 2.8f, 0, new(0, -66, 0), new(-400, -66, 0));
        c.Rod(Iron, 1.4f, 1.4f, 0, new(0, -10, 0), new(-400, -10, 0));
        for (var x = -18; x > -400; x -= 18)
            c.Rod(Iron, 1.2f, 1.2f, 0, new(x, -66, 0), new(x, -10, 0));
    });

    /// <summary>For the waiter, on the post of the railing.</summary>
    public static Sculpture Bell { get; } = new(c =>
    {
        c.Turned(Brass, "M0 -78L14 -78L13 -80L11 -88L5 -94L0 -95Z", 0.8f);
        c.Ball(Brass.Lit(0.1f), new(0, -97, 0), 2.4f);
    });

    /// <summary>Down the stairs, on the viewer's side. Its head is at the origin.</summary>
    public static Sculpture Banister { get; } = new(c =>
    {
        Post(c);
        c.Rod(Iron, 2.8f, 2.8f, 0, new(0, -66, 0), new(-10 * Across, -66 + 10 * Down, 0));
        for (var i = 0; i < 10; i++)
            c.Rod(Iron, 1.2f, 1.2f, 0, new(-(i + 0.5f) * Across, -66 + (i + 0.5f) * Down, 0), new(-(i + 0.5f) * Across, (i + 1) * Down, 0));
    });

    /// <summary>How wide the stairs are: from their wall to the banister.</summary>
    public const float BanisterZ = Wide - 4;

    /// <summary>A broomstick across the first step, where a foot comes down that nobody sees.</summary>
    public static Sculpture Stick { get; } = new(c =>
    {
        var (from, to) = (new Vector3(-Across - 2, -5, -4), new Vector3(-Across - 4, -4, Wide + 12));
        c.Rod(Oak.Of(new(226, 176, 108)), 2.6f, 2.4f, 0, from, to);
        foreach (var at in new[] { 0.06f, 0.1f, 0.9f })
            c.Ball(new Material(new(206, 60, 52), Grain.None), Vector3.Lerp(from, to, at), new Vector3(2.9f, 2.9f, 2));
    });

    /// <summary>Round both posts, and tight between them.</summary>
    public static Sculpture Line { get; } = new(c =>
    {
        var rope = new Material(new(246, 232, 196), Grain.Cloth);
        foreach (var z in new[] { 0, BanisterZ })
            for (var i = 0; i < 4; i++)
                using (c.At(0, -18 + i * 2.6f, z, nod: 90))
                    c.Ring(rope, default, 5.6f, 1.2f);
        c.Bend(rope, 1.3f, 1.3f, 0, new(-5, -14, 0), new(-8, -10, Wide / 2), new(-5, -14, BanisterZ));
        c.Bend(rope, 1.2f, 1, 0, new(-4, -10, BanisterZ + 5), new(-10, 0, BanisterZ + 7), new(-5, 10, BanisterZ + 6));
    });

    /// <summary>The stick has rolled on, the line has torn, and some of the washing came along.</summary>
    public static Sculpture SprungTrap { get; } = new(c =>
    {
        c.Rod(Oak.Of(new(226, 176, 108)), 2.6f, 2.4f, 0, Step(1, 12) + new Vector3(8, -3, 0), Step(2, 84) + new Vector3(-4, -3, 0));
        c.Bend(new Material(new(246, 232, 196), Grain.Cloth), 1.3f, 1.2f, 0, new(-4, -14, 2), new(-10, 2, 14), Step(0, 30), Step(1, 44) + new Vector3(8, -2, 0), Step(1, 74));
        foreach (var (step, z, turn, wool) in new[] { (0, 84f, 30f, new SKColor(236, 190, 90)), (1, 96, -50, new(120, 160, 216)), (2, 34, 100, new(226, 216, 204)) })
            using (c.At(Step(step, z).X, Step(step, z).Y - 2, z, turn, 84, scale: 1.5f))
                c.Sock(Cloth(wool), Cloth(wool.Lit(-0.4f)));
    });

    /// <summary>The middle of a tread, as far from the wall as you like.</summary>
    private static Vector3 Step(int number, float z) => new(-(number + 0.5f) * Across, (number + 1) * Down, z);

    /// <summary>Aurora's night porter, in oil.</summary>
    public static Sculpture Portrait { get; } = new(c =>
    {
        c.Block(new(new(46, 92, 96), Grain.Cloth), new(0, -62, -1), new(98, 118, 3), 0.5f);
        foreach (var side in new[] { -1, 1 })
        {
            c.Block(Brass, new(side * 50, -62, 2), new(11, 130, 7), 2.4f);
            c.Block(Brass, new(0, -62 + side * 60, 2), new(110, 11, 7), 2.4f);
        }
        using (c.At(2, -8, 2, 24, scale: 1.9f))
            c.Put(Dog.Dachshund.Sitting);
    });

    private static void Post(Clay c)
    {
        c.Block(Iron, new(0, -37, 0), new(9, 78, 9), 1.4f);
        c.Block(Iron.Lit(0.1f), new(0, -76, 0), new(14, 5, 14), 1.6f);
    }

    /// <summary>Behind it are the guests.</summary>
    public static Sculpture Archway { get; } = new(c =>
    {
        var wood = PensionLight.DarkWood.Of(new(176, 104, 72));
        c.Cut(wood, "M-132 0L-132 -176C-130 -206 130 -206 132 -176L132 0Z", 12, 2.4f);
        c.Cut(wood.Lit(-0.2f), "M-119 8L-119 -172C-117 -194 117 -194 119 -172L119 8Z", 40, 1, cut: true);
        c.Block(Treads, new(0, -1.4f, 3), new(244, 3.6f, 15), 1);
        foreach (var side in new[] { -1, 1 })
            c.Block(wood.Lit(0.08f), new(side * 126, -7, 2), new(17, 14, 14), 1.6f);
    });

    public static Sculpture BroomCupboard { get; } = new(c =>
    {
        c.Cupboard(Material.Painted.Of(new(222, 158, 70)), 46, 176, 28, doors: 1);
        using (c.At(0, -38, 20, roll: -14, scale: 1.6f))
            c.Put(Finds.Broom);
        c.Ball(Brass, new(0, -88, 20), 2.2f);
    });

    public static Sculpture LinenCupboard { get; } = new(c =>
    {
        c.Cupboard(Material.Painted.Of(new(226, 196, 150)), 76, 206, 34);
        c.Block(Brass, new(0, -102, 22), new(32, 20, 3), 2);
        for (var i = 0; i < 4; i++)
            c.Ball(Dark, new(i * 7 - 10.5f, -102, 23.6f), new Vector3(2.4f, 3.6f, 0.8f));
    });
}
