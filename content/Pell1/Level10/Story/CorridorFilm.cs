using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level10;

/// <summary>What the camera in the corridor has seen: a grey picture, and somebody with a hat in it.</summary>
internal sealed class CorridorFilm : Room
{
    private static readonly CorridorFilm View = new();
    public static Painting Ground { get; } = View.Background("corridor-film");

    public static IReadOnlyList<Painting> Stills { get; } =
    [
        View.Part("film-0"), View.Part("film-1"), View.Part("film-fold"),
        View.Part("film-2"),
        View.Part("film-3"), View.Part("film-4"), View.Part("film-5"),
    ];

    private static readonly Silhouette InGrey = Cast.Quorl with { Light = new(206, 224, 226), Accent = null };

    protected override Stage Stage { get; } = Stage.Flat(1920, 1080);

    protected override Finish Finish { get; } =
        new(new SKColor(20, 34, 50), Contrast: 0.3f, Bloom: 0.3f, Corners: 0.8f, Grain: 7);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(196, 206, 210), new(160, 172, 180));
        s.OnBack(p =>
        {
            var all = SKRect.Create(1920, 1080);
            p.Papered(all, Material.Wallpaper.Of(new(136, 148, 154)), 170);
            p.Planks(new SKRect(0, 800, 1920, 1080), Material.Oak.Of(new(104, 114, 122)), 90);
            p.Form(new SKRect(0, 860, 1920, 960), Material.Linen.Of(new(150, 160, 164)), 4);
            foreach (var (x, sign) in new[] { (330f, "sun"), (820, "moon") })
            {
                p.Door(new SKRect(x, 280, x + 260, 806), Material.Painted.Of(new(112, 124, 134)), panels: 2);
                p.Ball(x + 130, 400, 50, new(new(206, 212, 212), Grain.None));
                p.Print($"game-icons:{sign}", x + 130, 400, 72, new(78, 88, 98));
            }
            for (var i = 0; i < 6; i++)
                p.Form(new SKRect(1500 + i * 60, 800 + i * 40, 1960, 1090),
                    Material.Oak.Of(new SKColor(92, 102, 112).Lit(-0.1f * i)), 3);
            // On a stand, or what is said would cover it.
            p.Form(new SKRect(1310, 690, 1450, 900), Material.Oak.Of(new(112, 122, 130)), 8);
            p.Put(new Prop("potted-plant") { Saturation = 0.05f }, 1380, 694, 250);
        });
        Still(s, 0, 10, _ => { });
        Still(s, 1, 11, p => p.Waiting(InGrey, 690, 900, 560, _ => { }));
        Still(s, "fold", 13, p => p.Waiting(InGrey, 690, 900, 560, hand =>
        {
            // Folded as in a shop.
            hand.Form("M-30 -74L128 -74C136 -50 136 -20 132 6L-34 6C-38 -20 -38 -50 -30 -74Z",
                new(new(214, 222, 224), Grain.Cloth), 8);
            foreach (var y in new[] { -50f, -28, -6 })
                hand.Line(-32, y, 130, y, new(96, 112, 124), 6);
            hand.Form("M26 -74L72 -74L62 -54L36 -54Z", new(new(120, 134, 146), Grain.Cloth), 3);
        }));
        Still(s, 2, 14,
            p => p.Waiting(InGrey, 1080, 900, 560,
                hand => hand.Form("M-10 -60L70 -60L76 20L-14 20ZM70 -40L150 -84L156 -70L74 -10Z", Material.Steel, 5)));
        Still(s, 3, 16, p => p.Waiting(InGrey, 690, 900, 560, hand =>
        {
            hand.Form(new SKRect(-20, -90, 130, 20), new(new(222, 228, 224), Grain.Paper), 5);
            hand.Text("48", 56, -14, 64, new(70, 80, 90));
        }));
        Still(s, 4, 17, p =>
        {
            // He has seen the camera, and bows.
            using var bow = p.At(960, 1400, 12);
            p.Waiting(InGrey, 0, 0, 1200, _ => { });
        });
        Still(s, 5, 18, p =>
        {
            using var lean = p.At(1560, 930, 9);
            p.Waiting(InGrey, 0, 0, 540, _ => { });
        });
    }

    private static void Still(Scenery s, object name, int minute, Action<Painter> draw) => s.Apart($"film-{name}", p =>
    {
        using (var grey = new SKPaint { ColorFilter = SKColorFilter.CreateColorMatrix([0.3f, 0.6f, 0.1f, 0, 0, 0.3f, 0.6f, 0.1f,
            0, 0, 0.3f, 0.6f, 0.1f, 0, 0, 0, 0, 0, 1, 0]) })
        {
            p.Canvas.SaveLayer(grey);
            draw(p);
            p.Canvas.Restore();
        }
        for (var y = 0; y < 1080; y += 9)
            p.Line(0, y, 1920, y, new(10, 20, 32, 70), 3);
        p.Fill(Paths.Circle(1760, 120, 22), new(214, 84, 74));
        p.Text($"21:{minute}", 1640, 142, 64, new(226, 240, 240));
    });
}
