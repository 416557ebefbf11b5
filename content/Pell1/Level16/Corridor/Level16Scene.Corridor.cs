using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level16;

// The corridor, with two doors that read cards.
public sealed partial class Level16Scene
{
    private void Corridor()
    {
        corridor.Way("out to the ice", front, 220, 330, 180, 520);
        corridor.Area("table with eight wet rings", 840, 760, 330, 90).Says(Line(54));
        corridor.Collectable(Cocoa, Blank.Part("cocoa", 880, 620, 90, 110));

        var toCards = corridor.Way("to the card room", cardRoom, 560, 300, 220, 470).Hidden();
        var left = ZoomShot(18, corridor.Area("card room door", 560, 300, 220, 470), Blank.View("left-door-view"));
        var talk = StepsIn(12, left, inOrder: true);
        talk.Drop(Box, Blank.Part("socket", 300)).Says(Line(20));
        talk.Drop(GuestCard, Blank.Part("reader")).Says(Line(21)).SaysFirst(Line(19)).Hides(left).Shows(toCards).ThenCloses().Started.Says(Line(22));

        var toStore = corridor.Way("to the fish store", store, 1140, 300, 220, 470).Hidden();
        var right = ZoomShot(19, corridor.Area("fish store door", 1140, 300, 220, 470), Blank.View("right-door-view"));
        StepsIn(13, right).Drop(FreeCard, Blank.Part("bored-reader")).Says(Line(20)).Refuses(Line(23), GuestCard).Refuses(Line(61), Box)
            .Hides(right).Shows(toStore).ThenCloses().Started.Calls(script.OpenTheFishStore);
    }
}
