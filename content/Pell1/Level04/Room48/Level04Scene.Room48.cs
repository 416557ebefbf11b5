/*
 * Sets up room 48 in two states. At first the curtains and a dark headboard can be examined;
 * clicking the curtains reveals the day group, which holds the furniture, the nightstand, the
 * wardrobe and the mini-bar. What should wait for daylight must be added to day, not to room.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level04;

// Room 48: a telephone, a wardrobe, a cold battery, and a mobile that only knows one number.
public sealed partial class Level04Scene
{
    /// <summary>
    /// Bedroom assigns curtains, so code that reads it must run later.
    /// </summary>
    private Thing curtains = null!, boxes = null!;
    private Solving wardrobeLock = null!, mobileCode = null!, mobileCall = null!;

    private void Bedroom()
    {
        var scratched = room.Area("headboard in the dark", 726, 516, 314, 118).Says("Pell_L4_Headboard");
        var day = room.Group("by daylight").Hidden();
        day.Part(Room48.Open);
        curtains = room.Area("curtains", 250, 100, 450, 600);
        // Hides the dark headboard too, since the daylight one takes up the same rectangle.
        StepsOn(31, room.Group("window")).Click(curtains).Says(Line(35)).Sounds(HouseSounds.Cloth)
            .Plays(1.2f, clip => clip.Appear(day)).Hides(curtains, scratched);
        ZoomShot(34, day.Area("headboard", 726, 516, 314, 118), Headboard.Ground).Refuses("Pell_L4_Headboard_Full");
        day.Area("bed", 640, 634, 426, 306).Says("Pell_L4_Bed");
        day.Area("book on the bed", 806, 670, 150, 60).Says("Pell_L4_Book");
        day.Area("slippers", 1120, 850, 150, 70).Says("Pell_L4_Slippers");
        day.Area("trunk", 166, 890, 350, 180).Says("Pell_L4_Trunk");
        day.Area("vase", 424, 604, 48, 80).Says("Pell_L4_Vase");
        day.Area("mended lamp", 1050, 380, 104, 200).Says("Pell_L4_Lamp");
        day.Area("mended chair", 1430, 620, 190, 330).Says("Pell_L4_Chair");
        day.Area("harbour", 320, 150, 300, 440).Says("Pell_L4_View");
        Dust(day, 420, 180, 900, 760);
        AtNightstand(day);
        AtWardrobe(day);
        AtMiniBar(day);
        MendMobile();
        // Hangs on room rather than day, so the way out doesn't wait for the curtains.
        LeadsOn(room.Way("back to the lounge", lounge, 1760, 240, 140, 760), -90).Sounds(HouseSounds.DoorOpen);
    }
}
