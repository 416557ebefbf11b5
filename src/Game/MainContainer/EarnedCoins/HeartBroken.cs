using BrindleCove.Engine;

namespace Orvel_Kestrin;

/// <summary>A heart that breaks over a toy: a life is lost.</summary>
public sealed class HeartBroken : Component
{
    private const float Seconds = 1;

    public void EnableObj() => Object.Show();

    protected override void Enabled()
    {
        Object.LocalScale = new(0.6f);
        Object.ScaleTo(1, 0.3f).With(Ease.OutBack).InRealTime();
        Object.Shake(new(6), Seconds).InRealTime();
        After(Seconds, Object.Hide);
    }
}
