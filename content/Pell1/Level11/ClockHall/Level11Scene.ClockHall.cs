using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Orvel_Kestrin;
using Pell_Common.LevelKit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level11;

// The hall under the dome, where the lens lies.
public sealed partial class Level11Scene
{
    private Solving jars = null!, swallow = null!, stars = null!;
    private Puzzle snails = null!;
    private Place flight = null!;
    private Thing beamsOnHigh = null!, inTheCase = null!, dome = null!;

    private void ClockHall()
    {
        Air(hall, MuseumSounds.Pendulum);
        LeadsOn(hall.Way("back to the cloakroom", cloakroom, 216, 420, 120, 430), 0).Sounds(HouseSounds.Footstep2);
        hall.Area("same sky", 300, 60, 1320, 300).Says("Pell_L11_DomeIsPaint");
        dome = hall.Area("painted dome", 300, 60, 1320, 300).Says("Pell_L11_DomeIsFar");
        hall.Area("front door", 1704, 430, 130, 440).Says("Pell_L11_FrontDoor");
        TapDecoration(hall.Part(Level11Paintings.GreatPendulum).Says("Pell_L11_GreatPendulum"), ShakeEffect.ShakeRotation, HouseSounds.ShipBell);
        beamsOnHigh = hall.Part(Level11Paintings.BeamsOnHigh);
        inTheCase = hall.Part(Level11Paintings.LensInItsCase);
        var book = ZoomShot(29, hall.Area("visitors' book", 350, 610, 216, 200), Level11Paintings.VisitorsBook);
        Letter(book.Area("sign", 800, 60, 410, 270), "Pell_L11_Sign", width: 360);
        book.Greets(Remark(26));
        book.Area("what visitors wrote", 50, 110, 690, 690).Says("Pell_L11_Visitors");
        book.Collectable(MyNote, Level11Paintings.BookNote).Taken.Calls(script.WriteTheNote);
        hall.Area("clocks in their niches", 290, 470, 260, 100).AlsoTouchedAt(SKRectI.Create(796, 466, 84, 90), SKRectI.Create(1036, 466, 80, 90)).Says("Pell_L11_Three");
        hall.Area("pedestal of the lens", 890, 640, 170, 180).Says("Pell_L11_Pedestal");
        Breakfast();
        Sky();
        var (beams, cage) = Pedestal();
        Case(beams, cage);
        Railing();
        IronCabinet();
        flight.Object.MoveToFront();
    }

    private void Breakfast()
    {
        var sorted = hall.Part(Level11Paintings.JarsInOrder).Hidden();
        var clock = ZoomShot(30, hall.Area("breakfast clock", 566, 460, 226, 350), Level11Paintings.BreakfastClock);
        var serve = Sequence(22, clock);
        var (mixed, inOrder) = (clock.Part(Level11Paintings.MixedJars), clock.Part(Level11Paintings.JarsInTheirOrder).Hidden());
        var bottom = clock.Collectable(JarBottom, Level11Paintings.ClockJarBottom).Hidden();
        bottom.Taken.Calls(Hub.ShowAlphaText, "Pell_L11_JarLikeTheLens");
        var drawer = clock.Part(Level11Paintings.ClockDrawer).Says("Pell_L11_Breakfast");
        var scales = ZoomShot(20, clock.Area("three jars", 170, 250, 920, 330), Level11Paintings.BreakfastClock);
        serve.Automatic().Sounds(HouseSounds.ShipBell).Plays(0.9f, clip => clip.Vanish(mixed, until: 0.1f).Appear(inOrder, until: 0.1f).Vanish(drawer, 0.3f)).Hides(drawer, scales, mixed).Shows(bottom, inOrder, sorted);
        jars = Riddle(6, scales, new JarsBoard()).Tips(5, 5);
        jars.Manager.OnSolvingCompleted.Calls(script.BG4PotSolvingHasCompleted);
        script.UnknownOrder = scales.Area("unknown order", 60, 60, 1140, 760).Says(Remark(1)).Object;
        jars.Manager.OnSolvingOpened.Calls(Hub.ShowAlphaText, "Pell_L11_Rule_Jars");
        script.BG4solvingmanager = jars.Manager;
    }

