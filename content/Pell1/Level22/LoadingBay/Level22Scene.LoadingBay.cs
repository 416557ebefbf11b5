using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level22;

// The loading bay: four stools, four bowls, and a large crate for one small bowl.
public sealed partial class Level22Scene
{
    private void LoadingBay()
    {
        Music(HarbourMusic.Moonlight, fadeSeconds: 2).SetParent(bay.Object, keepPlace: false);
        var slats = bay.Shutter(BayRoom.Shutter);
        bay.Way("back to the store", store, 166, 290, 190, 510);
        bay.Area(BayRoom.Mouth).Says("Pell_L22_Mouth", "Pell_L22_Mouth_1");
        bay.Area(BayRoom.Moon).Says("Pell_L22_Moon", "Pell_L22_Moon_1");
        bay.Area(BayRoom.Helmets).Says("Pell_L22_Helmets", "Pell_L22_Helmets_1");
        bay.Collectable(Clamp, BayRoom.Clamp);
        bay.Collectable(Washer, BayRoom.Washer);
        AtGuardsTable();
        AtTableOfTides();
        AtCrate();

        var way = bay.Way("to the hose yard", yard, 1425, 310, 360, 500).Hidden();
        var shutter = bay.Area("shutter", BayRoom.Shutter.Area).Says(Line(24));
        var reader = bay.Area(BayRoom.Reader);
        StepsOn(31, reader).Drop(AccessCard).Says(Line(24)).Sounds(HouseSounds.LockNotch)
            .Plays(2.4f, clip => clip.At(0.3f, Sound(HouseSounds.GearTurns).Play).Raise(slats, 0.4f, 2.2f)).Hides(reader, shutter, slats).Shows(way);
    }

    private void LoadingBayItems()
    {
        Item(AccessCard, BayFinds.Card, turn: -8);
        Item(Clamp, BayFinds.Clamp, turn: 14);
        Item(Washer, BayFinds.Washer);
    }
}
