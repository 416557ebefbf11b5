namespace Pell_Common;

/// <summary>What a close-up says of things that are dropped into it, or on what opens it.</summary>
public sealed class DropRefusal : LevelComponent
{
    public string Text { get; set; } = "";
}
