/*
 * Sets up the car's bonnet, from the sand on its lid to the repaired engine, and paints its
 * close-up. AtBonnet lets the brush sweep the sand away, which opens the lid and uncovers the way
 * into the engine; AtEngine then returns the last step of the repair, and AtBonnet hangs the
 * closing of the bonnet on it. Bonnet paints the shut car as ground and lays the sand, the raised
 * lid, the fans and the caps over it as separate paintings. The small engine is the Engine set's
 * own sculpture, scaled down, so both views show the same parts.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level06;

public sealed partial class Level06Scene
{
    private ZoomShot AtBonnet(Place car)
    {
        var up = car.Part(StationRoom.OpenBonnet).Hidden();
        var steam = car.Part(StationRoom.Steam);
        var rises = steam.Object.Add<Animator>();
        // Entry has to match the name of the clip below. The steam thins to 0.8 by 1.6, half of
        // the loop, and thickens to 1 again, so the end of the loop meets its beginning without a
        // jump.
        rises.Entry = "rises";
        rises.Clip("rises", 3.2f).Looping().Fade(steam, 0.8f, until: 1.6f, ease: Ease.InOutSine)
            .Fade(steam, 1, ease: Ease.InOutSine);
        car.Area("lock on the mirror", 626, 632, 58, 60).Says(Line(15));

        var bonnet = ZoomShot(2, station.Area("bonnet", 430, 676, 170, 84), Bonnet.Ground);
        var sweep = StepsIn(1, bonnet);
        // All that is seen under the lid belongs to one hidden group, so the sweep can bring it in
        // at once. The new fan is hidden a second time for itself, or it would appear together
        // with the old one.
        var open = bonnet.Group("open").Hidden();
        open.Part(Bonnet.BonnetUp);
        var (oldFan, newFan) = (open.Part(Bonnet.OldFan), open.Part(Bonnet.NewFan).Hidden());
        var caps = open.Part(Bonnet.Caps);
        var sand = bonnet.Part(Bonnet.Sand);
        // The way to the engine stays hidden until the sweep is done, so the engine cannot be
        // reached through a shut lid.
        var engine = ZoomShot(3, bonnet.Area("engine", 270, 90, 780, 300).Hidden(), Engine.Ground);
        // The sand is gone at 0.6, and only then does the open lid appear. The sweep also shows
        // the raised bonnet on the car outside, to keep both views alike.
        sweep.Drop(Brush, SKRectI.Create(430, 390, 430, 250)).Says(Line(2)).Sounds(HouseSounds.Cloth)
            .Plays(1, clip => clip.Vanish(sand, 0.1f, 0.6f).Appear(open, 0.6f, 1)).Shows(engine, up);
        // It lies on the same rectangle as the bonnet's area in the station. When the repair ends,
        // that one is hidden and this one shown, so a click there brings a remark and no longer
        // the close-up.
        var cooled = car.Area("cool engine", 430, 676, 170, 84).Says("Pell_L6_EngineWell").Hidden();
        // The small fans and caps are handed over so that each step at the engine also changes
        // what is seen under the bonnet.
        AtEngine(engine, oldFan, newFan, caps).Hides(bonnet, steam, up).Shows(cooled);
        return bonnet;
    }
}

/// <summary>A chrome nose with two round lamps. There is sand in the catch.</summary>
internal sealed class Bonnet() : SmallSet(DesertLight.Noon, centimetre: 19, above: 24, far: 150)
{
    /// <summary>
    /// The height of the engine bay's tray when the lid is up. Tray, hinge, prop and small engine
    /// are all measured from it, so they rise and sink together.
    /// </summary>
    private const float Lid = 3;

    private static readonly Bonnet View = new();
    public static Painting Ground { get; } = View.Background("bonnet-close-up");
    public static Painting Sand { get; } = View.Part("bonnet-sand");
    public static Painting BonnetUp { get; } = View.Part("bonnet-up");
    public static Painting OldFan { get; } = View.Part("bonnet-old-fan");
    public static Painting NewFan { get; } = View.Part("bonnet-new-fan");
    public static Painting Caps { get; } = View.Part("bonnet-caps");

    protected override void Behind(Painter p) => DesertLand.Far(p, StationRoom.Ground, -1900, -1100, 2);

    protected override void Build(Set set)
    {
        var paint = DesertThings.Enamel(DesertCars.Turquoise);
        set.Shape(c =>
        {
            // Moves the whole front back by 8; it holds until the end of this sculpture.
            using var front = c.At(0, 0, -8);
            // The wings, the lid between them, and a nose with a wide mouth.
            foreach (var side in new[] { -1, 1 })
            {
                // The left wing is drawn first and joins nothing, hence 0; the right one passes 3.
                c.Rod(paint, 7, 8, side < 0 ? 0 : 3, new(side * 24, 10, -44), new(side * 24, 11, 0));
                c.Ball(paint, new(side * 24, 13, 4), new Vector3(8.6f, 9, 8), join: 3);
            }
            c.Block(paint, new(0, 20, -16), new(46, 26, 44), 5, join: 4);
            c.Ball(paint, new(0, 8.4f, -16), new Vector3(19, 4.4f, 24), join: 3);
            c.Block(Makings.Dark, new(0, 20, 7), new(30, 9, 3), 3);
            // Thirteen bars, 2.3 apart, from -13.8 to 13.8, so the grille stays centred in the
            // mouth.
            for (var i = 0; i < 13; i++)
                c.Rod(Material.Steel.Lit(0.2f), 0.7f, 0.7f, 0, new(-13.8f + i * 2.3f, 16, 9), new(-13.8f + i * 2.3f, 24, 9));
            // The rim of the mouth: the last point repeats the first to close the line.
            c.Bend(Material.Steel.Lit(0.2f), 1, 1, 0, new(-16, 20, 8.6f), new(-13, 15.4f, 9), new(0, 14.6f, 9.6f),
                new(13, 15.4f, 9), new(16, 20, 8.6f),
                new(13, 24.8f, 9), new(0, 25.4f, 9.6f), new(-13, 24.8f, 9), new(-16, 20, 8.6f));
            foreach (var side in new[] { -1, 1 })
                using (c.At(side * 24, 14, 11.4f, side * 6, 90))
                {
                    c.Turned(Material.Steel.Lit(0.25f), "M0 0L6.8 0L6.4 -2.6L5.4 -2L0 -2Z", 0.4f);
                    c.Turned(new(new(246, 206, 112), Grain.None, 1, 0, 1), "M0 -1L5.2 -1L5 -2.9L0 -3.3Z", 0.3f);
                    for (var i = -2; i <= 2; i++)          // ribbed glass
                        c.Rod(new(new(255, 234, 170), Grain.None, 1, 0, 1), 0.4f, 0.4f, 0, new(i * 1.8f, -3.5f, -5 + MathF.Abs(i)), new(i * 1.8f, -3.5f, 5 - MathF.Abs(i)));
                }
            c.Bend(Material.Steel.Lit(0.2f), 2.6f, 2.6f, 0, new(-34, 29, 4), new(-26, 29.6f, 12), new(0, 30, 14),
                new(26, 29.6f, 12), new(34, 29, 4));
            c.Block(DesertThings.Enamel(DesertCars.Cream), new(0, 30, 17), new(13, 5, 1.2f), 0.5f);
            c.Ring(DesertThings.Enamel(new(206, 62, 50)), new(0, 30, 17.8f), 1.3f, 0.5f);
            c.Cut(Material.Steel.Lit(0.3f), "M-4 11L4 11L3 14L-3 14Z", 20, 0.6f);                // the catch
            c.Bend(Material.Steel.Lit(0.3f), 0.8f, 0.5f, 0, new(0, 5.2f, 2), new(0, 3.2f, -8), new(0, 3.6f, -20));
            // Behind the lid, the windscreen.
            c.Block(paint, new(0, 16, -52), new(64, 22, 18), 5, join: 3);
            c.Block(Material.Steel.Lit(0.1f), new(0, 3, -46), new(50, 3, 3), 1);
            c.Block(new(new(150, 190, 200), Grain.None, 1, 0, 1), new(0, -8, -48), new(46, 22, 1.4f), 0.6f);
            c.Block(DesertThings.Enamel(DesertCars.Cream), new(0, -20, -58), new(54, 6, 26), 2.6f);
        });
        set.Apart("bonnet-up", new Sculpture(c =>
        {
            EngineBay(c, paint);
            // The frame sits on the hinge, and the lid's block runs from 0 to 40 in it, so the nod
            // of -66 swings the lid about its back edge.
            using (c.At(0, Lid - 1, -44, 0, -66))
            {
                c.Block(paint.Lit(-0.24f), new(0, 0, 20), new(42, 2.4f, 40), 1.2f);
                foreach (var x in new[] { -12f, 0, 12 })
                    c.Block(paint.Lit(-0.4f), new(x, 1.6f, 20), new(3, 1.2f, 34), 0.6f);
            }
            // The prop's upper end, at y -21, lies close to the raised lid, which is at about z
            // -34 there. Another angle for the lid needs another end for the prop.
            c.Rod(Material.Steel, 0.5f, 0.5f, 0, new(17, Lid - 2, -12), new(17, Lid - 24, -36));
            // Block, fans and caps must share this place and scale. They all use the engine's own
            // origin, so the fan, at x -19.5 there, comes to -8.2 here, in front of the cooler.
            using (c.At(0, Lid - 1, -22, scale: 0.42f))
                c.Put(Engine.Block);
        }), 0, 0, 0);
        // Kept out of bonnet-up, because the steps in AtEngine hide and show these one by one.
        set.Apart("bonnet-old-fan", Engine.OldFanInPlace, 0, Lid - 1, -22, scale: 0.42f);
        set.Apart("bonnet-new-fan", Engine.NewFanInPlace, 0, Lid - 1, -22, scale: 0.42f);
        set.Apart("bonnet-caps", Engine.Caps, 0, Lid - 1, -22, scale: 0.42f);
    }

    /// <summary>Dust of the desert over the whole lid, and somebody's finger was here.</summary>
    protected override void Air(Scenery s) => s.Apart("bonnet-sand", p =>
    {
        SKColor sand = new(238, 206, 150);
        using var lid = Paths.Parse("M414 226C470 196 540 214 630 200C720 214 800 194 846 226C866 320 904 380 906 470C912 560 850 540 806 580C740 566 700 604 630 586C560 606 520 566 452 580C404 540 350 560 354 470C356 380 396 320 414 226Z");
        p.SoftFill(lid, sand.Fade(0.84f), 13);
        var dice = p.Dice(lid.Bounds);
        // Nine ripples, 32 apart. Each starts 5 further left and ends 5 further right than the one
        // above, as the lid widens: the first runs from 440 to 820, the last from 400 to 860.
        for (var i = 0; i < 9; i++)          // ripples
            p.SoftLine(Paths.Parse($"M{440 - i * 5} {262 + i * 32}Q{560 + i % 3 * 30} {240 + i * 32} {640} {262 + i * 33}T{820 + i * 5} {258 + i * 32}"),
                (i % 2 == 0 ? sand.Lit(0.3f) : sand.Lit(-0.2f)).Fade(0.6f), 6, 3);
        for (var i = 0; i < 520; i++)
            p.Fill(Paths.Circle(dice.Between(336, 924), dice.Between(212, 606), dice.Between(0.8f, 2.6f)), sand.Lit(dice.Between(-0.3f, 0.3f)));
        foreach (var drawn in new[] { "M560 320L562 364", "M706 320L704 364", "M520 424C570 500 696 500 746 424" })
            using (var finger = Paths.Parse(drawn))
            {
                // The order matters: the pale stroke of 25 comes first and the narrower one of 18,
                // in the car's own colour, over it. That leaves a rim of 3.5 on each side, like
                // sand pushed up by a finger.
                p.Line(finger, sand.Lit(0.3f), 25);
                p.Line(finger, DesertCars.Turquoise.Lit(0.06f), 18);
            }
    });

    /// <summary>What lies before the engine: hoses, a horn, water for the windscreen, and forty years of oil.</summary>
    private static void EngineBay(Clay c, Material paint)
    {
        // The tray is 3 thick about Lid, so its top is at 1.5. This level of 1.6 lies just below
        // it, and what stands on it sinks in a little and shows no gap.
        const float floor = Lid - 1.4f;
        Material rubber = MachineParts.Rubber.Lit(0.16f), steel = Material.Steel;
        c.Block(Material.Iron.Lit(0.05f), new(0, Lid, -26), new(39, 3, 37), 2);
        c.Block(paint.Lit(-0.2f), new(0, floor - 0.6f, -8.2f), new(41, 2.6f, 2.2f), 0.9f);
        foreach (var side in new[] { -1, 1 })
            c.Block(paint.Lit(-0.26f), new(side * 19.8f, floor - 0.6f, -25), new(2, 2.6f, 35), 0.8f);
        foreach (var (x, z, size) in new[] { (-3f, -11.4f, 2.6f), (0.6f, -12.6f, 1.7f), (6, -10.6f, 1.2f) })
            c.Ball(new(new(38, 28, 34), Grain.None, 1, 0, 0.9f), new(x, floor, z), new Vector3(size * 1.3f, 0.16f, size * 0.7f));
        c.Bend(rubber, 0.9f, 0.9f, 0, new(-17, floor - 3, -21), new(-16, floor - 0.8f, -15), new(-9, floor - 0.8f, -13.4f), new(2, floor - 0.8f, -15),
            new(8, floor - 2, -19));
        c.Bend(Makings.Glaze(new(206, 74, 58)), 0.45f, 0.45f, 0, new(18, floor - 1, -20), new(15, floor - 0.5f, -14), new(8, floor - 0.5f, -13),
            new(3, floor - 2, -18));
        foreach (var x in new[] { -13f, -1 })
            c.Ball(steel, new(x, floor - 0.8f, -13.9f), new Vector3(0.6f, 1.3f, 1.3f));
        using (c.At(-14, floor - 1.6f, -10.6f, -60, 90))                     // the horn
        {
            c.Turned(Material.Brass, "M0 2L0.8 2L1 -1.6L2.6 -4.4L2.2 -4.4L0.6 -1.4L0 -1.4Z", 0.2f);
            c.Ball(Makings.Dark, new(0, 2.6f, 0), 1.3f);
        }
        using (c.At(13.4f, floor, -11.4f))
        {
            c.Turned(Makings.Glaze(new(120, 186, 216)), "M0 0L2.4 0L2.4 -3.6L1 -4.6L0 -4.6Z", 0.4f);
            c.Turned(Makings.Glaze(new(236, 196, 84)), "M0 -4.4L1.2 -4.4L1.2 -5.6L0 -5.6Z", 0.2f);
        }
    }
}
