using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_12;
using Pell_Common.Pell_Level_12.Solving_2;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12;

// Red light, a photo as tall as a man, plates of all pages but one, and all that is loud, laid in wool.
public sealed partial class Level12Scene
{
    private const int PhotoFromNear = 7;

    private Thing magnifier = null!, notice = null!, bars = null!, lightOff = null!;
    private Solving strips = null!, plateLock = null!;

    private void Darkroom()
    {
        Air(darkroom, LibrarySounds.Drops);
        LeadsOn(darkroom.Way("back to the treasury", treasury, 196, 240, 60, 560), 90);
        RedLamp();
        BookLift();
        PictureOnTheWall();
        Projector();
        PlateCabinet();
        BarredCupboard();
        PaddedCupboard();
        TheBell();
    }

    /// <summary>It blinks, then rests.</summary>
    private void RedLamp()
    {
        var lamp = darkroom.Part(Level12Paintings.RedLamp).Sounds(InterfaceSounds.SmallClick).Says("Pell_L12_RedLamp");
        lamp.Clicked.Calls(script.redlightblink);
        (script.redlightblinktrigger, script.redlightoff) = (lamp.Object.Add<Animator>(), lamp.Object.AddChild("rest").Add<Animator>());
        var blink = script.redlightblinktrigger.Clip("1", 2.4f);
        for (var i = 0; i < 4; i++)
            blink.Fade(lamp.Object, 0.35f, i * 0.6f, i * 0.6f + 0.3f).Fade(lamp.Object, 1, i * 0.6f + 0.3f, i * 0.6f + 0.6f);
        script.redlightoff.Clip("2", 0.4f).Fade(lamp.Object, 1);
        TapDecoration(darkroom.Part(Level12Paintings.WetPrints).Says("Pell_L12_Prints"), ShakeEffect.ShakeRotation, HouseSounds.Paper);
        darkroom.Area("prints on the line", 862, 90, 540, 90).Says("Pell_L12_Prints");
        darkroom.Area("three baths", 290, 674, 552, 54).Says("Pell_L12_Baths");
    }

    private void BookLift()
    {
        var open = darkroom.Part(Level12Paintings.LiftOpen).Hidden();
        var (stuck, hauledUp) = (darkroom.Part(Level12Paintings.LiftWithTheBagTooLow).Hidden(), darkroom.Part(Level12Paintings.LiftWithTheBag).Hidden());
        var lift = ZoomShot(29, darkroom.Area("book lift", 1084, 190, 196, 208), Level12Paintings.BookLift);
        var wind = Sequence(22, lift, inOrder: true);
        var bag = Level12Paintings.BagOnItsBoard;
        var (low, board, high) = (lift.Framed("shaft", LiftView.Shaft).Part(bag, bag.Place.X, bag.Place.Y + LiftView.TooLow), lift.Part(Level12Paintings.BoardOfTheLift).Hidden(), lift.Part(bag).Hidden());
        var lens = lift.Collectable(Lens, Level12Paintings.LensOnTheBag).Hidden().Hides(high, hauledUp);
        lens.Taken.Calls(Hub.ShowAlphaText, "Pell_L12_Bag");
        var oil = lift.Part(Level12Paintings.OilOnTheWorks).Hidden();
        var plate = lift.Part(Level12Paintings.PlateOverTheWorks);
        var crank = lift.Part(Level12Paintings.CrankOnTheLift).Hidden();
        low.Says("Pell_L12_TooLow");
        var hatch = lift.Part(Level12Paintings.HatchOfTheLift);
        wind.Click(hatch).Sounds(HouseSounds.DrawerOpen).Plays(0.8f, clip => clip.Vanish(hatch)).Hides(hatch).Shows(open, stuck);
        wind.Drop(Screwdriver, LiftView.Works).Says(Line(23)).Sounds(HouseSounds.GearTurns).Plays(0.9f, clip => clip.Vanish(plate, 0.4f)).Hides(plate);
        wind.Drop(LampOil, LiftView.Works).Says(Line(24)).Sounds(HouseSounds.WaterDrop).Plays(0.8f, clip => clip.Appear(oil)).Shows(oil);
        wind.Drop(Crank, LiftView.Axle).Says(Line(25)).Sounds(HouseSounds.LockNotch).Plays(0.4f, clip => clip.Appear(crank)).Shows(crank);
        var turned = crank.Object;
        var (axle, metal) = (LiftView.AxleEnd, Level12Paintings.CrankOnTheLift.Area);
        turned.Box!.MovePivot(new((axle.X - metal.Left) / metal.Width, (metal.Bottom - axle.Y) / metal.Height));
        wind.Click(crank).Sounds(LibrarySounds.LiftStops).Plays(2.8f, clip => clip.Spin(turned, 720, until: 2.2f, ease: Ease.InOutSine).Move(low.Object, low.Object.Box!.Offset + new Vector2(0, LiftView.TooLow), 0.2f, 2.2f, Ease.InOutSine)
                .Vanish(low, 2.2f, 2.25f).Show(high.Object, 2.2f).Show(lens.Holder.Object, 2.4f))
            .Hides(low, stuck).Shows(board, high, hauledUp, lens);
    }

