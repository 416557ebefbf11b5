/*
 * Measures what AudioMixer puts out when plain tones are played through it. Tones makes the clips,
 * its Hear pulls the next stretch of sound out of the mixer, and the tests judge that stretch by
 * its level in decibels or by the jumps between samples. Hearing moves the sound on, so the order
 * and length of the calls to Hear are part of each test.
 */
using BrindleCove.Engine;
using Xunit;

namespace BrindleCove.Tests;

public sealed class AudioMixerTests
{
    /// <summary>
    /// A warning from the mixer becomes an exception and so fails the test.
    /// </summary>
    private readonly AudioMixer mixer = new(warning => throw new InvalidOperationException(warning));

    [Theory]
    [InlineData("Music", 1, 0)]
    [InlineData("Music", 0.5, -6.02)]
    [InlineData("SFX", 0.1, -20)]
    [InlineData("SFX", 0, -60)]
    public void GroupVolumesAreDecibels(string group, float volume, double expected)
    {
        var clip = Tones.Clip("tone", 2);
        mixer.Play(clip, "Music");
        mixer.Play(clip, "SFX");
        mixer.SetVolume("Music", 0);
        mixer.SetVolume("SFX", 0);
        mixer.SetVolume(group, volume);

        var silent = volume == 0 ? 6.02 : 0;            // both groups are at -60 dB then, and add up
        // This stretch is thrown away, so that the new volumes have settled before the
        // measurement.
        mixer.Hear(0.2);
        // A sine has 3.01 dB less than a steady signal of its peak: 0.25 is -12.04 dB, so the tone
        // has -15.05 dB. For SFX at 0.1 the music left at -60 dB adds 1 % to the wave, about 0.09
        // dB, which the tolerance covers.
        Assert.Equal(Tones.Decibels([0.25f]) - 3.01 + expected + silent, Tones.Decibels(mixer.Hear(1)), tolerance: 0.15);
    }

    [Theory]
    [InlineData(0.5)]
    [InlineData(11)]
    public void LoopsTurnWithoutAClick(double seconds)
    {
        // At 100 Hz both lengths hold whole waves, 50 and 1100, so the end fits the beginning and
        // any bend comes from the mixer. Hearing 2.2 lengths passes the seam twice.
        mixer.Play(Tones.Clip("loop", seconds, loops: true, hertz: 100), loops: true);
        var heard = mixer.Hear(2.2 * seconds);
        Assert.InRange(Bends(heard).Max(), 0, 0.001);       // a click is a sharp bend in the wave
        // A gap at the seam would lower the level.
        Assert.Equal(Tones.Decibels([0.25f]) - 3.01, Tones.Decibels(heard), tolerance: 0.2);
    }

    [Fact]
    public void StopsAndPausesFadeInsteadOfClicking()
    {
        var voice = mixer.Play(Tones.Clip("tone", 2, hertz: 100));
        // 0.1025 seconds are 10.25 waves, where a hard cut would jump by the full 0.25.
        mixer.Hear(0.1025);                             // ends on a crest
        mixer.IsPaused = true;
        var fading = mixer.Hear(0.1);
        Assert.True(Steps(fading).Max() < 0.01);
        Assert.Equal(0, fading[^1]);

        mixer.IsPaused = false;
        Assert.True(Tones.Decibels(mixer.Hear(0.1)) > -20);
        voice.Stop();
        mixer.Hear(0.1);
        Assert.Equal(0, mixer.Hear(0.1).Max());
    }

    [Fact]
    public void MusicMayTakeItsTimeToComeAndToGo()
    {
        var voice = mixer.Play(Tones.Clip("music", 9), fadeSeconds: 2);
        // Five halves make 2.5 seconds, so the last one lies behind the fade of 2 seconds and has
        // the full level. On the way out the last one is silent for the same reason.
        var coming = LevelsOfHalfSeconds();
        voice.Stop();
        var going = LevelsOfHalfSeconds();
        Assert.True(coming.SequenceEqual(coming.Order()) && coming[0] < coming[4] - 12, string.Join(' ', coming));
        Assert.True(going.SequenceEqual(going.OrderDescending()) && going[0] > coming[4] - 3 && going[4] < -60, string.Join(' ', going));

        double[] LevelsOfHalfSeconds() => [.. Enumerable.Range(0, 5).Select(_ => Math.Round(Tones.Decibels(mixer.Hear(0.5)), 1))];
    }

