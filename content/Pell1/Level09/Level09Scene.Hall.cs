using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Pell1.Level08;
using BrindleCove.Content.Pell1.Level09.Boards;
using BrindleCove.Engine;
using Pell_Common;
using Pell_Common.LevelKit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level09;

// The hall: a picnic basket, a cupboard of a child's height, and glass tubes before a steel door.
public sealed partial class Level09Scene
{
    /// <summary>How much higher the chandelier hangs on its hook.</summary>
    private static readonly Vector2 Raised = new(0, 150);

    private Thing onTheDiver = null!;
    private Puzzle light = null!;
    private Solving child = null!;

    private void Hall()
    {
        Air(hall, AirSounds.Fire);
        LeadsOn(hall.Way("out into the garden", garden, 252, 372, 140, 418), 0).Sounds(HouseSounds.Footstep2);
        Lightning(hall.Part(Level09Paintings.WindowFlash), 6);
        hall.Area("vase", 782, 440, 54, 84).Says(Line(78));
        hall.Area("armchair", 1800, 600, 120, 330).Says(Line(79));
        hall.Area("fire", 590, 620, 200, 180).Says(Line(53));
        hall.Area("painting", 608, 300, 168, 170).Says(Line(54));
        Electricity();
        hall.Collectable(Poker, Level09Paintings.PokerByTheFire);
        PicnicBasket();
        Crate();
        DivingSuit();
        TracesOfAGirl();
        ChildsCupboard();
        Chandelier();
        TapDecoration(hall.Part(Level09Paintings.Sheet).Says(Line(55)), ShakeEffect.ShakeRotation, HouseSounds.Cloth);
    }

    private void PicnicBasket()
    {
        var far = hall.Part(Level09Paintings.BasketOnTheFloor);
        var rack = ZoomShot(18, hall.Area("coat rack", 400, 384, 176, 404), Level09Paintings.CoatRack);
        rack.Area("coats", 100, 0, 1060, 480).Says(Line(80));
        rack.Collectable(Basket, Level09Paintings.BasketUnderTheCoats).Hides(far);

        var basket = InnerPanel(3, Basket, Level09Paintings.VillaPanels).ThenClosesPanel();
        var unlock = Sequence(12, basket);
        var open = basket.Part(Level09Paintings.PanelBasket).Hidden();
        var biscuits = basket.Collectable(Biscuits, Level09Paintings.PanelBiscuits).Hidden();
        var plate = basket.Collectable(TinPlate, Level09Paintings.PanelPlate).Hidden();
        biscuits.Below(plate);
        biscuits.Taken.Calls(script.RemoveBox);
        var shut = basket.Part(Level09Paintings.PanelBasketShut);
        unlock.Drop(TinyKey, SKRectI.Create(330, 180, 600, 620)).Says(Line(18)).Sounds(HouseSounds.KeyInLock)
            .Plays(0.9f, clip => clip.Show(open.Object).Show(biscuits.Holder.Object).Show(plate.Holder.Object).Vanish(shut, 0.3f)).Hides(shut).Shows(open, biscuits, plate);
    }

    private void Crate()
    {
        var opened = hall.Part(Level09Paintings.CrateOpen).Hidden();
        var crate = ZoomShot(19, hall.Area("crate", 318, 800, 254, 146), Level09Paintings.ShipsCrate);
        var lever = Sequence(10, crate);
        var spanner = crate.Collectable(Spanner, Level09Paintings.SpannerInTheStraw).Hidden();
        var key = crate.Collectable(ArchiveKey, Level09Paintings.KeyInTheStraw).Hidden();
        var lid = crate.Framed("on the crate").Part(Level09Paintings.CrateLid);
        var poker = crate.Part(Level09Paintings.PokerBelowTheLid).Hidden();
        lever.Drop(Poker, SKRectI.Create(130, 90, 1000, 740)).Says(Line(16)).Sounds(VillaSounds.Branch).Plays(1.3f, clip => clip
            .Show(spanner.Holder.Object).Show(key.Holder.Object).Appear(poker, until: 0.2f).Turn(lid.Object, 3, 0.3f, 0.6f).Vanish(poker, 0.6f, 0.8f).Move(lid.Object, lid.Object.Box!.Offset + new Vector2(-180, 900), 0.6f, 1.2f, Ease.InQuad))
            .Hides(lid).Shows(spanner, key, opened);
    }

