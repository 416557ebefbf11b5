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
    private readonly List<Painting> paintings = [];
    private readonly List<Painting> details = [];
    private readonly List<SoundRecipe> sounds = [];

    /// <summary>The scene's name in catalog and code, such as <c>Pell1/Level01</c>.</summary>
    public abstract string Name { get; }

    public IReadOnlyList<SceneObject> Roots => roots;

    /// <summary>What the scene shows; one that is used twice may stand here twice.</summary>
    public IReadOnlyList<Painting> Paintings => paintings;

    /// <summary>What it looks for in its paintings: <see cref="Room.Detail"/>.</summary>
    public IReadOnlyList<Painting> Details => details;

    public IReadOnlyList<SoundRecipe> Sounds => sounds;

    /// <summary>Moments of the scene that are worth a picture, and what leads to each from its opening.</summary>
    public virtual IReadOnlyDictionary<string, Action<Scene>> States { get; } = new Dictionary<string, Action<Scene>>();

    /// <summary>Other scenes and templates that it needs while it runs; what it is made of comes by itself.</summary>
    public virtual IReadOnlyList<string> Companions => [];

    /// <summary>The scene that is usually open below it.</summary>
    public virtual string? LiesOver => null;

    /// <summary>What others show and play, too, is left out of its bundle, if it lies in the common one.</summary>
    public virtual bool HasCommonThings => false;

    /// <summary>Builds the scene anew.</summary>
    public virtual SceneDesign Compose()
    {
        roots.Clear();
        paintings.Clear();
        details.Clear();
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

    /// <summary>A canvas at the top of the scene, to build a page on.</summary>
    protected SceneObject Page(string name)
    {
        var page = Root(name);
        page.Add<Canvas>();
        page.AddBox();
        return page;
    }

    /// <summary>Puts a template of the game into the scene, at its top or below an object. The scene stores only what it changes there.</summary>
    protected SceneObject Instance(SceneDesign template, SceneObject? parent = null)
    {
        var item = template.Compose().Roots[0];
        item.Template = template.Name;
        if (parent is null)
            roots.Add(item);
        else
            item.SetParent(parent, keepPlace: false);
        return item;
    }

    /// <summary>Takes a painting into the scene's bundle.</summary>
    protected Picture Use(Painting painting)
    {
        paintings.Add(painting);
        return new Picture($"{Name}/{painting.Name}", painting.Width, painting.Height);
    }

    /// <summary>Lets the bake see to it that a detail is where the scene looks for it.</summary>
    internal void Watch(Painting detail) => details.Add(detail);

    /// <summary>Takes a sound into the scene's bundle.</summary>
    protected SoundClip Use(SoundRecipe sound)
    {
        sounds.Add(sound);
        return sound.Clip;
    }
}
