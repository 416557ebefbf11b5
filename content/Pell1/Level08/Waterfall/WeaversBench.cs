/*
 * Runs the basket weaving at the waterfall and draws its three close-ups. A vine dropped on the
 * bench makes the rim, sticks dropped on the frame bring up the notches, the riddle is solved on
 * them, and the finished basket can then be taken. AtWeaversBench wires these steps to the script
 * and keeps the small picture in the room in step with them. The three scenery classes share
 * boards, hoops and scale where the same bench is seen again.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;
using static BrindleCove.Content.Pell1.Level08.GardenMaterials;

namespace BrindleCove.Content.Pell1.Level08;

public sealed partial class Level08Scene
{
    private void AtWeaversBench()
    {
        // What lies on the bench in the room, both hidden at first: the ring appears with the
        // vine, BasketIsDone swaps it for the basket, and taking the basket hides that as well.
        var (ring, done) = (waterfall.Part(WaterfallRoom.FrameOnBench).Hidden(),
            waterfall.Part(WaterfallRoom.BasketOnBench).Hidden());
        // The three close-ups share this one area. Those of the frame and the finished basket
        // start hidden, so at first a click here leads to the bench.
        var place = SKRectI.Create(1490, 744, 206, 180);
        var bench = ZoomShot(39, waterfall.Area("weaver's bench", place), WeaversBench.Ground);
        var bend = StepsIn(34, bench);
        // The hoops are given by their middle, so half of 220 is taken off: the one at 150, 190
        // answers from 40 to 260 across and from 80 to 300 down.
        foreach (var (x, y) in WeaversBench.Hoops)
            bench.Area($"hoop at {x}", x - 110, y - 110, 220, 220).Says("Pell_L8_Hoops");
        var hoop = bench.Part(WeaversBench.BenchVine).Hidden();
        // The vine has to come first; sticks are turned away here with a line of their own.
        bend.Drop(Vine, WeaversBench.Hoop).Says(Line(50)).Refuses("Pell_L8_RimFirst", Sticks).Sounds(HouseSounds.Cloth)
            .Plays(0.9f, clip => clip.Appear(hoop))
            .Shows(ring).Completed.Calls(script.Bg4BambooSolvingOpen);

        var frame = ZoomShot(40, waterfall.Area("weaving frame", place).Hidden(), BasketRim.Ground).Refuses("Pell_L8_SticksOnly");
        var lay = StepsIn(38, frame);
        var empty = frame.Part(BasketRim.FrameRing);
        var notches = frame.Group("notches").Hidden();
        // The painted empty ring goes as the notches come, so that the live board takes its place
        // and the two do not show at once.
        lay.Drop(Sticks, SKRectI.Create(36, 90, 1130, 690)).Says(Line(51)).Sounds(InterfaceSounds.WoodKnock).Hides(empty)
            .Shows(notches).Completed.Says("Pell_L8_How_Notches");
        var basket = new BasketBoard();
        weaving = Riddle(5, notches, basket, tips: 8);
        // A refused move on the board says why, while solving the riddle goes to the script.
        basket.Board.Refused.Calls(Hub.ShowAlphaText, "Pell_L8_WrongNotches");
        weaving.Solved.Calls(script.Bg4BambooSolvingCompleted);
        weaving.Clue(Zoom(27).Opened).Or(Panel(6).Opened).KnownAs("IsclueViewedInBamboo");

        var finished = ZoomShot(36, waterfall.Area("finished basket", place).Hidden(), FinishedBasket.Ground);
        // Taking the basket makes two calls to the script, CageCollect first.
        finished.Collectable(Basket, FinishedBasket.Basket).Hides(done).Taken.Calls(script.CageCollect)
            .Calls(script.CageCollectAndFruitCollect);
        (script.bambooSolvingZsCloseBtn, script.bambooSolvingRopeDragAfterOpenBtn,
            script.bambooSolvingCompletedBtnOpen) = (bench.Trigger.Object, frame.Trigger.Object, finished.Trigger.Object);
        // The script's signal, not the riddle itself, changes the picture in the room.
        script.BasketIsDone.Hides(ring).Shows(done);
    }
}

/// <summary>A bottom without a rim, and hoops beside it.</summary>
internal sealed class WeaversBench() : WaterfallNear(centimetre: 15, above: 78, far: 260)
{
    public static readonly SKRectI Hoop = SKRectI.Create(300, 180, 660, 520);

    /// <summary>
    /// Middles in picture pixels. Build draws the hoops from this list and the scene lays its areas
    /// over them, so a hoop moved here stays clickable.
    /// </summary>
    public static readonly (int X, int Y)[] Hoops = [(150, 190), (1110, 230), (1130, 640)];

    private static readonly WeaversBench View = new();
    public static Painting Ground { get; } = View.Background("weavers-bench-close-up");
    public static Painting BenchVine { get; } = View.Part("bench-vine");

    /// <summary>The bench itself: boards, shavings.</summary>
    internal static void Top(Set set)
    {
        set.Boards(Ash.Of(new(170, 146, 112)) with { Carved = 1.4f }, 0, 3, 0, 96, 74, boards: 6);
        set.Shape(c =>
        {
            // Shavings are scattered without dice: the fraction of i times a constant spreads them
            // over 90 by 56 units, within the boards. The first lands at -36, -11.2 and the second
            // at about 19.6, 12.
            for (var i = 0; i < 9; i++)
            {
                var (x, z) = (90 * ((i * 0.618f + 0.1f) % 1 - 0.5f), 56 * ((i * 0.414f + 0.3f) % 1 - 0.5f));
                using (c.At(x, 2.4f, z, i * 47))
                    c.Rod(Glaze(WaterfallThings.Bamboo.Lit(i % 3 * 0.1f - 0.2f)), 0.4f, 0.4f, 0, new(-2, 0, 0), new(2, 0, 0));
            }
        });
    }

    protected override void Build(Set set)
    {
        Top(set);
        set.Put(WaterfallThings.Woven, 0, 2.6f, 0.6f, scale: 1.24f);
        set.Shape(c =>
        {
            // Pixels become units here: 630, 430 is the origin and 15 the scale, which must equal
            // the centimetre given to the base class. The hoop at 1110, 230 thus lies at 32,
            // -13.3. Two rings, one unit apart in height, make up one hoop.
            foreach (var (i, (x, y)) in Hoops.Index())
                for (var turn = 0; turn < 2; turn++)
                    c.Hoop(Ash.Of(new SKColor(142, 108, 70).Lit(turn * 0.16f + i % 2 * 0.06f)), 1.6f - turn, 7 - turn * 0.4f,
                        0.8f, (x - 630) / 15f, (y - 430) / 15f);
        });
        set.Put(Finds.Yarn, -31, 3, 17, turn: 20, scale: 0.9f);
    }

    /// <summary>
    /// The vine is a layer and not part of the ground, so that the scene can hide it and let it
    /// appear after the drop.
    /// </summary>
    protected override void Air(Scenery s) => s.Apart("bench-vine", p => p.Put(TunnelThings.Vine, 630, 710, 540, Footing.Lying));
}

/// <summary>The rim, with twelve notches like a clock.</summary>
internal sealed class BasketRim() : WaterfallNear(centimetre: 15, above: 78, far: 260)
{
    private static readonly BasketRim View = new();
    public static Painting Ground { get; } = View.Background("weaving-frame-close-up");
    public static Painting FrameRing { get; } = View.Part("frame-ring");

    protected override void Build(Set set) => WeaversBench.Top(set);

    /// <summary>
    /// Copied from 0, 0 at full size, so that a pixel of the board's plate is a pixel of the
    /// close-up.
    /// </summary>
    protected override void Air(Scenery s) => s.Apart("frame-ring", p => p.Copy(BasketBoard.Plate, 0, 0, 1));
}

/// <summary>Done. It even has handles.</summary>
internal sealed class FinishedBasket() : WaterfallNear(centimetre: 18, above: 20)
{
    private static readonly FinishedBasket View = new();
    public static Painting Ground { get; } = View.Background("finished-basket-close-up");
    public static Painting Basket { get; } = View.Part("finished-basket");

    protected override void Build(Set set)
    {
        set.Boards(Ash.Of(new(170, 146, 112)) with { Carved = 1.4f }, 0, 16, 2, 78, 40, boards: 5);
        set.Put(Finds.Yarn, -25, 16, 2, turn: 20, scale: 1.25f);
        set.Put(WaterfallThings.Sticks, 22, 15, 5, nod: 90, roll: 70, scale: 0.8f);
        set.Shape(c =>
        {
            // The second hoop is raised by 1.4, since it lies across the first; the third lies
            // apart and is down at 15 again.
            foreach (var (i, (x, z)) in new[] { (8f, -9f), (10, -8), (-6, -11) }.Index())          // hoops that were left over
                c.Hoop(Ash.Of(new SKColor(142, 108, 70).Lit(i * 0.12f)), 15 - i % 2 * 1.4f, 8 - i * 0.6f, 0.8f, x, z);
        });
        // The basket stands on the boards as its own layer, so the ground is still complete once
        // it has been taken.
        set.Apart("finished-basket", WaterfallThings.Basket, 0, 16, 2, scale: 1.25f);
    }
}