    private void PictureOnTheWall()
    {
        var hung = darkroom.Part(Level12Paintings.Picture);
        ZoomShot(27, darkroom.Area("picture", 884, 190, 144, 168), Level12Paintings.WhereThePictureHangs).Collectable(Picture, Level12Paintings.PictureOnItsNail).Hides(hung);
        var frame = Container(3, Picture, Level12Paintings.PicturePanel);
        var unscrew = Sequence(23, frame, inOrder: true);
        var key = frame.Collectable(FlatKey, Level12Paintings.FlatKeyBehindThePicture).Hidden();
        var wire = frame.Collectable(Wire, Level12Paintings.WireBehindThePicture).Hidden().Below(key);
        wire.Taken.Calls(script.RemovePhotoframeinner);
        var back = frame.Part(Level12Paintings.BackOfThePicture);
        var screws = frame.Part(Level12Paintings.ScrewsOfThePicture);
        var loose = frame.Area("loose back", 270, 60, 720, 740).Hidden();
        unscrew.Drop(Screwdriver, Level12Paintings.BackOfThePicture).Says(Line(26)).Sounds(HouseSounds.GearTurns).Plays(1, clip => clip.Turn(screws.Object, 4, until: 0.3f).Vanish(screws, 0.4f)).Hides(screws).Shows(loose);
        unscrew.Click(loose).Sounds(InterfaceSounds.WoodKnock).Plays(0.7f, clip => clip.Show(key.Holder.Object).Show(wire.Holder.Object).Vanish(back)).Hides(loose, back).Shows(key, wire);
    }

    private static readonly Painting[] glowing = [Level12Paintings.OldLampGlows, Level12Paintings.ClampsHum, Level12Paintings.RoundLampGlows, Level12Paintings.LongLampGlows];

