using BrindleCove.Engine;
using BrindleCove.Game.Toys.ChemistsShelf;

namespace Pell_Common.ReduVezov;

// The shelf itself: what lies where, what falls, and what matches.
public sealed partial class Manager
{
    private readonly Box?[,] presentObjects = new Box?[GameData.rows, GameData.cols], props = new Box?[GameData.rows, GameData.cols];
    private readonly List<Box> MatchedBoxes = [];

    /// <summary>What has come into being during play; it goes with each reset.</summary>
    private readonly List<SceneObject> TempBoxes = [];

    /// <summary>Codes of the level, by row and column.</summary>
    [Runtime] public int[,] levelMat { get; } = new int[GameData.rows, GameData.cols];

    /// <summary>All that the level began with, also what is gone by now.</summary>
    [Runtime] internal List<Box> TotalBoxes { get; } = [];

    /// <summary>How many boxes glide or fall. Pushes wait until none does.</summary>
    [Runtime] public int movingObjects { get; internal set; }

    /// <summary>Jars that are gone, and how many have to go.</summary>
    [Runtime] public int destroyedObjects { get; internal set; }
    [Runtime] public int destroyableObjectsCount { get; private set; }

    public static bool IsInside(int row, int column) => row is >= 0 and < GameData.rows && column is >= 0 and < GameData.cols;

    public Box? getBox(int row, int col) => IsInside(row, col) ? presentObjects[row, col] : null;
    public Box? getPropsBox(int row, int col) => IsInside(row, col) ? props[row, col] : null;
    public bool isAnyObjectInCell(int i, int j) => getBox(i, j) is not null;

    public void setValuesDataOnMatrix(Box box, int i, int j) => (presentObjects[i, j], box.i, box.j) = (box, i, j);
    public void setValuesDataOnPropsMatrix(Box box, int i, int j) => (props[i, j], box.i, box.j) = (box, i, j);
    public void removeValuesFromMatrix(Box box) => presentObjects[box.i, box.j] = null;

    public void ChangeObjectPostion(Box box, int toRow, int toColumn)
    {
        removeValuesFromMatrix(box);
        setValuesDataOnMatrix(box, toRow, toColumn);
    }

    /// <summary>The nearest box below a cell.</summary>
    public Box? FindLowestEmptyRow(int startRow, int col)
    {
        for (var row = startRow + 1; row < GameData.rows; row++)
        {
            if (getBox(row, col) is { } box)
                return box;
        }
        return null;
    }

    /// <summary>A jar is left without an equal one, and nothing else could take it away.</summary>
    private bool IsHopeless
    {
        get
        {
            Span<int> jars = stackalloc int[Slots.LastJar + 1];
            foreach (var box in presentObjects)
            {
                if (box is { isBomb: true } or { isDestroyer: true })
                    return false;
                if (box is { isDestroyable: true })
                    jars[box.code]++;
            }
            return jars.Contains(1);
        }
    }

    public SceneObject getLevelObjects(int objectId) => levelObjects[objectId]!;
    public void addToTotalBoxes(Box box) => TotalBoxes.Add(box);
    public void addToTempBoxes(SceneObject item) => TempBoxes.Add(item);

    public void addMatchedBox(Box? box)
    {
        if (box is not null && !MatchedBoxes.Contains(box))
            MatchedBoxes.Add(box);
    }

    /// <summary>
    /// Lets all loose boxes fall by a cell, from below and from the left; those that can't, meet what they stand on. That may run
    /// gravity again inside this pass, which then goes on over the shelf as it has become.
    /// </summary>
    public void ApplyGravity()
    {
        do
        {
            if (isWin)
                return;             // all of it is about to drop
            for (var row = GameData.rows - 2; row >= 0; row--)
            {
                for (var column = 0; column < GameData.cols; column++)
                {
                    if (presentObjects[row, column] is { isBlock: false, IsMoving: false } box)
                        box.movePlace();
                }
            }
            if (movingObjects > 0)
                return;             // the last to land looks for matches
        }
        while (findMatch() > 0);
    }

    /// <summary>Takes away all jars that touch an equal one.</summary>
    /// <returns>Their number.</returns>
    public int findMatch()
    {
        for (var row = 0; row < GameData.rows; row++)
        {
            for (var column = 0; column < GameData.cols; column++)
            {
                if (presentObjects[row, column] is { isDestroyable: true } box && (IsEqual(row - 1, column) || IsEqual(row + 1, column)
                    || IsEqual(row, column - 1) || IsEqual(row, column + 1)))
                    addMatchedBox(box);

                bool IsEqual(int i, int j) => getBox(i, j)?.code == box.code;
            }
        }
        return DestroyMatchedBoxes();
    }

    /// <summary>Destroys what is marked, and looks whether the level is won.</summary>
    /// <returns>How many are gone, or 0 if that has cost the attempt.</returns>
    public int DestroyMatchedBoxes()
    {
        var count = MatchedBoxes.Count;
        var isSpilt = MatchedBoxes.Exists(box => box.isSkull);
        foreach (var box in MatchedBoxes)
            box.selfDestroy(canCount: true);
        MatchedBoxes.Clear();
        if (isSpilt)
        {
            Lose(SpiltSeconds);
            return 0;
        }
        if (destroyedObjects >= destroyableObjectsCount && !isLost && !isWin)
            Run(win());
        return count;
    }
}
