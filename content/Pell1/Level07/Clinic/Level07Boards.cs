using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level07;

/// <inheritdoc/>
public sealed class Level07Boards() : BoardSheet(
    (new DormiceBoard(), Level07Paintings.Velvet), (new ClipsBoard(), Level07Paintings.Grille), (new SignsBoard(), Level07Paintings.SteelBox),
    (new TubesBoard(), Level07Paintings.Hatch), (new FilmBoard(), Level07Paintings.Hatch), (new EarKeypad(), Level07Paintings.EarBox), (new MoonKeypad(), Level07Paintings.Screen),
    (new FaceKeypad(), Level07Paintings.Locker), (new SongKeypad(), Level07Paintings.Velvet), (new PantryKeypad(), Level07Paintings.Pantry), (new TeethKeypad(), Level07Paintings.GateTeeth))
{
    public override string Name => "Pell1/Level07/Boards";

    protected override string TextPrefix => "Pell_L7";
}
