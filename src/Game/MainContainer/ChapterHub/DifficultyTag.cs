using BrindleCove.Engine;
using BrindleCove.Game.Interface;

namespace Orvel_Kestrin;

/// <summary>Says on a tag how hard a chapter is, or that it is still to come.</summary>
public sealed class DifficultyTag : Component
{
    public Skin? Ground;
    public LocalizeText? Word;

    public void Show(ChapterInfo chapter)
    {
        var (hue, word) = !ContentCatalog.Current.Has(chapter) ? ("#4A4668", "Chapters_Soon") : chapter.Difficulty switch
        {
            ChapterState.Beginner => ("#4F7A46", "Pell_C_B21"),
            ChapterState.Easy => ("#3F6E86", "Pell_C_B218"),
            ChapterState.Expert => ("#9A3346", "Pell_C_B20"),
            _ => ("#9A6A26", "Pell_C_B220"),
        };
        (Ground!.Hue, Word!.LocalizationKey) = (Colour.Hex(hue), word);
    }
}
