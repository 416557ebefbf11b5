/*
 * Builds the puzzle in which three balls of soap are laid on an anchor of sooty tiles, together
 * with the painted wall behind it. HallClay.Anchor is turned into a list of tile centres, and the
 * position in that list numbers the slots, the foam, the previews and the answers alike. Arrange
 * lays soot, foam and preview on each tile, then adds the slots and the balls and hands their
 * numbers to SoapWall. The background view reads the same centres and tray, so the clean tiles it
 * paints lie exactly under the sooty ones.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_21;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level21;

/// <summary>An anchor of sooty tiles, and three balls of soap.</summary>
public sealed class SoapBoard : PuzzleDesign
{
    /// <summary>
    /// Distance between tile centres in pixels, the same as Size in SoapWallView. At 10 pixels to
    /// the centimetre the blocks of 10.2 fill 102 of it, which leaves a joint of 6.
    /// </summary>
    private const int Tile = 108;
    private const float Unit = 10;

    /// <summary>
    /// Read on demand and not stored, since the view's Build needs Tiles and Tray, which are set
    /// only further down.
    /// </summary>
    internal static Painting Ground => SoapWallView.Ground;

    /// <summary>
    /// Row by row from the top, left to right: 19 centres, the first at (476, 106) for the '#' in
    /// row 0, column 2. Reordering them renumbers the whole puzzle.
    /// </summary>
    internal static readonly SKPoint[] Tiles = [.. HallClay.Anchor.Index().SelectMany(row => row.Item.Index().Where(cell => cell.Item == '#').Select(cell => new SKPoint(260 + cell.Index * Tile, 106 + row.Index * Tile)))];

    /// <summary>Beside the wall.</summary>
    internal static readonly SKPoint[] Tray = [new(1000, 420), new(1000, 560), new(1000, 700)];

    /// <summary>One way of four: the left end of the crossbar, the right end of the arms, the foot.</summary>
    private static readonly SKPoint[] Answer = [new(260, 106 + 2 * Tile), new(260 + 4 * Tile, 106 + 5 * Tile), new(260 + 2 * Tile, 106 + 6 * Tile)];

    /// <summary>
    /// Three variants of each, used in turn along the tiles. Adding a multiple of i before the
    /// modulo shifts the pattern of drops or bubbles, so neighbours do not look stamped.
    /// </summary>
    private static readonly Painting[]
        Soot = [.. Enumerable.Range(0, 3).Select(i => Square($"soot-{i}", c =>
        {
            c.Block(HallClay.Soot.Lit(i * 0.07f), new(0, 0, 0), new(10.2f, 10.2f, 2.4f), 0.9f);
            for (var drop = 0; drop < 4; drop++)
                c.Ball(Glaze(new(150, 168, 190)), new((drop * 0.618f + i * 0.3f) % 1 * 8 - 4, (drop * 0.367f + i * 0.4f) % 1 * 7 - 4, 1.2f), new Vector3(0.5f, 0.9f, 0.4f));
        }))],
        Foam = [.. Enumerable.Range(0, 3).Select(i => Square($"foam-{i}", c =>
        {
            c.Block(Glaze(new(250, 251, 250)), new(0, 0, 0), new(10.2f, 10.2f, 2.4f), 0.9f);
            // Of five bubbles one is pink, one blue and three nearly white, with radii from 0.8 to
            // 1.82.
            for (var bubble = 0; bubble < 15; bubble++)
                c.Ball(Glaze(bubble % 5 == 0 ? new(255, 216, 228) : bubble % 5 == 2 ? new(218, 240, 254) : new(254, 255, 254)),
                    new((bubble * 0.618f + i * 0.29f) % 1 * 8.6f - 4.3f, (bubble * 0.367f + i * 0.43f) % 1 * 8.6f - 4.3f, 1.2f), 0.8f + bubble * 7 % 4 * 0.34f, bubble == 0 ? 0 : 0.3f);
        }))];

    private static readonly Painting Preview = Cutout.Piece("foam-would-come", Tile, Tile, p =>
    {
        // Inset by 5 on each side, so the hint stays within its own tile.
        using var tile = Paths.Box(Paths.Rect(5, 5, Tile - 10, Tile - 10), 10);
        p.Fill(tile, new SKColor(236, 246, 255));
    }, brightness: 1);

    /// <summary>
    /// Radius 4 at 10 pixels to the centimetre is 40, which leaves a margin of 8 round the ball in
    /// its 96 pixel piece.
    /// </summary>
    private static readonly Painting[] Balls = [.. Enumerable.Range(0, 3).Select(i => Cutout.Piece($"ball-of-soap-{i}", 96, 96, p => p.PutAt(new Sculpture(c => HallFinds.Ball(c, i, 4)).Seen(0, 6), 48, 48, Unit, Footing.Free), brightness: 1))];

    /// <summary>
    /// Looks the board up in the field, so it can be used only after Arrange has added it.
    /// </summary>
    public SoapWall Wall => Field.Require<SoapWall>();

    protected override void Arrange()
    {
        var board = Field.Add<SoapWall>();
        (board.Marker, board.AudioManager, board.WinSound) = (LevelManager_21.SoapBoardSolved, Audio(HallSounds.Foam, InterfaceSounds.SmallClick), Use(HouseSounds.LockOpens));
        board.Delay = 1.4f;        // until the foam has come everywhere
        // Foam and Preview are filled in the order of Tiles, so entry i of either list lies on
        // place i.
        foreach (var (i, place) in Tiles.Index())
        {
            Put($"soot {i}", Soot[i % 3], place);
            board.Foam.Add(Unlit($"foam {i}", Foam[i % 3], place));
            board.Preview.Add(Unlit($"foam would come to {i}", Preview, place));
        }
        // The tray follows the tiles, which makes 22 places: 0 to 18 on the anchor and 19 to 21
        // beside the wall.
        foreach (var (i, place) in Tiles.Concat(Tray).Index())
            Touchable($"place {i}", place, Tile, Tile).Add<Slot>();
        for (var i = 0; i < Tray.Length; i++)
        {
            // Home is the ball's place on the tray, 19, 20 or 21. Answer is found by its
            // coordinates among the tiles and comes to 2, 15 and 17; a point that is no tile
            // centre would give -1.
            var ball = Put($"soap {i}", Balls[i], Tray[i], takesHits: true).Object.Add<BallOfSoap>();
            (ball.Home, ball.Answer) = (Tiles.Length + i, Array.IndexOf(Tiles, Answer[i]));
            Glows(ball, Knobs.Halo("soap-picked", 100, new(255, 204, 112)));
        }
    }

    /// <summary>
    /// Centres the shape in a piece the size of one tile, so that it covers the tile when placed at
    /// its centre.
    /// </summary>
    private static Painting Square(string name, Action<Clay> shape) => Cutout.Piece(name, Tile, Tile, p => p.PutAt(new Sculpture(shape).Seen(0, 0), Tile / 2f, Tile / 2f, Unit, Footing.Free), brightness: 1);
}

/// <summary>The wall without its soot, three dishes, and a small white anchor that tells what is wanted.</summary>
internal sealed class SoapWallView() : HallView(950, 480, centimetre: 10, above: 0, far: 420)
{
    /// <summary>
    /// Must equal Tile in SoapBoard, or the centres computed in Build no longer match those of the
    /// puzzle.
    /// </summary>
    private const int Size = 108;

    private static readonly Elevation Plan = new(10);

    /// <summary>
    /// Has to stand above Ground, whose initialiser calls it.
    /// </summary>
    private static readonly SoapWallView View = new();
    public static Painting Ground { get; } = View.Background("soap-wall");

    protected override void Build(Set set) => set.Shape(c =>
    {
        // The grid goes beyond the anchor on all sides, from x -64 to 1340 and y -2 to 862.
        for (var row = -1; row < 8; row++)
            for (var column = -3; column < 11; column++)
            {
                var middle = new SKPoint(260 + column * Size, 106 + row * Size);
                // Exact comparison works because both sides come from the same whole numbers, 260
                // and 106 plus multiples of 108.
                var isWhite = SoapBoard.Tiles.Contains(middle);
                // Adding 20 keeps the remainder from going negative at row -1 and column -3. White
                // tiles stand 0.4 further forward than the rest.
                Plan.Slab(c, isWhite ? HallClay.Clean : HallClay.Tile.Lit((row * 5 + column * 3 + 20) % 4 * 0.05f - 0.14f), Paths.Rect(middle.X - 51, middle.Y - 51, 102, 102), -3, isWhite ? -0.2f : -0.6f, 0.8f);
            }
        Plan.Slab(c, HallClay.Wood.Lit(-0.05f), new SKRect(900, 60, 1100, 800), -0.6f, 1.6f, 1.4f);
        Plan.Slab(c, HallClay.Tile.Lit(-0.3f), new SKRect(924, 84, 1076, 300), 1, 2.2f, 0.8f);
        // The same pattern at 22 pixels a tile, so the little sign follows any change to the
        // anchor.
        for (var row = 0; row < 7; row++)
            for (var column = 0; column < 5; column++)
                if (HallClay.Anchor[row][column] == '#')
                    Plan.Slab(c, HallClay.Clean, Paths.Rect(947 + column * 22, 115 + row * 22, 20, 20), 2, 3, 0.3f);
        foreach (var dish in SoapBoard.Tray)
        {
            // The dish is 62 in radius and its hollow 50, so a ball of 40 fits inside. The cut
            // starts at 1.8, above the disc's back at 1, and leaves a floor.
            Plan.Disc(c, HallClay.Pink, dish.X, dish.Y, 62, 1, 2.4f, 0.6f);
            Plan.Disc(c, HallClay.Pink.Lit(-0.2f), dish.X, dish.Y, 50, 1.8f, 3, 0.4f, cut: true);
        }
    });
}
