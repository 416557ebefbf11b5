using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

/// <summary>The counters of the office, each as large as its place in the room.</summary>
/// <param name="place">Its front on the floor, in the room.</param>
/// <param name="z">How far that is from the back wall.</param>
internal sealed class OfficeCounter(SKRect place, float z, float deep, Material wood, Material top)
{
    private const float Centimetre = 2.25f;

    /// <summary>How much the top is thicker than what things stand on.</summary>
    private const float Thick = 16 / Centimetre;

    private readonly float wide = place.Width / Centimetre, high = place.Height / Centimetre, far = deep / Centimetre;

    /// <param name="panels">How many fields its front has below the drawers.</param>
    public void Stand(Scenery s, int panels, Action<Clay> more, params SKRect[] drawers) => s.Furnish(new(c =>
    {
        c.Block(wood, new(0, -high / 2 - 3, -0.6f), new(wide - 2, high - 4, far - 3), 1.6f);
        c.Block(wood.Lit(-0.4f), new(0, -3.4f, -1.4f), new(wide - 5, 6.8f, far - 5), 1);
        c.Block(top, new(0, -high - Thick / 2, 0.6f), new(wide + 6, Thick, far + 4), 2.4f);
        c.Block(top.Lit(-0.2f), new(0, -high + 1, 0), new(wide + 1, 2.4f, far), 0.8f);
        var upper = drawers.Max(drawer => drawer.Bottom - place.Bottom) / Centimetre + 3;
        for (var i = 0; i < panels; i++)
        {
            var (each, middle) = (wide / panels, new System.Numerics.Vector3((i + 0.5f) * wide / panels - wide / 2, (upper - 9) / 2, far / 2 - 2));
            c.Block(wood.Lit(-0.3f), middle, new(each - 4, -upper - 9, 1.4f), 0.8f);
            c.Block(wood.Lit(0.1f), middle, new(each - 8, -upper - 13, 3), 1.4f);
        }
        foreach (var drawer in drawers)
            Drawer(c, drawer, open: 0);
        more(c);
    }), place.MidX, z - deep / 2, centimetre: Centimetre);

    /// <summary>One of its drawers, pulled out.</summary>
    public void Open(Scenery s, SKRect drawer) => s.PutIn(new(c => Drawer(c, drawer, open: 1)), place.MidX, place.Bottom, z - deep / 2, Centimetre);

    private void Drawer(Clay c, SKRect r, float open) => c.Drawer(top.Lit(0.06f),
        new((r.MidX - place.MidX) / Centimetre, (r.MidY - place.Bottom) / Centimetre, far / 2 - 1), r.Width / Centimetre, r.Height / Centimetre, far * 0.8f, open);
}
