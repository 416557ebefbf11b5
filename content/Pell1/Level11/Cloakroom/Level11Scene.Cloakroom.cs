using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common.LevelKit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level11;

// The cloakroom, in which coats sleep standing.
public sealed partial class Level11Scene
{
    private Solving knobs = null!, pictures = null!;
    private Puzzle coats = null!;

    private void Cloakroom()
    {
        Air(cloakroom, AirSounds.Hum, 0.4f);
        var fur = ZoomShot(21, cloakroom.Area("fur coat", 336, 400, 200, 376), Level11Paintings.FurCoat);
        fur.Collectable(Knob, Level11Paintings.PocketKnob);
        var onTheShelf = cloakroom.Part(Level11Paintings.HatOnTheShelf);
        var hats = ZoomShot(22, cloakroom.Area("hat shelf", 380, 210, 340, 110), Level11Paintings.HatShelf);
        hats.Area("top hat", 20, 400, 370, 420).Says("Pell_L11_Hats");
        hats.Area("sun hat", 810, 540, 410, 280).Says("Pell_L11_Hats");
        hats.Collectable(BobbleHat, Level11Paintings.ShelfBobbleHat).Hides(onTheShelf);
        HardBobble();

        var covered = cloakroom.Part(Level11Paintings.CoatOverTheStand);
        var stand = ZoomShot(23, cloakroom.Area("umbrella stand", 560, 600, 146, 230), Level11Paintings.UmbrellaStand);
        var uncover = Sequence(27, stand);
        var coat = stand.Part(Level11Paintings.CoatOverTheUmbrellas);
        uncover.Click(coat).Sounds(HouseSounds.Cloth).Plays(0.6f, clip => clip.Vanish(coat)).Hides(coat, covered)
            .Started.Calls(script.BG3PinSolvingForGetBag3).Calls(script.BG3PinSolvingForGetBagAllDonetocanSolving).Calls(Hub.ShowAlphaText, "Pell_L11_UpsideDown");

        cloakroom.Area("coats in a row", 540, 352, 230, 240).Says("Pell_L11_Coats");
        AtVioletBag();
        Safe();
        DoubleDoor();
        cloakroom.Area("counter", 716, 706, 250, 96).Says("Pell_L11_Counter");
        TapDecoration(cloakroom.Area("mirror", 970, 470, 106, 410).Says("Pell_L11_Mirror").Refuses("Pell_L11_NoBulb", Knob), ShakeEffect.Shakeposition, InterfaceSounds.SmallClick);
        var dark = cloakroom.Part(Level11Paintings.CloakroomInTheDark);
        var veil = cloakroom.Area("dark", 360, 100, 1560, 980).Says(Remark(18));
        Step(16, 0).Hides(dark, veil);
        LeadsOn(cloakroom.Way("back to the workshop", workshop, 216, 310, 130, 540), 0).Sounds(HouseSounds.Footstep2);
    }

    private void HardBobble()
    {
        var hat = Container(7, BobbleHat, Level11Paintings.Velvet);
        hat.Opened.Calls(Hub.ShowAlphaText, Remark(42));
        var unwind = Sequence(23, hat);
        hat.Part(Level11Paintings.PanelHat);
        var wool = hat.Part(Level11Paintings.PanelWool).Hidden();
        var knob = Empties(BobbleHat, hat.Collectable(Knob, Level11Paintings.PanelKnob).Hidden());
        var bobble = hat.Part(Level11Paintings.PanelBobble);
        unwind.Click(bobble).Sounds(HouseSounds.Cloth).Plays(0.9f, clip => clip.Turn(bobble.Object, -720, until: 0.8f).Vanish(bobble, 0.4f, 0.9f).Appear(wool, 0.2f)).Hides(bobble).Shows(wool, knob);
    }

