using BrindleCove.Engine;

namespace Pell_Common;

/// <summary>The sounds that all levels share: close-ups, inner panels and things that are collected. A level has one.</summary>
[RunOrder(RunOrder.Framework)]
public sealed class PellAudioManager : Component
{
    private sealed class Slot
    {
        public PellAudioManager? Instance;
    }

    /// <summary>That of the open level, if it has one.</summary>
    public static PellAudioManager? Instance => GameHost.Current.State<Slot>() is { Instance: { IsDestroyed: false } player } ? player : null;

    /// <summary>Without one, the source of the same object.</summary>
    public AudioSource? AudioSource;

    public SoundClip? ZoomShotOpenSound, ZoomShotCloseSound;
    public SoundClip? InventoryObjectClickSound, InventoryObjectMoveSound;
    public SoundClip? InnerPanelOpenSound, InnerPanelCloseSound;

    /// <summary>Plays one of these sounds or, in a level that has none of them, a clip of the caller's own.</summary>
    public static void Play(Action<PellAudioManager> sound, AudioManager? own, int clip)
    {
        if (Instance is { } shared)
            sound(shared);
        else
            own?.StartPlayingAudio(clip);
    }

    public void PlayZoomShotOpenSound() => Play(ZoomShotOpenSound);
    public void PlayZoomShotCloseSound() => Play(ZoomShotCloseSound);
    public void PlayInventoryObjectClickSound() => Play(InventoryObjectClickSound);
    public void PlayInventoryObjectMoveSound() => Play(InventoryObjectMoveSound);
    public void PlayInnerPanelOpenSound() => Play(InnerPanelOpenSound);
    public void PlayInnerPanelCloseSound() => Play(InnerPanelCloseSound);

    protected override void Created()
    {
        if (Instance is not null)
            Object.Destroy();
        else
            Host.State<Slot>().Instance = this;
    }

    private void Play(SoundClip? clip)
    {
        if (clip is not null)
            (AudioSource ??= Object.GetOrAdd<AudioSource>()).PlayOneShot(clip);
    }
}
