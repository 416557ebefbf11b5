/*
 * Wires up the corridor: first the way back and two remarks, then a method for each thing to do
 * there. Bench and trolley, which SoupOfTheWeek opens as close-ups, only answer with a line in the
 * late corridor.
 */
namespace BrindleCove.Content.Pell1.Level24;

// The corridor: soup, a table laid for a birthday, and a broom cupboard.
public sealed partial class Level24Scene
{
    private void Corridor()
    {
        LeadsOn(corridor.Way("back to the study", study, 300, 250, 250, 440), angle: 90);
        corridor.Area("portholes", 20, 330, 260, 190).Says("Pell_L24_Moons");
        corridor.Area("paper chains", 1130, 130, 560, 120).Says("Pell_L24_Chains");
        SoupOfTheWeek();
        AtBirthdayTable();
        AtLaboratoryDoor();
        BroomCupboard();
        var late = Late(corridor);
        late.Area(CorridorRoom.Bench).Says("Pell_L24_Boots");
        late.Area(CorridorRoom.Trolley).Says("Pell_L24_Trolley");
    }
}
