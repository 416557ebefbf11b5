using BrindleCove.Engine;

namespace Pell_Common.Pell_Level_14;

/// <summary>Looks over a ledge. It ducks when a stone trembles, and waves at whoever comes by.</summary>
public sealed class Onlooker : Component
{
    private const float Speed = 420, Deep = 84, Sight = 330, WavesPerSecond = 5;

    private float down;

    public Image Look = null!;

    /// <summary>It sits; then a paw to and fro.</summary>
    public List<Picture> Looks = [];

    internal void Show(float time, float seconds, float velmira, bool isAfraid)
    {
        down = Math.Clamp(down + (isAfraid ? 2 : -0.5f) * Speed * seconds, 0, Deep);
        Look.Object.LocalPosition = new(0, -down);
        var waves = !isAfraid && MathF.Abs(velmira - Object.LocalPosition.X) < Sight;
        Look.Picture = Looks[waves ? 1 + (int)(time * WavesPerSecond) % 2 : 0];
    }
}
