/*
 * Opens the forest gate once four flowers have been chosen on a wheel, and paints the close view
 * where this happens. AtGateLock takes two ways that are still hidden, lays the dial and its cover
 * under a lid, and adds two steps: a click swings the lid aside and shows them, and an automatic
 * one swaps the shut gate for the open one and reveals the ways. GateLockNear sculpts lid, windows
 * and light; FlowerDial lays the wheel and the answer over them. Both describe the same places,
 * one in pixels and one in units of ten pixels, so they have to be moved together.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_23;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level23;

public sealed partial class Level23Scene
{
    private Solving dial = null!;

    /// <summary>Behind a brass lid with a swallow wait twelve flowers. Whoever knows which four may try, wreath or no wreath.</summary>
    private void AtGateLock(Thing toInn, Thing toWaggon)
    {
        var (shut, openGate) = (gate.Part(ForestGateRoom.GateShut), gate.Part(ForestGateRoom.GateOpen).Hidden());
        var plate = ZoomShot(23, gate.Area("gate lock", 880, 480, 180, 180), GateLockNear.Ground).Refuses("Pell_L23_NotHungry", Strawberries);
        var (aside, open) = (StepsIn(23, plate), StepsIn(24, plate));
        dial = Riddle(1, plate, new FlowerDial(), tips: 0);
        // Hidden together with the cover below until the lid's step shows both, so that nothing
        // can be turned through the brass.
        dial.Hidden();
        dial.Solved.Calls(script.BG4SolvingHasCompleted);
        var covered = plate.Group("the lid is aside");         // by then she may have seen the wreath
        covered.Hidden();
        // An area over the dial that only speaks. The end of this method hands it to the script
        // through CoveredBy, and the wreath's shot reports to the same script when it is opened.
        var unknown = covered.Area("no flowers known", 100, 50, 1060, 720).Says(Line(65)).Refuses(Line(65));
        var lid = plate.Part(GateLockNear.Lid);
        var light = plate.Part(GateLockNear.Gap).Hidden();
        // The lid turns by 96 degrees until 0.8 seconds and fades from 0.55 to 0.85, so it is out
        // of sight before the clip ends at 0.9.
        aside.Click(lid).Sounds(InterfaceSounds.BrassLatch).Plays(0.9f, clip => clip.Turn(lid, 96, 0, 0.8f, Ease.InOutQuad).Vanish(lid, 0.55f, 0.85f)).Hides(lid).Shows(dial, covered);
        open.Automatic().Sounds(HouseSounds.DoorOpen).Plays(1.4f, clip => clip.Appear(light, 0, 1.1f)).Hides(plate, shut).Shows(toInn, toWaggon, openGate).ThenCloses(1).Completed.Says("Pell_L23_TwoDoors");
        // The screw is sculpted at -20.4 and the lid's upper edge lies at 7.6 - 31.4 = -23.8, so
        // the screw sits about 95 percent of the way up. Around any other point the lid would not
        // seem to swing from it.
        lid.Object.Box!.MovePivot(new(0.5f, 0.96f));        // it hangs from its upper screw
        (script.BG4Solvingmanger, script.IsclueviewedBg4) = (dial.Manager, dial.CoveredBy(unknown));
    }
}

/// <summary>Both halves of the gate from near, and what holds them together.</summary>
internal sealed class GateLockNear() : GateView(966, 560, centimetre: 10, above: 0, far: 220)
{
    /// <summary>
    /// Has to stay above the paintings: static initialisers run from top to bottom, and each
    /// painting below calls into View.
    /// </summary>
    private static readonly GateLockNear View = new();
    public static Painting Ground { get; } = View.Background("gate-lock-near");
    public static Painting Lid { get; } = View.Part("brass-lid");
    public static Painting Gap { get; } = View.Part("light-in-the-gap");

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            var plank = ForestGateClay.Plank with { Carved = 1 };
            // Eight planks, 19 apart and 18.6 wide, which leaves a thin gap between them. Adding 8
            // keeps the remainder from going negative; the shades run 0.04, -0.03, -0.1 and start
            // again.
            for (var i = -4; i < 4; i++)
                c.NearBlock(plank.Lit((i + 8) * 5 % 3 * 0.07f - 0.1f), new((i + 0.5f) * 19, 0, -9), new(18.6f, 104, 8), 1.4f);
            c.Block(ForestGateClay.Plank.Lit(-0.5f), new(0, 0, -5), new(0.9f, 104, 1.4f), 0.1f);
            // a brass board for the windows, one for the wheel
            using (c.At(0, 7.6f, -4, nod: 90))
                c.Turned(Makings.Brass.Lit(-0.12f), "M0 1L31.4 1L31.4 -0.6L30 -1.6L0 -1.6Z", 0.6f);
            c.Block(Makings.Brass.Lit(-0.06f), new(0, -31.8f, -4), new(68, 15, 3), 3);
            for (var window = 0; window < 4; window++)
            {
                // Turns the dial's pixels into this set's units, ten pixels each from the middle
                // at 630: the windows at 390, 550, 710 and 870 land at -24, -8, 8 and 24. Their
                // height is written out as -31.8, which is (112 - 430) / 10, and does not follow
                // Window by itself.
                var x = (FlowerDial.Window(window).X - 630) / 10f;
                c.Ball(Makings.Dark.Lit(0.06f), new(x, -31.8f, -2.4f), new Vector3(5.6f, 5.6f, 0.5f));
                c.Ring(Makings.Brass.Lit(0.12f), new(x, -31.8f, -2), 6, 0.9f);
            }
            foreach (var x in new[] { -31.4f, 31.4f })
                c.Screw(new(x, -31.8f, -2.2f), 1.2f);
        });
        set.Apart("brass-lid", new(c =>
        {
            using (c.At(0, 7.6f, 2, nod: 90))
                c.Turned(Makings.Brass, "M0 1L31.4 1L31.4 -1L29 -2.6L0 -2.6Z", 0.8f);
            using (c.At(2, 7.6f, 4.8f, roll: 20, scale: 0.22f))
                c.Cut(Makings.Brass.Lit(-0.42f), Engraving.SwallowOutline, 6, 1);
            c.Ring(Makings.Brass.Lit(0.1f), new(0, 7.6f, 4.8f), 25.4f, 0.7f);
            c.Screw(new(0, -20.4f, 5), 1.5f);
            for (var i = 0; i < GateFlowers.Count; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / GateFlowers.Count);
                c.Blossom(Makings.Brass.Lit(0.08f), Makings.Brass.Lit(-0.3f), new(sin * 20, 7.6f + cos * 20, 6), 3.2f, 5 + i % 3);
            }
        }), 0, 0, 0);
    }

    protected override void Air(Scenery s) => s.Apart("light-in-the-gap", p => p.Later(q =>
    {
        // Three soft bands around the same middle line, each narrower and stronger than the one
        // before, add up to a bright slit with a wide glow.
        foreach (var (wide, strength) in new[] { (120f, 0.3f), (56, 0.5f), (22, 1) })
            using (var gap = Paths.Box(new SKRect(630 - wide / 2, 0, 630 + wide / 2, 860)))
                q.SoftFill(gap, new SKColor(255, 214, 130).Fade(strength), wide * 0.3f);
    }));
}

/// <summary>Twelve flowers on a wheel of brass. Whichever comes below the beak blooms in the next window.</summary>
public sealed class FlowerDial : SolvingDesign
{
    /// <summary>
    /// Pixels from the hub to the middle of a flower, used for the painted seats and for the
    /// flowers laid on them. With twelve flowers neighbours are about 111 apart, so seats with a
    /// radius of 51 don't touch.
    /// </summary>
    private const int Radius = 214;

    /// <summary>Poppy, wild rose, bluebell, thistle.</summary>
    internal static readonly int[] Wreath = [2, 11, 1, 5];

    internal static readonly SKPoint Middle = new(630, 506);

    internal static SKPoint Window(int number) => new(390 + number * 160, 112);

    /// <summary>Brass all round, with a seat of enamel for each flower.</summary>
    private static readonly Painting Wheel = Cutout.Piece("flower-wheel", 580, 580, p =>
    {
        using (var disc = Paths.Circle(290, 290, 280))
            p.Shadow(disc, 8, 0.6f);
        p.Sculpt(290, 290, (c, plan) =>
        {
            var enamel = Makings.Glaze(new(92, 70, 148));
            using (c.At(0, 0, 0, nod: 90))
                c.Turned(Material.Brass.Lit(0.06f), "M0 0L27.8 0L27.8 -2L26.8 -3L25.8 -2.4L0 -2.4Z", 0.5f);
            for (var i = 0; i < GateFlowers.Count; i++)
            {
                var (x, y) = MathF.SinCos(i * MathF.Tau / GateFlowers.Count);
                plan.Disc(c, enamel, Radius * x, -Radius * y, 51, 1.6f, 9, 0.4f, cut: true);
            }
            plan.Disc(c, enamel.Lit(0.1f), 0, 0, 116, 1.6f, 9, 0.4f, cut: true);
            c.Ring(Material.Brass.Lit(0.2f), new(0, 0, 2.8f), 12.6f, 0.6f);
        });
        p.Swallow(290, 290, 96, new(238, 196, 108), 3);
    }, brightness: 0.95f);

    protected override void Arrange()
    {
        // The board gets its marker and sounds here, and its wheel further down, once that exists.
        var board = Field.Add<BG4Solving_23>();
        (board.Marker, board.AudioManager, board.WinSound) = (LevelManager_23.FlowerDialSolved, Audio(HouseSounds.LockNotch, InterfaceSounds.Refused), Use(HouseSounds.LockOpens));
        foreach (var (window, flower) in Wreath.Index())
        {
            var place = Touchable($"window {window}", Window(window), 100, 100).Add<CycleCell>();
            place.Object.Add<FlowerWindow>();
            // Range starts at -1, so look 0 is the empty window and flower n is look n + 1. All
            // are stacked in the middle of a window 100 wide.
            place.Looks = [.. Enumerable.Range(-1, GateFlowers.Count + 1).Select(sign => Put($"in window {sign}", sign < 0 ? Empty : Flower(sign), new(50, 50), on: place.Object))];
            // Shifted by one to match the looks: window 0 wants flower 2, so its answer is 3.
            place.Answer = flower + 1;
        }
        var wheel = Put("wheel", Wheel, Middle, takesHits: true);
        wheel.IsRound = true;
        wheel.Object.Add<FlowerWheel>();
        board.Wheel = wheel.Object;
        for (var flower = 0; flower < GateFlowers.Count; flower++)
        {
            // Subtracting x makes the flowers run anticlockwise from the top: with twelve, flower
            // 3 lies at (76, 290), left of the hub. The seats are painted the other way round, but
            // evenly spread, so every flower still meets one.
            var (x, y) = MathF.SinCos(flower * MathF.Tau / GateFlowers.Count);
            var key = Put($"flower {flower}", Flower(flower), new(290 - Radius * x, 290 - Radius * y), takesHits: true, on: wheel.Object).Object;
            key.LocalAngle = flower * 360f / GateFlowers.Count;       // its head points outwards
            key.Add<FlowerKey>().Sign = flower;
        }
        Put("beak", Beak, new(Middle.X, 205), takesHits: true).Object.Add<FlowerBeak>();
    }

    /// <summary>It points at the flower on top.</summary>
    private static readonly Painting Beak = Cutout.Piece("beak-over-the-wheel", 120, 96, p => p.PutAt(new Sculpture(c =>
    {
        c.Ball(Makings.Glaze(Makings.Navy), new(0, -2.4f, 0), new Vector3(4.6f, 3.6f, 2.4f));
        c.Cut(Makings.Brass.Lit(0.14f), "M-3.4 -1.4C-1.4 -2.4 1.4 -2.4 3.4 -1.4L0 5.4Z", 3.4f, 1);
        foreach (var side in AnimalParts.Sides)
            c.Ball(Makings.White, new(side * 1.9f, -3.2f, 2), 0.8f);
    }).Seen(0, 0), 60, 48, 8, Footing.Free), brightness: 0.95f);

    private static readonly Painting Empty = Cutout.Piece("no-flower-yet", 20, 20, p => p.Later(q => q.Glow(10, 10, 9, new(255, 220, 150), 0.3f)), brightness: 1);

    private static Painting Flower(int number) => Cutout.Piece($"gate-flower-{number}", 104, 104, p => p.PutAt(GateFlowers.Of(number), 52, 50, 4.1f, Footing.Free), brightness: 1);
}
