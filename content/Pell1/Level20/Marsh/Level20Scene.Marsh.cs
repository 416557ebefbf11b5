using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level20;

// The salt marsh: boards that tip before she treads on them, and what makes a long arm.
public sealed partial class Level20Scene
{
    private Thing boards = null!;

    private void Marsh()
    {
        marsh.Area("sign", 1180, 440, 130, 140).Says(Line(7));
        marsh.Collectable(Stone, Blank.Part("stone", 560, 880, 70, 60), uses: 2);

        var boat = ZoomShot(0, marsh.Area("boat", 360, 640, 300, 190), Blank.View("boat-view"));
        var hasp = StepsIn(0, boat);
        var (rope, knife) = (boat.Collectable(Rope, Blank.Part("rope", 300, 400)).Hidden(), boat.Collectable(Knife, Blank.Part("knife", 700, 400)).Hidden());
        var lid = boat.Part(Blank.Part("locker-lid", 250, 350, 700, 250));
        hasp.Drop(Stone, Blank.Part("hasp", 500, 500)).Says(Line(0)).Hides(lid).Shows(rope, knife);

        var coil = Container(0, Rope, Blank.View("rope-panel"));
        var untie = StepsIn(1, coil);
        var cord = Empties(Rope, coil.Collectable(Cord, Blank.Part("cord")).Hidden());
        var knot = coil.Part(Blank.Part("knot"));
        coil.Opened.Says(Line(1));
        untie.Click(knot).Hides(knot).Shows(cord);

        ZoomShot(1, marsh.Area("driftwood", 700, 800, 240, 110), Blank.View("driftwood-view")).Collectable(Driftwood, Blank.Part("driftwood"));
        var stick = Container(1, Driftwood, Blank.View("driftwood-panel"));
        StepsIn(2, stick).Drop(Knife, Blank.Part("shells")).Says(Line(2)).Shows(Empties(Driftwood, stick.Collectable(BarePole, Blank.Part("bare-pole", 800)).Hidden()));

        var post = ZoomShot(2, marsh.Area("mooring post", 1010, 560, 150, 270), Blank.View("post-view"));
        var tie = StepsIn(3, post, inOrder: true);
        tie.Drop(BarePole, Blank.Part("fork", 300)).Says(Line(3));
        tie.Drop(Stone, Blank.Part("tip", 500)).Says(Line(4));
        tie.Drop(Cord, Blank.Part("stone-on-the-tip", 700)).Says(Line(5)).Shows(post.Collectable(SoundingPole, Blank.Part("sounding-pole", 1000)).Hidden());
        AcrossTheBoards();
    }

    private void AcrossTheBoards()
    {
        var tipping = marsh.Area("tipping boards", 1180, 640, 430, 200).Says(Line(6));
        boards = marsh.Area("boards", 1180, 640, 430, 200).Hidden();
        (script.Boards, script.Across) = (boards.Object, marsh.Way("across the boards", pumpHouse, 1180, 640, 430, 200).Hidden().Object);
        marsh.Area("gull", 1190, 640, 70, 60).Talks().Says(Line(8)).Refuses(Line(8));
        var walk = MiniGame(1, boards, Blank.View("boards-ground"), new BoardWalk()).Tips("Pell_L20_Hint_Boards", "Pell_L20_Hint_Boards_2").Manager;
        walk.OnMiniGameCompleted.Calls(script.Onminigamecompleted);
        StepsOn(33, tipping).Drop(SoundingPole).Says(Line(6)).Hides(tipping).Shows(boards).Completed.Calls(walk.MiniGameOpen);
    }

    private void MarshItems()
    {
        Item(Rope, Blank.Icon("Rope"));
        Item(Driftwood, Blank.Icon("Driftwood"));
        Item(Cord, Blank.Icon("Cord"));
        Item(Knife, Blank.Icon("Knife"));
        Item(BarePole, Blank.Icon("BarePole"));
        Item(SoundingPole, Blank.Icon("SoundingPole"));
        Item(Stone, Blank.Icon("Stone"));
    }
}
