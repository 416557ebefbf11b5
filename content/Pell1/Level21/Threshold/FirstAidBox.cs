using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level21;

public sealed partial class Level21Scene
{
    private void AtFirstAidBox()
    {
        var firstAid = Later(13, guardroom, "first-aid box", SKRectI.Create(640, 220, 120, 130), line: 53, script.AsHerself, Blank.View("first-aid-box-view")).View.Greets(Line(56));
        firstAid.Collectable(Bandage, Blank.Part("bandage", 200));
        firstAid.Collectable(ArnicaBottle, Blank.Part("arnica-bottle"));
        firstAid.Collectable(CottonWool, Blank.Part("cotton-wool", 800));

        var bottle = Container(4, ArnicaBottle, Blank.View("arnica-panel"));
        var soak = StepsIn(30, bottle, inOrder: true);
        var neck = bottle.Spot("neck", 500, 100, 200, 200);
        var wool = Empties(ArnicaBottle, bottle.Collectable(ArnicaWool, Blank.Part("cool-wool", 900)).Hidden());
        var cap = bottle.Part(Blank.Part("bottle-cap", 500, 100));
        soak.Click(cap).Hides(cap);
        soak.Drop(CottonWool, neck).Says(Line(62)).Shows(wool);
    }
}
