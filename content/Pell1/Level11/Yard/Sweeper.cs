/*
 * Wires the close view of the sweeper, where a soup bowl covers a tally and a tied hood covers the
 * battery box, and models that view. AtSweeper runs two step chains: one moves the bowl and gives
 * the clue for the tool chest, the other cuts the string and then lifts the hood. Lifting the hood
 * uncovers the battery box, whose puzzle AtBatteryBox sets up. The yard is kept in step by hiding
 * or showing its own small versions of the same parts.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level11;

public sealed partial class Level11Scene
{
    /// <summary>He keeps it warm on the exhaust. Below the bowl he has kept count.</summary>
    private void AtSweeper()
    {
        var (warm, hoodUp) = (yard.Part(YardRoom.SoupOnTheSweeper), yard.Part(YardRoom.HoodLifted).Hidden());
        var sweeper = ZoomShot(4, yard.Area("sweeper", 566, 586, 216, 214), Sweeper.Ground);
        sweeper.Rest("the rest of it").Says("Pell_L11_Sweeper");
        var lift = StepsIn(1, sweeper);
        var untie = StepsIn(3, sweeper);
        // The bowl has two pictures, one hanging over the tally and one set aside; the clip swaps
        // them, so this one starts hidden.
        var aside = sweeper.Part(Sweeper.SoupAside).Hidden();
        var bowl = sweeper.Part(Sweeper.SoupBowl);
        var count = lift.Click(bowl).Sounds(HouseSounds.GlassClink)
            .Plays(0.6f, clip => clip.Vanish(bowl).Appear(aside, 0.2f)).Hides(warm);
        count.Started.Says(Remark(2));
        // The lock soups is assigned in AtToolChest, so that method has to run before this one.
        // Moving the bowl counts as seeing the clue for that lock.
        soups.Clue(count).KnownAs("BG1NumSolvingClueHasViewed");

        // Stays hidden until the hood is gone, so the battery box can't be opened through it.
        var box = ZoomShot(9, sweeper.Area("battery box", Sweeper.Lid.Area).Hidden(), BatteryBox.Ground);
        var hood = sweeper.Part(Sweeper.Hood);
        // Lies over the whole hood but appears only after the shears have done their work. This
        // makes lifting the hood a second step that can't be clicked while the string holds.
        var loose = sweeper.Area("loose hood", Sweeper.Hood.Area).Hidden();
        var bow = sweeper.Part(Sweeper.StringWithABow);
        untie.Drop(Shears, Sweeper.Hood.Area).Says(Remark(3)).Refuses("Pell_L11_OnlyTied", Crowbar, Spanner, NailFile).Sounds(HouseSounds.Cloth)
            .Plays(0.5f, clip => clip.Vanish(bow)).Shows(loose);
        untie.Click(loose).Sounds(HouseSounds.DrawerOpen).Plays(0.5f, clip => clip.Vanish(hood)).Hides(loose)
            .Shows(box, hoodUp);
        AtBatteryBox(sweeper, box);
        // The yard shows this view in small, so the bowl that was set aside is passed along to
        // appear there too.
        yard.FromAfar(548, 601, width: 287, aside);
    }
}

/// <summary>Left the hood, tied with a bow. Right a soup on the exhaust, and below it rows of small spoons.</summary>
internal sealed class Sweeper() : SmallSet(MuseumLight.Yard, centimetre: 10.2f, above: 9, far: 170)
{
    /// <summary>How many of each he has had, in fives.</summary>
    internal static readonly (Sculpture Soup, int Count)[] Counted =
        [(Finds.Carrot, 7), (Finds.PeaPod, 3), (Finds.Onion, 5), (MuseumThings.Mushroom, 4), (Finds.Tomato, 6), (MuseumThings.Fish, 2)];

    private static readonly Sweeper View = new();
    public static Painting Ground { get; } = View.Background("sweeper");
    public static Painting SoupBowl { get; } = View.Part("soup-bowl");
    public static Painting SoupAside { get; } = View.Part("soup-aside");
    public static Painting Hood { get; } = View.Part("hood");
    public static Painting StringWithABow { get; } = View.Part("string-with-a-bow");
    public static Painting Lid { get; } = View.Detail("lid-of-the-battery");

    protected override void Behind(Painter p) => p.Blurred(YardRoom.Ground, -900, -1000, 2.1f);

    protected override void Build(Set set)
    {
        // The hood, its string and the battery lid hang on x at the left, the soup and its card on
        // right.
        const float x = -20, right = 24;
        set.Stones(Material.Granite.Of(new(112, 122, 156)), 0, 48, 20, 140, 70);
        set.Shape(YardMachines.SweeperWithoutHood(-5, 48));
        set.Named("lid-of-the-battery", new(c =>
        {
            c.Block(Steel, default, new(25, 21, 2), 1);
            // One nut per corner, 9.4 and 7.4 from the middle of a lid measuring 25 by 21, which
            // leaves a margin at the edge.
            foreach (var (left, top) in new[] { (-1, -1), (1, -1), (-1, 1), (1, 1) })
                using (c.At(left * 9.4f, top * 7.4f, 1, scale: 0.62f))
                    c.Put(MuseumClay.Nut);
        }), x, 5, 13);
        set.Put(MuseumClay.SoupCard, right - 2, 15.6f, 22.4f, roll: 1.5f);
        set.Apart("soup-bowl", new(c => Soup(c, hangs: true)), right - 2, -1.4f, 12);
        set.Apart("soup-aside", new(c => Soup(c, hangs: false)), x - 2, -21.4f, 4, turn: 20);
        set.Apart("hood", YardMachines.Hood, x, 6, 22);
        // Shares the hood's origin, so the strands lie on it. They cross at (0, 5), where the bow
        // is tied, and being a separate part they can vanish before the hood does.
        set.Apart("string-with-a-bow", new(c =>
        {
            c.Rod(YardMachines.Cord, 0.8f, 0.8f, 0, new(-24.6f, 5, 0), new(-23, 5, 4), new(0, 5.6f, 5), new(23, 5, 4), new(24.2f, 5, 0));
            c.Rod(YardMachines.Cord, 0.8f, 0.8f, 0, new(-0.4f, -24, 3), new(0, -22, 4.8f), new(0, 20, 4.8f));
            c.Bow(YardMachines.Cord, new(0, 5, 6.4f), 9);
        }), x, 6, 22);
    }

    private static readonly Material Steel = Material.Steel.Of(new(126, 134, 158));

    /// <summary>On a tea towel, so that it stays warm. It hangs down over his sums.</summary>
    private static void Soup(Clay c, bool hangs)
    {
        var (white, blue) = (Makings.Cloth(new(214, 210, 204)), Makings.Cloth(new(86, 116, 176)));
        c.Block(white, new(0, -0.4f, 0), new(34, 1.2f, 20), 0.5f);
        // With hangs false the loop doesn't run and the cloth stays flat. Otherwise nine strips
        // run from x = -16.4 to 16.4, with strips 1, 4 and 7 in blue. The remainders of i vary
        // depth and length a little so that the cloth falls in folds, and the first strip has no
        // join because nothing precedes it.
        for (var i = 0; hangs && i < 9; i++)
            c.Rod(i % 3 == 1 ? blue : white.Lit(i % 2 * 0.06f - 0.04f), 2.5f, 2.4f, i == 0 ? 0 : 0.8f, new(i * 4.1f - 16.4f, 0.4f, 9.6f + i % 2 * 0.4f),
                new(i * 4.1f - 16.4f, 5, 12.4f + i % 2 * 1.2f), new(i * 4.2f - 16.8f, 30.6f + i % 3 * 0.8f, 12.8f + i % 2 * 1.4f));
        using (c.At(0, -1, -1, scale: 1.05f))
            c.Put(MuseumThings.Soup);
    }

    protected override void Air(Scenery s) => s.InAir(p => p.Glow(835, 250, 130, new(220, 236, 190), 0.12f));
}
