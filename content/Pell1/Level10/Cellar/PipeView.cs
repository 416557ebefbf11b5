using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level10;

public sealed partial class Level10Scene
{
    private ZoomShot AtPipe(Place free)
    {
        ZoomShot(35, free.Area("duck tiles", 956, 240, 240, 80), DucksView.Ground).Greets(Line(50))
            .Opened.Calls(script.BG5_SolvingTwoClueViewed);
        var onPipe = free.Part(CellarRoom.WheelOnThePipe).Hidden();
        var pipe = ZoomShot(36, free.Area("pipe", 1010, 336, 170, 180), PipeView.Ground);
        var axle = StepsIn(31, pipe);
        var wheel = pipe.Part(PipeView.Wheel).Hidden();
        var view = ZoomShot(37, wheel, ValveView.Ground);
        axle.Drop(ValveWheel, PipeView.Axle).Says(Line(48)).Sounds(HouseSounds.MetalClang).Plays(0.5f, clip => clip.Appear(wheel))
            .Shows(onPipe).Started.Calls(script.IncreaseCountByDropPiece);
        var turns = new ValveBoard();
        valve = Riddle(6, view, turns, tips: 7);
        valve.Solved.Calls(script.BG5_Solving2Completed);
        view.Greets(Play("Valve"));
        turns.Board.Refused.Calls(Hub.ShowAlphaText, "Pell_L10_Springs");
        script.bg5_SolvingManager = valve.Manager;
        return pipe;
    }
}

/// <summary>A copper pipe that lacks its wheel. A duck is cast into it.</summary>
internal sealed class PipeView() : CloseUp(PensionLight.Cellar)
{
    private static readonly PipeView View = new();
    public static Painting Ground { get; } = View.Background("pipe-view");
    public static Painting Wheel { get; } = View.Part("pipe-wheel");

    public static readonly SKRectI Axle = SKRectI.Create(430, 230, 400, 400);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p => Pipe(p, 430));
        s.Apart("pipe-wheel", p => p.Put(PensionThings.ValveWheel, 630, 640, 420, Footing.Hanging));
    }

    /// <param name="axle">Its height in the picture.</param>
    public static void Pipe(Painter p, float axle)
    {
        p.Blocks(Whole, Material.Brick.Of(new(142, 82, 66)), 250, 112, 9);
        p.Pipe(630, -40, 630, 900, 170, Material.Copper);
        foreach (var y in new[] { axle - 370, axle + 290 })
            p.Form(new SKRect(510, y, 750, y + 70), Material.Copper.Lit(0.1f), 14);
        p.Ball(630, axle, 150, Material.Copper.Lit(0.06f));
        p.Engrave("game-icons:duck", 630, axle - 200, 84, new(96, 42, 30), 0, 4);
        p.Form(new SKRect(596, axle - 34, 664, axle + 34), Material.Steel.Lit(0.2f), 6);
    }
}
