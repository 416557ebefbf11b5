using BrindleCove.Engine;

namespace BrindleCove.Game.Interface;

/// <summary>Lets a control be heard when the player works it.</summary>
public sealed class ControlSound : Component
{
    /// <summary>Ticks of a slider from one end to the other.</summary>
    private const int Ticks = 10;

    private int lastTick;

    /// <summary>One of <see cref="Sounds"/>. Switches and sliders have their own.</summary>
    public string Name { get; set; } = "";

    protected override void Created() => Get<Control>()?.Used += Play;

    private void Play()
    {
        switch (Get<Control>())
        {
            case Toggle toggle:
                Host.Sound(toggle.IsSet ? Sounds.SwitchUp : Sounds.SwitchDown);
                break;
            case Slider slider:
                var tick = (int)MathF.Round(slider.Share * Ticks);
                if (tick != lastTick)
                    Host.Sound(Sounds.Tick);
                lastTick = tick;
                break;
            default:
                if (Name != "")
                    Host.Sound(Name);
                break;
        }
    }
}
