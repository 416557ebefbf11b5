namespace Pell_Common.Pell_Level_3;

// The watchmen's passage.
public sealed partial class LevelManager_3
{
    private const int SneakRoundCorner = 21, SetLamps = 34;

    public void DoorAnimationMiniGame()
    {
        Mark("DoorAnimationMiniGame");
        Play(SwingDoor, 0);
    }

    /// <summary>Both watchmen sit and laugh. She goes on to the hall, also if the level was left at that moment.</summary>
    public void MinigameCompletd()
    {
        Mark("MinigameCompletd");
        Apply(WatchIsGone);
        HintDone(SneakRoundCorner);
        Take(Tickler);
        if (Has("ChangeBG2Minigame"))
            return;
        Mark("ChangeBG2Minigame");
        Hub.ChangeToBG(Hall);
    }

    public void PlayAnimationCard()
    {
        Mark("PlayAnimationCard");
        Reveal(TimeClock, 1);
    }

    public void AskedAtLamps() => Asked("challenge", Challenge);

    /// <summary>All buoys are lit, and next door the sea marks.</summary>
    public void PuzzleCompletedBG2()
    {
        Mark("PuzzleCompletedBG2");
        Show(DisplayHide[0], Equipment[3]);
        Hide(DisplayHide[1]);
        HintDone(SetLamps);
        Play(Cable, 0);
        SolvingBG3ButtonEnabled();
    }

    public void Onraycasting() => Mark("Onraycasting");
}
