using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Pell1.Level07.Boards;
using BrindleCove.Content.Pell1.Level07.CloseUps;
using BrindleCove.Engine;
using Pell_Common.LevelKit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07;

// The gatehouse: a door with four ears. Each noise keeps one of them up.
public sealed partial class Level07Scene
{
    private const int WindowEar = 0, TapEar = 1, ClockEar = 2, PorterEar = 3;

    private Thing intoControl = null!, cord = null!;
    private Solving earLock = null!;

    private void Gatehouse()
    {
        Dust(gatehouse, 420, 240, 960, 660);
        TapDecoration(gatehouse.Part(Level07Paintings.Kettle).Says("Pell_L7_Kettle"), ShakeEffect.Shakeposition, HouseSounds.Cloth);
        TapDecoration(gatehouse.Part(Level07Paintings.Slippers).Says("Pell_L7_Slippers"), ShakeEffect.Shakeposition, HouseSounds.Cloth);
        gatehouse.Area("radiator", 1060, 620, 180, 230).Says("Pell_L7_Radiator");
        var box = EarBox();
        gatehouse.Area("shut card reader", 1646, 440, 100, 182).Clicked.Calls(script.TellOfTheReader);
        var listens = gatehouse.Group("card reader that listens");
        listens.Object.Hide();
        CardReader(listens);
        script.EarsAgree.Hides(box).Shows(listens, gatehouse.Part(Level07Paintings.EarBoxOpen).Hidden(), gatehouse.Part(Level07Paintings.ReaderReady).Hidden());
        SteelDoor();
        BangingWindow();
        DrippingTap();
        CuckooClock();
        Porter();
        SheepPicture();
    }

    private void SteelDoor()
    {
        intoControl = LeadsOn(gatehouse.Way("into the control room", control, 1392, 330, 226, 526), 0).Hidden();
        intoControl.Clicked.Calls(script.CutSceneInvoke);
        var (open, leaf) = (gatehouse.Part(Level07Paintings.GatehouseDoorOpen).Hidden(), gatehouse.Part(Level07Paintings.GatehouseDoorLeaf).Hidden());
        leaf.Object.Box!.MovePivot(new(0.06f, 0.5f));
        var door = gatehouse.Area("steel door", 1392, 236, 226, 620);
        door.Clicked.Calls(script.BG1ElectricityDoor);
        Sequence(5, gatehouse.Group("steel door opens")).Automatic().Sounds(HouseSounds.DoorOpen).Plays(2, clip => clip
            .Appear(open, until: 0).Appear(leaf, until: 0).Scale(leaf.Object, Vector2.One, until: 0.3f).Scale(leaf.Object, new Vector2(0.13f, 1), 0.3f, 1.7f, Ease.InOutSine).Vanish(leaf, 1.7f, 1.8f)).Hides(door).Shows(intoControl, open);
    }

    /// <summary>The shutter goes up once nobody listens.</summary>
    private ZoomShot EarBox()
    {
        gatehouse.Area("ear box, open", 1264, 420, 104, 186).Says("Pell_L7_EarsAgree");
        var box = ZoomShot(1, gatehouse.Area("ear box", 1264, 420, 104, 186), Level07Paintings.EarBox);
        var lift = Sequence(6, box);
        var opening = SKRectI.Round(CloseUps.EarBox.Opening);
        var wheels = ZoomShot(3, box.Area("wheels in the ear box", opening).Hidden(), Level07Paintings.EarBox);
        var shutter = box.Shutter(Level07Paintings.EarShutter);
        lift.Click(shutter).Sounds(HouseSounds.GearTurns).Plays(0.8f, clip => clip.Raise(shutter)).Hides(shutter).Shows(wheels);
        var keypad = new EarKeypad();
        earLock = Riddle(0, wheels, keypad, tips: 0).Lacks("Pell_L7_NoCode_Sheep");
        keypad.Board.OnCompleted.Calls(script.SolvingCompletedBG1);
        script.SolvingBG1 = keypad.Board;
        for (var ear = PorterEar; ear >= WindowEar; ear--)
            Ear(ear, box, opening);
        return box;
    }

