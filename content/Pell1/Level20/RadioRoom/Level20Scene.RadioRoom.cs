using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level20;

// The radio room: a dot on a screen that does whatever she does, and a machine that makes small storms.
public sealed partial class Level20Scene
{
    private Solving wires = null!;

    private void RadioRoom()
    {
        radio.Way("back to the platform", platform, 200, 330, 130, 520);
        radio.Way("into the vault", vault, 1490, 300, 190, 540).Clicked.Calls(script.EnterVault);
        radio.Area("red lamp", 900, 770, 60, 60).Says(Line(66));
        ZoomShot(19, radio.Area("radiator", 350, 720, 220, 170), Blank.View("radiator-view")).Greets(Line(36)).Collectable(OctopusTag, Blank.Part("octopus-tag"));
        ZoomShot(32, radio.Area("umbrella stand", 600, 720, 110, 200), Blank.View("stand-view")).Collectable(Umbrella, Blank.Part("umbrella"));

        AtTubePost();
        Monitor();
        WhoIsTheDot();
        RubberGlove();
        AtStormMachine();
    }

    private void Monitor()
    {
        var desk = ZoomShot(33, radio.Area("monitor", 740, 520, 280, 230), Blank.View("monitor-view"));
        var (hatch, aerial) = (StepsIn(23, desk), StepsIn(27, desk));
        var snow = desk.Part(Blank.Part("snow", 300, 100, 500, 300)).Hidden();
        aerial.Drop(Umbrella, Blank.Part("aerial-socket", 900, 100)).Later().Says(Line(39)).SaysFirst("Pell_L20_Hint_10").Hides(desk).ThenCloses(1).Started.Calls(script.Afterantanaclueviwe);
        Step(27, 0).Completed.Says(Line(41));
        wires = Riddle(6, desk, new AerialWires()).Tips(10, 11);
        wires.Hidden();
        wires.Manager.CanShowSolvingCanvas = true;
        wires.Solved.Calls(script.OnPuzzle1Completed);
        hatch.Drop(StarScrewdriver, Blank.Part("hatch", 300, 500, 400, 200)).Says(Line(38)).Shows(wires);
        (script.LooseWires, script.Snow) = (wires.Object, snow.Object);
    }

    /// <summary>She walks, and the dot walks. She lays down what she carries, one thing after the other.</summary>
    private void WhoIsTheDot()
    {
        var dark = radio.Area("dark screen", 680, 140, 480, 300).Says(Line(40));
        var lit = radio.Area("lit screen", 680, 140, 480, 300).Hidden();
        (script.hideMonitor, script.showScreen) = (dark.Object, lit.Object);

        var screen = ZoomShot(36, lit, Blank.View("screen-view")).Stays();       // the last lock wants to know what it shows
        var test = StepsIn(22, screen, inOrder: true);
        var tray = screen.Spot("tray", 100, 600, 200, 150);
        var (way, tag) = (screen.Part(Blank.Part("way-of-the-dot", 300, 100, 660, 300)).Hidden(), screen.Collectable(BirdTag, Blank.Part("bird-tag", 1000, 600)).Hidden());
        var hop = screen.Part(Blank.Part("mat-to-hop-on", 600, 650)).Hidden();
        var step = screen.Part(Blank.Part("mat-to-step-on", 400, 650));
        test.Click(step).Hides(step).Shows(hop).Started.Says(Line(42));
        var pockets = test.Click(hop).Hides(hop);
        pockets.Started.Calls(script.EmptyPockets);
        pockets.Started.Says(Line(43));
        test.Drop(Collar, tray).Says(Line(44)).Refuses(Line(73)).Completed.Says(Line(45));
        var still = test.Drop(Phone, tray).Says(Line(68)).SaysFirst(Line(44)).Refuses(Line(73)).Shows(way, tag);
        still.Started.Calls(script.BG4NuberSolvingClueViwed);
        still.Completed.Says(Line(46));
        still.Completed.Calls(script.OnCutscene2Started);
        Gift(Collar);
        Gift(Phone);
    }

    private void RubberGlove()
    {
        ZoomShot(34, radio.Area("hook", 1200, 300, 110, 200), Blank.View("hook-view")).Collectable(TornGlove, Blank.Part("torn-glove"));
        var mend = Container(4, TornGlove, Blank.View("glove-panel"));
        var steps = StepsIn(24, mend, inOrder: true);
        var hole = mend.Spot("hole", 500, 300, 200, 200);
        steps.Drop(Rasp, hole).Says(Line(47));
        steps.Drop(Glue, hole).Says(Line(48));
        steps.Drop(Patch, hole).Says(Line(49)).Shows(Empties(TornGlove, mend.Collectable(Glove, Blank.Part("mended-glove", 900)).Hidden()));
    }

    private void RadioRoomItems()
    {
        Item(OctopusTag, Blank.Icon("OctopusTag"));
        Item(BirdTag, Blank.Icon("BirdTag"));
        Item(Patch, RadioFinds.Patch);
        Item(TornGlove, Blank.Icon("TornGlove"));
        Item(Umbrella, Blank.Icon("Umbrella"));
        Item(Collar, Blank.Icon("Collar"));
        Item(Phone, Blank.Icon("Phone"));
        Item(Glove, Blank.Icon("Glove"));
        Item(Storm, StormMachine.SmallStorm);
    }
}
