/*
 * Wires and paints the small table where the coffee is drunk. AtSmallTable keeps the cup and the
 * close-up hidden until PourCoffee shows them. A click on the full cup then fades it, brings in
 * the washed one and puts a waiting line on the door, and taking the washed cup opens the way to
 * breakfast. SmallTable paints the window behind, models the table, and adds the cups and steam as
 * separate parts.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level10;

public sealed partial class Level10Scene
{
    /// <summary>Nothing to do but drink. The rain goes on.</summary>
    private void AtSmallTable()
    {
        var cup = bedroom.Group("cup on the small table").Hidden();
        // Lies on the door's rectangle. It is shown once the coffee is drunk and hidden when the
        // washed cup is taken, in the same step that shows toBreakfast.
        var cupFirst = bedroom.Area("door that waits for the cup", 1684, 200, 148, 660).Says("Pell_L10_CupFirst").Hidden();
        var table = ZoomShot(8, bedroom.Area("small table", 1290, 660, 160, 190).Hidden(), SmallTable.Ground);
        var drink = StepsIn(21, table);
        Rain(table.Framed("window", SKRectI.Create(130, 0, 1000, 540)));
        table.Area("car in the rain", 130, 0, 1000, 540).Says(Line(9));
        table.Area("napkin", 160, 655, 240, 130).Says("Pell_L10_PaperNapkin");
        table.Area("rose", 860, 600, 230, 130).Says("Pell_L10_Rose");
        var steam = table.Part(SmallTable.Steam);
        var full = table.Part(SmallTable.FullCup);
        // Hidden until the drinking clip brings it in, so it can't be taken before the coffee is
        // drunk.
        var washed = table.Collectable(WashedCup, SmallTable.WashedCup).Hidden().Shows(toBreakfast).Hides(cupFirst);
        washed.Taken.Says("Pell_L10_CupWashed");
        cup.FromAfar(1278, 631, width: 198, full, washed);
        // Coffee and steam are gone by 0.8 and the washed cup comes from 3 to 3.8, so for about
        // two seconds the saucer stands empty.
        drink.Click(full)
            .Plays(4, clip => clip.Fade(full, 0, 0.2f, 0.8f).Fade(steam, 0, 0.2f, 0.6f).Appear(washed, 3, 3.8f))
            .Hides(full, steam).Shows(cupFirst).Completed.Says(Line(12));

        // Comes last because it needs the cup and table made above.
        PourCoffee(cup, table);
    }
}

/// <summary>A cup before a wet window. There is nothing to do here but drink.</summary>
internal sealed class SmallTable() : SmallSet(PensionLight.Bedroom, centimetre: 12, above: 19, far: 190)
{
    /// <summary>
    /// Has to stay above the paintings: static initialisers run from top to bottom, and each of
    /// those calls View.
    /// </summary>
    private static readonly SmallTable View = new();
    public static Painting Ground { get; } = View.Background("small-table");
    public static Painting FullCup { get; } = View.Part("small-table-full");
    public static Painting Steam { get; } = View.Part("small-table-steam");
    public static Painting WashedCup { get; } = View.Part("small-table-washed");

    protected override void Behind(Painter p)
    {
        // The rain and the car area in AtSmallTable repeat this window's sides and lower edge (130
        // to 1130, down to 540), so move them together.
        var window = new SKRect(130, -30, 1130, 540);
        p.Papered(Whole, PensionLight.Mustard, 230);
        // A negative shrink widens the rectangle by 46. The street is painted over its middle, and
        // what is left is the frame.
        p.Form(window.Shrink(-46), PensionLight.Navy.Lit(0.1f), 10);
        BedroomRoom.WetStreet(p, window);
        p.Shining(Paths.Box(window));
        p.Form(new SKRect(610, -30, 650, 540), PensionLight.Navy.Lit(0.06f), 5, upright: true);
        p.Form(new SKRect(60, 540, 1200, 592), PensionLight.Navy.Lit(0.16f), 8);
    }

    protected override void Build(Set set)
    {
        const float top = 27;
        set.Shape(c =>
        {
            using var table = c.At(0, top, 0);
            c.Turned(PensionLight.Wood.Lit(0.2f), "M0 0L46 0L47.4 1.6L46 4.6L0 4.6Z", 1);
            c.Turned(PensionLight.DarkWood.Lit(0.2f), "M0 4L41 4L39 9L0 9Z", 1);
        });
        set.Put(BedroomFurniture.Saucer, 1, top, 0);
        set.Put(Set.Lying(Finds.Rose, 62), 31, top - 0.4f, 0, scale: 0.8f);
        set.Shape(c =>                                                           // the napkin that came with it
        {
            using var napkin = c.At(-31, top, 4, 24);
            c.Block(Cloth(new(196, 74, 76)), new(0, -0.6f, 0), new(17, 1.2f, 13), 0.5f);
            c.Block(Cloth(new(214, 96, 92)), new(-1, -1.6f, 1), new(14, 1.2f, 10), 0.5f);
        });
    }

    protected override void Air(Scenery s)
    {
        // Same place and size as the washed cup below, so one takes the other's spot on the
        // saucer.
        s.Apart("small-table-full", p => p.Put(PensionThings.FullCup, 656, 744, 280));
        s.Apart("small-table-steam", p => p.Later(q =>
        {
            foreach (var (x, y, size) in new[] { (610f, 424f, 52f), (650, 366, 66), (606, 300, 60), (652, 236, 46) })
                q.Glow(x, y, size, new(236, 226, 240), 0.32f);
        }));
        s.Apart("small-table-washed", p => p.Put(PensionThings.WashedCup, 656, 744, 280));
    }
}
