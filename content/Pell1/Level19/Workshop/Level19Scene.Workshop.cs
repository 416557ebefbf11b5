using BrindleCove.Content.Kit;
using BrindleCove.Engine;

namespace BrindleCove.Content.Pell1.Level19;

// The collar workshop: a hundred collars under the ceiling, and a bottle in a cage.
public sealed partial class Level19Scene
{
    private Thing rail = null!;
    private Solving plate = null!, mixing = null!;

    private void Workshop()
    {
        workshop.Way("back to the washroom", washroom, 200, 320, 130, 520);
        workshop.Area("round door", 1500, 260, 220, 580).Says(Line(27)).Refuses(Line(88), GuestCollar).Refuses(Line(89), Bell).Refuses(Line(27));
        StepsOn(51, workshop.Group("cat at the round door")).Automatic().Completed.Says(Line(34));

        var cage = Look(43, workshop.Area("cage", 360, 130, 130, 180));
        var lower = StepsIn(29, cage, inOrder: true);
        var bottle = cage.Collectable(YellowBottle, Blank.Part("yellow-bottle", 700)).Hidden();
        bottle.Taken.Says(Line(44));
        lower.Drop(Pole, Blank.Part("chain", 500, 100)).Says(Line(42));
        lower.Drop(CageKey, Blank.Part("cage-lock", 500, 500)).Says(Line(43)).SaysFirst(Line(42)).Shows(bottle);

        var bench = Look(56, workshop.Area("bench with rings", 360, 640, 200, 190));
        var put = StepsIn(40, bench);
        int[] wanted = [Beaker, GreenBottle, RedBottle, BlueBottle, YellowBottle];
        var full = Once(bench, [.. wanted.Select((item, i) => put.Drop(item, Blank.Part($"ring-{i}", 150 + 200 * i)).Says(Line(45)))]);
        var pots = StepsIn(48, bench).Automatic().Shows(bench.Collectable(Solder, Blank.Part("solder", 300)).Hidden(), bench.Collectable(Polish, Blank.Part("polish", 700)).Hidden());
        var board = new MixBoard();
        mixing = Lock(7, full, board, "BG 5 Mix Solving Completed", pots);
        board.Board.Refused.Calls(Hub.ShowAlphaText, "Pell_L19_WrongMix");
    }

    /// <summary>The rail is stuck. Somebody switched it off, or something got into it.</summary>
    private void TwoWays()
    {
        rail = workshop.Area("rail", 1230, 130, 240, 150);
        rail.Refuses(Line(86)).Clicked.Calls(script.ShowDynamicPopUp);
        script.dynamicPromptButton = rail.Object;
        var choice = script.dynamicGameplayManager = Choice("Pell_L19_Choice_0", "Pell_L19_Choice_A", "Pell_L19_Choice_B", canWait: true);
        choice.OnOptionA.Calls(script.OnDynamicRemoteSelect);
        choice.OnOptionB.Calls(script.OnDynamicDrillerSelect);

        var collar = workshop.Collectable(GuestCollar, Blank.Part("guest-collar", 1300, 300, 110, 110)).Hidden();
        collar.Taken.Calls(script.OnCollarCollectTaskCompleted);
        StepsOn(49, workshop.Group("parade of the collars")).Automatic().Shows(collar)
            .Plays(16, clip => clip.At(1, Hub.ShowAlphaText, Line(35)).At(4, Hub.ShowAlphaText, Line(36)).At(7, Hub.ShowAlphaText, Line(37)).At(11.5f, Hub.ShowAlphaText, Line(38)).At(15, Hub.ShowAlphaText, Line(39)));

        var (remote, drill) = (script.remoteObjects, script.drillerObjects);
        Holds(58, OnWay(remote, washroom, "white coat", 1000, 600, 130, 240, line: 46), Remote);
        var eye = Look(51, OnWay(remote, workshop, "red eye", 900, 130, 120, 110, line: 47));
        StepsIn(42, eye).Drop(Remote, Blank.Part("eye-that-blinks")).Says(Line(47)).Hides(eye).ThenCloses().Started.Calls(script.RailStarts);

        Covered(9, OnWay(drill, chemistry, "lost gloves", 1270, 420, 150, 150, line: 48), HalfPlate, sequence: 45, "left-hand-gloves");
        var name = Look(47, OnWay(drill, workshop, "name plate", 540, 420, 120, 50, line: 49));
        StepsIn(46, name).Drop(HalfPlate, Blank.Part("broken-edge")).Says(Line(49)).Started.Calls(script.See, "BG5 Final Number solving clue 1 Viewed");
        var cabinet = Look(49, OnWay(drill, workshop, "drill cabinet", 730, 180, 150, 230, line: 50));
        plate = Lock(8, cabinet, new PlateKeypad(), StepsIn(34, cabinet).Automatic().Shows(cabinet.Collectable(Drill, Blank.Part("drill")).Hidden())).Lacks("Pell_L19_NoCode_Plate");
        var gears = Look(55, OnWay(drill, workshop, "gearbox", 1050, 130, 150, 120, line: 51));
        var free = StepsIn(43, gears);
        var toy = gears.Part(Blank.Part("rubber-bone")).Hidden();
        free.Drop(Drill, Blank.Part("four-rivets")).Says(Line(51)).Refuses(Line(91), Screwdriver).Shows(toy);
        free.Click(toy).Hides(toy, gears).ThenCloses().Started.Calls(script.RailStarts);
        free.Steps[^1].Started.Says(Line(52));
    }

    /// <summary>Before the player has chosen, and on the other way, it only looks good.</summary>
    private Thing OnWay(List<SceneObject> way, Background room, string name, int x, int y, int width, int height, int line)
    {
        room.Area($"{name}, for later", x, y, width, height).Says(Line(line));
        var place = room.Area(name, x, y, width, height).Hidden();
        way.Add(place.Object);
        return place;
    }
}
