/*
 * Runs the way into room 48, from the blocked door to the open one. At first the luggage only
 * gives a remark; after either option of the script it opens the suitcase puzzle, and
 * script.DoorIsFree clears it away and shows the zoom of the door. There the key must go in before
 * the sign can be turned, and the turned sign replaces the zoom by the way into the room. DoorOf48
 * paints the door and, as separate parts, the key's bow, its tag and both faces of the sign.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common.Pell_Level_4;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level04;

public sealed partial class Level04Scene
{
    /// <summary>The next guest is already here, at least in pieces.</summary>
    private void AtDoorOf48()
    {
        var quietInRoom = lounge.Part(AquariumLounge.SignTurned).Hidden();
        var aside = lounge.Part(AquariumLounge.CasesAside).Hidden();
        var inTo48 = LeadsOn(lounge.Way("into 48", room, 1490, 250, 200, 540), 0).Sounds(HouseSounds.DoorOpen).Hidden();
        // A group of its own, so that the last step can take away the door's zoom and leave inTo48
        // to answer on the same rectangle.
        var spot = lounge.Group("door spot");
        var door = ZoomShot(26, spot.Area("door of 48", 1490, 250, 200, 540).Hidden(), DoorOf48.Ground);
        var enter = StepsIn(20, door, inOrder: true);
        var unlocked = door.Area("lock and key", 210, 250, 240, 560).Says("Pell_L4_Unlocked").Hidden();
        var knob = door.Area("knob", DoorOf48.Knob).Says(Line(33));
        var tag = door.Part(DoorOf48.Tag).Hidden();
        var bow = door.Part(DoorOf48.Bow).Hidden();
        // Tag and bow are handed to the lounge as well, at a width of 202, so that the key in the
        // lock shows there too.
        lounge.FromAfar(1455, 479, width: 202, tag, bow);
        var idle = door.Part(DoorOf48.Sign).Says(Line(33));
        // Two parts share one painting: idle only speaks, and sign, which can be clicked, takes
        // its place once the key has turned.
        var sign = door.Part(DoorOf48.Sign).Hidden();
        Swings(sign);
        var quiet = door.Part(DoorOf48.SignTurned).Hidden();
        // The bow is there by 0.3 and turns from 0.7 to 1.3, and the lock sounds at 1.2, shortly
        // before the turn ends. The knob's area goes because unlocked covers the same ground and
        // speaks for it.
        enter.Drop(RoomKey, DoorOf48.Keyhole).Later().Says(Line(33)).SaysFirst("Pell_L4_InTheWay").Sounds(HouseSounds.KeyInLock)
            .Plays(1.7f, clip => clip.Appear(bow, until: 0.3f).Appear(tag, until: 0.3f)
                .Turn(bow, -100, 0.7f, 1.3f, Ease.InOutSine).At(1.2f, Sound(HouseSounds.LockOpens).Play))
            .Hides(idle, knob).Shows(sign, unlocked).Completed.Says("Pell_L4_Unlocked");
        enter.Click(sign).Sounds(HouseSounds.Paper).Plays(0.7f, clip => clip.Vanish(sign, until: 0.3f).Appear(quiet, until: 0.3f))
            .Hides(spot).Shows(quietInRoom, inTo48).ThenCloses(0.6f).Started.Says(Line(34))
            .Calls(script.ShowTaskTwoCompleted);

        var cases = lounge.Part(AquariumLounge.Cases);
        var pile = lounge.Area("luggage", 1490, 250, 230, 590).Refuses("Pell_L4_InTheWay").Hidden();
        enter.AlsoOn(pile);
        var first = lounge.Area("luggage of the next guest", 1490, 250, 230, 590).Says(Line(0));
        // Either option swaps first, which only speaks, for pile on the same rectangle, which
        // opens the puzzle.
        script.optionA.Hides(first).Shows(pile);
        script.optionB.Hides(first).Shows(pile);
        luggage = Puzzle(3, pile, AnglersLock.Ground, new SuitcaseBoard()).Allows(26)
            .Tips("Pell_L4_Hint_Cases", "Pell_L4_Hint_Cases_2", TipPages.Cases, TipPages.CasesMore);
        luggage.Says(luggage.Manager.OnPuzzleOpened, "Pell_L4_Luggage")
            .Says(luggage.Rules<LuggageBoard>().Refused, "Pell_L4_TooLarge");
        luggage.Solved.Calls(script.BG4_PuzzleCompleted);
        // The door is freed by this signal and not by Solved, which only tells the script. The
        // luggage areas must go along with the picture, as they lie over the rectangle of the
        // door.
        script.DoorIsFree.Hides(cases, pile, first).Shows(aside, door);
    }
}

/// <summary>Room 48: two brass digits, a keyhole, and a sign that says what Velmira thinks.</summary>
internal sealed class DoorOf48() : SmallSet(HotelLight.Lounge, centimetre: 14, above: 4, far: 150)
{
    private static readonly DoorOf48 View = new();
    /// <summary>
    /// Middle of the keyhole. The keyhole, the bow, the string and the tag are placed from it and
    /// move with it; the drop area Keyhole has its own numbers and must be kept around it.
    /// </summary>
    private static readonly SKPointI Lock = new(330, 640);

    public static Painting Ground { get; } = View.Background("door-of-48");
    public static Painting Bow { get; } = View.Part("door-of-48-bow");
    public static Painting Tag { get; } = View.Part("door-of-48-tag");
    public static Painting Sign { get; } = View.Part("door-of-48-sign");
    public static Painting SignTurned { get; } = View.Part("door-of-48-sign-turned");

    public static readonly SKRectI Keyhole = SKRectI.Create(180, 540, 300, 280), Knob = SKRectI.Create(210, 250, 240, 290);

    protected override void Build(Set set)
    {
        var (wood, gold) = (HotelMaterials.Cherry.Of(new(176, 92, 66)) with { Carved = 1 }, HotelMaterials.Gold);
        set.Shape(c =>
        {
            c.Block(wood.Lit(-0.2f), new(0, 0, -5), new(120, 140, 3), 0.4f);
            c.Block(wood, new(-24, 0, -3), new(47, 140, 3), 0.8f);
            // The centres are 72 apart and each panel is 64 high, which leaves 8 for the rail.
            foreach (var y in new[] { -35f, 37 })                                // two panels, and the rail between them
            {
                c.Block(wood.Lit(-0.3f), new(24, y, -3.4f), new(40, 64, 1.6f), 0.7f);
                c.Block(wood.Lit(0.05f), new(24, y, -3), new(35, 59, 2.8f), 1.2f);
            }
            c.Raise(gold.Lit(0.2f), "48", new(20, -11, -1.5f), 17, 1);
            c.Block(gold, new(-21.4f, 6.6f, -1.6f), new(17, 39, 3), 3.4f);
            c.Bolts(Steel, new(-21.4f, 6.6f, 0), 11, 34, 0.8f);
            c.Ball(gold.Lit(0.06f), new(-21.4f, 2, 2.4f), new Vector3(5.6f, 5.6f, 4.6f));
        });
    }

    protected override void Air(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Swallow(330, 336, 60, new(112, 70, 34), 2.4f);
            p.Keyhole(Lock.X, Lock.Y + 6, 62, HotelMaterials.Gold.Lit(-0.2f));
            p.Later(q => q.Glow(880, -40, 560, new(255, 196, 120), 0.3f));
        });
        s.Apart("door-of-48-bow", p =>
        {
            // From its end a key is narrow, and so one sees it turn.
            using var place = p.At(Lock.X, Lock.Y);
            using var bow = Paths.Make(b =>
            {
                // Even-odd filling turns the two small ovals into holes. The shape lies evenly
                // around the middle of the lock.
                b.AddOval(Paths.Rect(-31, -82, 62, 164));
                b.AddOval(Paths.Rect(-9, -66, 18, 30));
                b.AddOval(Paths.Rect(-9, 36, 18, 30));
            }, SKPathFillType.EvenOdd);
            p.Form(bow, HotelMaterials.Gold.Lit(0.16f), 7, 12);
            p.Ball(0, 0, 20, HotelMaterials.Gold.Lit(0.3f));
        });
        s.Apart("door-of-48-tag", p =>
        {
            p.Strand($"M{Lock.X} {Lock.Y + 8}"
                + $"C{Lock.X + 16} {Lock.Y + 40} {Lock.X + 12} {Lock.Y + 60} {Lock.X + 8} {Lock.Y + 84}",
                Material.Gilt.Color, 6);
            using var place = p.At(Lock.X + 8, Lock.Y + 78, 3);
            HotelItems.Tag(p);
        });
        s.Apart("door-of-48-sign", p => Hanger(p, 0));
        s.Apart("door-of-48-sign-turned", p => Hanger(p, 1));
    }

    /// <summary>On one side somebody sweeps, on the other somebody sleeps.</summary>
    internal static void Hanger(Painter p, int side)
    {
        using var place = p.At(550, -70);
        p.Ball(330, 474, 14, HotelMaterials.Gold);
        // Side 0 is the green face with the broom; any other number gives the red one with the
        // sleeper.
        var color = side == 0 ? new SKColor(120, 176, 130) : new SKColor(206, 66, 62);
        p.Line(Paths.Parse("M252 594L330 474L408 594"), HotelMaterials.Gold.Color, 9);
        // The card's middle is 222 + 108 = 330, straight below the nail, and the string's ends lie
        // 78 to either side of it, so the sign hangs even.
        var card = Paths.Rect(222, 586, 216, 250);
        p.Shadow(card, 12, radius: 14);
        p.Form(card, new(color, Grain.Paper), 14);
        p.Form(card.Shrink(12), Material.Parchment.Of(new(248, 238, 214)), 8);
        p.Engrave(side == 0 ? "game-icons:broom" : "game-icons:night-sleep", card.MidX, card.MidY, 150, color.Lit(-0.3f), 0, 0);
    }
}
