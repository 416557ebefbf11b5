using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level15;

public sealed partial class Level15Scene
{
    private Thing fullSuit = null!;

    /// <summary>A diving suit hangs there once the rocket has shown the reef. Nobody has put it there.</summary>
    private void AtRail()
    {
        var rail = deck.Group("after the rocket").Hidden();
        ZoomShot(11, rail.Area("suit on the rail", 1640, 400, 150, 380), Blank.View("rail-view")).Greets(Line(13)).Collectable(Suit, Blank.Part("suit"));
        PutOnTheSuit();
        script.rail = rail;
    }

    private void PutOnTheSuit()
    {
        var suit = InnerPanel(4, Suit, Blank.View("suit-panel"));
        var dress = StepsIn(14, suit);
        foreach (var (item, y) in new[] { (Helmet, 60), (Boots, 620), (AirBottles, 340) })
        {
            var worn = suit.Part(Blank.Part($"worn-{item}", 500, y)).Hidden();
            dress.Drop(item, Blank.Part($"place-{item}", 500, y)).Says(Line(34)).Shows(worn).Started.Calls(script.DressSuit);
        }
        fullSuit = suit.Part(Blank.Part("full-suit", 900)).Hidden();
        fullSuit.Clicked.Calls(script.OnClickFullSuitCollect);
        script.fullSuit = fullSuit;
    }
}
