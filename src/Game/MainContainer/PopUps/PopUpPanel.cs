using BrindleCove.Engine;

namespace Orvel_Kestrin;

/// <summary>What one panel of the pop-up page says, and what follows from the player's answer. Texts are given by their keys.</summary>
/// <param name="Ids">The numbers that open it, of all three kinds.</param>
internal sealed record PopUpPanel(string Title, string Text, params Enum[] Ids)
{
    /// <summary>The answer that does something; a panel without one only tells.</summary>
    public string? Yes { get; init; }

    /// <summary>The safe answer.</summary>
    public string No { get; init; } = "PopUp_Close";

    /// <summary>Agreeing undoes progress.</summary>
    public bool IsDanger { get; init; }

    /// <summary>Agreeing costs nothing, and most players want to.</summary>
    public bool IsTreat { get; init; }

    /// <summary>Runs when the panel is closed and the level below goes on.</summary>
    public Action? Agreed { get; init; }

    public Action? Refused { get; init; }

    /// <summary>Stands in place of {0} in title and text.</summary>
    public Func<object>? Value { get; init; }

    /// <summary>Puts things into a row between the text and the answers.</summary>
    public Action<SceneObject>? Middle { get; init; }
}
