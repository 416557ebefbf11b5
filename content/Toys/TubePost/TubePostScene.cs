using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Kit.Sound.Effects;
using BrindleCove.Content.Kit.Sound.Scores;
using BrindleCove.Content.Pell1.Level03;
using BrindleCove.Content.Toys.Kit;
using BrindleCove.Engine;
using Pell_Common.Earned_Coins.P11;
using TubeBoard = Pell_Common.Earned_Coins.P11.GameManager;

namespace BrindleCove.Content.Toys.TubePost;

/// <summary>On the counter of the post office: slide the tubes until the capsule finds its way.</summary>
public sealed class TubePostScene : ToyScene
{
    private const int MostTiles = 21;

    private static readonly Effect
        Scrape = new("enamel-scrape", 0.12, -23, new(60, 120, 700, 5000), () => Hiss.White(0.14, 91).Sweep(t => 1500 + 900 * t / 0.14, 1.2).Shape(t => Curve.Hump(t, 0.05, 0.03)).Fade(0.004, 0.03)),
        Air = new("air-in-the-tube", 1.18, -21, new(300, 1300, 600, 6000), () => Hiss.White(1.2, 92).Sweep(t => 900 + 2200 * t, 1.1).Shape(t => Curve.Hump(t, 0.25, 0.2) + 0.5 * Curve.Hump(t, 0.7, 0.25)).Fade(0.03, 0.3)),
        Thump = new("stamp-thump", 0.14, -16, new(30, 160, 90, 1200), () => Resonator.Wood.Strike(140, softness: 1.6, damping: 0.9).Add(Hiss.Burst(1200, 0.04, 93), gain: 0.4));

    public override IReadOnlyDictionary<string, Action<Scene>> States { get; } = new Dictionary<string, Action<Scene>>
    {
        ["level 60"] = scene => GoTo(scene, 60),
        ["level 200"] = scene => GoTo(scene, 200),
        ["help"] = scene => scene.Host.Scenes.Find<MainManager>(scene)!.checkWalk(),
        ["solution"] = scene =>
        {
            GoTo(scene, 6);
            var game = scene.Host.Scenes.Find<MainManager>(scene)!;
            game.Toy!.Solution!.Show(game.Solutions[5].Split(' '));
            game.resetLevel();
            for (var i = 0; i < 10; i++)
                scene.Host.Step(0.1);
        },
    };

    protected override int State => 11;

    protected override string SaveName => "Box_Slide";

    protected override Painting Place => TicketDeskRoom.Ground;

    protected override Painting Ground { get; } = Lining("enamel-plate", TubePaintings.Plate);

    protected override Piece Tune { get; } = ToyTune.On(Instrument.Clarinet);

    protected override void Arrange()
    {
        var game = Field.Add<MainManager>();
        (game.earnedCoinsPuzzleManager, game.Toy, game.Board, game.Sound) = (Bridge, Frame, Field.Add<TubeBoard>(), Field.Add<AudioSource>());
        (game.Scrape, game.Hiss, game.Thump, game.Bell) = (Use(Scrape), Use(Air), Use(Thump), Use(HouseSounds.ShipBell));
        Again().Clicked.Calls(game.resetLevel);
        Hint().Clicked.Calls(game.ShowHint);
        Solution().Clicked.Calls(game.checkWalk);
        Bridge.OnPuzzleContinue.Calls(game.nextLevel);
        Bridge.OnPuzzleReset.Calls(game.resetLevel);
        Bridge.GiveHintsWatchAds.Calls(game.addHint, 1);
        Bridge.GiveHintsWatchAds.Calls(game.ShowHint);

        var board = game.Board;
        board.manager = game;
        for (var i = 0; i < MostTiles; i++)
            board.tiles.Add(Tile(board));
        for (var i = 0; i < MostTiles; i++)
        {
            var ghost = Put("way", TubePaintings.Ghost, 0, 0);
            ghost.Opacity = 0;
            board.Ghosts.Add(ghost);
        }
        board.ball = Put("capsule", TubePaintings.Capsule, 0, 0).Object.Add<Ball>();
        var light = Put("next", TubePaintings.Next, 0, 0);
        board.Sign = light.Object.Add<MoveSign>();
        board.Sign.Arrow = Put("arrow", TubePaintings.Along, 0, 0, light.Object);
        (board.Sign.Along, board.Sign.Round) = (Use(TubePaintings.Along), Use(TubePaintings.Round));
        light.Object.Hide();
        foreach (var (kind, picture) in TubePaintings.Tiles)
        {
            board.Kinds.Add(kind);
            board.Pictures.Add(Use(picture));
        }
        foreach (var level in ToyLevels.Of("TubePost"))
        {
            game.allLevels.Add(level.Board);
            game.Solutions.Add(level.Solution);
        }
    }

    private Tile Tile(TubeBoard board)
    {
        var picture = Put("tile", TubePaintings.Tiles[0].Picture, 0, 0);
        picture.TakesHits = true;
        var tile = picture.Object.Add<Tile>();
        (tile.manager, tile.Picture, tile.Stamp) = (board, picture, Put("stamp", TubePaintings.Stamp, 0, 0, picture.Object));
        picture.Object.Hide();
        return tile;
    }
}
