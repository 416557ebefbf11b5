using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common;

namespace BrindleCove.Content.Kit;

// What is heard.
public abstract partial class LevelScene
{
    /// <summary>Plays as long as what is returned is shown, and makes room for close-ups.</summary>
    protected SceneObject Music(SoundRecipe piece, float fadeSeconds = 0)
    {
        var source = Below("music").AddChild(piece.Name).Add<AudioSource>();
        (source.Clip, source.Loops, source.PlaysWhenEnabled, source.FadeSeconds) = (Use(piece), true, true, fadeSeconds);
        var music = source.Object.Add<AudioManager>();
        music.IsMusic = true;
        Hub.BGAudioManagers.Add(music);
        return source.Object;
    }

    /// <summary>What is heard all the time in a room, or as long as a group of it is shown: waves, a clock.</summary>
    protected void Air(Place room, SoundRecipe air, float volume = 1)
    {
        var source = room.Object.AddChild(air.Name).Add<AudioSource>();
        (source.Clip, source.Loops, source.PlaysWhenEnabled, source.Volume, source.FadeSeconds) = (Use(air), true, true, volume, 1);
    }

    /// <summary>What is heard behind somebody on the telephone, each time he speaks.</summary>
    protected Speaker Behind(Speaker who, SoundRecipe sound)
    {
        var source = who.Portrait.AddChild(sound.Name).Add<AudioSource>();
        (source.Clip, source.PlaysWhenEnabled) = (Use(sound), true);
        return who;
    }

    /// <summary>Somebody's footsteps at these seconds of a clip, one foot after the other.</summary>
    protected internal void Footsteps(AnimationClip clip, params IEnumerable<float> seconds)
    {
        foreach (var (i, time) in seconds.Index())
            clip.At(time, Sound(i % 2 == 0 ? HouseSounds.Footstep1 : HouseSounds.Footstep2).Play);
    }

    /// <summary>A sound for clips and events to play.</summary>
    protected internal AudioSource Sound(SoundRecipe sound)
    {
        var sounds = Below("sounds");
        if (sounds.Child(sound.Name)?.Get<AudioSource>() is { } known)
            return known;
        var source = sounds.AddChild(sound.Name).Add<AudioSource>();
        source.Clip = Use(sound);
        return source;
    }
}
