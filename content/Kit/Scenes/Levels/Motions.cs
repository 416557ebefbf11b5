using System.Numerics;
using BrindleCove.Engine;

namespace BrindleCove.Content.Kit;

/// <summary>What things do in the motions of steps. Whatever a step hides or shows for good it must be told, too.</summary>
public static class Motions
{
    /// <summary>Something that was hidden fades in.</summary>
    public static AnimationClip Appear(this AnimationClip clip, Thing thing, float from = 0, float? until = null) =>
        clip.Show(thing.Object).Fade(Faded(thing.Object), 0, until: 0).Fade(thing.Object, 1, from, until);

    public static AnimationClip Vanish(this AnimationClip clip, Thing thing, float from = 0, float? until = null) =>
        clip.Fade(Faded(thing.Object), 0, from, until);

    /// <summary>Is there at once, or gone at once.</summary>
    internal static AnimationClip Seen(this AnimationClip clip, SceneObject item, bool isSeen, float at) => clip.Fade(Faded(item), isSeen ? 1 : 0, at, at);

    /// <summary>A <see cref="Place.Shutter"/> goes up.</summary>
    public static AnimationClip Raise(this AnimationClip clip, Thing shutter, float from = 0, float? until = null) =>
        clip.Move(shutter.Object, shutter.Object.Box!.Offset + new Vector2(0, shutter.Object.Box.Height), from, until, Ease.InOutSine);

    /// <summary>What has no picture of its own fades with all below it.</summary>
    private static SceneObject Faded(SceneObject item)
    {
        if (item.Get<Drawable>() is null)
            item.GetOrAdd<Group>();
        return item;
    }
}
