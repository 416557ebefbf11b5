/*
 * Lays out the reception. Reception puts the things behind the counter into one hidden group,
 * gives that group to the script and lets the At methods add their own corners. The fields are
 * filled on the way and are null before it runs. A click on the bell raises the shutter, then
 * hides both.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;

namespace BrindleCove.Content.Pell1.Level04;

// The reception: a bell, a rack of keys, a picture tied up like a roast, and a press that makes guests.
public sealed partial class Level04Scene
{
    private Thing bell = null!;
    private Puzzle keys = null!;
    private Solving computerCode = null!, cardLock = null!;

    private void Reception()
    {
        var counter = reception.Group("behind the counter").Hidden();
        script.bg1InteractButtons = counter;
        // In the same place as the first bell, which is hidden after its ring. From then on this
        // one answers.
        TapDecoration(counter.Area("bell again", 654, 520, 116, 70).Refuses("Pell_L4_BellWantsHand"),
            ShakeEffect.ShakeScale, HouseSounds.ShipBell);
        Dust(reception, 560, 150, 880, 760);
        reception.Area("revolving door", 130, 200, 84, 640).Says("Pell_L4_Turning");
        AtLuggageTrolley();
        AtKeyRack(counter);
        AtCoveredPicture();
        AtComputer(counter);
        AtCardCabinet(counter);
        AtCardPress(counter);
        AtCardReader();

        var shutter = reception.Shutter(ReceptionRoom.Shutter).Says(Line(2));
        reception.Part(ReceptionRoom.ShutterBox);
        bell = reception.Area("bell", 654, 520, 116, 70);
        StepsOn(0, reception.Group("bell and shutter")).Click(bell).Sounds(HouseSounds.ShipBell)
            .Plays(1.9f, clip => clip.Raise(shutter, 0.6f, 1.9f).At(0.6f, Sound(HotelSounds.Whirr).Play))
            .Hides(shutter, bell).Started.Calls(script.BG1_BellClicked).Says(Line(1));
    }
}
