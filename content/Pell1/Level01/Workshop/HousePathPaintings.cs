/*
 * Paints the cursor and the plate of the house lock. Cursor is made once, while Plate only returns
 * a drawing action that reads the given corners and lines when it runs. That action cuts the door,
 * grooves the lines, edges the rim, sets the studs and adds a swallow and a small sign.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>A door of red wood with grooves between brass studs.</summary>
internal static class HousePathPaintings
{
    private static readonly Material Wood = HouseMaterials.WorkshopWood.Lit(0.16f), Edge = Makings.Glaze(new(232, 176, 92)), Deep = new(Makings.Cocoa.Lit(-0.45f), Grain.Wood, 1, 0.3f);

    public static Painting Cursor { get; } = Cutout.Of("house-path-cursor", 130, 130, p =>
    {
        using (var knob = Paths.Circle(65, 64, 31))
            p.Shadow(knob, 9, 0.8f);
        p.Sculpt(65, 62, (c, _) =>
        {
            using (c.At(0, 0, 0, nod: 90))
                c.Turned(Material.Brass.Lit(0.15f), "M0 0L3.2 0L3 -1.4L2 -2L0 -2Z", 0.3f);
            c.Ball(Makings.Glaze(Knobs.Claret.Lit(0.3f)), new(0, 0, 2), new Vector3(2, 2, 1.4f));
        });
        p.Later(q => q.Glow(65, 62, 62, new(255, 204, 112), 0.22f));
    }, brightness: 0.95f);

    public static Action<Painter> Plate(SKPoint[] corners, (int From, int To)[] house, (int From, int To)[] others) => p =>
    {
        // KeyCabinet.House uses the same five corners; changed here alone, the door would no
        // longer fit its cabinet.
        SKPoint[] door = [new(290, 820), new(290, 330), new(630, 44), new(970, 330), new(970, 820)];
        using (var outline = Paths.Polygon(door))
            p.Shadow(outline, 16, 0.7f);
        p.Sculpt((c, plan) =>
        {
            // Invariant keeps the decimal point; a culture with a decimal comma would spoil the
            // path text.
            c.Cut(Wood, "M" + string.Join("L", door.Select(corner => plan.At(corner.X, corner.Y)).Select(at => FormattableString.Invariant($"{at.X} {at.Y}"))) + "Z", 4.4f, 0.8f);
            // Diagonals get the same groove as the house, so the grooves do not tell which lines
            // belong to it.
            foreach (var (from, to) in house.Concat(others))
                c.Groove(Deep, 0.95f, plan.At(corners[from].X, corners[from].Y, 2.4f), plan.At(corners[to].X, corners[to].Y, 2.4f));
            for (var i = 0; i < door.Length; i++)
            {
                // The remainder leads from the last corner back to the first and closes the rim.
                var (from, to) = (door[i], door[(i + 1) % door.Length]);
                // Corners are drawn in by 3.5 percent towards (630, 450), which keeps the edging
                // on the wood: (290, 820) becomes about (302, 807).
                plan.Bend(c, Edge, 9, (630 + (from.X - 630) * 0.965f, 450 + (from.Y - 450) * 0.965f, 2.4f), (630 + (to.X - 630) * 0.965f, 450 + (to.Y - 450) * 0.965f, 2.4f));
            }
            foreach (var corner in corners)
                c.Ball(Material.Brass.Lit(0.2f), plan.At(corner.X, corner.Y, 2.2f), new Vector3(2.3f, 2.3f, 1.4f));
            using (plan.From(c, 630, 128, 2.4f, scale: 0.055f))
                c.Cut(Material.Brass.Lit(0.2f), Engraving.SwallowOutline, 18, 4);
            plan.Slab(c, Material.Brass.Lit(0.2f), Paths.Rect(556, 730, 148, 72), 1.6f, 3, 0.5f);
            // The house without diagonals, at a tenth of its size: (420, 690) lands on (609, 790)
            // and the roof on (630, 741), within the slab that spans 730 to 802.
            foreach (var (from, to) in house)
                plan.Bend(c, Makings.Dark, 3.6f, (630 + (corners[from].X - 630) * 0.1f, 721 + corners[from].Y * 0.1f, 3), (630 + (corners[to].X - 630) * 0.1f, 721 + corners[to].Y * 0.1f, 3));
        });
    };
}