    private void DivingSuit()
    {
        var gone = hall.Part(Level09Paintings.HelmetOpen).Hidden();
        onTheDiver = Monkey(hall, Level09Paintings.ButtonOnTheDiver);
        var suit = ZoomShot(20, hall.Area("diving suit", 1350, 440, 172, 410), Level09Paintings.Helmet);
        var unscrew = Sequence(11, suit);
        var key = suit.Collectable(TinyKey, Level09Paintings.KeyInTheHelmet).Hidden();
        var window = suit.Framed("before the helmet").Part(Level09Paintings.HelmetWindow);
        window.Object.Box!.MovePivot(new(0.5f, 0.5f));
        unscrew.Drop(Spanner, SKRectI.Create(380, 170, 500, 500)).Says(Line(17)).Sounds(HouseSounds.GearTurns).Plays(1.5f, clip => clip
            .Show(key.Holder.Object).Spin(window.Object, 240, 0, 0.9f).Move(window.Object, window.Object.Box.Offset - new Vector2(60, 800), 0.9f, 1.4f, Ease.InQuad))
            .Hides(window).Shows(key, gone);
    }

    /// <summary>A paintbox, and a post with a line for each summer.</summary>
    private void TracesOfAGirl()
    {
        var far = hall.Part(Level09Paintings.PaintboxOnTheSeat);
        var seat = ZoomShot(21, hall.Area("window seat", 1176, 300, 264, 114), Level09Paintings.WindowSeat);
        foreach (var pane in new[] { 150, 482, 802 })
            Rain(seat.Framed($"pane at {pane}", SKRectI.Create(pane, 0, 308, 500)));
        seat.Part(Level09Paintings.Cushions);
        seat.Collectable(Paintbox, Level09Paintings.PaintboxOnTheCushions).Hides(far);
        var paints = InnerPanel(2, Paintbox, Level09Paintings.VillaPanels);
        var unclasp = Sequence(21, paints);
        var colours = paints.Part(Level09Paintings.PanelColours).Hidden();
        var box = paints.Part(Level09Paintings.PanelPaintbox);
        var opens = unclasp.Click(box).Sounds(InterfaceSounds.BrassLatch).Plays(0.6f, clip => clip.Vanish(box).Appear(colours)).Hides(box).Shows(colours);
        opens.Started.Calls(script.SolvingBg_2_1);
        Remark(opens.Started, 38);

        var post = ZoomShot(22, hall.Area("stair post", 824, 606, 70, 320), Level09Paintings.StairPost);
        post.Opened.Calls(script.SolvingBg_2_2);
        post.Greets(Line(37));
    }

    private void ChildsCupboard()
    {
        var (turnedFar, openFar) = (hall.Part(Level09Paintings.CupboardTurned).Hidden(), hall.Part(Level09Paintings.CupboardOpen).Hidden());
        var cupboard = ZoomShot(13, hall.Area("white cupboard", 1196, 500, 152, 312), Level09Paintings.WhiteCupboard).Stays();
        var open = Sequence(9, cupboard);
        cupboard.Area("bear", 270, 330, 240, 230).Says(Line(62));
        cupboard.Area("dolls", 300, 620, 450, 230).Says(Line(63));
        var crank = cupboard.Collectable(Crank, Level09Paintings.CrankOnTheHook).Hidden();
        var door = cupboard.Group("door");
        door.Part(Level09Paintings.CupboardDoor);
        var back = door.Part(Level09Paintings.SlateBack).Hidden();
        var slate = door.Part(Level09Paintings.SlateFront);
        foreach (var side in new[] { back, slate })
            side.Object.Box!.MovePivot(new(0.5f, 0.5f));
        var plate = ZoomShot(23, cupboard.Area("lock of the cupboard", 400, 230, 460, 350).Hidden(), LockGrounds.Slate);
        // It turns round on its string.
        Remark(open.Click(slate).Sounds(InterfaceSounds.WoodKnock).Plays(0.8f, clip => clip
            .Scale(slate.Object, new Vector2(0.05f, 1), 0, 0.4f, Ease.InQuad).Hide(slate.Object, 0.4f).Show(back.Object, 0.4f).Scale(back.Object, new Vector2(0.05f, 1), until: 0).Scale(back.Object, Vector2.One, 0.4f, 0.8f))
            .Hides(slate).Shows(back, plate, turnedFar).Started, 19);
        Remark(open.Automatic().Sounds(HouseSounds.DoorOpen).Plays(0.9f, clip => clip.Show(crank.Holder.Object).Scale(door.Object, new Vector2(0.04f, 1), 0, 0.7f, Ease.InQuad).Move(door.Object, door.Object.Box!.Offset - new Vector2(Level09Paintings.CupboardDoor.Area.Width / 2, 0), 0, 0.7f, Ease.InQuad).Vanish(door, 0.7f, 0.8f)).Hides(door, plate, turnedFar).Shows(crank, openFar).Completed, 40);

        var keypad = new ChildKeypad();
        child = Riddle(3, plate, keypad).Tips(6, 3).Lacks("Pell_L9_NoCode_Child");
        child.Manager.OnSolvingCompleted.Calls(script.SolvingBg_2Completed);
        keypad.Board.OnSideClueViewed.Calls(script.SolvingBg_2SideHint);
        plate.Greets("Pell_L9_NoChild");
        script.Bg_2Solving = keypad.Board;
    }

