using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common.LevelKit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level04;

// The reception: a bell, a rack of keys, a picture tied up like a roast, and a press that makes guests.
public sealed partial class Level04Scene
{
    private Thing bell = null!;
    private Puzzle keys = null!;
    private Solving computerCode = null!, cardLock = null!;

    private void Reception()
    {
        var counter = reception.Group("behind the counter");
        script.bg1InteractButtons = counter.Object;
        counter.Object.Hide();
        TapDecoration(counter.Area("bell again", 654, 520, 116, 70), ShakeEffect.ShakeScale, HouseSounds.ShipBell);
        Dust(reception, 560, 150, 880, 760);
        reception.Area("revolving door", 130, 200, 84, 640).Says("Pell_L4_Turning");
        ToiletBagOnTrolley();
        KeysOnRack(counter);
        CoveredPicture();
        AtTheComputer(counter);
        Cards(counter);

        var shutter = reception.Shutter(ReceptionRoom.Shutter).Says(Line(2));
        reception.Part(ReceptionRoom.ShutterBox);
        bell = reception.Area("bell", 654, 520, 116, 70);
        Sequence(0, reception.Group("bell and shutter")).Click(bell).Sounds(HouseSounds.ShipBell)
            .Plays(1.9f, clip => clip.Raise(shutter, 0.6f, 1.9f).At(0.6f, Sound(HotelSounds.Whirr).Play)).Hides(shutter, bell).Started.Calls(script.BG1_BellClicked).Calls(Hub.ShowAlphaText, Line(1));
    }

    private void ToiletBagOnTrolley()
    {
        var bag = ZoomShot(0, reception.Area("luggage trolley", 248, 516, 268, 396), ToiletBag.Ground);
        var open = Sequence(1, bag);
        var scissors = bag.Collectable(Scissors, ToiletBag.Scissors).Hidden();
        var flap = bag.Part(ToiletBag.Flap);
        open.Click(flap).Sounds(HouseSounds.Cloth).Plays(0.6f, clip => clip.Show(scissors.Holder.Object).Vanish(flap)).Hides(flap).Shows(scissors);
    }

    private void KeysOnRack(Place counter)
    {
        var rack = ZoomShot(5, counter.Area("key rack", 776, 236, 200, 200), KeyRackView.Ground);
        var swings = Sequence(2, rack);
        var duster = rack.Collectable(Duster, KeyRackView.Duster).Hidden();
        var shut = rack.Part(KeyRackView.Rack);
        swings.Automatic().Sounds(HouseSounds.DoorOpen).Plays(0.9f, clip => clip.Show(duster.Holder.Object).Vanish(shut, 0.2f)).Hides(shut).Shows(duster);
        var mixed = rack.Area("mixed keys", 232, 30, 796, 796);
        script.puzzleTriggerBtn = mixed.Object;
        keys = Puzzle(1, mixed, AnglersLock.Ground, new KeyRackBoard()).Tips("Pell_L4_Hint_Keys", "Pell_L4_Hint_Keys_2", TipPages.Keys, TipPages.KeysMore).AgainstTheClock(150, script.AskedAboutKeys);
        keys.Manager.OnPuzzleCompleted.Calls(script.BG1_PuzzleCompleted);
        script.challenge = keys.Limits;
    }

    /// <summary>Under cord, cloth and dust: three men before a safe.</summary>
    private void CoveredPicture()
    {
        var clothInRoom = reception.Part(ReceptionRoom.Cloth);
        var photo = ZoomShot(4, reception.Area("photo", 516, 182, 220, 266).Hidden(), AnniversaryPhoto.Ground);
        photo.Opened.Calls(script.BG1_NowWeCanUsePc);
        var covered = ZoomShot(2, reception.Area("covered picture", 516, 182, 220, 266), AnniversaryPhoto.Ground);
        var uncover = Sequence(3, covered, inOrder: true);
        var dust = covered.Part(AnniversaryPhoto.Dust);
        var cloth = covered.Part(AnniversaryPhoto.Cloth);
        var cord = covered.Part(AnniversaryPhoto.Cord);
        var bare = covered.Over(AnniversaryPhoto.Cloth).Hidden();
        uncover.Drop(Scissors, SKRectI.Create(250, 40, 760, 790)).Says(Line(3)).Sounds(HouseSounds.Cloth).Plays(0.5f, clip => clip.Vanish(cord)).Hides(cord).Shows(bare);
        uncover.Click(bare).Sounds(HouseSounds.Cloth).Plays(0.8f, clip => clip.Vanish(cloth)).Hides(bare, cloth, clothInRoom);
        uncover.Drop(Duster, SKRectI.Create(300, 40, 660, 780)).Says(Line(4)).SaysFirst(Line(3)).Sounds(HouseSounds.Cloth).Plays(1.1f, clip => clip.Vanish(dust, 0.2f, 1))
            .Hides(dust, covered).Shows(photo).ThenOpens(photo, 0.4f);
    }

