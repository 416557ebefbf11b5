using Orvel_Kestrin;

namespace BrindleCove.Desktop;

/// <summary>A desktop has no sheet for sharing, but a clipboard and a folder of pictures: from there players send it themselves.</summary>
/// <param name="pictures">The folder.</param>
public sealed class DesktopShareSheet(string pictures) : IShareSheet
{
    public ShareResult Share(string subject, string text, SharedPicture? picture = null)
    {
        var result = text is not "" && OutsideServices.Current.CopyText(text) ? ShareResult.OnClipboard : ShareResult.Nowhere;
        if (picture is null)
            return result;
        try
        {
            Directory.CreateDirectory(pictures);
            File.WriteAllBytes(Path.Combine(pictures, picture.File), picture.Content);
            return result | ShareResult.AmongPictures;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            GameHost.Current.Log.Warning($"The picture was not saved: {error.Message}");
            return result;
        }
    }
}
