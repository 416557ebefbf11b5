using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level21;

// The computers: a guard paints, and a code is glued into a cookbook, face down.
public sealed partial class Level21Scene
{
    private void Computers()
    {
        computers.Way("back to the guardroom", guardroom, 118, 310, 222, 440);
        Air(computers, AirSounds.Hum);
        var alone = computers.Group("nobody looks");
        alone.Hidden();
        AtConsole(alone);
        computers.Area("a screen", 560, 140, 800, 260).Says(Line(44));
        AtTheGuard(alone);
        computers.Area(ComputersRoom.Crate).Says("Pell_L21_Crate");
        computers.Area(ComputersRoom.Soup).Says("Pell_L21_ScreenSoup");
        computers.Area("tape machine", 1668, 326, 212, 440).Says("Pell_L21_Tape");
        alone.Area(ComputersRoom.EmptyEasel).Says("Pell_L21_Easel");
        AtMagazines(alone);
        AtPrinter(alone);
    }
}
