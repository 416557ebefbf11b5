using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level22;

// The loading bay: four stools, four bowls, and a large crate for one small bowl.
public sealed partial class Level22Scene
{
    private void LoadingBay()
    {
        bay.Way("back to the store", store, 200, 320, 150, 540);
        bay.Collectable(Clamp, Blank.Part("clamp", 400, 800, 110, 90));
        bay.Collectable(Washer, Blank.Part("rubber-ring", 1130, 830, 90, 80));
        ZoomShot(41, bay.Area("guards' table", 390, 520, 180, 200), Blank.View("table-view")).Opened.Calls(script.TableClueSolving);
        ZoomShot(37, bay.Area("table of tides", 1000, 230, 210, 210), Blank.View("tides-view")).Opened.Calls(script.Bg7WaterClue);

        var crate = ZoomShot(39, bay.Area("crate 48", 600, 560, 330, 290), Blank.View("crate-view")).Greets(Line(48));
        var unpack = StepsIn(30, crate, inOrder: true);
        var card = crate.Collectable(AccessCard, Blank.Part("access-card", 700, 600)).Hidden();
        var bowl = crate.Part(Blank.Part("small-bowl", 500, 300)).Hidden();
        var straw = crate.Part(Blank.Part("straw", 300, 300, 600, 300)).Hidden();
        unpack.Drop(Crowbar, Blank.Part("lid", 300, 100, 600, 150)).Says(Line(21));
        unpack.Drop(Knife, Blank.Part("string", 500, 300)).Says(Line(22)).Shows(straw);
        unpack.Click(straw).Hides(straw).Shows(bowl);
        unpack.Click(bowl).Shows(card).Started.Says(Line(23));

        var open = bay.Way("to the hose yard", yard, 1430, 280, 290, 600).Hidden();
        var shutter = bay.Area("shutter", 1430, 280, 290, 600).Says(Line(24));
        var reader = bay.Area("card reader", 1290, 470, 110, 180);
        StepsOn(31, reader).Drop(AccessCard).Says(Line(24)).Hides(reader, shutter).Shows(open);
    }

    private void LoadingBayItems()
    {
        Item(AccessCard, Blank.Icon("AccessCard"));
        Item(Clamp, Blank.Icon("Clamp"));
        Item(Washer, Blank.Icon("Washer"));
    }
}
