using BrindleCove.Engine;

namespace Pell_Common;

/// <summary>What surrounds a lock or riddle inside a close-up.</summary>
public class SolvingManager : LevelComponent
{
    /// <summary>Requests for help carry it.</summary>
    public int SolvingUniqueID = -1;

    public ValueCountButton SolvingHintText = new(), SolvingSkipText = new();
    public PushButton? SkipButton;

    public virtual void SolvingSkip() { }
}