    private void Projector()
    {
        var (red, white, beam) = (darkroom.Part(Level12Paintings.RedCone).Hidden(), darkroom.Part(Level12Paintings.WhiteCone).Hidden(), darkroom.Part(Level12Paintings.WhiteCone).Hidden());
        darkroom.Area("bare wall", SKRectI.Ceiling(DarkroomRoom.PhotoWall)).Says("Pell_L12_BareWall");
        var onWall = darkroom.Part(Level12Paintings.PhotoOnTheWall).Hidden();
        onWall.Clicked.Calls(Hub.InnerPanelManager!.OpenNewInnerPanel, PhotoFromNear);
        script.lights_On = onWall.Object;

        var projector = ZoomShot(26, darkroom.Area("projector", 876, 434, 254, 336), Level12Paintings.Projector);
        var fit = Sequence(31, projector);
        var dark = projector.Area("dark glass", ProjectorView.Bed).Says(Line(28));
        script.phototext = dark.Object.Require<OnClickShowText>();
        var shines = projector.Part(Level12Paintings.GlassGlows).Hidden();
        var bare = projector.Group("glass without strips");
        var glass = bare.Area("glowing glass", ProjectorView.Bed).Hidden();
        var photo = projector.Collectable(Photo, Level12Paintings.PhotoTakenUp).Hidden();
        photo.Taken.Calls(script.ShowTaskThreeCompleted);
        Thing[] parts = [.. new[] { Level12Paintings.LensInTheTube, Level12Paintings.WireInTheClamps, Level12Paintings.RoundLampInItsSocket, Level12Paintings.LongLampInItsSocket }.Select(part => projector.Part(part).Hidden())];
        var laid = Level12Paintings.StripsOnTheGlass.Select(strip => projector.Part(strip).Hidden()).ToList();
        var switches = projector.Group("switches");
        // Nothing is missing any more: she switches it on herself, and it stays so.
        var light = projector.Group("light that stays");
        light.Object.Hide();
        light.Part(Level12Paintings.SwitchOff).Says("Pell_L12_StaysOn");
        foreach (var part in glowing)
            light.Part(part);
        script.BG4PhotoCompleteArea.Hides(dark, switches, red, white).Shows(shines, glass, light, beam);
        script.LightIsOn.Calls(Sound(HouseSounds.LampOn).Play);
        var bed = projector.Group("strips on the glass");
        bed.Object.Hide();

        fit.Drop(Lens, ProjectorView.Tube).ThenNext().Sounds(HouseSounds.GlassClink).Plays(0.5f, clip => clip.Appear(parts[0])).Shows(parts[0]).Started.Calls(script.photo1);
        fit.Automatic().Sounds(HouseSounds.GearTurns).Plays(0.8f, clip => clip.Turn(parts[0].Object, 8, until: 0.5f).Turn(parts[0].Object, 0, 0.5f));
        fit.Drop(Wire, ProjectorView.Clamps).Sounds(HouseSounds.Sparks).Plays(0.5f, clip => clip.Appear(parts[1])).Shows(parts[1]).Started.Calls(script.photo4);
        fit.Drop(RoundLamp, ProjectorView.RoundSocket).Refuses("Pell_L12_OtherSocket", LongLamp).ThenNext().Sounds(HouseSounds.GlassClink).Plays(0.5f, clip => clip.Appear(parts[2])).Shows(parts[2]).Started.Calls(script.photo2);
        fit.Automatic();
        fit.Click(glass).Later().Says("Pell_L12_InMyCoat").Plays(LevelManager_12.LaySeconds, clip =>
        {
            foreach (var (i, strip) in laid.Index())
                clip.Appear(strip, 0.1f + i * 0.4f, 0.35f + i * 0.4f).At(0.1f + i * 0.4f, Sound(HouseSounds.Paper).Play);
            clip.Show(bed.Object, LevelManager_12.LaySeconds);
        }).Hides(bare).Shows(bed).Started.Calls(script.AllbjectHasDroped);
        fit.Automatic().Hides([bed, .. laid]).Shows(photo);
        fit.Drop(LongLamp, ProjectorView.LongSocket).Refuses("Pell_L12_OtherSocket", RoundLamp).Sounds(HouseSounds.GlassClink).Plays(0.5f, clip => clip.Appear(parts[3])).Shows(parts[3]).Started.Calls(script.photo3);
        Switches(projector, switches, Strips(projector, bed), red, white);

        var look = InnerPanel(PhotoFromNear, Photo, Level12Paintings.PhotoPanel);
        var animals = look.Part(Level12Paintings.AnimalsFromNear).Hidden();
        magnifier = look.Part(Level12Paintings.Magnifier).Touchable().AlsoTouchedAt(SKRectI.Create(70, 140, 870, 576));
        magnifier.Clicked.Calls(script.Finalsolvingclueviewed_2).Calls(Hub.ShowAlphaText, Line(36));
        script.LookCloser.Hides(magnifier).Shows(animals);
    }

