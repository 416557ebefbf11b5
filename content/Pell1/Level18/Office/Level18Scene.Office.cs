/*
 * Sets up the ticket office: first what only talks or stands there, then one call for each place
 * with a task of its own. The finds lead from place to place: stick and claw become the picker,
 * the picker gets at the hand brush and the leaves, and the brush frees the fuse.
 */
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level18;

// The ticket office. It sells one thing: tomorrow.
public sealed partial class Level18Scene
{
    private void Office()
    {
        Air(office, ZooSounds.Crickets);
        office.Part(TicketOffice.Giraffe);
        office.Area("giraffe over the wall", TicketOffice.Giraffe.Area).Talks().Says("Pell_L18_Giraffe");
        office.Area("hopscotch", 800, 930, 620, 75).Says("Pell_L18_Hopscotch");
        office.Area("flag", 905, 130, 100, 90).Says("Pell_L18_Flag");
        office.Area("rope for the queue", 1510, 845, 290, 130).Says("Pell_L18_Queue");
        office.Area("bus stop", 0, 420, 106, 420).Says("Pell_L18_LastBus");
        var leaves = office.Part(TicketOffice.Leaves);       // below the sunrise
        office.Part(TicketOffice.Flowers);
        AtFuseBox();
        AtTinBank();
        AtTurnstile();
        AtLitterCart();
        AtBench();
        AtNoticeCase();
        AtRailing(leaves);
        AtTicketMachine();
        AtHedge();
        JoinPicker();
    }

    /// <summary>A stick and a claw.</summary>
    private void JoinPicker()
    {
        var stick = Container(0, Stick, OfficePanels.Ground);
        var join = StepsIn(0, stick);
        // Two uses, for the sleeping sun in the notice case and the leaves behind the railing. One
        // more drop for the picker needs one more here.
        var both = Empties(Stick, stick.Collectable(Picker, OfficePanels.Parts["picker"], uses: 2).Hidden());
        var alone = stick.Part(OfficePanels.Parts["stick"]);
        join.Drop(Claw, OfficePanels.Parts["stick"]).Says(Line(1)).Sounds(Kit.Sound.HouseSounds.LockNotch).Plays(0.7f, clip => clip.Vanish(alone, 0.1f, 0.5f).Appear(both, 0.1f, 0.5f));
    }
}
