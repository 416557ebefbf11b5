using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Level08.GardenMaterials;

namespace BrindleCove.Content.Pell1.Level08;

public sealed partial class Level08Scene
{
    private void Motor()
    {
        var (wheelFar, pipeFar) = (tunnel.Part(TunnelRoom.MotorWheel).Hidden(), tunnel.Part(TunnelRoom.MotorExhaust).Hidden());
        ropeFar = tunnel.Part(TunnelRoom.RopeFromMotor).Hidden();
        var coverFar = tunnel.Part(TunnelRoom.MotorTarpaulin);
        var view = ZoomShot(5, tunnel.Area("motor", 214, 600, 344, 226), GardenMotorNear.Ground).Stays();
        var machine = view.Framed("machine");
        var steps = StepsOn(3, machine.Group("steps of the motor"), inOrder: true);
        machine.Area("engine", GardenMotorNear.At(new(440, 350, 680, 545))).Says("Pell_L8_Engine");
        machine.Area("saddle", GardenMotorNear.At(new(590, 200, 790, 290))).Says("Pell_L8_Saddle");
        machine.Area("handlebars", GardenMotorNear.At(new(160, 90, 350, 240))).Says("Pell_L8_Handlebars")
            .Refuses("Pell_L8_MuteHorn", HornBall);
        ropeNear = machine.Part(GardenMotorNear.NearRope).Says("Pell_L8_RopeToBed").Hidden();
        var (wheel, pipe, chain, plug, key) = (machine.Part(GardenMotorNear.NearWheel).Hidden(),
            machine.Part(GardenMotorNear.NearExhaust).Hidden(), machine.Part(GardenMotorNear.NearChain).Hidden(),
            machine.Part(GardenMotorNear.NearPlug).Hidden(), machine.Part(GardenMotorNear.NearKey).Hidden());
        var (drill, hook) = (machine.Part(GardenMotorNear.NearLeverDrill), machine.Part(GardenMotorNear.NearLeverHook).Hidden());
        var wedge = machine.Part(GardenMotorNear.NearWedge);
        machine.Area("signs", GardenMotorNear.At(new(840, 290, 990, 500))).Says("Pell_L8_WhatItDoes");
        var pull = machine.Area("lever", GardenMotorNear.At(new(840, 290, 990, 500))).Hidden();
        var (fork, exhaust, links, socket, keyhole) = (Hole("fork", GardenMotor.Fork), Hole("exhaust", GardenMotor.Exhaust),
            Hole("chain", GardenMotor.Chain), Hole("socket", GardenMotor.Plug), Hole("keyhole", GardenMotor.Key));
        var (noWheel, noPipe, dry, noPlug) = (Lacks("empty fork", GardenMotor.Fork, 9),
            Lacks("no exhaust", GardenMotor.Exhaust, 10), Lacks("dry chain", GardenMotor.Chain, 11),
            Lacks("no plug", GardenMotor.Plug, 12));
        dry.Refuses("Pell_L8_TightGun", GreaseGun);
        var stays = machine.Over(GardenMotorNear.NearWedge).Says("Pell_L8_WedgeHolds");
        var kick = machine.Over(GardenMotorNear.NearWedge).Hidden();
        machine.Area("keyhole without a key", GardenMotorNear.At(GardenMotor.Key)).Says("Pell_L8_KeyLast");
        nothingToPull = view.Group("nothing to pull");
        var ready = nothingToPull.Area("shut keyhole", GardenMotorNear.At(GardenMotor.Key)).Says(Line(13)).Hidden();
        var ball = view.Collectable(HornBall, GardenMotorNear.NearBall).Hidden();
        var cover = view.Framed("tarpaulin").Part(GardenMotorNear.NearTarpaulin);

        steps.Click(cover).Sounds(HouseSounds.Cloth)
            .Plays(0.9f, clip => clip.Show(ball)
                .Shift(cover, -200, -640, ease: Ease.InQuad).Vanish(cover, 0.6f))
            .Hides(coverFar);
        ball.Shows(fork);
        steps.Drop(FrontWheel, fork).Says(Line(9)).SaysFirst("Pell_L8_BallInFork").Sounds(HouseSounds.GearTurns)
            .Plays(0.6f, clip => clip.Appear(wheel))
            .Hides(fork, noWheel).Shows(wheelFar, exhaust);
        steps.Drop(ExhaustPipe, exhaust).Says(Line(10)).SaysFirst("Pell_L8_WheelFirst").Sounds(HouseSounds.LockNotch)
            .Plays(0.6f, clip => clip.Appear(pipe))
            .Hides(exhaust, noPipe).Shows(pipeFar, links).Started.Calls(script.BikeSlincerAnimCompleteAfter);
        steps.Drop(Grease, links).Later().Says(Line(11)).SaysFirst("Pell_L8_GreaseLater").Sounds(HouseSounds.WaterDrop)
            .Plays(0.8f, clip => clip.Appear(chain))
            .Hides(links, dry).Shows(kick).Completed.Says("Pell_L8_Wedge");
        steps.Click(kick).ByHand().Says("Pell_L8_Wedge").Sounds(InterfaceSounds.WoodKnock)
            .Plays(0.8f, clip => clip.Shift(wedge, -330, -120, ease: Ease.OutQuad)
                .Vanish(wedge, 0.6f))
            .Hides(kick, stays).Shows(socket);
        steps.Drop(SparkPlug, socket).Says(Line(12)).SaysFirst("Pell_L8_PlugLast").Sounds(HouseSounds.GearTurns)
            .Plays(0.6f, clip => clip.Appear(plug))
            .Hides(socket, noPlug).Shows(pull).Completed.Says("Pell_L8_Signs");
        steps.Click(pull).ByHand().Says("Pell_L8_Signs").Sounds(HouseSounds.LockNotch)
            .Hides(pull, drill).Shows(hook, keyhole, ready).Completed.Says("Pell_L8_Hook");
        steps.Drop(MotorKey, keyhole).Later().Says(Line(14)).SaysFirst("Pell_L8_KeyEarly").Sounds(GardenSounds.MotorCoughs)
            .Hides(view).Shows(key).ThenCloses(0.1f)
            .Plays(2.2f, clip =>
            {
                clip.Appear(key, until: 0.2f);
                for (var shake = 0; shake < 16; shake++)
                    clip.Shift(machine, shake % 2 * 5, shake % 3 * 3, 0.3f + shake * 0.11f, 0.4f + shake * 0.11f);
                clip.Shift(machine, 0, 0, 2.1f, 2.2f);
            }).Completed.Calls(script.BikeKeyDragToStatueMoving);

        StepsOn(28, tunnel.Group("rope runs")).Automatic().Sounds(GardenSounds.MotorPulls)
            .Plays(2.4f, clip => clip.Shift(ropeFar, 0, 9, 0.2f, 0.4f)
                .Shift(ropeFar, 0, 0, 0.4f, 0.6f).At(2.1f, Hub.ChangeToBG, court.Index));

        Thing Lacks(string name, SKRect place, int line) => machine.Area(name, GardenMotorNear.At(place)).Says(Line(line));

        Thing Hole(string name, SKRect place) => machine.Spot(name, GardenMotorNear.At(place)).Hidden();
    }
}