    private photomanager Strips(ZoomShot projector, Place bed)
    {
        var board = new StripsBoard();
        strips = Riddle(4, bed, board).Tips(5, 4);
        board.Board.Onclick = false;        // the script lets them be moved
        script.photomanager = board.Board;
        script.photosolving = strips.Manager;
        strips.Manager.OnSolvingOpened.Calls(Hub.ShowAlphaText, "Pell_L12_How_Strips");
        strips.Manager.OnSolvingSideHint.Calls(script.SolvingSideHint);
        strips.Manager.OnSolvingCompleted.Calls(script.AftercompletedPhotosolving);
        script.SolvingPhoto = bed.Part(Level12Paintings.PhotoInSmall).Hidden().Object;
        return board.Board;
    }

    private void Switches(ZoomShot projector, Place switches, photomanager light, Thing red, Thing white)
    {
        var (on, off) = (switches.Part(Level12Paintings.SwitchOn).Sounds(HouseSounds.LampOn), switches.Part(Level12Paintings.SwitchOff).Sounds(HouseSounds.LampOn).Hidden());
        on.Clicked.Calls(light.TapandShowLight).Calls(script.SayWhatLightLacks);
        off.Clicked.Calls(light.Turnof);
        lightOff = off;
        Thing[] glow = [.. glowing.Select(part => switches.Part(part).Hidden())];
        light.StateBulp1.Hides(on).Shows(off, glow[0], red);
        light.WireDragged.Shows(glow[1]);
        light.StateBulb2.Shows(glow[2]);
        light.StateBulb3.Shows(glow[3]);
        light.allbulb.Hides(red).Shows(glow[2], glow[3], white);
        light.TurnofAll.Hides([off, .. glow, red, white]).Shows(on);
        foreach (var step in new[] { 2, 3, 7 })
            Step(31, step).Record.LocalizationText = Line(30);
    }

    private void PlateCabinet()
    {
        var open = darkroom.Part(Level12Paintings.PlatesOpen).Hidden();
        var cabinet = ZoomShot(28, darkroom.Area("plate cabinet", 1166, 464, 196, 358), Level12Paintings.Plates);
        var slide = Sequence(27, cabinet);
        var foot = cabinet.Collectable(Bell, Level12Paintings.FootInSlotFour).Hidden();
        var front = cabinet.Part(Level12Paintings.LockOnThePlates);
        var asFound = cabinet.Part(Level12Paintings.PlateWheelsAsFound);
        var wheels = ZoomShot(31, cabinet.Area("plate lock", PlatesView.Lock), Level12Paintings.Plates);
        wheels.Greets(Line(41));
        slide.Automatic().Sounds(HouseSounds.DrawerOpen).Plays(1.1f, clip => clip.Show(foot.Holder.Object).Vanish(front, 0.3f)).Hides(wheels, front, asFound).Shows(foot, open).Started.Calls(Hub.ShowAlphaText, Line(33));
        var keypad = new PlateKeypad();
        plateLock = Riddle(3, wheels, keypad).Tips(7, 3).Lacks("Pell_L12_NoCode_Plate", "Pell_L12_NoCode_Photo").AsFound(asFound);
        keypad.Board.OnCompleted.Calls(script.AftercompletedFinalNumSolving);
        keypad.Board.OnSideClueViewed.Calls(Hub.AddCustomStringToSaveData, "Number Solving 2 Side Clue Viewed");
        script.Finalsolving = keypad.Board;
    }

