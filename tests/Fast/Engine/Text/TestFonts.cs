using BrindleCove.Content.Baking;
using BrindleCove.Content.Kit;
using BrindleCove.Engine;

namespace BrindleCove.Tests;

/// <summary>The game's fonts, for all tests that show text. They are made with the first run and kept.</summary>
internal static class TestFonts
{
    private static readonly Lazy<FontBook> book = new(Load);

    /// <summary>Has no fonts of this computer, so that texts measure alike everywhere.</summary>
    public static FontBook Book => book.Value;

    private static FontBook Load()
    {
        Materials.Restore();
        var folder = Path.Combine(Packages.ContentFolder, "../baked/test-fonts");
        GameFonts.Make(folder, TextLayoutTests.Texts.Select(row => row.Text));
        return FontBook.Load(folder, withSystemFonts: false);
    }
}
