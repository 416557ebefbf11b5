using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12;

public sealed partial class Level12Scene
{
    private void AtCocoaMachine()
    {
        var machine = ZoomShot(4, readingRoom.Area("cocoa machine", 506, 476, 196, 336), CocoaView.Ground);
        var pay = StepsIn(4, machine);
        machine.Area("shut door", 530, 460, 210, 230).Says("Pell_L12_CocoaDoor");
        machine.Area("ring without a bell", 370, 230, 92, 92).Says("Pell_L12_CocoaBell");
        var (coin, open) = (machine.Part(CocoaView.CoinInTheSlot).Hidden(), machine.Part(CocoaView.CocoaDoorOpen).Hidden());
        var cup = machine.Collectable(Cocoa, CocoaView.CupOfCocoa).Hidden();
        readingRoom.FromAfar(418, 532, width: 370, open, cup);
        pay.Drop(Coin, SKRectI.Create(740, 220, 170, 250)).Says(Line(3)).Refuses("Pell_L12_CupInHand", Envelope)
            .Sounds(InterfaceSounds.Coins)
            .Plays(0.7f, clip => clip.Appear(coin, until: 0.2f)
                .Shift(coin, 0, -60, 0.2f, 0.6f).Vanish(coin, 0.4f))
            .Started.Calls(script.AfterdragCoin_vendingmachine);
        StepsOn(35, machine.Group("cup-sized door")).Automatic().Sounds(LibrarySounds.Pouring)
            .Plays(1.5f, clip => clip.Appear(open, 0.3f, 0.6f).Show(cup, 1.2f));
    }
}

/// <summary>A machine that has been told to be quiet. One coin.</summary>
internal sealed class CocoaView() : CloseUp(LibraryLight.ReadingRoom)
{
    private static readonly CocoaView View = new();
    public static Painting Ground { get; } = View.Background("cocoa-machine");
    public static Painting CocoaDoorOpen { get; } = View.Part("cocoa-door-open");
    public static Painting CupOfCocoa { get; } = View.Part("cup-of-cocoa");
    public static Painting CoinInTheSlot { get; } = View.Part("coin-in-the-slot");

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
