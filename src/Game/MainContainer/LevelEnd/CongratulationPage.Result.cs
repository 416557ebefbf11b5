using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using UTF;

namespace Orvel_Kestrin;

// What the page tells of the level.
public sealed partial class CongratulationPage
{
    /// <summary>Seconds until the stars fall.</summary>
    private const float FirstStar = 0.6f;

    /// <summary>Seconds in which a player looks at them.</summary>
    private const float StarsAreSeen = 1.3f;

    public LocalizeText? CongratsText;
    public Label? CurrentLevelText, CurrentLevelScoreText, CurrentLevelTimeText;

    /// <summary>Tells how stars are won.</summary>
    public Label? StarsRuleText;

    public Counter? StarCountText;
    public StarRow? Stars;

    /// <summary>Light behind the stars.</summary>
    public Image? Rays;

    /// <summary>Stands there when there is nothing to take.</summary>
    public LocalizeText? NoRewardText;

    public Label? KeyRewardText, CommonGoldCoinRewardText;
    public SceneObject? GoldCoinReward;

    /// <summary>What else lies on the page, and has no part in the story.</summary>
    public List<SceneObject> Besides = [];

    /// <summary>A story has just ended, and speaks for itself: nothing is offered or explained, and the reward still lies there.</summary>
    private static bool IsStoryOver => Data.LastEnd is LevelEnd.Completed && UtilityClass.CheckItIsLastLevelOfCategory(Game.CurrentLevelCategory, Game.CurrentLevel);

    /// <summary>Comes up at round numbers of finished levels.</summary>
    public Panel? levelCompletedObj;
    public Label? levelText, UserNameText;

    private void ShowResult()
    {
        var (end, chapter) = (Data.LastEnd, Game.CurrentLevelCategory);
        var isLast = UtilityClass.CheckItIsLastLevelOfCategory(chapter, Game.CurrentLevel);
        var isWhole = isLast && end is LevelEnd.Completed && Data.levelData.Find(chapter)!.CompletedLevels == ChapterTable.Find(chapter)!.Levels;
        AwardsButton!.Object.SelfShown = isWhole;
        CongratsText!.LocalizationKey = end switch { LevelEnd.Completed => isWhole ? "LevelEnd_Whole" : "LevelEnd", LevelEnd.Skipped => "LevelEnd_Skipped", _ => "LevelEnd_Late" };
        CurrentLevelText!.Text = LocalizationManager.Localize("Menu_Where",
            LocalizationManager.Localize(UtilityClass.GetLevelCategoryProperName(chapter)), SetCurrentLevelNumber(chapter, Game.CurrentLevel));
        CurrentLevelTimeText!.Text = UtilityClass.SecondsToHoursFormat(Game.lastLevelCompletedTime);
        StarsRuleText!.Text = LocalizationManager.Localize("Stars_Rule", LevelScore.MinutesForThree, LevelScore.MinutesForTwo);
        CurrentLevelScoreText!.Text = Host.Language.Write(Score.Points);
        StarCountText!.Value = Game.TotalStarCount;
        (Stars!.Won, Rays!.Opacity) = (0, 0);

        KeyRewardText!.Text = $"{Game.levelEndKeys}";
        CommonGoldCoinRewardText!.Text = $"{Game.levelEndCoins}";
        GoldCoinReward!.SelfShown = Game.levelEndCoins > 0;
        CommonClaimRewardObject!.SelfShown = Game.levelEndKeys > 0;
        NoRewardText!.LocalizationKey = end switch { LevelEnd.Completed => "", LevelEnd.Skipped => "LevelEnd_Skipped_Text", _ => "LevelEnd_Late_Text" };
        ShowWaysOn(end is not LevelEnd.Late, isLast);

        DoubleClaimBtnReward!.Object.SelfShown = !IsStoryOver;
        foreach (var thing in Besides.Concat([StarsRuleText.Object, Wallet!.Object]))
            See(thing, !IsStoryOver);
    }

    private static void See(SceneObject thing, bool isSeen)
    {
        var sight = thing.GetOrAdd<Group>();
        (sight.Opacity, sight.TakesHits) = (isSeen ? 1 : 0, isSeen);
    }

    private void ShowWaysOn(bool goesOn, bool isLast)
    {
        var (hasNext, hasChapter) = (goesOn && !isLast && DataManager.Exists(Game.CurrentLevel + 1), goesOn && isLast && UtilityClass.CheckIsChapterAvailable(Follower));
        (NextInternet!.Object.SelfShown, NextChapterButton!.Object.SelfShown) = (hasNext, hasChapter);
        (ResetInternet!.Object.SelfShown, AgainButton!.Object.SelfShown) = (goesOn, !goesOn);
        DoneButton!.Object.SelfShown = goesOn && !hasNext && !hasChapter;
        HomeInternet!.Object.SelfShown = !DoneButton.Object.SelfShown;
        SoonText!.SelfShown = goesOn && !isLast && !hasNext;
    }

    private IEnumerator<Wait> Celebrate()
    {
        if (Score.Stars == 0)
            yield break;
        yield return Wait.RealSeconds(FirstStar);
        Rays!.FadeTo(1, Pace.Star * Score.Stars).InRealTime();
        yield return Wait.For(Stars!.Land(Score.Stars));
        yield return Wait.RealSeconds(StarsAreSeen);
        if (isNewlyDone && Data.GetTotalLevelsCompleted() is var total && IsMilestone(total))
            Congratulate(total);
        else if (!IsStoryOver && !Deployment.Current.IsSecondStoreBuild && !Game.CanShowRateUs)
            PopUpPage.ShowPopup(POPUPID.INAPPREVIEW_POPUP);
    }

    private static bool IsMilestone(int levels) => levels is 25 or 75 || levels > 0 && levels % 50 == 0;

    private void Congratulate(int levels)
    {
        levelText!.Text = LocalizationManager.Localize("LevelEnd_Milestone_Text", levels);
        UserNameText!.Text = PellUserProfileManager.ChosenName;
        UserNameText.Object.SelfShown = UserNameText.Text is not "";
        levelCompletedObj!.Whole!.Show();
    }
}
