using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level05;

/// <inheritdoc/>
public sealed class Level05Boards() : BoardSheet(
    (new RingsBoard(), Level05Paintings.ToyBox), (new CourseBoard(), Level05Paintings.CourseTable), (new RelayBoard(), Level05Paintings.Velvet),
    (new SignsBoard(), Level05Paintings.CentreDoor), (new PlacesBoard(), Level05Paintings.Velvet),
    (new BeadKeypad(), Level05Paintings.Cupboard), (new SignKeypad(), Level05Paintings.Strongbox), (new HoneyKeypad(), Level05Paintings.HoodedStand))
{
    public override string Name => "Pell1/Level05/Boards";

    protected override string TextPrefix => "Pell_L5";
}
