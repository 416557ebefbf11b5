using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>Floors, walls and ceilings of Harrow House, pressed in clay. What lies in a plane is painted into it; the rest stands in the room.</summary>
internal static class HouseShell
{
    private static readonly Material Shaft = new(new(48, 40, 56), Grain.Plaster, 1, 0.4f) { IsMatt = true }, Iron = Material.Iron.Lit(0.16f);

    /// <summary>A board full of holes, for tools.</summary>
    public static void Pegs(this Painter p, SKRect r, Material wood) => p.Lay(new(c =>
    {
        c.Reach = 30;
        c.Board(wood with { Carved = 6 }, r, -4, 8, 6);
        for (var x = r.Left + 22; x < r.Right - 12; x += 30)
            for (var y = r.Top + 22; y < r.Bottom - 12; y += 30)
                c.Ball(Shaft, new(x, y, 8), new Vector3(2.6f, 2.6f, 1));
    }));

    /// <summary>A door of upright boards with two iron bands, in a thick frame.</summary>
    /// <param name="beam">How wide those of the frame are.</param>
    public static void PlankDoor(this Clay c, SKRect r, Material wood, Material frame, Material iron, float beam = 20)
    {
        c.Board(Makings.Dark, r, -14, -9, 1, lean: 0);
        for (var i = 0; i < 4; i++)
            c.Board(wood.Lit(i * 7 % 4 * 0.04f - 0.1f) with { Carved = 6 }, r.Cell(i, 4, 1, 2.4f), -10, -1, 4, lean: 0);
        foreach (var y in new[] { r.Top + r.Height * 0.134f, r.Top + r.Height * 0.75f })
        {
            c.Board(iron, Paths.Rect(r.Left + 18, y, r.Width - 18, 14), -2, 3, 2.4f);
            c.Ball(iron, new(r.Left + 20, y + 7, 0), new Vector3(12, 12, 3));
            for (var i = 0; i < 5; i++)
                c.Ball(iron.Lit(0.2f), new(r.Left + 22 + i * (r.Width - 40) / 4, y + 7, 3), new Vector3(3.6f, 3.6f, 2));
        }
        foreach (var x in new[] { r.Left - beam, r.Right })
            c.Board(frame, Paths.Rect(x, r.Top, beam, r.Height), -4, beam * 0.6f, 7, lean: 0.2f);
        c.Board(frame.Lit(0.08f), new(r.Left - beam - 4, r.Top - beam - 2, r.Right + beam + 4, r.Top), -4, beam * 0.6f + 4, 8);
    }

    /// <summary>Boards and joists.</summary>
    public static void BeamedCeiling(this Scenery s, Material wood, int joists)
    {
        var (stage, old) = (s.Stage, wood.Lit(-0.24f) with { Carved = 6, IsMatt = true });
        const float deep = 330;
        s.Lay(new Sculpture(c =>
        {
            var (wide, step) = ((stage.Right - stage.Left) / 13, (stage.Right - stage.Left) / joists);
            c.Reach = 60;
            for (var i = 0; i < 13; i++)
                c.Board(old.Lit(i % 3 * 0.04f - 0.2f), Paths.Rect(stage.Left - 4 + i * wide, stage.Ceiling - 26, wide - 1, 28), 0, deep, 3, lean: 0);
            for (var i = 0; i < joists; i++)
                c.Board(old.Lit(i % 2 * 0.06f), Paths.Rect(stage.Left + (i + 0.5f) * step - 19, stage.Ceiling - 8, 38, 38), 0, deep, 9, lean: 1);
        }));
    }

