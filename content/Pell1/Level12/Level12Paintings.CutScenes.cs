using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12;

// The pictures of the cut-scenes. Each background has its parts below it, the farthest first.
public static partial class Level12Paintings
{
    private static readonly LibraryStreet RainyStreetView = new(isRaining: true), StreetView = new(isRaining: false);
    private static readonly LiftAtNine LiftAtNineView = new();
    private static readonly AsTallAsAMan AsTallAsAManView = new();
    private static readonly BehindHer BehindHerView = new(isAmongBooks: false), AmongBooksView = new(isAmongBooks: true);

    /// <summary>A hatch in the wall, and at the counter somebody who ticks a list.</summary>
    public static Painting LiftAtNine { get; } = LiftAtNineView.Background("lift-at-nine");

    public static Painting BagInTheLift { get; } = LiftAtNineView.Part("bag-in-the-lift", SKRectI.Create(286, 340, 498, 368));

    /// <summary>As long as the picture is high: they hold the bag also where it stops.</summary>
    public static Painting RopesOfTheLift { get; } = LiftAtNineView.Part("ropes-of-the-lift", SKRectI.Create(366, 0, 338, 1080));

    public static Painting FrameOfTheLift { get; } = LiftAtNineView.Part("frame-of-the-lift", SKRectI.Create(196, 92, 678, 822));

    public static Painting MissQuillAndHerList { get; } = LiftAtNineView.Part("miss-quill-and-her-list", SKRectI.Create(856, 120, 1068, 964));

    public static Painting TickOnTheList { get; } = LiftAtNineView.Part("tick-on-the-list", SKRectI.Create(1013, 919, 58, 58));

    /// <summary>The photo on the wall, and before it somebody who is no taller than they are.</summary>
    public static Painting AsTallAsAMan { get; } = AsTallAsAManView.Background("as-tall-as-a-man");

    public static Painting PhotoOutOfFocus { get; } = AsTallAsAManView.Part("photo-out-of-focus", SKRectI.Create(361, 31, 1408, 929));

    public static Painting PhotoHats { get; } = AsTallAsAManView.Part("photo-hats", SKRectI.Create(396, 66, 1338, 349));

    public static Painting PhotoHands { get; } = AsTallAsAManView.Part("photo-hands", SKRectI.Create(396, 66, 1338, 604));

    public static Painting PhotoBoots { get; } = AsTallAsAManView.Part("photo-boots", SKRectI.Create(396, 66, 1338, 860));

    public static Painting VelmiraBeforeThePhoto { get; } = AsTallAsAManView.Part("velmira-before-the-photo", SKRectI.Create(126, 74, 1785, 997));

    /// <summary>Velmira, a bell, and between two drying prints somebody who has always been part of the picture.</summary>
    public static Painting BehindHer { get; } = BehindHerView.Background("behind-her");

    public static Painting MissQuillInTheLight { get; } = BehindHerView.Part("miss-quill-in-the-light", SKRectI.Create(276, 36, 768, 928));

    public static Painting VelmiraLooksLeft { get; } = BehindHerView.Part("velmira-looks-left", SKRectI.Create(965, 223, 628, 741));

    public static Painting VelmiraLooksRight { get; } = BehindHerView.Part("velmira-looks-right", SKRectI.Create(1022, 223, 598, 741));

    /// <summary>The same before shelves, for whoever rings elsewhere.</summary>
    public static Painting BehindHerAmongBooks { get; } = AmongBooksView.Background("behind-her-among-books");

    public static Painting MissQuillInTheLightAmongBooks { get; } = AmongBooksView.Part("miss-quill-in-the-light-among-books", SKRectI.Create(276, 36, 768, 928));

    public static Painting VelmiraLooksLeftAmongBooks { get; } = AmongBooksView.Part("velmira-looks-left-among-books", SKRectI.Create(965, 223, 628, 741));

    public static Painting VelmiraLooksRightAmongBooks { get; } = AmongBooksView.Part("velmira-looks-right-among-books", SKRectI.Create(1022, 223, 598, 741));

    public static Painting SlipOfPaper { get; } = BehindHerView.Part("slip-of-paper", SKRectI.Create(772, 650, 772, 334));

    public static Painting SlipOfPaperAmongBooks { get; } = AmongBooksView.Part("slip-of-paper-among-books", SKRectI.Create(772, 650, 772, 334));

    /// <summary>Nine o'clock.</summary>
    public static Painting StreetInTheRain { get; } = RainyStreetView.Background("street-in-the-rain");

    /// <summary>The rain has stopped.</summary>
    public static Painting Street { get; } = StreetView.Background("street");

    public static Painting MissQuillBehindTheWindow { get; } = StreetView.Part("miss-quill-behind-the-window", SKRectI.Create(908, 341, 130, 267));

    public static Painting BellBehindTheWindow { get; } = StreetView.Part("bell-behind-the-window", SKRectI.Create(726, 400, 248, 294));

    public static Painting ButtonBelowThePorch { get; } = StreetView.Part("button-below-the-porch", SKRectI.Create(1331, 658, 287, 275));

    public static Painting VelmiraWithTheSlip { get; } = StreetView.Part("velmira-with-the-slip", SKRectI.Create(290, 441, 264, 600));

    public static Painting BackOfTheSlip { get; } = StreetView.Part("back-of-the-slip", SKRectI.Create(539, 267, 871, 480));
}
