using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound.Scores;
using BrindleCove.Engine;

namespace BrindleCove.Content.Pell1.Level19;

// What is told: a goods lift that goes below zero, and a door that opens exactly as high as a bun and a red scarf.
public sealed partial class Level19Scene
{
    private void Story()
    {
        AllTasks(
            (ItemIcon.Of("crates-task", GoodsClay.Crate), ItemIcon.Of("crates-done", Matron.Sitting())),
            (ItemIcon.Of("collar-task", StoryThings.EmptyCollar), ItemIcon.Of("collar-done", StoryThings.Collar)),
            (ItemIcon.Of("number-task", StoryThings.BoneTag("?")), ItemIcon.Of("number-done", StoryThings.BoneTag("49"))));
        foreach (var (room, piece) in new (SceneObject, Piece)[]
            { (tools, HospitalMusic.SoftPaws), (store, HospitalMusic.SoftPaws), (chemistry, HospitalMusic.SoftPaws), (washroom, HospitalMusic.SoftPaws), (workshop, HospitalMusic.ForSomebody) })
            Music(piece, fadeSeconds: 2).SetParent(room, keepPlace: false);
        Air(chemistry, HospitalSounds.Clock);
        Air(washroom, HospitalSounds.Drops);
        Hub.TaskManager!.OnAllTaskShown.Calls(script.ActivateEndCutscene);
        script.opening = Opening("Pell_L19_Start_0", CratesRollOut.Ground, script.ActivateStartCutscene);
        (script.startCutscene, script.endCutscene) = (BelowZero(), TheDoorOpens());
    }
}
