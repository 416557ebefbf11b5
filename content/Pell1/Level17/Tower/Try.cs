/*
 * Lays out the coral bird's eight moods in two rows of four, to compare them on one sheet; index
 * 6, the polite one, is seen from a different angle.
 */
using BrindleCove.Content.Kit;
namespace BrindleCove.Content.Pell1.Level17;
internal static class Try
{
    public static Painting Birds { get; } = Cutout.Of("try-birds", 1800, 1100, p =>
    {
        p.Fill(new SkiaSharp.SKRect(0, 0, 1800, 1100), new SkiaSharp.SKColor(60, 100, 90), 0);
        BirdMood[] all = [BirdMood.Calm, BirdMood.Curious, BirdMood.Shy, BirdMood.Whistles, BirdMood.Listens, BirdMood.Glad, BirdMood.Polite, BirdMood.Flies];
        for (var i = 0; i < all.Length; i++)
            p.PutAt(CoralBird.In(all[i]).Seen(i == 6 ? 16 : 0, 8), 240 + i % 4 * 440, 400 + i / 4 * 540, 4.6f, Footing.Free);
    });
}
