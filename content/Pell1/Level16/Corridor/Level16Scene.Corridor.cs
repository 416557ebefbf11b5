/*
 * Makes the corridor playable: the way out, the table, the cocoa, and two doors that open when the
 * right things are dropped on them. A door is a close-up with a drop target, DoorView.Reader, over
 * the same spot as a hidden way to the next room. The last accepted drop hides the close-up and
 * the shut door and shows the way and the open one, so the spot changes its meaning in one go.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level16;

// The corridor, with two doors that read cards.
public sealed partial class Level16Scene
{
    private void Corridor()
    {
        Air(corridor, AirSounds.Clock, 0.5f);
        corridor.Way("out to the ice", front, 874, 490, 172, 240);
        corridor.Area("table with eight wet rings", 800, 756, 316, 100).Says(Line(54));
        corridor.Collectable(Cocoa, CorridorRoom.Cocoa);
        CardRoomDoor();
        FishStoreDoor();
    }

    /// <summary>It listens to the fitter's box, and then it reads the card.</summary>
    private void CardRoomDoor()
    {
        var (shut, open) = (corridor.Part(CorridorRoom.CardsShut), corridor.Part(CorridorRoom.CardsOpen).Hidden());
        var through = corridor.Way("to the card room", cardRoom, 464, 500, 190, 420).Hidden();
        var door = ZoomShot(18, corridor.Area("card room door", 464, 500, 190, 420), DoorView.ToCards);
        // With inOrder the box comes before the card. The faces rely on it: the card's clip hides
        // the listening face, which the box has brought.
        var talk = StepsIn(12, door, inOrder: true);
        Thing[] minds = [door.Part(DoorView.CardsMinds[0]), door.Part(DoorView.CardsMinds[1]).Hidden(), door.Part(DoorView.CardsMinds[2]).Hidden()];
        var (box, card) = (door.Part(DoorView.BoxInSocket).Hidden(), door.Part(DoorView.GuestCard).Hidden());
        // One face appears at 0.6, the moment the other goes, so the door is not left without one.
        talk.Drop(Box, DoorView.Reader).Says(Line(20)).Sounds(InterfaceSounds.BrassLatch)
            .Plays(1.5f, clip => clip.Appear(box, 0, 0.3f).Show(minds[1], 0.6f).Hide(minds[0], 0.6f).Vanish(box, 1.1f, 1.5f));
        talk.Drop(GuestCard, DoorView.Reader).Says(Line(21)).SaysFirst(Line(19)).Sounds(HouseSounds.LockOpens)
            .Plays(1.6f, clip => clip.Appear(card, 0, 0.3f).Show(minds[2], 0.6f).Hide(minds[1], 0.6f).Vanish(card, 0.9f, 1.2f)).Hides(door, shut).Shows(through, open).ThenCloses().Started.Says(Line(22));
    }

    /// <summary>It has no ear for boxes. It wants to see something new.</summary>
    private void FishStoreDoor()
    {
        var (shut, open) = (corridor.Part(CorridorRoom.StoreShut), corridor.Part(CorridorRoom.StoreOpen).Hidden());
        var through = corridor.Way("to the fish store", store, 1280, 500, 190, 420).Hidden();
        var door = ZoomShot(19, corridor.Area("fish store door", 1280, 500, 190, 420), DoorView.ToStore);
        Thing[] minds = [door.Part(DoorView.StoreMinds[0]), door.Part(DoorView.StoreMinds[1]).Hidden(), door.Part(DoorView.StoreMinds[2]).Hidden()];
        var card = door.Part(DoorView.FreeCard).Hidden();
        // One card is enough here, so a single clip runs through the three faces, changing at 0.4
        // and 0.9 of its 1.6. The guest card and the box get an answer but open nothing.
        StepsIn(13, door).Drop(FreeCard, DoorView.Reader).Says(Line(20)).Refuses(Line(23), GuestCard).Refuses(Line(61), Box).Sounds(HouseSounds.LockOpens)
            .Plays(1.6f, clip => clip.Appear(card, 0, 0.3f).Show(minds[1], 0.4f).Hide(minds[0], 0.4f).Show(minds[2], 0.9f).Hide(minds[1], 0.9f))
            .Hides(door, shut).Shows(through, open).ThenCloses().Started.Calls(script.OpenTheFishStore);
    }
}