    private void BarredCupboard()
    {
        var (free, barred, openDoor) = (darkroom.Part(Level12Paintings.NoBars).Hidden(), darkroom.Part(Level12Paintings.Bars), darkroom.Part(Level12Paintings.CupboardOfTheFeltKey).Hidden());
        var cupboard = ZoomShot(30, darkroom.Area("barred cupboard", 1384, 284, 176, 198), Level12Paintings.BarredCupboard);
        cupboard.Opened.Calls(script.LookAtBars);
        var unlock = Sequence(28, cupboard, inOrder: true);
        var nest = cupboard.Part(Level12Paintings.NestOfWool).Hidden();
        var key = cupboard.Collectable(FeltKey, Level12Paintings.FeltKeyInItsNest).Hidden();
        bars = cupboard.Part(Level12Paintings.SixBars);
        unlock.Automatic().Sounds(HouseSounds.MetalClang).Plays(0.8f, clip => clip.Vanish(bars)).Hides(bars, barred).Shows(free);
        unlock.Drop(FlatKey, SKRectI.Create(700, 330, 230, 240)).Says(Line(34)).Refuses("Pell_L12_ByHand", Screwdriver).Sounds(HouseSounds.KeyInLock).Plays(0.8f, clip => clip.Appear(nest, 0.3f, 0.6f).Show(key.Holder.Object, 0.5f)).Shows(nest, key, openDoor);
        script.Thirdpuzzleopenbtn = bars.Object;
        bars.Refuses("Pell_L12_ByHand", Screwdriver);

        var board = new BarsBoard();
        var puzzle = Puzzle(3, bars, Level12Paintings.BarredCupboard, board).Tips("Pell_L12_Hint_Bars", "Pell_L12_Hint_Bars_2");
        puzzle.Says(puzzle.Manager.OnPuzzleOpened, "Pell_L12_How_Bars").Manager.OnPuzzleCompleted.Calls(script.Puzzle3skip);
        puzzle.Manager.OnPuzzleStop.Calls(script.puzzlestop);
        puzzle.Manager.OnPuzzleContinue.Calls(script.PuzzleContinue);
        script.Puzzles = [.. board.Moving, .. board.Still];
    }

    private void PaddedCupboard()
    {
        var (within, outside) = (darkroom.Part(Level12Paintings.PaddedOpen).Hidden(), darkroom.Part(Level12Paintings.PaddedDoor));
        var upper = ZoomShot(34, darkroom.Area("upper shelf", 1600, 262, 170, 270).Hidden(), Level12Paintings.UpperShelf);
        upper.Area("drum", 110, 380, 370, 350).Says("Pell_L12_Drum");
        upper.Area("post horn", 790, 400, 360, 330).Says("Pell_L12_PostHorn");
        var lift = Sequence(24, upper);
        var hat = upper.Collectable(WoollenHat, Level12Paintings.HatOnTheShelf).Hidden();
        var blanket = upper.Part(Level12Paintings.BlanketOverTheHeap);
        lift.Click(blanket).Sounds(HouseSounds.Cloth).Plays(0.8f, clip => clip.Show(hat.Holder.Object).Vanish(blanket)).Hides(blanket).Shows(hat);

        var lower = ZoomShot(35, darkroom.Area("lower shelf", 1600, 540, 170, 280).Hidden(), Level12Paintings.LowerShelf);
        lower.Area("trumpet", 50, 350, 250, 380).Says("Pell_L12_Trumpet");
        lower.Area("bag of crisps", 940, 370, 240, 350).Says("Pell_L12_Crisps");
        var open = Sequence(25, lower);
        var spring = lower.Collectable(Spring, Level12Paintings.SpringInTheTin).Hidden();
        var clapper = lower.Collectable(Clapper, Level12Paintings.ClapperInTheTin).Hidden().Below(spring);
        var tin = lower.Part(Level12Paintings.BiscuitTin);
        open.Click(tin).Sounds(HouseSounds.MetalClang).Plays(0.7f, clip => clip.Show(spring.Holder.Object).Show(clapper.Holder.Object).Vanish(tin)).Hides(tin).Shows(spring, clapper);

        var door = ZoomShot(32, darkroom.Area("padded cupboard", 1598, 252, 174, 580), Level12Paintings.PaddedCupboard);
        var keyhole = door.Spot("keyhole in felt", PaddedView.Keyhole);
        Sequence(30, keyhole).Drop(FeltKey).Says(Line(29)).Sounds(HouseSounds.Cloth).Hides(door, outside).Shows(upper, lower, within).ThenCloses().Started.Calls(script.Computer_Clueviewed);
        notice = door.Part(Level12Paintings.NoticeNoise).Touchable();
        notice.Clicked.Calls(script.Computer_Clueviewed).Calls(Hub.ShowAlphaText, Line(38));

        var wool = Container(4, WoollenHat, Level12Paintings.HatPanel);
        var pull = Sequence(26, wool);
        var dome = wool.Collectable(Dome, Level12Paintings.DomeFromTheHat).Hidden();
        dome.Taken.Calls(script.RemoveHelmetglassinner);
        var cap = wool.Part(Level12Paintings.HatOverTheDome);
        pull.Click(cap).Sounds(HouseSounds.Cloth).Plays(0.8f, clip => clip.Show(dome.Holder.Object).Move(cap.Object, cap.Object.Box!.Offset + new Vector2(0, 260)).Vanish(cap, 0.3f)).Hides(cap).Shows(dome);
    }

