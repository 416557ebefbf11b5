/*
 * Sets out a pairing puzzle: twelve shoes on three shelves of six places, two of each of six
 * kinds, with six places left empty. Shelves alone says which shoe stands where; Arrange reads it
 * for the movable pieces and KindAt for other views, so the two agree. Arrange puts down the plate
 * first, then the manager and the nodes, and last one Box for each shoe.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.Pell_Level_10;
using Pell_Common.Pell_Level_10.Puzzle_2;
using SkiaSharp;
using Box = Pell_Common.Pell_Level_10.Puzzle_2.Box;

namespace BrindleCove.Content.Pell1.Level10;

/// <summary>A rack of odd shoes. They want to go home in pairs.</summary>
public sealed class OddShoes : PuzzleDesign
{
    /// <summary>
    /// Across and Down are the distances between places. Gone is 6 * 3: it is the count of places,
    /// numbered 0 to 17, and also the first number beyond them, which each box gets as its Answer.
    /// </summary>
    private const int Across = 180, Down = 250, Columns = 6, Gone = 18;

    /// <summary>Boot, slipper, clog, ballet shoe, rubber boot, roller boot; a dot is an empty place.</summary>
    private static readonly string[] Shelves = [".EBA.B", "FAED.C", "DCF..."];

    /// <summary>Which shoe stands where, for racks that show them from afar; -1 is an empty place.</summary>
    internal static int KindAt(int place) => Shelves[place / Columns][place % Columns] is var kind and not '.' ? kind - 'A' : -1;

    private static readonly Painting Plate = BoardPlate.Of("odd-shoes-plate", PensionLight.Cellar, p => p.Sculpt((c, plan) =>
    {
        var (wood, wall) = (new Material(new(190, 112, 68), Grain.Wood, 1, 0.4f), new Material(new(250, 226, 178), Grain.Wood, 1, 0.25f));
        plan.Slab(c, wood, Paths.Rect(40, 12, 1180, 836), -9, 3, 1);
        for (var row = 0; row < Shelves.Length; row++)
            plan.Slab(c, wall, Paths.Rect(84, 44 + row * Down, 1092, Down - 34), -7.4f, 9, 0.8f, cut: true);
        for (var row = 0; row < Shelves.Length; row++)
        {
            var foot = 44 + row * Down + Down - 34;
            plan.Slab(c, wood.Lit(0.2f), Paths.Rect(70, foot, 1120, 24), -8, 4.4f, 0.8f);
            for (var i = 1; i < Columns; i++)
                c.Ball(Material.Brass, plan.At(PlaceOf(i, row).X - Across / 2f, foot + 12, 4.4f), 0.7f);
        }
    }));

    /// <summary>The picked shoe can come here.</summary>
    private static readonly Painting Open =
        Cutout.Piece("odd-shoes-open", 150, 150, p => p.Later(q => q.Glow(75, 100, 48, new(255, 204, 112), 0.5f)), brightness: 1);

    private static readonly Painting Picked =
        Cutout.Piece("odd-shoes-picked", 200, 200, p => p.Later(q => q.Glow(100, 100, 96, new(255, 204, 112), 0.6f)), brightness: 1);

    /// <summary>
    /// The middle of a place. Place 8, for example, is column 2 in row 1, which gives (180 + 360,
    /// 152 + 250) = (540, 402).
    /// </summary>
    private static SKPoint PlaceOf(int column, int row) => new(180 + column * Across, 152 + row * Down);

    private static Painting Shoe(int kind) => Cutout.Piece($"odd-shoe-{kind}", 196, 200,
        p => p.Put(Furnishings.Shoe(kind), 98, 196, kind is 0 or 4 or 5 ? 150 : 72), brightness: 0.95f);

    protected override void Arrange()
    {
        Put(Plate);
        var board = Field.Add<Manager>();
        (board.Marker, board.AudioManager, board.WinSound) =
            (LevelManager_10.OddShoesSolved, Audio(InterfaceSounds.WoodKnock, InterfaceSounds.Star1), Use(InterfaceSounds.Star3));
        // The number of rows follows Shelves, but the six nodes of a row are written out, so a
        // change to Columns has to be made in this text too.
        Nodes(new(PlaceOf(0, 0), Across, Down, string.Join("\n\n", Enumerable.Repeat("o - o - o - o - o - o", Shelves.Length))),
            size: 170, light: Open);
        Node("home", new(630, 430));
        for (var place = 0; place < Gone; place++)
            if (Shelves[place / Columns][place % Columns] is var kind and not '.')
            {
                var picture = Put($"shoe {place}", Shoe(kind - 'A'), PlaceOf(place % Columns, place / Columns), takesHits: true);
                // Both shoes of a pair get the same boxId: the E at place 1 and the E at place 8
                // both become 4. Home keeps the place where the shoe starts.
                var box = picture.Object.Add<Box>();
                (box.boxId, box.Picture, box.Home, box.Answer) = (kind - 'A', picture, place, Gone);
                Glows(box, Picked);
            }
    }
}
