using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level19;

// The tool room: a tidy crate without its gorilla, and three tags that know a number.
public sealed partial class Level19Scene
{
    private Puzzle bone = null!;
    private Solving signs = null!, queue = null!;

    private void ToolRoom()
    {
        tools.Way("to the store", store, 1500, 260, 220, 580);
        tools.Area("banana skins", 620, 850, 70, 60).Says(Line(69));
        Holds(0, tools.Area("tool wall", 420, 190, 230, 190), Magnet);
        Holds(10, tools.Area("dog basket", 300, 800, 220, 140), LittleKey);
        Holds(11, tools.Area("oil shelf", 300, 430, 150, 130), OilCan);

        Tag(Holds(1, tools.Area("gorilla's crate", 700, 560, 300, 330), GorillaTag), 0, GorillaTag, line: 23);
        var drain = Look(5, tools.Area("drain", 1050, 870, 180, 90));
        var fish = StepsIn(4, drain);
        var octopus = drain.Collectable(OctopusTag, Blank.Part("octopus-tag", 300)).Hidden();
        fish.Drop(Magnet, Blank.Part("grating")).Says(Line(2)).Shows(octopus);
        Tag(octopus, 2, OctopusTag, line: 25);

        var bird = tools.Collectable(BirdTag, Blank.Part("bird-tag", 760, 250, 70, 70)).Hidden();
        Tag(bird, 1, BirdTag, line: 24);
        var hatch = tools.Area("parcel hatch", 700, 200, 190, 180);
        StepsOn(1, tools.Group("hatch opens")).Automatic().Hides(hatch).Shows(bird);
        bone = Puzzle(1, hatch, Blank.View("bone-puzzle"), new BoneBoard()).Tips("Pell_L19_Tip_Bone", "Pell_L19_Tip_Bone_2").AgainstTheClock(180, script.AskedAtPuzzle1);
        bone.Solved.Calls(script.Solve, "BG1 Puzzle Completed");
        script.bg1_Puzz_ChallengeScript = bone.Limits;

        Locker();
        Queue();
    }

    /// <summary>Each shows its animal and one large sign, also as long as it is in the bar.</summary>
    private void Tag(Collectable tag, int panel, int item, int line)
    {
        InnerPanel(panel, item, Blank.View($"tag-{item}-panel"));
        tag.Taken.Says(Line(line));
        tag.Taken.Calls(script.See, $"BG1 AlphaNumeric Number solving clue {item} Viewed");
    }

    private void Locker()
    {
        var locker = Look(4, tools.Area("locker", 1240, 280, 190, 420));
        var box = StepsIn(12, locker);
        var (screwdriver, pliers) = (locker.Collectable(Screwdriver, Blank.Part("screwdriver", 300), uses: 2).Hidden(), locker.Collectable(Pliers, Blank.Part("pliers", 700)).Hidden());
        var padlock = locker.Over(Blank.Part("toolbox-padlock")).Hidden();
        box.Drop(LittleKey, padlock).Says(Line(3)).SaysFirst(Line(75)).Shows(screwdriver, pliers).Completed.Says(Line(1));
        var opens = StepsIn(2, locker).Automatic().Shows(padlock);
        foreach (var tag in new[] { GorillaTag, BirdTag, OctopusTag })
            opens.Started.Calls(Hub.InventoryObjectManager!.RemoveInventoryObject, tag);
        signs = Lock(0, locker, new TagKeypad(), opens).Lacks("Pell_L19_NoCode_Tags", "Pell_L19_NoCode_Tags_2", "Pell_L19_NoCode_Tags_3");
    }

    /// <summary>A queue at the vet's, torn through the horse.</summary>
    private void Queue()
    {
        Look(6, tools.Area("half a poster", 930, 190, 130, 180)).Greets(Line(0)).Opened.Calls(script.Seen, 23);
        Look(8, tools.Area("its other half", 1080, 620, 130, 130)).Greets(Line(5)).Opened.Calls(script.Seen, 24);
        var trunk = Look(7, tools.Area("vet's trunk", 1240, 760, 230, 180));
        var board = new QueueBoard();
        queue = Lock(1, trunk, board, "Color Solving Completed", StepsIn(3, trunk).Automatic().Shows(trunk.Collectable(CatBrush, Blank.Part("cat-brush")).Hidden()));
        trunk.Greets(Line(65), of: queue);
        board.Board.Refused.Calls(Hub.ShowAlphaText, "Pell_L19_WrongQueue");
    }
}
