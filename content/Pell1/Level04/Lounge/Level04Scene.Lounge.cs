using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common.Pell_Level_4;

namespace BrindleCove.Content.Pell1.Level04;

// The lounge: the Director, two ways to the key below him, and somebody else's luggage before the door.
public sealed partial class Level04Scene
{
    private Thing think = null!;
    private Puzzle luggage = null!;
    private Solving anglersLock = null!;

    private void Lounge()
    {
        LeadsOn(lounge.Way("back to the kitchen", kitchen, 110, 290, 132, 376), 90).Sounds(HotelSounds.Whirr);
        var (a, b) = (lounge.Group("way of the steak"), lounge.Group("way of the net"));
        a.Object.Hide();
        b.Object.Hide();
        var domes = lounge.Area("serving trolley", 168, 606, 232, 290).Says(Line(28));
        var balls = lounge.Area("billiard table", 560, 650, 420, 130).Says(Line(29));
        var wall = lounge.Area("trophies", 1206, 192, 276, 92).Says(Line(30));
        var cue = lounge.Part(AquariumLounge.Cue).Says("Pell_L4_Cue");
        var books = lounge.Area("bookshelf", 1040, 250, 154, 540).Says("Pell_L4_Books");
        var cabinet = lounge.Area("cabinet", 1216, 300, 190, 500).Says("Pell_L4_Cabinet");
        a.Area("cabinet of no use", 1216, 300, 190, 500).Says("Pell_L4_Cabinet_Steak");
        script.optionA.Hides(domes, cabinet).Shows(a);
        script.optionB.Hides(balls, wall, cue, books, cabinet).Shows(b);
        Dust(lounge, 400, 160, 900, 700);
        lounge.Area("armchair", 1168, 680, 210, 210).Says("Pell_L4_Waiting");
        var choice = Choice("Pell_L4_Choice_0", "Pell_L4_Choice_A", "Pell_L4_Choice_B");
        choice.OnOptionA.Calls(script.SelectOptionA);
        choice.OnOptionB.Calls(script.SelectOptionB);
        script.dynamicGameplayManager = choice;
        Tank();
        Dinner(a);
        CornerOfTheTable(b);
        MakeLandingNet(b);
        Suitcases();
    }

