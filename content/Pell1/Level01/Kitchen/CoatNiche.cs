/*
 * Sets up the close-up of the coat niche: a click on the coat uncovers a lantern, and the
 * lantern's own clip hangs the coat back. AtCoatNiche wires clicks, sound and clips, while
 * CoatNiche shapes what they show. Build puts wall, rail, scarf and umbrella straight into the set
 * but keeps the lantern and the two coats apart, so that the clips can swap them. The names given
 * to set.Apart are those View.Part asks for; change both together.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level01;

public sealed partial class Level01Scene
{
    private ZoomShot AtCoatNiche()
    {
        var niche = ZoomShot(1, kitchen.ByMoon.Area("coat niche", 400, 240, 150, 420).Hidden(), CoatNiche.Ground);
        niche.Opened.Calls(script.BG1RackHasOpened);
        niche.Trigger.SaysAfterwards("Pell_L1_Coat");
        niche.Area("umbrella", 0, 150, 200, 640).Says("Pell_L1_BestUmbrella");
        niche.Area("scarf", 980, 90, 260, 520).Says("Pell_L1_OldScarf");
        var lantern = niche.Collectable(DeadLantern, CoatNiche.Lantern).Hidden();
        var folded = niche.Part(CoatNiche.CoatOpen).Hidden();
        var coat = niche.Part(CoatNiche.CoatShut);
        StepsIn(1, niche).Click(coat).Sounds(HouseSounds.Cloth)
            .Plays(0.5f, clip => clip.Show(lantern).Vanish(coat).Appear(folded));
        lantern.Plays(0.5f, clip => clip.Vanish(folded).Appear(coat));          // as it hangs in the room
        return niche;
    }
}

/// <summary>The niche with Grandfather's heavy coat. Behind its left side something hangs from a peg.</summary>
internal sealed class CoatNiche() : SmallSet(HouseLight.Moonlight, centimetre: 8.6f, above: 4, far: 240)
{
    /// <summary>
    /// Y grows downwards from the middle, so -38 lies above it. Pegs, lantern and both coats take
    /// their height from this value.
    /// </summary>
    private const float Rail = -38;

    private static readonly Material Wood = HouseMaterials.KitchenWood, Wool = new(new(98, 94, 106), Grain.Cloth, 1, 1.2f);

    public static readonly Sculpture Umbrella = HouseFinds.ShutUmbrella(new(150, 62, 58));

    /// <summary>Grandfather's, by the hook in its collar.</summary>
    public static readonly Sculpture Coat = new(c =>
    {
        c.Garment(Wool, 2.6f, 0, (new(0, 1, 0), 8, 5), (new(0, 9, 0), 24, 8), (new(0, 34, 0), 23, 10), (new(0, 62, 0), 27, 11),
            (new(0, 108, 0), 34, 13));
        // Kept before the sleeves follow, because c.Skin needs the body of the coat to lay flaps,
        // lapels and buttons on.
        var front = c.Last;
        foreach (var side in new[] { -1, 1 })
        {
            c.Bend(Wool, 6.8f, 7.6f, 0, new(side * 20, 14, 0), new(side * 29, 36, 2), new(side * 31, 58, 5), new(side * 31, 72, 12));
            using (c.At(side * 31, 64, 9, nod: -34))              // it ends in a cuff, and is empty
            {
                // Takes off the end of the sleeve: the block is 40 high around y = 20, so it cuts
                // from 0 downwards. The next cut bores into what is left.
                c.Block(Wool, new(0, 20, 0), new(30, 40, 40), 0.2f, cut: true);
                c.Turned(Wool.Lit(-0.6f), "M0 -9L6.2 -9L6.2 4L0 4Z", 0.2f, cut: true);
                c.Hoop(Wool.Lit(0.16f), -0.4f, 7.3f, 1.2f);
            }
            c.Block(Wool.Lit(0.12f), c.Skin(new(side * 14, 56, 0), Vector3.UnitZ, front), new(15, 5, 2), 1);
            c.Bend(Wool.Lit(0.14f), 3.4f, 1.6f, 0, new(side * 8, 2, 2), c.Skin(new(side * 9, 14, 0), Vector3.UnitZ, front),
                c.Skin(new(side * 2, 32, 0), Vector3.UnitZ, front));
            foreach (var y in new[] { 38f, 50, 66, 82 })
                c.Ball(Material.Brass, c.Skin(new(side * 5, y, 0), Vector3.UnitZ, front), new Vector3(1.8f, 1.8f, 0.9f));
        }
        c.Rod(Wool.Lit(-0.3f), 0.5f, 0.5f, 0, [.. new[] { 32f, 46, 60, 76, 92, 106 }
            .Select(y => c.Skin(new(-1, y, 0), Vector3.UnitZ, front))]);
    });

    /// <summary>
    /// Has to stand above the paintings: static fields are set from top to bottom, and View would
    /// still be null when Ground asks it.
    /// </summary>
    private static readonly CoatNiche View = new();
    public static Painting Ground { get; } = View.Background("coat-niche");
    /// <summary>The dead lantern on its peg.</summary>
    public static Painting Lantern { get; } = View.Part("coat-niche-lantern");
    /// <summary>The coat as it hides the lantern.</summary>
    public static Painting CoatShut { get; } = View.Part("coat-niche-coat-shut");
    /// <summary>The coat, pushed aside.</summary>
    public static Painting CoatOpen { get; } = View.Part("coat-niche-coat-open");

    protected override void Build(Set set)
    {
        set.Wall(Wood.Lit(-0.1f), 0, 70, -16, 190, 140, 12);
        set.Shape(c =>
        {
            c.Block(Wood.Lit(0.14f), new(0, Rail, -14), new(190, 9, 4), 1);
            foreach (var x in new[] { -56f, -32, -6, 28, 52 })
            {
                c.Rod(Material.Brass, 1.2f, 1, 0, new(x, Rail, -13), new(x, Rail - 1, -4));
                c.Ball(Material.Brass, new(x, Rail - 1.4f, -3), 2.2f);
            }
        });
        set.Put(Finds.Scarf, 52, 2, -6, scale: 1.3f);
        set.Put(Umbrella, -63, 42, -6, roll: 6, scale: 1.2f);
        // The strap ends at -43, at scale 1.1 about 47 above the lantern's origin. Rail + 47
        // therefore brings its end up to the peg at x = -32.
        set.Apart("coat-niche-lantern", new Sculpture(c =>
        {
            c.Put(HouseFinds.DeadLantern);
            c.Rod(Material.Leather, 0.9f, 0.9f, 0, new(0, -26.6f, 0), new(0, -43, 0));
        }), -32, Rail + 47, -5, scale: 1.1f);
        // Shut, the coat hangs from the peg at -6 and its left sleeve reaches about -37, over the
        // lantern at -32. Open, it hangs from the peg at 28 and is turned, which frees that place.
        set.Apart("coat-niche-coat-shut", Coat, -6, Rail, 6);
        set.Apart("coat-niche-coat-open", Coat, 28, Rail, 6, turn: 38);
    }
}
