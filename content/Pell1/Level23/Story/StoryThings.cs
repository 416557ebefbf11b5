using System.Numerics;
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level23;

/// <summary>What stands on the telephone: tasks, and how they look when they are done.</summary>
internal static class StoryThings
{
    public static Sculpture Hoist(bool hasBasket) => new(c =>
    {
        c.Block(Walnut, new(14, -104, 0), new(70, 9, 9), 1.4f);
        c.Rod(Walnut, 3.4f, 3.4f, 0, new(44, -100, 0), new(20, -70, 0));
        c.Block(new(new(150, 126, 130), Grain.Stone, 1, 0.8f), new(52, -60, 0), new(20, 120, 30), 5);
        if (hasBasket)
        {
            c.Rod(CliffClay.Hemp, 1.4f, 1.4f, 0, new(-12, -100, 0), new(-12, -84, 0));
            using (c.At(-12, 0, 0, 0, 0, 0, 0.48f))
                c.Put(CliffClay.BasketWithFloor);
        }
        else
            c.Bend(CliffClay.Iron, 2.4f, 1.6f, 0, new(-12, -100, 0), new(-12, -78, 0), new(-4, -68, 0), new(-14, -60, 0), new(-22, -70, 0));
    });

    /// <summary>As it hangs beside the owl.</summary>
    public static Sculpture NoNoses { get; } = new(c =>
    {
        using (c.At(0, -30, 0, 0, 90))
            c.Turned(White, "M0 0L28 0L28 -3L0 -3Z", 0.6f);
        Material skin = new(new(238, 184, 148), Grain.None);
        c.Rod(skin, 4, 7, 0, new(2, -44, 3), new(-2, -26, 8));
        c.Ball(skin, new(-3, -22, 7), new Vector3(9, 7.4f, 7), join: 3);
        c.Ring(Glaze(Red), new(0, -30, 3), 26, 3.6f);
        c.Rod(Glaze(Red), 2.8f, 2.8f, 0, new(-18, -48, 13), new(18, -12, 13));
    });

    /// <summary>The great wheel below the ceiling; it shines when it turns.</summary>
    public static Sculpture Wheel(bool turns) => new(c =>
    {
        using var aslant = c.At(0, -40, 0, 0, 34, turns ? 8 : 0);
        c.Ring(Walnut, default, 36, 4);
        c.Ball(Steel, default, 7);
        for (var i = 0; i < 8; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 8);
            c.Rod(Walnut, 2, 2, 0, default, new(sin * 35, cos * 35, 0));
            c.Ball(turns ? new(i % 2 == 0 ? new(255, 196, 96) : new(255, 116, 72), Grain.None) { Glow = 0.8f } : Glaze(new(112, 98, 108)), new(sin * 36, cos * 36 + 7, 6), new Vector3(6, 7.4f, 6));
        }
    });
}
