using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Pell_Common;

namespace BrindleCove.Content.Kit;

// The bar with all that the player has collected. Things are dragged to the right out of it, whatever the language.
public sealed partial class LevelFrame
{
    private const int Cells = 24, CellsInView = 8;
    private const float Cell = 108, CellStep = 116, BarWidth = 136, BarHeight = 984;

    private void Bar()
    {
        var canvas = Beside("bar", LevelLayer.Bar);
        var bar = Manager<InventoryManager>();
        bar.InventoryPanel = Slide(canvas, "things");
        var board = bar.Board = Board(bar.InventoryPanel, BarHeight);
        bar.ScrollRect = CellsOf(board, bar);
        bar.UpButton = board.AddArrow(Signs.Up).At(Side.Top, 0, 0, BarWidth, 32);
        bar.DownButton = board.AddArrow(Signs.Down).At(Side.Bottom, 0, 0, BarWidth, 32);
        foreach (var part in new[] { board, bar.ScrollRect.Object })
            part.Box!.MovePivot(new(0.5f, 1));
        (Hub.InventoryManager, bar.initialPosition) = (bar, Canvas("flight", LevelLayer.Flight).AddChild("things"));
        bar.initialPosition.AddBox();
        bar.InventorySlotPrefab = Slot(bar.initialPosition);
        bar.InventoryItemPrefab = bar.initialPosition.Put<InventoryItem>("item").Sized(150, 150);
        bar.InventoryItemPrefab.InventoryImage = bar.InventoryItemPrefab.Object.Add<Image>();
        bar.InventoryItemPrefab.Object.Hide();

        var things = Manager<NewInventoryObjectManager>();
        Hub.InventoryObjectManager = things;
        var banner = Canvas("banner", LevelLayer.Banner).AddChild("collected");
        banner.AddBox();
        banner.Hide();
        things.CollectableItemFrame.collectedItemFrameCanvas = banner;
        things.CollectableItemFrame.collectedItemImage = banner.Put<Image>("picture").Sized(200, 200);
        things.CollectableItemFrame.collectedItemImage.TakesHits = false;
    }

    /// <summary>What slides off the screen: its own place is 0, 0.</summary>
    private static SceneObject Slide(SceneObject canvas, string name)
    {
        var slide = canvas.AddChild(name);
        slide.AddBox().Stretch();
        return slide;
    }

    private static SceneObject Board(SceneObject parent, float height)
    {
        var board = parent.Surface(Skins.Card).At(Side.Start, 24, 0, BarWidth, height);
        board.TakesHits = true;
        return board.Object;
    }

    /// <summary>A column of cells that scrolls behind the opening of the bar.</summary>
    private static ScrollView CellsOf(SceneObject panel, InventoryManager bar)
    {
        var view = panel.Put<ScrollView>("view").At(Side.Top, 0, 32, Cell + 12, CellsInView * CellStep - 8);
        view.Object.Add<ClipArea>();
        view.Object.Add<Image>().Opacity = 0;
        view.Content = view.Object.AddChild("cells");
        view.Content.At(Side.Top, 0, 0, Cell + 12, Cells * CellStep - 8).Box!.MovePivot(new(0.5f, 1));
        for (var i = 0; i < Cells; i++)
        {
            var cell = view.Content.Surface(Skins.Slot).At(Side.Top, 0, i * CellStep, Cell, Cell);
            cell.Object.Name = $"cell {i + 1}";
            bar.InventoryUI.Add(cell.Object);
        }
        return view;
    }

    private static InventorySlot Slot(SceneObject parent)
    {
        var slot = parent.Put<InventorySlot>("slot").Sized(Cell, Cell);
        slot.Object.Add<Image>().Opacity = 0;
        slot.InventoryObjectImage = slot.Object.Put<Image>("picture").Sized(75, 75);
        slot.InventoryObjectImage.TakesHits = false;
        slot.InventoryCountPanel = slot.Object.Surface(Skins.Badge, Palette.Night600).At(Side.BottomEnd, 0, 0, 34, 34).Object;
        slot.InventoryCountText = slot.InventoryCountPanel.Write("2", TextStyles.SmallFigure.Centred());
        slot.InnerPanelIcon = slot.Object.Surface(Skins.Badge, Palette.Night600).At(Side.TopEnd, 2, 2, 30, 30).Object;
        slot.InnerPanelIcon.Name = "lens";
        slot.InnerPanelIcon.Symbol(Signs.Lens).Filling(6);
        slot.Object.Hide();
        return slot;
    }
}
