using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level15;

public sealed partial class Level15Scene
{
    private void AtGlobe()
    {
        var globe = ZoomShot(12, library.Area("globe", 400, 600, 190, 260), Blank.View("globe-view"));
        var gun = globe.Collectable(EmptyGun, Blank.Part("empty-gun")).Hidden();
        var north = globe.Part(Blank.Part("northern-half"));
        StepsIn(1, globe).Click(north).Hides(north).Shows(gun).Started.Says(Line(19));
    }

    /// <summary>A gun, a nozzle and grease: only all three together are quiet.</summary>
    private void GreaseGunPanel()
    {
        var panel = Container(3, EmptyGun, Blank.View("gun-panel"));
        var fill = StepsIn(6, panel, inOrder: true);
        fill.Drop(Nozzle, Blank.Part("muzzle", 200)).Says(Line(20));
        fill.Drop(Grease, Blank.Part("gun-barrel", 700)).Says(Line(60)).SaysFirst(Line(61)).Shows(Empties(EmptyGun, panel.Collectable(GreaseGun, Blank.Part("grease-gun", 500, 600)).Hidden()));
    }
}
