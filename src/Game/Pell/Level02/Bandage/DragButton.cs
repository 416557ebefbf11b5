using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_2;

/// <summary>How Oriska unlocks her telephone: a bandage round a knee, over all nine buttons.</summary>
public sealed class DragButton : SinglePass
{
    public DragButton() => Marker = "MoblieSolving_1";
}
