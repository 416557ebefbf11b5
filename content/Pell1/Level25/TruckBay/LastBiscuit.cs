/*
 * Sets up the close-up of the biscuit tin and models its contents. AtBiscuitTin makes the biscuit
 * speak, and lets the chain be taken, which swaps the closed tin in the room for the open one. The
 * names given in Build must match those LastBiscuit asks its View for.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level25;

public sealed partial class Level25Scene
{
    private void AtBiscuitTin()
    {
        var (shut, open) = (bay.Part(BayRoom.Tin), bay.Part(BayRoom.TinOpen).Hidden());
        var tin = ZoomShot(6, bay.Area("biscuit tin", BayRoom.TinAt), LastBiscuit.Ground).Greets("Pell_L25_Bay_Biscuits");
        tin.Trigger.Sounds(InterfaceSounds.BrassLatch);
        tin.Area(LastBiscuit.Biscuit).Says("Pell_L25_Bay_Biscuits_Done");
        tin.Collectable(Chain, LastBiscuit.Chain).Hides(shut).Shows(open);
        tin.Trigger.SaysAfterwards("Pell_L25_Bay_Biscuits_Done");
    }
}

/// <summary>One biscuit, and something that is harder.</summary>
internal sealed class LastBiscuit() : BayView(1640, 600, centimetre: 19, above: 48, far: 130)
{
    private static readonly LastBiscuit View = new();
    public static Painting Ground { get; } = View.Background("biscuit-tin-open");
    public static Painting Biscuit { get; } = View.Detail("last-biscuit");
    public static Painting Chain { get; } = View.Part("chain-in-the-tin");

    protected override void Build(Set set)
    {
        set.Boards(BayClay.Bench, 0, 16, 0, 100, 60, 5, 5);
        set.Put(BayClay.BiscuitTin(isOpen: true), -5, 16, 2, scale: 1.12f);
        Material biscuit = new(new(226, 172, 98), Grain.None, 1, 0.5f);
        set.Named("last-biscuit", new(c =>
        {
            c.Turned(biscuit, "M0 0L4.6 0L4.6 -1.6L0 -1.8Z", 0.7f);
            // Distances from the middle run 1, 2, 3 and round again, so no dot comes past 3.5,
            // inside the biscuit's edge at 4.6.
            for (var i = 0; i < 7; i++)
                c.Ball(Makings.Dark.Lit(0.2f), new(MathF.Sin(i * 2.3f) * (i % 3 + 1), -2.1f, MathF.Cos(i * 2.3f) * (i % 3 + 1)), 0.5f);
        }), -12, 10.4f, -3, 0, 10);
        set.Shape(c =>
        {
            using var lies = c.At(-12, 10.4f, -3, 0, 10);
            // The remainders scatter the crumbs, yet the same way at each build: the first three
            // lie at x 25, 29 and 33. They stay outside the named shape, so they are not part of
            // "last-biscuit".
            for (var i = 0; i < 9; i++)
                c.Ball(biscuit, new(25 + i * 37 % 11, 5.4f, i * 23 % 13), 0.4f + i % 3 * 0.16f);
        });
        set.Put(Finds.Teapot, -29, 16, -8, 30, scale: 0.8f);
        set.Apart("chain-in-the-tin", BayFinds.Chain, -2, 12.4f, 3, 20, scale: 1.04f);
    }
}
