using BrindleCove.Engine;
using Pell_Common;
using Xunit;

namespace BrindleCove.Tests;

/// <summary>The bag slides out in place of the bar, and its things go where they belong. So does a loose thing.</summary>
public sealed class BagTests : IDisposable
{
    private readonly LevelStage stage;
    private BaseHiddenObjectManager things = null!;
    private HiddenObjectBagManager bag = null!;

    public BagTests() => stage = new(Build);

    /// <summary>String and tape in the bag, a cable that takes the tape; a coin that lies loose, and its slot.</summary>
    private void Build(LevelStage level)
    {
        var panel = LevelStage.Picture(level.Background, "bag", -200, 50, 150, 600);
        panel.Box!.Anchor(0, 0.5f);
        bag = level.Managers.Add<HiddenObjectBagManager>();
        (bag.HiddenObjectInventoryPanel, bag.InventoryManager) = (panel, level.Bar);
        bag.OpenCloseBagButton = LevelStage.Button(level.Background, "bag button", 800, -400);
        things = level.Managers.Add<BaseHiddenObjectManager>();
        things.HiddenObjectBagManager = bag;
        things.initialPosition = LevelStage.Empty(level.Background, "outside the bag");
        things.HiddenObjectItemPrefab = LevelStage.Hidden(LevelStage.Picture(level.Background, "bag thing", 0, 0)).Add<HiddenObjectItem>();
        foreach (var name in new[] { "string", "tape" })
        {
            var index = things.HiddenObjects.Count;
            things.BagSlotUI.Add(LevelStage.Empty(panel, $"place {index}", 0, 100 * index));
            things.HiddenObjects.Add(new() { Name = name, UniqueID = index, SlotIndex = index });
        }

        Place<HiddenObjectItemPlayAnimation>(level, "cable", -300).AnimationTypes[0].InventoryUniqueID = 1;
        var coin = LevelStage.Picture(level.Background, "coin", 300, 300).Add<HiddenObjectItemDrag>();
        (coin.CanDrag, coin.HiddenObjectItemImage) = (true, coin.Get<Image>());
        coin.HiddenObjectItemInitialPosition = LevelStage.Empty(level.Background, "coin's place", 300, 300);
        Place<HiddenObjectItemDropArea>(level, "slot machine", 0);
        level.Background.Child("slot machine")!.Get<HiddenObjectItemDropArea>()!.HiddenObjectItemDrag = coin;
    }

    private static Animations Place<T>(LevelStage level, string name, float x) where T : DropTarget, new()
    {
        var target = LevelStage.Picture(level.Background, name, x, -300, 200, 200).Add<T>();
        var step = new AnimationType { AnimationTriggerType = AnimationTriggerType.DragDrop, CanDragDrop = true };
        step.OnCompleted.Add(() => level.Log.Add($"{name} done"));
        step.OnDroppedWrong.Add(() => level.Log.Add($"{name} refuses"));
        target.Animations.AnimationTypes.Add(step);
        return target.Animations;
    }

    [Fact]
    public void ThingsOfTheBagGoWhereTheyBelong()
    {
        things.AddAllHiddenObjectToUI();
        bag.OnHiddenPageProcessStarted();
        stage.Drag("tape", "cable");            // still sliding
        Assert.Empty(stage.Log);
        stage.Settle().Drag("string", "cable").Hand.Wait(0.3f);
        stage.Drag("tape", "cable").Settle();
        stage.Drag("string", "slot machine").Hand.Wait(0.3f);
        Assert.Equal(["cable refuses", "cable done"], stage.Log);
        Assert.Equal([true, false], things.HiddenObjects.Select(thing => thing.HiddenObjectItem!.Object.IsShown));
        Assert.True(things.HiddenObjects[0].HiddenObjectItem!.Object.IsAt(things.BagSlotUI[0].Position));
    }

    [Fact]
    public void TheBagTakesTheBarsPlaceWhereTheLevelLetsIt()
    {
        stage.Click("bag button");
        Assert.False(bag.IsOpen);
        bag.OnHiddenPageProcessStarted();
        stage.Settle();
        Assert.Equal((0, -200), (bag.HiddenObjectInventoryPanel!.Box!.Offset.X, stage.Bar.InventoryPanel!.Box!.Offset.X));
        stage.Click("bag button");
        Assert.False(bag.IsOpen);

        // A level may take the bag away while it still comes.
        stage.Hand.Click(bag.OpenCloseBagButton!.Object);
        bag.OnHiddenBagProcessCompleted();
        stage.Settle();
        Assert.Equal((-200, 0), (bag.HiddenObjectInventoryPanel!.Box!.Offset.X, stage.Bar.InventoryPanel!.Box!.Offset.X));
        Assert.False(bag.IsOpen);
    }

    [Fact]
    public void ALooseThingGoesToItsOnePlaceOrBack()
    {
        var coin = stage.Background.Child("coin")!;
        coin.Get<HiddenObjectItemDrag>()!.CanDrag = false;
        stage.Drag("coin", "slot machine").Settle();
        Assert.Empty(stage.Log);
        coin.Get<HiddenObjectItemDrag>()!.CanDrag = true;
        stage.Drag("coin", "cable").Hand.Wait(0.3f);
        Assert.True(coin.IsAt(stage.Background.Child("coin's place")!.Position));
        stage.Drag("coin", "slot machine").Hand.Wait(0.3f);
        Assert.False(coin.IsShown);
        Assert.Equal(["slot machine done"], stage.Log);
    }

    public void Dispose() => stage.Dispose();
}
