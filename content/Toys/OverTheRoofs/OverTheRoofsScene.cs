/*
 * Builds a flying game as a small theatre, and hands its parts to PellFlapManager, which runs it.
 * Arrange adds the layers from back to front, so its order decides what covers what: hills, light,
 * houses, gates and buttons, bird, sea, curtain, proscenium. Gates, garlands and bursts are made
 * once and wait hidden in pools. Row and Garland count places back from their last part, while
 * FirstButtons counts forward and moves its end instead. Fly lets Pilot steer for some seconds and
 * then stops the clock.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound.Effects;
using BrindleCove.Content.Kit.Sound.Scores;
using BrindleCove.Content.Toys.Kit;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using BrindleCove.Game.Toys;
using Orvel_Kestrin;
using Pell_Common;
using Pell_Common.Earn_Coins_P6;

namespace BrindleCove.Content.Toys.OverTheRoofs;

/// <summary>The theatre in the attic window, which Velmira had as a child: a tin swallow on a wire, and a town on three rollers.</summary>
public sealed class OverTheRoofsScene : ToyScene
{
    private const float Unit = PellFlapManager.Unit;

    /// <summary>Between two gates, and between two buttons of a garland.</summary>
    private const float GateStep = 5, ButtonStep = 3;

    /// <summary>
    /// In units, and shared evenly about a gate's height: 1.4 above it and 1.4 below.
    /// </summary>
    private const float Gap = 2.8f;

    /// <summary>
    /// In the wing's sound the pitch climbs from 900 by up to 1900 and sinks again. Its hump has
    /// its middle at 0.05 seconds, as that of the loudness has, so the highest pitch is also the
    /// loudest.
    /// </summary>
    private static readonly Effect
        PaperWing = new("paper-wing", 0.11, -21, new(80, 120, 500, 5000), () =>
            Hiss.White(0.2, 84).Sweep(t => 900 + 1900 * Curve.Hump(t, 0.05, 0.04), 1).Shape(t => Curve.Hump(t, 0.05, 0.024)).Fade(0.003, 0.04)),
        BrassButton = new("brass-button", 0.35, -19, new(10, 300, 1200, 7000), () => Resonator.Brass.Strike(1320, 0.12, 0.8).Add(Resonator.Glass.Strike(2640, 0.1, 0.4), gain: 0.3)),
        Cardboard = new("cardboard", 0.23, -17, new(40, 260, 100, 1500), () =>
            Resonator.Wood.Strike(150, 2, 1).Add(Hiss.Burst(700, 0.16, 85), 0.01, 0.8).Add(Resonator.Wood.Strike(210, 2, 0.8), 0.12, 0.5));

    /// <summary>How high each gate of a row lies; from stairs to a zigzag.</summary>
    private static readonly float[][] rows =
    [
        [-1.5f, -0.9f, -0.3f, 0.3f, 0.9f, 1.5f], [1.4f, 0.8f, 0.2f, -0.4f, -1, -1.6f], [-1.3f, -0.5f, 0.4f, 1.3f, 0.5f, -0.4f],
        [1.3f, 0.5f, -0.4f, -1.3f, -0.5f, 0.4f], [-0.5f, 0.5f, -0.5f, 0.5f, -0.5f, 0.5f], [-0.6f, 0.5f, 1.5f, 0.4f, -0.7f, -1.7f],
    ];

    public override IReadOnlyDictionary<string, Action<Scene>> States { get; } = new Dictionary<string, Action<Scene>>
    {
        ["flight"] = scene => Fly(scene, 15.5f),
        ["day"] = scene => Fly(scene, 42),
    };

    protected override int State => 6;
    protected override string Aim => "Mini_6_Aim";

    protected override string SaveName => "Flap Runner";

    protected override bool IsWide => true;

    protected override Painting Place => RoofPaintings.Attic;

    protected override Painting Ground { get; } = Lining("sky", RoofPaintings.Sky, isWide: true);

    protected override Piece Tune { get; } = ToyTune.On(Instrument.Glockenspiel, shift: 12);

    protected override void Arrange()
    {
        HasNoEnd();
        var stage = Field.AddChild("stage").Filling();
        stage.Add<ClipArea>();
        var game = stage.Add<PellFlapManager>();
        stage.Add<Image>().Opacity = 0;
        (game.Toy, game.earnCoinManager) = (Frame, Bridge);
        Bridge.OnPuzzleReset.Calls(game.resetGame);
        // Twelve speeds in even steps, from 0.1 to 0.1 + 0.015 * 11 = 0.265.
        game.speedStages = [.. Enumerable.Range(0, 12).Select(i => 0.1f + 0.015f * i)];

        // The height given is that of the strip's middle; half its own height is added so that its
        // lower edge lies 60 above the bottom. Hills, houses and sea get 0.75, 1.1 and 1.6: the
        // nearer the layer, the faster it goes by, which gives depth.
        Roll(stage, game.paraBgs, game.paraSpeeds, RoofPaintings.Hills, -RoofPaintings.Height / 2 + 60 + RoofPaintings.HillHeight / 2, 0.75f);
        // Comes between hills and houses, so that the coloured glass tints the hills but not what
        // is nearer.
        Light(game, stage);
        Roll(stage, game.paraBgs2, game.paraSpeeds2, RoofPaintings.Houses, -RoofPaintings.Height / 2 + 50 + RoofPaintings.HouseHeight / 2, 1.1f);
        game.paraBgs2.ForEach(houses => houses.Get<Image>()!.Colour = new(0.6f, 0.64f, 0.8f));      // scenery: only what stands out is in the way
        game.obstaclePool = Pool(stage, "rows", rows.Length, i => Row(game, rows[i]));
        // Two of the arcs bend upwards and two downwards, in turn.
        game.coinPool = Pool(stage, "garlands", 4, i => Garland(game, i % 2 == 0 ? 1 : -1));
        game.FirstButtons = Pool(stage, "first buttons", 1, _ => FirstButtons(game));
        Bird(game, stage);
        // Added after the pools and the bird, so that the waves cover the feet of the chimneys.
        Roll(stage, game.Waves, game.WaveSpeeds, RoofPaintings.Sea, -RoofPaintings.Height / 2 + 20 + RoofPaintings.SeaHeight / 2, 1.6f);
        game.coinPartPool = Pool(stage, "bursts", 8, _ =>
        {
            var burst = new SceneObject("burst");
            burst.AddBox();
            burst.Add<Particles>().Preset = ParticlePreset.Sparks;
            return burst;
        });
        // The curtain can close over the whole play, while the proscenium stays in front of it.
        game.Curtain = Put("curtain", RoofPaintings.Curtain, 0, 0, stage).Object.Add<Curtain>();
        Put("proscenium", RoofPaintings.Proscenium, 0, 0, stage);
        Hear(game);

        // Added last, so that nothing on the stage lies over it. It shares the bird's place
        // across, -4 units.
        game.tapButton = stage.RoundButton(Use(RoofPaintings.Finger)).At(Side.Middle, -4 * Unit, -190, 170, 170);
    }

    private void Hear(PellFlapManager game)
    {
        game.audioManager = game.Object.Add<AudioManager>();
        // In a plain list the place tells the clips apart: 0 is the wing, 1 the button, 2 the
        // cardboard. Keep this order.
        game.audioManager.AudioClips.AddRange([Use(PaperWing), Use(BrassButton), Use(Cardboard)]);
        // The page's own tune serves as the night music, so the page must have its music by now;
        // the day gets the same tune at a tempo of 120.
        game.musicAudio = Frame.Object.Require<PageMusic>();
        (game.NightMusic, game.DayMusic) = (game.musicAudio.Music, Use(ToyTune.On(Instrument.Glockenspiel, shift: 12, tempo: 120)));
    }

    private void Light(PellFlapManager game, SceneObject stage)
    {
        var glass = stage.Put<Image>("glass").Filling();
        // The glass fills the whole stage and would otherwise catch the taps meant for what lies
        // behind it.
        glass.TakesHits = false;
        var stars = Put("stars", RoofPaintings.Stars, 0, 220, stage);
        var moon = Put("moon", RoofPaintings.Moon, 420, 250, stage).Object;
        var thread = moon.Put<Image>("thread").At(Side.Top, 0, -400, 2, 430);
        (thread.Colour, thread.TakesHits) = (new(0.8f, 0.78f, 0.7f, 0.7f), false);
        game.Light = stage.Add<StageLight>();
        (game.Light.Glass, game.Light.Stars, game.Light.Moon, game.Light.MoonWay) = (glass, stars, moon, 420);
    }

    private void Roll(SceneObject stage, List<SceneObject> copies, List<float> speeds, Painting painting, float y, float speed)
    {
        // Three copies stand end to end, at 0, 1 and 2 widths, so that one can leave while the
        // others still fill the stage. Both lists grow together: the same index means the same
        // copy.
        for (var i = 0; i < 3; i++)
        {
            copies.Add(Moving($"{painting.Name} {i}", painting, i * painting.Width, y, stage).Object);
            speeds.Add(speed);
        }
    }

    private static SceneObject Pool(SceneObject stage, string name, int count, Func<int, SceneObject> make)
    {
        var pool = stage.AddChild(name);
        pool.AddBox();
        for (var i = 0; i < count; i++)
        {
            var item = make(i);
            item.Name = $"{item.Name} {i}";
            item.SetParent(pool, keepPlace: false);
            // Made in advance and hidden, so that nothing shows until the game takes an item out
            // of the pool.
            item.Hide();
        }
        return pool;
    }

    /// <summary>Gates, each with a button in its gap. The row's place is that of the last one.</summary>
    private SceneObject Row(PellFlapManager game, float[] heights)
    {
        var row = Group(game, "row", PellFlapEnum.obstacle);
        for (var i = 0; i < heights.Length; i++)
        {
            // The last gate stands at 0 and the others to its left: of six gates the first is at
            // (0 - 6 + 1) * 5 = -25 units.
            var (x, y) = ((i - heights.Length + 1) * GateStep * Unit, heights[i] * Unit);
            var (foot, head) = (y - Gap / 2 * Unit, y + Gap / 2 * Unit);
            // The top of the chimney rises 8 above foot, and the cloud's lower edge hangs 8 below
            // head, so both pictures reach a little into the gap.
            Part(row, PellFlapEnum.obstacle, RoofPaintings.Chimney, x, foot - RoofPaintings.ChimneyHeight / 2 + 8, new(16, 10));
            // Added before the cloud, whose card hides the stick's lower end: that lies 8 above
            // the cloud's middle.
            Part(row, PellFlapEnum.obstacle, RoofPaintings.Stick, x, head + RoofPaintings.CloudHeight / 2 + RoofPaintings.StickHeight / 2, new(4, 0));
            Part(row, PellFlapEnum.obstacle, RoofPaintings.CloudCard, x, head + RoofPaintings.CloudHeight / 2 - 8, new(30, 14));
            Part(row, PellFlapEnum.coin, RoofPaintings.Button, x, y, new(8));
        }
        return row.Object;
    }

    /// <summary>Buttons in an arc.</summary>
    private SceneObject Garland(PellFlapManager game, int way)
    {
        const int count = 6;
        var garland = Group(game, "garland", PellFlapEnum.coin);
        // The sine is 0 at both ends, so the arc starts and ends at the group's own height.
        // Buttons 2 and 3 lie farthest from it, at 1.1 * sin 72° = 1.05 units. Across, the six
        // stand from -15 to 0 units.
        for (var i = 0; i < count; i++)
            Part(garland, PellFlapEnum.coin, RoofPaintings.Button, (i - count + 1) * ButtonStep * Unit, way * MathF.Sin(i * MathF.PI / (count - 1)) * 1.1f * Unit, new(8));
        return garland.Object;
    }

    /// <summary>
    /// The object has no parent yet; Pool gives it one. The kind is that of the group alone, and a
    /// part may differ from it, like the button in a row of gates.
    /// </summary>
    private static PellFlapIdentity Group(PellFlapManager game, string name, PellFlapEnum kind)
    {
        var item = new SceneObject(name);
        item.AddBox();
        var group = item.Add<PellFlapIdentity>();
        (group.Manager, group.objIdentity) = (game, kind);
        return group;
    }

    /// <summary>Where a swallow comes along that flaps in time.</summary>
    private SceneObject FirstButtons(PellFlapManager game)
    {
        const float last = 6;
        var buttons = Group(game, "buttons", PellFlapEnum.coin);
        // The last button stands 6 units to the right of the group's place, not at 0 as in rows
        // and garlands. The end is moved 6 to the left, so that this button too has gone by when
        // the group reaches it.
        buttons.endPos -= last;
        foreach (var (x, y) in new[] { (-1.2f, 0.4f), (1.2f, 0.7f), (3.6f, 0.4f), (last, 0) })
            Part(buttons, PellFlapEnum.coin, RoofPaintings.Button, x * Unit, y * Unit, new(8));
        return buttons.Object;
    }

    private void Part(PellFlapIdentity group, PellFlapEnum kind, Painting painting, float x, float y, Vector2 inset)
    {
        // Takes the manager from the group, so the group needs its own before parts are added.
        var part = Moving(painting.Name, painting, x, y, group.Object).Object.Add<PellFlapIdentity>();
        (part.objIdentity, part.Manager, part.Inset) = (kind, group.Manager, inset);
        group.Parts.Add(part);
    }

    private Image Moving(string name, Painting painting, float x, float y, SceneObject on)
    {
        var image = Put(name, painting, x, y, on);
        image.MovesInWholePixels = true;
        return image;
    }

    private void Bird(PellFlapManager game, SceneObject stage)
    {
        game.Bird = stage.AddChild("bird").At(Side.Middle, -4 * Unit, 0, 1, 1);
        // The wire is 960 long and its middle 480 above the bird, so its lower end meets the bird.
        // It hangs on the bird and not on the body, and so stays upright when the body tilts.
        var wire = game.Bird.Put<Image>("wire").At(Side.Middle, 0, 480, 2, 960);
        (wire.Colour, wire.TakesHits) = (new(0.86f, 0.84f, 0.78f, 0.55f), false);
        game.Body = Put("swallow", RoofPaintings.Swallow, 0, 0, game.Bird).Object;
        // A child of the body, so that the wing follows each tilt and can still beat on its own.
        game.Wing = Put("wing", RoofPaintings.Wing, 0, 0, game.Body).Object;
    }

    /// <summary>Flies for so many seconds, and stops time there.</summary>
    private static void Fly(Scene scene, float seconds)
    {
        var game = scene.Host.Scenes.Find<PellFlapManager>(scene)!;
        // One round is a frame of 1/60 second, so 15.5 seconds are about 930 rounds. The pilot
        // goes first, so that what he does counts in the step that follows.
        for (var time = 0f; time < seconds; time += 1 / 60f)
        {
            Pilot.Steer(game);
            scene.Host.Step(1 / 60.0);
        }
        scene.Host.Clock.Scale = 0;
    }
}
