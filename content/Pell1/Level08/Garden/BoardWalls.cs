using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level08;

/// <summary>Doors, lids and sheds from near: boards with a gap, a knot and a slant of their own, and iron straps that hold them.</summary>
internal static class BoardWalls
{
    /// <param name="straps">How low in the picture each one lies.</param>
    /// <param name="centimetre">How large one is there.</param>
    public static void Boards(this Painter p, SKRect r, Material wood, int boards, float centimetre = 10, params float[] straps)
    {
        var (wide, high) = (r.Width / centimetre, r.Height / centimetre);
        var dice = new Dice(new SKRect(0, 0, wide, high), boards);
        var wall = new Sculpture(c =>
        {
            c.Block(wood.Lit(-0.7f), new(0, -high / 2, -2.6f), new(wide, high, 2), 0.2f);
            for (var i = 0; i < boards; i++)
                using (c.At(((i + 0.5f) / boards - 0.5f) * wide, -high / 2, dice.Between(-0.5f, 0.4f), dice.Between(-1.6f, 1.6f)))
                    c.Block(wood.Lit(dice.Between(-0.12f, 0.1f)), default, new(wide / boards - 0.35f, high, 3), 0.8f);
            foreach (var strap in straps)
            {
                var y = (strap - r.Bottom) / centimetre;
                c.Rod(Material.Iron.Lit(0.1f), 2.6f, 2, 0, new(-wide * 0.49f, y, 1.2f), new(wide * 0.36f, y, 1.2f));
                c.Ball(Material.Iron.Lit(0.1f), new(wide * 0.38f, y, 1.2f), new Vector3(3.4f, 3.6f, 2.4f));
                for (var x = -0.45f; x < 0.36f; x += 0.9f / boards)
                    c.Ball(Material.Steel, new(x * wide, y, 3.6f), new Vector3(1.1f, 1.1f, 0.7f));
            }
        }).Seen(0, 0);
        using var inside = p.Inside(r);
        p.PutAt(wall, r.MidX, r.Bottom, centimetre, Footing.Free);
    }
}
