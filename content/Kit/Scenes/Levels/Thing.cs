using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common;
using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>Something that lies in a place of a level. Steps show and hide it; if it is touchable, it answers.</summary>
public sealed class Thing
{
    internal Thing(Place home, SceneObject item) => (Home, Object) = (home, item);

    public SceneObject Object { get; }

    /// <summary>What happens when it is touched.</summary>
    public Moment Clicked => new(Home.Level, Touchable().Button!.Clicked);

    internal Place Home { get; }

    /// <summary>None as long as it isn't touchable.</summary>
    public PushButton? Button => Object.Get<PushButton>();

    /// <summary>It isn't there at first: a step brings it.</summary>
    public Thing Hidden()
    {
        Object.Hide();
        return this;
    }

    /// <summary>It answers the player, or at least covers what lies below it.</summary>
    public Thing Touchable()
    {
        Object.Require<Image>().TakesHits = true;
        Object.GetOrAdd<PushButton>();
        return this;
    }

    /// <summary>A touch on these places of the same picture counts like one on the thing itself.</summary>
    public Thing AlsoTouchedAt(params SKRectI[] places)
    {
        Widen(Object, places);
        return this;
    }

    /// <param name="button">The thing itself, or what fills it.</param>
    internal void Widen(SceneObject button, SKRectI[] places)
    {
        var box = Object.Box!;
        var (left, top) = ((int)(box.Offset.X - box.Width / 2), (int)(-box.Offset.Y - box.Height / 2));
        foreach (var place in places)
        {
            var own = SKRectI.Create(place.Left - left, place.Top - top, place.Width, place.Height);
            button.Area($"also at {own.Left} {own.Top}", own).Add<Image>().Colour = Colour.Clear;
        }
    }

    /// <summary>Heard when it is touched.</summary>
    public Thing Sounds(SoundRecipe sound)
    {
        Clicked.Calls(Home.Level.Sound(sound).Play).Calls(Home.Level.Hub.Answer);
        return this;
    }

    /// <summary>A pull at it counts like a touch, wherever it ends. What steps are touched by can be pulled anyway.</summary>
    public Thing Pulled()
    {
        Touchable().Object.GetOrAdd<PulledButton>();
        return this;
    }

    /// <summary>It is somebody: the pointer shows that it answers.</summary>
    public Thing Talks()
    {
        Touchable().Object.Add<Talker>();
        return this;
    }

    /// <summary>Says a caption for as long as it is held; of several the next one each time, and the last one from then on.</summary>
    public Thing Says(string text, params string[] more)
    {
        var caption = Touchable().Object.Add<OnClickShowText>();
        (caption.HintText, caption.CanShowText, caption.LaterTexts) = (text, true, [.. more]);
        return this;
    }

    /// <summary>Said once nothing is left to do with it, or in the close-up that it opens.</summary>
    public Thing SaysAfterwards(string text)
    {
        Object.Add<LastWords>().Text = text;
        return this;
    }

    /// <summary>Said when one of these items is dropped on it.</summary>
    public Thing Refuses(string text, params int[] items)
    {
        var refusal = Touchable().Object.Add<DropRefusal>();
        (refusal.Text, refusal.Items) = (text, [.. items]);
        return this;
    }

    /// <summary>For clips and scripts, which know objects only.</summary>
    public static implicit operator SceneObject(Thing thing) => thing.Object;
}
