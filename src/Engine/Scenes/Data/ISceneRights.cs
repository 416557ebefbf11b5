using System.Reflection;

namespace BrindleCove.Engine;

/// <summary>What a scene may do that didn't come with the program: whoever sent it may mean harm.</summary>
public interface ISceneRights
{
    /// <summary>Whether it may bring components and records of a class, and change those in a template.</summary>
    bool MayHold(Type type);

    /// <param name="isBorrowed">The operation belongs to something that lies in a template.</param>
    bool MayCall(MethodInfo operation, bool isBorrowed);

    bool MayBorrow(string template);

    /// <summary>Whether it may move what lies in a template, add to it, and link to it.</summary>
    bool MayChange(string template);

    /// <summary>Whether a component may hold a text.</summary>
    bool MayHold(string text);

    /// <summary>Says what the scene as a whole may not be, if that is what it is.</summary>
    string? FindFault(IReadOnlyList<SceneObject> roots);
}
