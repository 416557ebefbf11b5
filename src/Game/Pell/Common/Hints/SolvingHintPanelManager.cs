using BrindleCove.Engine;

namespace Pell_Common;

/// <summary>Shows the pages of clues for a solving.</summary>
[RunOrder(RunOrder.Framework)]
public sealed class SolvingHintPanelManager : Component
{
}
