using BrindleCove.Engine;

namespace Pell_Common;

/// <summary>What surrounds a puzzle of a level: it opens and closes it, and gives the help that the player asks for.</summary>
public class PuzzleManager : LevelComponent
{
    /// <summary>Requests for help carry it.</summary>
    public int PuzzleUniqueID = -1;

    public ValueCountButton PuzzleHintText = new(), PuzzleSkipText = new(), PuzzleVideoText = new();
    public PushButton? CoinButton, PaidHintButton, SkipButton, EasyModeButton, MediumModeButton, WalkthroughButton;
    public PushButton? OutOfMovesSkipButton, OutOfMovesBuyWithHintButton, OutOfMovesBuyWithAdsButton, ChallengeAcceptButton;

    // Help that was granted
    public virtual void PuzzleSkip() { }
    public virtual void PuzzlePaidHint() { }
    public virtual void PuzzleWalkthrough() { }
    public virtual void PuzzleEasyMode() { }
    public virtual void PuzzleMediumMode() { }
    public virtual void PuzzleOutOfMovesUseHint() { }
    public virtual void PuzzleOutOfMovesWatchAd() { }
    public virtual void OnPuzzleChallengeAccept() { }
}
