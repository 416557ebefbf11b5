/*
 * Opens the laboratory to a player who drops Card on the slot in the door's close-up. CardSlot
 * builds that picture and keeps the card and the green lamp as parts of their own, so that
 * AtLaboratoryDoor can hide them at first and show them in the clip. When the step is done, the
 * closed door gives way to the passage and the close-up shuts.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level24;

public sealed partial class Level24Scene
{
    /// <summary>It opens for whoever has a guard's card, and asks about soup.</summary>
    private void AtLaboratoryDoor()
    {
        var shut = corridor.Part(CorridorRoom.Door);
        var into = corridor.Way("into the laboratory", laboratory, 1510, 300, 230, 560).Hidden();
        into.Clicked.Calls(script.DorricInTheLaboratory);
        var door = ZoomShot(17, shut, CardSlot.Ground).Greets(Line(4));
        var (card, green) = (door.Part(CardSlot.CardIn).Hidden(), door.Part(CardSlot.Green).Hidden());
        // The card starts 170 off its place and reaches it at 0.6 s. Lamp and lock follow together
        // at 0.8 s, so the door seems to answer the card.
        StepsIn(14, door).Drop(Card, CardSlot.CardIn).Says(Line(4)).Sounds(HouseSounds.LockNotch).Plays(1.6f, clip => clip
            .Show(card).Shift(card, 0, -170, 0, 0).Shift(card, 0, 0, 0, 0.6f).Show(green, 0.8f).At(0.8f, Sound(HouseSounds.LockOpens).Play)).Hides(shut).Shows(into).ThenCloses();
    }
}

/// <summary>A slot, a red lamp, and a question on a sticker.</summary>
internal sealed class CardSlot() : CorridorView(1600, 520, centimetre: 13, above: 0, far: 240)
{
    /// <summary>
    /// Has to stay above the paintings: static initialisers run from top to bottom, and the ones
    /// below draw through View.
    /// </summary>
    private static readonly CardSlot View = new();
    public static Painting Ground { get; } = View.Background("card-slot-near");
    public static Painting CardIn { get; } = View.Part("card-in-the-slot");
    public static Painting Green { get; } = View.Part("green-lamp-of-the-door");

    protected override void Build(Set set)
    {
        set.Reach = 14;
        set.Put(CorridorClay.LaboratoryDoor, -8, 96, -9);
        set.Apart("green-lamp-of-the-door", new(c => c.Ball(new(new(110, 255, 160), Grain.None) { Glow = 0.35f }, default, new Vector3(3.2f, 3.2f, 1.9f))), 19, -11, 2);
        set.Apart("card-in-the-slot", CorridorFinds.Card, 19, 0.6f, 2.6f, roll: 180, scale: 1.15f);
    }
}
