using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level11;

/// <inheritdoc/>
public sealed class Level11Boards() : BoardSheet(
    (new LampsBoard(), Level11Paintings.SwitchBox), (new CoatsBoard(), Level11Paintings.CoatRail), (new SnailsBoard(), Level11Paintings.Slate),
    (new NutsBoard(), Level11Paintings.BatteryBox), (new WindowsBoard(), Level11Paintings.LightPanel), (new ClaspBoard(), Level11Paintings.VioletBag),
    (new PicturesBoard(), Level11Paintings.Velvet), (new JarsBoard(), Level11Paintings.BreakfastClock), (new SwallowBoard(), Level11Paintings.LensCase),
    (new SoupKeypad(), Level11Paintings.ToolChest), (new StarKeypad(), Level11Paintings.Cabinet))
{
    public override string Name => "Pell1/Level11/Boards";

    protected override string TextPrefix => "Pell_L11";
}
