/*
 * Sets up the close view of a barrel, whose lid can be clicked away to uncover a bolt, and sculpts
 * what is seen there. AtBarrel takes its pictures from the static properties of Barrel, and Fill
 * supplies their shapes under the same names, so a name has to be changed in both places. Lid is
 * one recipe for three sculptures: in place, laid aside and in the room.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

public sealed partial class Level01Scene
{
    private ZoomShot AtBarrel(Place things)
    {
        var barrel = ZoomShot(22, things.Area("barrel", 943, 626, 202, 274), Barrel.Ground);
        var bolt = barrel.Collectable(Bolt, Barrel.Bolt).Hidden();
        var aside = barrel.Part(Barrel.LidAside).Hidden();
        var lid = barrel.Part(Barrel.LidInPlace).Refuses("Pell_L1_OnlyALid");
        // One click does it all: the clip uncovers the bolt and changes one lid for the other, and
        // the picture of the open barrel is shown in the room, so that both views agree.
        StepsIn(15, barrel).Click(lid).Sounds(HouseSounds.DrawerShut)
            .Plays(0.6f, clip => clip.Show(bolt).Vanish(lid).Appear(aside))
            .Shows(cellar.ByLight.Part(CellarRoom.BarrelOpen).Hidden());
        return barrel;
    }
}

/// <summary>The barrel from above: straw, and what was hidden in it.</summary>
internal sealed class Barrel() : OnTheFloor(HouseLight.Cellar, centimetre: 12.5f, above: 46, far: 150, floor: 46, wall: 96)
{
    private static readonly Material Wood = Material.Oak.Lit(0.02f) with { Carved = 1 }, Iron = Material.Iron.Lit(0.2f) with { Gloss = 0.5f };

    /// <summary>
    /// Static initialisers run from top to bottom, so View must stay above the properties that call
    /// it.
    /// </summary>
    private static readonly Barrel View = new();
    public static Painting Ground { get; } = View.Background("barrel");
    /// <summary>The bolt on the straw.</summary>
    public static Painting Bolt { get; } = View.Part("barrel-bolt");
    public static Painting LidInPlace { get; } = View.Part("barrel-lid");
    /// <summary>The lid, on the floor beside it.</summary>
    public static Painting LidAside { get; } = View.Part("barrel-lid-aside");

    protected override void Fill(Set set)
    {
        set.Shape(c =>
        {
            const int staves = 16;
            var inside = Wood.Turned().Lit(-0.3f);
            c.Staves(Wood, new(26, 46), new(31, 34), new(32, 16), new(27, -6), staves);
            c.Turned(inside, "M0 40L23 40C27 30 28 16 24 -7L0 -7Z", 0.4f, cut: true);
            // Sixteen grooves, 22.5 degrees apart and half a step off zero: 11.25, 33.75 and so
            // on.
            for (var i = 0; i < staves; i++)
                using (c.At(0, 0, 0, (i + 0.5f) * 360 / staves))
                    c.Groove(inside.Lit(-0.4f), 0.5f, new(0, 24, 27), new(0, 8.6f, 26.6f), new(0, -3, 25.2f), new(0, -6.9f, 24.4f));
            foreach (var (y, radius) in new[] { (-1.4f, 29f), (17, 31.8f), (36, 30.4f) })
                c.Hoop(Iron, y, radius, 1.5f);
            using (c.At(0, 8, 30.9f, 0, 4, 0, 2.2f))
                c.Cut(HouseMaterials.SignPaint, HouseFinds.Moon, 0.4f, 0.05f);
            // A floor for the hollow, put in after the cut above that would have taken it away.
            c.Turned(inside.Lit(-0.3f), "M0 24L25 24L25 26L0 26Z", 0.2f);
        });
        set.Shape(c =>
        {
            var (straw, dice) = (new Material(new(226, 186, 104), Grain.None), new Dice(new SKRect(5, 6, 7, 8)));
            c.Ball(straw.Lit(-0.34f), new(0, 13, 0), new Vector3(24, 7, 24));
            for (var i = 0; i < 300; i++)
            {
                // The root spreads the stalks evenly over the disc; without it they would crowd in
                // the middle. A draw of 0.25 gives 0.5 * 21 = 10.5, so a quarter of them lie
                // within half the radius.
                var (far, turn) = (MathF.Sqrt(dice.Between(0, 1)) * 21, dice.Between(0, MathF.Tau));
                var (sin, cos) = MathF.SinCos(turn);
                // Since y grows downwards, the heap is highest in the middle: y is 4 there and
                // about 9.3 at the edge, where far is 21.
                using (c.At(sin * far, 4 + far * far * 0.012f, cos * far, dice.Between(0, 180), dice.Between(-7, 7), dice.Between(-8, 8)))
                    c.Bend(straw.Lit(dice.Between(-0.26f, 0.1f)), 0.42f, 0.3f, 0, new(-7, 0.6f, 0), new(0, -0.8f, 0), new(7, 0.6f, 0));
            }
        });
        set.Apart("barrel-bolt", HouseFinds.Bolt, -2, 6, -2, turn: -14, nod: 46, roll: 16, scale: 0.86f);
        set.Apart("barrel-lid", new Sculpture(Lid), 0, -7, 0, turn: 10);
        set.Apart("barrel-lid-aside", new Sculpture(Lid), 50, 43, 4, nod: 0, roll: -6);
    }

    /// <summary>The lid, on the floor of the cellar.</summary>
    public static Sculpture LidInTheRoom { get; } = new(Lid);

    /// <summary>What the barrel still has room for.</summary>
    public static Sculpture Bale { get; } = new(c =>
    {
        var (straw, dice) = (new Material(new(214, 172, 92), Grain.None), new Dice(new SKRect(2, 4, 6, 8)));
        c.Block(straw.Lit(-0.2f), new(0, -11, 0), new(38, 20, 22), 4);
        // Two of three stalks lie at z 10.6, just behind the front of the block at 11; the others
        // are strewn through its depth.
        for (var i = 0; i < 150; i++)
            using (c.At(dice.Between(-16, 16), dice.Between(-21, -2), i % 3 == 0 ? dice.Between(-9, 9) : 10.6f, dice.Between(-16, 16), 0, dice.Between(-14, 14)))
                c.Rod(straw.Lit(dice.Between(-0.2f, 0.14f)), 0.6f, 0.4f, 0, new(-5, 0, 0), new(5, 0, 0));
        foreach (var x in new[] { -9f, 9 })
            c.Block(Makings.Cloth(Makings.Red), new(x, -11, 0), new(1.6f, 21.6f, 24), 0.8f);
    });

    private static void Lid(Clay c)
    {
        // Boards side by side, sawn round.
        const float wide = 11.2f;
        for (var i = -2; i <= 2; i++)
        {
            // Half the length of a board at its distance from the middle: 28, about 25.9 and about
            // 18.2. The 6 added below lets the ends stand out beyond the circle, so that the saw
            // has something to take off.
            var half = MathF.Sqrt(28 * 28 - i * wide * i * wide * 0.9f);
            // The remainder keeps its sign in C#, so i * 3 % 4 gives -2, -3, 0, 3, 2 and five
            // different shades.
            c.Block(Wood.Lit(0.08f + i * 3 % 4 * 0.03f), new(i * wide, -1.4f, 0), new(wide - 0.3f, 2.8f, half * 2 + 6), 0.9f);
            c.Turned(Wood, "M28 8L60 8L60 -8L28 -8Z", 0.1f, cut: true);
        }
        using (c.At(0, -3.6f, 0))
            c.Block(Wood, default, new(44, 2, 7), 0.8f);
        using (c.At(0, -4.6f, 0, 0, 78))
            c.Ring(Iron, new(0, 4, 0), 5, 0.9f);
        c.Block(Iron, new(0, -4.6f, 0), new(5, 1.4f, 3), 0.4f);
    }
}
