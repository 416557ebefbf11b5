using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07;

// The close-ups of the records room. Each background has its parts below it, the farthest first.
public static partial class Level07Paintings
{
    private static readonly CloseUps.ClerkDesk ClerkDeskView = new();
    private static readonly CloseUps.Gap GapView = new();
    private static readonly CloseUps.SteelBox SteelBoxView = new();
    private static readonly CloseUps.Hatch HatchView = new();
    private static readonly CloseUps.NightFilm NightFilmView = new();

    /// <summary>Blotter and stamp.</summary>
    public static Painting ClerkDesk { get; } = ClerkDeskView.Background("clerk-desk");

    public static Painting DeskRowCard { get; } = ClerkDeskView.Part("desk-row-card", SKRectI.Create(405, 258, 446, 353));

    /// <summary>What the shelf has hidden.</summary>
    public static Painting Gap { get; } = GapView.Background("gap");

    public static Painting GapColumnCard { get; } = GapView.Part("gap-column-card", SKRectI.Create(507, 477, 383, 335));

    /// <summary>The steel box, open.</summary>
    public static Painting SteelBox { get; } = SteelBoxView.Background("steel-box");

    public static Painting BoxFilm { get; } = SteelBoxView.Part("box-film", SKRectI.Create(418, 225, 434, 433));

    public static Painting BoxLid { get; } = SteelBoxView.Part("box-lid", SKRectI.Create(64, 0, 1191, 864));

    public static Painting BoxLidSolved { get; } = SteelBoxView.Part("box-lid-solved", SKRectI.Create(64, 0, 1191, 864));

    /// <summary>A mouth for films.</summary>
    public static Painting Hatch { get; } = HatchView.Background("hatch");

    public static Painting HatchFilm { get; } = HatchView.Part("hatch-film", SKRectI.Create(468, 323, 323, 323));

    public static Painting HatchCapsule { get; } = HatchView.Part("hatch-capsule", SKRectI.Create(213, -1, 896, 865));

    /// <summary>A corridor at night.</summary>
    public static Painting NightFilm { get; } = NightFilmView.Background("night-film");

    public static Painting FatherFar { get; } = NightFilmView.Part("father-far", SKRectI.Create(561, 274, 163, 350));

    public static Painting FatherNearer { get; } = NightFilmView.Part("father-nearer", SKRectI.Create(462, 155, 343, 625));

    public static Painting FatherLooksDown { get; } = NightFilmView.Part("father-looks-down", SKRectI.Create(200, 247, 860, 616));

    public static Painting FatherLooksUp { get; } = NightFilmView.Part("father-looks-up", SKRectI.Create(200, 196, 860, 667));

    public static Painting FatherTaps { get; } = NightFilmView.Part("father-taps", SKRectI.Create(688, 424, 274, 440));

    public static Painting FatherGreets { get; } = NightFilmView.Part("father-greets", SKRectI.Create(750, 321, 262, 543));

    public static Painting RingOfHis { get; } = NightFilmView.Part("ring-of-his", SKRectI.Create(711, 351, 210, 210));

    public static Painting RingOfYours { get; } = NightFilmView.Part("ring-of-yours", SKRectI.Create(335, 365, 210, 210));

    public static Painting FilmGrain { get; } = NightFilmView.Part("film-grain", SKRectI.Create(225, 35, 808, 790));

    public static Painting FilmMixed { get; } = NightFilmView.Part("film-mixed", SKRectI.Create(236, 36, 788, 788));

    public static Painting GlassOpens { get; } = NightFilmView.Part("glass-opens", SKRectI.Create(252, 52, 756, 756));

    public static Painting FilmStamp { get; } = NightFilmView.Part("film-stamp", SKRectI.Create(496, 724, 272, 52));

    public static Painting FilmFrame { get; } = NightFilmView.Part("film-frame", SKRectI.Create(-4, -4, 1268, 868));
}
