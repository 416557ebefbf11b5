using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_1.Solving_2;

/// <summary>Father's breakfast game: one line through seven stars.</summary>
public sealed class DragButton : SinglePass
{
    public DragButton() => Marker = "BG4InnerSolvingHaCompleted";
}
