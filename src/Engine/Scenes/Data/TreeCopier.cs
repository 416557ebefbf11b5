/*
 * Copies in two passes that share a LinkMap. CopyTree first builds all objects and bare components
 * and records each with its copy; then CopyMembers fills in the values.
 */
namespace BrindleCove.Engine;

/// <summary>Copies trees with their components. Links inside the tree lead into the copy, others stay.</summary>
internal static class TreeCopier
{
    public static SceneObject Copy(SceneObject root) => Copy([root])[0];

    public static IReadOnlyList<SceneObject> Copy(IReadOnlyList<SceneObject> roots)
    {
        var links = new LinkMap();
        var components = new List<(Component From, Component To)>();
        var copies = new SceneObject[roots.Count];
        for (var i = 0; i < copies.Length; i++)
            copies[i] = CopyTree(roots[i], links, components);
        // Waits until every root is built, since a member may link to an object further on, even
        // under another root.
        foreach (var (from, to) in components)
            CopyMembers(from, to, links);
        return copies;
    }

    private static SceneObject CopyTree(SceneObject item, LinkMap links, List<(Component, Component)> components)
    {
        var copy = item.CopyAlone();
        // LinkMap.Add throws on a key it already has, so no root may also lie below another.
        links.Add(item, copy);
        foreach (var component in item.Components)
        {
            // Needs a public constructor without parameters.
            var made = (Component)Activator.CreateInstance(component.GetType())!;
            copy.Add(made);
            links.Add(component, made);
            components.Add((component, made));
        }
        foreach (var child in item.Children)
            CopyTree(child, links, components).SetParent(copy, keepPlace: false);
        return copy;
    }

    public static void CopyMembers(Component from, Component to, LinkMap links)
    {
        to.IsOn = from.IsOn;
        // Both components must be of the same type, as the member list comes from the source
        // alone.
        foreach (var member in MemberList.Of(from.GetType()).All)
            member.Set(to, member.Codec.Copy(member.Get(from), links));
    }
}
