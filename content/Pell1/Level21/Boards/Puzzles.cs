using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_21;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level21;

/// <summary>An anchor of sooty tiles, and three balls of soap.</summary>
public sealed class SoapBoard : PuzzleDesign
{
    private const int Tile = 108;

    private static readonly string[] Anchor = ["..#..", "..#..", "#####", "..#..", "#.#.#", "#####", ".###."];

    private static readonly SKPoint[] Tiles = [.. Anchor.Index().SelectMany(row => row.Item.Index().Where(cell => cell.Item == '#').Select(cell => new SKPoint(260 + cell.Index * Tile, 106 + row.Index * Tile)))];

    /// <summary>Beside the wall.</summary>
    private static readonly SKPoint[] Tray = [new(1000, 420), new(1000, 560), new(1000, 700)];

    /// <summary>One way of four: the left end of the crossbar, the right end of the arms, the foot.</summary>
    private static readonly SKPoint[] Answer = [new(260, 106 + 2 * Tile), new(260 + 4 * Tile, 106 + 5 * Tile), new(260 + 2 * Tile, 106 + 6 * Tile)];

    protected override void Arrange()
    {
        Put(BoardPlate.Of("soap-plate", Mood.Lamplight, p =>
        {
            p.Plate(new SKRect(150, 20, 1150, 840), Material.Steel, 20, 8);
            p.Engrave("game-icons:anchor", 1000, 190, 200, new(240, 240, 236), 0, 2);
        }));
        var board = Field.Add<SoapWall>();
        (board.Marker, board.AudioManager, board.WinSound) = ("Puzzle2_Skip", Audio(HouseSounds.WaterDrop, InterfaceSounds.SmallClick), Use(HouseSounds.LockOpens));
        foreach (var (i, place) in Tiles.Index())
        {
            Put($"soot {i}", Blank.Part("sooty-tile", width: Tile - 8, height: Tile - 8), place);
            board.Foam.Add(Unlit($"foam {i}", Cutout.Of("white-tile", Tile - 8, Tile - 8, p => p.Fill(new SKRect(0, 0, Tile - 8, Tile - 8), new(244, 244, 240), 6), brightness: 1), place));
        }
        foreach (var (i, place) in Tiles.Concat(Tray).Index())
            Touchable($"place {i}", place, Tile, Tile).Add<Slot>();
        for (var i = 0; i < Tray.Length; i++)
        {
            var ball = Put($"soap {i}", Knobs.Sign($"soap-{i}", 90, new(226, 130, 160), "soap", 0.6f), Tray[i], takesHits: true).Object.Add<Card>();
            (ball.Home, ball.Answer) = (Tiles.Length + i, Array.IndexOf(Tiles, Answer[i]));
            Glows(ball, Knobs.Halo("soap-picked", 90, new(255, 204, 112)));
        }
    }
}

/// <summary>Three guards between washing lines, and a tickler. Each line has a gap at its other end.</summary>
public sealed class Yard : MiniGameDesign
{
    private const int Between = 300, Gap = 200, Wide = 590, High = 400;

    public override Painting Heart { get; } = Hearts.Of("straight-face", new Prop("neutral-face"));

    public override int HeartCount => 4;

    protected override void Arrange()
    {
        var game = Field.Add<YardRun>();
        Touchable("floor", new(CloseUp.Width / 2f, CloseUp.Height / 2f), CloseUp.Width, CloseUp.Height).Add<YardFloor>().Game = game;
        (game.Edge, game.Gate) = (new(Wide, High), new(Wide - 80, High - 50));
        Put("gate", Blank.Part("gate-to-the-sea", width: 120, height: 60), PlaceOf(game.Gate));
        game.Starts.Add(new(-500, 300));
        for (var i = 0; i < 3; i++)
        {
            // The first gap is at the bottom, the next one at the top.
            var (x, side) = ((i - 1) * Between, i % 2 == 0 ? 1 : -1);
            var line = Put($"washing line {i}", Blank.Part("washing", width: 30, height: 2 * High - Gap), PlaceOf(new(x, side * Gap / 2f))).Object.Add<WashingLine>();
            (line.X, line.From, line.To) = (x, side > 0 ? Gap - High : -High, side > 0 ? High : High - Gap);
            game.Lines.Add(line);
            game.Starts.Add(new(x - 70, side * -320));
            var guard = Spot($"guard {i}", PlaceOf(new(x + Between / 2, 0))).Add<Guard>();
            (guard.From, guard.To, guard.Speed) = (new(x + Between / 2, side * 300), new(x + Between / 2, side * -250), 110 + 30 * i);
            (guard.Walking, guard.Sitting) = (Put("walks", Blank.Part("guard", width: 80, height: 90), new(50, 50), on: guard.Object), Unlit("giggles", Blank.Part("giggles", width: 90, height: 70), new(50, 50), guard.Object));
            game.Guards.Add(guard);
        }
        game.Waves = game.Lines.Count + 1;
        game.Hero = Put("velmira", Blank.Part("velmira-from-above", width: 70, height: 70), PlaceOf(game.Starts[0]));
        game.Velmira = game.Hero.Object;
        game.AudioManager = Audio(HouseSounds.Cloth, InterfaceSounds.WoodKnock);
    }

    private static SKPoint PlaceOf(System.Numerics.Vector2 place) => new(CloseUp.Width / 2f + place.X, CloseUp.Height / 2f - place.Y);
}
