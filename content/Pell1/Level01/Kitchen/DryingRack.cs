/*
 * Sets up the drying rack that blocks the lift, and shapes its close-up. AtDryingRack makes the
 * hanging and the folded state of the room, ties the swap between them to the zoom shot, and lets
 * the taking of the hawthorn push the herbs aside; then it hands the gate to AtLift.
 * DryingRack.Build shapes the gate and shaft as the ground, with the rack and the sprig apart,
 * since these two move or vanish on their own. Bunches drives both the rails in Rack and the herbs
 * that Bunch ties to them.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

public sealed partial class Level01Scene
{
    /// <summary>It hangs across the gate of the lift.</summary>
    private void AtDryingRack()
    {
        var gate = kitchen.ByMoon.Area("lift", 1210, 300, 210, 560).Hidden();
        var folded = kitchen.ByLight.Part(KitchenRoom.DryingRackFolded).Hidden();
        var hanging = kitchen.ByLight.Part(KitchenRoom.DryingRack);
        var blocked = kitchen.ByLight.Area("blocked lift", 1210, 500, 210, 360).Says("Pell_L1_Inter_31");
        // The four belong together: the hanging rack and the remark about the blocked lift go, the
        // folded rack and the gate come. Leave one out, and the room shows two states at once.
        var rack = ZoomShot(4, kitchen.ByLight.Area("drying rack", 1215, 330, 200, 170), DryingRack.Ground)
            .Hides(hanging, blocked).Shows(folded, gate);
        var herbs = rack.Framed("herbs").Part(DryingRack.Frame).Says("Pell_L1_Herbs");
        // The screwdriver gets the same answer on the herbs in the close-up and on the rack in the
        // room.
        foreach (var near in new[] { herbs, rack.Trigger })
            near.Refuses("Pell_L1_RackScrews", Screwdriver);
        // The herbs get their shift of -780 from 0.5 onwards, together with the sound, which
        // leaves 1.4 of the clip's 1.9 for the slide.
        rack.Collectable(Hawthorn, DryingRack.Hawthorn)
            .Plays(1.9f, clip => clip.Shift(herbs, until: 0.5f).At(0.5f, Sound(HouseSounds.DrawerOpen).Play).Shift(herbs, -780, from: 0.5f, ease: Ease.InOutSine))
            .Taken.Says("Pell_L1_RackAside");
        // Comes last because AtLift needs the gate, which is still hidden here until the rack is
        // out of the way.
        AtLift(gate);
    }
}

/// <summary>The rack that hangs before the lift's gate: dry herbs, and one fresh sprig.</summary>
internal sealed class DryingRack() : SmallSet(HouseLight.Kitchen, centimetre: 10, above: 3, far: 240)
{
    private static readonly Material Wood = HouseMaterials.KitchenWood.Lit(0.16f), Iron = new(new(70, 74, 92), Grain.None, 1, 0, 0.4f),
        Twine = new(new(220, 190, 140), Grain.Cloth), Stalk = Makings.Glaze(new(122, 116, 76)) with { Gloss = 0.05f };

    private static readonly DryingRack View = new();
    public static Painting Ground { get; } = View.Background("drying-rack");
    /// <summary>The rack with all that is dry. It can be pushed aside.</summary>
    public static Painting Frame { get; } = View.Part("drying-rack-frame");
    /// <summary>The fresh sprig.</summary>
    public static Painting Hawthorn { get; } = View.Part("drying-rack-hawthorn");

    /// <summary>So many small leaves need no grain of the film on top.</summary>
    protected override Finish Finish => base.Finish with { Grain = 0.3f };

    private enum Herb { Mint, Thyme, Lavender }

    /// <summary>What hangs from each rail. The upper one has a gap for the fresh sprig.</summary>
    private static readonly (float Y, (float X, Herb Herb)[] Hang)[] Bunches =
    [
        (-34.4f, [(-45, Herb.Lavender), (-30, Herb.Mint), (-16, Herb.Thyme), (19, Herb.Lavender), (33, Herb.Mint), (47, Herb.Thyme)]),
        (6.6f, [(-45, Herb.Thyme), (-30, Herb.Lavender), (-15, Herb.Mint), (1, Herb.Lavender), (17, Herb.Thyme), (32, Herb.Mint), (46, Herb.Lavender)]),
    ];

    protected override void Build(Set set)
    {
        set.Shape(c =>      // the folding gate, and behind it the shaft, with light from the workshop below
        {
            // At scale 0.6 the bricks cover 102 to each side and 78 up and down. At z = -46 they
            // lie behind the cables at -34 and the gate at about -17.
            using (c.At(0, 0, -46, scale: 0.6f))
                c.Courses(CellarClay.Brick.Lit(-0.46f), new(-170, -130, 170, 130), new(42, 19), odd: 999);
            foreach (var x in new[] { 16f, 24 })
                c.Rod(Iron.Lit(-0.1f), 0.9f, 0.9f, 0, new(x, -76, -34), new(x, 76, -34));
            c.Block(new(new(255, 186, 104), Grain.None) { Glow = 1 }, new(20, 57, -36), new(60, 5, 8), 1.4f);
            // Two sets of slanted bars: each bar moves 36 sideways over its height of 120, and
            // side mirrors the slant. The sets lie at z = -16 and -18; with a radius of 0.9 the
            // bars pass one another instead of running through each other.
            for (var i = -9; i <= 9; i++)
                foreach (var side in new[] { -1, 1 })
                    c.Rod(Iron, 0.9f, 0.9f, 0, new(i * 12 - side * 18, -60, -17 + side), new(i * 12 + side * 18, 60, -17 + side));
            for (var i = -6; i <= 6; i++)
                for (var y = -2; y <= 2; y++)
                    c.Ball(Iron.Lit(0.2f), new(i * 12 + 6, y * 20, -15), 1.3f);
        });
        // Rack and dry herbs are one part, because they are pushed aside as one. Each bunch starts
        // 1.4 below the middle of its rail.
        set.Apart("drying-rack-frame", new(c =>
        {
            c.Put(new(Rack));
            foreach (var (y, bunches) in Bunches)
                foreach (var (x, herb) in bunches)
                    c.Put(new(bunch => Bunch(bunch, x, y + 1.4f, herb)));
        }), 0, 0, 0);
        // Apart from the frame, so that it can be collected. x = 1.6 is the middle of the gap
        // between the upper bunches at -16 and 19, and y = -33 is the same 1.4 below the rail at
        // -34.4.
        set.Apart("drying-rack-hawthorn", new(c =>
        {
            using (c.At(0, 0, 0, roll: 180))
                c.Put(HouseFinds.Hawthorn);
            c.Hoop(Twine, 1.4f, 0.9f, 0.4f);
        }), 1.6f, -33, 2.6f, scale: 1.1f);
    }

    private static void Rack(Clay c)
    {
        foreach (var x in new[] { -54f, 54 })
            c.NearBlock(Wood, new(x, 0, -3), new(4.4f, 120, 3.6f), 1.4f);
        // Rails and screws take their heights from Bunches, so a row moved there takes its wood
        // along with its herbs.
        foreach (var (y, _) in Bunches)
        {
            c.NearBlock(Wood.Lit(0.06f), new(0, y, 0), new(122, 3.8f, 3.8f), 1.6f);
            foreach (var x in new[] { -54f, 54 })
                c.Screw(new(x, y, 2), 0.9f);
        }
    }

    /// <summary>Tied at its stalks, hanging from its twine.</summary>
    private static void Bunch(Clay c, float x, float y, Herb herb)
    {
        // The dice are made from the place of the bunch, so bunches of the same herb can differ.
        var dice = new Dice(new SKRect(x, y, x + 3, y + 3));
        // Holds until the method ends: what follows is measured from the knot, with y running down
        // along the stalks.
        using var there = c.At(x, y, 2.4f, 0, 0, dice.Between(-4, 4));
        // Both ends of the loop lie inside the rail, so the twine seems to come out from behind
        // it.
        c.Bend(Twine, 0.35f, 0.35f, 0, new(-1, -2.6f, -2), new(-1.4f, -1, 0.6f), new(0, 2.4f, 1), new(1.4f, -1, 0.6f), new(1, -2.6f, -2));
        for (var i = 0; i < 3; i++)
            c.Hoop(Twine.Lit(i % 2 * -0.1f), 2.4f + i * 0.7f, 1.5f, 0.45f);
        // Seven stalks fan out from -5.7 to 5.7 in steps of 1.9, give or take 0.8. They start at
        // 0.12 of their lean, which keeps them together under the twine.
        for (var i = 0; i < 7; i++)
        {
            var (lean, near, long_) = ((i - 3) * 1.9f + dice.Between(-0.8f, 0.8f), dice.Between(-1.4f, 2.2f), dice.Between(17, 25));
            c.Bend(Stalk, 0.32f, 0.2f, 0, new(lean * 0.12f, 0, 0), new(lean * 0.2f, 4, near * 0.3f), new(lean, long_, near));
            for (var k = 0; k < 4; k++)
            {
                var share = 0.36f + k * 0.2f;
                // Follows the bow of the stalk: sideways it grows with the square of the share,
                // downwards evenly. With lean 5.7 and length 20, the share 0.56 gives about 1.8
                // across and 11.2 down.
                var at = new Vector3(lean * share * share, long_ * share, near * share);
                // Lavender flowers at the shares 0.76 and 0.96, two balls at each, and stays bare
                // at the two nearer the knot. Mint and thyme get a leaf at all four, turned to
                // alternate sides.
                if (herb == Herb.Lavender && k > 1)
                    for (var ball = 0; ball < 2; ball++)
                        c.Ball(Makings.Glaze(new SKColor(142, 118, 190).Lit(dice.Between(-0.14f, 0.14f))) with { Gloss = 0.1f },
                            at + new Vector3(dice.Between(-0.9f, 0.9f), ball * 1.4f, 0.6f), dice.Between(0.8f, 1.2f));
                else if (herb != Herb.Lavender)
                    c.Leaf((herb == Herb.Mint ? Makings.Glaze(new SKColor(118, 146, 82).Lit(dice.Between(-0.18f, 0.12f))) : Makings.Glaze(new SKColor(156, 148, 92).Lit(dice.Between(-0.16f, 0.12f)))) with { Gloss = 0.08f },
                        at, herb == Herb.Mint ? dice.Between(5.8f, 7.4f) : dice.Between(4, 5.2f), dice.Between(-24, 24), 0, 180 + (k % 2 * 2 - 1) * dice.Between(26, 54));
            }
        }
    }

    protected override void Air(Scenery s) => s.Lamp(640, 260, 130, new(255, 226, 180), 0.5f, reach: 140);
}
