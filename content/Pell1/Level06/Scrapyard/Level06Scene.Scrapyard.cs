/*
 * Sets up the scrapyard: the way back to the station, the things that only talk, and the close-ups
 * with something to take. The coach, the limousine and the other larger places have methods of
 * their own, called from here while the scene is built. Pliers, tool roll and oil tin exist twice,
 * once small in the yard and once in a close-up, and taking the close-up one hides the small one.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;

namespace BrindleCove.Content.Pell1.Level06;

// The scrapyard: all that the car needs, most of it in something that wants to be opened.
public sealed partial class Level06Scene
{
    /// <summary>
    /// Filled in while the scene is built, not by a constructor, hence null!. AtCoach gives search
    /// its value before SearchCoach reads it.
    /// </summary>
    private Thing toShed = null!, search = null!;
    private Puzzle marbles = null!;

    private void Scrapyard()
    {
        Air(scrapyard, DesertSounds.Yard, 0.6f);
        LeadsOn(scrapyard.Way("back to the station", station, 222, 440, 128, 360), 0).Sounds(HouseSounds.Footstep2);
        TapDecoration(scrapyard.Part(ScrapyardRoom.StringOfHubcaps).Says("Pell_L6_HubcapString"), ShakeEffect.ShakeRotation,
            DesertSounds.Hubcaps);
        scrapyard.Area("hubcaps on the shed", 1776, 260, 44, 230).Says("Pell_L6_ShedHubcaps");
        scrapyard.Area("oil drum", 1730, 756, 80, 124).Says("Pell_L6_OilDrum", "Pell_L6_OilDrum_2");
        scrapyard.Area("loose wheel", 1814, 790, 106, 110).Says("Pell_L6_LooseWheel");
        AtCoach();
        AtLimousine();
        AtBathtub();

        // The small copies in the yard. Three are tied to their close-ups below, and the key goes
        // to AtScarecrow.
        var (pliers, roll, oil, key) = (scrapyard.Part(ScrapyardRoom.PliersInTheCab), scrapyard.Part(ScrapyardRoom.RollOnTheSeat),
            scrapyard.Part(ScrapyardRoom.OilOnTheShelf), scrapyard.Part(ScrapyardRoom.KeyOnTheScarecrow));
        var cab = ZoomShot(11, scrapyard.Area("crane cab", 352, 326, 174, 190), CraneCab.Ground);
        cab.Area("levers", 90, 470, 180, 390).Says("Pell_L6_Levers").Sounds(HouseSounds.GearTurns);
        cab.Area("glasses, lemonade and newspaper", 440, 650, 700, 210).Says("Pell_L6_Break");
        cab.Collectable(Pliers, CraneCab.Pliers, uses: 3).Hides(pliers);
        ZoomShot(13, scrapyard.Area("car seat", 568, 630, 172, 140), CarSeat.Ground).Collectable(ToolRoll, CarSeat.ToolRoll)
            .Hides(roll);
        var shelf = ZoomShot(14, scrapyard.Area("door shelf", 562, 306, 184, 146), DoorShelf.Ground);
        shelf.Area("window crank", 180, 660, 220, 150).Says("Pell_L6_WindowCrank").Sounds(HouseSounds.GearTurns);
        shelf.Area("tin and bolt", 120, 400, 400, 245).Says("Pell_L6_DoorAsShelf");
        shelf.Area("sponge", 900, 470, 200, 175).Says("Pell_L6_DoorAsShelf");
        shelf.Collectable(OilTin, DoorShelf.OilTin).Hides(oil);

        AtShadySpot();
        AtScarecrow(key);
        scrapyard.Collectable(MarbleBox, ScrapyardRoom.MarbleBox);
        Containers();
        AtShedDoor();
    }
}
