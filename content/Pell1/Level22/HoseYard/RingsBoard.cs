using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_22;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level22;

/// <summary>Three rings that turn by hand, and a row in which they meet.</summary>
public abstract class RingsBoard(string marker) : PuzzleDesign
{
    private static readonly SKPoint Middle = new(630, 440);

    /// <summary>Of each ring from the outermost on: its signs, clockwise from the row.</summary>
    protected abstract string[][] Rings { get; }

    /// <summary>Three signs each, one on every ring.</summary>
    protected abstract string[][] Combos { get; }

    /// <summary>Rings that turn with a larger one.</summary>
    protected virtual bool AreJoined => false;

    /// <summary>A ring, as wide as it is high.</summary>
    protected abstract Painting RingLook(int ring, int size);

    protected abstract Painting SignLook(string sign);

    /// <summary>Lies over the row in which signs meet: from the middle of the rings up to their edge.</summary>
    protected abstract Painting RowLook { get; }

    protected override void Arrange()
    {
        var board = Field.Add<RotateComboManager>();
        (board.Marker, board.AudioManager, board.WinSound) = (marker, Audio(HouseSounds.GearTurns), Use(HouseSounds.LockOpens));
        var dials = Rings.Select((signs, ring) => Ring(ring, signs.Length)).ToList();
        var images = Rings.Select((signs, ring) => signs.Select((sign, place) => Sign(dials[ring], ring, sign, place * MathF.Tau / signs.Length)).ToList()).ToList();
        foreach (var trio in Combos)
        {
            var combo = Spot($"{trio[0]} and what belongs to it", Middle).Add<WinCombo>();
            combo.Places = [.. trio.Select((sign, ring) => Array.IndexOf(Rings[ring], sign))];
            combo.Signs = [.. combo.Places.Select((place, ring) => images[ring][place])];
        }
        if (AreJoined)
            (dials[0].Takes, dials[1].Takes) = ([dials[1], dials[2]], [dials[2]]);
        Put("row", RowLook, new(Middle.X, Middle.Y - 245));
    }

    private static int SizeOf(int ring) => 800 - 220 * ring;

    private Dial Ring(int ring, int signs)
    {
        var picture = Put($"ring {ring}", RingLook(ring, SizeOf(ring)), Middle, takesHits: true);
        picture.IsRound = true;
        var dial = picture.Object.Add<Dial>();
        dial.StepDegrees = 360f / signs;
        return dial;
    }

    private Image Sign(Dial dial, int ring, string name, float angle)
    {
        var ((x, y), half) = (MathF.SinCos(angle), SizeOf(ring) / 2f);
        return Put(name, SignLook(name), new(half + (half - 55) * x, half - (half - 55) * y), on: dial.Object);
    }
}
