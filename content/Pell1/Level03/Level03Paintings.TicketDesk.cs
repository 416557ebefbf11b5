using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

// The close-ups of the ticket desk. Each background has its parts below it, the farthest first.
public static partial class Level03Paintings
{
    private static readonly CloseUps.CapsuleShelf CapsuleShelfView = new();
    private static readonly CloseUps.PostTube PostTubeView = new();

    /// <summary>Holes for twelve capsules.</summary>
    public static Painting CapsuleShelf { get; } = CapsuleShelfView.Background("capsule-shelf");

    /// <summary>The last one.</summary>
    public static Painting CapsuleShelfCapsule { get; } = CapsuleShelfView.Part("capsule-shelf-capsule", SKRectI.Create(678, 346, 169, 168));

    /// <summary>The mouth of the post tube.</summary>
    public static Painting PostTube { get; } = PostTubeView.Background("post-tube");

    /// <summary>The capsule in it.</summary>
    public static Painting PostTubeCapsule { get; } = PostTubeView.Part("post-tube-capsule", SKRectI.Create(366, 286, 308, 308));

    /// <summary>Its lever.</summary>
    public static Painting PostTubeLeverUp { get; } = PostTubeView.Part("post-tube-lever-up", SKRectI.Create(970, 280, 120, 194));

    /// <summary>The lever, pulled.</summary>
    public static Painting PostTubeLeverDown { get; } = PostTubeView.Part("post-tube-lever-down", SKRectI.Create(970, 466, 120, 194));

    /// <summary>The folder with the bills.</summary>
    public static Painting PostTubeFolder { get; } = PostTubeView.Part("post-tube-folder", SKRectI.Create(302, 461, 446, 346));
}