    /// <summary>It folds in the room, where the player can see it.</summary>
    private void Ear(int ear, ZoomShot box, SKRectI shutter)
    {
        var (up, down) = (gatehouse.Part(Level07Paintings.EarUp[ear]), gatehouse.Part(Level07Paintings.EarDown[ear]).Hidden());
        var (near, lies) = (box.Part(Level07Paintings.BoxEarUp[ear]), box.Part(Level07Paintings.BoxEarDown[ear]).Hidden());
        var listens = box.Area($"shutter, ear {ear}", shutter).Says(Line(ear));
        Sequence(40 + ear, gatehouse.Group($"ear {ear} folds")).Automatic().Sounds(InterfaceSounds.BrassLatch).Plays(0.8f, clip => clip.Vanish(up, 0.1f, 0.5f).Appear(down, 0.3f, 0.7f))
            .Hides(up, near, listens).Shows(down, lies).Completed.Calls(script.TellOfEars);
        var twitches = Always(up, 4 + ear * 0.7f);
        up.Object.Box!.MovePivot(new(0.5f, 0));
        foreach (var (angle, until) in new[] { (0f, 3f), (7, 3.1f), (-5, 3.3f), (0, 3.5f) })
            twitches.Turn(up.Object, angle, until: until, ease: Ease.InOutSine);
    }

    private void CardReader(Place wall)
    {
        var reader = ZoomShot(2, wall.Area("card reader", 1646, 440, 100, 182), Level07Paintings.Reader);
        var insert = Sequence(0, reader);
        var card = reader.Part(Level07Paintings.ReaderCard).Hidden();
        var (place, flap) = (card.Object.Box!.Offset, reader.Part(Level07Paintings.ReaderFlap));
        insert.Drop(PorterCard, SKRectI.Round(Reader.Slot.Shrink(-70))).Says(Line(9)).Sounds(HouseSounds.LockNotch).Plays(1.2f, clip => clip
            .Appear(card, until: 0.1f).Move(card.Object, place - new Vector2(0, 54), 0.1f, 0.4f).Move(card.Object, place, 0.8f, 1.1f).Vanish(card, 1.12f, 1.2f)).Hides(reader).ThenCloses(0.3f).Started.Calls(script.BG1DoorAnimation);
        insert.Automatic().Sounds(HouseSounds.LockOpens).Plays(0.7f, clip => clip.Vanish(flap, 0.3f)).Hides(flap);
    }

    private void BangingWindow()
    {
        gatehouse.Area("river", 214, 196, 174, 258).Says("Pell_L7_River");
        var leaf = gatehouse.Part(Level07Paintings.WindowLeaf).Object;
        var shut = gatehouse.Part(Level07Paintings.WindowLeaf).Hidden();
        leaf.Box!.MovePivot(new(0, 0.5f));
        Always(new(gatehouse, leaf), 3).Scale(leaf, Vector2.One, until: 0).Scale(leaf, new Vector2(0.36f, 1), 0.3f, 1.7f, Ease.InOutSine).Scale(leaf, Vector2.One, 1.8f, 2, Ease.InQuad)
            .At(2, Sound(ClinicSounds.Slam).Play).Scale(leaf, new Vector2(0.86f, 1), 2, 2.3f).Scale(leaf, Vector2.One, 2.3f, 2.6f, Ease.InQuad);
        var banging = gatehouse.Area("banging window", 196, 180, 210, 290);
        Sequence(4, gatehouse.Group("window")).Click(banging).Sounds(HouseSounds.LockNotch).Hides(banging, new(gatehouse, leaf)).Shows(shut).Started.Calls(script.FoldEar, WindowEar);
    }

