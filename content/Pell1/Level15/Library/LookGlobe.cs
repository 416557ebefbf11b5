/*
 * Builds the near view of the globe. The background holds the stand, the opened northern half and
 * a velvet bed; the empty grease gun and the shut northern half are separate parts, so each can be
 * shown or taken away alone.
 */
using System.Numerics;
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level15;

/// <summary>It has a hinge at the equator.</summary>
internal sealed class GlobeView() : LibraryView(490, 740, centimetre: 13, above: 30, far: 170)
{
    private static readonly GlobeView View = new();
    public static Painting Ground { get; } = View.Background("globe");
    public static Painting North { get; } = View.Part("globe-shut");
    public static Painting Gun { get; } = View.Part("grease-gun-on-velvet");

    protected override void Build(Set set)
    {
        // Shared by stand, open half and shut half, so that they fit together.
        const float foot = 76;
        set.Put(LibraryFurniture.GlobeStand, 0, foot, 0);
        set.Put(LibraryFurniture.GlobeNorthOpen, 0, foot, 0);
        set.Shape(c =>
        {
            c.Block(Material.Velvet.Lit(0.16f), new(0, 17, 0), new(40, 3, 30), 1.4f);                           // a bed, made to measure
            foreach (var side in new[] { -1, 1 })
                c.Rod(Material.Velvet.Lit(0.26f), 1.1f, 1.1f, 0, new(-17, 15, side * 8), new(17, 15, side * 8));
        });
        set.Apart("grease-gun-on-velvet", LibraryThings.EmptyGun, 1, 16.6f, 1, turn: 12, scale: 1.05f);
        // The gold mark sits 25.4 out from the globe's middle, and the nod lifts it about 6 above
        // the equator.
        set.Apart("globe-shut", new(c =>
        {
            c.Put(LibraryFurniture.GlobeNorth);
            // Here be nobody.
            using (c.At(0, LibraryFurniture.GlobeMiddle, 0, turn: 8))
            using (c.At(0, 0, 0, nod: -14))
                c.Ball(LibraryThings.Gold, new(0, 0, 25.4f), new Vector3(1.3f, 1.3f, 0.8f));
        }), 0, foot, 0);
    }
}
