using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level10;

public sealed partial class Level10Scene
{
    private void AtWashstand()
    {
        var washstand = ZoomShot(0, bedroom.Area("washstand", 215, 460, 200, 360), Washstand.Ground);
        washstand.Area("white pot", 620, 214, 370, 300).Says("Pell_L10_WhitePot");
        var pull = StepsIn(38, washstand);
        washstand.Collectable(Carafe, Washstand.Carafe).Hides(bedroom.Part(BedroomRoom.CarafeOnTheWashstand));
        var handkerchief = washstand.Collectable(Handkerchief, Washstand.Handkerchief).Hidden();
        handkerchief.Taken.Calls(script.LookAtHandkerchief);
        var drawer = washstand.Part(Washstand.Drawer);
        pull.Click(drawer).Sounds(HouseSounds.DrawerOpen)
            .Plays(0.6f, clip => clip.Show(handkerchief).Vanish(drawer));
    }
}

/// <summary>A basin, a carafe, and a small drawer.</summary>
internal sealed class Washstand() : CloseUp(PensionLight.Bedroom)
{
    private static readonly Washstand View = new();
    public static Painting Ground { get; } = View.Background("washstand");
    public static Painting Carafe { get; } = View.Part("washstand-carafe");
    public static Painting Handkerchief { get; } = View.Part("washstand-handkerchief");
    public static Painting Drawer { get; } = View.Part("washstand-drawer");

    private static readonly SKRect Opening = new(720, 620, 1150, 810);

    protected override void Arrange(Scenery s)
    {
        var mint = PensionLight.Mint.Lit(0.1f);
        s.OnBack(p =>
        {
            p.Papered(Whole, PensionLight.Mustard, 230);
            p.Form(new SKRect(40, 540, 1220, 900), mint, 8);
            p.Form(new SKRect(10, 500, 1250, 552), new(new(240, 236, 228), Grain.Stone, 1, 0.3f, 0.2f), 12);
            p.Panel(new SKRect(110, 600, 640, 830), mint, 14);
            p.Fill(Opening, new(62, 84, 84), 6);
            p.Hollow(Opening, 44);
            p.Put(Crockery.LiddedBowl(new(226, 232, 236)), 800, 512, 300);
        });
        s.Apart("washstand-carafe", p => p.Put(PensionThings.Carafe, 260, 508, 380));
        s.Apart("washstand-handkerchief",
            p => p.Put(PensionThings.Handkerchief with { Turn = -4 }, 935, 796, 165, Footing.Lying));
        s.Apart("washstand-drawer", p =>
        {
            p.Fill(Opening.Shrink(-12), Tone.Shade.Fade(0.7f), 8);
            p.Panel(Opening.Shrink(-8), mint.Lit(0.12f), 16);
            p.Ball(Opening.MidX, Opening.MidY, 27, Material.Brass);
        });
    }
}
