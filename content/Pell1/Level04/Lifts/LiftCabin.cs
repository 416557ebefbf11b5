/*
 * Wires the lift as a place to look into, and paints its cabin and the wall behind the gate
 * puzzle. AtLift nests two close-ups: the lift, and within it the board that holds the GateBoard
 * lock. Two steps follow in order: the gates vanish and uncover the socket, then the lever is
 * dropped there and the lift gives way to the ride. Gates and lever each have one picture in the
 * hall and one in the cabin, and the steps must change both.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level04;

public sealed partial class Level04Scene
{
    private void AtLift()
    {
        var leverInRoom = lifts.Part(LiftHall.Lever).Hidden();
        var gatesInRoom = lifts.Part(LiftHall.Gates);
        // It covers nearly the same ground as the lift's own area, so it stays hidden until the
        // last step hides that area and shows this one.
        var ride = LeadsOn(lifts.Way("ride", kitchen, 1290, 300, 300, 500), 0).Sounds(HotelSounds.Whirr).Hidden();
        ride.Clicked.Calls(script.FirstInKitchen);
        var lift = ZoomShot(9, lifts.Area("lift", 1290, 250, 300, 550), LiftCabin.Ground).Refuses("Pell_L4_LiftIsFree", Coin);
        var cabin = lift.Group("cabin");
        var goes = StepsOn(7, cabin);
        var lever = lift.Part(LiftCabin.Lever).Hidden();
        var socket = cabin.Spot("socket", 480, 170, 300, 540).Hidden();
        var shut = lift.Part(LiftCabin.Gates);
        var board = ZoomShot(10, lift.Area("gates", 150, 60, 960, 790), GateLock.Ground);
        // The socket appears in the same step that takes away the gates and the way to their
        // puzzle, so there is nowhere to drop the lever while the gates are in front.
        goes.Automatic().Sounds(HouseSounds.GearTurns).Plays(0.9f, clip => clip.Vanish(shut))
            .Hides(board, gatesInRoom).Shows(socket);
        goes.Drop(Lever, socket).Says(Line(13)).SaysFirst("Pell_L4_GatesFirst").Sounds(HouseSounds.LockNotch)
            .Plays(0.7f, clip => clip.Appear(lever, until: 0.3f))
            .Hides(lift).Shows(leverInRoom, ride).ThenCloses();

        gates = Lock(3, board, new GateBoard(), script.BG2_SolvingSolved, tips: 3);
        board.Greets(Line(12));
    }
}

/// <summary>The lift. A lever is missing, and seven gates are not.</summary>
internal sealed class LiftCabin() : SmallSet(HotelLight.Lifts, centimetre: 9, above: 6, far: 230)
{
    private static readonly SKRect Cabin = new(150, 60, 1110, 900);
    private static readonly Material Wood = HotelMaterials.Mahogany.Lit(0.16f), Gold = new(new(196, 150, 88), Grain.None, Gloss: 0.5f);
    /// <summary>
    /// Static members are filled in the order of the text: this one must stand above the three
    /// pictures, which call it, and below the rectangle and materials used in painting them.
    /// </summary>
    private static readonly LiftCabin View = new();
    public static Painting Ground { get; } = View.Background("lift-cabin");
    public static Painting Lever { get; } = View.Part("lift-cabin-lever");
    public static Painting Gates { get; } = View.Part("lift-cabin-gates");

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            c.Block(Wood.Lit(-0.3f), new(0, 0, -42), new(132, 120, 2), 0.4f);
            foreach (var x in new[] { -38f, 0, 38 })                             // the cabin, panelled to the ceiling
            {
                c.Block(Wood, new(x, -6, -40), new(34, 76, 3), 1.6f);
                c.Block(Wood.Lit(0.12f), new(x, -6, -38.6f), new(26, 66, 3), 2);
            }
            foreach (var side in new[] { -1, 1 })
                c.Block(Wood.Lit(-0.1f), new(side * 62, 0, -22), new(4, 120, 42), 1);
            c.Block(HotelMaterials.Plush, new(0, 46, -30), new(122, 12, 30), 5);
            // Taking 52.5 spreads the eight studs evenly from -52.5 to 52.5. Their depth of -15 is
            // the front face of the seat, whose middle is at -30 and which is 30 deep.
            for (var i = 0; i < 8; i++)
                c.Ball(Gold, new(i * 15 - 52.5f, 45, -15), new Vector3(1.2f, 1.2f, 0.7f));
            foreach (var side in new[] { -1, 1 })
                c.Rod(Gold, 1.6f, 1.6f, 0, new(side * 20, 33, -34), new(side * 58, 33, -34));
        });
        set.Shape(c =>
        {
            foreach (var side in new[] { -1, 1 })                                // the brass gate posts
            {
                // With a middle at 62 and a width of 15, the inner edge is at 54.5. At 9 pixels to
                // the centimetre that is about 490 from the middle of the picture, just outside
                // the 480 of Cabin.
                c.Block(HotelMaterials.Gold.Lit(-0.1f), new(side * 62, 0, 0), new(15, 120, 6), 2);
                c.Block(HotelMaterials.Mahogany, new(side * 63, 0, 2.6f), new(7, 106, 2), 1);
                for (var y = -50; y <= 50; y += 20)
                    c.Ball(HotelMaterials.Gold.Lit(0.1f), new(side * 63, y, 3.8f), new Vector3(1.6f, 1.6f, 0.8f));
                c.Rod(Gold, 2, 2, 0, new(side * 54, -60, 3), new(side * 54, 60, 3));
            }
            c.Block(HotelMaterials.Gold, new(0, -46, 0), new(130, 9, 6), 2);
            c.Rod(HotelMaterials.Gold.Lit(0.1f), 1, 1, 0, new(-54, -43, 3.4f), new(54, -43, 3.4f));
            c.Block(Gold, new(0, 2, -34), new(31, 62, 4), 3.4f);
            c.Block(Makings.Dark, new(0, 4, -32.6f), new(5, 40, 3), 1.6f);
            c.Bolts(Steel, new(0, 2, -31.8f), 25, 56, 1);
            // The numbers run downwards, from 4 at height -10 to 0 at 26, alongside the slot.
            for (var i = 0; i < 5; i++)
                c.Raise(Wood.Lit(-0.3f), $"{4 - i}", new(9, -10 + i * 9, -31.8f), 5.6f);
            c.Ball(new(new(255, 222, 140), Grain.None) { Glow = 0.8f }, new(0, -23, -31), 2.4f);
        });
    }

    protected override void Air(Scenery s)
    {
        s.OnBack(p => p.Engrave("game-icons:cook", 560, 574, 44, new(104, 56, 34), 0, 2));
        // The names given to Apart must match those asked for by Part above. Lever and gates are
        // kept off the background so that AtLift can show and hide them.
        s.Apart("lift-cabin-lever", p => p.Put(HotelItems.LiftLever, 630, 560, 340, Footing.Hanging));
        s.Apart("lift-cabin-gates", p => LiftHall.FoldingGates(p, Cabin with { Bottom = 856 }));
    }
}

/// <summary>What is seen between the gates.</summary>
internal sealed class GateLock() : CloseUp(HotelLight.Lifts)
{
    public static Painting Ground { get; } = new GateLock().Background("gate-lock");

    protected override void Arrange(Scenery s) => s.OnBack(p =>
    {
        // The panel is 30 pixels larger than the picture on each side, which keeps its rim out of
        // sight; the shading then darkens the edges that are seen.
        p.Panel(Whole.Shrink(-30), HotelMaterials.GreenMarble, 20);
        p.Hollow(Whole, 90);
    });
}
