/*
 * Pairs each of the level's four boards with the painting it lies on, and hands the pairs to the
 * sheet.
 */
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level13;

/// <inheritdoc/>
public sealed class Level13Boards() : BoardSheet(
    (new HoursBoard(), ClockView.Ground), (new FacesLock(), ComputerView.Ground), (new SaltLock(), SaltOrgan.Ground), (new WakingBoard(), CradlePanel.Ground))
{
    public override string Name => "Pell1/Level13/Boards";

    protected override string TextPrefix => "Pell_L13";
}
