using BrindleCove.Engine;

namespace Orvel_Kestrin;

/// <summary>Tells in one sentence what came of something, and goes by itself.</summary>
public sealed class PassingNote : Component
{
    private const float Stays = 5;      // seconds

    private Routine? passing;

    public Label? Text;

    /// <param name="parts">What the text has places for, such as a name.</param>
    public void Say(string key, params object[] parts)
    {
        passing?.Stop();
        Text!.Text = LocalizationManager.Localize(key, parts);
        passing = Run(Pass());
    }

    /// <summary>It is no longer true.</summary>
    public void Clear()
    {
        passing?.Stop();
        Text!.Text = "";
    }

    /// <summary>Whoever opens its page anew finds nothing old there.</summary>
    protected override void Disabled() => Clear();

    private IEnumerator<Wait> Pass()
    {
        yield return Wait.RealSeconds(Stays);
        Text!.Text = "";
    }
}