    private void DrippingTap()
    {
        gatehouse.Area("sink", 214, 530, 200, 220).Says("Pell_L7_QuietTap");
        var drop = gatehouse.Part(Level07Paintings.Drop);
        Drips(drop, 34);
        var thread = gatehouse.Part(Level07Paintings.WoolOnTheTap).Hidden();
        var basket = ZoomShot(0, gatehouse.Area("knitting basket", 900, 800, 180, 140), Level07Paintings.Basket);
        basket.Area("wool at work", 260, 130, 760, 570).Says("Pell_L7_OtherWool");
        basket.Collectable(Wool, Level07Paintings.BasketWool).Hides(gatehouse.Part(Level07Paintings.WoolInTheBasket));

        var sink = ZoomShot(4, gatehouse.Area("dripping tap", 214, 530, 200, 220), Level07Paintings.Tap);
        sink.Area("soap", 900, 590, 220, 130).Says("Pell_L7_Soap");
        sink.Area("handle of the tap", 440, 50, 280, 110).Says("Pell_L7_TapHandle");
        var tie = Sequence(1, sink);
        var near = sink.Part(Level07Paintings.TapDrop);
        Drips(near, 200);
        var wool = sink.Part(Level07Paintings.TapWool).Hidden();
        tie.Drop(Wool, SKRectI.Create(560, 320, 270, 260)).Says(Line(4)).Refuses(Line(33), Nightcap).Refuses("Pell_L7_NotForTheTap").Sounds(HouseSounds.Cloth).Plays(0.9f, clip => clip.Appear(wool, 0.1f).Vanish(near, until: 0.3f))
            .Hides(sink, near, drop).Shows(wool, thread).ThenCloses(0.7f).Started.Calls(script.FoldEar, TapEar);
    }

    private void CuckooClock()
    {
        gatehouse.Collectable(Nightcap, Level07Paintings.NightcapOnTheStand);
        var cap = gatehouse.Part(Level07Paintings.NightcapOnTheClock).Hidden();
        gatehouse.Area("clock in its cap", 556, 200, 140, 230).Says("Pell_L7_QuietClock");
        var clock = gatehouse.Area("cuckoo clock", 556, 200, 140, 230);
        var ticks = clock.Object.AddChild("ticks").Add<AudioSource>();
        (ticks.Clip, ticks.Loops, ticks.PlaysWhenEnabled, ticks.FadeSeconds) = (Use(AirSounds.Clock), true, true, 0.3f);
        Sequence(2, clock).Drop(Nightcap).Says(Line(5)).Refuses("Pell_L7_NotForTheClock").Sounds(HouseSounds.Cloth).Plays(0.6f, clip => clip.Appear(cap)).Hides(clock).Shows(cap).Started.Calls(script.FoldEar, ClockEar);
    }

    /// <summary>He sneezes, smacks his lips and turns over.</summary>
    private void Porter()
    {
        var pillow = SKRectI.Create(726, 684, 150, 84);
        gatehouse.Area("torn pillow", pillow).Says("Pell_L7_Pillow");
        gatehouse.Collectable(Feather, Level07Paintings.FeatherInThePillow).AlsoTouchedAt(pillow);
        var quiet = gatehouse.Part(Level07Paintings.PorterQuiet).Hidden();
        gatehouse.Area("quiet porter", 730, 300, 280, 260).Says("Pell_L7_QuietPorter");
        var booth = ZoomShot(5, gatehouse.Area("porter's window", 730, 300, 280, 260), Level07Paintings.PorterWindow);
        booth.Area("slot below the glass", 740, 620, 320, 64).Says("Pell_L7_PorterSlot");
        var tickle = Sequence(3, booth);
        var (asleep, turned) = (booth.Part(Level07Paintings.PorterAsleep), booth.Part(Level07Paintings.PorterTurned).Hidden());
        booth.Part(Level07Paintings.SpeakingRing);
        var breath = booth.Part(Level07Paintings.PorterBreath);
        Always(breath, 3.2f).Fade(breath.Object, 0, until: 0.9f).Fade(breath.Object, 1, 1, 1.9f).Fade(breath.Object, 0, 2.2f, 3).At(0.1f, Sound(ClinicSounds.Snore).Play);
        var feather = booth.Part(Level07Paintings.TicklingFeather).Hidden();
        var card = booth.Collectable(PorterCard, Level07Paintings.PortersCard, uses: 2).Hidden();
        var sneeze = booth.Part(Level07Paintings.PorterSneezes).Hidden();
        var place = feather.Object.Box!.Offset;
        var nose = tickle.Drop(Feather, SKRectI.Create(520, 250, 220, 220)).Says(Line(6)).Refuses(Line(29), Nightcap).Refuses(Line(36)).Sounds(HouseSounds.Cloth).Hides(breath, asleep).Shows(turned, card, quiet);
        nose.Plays(4.4f, clip =>
        {
            clip.Appear(feather, until: 0.2f);
            for (var i = 0; i < 6; i++)
                clip.Move(feather.Object, place + new Vector2(i % 2 == 0 ? -14 : 16, i % 2 * 16 - 8), 0.2f + i * 0.2f, 0.4f + i * 0.2f, Ease.InOutSine);
            // A deep breath, and out with it. Then he turns to the wall.
            clip.Vanish(feather, 1.7f, 1.9f).Scale(asleep.Object, Vector2.One, until: 1.4f).Scale(asleep.Object, 0.93f, 1.4f, 2.1f, Ease.InOutSine).Scale(asleep.Object, 1.06f, 2.1f, 2.2f, Ease.InQuad)
                .At(2.14f, Sound(ClinicSounds.Puff).Play).Appear(sneeze, 2.16f, 2.22f).Vanish(sneeze, 2.7f, 3.3f).Scale(asleep.Object, Vector2.One, 2.3f, 2.8f).Scale(asleep.Object, new Vector2(0.3f, 1), 2.8f, 3.2f, Ease.InQuad).Vanish(asleep, 3.1f, 3.25f)
                .Appear(turned, 3.1f, 3.25f).Scale(turned.Object, new Vector2(0.3f, 1), until: 3.15f).Scale(turned.Object, Vector2.One, 3.15f, 3.6f)
                .Appear(card, 3.7f, 4.1f).At(3.7f, Sound(HouseSounds.Paper).Play)
                .Scale(breath.Object, 1, until: 1.3f).Scale(breath.Object, 0, 1.3f, 1.4f).At(2.9f, Hub.ShowAlphaText, "Pell_L7_Dumplings");
        });
        nose.Started.Calls(script.FoldEar, PorterEar);
    }

