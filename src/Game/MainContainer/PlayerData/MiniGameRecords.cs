namespace Orvel_Kestrin;

/// <summary>The earn-coin games whose results are listed.</summary>
public static class MiniGameType
{
    public enum MiniGameName { DoviZizavoz, FruitBox, CardFlipEasy, CardFlipHard, BallGear, CardBox, FixHex }
}

/// <summary>Result of one won earn-coin level.</summary>
public sealed class MiniGamesData
{
    public int LevelNumber;
    public int Timing;                  // seconds
    public int score;
    public int star;
    public MiniGameType.MiniGameName minigameName;
}

/// <summary>For each earn-coin game one entry a level: 1 once it was won.</summary>
public sealed class MiniGameLevelData
{
    public int[] screwGameCount = new int[10000];
    public int[] fruitsGameCount = new int[30];
    public int[] hexaCount = new int[240];
    public int[] carCount = new int[200];
    public int[] eyesCount = new int[50];
    public int[] dotCount = new int[1550];
    public int[] bubbleShooterCount = new int[99];
    public int[] tileMatchNewData = new int[5000];
    public int[] tapToBlastCount = new int[600];
    public int[] busTrafficCount = new int[100];

    /// <summary>Won levels of games that have no list of their own: the game's number, and the level.</summary>
    public List<string> otherWins = [];
}

public sealed class EarnedCoinsLevelCompleteCheck
{
    public bool earnedCoinsPuzzle11;
}
