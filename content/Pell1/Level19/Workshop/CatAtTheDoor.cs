using BrindleCove.Content.Kit;
using BrindleCove.Engine;

namespace BrindleCove.Content.Pell1.Level19;

public sealed partial class Level19Scene
{
    /// <summary>Matron knows how one goes through a door without a handle: one wears the right thing.</summary>
    private void AtRoundDoor()
    {
        Thing[] door = [.. CollarWorkshop.Door.Select((look, i) => i == 0 ? workshop.Part(look) : workshop.Part(look).Hidden())];
        var listens = workshop.Area("round door", CollarWorkshop.RoundDoor).Says(Line(27)).Refuses(Line(88), GuestCollar).Refuses(Line(89), Bell).Refuses(Line(27));
        StepsOn(53, listens).Drop(DoorCollar).Quietly().Sounds(Common.Keepsakes.SelasTone).Started.Calls(script.ShowCollarToDoor);
        Thing[] walks = [.. CollarWorkshop.CatWalks.Select(step => workshop.Part(step).Hidden())];
        var goes = workshop.Part(CollarWorkshop.CatGoes).Hidden();
        StepsOn(51, workshop.Group("cat at the round door")).Automatic().Plays(6, clip =>
        {
            const float comes = 2.4f;
            foreach (var step in walks)
                clip.Shift(step, -760, -40, 0, 0).Shift(step, 0, 0, 0.1f, comes, Ease.Linear);
            clip.Walk(walks, 0.1f, comes).Appear(goes, comes, comes).At(comes, Sound(HospitalSounds.Jingle).Play).At(comes + 0.4f, Sound(WorkshopSounds.DoorRises).Play)
                .Frames(door, comes + 0.4f, comes + 1.2f).Shift(goes, 0, 34, comes + 1.3f, comes + 2.1f, Ease.InOutSine).Scale(goes, 0.76f, comes + 1.3f, comes + 2.1f).Vanish(goes, comes + 1.8f, comes + 2.2f)
                .At(comes + 2.5f, Sound(WorkshopSounds.DoorRises).Play).Frames([.. door.Reverse()], comes + 2.5f, comes + 3.2f);
        }).Completed.Says(Line(34));
    }
}