    /// <summary>The last machine that she puts together, with all her art.</summary>
    private void TheBell()
    {
        foreach (var (one, other) in new[] { (Spring, Clapper), (Spring, Dome), (Clapper, Dome) })
            NotTogether(one, other, "Pell_L12_BellLacksFoot");
        var bell = InnerPanel(5, Bell, Level12Paintings.BellPanel);
        var build = Sequence(32, bell, inOrder: true);
        var (spring, clapper, dome) = (bell.Part(Level12Paintings.SpringOnTheFoot).Hidden(), bell.Part(Level12Paintings.ClapperOnTheFoot).Hidden(), bell.Part(Level12Paintings.DomeOnTheFoot).Hidden());
        var button = bell.Part(Level12Paintings.ButtonOfTheBell).AlsoTouchedAt(Level12Paintings.DomeOnTheFoot.Area).Hidden();
        var rings = new[] { 0, 1, 2 }.Select(_ => bell.Part(Level12Paintings.RingOfSound).Hidden()).ToList();
        var cork = bell.Part(Level12Paintings.CorkOnTheFoot);
        var foot = SKRectI.Create(230, 180, 800, 620);
        build.Click(cork).Sounds(InterfaceSounds.WoodKnock).Plays(0.6f, clip => clip.Move(cork.Object, cork.Object.Box!.Offset + new Vector2(0, 200)).Vanish(cork, 0.2f)).Hides(cork);
        build.Drop(Spring, foot).Says("Pell_L12_Bell_0").Sounds(HouseSounds.LockNotch).Plays(0.5f, clip => clip.Appear(spring)).Shows(spring);
        build.Drop(Clapper, foot).Says("Pell_L12_Bell_1").Sounds(HouseSounds.LockNotch).Plays(0.5f, clip => clip.Appear(clapper)).Shows(clapper);
        build.Drop(Dome, foot).Says("Pell_L12_Bell_2").Sounds(HouseSounds.GlassClink).Plays(0.7f, clip => clip.Appear(dome, until: 0.4f).Appear(button, 0.4f)).Shows(dome, button)
            .Started.Calls(script.BellIsWhole).Calls(Hub.ShowAlphaText, "Pell_L12_RingHere");
        build.Click(button).Sounds(LibrarySounds.DeskBell).Plays(3, clip =>
        {
            var up = button.Object.Box!.Offset;
            clip.Move(button.Object, up - new Vector2(0, 26), until: 0.08f).Move(button.Object, up, 0.08f, 0.3f);
            foreach (var (i, ring) in rings.Index())
                clip.Show(ring.Object).Fade(ring.Object, 0, until: 0).Scale(ring.Object, 0.3f, until: 0).Fade(ring.Object, 0.9f, 0.05f + i * 0.5f, 0.15f + i * 0.5f).Scale(ring.Object, 1.7f, 0.05f + i * 0.5f, 1.6f + i * 0.5f).Fade(ring.Object, 0, 0.8f + i * 0.5f, 1.6f + i * 0.5f);
        }).ThenClosesPanel().Started.Calls(script.ShowTaskFourCompleted).Calls(script.Removefinalmachineinner);
    }
}
