using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level21;

// The guardroom: a pot with a stove in it, a cupboard with twelve white panes, five pots on braces, a door without a handle, and a steel one.
public sealed partial class Level21Scene
{
    private void Guardroom()
    {
        guardroom.Way("back to the cell", cell, 130, 270, 230, 490);
        guardroom.Area("one more watercolour", 1374, 120, 92, 134).Says(Line(43)).Refuses("Pell_L21_Wrong_5", OnionTowel);
        guardroom.Area("stove", 650, 400, 380, 372).Says("Pell_L21_Stove");
        guardroom.Area(GuardroomRoom.Boots).Says("Pell_L21_Boots");
        guardroom.Area(GuardroomRoom.Porthole).Says("Pell_L21_Porthole");
        guardroom.Area(GuardroomRoom.Lunch).Says("Pell_L21_Lunch");
        Air(guardroom, AirSounds.Fire, 0.5f);
        AtHooks();
        AtCupboard();
        AtKitchenLift();
        AtBlueDoor();
        AtSteelDoor();
    }
}
