/*
 * Makes the pictures for the close views of the workbench: the bench itself as background, and
 * loose parts such as lids, the cord and the laptop. One private instance serves all of them, and
 * each static Painting is asked from it by a name. The same name has to be registered through
 * Apart, either in Build, which sets clay models on the bench, or in Air, which paints in picture
 * coordinates.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level05;

/// <summary>Things of the bar: relay, coin tin, cord and laptop.</summary>
internal sealed class ThingPanel() : SmallSet(ShipLight.EngineRoom, centimetre: 14, above: 54, far: 150)
{
    private static readonly Sculpture Plate = new Sculpture(c => c.Plate(0, 0)).Seen(0, 0);

    /// <summary>
    /// Has to stay above the paintings: static initialisers run in order, and each of those calls
    /// View at once, so below them it would still be null.
    /// </summary>
    private static readonly ThingPanel View = new();
    public static Painting Ground { get; } = View.Background("work-bench");
    public static Painting RelayLid { get; } = View.Part("relay-panel-lid");
    public static Painting TinOpen { get; } = View.Part("tin-panel-open");
    public static Painting TinCrank { get; } = View.Part("tin-panel-crank");
    public static Painting TinShut { get; } = View.Part("tin-panel-shut");
    public static Painting Cord { get; } = View.Part("cord-panel-cord");
    public static Painting ChargingSigns { get; } = View.Part("plate-panel-plate");
    public static Painting Laptop { get; } = View.Part("laptop-panel-laptop");
    public static Painting LaptopDrive { get; } = View.Part("laptop-panel-drive");
    public static Painting LaptopAnswer { get; } = View.Part("laptop-panel-answer");
    public static Painting LaptopScreen { get; } = View.Part("laptop-panel-screen");

    protected override void Build(Set set)
    {
        set.Boards(Material.Walnut.Of(new(116, 86, 74)), 0, 10, 0, 150, 110, 4, 6);
        // The cloth is 1.2 thick round y = 9.6, so its top is at 9. That is the height at which
        // the tools and the tins are put.
        set.Shape(c => c.Block(new(new(64, 84, 96), Grain.Cloth), new(0, 9.6f, 1), new(82, 1.2f, 58), 0.5f));
        set.Put(Finds.OilCan, -41, 9, -23, turn: 40, scale: 0.9f);
        set.Put(Finds.NutAndBolt, 42, 9, -24, turn: -30, scale: 0.6f);
        set.Put(Finds.TapeMeasure, 42, 9, 22, turn: -24, scale: 0.8f);
        set.Apart("tin-panel-shut", ShipThings.CoinTin.Sculpture!, 0, 9, 6, scale: 2.5f);
        // Modelled afresh at full size to match the shut tin: 16.4 * 2.5 is the 41 used here.
        set.Apart("tin-panel-open", new(c =>
        {
            var petrol = Makings.Glaze(new(70, 116, 128));
            c.Block(petrol, new(0, -13, 0), new(41, 26, 23), 3);
            // The hollow is 4 narrower and sits higher than the body, from -29 to -5 against -26
            // to 0. So it breaks through the top and leaves walls of 2 and a floor of 5.
            c.Block(Makings.Dark, new(0, -17, 0), new(37, 24, 19), 2, cut: true);
            using (c.At(0, -24, -12, nod: -64))
            {
                c.Block(petrol.Lit(0.2f), new(0, -8, 0), new(44, 25, 4), 2);
                c.Block(Makings.Dark, new(0, -8, 2), new(16, 2.6f, 1), 0.3f);
            }
        }), 0, 9, 6);
        // At y = -15 the crank is between the floor and the rim of the open tin, and z = 7 is
        // still inside its hollow.
        set.Apart("tin-panel-crank", ShipThings.Crank.Sculpture!, 1, -15, 7, nod: -58, roll: -8, scale: 1.5f);
        // The cord is modelled hanging, so it is tipped by 90 to lie on the cloth.
        set.Apart("cord-panel-cord", ShipThings.Cord.Sculpture!, 0, 7, 2, nod: -90, scale: 2.1f);
    }

    protected override void Air(Scenery s)
    {
        s.Apart("relay-panel-lid", p =>
        {
            // Lid, brass and badge share the centre 630, 430, where the charging plate is put as
            // well.
            p.Plate(new SKRect(170, 90, 1090, 770), ShipLight.Petrol.Lit(0.24f), 44, 14);
            p.Plate(new SKRect(330, 210, 930, 650), Material.Brass, 28, 8);
            p.Badge(Sign.Bolt, 630, 430, 370, Makings.Glaze(new(206, 138, 44)), Makings.Glaze(new(60, 52, 66)));
            foreach (var (x, y) in new[] { (230f, 150f), (1030, 150), (230, 710), (1030, 710) })
                p.Screw(x, y, 26, Material.Steel, x / 10);
        });
        s.Apart("plate-panel-plate", p => p.PutAt(Plate, 630, 430, 30, Footing.Lying));
        Laptops(s);
    }

    private static void Laptops(Scenery s)
    {
        s.Apart("laptop-panel-laptop", p =>
        {
            p.Sculpt((c, plan) =>
            {
                var shell = Makings.Glaze(new(150, 162, 190));
                plan.Slab(c, shell, new SKRect(206, 56, 1054, 606), -1, 2, 1.8f);
                // The recess has the same rectangle as the lit screen painted in
                // laptop-panel-screen; move both together or the picture slips off its frame.
                plan.Slab(c, Makings.Glaze(new(34, 58, 82)), new SKRect(260, 106, 1000, 560), 1, 8, 0.5f, cut: true);
                using (c.At(0, 27, 1))
                    c.Cut(shell.Lit(0.1f), "M-48 -9.6L48 -9.6L55 11L-55 11Z", 3, 1);
                c.Rod(Makings.Steel, 1.3f, 1.3f, 0, plan.At(300, 604, 2), plan.At(960, 604, 2));
                // Three rows of twelve keys, 68 apart across and 44 down. The remainder 11 marks
                // the last column, which is red.
                for (var i = 0; i < 36; i++)
                    plan.Slab(c, Makings.Glaze(i % 12 == 11 ? new(226, 96, 76) : new(64, 80, 112)), Paths.Rect(230 + i % 12 * 68, 640 + i / 12 * 44, 58, 36), 2, 3.8f, 0.6f);
                plan.Slab(c, Makings.Dark, new SKRect(90, 700, 176, 734), 2, 2.9f, 0.2f);
            });
            using var dent = Paths.Circle(968, 82, 24);          // it has been dropped
            p.SoftFill(dent, Tone.Shade.Fade(0.3f), 8);
        });
        s.Apart("laptop-panel-drive", p =>
        {
            // Clips the drive at x = 128, so its plug, on the right, is hidden as if it were in
            // the laptop. The answer drive is put without a clip and shows whole.
            using var outside = Paths.Box(new SKRect(0, 600, 128, 860));
            using (p.Inside(outside))
                p.Put(ShipThings.PenDrive, 98, 742, 50, Footing.Lying);
        });
        s.Apart("laptop-panel-answer", p => p.Put(ShipThings.Answer, 124, 752, 66, Footing.Lying));
        s.Apart("laptop-panel-screen", p =>
        {
            // The order matters: the blend covers the whole screen, so compass and question mark
            // have to come after it.
            using var screen = Paths.Box(new SKRect(260, 106, 1000, 560), 12);
            p.Blend(screen, new SKPoint(0, 106), new SKPoint(0, 560), new(48, 128, 148), new(26, 80, 104));
            p.Sketch(Sign.Compass, 630, 270, 210, new(180, 240, 240));
            p.Text("?", 630, 500, 120, new(255, 214, 140));
            p.Shining(screen, 0.85f);
        });
    }
}
