using BrindleCove.Engine;
using BrindleCove.Game.Interface;

namespace Orvel_Kestrin;

/// <summary>The toy cupboard. What is chosen there lies in the large frame of the page, in the place of the current chapter.</summary>
public sealed class EarnedCoinsMainMenu : Component
{
    private EarnCoinGame? chosen;

    /// <summary>With what the rival was looked for.</summary>
    private (EarnCoinGame? Toy, int Levels, int Best, int Stars) compared;

    public List<ToyPlace> MiniGameButtons = [];

    /// <summary>What the frame shows of the chapter.</summary>
    public SceneObject? ObjectsToHide;

    /// <summary>What it shows of a toy.</summary>
    public SceneObject? Banner;

    public Image? GameBanner;
    public LocalizeText? TitleText, LineText;
    public Label? LevelsText;

    /// <summary>Whom the player could pass next.</summary>
    public Label? RivalText;
    public ProgressBar? Levels;
    public PushButton? MiniGameContinueButton, ChapterButton;
    public LocalizeText? ChapterText;

    /// <summary>Opens the board of the toy, if it has one.</summary>
    public PushButton? BoardButton;

    public OfflineGameStatus? Download;

    public PlayLimits? Limits;

    /// <summary>Opens the times of its levels, once there are some.</summary>
    public PushButton? RecordsButton;

    private static DataManager Data => DataManager.Instance;

    /// <summary>Opens the page of the cupboard with a toy in its frame: the one that was chosen last, or the first.</summary>
    public static void Open(GameHost host) => Page.Open<MainMenuUpdated>(host, hub => hub.Toys!.ShowToy());

    public void MiniGameClicked(ToyPlace place)
    {
        if (!place.Game.IsThere)
        {
            place.Parcel!.ShakeAngle(6, 0.5f).InRealTime();
            return;
        }
        Choose(place.Game);
        Keep(place.Game.MiniGameID);
    }

    public void MiniGameContinue()
    {
        if (Data.LimitOf(chosen!.State) is { } limit)
            PopUpPage.ShowPopup(limit);
        else
            Data.OpenMiniGame(chosen.State, chosen.Name);
    }

    /// <summary>The swallow chooses for whoever can't.</summary>
    public void PickToy()
    {
        var others = MiniGameButtons.Where(place => place.Game.IsThere && place.Game != chosen).ToList();
        if (others.Count > 0)
            MiniGameClicked(others[Host.Random.Next(others.Count)]);
    }

    /// <summary>The toys turn round with the chapters. The newest are the easiest, and parcels stand at the end in any order.</summary>
    public void Sort(ChapterOrder order)
    {
        var places = order is ChapterOrder.ExpertFirst or ChapterOrder.OldToNew ? Enumerable.Reverse(MiniGameButtons) : MiniGameButtons;
        foreach (var place in places.OrderBy(place => !place.Game.IsThere))
            place.Object.MoveToFront();         // the end of the row
    }

    /// <summary>The frame belongs to the chapter again.</summary>
    public void ShowChapter()
    {
        Choose(null);
        Keep(-1);
    }

    protected override void Created()
    {
        foreach (var place in MiniGameButtons)
            place.Button!.Clicked.Add(() => MiniGameClicked(place));
        MiniGameContinueButton!.Clicked.Add(MiniGameContinue);
        ChapterButton!.Clicked.Add(ShowChapter);
        BoardButton!.Clicked.Add(() => Page.Open<MinigameLeaderboard>(Host, page => page.ShowToy(chosen!)));
        RecordsButton!.Clicked.Add(() => Page.Open<MinigameLevelSelectionPage>(Host, page => page.Show(chosen!)));
        Limits!.Show();
        chosen = EarnCoinGame.All.FirstOrDefault(game => game.MiniGameID == Data.gameData.MiniGameIndex && game.IsThere);
    }

    protected override void Started()
    {
        if (chosen is not null)
            Download!.Show(chosen);
    }

    protected override void Enabled()
    {
        Data.OnUIUpdate += UpdateUi;
        compared = default;
        UpdateUi();
    }

    protected override void Disabled() => BaseDataManager.Instance?.OnUIUpdate -= UpdateUi;

    private void ShowToy() => Choose(chosen ?? EarnCoinGame.All.FirstOrDefault(game => game.IsThere));

    private static void Keep(int game)
    {
        Data.gameData.MiniGameIndex = game;
        Data.SaveGameData();
    }

    private void Choose(EarnCoinGame? game)
    {
        chosen = game;
        if (game is not null)
            Download!.Show(game);
        UpdateUi();
    }

    /// <summary>Anew whenever the player has won something.</summary>
    private async void ShowRival()
    {
        var (toy, now) = (chosen, (chosen, chosen?.LevelsOf(Data)?.Done ?? 0, UnsentScores.BestOf(chosen?.Board ?? ""), Data.gameData.TotalStarCount));
        if (compared == now)
            return;
        compared = now;
        RivalText!.Text = "";
        if (toy is null || !HasBoard(toy))
            return;
        var text = await Rival.Find(toy);
        if (this.Exists() && compared == now)
            RivalText.Text = text;
    }

    private static bool HasBoard(EarnCoinGame toy) => toy.IsEndless || toy.LevelsOf(Data) is not null;

    private void UpdateUi()
    {
        MiniGameButtons.ForEach(place => place.UpdateUi(isChosen: place.Game == chosen));
        ObjectsToHide!.SelfShown = chosen is null;
        Banner!.SelfShown = chosen is not null;
        ShowRival();
        if (chosen is null)
            return;
        GameBanner!.Picture = MiniGameButtons.First(place => place.Game == chosen).Toy!.Picture;
        (TitleText!.LocalizationKey, LineText!.LocalizationKey) = (chosen.Title, chosen.Line);
        var levels = chosen.LevelsOf(Data);
        Levels!.Object.Parent!.SelfShown = levels is not null;
        BoardButton!.Object.SelfShown = HasBoard(chosen);
        RecordsButton!.Object.SelfShown = Data.gameData.miniGames.Exists(result => result.minigameName == chosen.Records);
        if (levels is var (done, all))
            (Levels.Value, LevelsText!.Text) = ((float)done / all, $"{done}/{all}");
    }
}