    private void AtVioletBag()
    {
        var opened = cloakroom.Part(Level11Paintings.BagOpen).Hidden();
        var bag = ZoomShot(24, cloakroom.Area("violet bag", 750, 566, 190, 146), Level11Paintings.VioletBag);
        bag.Greets(Remark(21));
        var stumps = bag.Group("stumps");
        var open = Sequence(30, stumps);
        var stethoscope = bag.Collectable(Stethoscope, Level11Paintings.BagStethoscope).Hidden();
        var lid = bag.Part(Level11Paintings.BagLid);
        var mounted = new[] { bag.Part(Level11Paintings.KnobForDown).Says(Remark(1)).Hidden(), bag.Part(Level11Paintings.KnobForUp).Says(Remark(1)).Hidden() };
        script.BG3PinSolvingClue = bag.Area("in which order", 280, 440, 700, 200).Says(Remark(1)).Object;
        var places = new[] { stumps.Spot("stump for down", 330, 640, 250, 200), stumps.Spot("stump for up", 680, 640, 250, 200) };
        Action[] found = [script.BG3PinSolvingForGetBag1, script.BG3PinSolvingForGetBag2];
        for (var i = 0; i < 2; i++)
        {
            var knob = mounted[i];
            open.Drop(Knob, places[i]).Says(Remark(20)).Sounds(InterfaceSounds.BrassLatch).Plays(0.4f, clip => clip.Appear(knob)).Hides(places[i]).Shows(knob)
                .Started.Calls(found[i]).Calls(script.BG3PinSolvingForGetBagAllDonetocanSolving);
        }
        open.Automatic().Sounds(HouseSounds.DrawerOpen).Plays(0.6f, clip => clip.Vanish(lid)).Hides(lid).Shows(opened).ThenNext();
        open.Automatic().Shows(stethoscope);

        var pressing = bag.Group("pressing the knobs");
        pressing.Object.Hide();
        knobs = Riddle(4, pressing, new ClaspBoard()).Tips(2, 2);
        knobs.Manager.CanShowSolvingCanvas = true;
        knobs.Manager.OnSolvingOpened.Calls(Hub.ShowAlphaText, "Pell_L11_Rule_Clasp");
        knobs.Manager.OnSolvingCompleted.Calls(script.BG3PinSolvingHasCompleted);
        script.BG3SolvingManager = pressing.Object;
    }

    private void Safe()
    {
        var ajar = cloakroom.Part(Level11Paintings.SafeOpen).Hidden();
        var safe = ZoomShot(25, cloakroom.Area("wall safe", 776, 370, 138, 138), Level11Paintings.WallSafe);
        var listen = Sequence(29, safe);
        var dial = Sequence(36, safe, inOrder: true);
        var box = safe.Collectable(TipBox, Level11Paintings.SafeTipBox).Hidden();
        var door = safe.Part(Level11Paintings.SafeDoor);
        var knob = safe.Part(Level11Paintings.SafeKnob);
        var coughs = safe.Part(Level11Paintings.StethoscopeOnTheSafe).Hidden();
        var listens = safe.Area("door that is listened to", 246, 46, 768, 768).Says("Pell_L11_TurnAndListen").Hidden();
        var grips = Enumerable.Range(1, 3).Select(turn => safe.Area($"knob, turn {turn}", 500, 300, 260, 260).Hidden()).ToArray();
        listen.Drop(Stethoscope, SKRectI.Create(246, 46, 768, 768)).Says(Remark(22)).Sounds(InterfaceSounds.SmallClick).Plays(0.4f, clip => clip.Appear(coughs)).Shows(coughs, listens, grips[0])
            .Started.Calls(Hub.ShowAlphaText, Remark(23));
        dial.Click(grips[0]).Sounds(HouseSounds.GearTurns).Plays(0.7f, clip => Ticks(clip, knob, -70)).Hides(grips[0]).Shows(grips[1]);
        dial.Click(grips[1]).Sounds(HouseSounds.GearTurns).Plays(0.7f, clip => Ticks(clip, knob, 40)).Hides(grips[1]).Shows(grips[2]).Completed.Calls(Hub.ShowAlphaText, "Pell_L11_Warmer");
        dial.Click(grips[2]).Sounds(HouseSounds.GearTurns)
            .Plays(2.8f, clip => Ticks(clip, knob, -110).At(1.2f, Sound(MuseumSounds.Cough).Play).Vanish(coughs, 1.6f, 1.9f).Vanish(knob, 2, 2.7f).Vanish(door, 2, 2.7f).At(2, Sound(HouseSounds.LockOpens).Play))
            .Hides(grips[2], listens, coughs, door, knob).Shows(box, ajar);
        ZoomShot(26, cloakroom.Area("portrait", 964, 190, 184, 260), Level11Paintings.Portrait).Opened.Calls(script.BG3ScrollSolvingClueViewed);

        var tin = Container(4, TipBox, Level11Paintings.Velvet);
        var open = Sequence(31, tin);
        tin.Part(Level11Paintings.PanelTinOpen);
        var card = Empties(TipBox, tin.Collectable(StaffCard, Level11Paintings.PanelStaffCard).Hidden());
        var lid = tin.Part(Level11Paintings.PanelTipBox);
        var asFound = tin.Part(Level11Paintings.PanelTipBoxAsFound);
        open.Automatic().Sounds(HouseSounds.LockOpens).Plays(0.6f, clip => clip.Vanish(lid)).Hides(lid, asFound).Shows(card);
        var wheels = InnerPanel(8, tin.Area("four wheels", 250, 330, 760, 420), Level11Paintings.Velvet);
        pictures = Riddle(5, wheels, new PicturesBoard()).Tips(4, 4).AsFound(asFound);
        pictures.Manager.OnSolvingCompleted.Calls(script.BG3ScrollSolvingHasComplted);
        pictures.Manager.OnSolvingOpened.Calls(Hub.ShowAlphaText, "Pell_L11_Rule_Wheels");
        script.BareWheels = wheels.Area("how to dress them", 70, 50, 1120, 760).Says("Pell_L11_HowToDress").Object;
        script.BG3ScrollsolvingManager = pictures.Manager;
        script.ScrollSolvingState.Hides(wheels.Trigger!);
    }

