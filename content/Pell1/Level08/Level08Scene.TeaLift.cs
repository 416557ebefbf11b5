/*
 * Builds the tea lift in the tunnel with its close-ups, as a chain of numbered sequences. The
 * number riddle on the lid comes first, then sequence 6 inside the winch box, 31 as the tray comes
 * down, 8 as peach and basket are laid on it, and 33 as it rises again. At each join a method of
 * the level's script is called, so the order of play depends on that script too. Things for later
 * stages are made hidden at the start and swapped in with Shows and Hides, which keeps the room in
 * step with its close-ups.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Pell1.Level08.Boards;
using BrindleCove.Content.Pell1.Level08.CloseUps;
using BrindleCove.Engine;

namespace BrindleCove.Content.Pell1.Level08;

// The tea lift: the only way up to the monkey's ledge, and a lesson in trade.
public sealed partial class Level08Scene
{
    /// <summary>
    /// Null until TeaLift or WinchBox has run; AllHints reads this riddle and the lift lever
    /// afterwards.
    /// </summary>
    private Solving winchLock = null!;
    private Thing liftLever = null!, loadedTray = null!;

    /// <summary>What it wants and how it travels: then the winch box can be opened.</summary>
    private void TeaLift()
    {
        // The drop from ledge to floor, with negative y pointing down. The empty tray moves by it
        // and the loaded one by its opposite, so both trips cover the same 428.
        var down = new Vector2(0, -428);
        var shaft = tunnel.Framed("ropes");
        var tray = shaft.Part(Level08Paintings.TrayAtLedge).Says("Pell_L8_HighTray").Refuses("Pell_L8_TrayIsUp", Peach, Basket);
        var (below, loaded) = (shaft.Part(Level08Paintings.TrayBelow).Hidden(), shaft.Part(Level08Paintings.TrayLoaded).Hidden());
        loadedTray = loaded;
        var openBox = tunnel.Part(Level08Paintings.WinchOpen).Hidden();
        var box = WinchBox();
        // Has the same rectangle as the trigger of the winch box close-up, so the two must be
        // moved together. The script gets hold of it to decide how long it stays.
        script.tunnelZSBtn = tunnel.Area("no basket yet", 1000, 440, 146, 206).Says(Line(3)).Object;

        var view = ZoomShot(8, tunnel.Area("tray", 1116, 670, 140, 100).Hidden(), Level08Paintings.TeaTrayCloseUp);
        // Not made in order, unlike sequence 6: peach and basket may be laid down either way
        // round.
        var load = Sequence(8, view);
        var peach = view.Part(Level08Paintings.TrayPeach).Hidden();
        var basket = view.Part(Level08Paintings.TrayBasket).Hidden();
        var full = view.Part(Level08Paintings.TrayFull).Hidden();
        var looksOn = view.Framed("above").Part(Level08Paintings.TrayMonkey).Hidden();
        var lever = tunnel.Part(Level08Paintings.LiftLever);
        TurnsAbout(lever, Level08Paintings.LiftLever, new(1284, 806));
        // The lever has two areas of one size. This one only talks; the hidden one below calls the
        // script, and replaces it when the tray is loaded.
        var atRest = tunnel.Area("lever at rest", 1246, 680, 76, 140).Says("Pell_L8_Lever");
        liftLever = tunnel.Area("lift lever", 1246, 680, 76, 140).Hidden();
        liftLever.Clicked.Calls(script.Bg1LiftUpInBGProcess);

        // Move takes a target and not a distance, so the painted place is kept to reckon from. The
        // peach rolls to 190 left of it, then 190 right, and comes to rest 60 left.
        var rests = peach.Object.Box!.Offset;
        var offer = load.Drop(Peach, TeaTray.Tray).Says(Line(23)).Refuses(Line(56)).Sounds(InterfaceSounds.WoodKnock).Shows(peach).Plays(1.9f, clip => clip.Appear(peach, until: 0.2f)
            .Move(peach.Object, rests + new Vector2(-190, 0), 0.2f, 0.6f, Ease.InOutSine).Turn(peach.Object, 70, 0.2f, 0.6f).Move(peach.Object, rests + new Vector2(190, 0), 0.6f, 1.2f, Ease.InOutSine).Turn(peach.Object, -70, 0.6f, 1.2f)
            .Move(peach.Object, rests + new Vector2(-60, 0), 1.2f, 1.7f, Ease.InOutSine).Turn(peach.Object, 12, 1.2f, 1.7f));
        var carries = load.Drop(Basket, TeaTray.Tray).Says(Line(24)).Sounds(HouseSounds.Cloth).Shows(basket, looksOn)
            .Plays(1.6f, clip => clip.Appear(basket, until: 0.3f).Appear(looksOn, 0.6f, 1).At(0.7f, Sound(GardenSounds.Chatter).Play));
        foreach (var laid in new[] { offer, carries })
        {
            laid.Started.Calls(Hub.AlphaTextManager!.LeaveBehind);      // what was said of the other one alone
            laid.Completed.Calls(script.Bg1AnimWithCageToBlinkAnimal);
        }
        // Ends the trade without a click: the two single pictures fade into the full tray. In the
        // room the loaded tray takes the place of the empty one, and the live lever that of the
        // talking one, so the lift can't be sent up before both gifts are on it.
        load.Automatic().Sounds(HouseSounds.Cloth).Plays(1.4f, clip => clip.Vanish(peach, until: 0.4f).Vanish(basket, 0.2f, 0.5f).Appear(full, 0.2f, 0.5f)).Hides(view, peach, basket, below, atRest).Shows(full, loaded, liftLever).ThenCloses(0.4f)
            .Completed.Calls(Hub.ShowAlphaText, "Pell_L8_Up");

        var ledge = tray.Object.Box!.Offset;
        // The tray of the ledge does the travelling, then gives way to the one painted below.
        // Showing the view opens the way to the close-up where the gifts are laid.
        var comes = Sequence(31, tunnel.Group("tray comes down")).Automatic().Sounds(GardenSounds.Pulley).Hides(tray).Shows(below, view)
            .Plays(2, clip => clip.Move(tray.Object, ledge + down, 0.1f, ease: Ease.InOutSine));
        comes.Completed.Calls(script.MonkeyHoldsOutHand).Calls(Hub.ShowAlphaText, Line(22));
        var foot = loaded.Object.Box!.Offset;
        // Hiding the live lever keeps it from being pulled a second time. Subtracting down, which
        // is negative, raises the tray by 428.
        Sequence(33, tunnel.Group("tray goes up")).Automatic().Sounds(GardenSounds.Pulley).Hides(liftLever)
            .Plays(3, clip => clip.Turn(lever.Object, -50, until: 0.3f).Move(loaded.Object, foot - down, 0.4f, ease: Ease.InOutSine)).Completed.Calls(script.Bg1AnimalComming);
        // The step handed back by WinchBox is the loosening of the nut, so the room shows the box
        // open from then on.
        box.Shows(openBox);
    }

    /// <summary>Who sends up nothing gets a button. Who sends that back is asked for more.</summary>
    private Step WinchBox()
    {
        var box = ZoomShot(4, tunnel.Area("winch box", 1000, 440, 146, 206), Level08Paintings.WinchBoxCloseUp);
        // Four steps in a fixed order: the lid slides off, the spanner frees the lever, the lever
        // brings the tray, and the button is sent back. The hints count on these places.
        var wind = Sequence(6, box, inOrder: true);
        var hatch = box.Framed("hatch", CloseUps.WinchBox.Hatch);
        var tray = hatch.Part(Level08Paintings.WinchTray).Hidden();
        var hand = hatch.Part(Level08Paintings.WinchHand).Hidden();
        var nut = box.Part(Level08Paintings.WinchNut);
        var spanner = box.Part(Level08Paintings.WinchSpanner).Hidden();
        TurnsAbout(spanner, Level08Paintings.WinchSpanner, new(700, 520));
        var lever = box.Part(Level08Paintings.WinchLever);
        TurnsAbout(lever, Level08Paintings.WinchLever, CloseUps.WinchBox.Pivot);
        // Both areas cover the same lever. The first explains why it won't move, and gives way to
        // the second when the nut is off.
        var (held, pull) = (box.Area("held lever", 920, 300, 190, 480).Says(Line(20)), box.Area("free lever", 920, 300, 190, 480).Hidden());
        var button = box.Area("coat button on the tray", 130, 460, 360, 170).Hidden();
        var shut = box.Framed("lid");
        var lid = shut.Group("lid with its numbers");
        lid.Part(Level08Paintings.WinchLid);
        script.numbersInOrder = lid.Part(Level08Paintings.WinchNumbers).Hidden().Object;
        var plate = ZoomShot(9, shut.Area("number plate", CloseUps.WinchBox.Plate), Level08Paintings.NumberPlateCloseUp);

        // The lid is a group, so its picture and numbers slide away together, 1270 to the left.
        // The number plate is hidden as well, since its riddle is done with.
        wind.Automatic().Refuses("Pell_L8_LiftLocked", Peach, Basket).Sounds(HouseSounds.DoorOpen).Plays(1.6f, clip => clip.Move(lid.Object, lid.Object.Box!.Offset + new Vector2(-1270, 0), 0.9f, ease: Ease.InQuad)).Hides(plate, lid);
        var free = wind.Drop(Spanner, CloseUps.WinchBox.Nut).Says(Line(20)).SaysFirst("Pell_L8_BoxLocked").Refuses("Pell_L8_TrayIsUp", Peach, Basket).Sounds(HouseSounds.GearTurns)
            .Plays(1.2f, clip => clip.Appear(spanner, until: 0.2f).Turn(spanner.Object, 120, 0.2f, 0.9f, Ease.InOutSine).Vanish(spanner, 0.9f).Vanish(nut, 0.9f)).Hides(nut, held).Shows(pull);
        // The tray's waiting place, 340 above where it is painted. A move with until: 0 puts it
        // there at once, before it appears, and the next one lowers it into the hatch.
        var high = tray.Object.Box!.Offset + new Vector2(0, 340);
        wind.Click(pull).Refuses("Pell_L8_TrayIsUp", Peach, Basket).Sounds(GardenSounds.Pulley).Hides(pull).Shows(tray, button)
            .Plays(1.8f, clip => clip.Turn(lever.Object, 50, until: 0.3f).Turn(lever.Object, 0, 0.4f, 0.8f).Move(tray.Object, high, until: 0).Appear(tray, 0, 0.1f).Move(tray.Object, high - new Vector2(0, 340), 0.3f, ease: Ease.InOutSine))
            .Completed.Calls(Hub.ShowAlphaText, Line(21));
        var reach = hand.Object.Box!.Offset;
        // The hand comes from 300 above, then hand and tray rise together between 1.1 and 2. The
        // close-up is hidden along with the tray and closes, and only on completion is the script
        // told to bring the lift down in the room.
        var back = wind.Click(button).Says(Line(21)).Refuses("Pell_L8_ButtonFirst", Peach, Basket).Sounds(GardenSounds.Chatter).Hides(button, tray, box).ThenCloses(0.2f)
            .Plays(2.4f, clip => clip.Move(hand.Object, reach + new Vector2(0, 300), until: 0).Appear(hand, 0, 0.1f).Move(hand.Object, reach, 0.2f, 0.9f, Ease.InOutSine)
                .Move(hand.Object, reach + new Vector2(0, 360), 1.1f, 2, Ease.InQuad).Move(tray.Object, high, 1.1f, 2, Ease.InQuad));
        back.Completed.Calls(script.LiftDownInBg);

        var keypad = new WinchKeypad();
        winchLock = Riddle(0, plate, keypad).Tips(-1, 10).Lacks("Pell_L8_NoCode");
        keypad.Board.OnCompleted.Calls(script.Bg1SolvingCompleted);
        (script.baseNumberSolving, script.Bg1SolvingPanaelBtn) = (keypad.Board, plate.Trigger.Object);
        // Handed back so that TeaLift can hang a change in the room on it, as the open box belongs
        // to the tunnel and not to this close-up.
        return free;
    }
}
