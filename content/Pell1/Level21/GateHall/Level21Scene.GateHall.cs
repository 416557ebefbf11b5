using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level21;

// The gate hall: soap on a wall of soot, and three gears that serve elsewhere.
public sealed partial class Level21Scene
{
    private Puzzle tiles = null!;
    private Solving gears = null!;

    private void GateHall()
    {
        gateHall.Way("back to the guardroom from the gate", guardroom, 190, 170, 250, 590);
        Air(gateHall, HallSounds.Drops);
        AtSoupTable();
        gateHall.Collectable(SunGear, GateHallRoom.Sun).Taken.Says(Line(37));
        AtBarometer();
        AtWashingLine();
        gateHall.Area("socks on a line", GateHallRoom.Socks).Says(Line(31));
        gateHall.Area("washing basket", 36, 880, 300, 200).Says("Pell_L21_Washing");
        AtTileWall();
        AtWindlass();
    }
}
