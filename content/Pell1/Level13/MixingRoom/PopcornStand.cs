/*
 * Runs the popcorn machine, from an empty ring to a bag that can be taken. AtPopcornStand makes
 * the parts, most of them hidden, and then four steps in fixed order: popper, corn, a drop on the
 * dish, and a turn of the crank. Each step plays a clip that swaps ready-made paintings, so
 * nothing is modelled while it moves. PopcornStand makes those paintings, and its names and array
 * lengths must agree with what Build sets apart.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level13;

public sealed partial class Level13Scene
{
    private void AtPopcornStand()
    {
        var there = mixing.Part(MixingRoom.PopperInRing).Hidden();
        var stand = ZoomShot(9, mixing.Area("popcorn stand", 1104, 536, 178, 270), PopcornStand.Ground);
        stand.Refuses(Line(8), Matches, Spirit);
        var pop = StepsIn(4, stand, inOrder: true);
        var drop = stand.Part(PopcornStand.Drop).Hidden();
        Thing[] popper = [.. PopcornStand.Poppers.Select(look => stand.Part(look).Hidden())];
        Thing[] flying = [.. PopcornStand.Flying.Select(one => stand.Part(one).Hidden())];
        var popcorn = stand.Collectable(Popcorn, PopcornStand.Bag).Hidden();
        // The same painting of the crank serves three things: this one only talks until the drop
        // is on the dish, the next can be clicked, and the last stays when the turning is over.
        var idle = stand.Group("crank without a drop").Part(PopcornStand.Crank[0]).Says(Line(76));
        var crank = stand.Part(PopcornStand.Crank[0]).Hidden();
        var rests = stand.Part(PopcornStand.Crank[0]).Hidden();
        var (open, lid) = (stand.Part(PopcornStand.OpenPopper).Hidden(), stand.Part(PopcornStand.Lid).Hidden());
        Thing[] turning = [.. PopcornStand.Crank.Skip(1).Select(look => stand.Part(look).Hidden())];

        pop.Drop(Popper, PopcornStand.Ring).Says(Line(6)).Sounds(HouseSounds.GlassClink).Plays(0.5f, clip => clip.Appear(popper[0], 0, 0.2f)).Shows(there);
        // The lid is back at 1.25 s, just when the closed popper with corn appears. The open
        // popper and the loose lid go 0.05 s later, so that the ring is not empty in between.
        pop.Drop(Corn, PopcornStand.Ring).Says(Line(7)).Sounds(MixingSounds.Corn).Plays(1.4f, clip => clip
            .Hide(popper[0]).Show(open).Show(lid).Shift(lid, 70, 90, 0, 0.35f).Shift(lid, 0, 0, 0.9f, 1.25f, Ease.InOutSine)
            .Show(popper[1], 1.25f).Hide(open, 1.3f).Hide(lid, 1.3f));
        // The crank that only talks gives way here to the one that can be clicked.
        pop.Drop(TongueGlass, PopcornStand.Dish).Says(Line(8)).Refuses(Line(60), HotFlask).Sounds(HouseSounds.WaterDrop)
            .Plays(0.6f, clip => clip.Appear(drop, 0.1f, 0.5f)).Hides(idle).Shows(crank);
        pop.Click(crank).Says("Pell_L13_WantsTurning").Sounds(MixingSounds.Popping).Plays(4.4f, clip =>
        {
            // The next popper is fully there before the last has faded: the half popped one by 1.3
            // s, the one with corn gone at 1.4. The walk ends on crank-4, which has the angle of
            // crank-0, so the resting crank takes over without a jump.
            clip.Hide(crank).Walk(turning, 0, 3.6f).Show(rests, 3.6f).Appear(popper[2], 1, 1.3f).Vanish(popper[1], 1.2f, 1.4f).Appear(popper[3], 2.4f, 2.8f).Vanish(popper[2], 2.7f, 3);
            foreach (var (i, one) in flying.Index())
            {
                // As 71 leaves 8 when divided by 9, the nine pieces get nine different ways from
                // -4 to 4. They start 0.24 s apart, the last at 2.62 s, and are gone by 3.42.
                var (from, way) = (0.7f + i * 0.24f, i * 71 % 9 - 4);
                // Up in 0.3 s, then down ever faster for 0.5 s. Piece 1 goes to (112, 157) and
                // from there to (264, -300).
                clip.Show(one, from).Shift(one, way * 28, 120 + i * 37 % 80, from, from + 0.3f).Shift(one, way * 66, -300, from + 0.3f, from + 0.8f, Ease.InQuad).Hide(one, from + 0.8f);
            }
            // The popper comes back empty, for the corn is now in the bag.
            clip.Appear(popcorn, 3.6f, 4).Appear(popper[0], 3.6f, 3.9f).Vanish(popper[3], 3.7f, 4).Vanish(drop, 3.4f, 3.8f);
        });
    }
}

/// <summary>No flame, no plug: a red frame with a ring, a dish and a crank. One drop drives it.</summary>
internal sealed class PopcornStand() : SmallSet(LabLight.MixingRoom, centimetre: 10.6f, above: 6, far: 200)
{
    /// <summary>
    /// Ring ends at y 500, where Dish begins, so a thing dropped on one does not also hit the
    /// other.
    /// </summary>
    public static readonly SKRectI Ring = SKRectI.Create(500, 170, 260, 330), Dish = SKRectI.Create(490, 500, 280, 170);

    private static readonly PopcornStand View = new();
    public static Painting Ground { get; } = View.Background("popcorn-stand");
    public static Painting Drop { get; } = View.Part("drop-on-the-dish");
    public static Painting Bag { get; } = View.Part("bag-of-popcorn");

    /// <summary>Lifted for the corn.</summary>
    public static Painting Lid { get; } = View.Part("lid-of-the-popper");
    public static Painting OpenPopper { get; } = View.Part("popper-without-its-lid");

    /// <summary>The popper in its ring: empty, with corn, half popped, and white up to its lid.</summary>
    public static Painting[] Poppers { get; } = [.. Enumerable.Range(0, 4).Select(i => View.Part($"popper-{i}"))];

    /// <summary>A quarter turn from each to the next.</summary>
    public static Painting[] Crank { get; } = [.. Enumerable.Range(0, 5).Select(i => View.Part($"crank-{i}"))];

    /// <summary>Some always get away.</summary>
    public static Painting[] Flying { get; } = [.. Enumerable.Range(0, 9).Select(i => View.Part($"popped-{i}"))];

    protected override void Behind(Painter p) => MixingRoom.Behind(p, 1000, 530, 4.6f);

    protected override void Build(Set set)
    {
        // The foot of the stand. Ring and dish are offsets from it, so the parts follow when it is
        // moved.
        const float x = -4, y = 52;
        set.Put(MixingFurniture.PopcornStand, x, y, 0);
        var ring = MixingFurniture.Ring;
        for (var i = 0; i < 4; i++)
            set.Apart($"popper-{i}", Popper(i), x + ring.X, y + ring.Y + 6, ring.Z);
        // It stands exactly where the poppers stand, so that the exchange in the clip does not
        // show.
        set.Apart("popper-without-its-lid", LabThings.HalfPopper, x + ring.X, y + ring.Y + 6, ring.Z);
        set.Apart("lid-of-the-popper", LabThings.Lid, x + ring.X, y + ring.Y + 6 - 22.4f, ring.Z, scale: 0.62f);
        set.Apart("drop-on-the-dish", new(c => c.Ball(new(new(255, 60, 40), Grain.None, 1, 0, 1) { Glow = 0.9f }, new(0, -1, 0), new Vector3(4.4f, 1.6f, 4.4f))),
            x + MixingFurniture.Dish.X, y + MixingFurniture.Dish.Y - 1, MixingFurniture.Dish.Z);
        // The angles are 0, 90, 180, 270 and 0 again.
        for (var i = 0; i < 5; i++)
            set.Apart($"crank-{i}", MixingFurniture.Crank(i % 4 * 90), x, y, 0);
        for (var i = 0; i < 9; i++)
            set.Apart($"popped-{i}", new(c => LabThings.Popped(c, default, 2 + i % 3 * 0.4f)), x + i % 3 * 3 - 3, y - 66, 24);
        set.Apart("bag-of-popcorn", LabThings.Popcorn, x + 14, y - 24, 13, turn: -10);
    }

    /// <summary>
    /// Lays 16 pieces for each stage: none at 0, 16 grains at 1, then 32 and 48 popped ones.
    /// </summary>
    private static Sculpture Popper(int popped) => new(c =>
    {
        for (var i = 0; i < popped * 16; i++)
        {
            // About 137.5 degrees from piece to piece, the golden angle, so they do not line up in
            // spokes.
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            // Multiplying by 7 runs through all sixteenths once in every 16 pieces, and the root
            // spreads them evenly over the disc, at most about 3 from the middle.
            var far = MathF.Sqrt(i * 7 % 16 / 16f) * 3.1f;
            // Grains lie in rows of six, as i / 6 drops the rest. Popped corn climbs piece by
            // piece instead, to about -12.7 at stage 2 and -22.8 at stage 3.
            if (popped == 1)
                c.Ball(Makings.Glaze(new(255, 150, 14)), new(sin * far, -5.4f - i / 6 * 1.7f, cos * far), 1.3f);
            else
                LabThings.Popped(c, new(sin * far, -4 - i * (popped == 2 ? 0.28f : 0.4f), cos * far), 2);
        }
        c.Put(LabThings.Popper);
    });
}
