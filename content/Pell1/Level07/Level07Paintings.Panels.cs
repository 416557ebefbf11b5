/*
 * Names what is laid on the velvet when a thing from the bar is looked at. A single view supplies
 * the background and all the parts, so things that have nothing to do with each other share one
 * panel, and their states are separate parts. States or layers of one thing mostly keep the same
 * rectangle and can be swapped or stacked in place.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07;

// What the things of the bar show when they are looked at.
public static partial class Level07Paintings
{
    /// <summary>
    /// Must stay the first field here: every painting below calls it while the class is being set
    /// up.
    /// </summary>
    private static readonly Panels.ThingPanel VelvetView = new();

    /// <summary>Dark velvet: they lie on it.</summary>
    public static Painting Velvet { get; } = VelvetView.Background("velvet");

    public static Painting SoupStrokes { get; } = VelvetView.Part("soup-strokes", SKRectI.Create(266, 36, 728, 788));

    /// <summary>
    /// Has exactly the rectangle of the strokes, so the two layers fit over each other.
    /// </summary>
    public static Painting SoupList { get; } = VelvetView.Part("soup-list", SKRectI.Create(266, 36, 728, 788));

    public static Painting SongOpen { get; } = VelvetView.Part("song-open", SKRectI.Create(166, 26, 928, 808));

    public static Painting SongFolded { get; } = VelvetView.Part("song-folded", SKRectI.Create(166, 26, 928, 808));

    public static Painting SyringeEmpty { get; } = VelvetView.Part("syringe-empty", SKRectI.Create(149, 326, 773, 227));

    /// <summary>
    /// Keeps the left and top edges of the empty syringe but is 146 longer to the right, so the
    /// barrel does not move when the states change.
    /// </summary>
    public static Painting SyringePulled { get; } = VelvetView.Part("syringe-pulled", SKRectI.Create(149, 326, 919, 227));

    public static Painting SyringeFull { get; } = VelvetView.Part("syringe-full", SKRectI.Create(149, 326, 919, 227));

    public static Painting RowCardSigns { get; } = VelvetView.Part("row-card-signs", SKRectI.Create(186, 46, 888, 768));

    /// <summary>
    /// Reaches past the signs on all four sides, so it can hide them.
    /// </summary>
    public static Painting RowCardSleeve { get; } = VelvetView.Part("row-card-sleeve", SKRectI.Create(156, 30, 968, 800));

    public static Painting ColumnCardSigns { get; } = VelvetView.Part("column-card-signs", SKRectI.Create(186, 46, 888, 768));

    public static Painting ColumnCardFront { get; } = VelvetView.Part("column-card-front", SKRectI.Create(186, 46, 888, 768));

    public static Painting GateKey { get; } = VelvetView.Part("gate-key", SKRectI.Create(145, 209, 969, 477));

    public static Painting RecorderOpen { get; } = VelvetView.Part("recorder-open", SKRectI.Create(126, 56, 1008, 758));

    public static Painting RecorderBeds { get; } = VelvetView.Part("recorder-beds", SKRectI.Create(126, 56, 1008, 758));

    /// <summary>
    /// Runs 30 further than the recorder at the top and at the bottom, as it goes round it.
    /// </summary>
    public static Painting RecorderStrap { get; } = VelvetView.Part("recorder-strap", SKRectI.Create(126, 26, 1008, 818));

    public static Painting CaseOpen { get; } = VelvetView.Part("case-open", SKRectI.Create(86, 86, 1088, 708));

    /// <summary>
    /// Lies inside the open case; the lid after it has the case's full rectangle and covers both.
    /// </summary>
    public static Painting CaseRoll { get; } = VelvetView.Part("case-roll", SKRectI.Create(366, 283, 536, 303));

    public static Painting CaseLid { get; } = VelvetView.Part("case-lid", SKRectI.Create(86, 86, 1088, 708));
}
