using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level10;

/// <summary>A card for guests: six pictures, a number below each.</summary>
internal sealed class PhoneCard() : CloseUp(PensionLight.Bedroom)
{
    private static readonly PhoneCard View = new();
    public static Painting Ground { get; } = View.Background("phone-card");

    private static readonly (string Sign, int Number)[] Services =
        [("ringing-bell", 5066), ("umbrella", 5091), ("key", 5012), ("coffee-cup", 5073), ("pillow", 5025), ("spoon", 5037)];

    protected override void Arrange(Scenery s) => s.OnBack(p =>
    {
        p.DrawerGround(Whole, PensionLight.Wood, new(60, 74, 130));
        p.Put(Finds.PushPin, 240, 330, 90, Footing.Lying);
        using var place = p.At(630, 410, -2);
        var card = new SKRect(-400, -250, 400, 250);
        p.Shadow(card, 14, radius: 16);
        p.Form(card, Material.Parchment.Lit(0.3f), 16);
        p.Line(Paths.Box(card.Shrink(18), 10), new(198, 62, 66), 5);
        for (var i = 0; i < Services.Length; i++)
        {
            var cell = card.Shrink(44, 34).Cell(i, 3, 2, 24);
            p.Print($"game-icons:{Services[i].Sign}", cell.MidX, cell.Top + 74, 120, new(58, 52, 92));
            p.Text($"{Services[i].Number}", cell.MidX, cell.Bottom - 14, 56, new(178, 46, 54));
        }
    });
}
