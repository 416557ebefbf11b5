/*
 * Lays an editing bench over the toy, with a palette on the left, the board in the middle and the
 * buttons on the right. Arrange first lets the base scene build the whole toy, then gives its
 * manager to a LevelCreatingManager, which holds the palette, the board and the trial controls.
 * Cells draws both grids and Thing the pictures in them. The two States fill in a small level by
 * code, and one of them also plays it.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using BrindleCove.Game.Toys.ChemistsShelf;
using Pell_Common.ReduVezov;

namespace BrindleCove.Content.Toys.ChemistsShelf;

/// <summary>A bench to make levels of the shelf by hand. No way of the game leads there.</summary>
public sealed class LevelCreatorScene : ChemistsShelfScene
{
    /// <summary>
    /// The palette is a square of PaletteSide by PaletteSide, 25 cells for the 25 entries below.
    /// Whoever adds a thing must enlarge it.
    /// </summary>
    private const int OverTheToy = 160, PaletteSide = 5;
    /// <summary>
    /// Measured from the middle of the bench: the palette stands at -RailX, the buttons and the bin
    /// at RailX.
    /// </summary>
    private const float Cell = 72, RailX = 700;

    private static readonly int[] palette =
    [
        Slots.Tile, Slots.Jar, Slots.Jar + 1, Slots.Jar + 2, Slots.LastJar, Slots.Crate, Slots.Syrup, Slots.Biscuit, Slots.Plate, Slots.Powder, Slots.Jam,
        Slots.FullInspector, Slots.Inspector, Slots.Inspector + 1, Slots.GreedyInspector, Slots.RayRight, Slots.RayLeft, Slots.RayUp, Slots.RayDown,
        Slots.BarRight, Slots.BarLeft, Slots.Funnel, Slots.Bend, Slots.Magnet, Slots.Scales,
    ];

    public override string Name => "Toys/LevelCreator";

    public override IReadOnlyDictionary<string, Action<Scene>> States { get; } = new Dictionary<string, Action<Scene>>
    {
        ["filled"] = scene => Fill(scene),
        ["played"] = scene => Fill(scene).CreateAndPlay(),
    };

    protected override string SaveName => "Level_Creator";

    protected override void Arrange()
    {
        // Comes first, because it creates shelf and the frame's buttons that are used below.
        base.Arrange();
        Frame.HomeButton!.Object.Hide();
        // Hides the whole group around the button; the trial gets its own button to start again.
        Frame.AgainButton!.Object.Parent!.Hide();

        var page = Page("creator");
        // The page shares the toy's camera, so its higher order decides that it lies on top.
        var canvas = page.Require<Canvas>();
        (canvas.Camera, canvas.Order) = (Frame.Object.GetBelow<Camera>(), OverTheToy);
        page.Add<FixedSides>();
        var bench = page.Put<Image>("bench").Filling();
        bench.Colour = Palette.Night900;
        var creator = bench.Object.Add<LevelCreatingManager>();
        creator.Shelf = shelf;
        creator.LevelObjets.AddRange(palette);
        creator.spwaner = Cells(bench.Object, "palette", -RailX, 30, PaletteSide, PaletteSide);
        creator.screenGridLevel = Cells(bench.Object, "board", 0, 30, GameData.rows, GameData.cols);
        creator.PlayButton = bench.Object.Button("Mini_Play", plate: Plate.Main, size: 34).At(Side.Middle, RailX, 300, 340, 92);
        creator.WriteButton = bench.Object.Button("Write", Signs.Pencil).At(Side.Middle, RailX, 190, 340, 84);
        bench.Object.Symbol(Signs.Bin, Palette.Brass100, Palette.Brass500).At(Side.Middle, RailX, -200, 180, 180);
        creator.LineText = bench.Object.Write("", TextStyles.SmallFigure.Centred().Shrinking(0.5f), Palette.Paper300).At(Side.Bottom, 0, 20, 1840, 60);
        // Made last on the bench, so that the dragged thing passes over the cells and the buttons.
        creator.draggedObject = Thing(bench.Object);

        // A child of the page and not of the bench, so that it can be shown while the bench is
        // hidden.
        creator.Trial = page.AddChild("trial").Filling();
        creator.Trial.RoundButton(Signs.Pencil).At(Side.TopStart, 48, 48, 84, 84).GoingBack().Clicked.Calls(creator.Return);
        creator.Trial.RoundButton(Signs.Again).At(Side.BottomEnd, 86, 110, 84, 84).PressedBy(Key.R).Clicked.Calls(shelf.resetGame);
        creator.Trial.Hide();
        page.Localized();
    }

    /// <summary>
    /// Puts two equal jars in row 8 with a gap between them, at columns 3 and 5, and a magnet at
    /// column 7. The scene must be arranged, or there is no creator to find.
    /// </summary>
    private static LevelCreatingManager Fill(Scene scene)
    {
        var creator = scene.Host.Scenes.Find<LevelCreatingManager>(scene)!;
        foreach (var (column, thing) in new[] { (3, Slots.Jar), (5, Slots.Jar), (7, Slots.Magnet) })
            creator.setDataIntoMatrix(8, column, thing);
        return creator;
    }

    private static ScreenGridLevel Cells(SceneObject bench, string name, float x, float y, int rows, int columns)
    {
        var cells = bench.Put<ScreenGridLevel>(name).At(Side.Middle, x, y, columns * Cell, rows * Cell);
        (cells.rows, cells.columns) = (rows, columns);
        for (var i = 0; i < rows * columns; i++)
        {
            // Counts row by row. The whole-number division comes before the multiplication: with 5
            // columns, i = 7 gives column 2 and row 1, so 144 across and 72 down. The 2 taken off
            // leaves a gap between cells.
            var cell = cells.Object.Put<Image>("cell").At(Side.TopStart, i % columns * Cell, i / columns * Cell, Cell - 2, Cell - 2);
            (cell.Colour, cell.TakesHits) = (Palette.Night600, false);
            cells.Cells.Add(Thing(cell.Object));
            // Cells and Hunger grow together, so one index finds the thing and its figure.
            cells.Hunger.Add(cell.Object.Write("", TextStyles.SmallFigure.AtEnd() with { Shadow = 1 }, Palette.Brass100).At(Side.TopEnd, 4, 0, 30, 26));
        }
        return cells;
    }

    private static Image Thing(SceneObject parent)
    {
        // The same ratio as a painting with its margins to its cell, so the thing fills its 72 and
        // the margins hang over the edge.
        const float whole = 1 + 2f * ShelfPaintings.Margin / ShelfPaintings.Cell;
        var thing = parent.Put<Image>("thing").At(Side.Middle, 0, 0, Cell * whole, Cell * whole);
        thing.TakesHits = false;
        thing.Object.Hide();
        return thing;
    }
}
