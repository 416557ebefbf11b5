namespace BrindleCove.Engine;

/// <summary>
/// When a component class has its turn: lower numbers run their steps first. Classes without the attribute run at 0.
/// </summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class RunOrderAttribute(int order) : Attribute
{
    public int Order { get; } = order;
}

/// <summary>The order in which the layers of the game set themselves up.</summary>
public static class RunOrder
{
    public const int Engine = -1000;
    public const int DataHub = -500;
    public const int LevelHub = -400;
    public const int Framework = -300;
    public const int LevelScript = 1000;
}
