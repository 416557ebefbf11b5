using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level04;

public sealed partial class Level04Scene
{
    private void AtLift()
    {
        var leverInRoom = lifts.Part(LiftHall.Lever).Hidden();
        var gatesInRoom = lifts.Part(LiftHall.Gates);
        var ride = LeadsOn(lifts.Way("ride", kitchen, 1290, 300, 300, 500), 0).Sounds(HotelSounds.Whirr).Hidden();
        ride.Clicked.Calls(script.FirstInKitchen);
        var lift = ZoomShot(9, lifts.Area("lift", 1290, 250, 300, 550), LiftCabin.Ground);
        var cabin = lift.Group("cabin");
        var goes = StepsOn(7, cabin);
        var lever = lift.Part(LiftCabin.Lever).Hidden();
        var socket = cabin.Spot("socket", 480, 170, 300, 540).Hidden();
        var shut = lift.Part(LiftCabin.Gates);
        var board = ZoomShot(10, lift.Area("gates", 150, 60, 960, 790), GateLock.Ground);
        goes.Automatic().Sounds(HouseSounds.GearTurns).Plays(0.9f, clip => clip.Vanish(shut))
            .Hides(board, gatesInRoom).Shows(socket);
        goes.Drop(Lever, socket).Says(Line(13)).Sounds(HouseSounds.LockNotch).Plays(0.7f, clip => clip.Appear(lever, until: 0.3f))
            .Hides(lift).Shows(leverInRoom, ride).ThenCloses();

        gates = Riddle(3, board, new GateBoard(), tips: 3);
        gates.Manager.CanShowSolvingCanvas = true;
        gates.Solved.Calls(script.BG2_SolvingSolved);
        board.Greets(Line(12));
    }
}

/// <summary>The lift. A lever is missing, and seven gates are not.</summary>
internal sealed class LiftCabin() : CloseUp(HotelLight.Lifts)
{
    private static readonly SKRect Cabin = new(150, 60, 1110, 900);
    private static readonly LiftCabin View = new();
    public static Painting Ground { get; } = View.Background("lift-cabin");
    public static Painting Lever { get; } = View.Part("lift-cabin-lever");
    public static Painting Gates { get; } = View.Part("lift-cabin-gates");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Shape(Whole, HotelMaterials.Gold.Lit(-0.1f), upright: true);
            p.Form(Cabin.Shrink(-24), HotelMaterials.Gold, 20);
            p.Shape(Cabin, HotelMaterials.Mahogany.Lit(0.1f), upright: true);
            for (var i = 0; i < 3; i++)
                p.Panel(new SKRect(190 + i * 300, 120, 470 + i * 300, 700), HotelMaterials.Mahogany.Lit(0.14f), 16);
            p.Form(new SKRect(150, 740, 1110, 900), HotelMaterials.Plush, 4);
            p.Hollow(Cabin, 90, strength: 0.7f);
            p.Plate(new SKRect(500, 190, 760, 700), HotelMaterials.Gold, 40, 10);
            p.Fill(new SKRect(606, 300, 654, 640), Tone.Shade, 22);
            for (var i = 0; i < 5; i++)
                p.Text($"{4 - i}", 712, 340 + i * 74, 42, new(104, 56, 34));
            p.Engrave("game-icons:cook", 552, 624, 50, new(104, 56, 34), 0, 2);
            p.Ball(630, 246, 18, new(new(255, 214, 120), Grain.None));
            p.Later(q => q.Glow(630, 100, 420, new(255, 206, 120), 0.35f));
        });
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
        p.Panel(Whole.Shrink(-30), HotelMaterials.GreenMarble, 20);
        p.Hollow(Whole, 90);
    });
}
