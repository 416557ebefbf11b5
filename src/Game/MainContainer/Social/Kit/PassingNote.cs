using BrindleCove.Engine;

namespace Orvel_Kestrin;

/// <summary>Tells in one sentence what came of something, and goes by itself.</summary>
public sealed class PassingNote : Component
{
    private const float Stays = 5;      // seconds

    private Routine? passing;

    public Label? Text;

    public void Say(string key)
    {
        passing?.Stop();
        Text!.Text = LocalizationManager.Localize(key);
        passing = Run(Pass());
    }

    private IEnumerator<Wait> Pass()
    {
        yield return Wait.RealSeconds(Stays);
        Text!.Text = "";
    }
}
