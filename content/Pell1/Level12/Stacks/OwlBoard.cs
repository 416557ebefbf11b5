/*
 * Builds the board on which the ladybird and the owl collect beads. Arrange puts down the plate,
 * adds the Manager, and then gives it what it works with: touchable cells, lines, beads, two score
 * columns and the two players. Cell and Score turn an index into a place on the picture, so the
 * plate and the pieces laid on it agree. The play itself is run by Manager, Box and Ball; this
 * class supplies their pictures, places and starting values.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.Pell_Level_12.Puzzle_2;
using SkiaSharp;
using Box = Pell_Common.Pell_Level_12.Puzzle_2.Box;

namespace BrindleCove.Content.Pell1.Level12;

/// <summary>Green beads for the ladybird, blue ones for the owl. At both sides a scale fills.</summary>
public sealed class OwlBoard : PuzzleDesign
{
    /// <summary>
    /// A bead of 78 in a step of 104 leaves 26 between neighbours. Each is the number of places in
    /// a score column and equals the beads of one colour in the layout, so a full column means that
    /// the colour is used up.
    /// </summary>
    private const int Step = 104, Bead = 78, Each = 24;

    /// <summary>
    /// Seven rows of seven, with g for green, b for blue and a dot for an empty cell. There are 24
    /// of both colours; keep that balance, and keep it equal to Each, when changing the layout.
    /// </summary>
    private const string Beads = """
        gbgbgbb
        gbgbggb
        bbgbgbg
        ggg.gbb
        ggbbgbb
        gbggggb
        bbgbgbb
        """;

    /// <summary>
    /// Keep these above Leaf and Wave: static fields are set from top to bottom, and those two take
    /// the colours as arguments while the class is being initialised.
    /// </summary>
    private static readonly SKColor Green = new(104, 196, 96), Blue = new(74, 126, 216), Light = new(255, 232, 150);

    private static readonly Painting Plate = BoardPlate.Of("owl-board-plate", Mood.Board, p => p.Sculpt((c, plan) =>
    {
        Material wood = Material.Oak.Of(new(196, 112, 80)) with { Strength = 0.4f }, sand = Makings.Glaze(new(244, 220, 174)) with { Gloss = 0.1f };
        plan.Slab(c, wood, new SKRect(-60, -60, 1320, 920), -3, 2, 1);
        plan.Slab(c, ClayPlates.Gold, new SKRect(238, 38, 1022, 822), 1, 4.4f, 1.2f);
        plan.Slab(c, sand, new SKRect(256, 56, 1004, 804), 1, 5, 0.8f);
        // The hollows use the same Cell as the beads, so a changed step moves both together.
        for (var i = 0; i < Box.Side * Box.Side; i++)
            c.Ball(sand.Lit(-0.3f), plan.At(Cell(i).X, Cell(i).Y, 5.8f), new Vector3(4, 4, 1.6f), cut: true);
        // The columns stand at 136 and 1124, the x values that Arrange also passes for the score
        // beads and the two players. The two grooves are 46 wide and lie 30 to either side, just
        // enough for a score bead of 44.
        foreach (var (x, colour) in new[] { (136f, Green), (1124, Blue) })
        {
            plan.Disc(c, ClayPlates.Gold, x, 106, 62, 1, 3.2f, 0.5f);
            plan.Disc(c, Makings.Glaze(colour.Lit(0.45f)), x, 106, 52, 2, 4, 0.4f);
            c.Sign(Makings.Glaze(colour.Lit(-0.5f)), colour == Green ? "ladybug" : "owl", plan.At(x, 106, 4.3f), 7.6f, 0.8f);
            plan.Slab(c, Makings.Glaze(colour.Lit(-0.1f)), new SKRect(x - 76, 180, x + 76, 806), 1, 4.4f, 1.6f);
            foreach (var side in AnimalParts.Sides)
                plan.Slab(c, Makings.Glaze(colour.Lit(-0.55f)), new SKRect(x + side * 30 - 23, 192, x + side * 30 + 23, 792), 2.4f, 8, 1.8f, cut: true);
        }
    }));

    private static readonly Painting Line = Cutout.Piece("owl-board-line", 300, 40, p =>
    {
        using var line = Paths.Parse("M0 20L300 20");
        p.Line(line, Light.Fade(0.9f), 9);
        p.SoftLine(line, Light.Fade(0.5f), 22, 7);
        p.Shining(Paths.Box(new SKRect(0, 0, 300, 40)));
    }, brightness: 1);

    /// <summary>Seen from above, on her way up.</summary>
    private static readonly Painting Ladybird = Cutout.Piece("owl-board-ladybird", 104, 104, p => p.Sculpt(52, 54, (c, _) =>
    {
        foreach (var side in AnimalParts.Sides)
            c.Bend(Makings.Dark, 0.25f, 0.2f, 0, new(side * 0.7f, -3.6f, 1), new(side * 1.4f, -4.8f, 1.4f), new(side * 2.3f, -5, 1.4f));
        c.Ball(Makings.Dark, new(0, -2.6f, 0.6f), new Vector3(2, 1.7f, 1.4f));
        c.Ball(Makings.Glaze(new(236, 62, 54)), new(0, 0.6f, 0.6f), new Vector3(3.8f, 3.8f, 2.4f));
        c.Groove(Makings.Dark, 0.22f, new(0, -3, 2.2f), new(0, 0.6f, 3), new(0, 4.2f, 2));
        foreach (var (x, y) in new[] { (-1.7f, -0.6f), (1.7f, -0.6f), (-1.9f, 2), (1.9f, 2) })
            c.Ball(Makings.Dark, new(x, y, 2.5f), new Vector3(0.8f, 0.8f, 0.4f));
        foreach (var side in AnimalParts.Sides)
            c.Ball(Makings.White, new(side * 1, -3.2f, 1.7f), 0.45f);
    }), brightness: 1);

    private static readonly Painting LittleOwl = Cutout.Piece("owl-board-owl", 104, 120, p => p.PutAt(StacksClay.Owl, 52, 114, 2.5f, Footing.Free), brightness: 0.95f);

    /// <summary>
    /// Null until Arrange has run, so its events can be hooked up only after the board has been
    /// built.
    /// </summary>
    public Manager Board { get; private set; } = null!;

    protected override void Arrange()
    {
        Put(Plate);
        Board = Field.Add<Manager>();
        (Board.AudioManager, Board.WinSound) =
            (Audio(HouseSounds.GlassClink, InterfaceSounds.SmallClick), Use(HouseSounds.LockOpens));
        for (var i = 0; i < Box.Side * Box.Side; i++)
        {
            // The touch areas are as wide as the step, so they meet without gaps, while the beads
            // are smaller. Column is the remainder and Row the quotient: cell 24 becomes column 3,
            // row 3.
            var cell = Touchable($"cell {i}", Cell(i), Step, Step).Add<Box>();
            (cell.Column, cell.Row) = (i % Box.Side, i / Box.Side);
        }
        // There is one line for each direction in Box, and they start on the middle cell at 630,
        // 430.
        for (var i = 0; i < Box.Directions.Count; i++)
            Board.Lines.Add(Unlit($"line {i}", Line, new(630, 430)));
        // A carriage return left at the end of a row does no harm, as the index stays within the
        // seven signs.
        var rows = Beads.Split('\n');
        for (var i = 0; i < Box.Side * Box.Side; i++)
            if (rows[i / Box.Side][i % Box.Side] is var sign and not '.')
                LayBead(i, isGreen: sign == 'g');
        // List order is place order from the bottom up, left before right. Number 5 of the green
        // column lands at 136 + 30 = 166 and 766 - 2 * 50 = 666; number 23 ends at the top, at
        // 216.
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
        // A green bead gets Ball.Taken as its Answer, a blue one 0, so the two colours differ in
        // more than their picture.
        var bead = picture.Object.Add<Ball>();
        (bead.Cell, bead.IsGreen, bead.Picture, bead.Answer) = (cell, isGreen, picture, isGreen ? Ball.Taken : 0);
    }

    private static readonly Painting Leaf = BeadOf("owl-board-leaf", Green, "linden-leaf"),
        Wave = BeadOf("owl-board-wave", Blue, "big-wave");

    private static Painting BeadOf(string name, SKColor color, string sign) => Cutout.Piece(name, Bead, Bead, p =>
    {
        using (var bead = Paths.Circle(Bead / 2f, Bead / 2f, 32))
            p.Shadow(bead, 5);
        p.Sculpt(Bead / 2f, Bead / 2f, (c, _) =>
        {
            c.Ball(Makings.Glaze(color), default, new Vector3(3.3f, 3.3f, 1.9f));
            c.Sign(Makings.Glaze(color.Lit(0.66f)), sign, new(0, 0, 1.7f), 4, 0.8f);
        });
    }, brightness: 1);

    private static Painting Taken(bool isGreen) => Cutout.Piece(isGreen ? "owl-board-green" : "owl-board-blue", 44, 44,
        p => p.Sculpt(22, 22, (c, _) => c.Ball(Makings.Glaze((isGreen ? Green : Blue).Lit(0.16f)), default, new Vector3(1.8f, 1.8f, 1.2f))), brightness: 1);

    /// <summary>
    /// Counts from the middle cell, which lies at 630, 430. Cell 0 is three steps left and up, at
    /// 318, 118; cell 48 lies at 942, 742. The 3 fits a side of seven and must change with it.
    /// </summary>
    private static SKPoint Cell(int cell) => new(630 + (cell % Box.Side - 3) * Step, 430 + (cell / Box.Side - 3) * Step);

    /// <summary>It fills from below, two side by side.</summary>
    private static SKPoint Score(float x, int number) => new(x + (number % 2 * 2 - 1) * 30, 766 - number / 2 * 50);
}
