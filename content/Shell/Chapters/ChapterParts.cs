using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Orvel_Kestrin;

namespace BrindleCove.Content.Shell.Chapters;

/// <summary>What several pages show of a chapter.</summary>
internal static class ChapterParts
{
    /// <summary>The chapter's cover in a thin frame, as a row of a column.</summary>
    public static Image FramedCover(this SceneObject column, float height)
    {
        var cover = column.Put<Image>("cover").Sized(Cover.Width, height);
        (cover.IsCropped, cover.TakesHits) = (true, false);
        cover.Object.Surface(Skins.Frame);
        return cover;
    }

    /// <summary>A text whose key the page sets.</summary>
    public static LocalizeText Words(this SceneObject column, TextStyle style, float height)
    {
        var label = column.Write("", style).Sized(440, height);
        label.Vertical = Align.Start;
        return label.Object.Add<LocalizeText>();
    }

    public static DifficultyTag Difficulty(this SceneObject parent)
    {
        var ground = parent.Tag("1", default);
        var tag = ground.Object.Add<DifficultyTag>();
        (tag.Ground, tag.Word) = (ground.Object.Require<Skin>(), ground.Object.GetBelow<Label>(includeHidden: true)!.Object.Add<LocalizeText>());
        return tag;
    }
}
