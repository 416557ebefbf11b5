/*
 * Sets up the lantern game on top of BallScene: the overrides supply measures, pictures and
 * sounds, and Arrange connects the game's logic with the cannon, the net and the buttons.
 * LevelManager does the playing; it gets its partners and its boards here. The garden is painted
 * from the same constants that place the field, so that the painted cord agrees with the row where
 * a level is lost.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Kit.Sound.Effects;
using BrindleCove.Content.Kit.Sound.Scores;
using BrindleCove.Content.Shell;
using BrindleCove.Content.Toys.HexBalls;
using BrindleCove.Content.Toys.Kit;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using BrindleCove.Game.Toys;
using Pell_Common.Pell_Extra_4;

namespace BrindleCove.Content.Toys.PaperLanterns;

/// <summary>In the garden of the inn: few felt balls, many lanterns.</summary>
public sealed class PaperLanternsScene : BallScene
{
    /// <summary>Thirteen lanterns hang side by side.</summary>
    public const float BetweenPosts = 12 * HexBallCore.Cell;

    private const float CeilingHeight = 404;

    /// <summary>
    /// Steps in semitones above the lowest note, those of a major pentatonic scale, so that notes
    /// sound well together in whatever order they come.
    /// </summary>
    private static readonly int[] scale = [0, 2, 4, 7, 9, 12, 14, 16, 19, 21];

    private static readonly Effect
        Spring = new("tickler-springs", 0.16, -21, new(30, 190, 200, 3000), () =>
            Resonator.Brass.Strike(310, softness: 1.2, damping: 0.35).Add(Hiss.Burst(900, 0.05, 94), gain: 0.4)),
        Puff = new("feathers", 0.15, -20, new(90, 200, 800, 7000), () =>
            Hiss.White(0.22, 95).Sweep(t => 3400 - 7000 * t, 0.8).Shape(t => Curve.Hump(t, 0.05, 0.04)).Fade(0.005, 0.08));

    private static readonly Effect Touch = new("felt-touches", 0.08, -24, new(20, 80, 120, 1500), () => Resonator.Wood.Strike(240, softness: 3, damping: 0.5));

    /// <summary>
    /// The second argument of Range is a count, so this offers "level 2" to "level 10".
    /// </summary>
    public override IReadOnlyDictionary<string, Action<Scene>> States { get; } = Enumerable.Range(2, 9).ToDictionary(
        level => $"level {level}", level => (Action<Scene>)(scene => GoTo(scene, level)));

    protected override int State => 4;
    protected override string Aim => "Mini_Aim_Balls";

    protected override string SaveName => "BallShooterGame";

    protected override Painting Place => HarbourPaintings.Cove;

    /// <summary>
    /// The ceiling lies CeilingHeight above the middle of the picture, and the cord LimitRow rows
    /// below the ceiling. In a rectangle 1080 high the ceiling is at 540 - 404 = 136 from the top.
    /// An initialiser cannot read Width or Top of the instance, hence the constants.
    /// </summary>
    protected override Painting Ground { get; } = Lining("garden", (p, r) =>
        LanternPaintings.Garden(p, r, BetweenPosts, r.Height / 2 - CeilingHeight + LevelManager.LimitRow * HexBallCore.Row));

    protected override Piece Tune { get; } = ToyTune.On(Instrument.Marimba);

    protected override float Width => BetweenPosts;

    protected override float Top => CeilingHeight;

    protected override int LastRow => LevelManager.LimitRow;

    /// <summary>
    /// Paired by position; Zip would silently drop whatever one list has more than the other.
    /// </summary>
    protected override IReadOnlyList<(ToySign Sign, Painting Look)> Balls { get; } = [.. LanternPaintings.Signs.Zip(LanternPaintings.Lanterns)];

    protected override Painting Barrel => LanternPaintings.Tickler;

    protected override Painting Bowl => LanternPaintings.Basket;

    protected override Painting Chute => LanternPaintings.Chute;

    protected override SoundRecipe Shot => Puff;

    protected override SoundRecipe Swap => Spring;

    protected override SoundRecipe Rest => Touch;

    /// <summary>
    /// One sound for each step of the scale, from note 67 up to 67 + 21 = 88. The index is part of
    /// the name, which keeps the ten names apart.
    /// </summary>
    protected override IEnumerable<SoundRecipe> Bursts { get; } = [.. scale.Select((step, i) => new Effect($"lantern-flares-{i}", 0.4, -19, new(40, 390, 300, 6000), () =>
        Orchestra.Strike(Instrument.Marimba, 67 + step, 0.2, 0.7, ring: 0.4).Add(Hiss.Burst(3200, 0.12, 96 + i), gain: 0.2).Cut(0, 0.4).Fade(0, 0.1)))];

    protected override void Arrange()
    {
        Counts(Signs.Ball);
        PutCannon();
        // In the order of Signs, like Balls, so that a shot looks like the lanterns of its own
        // sign.
        Net.Shots.AddRange(LanternPaintings.FeltBalls.Select(ball => Use(ball)));
        var fireflies = Field.Put<Particles>("fireflies").At(Side.Middle, 0, -330, 900, 160);
        fireflies.Preset = ParticlePreset.Fireflies;

        // The game gets its partners and boards before any event is tied to it. Cannon is handed
        // over after PutCannon, so keep that order.
        var game = Field.Add<LevelManager>();
        (game.earnedPuzzleManager, game.Toy, game.Net, game.cannonController, game.Width) = (Bridge, Frame, Net, Cannon, Width);
        game.Levels.AddRange(ToyLevels.Of("PaperLanterns").Select(level => level.Board));
        // The bridge's events and the two buttons end in the same two methods, so skipping or
        // starting again does the same by either way.
        Bridge.OnPuzzleContinue.Calls(game.SkipBalls);
        Bridge.OnPuzzleReset.Calls(game.StageReset);
        Again().Clicked.Calls(game.StageReset);
        Skip().Clicked.Calls(game.SkipBalls);
        // SkipButton may be null by its type, so it is read after Skip has been called.
        Frame.SkipButton!.Object.Tells("Mini_4_Skip").Require<Tip>().IsBeside = true;
    }
}
