namespace BrindleCove.Game.Toys.LighthouseQuilt;

/// <summary>What is saved of a quilt that isn't finished.</summary>
public sealed class LevelPrefs
{
    public List<PiecePrefs> piecesPrefs = [];

    /// <summary>That the player has spent on it.</summary>
    public float seconds;

    /// <summary>Patches that were sewn on, also those that were taken off again.</summary>
    public int moves;
}

/// <summary>A patch that is sewn on.</summary>
public sealed class PiecePrefs
{
    /// <summary>Its place in the level's text, from 0.</summary>
    public int id;

    /// <summary>The cell under its first one.</summary>
    public string boardPosition = "";
}