    /// <summary>Somebody small thinks that it is a swing.</summary>
    private void Chandelier()
    {
        var (high, low) = (hall.Part(Level09Paintings.Chandelier), hall.Part(Level09Paintings.ChandelierLow).Hidden());
        var shines = hall.Part(Level09Paintings.ChandelierLit).Hidden();
        brake.Shows(shines);
        var rider = Monkey(hall, Level09Paintings.ButtonOnTheChandelier).Hidden();
        var chandelier = ZoomShot(15, hall.Area("chandelier", 850, 200, 270, 190).Hidden(), Level09Paintings.LowChandelier);
        chandelier.Collectable(Bulbs, Level09Paintings.LooseBulbs, uses: 2);
        chandelier.Greets(Line(58));
        var ring = hall.Area("ring of the chandelier", 850, 30, 270, 200).Says(Line(23));
        var (place, seat) = (low.Object.Box!.Offset, rider.Object.Box!.Offset);
        // He leaps onto it from the diver's helmet. It goes out as it leaves its hook, and for the two of them the chain is rather long.
        var pull = Sequence(14, ring).Drop(Pole).Says(Line(23)).Refuses(Line(75), Poker).Sounds(HouseSounds.GearTurns).Plays(4.6f, clip =>
        {
            clip.Show(low.Object).Show(rider.Object).Hide(high.Object).Hide(onTheDiver.Object)
                .Move(low.Object, place + Raised, until: 0).Move(rider.Object, seat + new Vector2(452, -150), until: 0)
                .Move(rider.Object, seat + Raised + new Vector2(220, 20), 0.2f, 0.6f).Move(rider.Object, seat + Raised, 0.6f, 0.9f, Ease.InQuad)
                .At(0.2f, Sound(GardenSounds.Chatter).Play).At(1.8f, Sound(GardenSounds.Squeak).Play).At(3, Sound(GardenSounds.Squeak).Play);
            foreach (var (time, opacity) in new[] { (0.9f, 0.2f), (1, 1), (1.1f, 0) })
                clip.Fade(shines.Object, opacity, time, time);
            foreach (var (height, angle, from, until) in new[] { (-100f, -16f, 1.1f, 1.8f), (80, 18, 1.8f, 2.4f), (-54, -14, 2.4f, 3), (26, 10, 3, 3.5f), (0, 0, 3.5f, 3.9f) })
                clip.Move(low.Object, place + new Vector2(0, height), from, until, Ease.InOutSine)
                    .Move(rider.Object, seat + new Vector2(0, height), from, until, Ease.InOutSine).Turn(rider.Object, angle, from, until, ease: Ease.InOutSine);
        }).Hides(ring, high, shines, onTheDiver).Shows(low, rider, chandelier);
        Remark(pull.Started, 24);
        pull.Completed.Calls(script.CollectBulbZs);
    }

