using BrindleCove.Engine;

namespace Pell_Common;

/// <summary>A picture in which things are hidden.</summary>
public class HiddenGameManager : LevelComponent
{
    /// <summary>Requests for help carry it.</summary>
    public int HiddenGameUniqueID = -1;

    public ValueCountButton HiddenGameHintText = new(), HiddenGameSkipText = new();
    public PushButton? SkipButton;
    public BaseHiddenGameHintManager? BaseHiddenGameHintManager;

    public virtual void HiddenGameSkip() { }
}
