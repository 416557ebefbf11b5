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

    /// <summary>The front page, and a leaf for each of the lists.</summary>
    public Tabs? Tabs;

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

    /// <summary>Prints the paper of the day.</summary>
    public void Print(GameLists lists)
    {
        var (news, others) = (Game.newAdvancedGamePromotionOnlyNewReleaseDailyGift, Game.newAdvancedGamePromotionDailyGift);
        if (others.currentType is FullPromotionType.NewReleaseGame)
            others.currentType = FullPromotionType.RecommendedGame;
        var type = others.currentType;
        var (newest, other) = (lists.Take(news, FullPromotionType.NewReleaseGame, CanShow, Host.Random), lists.Take(others, type, CanShow, Host.Random));
        others.currentType = GameLists.GetNextType(type);
        DataManager.Instance.SaveGameData();

        Tabs!.Object.Show();
        Tabs.Changed.Add(ChangeUI);
        ChangeUI(0);

        void ChangeUI(int leaf)
        {
            var list = (FullPromotionType)(leaf - 1);
            var entries = leaf == 0 ? [] : lists.Of(list).Where(CanShow).ToArray();
            Show(NewReleaseOnly!, leaf == 0 ? newest : entries.ElementAtOrDefault(0), leaf == 0 ? FullPromotionType.NewReleaseGame : list);
            Show(OtherGamesOnly!, leaf == 0 ? other : entries.ElementAtOrDefault(1), leaf == 0 ? type : list);
        }
    }

    protected override void Created() => AllPromotionManager.Instance?.LoadGameLists(lists =>
    {
        if (lists is not null && !IsDestroyed)
            Print(lists);
    });

    private bool CanShow(GameEntry entry) => Names.Contains(entry.Name) || AllPromotionManager.HasPage(entry);

    private void Show(PromotionCard card, GameEntry? entry, FullPromotionType type)
    {
        card.Object.SelfShown = entry is not null;
        if (entry is not null)
            card.Show(entry, type, Names.IndexOf(entry.Name) is >= 0 and var known ? Pictures[known] : null);
    }
}
