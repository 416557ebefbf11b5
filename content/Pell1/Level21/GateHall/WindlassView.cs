/*
 * Runs the windlass that opens the gate, from the hunt for three gears to the turning crank.
 * AtWindlass hangs the found gears on their pegs, sets up the lock in which they are placed, and
 * then shows a meshing train whose crank can be turned. Turning it closes the close-up and shows a
 * hidden area, on which RaiseGate plays the gate's rise and opens the threshold. GearsBoard holds
 * the places and radii, and the close-up, the model in WindlassView and the puzzle all read them,
 * so they stay aligned.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_21;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level21;

public sealed partial class Level21Scene
{
    private void AtWindlass()
    {
        var windlass = ZoomShot(29, gateHall.Area("windlass", GateHallRoom.Windlass), WindlassView.Ground);
        var (pegs, turn) = (StepsIn(18, windlass), StepsIn(20, windlass));
        var hanging = windlass.Group("gears on their pegs");
        // Draws the five gears that are there from the start. Those of radius 80 and 56 fit no
        // axle and go straight on the close-up, so they stay on their pegs when the hanging group
        // is hidden. The others leave with the group, because the train shows them on their axles.
        foreach (var (x, y, radius, axle) in GearsBoard.Gears)
            if (radius is not (64 or 98 or 110))
                On(axle < 0 ? windlass : hanging, GearsBoard.Look(radius), x, y);
        (int Item, int Radius, Action Laid)[] found = [(SmallGear, 64, script.Solvingpiece_one_drag), (SunGear, 98, script.Solvingpiece_two_drag), (LargeGear, 110, script.Solvingpiece_three_drag)];
        // Covers the same rectangle as the lower board in the model, 20 to 1240 by 616 to 870, so
        // a gear may be dropped anywhere on it.
        var board = windlass.Spot("board of pegs", 20, 616, 1220, 254);        // each finds its own peg
        foreach (var (item, radius, laid) in found)
        {
            // The radius serves as the key of a gear. Radii must stay unique, and First throws if
            // none matches.
            var (x, y, _, _) = GearsBoard.Gears.First(gear => gear.Radius == radius);
            var gear = On(hanging, GearsBoard.Look(radius), x, y).Hidden();
            pegs.Drop(item, board).Says(Line(41)).Sounds(HouseSounds.LockNotch).Shows(gear).Started.Calls(laid);
        }
        gears = Lock(4, windlass, new GearsBoard(), script.afterCompletedMechanismSolving, tips: 4);
        // Starts hidden, and its object goes to the script on the next line.
        gears.Hidden();
        script.GearCase = gears.Object;

        var train = windlass.Group("gears that mesh").Hidden();
        // An array, because the loops, the far view and the clip all need the very same wheels, in
        // the order in which they mesh.
        Thing[] all = [.. GearsBoard.Train.Select(gear => On(train, GearsBoard.Look(gear.Radius), (int)gear.Place.X, (int)gear.Place.Y))];
        for (var i = 0; i < all.Length; i++)
        {
            var wheel = all[i].Object.Add<Cogwheel>();
            wheel.Teeth = HallFinds.TeethOf(GearsBoard.Train[i].Radius);
            // Each wheel is tied to the one before, which already has its Cogwheel because the
            // loop runs from the crank onwards.
            if (i > 0)
                wheel.TurnWith(all[i - 1].Object.Require<Cogwheel>());
        }
        var crank = On(train, WindlassView.Crank, (int)GearsBoard.Train[0].Place.X, (int)GearsBoard.Train[0].Place.Y);
        gateHall.BehindFromAfar(new(windlass, hanging.Object), SKRectI.Create(44, 57, 1157, 518), SKRectI.Create(1112, 596, 166, 84), things: [.. all, crank]);
        // Comes before the click on the crank, since the crank belongs to the train and cannot be
        // seen until that is shown.
        turn.Automatic().Hides(hanging).Shows(train);

        // Has to be set before RaiseGate is called below, because that method reads the field
        // while it wires its step.
        threshold = gateHall.Area("threshold", GateHallRoom.Way).Refuses("Pell_L21_WantsAStep").Hidden();
        threshold.Clicked.Calls(script.ShowDynamicPopUp);
        var rises = gateHall.Area("gate that rises", GateHallRoom.Way).Hidden();
        turn.Click(crank).Sounds(HallSounds.Winch).Plays(2.4f, clip =>
        {
            const float once = 400;
            clip.Spin(crank, -once, 0, 2.2f, Ease.InOutSine);
            // Neighbours turn opposite ways, and each angle is scaled by 70 / radius so that the
            // rims move equally far. The first wheel turns -400 with the crank, the second 400 *
            // 70 / 90 = 311, the third -583. One length and one easing for all keep the teeth
            // together throughout.
            for (var i = 0; i < all.Length; i++)
                clip.Spin(all[i], (i % 2 == 0 ? -once : once) * GearsBoard.Train[0].Radius / GearsBoard.Train[i].Radius, 0, 2.2f, Ease.InOutSine);
        }).Hides(windlass).Shows(rises).ThenCloses(0.3f).Started.Calls(script.GateRises);
        RaiseGate(rises);
    }

    /// <summary>
    /// Hangs the step on an area that the crank's step shows, so the gate moves in the hall and not
    /// behind the close-up.
    /// </summary>
    private void RaiseGate(Thing rises)
    {
        var (gate, net) = (gateHall.Shutter(GateHallRoom.GateDown), gateHall.Part(GateHallRoom.NetOfLight));
        // The gate rises from 0.8 to 3 and the clang falls on its stop. The threshold can be used
        // after that.
        StepsOn(38, rises).Automatic().Sounds(HallSounds.Winch)
            .Plays(3.4f, clip => clip.Raise(gate, 0.8f, 3).Fade(net, 0, 1, 3).At(3, Sound(HouseSounds.MetalClang).Play)).Hides(gate, net, rises, gateFromAfar).Shows(threshold).Started.Says(Line(35));
    }

    /// <summary>A picture about a place of a close-up.</summary>
    private static Thing On(Place place, Painting look, int x, int y) => place.Part(look, x - look.Width / 2, y - look.Height / 2);
}

/// <summary>A case of gears, and a board with eight pegs below it.</summary>
internal sealed class WindlassView() : HallView(1176, 600, HallFinds.Unit, above: 0, far: 520)
{
    /// <summary>
    /// Turns the pixel places of the close-up into model space, so Build can use the numbers of
    /// GearsBoard as they are. It stands before View so that it is ready for Build.
    /// </summary>
    private static readonly Elevation Plan = new(HallFinds.Unit);

    private static readonly WindlassView View = new();
    public static Painting Ground { get; } = View.Background("windlass-near");

    /// <summary>It turns about its middle.</summary>
    public static Painting Crank { get; } = Cutout.Piece("crank-of-the-windlass", 340, 340, p => p.PutAt(new Sculpture(c =>
    {
        // The hub is drawn at 170, 170, the middle of the 340 square. Off centre, the crank would
        // swing around when spun.
        c.Ball(Brass, new(0, 0, 3), new Vector3(4.4f, 4.4f, 3));
        c.Rod(HallClay.Iron.Lit(0.16f), 2.6f, 2, 0, new(0, 0, 4), new(0, -18, 5));
        c.Ball(Glaze(new(206, 66, 56)), new(0, -18.4f, 7), new Vector3(3.6f, 3.6f, 4));
    }).Seen(0, 0), 170, 170, HallFinds.Unit, Footing.Free), brightness: 1);

    protected override void Build(Set set) => set.Shape(c =>
    {
        var frame = HallClay.Wood.Lit(0.1f);
        Plan.Slab(c, Glaze(new(64, 128, 164)), new SKRect(34, 44, 1226, 588), -8, -5, 0.8f);
        c.Sign(Glaze(new(74, 140, 176)), "anchor", Plan.At(560, 330, -5), 46, 1);
        foreach (var edge in new[] { new SKRect(10, 20, 1250, 56), new(10, 572, 1250, 608), new(10, 20, 46, 608), new(1214, 20, 1250, 608) })
            Plan.Slab(c, frame, edge, -8, 2, 1.4f);
        Plan.Slab(c, frame.Lit(0.1f), new SKRect(20, 616, 1240, 870), -8, -4, 1.4f);
        foreach (var (x, y) in new[] { (70, 80), (1190, 80), (70, 548), (1190, 548) })
            c.Screw(Plan.At(x, y, -5), 2);
        foreach (var axle in GearsBoard.Axles)
        {
            Plan.Disc(c, Brass.Lit(-0.2f), axle.X, axle.Y, 22, -5, -4, 0.4f);
            Plan.Disc(c, Brass.Lit(0.1f), axle.X, axle.Y, 10, -5, -0.4f, 0.5f);
        }
        foreach (var (x, y, radius, _) in GearsBoard.Gears)
        {
            Plan.Disc(c, frame.Lit(-0.16f), x, y, radius * 0.97f, -5, -3.5f, 0.3f);        // its shadow has stayed on the board
            Plan.Disc(c, Brass, x, y, 8, -4, -0.4f, 0.5f);
        }
        // The chains hang 60 to either side of the last wheel, which is its radius, so they touch
        // its rim. Change both together.
        var (last, _) = GearsBoard.Train[^1];
        foreach (var side in AnimalParts.Sides)
            c.Chain(HallClay.Iron.Lit(0.2f), 1.9f, Plan.At(last.X + side * 60, last.Y, -4), Plan.At(last.X + side * 60, 20, -4));
    });
}

/// <summary>Six axles between the gear of a crank and that of a chain. A gear fits where it just touches both neighbours.</summary>
public sealed class GearsBoard : SolvingDesign
{
    /// <summary>
    /// The distance between neighbours equals the sum of their radii, to within a pixel: from the
    /// crank at (150, 430) to the first axle is 159.8, and 70 + 90 = 160. Moving an axle or
    /// changing a radius breaks this. Train is built from Axles and Gears, so it must stay below
    /// them, and it needs a gear for each axle.
    /// </summary>
    internal static readonly SKPoint[] Axles = [new(277, 333), new(414, 348), new(564, 297), new(732, 342), new(886, 392), new(950, 270)];

    /// <summary>On their pegs, each with its radius and the axle that it fits. Two fit nowhere.</summary>
    internal static readonly (int X, int Y, int Radius, int Axle)[] Gears =
        [(170, 720, 110, 2), (382, 720, 98, 4), (574, 720, 90, 0), (748, 720, 80, -1), (896, 664, 64, 3), (896, 778, 48, 1), (1022, 656, 56, -1), (1022, 756, 40, 5)];

    /// <summary>From the crank to the chain, once all mesh.</summary>
    internal static readonly (SKPoint Place, int Radius)[] Train =
        [(new(150, 430), 70), .. Axles.Select((axle, i) => (axle, Gears.First(gear => gear.Axle == i).Radius)), (new(985, 176), 60)];

    /// <summary>Three of them have been something else.</summary>
    internal static Painting Look(int radius)
    {
        // Leaves a margin for the teeth: radius 64 gives 140 + 16 = 156. The pale colour at the
        // end of the inner switch is for 70 and 60, the fixed wheels of crank and chain.
        var size = (int)(radius * 2.2f) + 16;
        var gear = radius switch
        {
            64 => HallFinds.SmallGear, 98 => HallFinds.SunGear, 110 => HallFinds.LargeGear,
            _ => new(c => HallFinds.Gear(c, Glaze(radius switch
            {
                40 => new(250, 206, 100), 48 => new(112, 190, 146), 56 => new(206, 136, 196), 80 => new(236, 120, 84), 90 => new(246, 170, 72), _ => new(226, 232, 236),
            }), radius)),
        };
        return Cutout.Piece($"gear-of-{radius}", size, size, p => p.PutAt(gear.Seen(0, 0), size / 2f, size / 2f + radius + 0.7f * HallFinds.Unit, HallFinds.Unit, Footing.Free), brightness: 1);
    }

    protected override void Arrange()
    {
        Put(WindlassView.Ground);        // over the gears that hang there before all are found
        var board = Field.Add<GearTrain>();
        (board.Marker, board.AudioManager, board.WinSound) = (LevelManager_21.GearsBoardSolved, Audio(HouseSounds.LockNotch, InterfaceSounds.SmallClick), Use(HouseSounds.GearTurns));
        (board.Axles, board.First, board.Last, board.Delay) = (Axles.Length, Wheel("gear of the crank", Train[0]), Wheel("gear of the chain", Train[^1]), 2);
        // Axles come first, as slots 0 to 5, and pegs follow as 6 to 13. Home and Answer below
        // count on this order. The closest two places are 100 apart, so squares of 90 do not
        // overlap.
        foreach (var (i, axle) in Axles.Index())
            Touchable($"axle {i}", axle, 90, 90).Add<Slot>();
        foreach (var (i, gear) in Gears.Index())
            Touchable($"place {i}", new(gear.X, gear.Y), 90, 90).Add<Slot>();
        // Home is the peg's slot. Gear 98, at index 1, starts in slot 7 and belongs on axle 4.
        // Gear 80 fits no axle, so its answer is its own peg, slot 9, and it is marked as free to
        // stand anywhere.
        foreach (var (i, (x, y, radius, axle)) in Gears.Index())
        {
            var piece = Wheel($"gear {radius}", (new(x, y), radius)).Object.Add<Card>();
            // A square of 0.7 radius has its corners at 0.99 radius, inside the wheel however it
            // turns. Radius 64 gives a middle of 78 and a half of 44, so the grip runs from 34 to
            // 122.
            var (middle, half) = (Look(radius).Width / 2, radius * 7 / 10);        // it turns, and its corners would cover the next axle
            Grip(piece.Object, new(middle - half, middle - half, middle + half, middle + half));
            (piece.Home, piece.Answer, piece.StandsAnywhere) = (Axles.Length + i, axle < 0 ? Axles.Length + i : axle, axle < 0);
            Glows(piece, Knobs.Halo("gear-picked", 90, new(255, 204, 112)));
        }
    }

    private Cogwheel Wheel(string name, (SKPoint Place, int Radius) gear)
    {
        // Teeth follow from the radius, as they do for the train in AtWindlass, so a gear has the
        // same count in both places.
        var wheel = Put(name, Look(gear.Radius), gear.Place).Object.Add<Cogwheel>();
        wheel.Teeth = HallFinds.TeethOf(gear.Radius);
        return wheel;
    }
}
