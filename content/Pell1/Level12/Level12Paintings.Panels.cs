/*
 * Holds the close looks at eight things that can be carried, each drawn by a view of its own:
 * Background gives the empty scene, and Part cuts out a piece that can be laid on it. The pieces
 * stand for states, such as corked and open, and nothing here chooses between them; that is left
 * to whoever reads the properties. All of them are made when the class is initialised, so an
 * exception in one initialiser makes every painting of the class unreachable, those of the rooms
 * included.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12;

// What the things of the bar show when they are looked at.
public static partial class Level12Paintings
{
    /// <summary>
    /// The type and the Painting property below are both called EnvelopePanel. That compiles
    /// because C# looks only for types where a type is expected; the field needs the ending View,
    /// since two members of one class cannot share a name.
    /// </summary>
    private static readonly EnvelopePanel EnvelopePanelView = new();
    private static readonly TubePanel TubePanelView = new();
    private static readonly MirrorPanel MirrorPanelView = new();
    private static readonly PicturePanel PicturePanelView = new();
    private static readonly HatPanel HatPanelView = new();
    private static readonly BellPanel BellPanelView = new();
    private static readonly PhotoPanel PhotoPanelView = new();
    private static readonly BookPanel BookPanelView = new();

    /// <summary>For whoever tidies: an envelope, and in it a card that smells of lemon.</summary>
    public static Painting EnvelopePanel { get; } = EnvelopePanelView.Background("envelope-panel");

    public static Painting EnvelopeShut { get; } = EnvelopePanelView.Part("envelope-shut", SKRectI.Create(216, 158, 844, 566));

    public static Painting CardBlank { get; } = EnvelopePanelView.Part("card-blank", SKRectI.Create(242, 141, 808, 597));

    /// <summary>
    /// Same rectangle as the blank card, so the writing can appear without the card moving; change
    /// both together.
    /// </summary>
    public static Painting CardWarm { get; } = EnvelopePanelView.Part("card-warm", SKRectI.Create(242, 141, 808, 597));

    /// <summary>
    /// Ends at 1027 across and 585 down, inside the card, which ends at 1050 and 738.
    /// </summary>
    public static Painting CocoaOnTheCard { get; } = EnvelopePanelView.Part("cocoa-on-the-card", SKRectI.Create(652, 203, 375, 382));

    /// <summary>A tube, corked like a bottle.</summary>
    public static Painting TubePanel { get; } = TubePanelView.Background("tube-panel");

    /// <summary>
    /// Its lower edge is 272 + 107 = 379, which leaves 13 free above the tube at 392.
    /// </summary>
    public static Painting BarFromTheTube { get; } = TubePanelView.Part("bar-from-the-tube", SKRectI.Create(436, 272, 731, 107));

    public static Painting TubeOpen { get; } = TubePanelView.Part("tube-open", SKRectI.Create(288, 392, 714, 200));

    /// <summary>
    /// Both tubes end at 1002 on the right; this one starts 63 further left, at 225 instead of 288,
    /// and so the cork needs no part of its own.
    /// </summary>
    public static Painting TubeCorked { get; } = TubePanelView.Part("tube-corked", SKRectI.Create(225, 392, 777, 200));

    /// <summary>Blind with dust.</summary>
    public static Painting MirrorPanel { get; } = MirrorPanelView.Background("mirror-panel");

    public static Painting MirrorClear { get; } = MirrorPanelView.Part("mirror-clear", SKRectI.Create(265, 85, 732, 717));

    public static Painting MirrorBlind { get; } = MirrorPanelView.Part("mirror-blind", SKRectI.Create(265, 85, 732, 717));

    /// <summary>A picture from behind: four screws, and a back that rattles.</summary>
    public static Painting PicturePanel { get; } = PicturePanelView.Background("picture-panel");

    /// <summary>
    /// Reaches 646 + 293 = 939, which is 25 past the right edge of the back at 914, so the back's
    /// rectangle does not cover all of it.
    /// </summary>
    public static Painting WireBehindThePicture { get; } = PicturePanelView.Part("wire-behind-the-picture", SKRectI.Create(646, 361, 293, 254));

    public static Painting FlatKeyBehindThePicture { get; } = PicturePanelView.Part("flat-key-behind-the-picture", SKRectI.Create(382, 317, 274, 148));

    public static Painting BackOfThePicture { get; } = PicturePanelView.Part("back-of-the-picture", SKRectI.Create(346, 136, 568, 588));

    public static Painting ScrewsOfThePicture { get; } = PicturePanelView.Part("screws-of-the-picture", SKRectI.Create(358, 148, 556, 581));

    /// <summary>A woollen hat that is pulled over something round.</summary>
    public static Painting HatPanel { get; } = HatPanelView.Background("hat-panel");

    public static Painting DomeFromTheHat { get; } = HatPanelView.Part("dome-from-the-hat", SKRectI.Create(339, 358, 600, 357));

    /// <summary>
    /// Surrounds the dome on all four sides: 283 to 990 across against 339 to 939, and 146 to 741
    /// down against 358 to 715.
    /// </summary>
    public static Painting HatOverTheDome { get; } = HatPanelView.Part("hat-over-the-dome", SKRectI.Create(283, 146, 707, 595));

    /// <summary>The last machine.</summary>
    public static Painting BellPanel { get; } = BellPanelView.Background("bell-panel");

    public static Painting SpringOnTheFoot { get; } = BellPanelView.Part("spring-on-the-foot", SKRectI.Create(546, 445, 168, 187));

    public static Painting ClapperOnTheFoot { get; } = BellPanelView.Part("clapper-on-the-foot", SKRectI.Create(584, 374, 286, 124));

    /// <summary>
    /// The rectangles of the spring, the clapper and the cork all lie within this one (299 to 977,
    /// 277 to 675), so moving any of them can bring it out from under the dome.
    /// </summary>
    public static Painting DomeOnTheFoot { get; } = BellPanelView.Part("dome-on-the-foot", SKRectI.Create(299, 277, 678, 398));

    public static Painting ButtonOfTheBell { get; } = BellPanelView.Part("button-of-the-bell", SKRectI.Create(572, 167, 116, 138));

    /// <summary>
    /// A square, so that the ring stays round; its middle is 292 + 338 = 630 across and 82 + 338 =
    /// 420 down.
    /// </summary>
    public static Painting RingOfSound { get; } = BellPanelView.Part("ring-of-sound", SKRectI.Create(292, 82, 676, 676));

    public static Painting CorkOnTheFoot { get; } = BellPanelView.Part("cork-on-the-foot", SKRectI.Create(538, 366, 196, 294));

    /// <summary>Three friends.</summary>
    public static Painting PhotoPanel { get; } = PhotoPanelView.Background("photo-panel");

    public static Painting Magnifier { get; } = PhotoPanelView.Part("magnifier", SKRectI.Create(941, 192, 278, 502));

    /// <summary>
    /// Takes in the whole rectangle of the magnifier, and both end at 1219 on the right.
    /// </summary>
    public static Painting AnimalsFromNear { get; } = PhotoPanelView.Part("animals-from-near", SKRectI.Create(123, 26, 1096, 813));

    /// <summary>"The Waking Drops": a bear asleep, a recipe, a map, and a torn edge.</summary>
    public static Painting BookPanel { get; } = BookPanelView.Background("book-panel");

    public static Painting PageOfTheBear { get; } = BookPanelView.Part("page-of-the-bear", SKRectI.Create(86, 46, 1088, 768));

    /// <summary>
    /// Starts 18 higher than the pages of the bear and the map, at the same 28 as the bookmark, yet
    /// ends with them at 814.
    /// </summary>
    public static Painting PageOfTheRecipe { get; } = BookPanelView.Part("page-of-the-recipe", SKRectI.Create(86, 28, 1088, 786));

    public static Painting Bookmark { get; } = BookPanelView.Part("bookmark", SKRectI.Create(1006, 28, 163, 409));

    public static Painting PageOfTheMap { get; } = BookPanelView.Part("page-of-the-map", SKRectI.Create(86, 46, 1088, 768));

    public static Painting CoverOfTheBook { get; } = BookPanelView.Part("cover-of-the-book", SKRectI.Create(298, 42, 668, 804));
}
