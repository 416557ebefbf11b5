/*
 * Paints the wall, the shut steel door and the distant code lock as the ground. The single named
 * part, "steel-door-open", is painted over the doorway: first the strong room with its clocks and
 * floor, then the swung leaf and its hinges. Both states take the doorway from Leaf, and Keypad
 * belongs to the ground, so it stays in either state.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01.CloseUps;

/// <summary>The steel door of the strong room, its code lock at the right.</summary>
internal sealed class SteelDoor() : CloseUp(HouseLight.Workshop)
{
    private static readonly SKRect Leaf = new(230, 50, 850, 960);
    private static readonly Material Steel = Material.Steel.Lit(-0.06f);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Papered(Whole, HouseMaterials.WorkshopPaper, 230);
            p.Hollow(Whole, 90, strength: 0.6f);
            p.SteelDoor(Leaf, Steel);
            p.Wheel(540, 470, 128, Material.Brass, spokes: 6);
            p.Swallow(540, 232, 110, Material.Brass.Color);
            Keypad(p);
        });
        s.Apart("steel-door-open", p =>
        {
            // Fills the whole doorway first, because the shut door is part of the ground and would
            // show through any gap.
            p.Shape(Leaf, HouseMaterials.WorkshopWood.Lit(-0.3f));
            p.Planks(new SKRect(Leaf.Left, Leaf.Top, Leaf.Right, 640), HouseMaterials.WorkshopWood.Lit(-0.1f), 120, upright: true, length: 3000);
            foreach (var (x, y, radius, hour) in new[] { (360f, 190f, 62f, 3.2f), (530, 150, 48, 7.6f), (700, 210, 70, 12), (410, 350, 44, 10.1f), (620, 370, 54, 5.5f) })
                p.ClockFace(x, y, radius, hour);
            p.FloorGround(new SKRect(Leaf.Left, 640, Leaf.Right, 860), 300, (q, r) => q.Planks(r, Material.Oak, 90, upright: true), 1.4f);
            p.Hollow(Leaf, 50);
            using (var room = Paths.Box(Leaf))
                p.Shining(room, 0.5f);
            p.Later(q =>
            {
                using (q.Inside(Leaf))
                    q.Glow(560, 460, 520, new(255, 196, 110), 0.55f);
            });
            // The leaf hangs on the doorway's left edge and swings towards the viewer: it is 894
            // high at the hinge, x 230, and 1050 at its free edge, x 50.
            using var leaf = Paths.Polygon(new(Leaf.Left, Leaf.Top - 4), new(50, -50), new(50, 1000), new(Leaf.Left, 940));
            p.Form(leaf, Steel.Lit(-0.1f), 9, 30, upright: true);
            foreach (var y in new[] { 160f, 420, 690 })
                p.Form($"M{Leaf.Left} {y}L50 {y - 30}L50 {y + 30}L{Leaf.Left} {y + 44}Z", Steel.Lit(0.06f), 4, 5);
        });
    }

    /// <summary>As it looks from here; it opens nearer.</summary>
    private static void Keypad(Painter p)
    {
        var plate = new SKRect(930, 300, 1200, 520);
        // Runs down from the plate's lower edge at its middle, x 1065, and is drawn first so that
        // the plate covers its upper end.
        p.Strand("M1065 520L1065 900", new(64, 60, 74), 18);
        p.Plate(plate, Steel, 14, 6);
        p.Rivets(plate, 18, 7, Steel);
        // One small clock for each of the four digits, at x 970, 1033, 1096 and 1159, all within
        // the plate.
        for (var i = 0; i < 4; i++)
            p.EmptyClock(970 + i * 63, 340, 19);
        p.NumberLock(new SKRect(944, 366, 1186, 452), "0000");
        p.Knob(1065, 486, 17, new Material(new(186, 54, 44), Grain.None, Gloss: 0.5f));
    }
}
