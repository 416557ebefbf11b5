namespace Pell_Common;

/// <summary>What a close-up says of things that are dropped into it, or on what opens it; or what somebody says to one of them.</summary>
public sealed class DropRefusal : LevelComponent
{
    /// <summary>Only to these; to all, if none is named.</summary>
    public List<int> Items = [];

    public string Text { get; set; } = "";
}
