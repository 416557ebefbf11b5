using System.Runtime.CompilerServices;
using System.Text.RegularExpressions;
using BrindleCove.Content.Baking;
using Xunit;

namespace BrindleCove.Tests;

/// <summary>
/// Innocent words that mean something else to a grown-up, or would in other company. Families play this game. <c>IndecentWords.tsv</c> has a
/// line for each: its language, how it may stand in a text, what was meant, and what says just that.
/// </summary>
public sealed class IndecentWordTests
{
    [Fact]
    public void NoneOfThemIsSaid()
    {
        var sheets = Bakery.AllScenes.Select(scene => (Scene: scene, Table: TextSource.Find(scene)!)).Where(sheet => sheet.Table is not null).ToList();
        var faults = from word in File.ReadLines(Path.Combine(Path.GetDirectoryName(ThisFile())!, "IndecentWords.tsv")).Select(line => line.Split('\t'))
            let pattern = new Regex(word[1])
            from sheet in sheets
            let column = sheet.Table.Languages.ToList().IndexOf(word[0])
            where column >= 0
            from row in sheet.Table.Texts
            where pattern.IsMatch(row.Value[column])
            select $"{word[0]} {row.Key}: {row.Value[column]} ({word[2]})";
        Assert.Empty(faults);
    }

    private static string ThisFile([CallerFilePath] string path = "") => path;
}
