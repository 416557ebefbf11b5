using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level18;

public sealed partial class Level18Scene
{
    /// <summary>He comes once his lamps have power and his blanket lies in the nest.</summary>
    /// <returns>What the lamps bring.</returns>
    private static readonly SkiaSharp.SKRectI Snail = SkiaSharp.SKRectI.Create(1200, 396, 92, 76), Duck = SkiaSharp.SKRectI.Create(1508, 396, 96, 76);

    private Place AtNest(Place night)
    {
        night.Part(PalmHouse.Eyes);
        night.Area("two eyes", 1300, 490, 170, 110).Talks().Says(Line(0), Line(64)).Refuses(Line(63), Blanket).Refuses(Line(69), Lantern);
        night.Area("snail", Snail).Says("Pell_L18_Lamps").Refuses("Pell_L18_LampsAreWhole", Bulb, Cable, WholeCable);
        night.Area("duck", Duck).Says("Pell_L18_Lamps").Refuses("Pell_L18_LampsAreWhole", Bulb, Cable, WholeCable);
        var blanket = night.Part(PalmHouse.Blanket).Hidden();
        var lamps = night.Group("snail and duck glow");
        lamps.Hidden();
        lamps.Part(PalmHouse.LampsLit);
        lamps.Part(PalmHouse.Glow);
        lamps.Area("two eyes by lamplight", 1300, 490, 170, 110).Talks().Says("Pell_L18_OnlyBlanket").Refuses(Line(63), Blanket);
        var comes = lamps.Group("he waits for a light");
        comes.Hidden();
        play = comes.Part(PalmHouse.Waits).AlsoTouchedAt(Snail, Duck);       // whoever wants to light them begins there
        var sleeps = night.Part(PalmHouse.Asleep).Hidden();
        var nest = night.Spot("nest", 1270, 660, 260, 150);
        StepsOn(31, nest).Drop(Blanket).Later().Says(Line(50)).SaysFirst(Line(63)).Hides(nest).Shows(blanket, comes).Completed.Says(Line(51));
        var game = MiniGame(1, play, DarkRoom.Ground, new DarkRoom()).Tips("Pell_L18_Hint_Light", "Pell_L18_Hint_Light_2");
        game.Says(game.Rules<Pell_Common.Pell_Level_18.Gorilla>().ChangedHisMind, "Pell_L18_ChangedHisMind");
        game.Manager.OnMiniGameCompleted.Calls(script.MinigameCompleted);
        (script.MinigameButton, script.Asleep) = (comes.Object, sleeps.Object);
        return lamps;
    }
}
