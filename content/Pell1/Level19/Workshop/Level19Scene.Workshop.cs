using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level19;

// The collar workshop: a hundred collars under the ceiling, and a bottle in a cage.
public sealed partial class Level19Scene
{
    private Thing rail = null!;

    private void Workshop()
    {
        Air(workshop, WorkshopSounds.Air);
        foreach (var (thing, x, y, width, height) in new[] { ("tape measure", 821, 803, 196, 104), ("spool of thread", 0, 752, 230, 324) })
            workshop.Area(thing, x, y, width, height).Says("Pell_L19_ThickNecks");
        workshop.Way("back to the washroom", washroom, 158, 200, 130, 350);
        AtRoundDoor();
        AtRingBench();
    }

    /// <summary>The rail is stuck. Somebody switched it off, or something got into it.</summary>
    private void TwoWays()
    {
        var collars = workshop.Part(CollarWorkshop.Collars);
        var choice = script.dynamicGameplayManager = Choice("Pell_L19_Choice_0", "Pell_L19_Choice_A", "Pell_L19_Choice_B", canWait: true);
        choice.OnOptionA.Calls(script.OnDynamicRemoteSelect);
        choice.OnOptionB.Calls(script.OnDynamicDrillerSelect);
        WithTheRemote();
        WithTheDrill();

        // Whoever wonders about the rail is asked, whichever part of it he touches.
        var stuck = workshop.Group("rail that is stuck");
        script.dynamicPromptButton = stuck.Object;
        rail = stuck.Area("rail", CollarWorkshop.RailEnd);
        foreach (var part in new[] { rail, stuck.Area("collars on the rail", 390, 164, 590, 100), stuck.Area("more collars on the rail", 1092, 164, 90, 100), stuck.Area("last collars on the rail", 1304, 164, 144, 100), stuck.Area("eye that stopped it", CollarWorkshop.Eye), stuck.Area("gearbox that stopped", CollarWorkshop.Gearbox) })
            part.Refuses(Line(86)).Clicked.Calls(script.ShowDynamicPopUp);

        var waits = workshop.Part(CollarWorkshop.LastCollar);
        var collar = workshop.Collectable(GuestCollar, CollarWorkshop.LastCollar).Hidden();
        collar.Taken.Calls(script.OnCollarCollectTaskCompleted);
        script.parade = Parade();
        StepsOn(49, workshop.Group("parade of the collars")).Automatic().Sounds(WorkshopSounds.RailStops).Hides(collars, waits).Shows(collar);
        AtBirdcage();
    }
}
