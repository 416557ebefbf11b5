using BrindleCove.Content.Toys.Kit;
using BrindleCove.Game.Interface;
using BrindleCove.Game.Toys.ChemistsShelf;
using Pell_Common.ReduVezov;
using Box = Pell_Common.ReduVezov.Box;
using EarnCoinManager = Orvel_Kestrin.EarnCoinManager;

namespace BrindleCove.Tests.Game.Toys;

/// <summary>The real Chemist's Shelf with one level of one's own.</summary>
internal sealed class ShelfGame : IDisposable
{
    private readonly ToyGame game = new(12);
    private readonly int playsBefore;

    public ShelfGame(ToyLevel level)
    {
        Shelf = game.Rules<Manager>();
        Shelf.boxMatrixDatas = [.. Shelf.boxMatrixDatas.Select(_ => BoxMatrixData.Read(level.Board, level.Solution))];
        playsBefore = Shelf.Host.Settings.GetInteger("0");
        Shelf.Resume();
        Shelf.canplay(true);
    }

    public Manager Shelf { get; }

    /// <summary>What the shell offers for the level; 0 while it isn't won.</summary>
    public int Pay => game.Prize;

    /// <summary>How often the level was begun.</summary>
    public int Plays => Shelf.Host.Settings.GetInteger("0") - playsBefore;

    /// <summary>No way leads on from here.</summary>
    public bool SaysItIsLost => Shelf.Toy!.UndoButton!.Object.Require<Tip>().Text == "Mini_Dead";

    /// <summary>The cells as levels write them.</summary>
    public string Board => string.Join('/', Enumerable.Range(0, GameData.rows)
        .Select(row => string.Concat(Enumerable.Range(0, GameData.cols).Select(column => Letter(Shelf.getBox(row, column))))));

    /// <summary>All that lies on the shelf.</summary>
    public IEnumerable<Box> Boxes => from row in Enumerable.Range(0, GameData.rows)
        from column in Enumerable.Range(0, GameData.cols)
        let box = Shelf.getBox(row, column)
        where box is not null
        select box;

    /// <summary>Pushes something somewhere, if the shelf lets the player.</summary>
    public void PushAny(Random dice)
    {
        if (!Shelf.canPlay || Shelf.movingObjects > 0 || Boxes.Where(box => !box.isBlock && box.canClick).ToList() is not { Count: > 0 } free)
            return;
        var box = free[dice.Next(free.Count)];
        (dice.Next(5) switch { < 2 => (Action)box.OnSwipeLeft, < 4 => box.OnSwipeRight, _ => box.OnSwipeDown })();
    }

    /// <summary>Pushes with the mouse, and waits after each push, as a rule until nothing moves any more.</summary>
    public void Push(string moves, double seconds = 2.5)
    {
        const float far = 90;
        foreach (var move in moves.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            var (row, column, side) = ShelfPush.Read(move);
            var box = Shelf.getBox(row, column) ?? throw new InvalidOperationException($"Nothing lies at {move}: {Board}");
            game.Hand.PointAt(box.Object).Press();
            game.Hand.DragTo(game.Hand.Position + (side == 0 ? new(0, -far) : new(side * far, 0))).Release();
            Wait(seconds);
        }
        if (Shelf.isWin)
            Wait(12);
    }

    public void Wait(double seconds) => game.Wait(seconds);

    /// <summary>Takes the stars of a level that is won.</summary>
    public void Collect()
    {
        game.Rules<EarnCoinManager>().CollectValue();
        Wait(20);
    }

    public void Dispose() => game.Dispose();

    private static char Letter(Box? box) => box is null ? '.' : box switch
    {
        { isFrom: true } => 'I', { isTo: true } => 'O', { isMagnet: true } => 'M', { isMagnetSwitch: true } => 'W',
        { isDestroyer: true } => (char)('0' + box.DestroyableCount), _ => Slots.Letters[box.code],
    };
}
