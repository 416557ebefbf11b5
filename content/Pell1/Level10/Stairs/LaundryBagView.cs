using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level10;

public sealed partial class Level10Scene
{
    private void AtLaundryBag()
    {
        var full = stairs.Part(StairsRoom.LaundryBag);
        var empty = stairs.Part(StairsRoom.LaundryBagEmpty).Hidden();
        var bag = ZoomShot(31, stairs.Area("laundry bag", 1250, 690, 250, 250), LaundryBagView.Ground);
        var open = StepsIn(25, bag);
        laundry = bag.Part(LaundryBagView.Open).Hidden();
        var shut = bag.Part(LaundryBagView.Shut);
        openBag = open.Drop(Shears, SKRectI.Create(440, 60, 400, 300)).Says(Line(41)).Sounds(PensionSounds.Snip)
            .Plays(0.9f, clip => clip.Vanish(shut, 0.3f).Appear(laundry, 0.3f)).Hides(full).Shows(empty);
        SearchLaundry();
    }
}

/// <summary>A grey sack, corded up. Something clanks inside.</summary>
internal sealed class LaundryBagView() : CloseUp(PensionLight.Stairs)
{
    private static readonly LaundryBagView View = new();
    public static Painting Ground { get; } = View.Background("laundry-bag-view");
    public static Painting Open { get; } = View.Part("laundry-open");
    public static Painting Shut { get; } = View.Part("laundry-shut");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Wainscot(new SKRect(0, -60, Width, 520), Material.Painted.Of(new(112, 36, 58)), 400);
            p.Planks(new SKRect(0, 510, Width, 900), PensionLight.DarkWood.Of(new(146, 78, 62)), 110);
        });
        s.Apart("laundry-open", p =>
        {
            StairsRoom.Sack(p, 630, 810, 4.2f, isOpen: true);
            p.Put(Furnishings.Shoe(0), 560, 346, 130, Footing.Lying);
            p.Put(Finds.Trumpet, 740, 390, 190, Footing.Lying);
        });
        s.Apart("laundry-shut", p => StairsRoom.Sack(p, 630, 810, 3.6f, isOpen: false));
    }
}
