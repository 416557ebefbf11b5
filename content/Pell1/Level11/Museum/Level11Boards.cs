/*
 * Pairs each of the level's boards, the two keypads included, with the Ground of the thing it
 * belongs to, and hands the pairs to BoardSheet along with a name and a prefix for texts.
 */
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level11;

/// <inheritdoc/>
public sealed class Level11Boards() : BoardSheet(
    (new LampsBoard(), SwitchBox.Ground), (new CoatsBoard(), CoatRail.Ground), (new SnailsBoard(), SnailBed.Ground),
    (new NutsBoard(), BatteryBox.Ground), (new WindowsBoard(), LightPanel.Ground), (new ClaspBoard(), VioletBag.Ground),
    (new PicturesBoard(), ThingPanel.Ground), (new JarsBoard(), BreakfastClock.Ground), (new SwallowBoard(), LensCase.Ground),
    (new SoupKeypad(), ToolChest.Ground), (new StarKeypad(), Cabinet.Ground))
{
    public override string Name => "Pell1/Level11/Boards";

    protected override string TextPrefix => "Pell_L11";
}
