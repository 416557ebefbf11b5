using BrindleCove.Content.Kit;
using Pell_Common;

namespace BrindleCove.Content.Pell1.Level17;

// The gate: the camp of a family that was here seven years ago, creepers, and twelve turtles.
public sealed partial class Level17Scene
{
    /// <summary>The wax, four fire bowls, the arrow.</summary>
    private const int TorchUses = 6;

    private Thing search = null!, pond = null!;
    private Step saw = null!;

    private void Gate()
    {
        gate.Area("treetop", 1620, 200, 130, 200).Says(Line(44));
        gate.Area("mailbag", 560, 850, 130, 110).Says(Line(45));
        gate.Collectable(TinOpener, Blank.Part("tin-opener", 700, 330, 70, 110));
        ZoomShot(0, gate.Area("spyglass", 560, 500, 170, 200), Blank.View("spyglass-view")).Collectable(Lens, Blank.Part("lens"));

        var beam = ZoomShot(1, gate.Area("sunbeam", 960, 600, 150, 240), Blank.View("sunbeam-view"));
        var kindle = StepsIn(0, beam);
        var torch = beam.Collectable(Torch, Blank.Part("torch"), TorchUses).Hidden();
        var unlit = beam.Part(Blank.Part("unlit-torch"));
        kindle.Drop(Lens, Blank.Part("beam", 400, 100, 350, 500)).Says(Line(0)).Hides(unlit).Shows(torch);

        ZoomShot(2, gate.Area("camp kitchen", 330, 690, 200, 170), Blank.View("kitchen-view")).Collectable(BiscuitTin, Blank.Part("biscuit-tin"));
        var tin = Container(0, BiscuitTin, Blank.View("biscuit-tin-panel"));
        var open = StepsIn(1, tin);
        var key = Empties(BiscuitTin, tin.Collectable(ChestKey, Blank.Part("chest-key")).Hidden());
        open.Drop(TinOpener, Blank.Part("lid", 400, 200, 400, 400)).Says(Line(1)).Refuses("Pell_L17_Wrong_6", Torch).Shows(key);
        NotTogether(BiscuitTin, Torch, "Pell_L17_Wrong_6");

        ToolChest();
        Creepers();
    }

    private void ToolChest()
    {
        gate.Area("empty chest", 720, 720, 220, 160).Says(Line(14));
        var chest = ZoomShot(3, gate.Area("tool chest", 720, 720, 220, 160), Blank.View("chest-view"));
        var unlock = StepsIn(2, chest, inOrder: true);
        var wax = chest.Part(Blank.Part("wax"));
        search = chest.Part(Blank.Part("tools", 300, 500, 400, 200)).Hidden();
        unlock.Drop(Torch, Blank.Part("waxed-keyhole")).Says(Line(2)).Hides(wax);
        unlock.Drop(ChestKey, Blank.Part("keyhole")).Says(Line(3)).Shows(search);

        var tools = Search(1, "HiddengameCompleted", search, Blank.Room("in-the-chest"));
        tools.Group(Finds(300, "Hammer", "Axe", "Saw", "Cutter", "CuttingBled"));
        tools.Group(Finds(600, "Sickle", "Sword", "Spiked Ball Max", "Shovel", "Spanner"));
        tools.Named("Pell_L17_Find_");
        tools.Completed.Calls(script.HiddengameCompleted);
        (script.hiddenGameManager, script.toolChest) = (tools.Manager, chest.Trigger.Object);
    }

    private static (Painting, Painting, string)[] Finds(int y, params string[] names) =>
        [.. names.Select((name, i) => (Blank.Part($"find-{name}", 400 + i * 200, y, 90, 90), Blank.Icon($"find-{name}"), $"Pell_L17_HG_{name}"))];

    /// <summary>Six tools from the bag. One of them has teeth.</summary>
    private void Creepers()
    {
        pond = gate.Area("pond", 1180, 600, 420, 240).Hidden();
        var creepers = ZoomShot(4, gate.Area("creepers", 1180, 250, 420, 590), Blank.View("creepers-view"));
        creepers.Opened.Calls(script.IsBagProsesHere);
        creepers.Closed.Calls(script.BagIsClosed);
        creepers.Spot("creepers without a tool", 300, 150, 660, 560).Says(Line(4)).Refuses("Pell_L17_Wrong_0", Torch);
        var stem = creepers.Spot("stem", 300, 150, 660, 560).Says(Line(4)).Refuses("Pell_L17_Wrong_0", Torch).Hidden();
        var tools = BagSequence(stem);
        Action[] used =
        [
            script.HiddenGameSwordAnimCompleteProcess, script.HiddenGameMaceAnimCompleteProcess, script.HiddenGameSickleAnimCompleteProcess,
            script.SawDropProcess, script.HiddenGameAxeAnimCompleteProcess, script.HiddenGameCutterAnimCompleteProcess,
        ];
        int[] words = [5, 6, 7, 10, 8, 9];
        for (var tool = Sword; tool <= Pincers; tool++)
        {
            var cut = tools.Drop(tool);
            cut.Started.Calls(used[tool]);
            cut.Completed.Says(Line(words[tool]));
        }
        saw = tools.Steps[Saw].Hides(creepers).Shows(pond).ThenCloses();
        script.hiddenObjectItemPlayAnimation = stem.Object.Require<HiddenObjectItemPlayAnimation>();

        var turtles = MiniGame(1, pond, Blank.View("pond-ground"), new Turtles()).Tips("Pell_L17_Hint_Turtles", "Pell_L17_Hint_Turtles_2");
        turtles.Manager.OnMiniGameCompleted.Calls(script.MiniGameCeompleted);
        script.miniGameOpenBtn = pond.Object;
        script.nextBg1to2Btn = gate.Way("into the hall", hall, 1280, 250, 230, 340).Hidden().Object;
    }
}
