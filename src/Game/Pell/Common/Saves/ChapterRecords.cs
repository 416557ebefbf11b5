namespace Pell_Common;

/// <summary>Play time of each level of a chapter.</summary>
public sealed class LevelTimerData
{
    public List<JSONLevelTimer> JSONLevelTimer = [];
}

/// <summary>The hint clues that were shown in each level of a chapter.</summary>
public sealed class LevelHintData
{
    public List<JSONHint> JSONShownHint = [];
}

/// <summary>The levels whose spot-the-difference game is done.</summary>
public sealed class LevelSpotDifference
{
    public List<string> JSONSpotDifference = [];
}

public sealed class LevelHiddenGameHintData
{
    public List<JSONHiddenGameHintData> JSONShownHint = [];
}

public sealed class LevelSilverManagerData
{
    public List<JSONSilverManagerData> JSONCoins = [];
    public List<JSONSilverManagerData> JSONKeys = [];
}

/// <summary>What is saved of one earn-coin game.</summary>
public sealed class EarnedCoinsPuzzleManagerData
{
    public string currentPuzzleName = "";
    public int currentPuzzleState;
    public List<string> customSave = [];
}
