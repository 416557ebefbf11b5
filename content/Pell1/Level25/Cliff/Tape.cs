/*
 * Sets up the close-up of a tape roll and the step in which its end is found. AtTape lays areas
 * over the paintings that TapePanel renders: the smooth areas just answer with a text and a sound,
 * while a click on the end lifts it and brings out the strip. Smooth holds fixed pixel rectangles,
 * so moving the roll or the view means measuring them again.
 */
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level25;

public sealed partial class Level25Scene
{
    /// <summary>The mountain has been climbed, forty locks are open, and now this.</summary>
    private void AtTape()
    {
        var roll = Container(7, Tape, TapePanel.Ground);
        // The index becomes part of the text key, so the second rectangle speaks Pell_L25_Tape_1;
        // reordering Smooth hands the texts to other places.
        foreach (var (i, place) in TapePanel.Smooth.Index())
            roll.Area($"smooth {i}", place).Says($"Pell_L25_Tape_{i}").Sounds(CliffSounds.Nail);
        var end = roll.Part(TapePanel.End);
        var lifted = roll.Part(TapePanel.Lifted).Hidden();
        StepsIn(38, roll).Click(end).Sounds(CliffSounds.Rips).Plays(0.9f, clip => clip.Appear(lifted, 0.1f, 0.6f)).Hides(end).Shows(lifted, Empties(Tape, roll.Collectable(Strip, TapePanel.Strip).Hidden())).Started.Says(Line(43));
    }
}

/// <summary>A roll of tape, as large as a cake. Somewhere on it is a line as thin as a hair.</summary>
internal sealed class TapePanel() : CliffView(500, 880, centimetre: 30, above: 30, far: 70)
{
    private const float Bench = 6, X = -4;

    /// <summary>
    /// Has to stand above the paintings: static initialisers run from top to bottom, and the ones
    /// below call View.
    /// </summary>
    private static readonly TapePanel View = new();
    public static Painting Ground { get; } = View.Background("tape-near");
    public static Painting End { get; } = View.Part("end-of-the-tape");
    public static Painting Lifted { get; } = View.Part("end-has-been-found");
    public static Painting Strip { get; } = View.Part("strip-of-tape");

    /// <summary>Where it doesn't begin.</summary>
    public static readonly SkiaSharp.SKRectI[] Smooth = [SkiaSharp.SKRectI.Create(290, 380, 130, 260), SkiaSharp.SKRectI.Create(420, 480, 160, 210), SkiaSharp.SKRectI.Create(370, 250, 270, 120)];

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            // i * 3 % 5 gives 0, 3, 1, 4, 2, so neighbouring blocks differ in shade, between -0.14
            // and -0.06.
            for (var i = 0; i < 5; i++)
                c.NearBlock(CliffClay.Willow.Lit(i * 3 % 5 * 0.02f - 0.14f), new(0, Bench + 1, i * 9 - 22), new(60, 2, 8.8f), 0.4f);
        });
        set.Put(CliffFinds.RollFlat, X, Bench, 0);
        // Both states of the end sit exactly where the roll sits, so exchanging one for the other
        // leaves the roll still.
        set.Apart("end-of-the-tape", new(c => CliffFinds.EndOnRoll(c, 0.6f, 0.3f)), X, Bench, 0);
        set.Apart("end-has-been-found", new(c => CliffFinds.EndOnRoll(c, 0.6f, 3)), X, Bench, 0);
        set.Apart("strip-of-tape", Set.Lying(CliffFinds.Strip, -12), 13, Bench - 0.4f, 4, scale: 0.8f);
        set.Put(Set.Lying(Finds.Scissors, 40), 15, Bench, -11, scale: 0.6f);
        set.Put(Set.Lying(Finds.Magnifier, -30), -18, Bench - 0.6f, 4, scale: 0.6f);
    }
}
