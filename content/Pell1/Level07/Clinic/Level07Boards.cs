/*
 * Pairs each board or keypad of the level with the painting it lies on; ThingPanel.Ground and
 * Hatch.Ground serve two each, so a change to either is seen under both of its boards.
 */
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level07;

/// <inheritdoc/>
public sealed class Level07Boards() : BoardSheet(
    (new DormiceBoard(), ThingPanel.Ground), (new ClipsBoard(), GrilleView.Ground), (new SignsBoard(), SteelBox.Ground),
    (new TubesBoard(), Hatch.Ground), (new FilmBoard(), Hatch.Ground), (new EarKeypad(), EarBox.Ground),
    (new MoonPad(), LogIn.Ground),
    (new FaceKeypad(), LockerInside.Ground), (new SongKeypad(), ThingPanel.Ground), (new PantryKeypad(), Pantry.Ground),
    (new TeethBoard(), GateTeeth.Ground))
{
    public override string Name => "Pell1/Level07/Boards";

    protected override string TextPrefix => "Pell_L7";
}
