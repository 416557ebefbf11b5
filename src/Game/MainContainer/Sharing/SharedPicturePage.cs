using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using SkiaSharp;

namespace Orvel_Kestrin;

/// <summary>Shows the player the picture that friends will get, and tells where it is.</summary>
public sealed class SharedPicturePage : Component, IPage
{
    public static string Scene => "Shell/SharedPicture";

    public Photograph? Picture;
    public Label? FileName;

    /// <summary>Tells that words for it are copied.</summary>
    public SceneObject? LetterText;

    /// <param name="picture">Belongs to the page from now on.</param>
    public void Show(SKImage picture, string file, bool hasLetter)
    {
        Picture!.Image = picture;
        FileName!.Text = file;
        LetterText!.SelfShown = hasLetter;
    }
}
