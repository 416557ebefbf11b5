using BrindleCove.Engine;

namespace Pell_Common.Pell_Level_13;

/// <summary>Music whose instruments all play from the beginning, so that they keep time, and are heard one after the other.</summary>
public sealed class Waltz : Component
{
    private const float FadeSeconds = 2;

    /// <summary>Is always heard. It makes room for close-ups, and the others follow.</summary>
    public AudioSource Beat = null!;

    public List<AudioSource> Instruments = [];

    /// <summary>The same with all instruments, for somebody very small.</summary>
    public SceneObject Dance = null!;

    private readonly HashSet<int> joined = [];

    public void Joins(int instrument) => joined.Add(instrument);

    public void MakesRoom()
    {
        Object.Hide();
        Dance.Show();
    }

    public void GoesOn()
    {
        Dance.Hide();
        Object.Show();
    }

    /// <summary>Nothing is heard for a moment.</summary>
    public void Pauses() => Dance.Hide();

    protected override void Frame()
    {
        for (var i = 0; i < Instruments.Count; i++)
            if (joined.Contains(i))
                Instruments[i].Volume = MathF.Min(Beat.Volume, Instruments[i].Volume + Clock.Delta / FadeSeconds);
    }
}
