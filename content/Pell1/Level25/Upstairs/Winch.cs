using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common.Pell_Level_25;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Level25.StoreClay;

namespace BrindleCove.Content.Pell1.Level25;

public sealed partial class Level25Scene
{
    private Solving chapters = null!;

    /// <summary>There is no way back here, so nobody goes up without what Sela has waited for.</summary>
    private Place withoutBook = null!, withBook = null!;

    /// <summary>Somebody has built her bookmark into the winch of a goods lift, so that nobody goes up alone who hasn't read to her together with her.</summary>
    private void AtWinch()
    {
        var waits = store.Area("lift that waits", StoreRoom.LiftAt).Says(Line(31));
        var (gateOpen, gateShut) = (store.Part(StoreRoom.GateOpen).Hidden(), store.Part(StoreRoom.GateShut));
        var (beltAfar, brakeAfar, lampAfar) = (store.Part(StoreRoom.Belt).Hidden(), store.Part(StoreRoom.Brake), store.Part(StoreRoom.LampLit).Hidden());
        (withoutBook, withBook) = (store.Group("without her book"), store.Group("with her book").Hidden());
        var notYet = withoutBook.Area("lift without her book", StoreRoom.LiftAt).Says("Pell_L25_NotWithout").Hidden();
        var lift = LeadsOn(withBook.Area("lift", StoreRoom.LiftAt).Hidden(), 0, to: control);
        lift.Clicked.Calls(script.bg3bg4);

        var winch = ZoomShot(26, store.Area("winch", StoreRoom.WinchAt), WinchNear.Ground);
        var run = StepsIn(15, winch);
        var (wheel, belt, brake) = (winch.Part(WinchNear.Wheel, WinchNear.WheelAt.Left, WinchNear.WheelAt.Top), winch.Part(WinchNear.Belt).Hidden(), winch.Framed("where the brake is").Part(WinchNear.Brake));
        var shines = winch.Part(WinchNear.StartLit).Hidden();
        var read = winch.Group("as far as she has read").Hidden();
        var pictures = WinchNear.Read.Select(look => read.Part(look.Picture, look.At.X, look.At.Y)).ToArray();
        var afar = StoreRoom.WinchFromAfar;
        store.FromAfar(afar.X, afar.Y, afar.Wide, pictures);
        var bare = winch.Over(WinchNear.Belt).Hidden();
        var start = winch.Area("start of the winch", WinchNear.StartAt).Hidden();
        var ribbon = new ChaptersLock();
        chapters = Riddle(4, winch, ribbon, tips: 6).Recalls("Pell_L25_NoChapters").Refuses(Line(33), Book);
        winch.Greets("Pell_L25_Winch", of: chapters);
        ribbon.Board.KeyLockButtonPress = "Pell_L25_WrongChapters";
        ribbon.Board.OnCompleted.Calls(script.NumSolvingBg_3Completed);
        script.Bg_3NumSolving = ribbon.Board;

        run.Automatic().Sounds(UpstairsSounds.BrakeLifts).Plays(1.3f, clip => clip.Turn(brake, -34, 0.15f, 0.8f, Ease.InOutQuad).Shift(brake, -60, 120, 0.15f, 0.9f, Ease.InOutQuad).Fade(brake, 0, 0.7f, 1))
            .Hides(chapters, brake, brakeAfar).Shows(bare, read).Completed.Says("Pell_L25_BareWheel");
        run.Drop(Strap, bare).Says(Line(30)).SaysFirst(Line(66)).Sounds(HouseSounds.Cloth).Plays(0.9f, clip => clip.Appear(belt, 0, 0.5f).Appear(shines, 0.5f, 0.9f)).Shows(start, belt, shines, beltAfar);
        run.Click(start).Sounds(UpstairsSounds.WinchRuns).Plays(3.4f, clip => clip.Spin(wheel, 900, 0.3f, 3.3f, Ease.InOutSine)).Hides(winch, waits, gateShut).Shows(lift, notYet, gateOpen, lampAfar).ThenCloses().Completed.Says(Line(29));
    }
}

/// <summary>Four pictures in enamel below each other, and the end of a ribbon to pull.</summary>
public sealed class ChaptersLock() : ShapedLock("0412", LevelManager_25.ChaptersLockSolved, hint: 90)
{
    protected override SoundRecipe Turns => HouseSounds.GlassClink;

    protected override (Painting Look, SKPoint Place) Latch => (WinchNear.Ring, WinchNear.PixelOf(RibbonX, PullY));

