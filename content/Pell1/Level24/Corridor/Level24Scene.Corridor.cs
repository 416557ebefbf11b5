using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level24;

// The corridor: soup, a table laid for a birthday, and a broom cupboard.
public sealed partial class Level24Scene
{
    private void Corridor()
    {
        corridor.Way("back to the study", study, 300, 250, 250, 440);
        SoupOfTheWeek();
        AtBirthdayTable();
        AtLaboratoryDoor();
        BroomCupboard();
    }
}
