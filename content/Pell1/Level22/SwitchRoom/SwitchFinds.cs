using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level22;

public sealed partial class Level22Scene
{
    private void SwitchRoomItems()
    {
        Item(Napkin, SwitchFinds.Napkin, turn: -8);
        Item(Fuse, SwitchFinds.Fuse, turn: 34);
        Item(Torch, Finds.Torch);
        Item(Plan, SwitchFinds.Plan, turn: 40);
        Item(BoatKey, SwitchFinds.BoatKey, turn: 24);
        Item(JumpLead, SwitchFinds.JumpLead);
    }
}

/// <summary>What is found among the switches.</summary>
internal static class SwitchFinds
{
    private static readonly Material Glassy = new(new(206, 228, 226), Grain.None, 1, 0, 0.9f) { Clear = 0.72f }, Broth = Glaze(new(124, 152, 48));

    /// <summary>Checked, folded, and somebody has wiped his hand on it. 20 wide.</summary>
    public static Sculpture Napkin { get; } = new(c =>
    {
        c.Block(SwitchClay.Linen, new(0, -10, -0.8f), new(20, 20, 1.6f), 0.7f);
        c.Tiles(5, 5, new(0, -10, 0.4f), new(4, 4, 1), (x, y) => (x + y) % 2 == 0 ? SwitchClay.Check : x % 2 == 0 ? SwitchClay.Linen : SwitchClay.Check.Lit(0.34f), 0, 0.2f);
        c.Ball(Broth, new(0, -7.4f, 0.9f), new Vector3(3, 2.9f, 0.3f));
        foreach (var (x, y, half, roll) in new[] { (-4.2f, -8.4f, 2.1f, -58f), (-2.6f, -12.4f, 2.6f, -16), (-0.4f, -13.2f, 2.8f, -3), (1.8f, -12.6f, 2.6f, 12), (3.6f, -10.8f, 2.2f, 32) })
            using (c.At(x, y, 0.9f, 0, 0, roll))          // a print, no thicker than soup
                c.Ball(Broth, default, new Vector3(0.95f, half, 0.26f));
    });

    /// <summary>Glass between two caps of copper, with a wire as thin as a hair. 10.4 high.</summary>
    public static Sculpture FuseOf(SKColor colour) => new(c =>
    {
        c.Bend(Glaze(colour), 0.34f, 0.34f, 0, new(0, -2, 0), new(0.9f, -4, 0), new(-0.9f, -6.2f, 0), new(0, -8.4f, 0));
        c.Turned(Glassy, "M0 -1.8L2 -1.8L2 -8.6L0 -8.6Z", 0.2f);
        foreach (var y in new[] { 0f, -7.8f })
            using (c.At(0, y, 0))
                c.Turned(SwitchClay.Tube, "M0 0L2.2 0L2.2 -2.6L0 -2.6Z", 0.35f);
    });

    public static Sculpture Fuse { get; } = FuseOf(new(250, 190, 60));

    /// <summary>Rolled up, with a ribbon of insulating tape. It stands on its end. 24 high.</summary>
    public static Sculpture Plan { get; } = new(c =>
    {
        Material sheet = new(new(186, 212, 226), Grain.Paper, 1, 0.5f);
        c.Turned(sheet, "M0 0L3.2 0L3.2 -24L0 -24Z", 0.3f);
        c.Turned(sheet.Lit(-0.4f), "M0 -23L2.2 -23L2.2 -25L0 -25Z", 0.1f, cut: true);
        c.Hoop(sheet.Lit(-0.12f), -23.9f, 1.5f, 0.3f);
        c.Block(sheet.Lit(0.1f), new(3, -12, 1.6f), new(2.4f, 23.4f, 0.5f), 0.2f);
        c.Turned(Glaze(Red), "M0 -10.4L3.6 -10.4L3.6 -13.4L0 -13.4Z", 0.2f);
        c.Bow(Glaze(Red), new(0, -12, 3.8f), 3.4f, 12);
    });

    /// <summary>It mustn't sink, so it hangs on a cork. 20 high.</summary>
    public static Sculpture BoatKey { get; } = new(c =>
    {
        c.Ball(Cork, new(0, -16.4f, 0), new Vector3(4.6f, 4.4f, 4.6f));
        c.Hoop(Glaze(Red), -16.4f, 4.4f, 0.7f);
        c.Sign(Glaze(new(60, 70, 110)), "anchor", new(0, -16.4f, 4.2f), 4, 0.6f);
        c.Bend(SwitchClay.Linen, 0.5f, 0.5f, 0, new(0, -12.4f, 0), new(1, -10.8f, 0.4f), new(0, -9.4f, 0));
        c.Ring(Brass, new(0, -7.6f, 0), 1.9f, 0.6f);
        c.Rod(Brass, 0.8f, 0.8f, 0, new(0, -5.6f, 0), new(0, 0, 0));
        c.Block(Brass, new(1.7f, -0.6f, 0), new(2.6f, 1.3f, 0.9f), 0.3f);
        c.Block(Brass, new(1.4f, -2.8f, 0), new(2, 1.2f, 0.9f), 0.3f);
    });

    /// <summary>Red and black, coiled like a snake that waits. 26 wide.</summary>
    public static Sculpture JumpLead { get; } = new(c =>
    {
        Material red = Glaze(new(222, 60, 54)), black = Glaze(new(60, 62, 74));
        using (c.At(0, -11, 0))
        {
            for (var i = 0; i < 3; i++)
            {
                c.Ring(i % 2 == 0 ? red : black, new(i % 2 * 0.6f, 0, i * 1.5f - 1.5f), 8.4f - i * 0.5f, 0.95f);
                c.Ring(i % 2 == 0 ? black : red, new(0, i % 2 * 0.6f, i * 1.5f - 0.8f), 6.4f - i * 0.3f, 0.95f);
                c.Ring(i % 2 == 0 ? red : black, new(0, 0, i * 0.9f - 0.9f), 4.5f - i * 1.7f, 0.95f);
            }
            Clip(c, red, -10.6f, -5, 36);
            Clip(c, black, 10.6f, -4, -34);
        }
    });

    private static void Clip(Clay c, Material m, float x, float y, float roll)
    {
        using var there = c.At(x, y, 2, 0, 0, roll, 1.2f);
        foreach (var side in AnimalParts.Sides)
        {
            c.Rod(m, 1, 1.1f, 0, new(side * 0.4f, 0, 0), new(side * 2.2f, 5.4f, 0));
            c.Bend(Steel.Lit(0.1f), 0.8f, 0.6f, 0, new(side * 0.6f, 0, 0), new(side * 2, -3, 0), new(side * 0.4f, -6, 0));
        }
        c.Ball(Steel, new(0, 0, 0.9f), 0.9f);
    }
}
