/*
 * Builds the close-ups of a shutter and a narrow cupboard, and the cupboard's puzzle from a
 * dropped card to a lever. WhoIsWaiting wires the order: the card in its slot uncovers a lock of
 * four windows, and the door step swaps that lock for an open door with the lever in it.
 * WaitingLock holds the shadows and the answer, and takes its plate and places from CupboardNear,
 * which sculpts the cupboard. ShutterNear does the same for the steel with its shadows.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Pell1.Common;
using Pell_Common.Pell_Level_25;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level25;

public sealed partial class Level25Scene
{
    /// <summary>
    /// Null until WhoIsWaiting has run, in spite of its type, so another method of the scene may
    /// use it only after that call.
    /// </summary>
    private Solving shadows = null!;

    /// <summary>Soup opens the door of its door. Then it wants to know who stands outside.</summary>
    /// <returns>The shutter from near.</returns>
    private ZoomShot WhoIsWaiting()
    {
        var shutter = ZoomShot(17, hall.Area("shadows on the shutter", ShutterRoom.ShadowsAt), ShutterNear.Ground).Greets(Line(59)).Refuses(Line(59), Lever);
        shutter.Opened.Calls(script.Solving2Clue);
        // Three states of one cupboard as the hall sees it, one visible at a time: dark at first,
        // asks once the card is in, open after the door step. A step that shows one has to hide
        // the one before.
        var (dark, asks, open) = (hall.Part(ShutterRoom.Cupboard), hall.Part(ShutterRoom.CupboardLit).Hidden(), hall.Part(ShutterRoom.CupboardOpen).Hidden());
        var cupboard = ZoomShot(34, hall.Area("narrow cupboard", ShutterRoom.CupboardAt), CupboardNear.Ground);
        var (slot, door) = (StepsIn(33, cupboard), StepsIn(8, cupboard));
        var shut = cupboard.Part(CupboardNear.Shut);
        var opened = cupboard.Part(CupboardNear.Opened).Hidden();
        var lever = cupboard.Collectable(Lever, CupboardNear.Lever).Hidden();
        var windows = new WaitingLock();
        shadows = Riddle(3, cupboard, windows, tips: 4).Recalls("Pell_L25_NoShadows");
        windows.Board.NumberOfClues.Clear();            // they stand on the steel for all to see
        windows.Board.KeyLockButtonPress = "Pell_L25_WrongShadows";
        windows.Board.OnCompleted.Calls(script.NumSolvingBg_2Completed);
        shadows.Hidden();
        var card = cupboard.Part(CupboardNear.CardIn).Hidden();
        // The clip sets the card 90 off its place, slides it home in 0.6 seconds and sounds the
        // lamp at second 1. The shut door can go because the lock brings the lit door as its
        // plate.
        slot.Drop(GuestCard, CupboardNear.CardIn).Says(Line(22)).Refuses("Pell_L25_SevenTogether", SevenCards).Sounds(HouseSounds.LockNotch).Plays(1.2f, clip => clip
            .Show(card).Shift(card, 0, -90, 0, 0).Shift(card, 0, 0, 0, 0.6f).At(1, Sound(HouseSounds.LampOn).Play)).Hides(dark, shut).Shows(shadows, asks);
        door.Automatic().Sounds(HouseSounds.DoorOpen).Hides(shadows, card, asks).Shows(opened, lever, open).Completed.Says("Pell_L25_NoSoup");
        return shutter;
    }
}

/// <summary>Four windows with somebody's shadow in each, and above them one hole to four.</summary>
public sealed class WaitingLock() : ShapedLock(Answer, LevelManager_25.WaitingLockSolved, hint: 61)
{
    /// <summary>
    /// One digit for each window, used as an index into Shadows: window 0 wants 1, the octopus,
    /// window 1 wants 3, the bird, then come 0, dorric, and 2, the gorilla. Goose and teapot, 4 and
    /// 5, belong nowhere. Whoever reorders Shadows must change these digits too.
    /// </summary>
    private const string Answer = "1302";
    private const int Pane = 190;

    private static readonly IReadOnlyList<Painting> Shadows =
    [
        Window("dorric", Waiting.Dorric, 0.9f), Window("octopus", Waiting.Octopus, 0.7f), Window("gorilla", Waiting.Gorilla, 0.86f), Window("bird", Waiting.Bird, 0.72f),
        Window("goose", Animals.Goose, 0.8f), Window("teapot", Finds.Teapot, 0.62f),
    ];

    private static readonly Painting Bell = Cutout.Of("knock-on-the-cupboard", 150, 150, p => p.PutAt(new Sculpture(c =>
    {
        c.Ring(Makings.Brass, default, 6, 1.2f);
        c.Ball(ShutterClay.Red, new(0, 0, 1), new Vector3(4.8f, 4.8f, 2.4f));
        using (c.At(0, 0, 3.4f, scale: 0.06f))
            c.Cut(Makings.Brass, Engraving.SwallowOutline, 10, 1);
    }).Seen(0, 0), 75, 75, 10, Footing.Free), brightness: 0.9f);

    /// <summary>Who belongs into a window.</summary>
    internal static Painting Right(int window) => Shadows[Answer[window] - '0'];

    protected override Painting Plate => CupboardNear.Lit;

    protected override (Painting Look, SKPoint Place) Latch => (Bell, new(936, CupboardNear.PixelOf(ShutterClay.CardSlot - 3)));

    protected override SoundRecipe Turns => ShutterSounds.PaneTurns;

    protected override IReadOnlyList<Painting> SidesOf(int part) => Shadows;

    protected override SKPoint PlaceOf(int part) => new(CupboardNear.WindowAt(part), CupboardNear.PixelOf(ShutterClay.Windows));

    protected override (SKPoint Back, SKPoint On) ArrowsOf(int part) => (new(-38, 132), new(38, 132));

    private static Painting Window(string name, Sculpture who, float high) => Cutout.Of($"shadow-of-the-{name}", Pane, Pane, p =>
    {
        const float middle = Pane / 2f, round = 78;
        using var pane = Paths.Circle(middle, middle, round);
        using (p.Inside(pane))
        {
            p.Fill(pane, new(255, 200, 96));
            using var lamp = Paths.Circle(middle - 18, middle - 12, 50);
            p.SoftFill(lamp, new(255, 236, 172), 22);
            var seen = who.Seen(0, 0).Bounds;
            // The height is a share of the pane's diameter of 156, but the width may not pass 1.7
            // radii, 132.6. Bounds of 100 by 100 with high 0.9 would give 140.4, so the cap makes
            // it 132.6; a figure half as wide keeps 140.4.
            var size = MathF.Min(high * 2 * round, 1.7f * round * seen.Height / seen.Width);
            // MidX and Bottom are taken off at the figure's own scale, so one whose origin isn't
            // in its middle still stands centred, 4 pixels low.
            p.Shadow(who, middle - seen.MidX * size / seen.Height, middle + size / 2 - seen.Bottom * size / seen.Height + 4, size);
        }
        // Outside the clip on purpose: the ring reaches from 77 to 88, and the clip at 78 would
        // cut nearly all of it away.
        p.Hollow(pane, 10, 0.7f);
        p.MetalRing(middle, middle, 88, 77, Material.Brass);
    }, brightness: 0.96f);
}

/// <summary>Steel, and in its door four windows that nobody looks out of.</summary>
internal sealed class CupboardNear() : ShutterView(1670, 500, Size, above: 0, Far)
{
    private const float Size = 16.6f, Far = 300, Foot = 134, Face = 25;

    /// <summary>
    /// Has to stand above the paintings: static initialisers run from top to bottom, and the
    /// paintings call View.
    /// </summary>
    private static readonly CupboardNear View = new();
    public static Painting Ground { get; } = View.Background("narrow-cupboard-near");
    public static Painting CardIn { get; } = View.Part("card-48-in-its-slot");
    public static Painting Lit { get; } = View.Part("four-windows-lit");
    public static Painting Shut { get; } = View.Part("cupboard-door-shut");
    public static Painting Opened { get; } = View.Part("cupboard-door-open");
    public static Painting Lever { get; } = View.Part("lever-on-its-hook");

    public static float WindowAt(int window) => CloseUp.Width / 2f + (window - 1.5f) * ShutterClay.WindowStep * Size;

    /// <summary>
    /// Heights count up from the cupboard's foot, pixels count down. Height 134 falls on the middle
    /// row, and each unit more lifts the point by 16.6 pixels.
    /// </summary>
    public static float PixelOf(float height) => CloseUp.Height / 2f + (Foot - height) * Size;

    protected override void Build(Set set)
    {
        set.Put(ShutterClay.CupboardWithoutDoor, 0, Foot, -Face);
        // Shut, lit and open door share one place, so swapping them doesn't make the steel jump.
        // The names must match those given to View.Part.
        set.Apart("cupboard-door-shut", ShutterClay.CupboardDoor(isOpen: false, isLit: false), 0, Foot, -Face);
        set.Apart("four-windows-lit", ShutterClay.CupboardDoor(isOpen: false, isLit: true), 0, Foot, -Face);
        set.Apart("card-48-in-its-slot", StationCards.Guest, -12, Foot - ShutterClay.CardSlot + 9, 0, 0, 0, 0, 0.98f);
        set.Apart("cupboard-door-open", ShutterClay.CupboardDoor(isOpen: true, isLit: true), 0, Foot, -Face);
        set.Apart("lever-on-its-hook", ShutterFinds.Lever, 13, Foot - 122, -36, 0, 0, 4, 1.1f);
    }
}

/// <summary>The last wall before the road. Four stand on it, and light comes through its holes.</summary>
internal sealed class ShutterNear() : ShutterView(900, 460, Size, above: 0, far: 900)
{
    private const float Size = 2.3f;

    private static readonly ShutterNear View = new();
    public static Painting Ground { get; } = View.Background("shadows-on-the-steel");

    /// <summary>
    /// The shutter in pixels. Build divides its lower edge by Size to return to set units, and Air
    /// paints the shadows into it, so steel and shadows move together.
    /// </summary>
    private static SKRect Steel => Paths.Rect(CloseUp.Width / 2f - ShutterClay.ShutterWide / 2 * Size, -24, ShutterClay.ShutterWide * Size, ShutterClay.ShutterHigh * Size);

    protected override void Build(Set set)
    {
        set.Reach = 14;
        set.Put(ShutterClay.Shutter, 0, (Steel.Bottom - 430) / Size, -4, scale: 1.01f);
        set.Shape(c =>
        {
            foreach (var side in AnimalParts.Sides)
                for (var i = 0; i < 9; i++)
                    c.Block(i % 2 == 0 ? ShutterClay.Yellow : Makings.Dark, new(side * (ShutterClay.ShutterWide / 2 + 12), i * 50 - 190, 2), new(26, 49.6f, 18), 2);
        });
    }

    protected override void Air(Scenery s) => s.InAir(p => Waiting.OnTheShutter(p, Steel));
}
