/*
 * Checks when an AudioSource counts as playing. The constructor puts one source with a clip of one
 * second into a scene, and Pass steps the host frame by frame until the clip should have ended or
 * not. Two tests also take sound from host.Audio, to show that what is heard and what the source
 * reports can differ.
 */
using BrindleCove.Engine;
using Xunit;

namespace BrindleCove.Tests;

/// <summary>Sources keep time by the game's clock; no sound device takes part here, unless a test listens.</summary>
public sealed class AudioSourceTests : IDisposable
{
    private const float Frame = 0.05f;

    private readonly GameHost host = new(new() { IsTest = true });
    private readonly SceneObject item = new("radio");
    private readonly AudioSource source;

    public AudioSourceTests()
    {
        source = item.Add<AudioSource>();
        // Reading the clip throws, so keeping time must not need its sound data.
        source.Clip = new SoundClip("line", 1, () => throw new InvalidOperationException("Nobody listens, so nothing may be read."));
        host.Scenes.Open("test", item);
    }

    public void Dispose() => host.Dispose();

    [Fact]
    public void PlaysAsLongAsItsClip()
    {
        source.Play();
        Pass(0.9f);
        Assert.True(source.IsPlaying);
        Pass(0.2f);
        Assert.False(source.IsPlaying);
    }

    [Theory]
    [InlineData("game time stands still", false)]
    [InlineData("all sound is paused", true)]
    [InlineData("played again", true)]
    [InlineData("loops", true)]
    [InlineData("hidden", false)]
    [InlineData("switched off and on", false)]
    [InlineData("switched off and on, plays when enabled", true)]
    [InlineData("played while off, then on", false)]
    [InlineData("clip cleared", false)]
    [InlineData("same clip set", false)]
    public void AfterItsLengthItStillPlaysOnlyIf(string what, bool plays)
    {
        // Set before the source is switched off and on; it is all that tells the two rows apart
        // that share the default case below.
        source.PlaysWhenEnabled = what.EndsWith("plays when enabled", StringComparison.Ordinal);
        source.Play();
        Pass(0.5f);
        switch (what)
        {
            // The source doesn't follow the scaled game time and ends all the same; only a pause
            // of host.Audio holds it.
            case "game time stands still": host.Clock.Scale = 0; break;
            case "all sound is paused": host.Audio.IsPaused = true; break;
            case "played again": source.Play(); break;
            case "loops": source.Loops = true; break;
            case "hidden": item.Hide(); break;
            case "clip cleared": source.Clip = null; break;
            // Even the same clip, set again, stops the source.
            case "same clip set": source.Clip = source.Clip; break;
            case "played while off, then on":
                source.IsOn = false;
                // Playing while switched off is not remembered for later.
                source.Play();
                source.IsOn = true;
                break;
            default:
                source.IsOn = false;
                source.IsOn = true;
                break;
        }
        // Together with the first 0.5 this makes 1.2 seconds, past the end of the clip. Played
        // again at 0.5, it would last until 1.5.
        Pass(0.7f);
        Assert.Equal(plays, source.IsPlaying);
    }

    [Fact]
    public void AClickIsHeardAlthoughItHidItsButton()
    {
        source.Clip = Tones.Clip("click", 0.2);
        source.Play();
        item.Hide();
        // Hiding ends the source's own playing, but the sound already in the mixer goes on.
        Assert.False(source.IsPlaying);
        Assert.True(Tones.Decibels(host.Audio.Hear(0.1)) > -20);
    }

    [Fact]
    public void WhatADeviceHasPlayedToItsEndStillEndsByTheClock()
    {
        source.Clip = Tones.Clip("line", 1);
        source.Play();
        // The device is past the end, but no frame was stepped, so the source still plays.
        host.Audio.Hear(1.1);
        Assert.True(source.IsPlaying);
        Pass(1.1f);
        Assert.False(source.IsPlaying);
    }

    private void Pass(float seconds)
    {
        // The 0.01 absorbs rounding: 0.7 / 0.05 must give 14 frames, even if the quotient comes
        // out slightly above 14.
        for (var i = 0; i < seconds / Frame - 0.01f; i++)
            host.Step(Frame);
    }
}
