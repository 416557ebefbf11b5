using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level04;

/// <summary>The Director, from as near as he allows. He lies on the key of room 48.</summary>
internal sealed class DirectorsTank() : CloseUp(HotelLight.Lounge)
{
    private const float Bottom = 800;

    private static readonly DirectorsTank View = new();

    public static Painting Ground { get; } = View.Background("tank");
    public static Painting InTheDark { get; } = View.Part("tank-dark", SKRectI.Create(46, 56, 1168, 768));
    public static Painting Key { get; } = View.Part("tank-key", SKRectI.Create(273, 617, 245, 184));
    public static Painting Steak { get; } = View.Part("tank-steak", SKRectI.Create(976, 656, 200, 142));
    public static Painting Director { get; } = View.Part("tank-director", SKRectI.Create(107, 426, 612, 342));

    /// <summary>He has turned round and eats.</summary>
    public static Painting Dining { get; } = View.Part("tank-dining", SKRectI.Create(392, 400, 640, 370));

    /// <summary>Under him; its handle reaches out of the tank.</summary>
    public static Painting Net { get; } = View.Part("tank-net", SKRectI.Create(200, 0, 480, 860));
    public static Painting Chain { get; } = View.Part("tank-chain", SKRectI.Create(124, 20, 92, 326));
    public static Painting Gong { get; } = View.Part("tank-gong", SKRectI.Create(970, 22, 221, 248));
    public static Painting Think { get; } = View.Part("tank-think", SKRectI.Create(521, 116, 391, 295));

    /// <summary>All that lies behind the glass.</summary>
    public static readonly SKRectI Water = SKRectI.Create(50, 60, 1160, 760);

    /// <summary>How high the net lifts the key.</summary>
    public const int Lift = 470;

    /// <summary>Where his dinner is served, and where a net goes under him.</summary>
    public static readonly SKRectI FarSide = SKRectI.Create(800, 420, 340, 380), DeepSide = SKRectI.Create(110, 420, 640, 390);

    protected override void Arrange(Scenery s)
    {
        var pane = new SKRect(50, 60, 1210, Bottom + 20);
        s.OnBack(p =>
        {
            p.Shape(Whole, HotelMaterials.Gold.Lit(-0.1f));
            p.Form(pane.Shrink(-16), HotelMaterials.NightWood.Lit(-0.2f), 14);
            Aquariums.Water(p, pane, isLit: true);
            p.Put("spiral-shell", 930, Bottom, 74, Footing.Lying);
            Aquariums.Glass(p, pane);
        });
        s.Apart("tank-key", p => p.Put(HotelItems.RoomKey with { Turn = -4 }, 400, Bottom - 4, 176, Footing.Lying));
        s.Apart("tank-steak", p => p.Put(HotelItems.Steak with { Turn = 8 }, 1070, Bottom - 14, 130, Footing.Lying));
        s.Apart("tank-director", p => p.Put(Groupers.Director, 410, Bottom - 34, 350, Footing.Free));
        s.Apart("tank-dining", p => p.Put(new Prop(Groupers.Director) { Flip = true, Turn = 9 }, 712, Bottom - 46, 350, Footing.Free));
        s.Apart("tank-net", p => p.Put(HotelItems.Net(640) with { Turn = -165 }, 489, 869, 1024, Footing.Free));
        s.Apart("tank-dark", p =>
        {
            using var water = Paths.Box(pane);
            p.Blend(water, new SKPoint(0, 60), new SKPoint(0, 800), new(10, 36, 78, 200), new(6, 22, 54, 236));
            using var clip = p.Inside(water);
            p.SoftFill(Paths.Parse("M120 650C160 520 320 470 480 500C580 520 620 570 650 590C690 540 730 540 740 560C750 620 750 680 740 720C700 720 670 690 650 670C580 750 400 780 260 750C180 730 110 700 120 650Z"), new SKColor(2, 10, 28).Fade(0.8f), 20);
        });
        s.Apart("tank-chain", p =>
        {
            for (var i = 0; i < 11; i++)
                using (p.At(170, 40 + i * 22))
                    p.Line(Paths.Oval(new SKRect(-7, -13, 7, 13)), HotelMaterials.Gold.Color.Lit(i % 2 * 0.3f), 5);
            p.Ball(170, 300, 30, HotelMaterials.Gold);
            p.Later(q => q.Glow(170, 300, 70, new(255, 206, 120), 0.35f));
        });
        s.Apart("tank-gong", p =>
        {
            p.Line(Paths.Parse("M1020 30L1060 90M1120 30L1080 90"), new SKColor(150, 60, 60), 7);
            p.Ball(1070, 170, 96, HotelMaterials.Gold);
            foreach (var radius in new[] { 74f, 34 })
                p.Sink(Paths.Circle(1070, 170, radius), 4);
            p.Line(1180, 60, 1130, 190, HotelMaterials.Mahogany.Color, 13);
            p.Ball(1126, 200, 24, HotelMaterials.Plush);
        });
        s.Apart("tank-think", p =>
        {
            foreach (var (x, y, size) in new[] { (540f, 392f, 15f), (590, 348, 23) })
                p.Ball(x, y, size, HotelMaterials.Enamel);
            using var cloud = Paths.Parse("M-34 26A20 20 0 0 1 -36 -13A24 24 0 0 1 8 -24A17 17 0 0 1 33 -9A18 18 0 0 1 34 26Z", 740, 226, 3.1f, 2.8f);
            p.Form(cloud, HotelMaterials.Enamel, 7, 12);
            p.Engrave("game-icons:key", 700, 226, 92, new(176, 116, 40), 0, 2);
            p.Text("?", 800, 262, 110, new(122, 36, 44));
        });
    }
}
