using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level21;

// The computers: a guard paints, and a code is glued into a cookbook, face down.
public sealed partial class Level21Scene
{
    private Solving code = null!;

    private void Computers()
    {
        computers.Way("back to the guardroom", guardroom, 200, 300, 160, 540);
        computers.Area("a screen", 1180, 300, 120, 100).Says(Line(44));
        var alone = computers.Group("nobody looks");
        alone.Hidden();
        var guard = ZoomShot(14, computers.Area("guard", 760, 420, 330, 420), Blank.View("guard-view")).Greets(Line(23));
        StepsIn(11, guard).Drop(OnionTowel, Blank.Part("towel-hook")).Says(Line(23)).Hides(guard).Shows(alone).ThenCloses(1).Started.Says(Line(24));

        var shelf = ZoomShot(15, alone.Area("shelf", 400, 260, 220, 210), Blank.View("shelf-view"));
        var look = StepsIn(25, shelf);
        Uncovers(look, shelf, Blank.Part("magazines"), shelf.Collectable(Cookbook, Blank.Part("cookbook")).Hidden()).Started.Says(Line(25));

        var book = Container(1, Cookbook, Blank.View("cookbook-panel"));
        var leaf = StepsIn(27, book);
        Uncovers(leaf, book, Blank.Part("thick-page", 300, 100, 600, 650), Empties(Cookbook, book.Collectable(Recipe, Blank.Part("page")).Hidden())).Started.Says(Line(27));
        var page = InnerPanel(2, Recipe, Blank.View("page-panel"));
        page.Opened.Calls(script.Computersolving_Clueviewed);
        page.Opened.Says(Line(28));

        var console = ZoomShot(16, alone.Area("console", 720, 360, 400, 260), Blank.View("console-view"));
        var wheels = new MirrorKeypad();
        code = Riddle(2, console, wheels, tips: 6).Lacks("Pell_L21_NoCode");
        wheels.Board.OnCompleted.Calls(script.afterCompleted_ComputerSolving);
        script.Computersolving = wheels.Board;

        ZoomShot(18, alone.Area("drawer", 1180, 640, 170, 120), Blank.View("drawer-view")).Collectable(BlankCard, Blank.Part("blank-card"));
        var printer = ZoomShot(19, alone.Area("printer", 1400, 520, 210, 220), Blank.View("printer-view"));
        var print = StepsIn(13, printer);
        var pass = printer.Collectable(Pass, Blank.Part("pass")).Hidden();
        var lever = printer.Part(Blank.Part("lever", 900)).Hidden();
        print.Drop(BlankCard, Blank.Part("slot")).Later().Says(Line(29)).SaysFirst(Line(29)).Shows(lever);
        print.Click(lever).Hides(lever).Shows(pass);
        script.Screens.Hides(console).Shows(computers.Part(Blank.Part("twelve-mountains", 720, 160, 400, 190)).Hidden());
    }

    private void ComputersItems()
    {
        Item(BlankCard, Blank.Icon("BlankCard"));
        Item(Recipe, Blank.Icon("Recipe"));
        Item(Pass, Blank.Icon("Pass"));
        Item(Cookbook, Blank.Icon("Cookbook"));
    }
}
