using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12;

public sealed partial class Level12Scene
{
    private void AtShipsLamp()
    {
        NotTogether(Corkscrew, LampOil, "Pell_L12_OilsCork");
        var oil = treasury.Part(TreasuryRoom.OilOnTheWall);
        treasury.Area("lamp that has gone out", 376, 170, 160, 206).Says("Pell_L12_ShipsLamp");
        var shelf = ZoomShot(18, treasury.Area("ship's lamp", 376, 170, 160, 206), ShipsLamp.Ground).Refuses("Pell_L12_OilsCork");
        shelf.Area("lamp", 330, 60, 300, 690).Says("Pell_L12_ShipsLamp");
        shelf.Collectable(LampOil, ShipsLamp.OilBesideTheLamp).Hides(oil);
    }
}

/// <summary>A lamp from a ship. It has gone out, and its oil stands beside it.</summary>
internal sealed class ShipsLamp() : CloseUp(LibraryLight.Treasury)
{
    private static readonly ShipsLamp View = new();
    public static Painting Ground { get; } = View.Background("ships-lamp");
    public static Painting OilBesideTheLamp { get; } = View.Part("oil-beside-the-lamp");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            LibraryGrounds.Treasury(p);
            p.Form(new SKRect(120, 740, 1140, 800), LibraryLight.Silver, 10);
            p.Put(Lanterns.Storm(Material.Copper, isLit: false), 480, 748, 690);
        });
        s.Apart("oil-beside-the-lamp", p => p.Put(LibraryThings.LampOil, 870, 746, 360));
    }
}
