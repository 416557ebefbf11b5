/*
 * Runs the clock that opens the iron door: the cosy comes off, a click on the hands opens the
 * puzzle, and when six strikes the way to the test room is free. AtClock prepares both states of
 * door and clock in the mixing room, wires the steps of the close-up and ties the puzzle to the
 * script. ClockView builds the shelf and each state of the clock as its own part.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level13;

public sealed partial class Level13Scene
{
    /// <summary>
    /// Set in AtClock, and null before that.
    /// </summary>
    private Puzzle hours = null!;

    /// <summary>The iron door keeps hours, and the clock has muddled them.</summary>
    private void AtClock()
    {
        var open = mixing.Part(MixingRoom.IronDoorOpen).Hidden();
        var shut = mixing.Area("door that keeps hours", 1590, 276, 196, 470).Says(Line(42)).Refuses(Line(42));
        // Has the same rectangle as the shut door, so only one of the two may be active; the
        // striking step swaps them.
        var toTest = LeadsOn(mixing.Way("to the test room", test, 1590, 276, 196, 470), 0).Hidden();
        var (right, muddled, covered) = (mixing.Part(MixingRoom.ClockAtSix).Hidden(), mixing.Part(MixingRoom.ClockMuddled), mixing.Part(MixingRoom.Cosy));

        var clock = ZoomShot(15, mixing.Area("clock", 1250, 140, 134, 172), ClockView.Ground);
        clock.Area("things beside the clock", 20, 20, 370, 820).AlsoTouchedAt(SkiaSharp.SKRectI.Create(870, 20, 370, 820)).Says("Pell_L13_WithoutTheCosy");
        var strike = StepsIn(5, clock);
        var six = clock.Part(ClockView.AtSix).Hidden();
        var powder = clock.Collectable(GlowPowder, ClockView.Powder).Hidden();
        var face = clock.Part(ClockView.Muddled);
        var hands = clock.Part(ClockView.Hands);
        // The hands are thin, so a touch anywhere on the face counts as a touch on them.
        hands.AlsoTouchedAt(ClockView.Muddled.Area);
        var cosy = clock.Part(ClockView.Cosy);
        strike.Click(cosy).Sounds(HouseSounds.Cloth).Plays(0.7f, clip => clip.Shift(cosy, 30, 170, until: 0.6f).Vanish(cosy, 0.35f)).Hides(covered);
        var wound = strike.Click(hands).Sounds(HouseSounds.GearTurns).Plays(0.7f, clip => clip.Turn(hands, 220, until: 0.6f).Vanish(hands, 0.4f));
        // Here the close-up changes the room: the shut door and the muddled clock go, and the open
        // door, the way and the right clock come. The powder shows at the same time.
        strike.Automatic().Sounds(MixingSounds.Six).Plays(3.4f, clip => clip.Show(powder)).Hides(shut, muddled).Shows(open, toTest, right).Completed.Says(Line(58));

        hours = Puzzle(1, face, ClockView.Ground, new HoursBoard()).Tips("Pell_L13_Hint_Clock", "Pell_L13_Hint_Clock_2");
        hours.Says(hours.Manager.OnPuzzleOpened, "Pell_L13_Hint_Clock");
        // The puzzle opens only after the winding clip has ended, when the hands have already
        // faded.
        wound.Completed.Calls(hours.Manager.PuzzleOpen);
        // Solving only tells the script. The face is put right by HoursAreRight, which shows six
        // and hides the muddled face with its hands.
        hours.Solved.Calls(script.Puzzle1Completed);
        script.HoursAreRight.Shows(six).Hides(face, hands);
    }
}

/// <summary>The clock has borrowed the cosy. The teapot tries not to mind.</summary>
internal sealed class ClockView() : SmallSet(LabLight.MixingRoom, centimetre: 9.4f, above: 3, far: 210)
{
    private static readonly ClockView View = new();
    public static Painting Ground { get; } = View.Background("clock");
    public static Painting Powder { get; } = View.Part("clock-powder");
    public static Painting AtSix { get; } = View.Part("clock-at-six");
    public static Painting Muddled { get; } = View.Part("clock-face-muddled");
    public static Painting Hands { get; } = View.Part("clock-hands");
    public static Painting Cosy { get; } = View.Part("clock-cosy");

    protected override void Build(Set set)
    {
        set.Shape(c => c.Block(MixingFurniture.WallPaint, new(0, 0, -11), new(200, 150, 4), 0.2f));
        set.Boards(LabLight.Teal.Lit(0.1f), -46, 33, 0, 34, 22, 2.4f, 2);
        set.Put(Finds.Teapot, -45, 33, 1, turn: 16, scale: 1.15f);
        set.Boards(LabLight.Teal.Lit(0.1f), 45, 33, 0, 34, 22, 2.4f, 2);
        set.Put(Finds.Mug, 37, 33, 2, turn: -20);
        set.Put(Finds.SugarBowl, 51, 33, 0, turn: 10, scale: 0.9f);
        set.Shape(c =>
        {
            c.Ball(Material.Brass, new(46, -18, -7), 1.6f);
            c.Ball(Material.Brass, new(-46, -18, -7), 1.6f);
        });
        set.Put(Finds.Goggles, 46, -6, -5, scale: 0.9f);
        set.Put(Finds.Ladle, -46, 14, -6, scale: 0.8f);
        set.Put(MixingFurniture.ClockCase, 0, 38, -4);
        // This and the muddled face and hands stand exactly where the case does, so that swapping
        // them moves nothing.
        set.Apart("clock-at-six", MixingFurniture.ClockAtSix, 0, 38, -4);
        set.Apart("clock-powder", LabThings.GlowPowder, 0, 35.4f, 1.4f, scale: 0.86f);
        set.Apart("clock-face-muddled", MixingFurniture.ClockMuddled, 0, 38, -4);
        set.Apart("clock-hands", MixingFurniture.ClockHands, 0, 38, -4);
        set.Apart("clock-cosy", MixingFurniture.Cosy, 0, 29, 6, scale: 0.95f);
    }
}
