using System.Text;

namespace BrindleCove.Engine;

/// <summary>
/// A node of a scene's tree with a place and components. It is shown when its own switch and those of all
/// its parents are set. An object without a scene is only data: none of its components runs a step.
/// </summary>
public sealed partial class SceneObject
{
    private readonly List<SceneObject> children = [];
    private readonly List<Component> components = [];
    private bool selfShown = true;

    public SceneObject(string name = "object") => Name = name;

    public string Name { get; set; }
    public string Tag { get; set; } = "";

    /// <summary>Which cameras and queries see the object: a number from 0 to 31.</summary>
    public int Layer
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            Scene?.StructureChanged();
        }
    }

    /// <summary>The template that this object with all below it came from; a scene stores only what differs from it.</summary>
    public string? Template { get; set; }

    public SceneObject? Parent { get; private set; }
    public Scene? Scene { get; private set; }
    public IReadOnlyList<SceneObject> Children => children;
    public IReadOnlyList<Component> Components => components;
    public bool IsDestroyed { get; private set; }

    /// <summary>Shown itself, and all its parents as well.</summary>
    public bool IsShown { get; private set; }

    public GameHost Host => Scene?.Host ?? throw new InvalidOperationException($"'{Name}' is in no scene.");

    /// <summary>Position in the tree, counted from front to end; valid after <see cref="Scene.NumberTheTree"/>.</summary>
    internal int TreeIndex { get; private set; }

    internal bool IsLive => Scene is { IsOpen: true } && !IsDestroyed;

    /// <summary>The object's own switch. Setting it acts at once: the steps of the subtree have run afterwards.</summary>
    public bool SelfShown
    {
        get => selfShown;
        set
        {
            if (selfShown == value)
                return;
            selfShown = value;
            if (IsLive && Parent is null or { IsShown: true })
                ShownChanged();
        }
    }

    public void Show() => SelfShown = true;
    public void Hide() => SelfShown = false;

    /// <summary>The names from the root down to this object, for messages.</summary>
    public string Path
    {
        get
        {
            var path = new StringBuilder(Name);
            for (var parent = Parent; parent is not null; parent = parent.Parent)
                path.Insert(0, '/').Insert(0, parent.Name);
            return path.ToString();
        }
    }

    // ---- components

    public T Add<T>() where T : Component, new() => (T)Add(new T());

    /// <summary>Adds a component; in a running scene its first steps run inside this call.</summary>
    public Component Add(Component component)
    {
        component.Attach(this);
        components.Add(component);
        if (IsLive)
        {
            Scene!.StructureChanged();
            component.CreateAndEnable();
        }
        return component;
    }

    public void Remove(Component component)
    {
        if (!components.Remove(component))
            return;
        component.MarkDestroyed();
        if (IsLive)
        {
            Scene!.StructureChanged();
            Host.Ending.Add(component);
        }
    }

    /// <summary>The first component of a class or interface on this object.</summary>
    public T? Get<T>() where T : class
    {
        foreach (var component in components)
        {
            if (component is T match)
                return match;
        }
        return null;
    }

    public T Require<T>() where T : class =>
        Get<T>() ?? throw new InvalidOperationException($"'{Path}' has no {typeof(T).Name}.");

    public T GetOrAdd<T>() where T : Component, new() => Get<T>() ?? Add<T>();

    public IEnumerable<T> GetAll<T>() where T : class => components.OfType<T>();

    /// <summary>The nearest component of this object or its parents.</summary>
    public T? GetAbove<T>() where T : class
    {
        for (var item = this; item is not null; item = item.Parent)
        {
            if (item.Get<T>() is { } found)
                return found;
        }
        return null;
    }

    /// <summary>The first component on this object or below it, in tree order.</summary>
    public T? GetBelow<T>(bool includeHidden = false) where T : class
    {
        var counts = includeHidden || (IsLive ? IsShown : SelfShown);
        if (!counts && IsLive)
            return null;        // nor is anything below it shown
        if (counts && Get<T>() is { } own)
            return own;
        foreach (var child in children)
        {
            if (child.GetBelow<T>(includeHidden) is { } found)
                return found;
        }
        return null;
    }

    /// <summary>Components on this object and below it, in tree order.</summary>
    public IEnumerable<T> AllBelow<T>(bool includeHidden = false) where T : class
    {
        foreach (var item in Subtree())
        {
            if (!includeHidden && !(IsLive ? item.IsShown : item.SelfShown))
                continue;
            foreach (var component in item.components)
            {
                if (component is T match)
                    yield return match;
            }
        }
    }

    /// <summary>This object and all below it, in tree order.</summary>
    public IEnumerable<SceneObject> Subtree()
    {
        var waiting = new Stack<SceneObject>([this]);
        while (waiting.TryPop(out var item))
        {
            yield return item;
            for (var i = item.children.Count - 1; i >= 0; i--)
                waiting.Push(item.children[i]);
        }
    }

    /// <summary>A child by name or by a path such as "panel/close"; also hidden ones.</summary>
    public SceneObject? Child(string path)
    {
        SceneObject? found = this;
        foreach (var name in path.Split('/'))
            found = found?.children.Find(child => child.Name == name);
        return found;
    }

    internal int IndexOf(Component component) => components.IndexOf(component);

    // ---- tree

    /// <summary>Makes a new object below this one.</summary>
    public SceneObject AddChild(string name)
    {
        var child = new SceneObject(name) { Layer = Layer };
        child.SetParent(this, keepPlace: false);
        return child;
    }

    /// <summary>Moves the object to another parent, keeping either its place in the world or its local values.</summary>
    public void SetParent(SceneObject? parent, bool keepPlace)
    {
        if (parent == Parent)
            return;
        if (parent is not null && parent.IsInside(this))
            throw new InvalidOperationException($"'{Path}' can't move below itself.");

        var place = keepPlace ? CapturePlace() : default;
        var scene = parent?.Scene ?? Scene;
        Leave();
        Parent = parent;
        (parent?.children ?? scene?.RootList)?.Add(this);
        PlaceChanged();
        if (keepPlace)
            RestorePlace(place);
        Join(scene);
    }

    /// <summary>
    /// Copies the object with all below it. Links inside the copied tree lead into the copy, others stay.
    /// If the copy is shown, its first steps have run when the call returns.
    /// </summary>
    public SceneObject Copy(SceneObject parent)
    {
        var copy = TreeCopier.Copy(this);
        copy.SetParent(parent, keepPlace: false);
        return copy;
    }

    /// <summary>The object's own values without components and children.</summary>
    internal SceneObject CopyAlone()
    {
        var copy = new SceneObject(Name)
        {
            Tag = Tag,
            Layer = Layer,
            Template = Template,
            selfShown = selfShown,
            localPosition = localPosition,
            depth = depth,
            angle = angle,
            tilt = tilt,
            localScale = localScale,
        };
        if (box is not null)
            copy.AddBox().TakeValues(box);
        return copy;
    }

    /// <summary>Neither the object nor anything between it and a place around it is hidden, whether the place is shown or not.</summary>
    public bool IsShownIn(SceneObject place)
    {
        var item = this;
        while (item != place && item is { SelfShown: true, Parent: { } parent })
            item = parent;
        return item == place;
    }

    public bool IsInside(SceneObject other)
    {
        for (var item = this; item is not null; item = item.Parent)
        {
            if (item == other)
                return true;
        }
        return false;
    }

    /// <summary>Place among its siblings. It decides layout and drawing, and on some boards the rules.</summary>
    public int SiblingIndex
    {
        get => Siblings?.IndexOf(this) ?? 0;
        set
        {
            if (Siblings is not { } siblings || siblings.IndexOf(this) == Math.Clamp(value, 0, siblings.Count - 1))
                return;
            siblings.Remove(this);
            siblings.Insert(Math.Clamp(value, 0, siblings.Count), this);
            Scene?.StructureChanged();
            Parent?.ChildrenChanged();
        }
    }

    public void MoveToFront() => SiblingIndex = int.MaxValue;
    public void MoveToBack() => SiblingIndex = 0;

    private List<SceneObject>? Siblings => Parent?.children ?? Scene?.RootList;

    private void Leave()
    {
        Siblings?.Remove(this);
        Parent?.ChildrenChanged();
        Scene?.StructureChanged();
        Parent = null;
    }

    /// <summary>Enters a scene, or another branch of it, and shows or hides what changed by that.</summary>
    private void Join(Scene? scene)
    {
        Parent?.ChildrenChanged();
        if (scene != Scene)
        {
            foreach (var item in Subtree())
                item.Scene = scene;
        }
        if (scene is null)
            return;
        scene.StructureChanged();
        if (scene.IsOpen && IsShown != ShouldBeShown)
            ShownChanged();
    }

    // ---- showing

    private bool ShouldBeShown => selfShown && Parent is null or { IsShown: true };

    private void ShownChanged()
    {
        Scene!.StructureChanged();
        Parent?.ChildrenChanged();
        var touched = new List<Component>();
        if (ShouldBeShown)
        {
            MarkShown(touched);
            TurnOrder.Sort(touched);
            foreach (var component in touched)
                component.CreateAndEnable();
        }
        else
        {
            MarkHidden(touched);
            TurnOrder.Sort(touched);
            foreach (var component in touched)
                component.StopRoutines();
            foreach (var component in touched)
            {
                // One of these steps may have shown it again.
                if (!component.Object.IsShown)
                    component.Disable();
            }
        }
    }

    internal void NumberTree(ref int index)
    {
        TreeIndex = index++;
        foreach (var child in children)
            child.NumberTree(ref index);
    }

    internal void MarkShown(List<Component> touched)
    {
        if (!selfShown)
            return;
        IsShown = true;
        touched.AddRange(components);
        foreach (var child in children)
            child.MarkShown(touched);
    }

    private void MarkHidden(List<Component> touched)
    {
        if (!IsShown)
            return;
        IsShown = false;
        touched.AddRange(components);
        foreach (var child in children)
            child.MarkHidden(touched);
    }

    // ---- end

    /// <summary>
    /// Takes the object out at once: it is absent from now on. Its last steps run at the end of the frame.
    /// </summary>
    public void Destroy()
    {
        if (IsDestroyed)
            return;
        var scene = Scene;
        Leave();
        foreach (var item in Subtree())
        {
            item.IsDestroyed = true;
            item.IsShown = false;
            foreach (var component in item.components)
                component.MarkDestroyed();
        }
        if (scene is null)
            return;
        foreach (var item in Subtree())
            scene.Host.Ending.AddRange(item.components);
    }

    /// <summary>Destroys all children at once, for lists that fill themselves anew.</summary>
    public void DestroyChildren()
    {
        while (children.Count > 0)
            children[^1].Destroy();
    }

    /// <summary>Moves the object with all below it to the top of a scene.</summary>
    internal void MoveTo(Scene scene)
    {
        Leave();
        scene.RootList.Add(this);
        PlaceChanged();
        Join(scene);
    }

    public override string ToString() => Path;
}
