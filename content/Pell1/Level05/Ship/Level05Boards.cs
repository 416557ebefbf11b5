/*
 * Lists the eight boards of the level, each paired with the ground it lies on, and hands the pairs
 * to BoardSheet; the two overrides give the sheet its name and text prefix.
 */
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level05;

/// <inheritdoc/>
public sealed class Level05Boards() : BoardSheet(
    (new RingsBoard(), ToyBox.Ground), (new CourseBoard(), CourseTable.Ground), (new RelayBoard(), ThingPanel.Ground),
    (new SignsBoard(), CentreDoor.Ground), (new PlacesBoard(), ThingPanel.Ground),
    (new BeadKeypad(), CupboardDoors.Shut), (new GaugeLock(), ShutStrongbox.Ground), (new HoneyKeypad(), HoodedStand.Ground))
{
    public override string Name => "Pell1/Level05/Boards";

    protected override string TextPrefix => "Pell_L5";
}
