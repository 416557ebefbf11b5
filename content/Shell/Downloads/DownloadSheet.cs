using BrindleCove.Content.Kit;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Orvel_Kestrin;

namespace BrindleCove.Content.Shell.Downloads;

/// <summary>The controls for downloads in all their states, to see how they look.</summary>
public sealed class DownloadSheet : SceneDesign
{
    private const int Here = 2, Coming = 3, Elsewhere = 4;

    public override string Name => "Shell/Downloads";

    public override IReadOnlyDictionary<string, Action<Scene>> States { get; } = new Dictionary<string, Action<Scene>>
    {
        ["all"] = _ => ShowAll(),
        ["question"] = scene => DownloadQuestion.DeleteChapter.Ask(scene.Host, static () => { }, megabytes: 591),
        ["question about a toy"] = scene => DownloadQuestion.DeleteToy.Ask(scene.Host, static () => { }, megabytes: 3),
    };

    protected override void Build()
    {
        Root("camera").Add<Camera>();
        var canvas = Page("canvas");
        canvas.Surface(Skins.Panel);
        var chapters = canvas.Row(40).At(Side.Middle, 0, 90, 1500, 100);
        var levels = canvas.Row(40).At(Side.Middle, 0, -90, 1500, 100);
        for (var i = 0; i < 3; i++)
        {
            chapters.ChapterDownload();
            levels.LevelDownload();
        }
        canvas.Localized();
    }

    private static void ShowAll()
    {
        var records = DataManager.Instance.gameData;
        records.DownloadedPellChapters.Add(Here);
        records.DownloadedPellLevels.Add(Here);
        records.DownloadingPellChapters.Add(Coming);
        records.DownloadingPellLevels.Add(Coming);
        var number = Here;
        foreach (var widget in GameHost.Current.Scenes.Active!.Roots.SelectMany(root => root.AllBelow<AddressableDownloadProgress>()).ToArray())
        {
            if (widget.IsDownloadChapter)
                widget.SetCurrentLevelCategory(number - 1);
            else
                widget.SetCurrentLevelNumber(number);
            widget.DownloadProgress!.Value = 0.4f;
            number = number == Elsewhere ? Here : number + 1;
        }
    }
}