    private void Case(Place beams, Thing cage)
    {
        var (exchanged, caseGlass) = (hall.Part(Level11Paintings.JarBottomInTheCase).Hidden(), hall.Part(Level11Paintings.GlassOfTheCase));
        var slip = hall.Part(Level11Paintings.SlipOnThePlate).Says("Pell_L11_Slip");
        cage.Object.MoveToFront();
        var glass = ZoomShot(31, hall.Area("lens case", 880, 436, 190, 210), Level11Paintings.LensCase);
        var swap = Sequence(34, glass, inOrder: true);
        var (lens, jar) = (glass.Part(Level11Paintings.CaseLens), glass.Part(Level11Paintings.CaseJarBottom).Hidden());
        lens.Says(Remark(28));
        var pane = glass.Part(Level11Paintings.CasePane);
        var dial = ZoomShot(32, glass.Area("swallow", 480, 540, 300, 300), Level11Paintings.LensCase);
        swap.Automatic().Sounds(HouseSounds.GlassClink).Plays(0.7f, clip => clip.Vanish(pane)).Hides(pane, dial, caseGlass);
        var borrow = swap.Drop(JarBottom, SKRectI.Create(330, 160, 600, 520)).Says(Remark(28)).Sounds(HouseSounds.GlassClink)
            .Plays(1.8f, clip => clip.Vanish(lens, until: 0.4f).Appear(jar, 0.3f, 0.7f).Move(jar.Object, jar.Object.Box!.Offset - new Vector2(0, 26), 1, 1.5f, Ease.InQuad).At(1.4f, Sound(HouseSounds.LockNotch).Play))
            .Hides(glass, lens, inTheCase, beamsOnHigh, slip).Shows(jar, exchanged, beams, cage).ThenCloses(0.2f);
        borrow.Started.Calls(script.BG4DroppedDummyobject).Calls(script.TaskOneCompleted);
        borrow.Completed.Calls(Alarm(cage).Play, "alarm");

        var board = new SwallowBoard();
        swallow = Riddle(7, dial, board).Tips(6, 7);
        swallow.Manager.OnSolvingCompleted.Calls(script.BG4MagnetSolvingCompleted);
        board.Board.NotAllHaveFlown.Calls(Hub.ShowAlphaText, Remark(19));
        script.BG4MagnetCLue = dial.Area("unknown way", 50, 40, 1160, 780).Says(Remark(1)).Object;
        swallow.Manager.OnSolvingOpened.Calls(Hub.ShowAlphaText, "Pell_L11_Rule_Swallow");
        script.Bg4magnetsideSolvingManager = swallow.Manager;
    }

    /// <summary>Two grams too heavy: the hall turns red and jumps, a slip falls off its plate, and the beams come down like a cage.</summary>
    private Animator Alarm(Thing cage)
    {
        var stage = hall.Group("alarm");
        var red = stage.Area("red light", -40, -40, 2000, 1160).Hidden();
        (red.Object.Require<Image>().Colour, red.Object.Require<Image>().TakesHits) = (new(1, 0.06f, 0.1f), false);
        var slip = stage.Part(Level11Paintings.SlipOnThePlate).Hidden();
        var (room, bars, paper) = (hall.Object.Box!.Offset, cage.Object.Box!.Offset, slip.Object.Box!.Offset);
        var plays = stage.Object.Add<Animator>();
        var clip = plays.Clip("alarm", 4).Show(red.Object).Fade(red.Object, 0, until: 0).Show(slip.Object).Fade(cage.Object, 0, until: 0).Move(cage.Object, bars + new Vector2(0, 640), until: 0)
            .At(0.6f, Sound(MuseumSounds.Alarm).Play).Fade(cage.Object, 1, 1.3f, 1.36f).Move(cage.Object, bars, 1.3f, 1.6f, Ease.InQuad).At(1.56f, Sound(HouseSounds.MetalClang).Play)
            .Move(slip.Object, paper - new Vector2(-46, 150), 1.7f, 2.6f, Ease.InOutSine).Turn(slip.Object, 150, 1.7f, 2.6f).Fade(slip.Object, 0, 2.6f, 3).At(2.2f, Hub.ShowAlphaText, Remark(29));
        for (var flash = 0; flash < 3; flash++)
            clip.Fade(red.Object, 0.5f, 0.6f + flash * 0.7f, 0.75f + flash * 0.7f).Fade(red.Object, flash < 2 ? 0.1f : 0, 0.8f + flash * 0.7f, 1.25f + flash * 0.7f);
        clip.Scale(hall.Object, 1.03f, 1.5f, 1.56f);
        for (var jolt = 0; jolt < 6; jolt++)
            clip.Move(hall.Object, room + new Vector2(0, (jolt % 2 == 0 ? -1 : 1) * (14 - jolt * 2)), 1.58f + jolt * 0.07f, 1.64f + jolt * 0.07f, Ease.Linear);
        clip.Move(hall.Object, room, 2, 2.1f).Scale(hall.Object, 1, 2, 2.3f);
        return plays;
    }

