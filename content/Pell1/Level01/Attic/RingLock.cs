/*
 * Lays out the ring puzzle and hands its pieces to an ObjectRotate, which plays it. Arrange() puts
 * the pieces from the back forward: door, rings, key, flaps, bridge and the turning buttons. Rings
 * and flaps enter the board's lists in the order of their numbers, and each button passes such a
 * number back. Board is only set once Arrange has run.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.Pell_Level_1.Puzzle_1;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>The door of the lacquered cabinet: three rings clasp the key, three flaps block the rings.</summary>
public sealed class RingLock : PuzzleDesign
{
    /// <summary>Radius of each track, and from one to the next.</summary>
    public const float Outer = 288, Gap = 77;

    /// <summary>Flaps lie a twelfth of a turn after the key.</summary>
    private const float FlapDegrees = 30;

    private static readonly SKPoint Middle = new(630, 430);
    private static readonly int[] Turns = [2, 2, 1];

    public ObjectRotate Board { get; private set; } = null!;

    protected override void Arrange()
    {
        Put("door", RingLockPaintings.Door, Middle);
        Board = Field.Add<ObjectRotate>();
        (Board.AudioManager, Board.WinSound) =
            (Audio(InterfaceSounds.SmallClick, HouseSounds.LockNotch, HouseSounds.GearTurns), Use(HouseSounds.LockOpens));
        for (var i = 0; i < Turns.Length; i++)
        {
            // The picture has a margin for its shadow that must not take clicks. For the outer
            // ring, half of 678 is 339, and less 22 that gives 317, the real rim.
            var picture = Put($"ring {i}", RingLockPaintings.Ring(i), Middle, takesHits: true);
            (picture.IsRound, picture.HitMargin) = (true, -RingLockPaintings.RingMargin);
            var ring = picture.Object.Add<InteractRotater>();
            ring.Answer = Turns[i];
            Board.rotaterList.Add(ring);
        }
        Key();
        for (var i = 0; i < Turns.Length; i++)
            Board.interactButtonList.Add(Flap(i));
        Put("bridge", RingLockPaintings.Bridge, Middle);
        for (var i = 0; i < Turns.Length; i++)
        {
            // Each pair of buttons sits on its own track, left and right of the middle: 342 and
            // 918 for the outer ring, 419 and 841, then 496 and 764.
            Button(Knobs.Turning($"ring-lock-back-{i}", 70, RingLockPaintings.Stones[i].Color.Lit(-0.3f), isClockwise: false),
                new(Middle.X - Outer + Gap * i, Middle.Y))
                .Clicked.Calls(Board.BackWardRotate, i);
            Button(Knobs.Turning($"ring-lock-on-{i}", 70, RingLockPaintings.Stones[i].Color.Lit(-0.3f), isClockwise: true),
                new(Middle.X + Outer - Gap * i, Middle.Y))
                .Clicked.Calls(Board.ForwardRotate, i);
        }
    }

    private void Key()
    {
        // A holder of 2 by 2 whose centre is the middle of the board. Glow and key are both put at
        // its point 1, 1, so they stay aligned although their widths differ.
        var holder = Field.Area("key", SKRectI.Create((int)Middle.X - 1, (int)Middle.Y - 1, 2, 2));
        var glow = Put("glow", RingLockPaintings.KeyGlow, new(1, 1), on: holder);
        Grip(Put("picture", RingLockPaintings.Key, new(1, 1), on: holder).Object, SKRectI.Create(15, 95, 120, 395));
        Board.keyObject = holder.Add<PulledKey>();
        (Board.keyObject.Answer, Board.keyObject.Glow) = (1, glow);
    }

    /// <summary>Turns about its pivot between two tracks.</summary>
    private InteractButton Flap(int number)
    {
        // Pivots lie half a gap outside their track, at 326.5, 249.5 and 172.5. The blade reaches
        // 54 inwards: flap 1 covers 249.5 down to 195.5, on the track of ring 1. Half a turn
        // swings it out to 303.5, onto the track of ring 0.
        var radius = Outer - Gap * (number - 0.5f);
        var angle = FlapDegrees * MathF.PI / 180;
        var holder = Spot($"flap {number}", new(Middle.X + radius * MathF.Sin(angle), Middle.Y - radius * MathF.Cos(angle)));
        holder.LocalAngle = -FlapDegrees;
        var flap = Put("picture", RingLockPaintings.Flap, new(50, 50), on: holder).Object.Add<InteractButton>();
        Grip(flap.Object, SKRectI.Create(37, 39, 56, 76));
        (flap.StepDegrees, flap.Seconds, flap.Answer) = (180, 0.2f, 1);
        return flap;
    }
}
