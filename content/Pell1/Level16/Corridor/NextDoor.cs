/*
 * Models the shallow slices of the card room and the fish store that CorridorRoom sets behind its
 * doors. Shell gives both a back wall, a floor and one side wall, and the sculptures add a few
 * furnishings in front. Up is negative y, and behind the sill is negative z.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level16;

/// <summary>What is seen of the next rooms through the doors of the corridor. Their sills are (0, 0, 0).</summary>
internal static class NextDoor
{
    private const float Deep = 112;

    /// <summary>Green boards, a green lamp, and a game of patience that waits.</summary>
    public static Sculpture CardRoom { get; } = new(c =>
    {
        Shell(c, 1, Inside(new(52, 116, 90)), Inside(new(112, 72, 52)), Inside(new(128, 84, 56)));
        using (c.At(36, 0, -62, scale: 0.8f))
        {
            c.Turned(StationLight.Honey, "M0 0L22 0L20 -4L7 -9L5 -66L0 -66Z", 1);
            c.Turned(StationLight.Honey.Lit(0.1f), "M0 -66L44 -66L46 -70L0 -72Z", 1);
            c.Turned(Makings.Cloth(new(44, 118, 84)), "M0 -71L40 -71L40 -73L0 -73Z", 0.4f);
            // Five cards in a loose fan: x runs from -26 to 26 and the turn from -30 to 38, and
            // the odd ones lie 14 further back. At -74 they rest just above the cloth, whose top
            // is at -73.
            for (var i = 0; i < 5; i++)
                using (c.At(i * 13 - 26, -74, 8 - i % 2 * 14, i * 17 - 30))
                    c.Block(Makings.White, default, new(9, 0.8f, 13), 0.3f);
        }
        using (c.At(36, -138, -60))
        {
            c.Turned(Makings.Glaze(new(40, 128, 88)), "M0 0L27 0C24 -11 11 -18 4 -20L0 -20Z", 0.6f);
            c.Rod(Material.Brass, 1.2f, 1.2f, 0, new(0, -18, 0), new(0, -80, 0));
            c.Ball(new(new(255, 226, 150), Grain.None) { Glow = 0.7f }, new(0, 2, 0), new Vector3(10, 6, 10));
        }
    });

    /// <summary>Blocks of ice, a barrel, and fish in rows.</summary>
    public static Sculpture FishStore { get; } = new(c =>
    {
        // Side -1 mirrors the shell, so the furnishings here stand at negative x.
        Shell(c, -1, Inside(new(118, 172, 214)), Inside(new(96, 148, 196)), Inside(new(70, 96, 132)));
        using (c.At(-34, 0, -58, scale: 0.72f))
            c.Put(Furniture.Barrel);
        using (c.At(-30, -196, -62, scale: 1.2f))
            c.Put(FishStoreFurniture.Rail(4, 3));
    });

    /// <param name="side">Where the viewer sees more of it.</param>
    private static void Shell(Clay c, int side, Material wall, Material foot, Material floor)
    {
        const int boards = 9;
        for (var i = 0; i < boards; i++)
        {
            // Boards run from x = -40 to 96. From the sixth on, the floor is cut back in front by
            // 6, 40, 74 and 108 of its 112, to go with the slanting side wall. A tenth board would
            // lose 142 and get a negative depth.
            var (x, front) = (i * 17 - 40, MathF.Max(0, i * 17 - 82) * 2);
            c.Block(wall.Lit(i * 3 % 5 * 0.03f - 0.06f), new(side * x, -138, -Deep), new(16.4f, 146, 6), 1.4f);
            c.Block(foot.Lit(i * 3 % 5 * 0.03f - 0.06f), new(side * x, -32, -Deep + 2), new(16.4f, 66, 6), 1.4f);
            c.Block(floor.Lit(i * 3 % 5 * 0.04f - 0.08f), new(side * x, -0.5f, -(Deep + front) / 2), new(16.4f, 4, Deep - front), 0.8f);
        }
        using (c.At(side * 72, 0, -Deep / 2, side * 65))
        {
            c.Block(wall.Lit(-0.2f), new(0, -138, 0), new(Deep + 8, 146, 4), 1);
            c.Block(foot.Lit(-0.2f), new(0, -32, 1), new(Deep + 8, 66, 4), 1);
        }
    }

    private static Material Inside(SKColor colour) => new(colour, Grain.None) { Glow = 0.06f, IsMatt = true };
}
