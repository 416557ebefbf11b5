using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level19;

/// <summary>A tag out of the bar, and what fell out of its string.</summary>
internal sealed class TagOnTheTable(Sculpture tag, Action<Set> beside) : HospitalTable
{
    public static Painting Gorilla { get; } = new TagOnTheTable(ToolFinds.GorillaTag, set =>
    {
        set.Put(Finds.Banana, 28, Top + 0.4f, 14, 30, scale: 0.9f);
        set.Shape(c => GoodsClay.Strew(c, 22, new(-22, Top, 14), 13, 8, 1, 0.8f));
    }).Background("gorillas-tag-on-the-table");

    public static Painting Bird { get; } = new TagOnTheTable(ToolFinds.BirdTag, set =>
    {
        set.Put(Set.Lying(Finds.Plume, 50), 28, Top, 14, scale: 0.9f);
        set.Shape(c =>
        {
            for (var i = 0; i < 34; i++)
                c.Ball(GoodsClay.Straw.Lit(i % 3 * 0.1f - 0.1f), new(-34 + i * 0.7549f % 1 * 24, Top - 0.5f, 4 + i * 0.5698f % 1 * 18), 0.8f);
        });
    }).Background("birds-tag-on-the-table");

    public static Painting Octopus { get; } = new TagOnTheTable(ToolFinds.OctopusTag, set =>
    {
        set.Put(Finds.Shell, 27, Top, 12, -20, scale: 0.6f);
        set.Shape(c =>
        {
            for (var i = 0; i < 4; i++)
                c.Ball(Material.Water, new(-32 + i * 5.4f, Top + 0.2f, 10 + i % 2 * 6), new System.Numerics.Vector3(3.4f - i * 0.4f, 0.7f, 2.7f - i * 0.3f));
        });
    }).Background("octopuss-tag-on-the-table");

    protected override void Lay(Set set)
    {
        set.Put(Finds.Books, 0, Top, -8, 6, scale: 1.2f);
        set.Put(tag, 0, Top + 0.6f, 11, 0, -24, 0, scale: 2);
        beside(set);
    }
}
