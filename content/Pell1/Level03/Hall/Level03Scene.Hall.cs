/*
 * Sets up what can be tapped in the hall: places that speak, the way back, the bell, and the
 * close-ups and puzzle that the other methods called here add.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;

namespace BrindleCove.Content.Pell1.Level03;

// The hall with the harbour on its wall.
public sealed partial class Level03Scene
{
    private Thing toComputers = null!, woodWool = null!;
    private Solving chart = null!;

    private void Hall()
    {
        hall.Area(HallRoom.Globe).Says("Pell_L3_Globe");
        hall.Area(HallRoom.Lighthouse).Says("Pell_L3_Lighthouse");
        hall.Area(HallRoom.Chest).Says("Pell_L3_Chest");
        LeadsOn(hall.Way("back to the passage", passage, 190, 290, 130, 270), 0);
        TapDecoration(hall.Area("bell", 285, 575, 64, 50).Says("Pell_L3_NightBell"),
            ShakeEffect.Shakeposition, HouseSounds.ShipBell);
        AtReception();
        AtCrate();
        // The lit marks start hidden. Both groups go to the script in one array, so they have to
        // be fetched before it is filled.
        var marks = hall.Part(HallRoom.SeaMarksLit).Hidden();
        var dark = hall.Group("dark sea marks");
        script.DisplayHide = [marks, dark];
        hall.Area("round window", 1410, 96, 150, 150).Says("Pell_L3_Neon");
        Harbour();
    }
}
