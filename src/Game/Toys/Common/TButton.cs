/*
 * The base class handles the click and the drawing, while a subclass says which volume is read and
 * written. Turn writes first, then ShowState reads the volume back, so the cross follows what the
 * data manager reports.
 */
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Orvel_Kestrin;

namespace BrindleCove.Game.Toys;

/// <summary>A button that silences something, and brings it back as loud as it was.</summary>
public abstract class TButton : Component
{
    private const float Quiet = 0.45f;

    /// <summary>
    /// Stays 1 until a volume above zero is seen, so what is silent from the start comes back at 1.
    /// </summary>
    private float before = 1;

    public PushButton? Button;

    public Sign? Sign;

    /// <summary>Crosses the sign out.</summary>
    public SceneObject? Cross;

    protected static BaseDataManager? Data => BaseDataManager.Instance;

    protected abstract float Volume { get; set; }

    protected override void Created()
    {
        Button!.Clicked.Add(Turn);
        ShowState();
    }

    private void Turn()
    {
        var volume = Volume;
        // Zero isn't kept: 0.6 goes to 0, and the next click finds 0.6 here.
        if (volume > 0)
            before = volume;
        Volume = volume > 0 ? 0 : before;
        ShowState();
    }

    private void ShowState()
    {
        Cross!.SelfShown = Volume == 0;
        Sign!.Opacity = Volume == 0 ? Quiet : 1;
    }
}

/// <summary>For everything but the music.</summary>
public sealed class ButtonSoundToggle : TButton
{
    protected override float Volume
    {
        // Without a data manager this reads 1 and setting does nothing, so the sign stays
        // uncrossed.
        get => Data?.GetSFXVolume() ?? 1;
        set => Data?.SetSFXAudioVolume(value);
    }
}

public sealed class ButtonMusicToggle : TButton
{
    protected override float Volume
    {
        get => Data?.GetMusicVolume() ?? 1;
        set => Data?.SetMusicAudioVolume(value);
    }
}