/// <summary>Under a tarpaulin: a saddle, an engine, and an empty fork.</summary>
internal sealed class GardenMotorNear() : CloseUp(GardenLight.Tunnel)
{
    /// <summary>Where the field of <see cref="GardenMotor"/> begins.</summary>
    private static readonly SKPoint Corner = new(120, 130);

    private static readonly GardenMotorNear View = new();
    public static Painting Ground { get; } = View.Background("garden-motor-near-close-up");
    public static Painting NearLeverDrill { get; } = View.Part("near-lever-drill");
    public static Painting NearLeverHook { get; } = View.Part("near-lever-hook");
    public static Painting NearExhaust { get; } = View.Part("near-exhaust");
    public static Painting NearWheel { get; } = View.Part("near-wheel");
    public static Painting NearChain { get; } = View.Part("near-chain");
    public static Painting NearPlug { get; } = View.Part("near-plug");
    public static Painting NearBall { get; } = View.Part("near-ball");
    public static Painting NearWedge { get; } = View.Part("near-wedge");
    public static Painting NearKey { get; } = View.Part("near-key");
    public static Painting NearRope { get; } = View.Part("near-rope");
    public static Painting NearTarpaulin { get; } = View.Part("near-tarpaulin");

    /// <summary>A place of the motor in this view.</summary>
    public static SKRectI At(SKRect place) =>
        SKRectI.Round(SKRect.Create(place.Left + Corner.X, place.Top + Corner.Y, place.Width, place.Height));

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            using (var wall = Paths.Box(new SKRect(0, 0, 1260, 640)))
                p.Cliff(wall, new(82, 104, 124), 60);
            p.Flags(new SKRect(0, 630, 1260, 870), new(630, 420), new(112, 128, 142));
            p.FernAt(60, 650, 150, Fern, 9);
            p.FernAt(1220, 660, 170, Fern.Lit(-0.1f), 9);
            Here(GardenMotor.Body)(p);
        });
        s.Apart("near-lever-drill", Here(p => GardenMotor.Lever(p, pulls: false)));
        s.Apart("near-lever-hook", Here(p => GardenMotor.Lever(p, pulls: true)));
        s.Apart("near-exhaust", Here(GardenMotor.ExhaustPipe));
        s.Apart("near-wheel", Here(GardenMotor.FrontWheel));
        s.Apart("near-chain", Here(GardenMotor.GreasedChain));
        s.Apart("near-plug", Here(GardenMotor.SparkPlug));
        s.Apart("near-ball", Here(GardenMotor.HornBall));
        s.Apart("near-wedge", Here(GardenMotor.Wedge));
        s.Apart("near-key", Here(GardenMotor.TurnedKey));
        s.Apart("near-rope", p => p.Strand("M1062 612C1130 622 1200 580 1290 500", Hemp.Color.Lit(0.1f), 16));
        s.Apart("near-tarpaulin", Here(GardenMotor.Tarpaulin));
    }

    private static Action<Painter> Here(Action<Painter> draw) => p =>
    {
        using var place = p.At(Corner.X, Corner.Y);
        draw(p);
    };
}
