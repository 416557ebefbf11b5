namespace Pell_Common.Pell_Level_12.Solving_1;

/// <summary>Eight books, whose backs make a picture.</summary>
public sealed class Manager : PatternBoard
{
    public Manager() => Marker = "Onbooksolvingcompleted";
}
