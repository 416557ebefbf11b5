/*
 * Names the paintings of the scenes that play by themselves: the screens, the feeding, the path
 * and the shaft. One view object for each scene supplies its background and parts by name, and the
 * views come first because the static properties below need them when they are set. Parts that
 * replace one another share edges or whole rectangles.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07;

// What is only watched.
public static partial class Level07Paintings
{
    private static readonly CutScenes.NineScreens NineScreensView = new();
    private static readonly CutScenes.Feeding FeedingView = new();
    private static readonly CutScenes.MorningPath MorningPathView = new();
    private static readonly CutScenes.InTheShaft ShaftView = new();

    /// <summary>Nine dark screens.</summary>
    public static Painting NineScreens { get; } = NineScreensView.Background("nine-screens");

    /// <summary>
    /// The index follows the names: 0 to 4 are the upper row, 5 to 8 the lower. Neighbours in a row
    /// overlap by a few units; screen 0 ends at 439 and screen 1 begins at 420.
    /// </summary>
    internal static IReadOnlyList<Painting> Screens { get; } =
    [
        NineScreensView.Part("screen-0", SKRectI.Create(76, 173, 363, 364)),
        NineScreensView.Part("screen-1", SKRectI.Create(420, 173, 364, 364)),
        NineScreensView.Part("screen-2", SKRectI.Create(779, 173, 362, 364)),
        NineScreensView.Part("screen-3", SKRectI.Create(1136, 173, 364, 364)),
        NineScreensView.Part("screen-4", SKRectI.Create(1481, 173, 363, 364)),
        NineScreensView.Part("screen-5", SKRectI.Create(248, 555, 364, 364)),
        NineScreensView.Part("screen-6", SKRectI.Create(597, 563, 364, 364)),
        NineScreensView.Part("screen-7", SKRectI.Create(959, 563, 364, 364)),
        NineScreensView.Part("screen-8", SKRectI.Create(1314, 561, 353, 354)),
    ];

    /// <summary>The hatch, warm with light.</summary>
    public static Painting Feeding { get; } = FeedingView.Background("feeding");

    public static Painting ChickHungry { get; } = FeedingView.Part("chick-hungry", SKRectI.Create(720, 282, 353, 440));

    /// <summary>
    /// Sixteen lower at the top than the hungry chick, but both end at y = 722, so the chick keeps
    /// its footing when they are swapped.
    /// </summary>
    public static Painting ChickFull { get; } = FeedingView.Part("chick-full", SKRectI.Create(720, 298, 353, 424));

    public static Painting SyringeAtTheBeak { get; } = FeedingView.Part("syringe-at-the-beak", SKRectI.Create(186, 122, 667, 285));

    /// <summary>
    /// The same rectangle as the syringe at the beak, so the two can change places exactly.
    /// </summary>
    public static Painting EmptySyringe { get; } = FeedingView.Part("empty-syringe", SKRectI.Create(186, 122, 667, 285));

    public static Painting KeyOnTheRail { get; } = FeedingView.Part("key-on-the-rail", SKRectI.Create(497, 203, 161, 434));

    /// <summary>A path in the mist.</summary>
    public static Painting MorningPath { get; } = MorningPathView.Background("morning-path");

    public static Painting RedWindow { get; } = MorningPathView.Part("red-window", SKRectI.Create(320, 330, 184, 184));

    /// <summary>
    /// The left leaf is first. It ends at 1292 and the right one begins at 1278, so their
    /// rectangles overlap by 14 in the middle.
    /// </summary>
    internal static IReadOnlyList<Painting> GateLeaves { get; } =
    [
        MorningPathView.Part("gate-leaf-0", SKRectI.Create(1208, 484, 84, 180)),
        MorningPathView.Part("gate-leaf-1", SKRectI.Create(1278, 484, 84, 180)),
    ];

    /// <summary>
    /// Comes after the gate leaves and overlaps the left one, so the figure stands in front of it.
    /// </summary>
    public static Painting VelmiraInTheMist { get; } = MorningPathView.Part("velmira-in-the-mist", SKRectI.Create(1131, 615, 110, 365));

    /// <summary>A shaft of tin.</summary>
    public static Painting InTheShaft { get; } = ShaftView.Background("in-the-shaft");

    public static Painting ShaftEnd { get; } = ShaftView.Part("shaft-end", SKRectI.Create(791, 393, 386, 294));

    /// <summary>
    /// Its rectangle encloses the one of the shaft's end, and it lies in front, being the later of
    /// the two.
    /// </summary>
    public static Painting ShaftSeam { get; } = ShaftView.Part("shaft-seam", SKRectI.Create(440, 230, 1040, 620));
}
