using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level19;

/// <summary>What the pages of help show about the locks of the tool room.</summary>
internal static class ToolTips
{
    public static Painting WhoseTags { get; } = Tags("whose-tags", ToolFinds.Tag("gorilla", "?"), ToolFinds.Tag("raven", "?"), ToolFinds.Tag("octopus", "?"));

    public static Painting ThreeTags { get; } = Tags("three-tags", ToolFinds.GorillaTag, ToolFinds.BirdTag, ToolFinds.OctopusTag);

    /// <summary>Both halves, as they belong together.</summary>
    public static Painting WholeQueue { get; } = Cutout.Of("whole-queue", 1200, 720, p =>
    {
        p.Copy(QueuePoster.Left, 0, 10, 1);
        p.Copy(QueuePoster.Right, 558, 10, 1);
    }, brightness: 0.8f);

    private static Painting Tags(string name, params Sculpture[] tags) => Cutout.Of(name, 1000, 560, p =>
    {
        foreach (var (i, tag) in tags.Index())
            using (p.At(180 + i * 320, 530, i * 7 - 7))
                p.Put(tag, 0, 0, 490, Footing.Lying);
    }, brightness: 1);
}
