/*
 * Makes the puzzle of pushing four crates to their signs, and the board it is played on.
 * CargoPlan.Rows is the one map for both: CargoBoard turns it into ways, starts and goals, and
 * CargoPlan.Board builds posts, tiles and fields from it. Crates, signs and cargo are joined by
 * their index, so crate 1, field a and the first Cargo belong together. The same board also hangs
 * on the wall of the hold.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_15;

namespace BrindleCove.Content.Pell1.Level15;

/// <summary>Feathers, wool, slippers, pillows: each crate goes to its sign.</summary>
public sealed class CargoBoard : PuzzleDesign
{
    /// <summary>
    /// Takes its measures from CargoPlan, so that the cells a crate can use lie on the painted
    /// tiles.
    /// </summary>
    private static readonly WayMap Floor = WayMap.Cells(new(CargoPlan.Left, CargoPlan.Top), CargoPlan.Cell, CargoPlan.Rows);

    protected override void Arrange()
    {
        var board = Field.Add<NodeMover>();
        (board.Marker, board.AudioManager, board.WinSound, board.FindsItsWay) = (LevelManager_15.CargoBoardSolved, Audio(InterfaceSounds.WoodKnock), Use(HouseSounds.LockOpens), true);
        Nodes(Floor, CargoPlan.Cell, FreePlace);
        // Home is the cell where the crate starts, Answer the one where it belongs. For i = 2 the
        // crate goes from 3, in row 2 and column 1, to c, in row 1 and column 5, counted from 0.
        foreach (var (i, sign) in "abcd".Index())
        {
            var crate = Put($"crate {i + 1}", Crate((Cargo)i), Floor.PlaceOf((char)('1' + i)), takesHits: true).Object.Add<Walker>();
            (crate.Home, crate.Answer) = (Floor.Find((char)('1' + i)), Floor.Find(sign));
        }
    }

    /// <summary>
    /// At 132 it is 8 smaller than a cell, so crates side by side keep a gap.
    /// </summary>
    private static Painting Crate(Cargo cargo) =>
        Cutout.Piece($"crate-of-{cargo}".ToLowerInvariant(), 132, 132, p => p.PutAt(HoldThings.Crate(cargo).Seen(0, 70), 66, 66, 9.8f, Footing.Lying), brightness: 1);

    private static Painting FreePlace { get; } = Cutout.Piece("free-place", 90, 90, p =>
    {
        p.Line(Paths.Circle(45, 45, 20), new(255, 244, 206), 6);
        p.Later(q => q.Glow(45, 45, 40, new(255, 226, 150), 0.5f));
    }, brightness: 1);
}

/// <summary>The hold from above, as its crew plans it: posts, and four fields that show what belongs there.</summary>
internal sealed class CargoPlan() : SmallSet(ShipLight.Hold, centimetre: 10, above: 90, far: 700)
{
    /// <summary>
    /// In pixels. Left and Top are the middle of the first cell, not its corner.
    /// </summary>
    public const int Left = 280, Top = 150, Cell = 140;

    /// <summary># is a post, 1 to 4 are the crates, a to d their fields.</summary>
    public static readonly string[] Rows = ["....##", "#4##.c", ".3##d#", "#.##b.", "12...a"];

    /// <summary>
    /// Must stay below Rows: static members are filled from top to bottom, and Build reads Rows
    /// through Board.
    /// </summary>
    public static Painting Ground { get; } = new CargoPlan().Background("cargo-plan");

    protected override void Behind(Painter p) => p.Fill(Whole, new(104, 76, 62));

    /// <summary>It lies on the boards of the hold, and what was too soft for a crate lies beside it.</summary>
    protected override void Build(Set set)
    {
        set.Boards(new(new(196, 142, 100), Grain.Wood, 1, 0.4f), 0, 7, 0, 140, 100, 3, 6);
        set.Shape(Board);
        // The board ends at 49 to either side, so at about 56 these things lie beside it.
        foreach (var (cargo, x, z, turn) in new[] { (Cargo.Pillows, -56f, -30f, 20f), (Cargo.Wool, -56.4f, 4, 0), (Cargo.Slippers, -56, 34, 30), (Cargo.Wool, 56.4f, -34, 60), (Cargo.Feathers, 56, -4, 20), (Cargo.Pillows, 56.4f, 30, -24) })
            set.Shape(c =>
            {
                using (c.At(x, 6.4f, z, turn, scale: 1.25f))
                    HoldThings.Stuff(c, cargo);
            });
    }

    /// <summary>Where the middle of a cell is, from the middle of the board.</summary>
    public static Vector3 Place(char mark)
    {
        // The mark has to be in Rows: for any other, FindIndex gives -1 and the next line throws.
        // A mark that occurs more than once gives its first cell.
        var row = Array.FindIndex(Rows, cells => cells.Contains(mark));
        return Place(Rows[row].IndexOf(mark), row);
    }

    /// <summary>Where a crate stands at first.</summary>
    public static Vector3 Start(Cargo cargo) => Place((char)('1' + (int)cargo));

    /// <summary>
    /// Turns pixels into centimetres, ten to one, and counts them from the middle of the picture. A
    /// cell of 140 becomes 14, and its tile of 13.6 leaves a joint of 0.4.
    /// </summary>
    private static Vector3 Place(int column, int row) => new((Left + column * Cell - Width / 2f) / 10, 0, (Top + row * Cell - Height / 2f) / 10);

    /// <summary>It lies, and is seen from above.</summary>
    public static void Board(Clay c)
    {
        var green = Makings.Glaze(new(108, 178, 150));
        c.Block(HoldFurniture.Gold.Lit(-0.06f), new(0, 3.4f, 0), new(98, 7, 82), 2);
        // Hollows out the frame and leaves a rim of 4 on each side. Tiles and posts come after it,
        // or the cut would take them away too.
        c.Block(green.Lit(-0.5f), new(0, 0.6f, 0), new(90, 4, 74), 1, cut: true);
        for (var row = 0; row < Rows.Length; row++)
            for (var column = 0; column < Rows[row].Length; column++)
            {
                var at = Place(column, row);
                if (Rows[row][column] == '#')
                    Post(c, at, column * 3 + row);
                else
                    c.Block(green.Lit((column + row) % 2 * 0.07f), at + new Vector3(0, 0.4f, 0), new(13.6f, 1.4f, 13.6f), 0.6f);
            }
        // The fields are laid after the tiles, at the letters a to d. A letter that is missing
        // from Rows would throw in Place.
        for (var i = 0; i < 4; i++)
        {
            var at = Place((char)('a' + i));
            using (c.At(at.X, -0.2f, at.Z))
                HoldThings.Field(c, (Cargo)i);
        }
    }

    /// <summary>Wrapped in old blankets.</summary>
    private static void Post(Clay c, Vector3 at, int number)
    {
        // The frame lasts until the method ends, so everything below is measured from the middle
        // of the cell.
        using var there = c.At(at.X, 0, at.Z);
        var blanket = Makings.Cloth(number % 3 == 0 ? new(214, 112, 82) : number % 3 == 1 ? new(96, 118, 164) : new(222, 164, 84));
        c.Block(blanket, new(0, -2, 0), new(13.4f, 7, 13.4f), 2.8f);
        foreach (var turn in new[] { 0f, 90 })
            using (c.At(0, 0, 0, turn))
                c.Bend(Makings.Cloth(new(246, 230, 190)), 0.7f, 0.7f, 0, new(-6.9f, -1, 0), new(-5.6f, -5, 0), new(0, -5.7f, 0), new(5.6f, -5, 0), new(6.9f, -1, 0));
        c.Ball(Makings.Cloth(new(246, 230, 190)), new(0, -5.8f, 0), 1.3f);
    }
}
