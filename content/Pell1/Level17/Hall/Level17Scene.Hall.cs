using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level17;

// The hall: four fires, a jaguar without eyes, and an archer who is a clock.
public sealed partial class Level17Scene
{
    private void HallBar()
    {
        Item(Eye, CampFinds.Eye);
        Item(Weight, CampFinds.Weight);
        Item(BurningArrow, CampFinds.BurningArrow, turn: 40);
    }

    private void Hall()
    {
        hall.Way("out to the gate", gate, 200, 360, 150, 480);
        var dark = hall.Area("darkness", 380, 130, 1300, 840).Says(Line(13)).Refuses("Pell_L17_Wrong_5", Torch);
        Action[] lit = [script.Bg2TurchOnProcessInZS1, script.Bg2TurchOnProcessInZS2, script.Bg2TurchOnProcessInZS3, script.Bg2TurchOnProcessInZS4];
        foreach (var (number, x) in new[] { 400, 720, 1180, 1380 }.Index())
        {
            var fire = hall.Part(Blank.Part($"fire-{number + 1}", x, 250, 90, 210)).Hidden();
            StepsOn(3 + number, hall.Area($"fire bowl {number + 1}", x, 250, 90, 210)).Drop(Torch).Says(Line(11)).Shows(fire).Started.Calls(lit[number]);
        }

        var light = hall.Group("by torchlight");
        light.Hidden();
        (script.darkness, script.torchlight) = (dark.Object, light.Object);
        Jaguar(light);
        Archer(light);
    }

    private void Jaguar(Place light)
    {
        var table = ZoomShot(9, light.Area("offering table", 390, 690, 230, 170), Blank.View("table-view"));
        var (left, dust) = (table.Collectable(Eye, Blank.Part("left-eye")).Hidden(), table.Part(Blank.Part("dust", 300, 200, 600, 400)));
        StepsIn(7, table).Click(dust).Hides(dust).Shows(left).Started.Says(Line(16));

        var basin = ZoomShot(10, light.Area("frog basin", 1180, 720, 210, 150), Blank.View("basin-view"));
        var (right, frog) = (basin.Collectable(Eye, Blank.Part("right-eye")).Hidden(), basin.Part(Blank.Part("frog", 300, 200, 600, 400)));
        StepsIn(8, basin).Click(frog).Hides(frog).Shows(right).Started.Says(Line(17));

        var jaguar = ZoomShot(11, light.Area("jaguar", 640, 500, 230, 230), Blank.View("jaguar-view"));
        var face = StepsIn(9, jaguar, inOrder: true);
        var weight = jaguar.Collectable(Weight, Blank.Part("weight", 500, 600)).Hidden();
        var sockets = jaguar.Spot("two sockets", 250, 150, 760, 400);
        face.Drop(Eye, sockets).Says(Line(18));
        face.Drop(Eye, sockets).Says(Line(60)).Shows(weight);
    }

    /// <summary>A weight draws his bow, and the high bowl lights the way for birds of tin.</summary>
    private void Archer(Place light)
    {
        var shut = hall.Area("high door", 1480, 280, 200, 560).Says(Line(61));
        var intoCourt = hall.Way("into the court", court, 1480, 280, 200, 560).Hidden();
        var bow = ZoomShot(14, light.Area("bow", 940, 300, 200, 230), Blank.View("bow-view"));
        var shoot = StepsIn(14, bow);
        var (drawn, trigger) = (bow.Spot("drawn bow", 200, 100, 800, 500).Hidden(), bow.Part(Blank.Part("trigger", 700, 500)).Hidden());
        shoot.Drop(BurningArrow, drawn).Says(Line(22)).Shows(trigger);
        shoot.Click(trigger).Hides(bow, shut).Shows(intoCourt).ThenCloses().Started.Says(Line(23));
        var slack = bow.Area("slack bow", 200, 100, 800, 500).Says(Line(15));

        var hook = ZoomShot(12, light.Area("hook", 960, 560, 130, 150), Blank.View("hook-view"));
        StepsIn(10, hook).Drop(Weight, Blank.Part("empty-hook", 400, 200, 400, 400)).Says(Line(19)).Hides(hook, slack).Shows(drawn).ThenCloses();

        var quiver = ZoomShot(13, light.Area("quiver", 880, 740, 150, 140), Blank.View("quiver-view"));
        var dip = StepsIn(11, quiver, inOrder: true);
        var tip = quiver.Spot("tip", 300, 150, 600, 400);
        var leaf = quiver.Part(Blank.Part("leaf-round-the-tip"));
        dip.Click(leaf).Hides(leaf).Started.Says(Line(20));
        dip.Drop(Torch, tip).Says(Line(21)).SaysFirst(Line(20)).Hides(quiver).ThenCloses().Started.Calls(script.AddInventoryFireArrow);
        Gift(BurningArrow);
    }
}
