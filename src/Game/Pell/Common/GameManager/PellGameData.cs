namespace Pell_Common;

/// <summary>What a chapter keeps of the player's wallet and settings. The names and their order are the file's.</summary>
public sealed class PellGameData
{
    public int GoldCoinCount = 50;
    public int SilverCoinCount;
    public int SilverKeyCount;
    public int HintCount = 10;
    public int VideoCount = 1;
    public int SkipCount = 1;
    public float MusicVolume = 1;
    public float SFXVolume = 1;
    public bool IsVoiceOverOn = true;
    public bool NeedHintConfirmation;
    public int[] LevelWalkthrough = [];
    public string[] BGHint = [], PuzzlePaidHint = [], PuzzleVideo = [], PuzzleSkip = [], PuzzleEasy = [], PuzzleMedium = [];
    public string[] MiniGamePaidHint = [], MiniGameSkip = [], SolvingSkip = [], HiddenGameSkip = [];
    public int numTotalLevels;
    public int CurrentLevel = 1;
}
