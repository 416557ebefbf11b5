using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07;

public sealed partial class Level07Scene
{
    private void AtHighShelf()
    {
        var shelfPlace = SKRectI.Create(214, 190, 226, 126);
        var standing = control.Part(ControlRoom.ChairBelowTheShelf).Hidden();
        var shelf = ZoomShot(8, control.Area("high shelf", shelfPlace).Hidden(), HighShelf.Ground);
        shelf.Collectable(SecondCard, HighShelf.ShelfCard);
        shelf.Part(HighShelf.ShelfBox);
        var tooHigh = control.Area("too high", shelfPlace).Says(Line(7));
        var floor = control.Area("floor below the shelf", 214, 740, 240, 160);
        StepsOn(10, floor).AlsoOn(tooHigh).Drop(FoldingChair).Says(Line(17)).Sounds(HouseSounds.Footstep1)
            .Plays(0.5f, clip => clip.Appear(standing))
            .Hides(floor, tooHigh).Shows(shelf);
    }
}

/// <summary>A dusty shelf with a box of cards. One sticks out.</summary>
internal sealed class HighShelf() : CloseUp(ClinicLight.Control)
{
    private static readonly HighShelf View = new();
    public static Painting Ground { get; } = View.Background("high-shelf");
    public static Painting ShelfCard { get; } = View.Part("shelf-card");
    public static Painting ShelfBox { get; } = View.Part("shelf-box");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Blocks(Whole, Material.Tile.Of(new(64, 108, 118)), 280, 190, 10, vary: 0.1f);
            p.Form(new SKRect(-20, 700, 1280, 760), Material.Oak, 8);
            p.Row(new SKRect(70, 250, 420, 700), 0.8f);
            p.Dust(new SKRect(0, 660, 1260, 705));
        });
        s.Apart("shelf-card", p => p.Put(ClinicItems.SecondCard with { Turn = -14 }, 830, 430, 230, Footing.Hanging));
        s.Apart("shelf-box", p => ControlRoom.CardBox(p, new SKRect(520, 400, 1080, 704)));
    }
}
