using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

public sealed partial class Level03Scene
{
    private void GrandfathersBag()
    {
        var emptyBag = yard.Part(YardRoom.OldBag).Hidden();
        emptyBag.Clicked.Calls(script.TextBag);
        script.EmptyBag = emptyBag;
        yard.Collectable(OldBag, YardRoom.OldBag);

        var panel = InnerPanel(0, OldBag, SheetPanel.Velvet);
        var open = StepsIn(1, panel);
        insideOfBag = panel.Part(BagPanel.Open).Hidden();
        var shut = panel.Part(BagPanel.Shut);
        open.Click(shut).Sounds(HouseSounds.LockOpens)
            .Plays(0.6f, clip => clip.Vanish(shut).Appear(insideOfBag)).Completed.Says(Line(55));
        var search = Search(2, "Hidden1", insideOfBag, InTheBag.Ground);
        EightThings(search, InTheBag.Things, Level03Paintings.BagIcons, ",1");
        search.Completed.Calls(script.HiddenObjectsCollectedBG1).Says(Line(8));
        script.HiddenManager1 = search.Manager;
    }
}

/// <summary>Grandfather's bag. Its clasp only looks locked.</summary>
internal sealed class BagPanel : ItemPanel
{
    private static readonly BagPanel View = new();
    public static Painting Open { get; } = View.Part("bag-panel-open");
    public static Painting Shut { get; } = View.Part("bag-panel-shut");

    protected override void Arrange(Scenery s)
    {
        s.Apart("bag-panel-open", p =>
        {
            var leather = Material.Leather.Of(new(146, 82, 48));
            p.Form("M210 300C300 210 960 210 1050 300L1090 760C900 830 360 830 170 760Z", leather, 12, 30);
            using (var mouth = Paths.Oval(new SKRect(230, 130, 1030, 470)))
            {
                p.Form(mouth, Material.Brass, 10, 12);
            }
            using var inside = Paths.Oval(new SKRect(256, 152, 1004, 446));
            p.Shape(inside, new(new(96, 62, 60), Grain.Cloth));
            using (p.Inside(inside))
                foreach (var (thing, x, y, height, turn) in new[] { (Finds.AlarmClock, 400f, 330f, 170f, -14f),
                    (Finds.Scarf, 560, 350, 200, 20), (Finds.TreasureMap, 730, 340, 190, -10), (Finds.Sock, 880, 330, 170, 14),
                    (Finds.Umbrella, 640, 250, 230, 68) })
                    p.Put(new Prop(thing) { Turn = turn }, x, y + height / 2, height, Footing.Lying);
            p.Hollow(inside, 50);
            QuayMaterials.Tag(p, 900, 560, 8, 4);
        });
        s.Apart("bag-panel-shut", p => p.Put(OldBagThings.Bag.Seen(8, 12), 630, 780, 620, Footing.Lying));
    }
}
