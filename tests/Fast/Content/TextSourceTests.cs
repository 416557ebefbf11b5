/*
 * Writes small tables of texts to a temporary file and reads them through TextSource, to check
 * what is accepted and how faults are named. A table that is in order is also turned into bytes
 * and parsed again, as TextTable.
 */
using BrindleCove.Content.Baking;
using BrindleCove.Engine;
using Xunit;

namespace BrindleCove.Tests;

public sealed class TextSourceTests : IDisposable
{
    private readonly string path = Path.GetTempFileName();

    public void Dispose() => File.Delete(path);

    [Fact]
    public void MissingTextsAreShownInEnglish()
    {
        // The row without a key is dropped, blanks around a text go, and doubled quotes become
        // single ones. "new,Stairs" may stop after its English text, whereas two texts for three
        // languages are a fault below.
        var table = TextTable.Parse(Read("KEY,ENGLISH,GERMAN\r\ndoor, \"Knock, \"\"twice\"\".\nWait. \" ,\"Zweimal \"\"klopfen\"\".\"\r\nlamp,Light,\r\n,note,\r\nnew,Stairs\r\n").ToBytes());

        Assert.Equal(["door", "lamp", "new"], table.Texts.Keys);
        Assert.Equal("Knock, \"twice\".\nWait.", table.In("ENGLISH")["door"]);
        Assert.Equal(("Zweimal \"klopfen\".", "Light"), (table.In("GERMAN")["door"], table.In("GERMAN")["lamp"]));
        // The table has no Polish column at all, and English stands in here just as for the empty
        // German cell.
        Assert.Equal("Light", table.In("POLISH")["lamp"]);
    }

    [Theory]
    [InlineData("KEY,GERMAN\nlamp,Licht\n", 1, "ENGLISH")]
    [InlineData("KEY,ENGLISH,GERMNA\nlamp,Light,Licht\n", 1, "GERMNA")]
    [InlineData("KEY,ENGLISH\nlamp,Light\nlamp,Lamp\n", 3, "twice")]
    [InlineData("KEY,ENGLISH,GERMAN\nlamp,Light,Licht\ndoor,,Tür\n", 3, "no English text")]
    [InlineData("KEY,ENGLISH,GERMAN,POLISH\nlamp,Light,Licht\n", 2, "2 texts for 3 languages")]
    [InlineData("KEY,ENGLISH,GERMAN\nfound,{0} of {1},{0} von {2}\n", 2, "GERMAN")]
    [InlineData("KEY,ENGLISH\nwait,Stay, please\n", 2, "comma")]
    [InlineData("KEY,ENGLISH\nlamp,\"Light\" on\n", 2, "")]
    [InlineData("KEY,ENGLISH\nlamp,\"Light\n", 2, "")]
    public void FaultsAreNamedWithTheirLine(string table, int line, string what)
    {
        var error = Assert.Throws<BakeException>(() => Read(table));
        Assert.StartsWith($"{path}, line {line}: ", error.Message);
        Assert.Contains(what, error.Message);
    }

    /// <summary>
    /// Goes through a real file because the faults begin with its path.
    /// </summary>
    private TextTable Read(string text)
    {
        File.WriteAllText(path, text);
        return TextSource.Read(path);
    }
}
