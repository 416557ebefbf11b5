using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level21;

public sealed partial class Level21Scene
{
    private void AtMagazines(Place alone)
    {
        var shelf = ZoomShot(15, alone.Area("magazines", 342, 408, 188, 348), MagazinesView.Ground);
        var book = shelf.Collectable(Cookbook, MagazinesView.Book).Hidden();
        var magazines = shelf.Part(MagazinesView.Magazines);
        computers.BehindFromAfar(magazines, SKRectI.Create(20, 130, 1220, 560), SKRectI.Create(354, 510, 162, 74), things: book);
        StepsIn(25, shelf).Click(magazines).Sounds(HouseSounds.Paper).Plays(0.9f, clip => clip.Show(book).Shift(magazines, -60, -30, until: 0.3f).Shift(magazines, -420, -200, 0.3f, 0.9f).Vanish(magazines, 0.5f, 0.9f)).Started.Says(Line(25));
        InTheCookbook();
    }
}

/// <summary>Forty magazines about soup, and something behind them that is thicker.</summary>
internal sealed class MagazinesView() : ComputersView(340, 560, centimetre: 15, above: 8, far: 150)
{
    private const float Board = 18;

    private static readonly MagazinesView View = new();
    public static Painting Ground { get; } = View.Background("magazines-near");
    public static Painting Magazines { get; } = View.Part("forty-magazines");
    public static Painting Book { get; } = View.Part("cookbook-on-the-shelf");

    private static readonly (string Name, SKColor Cover, string Sign)[] Titles =
        [("BROTH", new(236, 176, 72), "bubbling-bowl"), ("LADLE TODAY", new(206, 82, 62), "ladle"), ("SOUP & SAIL", new(96, 142, 190), "sailboat")];

    protected override void Build(Set set)
    {
        var wood = ComputersClay.Petrol.Lit(0.16f) with { Grain = Grain.Wood, Gloss = 0.1f };
        set.Wall(wood.Lit(-0.3f), 0, 60, -18, 100, 120, 7);
        set.Boards(wood, 0, Board, 0, 100, 36, 4, 3);
        set.Boards(wood, 0, -25, -2, 100, 30, 4, 3);
        set.Shape(c =>
        {
            SKColor[] covers = [new(236, 176, 72), new(206, 82, 62), new(236, 226, 200), new(104, 164, 132), new(222, 128, 142), new(96, 132, 186)];
            foreach (var (from, count) in new[] { (-40f, 6), (27, 5) })
                for (var i = 0; i < count; i++)
                    using (c.At(from + i * 3.2f, Board, -4, roll: i == count - 1 ? -5 : 0))
                        c.Block(new(covers[(i * 5 + (int)from + 40) % covers.Length], Grain.Paper), new(0, -13, 0), new(2.6f, 26 - i % 3, 20), 0.3f);
        });
        set.Put(Finds.Soup, -30, -25, 0, 10, scale: 1);
        set.Put(Finds.Pencil, -8, -25, 2, 20, scale: 0.8f);
        set.Put(Finds.RubberDuck, 22, -25, 0, -24, scale: 0.9f);
        set.Apart("cookbook-on-the-shelf", ComputersFinds.Cookbook, 2, Board, -6, 8, -4, scale: 1.1f);
        set.Apart("forty-magazines", new(c =>
        {
            foreach (var (i, (name, cover, sign)) in Titles.Index())
                using (c.At((i - 1) * 18.4f, 0, i * 1.5f, 0, -9, i * 4 - 4))
                {
                    c.Block(new(cover, Grain.Paper), new(0, -14, 0), new(20, 28, 1.4f), 0.3f);
                    c.Block(new(cover.Lit(0.3f), Grain.Paper), new(0, -12, 0.7f), new(16, 17, 0.6f), 0.3f);
                    c.Raise(GuardroomClay.Milk, name, new(0, -23.4f, 0.8f), 18f / name.Length * 1.1f + 0.8f, 0.3f);
                    if (sign != "bubbling-bowl")
                        using (c.At(0, -4.6f, 1, scale: i == 1 ? 0.5f : 0.4f))
                            c.Put(i == 1 ? Finds.Ladle : Finds.Sailboat);
                    else
                        c.Sign(Makings.Dark, sign, new(0, -12, 1.1f), 12, 0.4f);
                }
        }), 0, Board, 10);
    }
}
