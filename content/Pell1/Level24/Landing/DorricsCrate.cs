/*
 * Wires a crate whose front falls away once four clock hands are set right, uncovering water to
 * take and four things to look at. AtDorricsCrate puts HoursBoard on the close-up as its lock, and
 * a step there swaps the live board for a painted front and moves that out of the frame. CrateView
 * models the crate and yields its paintings; its ClockAt places the live hands and the painted
 * ones alike, just as the array Hours serves both.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_24;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level24;

public sealed partial class Level24Scene
{
    /// <summary>
    /// Null until AtDorricsCrate has run, so whatever reads the lock must come after it.
    /// </summary>
    private Solving hours = null!;

    /// <summary>Everybody up here has his crate. Dorric's has four clocks, for he is afraid of numbers.</summary>
    private void AtDorricsCrate()
    {
        var open = landing.Part(LandingRoom.CrateOpen).Says("Pell_L24_Landing_MyCrate").Hidden();
        var bottle = landing.Part(LandingRoom.Water).Hidden();
        var shut = landing.Part(LandingRoom.CrateShut);
        var crate = ZoomShot(1, landing.Area("crate", LandingRoom.CrateAt), CrateView.Ground);
        var falls = StepsIn(0, crate);
        var water = crate.Collectable(Water, CrateView.Water).Hides(bottle).Hidden();
        var comforts = crate.Group("comforts").Hidden();
        foreach (var (i, at) in CrateView.ComfortsAt.Index())
            comforts.Area($"comfort {i}", at).Says($"Pell_L24_Comfort_{i}");
        // Fills the whole close-up, with hands already painted at the answers, so that it can take
        // the board's place without a visible jump.
        var front = crate.Framed("front falls", SKRectI.Create(0, 0, CloseUp.Width, CloseUp.Height)).Part(HoursBoard.Right, 0, 0);
        hours = Lock(1, crate, new HoursBoard(), script.BG1_SolvingCompleted).Tips(11, 0);
        hours.Clue(Zoom(2).Opened).ReadFrom(landing).KnownAs("BG 1 Solving Clue Viewed");
        crate.Greets("Pell_L24_NoHours", of: hours);
        // The live board goes at the first moment, for its hands are separate things and would not
        // travel with the front. Hides and Shows name what holds afterwards, near and on the
        // landing alike.
        falls.Automatic().Sounds(LandingSounds.CrateFalls).Plays(0.6f, clip => clip.Hide(hours, 0).Show(water).Shift(front, 0, -900, 0, 0.6f, Ease.InQuad)).Hides(hours, front, shut).Shows(water, comforts, open, bottle);
    }
}

/// <summary>Four clocks, each with one hand: moon, sun, cloud and star have their hours.</summary>
public sealed class HoursBoard : SolvingDesign
{
    private const int Size = 214;

    /// <summary>
    /// Clocks from the left, in the order of the signs in LandingClay.Sky: moon 4, sun 7, cloud 2,
    /// star 9. LandingClay.Timetable writes out the same pairs for itself, so change both together
    /// or the clue no longer fits.
    /// </summary>
    private static readonly int[] Hours = [4, 7, 2, 9];

    private static readonly Painting Hand = Cutout.Piece("crate-clock-hand", Size, Size, p =>
    {
        using (var hand = Paths.Parse("M-7 20L-5 -38L-13 -38L0 -64L13 -38L5 -38L7 20Z", Size / 2f, Size / 2f))
        {
            p.Shadow(hand, 4, 0.6f);
            p.Form(hand, new Material(new(204, 54, 52), Grain.None, 1, 0, 0.4f), 2);
        }
        p.Ball(Size / 2f, Size / 2f, 13, Material.Brass);
    }, brightness: 0.92f);

    /// <summary>Its clocks tell the right hours while it falls.</summary>
    internal static Painting Right { get; } = Cutout.Piece("crate-front-with-its-hours", CloseUp.Width, CloseUp.Height, p =>
    {
        p.Copy(CrateView.Front, CrateView.Front.Area.Left, CrateView.Front.Area.Top, 1);
        foreach (var (i, hour) in Hours.Index())
        {
            var at = CrateView.ClockAt(i);
            // The hand is drawn pointing at twelve, and an hour is 30 degrees: the moon's 4 turns
            // it by 120.
            using (p.At(at.X, at.Y, hour * 30))
                p.Copy(Hand, -Size / 2f, -Size / 2f, 1);
        }
    }, brightness: 0.87f);

    protected override void Arrange()
    {
        Put(CrateView.Front);
        var board = Field.Add<DialBoard>();
        (board.Marker, board.AudioManager, board.WinSound) = (LevelManager_24.HoursBoardSolved, Audio(LandingSounds.ClockHand), Use(HouseSounds.LockOpens));
        for (var i = 0; i < Hours.Length; i++)
        {
            var hand = Put($"hand {i}", Hand, CrateView.ClockAt(i), takesHits: true);
            hand.IsRound = true;
            var dial = hand.Object.Add<Dial>();
            (dial.StepDegrees, dial.Answer) = (30, Hours[i]);
        }
    }
}

/// <summary>A crate on its ledge. Behind the clocks: straw, his spring water, and what he has sent himself for comfort.</summary>
internal sealed class CrateView() : LandingView(590, 780, Centimetre, above: 0, far: 420)
{
    /// <summary>
    /// Near is half of LandingClay.CrateDeep, 62 / 2, which sets the front at the open side of the
    /// crate.
    /// </summary>
    private const float Centimetre = 9.6f, Foot = 36, Near = 31;

    /// <summary>
    /// Static members are set in the order they are written, so this must stay above the paintings
    /// that call it.
    /// </summary>
    private static readonly CrateView View = new();
    public static Painting Ground { get; } = View.Background("dorrics-crate-near");
    public static Painting Front { get; } = View.Part("dorrics-crate-front");
    public static Painting Water { get; } = View.Part("spring-water");

    /// <summary>Biscuits, goggles, teddy, and one sock beside the bottle.</summary>
    public static readonly SKRectI[] ComfortsAt = [SKRectI.Create(260, 480, 170, 220), SKRectI.Create(766, 600, 225, 110), SKRectI.Create(870, 350, 200, 250), SKRectI.Create(483, 592, 255, 125)];

    public static SKPoint ClockAt(int clock)
    {
        // What is nearer looks larger: the clocks stand 31 + 3 before the middle, so 9.6 pixels a
        // centimetre become 9.6 * 420 / 386, about 10.45. The first clock, at -35.1, lands some
        // 367 pixels left of the centre.
        const float size = Centimetre * 420 / (420 - Near - 3);
        return new(CloseUp.Width / 2f + LandingClay.ClockX(clock) * size, CloseUp.Height / 2f + (Foot + LandingClay.ClockY) * size);
    }

    protected override void Build(Set set)
    {
        set.Stones(LandingClay.Flag, 0, Foot, 0, 260, 130, 40);
        set.Put(LandingClay.Crate, 0, Foot, 0);
        set.Put(new(LandingClay.Comforts), 0, Foot, 0);
        set.Apart("spring-water", LandingFinds.Water, 4, Foot - 7, -2, 0, scale: 1.7f);
        set.Apart("dorrics-crate-front", LandingClay.CrateFront(null), 0, Foot, Near);
    }
}