    private void Tank()
    {
        var litInRoom = lounge.Group("lit tank");
        litInRoom.Object.Hide();
        var (liesInRoom, dinesInRoom) = (litInRoom.Part(AquariumLounge.TankLit), litInRoom.Part(AquariumLounge.TankAfterDinner).Hidden());
        var tank = ZoomShot(18, lounge.Area("tank", 390, 206, 576, 426), DirectorsTank.Ground);
        var water = Sequence(22, tank);
        var (meat, net) = (tank.Group("dinner"), tank.Group("net"));
        meat.Object.Hide();
        net.Object.Hide();
        script.optionA.Shows(meat);
        script.optionB.Shows(net);

        // The key lies below him from the beginning; only his belly is in the way.
        var steak = tank.Part(DirectorsTank.Steak).Hidden();
        var landing = tank.Framed("water", DirectorsTank.Water).Part(DirectorsTank.Net, DirectorsTank.Net.Place.X, DirectorsTank.Net.Place.Y - DirectorsTank.Lift).Hidden();
        var below = tank.Part(DirectorsTank.Key);
        var dining = tank.Part(DirectorsTank.Dining).Hidden();
        var director = tank.Part(DirectorsTank.Director);
        var key = tank.Collectable(RoomKey, DirectorsTank.Key).Hidden();
        var dark = tank.Part(DirectorsTank.InTheDark);
        var knock = tank.Area("the Director", DirectorsTank.DeepSide).Hidden();
        // Whoever reaches for him, for the key or for anything else in there has to say how.
        var asks = tank.Area("the Director's water", DirectorsTank.Water).Hidden();
        asks.Clicked.Calls(script.ShowDynamicPopUp);
        script.optionA.Hides(asks);
        script.optionB.Hides(asks);
        think = tank.Part(DirectorsTank.Think).Hidden();
        think.Clicked.Calls(script.ShowDynamicPopUp);
        script.afterSelectDynamicOption = think.Object;
        var chain = tank.Part(DirectorsTank.Chain);
        var pull = tank.Over(DirectorsTank.Chain);
        var rest = chain.Object.Box!.Offset;
        water.Click(pull).Sounds(HouseSounds.LampOn).Plays(0.9f, clip => clip.Move(chain.Object, rest - new Vector2(0, 26), until: 0.15f).Move(chain.Object, rest, until: 0.6f, ease: Ease.OutBack).Vanish(dark, 0.1f)).Hides(pull, dark).Shows(knock, litInRoom);
        water.Click(knock).Sounds(HouseSounds.GlassClink).Plays(1.4f, clip => clip.Appear(think, 0.9f)).Hides(knock).Shows(think, asks).Started.Calls(Hub.ShowAlphaText, Line(24));
        water.Automatic().Hides(below).Shows(key);

        // The Director is served wherever the water is touched: nobody should have to guess his table.
        var served = meat.Area("water", DirectorsTank.Water).Says(Line(25));
        var feeds = Sequence(21, meat).AlsoOn(served);
        var gong = tank.Part(DirectorsTank.Gong).Says("Pell_L4_Gong");
        gong.Object.Box!.MovePivot(new(0.5f, 1));
        var strike = tank.Over(DirectorsTank.Gong).Hidden();
        feeds.Drop(Steak, meat.Spot("far side", DirectorsTank.FarSide)).Says(Line(25)).Sounds(HouseSounds.WaterDrop)
            .Plays(0.7f, clip => clip.Appear(steak)).Hides(served).Shows(steak, strike).Completed.Calls(Hub.ShowAlphaText, "Pell_L4_Served");
        feeds.Click(strike).Sounds(HotelSounds.Gong).Plays(6, Dines).Hides(strike, director, steak, liesInRoom).Shows(dining, dinesInRoom).Completed.Calls(script.BG4_FishTankAnimation);

        // He turns round, sails over and takes his dinner in three bites.
        void Dines(AnimationClip clip)
        {
            var (start, table) = (director.Object.Box!, dining.Object.Box!.Offset);
            foreach (var fish in new[] { director, dining })
                fish.Object.Box!.MovePivot(new(0.5f, 0.5f));
            clip.Turn(gong.Object, 7, until: 0.1f).Turn(gong.Object, -5, until: 0.4f, ease: Ease.InOutSine).Turn(gong.Object, 3, until: 0.8f, ease: Ease.InOutSine).Turn(gong.Object, 0, until: 1.2f, ease: Ease.InOutSine)
                .Scale(director.Object, new Vector2(0.08f, 1), 1, 1.3f, Ease.InQuad).Fade(director.Object, 0, 1.3f, 1.3f)
                .Show(dining.Object).Fade(dining.Object, 0, until: 0).Fade(dining.Object, 1, 1.3f, 1.3f).Move(dining.Object, start.Offset, until: 0).Scale(dining.Object, new Vector2(0.08f, 1), until: 0).Scale(dining.Object, 1, 1.3f, 1.7f, Ease.OutQuad)
                .Turn(dining.Object, 9, until: 0).Turn(dining.Object, 14, 1.5f, 2.2f, Ease.InOutSine).Turn(dining.Object, 0, 2.6f, 3.5f, Ease.InOutSine).Move(dining.Object, table, 1.5f, 3.5f, Ease.InOutSine)
                .At(1.2f, Sound(HotelSounds.Splash).Play);
            for (var bite = 0; bite < 3; bite++)
            {
                var time = 3.7f + bite * 0.6f;
                clip.Move(dining.Object, table + new Vector2(24, -8), time, time + 0.14f).Move(dining.Object, table, time + 0.14f, time + 0.4f, Ease.InOutSine)
                    .Scale(steak.Object, 0.7f - bite * 0.3f, time + 0.1f, time + 0.18f).At(time + 0.1f, Sound(HouseSounds.WaterDrop).Play);
            }
            clip.Fade(steak.Object, 0, 5.05f, 5.1f);
        }

        var scooped = net.Area("water", DirectorsTank.Water).Says(Line(27));
        var scoops = Sequence(30, net).AlsoOn(scooped);
        scoops.Drop(LandingNet, net.Spot("deep side", DirectorsTank.DeepSide)).Says(Line(27)).Refuses(Line(26)).Sounds(HotelSounds.Splash)
            .Plays(4, Scoops).Hides(scooped).Shows(landing).Completed.Calls(script.BG4_FishTankAnimation);
        key.Hides(landing);

        // It goes under him, and comes up with the key. He doesn't even look.
        void Scoops(AnimationClip clip)
        {
            var (up, lift) = (landing.Object.Box!.Offset, new Vector2(0, DirectorsTank.Lift));
            clip.Show(landing.Object).Move(landing.Object, up + new Vector2(220, 400), until: 0).Move(landing.Object, up - lift + new Vector2(70, 0), until: 1.3f, ease: Ease.InOutSine).Move(landing.Object, up - lift, until: 1.9f, ease: Ease.InOutSine)
                .Move(landing.Object, up, 2.2f, 3.8f, Ease.InOutSine).At(3.2f, Sound(HotelSounds.Splash).Play);
            foreach (var part in new Thing[] { below, key })
                clip.Move(part.Object, part.Object.Box!.Offset + lift, 2.2f, 3.8f, Ease.InOutSine);
        }
    }

