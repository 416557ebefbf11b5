using BrindleCove.Engine;
using BrindleCove.Game.Interface;

namespace Orvel_Kestrin;

// Tells the player what he has earned, over whatever is open. It takes no clicks and goes by itself.
public sealed partial class AchievementManager
{
    private const float Slides = 0.3f, Height = 148, Top = 52;

    private readonly Queue<int> earned = [];

    /// <summary>Several take their turns.</summary>
    public void ShowAchievementPopUp(int id)
    {
        earned.Enqueue(id);
        if (earned.Count == 1)
            Run(Celebrate());
    }

    private IEnumerator<Wait> Celebrate()
    {
        for (; earned.TryPeek(out var id); earned.Dequeue())
        {
            yield return Wait.Frame;        // the page may change with it
            yield return Wait.Until(() => Announcement.CanBegin(Host));
            var page = Announcement.Begin(Host);
            var plate = page.Surface(Skins.NightPlate).At(Side.Top, 0, Top, 620, Height).Object;
            plate.TitlePlate(LocalizationManager.Localize("Award_Earned"), widest: 560).At(Side.Top, 0, -40, 240, 64);
            var card = plate.AchievementCard(AchievementTable.All[id]);
            card.Object.AddBox().Offset = new(0, -8);
            card.Show();

            var (group, home) = (plate.Add<Group>(), plate.Box!.Offset);
            group.Opacity = 0;
            if (!Pace.IsCalm(Host))
                plate.Box.Offset = home + new System.Numerics.Vector2(0, Height);
            plate.SlideTo(home, Slides).With(Ease.OutBack).InRealTime();
            Host.Sound(Sounds.Star3);
            yield return group.FadeTo(1, Slides).InRealTime();
            yield return Wait.RealSeconds(Pace.ToRead(card.Text!.Text));
            yield return group.FadeTo(0, Slides).InRealTime();
            page.Destroy();
        }
    }
}
