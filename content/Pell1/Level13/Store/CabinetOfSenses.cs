using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level13;

public sealed partial class Level13Scene
{
    private void AtCabinetOfSenses()
    {
        var cabinet = ZoomShot(2, store.Area("cabinet of senses", 640, 230, 300, 360), Blank.View("cabinet-view"));
        var unlock = StepsIn(1, cabinet);
        var flasks = new[] { GreenFlask, BlueFlask, YellowFlask, ChilliFlask, PinkFlask }
            .Select((flask, i) => (Thing)cabinet.Collectable(flask, Blank.Part($"flask-{flask}", 150 + i * 200)).Hidden()).ToArray();
        var doors = cabinet.Part(Blank.Part("cabinet-doors", 130, 280, 1000, 300));
        unlock.Drop(CabinetKey, Blank.Part("keyhole", 550, 600)).Says(Line(0)).Hides(doors).Shows(flasks);
    }
}
