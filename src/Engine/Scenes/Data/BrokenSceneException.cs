namespace BrindleCove.Engine;

/// <summary>A scene that can't be stored. Each fault names the object, the field and how to mend it.</summary>
public sealed class BrokenSceneException(IReadOnlyList<string> faults) : Exception(string.Join('\n', faults))
{
    public IReadOnlyList<string> Faults => faults;
}