    [Theory]
    [InlineData(0, 0)]
    [InlineData(0.04, 0)]
    [InlineData(0.06, 6.02)]
    public void TheSameClickCountsOnceWithin50Milliseconds(float apart, double louder)
    {
        var click = Tones.Clip("click", 0.5, hertz: 500);
        mixer.Play(click);
        // Time passes here without any sound being taken out, so two accepted clicks still start
        // together and add up to 6.02 dB more.
        mixer.Advance(apart);
        mixer.Play(click);
        Assert.Equal(Tones.Decibels([0.25f]) - 3.01 + louder, Tones.Decibels(mixer.Hear(0.4)), tolerance: 0.2);
    }

    [Fact]
    public void APauseHoldsWhatSoundsAndForgetsItsClicks()
    {
        var voice = mixer.Play(Tones.Clip("voice", 1));
        mixer.Hear(0.1);
        mixer.IsPaused = true;
        mixer.Play(Tones.Clip("click", 0.5));
        mixer.Hear(0.1);
        // Far longer than the voice lasts, yet the pause keeps it playing.
        mixer.Advance(5);
        Assert.Equal((true, 0), (voice.IsPlaying, mixer.Hear(0.1).Max()));

        mixer.IsPaused = false;
        mixer.Hear(0.02);
        // The level of one tone alone: the voice has gone on, and the click played during the
        // pause never sounds.
        Assert.Equal(Tones.Decibels([0.25f]) - 3.01, Tones.Decibels(mixer.Hear(0.3)), tolerance: 0.2);
    }

    [Fact]
    public void MusicMakesRoomForSpeechThatCanBeHeard()
    {
        mixer.Play(Tones.Clip("music", 9), "Music");
        var before = Tones.Decibels(mixer.Hear(1));

        // This clip is silent, so the music must keep its level although the clip asks for room.
        mixer.Play(Tones.Clip("missing voice", 1, loudness: 0), lowersMusic: true);
        Assert.Equal(before, Level(1), tolerance: 0.1);

        // At 0.02 the voice is so far below the music that it hardly changes the measured level;
        // the drop of 6.02 dB is the music at half its height.
        mixer.Play(Tones.Clip("voice", 1, hertz: 4000, loudness: 0.02), lowersMusic: true);
        Level(0.5);
        Assert.Equal(before - 6.02, Level(0.4), tolerance: 0.2);
        Level(1.2);
        Assert.Equal(before, Level(1), tolerance: 0.1);

        // Takes the sound in pieces of 0.02 seconds, so the mixer is called many times and can
        // change the music's level between them.
        double Level(double seconds) => Tones.Decibels(Enumerable.Range(0, (int)(seconds * 50)).SelectMany(_ => mixer.Hear(0.02)));
    }

    [Fact]
    public void ManySoundsTogetherDoNotPassFullScale()
    {
        // Nine equal tones would reach 9 * 0.25 = 2.25. The mixer must hold them below 1 but still
        // use nearly all of the range.
        for (var i = 0; i < 9; i++)
            mixer.Play(Tones.Clip($"tone {i}", 0.2));
        Assert.InRange(mixer.Hear(0.1).Max(), 0.95, 1);
    }

    private static IEnumerable<double> Steps(float[] heard) => heard.Zip(heard.Skip(1), (a, b) => Math.Abs((double)b - a));

    /// <summary>
    /// How far each sample lies from the line through its neighbours, times two. A steep but
    /// straight wave gives 0; the first and last samples are left out because they lack a
    /// neighbour.
    /// </summary>
    private static IEnumerable<double> Bends(float[] heard) =>
        Enumerable.Range(1, heard.Length - 2).Select(i => Math.Abs((double)heard[i - 1] - 2 * heard[i] + heard[i + 1]));
}
