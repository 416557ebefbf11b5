using BrindleCove.Engine;
using Orvel_Kestrin;
using Pell_Common;
using Xunit;

namespace BrindleCove.Tests;

public sealed class SpokenVoiceTests
{
    [Theory]
    [InlineData("Velmira", 3)]
    [InlineData("house.", 1)]
    [InlineData("table", 2)]
    [InlineData("are?\"", 1)]
    [InlineData("48", 2)]
    [InlineData("Hm,", 1)]
    [InlineData("–", 0)]
    public void AWordHasItsSyllables(string word, int expected) => Assert.Equal(expected, Syllables.CountIn(word));

    /// <summary>The melody of a line: the height of each syllable in tenths, and a stroke for each pause.</summary>
    [Theory]
    [InlineData("The door is open.", "6 6 5 4 0")]
    [InlineData("Is it open?", "4 4 6 10")]
    [InlineData("Sit, breathe, tea.", "6 | 5 | 0")]
    [InlineData("Stop! Who are you?", "10 || 4 6 10")]
    [InlineData("\"", "")]
    public void QuestionsRiseAndAnswersFall(string line, string expected)
    {
        var melody = new List<string>();
        var last = 0f;
        foreach (var syllable in Syllables.Of(line, liveliness: 0))
        {
            melody.AddRange(Enumerable.Repeat("|", Math.Max(0, (int)(syllable.At - last))));
            melody.Add($"{MathF.Round(syllable.Height * 10)}");
            last = syllable.At + 1;
        }
        Assert.Equal(expected, string.Join(' ', melody).Replace("| |", "||"));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void ThePlayerCanTurnVoicesOff(bool isOn)
    {
        using var game = new GameHost(new() { IsTest = true });
        var data = new SceneObject("data").Add<DataManager>();
        var portrait = new SceneObject("Mum").Add<SpokenVoice>();
        portrait.Notes = [Tones.Clip("low", 0.2f), Tones.Clip("high", 0.2f)];
        game.Scenes.Open("test", data.Object, portrait.Object);
        data.SetIsVoiceOverOn(isOn);
        portrait.Say("Have you eaten?");
        var heard = new float[4800];
        game.Audio.Mix(heard);
        Assert.Equal(isOn, heard.Any(sample => sample != 0));
    }
}
