/*
 * Sets up the breakfast clock and the riddle of its three jars, and models the clock with its
 * loose pieces. The riddle is played in a second, nearer view; once it is solved, that view is
 * hidden, the jars in the clock are exchanged for the sorted ones, and the drawer vanishes to show
 * the bottom of a jar. The mixed and the sorted jars come from the same method, Jars, with another
 * order.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Game.Interface;

namespace BrindleCove.Content.Pell1.Level11;

public sealed partial class Level11Scene
{
    private void AtBreakfastClock()
    {
        // The sorted jars exist for the hall and for the close-up. The serving step shows both, so
        // the two views agree afterwards.
        var sorted = hall.Part(ClockHallRoom.JarsInOrder).Hidden();
        var clock = ZoomShot(30, hall.Area("breakfast clock", 566, 460, 226, 350), BreakfastClock.Ground);
        clock.Rest("egg cups").Says("Pell_L11_EggCups");
        var serve = StepsIn(22, clock);
        var (mixed, inOrder) = (clock.Part(BreakfastClock.MixedJars), clock.Part(BreakfastClock.JarsInTheirOrder).Hidden());
        var bottom = clock.Collectable(JarBottom, BreakfastClock.JarBottom).Hidden();
        bottom.Taken.Says("Pell_L11_JarLikeTheLens");
        var drawer = clock.Part(BreakfastClock.Drawer).Says("Pell_L11_Breakfast");
        // The near view uses the same painted ground; what the player works on there is the
        // JarsBoard laid over it.
        var scales = ZoomShot(20, clock.Area("three jars", 170, 250, 920, 330), BreakfastClock.Ground);
        // Runs without a click. The jars change places within the first 0.1, so the exchange isn't
        // seen as a movement, and the drawer goes at 0.3. Hiding scales takes the riddle away for
        // good.
        serve.Automatic().Sounds(HouseSounds.ShipBell)
            .Plays(0.9f, clip => clip.Vanish(mixed, until: 0.1f).Appear(inOrder, until: 0.1f).Vanish(drawer, 0.3f))
            .Hides(scales).Shows(bottom, sorted);
        jars = Riddle(6, scales, new JarsBoard()).Tips(5, 5);
        jars.Solved.Calls(script.BG4PotSolvingHasCompleted);
        // Lies over the jars and answers a click with a remark for as long as the riddle is
        // covered.
        var cover = scales.Area("unknown order", 60, 60, 1140, 760).Says(OrGuess);
        jars.CoveredBy(cover);
        jars.Clue(Step(20, 0)).KnownAs("BG4SwapSolvingClueread");
        jars.Opened.Says("Pell_L11_Rule_Jars");
        script.BG4solvingmanager = jars.Manager;
    }
}

/// <summary>Gears, egg cups, a toaster, and three jars on three small scales.</summary>
internal sealed class BreakfastClock() : SmallSet(MuseumLight.Hall, centimetre: 14, above: 4, far: 220)
{
    private static readonly BreakfastClock View = new();
    public static Painting Ground { get; } = View.Background("breakfast-clock");
    public static Painting MixedJars { get; } = View.Part("mixed-jars");
    public static Painting JarsInTheirOrder { get; } = View.Part("jars-in-their-order");
    public static Painting JarBottom { get; } = View.Part("clock-jar-bottom");
    public static Painting Drawer { get; } = View.Part("clock-drawer");

    protected override void Build(Set set)
    {
        Material brass = new(new(190, 144, 74), Grain.Metal, 1, 0.4f, 0.2f), copper = Material.Copper, wood = Material.Mahogany;
        set.Shape(c =>
        {
            c.Block(brass, new(0, 0, -14), new(110, 80, 28), 1.4f);
            c.Block(brass.Lit(-0.4f), new(0, 0, -3), new(62, 23, 26), 4, cut: true);
            // The niche for the drawer is 43 by 15. The front of the drawer, at the same middle,
            // is 45 by 17 and so covers the edge by 1 on each side.
            c.Block(brass.Lit(-0.5f), new(0, 21, -4), new(43, 15, 26), 1, cut: true);
            c.Block(brass.Lit(0.16f), new(0, 12.6f, 0), new(70, 1.6f, 3), 0.6f);
            c.Dial(new(0, -21.6f, 1), 7.6f, copper, 0.25f, 0);
            foreach (var (x, y, size, teeth) in new[] { (-34f, -20f, 8.6f, 14), (-19, -24, 5, 9), (33, -21, 9.4f, 16), (18.6f, -25.4f, 4.4f, 8) })
            {
                // The roll depends on x, so the wheels don't all show their teeth at the same
                // angle.
                using var wheel = c.At(x, y, 1.4f, roll: x * 3);
                c.Cut(copper, Makings.Cog(teeth, size * 0.82f, size), 2, 0.4f);
                c.Ring(copper.Lit(0.12f), new(0, 0, 1), size * 0.56f, 0.6f);
                c.Ball(Material.Steel, new(0, 0, 1.2f), size * 0.18f);
            }
            for (var i = 0; i < 3; i++)        // a scale for each jar
            {
                // Places of the scales: x = -19, 0 and 19. Jars uses the same sum, so each jar
                // stands over its scale.
                using var scale = c.At(i * 19 - 19, 11, -5);
                c.Turned(Material.Steel, "M0 0L3 0L1 -1.6L1 -2L7 -2.4L7 -3.2L0 -3.2Z", 0.3f);
            }
            c.Block(Makings.Cloth(new(66, 88, 140)), new(0, 27.6f, -5), new(42, 1.4f, 22), 0.4f);
        });
        foreach (var x in new[] { -36f, 36 })
        {
            // The top of the shelf is at 22 - 0.8 = 21.2, which is where the egg cup is put.
            set.Shape(c => c.Block(brass.Lit(0.1f), new(x, 22, 4), new(17, 1.6f, 12), 0.6f));
            set.Put(Finds.EggCup, x, 21.2f, 5, scale: 0.9f);
        }
        // A scale at height 11 has its plate 3.2 higher, at 7.8, so the jars rest on it. The order
        // 1, 2, 0 is also the one the hall paints on its clock.
        set.Apart("mixed-jars", Jars(1, 2, 0), 0, 7.8f, -5);
        set.Apart("jars-in-their-order", Jars(0, 1, 2), 0, 7.8f, -5);
        set.Apart("clock-drawer", new(c =>
        {
            c.Block(wood, default, new(45, 17, 3), 1);
            c.Block(wood.Lit(0.14f), new(0, 0, 1), new(37, 10.6f, 2.4f), 0.8f);
            c.Ball(Material.Brass, new(0, 0, 3.6f), 1.9f);
        }), 0, 21, 1);
    }

    protected override void Air(Scenery s) =>
        s.Apart("clock-jar-bottom", p => p.Put(MuseumThings.JarBottom, 630, 808, 150, Footing.Lying));

    /// <summary>
    /// The position in order gives the place from left to right, the value there gives the kind of
    /// jar. The outer jars are turned 8 degrees to either side, the middle one not at all.
    /// </summary>
    private static Sculpture Jars(params int[] order) => new(c =>
    {
        foreach (var (i, kind) in order.Index())
            using (c.At(i * 19 - 19, 0, 0, i * 8 - 8))
                c.Put(MuseumClay.Jam(kind));
    });
}
