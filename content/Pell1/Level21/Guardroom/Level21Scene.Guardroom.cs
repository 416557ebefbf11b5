using BrindleCove.Content.Kit;
using Pell_Common.Pell_Level_21;

namespace BrindleCove.Content.Pell1.Level21;

// The guardroom: a cupboard with twelve white panes, five pots on braces, a door without a handle, and a steel one.
public sealed partial class Level21Scene
{
    private Thing pantry = null!;
    private Puzzle pots = null!;
    private Solving panes = null!, bolts = null!;

    private void Guardroom()
    {
        guardroom.Way("back to the cell", cell, 200, 300, 160, 540);
        guardroom.Area("one more watercolour", 1330, 180, 90, 80).Says(Line(43)).Refuses("Pell_L21_Wrong_5", OnionTowel);

        var hooks = ZoomShot(8, guardroom.Area("hooks", 400, 260, 170, 190), Blank.View("hooks-view")).Greets(Line(15));
        var lift = StepsIn(8, hooks);
        Uncovers(lift, hooks, Blank.Part("cap"), hooks.Collectable(Handle, Blank.Part("handle")).Hidden());

        var cupboard = ZoomShot(10, guardroom.Area("cupboard", 810, 240, 240, 400), Blank.View("cupboard-view"));
        var eat = StepsIn(4, cupboard);
        var pin = cupboard.Collectable(Pin, Blank.Part("steel-pin")).Hidden();
        var cover = cupboard.Part(Blank.Part("cheese-cover")).Hidden();
        eat.Automatic().Shows(cover);
        eat.Click(cover).Hides(cover).Shows(pin).Started.Says(Line(18));
        panes = Riddle(1, cupboard, new PanesBoard(), tips: 0);
        panes.Manager.CanShowSolvingCanvas = true;
        panes.Solved.Calls(script.afterCompleted8Symbolsolving);
        cupboard.Greets(Line(7), of: panes);
        script.Panes = panes.Object;
        KitchenLift();

        var toComputers = guardroom.Way("to the computers", computers, 1120, 300, 190, 520).Hidden();
        var blue = ZoomShot(11, guardroom.Area("blue door", 1120, 300, 190, 520), Blank.View("blue-door-view"));
        var mend = StepsIn(9, blue, inOrder: true);
        mend.Drop(Handle, Blank.Part("square-hole", 300)).Says(Line(16));
        mend.Drop(Pin, Blank.Part("pin-hole", 700)).Says(Line(17)).Hides(blue).Shows(toComputers).ThenCloses();

        var toGate = guardroom.Way("to the gate hall", gateHall, 1430, 260, 240, 580).Hidden();
        var steel = ZoomShot(12, guardroom.Area("steel door", 1430, 260, 240, 580), Blank.View("steel-door-view"));
        bolts = Riddle(3, steel, new BoltBoard(), tips: 2);
        bolts.Hidden();
        bolts.Manager.CanShowSolvingCanvas = true;
        bolts.Solved.Calls(script.afterCompletedSwipeSolving);
        StepsIn(10, steel).Drop(Pass, Blank.Part("slit", 950, 300)).Says(Line(22)).Shows(bolts);
        script.SteelDoor.Hides(steel).Shows(toGate);
    }

    private void KitchenLift()
    {
        var lift = ZoomShot(9, guardroom.Area("kitchen lift", 400, 520, 250, 260), Blank.View("kitchen-lift-view"));
        var rise = StepsIn(6, lift);
        pantry = lift.Part(Blank.Part("pantry", 300, 200, 600, 500)).Hidden();
        var braces = lift.Part(Blank.Part("pots-on-braces", 300, 200, 600, 500));
        lift.Greets(Line(19), of: braces);
        rise.Automatic().Hides(braces).Shows(pantry);
        pots = Puzzle(1, braces, Blank.View("pots-ground"), new PotsBoard()).Tips("Pell_L21_Hint_Pots", "Pell_L21_Hint_Pots_2");
        pots.Says(pots.Manager.OnPuzzleOpened, "Pell_L21_Hint_Pots");
        pots.Solved.Calls(script.Puzzle1Skip);
        pots.AgainstTheClock(150, script.AskedForChallenge);
        script.puzzle1_ChallengeScript = pots.Limits;

        var shelves = Search(1, "HiddengameCompleted", pantry, Blank.Room("pantry-shelves"));
        foreach (var (row, names) in LevelManager_21.Finds.Index())
            shelves.Group([.. names.Select((name, i) => (Blank.Part(name, 400 + i * 250, 300 + row * 300, 90, 90), Blank.Icon($"find-{name}"), name))]);
        shelves.Completed.Calls(script.HiddengameCompleted);
        shelves.Completed.Says(Line(20));
        (script.hiddengamemanager, script.hiddengameZsbtn) = (shelves.Manager, lift.Trigger.Object);

        Gift(TowelAndJuice);
        var towel = Container(0, TowelAndJuice, Blank.View("towel-panel"));
        var pour = StepsIn(26, towel);
        Uncovers(pour, towel, Blank.Part("bottle", 800), Empties(TowelAndJuice, towel.Collectable(OnionTowel, Blank.Part("onion-towel")).Hidden())).Started.Says(Line(21));
    }

    private void GuardroomItems()
    {
        Item(Handle, Blank.Icon("Handle"));
        Item(Pin, Blank.Icon("Pin"));
        Item(TowelAndJuice, Blank.Icon("TowelAndJuice"));
        Item(OnionTowel, Blank.Icon("OnionTowel"));
        Item(ArnicaBottle, Blank.Icon("ArnicaBottle"));
        Item(Bandage, Blank.Icon("Bandage"));
        Item(CottonWool, Blank.Icon("CottonWool"));
        Item(ArnicaWool, Blank.Icon("ArnicaWool"));
    }
}
