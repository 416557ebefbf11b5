using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12;

public sealed partial class Level12Scene
{
    private ZoomShot AtLowerShelf()
    {
        var lower = ZoomShot(35, darkroom.Area("lower shelf", 1600, 540, 170, 280).Hidden(), LowerShelf.Ground);
        lower.Area("trumpet", 50, 350, 250, 380).Says("Pell_L12_Trumpet");
        lower.Area("bag of crisps", 940, 370, 240, 350).Says("Pell_L12_Crisps");
        var open = StepsIn(25, lower);
        var spring = lower.Collectable(Spring, LowerShelf.SpringInTheTin).Hidden();
        var clapper = lower.Collectable(Clapper, LowerShelf.ClapperInTheTin).Hidden().Below(spring);
        var tin = lower.Part(LowerShelf.BiscuitTin);
        open.Click(tin).Sounds(HouseSounds.MetalClang)
            .Plays(0.7f, clip => clip.Show(spring).Show(clapper).Vanish(tin));
        return lower;
    }
}

/// <summary>A biscuit tin between a trumpet and a bag of crisps.</summary>
internal sealed class LowerShelf() : CloseUp(LibraryLight.Darkroom)
{
    private static readonly Material Tin = new(new(60, 116, 150), Grain.None, Gloss: 0.4f);

    private static readonly LowerShelf View = new();
    public static Painting Ground { get; } = View.Background("lower-shelf");
    public static Painting ClapperInTheTin { get; } = View.Part("clapper-in-the-tin");
    public static Painting SpringInTheTin { get; } = View.Part("spring-in-the-tin");
    public static Painting BiscuitTin { get; } = View.Part("biscuit-tin");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            UpperShelf.Shelf(p);
            UpperShelf.Wool(p, 630, 740, 12);
            p.Put(new Prop(Finds.Trumpet) { Turn = -70 }, 190, 690, 130, Footing.Free);
            using (p.At(1060, 370, 7))
            {
                p.Form("M-104 0L104 0L96 40L112 330C60 350 -60 350 -112 330L-96 40Z",
                    new(new(232, 176, 60), Grain.Paper, 1, 0.5f, 0.3f), 10, 10);
                p.Engrave("game-icons:potato", 0, 190, 130, new(166, 60, 44), depth: 2);
            }
            var open = new SKRect(330, 340, 930, 730);
            p.Form(open, Tin, 40);
            p.Fill(open.Shrink(26), new(50, 34, 46), 26);
            p.Hollow(open.Shrink(26), 40, 26);
        });
        s.Apart("clapper-in-the-tin", p => p.Put(LibraryThings.Clapper with { Turn = 12 }, 760, 640, 170, Footing.Lying));
        s.Apart("spring-in-the-tin", p => p.Put(LibraryThings.Spring with { Turn = 64 }, 500, 650, 210, Footing.Lying));
        s.Apart("biscuit-tin", p =>
        {
            p.Plate(new SKRect(316, 326, 944, 744), Tin.Lit(0.1f), 44, 12);
            using (var border = Paths.Box(new SKRect(350, 360, 910, 710), 30))
                p.Line(border, new(246, 214, 140), 8);
            p.Engrave("game-icons:cookie", 630, 536, 230, new(246, 214, 140), depth: 3);
        });
    }
}