    private AnimationClip Ticks(AnimationClip clip, Thing knob, float degrees) => clip.Turn(knob.Object, degrees, until: 0.5f).At(0.5f, Sound(HouseSounds.LockNotch).Play);

    /// <summary>A card and four coats open it, in any order.</summary>
    private void DoubleDoor()
    {
        toHall = LeadsOn(cloakroom.Way("to the clock hall", hall, 1206, 340, 300, 440), 0).Sounds(HouseSounds.Footstep1).Hidden();
        var shut = cloakroom.Part(Level11Paintings.DoubleDoor).Says("Pell_L11_DoorWantsCard");
        var behindCoats = cloakroom.Area("door behind the coats", 1206, 342, 300, 432).Says("Pell_L11_DoorBehindCoats");
        Sequence(32, cloakroom.Group("door opens")).Automatic().Sounds(HouseSounds.DoorOpen).Plays(1.4f, clip => clip.Vanish(shut, 0.2f)).Hides(shut).Shows(toHall).Completed.Calls(Hub.ShowAlphaText, "Pell_L11_DoorOpens");

        var green = cloakroom.Part(Level11Paintings.GreenDot).Hidden();
        var reader = ZoomShot(27, cloakroom.Area("card reader", 1600, 476, 82, 130), Level11Paintings.CardReader);
        var (card, dot) = (reader.Part(Level11Paintings.CardInTheReader).Hidden(), reader.Part(Level11Paintings.ReaderGreen).Hidden());
        Sequence(14, reader).Drop(StaffCard, SKRectI.Create(330, 420, 600, 400)).Says(Remark(24)).Sounds(InterfaceSounds.SwitchUp).Plays(0.9f, clip => clip.Appear(card, until: 0.4f).Appear(dot, 0.5f)).Hides(reader).Shows(card, dot, green).ThenCloses()
            .Started.Calls(script.BG3AccesCardDropped);

        var (mixed, atHome) = (cloakroom.Part(Level11Paintings.CoatsBeforeTheDoor), cloakroom.Part(Level11Paintings.CoatsAtHome).Hidden());
        var rail = ZoomShot(28, cloakroom.Area("coat rail", 1160, 170, 380, 490), Level11Paintings.CoatRail);
        rail.Greets(Remark(25));
        coats = Puzzle(2, rail.Area("four coats", 80, 30, 1100, 800), Level11Paintings.CoatRail, new CoatsBoard()).Tips("Pell_L11_Hint_Coats", "Pell_L11_Hint_Coats_2").AgainstTheClock(180, script.OnPuzzleChallangeShown);
        coats.Says(coats.Manager.OnPuzzleOpened, "Pell_L11_Rule_Coats");
        coats.Manager.OnPuzzleCompleted.Calls(script.BG3PuzzleHasCompleted);
        script.PuzzleChallengeScript = coats.Limits;
        script.BG3PuzzleinteractionState.Hides(rail, mixed, behindCoats).Shows(atHome);
    }
}
