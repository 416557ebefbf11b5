/*
 * Builds the scrolling run: a theatre of layers that roll at different shares, and on the stage
 * layer the ground, marmots, stones, steam vents and the player. Arrange first makes the Manager,
 * the guide and the camera, then the layers, and Things fills the run area and hands what it makes
 * to the Manager. Positions along the way come from the tables at the top, which share one scale
 * with Ledges. The paintings pass through Still, which makes their images move in whole pixels.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common.Pell_Level_14;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level14;

/// <summary>A paper theatre whose scenery rolls past. Steam hisses before it blows, stones tremble before they fall and are steps afterwards.</summary>
public sealed class SteamRun : MiniGameDesign
{
    /// <summary>The lowest ground, on the board.</summary>
    internal const int Floor = 740;

    /// <summary>How long the way is, and how much of it rolls by.</summary>
    internal const int Long = 6810, Rolls = Long - CloseUp.Width;

    /// <summary>
    /// Start places her and her shadow and is the first mark in Ends; Goal is the last one.
    /// </summary>
    private const int Start = 90, Goal = 6020;

    /// <summary>Where each ledge begins, and how high it is.</summary>
    internal static readonly (int X, int High)[] Ledges =
    [
        (0, 0), (700, 90), (1000, 0), (2420, 95), (2560, 190), (2990, 110), (3110, 0), (3230, 110), (3470, 0), (3590, 110), (3710, 0), (5300, 90), (5540, 0),
    ];

    /// <summary>Where steam comes up, and after how many seconds it hisses for the first time. She waits for the tall one, and jumps over the low one.</summary>
    private static readonly (int X, float First)[]
        Tall = [(450, 0.9f), (2800, 0.3f), (3400, 1.4f), (4080, 0), (4280, 0.69f), (4480, 1.38f), (4680, 2.07f)],
        Low = [(1250, 0), (1490, 0), (1730, 0), (3170, 1), (3530, 2.6f)];

    /// <summary>Where stones hang, and where she wakes them. One by a ledge lies close to it, or she would stand over the gap; the last one lies before she has arrived.</summary>
    private static readonly (int X, int Wakes)[] Stones = [(2180, 1950), (2515, 2330), (5080, 5010), (5255, 5185), (5410, 5340), (5585, 5430), (5760, 5520)];

    /// <summary>Who looks on.</summary>
    private static readonly int[] Marmots = [900, 2040, 2660, 3050, 3300, 4880, 5480, 5880, 6090, 6150];

    internal static Painting Ground => GorgeScenery.Sky;

    /// <summary>A sip of water.</summary>
    public override Painting Heart { get; } = Hearts.Of("sip", new Prop(GorgeClay.WaterBottle));

    protected override void Arrange()
    {
        var game = Field.Add<Manager>();
        (game.Waves, game.Ends, game.FreeUntil) = (3, [Start, 2000, 3900, Goal], 640);
        (game.AudioManager, game.WinSound) = (Audio(GorgeSounds.Tickled, GorgeSounds.Whistle, HouseSounds.Footstep2, GorgeSounds.Jump), Use(InterfaceSounds.Hint));
        game.Guide = Touchable("track", new(CloseUp.Width / 2f, CloseUp.Height / 2f), CloseUp.Width, CloseUp.Height).Add<Guide>();
        var theatre = Layer("theatre", Field);
        theatre.Add<ClipArea>();
        game.Camera = theatre.Add<StageCamera>();
        // Half a close-up before the end of the way, so that a view centred there ends exactly at
        // Long.
        game.Camera.To = Long - CloseUp.Width / 2f;
        game.Camera.Evening = Unlit("evening", GorgeScenery.Evening, new(CloseUp.Width / 2f, CloseUp.Height / 2f), theatre);
        game.Camera.Sun = Still(Put("sun", GorgeScenery.Sun, new(900, 250), on: theatre)).Object;
        Scenery(game.Camera, theatre);

        var stage = Rolling("stage", game.Camera, theatre, 1);
        // The square's centre is x 0 on the floor line. That is why things put straight onto the
        // run, or onto a square made by At, carry an extra 50 in both directions.
        game.Guide.Stage = stage.Area("run", SKRectI.Create(-50, Floor - 50, 100, 100));
        var noises = stage.Add<Pell_Common.AudioManager>();
        // The clips are appended as steam, creak, stone, so they have the indices 0, 1 and 2.
        noises.AudioClips.AddRange([Use(GorgeSounds.Steam), Use(GorgeSounds.Creak), Use(GorgeSounds.Stone)]);
        game.Noises = noises;
        // Needs Guide.Stage, which was set a few steps above, as the parent of all that it adds.
        Things(game, game.Guide.Stage);
        // Hangs on the theatre itself and is not in the camera's Layers, unlike the scenery.
        Put("curtain", GorgeScenery.Curtain, new(CloseUp.Width / 2f, GorgeScenery.Curtain.Height / 2f), on: theatre);
    }

    private void Scenery(StageCamera camera, SceneObject theatre)
    {
        Clouds(Rolling("clouds", camera, theatre, 0.2f));
        // Either painting gets a layer of its own. Its left edge lies Margin before the layer's
        // and its bottom 20 below the floor line.
        foreach (var (name, painting, share) in new[] { ("far", GorgeScenery.Far, GorgeScenery.FarShare), ("hills", GorgeScenery.Hills, GorgeScenery.HillShare) })
            Still(Put(name, painting, new(painting.Width / 2f - GorgeScenery.Margin, Floor + 20 - painting.Height / 2f), on: Rolling($"{name} layer", camera, theatre, share)));
    }

    private void Clouds(SceneObject rolls)
    {
        // The three cloud paintings take turns. The multiplication comes before the remainder, so
        // the six heights are 140, 103, 116, 129, 92 and 105: uneven, but the same in every game.
        foreach (var (i, x) in new[] { 240, 760, 1130, 1560, 2010, 2440 }.Index())
            Still(Put($"cloud {i}", GorgeScenery.Clouds[i % 3], new(x, 140 - i * 37 % 50), on: rolls));
    }

    private void Things(Manager game, SceneObject run)
    {
        // The terrain has to exist before the stones, because each of them is given a reference to
        // it.
        var ground = game.Ground = run.Add<Terrain>();
        ground.Ledges.AddRange(Ledges.Select(ledge => new Vector2(ledge.X, ledge.High)));
        foreach (var x in Marmots)
            game.Marmots.Add(Marmot(run, x));
        Still(Put("cages", GorgeScenery.Cages, new(50 + 6500, 50 + 8 - GorgeScenery.Cages.Height / 2f), on: run));
        // The bottom edge falls on the bottom of the board: the run begins at 690, and 690 + 50 +
        // CloseUp.Height - 740 is CloseUp.Height.
        Still(Put("rock", GorgeScenery.Rock, new(50 + GorgeScenery.Rock.Width / 2f - GorgeScenery.Margin, 50 + CloseUp.Height - Floor - GorgeScenery.Rock.Height / 2f), on: run));
        foreach (var (x, wakes) in Stones)
            ground.Stones.Add(Stone(run, x, wakes, ground));
        game.Player = Velmira(run);
        game.Hero = game.Player.Look;
        foreach (var (x, first) in Tall)
            game.Steam.Add(Steam(run, x, first, isTall: true));
        foreach (var (x, first) in Low)
            game.Steam.Add(Steam(run, x, first, isTall: false));
    }

    private Player Velmira(SceneObject run)
    {
        // The shadow is a child of the run and not of her, so it does not inherit her jumps; the
        // Player holds it to place it.
        var shadow = Still(Put("her shadow", RunThings.HerShadow, new(50 + Start, 50), on: run));
        var velmira = At(run, "Velmira", Start, 0).Add<Player>();
        velmira.Shadow = shadow;
        // The painting's bottom is RunFigures.Foot below her ground point, the same correction
        // that RunTips makes for figures.
        velmira.Look = Still(Put("look", RunFigures.Stands, new(50, 50 + RunFigures.Foot - RunFigures.High / 2f), on: velmira.Object));
        velmira.Steps = [.. RunFigures.Steps.Select(Use)];
        (velmira.Standing, velmira.Jumping, velmira.Squealing) = (Use(RunFigures.Stands), Use(RunFigures.Jumps), Use(RunFigures.Squeals));
        (velmira.Sitting, velmira.Cheering) = (Use(RunFigures.Sits), Use(RunFigures.Cheers));
        return velmira;
    }

    private FireTrap Steam(SceneObject run, int x, float first, bool isTall)
    {
        var steam = At(run, $"steam at {x}", x, HeightAt(x)).Add<FireTrap>();
        steam.startDelay = first;
        // Low steam gets its own timing and size here; tall steam keeps what FireTrap starts with.
        if (!isTall)
            (steam.duration, steam.Half, steam.High, steam.RiseSeconds) = (2.3f, 36, 70, 0.5f);
        steam.Vent = Still(Put("vent", isTall ? RunThings.Vent : RunThings.SmallVent, new(50, 54), on: steam.Object)).Object;
        // Looks and Sizes are filled in step, so one index fits both. Tall steam goes through
        // sizes 1, 2, 3, while low steam falls back to 1 after 2.
        foreach (var size in isTall ? new[] { 1, 2, 3 } : [1, 2, 1])
        {
            steam.Looks.Add(Use(RunThings.Clouds[size - 1]));
            steam.Sizes.Add(size * RunThings.CloudGrowth);
        }
        for (var i = 0; i < (isTall ? 11 : 9); i++)
            steam.Clouds.Add(Still(Unlit($"cloud {i}", RunThings.Clouds[0], new(50, 50), steam.Object)));
        return steam;
    }

    /// <summary>
    /// A stone's square is put at height 0 even where there is a ledge, unlike vents and marmots,
    /// which ask HeightAt. The terrain it is given knows the ledges.
    /// </summary>
    private StoneManager Stone(SceneObject run, int x, int wakes, Terrain ground)
    {
        var stone = At(run, $"stone at {x}", x, 0).Add<StoneManager>();
        (stone.Wakes, stone.Ground) = (wakes, ground);
        stone.Shadow = Still(Unlit("shadow", RunThings.Shadow, new(50, 50), stone.Object));
        // The thread's lower end is 552 above the centre of the stone's square, and the rest goes
        // up from there.
        stone.Thread = Still(Put("thread", RunThings.Thread, new(50, 50 - 560 - RunThings.Thread.Height / 2f + 8), on: stone.Object));
        stone.Stone = Still(Put("stone", RunThings.Stone, new(50, 50), on: stone.Object));
        for (var i = 0; i < 5; i++)
            stone.Pebbles.Add(Still(Unlit($"pebble {i}", RunThings.Pebble, new(50, 50), stone.Object)));
        for (var i = 0; i < 4; i++)
            stone.Dust.Add(Still(Unlit($"dust {i}", RunThings.Dust, new(50, 50), stone.Object)));
        return stone;
    }

    private Onlooker Marmot(SceneObject run, int x)
    {
        // Lifting the centre by half the painting less 10 leaves its lowest 10 below the edge of
        // the ledge, as if it peeped out.
        var marmot = At(run, $"marmot at {x}", x, HeightAt(x) + RunThings.Marmots[0].Height / 2 - 10).Add<Onlooker>();
        marmot.Look = Still(Put("look", RunThings.Marmots[0], new(50, 50), on: marmot.Object));
        marmot.Looks = [.. RunThings.Marmots.Select(Use)];
        return marmot;
    }

    /// <summary>
    /// Takes the last ledge that begins at or before x, so Ledges must stay sorted by X and begin
    /// at 0; a smaller x would find none and throw. For 2800 that is the ledge from 2560, 190 high.
    /// </summary>
    private static int HeightAt(int x) => Ledges.Last(ledge => ledge.X <= x).High;

    /// <summary>
    /// Turns a distance and a height above the floor into a square on the run. At x 2800 and height
    /// 190 its centre is at 2800 and 740 - 190 = 550 on the stage.
    /// </summary>
    private static SceneObject At(SceneObject run, string name, int x, int high) => run.Area(name, SKRectI.Create(x, -high, 100, 100));

    private static SceneObject Layer(string name, SceneObject on) => on.Area(name, SKRectI.Create(CloseUp.Width, CloseUp.Height));

    /// <summary>
    /// Layers and Shares grow together, so a layer and its share have the same index. The stage has
    /// share 1, and scenery further back a smaller one.
    /// </summary>
    private static SceneObject Rolling(string name, StageCamera camera, SceneObject theatre, float share)
    {
        var layer = Layer(name, theatre);
        camera.Layers.Add(layer);
        camera.Shares.Add(share);
        return layer;
    }

    /// <summary>It is copied as it lies: so the picture can roll without a graphics card.</summary>
    private static Image Still(Image image)
    {
        image.MovesInWholePixels = true;
        return image;
    }
}
