/*
 * Paints the back of a mobile in three layers: the phone with its open bay, the battery, and the
 * lid that goes over both. One instance makes the three paintings, and Arrange draws each loose
 * layer under the same name as its painting. The hollow is drawn from Bay, so the public rectangle
 * and the picture agree.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Level04.Things;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level04.Panels;

/// <summary>The mobile that nobody has mended: from behind, and then lit.</summary>
internal sealed class MobilePanel : ItemPanel
{
    /// <summary>
    /// Has to stay above the paintings, because static initializers run from top to bottom and
    /// these call it.
    /// </summary>
    private static readonly MobilePanel View = new();

    public static Painting Ground { get; } = View.Background("mobile-panel");
    public static Painting Battery { get; } = View.Part("mobile-panel-battery", SKRectI.Create(530, 321, 208, 370));
    /// <summary>
    /// Leaves 4 around the lid, which is drawn from 440, 260 to 820, 790; a larger lid needs a
    /// larger rectangle.
    /// </summary>
    public static Painting Back { get; } = View.Part("mobile-panel-back", SKRectI.Create(436, 256, 388, 538));

    public static readonly SKRectI Bay = SKRectI.Create(490, 300, 280, 380);

    protected override void Arrange(Scenery s)
    {
        var body = new Material(new(70, 82, 116), Grain.None, Gloss: 0.3f);
        s.OnBack(p =>
        {
            p.VelvetGround(Whole, Velvet);
            p.Form(new SKRect(450, 30, 520, 160), new(new(44, 46, 66), Grain.None, Gloss: 0.4f), 24, upright: true);
            p.Shadow(new SKRect(420, 80, 840, 820), 18, radius: 80);
            p.Form(new SKRect(420, 80, 840, 820), body, 80);
            var bay = SKRect.Create(Bay.Left, Bay.Top, Bay.Width, Bay.Height);
            p.Fill(bay, new(34, 34, 52), 20);
            p.Hollow(bay, 40, 20);
            foreach (var x in new[] { 560f, 630, 700 })
                p.Form(Paths.Rect(x - 14, bay.Top + 10, 28, 30), Material.Brass, 5);
            p.Engrave("game-icons:battery-pack", 630, 520, 120, new(90, 96, 128), 0, 2);
        });
        s.Apart("mobile-panel-battery", p => p.Put(HotelItems.Battery, 630, 672, 350, Footing.Lying));
        s.Apart("mobile-panel-back", p =>
        {
            p.Form(new SKRect(440, 260, 820, 790), body.Lit(0.1f), 50);
            for (var i = 0; i < 5; i++)
                p.Line(560, 640 + i * 22, 700, 640 + i * 22, Tone.Shade.Fade(0.5f), 7);
            p.Form("M600 300L660 300L630 334Z", HotelMaterials.Enamel, 2);
        });
    }
}
