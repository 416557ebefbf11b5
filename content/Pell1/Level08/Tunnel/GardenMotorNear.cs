/*
 * Turns the motor into a chain of repairs, in which one step uncovers the touch spot of the next:
 * tarpaulin, ball, wheel, pipe, grease, wedge, plug, lever and key. Motor lays out the close-up
 * and wires these steps, and switches the small twins in the tunnel along with the near parts.
 * GardenMotorNear paints the parts, and the areas of its paintings serve as touch areas too.
 * ropeFar, ropeNear and nothingToPull are kept in fields of the scene.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;

namespace BrindleCove.Content.Pell1.Level08;

public sealed partial class Level08Scene
{
    private void Motor()
    {
        // Wheel and pipe are missing at first, so their twins in the room start hidden, while the
        // tarpaulin's starts visible.
        var (wheelFar, pipeFar) = (tunnel.Part(TunnelRoom.MotorWheel).Hidden(), tunnel.Part(TunnelRoom.MotorExhaust).Hidden());
        ropeFar = tunnel.Part(TunnelRoom.RopeFromMotor).Hidden();
        var coverFar = tunnel.Part(TunnelRoom.MotorTarpaulin);
        var view = ZoomShot(5, tunnel.Area("motor", 214, 600, 344, 226), GardenMotorNear.Ground).Stays()
            .Refuses("Pell_L8_NothingOnRope", Rope, HookedRope);
        // What is put into this frame shakes as one when the key turns. Ball and tarpaulin stay
        // outside it.
        var machine = view.Framed("machine");
        var steps = StepsOn(3, machine.Group("steps of the motor"), inOrder: true);
        machine.Area(GardenMotorNear.Engine).Says("Pell_L8_Engine");
        machine.Area(GardenMotorNear.Saddle).Says("Pell_L8_Saddle");
        machine.Area(GardenMotorNear.Handlebars).Says("Pell_L8_Handlebars")
            .Refuses("Pell_L8_MuteHorn", HornBall);
        ropeNear = machine.Part(GardenMotorNear.NearRope).Says("Pell_L8_RopeToBed").Hidden();
        // The chain runs behind the pipe.
        var (wheel, chain, pipe, plug, key) = (machine.Part(GardenMotorNear.NearWheel).Hidden(),
            machine.Part(GardenMotorNear.NearChain).Hidden(), machine.Part(GardenMotorNear.NearExhaust).Hidden(),
            machine.Part(GardenMotorNear.NearPlug).Hidden(), machine.Part(GardenMotorNear.NearKey).Hidden());
        // Two pictures of one lever, of which one is visible at a time. The step on pull swaps
        // them.
        var (drill, hook) = (machine.Part(GardenMotorNear.NearLeverDrill), machine.Part(GardenMotorNear.NearLeverHook).Hidden());
        var wedge = machine.Part(GardenMotorNear.NearWedge);
        machine.Area(GardenMotorNear.Winch).Says("Pell_L8_WhatItDoes");
        // Takes the winch's whole area, so one need not hit the thin lever. It stays hidden until
        // the plug is in.
        var pull = machine.Area("lever", GardenMotorNear.Winch.Area).Hidden();
        // Where things get dropped. They start hidden, and the step before shows them, which is
        // what keeps the repairs in order.
        var (fork, exhaust, links, socket, keyhole) = (Hole("fork", GardenMotorNear.NearWheel), Hole("exhaust", GardenMotorNear.NearExhaust),
            Hole("chain", GardenMotorNear.NearChain), Hole("socket", GardenMotorNear.NearPlug), Hole("keyhole", GardenMotorNear.NearKey));
        // What is said about a gap while it lasts. The numbers 9 to 12 are the same lines that the
        // steps filling these gaps speak, and those steps hide the gaps again.
        var (noWheel, noPipe, dry, noPlug) = (Lacks("empty fork", GardenMotorNear.NearWheel, 9),
            Lacks("no exhaust", GardenMotorNear.NearExhaust, 10), Lacks("dry chain", GardenMotorNear.NearChain, 11),
            Lacks("no plug", GardenMotorNear.NearPlug, 12));
        dry.Refuses("Pell_L8_TightGun", GreaseGun);
        // Two spots on the same wedge: stays only talks, and kick, shown once the chain is
        // greased, takes the click. The kick hides both.
        var stays = machine.Over(GardenMotorNear.NearWedge).Says("Pell_L8_WedgeHolds");
        var kick = machine.Over(GardenMotorNear.NearWedge).Hidden();
        machine.Area("keyhole without a key", GardenMotorNear.NearKey.Area).Says("Pell_L8_KeyLast");
        // A group of its own, so that it can be switched apart from ready, which the lever's step
        // shows.
        nothingToPull = view.Group("nothing to pull");
        var ready = nothingToPull.Area("shut keyhole", GardenMotorNear.NearKey.Area).Says(Line(13)).Hidden();
        var ball = view.Collectable(HornBall, GardenMotorNear.NearBall).Hidden();
        // Comes last, so that it lies over the machine and the ball.
        var cover = view.Framed("tarpaulin").Part(GardenMotorNear.NearTarpaulin);

        steps.Click(cover).Sounds(HouseSounds.Cloth)
            .Plays(0.9f, clip => clip.Show(ball)
                .Shift(cover, -200, -640, ease: Ease.InQuad).Vanish(cover, 0.6f))
            .Hides(coverFar);
        // The ball sits where the wheel belongs, so only taking it opens the fork.
        ball.Shows(fork);
        steps.Drop(FrontWheel, fork).Says(Line(9)).SaysFirst("Pell_L8_BallInFork").Sounds(HouseSounds.GearTurns)
            .Plays(0.6f, clip => clip.Appear(wheel))
            .Hides(fork, noWheel).Shows(wheelFar, exhaust);
        // The script is called when the step starts, not after the 0.6 of the clip as with
        // Completed.
        steps.Drop(ExhaustPipe, exhaust).Says(Line(10)).SaysFirst("Pell_L8_WheelFirst").Sounds(HouseSounds.LockNotch)
            .Plays(0.6f, clip => clip.Appear(pipe))
            .Hides(exhaust, noPipe).Shows(pipeFar, links).Started.Calls(script.BikeSlincerAnimCompleteAfter);
        steps.Drop(Grease, links).Later().Says(Line(11)).SaysFirst("Pell_L8_GreaseLater").Sounds(HouseSounds.WaterDrop)
            .Plays(0.8f, clip => clip.Appear(chain))
            .Hides(links, dry).Shows(kick).Completed.Says("Pell_L8_Wedge");
        steps.Click(kick).ByHand().Says("Pell_L8_Wedge").Refuses("Pell_L8_Finger", Hammer).Sounds(InterfaceSounds.WoodKnock)
            .Plays(0.8f, clip => clip.Shift(wedge, -330, -120, ease: Ease.OutQuad)
                .Vanish(wedge, 0.6f))
            .Hides(kick, stays).Shows(socket);
        steps.Drop(SparkPlug, socket).Says(Line(12)).SaysFirst("Pell_L8_PlugLast").Sounds(HouseSounds.GearTurns)
            .Plays(0.6f, clip => clip.Appear(plug))
            .Hides(socket, noPlug).Shows(pull).Completed.Says("Pell_L8_Signs");
        // Has no clip: the lever jumps from drill to hook, and the keyhole opens with it.
        steps.Click(pull).ByHand().Says("Pell_L8_Signs").Sounds(HouseSounds.LockNotch)
            .Hides(pull, drill).Shows(hook, keyhole, ready).Completed.Says("Pell_L8_Hook");
        steps.Drop(MotorKey, keyhole).Later().Says(Line(14)).SaysFirst("Pell_L8_KeyEarly").Sounds(GardenSounds.MotorCoughs)
            .Hides(view).Shows(key).ThenCloses(0.1f)
            .Plays(2.2f, clip =>
            {
                // The key is in by 0.2, before the shaking starts. Sixteen jolts of 0.1 follow,
                // 0.11 apart so that no two overlap: number 5 goes to x 5, y 6 between 0.85 and
                // 0.95. The last one ends at 2.05 with x still at 5, hence the move back to 0,
                // which fills the clip's 2.2.
                clip.Appear(key, until: 0.2f);
                for (var shake = 0; shake < 16; shake++)
                    clip.Shift(machine, shake % 2 * 5, shake % 3 * 3, 0.3f + shake * 0.11f, 0.4f + shake * 0.11f);
                clip.Shift(machine, 0, 0, 2.1f, 2.2f);
            }).Completed.Calls(script.BikeKeyDragToStatueMoving);

        // Runs without a click. The rope jerks down by 9 and is back at 0.6, and at 2.1, shortly
        // before the end, the view changes to the court. It only moves ropeFar, which starts
        // hidden and is not shown here.
        StepsOn(28, tunnel.Group("rope runs")).Automatic().Sounds(GardenSounds.MotorPulls)
            .Plays(2.4f, clip => clip.Shift(ropeFar, 0, 9, 0.2f, 0.4f)
                .Shift(ropeFar, 0, 0, 0.4f, 0.6f).At(2.1f, Hub.ChangeToBG, court.Index));

        Thing Lacks(string name, Painting part, int line) => machine.Area(name, part.Area).Says(Line(line));

        Thing Hole(string name, Painting part) => machine.Spot(name, part.Area).Hidden();
    }
}

/// <summary>Under a tarpaulin: a saddle, an engine, and an empty fork.</summary>
internal sealed class GardenMotorNear() : SmallSet(GardenLight.Tunnel, centimetre: 13, above: 9, far: 170)
{
    /// <summary>
    /// Has to stay above the paintings, whose initialisers use it in this order. Their names have
    /// to match those in Build: Detail goes with Named, Part with Apart.
    /// </summary>
    private static readonly GardenMotorNear View = new();
    public static Painting Ground { get; } = View.Background("garden-motor-near-close-up");
    public static Painting Engine { get; } = View.Detail("motor-engine");
    public static Painting Saddle { get; } = View.Detail("motor-saddle");
    public static Painting Handlebars { get; } = View.Detail("motor-handlebars");
    public static Painting Winch { get; } = View.Detail("motor-winch");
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

    protected override void Build(Set set)
    {
        // One place for the whole motor. The parts fit together only as long as they get the same
        // x, ground and turn.
        const float x = -4, ground = 22;
        set.Put(GardenClay.StoneWall(170, 80, new(112, 104, 108), 10, 3), 0, ground, -34);
        set.Shape(c => c.Paving(new(122, 114, 118), new(0, ground, 10), 200, 110, 26));
        foreach (var (place, depth, size) in new[] { (-46f, -20f, 20f), (45, -23, 22), (55, -8, 17) })
            set.Put(GardenClay.FernBush(size, (int)size), place, ground, depth);
        Put(GardenMotor.Frame);
        Put(GardenMotor.Tank);
        Named("motor-engine", GardenMotor.Engine);
        Named("motor-saddle", GardenMotor.Saddle);
        Named("motor-handlebars", GardenMotor.Handlebars);
        Named("motor-winch", GardenMotor.Winch);
        // Pictures of their own, since Motor shows, hides or moves them singly. A new Part above
        // needs its entry here.
        foreach (var (name, part) in new[] { ("near-lever-drill", GardenMotor.Lever(pulls: false)),
            ("near-lever-hook", GardenMotor.Lever(pulls: true)), ("near-exhaust", GardenMotor.Exhaust),
            ("near-wheel", GardenMotor.FrontWheel), ("near-chain", GardenMotor.Chain), ("near-plug", GardenMotor.Plug),
            ("near-ball", GardenMotor.Ball), ("near-wedge", GardenMotor.Wedge), ("near-key", GardenMotor.Key),
            ("near-rope", GardenMotor.Rope), ("near-tarpaulin", GardenMotor.Tarpaulin) })
            set.Apart(name, part, x, ground, 0, GardenMotor.Turn);

        void Put(Sculpture part) => set.Put(part, x, ground, 0, GardenMotor.Turn);

        void Named(string name, Sculpture part) => set.Named(name, part, x, ground, 0, GardenMotor.Turn);
    }
}
