using BrindleCove.Content.Kit;
using Pell_Common.LevelKit;

namespace BrindleCove.Content.Pell1.Level18;

// The ticket office. It sells one thing: tomorrow.
public sealed partial class Level18Scene
{
    private Solving keypad = null!;
    private Puzzle sun = null!;

    private void Office()
    {
        ZoomShot(0, office.Area("litter cart", 530, 660, 150, 230), Blank.View("cart-view")).Collectable(Stick, Blank.Part("stick"));
        office.Area("hippopotamus", 700, 740, 150, 150).Says(Line(57));
        ZoomShot(1, office.Area("hedge", 700, 740, 150, 150), Blank.View("hedge-view")).Collectable(Claw, Blank.Part("claw"));
        var stick = Container(0, Stick, Blank.View("stick-panel"));
        var join = StepsIn(0, stick);
        join.Drop(Claw, Blank.Part("end-of-the-stick", 300, 200, 660, 400)).Says(Line(1)).Shows(Empties(Stick, stick.Collectable(Picker, Blank.Part("picker"), uses: 2).Hidden()));

        ZoomShot(2, office.Area("bench", 230, 720, 270, 180), Blank.View("bench-view")).Collectable(Purse, Blank.Part("purse"));
        var purse = Container(1, Purse, Blank.View("purse-panel"));
        purse.Opened.Says(Line(4));
        Empties(Purse, purse.Collectable(Card, Blank.Part("card")));

        var notices = ZoomShot(3, office.Area("notice case", 300, 330, 230, 280), Blank.View("notice-view")).Stays();
        var reach = StepsIn(1, notices);
        var brush = notices.Collectable(HandBrush, Blank.Part("hand-brush", 900, 600)).Hidden();
        var shut = notices.Part(Blank.Part("shut", 200, 100, 600, 600));
        var uncover = reach.Drop(Picker, Blank.Part("notices", 100, 50, 1060, 700)).Says(Line(2)).Hides(shut).Shows(brush);
        uncover.Completed.Says(Line(3));

        var bars = ZoomShot(4, office.Area("railing", 1440, 420, 240, 440), Blank.View("railing-view"));
        var sweep = StepsIn(2, bars, inOrder: true);
        var leaves = bars.Spot("leaves", 200, 300, 860, 460);
        sweep.Drop(Picker, leaves).Says(Line(5));
        sweep.Drop(HandBrush, leaves).Says(Line(6)).Shows(bars.Collectable(Fuse, Blank.Part("fuse")).Hidden());

        SavingsBank();
        TicketMachine();
    }

    /// <summary>A tin elephant for children. Her savings are twelve years old.</summary>
    private void SavingsBank()
    {
        var box = ZoomShot(6, office.Area("fuse box", 1100, 340, 70, 150), Blank.View("fuse-view"));
        var power = StepsIn(3, box);
        var lever = box.Part(Blank.Part("switch", 800)).Hidden();
        power.Drop(Fuse, Blank.Part("holder", 200, 200, 500, 400)).Says(Line(7)).Shows(lever);
        power.Click(lever).Hides(lever, box).ThenCloses().Started.Calls(script.BG1EnableATM);

        var bank = ZoomShot(5, office.Area("cash machine", 930, 420, 130, 240), Blank.View("cash-view"));
        var cash = StepsIn(5, bank);
        var money = bank.Collectable(Money, Blank.Part("money")).Hidden();
        var keys = new AnimalKeys();
        keypad = Riddle(0, bank, keys, tips: 0);
        keypad.Manager.CanShowSolvingCanvas = true;
        keypad.Hidden();
        keypad.Solved.Calls(script.aftercompletedAtmSolving);
        var insert = cash.Drop(Card, Blank.Part("ear", 100, 50, 1060, 700)).Later().Says(Line(8)).SaysFirst(Line(59)).Shows(keypad);
        insert.Completed.Says(Line(9));
        keys.Field.Require<OrderBoard>().Refused.Calls(Hub.ShowAlphaText, Line(9));
        bank.Greets(Line(9), of: keypad);
        cash.Automatic().Hides(keypad).Shows(money);
    }

    /// <summary>One button. The turnstile opens at sunrise, so she makes it.</summary>
    private void TicketMachine()
    {
        var machine = ZoomShot(7, office.Area("ticket machine", 760, 400, 130, 260), Blank.View("machine-view"));
        var buy = StepsIn(4, machine);
        var ticket = machine.Collectable(Ticket, Blank.Part("ticket")).Hidden();
        var tomorrow = machine.Part(Blank.Part("tomorrow", 800, 200)).Hidden();
        buy.Drop(Money, Blank.Part("coin-slot", 100, 50, 600, 700)).Says(Line(10)).Shows(tomorrow);
        buy.Click(tomorrow).Hides(tomorrow).Shows(ticket).Started.Says(Line(11));

        var dark = office.Area("sun of lamps", 1140, 120, 320, 320).Says(Line(15));
        var toSquare = office.Way("turnstile", square, 1180, 540, 220, 350).Hidden();
        var turnstile = ZoomShot(9, office.Area("shut turnstile", 1180, 540, 220, 350), Blank.View("turnstile-view"));
        var enter = StepsIn(7, turnstile);
        var panel = turnstile.Part(Blank.Part("lamp-panel", 800, 200, 300, 300)).Hidden();
        enter.Drop(Ticket, Blank.Part("ticket-slot", 100, 50, 600, 700)).Says(Line(12)).Shows(panel).Completed.Says(Line(13));
        enter.Automatic().Hides(turnstile, dark).Shows(toSquare).ThenCloses(1.5f).Completed.Says(Line(14));
        sun = Puzzle(1, panel, Blank.View("sun-ground"), new SunBoard()).Tips("Pell_L18_Hint_Sun", "Pell_L18_Hint_Sun_2");
        sun.Says(sun.Manager.OnPuzzleOpened, "Pell_L18_Hint_Sun");
        sun.Solved.Calls(script.Puzzle1Skip);
    }
}
