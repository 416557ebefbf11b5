using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_1;

/// <inheritdoc/>
public sealed class TapandPlay_1 : TapMotion;
