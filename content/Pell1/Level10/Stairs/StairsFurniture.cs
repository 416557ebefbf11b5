using System.Numerics;
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level10;

/// <summary>Two flights, an arch, and cupboards for all that is needed in the night.</summary>
internal static class StairsFurniture
{
    private static readonly Material Steps = PensionLight.Wainscot, Treads = new(new(206, 142, 74), Grain.Wood, 1, 0.3f, 0.2f),
        Iron = new(new(70, 50, 70), Grain.None, 1, 0, 0.4f);

    /// <summary>It goes up to the left. Its foot is at the origin.</summary>
    public static Sculpture UpperFlight { get; } = new(c =>
    {
        const float across = 25.8f, down = 22.2f;
        for (var i = 0; i < 8; i++)
        {
            var (x, top) = (-(i + 0.5f) * across, -10 - i * down);
            c.Block(Steps.Lit(i % 2 * 0.05f), new(x, top / 2, 0), new(across, -top, 30), 0.5f);
            c.Block(Steps.Lit(0.12f), new(x, top / 2 + 3, 14.4f), new(across - 8, MathF.Max(2, -top - 14), 2), 0.8f);
            c.Block(Treads, new(x + 1, top - 1.6f, 1), new(across + 3, 4, 34), 1.4f);
            c.Rod(Iron, 1.3f, 1.3f, 0, new(x, top - 2, 13), new(x, top - 50, 13));
        }
        c.Rod(Iron, 3, 3, 0, new(4, -54, 13), new(-8 * across - 4, -62 - 7.6f * down, 13));
    });

    /// <summary>It goes down to the left, into the dark. Its head is at the origin, its front at z = 0.</summary>
    public static Sculpture LowerFlight { get; } = new(c =>
    {
        const float across = 23.5f, down = 15.65f;
        for (var i = 0; i < 10; i++)
        {
            var (x, top) = (-(i + 0.5f) * across, i * down);
            c.Block(Steps.Lit(0.1f + i % 2 * 0.05f), new(x, top + 60, -18), new(across, 116, 34), 0.5f);
            c.Block(Treads, new(x - 0.6f, top + 1.6f, -17), new(across + 3, 4, 38), 1.4f);
        }
    });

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
