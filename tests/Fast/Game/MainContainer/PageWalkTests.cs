using System.Reflection;
using BrindleCove.Content.Baking;
using BrindleCove.Engine;
using BrindleCove.Game;
using BrindleCove.Game.Interface;
using BrindleCove.Playthrough;
using BrindleCove.Services;
using Orvel_Kestrin;
using UTF;
using Xunit;

namespace BrindleCove.Tests.Game.MainContainer;

/// <summary>Somebody clicks on everything, from the title on. A page that he never comes to could as well not be there.</summary>
public sealed class PageWalkTests : IDisposable
{
    /// <summary>So many buttons side by side are a list, and lead to the same page.</summary>
    private const int List = 16;

    private const int MostClicks = 1500;

    /// <summary>They come when something has happened: a start with a dark screen, a level's end, a race, a time in a toy.</summary>
    private static readonly string[] guests =
    [
        BrightnessPopUp.Scene, LeaderBoardEffect.Scene, SharedPicturePage.Scene, VersusPage.Scene, ChallengeResultPage.Scene, RaceClaimPage.Scene,
        MinigameLevelSelectionPage.Scene,
    ];

    private static readonly HostOptions content = PlannedScenes.Open(BakedContent.FirstScene);

    private readonly HashSet<string> seen = [], noticed = [], tried = [];
    private GameHost game = null!;
    private Hand hand = null!;
    private int clicks;

    public void Dispose() => game.Dispose();

    [Fact]
    public void EveryPageHasADoor()
    {
        Start();
        Note();
        hand.Click(game.Scenes.Find<LanguagePage>()!.ContinueButton!.Object).Wait(1);
        hand.Click(game.Scenes.Find<AnimationManager>()!.AcceptBtn!.Object).Wait(8);
        Note();
        var data = DataManager.Instance.gameData;                   // he has played for some time
        (data.SpinCount, data.dailyGift.HasMysteryBox, data.SilverCoinCount) = (1, true, 500);
        DataManager.Instance.KeepTime(1, 900);
        while (clicks < MostClicks && (Next() is { } door ? Press(door) : Leave()))
            Note();

        var pages = typeof(DataManager).Assembly.GetTypes().Where(type => type is { IsAbstract: false } && type.IsAssignableTo(typeof(IPage)))
            .Select(type => (string)type.GetProperty("Scene", BindingFlags.Static | BindingFlags.Public)!.GetValue(null)!);
        Assert.Equal("", string.Join(' ', pages.Except(seen).Except(guests)));
    }

    private string Here => game.Scenes.Active!.Name;

    private void Note() => seen.UnionWith(game.Scenes.All.Select(scene => scene.Name));

    private bool Press(PushButton door)
    {
        tried.Add(KeyOf(door));
        clicks++;
        hand.Press().Release().Wait(0.7f);
        return true;
    }

    /// <summary>Goes back where nothing is left to try; false when that was the menu.</summary>
    private bool Leave()
    {
        if (game.Scenes.Find<LoadingPage>() is { } loading)         // there are no levels here
            hand.Click(loading.HomeButton!.Object).Wait(3);
        else if (Here == UtilityData.newMainMenuSceneName && !PopUpPage.isPopuP)
            return false;
        else
            hand.Tap(Key.Escape).Wait(1);
        return true;
    }

    /// <summary>A button that nobody has tried, under the pointer. What has just come up is more tempting than what was there, and tabs come last.</summary>
    private PushButton? Next()
    {
        if (game.Scenes.Find<LoadingPage>() is not null)
            return null;
        var untried = game.Scenes.Active!.Roots.SelectMany(root => root.AllBelow<PushButton>()).Reverse()
            .Where(button => button.Object.IsShown && button.IsInteractable && button.Object.Get<Exit>() is null && !tried.Contains(KeyOf(button)))
            .Where(button => button != game.Scenes.Find<MainMenuUpdated>()?.ComingButton)       // it leads down the same page, and he never scrolls up
            .OrderBy(button => noticed.Contains(KeyOf(button))).ToList();
        noticed.UnionWith(untried.Select(KeyOf));
        foreach (var button in untried)
        {
            hand.PointAt(button.Object);
            if (button.Exists() && button.State is ControlState.Hover)
                return button;
        }
        return Scroll() ? Next() : null;
    }

    /// <summary>False at the end of everything.</summary>
    private bool Scroll()
    {
        foreach (var view in game.Scenes.Active!.Roots.SelectMany(root => root.AllBelow<ScrollView>()).Where(view => view.Object.IsShown && view.CanMove))
        {
            var place = view.Position;
            hand.PointAt(view.Object).Wheel(-3).Wait(0.5f);
            if (view.Position != place)
                return true;
        }
        return false;
    }

    private static string KeyOf(PushButton button)
    {
        var (item, parent) = (button.Object, button.Object.Parent);
        var isListed = parent?.Children.Count(other => other.Get<PushButton>() is not null) >= List;
        return $"{item.Scene?.Name} {(isListed ? parent!.Path : item.Path)}";
    }

    private void Start()
    {
        game = new GameHost(content with { IsTest = true, Disk = new MemoryDisk(), Scenes = new Pages(content.Scenes) });
        LocalServices.Install("", "no content", "Ada");
        game.Scenes.Load(BakedContent.FirstScene);
        hand = new Hand(game);
        hand.Wait(3);
    }

    /// <summary>No levels, and no toys.</summary>
    private sealed class Pages(ISceneSource all) : ISceneSource
    {
        public ISceneData? Read(string name) => name.StartsWith("Pell1/", StringComparison.Ordinal) || name.StartsWith("EarnedCoins/", StringComparison.Ordinal) ? null : all.Read(name);
        public TextTable? ReadTexts(string name) => all.ReadTexts(name);
    }
}
