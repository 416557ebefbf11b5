/*
 * Swaps the red cable of a washing line for string once the player takes it. The bay and the
 * close-up each have a cable and a hidden string, and collecting the cable changes both views
 * together. SocksOnACable paints the hooks and a basket of odd socks as the ground, and the two
 * lines as pieces of their own.
 */
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level25;

public sealed partial class Level25Scene
{
    private void AtWashingLine()
    {
        var (far, tied) = (bay.Part(BayRoom.LineOfCable), bay.Part(BayRoom.LineOfString).Hidden());
        var line = ZoomShot(10, bay.Area("washing line", BayRoom.LineAt), SocksOnACable.Ground).Greets("Pell_L25_Bay_Socks");
        var rest = line.Part(SocksOnACable.String).Hidden();
        line.Collectable(RedCable, SocksOnACable.Cable).Hides(far).Shows(tied, rest);
        line.Trigger.SaysAfterwards("Pell_L25_Bay_Socks_Done");
    }
}

/// <summary>Guards have many feet. Their line is red, and has a clip at each end.</summary>
internal sealed class SocksOnACable() : BayView(700, 230, centimetre: 10, above: 0, far: 240)
{
    private static readonly SocksOnACable View = new();
    public static Painting Ground { get; } = View.Background("washing-line-near");
    public static Painting Cable { get; } = View.Part("red-cable-with-socks");
    public static Painting String { get; } = View.Part("string-with-socks");

    protected override void Build(Set set)
    {
        Plates(set, -24, 50);
        set.Shape(c =>
        {
            foreach (var side in AnimalParts.Sides)
            {
                c.Bend(Material.Brass, 1.4f, 1.4f, 0, new(side * 53, -24, -24), new(side * 53, -22, 2), new(side * 53, -27, 5));
                c.Ring(Material.Brass, new(side * 50, -20, 2), 3, 0.8f);
            }
            using var basket = c.At(8, 68, -2, -8);             // those that have lost their partner
            c.Put(BayClay.ToolCrate);
            SkiaSharp.SKColor[] wools = [new(206, 196, 210), new(222, 158, 92), new(120, 156, 190), new(196, 108, 116), new(150, 172, 120)];
            // Multiplying by 3 before taking the remainder runs through the five wools as 0, 3, 1,
            // 4, 2, so neighbours differ. The socks lie in two rows of seven, 8 apart, at heights
            // from -32 to -38.
            for (var i = 0; i < 14; i++)
                c.Ball(new(wools[i * 3 % 5], Grain.Cloth, 1, 1), new(i % 7 * 8 - 24, -32 - i * 5 % 7, i / 7 * 14 - 7), new System.Numerics.Vector3(6, 5, 6));
        });
        set.Apart("string-with-socks", BayClay.Line(92, hasCable: false, 4), -46, -19, 2);
        // The clips are part of this piece, so they leave together with the cable; the left one is
        // turned by 180 to mirror the right.
        set.Apart("red-cable-with-socks", new(c =>
        {
            using (c.At(-44, -19, 2))
                c.Put(BayClay.Line(88, hasCable: true, 4));
            BayFinds.Clip(c, BayFinds.Cherry, new(-43, -19, 2), 180);
            BayFinds.Clip(c, BayFinds.Cherry, new(43, -19, 2), 0);
        }), 0, 0, 0);
    }
}
