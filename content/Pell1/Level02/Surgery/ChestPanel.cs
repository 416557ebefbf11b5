/*
 * Lets the player open the chest once it is an item and take the drops out of it. DropsInTheChest
 * ties the chest to its close-up, and ChestPanel paints that close-up: what stays goes on the
 * back, the drops on a layer of their own, so that they can be taken away from it.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level02;

public sealed partial class Level02Scene
{
    private void DropsInTheChest() =>
        Empties(Chest, Container(12, Chest, ChestPanel.Ground).Collectable(Drops, ChestPanel.Drops));
}

/// <summary>The medicine chest, open.</summary>
internal sealed class ChestPanel : ItemPanel
{
    /// <summary>
    /// Must stay above the paintings: static initialisers run from top to bottom, and those below
    /// call it.
    /// </summary>
    private static readonly ChestPanel View = new();
    public static Painting Ground { get; } = View.Background("chest-panel");
    public static Painting Drops { get; } = View.Part("chest-panel-drops");

    protected override void Table(Painter p) => Tables.Surgery(p);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            // The lid reaches down to 330 and the case begins at 320. The case is painted later
            // and so hides the lid's lower edge.
            p.Form("M210 330L250 80C254 60 270 50 290 50L970 50C990 50 1006 60 1010 80L1050 330Z",
                SurgeryMaterials.MintEnamel.Lit(-0.2f), 8, 20);
            p.Engrave("game-icons:hospital-cross", 630, 190, 150, new(226, 240, 230), depth: 0);
            p.Form(new SKRect(180, 320, 1080, 780), SurgeryMaterials.MintEnamel, 30);
            var inside = new SKRect(230, 360, 1030, 720);
            p.Shape(inside, new Material(new(206, 120, 132), Grain.Cloth), 16);
            p.Hollow(inside, 50, 16);
            p.Put(Finds.Plaster, 360, 660, 130, Footing.Lying);
            p.Put(Finds.Capsules, 930, 650, 130, Footing.Lying);
            p.Put(Finds.Thermometer, 840, 680, 230, Footing.Lying);
        });
        s.Apart("chest-panel-drops", p => p.Put(Items.Drops, 600, 690, 400, Footing.Lying));
    }
}
