using System.Numerics;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common;
using Pell_Common.LevelKit;
using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>
/// A board as a template, as large as a close-up: its rules with their data, its pictures and sounds. A level puts it into a close-up
/// with Riddle, or over everything with Puzzle. Places are pixels of the close-up.
/// </summary>
public abstract class BoardDesign : SceneDesign
{
    internal static readonly Painting HaloPainting = Cutout.Of("halo", 256, 256, p => p.Later(q => q.Glow(128, 128, 126, new(255, 196, 96), 0.62f)), brightness: 1);

    /// <summary>Its level's, then its own: <c>Pell1/Level01/RingLock</c>.</summary>
    public override string Name => string.Join('/', GetType().FullName!.Split('.').Skip(2).Where(part => part != "Boards"));

    public sealed override bool HasCommonThings => true;

    /// <summary>What everything lies on.</summary>
    public SceneObject Field { get; private set; } = null!;

    protected sealed override void Build()
    {
        Field = Root(GetType().Name);
        Field.AddBox().Size = new(CloseUp.Width, CloseUp.Height);
        Field.Add<FixedSides>();
        Arrange();
    }

    protected abstract void Arrange();

    /// <summary>A picture about a place. It lets the pointer through, unless something on it listens.</summary>
    protected Image Put(string name, Painting painting, SKPoint middle, bool takesHits = false, SceneObject? on = null)
    {
        var area = SKRectI.Create((int)MathF.Round(middle.X - painting.Width / 2f), (int)MathF.Round(middle.Y - painting.Height / 2f), painting.Width, painting.Height);
        var image = (on ?? Field).Area(name, area).Add<Image>();
        (image.Picture, image.TakesHits) = (Use(painting), takesHits);
        return image;
    }

    /// <summary>A picture at the place that it was painted for.</summary>
    protected Image Put(Painting painting)
    {
        var image = Field.Painted(painting.Name, painting, Use(painting)).Require<Image>();
        image.TakesHits = false;
        return image;
    }

    /// <summary>Warm light over a part of the board, for the win.</summary>
    protected Image Halo(SKPoint middle, float size)
    {
        var halo = Spot("halo", middle, size).Add<Image>();
        (halo.Picture, halo.TakesHits) = (Use(HaloPainting), false);
        return halo;
    }

    /// <summary>A painted button: darker while it is pressed.</summary>
    protected PushButton Button(Painting painting, SKPoint middle)
    {
        var button = Put(painting.Name, painting, middle, takesHits: true).Object.Add<PushButton>();
        button.Object.Add<StateTint>().Hover = new(1, 0.96f, 0.88f);
        return button;
    }

    /// <summary>The part of a thing that can be touched, where its picture reaches farther than its shape.</summary>
    protected static void Grip(SceneObject thing, SKRectI area) => thing.Area("grip", area).Add<Image>().Opacity = 0;

    /// <summary>An object without a picture, about a place.</summary>
    protected SceneObject Spot(string name, SKPoint middle, float size = 100) =>
        Field.Area(name, SKRectI.Round(Paths.Rect(middle.X - size / 2, middle.Y - size / 2, size, size)));

    /// <summary>The same, and it takes touches.</summary>
    protected SceneObject Touchable(string name, SKPoint middle, float width, float height)
    {
        var spot = Field.Area(name, SKRectI.Round(Paths.Rect(middle.X - width / 2, middle.Y - height / 2, width, height)));
        spot.Add<Image>().Opacity = 0;
        return spot;
    }

    /// <summary>Where pieces can stand.</summary>
    protected Node Node(string name, SKPoint middle) => Spot(name, middle).Add<Node>();

    /// <summary>All nodes of a map, with the ways between them. They can be touched.</summary>
    /// <param name="light">Shines on those to which the touched piece can go.</param>
    protected void Nodes(WayMap map, float size = 90, Painting? light = null)
    {
        var nodes = map.Places.Select((place, i) => Touchable($"node {i}", place, size, size).Add<Stop>()).ToList();
        foreach (var (from, to) in map.Ways)
            nodes[from].Ways.Add(to);
        if (light is null)
            return;
        for (var i = 0; i < nodes.Count; i++)
            nodes[i].Light = Unlit($"light {i}", light, map.Places[i]);
    }

    /// <summary>Lets a piece shine while it is picked.</summary>
    protected void Glows(Piece piece, Painting light) =>
        piece.PickGlow = Unlit("picked", light, new(piece.Object.Box!.Size.X / 2, piece.Object.Box.Size.Y / 2), piece.Object);

    /// <summary>A picture that the game shows in its time.</summary>
    protected Image Unlit(string name, Painting painting, SKPoint middle, SceneObject? on = null)
    {
        var image = Put(name, painting, middle, on: on);
        image.Opacity = 0;
        return image;
    }

    /// <summary>Four arrows for whatever goes on nodes.</summary>
    protected void Steering(SKPoint middle, float size = 76)
    {
        foreach (var (name, turn, way) in new[] { ("up", 0, Vector2.UnitY), ("right", 90, Vector2.UnitX), ("down", 180, -Vector2.UnitY), ("left", 270, -Vector2.UnitX) })
            Button(Knobs.Arrow($"steer-{name}", (int)size, turn), new(middle.X + way.X * size * 0.85f, middle.Y - way.Y * size * 0.85f)).Object.Add<SteeringArrow>().Way = way;
    }

    /// <summary>A place as the game counts it: from the middle, y up.</summary>
    protected static Vector2 Local(SKPoint place) => new(place.X - CloseUp.Width / 2f, CloseUp.Height / 2f - place.Y);

    /// <summary>The sounds of the board by their numbers.</summary>
    protected AudioManager Audio(params SoundRecipe[] sounds) => Audio(Field, sounds);

    /// <summary>The same for a thing that is heard beside them.</summary>
    protected AudioManager Audio(SceneObject thing, params SoundRecipe[] sounds)
    {
        var audio = thing.Add<AudioManager>();
        audio.AudioClips.AddRange(sounds.Select(Use));
        return audio;
    }
}

/// <summary>A board inside a close-up.</summary>
public abstract class SolvingDesign : BoardDesign
{
    /// <summary>Connects it with the buttons for help. They tell it when to rest, and it tells them when it is solved.</summary>
    public virtual void Join(SolvingManager wrapper) => Field.Require<Board>().Join(wrapper);
}

/// <summary>A board that is played over the level.</summary>
public abstract class PuzzleDesign : BoardDesign
{
    /// <summary>Connects it with what opens and closes it.</summary>
    public void Join(PuzzleManager wrapper) => Field.Require<Board>().Join(wrapper);
}
