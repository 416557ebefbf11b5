using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;

namespace BrindleCove.Content.Kit;

/// <summary>
/// A scene as its author writes it: <see cref="Build"/> puts real objects and components together, and the bake
/// stores them as data. What it shows and plays is noted on the way, so the bake knows what to make.
/// </summary>
public abstract class SceneDesign
{
    private readonly List<SceneObject> roots = [];
    private readonly Dictionary<string, Painting> paintings = [];
    private readonly Dictionary<string, SoundRecipe> sounds = [];

    /// <summary>The scene's name in catalog and code, such as <c>Pell1/Level01</c>.</summary>
    public abstract string Name { get; }

    public IReadOnlyList<SceneObject> Roots => roots;
    public IReadOnlyCollection<Painting> Paintings => paintings.Values;
    public IReadOnlyCollection<SoundRecipe> Sounds => sounds.Values;

    /// <summary>Builds the scene anew.</summary>
    public SceneDesign Compose()
    {
        roots.Clear();
        paintings.Clear();
        sounds.Clear();
        Build();
        return this;
    }

    protected abstract void Build();

    /// <summary>A new object at the top of the scene.</summary>
    protected SceneObject Root(string name)
    {
        var root = new SceneObject(name);
        roots.Add(root);
        return root;
    }

    /// <summary>Takes a painting into the scene's bundle.</summary>
    protected Picture Use(Painting painting)
    {
        if (!paintings.TryAdd(painting.Name, painting) && paintings[painting.Name] != painting)
            throw new InvalidOperationException($"{Name} has two paintings named '{painting.Name}'. Rename one.");
        return new Picture($"{Name}/{painting.Name}", painting.Width, painting.Height);
    }

    /// <summary>Takes a sound into the scene's bundle.</summary>
    protected SoundClip Use(SoundRecipe sound)
    {
        sounds[sound.Name] = sound;
        return sound.Clip;
    }
}
