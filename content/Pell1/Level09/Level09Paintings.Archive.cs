using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level09;

// The close-ups of the archive. Each background has its parts below it, the farthest first.
public static partial class Level09Paintings
{
    private static readonly CloseUps.CornerSwitch CornerSwitchView = new();
    private static readonly CloseUps.LampFromBelow LampFromBelowView = new();
    private static readonly CloseUps.Tags TagsView = new();
    private static readonly CloseUps.GameTable GameTableView = new();
    private static readonly CloseUps.FilmReader FilmReaderView = new();
    private static readonly CloseUps.CabinetOfNames CabinetOfNamesView = new();
    private static readonly CloseUps.CabinetOfNumbers CabinetOfNumbersView = new();

    /// <summary>A porcelain knob in a brass ring.</summary>
    public static Painting CornerSwitch { get; } = CornerSwitchView.Background("corner-switch");

    public static Painting PorcelainKnob { get; } = CornerSwitchView.Part("porcelain-knob", SKRectI.Create(504, 301, 278, 262));

    public static Painting PorcelainKnobOn { get; } = CornerSwitchView.Part("porcelain-knob-on", SKRectI.Create(497, 304, 262, 278));

    /// <summary>A green shade from below, and a socket that waits.</summary>
    public static Painting LampFromBelow { get; } = LampFromBelowView.Background("lamp-from-below");

    public static Painting BulbInTheLamp { get; } = LampFromBelowView.Part("bulb-in-the-lamp", SKRectI.Create(498, 288, 264, 264));

    /// <summary>Rows of tags, and below them a drawer with twelve rolls of film.</summary>
    public static Painting Tags { get; } = TagsView.Background("tags");

    public static Painting FirstHalf { get; } = TagsView.Part("first-half", SKRectI.Create(433, 352, 148, 198));

    public static Painting SecondHalf { get; } = TagsView.Part("second-half", SKRectI.Create(548, 351, 156, 198));

    public static Painting FilmDrawer { get; } = TagsView.Part("film-drawer", SKRectI.Create(216, 582, 828, 282));

    public static Painting Film41 { get; } = TagsView.Part("film-41", SKRectI.Create(516, 620, 251, 199));

    public static Painting LensOnTheLabels { get; } = TagsView.Part("lens-on-the-labels", SKRectI.Create(784, 605, 185, 259));

    public static Painting CoinsLaidDown { get; } = TagsView.Part("coins-laid-down", SKRectI.Create(14, 725, 131, 107));

    public static Painting PenFillerLaidDown { get; } = TagsView.Part("pen-filler-laid-down", SKRectI.Create(104, 624, 102, 207));

    public static Painting LetterKnifeLaidDown { get; } = TagsView.Part("letter-knife-laid-down", SKRectI.Create(1076, 629, 80, 200));

    public static Painting PenLaidDown { get; } = TagsView.Part("pen-laid-down", SKRectI.Create(1160, 625, 76, 200));

    /// <summary>A table for games. Somebody has covered it.</summary>
    public static Painting GameTable { get; } = GameTableView.Background("game-table");

    public static Painting MarblesAtTheStart { get; } = GameTableView.Part("marbles-at-the-start", SKRectI.Create(393, 55, 473, 473));

    public static Painting MarblesInTheirPockets { get; } = GameTableView.Part("marbles-in-their-pockets", SKRectI.Create(393, 55, 473, 473));

    public static Painting TableDrawerOpen { get; } = GameTableView.Part("table-drawer-open", SKRectI.Create(410, 626, 440, 188));

    public static Painting KeyInTheTable { get; } = GameTableView.Part("key-in-the-table", SKRectI.Create(512, 654, 237, 129));

    public static Painting GreenCloth { get; } = GameTableView.Part("green-cloth", SKRectI.Create(-4, -4, 1268, 868));

    /// <summary>Two reels, a small lamp house, a ground glass and a knob.</summary>
    public static Painting FilmReader { get; } = FilmReaderView.Background("film-reader");

    public static Painting FilmOnTheReel { get; } = FilmReaderView.Part("film-on-the-reel", SKRectI.Create(173, 81, 721, 259));

    public static Painting LampHouseShut { get; } = FilmReaderView.Part("lamp-house-shut", SKRectI.Create(168, 496, 244, 138));

    public static Painting LampHouseOpen { get; } = FilmReaderView.Part("lamp-house-open", SKRectI.Create(100, 415, 313, 219));

    public static Painting ReaderLit { get; } = FilmReaderView.Part("reader-lit", SKRectI.Create(154, 246, 940, 450));

    public static Painting ReaderPage { get; } = FilmReaderView.Part("reader-page", SKRectI.Create(596, 246, 498, 438));

    /// <summary>Drawers with brass frames, one lock for all of them.</summary>
    public static Painting CabinetOfNames { get; } = CabinetOfNamesView.Background("cabinet-of-names");

    public static Painting KeyInTheNames { get; } = CabinetOfNamesView.Part("key-in-the-names", SKRectI.Create(605, 65, 64, 128));

    public static Painting NamesUnlocked { get; } = CabinetOfNamesView.Part("names-unlocked", SKRectI.Create(66, 176, 1128, 658));

    public static Painting NoonDrawer { get; } = CabinetOfNamesView.Part("noon-drawer", SKRectI.Create(835, 478, 351, 72));

    public static Painting FileOfMrNoon { get; } = CabinetOfNamesView.Part("file-of-mr-noon", SKRectI.Create(910, 333, 208, 199));

    public static Painting NoonFront { get; } = CabinetOfNamesView.Part("noon-front", SKRectI.Create(827, 512, 367, 154));

    /// <summary>A shutter with three ponds, and sixty files behind it.</summary>
    public static Painting CabinetOfNumbers { get; } = CabinetOfNumbersView.Background("cabinet-of-numbers");

    public static Painting File48InTheRow { get; } = CabinetOfNumbersView.Part("file-48-in-the-row", SKRectI.Create(692, 199, 70, 583));

    /// <summary>In her hands at last.</summary>
    public static Painting File48Held { get; } = CabinetOfNumbersView.Part("file-48-held", SKRectI.Create(360, 110, 540, 700));

    /// <summary>All others, while she looks at that one.</summary>
    public static Painting RowInShadow { get; } = CabinetOfNumbersView.Part("row-in-shadow", SKRectI.Create(90, 110, 1080, 680));

    public static Painting FatFile { get; } = CabinetOfNumbersView.Part("fat-file", SKRectI.Create(1022, 184, 130, 598));

    public static Painting PondShutter { get; } = CabinetOfNumbersView.Part("pond-shutter", SKRectI.Create(86, 106, 1088, 688));

    /// <summary>They haven't left yet.</summary>
    public static Painting GeeseAsFound { get; } = CabinetOfNumbersView.Part("geese-as-found", SKRectI.Create(190, 150, 890, 610));
}
