using System.Text;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using BrindleCove.Game.Toys.ChemistsShelf;
using Orvel_Kestrin;

namespace Pell_Common.ReduVezov;

/// <summary>
/// The bench on which levels of the shelf are made: things are dragged from the palette into the cells, and out of them into the bin.
/// Who has won his board gets it as the line that the toy reads, with his pushes as its solution.
/// </summary>
public sealed class LevelCreatingManager : Component, IPressHandler, IDragHandler
{
    /// <summary>Among the saves; each level that is written adds a line.</summary>
    public const string File = "ShelfLevels.txt";

    private const string Draft = "Draft";

    private readonly int[,] presentObjects = new int[GameData.rows, GameData.cols];
    private int dragged;
    private (int Row, int Column)? origin;
    private string solution = "";

    public Manager? Shelf;
    public ScreenGridLevel? screenGridLevel;

    /// <summary>The palette, and what lies in it; see <see cref="Slots"/>.</summary>
    public ScreenGridLevel? spwaner;
    public List<int> LevelObjets = [];

    /// <summary>Follows the pointer.</summary>
    public Image? draggedObject;

    /// <summary>Shown while the board is played.</summary>
    public SceneObject? Trial;

    public PushButton? PlayButton, WriteButton;
    public Label? LineText;

    private string Board => string.Join('/', Enumerable.Range(0, GameData.rows).Select(
        row => string.Concat(Enumerable.Range(0, GameData.cols).Select(column => Slots.Letters[presentObjects[row, column]]))));

    private string Line => $"{Board} {solution}";

    /// <summary>What lies in a cell; nothing lies outside.</summary>
    public int getMatrixData(int row, int col) => Manager.IsInside(row, col) ? presentObjects[row, col] : Slots.Empty;

    public void setDataIntoMatrix(int row, int col, int data)
    {
        presentObjects[row, col] = data;
        Refresh();
    }

    public void CreateAndPlay()
    {
        Object.Hide();
        Trial!.Show();
        Shelf!.Try(BoxMatrixData.Read(Board, ""), pushes =>
        {
            solution = pushes;
            Return();
        });
    }

    /// <summary>Back to the bench.</summary>
    public void Return()
    {
        Shelf!.EndTrial();
        Trial!.Hide();
        Object.Show();
        Refresh();
    }

    /// <summary>Writes the level down, and puts it on the clipboard.</summary>
    public void createLevel()
    {
        OutsideServices.Current.CopyText(Line);
        var disk = Host.Options.Disk;
        disk.Write(File, [.. disk.Read(File) ?? [], .. Encoding.UTF8.GetBytes($"{Line}\n")]);
        WriteButton!.IsInteractable = false;
    }

    public void Pressed(PointerEvent pointer)
    {
        var (cell, place) = (screenGridLevel!.GetCellByPosition(pointer.World), spwaner!.GetCellByPosition(pointer.World));
        var isOnBoard = getMatrixData(cell.Row, cell.Column) != Slots.Empty;
        origin = isOnBoard ? cell : null;
        dragged = isOnBoard ? presentObjects[cell.Row, cell.Column] : InPalette(place.Row * spwaner.columns + place.Column);
        if (dragged == Slots.Empty)
            return;
        if (isOnBoard)
            presentObjects[cell.Row, cell.Column] = Slots.Empty;
        draggedObject!.Picture = ScreenGridLevel.PictureOf(Shelf!.getLevelObjects(dragged));
        draggedObject.Object.Show();
        Dragged(pointer);
        Refresh();
    }

    public void Dragged(PointerEvent pointer) => draggedObject!.Object.Position = pointer.World;

    /// <summary>What finds no free cell returns to its own; what lands beside the board is thrown away.</summary>
    public void Released(PointerEvent pointer)
    {
        if (dragged == Slots.Empty)
            return;
        var cell = screenGridLevel!.GetCellByPosition(pointer.World);
        if (Manager.IsInside(cell.Row, cell.Column) && (getMatrixData(cell.Row, cell.Column) == Slots.Empty ? cell : origin) is var (row, column))
            presentObjects[row, column] = dragged;
        if (origin != cell)
            solution = "";
        dragged = Slots.Empty;
        draggedObject!.Object.Hide();
        Host.Sound(Sounds.Knock);
        Shelf!.Toy!.Bridge!.Note(Draft, Board);
        Refresh();
    }

    protected override void Created()
    {
        PlayButton!.Clicked.Add(CreateAndPlay);
        WriteButton!.Clicked.Add(createLevel);
    }

    protected override void Started()
    {
        var draft = Shelf!.Toy!.Bridge!.NoteOf(Draft)?.Replace("/", "");
        for (var row = 0; row < GameData.rows; row++)
        {
            for (var column = 0; column < GameData.cols; column++)
                presentObjects[row, column] = draft is null
                    ? row is > 3 and < 9 && column is > 2 and < 9 ? Slots.Empty : Slots.Tile
                    : Slots.Letters.IndexOf(draft[row * GameData.cols + column]);
        }
        Refresh();
    }

    private int InPalette(int place) => LevelObjets.ElementAtOrDefault(place) is var thing && IsLeft(thing) ? thing : Slots.Empty;

    /// <summary>Of things that belong together a line can name one pair.</summary>
    private bool IsLeft(int thing) =>
        thing is < Slots.Funnel or > Slots.Scales || thing != dragged && !presentObjects.Cast<int>().Contains(thing);

    private void Refresh()
    {
        for (var i = 0; i < presentObjects.Length; i++)
            Show(screenGridLevel!, i, presentObjects[i / GameData.cols, i % GameData.cols]);
        for (var i = 0; i < LevelObjets.Count; i++)
            Show(spwaner!, i, IsLeft(LevelObjets[i]) ? LevelObjets[i] : Slots.Empty);
        PlayButton!.IsInteractable = presentObjects.Cast<int>().Any(thing => thing is >= Slots.Jar and <= Slots.LastJar);
        WriteButton!.IsInteractable = solution != "";
        LineText!.Text = Line;

        void Show(ScreenGridLevel cells, int cell, int thing) => cells.Show(cell, thing, thing == Slots.Empty ? null : Shelf!.getLevelObjects(thing));
    }
}
