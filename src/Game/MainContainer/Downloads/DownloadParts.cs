using BrindleCove.Engine;
using BrindleCove.Game.Interface;

namespace Orvel_Kestrin;

/// <summary>Makes the controls with which players keep levels on their device. The page binds each to what it shows.</summary>
public static class DownloadParts
{
    private const float Round = 64;

    /// <summary>For a chapter: a button to download it, then a bar, then what frees the room again.</summary>
    public static AddressableDownloadProgress ChapterDownload(this SceneObject parent)
    {
        var widget = parent.Put<AddressableDownloadProgress>("chapter download").Sized(440, 80);
        var all = widget.Object.AddWhole();
        widget.AllParent = all;
        widget.DownloadButton = all.Button("Download", Signs.Cloud, note: "…").Filling();
        widget.BundleSizeText = widget.DownloadButton.Object.GetBelow<ButtonFace>()!.Note;

        widget.DownloadProgress = all.ProgressBar().At(Side.Start, 0, 0, 352, 28);
        widget.CancelButton = all.RoundButton(Signs.Close, enamel: Palette.Claret).At(Side.End, 0, 0, Round, Round);

        var mark = all.Row(12).At(Side.Start, 0, 0, 360, 56);
        mark.Symbol(Signs.Tick, Palette.Sage.Lit(0.3f)).Sized(32, 32);
        mark.Write("Download_Here", TextStyles.Note.Shrinking(0.85f)).Sized(300, 56).Sharing();
        widget.DownloadedMark = mark;
        widget.RemoveButton = all.RoundButton(Signs.Bin).At(Side.End, 0, 0, Round, Round);
        return widget;
    }

    /// <summary>For a level: one small round button, and a short bar in its place while the level comes.</summary>
    public static AddressableDownloadProgress LevelDownload(this SceneObject parent)
    {
        var widget = parent.Put<AddressableDownloadProgress>("level download").Sized(Round, Round);
        widget.IsDownloadChapter = false;
        var all = widget.Object.AddWhole();
        widget.AllParent = all;
        widget.DownloadButton = all.RoundButton(Signs.Cloud).Filling();
        widget.DownloadButton.Object.Tells("Download");
        widget.DownloadProgress = all.ProgressBar().At(Side.Middle, 0, 0, Round, 22);
        widget.RemoveButton = all.RoundButton(Signs.Bin).Filling();
        widget.RemoveButton.Object.Tells("Remove_Level_Yes");
        return widget;
    }

    /// <summary>For a toy: the same in the corner of its picture.</summary>
    public static OfflineGameStatus ToyDownload(this SceneObject parent)
    {
        var widget = parent.Put<OfflineGameStatus>("toy download").Sized(Round, Round);
        widget.DownloadBtn = widget.Object.RoundButton(Signs.Cloud).Filling();
        widget.DownloadBtn.Object.Tells("Download");
        widget.Progress = widget.Object.ProgressBar().At(Side.Middle, 0, 0, Round, 22);
        widget.DeleteBtn = widget.Object.RoundButton(Signs.Bin).Filling();
        widget.DeleteBtn.Object.Tells("Remove_Toy_Yes");
        return widget;
    }

    private static SceneObject AddWhole(this SceneObject parent)
    {
        var all = parent.AddChild("all");
        all.AddBox().Stretch();
        return all;
    }
}
