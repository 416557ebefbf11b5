/*
 * Holds the postcard and the wall picture that has to be put right. In AtWallPainting the missing
 * plate goes in, the lock with PlatesBoard takes over from the still painting, and once it is
 * solved the flap opens, the lever goes into the slot and a pull ends the close-up. EnamelPlates
 * renders the plates for board and wall, and CoveNear and PostcardNear render the two views.
 * PlatesBoard.Left feeds both the painting and the board, so one takes the other's place without a
 * jump.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_25;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level25;

public sealed partial class Level25Scene
{
    private Solving plates = null!;

    /// <summary>A picture that hangs in pieces. Once it is right, its flap opens, and whoever pulls sees the morning.</summary>
    private void AtWallPainting(ZoomShot shutter)
    {
        // The postcard shows the same motifs uncut and upright, so it serves as the model for the
        // plates.
        ZoomShot(18, hall.Area(ShutterRoom.Postcard), PostcardNear.Ground).Greets("Pell_L25_Postcard").Opened.Calls(script.PostcardSeen);
        var (askew, hole) = (hall.Part(ShutterRoom.Plates), hall.Part(ShutterRoom.Gap));
        var picture = ZoomShot(21, hall.Area("six plates on the wall", ShutterRoom.PictureAt), CoveNear.Ground);
        var (mend, pull) = (StepsIn(18, picture), StepsIn(19, picture));
        // While the flap is shut it turns the lever away with the text it also gives to a click.
        // The slot covers the same spot but stays hidden until the flap has gone.
        var (flap, slot) = (picture.Part(CoveNear.Flap).Says(Line(64)).Refuses(Line(64), Lever), picture.Over(CoveNear.Lever).Hidden());
        var (lever, pulled) = (picture.Part(CoveNear.Lever).Hidden(), picture.Part(CoveNear.Pulled).Hidden());
        var (found, gap) = (picture.Group("plates as they were found"), picture.Part(CoveNear.Gap));
        found.Part(CoveNear.Found);
        // Plate 1 is left out because it is the missing one, and its place belongs to the gap. The
        // other five answer with a text and are tied to the same step through AlsoOn.
        foreach (var plate in new[] { 0, 2, 3, 4, 5 })
            mend.AlsoOn(found.Area($"plate {plate} waits", SKRectI.Round(Paths.Rect(EnamelPlates.PlaceOf(plate).X - 120, EnamelPlates.PlaceOf(plate).Y - 120, 240, 240))).Says("Pell_L25_Hall_Plates"));
        plates = Lock(2, picture, new PlatesBoard(), script.SolvingBg_2Completed, tips: 2).AsFound(askew);
        plates.Hidden();
        var size = ShutterRoom.PictureAt.Width / (float)EnamelPlates.Wide;
        // Works out where the whole close-up would lie in the hall if its picture filled
        // PictureAt. The picture starts at 560 - 460 = 100 and 372 - 310 = 62 in the close-up, so
        // that much, scaled, is taken off. With PictureAt 230 wide, size is 0.25 and the corner
        // moves by 25 and 15, the fraction being cut.
        hall.FromAfar(ShutterRoom.PictureAt.Left - (int)((EnamelPlates.Middle - EnamelPlates.Wide / 2) * size), ShutterRoom.PictureAt.Top - (int)((EnamelPlates.Height - EnamelPlates.High / 2) * size), (int)(CloseUp.Width * size), plates);
        hall.FromAfar(1420, 229, 333, lever, pulled);
        // Exchanges the still painting for the live board in one step, and closes the hole seen
        // from the hall as well. Leaving out one of the three would keep an old state on top of
        // the plates.
        mend.Drop(RoundPlate, CoveNear.Gap).Says(Line(25)).Sounds(HouseSounds.MetalClang).Hides(found, gap, hole).Shows(plates);
        // Hiding the plates does not empty the wall: the background has the picture painted the
        // right way up, and that comes into view.
        pull.Automatic().Sounds(HouseSounds.LockOpens).Plays(0.8f, clip => clip.Shift(flap, 0, 130, 0.1f, 0.6f, Ease.InOutSine).Hide(flap, 0.62f)).Hides(plates, flap, askew).Shows(slot);
        pull.Drop(Lever, slot).Says(Line(26)).SaysFirst(Line(64)).Sounds(HouseSounds.LockNotch).Shows(lever);
        // Both changes happen at 0.25, so there is no moment with two levers or with none.
        pull.Click(lever).Sounds(ShutterSounds.LeverFalls).Plays(0.7f, clip => clip.Hide(lever, 0.25f).Show(pulled, 0.25f)).Hides(picture, shutter).ThenCloses().Started.Calls(script.LeverPulled);
    }
}

/// <summary>Six round plates make a picture of the cove. In still water all of it stands there twice, so each looks nearly right on its head.</summary>
public sealed class PlatesBoard : SolvingDesign
{
    /// <summary>Quarter turns still to go, clockwise.</summary>
    internal static readonly int[] Left = [2, 1, 2, 3, 2, 1];

    protected override void Arrange()
    {
        var board = Field.Add<DialBoard>();
        (board.Marker, board.AudioManager, board.WinSound) = (LevelManager_25.PlatesBoardSolved, Audio(ShutterSounds.PlateTurns), Use(HouseSounds.LockOpens));
        // Places come from the index, so Left, Each, InTheMorning and PlaceOf have to agree on the
        // numbering. None of the six values is 0, so no plate begins right.
        foreach (var (i, turns) in Left.Index())
        {
            var picture = Put($"plate {i}", EnamelPlates.Each[i], EnamelPlates.PlaceOf(i), takesHits: true);
            picture.IsRound = true;
            // Minus, as in All: a plate that lacks three clockwise quarters is painted at -270
            // degrees and has -3 as its Home.
            var dial = picture.Object.Add<Dial>();
            (dial.StepDegrees, dial.Home) = (90, -turns);
            // Put on the plate's own object at the middle of its box, so it lies exactly over the
            // plate and turns with it.
            dial.RightShine = Put("morning", EnamelPlates.InTheMorning[i], new(EnamelPlates.Box / 2f, EnamelPlates.Box / 2f), on: picture.Object);
        }
    }
}

/// <summary>The plates as they are seen from near, ten pixels a centimetre.</summary>
internal static class EnamelPlates
{
    /// <summary>
    /// In pixels. Wide and High leave room around the grid: the outer plates reach 2 * 29 + 2 *
    /// 13.7 = 85.4 centimetres across, which is 854 of 920.
    /// </summary>
    public const int Size = 10, Wide = 920, High = 620, Middle = 560, Height = 372;

    /// <summary>
    /// Pitch times Size, so the boxes of neighbouring plates touch without overlapping, and a plate
    /// of about 274 fits in with a little to spare.
    /// </summary>
    public const int Box = 290;

    public static IReadOnlyList<Painting> Each { get; } = [.. Enumerable.Range(0, 6).Select(i => Cutout.Piece($"enamel-plate-{i}", Box, Box, p => p.PutAt(CoveInEnamel.Plate(i).Seen(0, 0), Box / 2f, Box / 2f, Size, Footing.Free), brightness: 0.95f))];

    /// <summary>The same in the gold of a morning.</summary>
    public static IReadOnlyList<Painting> InTheMorning { get; } = [.. Enumerable.Range(0, 6).Select(i => Cutout.Piece($"enamel-plate-in-the-morning-{i}", Box, Box, p =>
    {
        using (p.Tinted(new(255, 226, 168)))
            p.PutAt(CoveInEnamel.Plate(i).Seen(0, 0), Box / 2f, Box / 2f, Size, Footing.Free);
        // The glow goes over the finished plate and is clipped to a radius of 124, inside the
        // enamel's 128, so it doesn't spill onto the brass. The path is made within the callback
        // because it has to be alive when that runs.
        p.Later(q =>
        {
            using var light = Paths.Circle(Box / 2f, Box / 2f, 124);
            using (q.Inside(light))
                q.Glow(Box / 2f - 40, Box / 2f - 50, 200, new(255, 190, 80), 0.5f);
        });
    }, brightness: 1))];

    /// <summary>In the close-up.</summary>
    public static SKPoint PlaceOf(int plate) => new(Middle + CoveInEnamel.PlaceOf(plate).X * Size, Height + CoveInEnamel.PlaceOf(plate).Y * Size);

    /// <param name="turns">Quarters that each of them still lacks.</param>
    public static Painting All(string name, int[] turns) => Cutout.Piece(name, Wide, High, p =>
    {
        // Converts from close-up pixels to this canvas. Plate 0 is at (270, 227) there and at
        // (170, 165) here; Found puts the canvas at (100, 62), which brings it back to (270, 227).
        foreach (var (i, left) in turns.Index())
            using (p.At(PlaceOf(i).X - Middle + Wide / 2f, PlaceOf(i).Y - Height + High / 2f, -90 * left))
                p.PutAt(CoveInEnamel.Plate(i).Seen(0, 0), 0, 0, Size, Footing.Free);
    }, brightness: 0.95f);

    /// <summary>What is seen where one of them has been taken out.</summary>
    public static Painting Hole { get; } = Cutout.Piece("hole-as-round-as-a-plate", Box, Box, p => p.PutAt(new Sculpture(c =>
    {
        // At 13.6 it is a little wider than the plate's 13.4, so the plate painted behind it
        // doesn't show around the edge.
        using (c.At(0, 0, 0, 0, 90))
            c.Turned(Makings.Dark, "M0 3L13.6 3L13.6 -1L0 -1Z", 0.2f);
        c.Ring(Makings.Brass.Lit(-0.3f), new(0, 0, 3), 13.4f, 0.7f);
        c.Ball(Makings.Brass, new(0, 0, 3), new Vector3(2, 2, 1));
    }).Seen(0, 0), Box / 2f, Box / 2f, Size, Footing.Free), brightness: 0.95f);

    /// <summary>
    /// Six zeros: no plate lacks a turn.
    /// </summary>
    public static Painting Right { get; } = All("plates-as-they-should-be", new int[6]);

    /// <summary>
    /// Includes plate 1 although it is missing at first; the gap hides it.
    /// </summary>
    public static Painting Askew { get; } = All("plates-as-they-were-found", PlatesBoard.Left);
}

/// <summary>A frame of brass, a gap as round as a plate, and a slot under a flap.</summary>
internal sealed class CoveNear() : ShutterView(1530, 400, EnamelPlates.Size, above: 0, far: 320)
{
    /// <summary>
    /// Lines up the modelled picture with the pixel grid of EnamelPlates. The cast matters: Y is
    /// -58 / 10 = -5.8, while whole numbers would give -5 and put the background beside the plates
    /// laid over it.
    /// </summary>
    private const float X = (EnamelPlates.Middle - 630) / (float)EnamelPlates.Size, Y = (EnamelPlates.Height - 430) / (float)EnamelPlates.Size;

    /// <summary>
    /// The paintings below use it while they are being initialised, so it stays first.
    /// </summary>
    private static readonly CoveNear View = new();
    public static Painting Ground { get; } = View.Background("cove-on-the-wall");
    public static Painting Flap { get; } = View.Part("flap-over-the-slot");
    public static Painting Lever { get; } = View.Part("lever-in-its-slot");
    public static Painting Pulled { get; } = View.Part("lever-is-pulled");
    public static Painting Gap { get; } = new("gap-as-round-as-a-plate", EnamelPlates.Box, EnamelPlates.Box, scale => EnamelPlates.Hole.Render(scale))
    {
        Place = new((int)EnamelPlates.PlaceOf(1).X - EnamelPlates.Box / 2, (int)EnamelPlates.PlaceOf(1).Y - EnamelPlates.Box / 2),
    };

    public static Painting Found { get; } = new("plates-in-pieces", EnamelPlates.Wide, EnamelPlates.High, scale => EnamelPlates.Askew.Render(scale))
    {
        Place = new(EnamelPlates.Middle - EnamelPlates.Wide / 2, EnamelPlates.Height - EnamelPlates.High / 2),
    };

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            // A remainder keeps its sign in C#, so row -1 moves left by 28 and row 1 moves right
            // by 28. With stones 56 apart both give the same half-stone bond.
            for (var row = -1; row < 3; row++)
                for (var i = -2; i < 3; i++)
                    c.Block(ShutterClay.Violet.Lit((row * 3 + i * 5) % 7 * 0.02f - 0.04f), new(i * 56 + row % 2 * 28, row * 34 - 18, -12), new(55, 33, 10), 1.6f);
        });
        set.Put(ShutterClay.WallFrame, X, Y, -1);
        // The solved picture, there from the start. Found, the gap or the board covers it until
        // the last plate is right.
        set.Put(CoveInEnamel.Whole, X, Y, -1);
        set.Apart("flap-over-the-slot", new(c =>
        {
            c.Block(ShutterClay.Red, default, new(9, 38, 1.6f), 1.2f);
            using (c.At(0, 0, 1, scale: 0.06f))
                c.Cut(Makings.Brass, Engraving.SwallowOutline, 18, 2);
        }), X + ShutterClay.SlotX, Y, 3);
        // One sculpture at one spot in two poses, so the pull reads as a swing.
        set.Apart("lever-in-its-slot", ShutterFinds.Lever, X + ShutterClay.SlotX, Y + 2, 3, 0, 26);
        set.Apart("lever-is-pulled", ShutterFinds.Lever, X + ShutterClay.SlotX, Y + 2, 3, 0, 0, 180);
    }
}

/// <summary>Somebody pinned it up to know which way is home.</summary>
internal sealed class PostcardNear() : ShutterView(1600, 560, centimetre: 10, above: 0, far: 300)
{
    private static readonly PostcardNear View = new();
    public static Painting Ground { get; } = View.Background("postcard-of-the-cove");

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            // The 21 keeps the sum positive, 5 at the least, so the shade stays between -0.04 and
            // 0.08; being a multiple of 7, it leaves the pattern as it is.
            for (var row = -2; row < 3; row++)
                for (var i = -2; i < 3; i++)
                    c.Block(ShutterClay.Violet.Lit((row * 3 + i * 5 + 21) % 7 * 0.02f - 0.04f), new(i * 70 + row % 2 * 35, row * 42 - 4, -12), new(69, 41, 10), 1.6f);
        });
        set.Put(Card, 0, -4, -3, 0, 0, -2.4f);
    }

    /// <summary>96 wide, and its corners have been in a pocket.</summary>
    public static Sculpture Card { get; } = new(c =>
    {
        // 97 by 67 behind a picture of 88 by 58, which leaves a white border of about 4.5 on each
        // side.
        c.Block(Makings.White, new(0, 0, -1), new(97, 67, 1), 0.4f);
        c.Put(CoveInEnamel.Uncut);
        using (c.At(0, -33, 2.4f))
        {
            c.Ball(ShutterClay.Red, default, new Vector3(2.6f, 2.6f, 1.8f));
            c.Ball(ShutterClay.Red.Lit(0.1f), new(0, -0.4f, 2.4f), 1.9f);
        }
    });
}