    /// <summary>A beam from wall to wall that everything hangs from. It ends where they are.</summary>
    /// <param name="foot">Its lower edge in the picture.</param>
    /// <param name="braces">Whether the walls carry it.</param>
    /// <param name="eaves">Where a roof begins that comes down on it from the middle of the ceiling.</param>
    public static void TieBeam(this Scenery s, float foot, Material wood, bool braces = true, float? eaves = null)
    {
        const float z = 232;
        var stage = s.Stage;
        foot = stage.FromPicture(new SKRect(0, 0, 0, foot), z - 12).Bottom;
        wood = wood with { Carved = 6 };
        if (braces)
            foreach (var wall in new[] { stage.LeftWall, stage.RightWall })
                s.On(wall, new(z - 80, foot - 100, z + 80, foot + 150), p =>
                {
                    using var shade = Paths.Box(new(z - 44, foot - 60, z + 12, foot + 96));
                    p.SoftFill(shade, Tone.Shade.Fade(0.7f), 14);
                });
        using var between = Paths.Polygon(new(stage.Left, foot + 200), new(stage.Left, eaves ?? 0), new((stage.Left + stage.Right) / 2, eaves is null ? 0 : stage.Ceiling),
            new(stage.Right, eaves ?? 0), new(stage.Right, foot + 200));
        s.Through(stage.Facing(z), between, () => s.Lay(new Sculpture(c =>
        {
            c.Reach = 50;
            c.Board(wood, new(stage.Left - 40, foot - 44, stage.Right + 40, foot), z - 42, z, 10, lean: 0.12f);
            if (braces)
                foreach (var (wall, way) in new[] { (stage.Left, 1), (stage.Right, -1) })
                    c.Bend(wood.Lit(0.04f), 13, 13, 0, new(wall - way * 6, foot + 76, z - 20), new(wall + way * 16, foot + 40, z - 20), new(wall + way * 64, foot - 8, z - 20));
        })));
    }

    /// <summary>The shaft of the goods lift behind its folding gate, in a thick frame.</summary>
    public static void LiftGate(this Clay c, SKRect r, Material wood)
    {
        c.Board(Shaft, r, -98, -90, 1, lean: 0);
        foreach (var x in new[] { r.Left - 4, r.Right - 2 })
            c.Board(Shaft.Lit(0.05f), Paths.Rect(x, r.Top, 6, r.Height), -94, -20, 1, lean: 0);
        c.Board(Shaft, new(r.Left, r.Bottom - 2, r.Right, r.Bottom + 2), -94, -2, 1, lean: 0);
        foreach (var share in new[] { 0.3f, 0.7f })
            c.Rod(Material.Brass.Lit(-0.3f), 2.4f, 2.4f, 0, new(r.Left + r.Width * share, r.Top, -70), new(r.Left + r.Width * share, r.Bottom, -70));
        c.Board(Shaft.Lit(0.12f), new(r.Left + 8, r.Bottom - 30, r.Right - 8, r.Bottom - 2), -84, -50, 5);
        Lattice(c, r, (int)MathF.Round(r.Width / 42), 6);
        foreach (var x in new[] { r.Left - 24, r.Right })
            c.Board(wood, Paths.Rect(x, r.Top - 8, 24, r.Height + 8), -4, 17, 8, lean: 0.2f);
        c.Board(wood.Lit(0.08f), new(r.Left - 30, r.Top - 30, r.Right + 30, r.Top), -4, 24, 10);
    }

    /// <summary>Bars that fold together, and the posts between them.</summary>
    private static void Lattice(Clay c, SKRect r, int columns, int rows)
    {
        var (wide, high) = (r.Width / columns, r.Height / rows);
        for (var row = 0; row < rows; row++)
            for (var column = 0; column < columns; column++)
            {
                var (x, y) = (r.Left + column * wide, r.Top + row * high);
                c.Rod(Iron.Lit(0.02f), 2.7f, 2.7f, 0, new(x, y, -14), new(x + wide, y + high, -14));
                c.Rod(Iron.Lit(0.1f), 2.7f, 2.7f, 0, new(x + wide, y, -10), new(x, y + high, -10));
                c.Ball(Iron.Lit(0.3f), new(x + wide / 2, y + high / 2, -7), new Vector3(3.6f, 3.6f, 2));
            }
        for (var column = 0; column <= columns; column++)
            c.Rod(Iron.Lit(0.18f) with { Gloss = 0.4f }, 3.4f, 3.4f, 0, new(r.Left + column * wide, r.Top, -6), new(r.Left + column * wide, r.Bottom, -6));
    }
}
