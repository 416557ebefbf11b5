namespace Orvel_Kestrin;

// Help and rewards. What is paid is recorded at once; the counters change when the icons land.
public sealed partial class GameManager
{
    public CollectEffect? GoldCoinCollectEffect, SilverCoinCollectEffect, SilverKeyCollectEffect;

    public override void OnHintUsed() => Data.OnHintUsed();
    public override void OnCoinUsed(int addCoinUsed) => Data.OnCoinUsed(addCoinUsed);

    public override bool OnLevelRewarded() =>
        Data.TryFindLevel(Data.gameData.CurrentLevel, out var chapter, out var index) && chapter?.HintRewardGiven[index] is true;

    public override void OnGoldCoinCollectEffect(int goldCoinAmount, bool showEffect)
    {
        Data.AddGoldCoinCount(goldCoinAmount, -1);
        Show(GoldCoinCollectEffect, goldCoinAmount, showEffect);
    }

    public override void OnGoldCoinCollectEffectMove(int goldCoinAmount)
    {
        Data.AddGoldCoinCount(goldCoinAmount, -1);
        GoldCoinCollectEffect!.ScaleAndMoveNew(Data.InvokeUIUpdate);
    }

    public override void OnSilverCoinCollectEffect(int silverCoinAmount, bool showEffect)
    {
        Data.AddSilverCoinCount(silverCoinAmount, -1);
        NoteInLevel(silverCoinAmount, 0);
        Show(SilverCoinCollectEffect, silverCoinAmount, showEffect);
    }

    public override void OnSilverKeyCollectEffect(int silverKeyAmount, bool showEffect)
    {
        Data.AddSilverKeyCount(silverKeyAmount, -1);
        NoteInLevel(0, silverKeyAmount);
        Show(SilverKeyCollectEffect, silverKeyAmount, showEffect);
    }

    private static void Show(CollectEffect? effect, int amount, bool showEffect)
    {
        if (showEffect && effect is not null)
            effect.ScaleAndMove(Data.InvokeUIUpdate, amount);
        else
            Data.InvokeUIUpdate();
    }

    private static void NoteInLevel(int silverCoins, int silverKeys)
    {
        if (!Data.TryFindLevel(Data.gameData.CurrentLevel, out var chapter, out var index) || chapter is null)
            return;
        chapter.LevelSilverCoin[index] += silverCoins;
        chapter.LevelSilverKey[index] += silverKeys;
        Data.SaveLevelData();
    }
}