    private void AtTheComputer(Place counter)
    {
        var computer = ZoomShot(1, counter.Area("computer", 1030, 396, 176, 166), HotelComputer.Ground).Stays();
        var answers = Sequence(4, computer);
        computer.Part(HotelComputer.Question);
        var record = computer.Part(HotelComputer.Record).Hidden();
        answers.Automatic().Sounds(InterfaceSounds.SmallClick).Plays(0.6f, clip => clip.Appear(record)).Shows(record).Started.Calls(script.BG1_SolvingClueViwed);
        script.computerText = computer.Area("no code yet", 60, 40, 1140, 780).Says(Line(5)).Object;
        computerCode = Riddle(1, computer, new ComputerPad(), tips: 0);
        computerCode.Object.Hide();
        computerCode.Manager.OnSolvingCompleted.Calls(script.BG1_ComputerSolvingSolved);
        script.computerSolving = computerCode.Manager;
    }

    /// <summary>A drawer with a lock, a press, and a reader that lets guests pass.</summary>
    private void Cards(Place counter)
    {
        var cabinet = ZoomShot(3, counter.Area("card cabinet", 1222, 238, 166, 222), CardCabinetView.Ground);
        var opens = Sequence(5, cabinet);
        var blank = cabinet.Collectable(BlankCard, CardCabinetView.Card).Hidden();
        var front = cabinet.Part(CardCabinetView.Front);
        var asFound = cabinet.Part(CardCabinetView.WheelsAsFound);
        var plate = ZoomShot(6, cabinet.Area("lock of the drawer", 430, 320, 400, 250), CardLock.Ground);
        opens.Automatic().Sounds(HouseSounds.DrawerOpen).Plays(0.8f, clip => clip.Show(blank.Holder.Object).Vanish(front)).Hides(plate, front, asFound).Shows(blank);
        var signs = new CardKeypad();
        cardLock = Riddle(2, plate, signs).Tips(-1, 2).Lacks("Pell_L4_NoCode_Cards").AsFound(asFound);
        cardLock.Manager.OnSolvingCompleted.Calls(script.BG1_SolvingCompleted);
        script.bg1Solving = signs.Board;

        var press = ZoomShot(8, counter.Area("card press", 1220, 470, 170, 96), CardPressView.Ground);
        var makes = Sequence(34, press);
        var guest = press.Collectable(GuestCard, CardPressView.Guest).Hidden();
        var card = press.Part(CardPressView.Slot).Hidden();
        var stamp = press.Part(CardPressView.Stamp);
        var pressed = press.Part(CardPressView.Stamp, CardPressView.Stamp.Place.X, CardPressView.Stamp.Place.Y + CardPressView.Way).Hidden();
        var down = press.Part(CardPressView.LeverDown).Hidden();
        var idle = press.Part(CardPressView.LeverUp).Says(Line(6));
        var lever = press.Part(CardPressView.LeverUp).Hidden();
        makes.Drop(BlankCard, SKRectI.Create(300, 400, 660, 330)).Says(Line(6)).Sounds(HouseSounds.Paper).Plays(0.4f, clip => clip.Appear(card)).Hides(idle).Shows(card, lever);
        makes.Click(lever).Sounds(HotelSounds.Press).Plays(1.1f, clip => clip.Vanish(lever, until: 0.2f).Appear(down, until: 0.2f).Move(stamp.Object, pressed.Object.Box!.Offset, 0.1f, 0.4f, Ease.InQuad).Vanish(card, 0.5f, 0.7f).Appear(guest, 0.7f))
            .Hides(lever, card, stamp).Shows(down, pressed, guest);

        var toLifts = LeadsOn(reception.Way("to the lifts", lifts, 1484, 262, 226, 538), 0).Sounds(HouseSounds.DoorOpen).Hidden();
        var reader = ZoomShot(7, reception.Area("card reader", 1416, 262, 294, 538), CardReader.Ground);
        var pass = Sequence(6, reader);
        var green = reader.Part(CardReader.Green).Hidden();
        var inserted = reader.Part(CardReader.Card).Hidden();
        pass.Drop(GuestCard, SKRectI.Create(410, 120, 440, 640)).Says(Line(7)).Refuses(Line(8)).Sounds(HouseSounds.LockNotch)
            .Plays(1.2f, clip => clip.Appear(inserted, until: 0.3f).Appear(green, 0.6f, 0.7f).At(0.6f, Sound(HouseSounds.LockOpens).Play))
            .Hides(reader).Shows(inserted, green, toLifts).ThenCloses().Started.Calls(script.ShowTaskOneCompleted);
    }
}
