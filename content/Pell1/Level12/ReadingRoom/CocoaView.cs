/*
 * Sets up the close view of the cocoa machine and models the machine itself. The scene part starts
 * with the coin, the open door and the cup hidden; dropping the coin plays the coin's clip and
 * calls the script, and a later step opens the door and shows the cup. CocoaView supplies the
 * pictures from two versions of one set, shut and open, with Machine as their common body.
 * InTheRoom builds the same machine with its door shut as a sculpture on feet.
 */
using System.Numerics;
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
        var shut = machine.Area("shut door", 530, 460, 210, 230).Says("Pell_L12_CocoaDoor");
        machine.Area("ring without a bell", 370, 230, 92, 92).Says("Pell_L12_CocoaBell");
        // These lie over the painted ground, which shows the door shut and the slot empty. They
        // must start hidden, or the machine would look used before the coin is dropped.
        var (coin, open) = (machine.Part(CocoaView.CoinInTheSlot).Hidden(), machine.Part(CocoaView.CocoaDoorOpen).Hidden());
        var cup = machine.Collectable(Cocoa, CocoaView.CupOfCocoa).Hidden();
        readingRoom.FromAfar(418, 532, width: 370, open, cup);
        // The coin appears, moves by 60 and begins to vanish at 0.4, while it is still moving. The
        // area of the shut door is hidden as well, so its remark is no longer given once the
        // machine has been paid.
        pay.Drop(Coin, SKRectI.Create(740, 220, 170, 250)).Says(Line(3)).Refuses("Pell_L12_CupInHand", Envelope)
            .Sounds(InterfaceSounds.Coins)
            .Plays(0.7f, clip => clip.Appear(coin, until: 0.2f)
                .Shift(coin, 0, -60, 0.2f, 0.6f).Vanish(coin, 0.4f)).Hides(shut)
            .Started.Calls(script.AfterdragCoin_vendingmachine);
        // The door is open by 0.6 and the cup shows only at 1.2, so it never stands in front of a
        // shut door.
        StepsOn(35, machine.Group("cup-sized door")).Automatic().Sounds(LibrarySounds.Pouring)
            .Plays(1.5f, clip => clip.Appear(open, 0.3f, 0.6f).Show(cup, 1.2f));
    }
}

/// <summary>A machine that has been told to be quiet. One coin.</summary>
/// <param name="isOpen">The little door has opened: what stands in it now is painted there.</param>
internal sealed class CocoaView(bool isOpen = false) : SmallSet(LibraryLight.ReadingRoom, centimetre: 10, above: 5, far: 260)
{
    private static readonly Elevation Plan = new(10);
    private static readonly SKRect Body = new(322, 18, 938, 960), Hatch = new(526, 470, 738, 740), Coins = new(766, 251, 875, 428);
    private static readonly Material Enamel = new(new(200, 194, 178), Grain.Plaster, 1, 0.2f, 0.5f), Green = Makings.Glaze(new(48, 112, 84)),
        Brass = Material.Brass;

    /// <summary>
    /// Static members are set in the order they are written. The two views must stay above the four
    /// paintings taken from them, which would otherwise find null.
    /// </summary>
    private static readonly CocoaView View = new(), Open = new(isOpen: true);
    public static Painting Ground { get; } = View.Background("cocoa-machine");
    public static Painting CocoaDoorOpen { get; } = Open.Part("cocoa-door-open");
    public static Painting CupOfCocoa { get; } = Open.Part("cup-of-cocoa");
    public static Painting CoinInTheSlot { get; } = View.Part("coin-in-the-slot");

    protected override void Behind(Painter p) => LibraryGrounds.ReadingRoom(p);

    protected override void Build(Set set)
    {
        set.Shape(Machine);
        // The names given to Apart are the ones that Part asks for above. The open door and the
        // cup exist only in the open version, so they have to be taken from Open; the coin is in
        // both.
        if (isOpen)
        {
            set.Apart("cocoa-door-open", new(Inside), 0, 0, 0);
            set.Apart("cup-of-cocoa", LibraryFinds.Cocoa, 0, 29.6f, -5.4f, 20, scale: 1.06f);
        }
        else
            set.Shape(ShutDoor);
        // The coin is turned almost edge on, as it goes into the slot. Its 19.05 is the middle of
        // the coin plate: 820.5 is 190.5 to the right of the body's middle at 630, with 10 pixels
        // to a centimetre.
        set.Apart("coin-in-the-slot", LostFinds.Coin, 19.05f, -4.6f, 2.4f, turn: 74, scale: 1.2f);
    }

