/*
 * Hangs eleven swaying pendulums in the workshop, all from one picture. Pendulums holds that
 * picture and a table of places and sizes; HangPendulums walks the table and works out position,
 * sway, speed and shade from size and index. The table runs from small to large, so the far ones
 * are hung first and the near ones after them.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level11;

public sealed partial class Level11Scene
{
    /// <summary>From the ceiling, the far ones first. None swings in step with another.</summary>
    private void HangPendulums()
    {
        foreach (var (i, (x, y, size)) in Pendulums.Places.Index())
        {
            // The table names the middle of the disc, the part wants its corner. Only the height
            // is scaled, which fits a picture that shrinks towards the middle of its top edge. For
            // the first, 98 - 700 * 0.46 gives -224: the rod begins above the view.
            var pendulum = workshop.Part(Pendulums.Pendulum, x - Pendulums.Disc.X, (int)(y - Pendulums.Disc.Y * size));
            pendulum.Object.Name = $"pendulum {i}";
            // The remainders scatter the values without chance, so they are the same in each game.
            // Pendulum 1 gets -(1.2 + 2 * 0.3) = -1.8 for the sway and 2.4 + 0.8 + 5 * 0.13 = 3.85
            // for the time. Larger size adds time, and neighbours start to opposite sides.
            Sways(pendulum, (i % 2 == 0 ? 1 : -1) * (1.2f + i * 7 % 5 * 0.3f), 2.4f + size * 1.6f + i * 5 % 7 * 0.13f);
            pendulum.Object.LocalScale = new(size);
            // Small, far ones are darker: size 0.46 gives about 0.88. From about 0.824 on the sum
            // would pass 1, so it is capped there.
            var shade = MathF.Min(0.72f + size * 0.34f, 1);
            pendulum.Object.Require<Image>().Colour = new(shade, shade, shade);
            pendulum.Says("Pell_L11_Pendulums").Sounds(HouseSounds.LockNotch);
        }
    }
}

/// <summary>Flat discs on long rods.</summary>
internal static class Pendulums
{
    /// <summary>Where the middle of each disc hangs in the workshop. The lamp, the springs and the locks stay free.</summary>
    public static readonly (int X, int Y, float Size)[] Places =
    [
        (1256, 98, 0.46f), (1530, 154, 0.5f), (486, 222, 0.52f), (414, 134, 0.58f), (1354, 222, 0.6f), (330, 64, 0.62f),
        (375, 163, 0.68f), (1662, 78, 0.74f), (1264, 213, 0.8f), (585, 90, 0.82f), (1383, 102, 0.84f),
    ];

    /// <summary>Its middle, in the picture.</summary>
    public static readonly SKPointI Disc = new(50, 700);

    public static Painting Pendulum { get; } = Cutout.Of("workshop-pendulum", 100, 750, p =>
    {
        var metal = new SKColor(250, 200, 100);
        p.Line(Disc.X, 0, Disc.X, Disc.Y, metal.Lit(-0.3f), 6);
        p.Line(Disc.X - 1, 0, Disc.X - 1, Disc.Y, metal.Lit(0.3f).Fade(0.6f), 2);
        p.Sculpt(Disc.X, Disc.Y, (c, plan) =>
        {
            var brass = Makings.Glaze(metal) with { Gloss = 0.35f };
            c.Ball(brass, default, new Vector3(4.1f, 4.1f, 1.3f));
            c.Ring(brass.Lit(-0.2f), new(0, 0, 0.7f), 3.5f, 0.45f);
            c.Cut(brass.Lit(-0.5f), "M0 -2.6L0.6 -0.6L2.6 0L0.6 0.6L0 2.6L-0.6 0.6L-2.6 0L-0.6 -0.6Z", 3, 0.2f);
        });
    }, brightness: 1);
}
