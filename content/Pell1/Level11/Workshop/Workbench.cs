using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level11;

public sealed partial class Level11Scene
{
    private void AtWorkbench()
    {
        var pulled = workshop.Part(WorkshopRoom.DrawerPulledOut).Hidden();
        var bench = ZoomShot(12, workshop.Area("workbench", 560, 690, 212, 96), Workbench.Ground);
        var pull = StepsIn(13, bench);
        var cup = bench.Collectable(SuctionCup, Workbench.DrawerCup).Hidden();
        var card = bench.Collectable(NightCard, Workbench.DrawerNightCard).Hidden();
        var drawer = bench.Part(Workbench.DrawerFront);
        pull.Click(drawer).Sounds(HouseSounds.DrawerOpen)
            .Plays(0.7f, clip => clip.Show(cup).Show(card).Vanish(drawer))
            .Shows(pulled);
    }
}

/// <summary>A drawer with a handle of bone.</summary>
internal sealed class Workbench() : CloseUp(MuseumLight.Workshop)
{
    private static readonly Workbench View = new();
    public static Painting Ground { get; } = View.Background("workbench");
    public static Painting DrawerCup { get; } = View.Part("drawer-cup");
    public static Painting DrawerNightCard { get; } = View.Part("drawer-night-card");
    public static Painting DrawerFront { get; } = View.Part("drawer-front");

    protected override void Arrange(Scenery s)
    {
        var wood = Material.Walnut.Of(new(140, 98, 62));
        s.OnBack(p =>
        {
            p.DrawerGround(Whole, wood, new SKColor(44, 86, 70));
            foreach (var (x, y, turn) in new[] { (300f, 240f, 20f), (980, 300, 70), (620, 200, -30) })
                p.Put(new Prop(Finds.Gear) { Turn = turn }, x, y + 40, 96, Footing.Lying);
        });
        s.Apart("drawer-cup", p => p.Put(new Prop(MuseumThings.SuctionCup) { Turn = -12 }, 420, 640, 330, Footing.Lying));
        s.Apart("drawer-night-card", p => p.Put(new Prop(MuseumThings.NightCard) { Turn = 9 }, 830, 640, 320, Footing.Lying));
        s.Apart("drawer-front", p =>
        {
            p.Form(new SKRect(-20, -20, 1280, 900), wood, 6);
            p.Panel(new SKRect(60, 70, 1200, 790), wood.Lit(0.1f), 18);
            foreach (var x in new[] { 430f, 830 })
                p.Ball(x, 430, 30, Material.Brass);
            p.Form(new SKRect(430, 400, 830, 462), new(new(238, 226, 200), Grain.None, Gloss: 0.4f), 30);
        });
    }
}
