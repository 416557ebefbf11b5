/*
 * Puts together the radio room: the light of the screen, the places to look at, the ways out and,
 * through the At methods, its puzzles. RadioRoom fills the shared fields for screen, dot and way
 * before it calls those methods, so they can rely on them. RadioRoomItems gives the room's items
 * their looks.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Engine;

namespace BrindleCove.Content.Pell1.Level20;

// The radio room: a dot on a screen that does whatever she does, and a machine that makes small storms.
public sealed partial class Level20Scene
{
    /// <summary>The whole room in the light of the screen.</summary>
    private Place screenIsLit = null!;

    private void RadioRoom()
    {
        // The whole group starts hidden, and the way is hidden once more by itself, so showing the
        // group does not yet show the way.
        var green = radio.Group("light of the screen").Hidden();
        green.Part(ScreenRoom.Lit);
        (dotAfar, wayAfar) = (green.Part(ScreenRoom.Dot), green.Part(ScreenRoom.Way).Hidden());
        Blinks(dotAfar);
        screenIsLit = green;
        radio.Area("swivel chair", 960, 560, 170, 280).Says("Pell_L20_Chair");
        radio.Area("drawers", 712, 600, 122, 212).Says("Pell_L20_Drawers", "Pell_L20_Drawers_1");
        radio.Way("back to the platform", platform, ScreenRoom.ToPlatform.Left, ScreenRoom.ToPlatform.Top, ScreenRoom.ToPlatform.Width, ScreenRoom.ToPlatform.Height);
        radio.Way("into the vault", vault, ScreenRoom.ToVault.Left, ScreenRoom.ToVault.Top, ScreenRoom.ToVault.Width, ScreenRoom.ToVault.Height).Clicked.Calls(script.EnterVault);
        radio.Area("red lamp", ScreenRoom.LampAt).Says(Line(66), "Pell_L20_Counted");
        Air(radio, RadioSounds.Air);
        AtRadiator();
        AtUmbrellaStand();
        AtTubePost();
        AtMonitor();
        WhoIsTheDot();
        AtHook();
        AtRubberGlove();
        AtStormMachine();
    }

    /// <summary>Like a lighthouse that is in no hurry.</summary>
    private static void Blinks(Thing thing)
    {
        var light = thing.Object.Add<Animator>();
        // Entry has to be the name of the clip defined below it.
        light.Entry = "blinks";
        // Dims to a quarter between 0.2 and 0.9 and is bright again at 1.7. With the rest of the
        // 1.8 seconds and the start of the next round, it stays fully lit for 0.3.
        light.Clip("blinks", 1.8f).Looping().Fade(thing.Object, 0.25f, 0.2f, 0.9f, Ease.InOutSine).Fade(thing.Object, 1, 0.9f, 1.7f, Ease.InOutSine);
    }

    private void RadioRoomItems()
    {
        // Torn and mended glove are two separate items, since mending hands out a new one.
        Item(OctopusTag, RadioFinds.OctopusTag, turn: 8);
        Item(BirdTag, RadioFinds.BirdTag, turn: -8);
        Item(Patch, RadioFinds.Patch.Seen(0, 62));
        Item(TornGlove, RadioFinds.TornGlove, turn: 10);
        Item(Umbrella, RadioFinds.Umbrella, turn: 30);
        Item(Collar, Level19.WorkshopFinds.DoorCollar.Seen(38, 12));
        Item(Phone, RadioFinds.Telephone, turn: 8);
        Item(Glove, RadioFinds.Glove, turn: 10);
        Item(Storm, StormMachine.SmallStorm);
    }
}
