/*
 * Builds the close view of the roses, where a cane and a loop of wire are cut loose, and models
 * its scenery. AtRoseTrellis adds the zoom view and its parts, and one drop of the secateurs on
 * the string swaps the tied things for ones that can be collected. RoseTrellis models the wall,
 * trellis, flowers and loose parts in Build. Briar and Rose do the planting there, and their
 * leaves and petals follow from plain arithmetic, so the same arguments give the same plant.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level02;

public sealed partial class Level02Scene
{
    private void AtRoseTrellis()
    {
        var roses = ZoomShot(2, drive.Area("roses", 204, 290, 200, 310), RoseTrellis.Ground);
        var cutting = StepsIn(1, roses);
        var bound = roses.Part(RoseTrellis.Cane);
        var coiled = roses.Part(RoseTrellis.Wire);
        // Cane and wire use the same paintings as the tied parts above. The swap after the cut
        // therefore changes what can be taken and not what is seen.
        var (cane, wire) =
            (roses.Collectable(Cane, RoseTrellis.Cane).Hidden(), roses.Collectable(Wire, RoseTrellis.Wire).Hidden());
        var ties = roses.Part(RoseTrellis.String);
        // The view of the drive gets the same five parts, so that it can show the trellis as it
        // stands, tied or cut. The width of 200 is that of the area "roses".
        drive.FromAfar(206, 352, width: 200, bound, coiled, cane, wire, ties);
        // The click sounds once for the drop and again at 0.3, when the string starts to fade. The
        // tied parts then give way to the collectable ones.
        cutting.Drop(Secateurs, RoseTrellis.String).Says(Line(2)).Sounds(InterfaceSounds.SmallClick)
            .Plays(0.8f, clip => clip.At(0.3f, Sound(InterfaceSounds.SmallClick).Play).Vanish(ties, 0.3f))
            .Hides(bound, coiled).Shows(wire, cane);
    }
}

/// <summary>Roses full of dew. String ties a loose cane and a loop of wire to their trellis.</summary>
internal sealed class RoseTrellis() : SmallSet(SurgeryLight.Dawn, centimetre: 11.4f, above: 5, far: 150)
{
    private static readonly Material Green = new(new(92, 142, 84), Grain.Cloth, 0.6f, 0.6f, 0.1f),
        Bark = new(new(122, 92, 62), Grain.Wood),
        Twine = new(new(222, 188, 124), Grain.Cloth),
        Slat = SurgeryMaterials.CreamEnamel.Lit(-0.16f) with { Grain = Grain.Wood, Strength = 0.6f };

    /// <summary>
    /// The paintings below call View while the class is being set up, in the order of the text, so
    /// it has to come first.
    /// </summary>
    private static readonly RoseTrellis View = new();
    public static Painting Ground { get; } = View.Background("rose-trellis");
    public static Painting Cane { get; } = View.Part("rose-trellis-cane");
    public static Painting Wire { get; } = View.Part("rose-trellis-wire");
    public static Painting String { get; } = View.Part("rose-trellis-string");

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            // Depths build up towards the viewer: the wall's face is at z -15.5, the upright slats
            // fill -9 to -7 and the cross slats -7 to -5, so the two layers touch.
            c.Block(SurgeryMaterials.Mint.Lit(-0.14f), new(0, 0, -17), new(170, 120, 3), 0.2f);
            foreach (var x in new[] { -45f, -15, 15, 45 })
                c.Block(Slat, new(x, 0, -8), new(3.4f, 110, 2), 0.8f);
            foreach (var y in new[] { -27f, 1, 29 })
                c.Block(Slat.Lit(-0.05f), new(0, y, -6), new(150, 3.4f, 2), 0.8f);
            // A nail for each crossing, twelve in all. The positions repeat those of the slats
            // above and must change with them; z -4.8 lets the heads stand out of the front slats.
            foreach (var x in new[] { -45f, -15, 15, 45 })
                foreach (var y in new[] { -27f, 1, 29 })
                    c.Ball(Material.Steel, new(x, y, -4.8f), new Vector3(0.9f, 0.9f, 0.5f));
        });
        set.Shape(c =>
        {
            Briar(c, 0, new(-60, 44, 0), new(-47, 20, -3), new(-50, -4, 0), new(-41, -24, -3), new(-20, -36, 0),
                new(4, -33, -2), new(18, -44, 0));
            Briar(c, 3, new(-50, 48, 2), new(-34, 30, 2), new(-18, 35, 1), new(-4, 30, 2), new(8, 40, 2));
            Briar(c, 5, new(60, 42, 0), new(46, 26, -2), new(52, 4, 0), new(44, -14, -2), new(49, -30, 0), new(36, -42, -1));
            Briar(c, 8, new(56, 47, 3), new(38, 33, 3), new(26, 38, 2), new(17, 33, 3));
            Rose(c, new(-46, 14, 4), 6.4f, 0);
            Rose(c, new(-33, 33, 6), 7.4f, 12);
            Rose(c, new(-42, -27, 3), 5.6f, -8);
            Rose(c, new(-6, -36, 3), 5, 10);
            Rose(c, new(47, 22, 5), 7, -10);
            Rose(c, new(32, 38, 6), 6, 8);
            Rose(c, new(50, -20, 3), 5.4f, -12);
        });
        set.Apart("rose-trellis-cane", OriskasThings.Cane, -9, -1, -2, roll: -64, scale: 1.9f);
        set.Apart("rose-trellis-wire", OriskasThings.Wire, 15, 11, -2, roll: 12, scale: 1.3f);
        set.Apart("rose-trellis-string", new(c =>
        {
            foreach (var (x, y) in new[] { (-10f, 1f), (15, 1.6f) })
            {
                // Four turns of twine, 1.6 apart. Both ends lie at z -6, inside the cross slats,
                // and the middle comes forward to about 0, so the twine passes in front of the
                // cane and wire at -2.
                for (var i = 0; i < 4; i++)
                    c.Bend(Twine.Lit(i % 2 * 0.08f), 0.6f, 0.6f, 0, new(x - 3.4f, y - 3 + i * 1.6f, -6),
                        new(x - 2, y - 3.2f + i * 1.6f, 0),
                        new(x + 2, y - 1.8f + i * 1.5f, 0.4f), new(x + 3.4f, y - 2 + i * 1.6f, -6));
                // The tie's own x serves as the roll, -10 for one bow and 15 for the other, so
                // they don't hang alike.
                c.Bow(Twine, new(x, y + 0.6f, 1.6f), 4.6f, roll: x);
            }
            // One loose strand joins the two ties.
            c.Bend(Twine, 0.5f, 0.5f, 0, new(-8, 2, 0), new(-1, 6.4f, 0), new(6, 5.4f, 0), new(13, 2, 0));
        }), 0, 0, 0);
    }

    /// <summary>A branch with its leaves, each of them another way.</summary>
    internal static void Briar(Clay c, int seed, params Vector3[] way)
    {
        c.Bend(Bark, 1.3f, 0.5f, 0, way);
        // Six leaves to a stretch between two points, so the seven points of the first briar give
        // 36. A way of one point gets no leaves.
        for (var i = 0; i + 1 < way.Length; i++)
            for (var leaf = 0; leaf < 6; leaf++)
            {
                // The number n stands in for chance: remainders of its multiples spread the shade,
                // size and angles. With seed 3, i 1 and leaf 2, n is 29, so the size is 7 + 87 % 4
                // = 10 and the turn 1073 % 70 - 35 = -12. Seeds must not be negative, or the
                // remainders leave their ranges.
                var n = seed * 7 + i * 6 + leaf;
                // The share runs from 0 to 5/6 and leaves out the end, where the next stretch
                // begins, so no joint gets two leaves.
                var at = Vector3.Lerp(way[i], way[i + 1], leaf / 6f);
                c.Leaf(Green.Lit(n * 5 % 7 * 0.05f - 0.16f), at + new Vector3(0, 0, 0.6f + n % 3),
                    7 + n * 3 % 4, turn: n * 37 % 70 - 35,
                    nod: 20 - n * 23 % 50, roll: (leaf % 2 == 0 ? -70 : 80) + n * 29 % 60 - 30);
            }
    }

    /// <summary>Three rounds of petals, the inner ones still shut, and a drop of dew.</summary>
    internal static void Rose(Clay c, Vector3 at, float size, float roll)
    {
        var petals = new Material(new(238, 142, 160), Grain.None, 1, 0, 0.12f);
        // The flower is modelled at size 6 and scaled from there: 6 gives a scale of 1, 7.4 about
        // 1.23. The dew drop shares this frame and grows with it.
        using var there = c.At(at.X, at.Y, at.Z, roll / 2, 14, roll, size / 6);
        // From the outside in, the rounds have fewer, smaller and steeper petals and lie 1.1
        // further forward. Half a step of turn for each round sets the second round's petals at
        // 36, 108 and so on, between those of the first at 0 and 60.
        foreach (var (round, (count, far, wide, lean)) in new[] { (6, 4.2f, 3f, 24f), (5, 2.7f, 2.5f, 50),
            (3, 1.3f, 1.7f, 74) }.Index())
            for (var i = 0; i < count; i++)
                using (c.At(0, 0, round * 1.1f, roll: (i + round * 0.5f) * 360 / count))
                using (c.At(0, -far, 0, nod: lean))
                    c.Ball(petals.Lit(round * -0.08f + i % 2 * 0.06f), default, new Vector3(wide, wide * 0.96f, 0.7f));
        c.Ball(petals.Lit(-0.2f), new(0, 0, 3), 1.2f);
        c.Ball(Makings.Glass(new(226, 238, 246)), new(-2.8f, -3.4f, 2.4f), 0.55f);
    }
}
