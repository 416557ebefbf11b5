using BrindleCove.Engine;

namespace Pell_Common;

/// <summary>A thing in the bag.</summary>
public sealed class HiddenObjects
{
    public string Name = "";

    /// <summary>What steps know it by.</summary>
    public int UniqueID = -1;

    /// <summary>Its place in the bag.</summary>
    public int SlotIndex = -1;

    /// <summary>Said when it is touched.</summary>
    public string LocalizationText = "";

    public Picture? Sprite;
    [Runtime] public HiddenObjectItem? HiddenObjectItem;
}
