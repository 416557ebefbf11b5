using BrindleCove.Engine;
using Pell_Common;
using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>A piece of an item as it lies in the scene.</summary>
public sealed class Collectable : IChange
{
    internal Collectable(Thing holder, InventoryObjectCollectable record) => (Holder, Record) = (holder, record);

    /// <summary>What steps show and hide.</summary>
    public Thing Holder { get; }

    public InventoryObjectCollectable Record { get; }

    public Moment Taken => new(Holder.Home.Level, Record.OnCollected);

    /// <summary>It isn't there at first: a step brings it.</summary>
    public Collectable Hidden()
    {
        Holder.Hidden();
        return this;
    }

    /// <summary>A touch on these places of the same picture takes it, too.</summary>
    public Collectable AlsoTouchedAt(params SKRectI[] places)
    {
        Holder.Widen(Holder.Object.Children[0], places);
        return this;
    }

    /// <summary>Moves what lies around it when it is taken: a lid falls, a heap slides. The player looks at that place, so he sees why it changes.</summary>
    public Collectable Plays(float seconds, Action<AnimationClip> motion)
    {
        var name = $"{Holder.Object.Name} is taken";
        var animator = Holder.Home.Object.AddChild(name).Add<Animator>();
        motion(animator.Clip(name, seconds));
        Taken.Calls(animator.Play, name);
        return this;
    }

    /// <summary>It lies under another piece: seen, but out of reach until that one is taken.</summary>
    public Collectable Below(Collectable other)
    {
        var cover = Holder.Object.AddChild("cover");
        cover.AddBox().Stretch();
        cover.Add<Image>().Opacity = 0;
        other.Hides(new Thing(Holder.Home, cover));
        return this;
    }

    InteractionState IChange.Begin()
    {
        Record.IsChangeVisual = true;
        return Record.InteractionState;
    }

    public static implicit operator Thing(Collectable piece) => piece.Holder;
    public static implicit operator SceneObject(Collectable piece) => piece.Holder.Object;
}
