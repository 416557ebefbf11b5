using BrindleCove.Engine;
using BrindleCove.Game.Interface;

namespace Orvel_Kestrin;

/// <summary>
/// The shell's sound: the music of its pages, which goes on when the next page has the same, and the sounds of rewards.
/// </summary>
public sealed class BaseAudioManager : Persistent<BaseAudioManager>
{
    private const float FadeSeconds = 1.2f;

    private PageMusic? page;

    /// <summary>Plays one sound at a time: the next cuts off the last.</summary>
    public AudioSource? AudioSource;

    public AudioSource? Music, Air;

    public void PlayButtonSound() => Play(Sounds.Click);
    public void PlayCollectSound() => Play(Sounds.Coins);
    public void PlayShowCollectPanelSound() => Play(Sounds.PanelOpen);

    internal void Begin(PageMusic next)
    {
        page = next;
        if (next.Music is not null || next.Tune is null)
            Begin(Music!, next.Music);
        Begin(Air!, next.Air);
    }

    /// <summary>Unless another page takes over in the same breath, it grows silent.</summary>
    internal void End(PageMusic last)
    {
        if (page != last)
            return;
        page = null;
        FadeOut(Music!);
        FadeOut(Air!);
    }

    private void Begin(AudioSource source, SoundClip? clip)
    {
        this.Change(source.Volume, 1, FadeSeconds, volume => SetVolume(source, volume, isWanted: true)).InRealTime();
        if (source.Clip?.Name == clip?.Name && source.IsPlaying)
            return;
        (source.Clip, source.Volume) = (clip, 1);
        source.Play();
    }

    private void FadeOut(AudioSource source) =>
        this.Change(source.Volume, 0, FadeSeconds, volume => SetVolume(source, volume, isWanted: false)).InRealTime();

    // Both fades may run for a moment; the last wish counts.
    private void SetVolume(AudioSource source, float volume, bool isWanted)
    {
        if (isWanted != page is not null)
            return;
        source.Volume = volume;
        if (volume == 0)
            source.Clip = null;
    }

    private void Play(string sound)
    {
        AudioSource!.Clip = InterfaceStore.Of(Host).Sound(sound);
        AudioSource.Play();
    }
}

/// <summary>What is heard while its page is shown.</summary>
public sealed class PageMusic : Component
{
    public SoundClip? Music { get; set; }

    /// <summary>The template that has the music, if that may come after the page.</summary>
    public string? Tune { get; set; }

    /// <summary>The air of the place: the sea, a fire.</summary>
    public SoundClip? Air { get; set; }

    public void Begin()
    {
        BaseAudioManager.Instance?.Begin(this);
        if (Tune is not null && Music is null)
            Run(BringTune(Tune));
    }

    public void End() => BaseAudioManager.Instance?.End(this);

    protected override void Enabled() => Begin();

    protected override void Disabled() => End();

    private IEnumerator<Wait> BringTune(string template)
    {
        yield return Wait.For(Host.Beside(() => Host.Options.Scenes.Read(template)));
        Music = Host.Scenes.Make(template)?.Require<PageMusic>().Music;
        if (Object.Scene is not { IsResting: true })
            BaseAudioManager.Instance?.Begin(this);
    }
}
