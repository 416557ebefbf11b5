using BrindleCove.Engine;
using UTF;

namespace Orvel_Kestrin;

/// <summary>Counts down to what the server's next day brings, while it is shown.</summary>
public sealed class DayCountdown : Component
{
    /// <summary>Seconds before a silent server is asked once more.</summary>
    private const float Patience = 10;

    public Label? Text;

    /// <summary>Asks for the seconds that are left. The answer is 0 when the day has come, and null when there was none.</summary>
    [Runtime] public Action<Action<int?>>? Ask { get; set; }

    protected override void Enabled() => Run(Count());

    private IEnumerator<Wait> Count()
    {
        while (true)
        {
            int? left = null;
            var isAnswered = false;
            Object.GetOrAdd<Group>().Opacity = 0;
            Ask!(answer => (left, isAnswered) = (answer, true));
            yield return Wait.Until(() => isAnswered);
            if (left == 0)
                yield break;
            for (var end = Clock.RealSeconds + (left ?? Patience); Clock.RealSeconds < end;)
            {
                Object.Require<Group>().Opacity = left is null ? 0 : 1;
                Text!.Text = UtilityClass.SecondsToHoursFormat((int)(end - Clock.RealSeconds));
                yield return Wait.RealSeconds(1);
            }
        }
    }
}