    protected override IReadOnlyList<Painting> SidesOf(int part) => WinchNear.Pictures;

    protected override SKPoint PlaceOf(int part) => WinchNear.PixelOf(RibbonX, RibbonTop + part * Between);

    protected override (SKPoint Back, SKPoint On) ArrowsOf(int part) => (new(-104, 0), new(104, 0));

    protected override void Arrange()
    {
        Touchable("front of the winch", new(CloseUp.Width / 2f, CloseUp.Height / 2f), CloseUp.Width, CloseUp.Height);
        base.Arrange();
        Board.NumberOfClues = [true];           // who knows the story needn't look it up
    }
}

/// <summary>The machine of the room, from near: a housing that asks, and wheels without a belt.</summary>
internal sealed class WinchNear() : StoreNear(1229, 760, Size, above: 0, far: 900)
{
    private const float Size = 6.8f, Foot = 57;

    /// <summary>How far a picture of the lock reaches from its middle, with its shadow.</summary>
    private const int Reach = 112, WheelReach = 270;

    /// <summary>It stands before the wall.</summary>
    private const float WheelNearer = 1.0135f;

    private static readonly WinchNear View = new();
    public static Painting Ground { get; } = View.Background("winch-near");
    public static Painting Belt { get; } = View.Part("belt-round-both-wheels");
    public static Painting Brake { get; } = View.Part("brake-on-the-wheel");
    public static Painting StartLit { get; } = View.Part("start-is-green");

    /// <summary>By itself: a shadow on the wall would turn with it.</summary>
    public static Painting Wheel { get; } = Cutout.Of("wheel-of-the-winch", WheelReach * 2, WheelReach * 2, p => p.PutAt(BigWheel.Seen(0, 0), WheelReach, WheelReach, Size * WheelNearer, Footing.Free), brightness: 0.9f);

    public static SKRectI WheelAt => Around(new(CloseUp.Width / 2f + WheelX * Size * WheelNearer, CloseUp.Height / 2f + (Foot + WheelY) * Size * WheelNearer), WheelReach);

    public static Painting Ring { get; } = View.Part("ring-of-the-ribbon", Around(PixelOf(RibbonX, PullY), Reach));
    public static Painting[] Pictures { get; } = [.. Enumerable.Range(0, Chapters.Count).Select(chapter => View.Part($"chapter-{chapter}-in-enamel", Around(PixelOf(RibbonX, RibbonTop + Between), Reach)))];

    /// <summary>The right ones, each in its place.</summary>
    public static IEnumerable<(Painting Picture, SKPointI At)> Read => new[] { 0, 4, 1, 2 }.Select((chapter, i) => (Pictures[chapter], Around(PixelOf(RibbonX, RibbonTop + i * Between), Reach).Location));

    public static readonly SKRectI StartAt = Around(PixelOf(StartX, StartY), 66);

    /// <summary>Where a place of the machine's front is in the picture.</summary>
    public static SKPoint PixelOf(float x, float y) => new(CloseUp.Width / 2f + x * Size * 1.025f, CloseUp.Height / 2f + (Foot + y) * Size * 1.025f);

    private static SKRectI Around(SKPoint middle, int reach) => SKRectI.Create((int)middle.X - reach, (int)middle.Y - reach, reach * 2, reach * 2);

    protected override void Build(Set set)
    {
        set.Reach = 9;
        set.Shape(c =>
        {
            for (var i = 0; i < 6; i++)
                c.Block(StoreRoom.Sage.Lit(i * 5 % 7 * 0.024f - 0.06f), new(i * 34 - 85, 0, -48), new(33.6f, 190, 12), 0.9f);
            c.Block(Wood.Lit(-0.1f), new(0, Foot + 6, 0), new(220, 12, 130), 1);
        });
        set.Put(StoreClay.Winch, 0, Foot, 0);
        foreach (var chapter in Enumerable.Range(0, Chapters.Count))
            set.Apart($"chapter-{chapter}-in-enamel", new(c => Chapters.Medallion(c, chapter, Medallion + 0.1f, Makings.Brass)), RibbonX, Foot + RibbonTop + Between, 22.9f);
        set.Apart("ring-of-the-ribbon", new(PullRing), 0, Foot, 0.2f);
        set.Apart("belt-round-both-wheels", StoreClay.Belt, 0, Foot, 14);
        set.Apart("brake-on-the-wheel", StoreClay.Brake, 0, Foot, 4);
        set.Apart("start-is-green", StoreClay.StartLit, 0, Foot, 0.4f);
    }
}
