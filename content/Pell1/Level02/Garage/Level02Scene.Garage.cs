/*
 * Furnishes the garage: Garage() lays out the hotspots and collectables and leaves the larger
 * props to helper methods of this class. Their order counts, because AtToolbox fills toolboxCode
 * and RubbedNotepad reads it, so the toolbox has to be set up first.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level02;

// The garage: a car without power, two locks with clues, and a machine that gives out number 48.
public sealed partial class Level02Scene
{
    /// <summary>
    /// The null! only quiets the compiler: these fields hold null until the set-up has reached the
    /// method that assigns them.
    /// </summary>
    private Thing carSeat = null!, filmFrame = null!, emptyFrame = null!;
    private Solving toolboxCode = null!, drawerCode = null!;
    private Puzzle lamps = null!;

    private void Garage()
    {
        LeadsOn(garage.Way("to the drive", drive, 145, 280, 215, 610), 90).Sounds(HouseSounds.Footstep2);
        garage.Area("jars", 570, 325, 70, 80).Says(Line(57));
        garage.Area("tyres in front", 215, 830, 240, 240).Says(Line(84)).Refuses("Pell_L2_NoFlatTyre", Pump);
        garage.Area("oil can on the tyres", 312, 846, 112, 116).Says("Pell_L2_OilCan");
        garage.Area("tools on a towel", 1170, 896, 285, 84).Says(Line(85));
        AtToolbox();
        AtBenchDrawer();
        AtRadio();
        AtTicketMachine();
        AtCarFlap();
        garage.Collectable(Notepad, GarageRoom.Notepad);
        garage.Collectable(PencilCase, GarageRoom.PencilCase);
        garage.Area("hook of the cable", 1030, 230, 84, 84).Says(Line(80));
        garage.Collectable(Cable, GarageRoom.Cable);
        filmFrame = garage.Area("film frame", 665, 190, 145, 140).Says(Line(62)).Refuses("Pell_L2_RightLight", Torch);
        // Takes exactly the rectangle of filmFrame, so it starts hidden; otherwise two hotspots
        // would compete for one spot.
        emptyFrame = garage.Area("film frame at rest", 665, 190, 145, 140).Says("Pell_L2_FrameRests").Hidden();
        garage.Collectable(XRay, GarageRoom.Film);
        garage.Collectable(Torch, GarageRoom.Torch);
        NotTogether(Torch, Battery, Refusal(7));

        PencilsAndTweezers();
        RubbedNotepad();
        HandsOnTheFilm();
    }
}
