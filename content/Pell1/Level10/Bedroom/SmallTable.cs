using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level10;

public sealed partial class Level10Scene
{
    /// <summary>Nothing to do but drink. The rain goes on.</summary>
    private void AtSmallTable()
    {
        var cup = bedroom.Group("cup on the small table").Hidden();
        var cupFirst = bedroom.Area("door that waits for the cup", 1684, 200, 148, 660).Says("Pell_L10_CupFirst").Hidden();
        var table = ZoomShot(8, bedroom.Area("small table", 1290, 660, 160, 190).Hidden(), SmallTable.Ground);
        var drink = StepsIn(21, table);
        Rain(table.Framed("window", SKRectI.Create(130, 0, 1000, 540)));
        table.Area("car in the rain", 130, 0, 1000, 540).Says(Line(9));
        var steam = table.Part(SmallTable.Steam);
        var full = table.Part(SmallTable.FullCup);
        var washed = table.Collectable(WashedCup, SmallTable.WashedCup).Hidden().Shows(toBreakfast).Hides(cupFirst);
        cup.FromAfar(1278, 631, width: 198, full, washed);
        drink.Click(full)
            .Plays(4, clip => clip.Fade(full, 0, 0.2f, 0.8f).Fade(steam, 0, 0.2f, 0.6f).Appear(washed, 3, 3.8f))
            .Hides(full, steam).Shows(cupFirst).Completed.Says(Line(12));

        PourCoffee(cup, table);
    }
}

/// <summary>A cup before a wet window. There is nothing to do here but drink.</summary>
internal sealed class SmallTable() : CloseUp(PensionLight.Bedroom)
{
    private static readonly SmallTable View = new();
    public static Painting Ground { get; } = View.Background("small-table");
    public static Painting FullCup { get; } = View.Part("small-table-full");
    public static Painting Steam { get; } = View.Part("small-table-steam");
    public static Painting WashedCup { get; } = View.Part("small-table-washed");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            var window = new SKRect(130, -30, 1130, 540);
            p.Papered(Whole, PensionLight.Mustard, 230);
            p.Form(window.Shrink(-46), PensionLight.Navy.Lit(0.1f), 10);
            BedroomRoom.WetStreet(p, window);
            p.Shining(Paths.Box(window));
            p.Form(new SKRect(610, -30, 650, 540), PensionLight.Navy.Lit(0.06f), 5, upright: true);
            p.Form(new SKRect(60, 540, 1200, 592), PensionLight.Navy.Lit(0.16f), 8);
            using var top = Paths.Oval(new SKRect(60, 610, 1200, 980));
            p.Form(top, PensionLight.Wood.Lit(0.16f), 12, 12);
            p.Ball(636, 728, 4, PensionLight.Wood);
            p.Form(Paths.Oval(new SKRect(430, 690, 850, 786)), PensionLight.China, 8, 8);
        });
        s.Apart("small-table-full", p => p.Put(PensionThings.FullCup, 656, 744, 280));
        s.Apart("small-table-steam", p => p.Later(q =>
        {
            foreach (var (x, y, size) in new[] { (610f, 424f, 52f), (650, 366, 66), (606, 300, 60), (652, 236, 46) })
                q.Glow(x, y, size, new(236, 226, 240), 0.32f);
        }));
        s.Apart("small-table-washed", p => p.Put(PensionThings.WashedCup, 656, 744, 280));
    }
}
