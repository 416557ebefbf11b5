/*
 * Wires up the duck tiles, the pipe and its valve, and models the pipe. Opening the tiles tells
 * the script that a clue was seen; dropping the wheel on the axle makes it appear, and that wheel
 * is the way into the riddle of ValveBoard. Solving the riddle calls the script, and AtPipe
 * returns the pipe's zoom so that AtSink can hide it later. PipeView.Pipe is static and takes the
 * height of the axle, so that another set can show the same pipe with its axle elsewhere.
 */
using System.Numerics;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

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
        // Stays hidden until the wheel is dropped on the axle. As the valve's view opens from this
        // part, that also keeps the riddle out of reach until then.
        var wheel = pipe.Part(PipeView.Wheel).Hidden();
        var view = ZoomShot(37, wheel, ValveView.Ground);
        axle.Drop(ValveWheel, PipeView.Axle).Says(Line(48)).Sounds(HouseSounds.MetalClang).Plays(0.5f, clip => clip.Appear(wheel))
            .Shows(onPipe).Started.Calls(script.IncreaseCountByDropPiece);
        var turns = new ValveBoard();
        // This has to come before turns.Board is used below: Board is null until the design's
        // Arrange has run.
        valve = Riddle(6, view, turns, tips: 7);
        valve.Solved.Calls(script.BG5_Solving2Completed);
        view.Greets(Play("Valve"));
        turns.Board.Refused.Calls(Hub.ShowAlphaText, "Pell_L10_Springs");
        script.bg5_SolvingManager = valve.Manager;
        return pipe;
    }
}

/// <summary>A copper pipe that lacks its wheel. A duck is cast into it.</summary>
internal sealed class PipeView() : SmallSet(PensionLight.Cellar, Centimetre, above: 4, far: 170)
{
    public const float Centimetre = 11;

    private static readonly PipeView View = new();
    public static Painting Ground { get; } = View.Background("pipe-view");
    public static Painting Wheel { get; } = View.Part("pipe-wheel");

    public static readonly SKRectI Axle = SKRectI.Create(430, 230, 400, 400);

    protected override void Behind(Painter p) => p.Shape(Whole, PensionLight.Slate.Lit(-0.4f));

    protected override void Build(Set set)
    {
        Pipe(set, 0);
        set.Apart("pipe-wheel", PensionThings.ValveWheel, 0, 18, 16, scale: 1.8f);
    }

    /// <param name="axle">Its height in the picture.</param>
    public static void Pipe(Set set, float axle)
    {
        set.Shape(c => c.BrickWall(new(0, 0, -14), columns: 8, rows: 14, new(17, 7.6f), new SKColor(96, 140, 206)));
        set.Shape(c =>
        {
            var copper = Material.Copper;
            // The long pipe keeps its place whatever axle is; the collars, the box, its screws and
            // the duck move with it.
            c.Rod(copper, 7.4f, 7.4f, 0, new(0, -60, 0), new(0, 60, 0));
            foreach (var y in new[] { axle - 29, axle + 23 })
            {
                c.Turned(copper.Lit(0.12f), $"M0 {y + 3}L10.4 {y + 3}L10.4 {y - 3}L0 {y - 3}Z", 0.8f);
                foreach (var at in Circle(8, 10, y))
                    c.Ball(Brass, at, 1.3f);
            }
            c.Block(copper, new(0, axle, 1), new(25, 25, 17), 3);
            c.Block(Brass, new(0, axle, 9), new(22, 22, 4), 1.4f);                    // a lid, screwed on
            foreach (var (x, y) in new[] { (-8f, -8f), (8, -8), (-8, 8), (8, 8) })
                c.Ball(Steel, new(x, axle + y, 11), new Vector3(1.9f, 1.9f, 1.2f));
            // The stub ends at z = 14 and the square head reaches from 13 to 19, so the two
            // overlap. Build hangs the wheel at z = 16, the middle of that head.
            c.Rod(Steel, 4, 4, 0, new(0, axle, 10), new(0, axle, 14));
            c.Block(Steel.Lit(0.2f), new(0, axle, 16), new(4.4f, 4.4f, 6), 0.4f);
            // It swims for whoever looks.
            using (c.At(0, axle - 18.4f, 7.2f, scale: 0.62f))
            {
                // The duck fits between the top of the box at axle - 12.5 and the lower edge of
                // the upper collar at axle - 26. Its middle, at z = 7.2, lies just behind the
                // pipe's front at 7.4, so that about half of it stands out of the copper.
                var cast = copper.Lit(0.2f);
                c.Ball(cast, new(-1.4f, 3, 0), new Vector3(6.4f, 4.2f, 2));
                c.Ball(cast, new(3.6f, -3.4f, 0), new Vector3(3.5f, 3.5f, 2), 1);
                c.Ball(cast, new(7.4f, -3, 0), new Vector3(2, 0.9f, 1), 0.3f);
            }
            c.Rod(copper.Lit(-0.1f), 4, 4, 0, new(-70, axle - 34, -4), new(0, axle - 34, -4));
        });
    }
}