    /// <summary>Tubes, a lit eye, and a door that nobody has knocked at for years.</summary>
    private void Electricity()
    {
        var (lamps, outside, shimmer) = (hall.Part(Level09Paintings.WallLamps).Hidden(), hall.Part(Level09Paintings.GardenDoorLit).Hidden(), hall.Part(Level09Paintings.TubesLit).Hidden());
        var (eye, open) = (hall.Part(Level09Paintings.ArchiveEye).Hidden(), hall.Part(Level09Paintings.ArchiveDoorway).Hidden());
        var (closed, aside) = (Hinged(hall, Level09Paintings.ArchiveShut, HallRoom.Archive.Right), Hinged(hall, Level09Paintings.ArchiveAside, HallRoom.Archive.Right));
        var knock = hall.Area("steel door without light", 1614, 346, 188, 444);
        knock.Object.Add<DropRefusal>().Text = Line(59);
        var door = ZoomShot(17, hall.Area("archive door", 1614, 346, 188, 444).Hidden(), Level09Paintings.ArchiveDoor);
        var turn = Sequence(24, door);
        var key = door.Part(Level09Paintings.KeyInTheArchiveDoor).Hidden();
        var unlocks = turn.Drop(ArchiveKey, SKRectI.Create(480, 440, 300, 360)).Says(Line(22)).Sounds(HouseSounds.KeyInLock).Plays(0.9f, clip => clip.Appear(key, until: 0.3f)).Shows(key);
        unlocks.Completed.Calls(script.Bg_2DoorOpen);
        var toArchive = LeadsOn(hall.Way("into the archive", archive, 1640, 372, 136, 418), 0).Sounds(HouseSounds.Footstep1).Hidden();
        toArchive.Clicked.Calls(script.EnterArchive);
        var swing = Sequence(27, hall.Group("steel door swings"));
        var shut = hall.Group("nobody opens");
        var dead = shut.Area("dead eye", 1614, 346, 188, 444).Says(Line(59)).Hidden();
        Remark(swing.Click(knock).Sounds(InterfaceSounds.WoodKnock).Hides(knock).Shows(dead).Started, 43);
        Remark(swing.Automatic().Plays(SwingSeconds, clip =>
        {
            clip.Vanish(eye, 0.8f, 0.9f);
            SwingOpen(clip, closed, open, aside);
        }).Hides(door, knock, eye, closed).Shows(open, aside, toArchive).Completed, 71);

        var dark = hall.Area("dark tubes", 1528, 350, 76, 250).Says(Line(21));
        var tubes = ZoomShot(16, hall.Area("glass tubes", 1528, 350, 76, 250).Hidden(), Level09Paintings.GlassTubes);
        brake.Hides(dark).Shows(tubes, lamps, outside);
        var power = Sequence(26, tubes);
        var lit = tubes.Part(Level09Paintings.TubesOn).Hidden();
        var (off, on) = (tubes.Part(Level09Paintings.TubeSwitchOff), tubes.Part(Level09Paintings.TubeSwitchOn).Hidden());
        var cords = tubes.Area("cords", 150, 60, 750, 740).Hidden();
        power.Click(off).Sounds(HouseSounds.LampOn).Hides(off).Shows(on).ThenNext();
        power.Automatic().Sounds(HouseSounds.Sparks).Plays(0.9f, clip =>
        {
            foreach (var (time, opacity) in new[] { (0f, 0f), (0.1f, 1), (0.2f, 0.1f), (0.45f, 0.9f), (0.55f, 0) })
                clip.Fade(lit.Object, opacity, time, time);
            clip.Show(lit.Object).Fade(lit.Object, 0, until: 0.9f);
        }).Shows(cords);
        power.Automatic().Sounds(VillaSounds.Current).Plays(1.5f, clip => clip.Appear(lit, until: 0.5f)).Hides(tubes, knock, shut, cords).Shows(lit, eye, door, shimmer).Completed.Calls(script.OpenBg3DoorZs);

        light = Puzzle(1, cords, LockGrounds.Wall, new TubesBoard()).Tips("Pell_L9_Hint_Light", "Pell_L9_Hint_Light_2", TipPages.Light, TipPages.LightWay).AgainstTheClock(180, script.OnPuzzleChallengeShown);
        light.Says(light.Manager.OnPuzzleOpened, "Pell_L9_Hint_Light");
        light.Manager.OnPuzzleCompleted.Calls(script.Puzzle1Completed);
        script.puzzle_1ch = light.Limits;
    }
}
