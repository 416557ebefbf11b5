using BrindleCove.Content.Kit;
using Pell_Common.Pell_Level_20;

namespace BrindleCove.Content.Pell1.Level20;

// The ticket hall: a punched ticket fits a poster, and two stops of the line have lost their plates.
public sealed partial class Level20Scene
{
    private void TicketHall()
    {
        hall.Way("back to the pump house", pumpHouse, TicketHallRoom.WayBackAt.Left, TicketHallRoom.WayBackAt.Top, TicketHallRoom.WayBackAt.Width, TicketHallRoom.WayBackAt.Height);
        hall.Area("clock", TicketHallRoom.ClockAt).Says(Line(65));
        AtPoster();
        AtCoat();
        AtTicketOffice();
        AtScales();
        AtBroomCloset();
        AtLostProperty();
        AtLineMap();
    }
}
