/*
 * Furnishes the workshop: its ways out, the spots that talk and the close-ups where things are
 * found. Ways sets the exits and the shutter, whose rising is an animation prepared in
 * RisingShutter and handed to the script. Workshop makes the pictures of the wide view and then
 * calls one method of this class for each further close-up or puzzle. They work on shared fields
 * such as workshop and script, which must be set before either method runs.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;

namespace BrindleCove.Content.Pell1.Level11;

// The workshop: a hundred clocks, none in step, and a panel that knows who is up.
public sealed partial class Level11Scene
{
    /// <summary>
    /// Filled by AtLightPanel, which Workshop calls. Until then it is null in spite of its type, so
    /// nothing may read it earlier.
    /// </summary>
    private Solving windows = null!;

    private void Ways()
    {
        LeadsOn(workshop.Way("back to the yard", yard, 216, 330, 134, 520), 0).Sounds(HouseSounds.Footstep2);
        toCloakroom = LeadsOn(workshop.Way("to the cloakroom", cloakroom, 1606, 300, 172, 560), 0).Sounds(HouseSounds.Footstep1)
            .Hidden();
        // The shut shutter and the rising one are two things made from one painting. Both are kept
        // in fields, so that they can be swapped later.
        shutter = workshop.Part(WorkshopRoom.IronShutter).Says(Remark(40)).Refuses("Pell_L11_FuseOutside", Fuse);
        risingShutter = RisingShutter();
        script.RisingShutter = risingShutter;
    }

    /// <summary>It was opened from the yard. Who comes in sees it go up.</summary>
    private Thing RisingShutter()
    {
        var waits = workshop.Group("rising shutter").Hidden();
        var rises = waits.Shutter(WorkshopRoom.IronShutter);
        var plays = waits.Object.Add<Animator>();
        // Has to be the name of the clip on the next line, since it is by this name that the
        // animator finds where to begin.
        plays.Entry = "rises";
        // Sound and lift both begin at 0.9 seconds, the lift ends at 2.6, and the script hears of
        // it at 2.8, the clip's last moment. Whoever changes the length has to move these times
        // with it.
        plays.Clip("rises", 2.8f).At(0.9f, Sound(MuseumSounds.Shutter).Play).Raise(rises, 0.9f, 2.6f)
            .At(2.8f, script.ShutterIsUp);
        return waits;
    }

    private void Workshop()
    {
        Air(workshop, MuseumSounds.Clocks);
        workshop.Area("rug", 590, 880, 640, 160).Says("Pell_L11_Rug");

        // Made before the close-ups because each is handed to one: when the twin there is taken,
        // this picture in the wide view is hidden.
        var (spring, wax, burner, drawing) = (workshop.Part(WorkshopRoom.Mainspring), workshop.Part(WorkshopRoom.WaxInTheTray),
            workshop.Part(WorkshopRoom.BurnerOnTheBench), workshop.Part(WorkshopRoom.DrawingOnTheShelf));
        var springs = ZoomShot(11, workshop.Area("wall of springs", 386, 280, 174, 204), Springs.Ground);
        springs.Rest("other springs").Says("Pell_L11_OtherSprings");
        springs.Collectable(Spring, Springs.WallMainspring).Hides(spring);
        workshop.Area("clocks on the wall", 550, 200, 130, 260).Says("Pell_L11_WorkshopClocks");
        // One thing in three patches: the clocks do not fit one rectangle without covering their
        // neighbours, and each patch gives the same answer.
        workshop.Area("more clocks", 970, 130, 450, 160).AlsoTouchedAt(SkiaSharp.SKRectI.Create(1394, 204, 114, 114), SkiaSharp.SKRectI.Create(1506, 296, 68, 66)).Says("Pell_L11_MoreClocks");
        workshop.Area("window", 680, 130, 290, 310).Says("Pell_L11_Window").Refuses("Pell_L11_WindowSticks", SuctionCup);
        workshop.Area("green lamp", 962, 276, 226, 104).Says("Pell_L11_GreenLamp");
        HangPendulums();
        workshop.Area("wheels", 1290, 616, 270, 170).AlsoTouchedAt(SkiaSharp.SKRectI.Create(1350, 780, 250, 150)).Says("Pell_L11_Wheels");
        AtLetterTray(wax);
        AtKettleCorner(burner);
        AtLocksmithsShelf(drawing);
        var clock = ZoomShot(16, workshop.Area("tall clock", 376, 486, 172, 344), TallClock.Ground);
        clock.Rest("inside of the clock").Says("Pell_L11_WindingKey");
        var swings = clock.Collectable(Fuse, TallClock.Fuse);
        swings.Taken.Says(Remark(14));
        workshop.FromAfar(409, 643, width: 100, swings);
        workshop.Area("below the bench", 880, 690, 290, 90).Says("Pell_L11_BelowTheBench");

        AtWorkbench();
        UnfoldPapers();
        AtLightPanel();
        AtPlan();
        AtDragonflyCase();
        MeltWax();
        MendDragonfly();
    }
}
