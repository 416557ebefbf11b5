/*
 * Holds the darkroom's close-ups as ready paintings, each cut from a view that is created once. A
 * view gives its background by name, and its parts by name together with a rectangle of left, top,
 * width and height in the background's pixels. Names and rectangles have to agree with what the
 * view draws, so a change to a model may need new numbers here.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12;

// The close-ups of the darkroom. Each background has its parts below it, the farthest first.
public static partial class Level12Paintings
{
    /// <summary>
    /// The views stand above the paintings because static initialisers run in the order of the
    /// text. Between the parts of a partial class that order is not defined, so a view belongs in
    /// the same part as the paintings that use it.
    /// </summary>
    private static readonly PictureView PictureView = new();
    private static readonly LiftView LiftView = new();
    /// <summary>
    /// The field has the name of its type, and the compiler picks the meaning by the member: Part
    /// is called on this instance, StripPlace on the class.
    /// </summary>
    private static readonly ProjectorView ProjectorView = new();
    private static readonly PlatesView PlatesView = new();
    private static readonly BarsView BarsView = new();
    private static readonly PaddedView PaddedView = new();
    /// <summary>
    /// These two fields need a name of their own, because UpperShelf and LowerShelf are already the
    /// names of paintings in this class.
    /// </summary>
    private static readonly UpperShelf UpperShelfView = new();
    private static readonly LowerShelf LowerShelfView = new();

    /// <summary>Miss Quill, seven years old.</summary>
    public static Painting WhereThePictureHangs { get; } = PictureView.Background("where-the-picture-hangs");

    public static Painting PictureOnItsNail { get; } = PictureView.Part("picture-on-its-nail", SKRectI.Create(345, 60, 607, 704));

    /// <summary>The other end of the book lift.</summary>
    public static Painting BookLift { get; } = LiftView.Background("book-lift");

    public static Painting BagOnItsBoard { get; } = LiftView.Part("bag-on-its-board", SKRectI.Create(146, 374, 608, 350));

    /// <summary>
    /// Shares left edge, width and lower edge with the bag above: 374 + 350 and 676 + 48 both give
    /// 724. The two have to stay level when the lift is moved.
    /// </summary>
    public static Painting BoardOfTheLift { get; } = LiftView.Part("board-of-the-lift", SKRectI.Create(146, 676, 608, 48));

    public static Painting LensOnTheBag { get; } = LiftView.Part("lens-on-the-bag", SKRectI.Create(354, 417, 238, 208));

    public static Painting OilOnTheWorks { get; } = LiftView.Part("oil-on-the-works", SKRectI.Create(923, 193, 204, 164));

    /// <summary>
    /// Reaches from 837 to 1238 and from 80 to 480, so it encloses the oil, which lies behind it
    /// until the plate is gone.
    /// </summary>
    public static Painting PlateOverTheWorks { get; } = LiftView.Part("plate-over-the-works", SKRectI.Create(837, 80, 401, 400));

    public static Painting CrankOnTheLift { get; } = LiftView.Part("crank-on-the-lift", SKRectI.Create(980, 570, 220, 150));

    public static Painting HatchOfTheLift { get; } = LiftView.Part("hatch-of-the-lift", SKRectI.Create(106, 66, 688, 727));

    /// <summary>An empty tube, two sockets, two clamps, and a bed of glass with six frames.</summary>
    public static Painting Projector { get; } = ProjectorView.Background("projector");

    public static Painting LensInTheTube { get; } = ProjectorView.Part("lens-in-the-tube", SKRectI.Create(8, 106, 159, 278));

    /// <summary>
    /// The middle is at about 516, that of ProjectorView.RoundSocket at 515; the long lamp likewise
    /// keeps to 725.
    /// </summary>
    public static Painting RoundLampInItsSocket { get; } = ProjectorView.Part("round-lamp-in-its-socket", SKRectI.Create(447, 102, 139, 192));

    public static Painting LongLampInItsSocket { get; } = ProjectorView.Part("long-lamp-in-its-socket", SKRectI.Create(692, 77, 67, 217));

    public static Painting WireInTheClamps { get; } = ProjectorView.Part("wire-in-the-clamps", SKRectI.Create(883, 217, 124, 101));

    /// <summary>
    /// Larger than the bed of 1020 by 310, since the glow reaches out beyond the glass and needs
    /// room here.
    /// </summary>
    public static Painting GlassGlows { get; } = ProjectorView.Part("glass-glows", SKRectI.Create(116, 328, 1028, 536));

    /// <summary>
    /// Both levers have the same rectangle, so that exchanging one for the other moves nothing on
    /// the plate.
    /// </summary>
    public static Painting SwitchOn { get; } = ProjectorView.Part("switch-on", SKRectI.Create(1073, 96, 165, 266));

    public static Painting SwitchOff { get; } = ProjectorView.Part("switch-off", SKRectI.Create(1073, 96, 165, 266));

    /// <summary>
    /// The middle is 274 + 92 = 366 and 238 + 92 = 330, just where ProjectorView sets the old lamp.
    /// </summary>
    public static Painting OldLampGlows { get; } = ProjectorView.Part("old-lamp-glows", SKRectI.Create(274, 238, 184, 184));

    public static Painting ClampsHum { get; } = ProjectorView.Part("clamps-hum", SKRectI.Create(860, 205, 170, 170));

    public static Painting RoundLampGlows { get; } = ProjectorView.Part("round-lamp-glows", SKRectI.Create(349, 4, 332, 332));

    public static Painting LongLampGlows { get; } = ProjectorView.Part("long-lamp-glows", SKRectI.Create(559, 4, 332, 332));

    /// <summary>As they are laid down, one after the other.</summary>
    public static Painting[] StripsOnTheGlass { get; } = [.. Enumerable.Range(0, DarkPhoto.Strips).Select(i => ProjectorView.Part($"strip-{i}", ProjectorView.StripPlace(i)))];

    /// <summary>
    /// Four pixels more on each side than the photo, which is drawn from 388 to 872 and from 480 to
    /// 790.
    /// </summary>
    public static Painting PhotoTakenUp { get; } = ProjectorView.Part("photo-taken-up", SKRectI.Create(384, 476, 492, 318));

    /// <summary>
    /// Leaves 7 pixels to the left of the parchment and 22 to the right, 11 above and 18 below, so
    /// the parchment is not in the middle of its rectangle.
    /// </summary>
    public static Painting PhotoInSmall { get; } = ProjectorView.Part("photo-in-small", SKRectI.Create(427, 81, 429, 293));

    /// <summary>All pages were photographed.</summary>
    public static Painting Plates { get; } = PlatesView.Background("plates");

    public static Painting FootInSlotFour { get; } = PlatesView.Part("foot-in-slot-four", SKRectI.Create(827, 452, 271, 149));

    public static Painting PlateWheelsAsFound { get; } = PlatesView.Part("plate-wheels-as-found", SKRectI.Create(179, 223, 913, 483));

    /// <summary>
    /// The same rectangle as the wheels as found, so either picture can stand in the other's place.
    /// </summary>
    public static Painting LockOnThePlates { get; } = PlatesView.Part("lock-on-the-plates", SKRectI.Create(179, 223, 913, 483));

    /// <summary>Six brass bars and nine screws.</summary>
    public static Painting BarredCupboard { get; } = BarsView.Background("barred-cupboard");

    public static Painting NestOfWool { get; } = BarsView.Part("nest-of-wool", SKRectI.Create(356, 116, 548, 659));

    public static Painting FeltKeyInItsNest { get; } = BarsView.Part("felt-key-in-its-nest", SKRectI.Create(356, 116, 548, 630));

    /// <summary>
    /// Starts one pixel above the picture; the negative top is a valid value and not a mark for
    /// something missing.
    /// </summary>
    public static Painting SixBars { get; } = BarsView.Part("six-bars", SKRectI.Create(232, -1, 825, 865));

    /// <summary>A door like a sofa.</summary>
    public static Painting PaddedCupboard { get; } = PaddedView.Background("padded-cupboard");

    public static Painting NoticeNoise { get; } = PaddedView.Part("notice-noise", SKRectI.Create(276, 122, 464, 359));

    /// <summary>A blanket over a heap.</summary>
    public static Painting UpperShelf { get; } = UpperShelfView.Background("upper-shelf");

    public static Painting HatOnTheShelf { get; } = UpperShelfView.Part("hat-on-the-shelf", SKRectI.Create(437, 375, 417, 396));

    /// <summary>
    /// Encloses the hat's rectangle on all sides, as the blanket has to hide the hat completely.
    /// </summary>
    public static Painting BlanketOverTheHeap { get; } = UpperShelfView.Part("blanket-over-the-heap", SKRectI.Create(77, 268, 1120, 555));

    /// <summary>A biscuit tin between a trumpet and a bag of crisps.</summary>
    public static Painting LowerShelf { get; } = LowerShelfView.Background("lower-shelf");

    public static Painting ClapperInTheTin { get; } = LowerShelfView.Part("clapper-in-the-tin", SKRectI.Create(611, 494, 297, 135));

    public static Painting SpringInTheTin { get; } = LowerShelfView.Part("spring-in-the-tin", SKRectI.Create(385, 448, 222, 207));

    /// <summary>
    /// Reaches from 296 to 983 and from 317 to 794, and so holds the rectangles of both the clapper
    /// and the spring.
    /// </summary>
    public static Painting BiscuitTin { get; } = LowerShelfView.Part("biscuit-tin", SKRectI.Create(296, 317, 687, 477));
}
