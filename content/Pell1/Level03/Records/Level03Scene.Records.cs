using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

// The records: three buttons that lie about, a machine that wants patience, and a cabinet that speaks in flags.
public sealed partial class Level03Scene
{
    private Thing toDesk = null!, machineButton = null!;
    private Solving flagLock = null!;

    private void Records()
    {
        LeadsOn(records.Way("back to the computers", computers, 1395, 310, 165, 485), 0);
        ZoomShot(12, records.Area("draughts", 235, 760, 290, 120), Level03Paintings.Draughts).Collectable(HalfTurn, Level03Paintings.DraughtsButton);

        var coat = ZoomShot(27, records.Area("coat", 220, 330, 180, 320), Level03Paintings.Coat);
        var twist = Sequence(18, coat);
        var quarter = coat.Collectable(QuarterTurn, Level03Paintings.CoatButton).Hidden();
        var sewn = coat.Part(Level03Paintings.CoatSewnButton).Says(Line(36));
        twist.Click(sewn).Sounds(HouseSounds.Cloth).Plays(0.5f, clip => clip.Show(quarter.Holder.Object).Vanish(sewn)).Hides(sewn).Shows(quarter);

        ZoomShot(28, records.Area("telephone", 470, 340, 110, 175), Level03Paintings.Telephone).Collectable(Coin, Level03Paintings.TelephoneCoin);
        GumMachine();

        ZoomShot(30, records.Area("notice board", 692, 238, 214, 172), Level03Paintings.NoticeBoard).Collectable(MachineCard, Level03Paintings.NoticeCard);
        var card = InnerPanel(2, MachineCard, Level03Paintings.Velvet);
        Letter(card.Part(Level03Paintings.CardPanelSheet), "Pell_L3_Card");
        card.Opened.Calls(script.SeeCluePuzzle);
        CardMachine();

        ZoomShot(24, records.Area("flag chart", 976, 234, 176, 208), Level03Paintings.FlagChart).Opened.Calls(script.ClueViewdBG6);
        SteelCabinet();

        var open = records.Part(Level03Paintings.GlassDoorOpen).Hidden();
        toDesk = LeadsOn(records.Way("to the ticket desk", desk, 1580, 395, 215, 405), 0).Hidden();
        var door = ZoomShot(26, records.Area("glass door", 1580, 395, 215, 405), Level03Paintings.GlassDoor);
        Sequence(23, door).Drop(DeskKey, SKRectI.Create(120, 240, 230, 510)).Says(Line(44)).Sounds(HouseSounds.KeyInLock).Hides(door).Shows(open, toDesk).ThenCloses();
    }

    private void GumMachine()
    {
        var gum = ZoomShot(29, records.Area("gum machine", 495, 530, 125, 285), Level03Paintings.GumMachine);
        var pay = Sequence(21, gum);
        var inGlass = gum.Part(Level03Paintings.GumMachineInTheGlass);
        var last = gum.Collectable(ThreeEighths, Level03Paintings.GumMachineButton).Hidden();
        pay.Drop(Coin, SKRectI.Create(290, 540, 270, 270)).Says(Line(37)).Sounds(HouseSounds.GearTurns)
            .Plays(1.1f, clip => clip.Vanish(inGlass, 0.2f, 0.6f).Appear(last, 0.8f)).Hides(inGlass).Shows(last);
    }

    private void CardMachine()
    {
        var machine = ZoomShot(19, records.Area("card machine", 755, 450, 325, 370), Level03Paintings.CardMachine);
        var give = Sequence(19, machine);
        var awake = machine.Part(Level03Paintings.CardMachineAwake).Hidden();
        var card = machine.Collectable(AccessCard, Level03Paintings.CardMachineCard).Hidden();
        give.Automatic().Sounds(QuaySounds.Printer).Plays(0.8f, clip => clip.Appear(awake, until: 0.2f).Appear(card)).Shows(awake, card);
        var riddle = machine.Area("riddle", 300, 40, 660, 570).Says(Line(34));
        var panel = ZoomShot(23, machine.Area("panel", 300, 40, 660, 570).Hidden(), Level03Paintings.MachinePanel);
        script.PuzzleNotClue = [riddle.Object, panel.Trigger.Object];

        var fit = Sequence(22, panel);
        machineButton = panel.Part(Level03Paintings.MachinePanelStart).Hidden();
        Fit(HalfTurn, Level03Paintings.MachinePanelButton1).Calls(Hub.AddCustomStringToSaveData, "PuzzlePiece1Inventory").Calls(script.PuzzleintOpen1);
        Fit(QuarterTurn, Level03Paintings.MachinePanelButton2).Calls(Hub.AddCustomStringToSaveData, "PuzzlePiece2Inventory").Calls(script.PuzzleintOpen2);
        Fit(ThreeEighths, Level03Paintings.MachinePanelButton3).Calls(script.PuzzleintOpen3);
        var asleep = panel.Group("machine asleep");
        script.PuzzleButtton = [asleep.Object, machineButton.Object];
        var eight = Puzzle(3, machineButton, Level03Paintings.MachinePanel, new MachineBoard()).Tips("Pell_L3_Tip_4", "Pell_L3_Tip_5").AgainstTheClock(180, script.AskedAtMachine);
        eight.Manager.OnPuzzleCompleted.Calls(script.PuzzleCompleetdBg6);
        (script.PuzzleManager3, script.Challenge1) = (eight.Manager, eight.Limits);

        Engine.SceneEvent Fit(int button, Painting picture)
        {
            var fitted = panel.Part(picture).Hidden();
            return fit.Drop(button, picture).Says(Line(42)).Sounds(HouseSounds.LockNotch).Plays(0.4f, clip => clip.Appear(fitted)).Shows(fitted).Started;
        }
    }

    private void SteelCabinet()
    {
        var cabinet = ZoomShot(20, records.Area("steel cabinet", 1185, 340, 200, 465), Level03Paintings.Cabinet);
        var open = Sequence(20, cabinet);
        var key = cabinet.Collectable(DeskKey, Level03Paintings.CabinetKey).Hidden();
        var door = cabinet.Part(Level03Paintings.CabinetDoor);
        var card = cabinet.Part(Level03Paintings.CabinetCard).Hidden();
        var flap = cabinet.Part(Level03Paintings.CabinetFlap);
        var hole = SkiaSharp.SKRectI.Round(CloseUps.SteelCabinet.Flap);
        var flags = ZoomShot(25, cabinet.Area("flag lock", hole).Hidden(), Level03Paintings.FlagLock);
        open.Drop(AccessCard, SKRectI.Create(160, 210, 360, 230)).Says(Line(43)).Sounds(HouseSounds.LockNotch)
            .Plays(0.9f, clip => clip.Appear(card, until: 0.3f).Vanish(flap, 0.5f)).Hides(flap).Shows(card, flags).Started.Calls(Hub.AddCustomStringToSaveData, "AcessCardInventory");
        open.Automatic().Sounds(HouseSounds.DoorOpen).Plays(0.8f, clip => clip.Show(key.Holder.Object).Vanish(door).Vanish(card)).Hides(flags, door, card).Shows(key);
        var keypad = new FlagKeypad();
        flagLock = Riddle(3, flags, keypad).Tips(free: -1, paid: 5).Lacks("Pell_L3_NoCode_Flags");
        flagLock.Manager.OnSolvingCompleted.Calls(script.SolvingCompletedBG6);
        script.SolvingBG6Clue = keypad.Board;
    }
}
