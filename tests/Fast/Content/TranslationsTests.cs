/*
 * Checks how a table of texts travels to a translator and back: Give writes the rows for one
 * language into another folder, and Take merges the filled file into the table at home. The tests
 * put CSV files in place with Write, call Give and Take through Attic, and compare the resulting
 * files as whole texts. Each test has its own temporary folder, which Dispose deletes with all
 * that is in it.
 */
using BrindleCove.Content.Baking;
using Orvel_Kestrin;
using Xunit;

namespace BrindleCove.Tests;

public sealed class TranslationsTests : IDisposable
{
    private readonly string home = Directory.CreateTempSubdirectory().FullName;

    private string Own => Path.Combine(home, "Attic", "Texts.csv");
    private string Given => Path.Combine(home, "away", "Attic", "Texts.csv");

    /// <summary>
    /// Made anew at each use, so what one step did reaches the next through the files.
    /// </summary>
    private Translations Attic => new(home, "Attic");

    public void Dispose() => Directory.Delete(home, recursive: true);

    [Fact]
    public void TextsComeBackFromTheirTranslatorWhereTheirEnglishIsTheSame()
    {
        Write(Own, "KEY,ENGLISH,POLISH\nlamp,\"A lamp, lit\",Lampa\ndoor,Door,Drzwi\nstairs,Stairs\n");

        Assert.Equal(3, Attic.Give(Languages.GERMAN, Path.Combine(home, "away")));
        Assert.Equal("KEY,ENGLISH,GERMAN\nlamp,\"A lamp, lit\",\ndoor,Door,\nstairs,Stairs,\n", File.ReadAllText(Given));

        // The English of door came back as Doors, which differs from Door in the table, so that
        // row is refused. The empty cell of stairs counts as neither taken nor refused.
        Write(Given, "KEY,ENGLISH,GERMAN\nlamp,\"A lamp, lit\",\"Eine Lampe, an\"\ndoor,Doors,Tür\nstairs,Stairs,\n");
        var (taken, refused) = Attic.Take(Languages.GERMAN, Path.Combine(home, "away"));
        Assert.Equal(1, taken);
        Assert.Equal(["door"], refused);
        Assert.Equal("KEY,ENGLISH,GERMAN,POLISH\nlamp,\"A lamp, lit\",\"Eine Lampe, an\",Lampa\ndoor,Door,,Drzwi\nstairs,Stairs,,\n", File.ReadAllText(Own));
    }

    [Fact]
    public void ATranslatorReadsWhatIsToBeSeen()
    {
        // Mast has its German already, so only the note for hands goes out.
        Write(Own, "KEY,ENGLISH,GERMAN\nmast,Mast,Mast\nhands,Two hands\n");
        Write(Path.ChangeExtension(Own, "notes"), "mast of a lamp\nhands of a watch\n");
        Attic.Give(Languages.GERMAN, Path.Combine(home, "away"));
        Assert.Equal("hands of a watch\n", File.ReadAllText(Path.ChangeExtension(Given, "notes")));
    }

    [Fact]
    public void ANewEnglishIsTranslatedAnewInAllLanguages()
    {
        Write(Own, "KEY,ENGLISH,GERMAN,POLISH\nlamp,Lamp,,Lampa\n");
        Attic.Give(Languages.GERMAN, Path.Combine(home, "away"));
        Write(Given, "KEY,ENGLISH,GERMAN\nlamp,Lamp,Lampe\n");
        Attic.Take(Languages.GERMAN, Path.Combine(home, "away"));
        Assert.Empty(Attic.Outdated);

        // The commas confine the change to the English cell; Lampe and Lampa don't match.
        Write(Own, File.ReadAllText(Own).Replace(",Lamp,", ",Lantern,"));
        Assert.Equal(["lamp"], Attic.Outdated);
        Attic.Give(Languages.GERMAN, Path.Combine(home, "away"));
        Assert.Equal("KEY,ENGLISH,GERMAN\nlamp,Lantern,Lampe\n", File.ReadAllText(Given));

        Write(Given, "KEY,ENGLISH,GERMAN\nlamp,Lantern,Laterne\n");
        Attic.Take(Languages.GERMAN, Path.Combine(home, "away"));
        Assert.Empty(Attic.Outdated);
        // Lampa belonged to the old English, so taking the new German empties the Polish cell.
        Assert.Equal("KEY,ENGLISH,GERMAN,POLISH\nlamp,Lantern,Laterne,\n", File.ReadAllText(Own));
    }

    private static void Write(string path, string text)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllText(path, text);
    }
}
