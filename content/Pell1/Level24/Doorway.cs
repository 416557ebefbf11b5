using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level24;

/// <summary>An open door is a hole in the wall, and behind it the next room goes on.</summary>
internal static class Doorway
{
    /// <summary>That room, from the middle of the sill. Whatever stands in it is put there by the caller.</summary>
    public static void Room(Clay c, Material wall, Material floor, float wide, float high, float deep, float left = 0)
    {
        var middle = left + wide / 2;
        for (var i = 0; i < 8; i++)
            c.Block(floor.Lit(i * 3 % 4 * 0.04f - 0.06f) with { IsMatt = true }, new(middle - wide * (i - 3.5f) / 8, 2, 4 - deep / 2), new(wide / 8 - 0.7f, 6, deep + 8), 0.7f);
        c.Block(wall, new(middle, -high / 2, -deep), new(wide, high, 6), 0.5f);
        c.Block(wall.Lit(-0.2f), new(middle, -high, -deep / 2), new(wide, 6, deep), 0.5f);
        foreach (var side in AnimalParts.Sides)
            c.Block(wall.Lit(-0.1f), new(middle + side * wide / 2, -high / 2, -deep / 2), new(6, high, deep), 0.5f);
    }

    /// <summary>Takes away as much of what was built last as stands in the way, from the sill.</summary>
    public static void Hole(Clay c, float wide, float high, float deep = 200) =>
        c.Block(Makings.Dark, new(0, 1 - high / 2, 10 - deep / 2), new(wide, high + 2, deep), 0.3f, cut: true);

    /// <summary>A frame that one can go through, from its sill.</summary>
    public static void Frame(Clay c, Material wood, float wide, float high, float deep = 14, float thick = 12)
    {
        foreach (var side in AnimalParts.Sides)
            c.Block(wood, new(side * (wide + thick) / 2, -(high + thick) / 2 + 1, 0), new(thick, high + thick - 2, deep), 2);
        c.Block(wood.Lit(0.05f) with { IsMatt = true }, new(0, -high - thick / 2, 0), new(wide + thick * 2, thick, deep + 1), 2);
        c.Block(wood.Lit(-0.1f) with { IsMatt = true }, new(0, -0.6f, 0), new(wide + 1, 5, deep), 2.3f);
    }
}