    private void Dinner(Place way)
    {
        var dinner = ZoomShot(24, way.Area("Director's dinner", 168, 606, 232, 290), DinnerDomes.Ground);
        var lift = Sequence(23, dinner);
        foreach (var side in DinnerDomes.Others)
            dinner.Area($"dome at {side.Left}", side).Says("Pell_L4_Domes");
        var steak = dinner.Collectable(Steak, DinnerDomes.Steak).Hidden();
        var dome = dinner.Part(DinnerDomes.Dome);
        lift.Click(dome).Sounds(HouseSounds.MetalClang).Plays(0.6f, clip => clip.Show(steak.Holder.Object).Vanish(dome)).Hides(dome).Shows(steak);
    }

    private void CornerOfTheTable(Place way)
    {
        var netInRoom = lounge.Part(AquariumLounge.TableNet);
        var corner = ZoomShot(25, way.Area("corner pocket", 560, 650, 420, 130), CornerPocket.Ground);
        var unhook = Sequence(24, corner);
        var net = corner.Collectable(PocketNet, CornerPocket.Net).Hidden();
        var hung = corner.Part(CornerPocket.Net, CornerPocket.Net.Place.X, CornerPocket.Net.Place.Y - 16);
        var hooks = CornerPocket.Hooks.Select(hook => corner.Part(hook)).ToArray();
        var all = corner.Over(CornerPocket.Net);
        unhook.Click(all).Plays(1.2f, clip =>
        {
            // One hook after the other lets go, and the net hangs lower each time.
            var place = hung.Object.Box!.Offset;
            for (var i = 0; i < hooks.Length; i++)
                clip.Vanish(hooks[i], i * 0.26f, i * 0.26f + 0.1f).Move(hung.Object, place - new Vector2(0, 4 * i + 4), i * 0.26f, i * 0.26f + 0.2f).At(i * 0.26f, Sound(HouseSounds.LockNotch).Play);
        }).Hides([all, hung, .. hooks]).Shows(net);
        net.Hides(netInRoom);
        way.Collectable(Cue, AquariumLounge.Cue);
    }

    /// <summary>What hangs on the wall, and what it weighed, opens the cabinet. What is in it wants a net and a handle.</summary>
    private void MakeLandingNet(Place way)
    {
        ZoomShot(28, way.Area("books", 1040, 250, 154, 540), BookRow.Ground).Collectable(CatchBook, BookRow.CatchBook);
        ZoomShot(29, way.Area("trophy wall", 1206, 192, 276, 92), TrophyWall.Ground).Opened.Calls(script.BG4_WallClueViewed);
        var book = InnerPanel(1, CatchBook, CatchBookPanel.Ground);
        var read = Sequence(26, book);
        var page = book.Part(CatchBookPanel.Page).Hidden();
        var cover = book.Part(CatchBookPanel.Cover);
        read.Click(cover).Sounds(HouseSounds.Paper).Plays(0.5f, clip => clip.Vanish(cover).Appear(page)).Hides(cover).Shows(page).Started.Calls(script.BG4_BookClueViewed);

        var cabinet = ZoomShot(21, way.Area("angler's cabinet", 1216, 300, 190, 500), AnglersCabinet.Ground);
        var opens = Sequence(18, cabinet);
        var inside = cabinet.Group("inside");
        inside.Object.Hide();
        inside.Area("rods", AnglersCabinet.Rods).Says("Pell_L4_Rods");
        inside.Area("more rods", AnglersCabinet.MoreRods).Says("Pell_L4_Rods");
        inside.Area("bucket", AnglersCabinet.Bucket).Says("Pell_L4_Bucket");
        var frame = cabinet.Collectable(NetFrame, AnglersCabinet.Frame).Hidden();
        var door = cabinet.Part(AnglersCabinet.Door);
        var asFound = cabinet.Part(AnglersCabinet.WheelsAsFound);
        var plate = ZoomShot(30, cabinet.Area("lock with shields", 390, 350, 480, 240), AnglersLock.Ground);
        opens.Automatic().Sounds(HouseSounds.DoorOpen).Plays(0.8f, clip => clip.Show(frame.Holder.Object).Vanish(door)).Hides(plate, door, asFound).Shows(frame, inside)
            .Started.Calls(Hub.InventoryObjectManager!.RemoveInventoryObject, CatchBook);
        var weights = new AnglerKeypad();
        anglersLock = Riddle(4, plate, weights).Tips(-1, 5).Lacks("Pell_L4_NoCode_Anglers").AsFound(asFound);
        anglersLock.Manager.OnSolvingCompleted.Calls(script.BG4_SolvingSolved);
        script.bg4NumberSolving = weights.Board;

        var make = Container(2, NetFrame, NetPanel.Ground);
        var knot = Sequence(29, make, inOrder: true);
        var net = make.Part(NetPanel.Net).Hidden();
        var ring = make.Part(NetPanel.Frame);
        var landing = Empties(NetFrame, make.Collectable(LandingNet, NetPanel.Landing)).Hidden();
        knot.Drop(PocketNet, NetPanel.Rim).Says(Line(31)).Sounds(HouseSounds.Cloth).Plays(0.5f, clip => clip.Appear(net)).Shows(net);
        knot.Drop(Cue, NetPanel.Grip).Says(Line(32)).SaysFirst(Line(31)).Sounds(HouseSounds.LockNotch).Plays(0.7f, clip => clip.Vanish(net, 0.2f).Vanish(ring, 0.2f).Appear(landing, 0.2f)).Hides(net, ring).Shows(landing);
    }

