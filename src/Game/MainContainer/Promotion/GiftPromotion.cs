using BrindleCove.Engine;
using BrindleCove.Game.Interface;

namespace Orvel_Kestrin;

/// <summary>The town's paper: something new, and something else each time. Until the news have come it shows those that it was printed with.</summary>
public sealed class GiftPromotion : Component, IPage
{
    public static string Scene => "Shell/News";

    /// <summary>All pictures that it has, and their names in the same order.</summary>
    public List<Picture> Pictures = [];
    public List<string> Names = [];

    public PromotionCard? NewReleaseOnly, OtherGamesOnly;

    private static GameData Game => DataManager.Instance.gameData;

    /// <summary>Opens the page of what a piece of news speaks of, in the place of the paper.</summary>
    public void Visit(string name)
    {
        Page.Of(this).Close();
        switch (name)
        {
            case "News_Toys": EarnedCoinsMainMenu.Open(Host); break;
            case "News_Pig": Page.Open<PiggyBank>(Host); break;
            case "News_Wheel": Page.Open<FreeSpinWheel>(Host); break;
            case "News_Silver": Page.Open<ConverterPage>(Host); break;
            case "News_Keys": DataManager.Instance.GoToStore(StorePageID.Key); break;
            default: DataManager.Instance.GoToStore(StorePageID.Hint); break;     // boots, films and bulbs lie on one shelf
        }
    }

    protected override void Created() => AllPromotionManager.Instance?.LoadGameLists(lists =>
    {
        if (lists is null || IsDestroyed)
            return;
        Show(lists, NewReleaseOnly!, Game.newAdvancedGamePromotionOnlyNewReleaseDailyGift, FullPromotionType.NewReleaseGame);
        var others = Game.newAdvancedGamePromotionDailyGift;
        if (others.currentType is FullPromotionType.NewReleaseGame)
            others.currentType = FullPromotionType.RecommendedGame;
        Show(lists, OtherGamesOnly!, others, others.currentType);
        others.currentType = GameLists.GetNextType(others.currentType);
        DataManager.Instance.SaveGameData();
    });

    private void Show(GameLists lists, PromotionCard card, GamePromotion record, FullPromotionType type)
    {
        if (lists.Take(record, type, Names.Contains, Host.Random) is { } entry)
            card.Show(entry, type, Pictures[Names.IndexOf(entry.Name)]);
    }
}
