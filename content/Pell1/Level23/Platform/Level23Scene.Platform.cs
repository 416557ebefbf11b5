using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level23;

// The cable car: seven delivery notes, and a burglar without his coffee.
public sealed partial class Level23Scene
{
    private Thing quorl = null!;
    private Solving chestLock = null!;

    private void Platform()
    {
        platform.Way("to the forest gate", gate, 200, 330, 70, 560);
        platform.Way("to the inn", inn, 1620, 380, 130, 470);
        platform.Area("lit window", 1500, 130, 50, 40).Says(Line(61));
        ZoomShot(39, platform.Area("delivery notes", 560, 350, 120, 170), Blank.View("notes-view")).Greets(Line(58)).Opened.Calls(script.BG7NumberClueViewed);
        ZoomShot(42, platform.Area("grease shelf", 1010, 400, 140, 120), Blank.View("grease-shelf-view")).Collectable(Grease, Blank.Part("grease"));

        var chest = ZoomShot(40, platform.Area("goods chest", 700, 660, 230, 190), Blank.View("goods-chest-view"));
        var open = StepsIn(38, chest);
        var bottle = chest.Collectable(Elderflower, Blank.Part("elderflower")).Hidden();
        var wheels = new CakeKeypad();
        chestLock = Riddle(3, chest, wheels, tips: 4).Lacks("Pell_L23_NoCode");
        wheels.Board.OnCompleted.Calls(script.BG7NumberSolvingHasCompleted);
        script.BG7NumberSolving = wheels.Board;
        open.Automatic().Hides(chestLock).Shows(bottle);
        Quorl();
    }

    private void Quorl()
    {
        var served = platform.Area("Quorl's bench", 280, 560, 240, 270).Hidden();
        var bench = ZoomShot(43, served, Blank.View("bench-view"));
        var serve = StepsIn(37, bench);
        var pass = bench.Collectable(Pass, Blank.Part("pass", 900)).Hidden();
        var cake = bench.Part(Blank.Part("cake-box", 900)).Says(Line(55));
        bench.Greets(Line(56), of: cake);
        serve.Drop(Coffee, Blank.Part("red-cup")).Says(Line(56)).Refuses("Pell_L23_Wrong_2", EmptyPot).Started.Calls(story.AfetrDrinkGetIt);
        serve.Automatic().Hides(cake).Shows(pass).Started.Says(Line(57));
        pass.Taken.Calls(script.TaskThreeHasCompleted);
        quorl = platform.Area("Quorl", 280, 560, 240, 270).Talks().Refuses("Pell_L23_Wrong_5");
        quorl.Clicked.Calls(story.QuorlAskingAndHisVoice);
        story.QuorlSpeakedDone.Hides(quorl).Shows(served);

        var (pot, coffee) = Workpiece(6, EmptyPot, Coffee);
        var brew = StepsIn(40, pot, inOrder: true);
        brew.Drop(GroundCoffee, Blank.Part("filter")).Says(Line(59));
        brew.Drop(HotWater, Blank.Part("full-filter")).Says(Line(60)).Shows(coffee);
    }

    private void PlatformItems()
    {
        Item(Coffee, Blank.Icon("Coffee"));
        Item(Grease, Blank.Icon("Grease"));
        Item(Elderflower, Blank.Icon("Elderflower"));
        Item(Pass, Blank.Icon("Pass"));
    }
}
