/*
 * Lets a purse be found under the bench and a card be taken out of it. AtBench opens the close-up,
 * makes the purse collectable there, and then sets up the collected purse as a container with a
 * picture of its own. Taking the card from that container empties the purse. UnderTheBench models
 * the ground and the things lying on it, and office must be set before AtBench runs.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level18;

public sealed partial class Level18Scene
{
    private void AtBench()
    {
        var bench = ZoomShot(2, office.Area("bench", 215, 699, 300, 208), UnderTheBench.Ground);
        office.FromAfar(197, 694, width: 337, bench.Collectable(Purse, UnderTheBench.Purse));
        bench.Area(UnderTheBench.Glove).Says("Pell_L18_Glove");
        bench.Area(UnderTheBench.Gum).Says("Pell_L18_Gum");

        bench.Area(UnderTheBench.Marbles).Says("Pell_L18_Marbles");
        bench.Area("peanuts", 820, 705, 150, 95).Says("Pell_L18_Shells");
        // The index just keeps the names apart. The tickets have no name in Build, so these
        // rectangles are set by hand and must follow if a ticket is moved there.
        foreach (var (i, x, y) in new[] { (0, 490, 630), (1, 695, 765), (2, 75, 765) })
            bench.Area($"old ticket {i}", x, y, 125, 65).Says("Pell_L18_OldTickets");

        var purse = Container(1, Purse, OfficePanels.Ground);
        var open = purse.Part(OfficePanels.Parts["purse"]);
        // The open purse lies in the same picture as the card and must not catch the touch meant
        // for it.
        open.Object.Get<Engine.Image>()!.TakesHits = false;
        purse.Opened.Says(Line(4));
        Empties(Purse, purse.Collectable(Card, OfficePanels.Parts["card"])).Taken.Calls(Sound(HouseSounds.Paper).Play);
    }
}

/// <summary>Where purses go that slide through slats.</summary>
internal sealed class UnderTheBench() : OfficeView(370, 800, centimetre: 7.4f, above: 12, far: 230)
{
    /// <summary>
    /// Height of the ground. Heights grow downwards, so things above it subtract: the gum hangs at
    /// 44 - 43.4 = 0.6, under the bench.
    /// </summary>
    private const float Soil = 44;

    private static readonly UnderTheBench View = new();
    public static Painting Ground { get; } = View.Background("under-the-bench");
    public static Painting Purse { get; } = View.Part("purse-under-the-bench");
    public static Painting Glove { get; } = View.Detail("glove-under-the-bench");
    public static Painting Marbles { get; } = View.Detail("marbles-under-the-bench");
    public static Painting Gum { get; } = View.Detail("gum-under-the-bench");

    protected override void Build(Set set)
    {
        Paving(set, Soil);
        set.Put(OfficeClay.Bench, 0, Soil, 0);
        set.Named("gum-under-the-bench", new(c =>
        {
            foreach (var (i, x) in new[] { -4f, 1, 6 }.Index())
                c.Ball(i == 1 ? OfficeFinds.Jaw : OfficeClay.Rose, new(x, i % 2, 0), new System.Numerics.Vector3(2.4f, 1.8f, 1.6f));
        }), 34, Soil - 43.4f, 25);
        set.Named("glove-under-the-bench", Finds.Glove, -42, Soil, 8, 0, -80, 30, 1.1f);
        set.Put(Finds.Peanut, 30, Soil, 20, 40, scale: 0.6f);
        set.Put(Finds.Peanut, 41, Soil, 12, -30, scale: 0.5f);
        set.Named("marbles-under-the-bench", Finds.Marbles, 50, Soil, -16, scale: 0.8f);
        set.Shape(c =>        // old tickets: yesterday was tomorrow once
        {
            // The turn of -90 lays the tickets flat, and 0.4 lifts them clear of the paving.
            foreach (var (x, z, turn) in new[] { (-12f, -20f, 24f), (16, 30, -36), (-60, 30, 70) })
                using (c.At(x, Soil - 0.4f, z, turn, -90, 0, 0.8f))
                    c.Put(OfficeFinds.Ticket);
        });
        set.Apart("purse-under-the-bench", OfficeFinds.Purse, 4, Soil, 6, -12, 0, 8, 1.15f);
    }
}
