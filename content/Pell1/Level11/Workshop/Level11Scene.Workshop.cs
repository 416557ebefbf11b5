using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common.LevelKit;

namespace BrindleCove.Content.Pell1.Level11;

// The workshop: a hundred clocks, none in step, and a panel that knows who is up.
public sealed partial class Level11Scene
{
    private Solving windows = null!;

    private void Ways()
    {
        LeadsOn(workshop.Way("back to the yard", yard, 216, 330, 134, 520), 0).Sounds(HouseSounds.Footstep2);
        toCloakroom = LeadsOn(workshop.Way("to the cloakroom", cloakroom, 1606, 300, 172, 560), 0).Sounds(HouseSounds.Footstep1).Hidden();
        shutter = workshop.Part(Level11Paintings.IronShutter).Says(Remark(40));
        risingShutter = RisingShutter();
        script.RisingShutter = risingShutter.Object;
    }

    /// <summary>It was opened from the yard. Who comes in sees it go up.</summary>
    private Thing RisingShutter()
    {
        var waits = workshop.Group("rising shutter");
        waits.Object.Hide();
        var rises = waits.Shutter(Level11Paintings.IronShutter);
        var plays = waits.Object.Add<Animator>();
        plays.Entry = "rises";
        plays.Clip("rises", 2.8f).At(0.9f, Sound(MuseumSounds.Shutter).Play).Raise(rises, 0.9f, 2.6f).At(2.8f, script.ShutterIsUp);
        return waits;
    }

    private void Workshop()
    {
        Air(workshop, MuseumSounds.Clocks);
        workshop.Area("pendulums", 560, 60, 420, 180).Says("Pell_L11_Pendulums").Sounds(HouseSounds.LockNotch);

        var (spring, wax, burner, drawing) = (workshop.Part(Level11Paintings.Mainspring), workshop.Part(Level11Paintings.WaxInTheTray), workshop.Part(Level11Paintings.BurnerOnTheBench), workshop.Part(Level11Paintings.DrawingOnTheShelf));
        ZoomShot(11, workshop.Area("wall of springs", 386, 280, 174, 204), Level11Paintings.Springs).Collectable(Spring, Level11Paintings.WallMainspring).Hides(spring);
        workshop.Area("clocks on the wall", 550, 200, 130, 260).Says("Pell_L11_WorkshopClocks");
        workshop.Area("more clocks", 970, 130, 450, 160).Says("Pell_L11_WorkshopClocks");
        workshop.Area("window", 680, 130, 290, 310).Says("Pell_L11_Window");
        workshop.Area("wheels", 1290, 616, 270, 170).Says("Pell_L11_Wheels");
        var letters = ZoomShot(13, workshop.Area("letter tray", 590, 540, 150, 100), Level11Paintings.LetterTray);
        letters.Area("letters", 160, 140, 940, 430).Says("Pell_L11_Letters");
        letters.Collectable(Wax, Level11Paintings.TrayWax).Hides(wax);
        var corner = ZoomShot(14, workshop.Area("kettle corner", 768, 536, 176, 110), Level11Paintings.KettleCorner);
        TapDecoration(corner.Area("kettle", 150, 180, 560, 550).Says("Pell_L11_Kettle"), ShakeEffect.Shakeposition, HouseSounds.MetalClang);
        corner.Collectable(Burner, Level11Paintings.CornerBurner).Hides(burner);
        var shelf = ZoomShot(15, workshop.Area("locksmith's shelf", 1220, 300, 180, 152), Level11Paintings.LocksmithsShelf);
        shelf.Area("locks", 10, 400, 580, 420).Says("Pell_L11_Locks");
        shelf.Area("one more lock", 950, 400, 300, 420).Says("Pell_L11_Locks");
        shelf.Collectable(Drawing, Level11Paintings.ShelfDrawing).Hides(drawing);
        ZoomShot(16, workshop.Area("tall clock", 376, 486, 172, 344), Level11Paintings.TallClock).Collectable(Fuse, Level11Paintings.ClockFuse).Taken.Calls(Hub.ShowAlphaText, Remark(14));

        var pulled = workshop.Part(Level11Paintings.DrawerPulledOut).Hidden();
        var bench = ZoomShot(12, workshop.Area("workbench", 560, 690, 212, 96), Level11Paintings.Workbench);
        var pull = Sequence(13, bench);
        var cup = bench.Collectable(SuctionCup, Level11Paintings.DrawerCup).Hidden();
        var card = bench.Collectable(NightCard, Level11Paintings.DrawerNightCard).Hidden();
        var drawer = bench.Part(Level11Paintings.DrawerFront);
        pull.Click(drawer).Sounds(HouseSounds.DrawerOpen).Plays(0.7f, clip => clip.Show(cup.Holder.Object).Show(card.Holder.Object).Vanish(drawer)).Hides(drawer).Shows(cup, card, pulled);
        Panel();
        Papers();
    }