    /// <summary>Three white, five black, two spotted. The fence clicks at each jump.</summary>
    private void SheepPicture()
    {
        var picture = ZoomShot(6, gatehouse.Area("sheep picture", 1052, 206, 224, 170), Level07Paintings.SheepPicture).Stays();
        var meadow = picture.Framed("meadow", CloseUps.SheepPicture.Meadow);
        cord = picture.Part(Level07Paintings.SheepCord).Touchable();
        var jumps = meadow.Object.Add<Animator>();
        var clip = jumps.Clip("jumps", 11.6f);
        var waits = Vector2.Zero;
        var time = 0.3f;
        foreach (var (kind, count) in new[] { (0, 3), (1, 5), (2, 2) })
        {
            SceneObject[] sheep = [meadow.Part(Level07Paintings.FeltSheep[kind]).Object, meadow.Part(Level07Paintings.FeltSheep[kind]).Object];
            var start = sheep[0].Box!.Offset - new Vector2(330, 0);
            var isFirst = kind == 0;
            if (isFirst)       // one waits before the fence, as the picture on the wall shows it
                waits = sheep[0].Box!.Offset;
            sheep[1].Box!.Offset = start;
            sheep[0].Box!.Offset = isFirst ? waits : start;
            for (var i = 0; i < count; i++, time += 0.72f)
                clip.Move(sheep[i % 2], isFirst && i == 0 ? waits : start, time, time).Move(sheep[i % 2], start + new Vector2(380, 20), time, time + 0.4f, Ease.Linear)
                    .Move(sheep[i % 2], start + new Vector2(620, CloseUps.SheepPicture.Leap), time + 0.4f, time + 0.7f).Move(sheep[i % 2], start + new Vector2(860, 0), time + 0.7f, time + 1, Ease.InQuad)
                    .Move(sheep[i % 2], start + new Vector2(1240, 0), time + 1, time + 1.36f, Ease.Linear).At(time + 0.7f, Sound(InterfaceSounds.WoodKnock).Play);
            time += 0.9f;
            if (isFirst)
                clip.Move(sheep[0], start, 10.2f, 10.2f).Move(sheep[0], waits, 10.2f, 11.3f, Ease.OutQuad);
        }
        cord.Sounds(HouseSounds.Cloth).Clicked.Calls(jumps.Play, "jumps").Calls(script.ClueViewed);
    }
}
