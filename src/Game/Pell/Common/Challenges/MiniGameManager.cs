using BrindleCove.Engine;

namespace Pell_Common;

/// <summary>What surrounds a small game of a level, which can be lost.</summary>
public class MiniGameManager : LevelComponent
{
    /// <summary>Requests for help carry it.</summary>
    public int MiniGameUniqueID = -1;

    public ValueCountButton MiniGamePaidHintText = new(), MiniGameSkipText = new(), MiniGameLoseSkipText = new();
    public Picture? BuyObjectSprite;
    public PushButton? CoinButton, PaidHintButton, BuyObjectButton, OutOfMovesBuyWithHintButton, OutOfMovesBuyWithAdsButton;
    public List<PushButton> SkipButtons = [];

    // Help that was granted
    public virtual void MiniGamePaidHint() { }
    public virtual void MiniGameSkip() { }
    public virtual void MiniGameBuyObject() { }
    public virtual void MiniGameOutOfMovesUseHint() { }
    public virtual void MiniGameOutOfMovesWatchAd() { }
}
