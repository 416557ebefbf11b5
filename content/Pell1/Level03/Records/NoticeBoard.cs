using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

public sealed partial class Level03Scene
{
    private void AtNoticeBoard()
    {
        ZoomShot(30, records.Area("notice board", 692, 238, 214, 172), NoticeBoard.Ground)
            .Collectable(MachineCard, NoticeBoard.Card);
        var card = InnerPanel(2, MachineCard, SheetPanel.Velvet);
        Letter(card.Part(SheetPanel.Card), "Pell_L3_Card");
        card.Opened.Calls(script.SeeCluePuzzle);
    }
}

/// <summary>A tide table, a portrait of a soup, and the caretaker's card.</summary>
internal sealed class NoticeBoard() : CloseUp(QuayLight.Records)
{
    private static readonly NoticeBoard View = new();
    public static Painting Ground { get; } = View.Background("notice-board");
    public static Painting Card { get; } = View.Part("notice-card");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            var cork = p.Frame(Whole.Shrink(-6), Material.Walnut, 60);
            p.Shape(cork, new(new(186, 138, 92), Grain.Plaster, 0.5f));
            p.Hollow(cork, 40);
            Sheet(p, new SKRect(110, 110, 440, 560), -4, new(206, 220, 222), q =>
            {
                QuayProps.Writing(q, new SKRect(-120, -190, 120, -150), 1, 14);
                for (var i = 0; i < 4; i++)
                    q.Line(Paths.Parse("M-130 0C-90 -30 -50 30 0 0C50 -30 90 30 130 0", 0, -90 + i * 70), new(60, 96, 132), 6);
            });
            Sheet(p, new SKRect(500, 90, 860, 350), 3, new(238, 228, 200), q =>
            {
                q.Print("game-icons:cauldron", 0, 16, 170, new(84, 58, 62));
                foreach (var x in new[] { -30f, 0, 30 })
                    q.SoftLine(Paths.Parse("M0 0C-16 -20 16 -36 0 -60", x, -60), new(150, 110, 96), 6, 1);
            });
            Sheet(p, new SKRect(900, 470, 1130, 740), -6, new(236, 200, 144),
                q => QuayProps.Writing(q, new SKRect(-80, -90, 80, 90), 6, 8));
        });
        s.Apart("notice-card", p => Sheet(p, new SKRect(500, 430, 830, 730), 5, new(240, 232, 206), q =>
        {
            QuayProps.Writing(q, new SKRect(-120, -90, 120, 20), 3, 10);
            for (var i = 0; i < 8; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.PI / 4);
                q.Ball(sin * 44, 74 - cos * 44, 8, new(new(240, 180, 80), Grain.None));
            }
        }));
    }

    private static void Sheet(Painter p, SKRect r, float turn, SKColor colour, Action<Painter> draw)
    {
        using var place = p.At(r.MidX, r.MidY, turn);
        var sheet = new SKRect(-r.Width / 2, -r.Height / 2, r.Width / 2, r.Height / 2);
        p.Shadow(sheet, 10);
        p.Shape(sheet, Material.Parchment.Of(colour), depth: 0.5f);
        draw(p);
        p.Ball(0, sheet.Top + 20, 15, new(new(190, 60, 50), Grain.None, Gloss: 0.4f));
    }
}
