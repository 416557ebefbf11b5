using Pell_Common;
using Pell_Common.LevelKit;

namespace BrindleCove.Game.KeepersHut;

/// <summary>Has nothing to remember: the only way out of it is its door.</summary>
public sealed class RelicsLevel : LevelScript
{
    public BaseLevelManager? Level;

    protected override BaseLevelManager Hub => Level!;

    protected override void Restore(RestoreRows rows)
    {
    }

    public void GoHome() => EndLevel();
}
