namespace BrindleCove.Engine;

/// <summary>Marks a public member that belongs to the running game: scene files and copies leave it out.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class RuntimeAttribute : Attribute;
