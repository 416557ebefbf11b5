/*
 * Sets up the grandfather's bag: it is collected in the yard, opened in an inner panel, and then
 * searched for hidden things. Opening swaps the shut picture for the open one, which in turn is
 * the way into the search. The script is given the empty bag and the search's manager.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.Pell_Level_3;

namespace BrindleCove.Content.Pell1.Level03;

public sealed partial class Level03Scene
{
    private void GrandfathersBag()
    {
        // Shares its picture with the collectable bag below, and starts hidden so that the two are
        // not seen together.
        var emptyBag = yard.Part(YardRoom.OldBag).Hidden();
        emptyBag.Refuses(Line(41)).Clicked.Calls(script.TextBag);
        script.EmptyBag = emptyBag;
        yard.Collectable(OldBag, YardRoom.OldBag);

        var panel = InnerPanel(0, OldBag, SheetPanel.Counter);
        var open = StepsIn(1, panel);
        // Has to be assigned before Search is called, which takes it as the place to enter from.
        insideOfBag = panel.Part(BagPanel.Open).Hidden();
        var shut = panel.Part(BagPanel.Shut);
        open.Click(shut).Sounds(HouseSounds.LockOpens)
            .Plays(0.6f, clip => clip.Vanish(shut).Appear(insideOfBag)).Completed.Says(Line(55));
        var search = Search(2, LevelManager_3.BagSearched, insideOfBag, InTheBag.Ground);
        EightThings(search, InTheBag.Things, Level03Paintings.BagIcons, ",1");
        search.Group(InTheBag.View, ("bag-toothbrush", "BagToothbrush"), ("bag-pocket-watch", "BagWatch"),
            ("bag-cards", "BagCards"), ("bag-candlestick", "BagCandle"), ("bag-apple", "BagApple"));
        // Riddles name things by the same strings as the group above, so a renamed thing must be
        // changed in both.
        search.Riddle("bag-pocket-watch", "Pell_L3_Find_0");
        search.Riddle("bag-candlestick", "Pell_L3_Find_1");
        search.Riddle("bag-cards", "Pell_L3_Find_2");
        search.NextTime(new InTheBag(visit: 2));
        search.Completed.Calls(script.HiddenObjectsCollectedBG1).Says(Line(8));
        script.HiddenManager1 = search.Manager;
    }
}

/// <summary>Grandfather's bag. Its clasp only looks locked.</summary>
internal sealed class BagPanel : CounterPanel
{
    /// <summary>
    /// Must precede Open and Shut, whose initialisers read it.
    /// </summary>
    private static readonly BagPanel View = new();
    public static Painting Open { get; } = View.Part("bag-panel-open");
    public static Painting Shut { get; } = View.Part("bag-panel-shut");

    protected override void Arrange(Scenery s)
    {
        s.Apart("bag-panel-open", p => p.Put(OldBagThings.OpenBag.Seen(8, 30), 630, 800, 690, Footing.Lying));
        s.Apart("bag-panel-shut", p => p.Put(OldBagThings.Bag.Seen(8, 12), 630, 780, 620, Footing.Lying));
    }
}
