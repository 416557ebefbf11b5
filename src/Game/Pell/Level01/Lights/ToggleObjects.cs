using BrindleCove.Engine;
using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_1.Puzzle_3;

/// <summary>A switch that turns some lamps on and the others of its set off. Its wires flash up.</summary>
public sealed class ToggleObjects : Component, IPressHandler
{
    private const float PressedScale = 0.9f, FlashSeconds = 0.7f;

    public List<CycleCell> Lamps = [];

    /// <summary>The wires to its lamps.</summary>
    public Group? Wires;

    public void Pressed(PointerEvent pointer) => OnToggleButtonClicked();

    public void Released(PointerEvent pointer) => Object.LocalScale = new(1);

    public void OnToggleButtonClicked()
    {
        if (!Object.GetAbove<Manager>()!.TryToggle(Lamps))
            return;
        Object.LocalScale = new(PressedScale);
        Wires?.Opacity = 1;
        Wires?.FadeTo(0, FlashSeconds);
    }
}
