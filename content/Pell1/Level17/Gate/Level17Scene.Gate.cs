/*
 * Fills the bag for the gate and wires everything that can be touched there. GateBar declares the
 * items and the six tools, then hands the bag to the script; Gate gives the room its sound and its
 * small remarks, and calls one At method for each place.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level17;

// The gate: the camp of a family that was here seven years ago, creepers, and twelve turtles.
public sealed partial class Level17Scene
{
    private void GateBar()
    {
        Item(TinOpener, Finds.TinOpener, turn: 8);
        Item(Torch, CampFinds.Torch, turn: 26);
        Item(Lens, CampFinds.Lens.Seen(66, 6));
        Item(BiscuitTin, CampFinds.BiscuitTin.Seen(20, 30));
        Item(ChestKey, CampFinds.ChestKey, turn: 30);
        BagThing(Sword, ChestTools.Sword, turn: 34);
        BagThing(Dipper, ChestTools.Dipper, turn: 34);
        BagThing(Sickle, ChestTools.Sickle);
        BagThing(Saw, ChestTools.Saw, turn: 40);
        BagThing(Axe, ChestTools.IceAxe, turn: 20);
        BagThing(Pincers, ChestTools.Pincers, turn: 24);
        (script.Hiddengamemanager, script.hiddenObjectBagManager) = (Bag, Bag.HiddenObjectBagManager!);
    }

    private void Gate()
    {
        Air(gate, RuinSounds.Jungle);
        gate.Area("treetop", 1640, 60, 250, 260).Sounds(FourNotes.OnlyThree).Says(Line(44));
        gate.Area(GateRoom.Mailbag).Says(Line(45));
        gate.Collectable(TinOpener, GateRoom.TinOpener);
        AtSpyglass();
        AtSunbeam();
        AtCampKitchen();
        AtToolChest();
        // The saw's step takes packedChest at once, while it is being wired, so that field must be
        // set before this call. pond and saw are null until it has run.
        AtCreepers();
        gate.Area("owl on duty", 1160, 190, 460, 222).Says("Pell_L17_Owl");
        gate.Area("three socks", 462, 328, 200, 100).Says("Pell_L17_Socks");
        AtPond();
    }
}
