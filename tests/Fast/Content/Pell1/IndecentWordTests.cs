using System.Text.RegularExpressions;
using BrindleCove.Content.Baking;
using Xunit;

namespace BrindleCove.Tests;

/// <summary>Innocent words that mean something else to a grown-up. Families play this game.</summary>
public sealed class IndecentWordTests
{
    /// <summary>Each as it may stand in a text, beside what it was meant for.</summary>
    public static TheoryData<string, string> Words => new()
    {
        { "ARABIC", "قضيب" },                            // rod: عمود
        { "FRENCH", @"[Bb]ittes?\b" },                   // bollard: bollard
        { "HUNGARIAN", "[Hh]üvely(?!k)" },               // capsule: kapszula
        { "HEBREW", @"\b[הוכלבמש]{0,3}פין\b" },          // pin: יתד
    };

    [Theory]
    [MemberData(nameof(Words))]
    public void NoneOfThemIsSaid(string language, string words)
    {
        var faults = Bakery.AllScenes.Select(scene => (Scene: scene, Table: TextSource.Find(scene))).Where(sheet => sheet.Table is not null)
            .SelectMany(sheet => sheet.Table!.Texts.Select(row => (sheet.Scene, row.Key, Text: row.Value.ElementAtOrDefault(sheet.Table.Languages.ToList().IndexOf(language)) ?? "")))
            .Where(line => Regex.IsMatch(line.Text, words)).Select(line => $"{line.Scene} {line.Key}: {line.Text}");
        Assert.Empty(faults);
    }
}
