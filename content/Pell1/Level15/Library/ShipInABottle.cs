using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level15;

public sealed partial class Level15Scene
{
    private void AtBracket()
    {
        ZoomShot(16, library.Area("ship in a bottle", 850, 230, 180, 110), Blank.View("bracket-view")).Greets(Line(24)).Collectable(Bottle, Blank.Part("bottle"));
        var bottle = Container(2, Bottle, Blank.View("bottle-panel"));
        StepsIn(3, bottle).Drop(Corkscrew, Blank.Part("cork")).Says(Line(25)).Shows(Empties(Bottle, bottle.Collectable(TinyKey, Blank.Part("tiny-key", 900)).Hidden()));
    }
}
