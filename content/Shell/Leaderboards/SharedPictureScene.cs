using BrindleCove.Content.Kit;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Orvel_Kestrin;

namespace BrindleCove.Content.Shell;

/// <summary>A picture for friends, as they will get it.</summary>
public sealed class SharedPictureScene : PageScene<SharedPicturePage>
{
    public override IReadOnlyDictionary<string, Action<Scene>> States { get; } = new Dictionary<string, Action<Scene>>
    {
        ["shown"] = When(page => page.Show(page.Host.TakePicture(), "hollowmere 2030-03-01 10.00.00.png", hasLetter: true)),
    };

    protected override void Build(SceneObject page, SharedPicturePage shared)
    {
        var rows = Window(page, 1040, 920, "Share").Field!.Column(14, new(56, 66, 56, 44));
        var frame = rows.Surface(Skins.Slot).Sized(600, 480).Sharing().Object;
        shared.Picture = frame.Put<Photograph>("picture").Filling(12);
        rows.Write("Share_Saved", TextStyles.Body.Centred().Shrinking(0.7f)).Sized(600, 40);
        shared.FileName = rows.Write("", TextStyles.Body.Centred(), Palette.Brass100).Sized(600, 36);
        shared.LetterText = rows.Write("Share_Letter", TextStyles.Body.Centred().Shrinking(0.7f)).Sized(600, 40).Object;
        rows.Button("PopUp_Close", plate: Plate.Main).Sized(600, 88).Clicked.Calls(page.Require<Page>().Close);
    }
}
