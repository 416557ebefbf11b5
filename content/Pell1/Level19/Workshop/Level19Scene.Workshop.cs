using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level19;

// The collar workshop: a hundred collars under the ceiling, and a bottle in a cage.
public sealed partial class Level19Scene
{
    private Thing rail = null!;

    private void Workshop()
    {
        Air(workshop, WorkshopSounds.Air);
        workshop.Way("back to the washroom", washroom, 158, 200, 130, 350);
        AtRoundDoor();
        AtRingBench();
    }

    /// <summary>The rail is stuck. Somebody switched it off, or something got into it.</summary>
    private void TwoWays()
    {
        var collars = workshop.Part(CollarWorkshop.Collars);
        rail = workshop.Area("rail", CollarWorkshop.RailEnd);
        rail.Refuses(Line(86)).Clicked.Calls(script.ShowDynamicPopUp);
        script.dynamicPromptButton = rail.Object;
        var choice = script.dynamicGameplayManager = Choice("Pell_L19_Choice_0", "Pell_L19_Choice_A", "Pell_L19_Choice_B", canWait: true);
        choice.OnOptionA.Calls(script.OnDynamicRemoteSelect);
        choice.OnOptionB.Calls(script.OnDynamicDrillerSelect);
        WithTheRemote();
        WithTheDrill();

        var waits = workshop.Part(CollarWorkshop.LastCollar);
        var collar = workshop.Collectable(GuestCollar, CollarWorkshop.LastCollar).Hidden();
        collar.Taken.Calls(script.OnCollarCollectTaskCompleted);
        script.parade = Parade();
        StepsOn(49, workshop.Group("parade of the collars")).Automatic().Sounds(WorkshopSounds.RailStops).Hides(collars, waits).Shows(collar);
        AtBirdcage();
    }
}
