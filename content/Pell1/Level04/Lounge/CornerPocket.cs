/*
 * Lets the net be taken from a pocket of the billiard table: one click undoes four hooks in turn,
 * the net sags at each, and then it can be collected. CornerPocket models the corner, the net and
 * the hooks as separate paintings, which AtBilliardTable puts into the zoom and animates. The net
 * is used twice, first as the hanging part and then as the collectable, and both have to meet in
 * the same spot when the clip ends.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level04;

public sealed partial class Level04Scene
{
    private void AtBilliardTable(Place way)
    {
        var netInRoom = lounge.Part(AquariumLounge.TableNet);
        var corner = ZoomShot(25, way.Area("corner pocket", 560, 650, 420, 130), CornerPocket.Ground);
        var unhook = StepsIn(24, corner);
        var net = corner.Collectable(PocketNet, CornerPocket.Net).Hidden();
        // Hangs 16 above its painted place. The four drops come to just that, so the collectable
        // can replace it without a jump.
        var hung = corner.Part(CornerPocket.Net, CornerPocket.Net.Place.X, CornerPocket.Net.Place.Y - 16);
        var hooks = CornerPocket.Hooks.Select(hook => corner.Part(hook)).ToArray();
        var all = corner.Over(CornerPocket.Net);
        unhook.Click(all).Plays(1.2f, clip =>
        {
            // Each shift is counted from the starting place, not from the last drop: -4, -8, -12,
            // -16. The last one ends at 0.98, within the 1.2 of the clip; a fifth hook would need
            // a longer clip and a higher start.
            for (var i = 0; i < hooks.Length; i++)
                clip.Vanish(hooks[i], i * 0.26f, i * 0.26f + 0.1f)
                    .Shift(hung, 0, -(4 * i + 4), i * 0.26f, i * 0.26f + 0.2f)
                    .At(i * 0.26f, Sound(HouseSounds.LockNotch).Play);
        }).Hides([all, hung, .. hooks]).Shows(net);
        // Taking the net here removes it from the wide view of the lounge too.
        net.Hides(netInRoom);
        way.Collectable(Cue, AquariumLounge.Cue);
    }
}

/// <summary>A corner of the billiard table. Its net hangs on four hooks.</summary>
internal sealed class CornerPocket() : SmallSet(HotelLight.Lounge, centimetre: 13, above: 34, far: 140)
{
    private const float Rail = -6;

    private static readonly Material Felt = new(new(46, 142, 106), Grain.Cloth, 1, 0.8f), Wood = HotelMaterials.Mahogany.Lit(0.14f);
    private static readonly CornerPocket View = new();
    /// <summary>
    /// The numbers only name the hook paintings; Build finds the places by angle. This must stand
    /// above Hooks, whose initialiser reads it.
    /// </summary>
    private static readonly int[] Places = [450, 566, 694, 810];

    public static Painting Ground { get; } = View.Background("corner-pocket");
    public static Painting Net { get; } = View.Part("corner-pocket-net");
    public static IReadOnlyList<Painting> Hooks { get; } = [.. Places.Select(x => View.Part($"corner-pocket-hook-{x}"))];

    protected override void Behind(Painter p) => p.Blurred(AquariumLounge.Ground, -1200, -1500, 2.4f);

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            c.Block(Felt, new(0, Rail + 6, -40), new(136, 6, 58), 1);
            c.Block(Makings.Dark, new(0, Rail + 23, -13), new(30, 42, 3), 0.4f);
            foreach (var side in new[] { -1, 1 })
            {
                c.Block(Felt.Lit(0.06f), new(side * 41, Rail + 1.6f, -10), new(56, 5, 6), 2);
                c.Block(Wood, new(side * 41, Rail + 5, 3), new(57, 11, 20), 2.4f);
                c.Block(Wood.Lit(-0.24f), new(side * 41, Rail + 23, -1), new(57, 26, 16), 1);
            }
        });
        set.Shape(c =>
        {
            foreach (var x in new[] { -40f, -27, 27, 40 })
                using (c.At(x, Rail - 0.6f, 3, 0, 90))
                    c.Cut(HotelMaterials.Gold, "M0 -2.4L1.5 0L0 2.4L-1.5 0Z", 0.8f, 0.2f);
            c.Hoop(HotelMaterials.Gold, Rail + 0.4f, 12.6f, 1.3f, 0, 2);
            foreach (var (x, z, color) in new (float, float, SKColor)[] { (-31, -24, new(222, 212, 190)), (27, -31, new(196, 58, 54)) })
                c.Ball(Glaze(color), new(x, Rail + 0.4f, z), 3.6f);
            c.Block(Glaze(new(80, 126, 176)), new(36, Rail - 1.2f, 4), new(3.4f, 3, 3.4f), 0.6f);        // chalk
        });
        set.Apart("corner-pocket-net", HotelItems.PocketNet.Sculpture!, 0, Rail + 31, 2, scale: 1.6f);
        for (var i = 0; i < Places.Length; i++)
        {
            // The hooks fan out on a circle of radius 13.4, evenly about the front of the pocket:
            // the angles are -0.93, -0.31, 0.31 and 0.93 radians, so hook 0 lands at x = -10.7 and
            // z = 10.
            var (sin, cos) = MathF.SinCos((i - 1.5f) * 0.62f);
            set.Apart($"corner-pocket-hook-{Places[i]}", new(c =>
            {
                c.Ball(HotelMaterials.Gold, default, 1.3f);
                c.Bend(HotelMaterials.Gold, 0.6f, 0.5f, 0, new(0, 0, 1), new(0, 4, 1.6f), new(1, 6.6f, 1), new(2.4f, 5, 0.6f));
            }), sin * 13.4f, Rail + 0.6f, 2 + cos * 13.4f);
        }
    }
}
