/*
 * Handles the nettles and mushrooms on the cliff, and models both from near. Later gives a pair of
 * things for each plant, a strange one and a known one, and only the known one leads to a close
 * view. Picking there also hides the plant's picture on the cliff.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level23;

public sealed partial class Level23Scene
{
    /// <summary>
    /// Filled by the two calls of Later, which must come before the zooms: those are built on
    /// nettles and mushrooms.
    /// </summary>
    private Thing strangeNettles = null!, nettles = null!, strangeMushrooms = null!, mushrooms = null!;

    /// <summary>She knows neither well enough, until Ilo has told her what he eats.</summary>
    private void InTheUndergrowth()
    {
        (strangeNettles, nettles) = Later(cliff, "nettles", SKRectI.Create(1424, 744, 204, 162), line: 9, "Pell_L23_OldNettles");
        (strangeMushrooms, mushrooms) = Later(cliff, "mushrooms", SKRectI.Create(744, 828, 194, 92), line: 10, "Pell_L23_OnlyMoss");
        // Knife and wooden hand are each turned down with a line of their own, and taking the
        // nettles has a line too.
        ZoomShot(5, nettles, NettlesNear.Ground).Refuses("Pell_L23_ByHand", Knife).Refuses("Pell_L23_WoodenFingers", WoodenHand).Collectable(Nettles, NettlesNear.Picked).Hides(cliff.Part(CliffRoom.YoungNettles)).Taken.Says("Pell_L23_Nettled");
        // Same pattern, but only the knife has an answer here, and taking the mushrooms adds no
        // line.
        ZoomShot(7, mushrooms, MushroomsNear.Ground).Refuses("Pell_L23_ByHand", Knife).Collectable(Mushrooms, MushroomsNear.Picked).Hides(cliff.Part(CliffRoom.Mushrooms));
    }
}

/// <summary>A ladybird lives here, and knows why.</summary>
internal sealed class NettlesNear() : CliffView(1520, 800, centimetre: 10.4f, above: 10, far: 260)
{
    private const float Floor = 33;

    private static readonly NettlesNear View = new();
    public static Painting Ground { get; } = View.Background("nettles-near");
    public static Painting Picked { get; } = View.Part("young-nettles");

    protected override void Build(Set set)
    {
        set.Reach = 16;
        Moss(set, Floor, 230, 120, 9);
        set.Shape(c =>
        {
            // Thirteen places from -56 to 56.8, of which those within 14 of the middle stay empty:
            // i = 5, 6 and 7, at -9, 0.4 and 9.8. That gap is for the young nettles that can be
            // picked. Heights vary from 46 to 64.
            for (var i = 0; i < 13; i++)
                if (MathF.Abs(i * 9.4f - 56) > 14)
                    CliffFinds.Nettle(c, new(i * 9.4f - 56, Floor + 1, i % 3 * -13 + 4), 46 + i * 7 % 19, i);
            // At depth 8 it sits just in front of the nettle for i = 3, which stands at -27.8 and
            // depth 4.
            using (c.At(-32, Floor - 30, 8, 0, -10, 20))               // the ladybird
            {
                c.Ball(Glaze(new(220, 40, 40)), default, new Vector3(3.4f, 2.8f, 2.2f));
                c.Ball(Makings.Dark, new(0, -3, 0), new Vector3(1.7f, 1.3f, 1.4f));
                foreach (var (x, y) in new[] { (-1.4f, -0.6f), (1.4f, -0.6f), (-1.2f, 1.2f), (1.2f, 1.2f) })
                    c.Ball(Makings.Dark, new(x, y, 1.8f), 0.6f);
            }
        });
        set.Put(Finds.Snail, 44, Floor, 32, -30, scale: 1.1f);
        set.Apart("young-nettles", CliffFinds.Nettles, 2, Floor, 16, scale: 1.15f);
    }
}

/// <summary>These, and one other.</summary>
internal sealed class MushroomsNear() : CliffView(840, 860, centimetre: 14, above: 16, far: 240)
{
    private const float Floor = 21;

    private static readonly MushroomsNear View = new();
    public static Painting Ground { get; } = View.Background("mushrooms-near");
    public static Painting Picked { get; } = View.Part("chanterelles");

    protected override void Build(Set set)
    {
        set.Reach = 14;
        Moss(set, Floor, 200, 110, 8, 7);
        set.Put(CliffClay.RedOne, 25, Floor, -2, -16, scale: 1.7f);
        set.Put(CliffClay.Bracken(26, 3), -36, Floor, -18);
        set.Put(Finds.Snail, -28, Floor, 16, 40, scale: 0.8f);
        set.Put(Finds.Acorn, 8, Floor, 22, 30, scale: 0.7f);
        // A piece apart, so it can go once picked; it stands free between the bracken at -36 and
        // the red one at 25.
        set.Apart("chanterelles", CliffFinds.Mushrooms, -5, Floor, 4, scale: 1.75f);
    }
}
