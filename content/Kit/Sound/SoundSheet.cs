/*
 * Draws a PNG sheet with one tile per sound. Draw renders the sounds in parallel, reads each Opus
 * file back and paints the tiles one after another into one shared bitmap. DrawWave and
 * DrawSpectrum both turn columns into samples through At, so a moment stands at the same x in
 * both.
 */
using System.Numerics;
using BrindleCove.Content.Kit.Sound.Waves;
using SkiaSharp;

namespace BrindleCove.Content.Kit.Sound;

/// <summary>Shows sounds to the eye: the wave, and below it the spectrum from 60 Hz to 16 kHz, each octave equally high.</summary>
public static class SoundSheet
{
    private const int Columns = 6, Width = 320, Gap = 6, TitleHeight = 20, WaveHeight = 40, SpectrumHeight = 130;
    private const int Height = TitleHeight + WaveHeight + SpectrumHeight + Gap;
    private const int Window = 2048;
    private const double Bottom = 60, Top = 16000;

    private static readonly SKColor Paper = new(18, 18, 30), Band = new(30, 30, 48), Ink = new(239, 203, 130);

    public static byte[] Draw(IReadOnlyList<SoundRecipe> sounds)
    {
        using var bitmap = new SKBitmap(Math.Min(Columns, sounds.Count) * Width, (sounds.Count + Columns - 1) / Columns * Height);
        using var canvas = new SKCanvas(bitmap);
        using var font = new SKFont(SKTypeface.FromFile(Packages.PathOf("@expo-google-fonts/noto-sans", "500Medium/NotoSans_500Medium.ttf")), 13);
        using var paint = new SKPaint { Color = SKColors.White };
        canvas.Clear(Paper);
        // AsOrdered keeps wave i at sounds[i]; without it a title could land on the picture of
        // another sound.
        var waves = sounds.AsParallel().AsOrdered().Select(sound => OpusWaves.Read(sound.Render()));
        foreach (var (wave, i) in waves.Select((wave, i) => (wave, i)))
        {
            var (x, y) = (i % Columns * Width, i / Columns * Height);
            var title = $"{sounds[i].Name}  {wave.Seconds:0.00} s  {Loudness.Strongest(wave):0} LUFS";
            canvas.DrawText(title, x + 2, y + 14, SKTextAlign.Left, font, paint);
            DrawWave(bitmap, x, y + TitleHeight, wave);
            DrawSpectrum(bitmap, x, y + TitleHeight + WaveHeight, wave);
        }
        using var file = bitmap.Encode(SKEncodedImageFormat.Png, 90);
        return file.ToArray();
    }

    private static void DrawWave(SKBitmap bitmap, int left, int top, Wave wave)
    {
        for (var x = 0; x < Width - Gap; x++)
        {
            var peak = 0f;
            for (var i = At(wave, x); i < At(wave, x + 1); i++)
                peak = Math.Max(peak, Math.Abs(wave.Left[i]));
            // Half the height is full scale: a peak of 0.5 inks the rows 10 to 30, and silence
            // still leaves row 20.
            for (var y = 0; y < WaveHeight; y++)
                bitmap.SetPixel(left + x, top + y, Math.Abs(y - WaveHeight / 2) <= peak * WaveHeight / 2 ? Ink : Band);
        }
    }

    private static void DrawSpectrum(SKBitmap bitmap, int left, int top, Wave wave)
    {
        for (var x = 0; x < Width - Gap; x++)
        {
            var data = new Complex[Window];
            for (var i = 0; i < Window; i++)
            {
                // The window is centred on the column's moment. In a loop it wraps round the seam;
                // otherwise places outside the wave stay zero.
                var at = At(wave, x) + i - Window / 2;
                if (wave.Loops)
                    at = (at + wave.Length) % wave.Length;
                if (at >= 0 && at < wave.Length)
                    data[i] = wave.Left[at] * (0.5 - 0.5 * Math.Cos(Math.Tau * i / Window));
            }
            Fourier.Transform(data);
            for (var y = 0; y < SpectrumHeight; y++)
            {
                // Equal steps in y are equal ratios of pitch: y 0 is 16 kHz, y 65 about 980 Hz.
                // The result falls between two bins, so their magnitudes are blended.
                var bin = Bottom * Math.Pow(Top / Bottom, 1 - (double)y / SpectrumHeight) * Window / Wave.Rate;
                var power = data[(int)bin].Magnitude * (1 - bin % 1) + data[(int)bin + 1].Magnitude * (bin % 1);
                // The fading curve leaves a full-scale sine a quarter of Window, which the 4
                // brings to 0 dB. Light rises from 0 at -90 dB to 1 at -10 dB; 1e-9 keeps the
                // logarithm finite.
                bitmap.SetPixel(left + x, top + y, Heat((20 * Math.Log10(power / Window * 4 + 1e-9) + 90) / 80));
            }
        }
    }

    /// <summary>
    /// Multiplying as long keeps lengthy waves from overflowing. Column Width - Gap gives the full
    /// length, so the columns cover the wave without gaps.
    /// </summary>
    private static int At(Wave wave, int x) => (int)((long)wave.Length * x / (Width - Gap));

    // Night blue, violet, orange, yellow.
    private static SKColor Heat(double light)
    {
        light = Math.Clamp(light, 0, 1);
        return new(Byte(light * 1.6), Byte(light * light), Byte(0.25 + light * Math.Sin(light * 6)));

        static byte Byte(double share) => (byte)(255 * Math.Clamp(share, 0, 1));
    }
}
