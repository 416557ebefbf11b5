/*
 * Stages the leak in the kitchen and sculpts its close-up. AtPipe wires two items to the joint,
 * the rubber ring first and the wrench after it, and Falls animates both the drop in the room and
 * the one in the close-up. The wrench step tells the script that the leak has stopped, and the
 * script's PipeIsDry in turn clears the room. LeakingPipe supplies the pictures: Build shapes the
 * still background and names the loose parts, and View asks for them by those same names.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level04;

public sealed partial class Level04Scene
{
    /// <summary>
    /// Zoom(17) uses the number under which AtLadder sets up the pipe's shot, so AtLadder has to
    /// run first.
    /// </summary>
    private void AtPipe()
    {
        var puddle = kitchen.Part(KitchenPassage.Puddle);
        var drop = Drips();
        var pipe = Zoom(17);
        var mends = StepsIn(16, pipe, inOrder: true);
        // Wet patch and falling drop share one group, so a single fade ends both while Falls goes
        // on moving the drop inside it.
        var drops = pipe.Group("drops");
        drops.Part(LeakingPipe.Wet);
        Falls(drops.Part(LeakingPipe.Drop), LeakingPipe.Fall, 1.4f);
        var ring = pipe.Part(LeakingPipe.Ring).Hidden();
        var loose = pipe.Part(LeakingPipe.Loose);
        var tight = pipe.Part(LeakingPipe.Tight).Hidden();
        var wrench = pipe.Part(LeakingPipe.Wrench).Hidden();
        mends.Drop(RubberRing, LeakingPipe.Joint).Says(Line(20)).Sounds(HouseSounds.Cloth).Plays(0.4f, clip => clip.Appear(ring));
        // The nut is not moved: the loose one vanishes while the tight one appears, both from 0.4
        // to 0.9. The drops fade from 0.9, once the nut is tight, and the wrench is gone by 1.5,
        // just inside the 1.6 seconds.
        mends.Drop(Wrench, LeakingPipe.Joint).Says(Line(21)).SaysFirst(Line(20)).Sounds(HouseSounds.GearTurns)
            .Plays(1.6f, clip => clip.Appear(wrench, until: 0.2f).Vanish(loose, 0.4f, 0.9f).Appear(tight, 0.4f, 0.9f)
                .Fade(drops, 0, 0.9f, 1.2f).Vanish(wrench, 1.1f, 1.5f))
            .Hides(drops, pipe).ThenCloses().Started.Calls(script.BG3_StopWaterLeak);
        // Puddle and drop belong to the room, not to the close-up, so they follow the script's
        // state instead of the clip.
        script.PipeIsDry.Hides(puddle, drop);
    }

    /// <summary>A drop every other second, into the puddle.</summary>
    private Thing Drips()
    {
        var drop = kitchen.Part(KitchenPassage.Drop, 882, 222);
        Falls(drop, 566, 2.2f);
        return drop;
    }

    /// <summary>It gathers, falls, and gathers again.</summary>
    private void Falls(Thing drop, int depth, float seconds)
    {
        var falls = drop.Object.Add<Animator>();
        falls.Entry = "falls";
        // The time of a fall grows with the root of its depth, as in free fall. The room's 566
        // lands at 0.6 + 0.7 = 1.3, the close-up's 196 at about 1.01. The loop's seconds must stay
        // above ground + 0.02, or the landing is cut off.
        var ground = 0.6f + MathF.Sqrt(depth / 566f) * 0.7f;
        // The two steps with until: 0 put the drop back, unseen, at its start on each round;
        // without them it would reappear where it landed.
        falls.Clip("falls", seconds).Looping().Fade(drop, 0, until: 0).Shift(drop, 0, 0, until: 0)
            .Fade(drop, 1, 0.2f, 0.5f).Shift(drop, 0, -depth, 0.6f, ground, Ease.InQuad)
            .Fade(drop, 0, ground, ground + 0.02f).At(ground, Sound(HouseSounds.WaterDrop).Play);
    }
}

/// <summary>A joint without its rubber ring. Below it hangs the switch of the dumb waiter.</summary>
internal sealed class LeakingPipe() : SmallSet(HotelLight.Kitchen, centimetre: 11.8f, above: 9, far: 150)
{
    /// <summary>
    /// Height of the pipe's axis. Rods, cuffs, ring and nuts all hang on it; y grows downwards, so
    /// the switch at 28 lies below.
    /// </summary>
    private const float Pipe = -14;

    private static readonly Material Copper = Material.Copper.Lit(-0.04f), Drips = Glass(new(158, 200, 220));
    /// <summary>
    /// Must stay above the paintings, since static initializers run from top to bottom and they
    /// would otherwise meet a null View.
    /// </summary>
    private static readonly LeakingPipe View = new();
    public static Painting Ground { get; } = View.Background("leaking-pipe");
    public static Painting Ring { get; } = View.Part("leaking-pipe-ring");
    public static Painting Loose { get; } = View.Part("leaking-pipe-loose");
    public static Painting Tight { get; } = View.Part("leaking-pipe-tight");
    public static Painting Wet { get; } = View.Part("leaking-pipe-wet");

    /// <summary>As it hangs at the joint. It falls onto the switch.</summary>
    public static Painting Drop { get; } = View.Part("leaking-pipe-drop");
    /// <summary>
    /// Belongs to the gap between the drop and the top of the switch in Build; move either there
    /// and this has to follow.
    /// </summary>
    public const int Fall = 196;

    public static Painting Wrench { get; } = View.Part("leaking-pipe-wrench");

    public static readonly SKRectI Joint = SKRectI.Create(440, 120, 370, 330);

    protected override void Build(Set set)
    {
        set.Tiled(-15);
        set.Shape(c =>
        {
            // The two rods leave a gap from -14 to 18, which the cuffs below fill with the open
            // joint.
            c.Rod(Copper, 6, 6, 0, new(-80, Pipe, 0), new(-14, Pipe, 0));
            c.Rod(Copper, 6, 6, 0, new(18, Pipe, 0), new(80, Pipe, 0));
            Cuff(c, Copper.Lit(-0.1f), -9, 6.3f, 3);
            Cuff(c, Copper.Lit(-0.34f), 2, 4.2f, 12);
            for (var i = 0; i < 9; i++)                                                  // the thread
                Cuff(c, Copper.Lit(-0.16f), -5 + i * 1.5f, 4.7f, 0.4f);
            Cuff(c, Material.Brass.Lit(-0.06f), 12.4f, 8, 2.6f);
            Cuff(c, Material.Brass, 16.6f, 6.9f, 2.6f);
            foreach (var x in new[] { -38f, 40 })                                        // held to the wall
            {
                Cuff(c, Material.Iron.Lit(0.2f), x, 6.8f, 1.6f);
                foreach (var y in new[] { -9f, 9 })
                {
                    c.Block(Material.Iron.Lit(0.2f), new(x, Pipe + y, -9), new(3.2f, 3, 12), 0.6f);
                    c.Screw(new(x, Pipe + y, -2.6f), 1.1f);
                }
            }
            c.Blush(Copper, new(104, 176, 150, 130), new(22, Pipe + 5, 4), 9);
            c.Blush(Copper, new(104, 176, 150, 130), new(-19, Pipe + 5, 4), 7);
        });
        set.Shape(c =>
        {
            var iron = Material.Iron.Lit(0.24f) with { Gloss = 0.5f };
            c.Block(iron, new(3, 28, -6), new(30, 23, 18), 2);
            c.Block(iron.Lit(0.1f), new(3, 28.4f, 3.4f), new(25, 17, 1.4f), 1);
            foreach (var (x, y) in new[] { (-7.6f, 21.8f), (13.6f, 21.8f) })
                c.Screw(new(x, y, 4.3f), 0.9f);
            c.Cut(Glaze(new(238, 190, 60)), "M3 21L10.4 34L-4.4 34Z", 9.2f, 0.7f);
            c.Cut(Makings.Dark, "M4.2 23.6L0.6 29.4L3 29.4L1.8 33L5.8 27.8L3.4 27.8Z", 10, 0.2f);
            c.Bend(Makings.Dark, 1.3f, 1.3f, 0, new(18, 27, -8), new(30, 27, -9), new(42, 24, -11), new(80, 25, -11));
        });
        set.Apart("leaking-pipe-ring", new(c =>
        {
            using var upright = c.At(9.2f, Pipe, 0, 90);
            c.Ring(new(new(204, 62, 54), Grain.Leather, 0.7f, 0.4f, 0.15f), default, 6, 1.5f);
        }), 0, 0, 0);
        // One nut in two places: at -14 it sits left of the thread, at 3 it covers the thread,
        // which runs from about -5 to 7.
        set.Apart("leaking-pipe-loose", new(Nut), -14, Pipe, 0);
        set.Apart("leaking-pipe-tight", new(Nut), 3, Pipe, 0);
        set.Apart("leaking-pipe-drop", new(c => c.Turned(Drips, "M0 0C2.6 0 3 -2.4 2 -3.8C1.2 -5 0.4 -6 0 -7Z", 0.2f)), 5, -1.4f, 2);
        // The flat pools lie at 16.6, just on the upper edge of the switch box (28 - 23 / 2 =
        // 16.5), and the three runs go down its front.
        set.Apart("leaking-pipe-wet", new(c =>
        {
            c.Ball(Drips, new(4, 16.6f, -1), new Vector3(9, 0.8f, 4.4f));
            c.Ball(Drips, new(-3, 16.6f, -3), new Vector3(5, 0.7f, 3));
            foreach (var (x, low) in new[] { (-7f, 25f), (8, 22), (12.4f, 30) })
                c.Rod(Drips, 0.6f, 1, 0, new(x, 17, 3.4f), new(x, low, 4.4f));
        }), 0, 0, 0);
        set.Apart("leaking-pipe-wrench", HotelItems.Wrench.Sculpture!, -4, 18, 13, roll: 8, scale: 1.7f);
    }

    /// <summary>A ring around the pipe; x is its middle.</summary>
    private static void Cuff(Clay c, Material m, float x, float radius, float half)
    {
        // The outline is turned about an upright axis, so the roll lays that axis along the pipe.
        // Hence half is measured along x: 12 at x = 2 covers -10 to 14.
        using var around = c.At(x, Pipe, 0, roll: 90);
        c.Turned(m, $"M0 {-half}L{radius} {-half}L{radius} {half}L0 {half}Z", 0.5f);
    }

    private static void Nut(Clay c)
    {
        using var across = c.At(0, 0, 0, 90, scale: 4);
        c.Cut(Material.Brass.Lit(0.06f), Hexagon, 2.5f, 0.16f);
    }
}