    /// <summary>Light for the cloakroom. It wants to know who is awake.</summary>
    private void Panel()
    {
        var lit = workshop.Part(Level11Paintings.LightPanelLit).Hidden();
        var panel = ZoomShot(17, workshop.Area("light panel", 1416, 414, 138, 192), Level11Paintings.LightPanel);
        Sequence(16, panel).Automatic().Sounds(HouseSounds.LampOn).Hides(panel).Shows(lit).ThenCloses(1).TellsOf(cloakroom, "Pell_L11_LightOn");
        windows = Riddle(3, panel, new WindowsBoard()).Tips(3, 3);
        windows.Manager.OnSolvingCompleted.Calls(script.BG2ColorSolvingHasCompleted);
        windows.Manager.OnSolvingOpened.Calls(Hub.ShowAlphaText, "Pell_L11_Rule_Windows");
        script.SleepingWindows = panel.Area("who is up", 60, 10, 1140, 840).Says(Remark(1)).Object;
        script.BG2BulpSolving = windows.Manager;
    }

    /// <summary>What has to be turned over, unfolded or unrolled before it can be read.</summary>
    private void Papers()
    {
        var card = InnerPanel(5, NightCard, Level11Paintings.Velvet);
        var turn = Sequence(18, card);
        var (back, front) = (card.Part(Level11Paintings.PanelCardBack).Hidden(), card.Part(Level11Paintings.PanelCardFront));
        turn.Click(front).Sounds(HouseSounds.Paper).Plays(0.5f, clip => clip.Vanish(front).Appear(back)).Hides(front).Shows(back).Started.Calls(script.IssAllClueViewed);

        var paper = InnerPanel(6, Drawing, Level11Paintings.Velvet);
        var unfold = Sequence(19, paper);
        var (open, folded) = (paper.Part(Level11Paintings.PanelFourSwallows).Hidden(), paper.Part(Level11Paintings.PanelDrawingFolded));
        unfold.Click(folded).Sounds(HouseSounds.Paper).Plays(0.6f, clip => clip.Vanish(folded).Appear(open)).Hides(folded).Shows(open).Started.Calls(script.BG4magnetSolvingClueViewed);

        var (hangs, unrolled) = (workshop.Part(Level11Paintings.PlanOnTheWall), workshop.Part(Level11Paintings.PlanUnrolled).Hidden());
        var hook = ZoomShot(18, workshop.Area("plan", 1236, 480, 140, 180), Level11Paintings.PlanOnItsHook);
        var unroll = Sequence(20, hook);
        var (plan, roll) = (hook.Part(Level11Paintings.BreakfastPlan).Hidden(), hook.Part(Level11Paintings.RolledPlan));
        unroll.Click(roll).Sounds(HouseSounds.Paper).Plays(0.7f, clip => clip.Vanish(roll).Appear(plan)).Hides(roll, hangs).Shows(plan, unrolled).Started.Calls(script.BG4SwapSolvingClueread);
    }
}