    private static void Machine(Clay c)
    {
        Plan.Slab(c, Enamel, Body, -30, 0, 5);
        // The opening is cut 16 deep into a body of 30 and starts well before the front at 0, so
        // no skin is left over it. The copper back in Inside begins at the same -16.
        Plan.Slab(c, Enamel, Hatch, -16, 10, 0.6f, cut: true);
        var edge = Body.Shrink(26);
        Plan.Bend(c, Green, 5, (edge.Left, 900, 0), (edge.Left, edge.Top + 60, 0), (edge.Left + 16, edge.Top + 14, -0.2f), (edge.Left + 60, edge.Top, -0.2f),
            (edge.Right - 60, edge.Top, -0.2f), (edge.Right - 16, edge.Top + 14, -0.2f), (edge.Right, edge.Top + 60, 0), (edge.Right, 900, 0));
        Plan.Disc(c, Brass, 630, 148, 94, -1, 0.8f, 0.5f);
        Plan.Disc(c, Green, 630, 148, 84, 0, 1.3f, 0.4f);
        using (Plan.From(c, 620, 156, 1.4f))
        {
            c.Cut(Makings.White, "M-4.2 -2.6L4.2 -2.6L3.7 3.4C3.2 5 -3.2 5 -3.7 3.4Z", 1.4f, 0.5f);
            c.Ring(Makings.White, new(4.9f, 0.4f, 0), 1.9f, 0.55f);
            for (var i = -1; i <= 1; i++)
                c.Bend(Makings.White, 0.3f, 0.22f, 0, new(i * 2.3f, -3.6f, 0), new(i * 2.3f + 0.7f, -4.7f, 0), new(i * 2.3f - 0.3f, -5.6f, 0), new(i * 2.3f + 0.4f, -6.6f, 0));
        }
        Plan.Slab(c, Brass, Coins, -0.6f, 1.6f, 1);
        // The slot is no hole but a dark strip. It ends at 1.8, just in front of the plate's 1.6,
        // and would vanish in the brass if it were any flatter than that.
        Plan.Slab(c, Makings.Dark, Paths.Rect(Coins.MidX - 8, Coins.Top + 34, 16, 92), 1, 1.8f, 0.3f);
        Plan.Screws(c, Coins, 15, 6, 1.7f);
        using (Plan.From(c, 416, 275, 0.4f))        // here a bell was
        {
            c.Ring(Green, default, 2.7f, 0.5f);
            c.Ball(Makings.Dark, default, new Vector3(0.7f, 0.7f, 0.3f));
        }
        for (var i = 0; i < 5; i++)
            Plan.Slab(c, Makings.Dark, Paths.Rect(384, 610 + i * 32, 92, 12), -0.4f, 0.3f, 0.3f);
        Plan.Slab(c, Brass.Lit(-0.1f), new(Hatch.Left - 36, Hatch.Bottom + 18, Hatch.Right + 36, Hatch.Bottom + 44), 0, 8, 0.8f);         // what drips
        // Nine bars, 30 apart, run from 512 to 752 and leave 22 of the tray free at either end.
        for (var i = 0; i < 9; i++)
            c.Rod(Makings.Dark, 0.3f, 0.3f, 0, Plan.At(Hatch.Left - 14 + i * 30, Hatch.Bottom + 18, 1), Plan.At(Hatch.Left - 14 + i * 30, Hatch.Bottom + 18, 7));
    }

    /// <summary>The whole machine. Wool round its feet keeps it quiet.</summary>
    public static Sculpture InTheRoom { get; } = new(c =>
    {
        const float cut = 41.4f, feet = 8;
        // Everything is raised by 49.4, so the cut at 41.4 ends up at -8 and the floor stays at 0.
        // The wool fills that space: five hoops on each foot, from -0.9 up to -7.7.
        using (c.At(0, -cut - feet, 0))
        {
            Machine(c);
            ShutDoor(c);
            c.CutBelow(cut);
        }
        foreach (var x in new[] { -21f, 21 })
            foreach (var z in new[] { -24f, -6 })
                for (var i = 0; i < 5; i++)
                    c.Hoop(Makings.Cloth(i % 2 == 0 ? new(206, 84, 66) : new(232, 208, 172)), -0.9f - i * 1.7f, 3.4f, 1.5f, x, z);
    });

    private static void ShutDoor(Clay c)
    {
        // The frame comes first: its cut runs from -4 to 4, just where the door is about to be
        // set.
        Frame(c);
        Plan.Slab(c, Green, Hatch, -1, 1.2f, 0.9f);
        Plan.Slab(c, Green.Lit(0.14f), Hatch.Shrink(26), 0.4f, 2, 0.9f);
        c.Ball(Brass, Plan.At(Hatch.Right - 20, Hatch.MidY, 2.4f), 1.3f);
    }

    private static void Frame(Clay c)
    {
        Plan.Slab(c, Brass, Hatch.Shrink(-16), -0.6f, 1, 1.2f);
        Plan.Slab(c, Brass, Hatch, -4, 4, 0.4f, cut: true);
    }

    /// <summary>Copper and warm steam, and the door at its side.</summary>
    private static void Inside(Clay c)
    {
        var copper = LibraryLight.Copper;
        Plan.Slab(c, copper.Lit(-0.3f), Hatch.Shrink(-4), -16, -14.6f, 0.2f);
        foreach (var x in new[] { Hatch.Left, Hatch.Right })
            Plan.Slab(c, copper.Lit(-0.2f), new(x - 5, Hatch.Top, x + 5, Hatch.Bottom), -15, -0.2f, 0.2f);
        Plan.Slab(c, copper.Lit(-0.4f), new(Hatch.Left, Hatch.Top - 6, Hatch.Right, Hatch.Top + 5), -15, -0.2f, 0.2f);
        Plan.Slab(c, copper, new(Hatch.Left, Hatch.Bottom - 12, Hatch.Right, Hatch.Bottom + 4), -15, -0.2f, 0.2f);
        Plan.Bend(c, Brass, 13, (632, Hatch.Top, -6), (632, Hatch.Top + 26, -6));
        Frame(c);
        // The block is centred at half its length, so that its edge lies on the hinge and it
        // swings from there. At 20.8 by 27 it fits the opening of 21.2 by 27, and a turn of 116
        // takes it past a right angle, clear of the cup.
        using var door = Plan.From(c, Hatch.Left - 6, Hatch.MidY, 1, turn: 116);
        c.Block(Green, new(10.4f, 0, 0), new(20.8f, 27, 2), 0.8f);
    }
}
