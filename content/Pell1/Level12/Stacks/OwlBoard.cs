using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.Pell_Level_12.Puzzle_2;
using SkiaSharp;
using Box = Pell_Common.Pell_Level_12.Puzzle_2.Box;

namespace BrindleCove.Content.Pell1.Level12;

/// <summary>Green beads for the ladybird, blue ones for the owl. At both sides a scale fills.</summary>
public sealed class OwlBoard : PuzzleDesign
{
    private const int Step = 104, Bead = 78, Each = 24;

    private const string Beads = """
        gbgbgbb
        gbgbggb
        bbgbgbg
        ggg.gbb
        ggbbgbb
        gbggggb
        bbgbgbb
        """;

    private static readonly SKColor Green = new(104, 196, 96), Blue = new(74, 126, 216), Light = new(255, 232, 150);

    private static readonly Painting Plate = BoardPlate.Of("owl-board-plate", LibraryLight.Stacks, p =>
    {
        p.Plate(new SKRect(20, 24, 1240, 836), Material.Mahogany, 30, 9);
        var glass = new SKRect(252, 52, 1008, 808);
        p.Plate(glass, Material.Brass, 22, 6);
        p.Shape(glass.Shrink(14), new(new(70, 122, 126), Grain.None, Gloss: 0.25f), 12);
        for (var i = 0; i < Box.Side * Box.Side; i++)
            p.Sink(Paths.Circle(Cell(i).X, Cell(i).Y, 42), 5);
        foreach (var (x, sign, color) in new[] { (136f, "ladybug", Green), (1124, "owl", Blue) })
        {
            p.Engrave($"game-icons:{sign}", x, 106, 92, color.Lit(0.2f), depth: 2);
            p.Plate(new SKRect(x - 74, 172, x + 74, 800), Material.Brass.Lit(-0.2f), 18, 5);
            for (var i = 0; i < Each; i++)
                p.Sink(Paths.Circle(Score(x, i).X, Score(x, i).Y, 19), 4);
        }
    });

    private static readonly Painting Line = Cutout.Piece("owl-board-line", 300, 40, p =>
    {
        using var line = Paths.Parse("M0 20L300 20");
        p.Line(line, Light.Fade(0.9f), 9);
        p.SoftLine(line, Light.Fade(0.5f), 22, 7);
        p.Shining(Paths.Box(new SKRect(0, 0, 300, 40)));
    }, brightness: 1);

    private static readonly Painting Ladybird = Cutout.Piece("owl-board-ladybird", 104, 104, p =>
    {
        using (var shell = Paths.Circle(52, 54, 38))
        {
            p.Shadow(shell, 6);
            p.Ball(52, 54, 38, new(new(216, 56, 48), Grain.None, Gloss: 0.6f));
        }
        p.Ball(52, 24, 17, new(new(40, 34, 50), Grain.None, Gloss: 0.4f));
        p.Line(52, 30, 52, 90, new(40, 34, 50), 5);
        foreach (var (x, y) in new[] { (34f, 46f), (70, 46), (32, 70), (72, 70) })
            p.Fill(Paths.Circle(x, y, 7), new(40, 34, 50));
    }, brightness: 0.95f);

    private static readonly Painting LittleOwl = Cutout.Piece("owl-board-owl", 104, 120, p => p.PutAt(StacksClay.Owl, 52, 114, 2.5f, Footing.Free), brightness: 0.95f);

    public Manager Board { get; private set; } = null!;

    protected override void Arrange()
    {
        Put(Plate);
        Board = Field.Add<Manager>();
        (Board.AudioManager, Board.WinSound) =
            (Audio(HouseSounds.GlassClink, InterfaceSounds.SmallClick), Use(HouseSounds.LockOpens));
        for (var i = 0; i < Box.Side * Box.Side; i++)
        {
            var cell = Touchable($"cell {i}", Cell(i), Step, Step).Add<Box>();
            (cell.Column, cell.Row) = (i % Box.Side, i / Box.Side);
        }
        for (var i = 0; i < Box.Directions.Count; i++)
            Board.Lines.Add(Unlit($"line {i}", Line, new(630, 430)));
        var rows = Beads.Split('\n');
        for (var i = 0; i < Box.Side * Box.Side; i++)
            if (rows[i / Box.Side][i % Box.Side] is var sign and not '.')
                LayBead(i, isGreen: sign == 'g');
        for (var i = 0; i < Each; i++)
        {
            Board.PlayerScoreBoard.Add(Unlit($"green {i}", Taken(isGreen: true), Score(136, i)));
            Board.EnemyScoreBoard.Add(Unlit($"blue {i}", Taken(isGreen: false), Score(1124, i)));
        }
        Board.Player = Put("ladybird", Ladybird, new(136, 106)).Object;
        Board.Enemy = Put("little owl", LittleOwl, new(1124, 106)).Object;
    }

    private void LayBead(int cell, bool isGreen)
    {
        var picture = Put($"bead {cell}", isGreen ? Leaf : Wave, Cell(cell));
        var bead = picture.Object.Add<Ball>();
        (bead.Cell, bead.IsGreen, bead.Picture, bead.Answer) = (cell, isGreen, picture, isGreen ? Ball.Taken : 0);
    }

    private static readonly Painting Leaf = BeadOf("owl-board-leaf", Green, "linden-leaf"),
        Wave = BeadOf("owl-board-wave", Blue, "big-wave");

    private static Painting BeadOf(string name, SKColor color, string sign) => Cutout.Piece(name, Bead, Bead, p =>
    {
        using (var bead = Paths.Circle(Bead / 2f, Bead / 2f, 32))
            p.Shadow(bead, 5);
        p.Ball(Bead / 2f, Bead / 2f, 32, new(color, Grain.None, Gloss: 0.55f));
        p.Print($"game-icons:{sign}", Bead / 2f, Bead / 2f, 36, color.Lit(-0.6f).Fade(0.75f));
    }, brightness: 0.95f);

    private static Painting Taken(bool isGreen) => Cutout.Piece(isGreen ? "owl-board-green" : "owl-board-blue", 44, 44,
        p => p.Ball(22, 22, 17, new(isGreen ? Green : Blue, Grain.None, Gloss: 0.6f)), brightness: 1);

    private static SKPoint Cell(int cell) => new(630 + (cell % Box.Side - 3) * Step, 430 + (cell / Box.Side - 3) * Step);

    /// <summary>It fills from below, two side by side.</summary>
    private static SKPoint Score(float x, int number) => new(x + (number % 2 * 2 - 1) * 30, 766 - number / 2 * 50);
}
