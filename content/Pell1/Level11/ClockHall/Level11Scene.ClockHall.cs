/*
 * Furnishes the hall with its touchable places and moving layers, then calls one method for each
 * station in it. The fields are filled as those methods run, so they are null until ClockHall has
 * come that far, and the order of the calls matters.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level11;

// The hall under the dome, where the lens lies.
public sealed partial class Level11Scene
{
    private Solving jars = null!, swallow = null!, stars = null!;
    private Puzzle snails = null!;
    private Place flight = null!;
    private Thing beamsOnHigh = null!, inTheCase = null!, dome = null!;

    private void ClockHall()
    {
        Air(hall, MuseumSounds.Pendulum);
        LeadsOn(hall.Way("back to the cloakroom", cloakroom, 168, 470, 116, 364), 0).Sounds(HouseSounds.Footstep2);
        // This has the same rect as the painted dome, which is added next and lies over it. When
        // the flight hides the dome, touches reach this one and its other remark.
        hall.Area("same sky", 300, 60, 1320, 300).Says("Pell_L11_DomeIsPaint");
        dome = hall.Area("painted dome", 300, 60, 1320, 300).Says("Pell_L11_DomeIsFar").Refuses("Pell_L11_HigherStart", Flier);
        hall.Area("front door", 1634, 480, 146, 350).Says("Pell_L11_FrontDoor");
        hall.Area(ClockHallRoom.FounderInWax).Says("Pell_L11_Wax");
        hall.Area("watchman's lantern", 1534, 744, 74, 134).Says("Pell_L11_HisLantern").Refuses("Pell_L11_WaxWouldDrip", Wax);
        Sways(hall.Part(ClockHallRoom.GreatPendulum).Says("Pell_L11_GreatPendulum").Sounds(HouseSounds.ShipBell), 4, 4);
        beamsOnHigh = hall.Part(ClockHallRoom.BeamsOnHigh);
        inTheCase = hall.Part(ClockHallRoom.LensInItsCase);
        AtVisitorsBook();
        hall.Area("clocks in their niches", 350, 480, 130, 90)
            .AlsoTouchedAt(SKRectI.Create(764, 480, 60, 70), SKRectI.Create(1094, 476, 80, 80)).Says("Pell_L11_Three");
        hall.Area("pedestal of the lens", 890, 640, 170, 180).Says("Pell_L11_Pedestal").Refuses("Pell_L11_LensFirst", MyNote);
        AtBreakfastClock();
        hall.Area("globe and hourglass", 386, 556, 84, 106).AlsoTouchedAt(SKRectI.Create(778, 524, 36, 120)).Says("Pell_L11_DontTick");
        AtSky();
        // AtPedestal comes first because AtLensCase needs its beams and cage, along with
        // beamsOnHigh and inTheCase set above.
        var (beams, cage) = AtPedestal();
        AtLensCase(beams, cage);
        AtGallery();
        AtCabinet();
        // AtSky makes the flight, but its night and pictures must also cover what was added later.
        flight.Object.MoveToFront();
    }
}
