using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level18;

public sealed partial class Level18Scene
{
    /// <summary>He comes once his lamps have power and his blanket lies in the nest.</summary>
    /// <returns>What the lamps bring.</returns>
    private Place AtNest(Place night)
    {
        night.Part(PalmHouse.Eyes);
        night.Area("two eyes", 1330, 440, 170, 120).Talks().Says(Line(0), Line(64)).Refuses(Line(63), Blanket).Refuses(Line(69), Lantern);
        var blanket = night.Part(PalmHouse.Blanket).Hidden();
        var lamps = night.Group("snail and duck glow");
        lamps.Hidden();
        lamps.Part(PalmHouse.LampsLit);
        lamps.Part(PalmHouse.Glow);
        var comes = lamps.Group("he waits for a light");
        comes.Hidden();
        play = comes.Part(PalmHouse.Waits);
        var sleeps = night.Part(PalmHouse.Asleep).Hidden();
        var nest = night.Spot("nest", 1270, 660, 260, 150);
        StepsOn(31, nest).Drop(Blanket).Later().Says(Line(50)).SaysFirst(Line(63)).Hides(nest).Shows(blanket, comes).Completed.Says(Line(51));
        var game = MiniGame(1, play, DarkRoom.Ground, new DarkRoom()).Tips("Pell_L18_Hint_Light", "Pell_L18_Hint_Light_2");
        game.Manager.OnMiniGameCompleted.Calls(script.MinigameCompleted);
        (script.MinigameButton, script.Asleep) = (comes.Object, sleeps.Object);
        return lamps;
    }
}
