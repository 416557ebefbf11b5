using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Pell_Common;

namespace BrindleCove.Content.Kit;

// The bag, which takes the place of the bar where it can be used.
public sealed partial class LevelFrame
{
    private const int BagCells = 6;

    public BaseHiddenObjectManager Bag { get; private set; } = null!;

    private void AddBag()
    {
        var panel = Manager<HiddenObjectBagManager>();
        var canvas = Level.Child("bar")!;
        panel.InventoryManager = Hub.InventoryManager;
        panel.OpenCloseBagButton = canvas.RoundButton(Signs.Bag).At(Side.TopStart, 184, 32, 80, 80);
        panel.OpenCloseBagButton.Object.Hide();
        panel.HiddenObjectInventoryPanel = Slide(canvas, "bag");
        panel.HiddenObjectInventoryPanel.Box!.Offset = HiddenObjectBagManager.ClosedPlace;

        Bag = Manager<BaseHiddenObjectManager>();
        (Hub.BaseHiddenObjectManager, Bag.HiddenObjectBagManager, Bag.initialPosition) = (Bag, panel, Hub.InventoryManager!.initialPosition);
        var board = Board(panel.HiddenObjectInventoryPanel, BagCells * CellStep + 28);
        for (var i = 0; i < BagCells; i++)
            Bag.BagSlotUI.Add(board.Surface(Skins.Slot).At(Side.Top, 0, 18 + i * CellStep, Cell, Cell).Object);
        Bag.HiddenObjectItemPrefab = Bag.initialPosition!.Put<HiddenObjectItem>("bag thing").Sized(100, 100);
        Bag.HiddenObjectItemPrefab.HiddenObjectImage = Bag.HiddenObjectItemPrefab.Object.Add<Image>();
        Bag.HiddenObjectItemPrefab.Object.Hide();
    }
}
