/*
 * Offers the two finds beside the oak: the wreath, which shows the flowers for the lock, and
 * strawberries to take along. BesideTheOak makes a close shot for each, and WreathNear and
 * StrawberriesNear sculpt them.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level23;

public sealed partial class Level23Scene
{
    /// <summary>Four flowers in their order, and five berries that are nobody's.</summary>
    private void BesideTheOak()
    {
        var wreath = ZoomShot(21, gate.Area("wreath", SKRectI.Create(470, 412, 90, 212)), WreathNear.Ground).Greets("Pell_L23_Wreath");
        // Opening the shot is enough to tell the script that the clue has been seen; nothing needs
        // to be clicked inside.
        wreath.Opened.Calls(script.IsclueViewd);
        var berries = ZoomShot(22, gate.Area("strawberries", SKRectI.Create(310, 790, 230, 130)), StrawberriesNear.Ground);
        // Also hides the berries in the wide view, or they would still grow there after being
        // picked.
        berries.Collectable(Strawberries, StrawberriesNear.Berries).Hides(gate.Part(ForestGateRoom.Berries));
    }
}

/// <summary>It isn't closed yet. It begins at its ribbon.</summary>
internal sealed class WreathNear() : GateView(560, 520, centimetre: 9.6f, above: 0, far: 200)
{
    private static readonly WreathNear View = new();
    public static Painting Ground { get; } = View.Background("wreath-near");

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            c.Block(ForestGateClay.Bark.Lit(-0.4f), new(0, 0, -44), new(170, 130, 10), 1);
            // Eleven strands of bark, 15 apart from -75 to 75. The further from the middle, the
            // further back: 30 deep at the centre and 42 at the edges, which rounds the trunk.
            // Their middles sway by 3, left and right in turn.
            for (var i = 0; i < 11; i++)        // the oak, wide as a wall
            {
                var x = i * 15 - 75;
                c.Bend(ForestGateClay.Bark.Lit(i % 3 * 0.07f - 0.2f), 10, 9, i == 0 ? 0 : 3, new(x, 60, -30 - MathF.Abs(x) * 0.16f), new(x + i % 2 * 6 - 3, 0, -28 - MathF.Abs(x) * 0.16f), new(x, -60, -30 - MathF.Abs(x) * 0.16f));
            }
            c.Bend(ForestGateClay.Bark.Lit(0.06f), 4, 2.4f, 0, new(0, -39, -24), new(0, -40, -8), new(1, -44, 0));
        });
        set.Put(ForestGateClay.Wreath, 0, -3, -4, scale: 1.18f);
        set.Put(Finds.Snail, 55, 18, -14, -30, 0, -70, 0.6f);
    }
}

/// <summary>Red, ripe, and closer to the ground than to anybody's purse.</summary>
internal sealed class StrawberriesNear() : GateView(430, 840, centimetre: 15, above: 22, far: 150)
{
    private const float Soil = 16;

    private static readonly StrawberriesNear View = new();
    public static Painting Ground { get; } = View.Background("strawberries-near");
    public static Painting Berries { get; } = View.Part("five-strawberries");

    protected override void Build(Set set)
    {
        Meadow(set, Soil, 170, 90, 6);
        set.Put(ForestGateClay.StrawberryLeaves, 0, Soil, -12, scale: 1.5f);
        set.Put(ForestGateClay.StrawberryLeaves, -34, Soil, -24, 70, scale: 1.1f);
        set.Put(ForestGateClay.StrawberryLeaves, 36, Soil, -22, 130, scale: 1.1f);
        set.Put(Finds.Snail, 27, Soil, 16, -40, scale: 0.7f);
        // Lifted 5 above the soil and set apart, so the leaves remain when the berries are taken.
        set.Apart("five-strawberries", ForestGateClay.Strawberries, 0, Soil - 5, 15, scale: 1.25f);
    }
}
