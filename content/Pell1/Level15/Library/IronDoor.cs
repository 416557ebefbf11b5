using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level15;

public sealed partial class Level15Scene
{
    /// <summary>Without grease it would wake the whole ship.</summary>
    private void AtIronDoor()
    {
        var down = library.Way("to the hold", hold, 1560, 280, 210, 560).Hidden();
        var door = ZoomShot(24, library.Area("iron door", 1560, 280, 210, 560), Blank.View("iron-door-view"));
        StepsIn(8, door).Drop(GreaseGun, Blank.Part("hinges")).Says(Line(22)).Refuses(Line(62), EmptyGun, Grease, Nozzle).Hides(door).Shows(down).ThenCloses().Completed.Says(Line(23));
    }
}
