using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level12;

/// <summary>A machine that has been told to be quiet. One coin.</summary>
internal sealed class CocoaView() : CloseUp(LibraryLight.ReadingRoom)
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(LibraryGrounds.ReadingRoom);
        s.OnBack(p => Near(p, ReadingRoomThings.CocoaMachine));
        s.Apart("cocoa-door-open", p => Near(p, q => ReadingRoomThings.CupDoor(q, isOpen: true)));
        s.Apart("cup-of-cocoa", p => p.Put(LibraryThings.Cocoa, 636, 740, 210, Footing.Standing));
        s.Apart("coin-in-the-slot", p => p.Put(LibraryThings.Coin, 820, 350, 74, Footing.Free));
    }

    private static void Near(Painter p, Action<Painter> draw)
    {
        using (p.At(307, -184, 0, 1.7f))
            draw(p);
    }
}
