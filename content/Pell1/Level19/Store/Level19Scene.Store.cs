using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level19;

// The store: a cat lies on what is needed, and she is the only one who knows the code.
public sealed partial class Level19Scene
{
    private Puzzle pills = null!;
    private Solving kittens = null!;

    private void Store()
    {
        store.Way("back to the tools", tools, 200, 320, 130, 520);
        store.Area("fridge", 1330, 600, 110, 240).Says(Line(70));
        Holds(21, store.Area("watchman's hook", 860, 650, 130, 150), EmptyTorch);
        var chest = Look(22, store.Area("housekeeper's chest", 1010, 640, 180, 150));
        chest.Collectable(Bulb, Blank.Part("bulb", 300));
        chest.Collectable(Duster, Blank.Part("duster", 700));
        var toys = Look(20, store.Area("toy box", 1140, 200, 160, 170));
        var (battery, wheel) = (toys.Collectable(Battery, Blank.Part("battery", 300)).Hidden(), toys.Collectable(ToyWheel, Blank.Part("toy-wheel", 700)).Hidden());
        var dog = toys.Part(Blank.Part("barking-dog"));
        StepsIn(14, toys).Click(dog).Hides(dog).Shows(battery, wheel);
        var lamp = Container(4, EmptyTorch, Blank.View("torch-panel"));
        var mend = StepsIn(15, lamp);
        Empties(EmptyTorch, Once(lamp, mend.Drop(Bulb, Blank.Part("bulb-place", 300)).Says(Line(7)), mend.Drop(Battery, Blank.Part("battery-place", 700)).Says(Line(8))).Collectable(Torch, Blank.Part("torch")));
        var waits = store.Part(StoreRoom.Waits).Says("Pell_L19_Matron").Sounds(StoreSounds.Chirp).Talks().Hidden();
        AtSteelDoor(waits);
        AtCat(waits);
        BrownCupboard();
        MedicineCabinet();
    }

    private void BrownCupboard()
    {
        var cupboard = Look(13, store.Area("brown cupboard", 600, 190, 200, 330));
        kittens = Lock(2, cupboard, new KittenKeypad(), StepsIn(7, cupboard).Automatic().Shows(cupboard.Collectable(Beaker, Blank.Part("beaker")).Hidden())).Lacks("Pell_L19_NoCode_Kittens");
    }

    private void MedicineCabinet()
    {
        var cabinet = Look(19, store.Area("medicine cabinet", 860, 190, 230, 390));
        var light = StepsIn(16, cabinet, inOrder: true);
        var glass = cabinet.Part(Blank.Part("maze-behind-frosted-glass", 300, 200, 600, 500)).Hidden();
        light.Drop(Screwdriver, Blank.Part("plate-with-four-screws")).Says(Line(11));
        light.Drop(Torch, Blank.Part("torch-ring")).Says(Line(12)).Refuses(Line(7), EmptyTorch).Shows(glass);
        StepsIn(11, cabinet).Automatic().Hides(glass).Shows([.. new[] { GreenBottle, RedBottle, BlueBottle }.Select((bottle, i) => (Thing)cabinet.Collectable(bottle, Blank.Part($"bottle-{bottle}", 300 + 200 * i)).Hidden())]);
        pills = Puzzle(2, glass, Blank.View("pills-puzzle"), new PillsBoard()).Tips("Pell_L19_Tip_Pills", "Pell_L19_Tip_Pills_2").AgainstTheClock(180, script.AskedAtPuzzle2);
        pills.Solved.Calls(script.Solve, "BG2 Puzzle Completed");
        script.bg2_Puzz_ChallengeScript = pills.Limits;
    }
}