    /// <summary>The alarm: red beams round the pedestal. The note is left behind them.</summary>
    private (Place Beams, Thing Cage) Pedestal()
    {
        var cage = hall.Part(Level11Paintings.CageOfBeams).Hidden();
        var golden = hall.Part(Level11Paintings.GoldenMoonlight).Hidden();
        var note = hall.Part(Level11Paintings.NoteOnThePedestal).Hidden();
        var beams = hall.Group("foot of the pedestal");
        beams.Object.Hide();
        var foot = ZoomShot(37, beams.Area("pedestal", 876, 430, 198, 400), Level11Paintings.PedestalFoot);
        foot.Opened.Calls(script.SeePedestal);
        var switchOff = Sequence(25, foot);
        var leave = Sequence(26, foot);
        Thing names = Donors(foot).Hidden();
        var turned = foot.Part(Level11Paintings.AlarmKeyInTheSwitch).Hidden();
        var card = foot.Group("note in its holder");
        Letter(card.Part(Level11Paintings.NoteInItsHolder), "Pell_L11_Note", isHand: true, width: 420);
        var left = ((Thing)card).Hidden();
        var blank = foot.Area("blank plate", 480, 80, 700, 360).Says(Remark(36));
        var bars = foot.Part(Level11Paintings.RedBars);
        var off = switchOff.Drop(AlarmKey, SKRectI.Create(60, 250, 320, 360)).Says(Remark(37)).Sounds(HouseSounds.KeyInLock)
            .Plays(2, clip => clip.Appear(turned, until: 0.4f).At(0.7f, Sound(InterfaceSounds.SwitchDown).Play).Appear(names, 1, 1.9f).Vanish(bars, 0.8f, 1.8f)).Hides(bars, blank, cage).Shows(turned, names, golden);
        off.Started.Calls(script.BG4AlarmOffed);
        off.Completed.Calls(Hub.ShowAlphaText, Remark(38));
        var last = leave.Drop(MyNote, SKRectI.Create(560, 500, 540, 340)).Later().Says(Remark(41)).Sounds(HouseSounds.Paper).Plays(1.6f, clip => clip.Appear(left, until: 0.5f)).Hides(foot).Shows(left, note);
        last.Record.CanShowText = false;
        last.Started.Calls(Hub.ShowAlphaText, Remark(39)).Calls(script.TaskTwoCompleted);
        return (beams, cage);
    }

    /// <summary>Who gave the lens to the museum. It is written in red, so red light hides it.</summary>
    private static Thing Donors(ZoomShot foot)
    {
        var plate = foot.Group("donors");
        var lines = plate.Part(Level11Paintings.NamesOnThePlate);
        for (var i = 0; i < 3; i++)
            lines.Object.Write("", TextStyles.Heading.At(68).Centred(), new(0.76f, 0.1f, 0.14f)).At(Side.Middle, 0, 104 * (1 - i) + 40, 520, 90).Object.Add<LocalizeText>().LocalizationKey = $"Pell_L11_Donor_{i}";
        return plate;
    }

    /// <summary>The dragonfly flies, and the painted sky comes down on the floor, large enough to walk on.</summary>
    private void Sky()
    {
        var shining = hall.Part(Level11Paintings.ShiningSky).Hidden();
        var sky = ZoomShot(34, hall.Area("sky on the floor", 330, 850, 1260, 190).Hidden(), Level11Paintings.SkyOnTheFloor);
        sky.Opened.Calls(script.BG4NumSolveClueRead);
        sky.Area("six pictures", 40, 40, 1180, 780).Says("Pell_L11_HowManyStars");

        flight = hall.Group("flight");
        var night = flight.Area("night", 0, 0, 1920, 1080).Hidden();
        (night.Object.Require<Image>().Colour, night.Object.Require<Image>().TakesHits) = (new(0.03f, 0.05f, 0.2f), false);
        var pictures = Level11Paintings.SkyPictures.Select(picture => flight.Part(picture).Hidden()).ToArray();
        var beam = flight.Part(Level11Paintings.BeamOfTheLens).Hidden();
        var flies = flight.Part(Level11Paintings.FlyingDragonfly).Hidden();
        Sequence(35, flight).Automatic().Sounds(MuseumSounds.Flight).Plays(9.5f, clip =>
        {
            clip.Show(night.Object).Fade(night.Object, 0, until: 0).Fade(night.Object, 0.66f, 0, 1.2f).Fade(night.Object, 0, 8, 9.4f);
            Flies(clip, flies.Object);
            clip.Appear(beam, 4.1f, 4.6f).Vanish(beam, 8, 9).Appear(shining, 6.6f, 8);
            foreach (var (i, picture) in pictures.Index())
            {
                var (home, from) = (picture.Object.Box!.Offset, 4.5f + i * 0.28f);
                clip.Move(picture.Object, home + ClockHallRoom.UpToTheDome(i), until: 0).Scale(picture.Object, 0.12f, until: 0)
                    .Appear(picture, from, from + 0.4f).Move(picture.Object, home, from, from + 2, Ease.InOutSine).Scale(picture.Object, 1, from, from + 2, Ease.InOutSine).Vanish(picture, 7.4f, 8.2f);
            }
        }).Hides([night, beam, flies, dome, .. pictures]).Shows(shining, sky).Completed.Calls(Hub.ShowAlphaText, Remark(32));
    }