    /// <summary>The next guest is already here, at least in pieces.</summary>
    private void Suitcases()
    {
        var quietInRoom = lounge.Part(AquariumLounge.SignTurned).Hidden();
        var aside = lounge.Part(AquariumLounge.CasesAside).Hidden();
        var inTo48 = LeadsOn(lounge.Way("into 48", room, 1490, 250, 200, 540), 0).Sounds(HouseSounds.DoorOpen).Hidden();
        var spot = lounge.Group("door spot");
        var door = ZoomShot(26, spot.Area("door of 48", 1490, 250, 200, 540).Hidden(), DoorOf48.Ground);
        var enter = Sequence(20, door, inOrder: true);
        var unlocked = door.Area("lock and key", 210, 250, 240, 560).Says("Pell_L4_Unlocked").Hidden();
        var knob = door.Area("knob", DoorOf48.Knob).Says(Line(33));
        var tag = door.Part(DoorOf48.Tag).Hidden();
        var bow = door.Part(DoorOf48.Bow).Hidden();
        var idle = door.Part(DoorOf48.Sign).Says(Line(33));
        var sign = door.Part(DoorOf48.Sign).Hidden();
        Swings(sign);
        var quiet = door.Part(DoorOf48.SignTurned).Hidden();
        enter.Drop(RoomKey, DoorOf48.Keyhole).Later().Says(Line(33)).SaysFirst("Pell_L4_InTheWay").Sounds(HouseSounds.KeyInLock)
            .Plays(1.7f, clip => clip.Appear(bow, until: 0.3f).Appear(tag, until: 0.3f).Turn(bow.Object, -100, 0.7f, 1.3f, Ease.InOutSine).At(1.2f, Sound(HouseSounds.LockOpens).Play))
            .Hides(idle, knob).Shows(bow, tag, sign, unlocked).Completed.Calls(Hub.ShowAlphaText, "Pell_L4_Unlocked");
        enter.Click(sign).Sounds(HouseSounds.Paper).Plays(0.7f, clip => clip.Vanish(sign, until: 0.3f).Appear(quiet, until: 0.3f)).Hides(sign, spot).Shows(quiet, quietInRoom, inTo48).ThenCloses(0.6f)
            .Started.Calls(Hub.ShowAlphaText, Line(34)).Calls(script.ShowTaskTwoCompleted);

        var cases = lounge.Part(AquariumLounge.Cases);
        var pile = lounge.Area("luggage", 1490, 250, 230, 590).Hidden();
        enter.AlsoOn(pile);
        var first = lounge.Area("luggage of the next guest", 1490, 250, 230, 590).Says(Line(0));
        script.optionA.Hides(first).Shows(pile);
        script.optionB.Hides(first).Shows(pile);
        luggage = Puzzle(3, pile, AnglersLock.Ground, new SuitcaseBoard()).Allows(26).Tips("Pell_L4_Hint_Cases", "Pell_L4_Hint_Cases_2", TipPages.Cases, TipPages.CasesMore);
        luggage.Says(luggage.Manager.OnPuzzleOpened, "Pell_L4_Luggage").Says(luggage.Object.GetBelow<LuggageBoard>(includeHidden: true)!.Refused, "Pell_L4_TooLarge");
        luggage.Manager.OnPuzzleCompleted.Calls(script.BG4_PuzzleCompleted);
        script.DoorIsFree.Hides(cases, pile, first).Shows(aside, door);
    }
}
