/*
 * Runs the sooty tile wall, from its first washing to the hatch that opens on the large gear.
 * AtTileWall lays sooty and wet tiles over the same anchor and hands both to AtTrough, whose last
 * step swaps them. The wet tiles then lead to the soap puzzle, whose foam is mirrored in the
 * close-up and in the hall. The hatch step clears the foam and uncovers the gear. TileWallView
 * models all these layers on one grid of tiles, so they line up.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level21;

public sealed partial class Level21Scene
{
    private void AtTileWall()
    {
        var (sooty, clean) = (gateHall.Part(GateHallRoom.SootyTiles), gateHall.Part(GateHallRoom.OpenTiles).Hidden());
        var wall = ZoomShot(24, gateHall.Area("tile wall", GateHallRoom.SootyTiles.Area), TileWallView.Ground).Refuses("Pell_L21_SoapButNotDry", SoapTin, SoapBalls);
        var hatch = StepsIn(14, wall);
        var gear = wall.Collectable(LargeGear, TileWallView.Gear).Hidden();
        var shut = wall.Part(TileWallView.Hatch);
        var wet = wall.Part(TileWallView.Wet).Hidden();
        var dry = wall.Part(TileWallView.Sooty).Says(Line(26));
        var (foam, farFoam) = (wall.Group("foam as she left it"), gateHall.Group("foam from afar"));
        // The times keep the layers in order: the foam is gone by 0.7, and the gear shows at 0.9,
        // just as the hatch in front of it starts to fade. The hall then trades its sooty tiles
        // and far foam for clean tiles.
        hatch.Automatic().Sounds(HouseSounds.DoorOpen).Plays(1.6f, clip => clip.Hide(wet).Vanish(foam, 0, 0.7f).Show(gear, 0.9f).Vanish(shut, 0.9f, 1.4f)).Hides(sooty, farFoam).Shows(clean).Started.Says(Line(42));
        var board = new SoapBoard();
        tiles = Puzzle(2, wet, SoapBoard.Ground, board).Tips("Pell_L21_Hint_Tiles", "Pell_L21_Hint_Tiles_2");
        tiles.Says(tiles.Manager.OnPuzzleOpened, "Pell_L21_Hint_Tiles");
        tiles.Says(board.Wall.OutOfSoap, "Pell_L21_OutOfSoap");
        // Gathered into an array so that both mirrors below share the same things, made once.
        Thing[] white = [.. board.Wall.Foam.Select(tile => new Thing(tiles, tile.Object))];
        foam.FromAfar(133, -19, width: 1316, white);
        farFoam.FromAfar(817, 368, width: 357, white);
        tiles.Solved.Calls(script.Puzzle2_Skip);
        // Both arguments are of type Thing, so the compiler would not notice if they were swapped.
        // The trough hides the first and shows the second.
        AtTrough(dry, wet);
    }
}

/// <summary>An anchor of nineteen tiles. Somebody has smoked fish below it, for years.</summary>
internal sealed class TileWallView() : HallView(950, 480, centimetre: 9.4f, above: 0, far: 320)
{
    private const float Size = 12;

    /// <summary>
    /// Must come before the paintings, which call View while the static members are being set.
    /// </summary>
    private static readonly TileWallView View = new();
    public static Painting Ground { get; } = View.Background("tile-wall-near");
    public static Painting Hatch { get; } = View.Part("hatch-with-a-swallow");
    public static Painting Gear { get; } = View.Part("gear-behind-the-hatch");
    public static Painting Sooty { get; } = View.Part("sooty-tiles");
    public static Painting Wet { get; } = View.Part("wet-tiles");

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            // The grid is moved by 4 columns and 1 row, so it runs from column -4 to 8 and row -1
            // to 7 around the anchor. The nine hatch tiles are left out, because they belong to a
            // part that can vanish. The shade uses the unmoved numbers, which keeps the remainder
            // from going below zero: 0 to 3 gives -0.1 to 0.05.
            for (var row = 0; row < 9; row++)
                for (var column = 0; column < 13; column++)
                    if (!IsHatch(column - 4, row - 1))
                        Tile(c, column - 4, row - 1, IsAnchor(column - 4, row - 1) ? HallClay.Clean : HallClay.Tile.Lit((row * 5 + column * 3) % 4 * 0.05f - 0.1f));
            c.Block(HallClay.Iron.Lit(-0.4f), At(2, 2) + new Vector3(0, 0, -14), new(3 * Size, 3 * Size, 3), 0.6f);
            foreach (var side in AnimalParts.Sides)
            {
                c.Block(HallClay.Wood.Lit(-0.1f), At(2, 2) + new Vector3(side * 1.5f * Size, 0, -7), new(2, 3 * Size, 13), 0.6f);
                c.Block(HallClay.Wood.Lit(-0.1f), At(2, 2) + new Vector3(0, side * 1.5f * Size, -7), new(3 * Size, 2, 13), 0.6f);
            }
        });
        // The gear's y is -12 + 16.8 = 4.8, just above the top of the recess's lower board at 5.
        set.Apart("gear-behind-the-hatch", HallFinds.LargeGear, At(2, 2).X, At(2, 2).Y + 1.4f * Size, -6, 0, 0, 6, 0.98f);
        set.Apart("hatch-with-a-swallow", new(c =>
        {
            for (var row = 1; row < 4; row++)
                for (var column = 1; column < 4; column++)
                    Tile(c, column, row, IsAnchor(column, row) ? HallClay.Clean : HallClay.Tile.Lit((row * 5 + column * 3) % 4 * 0.05f - 0.1f));
            c.Block(HallClay.Chalk.Lit(-0.4f), At(2, 2) + new Vector3(0, 0, -1.6f), new(3 * Size, 3 * Size, 2), 0.4f);
            using (c.At(At(2, 2).X, At(2, 2).Y, 1.6f, roll: 38, scale: 0.15f))
                c.Cut(Glaze(new(62, 100, 168)), Engraving.SwallowOutline, 6, 1);
        }), 0, 0, 0);
        // Lies 0.6 in front of the wall, as the sooty tiles do, so the clean anchor modelled
        // behind comes into sight once both are hidden.
        set.Apart("wet-tiles", new(c => Anchor(c, new(new(66, 66, 88), Grain.None, 1, 0, 0.9f), isWet: true)), 0, 0, 0.6f);
        set.Apart("sooty-tiles", new(c => Anchor(c, HallClay.Soot, isWet: false)), 0, 0, 0.6f);
    }

    private static void Anchor(Clay c, Material soot, bool isWet)
    {
        for (var row = 0; row < 7; row++)
            for (var column = 0; column < 5; column++)
                if (IsAnchor(column, row))
                {
                    Tile(c, column, row, soot.Lit((row * 3 + column) % 4 * 0.06f));
                    // Three drops for each tile. The remainder of 1 scatters them without chance
                    // and keeps them on the tile: x stays between -4.6 and 4.4, and the tile
                    // reaches 5.7 from its middle. For row 2 and i = 1, 1.218 leaves 0.218, so x
                    // is about -2.6.
                    if (isWet)
                        for (var i = 0; i < 3; i++)
                            c.Ball(Glaze(new(190, 214, 232)), At(column, row) + new Vector3((i * 0.618f + row * 0.3f) % 1 * 9 - 4.6f, (i * 0.367f + column * 0.4f) % 1 * 9 - 5, 1.4f), new Vector3(0.7f, 1.2f + i * 0.3f, 0.5f));
                }
        if (!isWet)        // a heart that somebody drew with a finger
            c.Heart(HallClay.Clean.Lit(-0.2f), At(2, 5) + new Vector3(0, 0, 1.2f), 2.6f);
    }

    /// <summary>
    /// The range tests come first because the wall asks about places outside the anchor, such as
    /// column -4, which would fail as an index.
    /// </summary>
    private static bool IsAnchor(int column, int row) => row is >= 0 and < 7 && column is >= 0 and < 5 && HallClay.Anchor[row][column] == '#';

    private static bool IsHatch(int column, int row) => row is > 0 and < 4 && column is > 0 and < 4;

    /// <summary>
    /// Column 2, row 3 is the origin, and the hatch's middle, At(2, 2), is one tile higher at y
    /// -12.
    /// </summary>
    private static Vector3 At(int column, int row) => new((column - 2) * Size, (row - 3) * Size, 0);

    private static void Tile(Clay c, int column, int row, Material m) => c.Block(m, At(column, row), new(Size - 0.6f, Size - 0.6f, 3), 0.8f);
}
