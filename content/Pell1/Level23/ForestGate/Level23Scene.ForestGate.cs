using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;

namespace BrindleCove.Content.Pell1.Level23;

// The forest gate: Father's lock with twelve flowers, and an owl that only looks at masks.
public sealed partial class Level23Scene
{
    private Thing owl = null!;
    private Solving dial = null!;

    private void ForestGate()
    {
        var (toInn, toWaggon) = (gate.Way("to the inn", inn, 780, 340, 190, 400).Hidden(), gate.Way("to the waggon", waggon, 990, 400, 180, 340).Hidden());
        var (toPlatform, backDoor) = (gate.Way("to the cable car", platform, 1630, 380, 110, 420).Hidden(), inn.Way("back door", platform, 1540, 450, 190, 430).Hidden());
        TapDecoration(gate.Part(Blank.Part("paper-lanterns", 400, 180, 200, 120)), ShakeEffect.ShakeRotation, InterfaceSounds.WoodKnock);
        gate.Area("lit window", 1080, 120, 50, 40).Says(Line(61));
        gate.Area("crossed-out nose", 1480, 380, 110, 110).Says(Line(63));
        ZoomShot(21, gate.Area("wreath", 560, 380, 140, 150), Blank.View("wreath-view")).Greets("Pell_L23_Wreath").Opened.Calls(script.IsclueViewd);
        ZoomShot(22, gate.Area("strawberries", 330, 800, 180, 110), Blank.View("strawberries-view")).Collectable(Strawberries, Blank.Part("five-strawberries"));

        var plate = ZoomShot(23, gate.Area("gate lock", 880, 500, 180, 180), Blank.View("gate-lock-view"));
        var (aside, open) = (StepsIn(23, plate), StepsIn(24, plate));
        dial = Riddle(1, plate, new FlowerDial(), tips: 0);
        dial.Hidden();
        dial.Solved.Calls(script.BG4SolvingHasCompleted);
        var unknown = plate.Area("no flowers known", 100, 50, 1060, 760).Says(Line(65)).Refuses(Line(65)).Hidden();
        var leaf = plate.Part(Blank.Part("brass-leaf"));
        aside.Click(leaf).Hides(leaf).Shows(dial, unknown);
        open.Automatic().Hides(plate).Shows(toInn, toWaggon).ThenCloses(1);
        (script.BG4Solvingmanger, script.IsclueviewedBg4) = (dial.Manager, unknown.Object);

        owl = Later(gate, "owl", 1280, 330, 170, 280, line: 34);
        ZoomShot(25, owl, Blank.View("owl-view")).Collectable(GuestCard, Blank.Part("guest-card")).Taken.Says(Line(35));
        var turnstile = ZoomShot(26, gate.Area("turnstile", 1470, 520, 140, 270), Blank.View("turnstile-view"));
        StepsIn(26, turnstile).Drop(GuestCard, Blank.Part("slot")).Says(Line(36)).Hides(turnstile).Shows(toPlatform, backDoor).ThenCloses();
    }

    private void ForestGateItems()
    {
        Item(Strawberries, Blank.Icon("Strawberries"));
        Item(GuestCard, Blank.Icon("GuestCard"));
    }
}
