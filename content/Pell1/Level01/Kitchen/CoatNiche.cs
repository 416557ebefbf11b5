using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Game.Interface;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

public sealed partial class Level01Scene
{
    private ZoomShot AtCoatNiche()
    {
        var niche = ZoomShot(1, kitchen.ByMoon.Area("coat niche", 400, 240, 150, 420).Hidden(), CoatNiche.Ground);
        niche.Opened.Calls(script.BG1RackHasOpened);
        var lantern = niche.Collectable(DeadLantern, CoatNiche.Lantern).Hidden();
        var folded = niche.Part(CoatNiche.CoatOpen).Hidden();
        var coat = niche.Part(CoatNiche.CoatShut);
        StepsIn(1, niche).Click(coat).Sounds(HouseSounds.Cloth)
            .Plays(0.5f, clip => clip.Show(lantern).Vanish(coat).Appear(folded));
        return niche;
    }
}

/// <summary>The niche with Grandfather's heavy coat. Behind its left side something hangs from the belt.</summary>
internal sealed class CoatNiche() : CloseUp(HouseLight.Moonlight)
{
    private static readonly Material Wool = Material.Linen.Of(new(86, 84, 104)), Lining = Material.Velvet.Of(new(132, 72, 66));
    private static readonly Material Horn = new(new(120, 84, 60), Grain.None, Gloss: 0.4f);

    private static readonly CoatNiche View = new();
    public static Painting Ground { get; } = View.Background("coat-niche");
    /// <summary>The dead lantern on its peg.</summary>
    public static Painting Lantern { get; } = View.Part("coat-niche-lantern");
    /// <summary>The left side of the coat as it hides the lantern.</summary>
    public static Painting CoatShut { get; } = View.Part("coat-niche-coat-shut");
    /// <summary>The same side, folded back.</summary>
    public static Painting CoatOpen { get; } = View.Part("coat-niche-coat-open");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Planks(Whole, HouseMaterials.KitchenWood.Lit(-0.12f), 180, upright: true, length: 3000);
            p.Hollow(Whole, 110);
            Rail(p);
            p.Drape("M420 190C520 120 800 120 900 190L960 900L360 900Z", Lining, 26, "M560 260C540 500 520 700 520 900",
                "M640 240C640 500 630 700 630 900", "M470 300C450 500 430 700 420 900");
            p.Drape("M660 130C760 130 850 150 900 186C960 330 1000 620 1010 900L690 900C700 620 690 360 660 130Z", Wool, 30,
                "M860 300C880 520 900 720 900 900", "M770 260C790 520 800 700 796 900", "M930 340C950 540 970 740 970 900");
            p.Drape("M900 186C980 220 1030 420 1050 700L960 730C940 520 920 380 880 280Z", Wool.Lit(0.06f), 18,
                "M950 300C980 420 1000 560 1000 700");
            p.Form("M760 560L900 540L906 590L764 612Z", Wool.Lit(0.1f), 3, 8);
            for (var i = 0; i < 4; i++)
                p.Button(736, 320 + i * 150, 22, Horn);
            Collar(p);
        });
        s.Apart("coat-niche-lantern", p =>
        {
            p.Strand("M556 330L556 420", Material.Leather.Color, 12);
            p.Knob(556, 328, 13);
            p.Put(Items.DeadLantern, 556, 650, 230, Footing.Hanging);
        });
        s.Apart("coat-niche-coat-shut", p =>
        {
            p.Drape("M670 130C560 130 470 150 420 186C360 330 320 620 310 900L716 900C700 620 690 360 670 130Z", Wool, 30,
                "M470 300C440 520 420 720 420 900", "M570 240C550 520 540 700 540 900", "M390 340C370 540 350 740 350 900",
                "M650 300C652 520 660 720 664 900");
            p.Form("M420 540L560 560L556 612L414 590Z", Wool.Lit(0.1f), 3, 8);
            Sleeve(p);
            Lapel(p, -1);
        });
        s.Apart("coat-niche-coat-open", p =>
        {
            p.Drape("M560 134C480 140 420 160 400 186C320 300 210 600 190 900L420 900C400 640 430 360 560 134Z",
                Lining.Lit(-0.1f), 24, "M420 260C330 460 290 700 280 900", "M480 220C400 460 370 700 360 900");
            Sleeve(p);
        });
    }

    private static void Rail(Painter p)
    {
        p.Moulding(new SKRect(-20, 60, 1280, 130), HouseMaterials.KitchenWood.Lit(0.1f));
        foreach (var x in new[] { 130f, 660, 1130 })
            p.Knob(x, 96, 24);
        p.Drape("M1096 96C1130 80 1170 90 1176 120C1200 260 1210 420 1190 560L1120 560C1090 420 1090 240 1096 96Z",
            Material.Linen.Of(new(150, 62, 58)), 16, "M1130 130C1120 300 1130 440 1140 560",
            "M1160 130C1170 300 1170 440 1166 560");
        for (var x = 1124; x < 1190; x += 9)
            p.Line(x, 560, x - 2, 590, new SKColor(150, 62, 58), 4);
    }

    private static void Sleeve(Painter p) =>
        p.Drape("M420 186C340 220 290 420 270 700L360 730C380 520 400 380 440 280Z", Wool.Lit(0.06f), 18,
            "M370 300C340 420 320 560 320 700");

    private static void Collar(Painter p)
    {
        using (var neck = Paths.Oval(new SKRect(570, 96, 750, 176)))
            p.Fill(neck, Lining.Color.Lit(-0.5f));
        Lapel(p, 1);
        p.Drape("M560 150C570 90 750 90 760 150C720 120 600 120 560 150Z", Wool.Lit(0.1f), 10);
    }

    private static void Lapel(Painter p, int side)
    {
        using (p.In(SKMatrix.CreateScale(side, 1, 664, 0)))
            p.Drape("M664 150C700 140 740 136 764 148C800 220 810 300 790 330L740 310L750 350C730 400 700 430 676 450"
                + "C668 330 664 240 664 150Z",
                Wool.Lit(0.12f), 14);
    }
}
