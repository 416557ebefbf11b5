namespace BrindleCove.Engine;

/// <summary>An open scene: a tree of objects with one life.</summary>
public sealed class Scene
{
    private bool isNumbered;

    internal Scene(GameHost host, string name, int number, bool isOpen = false)
    {
        Host = host;
        Name = name;
        Number = number;
        IsOpen = isOpen;
    }

    public GameHost Host { get; }
    public string Name { get; }

    /// <summary>The objects at the top of the tree.</summary>
    public IReadOnlyList<SceneObject> Roots => RootList;

    /// <summary>True from the opening until the scene closes.</summary>
    public bool IsOpen { get; private set; }

    /// <summary>A resting scene is not drawn, silent and takes no input; its routines and calls go on.</summary>
    public bool IsResting
    {
        get;
        set
        {
            field = value;
            StructureChanged();
        }
    }

    /// <summary>Counts the scenes of a run in the order of their opening.</summary>
    internal int Number { get; }

    internal List<SceneObject> RootList { get; } = [];

    /// <summary>Makes a new object at the top of the tree.</summary>
    public SceneObject AddRoot(string name)
    {
        var root = new SceneObject(name);
        AddRoot(root);
        return root;
    }

    /// <summary>Takes in a tree that was built outside; in an open scene its first steps run inside this call.</summary>
    public void AddRoot(SceneObject root) => root.MoveTo(this);

    internal void Open(IEnumerable<SceneObject> roots)
    {
        foreach (var root in roots)
            root.MoveTo(this);
        IsOpen = true;
        StructureChanged();
        var components = new List<Component>();
        foreach (var root in RootList)
            root.MarkShown(components);
        TurnOrder.Sort(components);
        foreach (var component in components)
            component.CreateAndEnable();
    }

    internal void Close()
    {
        foreach (var root in RootList.ToArray())
            root.Destroy();
        IsOpen = false;
    }

    internal void StructureChanged()
    {
        isNumbered = false;
        Host.Scenes.StructureChanged();
        Host.Steps.OrderChanged();
        Host.PictureChanged();
    }

    internal void ApplyLayout() => Host.Scenes.ApplyLayout();

    /// <summary>Numbers the objects in tree order, if that has changed.</summary>
    internal void NumberTheTree()
    {
        if (isNumbered)
            return;
        isNumbered = true;
        var index = 0;
        foreach (var root in RootList)
            root.NumberTree(ref index);
    }
}
