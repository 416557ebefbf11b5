using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_23;

/// <summary>Here nothing grows much when it is touched.</summary>
public sealed class TapandPlay_1 : TapMotion
{
    public TapandPlay_1() => Punch = 0.1f;
}
