using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Orvel_Kestrin;

namespace BrindleCove.Game.Toys;

/// <summary>Silences the music or all other sounds, and brings them back as loud as they were.</summary>
public sealed class SoundSwitch : Component
{
    private const float Quiet = 0.45f;

    private float before = 1;

    /// <summary>Or else the other sounds.</summary>
    public bool IsMusic;

    public PushButton? Button;

    public Sign? Sign;

    /// <summary>Crosses the sign out.</summary>
    public SceneObject? Cross;

    private static BaseDataManager? Data => BaseDataManager.Instance;

    private float Volume => (IsMusic ? Data?.GetMusicVolume() : Data?.GetSFXVolume()) ?? before;

    protected override void Created()
    {
        Button!.Clicked.Add(Turn);
        ShowState();
    }

    private void Turn()
    {
        var volume = Volume;
        if (volume > 0)
            before = volume;
        var next = volume > 0 ? 0 : before;
        if (IsMusic)
            Data?.SetMusicAudioVolume(next);
        else
            Data?.SetSFXAudioVolume(next);
        ShowState();
    }

    private void ShowState()
    {
        Cross!.SelfShown = Volume == 0;
        Sign!.Opacity = Volume == 0 ? Quiet : 1;
    }
}
