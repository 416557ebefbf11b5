using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12;

public sealed partial class Level12Scene
{
    private void AtReadersDesk()
    {
        var open = stacks.Part(StacksRoom.RoundDoorOpen).Hidden();
        toTreasury = LeadsOn(stacks.Way("into the treasury", treasury, 856, 220, 208, 208), 0).Hidden();
        var door = ZoomShot(10, stacks.Area("round door", 850, 214, 276, 316), ReadersDesk.Ground);
        var enter = StepsIn(7, door, inOrder: true);
        var card = door.Part(ReadersDesk.CardInTheSlot).Hidden();
        var stamped = door.Part(ReadersDesk.CardStamped).Hidden();
        var gate = door.Part(ReadersDesk.GateFree).Hidden();
        // Until a card lies on it, the pad belongs to the card.
        var (bare, pad) =
            (door.Area("bare pad", 700, 540, 360, 240).Says("Pell_L12_Pad"), door.Spot("pad", 700, 540, 360, 240).Hidden());
        enter.Drop(ReadersCard, SKRectI.Create(190, 520, 410, 150)).Says(Line(6)).Sounds(HouseSounds.Paper)
            .Plays(0.7f, clip => clip.Appear(card, 0.2f))
            .Hides(bare).Shows(pad).Completed.Says(Line(7));
        enter.Drop(DateStamp, pad).Says(Line(7)).SaysFirst(Line(6)).Sounds(InterfaceSounds.WoodKnock)
            .Plays(2.6f, clip => clip.Appear(stamped, until: 0.1f).Vanish(card, until: 0.1f)
                .Shift(stamped, -485, -20, 0.8f, 1.5f, Ease.InOutSine)
                .Shift(stamped, -485, 70, 1.6f, 2.1f)
                .Scale(stamped, new Vector2(0.8f, 0.02f), 1.6f, 2.1f).Vanish(stamped, 2.05f, 2.1f).Appear(gate, 2.2f))
                .Started.Says(Line(37));
        enter.Click(gate).Sounds(HouseSounds.DoorOpen).Hides(door).Shows(toTreasury, open).ThenCloses();
    }
}

/// <summary>Readers only: a slot for their card, a pad for the stamp, and behind it a round door.</summary>
internal sealed class ReadersDesk() : CloseUp(LibraryLight.Stacks)
{
    public static readonly SKRect Slot = new(230, 560, 560, 620), Pad = new(720, 560, 1040, 760);

    private static readonly ReadersDesk View = new();
    public static Painting Ground { get; } = View.Background("readers-desk");
    public static Painting CardInTheSlot { get; } = View.Part("card-in-the-slot");
    public static Painting CardStamped { get; } = View.Part("card-stamped");
    public static Painting GateFree { get; } = View.Part("gate-free");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Blocks(Whole, Material.Granite.Of(new(122, 90, 92)), 210, 140, 8);
            using (p.At(300, -150, 0, 1.5f))
                StacksThings.RoundDoor(p);
            p.Form("M120 490L1140 490L1210 830L50 830Z", Material.Brass, 12, 16);
            p.Form("M150 512L1110 512L1170 806L90 806Z", Material.Copper.Of(new(150, 104, 66)), 6);
            p.Plate(Slot.Shrink(-26), Material.Brass, 16, 6);
            p.Fill(Slot.Shrink(20, 18), Tone.Shade, 10);
            p.Plate(Pad.Shrink(-18), Material.Brass, 16, 6);
            p.Form(Pad, new(new(146, 40, 52), Grain.Cloth), 14);
            p.Engrave("game-icons:open-book", 395, 716, 96, new(82, 46, 34), depth: 3);
        });
        s.Apart("card-in-the-slot", p => Card(p, isStamped: false));
        s.Apart("card-stamped", p => Card(p, isStamped: true));
        s.Apart("gate-free", p =>
        {
            // It stands ajar.
            using (p.Inside(new SKRect(0, 0, 1260, 490)))
            {
                using (var way = Paths.Circle(630, 180, 290))
                {
                    p.Blend(way, new(340, 0), new(700, 0), new(226, 234, 255), new(96, 118, 190));
                    p.Shining(way, 0.8f);
                }
                using (p.In(SKMatrix.CreateScale(0.84f, 1, 915, 0)))
                using (p.At(300, -150, 0, 1.5f))
                    StacksThings.RoundLeaf(p);
            }
            p.Later(q => q.Glow(370, 240, 200, new(140, 170, 255), 0.5f));
        });
    }

    private static void Card(Painter p, bool isStamped)
    {
        p.Shadow(Pad.Shrink(20, 24), 8);
        LibraryThings.DrawReadersCard(p, SKRect.Create(Pad.Left + 10, Pad.Top + 4, 300, 192), isStamped);
    }
}
