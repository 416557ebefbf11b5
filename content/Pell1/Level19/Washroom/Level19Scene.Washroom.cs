
namespace BrindleCove.Content.Pell1.Level19;

// The washroom: four rubber animals know their order, and a mirror remembers a finger.
public sealed partial class Level19Scene
{
    private void Washroom()
    {
        washroom.Way("back to chemistry", chemistry, 150, 190, 130, 350);
        washroom.Area("washbasin", 1140, 610, 130, 190).Says("Pell_L19_Basin");
        washroom.Area("bath mat", 470, 850, 250, 90).Says(Line(72), "Pell_L19_DryPaws");
        AtTowelCabinet();
        AtBoiler();
        AtMirror();
        AtSteelLocker();
        AtTrolley();
        AtBath();
        washroom.Collectable(Jug, WashRoom.Jug);
    }
}
