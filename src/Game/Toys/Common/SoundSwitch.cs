using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Orvel_Kestrin;

namespace BrindleCove.Game.Toys;

/// <summary>Silences music and sounds, and brings them back as loud as they were.</summary>
public sealed class SoundSwitch : Component
{
    private (float Music, float Effects) before = (1, 1);

    public PushButton? Button;

    public Sign? Sign;

    private static BaseDataManager? Data => BaseDataManager.Instance;

    private static bool IsSilent => Data is { } data && data.GetMusicVolume() + data.GetSFXVolume() == 0;

    protected override void Created()
    {
        Button!.Clicked.Add(Turn);
        ShowState();
    }

    private void Turn()
    {
        if (Data is not { } data)
            return;
        if (!IsSilent)
            before = (data.GetMusicVolume(), data.GetSFXVolume());
        var (music, effects) = IsSilent ? before : (0, 0);
        data.SetMusicAudioVolume(music);
        data.SetSFXAudioVolume(effects);
        ShowState();
    }

    private void ShowState() => Sign!.Name = IsSilent ? Signs.Silence : Signs.Sound;
}
