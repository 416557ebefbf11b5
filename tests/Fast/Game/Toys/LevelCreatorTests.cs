/*
 * Works the bench scene by mouse inside a whole shell game: things are dragged from the palette
 * onto the grid, the board is played, and the written line is read back from the disk. One game
 * serves a whole test, while Open loads the scene anew and must refresh Creator, as the helpers
 * below find palette and grid through it. The drags build on each other, so their order matters.
 */
using System.Numerics;
using System.Text;
using BrindleCove.Content.Baking;
using BrindleCove.Engine;
using BrindleCove.Game.Toys.ChemistsShelf;
using BrindleCove.Tests.Game.MainContainer;
using Pell_Common.ReduVezov;
using Xunit;

namespace BrindleCove.Tests.Game.Toys;

/// <summary>The bench on which levels of the Chemist's Shelf are made by hand.</summary>
public sealed class LevelCreatorTests : IDisposable
{
    private const string Bench = "Toys/LevelCreator";

    private static readonly HostOptions content = PlannedScenes.Open(Bench);

    private readonly ShellGame game = new(content: content);

    private LevelCreatingManager Creator { get; set; } = null!;

    public LevelCreatorTests() => Open();

    public void Dispose() => game.Dispose();

    [Fact]
    public void AWonBoardIsWrittenAsTheToyReadsIt()
    {
        // Twelve rows of twelve cells; row 8 holds the jars in columns 3 and 5, where the drags
        // below leave them.
        const string board = "############/############/############/############/###......###/###......###/###......###/###......###/###a.a...###/############/############/############";
        Drag(InPalette(Slots.Jar), Cell(8, 3));
        Drag(InPalette(Slots.Jar), Cell(4, 8));
        Drag(Cell(4, 8), Cell(8, 5));
        Drag(InPalette(Slots.Crate), Cell(8, 5));       // taken
        Drag(InPalette(Slots.Crate), Cell(4, 4));
        Drag(Cell(4, 4), Creator.LineText!.Object);     // thrown away
        // A board that hasn't been won yet can't be written.
        Assert.False(Creator.WriteButton!.IsInteractable);

        game.Hand.Click(Creator.PlayButton!.Object).Wait(1);
        game.Hand.PointAt(Creator.Shelf!.getBox(8, 3)!.Object).Press();
        game.Hand.DragTo(game.Hand.Position + new Vector2(90, 0)).Release().Wait(10);
        Assert.Equal(0, game.Data.gameData.TotalStarCount);

        game.Hand.Click(Creator.WriteButton.Object);
        // D9> is the push made above: column 3 counted from A, row 8 counted from one, to the
        // right.
        Assert.Equal($"{board} D9>\n", Encoding.UTF8.GetString(game.Disk.Read(LevelCreatingManager.File)!));

        Open();
        // The disk outlives the scene, so the board comes back, but without its solution.
        Assert.Equal($"{board} ", Creator.LineText!.Text);
    }

    [Fact]
    public void OfThingsThatBelongTogetherThereIsOnePair()
    {
        Drag(InPalette(Slots.Funnel), Cell(4, 4));
        Drag(InPalette(Slots.Funnel), Cell(5, 5));
        // The second funnel is refused while the first lies on the board; once that is thrown
        // away, the same cell takes it.
        Assert.Equal((Slots.Funnel, Slots.Empty), (Creator.getMatrixData(4, 4), Creator.getMatrixData(5, 5)));
        Drag(Cell(4, 4), Creator.LineText!.Object);
        Drag(InPalette(Slots.Funnel), Cell(5, 5));
        Assert.Equal((Slots.Empty, Slots.Funnel), (Creator.getMatrixData(4, 4), Creator.getMatrixData(5, 5)));
    }

    private void Open()
    {
        game.Host.Scenes.Load(Bench);
        game.Hand.Wait(1);
        Creator = game.Host.Scenes.Find<LevelCreatingManager>()!;
    }

    private void Drag(SceneObject from, SceneObject to) => game.Hand.Drag(from, to).Frame();

    private SceneObject InPalette(int thing) => Creator.spwaner!.Cells[Creator.LevelObjets.IndexOf(thing)].Object.Parent!;

    private SceneObject Cell(int row, int column) => Creator.screenGridLevel!.Cells[row * Creator.screenGridLevel.columns + column].Object.Parent!;
}
