using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level09;

// The close-ups of the hall. Each background has its parts below it, the farthest first.
public static partial class Level09Paintings
{
    private static readonly CloseUps.CoatRack CoatRackView = new();
    private static readonly CloseUps.ShipsCrate ShipsCrateView = new();
    private static readonly CloseUps.Helmet HelmetView = new();
    private static readonly CloseUps.WindowSeat WindowSeatView = new();
    private static readonly CloseUps.StairPost StairPostView = new();
    private static readonly CloseUps.WhiteCupboard WhiteCupboardView = new();
    private static readonly CloseUps.LowChandelier LowChandelierView = new();
    private static readonly CloseUps.GlassTubes GlassTubesView = new();
    private static readonly CloseUps.ArchiveDoor ArchiveDoorView = new();

    /// <summary>Long white coats, and below them a picnic basket that somebody has locked.</summary>
    public static Painting CoatRack { get; } = CoatRackView.Background("coat-rack");

    public static Painting BasketUnderTheCoats { get; } = CoatRackView.Part("basket-under-the-coats", SKRectI.Create(372, 486, 576, 378));

    /// <summary>Boards with the stamps of ships. What they hide lies in straw.</summary>
    public static Painting ShipsCrate { get; } = ShipsCrateView.Background("ships-crate");

    public static Painting SpannerInTheStraw { get; } = ShipsCrateView.Part("spanner-in-the-straw", SKRectI.Create(454, 349, 403, 239));

    public static Painting KeyInTheStraw { get; } = ShipsCrateView.Part("key-in-the-straw", SKRectI.Create(441, 229, 316, 156));

    public static Painting CrateLid { get; } = ShipsCrateView.Part("crate-lid", SKRectI.Create(126, 86, 1008, 566));

    public static Painting PokerBelowTheLid { get; } = ShipsCrateView.Part("poker-below-the-lid", SKRectI.Create(545, 380, 452, 333));

    /// <summary>A copper helmet. Something glints behind its window.</summary>
    public static Painting Helmet { get; } = HelmetView.Background("helmet");

    public static Painting KeyInTheHelmet { get; } = HelmetView.Part("key-in-the-helmet", SKRectI.Create(542, 427, 174, 110));

    public static Painting HelmetWindow { get; } = HelmetView.Part("helmet-window", SKRectI.Create(388, 184, 507, 507));

    /// <summary>Cushions, rain on the pane, and what a child has left there.</summary>
    public static Painting WindowSeat { get; } = WindowSeatView.Background("window-seat");

    public static Painting Cushions { get; } = WindowSeatView.Part("cushions", SKRectI.Create(61, 396, 1136, 267));

    public static Painting PaintboxOnTheCushions { get; } = WindowSeatView.Part("paintbox-on-the-cushions", SKRectI.Create(562, 497, 321, 231));

    /// <summary>White wood: a line for each summer of a child, then nothing.</summary>
    public static Painting StairPost { get; } = StairPostView.Background("stair-post");

    /// <summary>A low door with a slate. Behind it is what small hands should not turn.</summary>
    public static Painting WhiteCupboard { get; } = WhiteCupboardView.Background("white-cupboard");

    public static Painting CrankOnTheHook { get; } = WhiteCupboardView.Part("crank-on-the-hook", SKRectI.Create(575, 125, 239, 387));

    public static Painting CupboardDoor { get; } = WhiteCupboardView.Part("cupboard-door", SKRectI.Create(226, 36, 808, 828));

    public static Painting SlateFront { get; } = WhiteCupboardView.Part("slate-front", SKRectI.Create(375, 107, 510, 490));

    public static Painting SlateBack { get; } = WhiteCupboardView.Part("slate-back", SKRectI.Create(375, 107, 510, 490));

    /// <summary>A ring with twelve bulbs. Two of them are loose.</summary>
    public static Painting LowChandelier { get; } = LowChandelierView.Background("low-chandelier");

    public static Painting LooseBulbs { get; } = LowChandelierView.Part("loose-bulbs", SKRectI.Create(217, 399, 310, 222));

    /// <summary>Glass tubes on slate, and a porcelain switch.</summary>
    public static Painting GlassTubes { get; } = GlassTubesView.Background("glass-tubes");

    public static Painting TubesOn { get; } = GlassTubesView.Part("tubes-on", SKRectI.Create(146, 56, 758, 748));

    public static Painting TubeSwitchOff { get; } = GlassTubesView.Part("tube-switch-off", SKRectI.Create(1022, 567, 96, 106));

    public static Painting TubeSwitchOn { get; } = GlassTubesView.Part("tube-switch-on", SKRectI.Create(1017, 572, 106, 96));

    /// <summary>Steel, a lit eye, and a keyhole.</summary>
    public static Painting ArchiveDoor { get; } = ArchiveDoorView.Background("archive-door");

    public static Painting KeyInTheArchiveDoor { get; } = ArchiveDoorView.Part("key-in-the-archive-door", SKRectI.Create(583, 660, 89, 180));
}
