/*
 * Sets up the ball game with glass floats: the overrides hand the base scene its pictures, sounds
 * and measures, and Arrange builds what is special to this board. There it makes the lamps, the
 * rings on the water, the clipped net and the cannon, then gives them to a BallShooterManager,
 * which runs the game. Heights count upwards from the middle of the board, whose upper edge is at
 * 440, while FloatPaintings counts down from that edge; hence the repeated 440 - Horizon. The
 * States bring a scene to a given moment by playing it.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Kit.Sound.Effects;
using BrindleCove.Content.Kit.Sound.Scores;
using BrindleCove.Content.Kit.Sound.Waves;
using BrindleCove.Content.Pell1.Level01;
using BrindleCove.Content.Toys.HexBalls;
using BrindleCove.Content.Toys.Kit;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using BrindleCove.Game.Toys;
using Pell_Common.Pell_Extra_9;

namespace BrindleCove.Content.Toys.GlassFloats;

/// <summary>In the net loft: glass floats hang before the moon, and their net sinks towards the water.</summary>
public sealed class GlassFloatsScene : BallScene
{
    private const int Rings = 10;

    /// <summary>
    /// In Cork the phase has a square term, so its pitch is the slope 340 + 1800 * t and rises from
    /// 340 to 574 over 0.13.
    /// </summary>
    private static readonly Effect
        Cork = new("cork", 0.14, -18, new(30, 130, 250, 2500), () =>
            Wave.From(0.13, t => Math.Sin(Math.Tau * (340 * t + 900 * t * t)) * Curve.Decay(t, 0.13)).Add(Hiss.Burst(1800, 0.03, 91), gain: 0.5)),
        Change = new("floats-change", 0.37, -21, new(60, 200, 1200, 7000), () => Clink(1600).Add(Clink(1900), 0.06, 0.8)),
        Touch = new("float-touches", 0.2, -25, new(15, 200, 600, 6000), () => Clink(880).Cut(0, 0.2).Fade(0, 0.1)),
        Rope = new("rope-creaks", 0.69, -21, new(500, 650, 150, 2200), () =>
            new Wave(0.7).Scatter(34, 92, (random, at) => Resonator.Wood.Strike(190 + 90 * at + random.Between(0, 40), softness: 2, damping: 0.3)).Fade(0.05, 0.2)),
        Splash = new("splash", 0.33, -21, new(90, 380, 400, 5000), () =>
            Hiss.White(0.42, 93).Sweep(t => 2600 - 4200 * t, 0.8).Shape(t => Curve.Hump(t, 0.04, 0.025) + 0.5 * Curve.Decay(t, 0.4)).Fade(0.004, 0.1));

    public override IReadOnlyDictionary<string, Action<Scene>> States { get; } = new Dictionary<string, Action<Scene>>
    {
        ["missed"] = scene => scene.Host.Scenes.Find<ToyFrame>(scene)!.Lamps!.Show(1),
        ["later"] = scene => BallHand.Play(scene, 14),
        ["splash"] = UntilSomethingFalls,
        ["lost"] = scene => BallHand.Play(scene, 400),
    };

    protected override int State => 9;
    protected override string Aim => "Mini_Aim_Balls";

    protected override string SaveName => "8TH";

    protected override bool IsWide => true;

    protected override Painting Place => CellarRoom.Ground;

    protected override Painting Ground { get; } = Lining("moonlit-water", FloatPaintings.Night, isWide: true);

    protected override Piece Tune { get; } = ToyTune.On(Instrument.Kalimba);

    protected override float Width => 18.5f * HexBallCore.Cell;

    protected override float Top => 458;

    protected override int LastRow => 14;

    /// <summary>
    /// Zip pairs by position, which holds because Floats is made from Signs. It would silently drop
    /// the tail of a longer list.
    /// </summary>
    protected override IReadOnlyList<(ToySign Sign, Painting Look)> Balls { get; } = [.. FloatPaintings.Signs.Zip(FloatPaintings.Floats)];

    protected override Painting Barrel => FloatPaintings.Barrel;

    protected override Painting Bowl => FloatPaintings.Bowl;

    protected override Painting Chute => FloatPaintings.Chute;

    protected override SoundRecipe Shot => Cork;

    protected override SoundRecipe Swap => Change;

    protected override SoundRecipe Rest => Touch;

    /// <summary>
    /// Ten clinks, a semitone apart: step 0 is 1250 and step 9 about 2102. The 12.0 matters, since
    /// whole-number division would give 0 for all ten steps and thus one pitch.
    /// </summary>
    protected override IEnumerable<SoundRecipe> Bursts { get; } = [.. Enumerable.Range(0, 10).Select(step =>
        new Effect($"float-clinks-{step}", 0.335, -20, new(15, 300, 900, 9000), () => Clink(1250 * Math.Pow(2, step / 12.0))))];

    protected override void Arrange()
    {
        HasNoEnd();
        foreach (var miss in Lamps("Mini_9_Lamps").Lights)
        {
            // The light shows the cork and its parent the hollow, so the hollow lies right behind
            // the cork. The light needs a parent with an Image, or this line fails.
            miss.Picture = Use(FloatPaintings.SpareMiss);
            miss.Object.Parent!.Require<Image>().Picture = Use(FloatPaintings.UsedMiss);
        }
        Frame.Lamps!.Object.Require<Tip>().IsBeside = true;        // not over the floats
        var water = Field.AddChild("water").At(Side.Middle, Left, Top, 1, 1);
        var rings = Enumerable.Range(0, Rings).Select(_ => Put("ring", FloatPaintings.Ring, 0, 0, water)).ToList();
        // Spans the sky from 440 down to the horizon at -228, with its middle at 106. The clip
        // hides the net below that line, so it seems to sink into the water.
        var opening = Field.AddChild("opening").At(Side.Middle, 0, 440 - FloatPaintings.Horizon / 2, 1380, FloatPaintings.Horizon);
        opening.Add<ClipArea>();
        var ropes = opening.AddChild("ropes").At(Side.Middle, 0, 0, 1, 1);
        // Positions here count from the middle of the opening. The sum is -98, which is 8 on the
        // board, and with half of the picture's 900 added the upper edge of the net lies at 458,
        // exactly on Top.
        Put("ropes", FloatPaintings.Ropes, 0, Top - 440 + FloatPaintings.Horizon / 2 - FloatPaintings.Ropes.Height / 2f, ropes);
        // Below the moon, and at -334 halfway between the horizon and the lower edge at -440.
        var glitter = Field.Put<Particles>("glitter").At(Side.Middle, FloatPaintings.MoonX, -334, 1, 1);
        (glitter.Preset, glitter.Area, glitter.StartSize) = (ParticlePreset.Sparkle, new(420, 180), 0.45f);
        // Has to come before Cannon and Net are read below.
        PutCannon();
        Net.Ropes = ropes;
        Put("beam", FloatPaintings.Beam, 0, 440 - FloatPaintings.Beam.Height / 2f);

        var game = Field.Add<BallShooterManager>();
        (game.earnedCoins, game.Toy, game.Net, game.cannonController, game.Width) = (Bridge, Frame, Net, Cannon, Width);
        (game.Sound, game.RopeClip, game.SplashClip, game.BellClip) = (Cannon.Sound, Use(Rope), Use(Splash), Use(HouseSounds.ShipBell));
        (game.FarWater, game.NearWater) = (440 - FloatPaintings.Horizon - 20 - Top, -420 - Top);
        game.Rings = rings;
        // Rings start out unseen. UntilSomethingFalls also depends on this, as it takes a visible
        // ring for a splash.
        rings.ForEach(ring => ring.Opacity = 0);
        Bridge.OnPuzzleReset.Calls(game.RestartBallShooter);
    }

    private static Wave Clink(double pitch) => Resonator.Glass.Strike(pitch, softness: 0.3, damping: 0.4);

    private static void UntilSomethingFalls(Scene scene)
    {
        var game = scene.Host.Scenes.Find<BallShooterManager>(scene)!;
        // Shoots and lets 0.04 pass until some ring shows. There is no count to stop it, so the
        // scene must be in play.
        while (game.Rings.TrueForAll(ring => ring.Opacity == 0))
        {
            BallHand.Shoot(game.cannonController!);
            scene.Host.Step(0.04);
        }
    }
}
