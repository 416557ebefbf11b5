using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level05;

// The guest's cabin: a handbook, a cupboard full of spares, and a bed that makes itself.
public sealed partial class Level05Scene
{
    private Thing toEngineRoom = null!, search = null!, harbours = null!, screen = null!;
    private Solving cupboardLock = null!, strongboxLock = null!, keys = null!;

    private void InCabin()
    {
        cabin.Area("drawers without a lock", 876, 662, 84, 130).Says(Line(72));
        cabin.Area("luggage", 1226, 232, 148, 72).Says(Line(107));
        cabin.Area("rug", 690, 870, 458, 130).Says(Line(109));
        cabin.Area("breakfast", 190, 806, 330, 270).Says(Line(118));
        cabin.Area("chair", 764, 668, 70, 200).Says(Line(116));
        cabin.Area("slippers", 1391, 775, 126, 118).Says(Line(106));
        Dust(cabin, 400, 180, 900, 400);
        AtHandbook();
        AtGuestDesk();
        cabin.Area("reading lamp", 880, 530, 86, 112).Says(Line(108)).Refuses(Line(133), GlassBall).Refuses(Line(104), ShadowSlide);
        AtCupboard();
        AtStrongbox();
        AtNetOnDoor();
        AtBed();
        cabin.Area(CabinRoom.Teapot).Says(Line(118)).Refuses(NotWithAnAxe, FireAxe);
    }

    /// <summary>What a guest only touches when a door has asked him a question.</summary>
    private void OtherPeoplesPockets()
    {
        AtGuestCoat();
        AtGuestDrawer();
        AtSealedLocker();
        AxeOnTheWall();
        AtJourneyMap();
        DentedLaptop();
    }

    /// <summary>What belongs to others answers with good manners, until a door has asked.</summary>
    /// <param name="farewell">Said when the door has opened without a question.</param>
    private Thing Private(Background room, string name, int manners, int farewell, int x, int y, int width, int height)
    {
        var thing = room.Area(name, x, y, width, height).Hidden();
        script.IssolvingNotComplete.Hides(room.Area($"somebody's {name}", x, y, width, height).Says(Line(manners))).Shows(thing);
        StaysPrivate(room, name, farewell, SKRectI.Create(x, y, width, height));
        return thing;
    }

    private void StaysPrivate(Background room, string name, int farewell, SKRectI place) =>
        script.WasRightAtOnce.Shows(room.Area($"{name}, for good", place).Says(Line(farewell)).Hidden());
}
