/*
 * Hands its base one board paired with its cage window, and names itself by its path.
 */
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level25;

/// <summary>The board of the truck bay.</summary>
public sealed class BayBoards() : BoardSheet((new FootprintsBoard(), CageWindow.Ground))
{
    public override string Name => "Pell1/Level25/BayBoards";

    protected override string TextPrefix => "Pell_L25";
}
