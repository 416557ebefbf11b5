/*
 * Shares a text and a picture through DesktopShareSheet and compares the returned flags with what
 * really arrived. The text goes to a clipboard function that the test supplies and that can refuse
 * it, the picture to a folder below a temporary directory. The two are judged apart, so one can
 * arrive without the other.
 */
using BrindleCove.Desktop;
using BrindleCove.Tests.Game.MainContainer;
using Orvel_Kestrin;
using Xunit;

namespace BrindleCove.Tests.Desktop;

public sealed class DesktopShareSheetTests
{
    [Theory]
    [InlineData("a link", false, true, ShareResult.OnClipboard)]
    [InlineData("a link", false, false, ShareResult.Nowhere)]
    [InlineData("a link", true, false, ShareResult.AmongPictures)]
    [InlineData("", true, true, ShareResult.AmongPictures)]
    [InlineData("a link", true, true, ShareResult.AmongPictures | ShareResult.OnClipboard)]
    public void TextsGoToTheClipboardAndPicturesToTheirFolder(string text, bool hasPicture, bool hasClipboard, ShareResult expected)
    {
        using var game = new ShellGame();
        var copied = "";
        OutsideServices.Current.CopyText = copy =>
        {
            copied = hasClipboard ? copy : "";
            return hasClipboard;
        };
        // Only the parent exists, so sharing a picture has to create the folder.
        var folder = Path.Combine(Directory.CreateTempSubdirectory("brindle-cove-").FullName, "not there yet");
        var sheet = new DesktopShareSheet(folder);
        Assert.Equal(expected, sheet.Share("", text, hasPicture ? new("one.png", [1, 2, 3]) : null));
        Assert.Equal(hasClipboard ? text : "", copied);
        if (hasPicture)
        {
            Assert.Equal(expected, sheet.Share("", text, new("two.png", [4])));
            // By name one.png comes before two.png, so the bytes show that the second picture left
            // the first in place.
            Assert.Equal([[1, 2, 3], [4]], Directory.GetFiles(folder).Order().Select(File.ReadAllBytes));
        }
        Directory.Delete(Path.GetDirectoryName(folder)!, recursive: true);
    }
}