    /// <summary>Out of the gap, a round over the hall, and up into the light. It is small there.</summary>
    private static void Flies(AnimationClip clip, SceneObject dragonfly)
    {
        var home = dragonfly.Box!.Offset;       // in the gap of the railing
        (float Until, float X, float Y, float Size, float Turn)[] way =
            [(0.6f, 0, 26, 1, 0), (1.4f, -250, -120, 1.25f, 24), (2.2f, -560, 20, 1, 40), (2.9f, -460, 170, 0.8f, -40), (3.6f, -200, 190, 0.6f, -60), (4.2f, -282, 236, 0.44f, 0)];
        clip.Show(dragonfly).Move(dragonfly, home, until: 0).Scale(dragonfly, 0.9f, until: 0);
        var from = 0.1f;
        foreach (var (until, x, y, size, turn) in way)
        {
            clip.Move(dragonfly, home + new Vector2(x, y), from, until, Ease.InOutSine).Scale(dragonfly, size, from, until).Turn(dragonfly, turn, from, until);
            from = until;
        }
    }

    private void Railing()
    {
        hall.Area("stair", 1130, 430, 240, 340).Says("Pell_L11_Stair");
        var rail = ZoomShot(33, hall.Area("gallery", 1120, 300, 264, 130).AlsoTouchedAt(new(1130, 600, 1250, 770), new(1180, 500, 1320, 600), new(1240, 430, 1372, 500)), Level11Paintings.Gallery);
        rail.Greets(Remark(31));
        var waits = rail.Part(Level11Paintings.DragonflyInTheGap).Hidden();
        Sequence(33, rail).Drop(Flier, SKRectI.Create(400, 400, 460, 440)).Says(Remark(31)).Refuses("Pell_L11_LensAlone", Lens).Sounds(MuseumSounds.Wings)
            .Plays(1.5f, clip => clip.Appear(waits, until: 0.3f).Move(waits.Object, waits.Object.Box!.Offset + new Vector2(0, 360), 0.7f, 1.5f, Ease.InQuad)).Hides(rail, waits).ThenCloses(0.1f).Started.Calls(script.LetTheDragonflyFly);
    }

    private void IronCabinet()
    {
        var (ajar, empty) = (hall.Part(Level11Paintings.CabinetOpen).Hidden(), hall.Part(Level11Paintings.CabinetEmpty).Hidden());
        var wheels = ZoomShot(35, hall.Area("cabinet", 1436, 430, 190, 376), Level11Paintings.Cabinet);
        wheels.Opened.Calls(script.SeeStarLock);
        var keypad = new StarKeypad();
        stars = Riddle(8, wheels, keypad).Tips(8, 8).Lacks("Pell_L11_NoCode_Stars");
        stars.Manager.OnSolvingCompleted.Calls(script.BG4NumsolvingHasCompleted);
        script.BG4NumberSolving = keypad.Board;

        var open = hall.Group("open cabinet");
        open.Object.Hide();
        var slate = ZoomShot(36, open.Area("slate with snails", 1436, 430, 190, 376), Level11Paintings.Slate);
        slate.Opened.Calls(script.SeeSnails);
        var turn = Sequence(24, slate);
        var key = slate.Collectable(AlarmKey, Level11Paintings.HookAlarmKey).Hidden().Shows(empty);
        var board = slate.Part(Level11Paintings.SlateBoard);
        turn.Automatic().Sounds(HouseSounds.DoorOpen).Plays(0.8f, clip => clip.Show(key.Holder.Object).Vanish(board)).Hides(board).Shows(key);
        var shells = slate.Area("four snails", 90, 40, 1080, 780);
        var crawl = new SnailsBoard();
        snails = Puzzle(3, shells, Level11Paintings.Slate, crawl).Tips("Pell_L11_Hint_Snails", "Pell_L11_Hint_Snails_2");
        snails.Says(snails.Manager.OnPuzzleOpened, "Pell_L11_Rule_Snails");
        crawl.Board.Stranded.Calls(snails.Manager.CallForReset);
        snails.Manager.OnPuzzleCompleted.Calls(script.BG4PuzzleHasCompleted);
        script.Bg4PuzzleHasCompleted.Hides(shells);
        script.Bg4numSolved.Hides(wheels).Shows(open, ajar);
    }
}
