using System.Numerics;
using BrindleCove.Engine;

namespace Pell_Common;

// More things than the bar can show. It moves only when the player moves it, and for a moment when something new would be out of sight.
public sealed partial class InventoryManager
{
    private const float ScrollSeconds = 0.3f, NewsSeconds = 0.9f;

    private Tween? scrolling;

    /// <summary>The first cell that the player sees as soon as what is new was shown.</summary>
    private int? left;

    public ScrollView? ScrollRect;

    /// <summary>Carries the cells. It is only as long as there are things, so that it hides little of the room.</summary>
    public SceneObject? Board;

    /// <summary>At its ends, shown where there is more that way.</summary>
    public PushButton? UpButton, DownButton;

    private float CellStep => InventoryUI.Count > 1 ? InventoryUI[0].LocalPosition.Y - InventoryUI[1].LocalPosition.Y : 1;

    /// <summary>How many cells can be seen at a time, when the board is at its longest.</summary>
    private int CellsInView => field == 0 ? field = ViewCells : field;

    private int ViewCells => ScrollRect?.Object.Box is { } view ? (int)MathF.Round(view.Height / CellStep) : InventoryUI.Count;

    private int ShownCells => Math.Clamp(slots.Count, Math.Min(Board is null ? CellsInView : 1, InventoryUI.Count), InventoryUI.Count);

    /// <summary>The number of the last cell.</summary>
    public int GetTotalInventoryUI() => InventoryUI.Count - 1;

    /// <summary>The first cell in view.</summary>
    private int TopCell => (int)MathF.Round((1 - ScrollRect!.Position.Y) * (ShownCells - CellsInView));

    protected override void Created()
    {
        UpButton?.Clicked.Add(() => ScrollBy(1 - CellsInView));
        DownButton?.Clicked.Add(() => ScrollBy(CellsInView - 1));
        ScrollRect?.Moved.Add(_ => ShowArrows());
        FitCells();
    }

    /// <summary>Brings a cell into view. The bar stays as it is where that can be seen already.</summary>
    public void ScrollTo(int index)
    {
        left = null;
        Reveal(index, 0);
    }

    private void Reveal(int index, float seconds) => Scroll(Math.Clamp(TopCell, index - CellsInView + 1, index), seconds);

    private void ScrollBy(int cells)
    {
        left = null;
        Scroll(TopCell + cells, ScrollSeconds);
    }

    /// <summary>Something new comes. Who sees the last things goes on with it; anybody else keeps his place.</summary>
    public void LeaveView()
    {
        Cancel(ReturnToView);
        if (left is null && ShownCells > CellsInView && ScrollRect!.Position.Y > 0.01f)
            left = TopCell;
    }

    /// <summary>All that is new has come.</summary>
    public void EndNews()
    {
        if (left is not null)
            After(NewsSeconds, ReturnToView);
    }

    // Who has his pointer there already wants what is new.
    private void ReturnToView()
    {
        if (left is { } top && CurrentInventoryItem is null && !IsUnderPointer)
            Scroll(top, ScrollSeconds);
        left = null;
    }

    private bool IsUnderPointer => Camera.Showing(ScrollRect!.Object) is { } camera && ScrollRect.Object.Box!.Contains(camera.ScreenToWorld(Host.Pointer.Position));

    /// <summary>A bar that shows everything stays. It may have grown shorter meanwhile.</summary>
    private void Scroll(int top, float seconds)
    {
        if (ShownCells <= CellsInView)
            return;
        var end = 1 - (float)Math.Clamp(top, 0, ShownCells - CellsInView) / (ShownCells - CellsInView);
        scrolling?.Kill();
        if (seconds == 0)
            ScrollRect!.Position = new(0, end);
        else
            scrolling = this.Change(ScrollRect!.Position.Y, end, seconds, place => ScrollRect.Position = new(0, place)).With(Ease.InOutSine);
    }

    /// <summary>There are as many cells as things. A bar without a board shows at least as many as fit.</summary>
    private void FitCells()
    {
        if (ScrollRect?.Content?.Box is not { } content || InventoryUI.Count == 0)
            return;
        var spare = InventoryUI.Count(cell => cell.SelfShown) - ShownCells;
        for (var i = 0; i < InventoryUI.Count; i++)
            InventoryUI[i].SelfShown = i < ShownCells;
        content.Size -= new Vector2(0, spare * CellStep);
        if (Board?.Box is { } board)
        {
            var longer = (Math.Min(ShownCells, CellsInView) - ViewCells) * CellStep;
            board.Height += longer;
            ScrollRect.Object.Box!.Height += longer;
        }
        ScrollRect.Position = Vector2.Clamp(ScrollRect.Position, Vector2.Zero, Vector2.One);
        ShowArrows();
    }

    private void ShowArrows()
    {
        UpButton?.Object.SelfShown = ShownCells > CellsInView && ScrollRect!.Position.Y < 0.99f;
        DownButton?.Object.SelfShown = ShownCells > CellsInView && ScrollRect!.Position.Y > 0.01f;
    }
}
