using System.Numerics;
using BrindleCove.Engine;

namespace Pell_Common;

// More things than the bar can show. It moves only when the player moves it, and when something new would be out of sight.
public sealed partial class InventoryManager
{
    private const float ScrollSeconds = 0.3f;

    private Tween? scrolling;

    public ScrollView? ScrollRect;

    /// <summary>At its ends, shown where there is more that way.</summary>
    public PushButton? UpButton, DownButton;

    private float CellStep => InventoryUI.Count > 1 ? InventoryUI[0].LocalPosition.Y - InventoryUI[1].LocalPosition.Y : 1;

    /// <summary>How many cells can be seen at a time.</summary>
    private int CellsInView => ScrollRect?.Object.Box is { } view ? (int)MathF.Round(view.Height / CellStep) : InventoryUI.Count;

    private int ShownCells => Math.Clamp(slots.Count, Math.Min(CellsInView, InventoryUI.Count), InventoryUI.Count);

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
    public void ScrollTo(int index, float seconds = 0)
    {
        if (ShownCells > CellsInView)
            Scroll(Math.Clamp(TopCell, index - CellsInView + 1, index), seconds);
    }

    private void ScrollBy(int cells) => Scroll(TopCell + cells, ScrollSeconds);

    private void Scroll(int top, float seconds)
    {
        var end = 1 - (float)Math.Clamp(top, 0, ShownCells - CellsInView) / (ShownCells - CellsInView);
        scrolling?.Kill();
        if (seconds == 0)
            ScrollRect!.Position = new(0, end);
        else
            scrolling = this.Change(ScrollRect!.Position.Y, end, seconds, place => ScrollRect.Position = new(0, place)).With(Ease.InOutSine);
    }

    /// <summary>There are as many cells as things, and at least as many as fit.</summary>
    private void FitCells()
    {
        if (ScrollRect?.Content?.Box is not { } content || InventoryUI.Count == 0)
            return;
        var spare = InventoryUI.Count(cell => cell.SelfShown) - ShownCells;
        for (var i = 0; i < InventoryUI.Count; i++)
            InventoryUI[i].SelfShown = i < ShownCells;
        content.Size -= new Vector2(0, spare * CellStep);
        ScrollRect.Position = Vector2.Clamp(ScrollRect.Position, Vector2.Zero, Vector2.One);
        ShowArrows();
    }

    private void ShowArrows()
    {
        UpButton?.Object.SelfShown = ShownCells > CellsInView && ScrollRect!.Position.Y < 0.99f;
        DownButton?.Object.SelfShown = ShownCells > CellsInView && ScrollRect!.Position.Y > 0.01f;
    }
}
