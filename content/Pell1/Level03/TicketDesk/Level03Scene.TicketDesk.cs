/*
 * Lays out the ticket desk: places that speak or lead elsewhere, and the bell step that brings up
 * the open drawer with the wallet in it. It then calls the methods that add the papers, the post
 * tube and the capsule shelf.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level03;

// The ticket desk: three tickets and three bills for the same house.
public sealed partial class Level03Scene
{
    private Thing[] tickets = [], bills = [];

    private void TicketDesk()
    {
        desk.Way("back to the records", records, 20, 325, 165, 540);
        LeadsOn(desk.Way("floor before the door", records, 168, 640, 130, 300), 90);       // the bar covers the door
        desk.Area("bench", 1530, 590, 390, 190).Says("Pell_L3_Bench");
        desk.Area("luggage trolley", 1610, 580, 310, 400).Says("Pell_L3_Trolley");
        desk.Area("window", 640, 130, 530, 410).Says("Pell_L3_Window");
        desk.Area("second drawer", 965, 665, 180, 60).Sounds(HouseSounds.DrawerOpen).Says("Pell_L3_Drawer");
        // Picture and wallet share this hidden group, so a single Shows in the bell step reveals
        // both.
        var drawer = desk.Group("open drawer").Hidden();
        drawer.Part(TicketDeskRoom.OpenDrawer);
        drawer.Collectable(TicketWallet, TicketDeskRoom.TicketWallet);
        desk.Area("note", 750, 580, 110, 65).Says("Pell_L3_Desk");
        // Has the same rectangle as the note above and stays hidden until the bell step shows it.
        var obeyed = desk.Area("note, obeyed", 750, 580, 110, 65).Says("Pell_L3_Rang").Hidden();
        StepsOn(24, desk.Group("bell and drawer")).Click(desk.Part(TicketDeskRoom.Bell).SaysAfterwards(Line(48))).Sounds(HouseSounds.ShipBell)
            .Shows(drawer, obeyed).Completed.Says(Line(48));

        TicketsAndBills();
        AtPostTube();
        AtCapsuleShelf();
    }
}
