using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Level08.GardenMaterials;

namespace BrindleCove.Content.Pell1.Level08;

/// <summary>
/// Half a motor bicycle, half a winch: it drills holes for trees, or it pulls. Drawn in a field of 1000 × 680, part by part,
/// since it has
/// lost most of them.
/// </summary>
internal static class GardenMotor
{
    private static readonly Material Paint = Enamel(new(64, 134, 122));

    /// <summary>Where its parts go: a thing dropped there finds its place.</summary>
    public static readonly SKRect Fork = new(80, 340, 390, 660), Exhaust = new(470, 560, 1000, 670),
        Chain = new(600, 420, 860, 590), Plug = new(480, 200, 640, 350), Key = new(350, 190, 470, 310);

    /// <summary>All that has stayed.</summary>
    public static void Body(Painter p)
    {
        using (var ground = Paths.Oval(new SKRect(150, 620, 980, 690)))
            p.SoftFill(ground, Tone.Shade.Fade(0.55f), 14);
        p.Put(TunnelThings.FrontWheel, 800, 662, 284, Footing.Free);
        p.Strand("M340 262L640 486L800 520", Paint.Color, 26);
        p.Strand("M360 240L690 292L800 520", Paint.Color.Lit(0.08f), 22);
        p.Strand("M316 176L350 250L236 520", Chrome.Color, 19);
        p.Strand("M200 176C240 150 300 160 322 180L352 150", Chrome.Color, 15);
        p.Form(Paths.Rect(170, 160, 72, 30), Rubber, 12);
        p.Ball(236, 520, 17, Material.Steel);
        Winch(p);
        Engine(p);
        p.Form("M596 232C640 210 720 214 772 236C788 250 780 276 752 280L628 272C600 268 588 250 596 232Z",
            Material.Leather.Of(new(150, 84, 52)), 5, 6);
        p.Strand("M690 278L700 330", Material.Steel.Color, 15);
        p.Form("M300 208C310 170 250 130 214 116L196 140C240 160 270 190 280 220Z", Material.Brass, 4, 4);
        using (var bell = Paths.Oval(Paths.Rect(176, 96, 48, 56)))
            p.Form(bell, Material.Brass.Lit(0.2f), 6);
        using (var dash = Paths.Circle(410, 250, 46))
            p.Form(dash, Material.Brass.Lit(-0.1f), 5, 5);
        p.Keyhole(410, 250, 24, Material.Steel);
    }

    private static void Engine(Painter p)
    {
        p.Form(Paths.Rect(462, 380, 190, 150), Material.Iron.Of(new(108, 116, 132)), 24);
        for (var i = 0; i < 7; i++)
            p.Form(Paths.Rect(482 - i % 2 * 6, 300 + i * 14, 150 + i % 2 * 12, 9), Material.Steel.Lit(0.05f), 4);
        p.Form(Paths.Rect(500, 286, 112, 22), Material.Iron.Lit(0.2f), 6);
        using (var hole = Paths.Oval(Paths.Rect(540, 276, 34, 18)))
        {
            p.Fill(hole, Tone.Shade);
            p.Raise(hole, 4);
        }
        p.MetalRing(640, 490, 42, 24, Material.Steel);
        p.Ball(520, 462, 30, Material.Brass);
        p.Swallow(520, 462, 32, Material.Brass.Color.Lit(-0.6f), 1);
        foreach (var y in new[] { 468f, 530 })
            p.Strand($"M640 {y - 18}L800 {y - 2}", new(96, 78, 70), 11);
    }

    /// <summary>A drum for a rope, and the lever's plate with its two signs.</summary>
    private static void Winch(Painter p)
    {
        p.Form(Paths.Rect(850, 296, 134, 150), Enamel(new(238, 226, 190)), 12);
        p.Cut("drill", 884, 336, 52, new(70, 58, 66), 1);
        p.Cut("fishing-hook", 952, 336, 52, new(70, 58, 66), 1);
        p.Fill(Paths.Rect(870, 404, 96, 15), Tone.Shade.Fade(0.8f), 7);
        p.Form(Paths.Rect(880, 442, 92, 60), Material.Iron.Lit(0.1f), 8);
        for (var x = 892; x < 962; x += 11)
            p.Strand($"M{x} 446L{x + 4} 498", Hemp.Color.Lit(-0.1f), 8);
    }

    public static void FrontWheel(Painter p)
    {
        p.Put(TunnelThings.FrontWheel, 236, 662, 284, Footing.Free);
        p.Strand("M300 368L236 520", Chrome.Color, 17);
        p.Nut(236, 520, 19, Material.Steel);
    }

    public static void ExhaustPipe(Painter p) => p.PutAt(TunnelThings.ExhaustPipe, 740, 660, 14.4f, Footing.Free);

    /// <summary>Greased, the chain shines.</summary>
    public static void GreasedChain(Painter p)
    {
        foreach (var y in new[] { 450f, 513 })
        {
            p.Strand($"M640 {y}L800 {y + 16}", new(236, 176, 76), 13);
            for (var x = 648; x < 800; x += 15)
                p.Ball(x, y + (x - 640) * 0.1f, 4.4f, Chrome);
        }
    }

    public static void SparkPlug(Painter p) => p.Put(TunnelThings.SparkPlug, 557, 300, 96, Footing.Free);

    public static void HornBall(Painter p) =>
        p.Put(new Prop(TunnelThings.HornBall) { Turn = 14 }, 300, 450, 112, Footing.Hanging);

    public static void Wedge(Painter p) => p.Form("M560 660L668 660L668 604Z", Ash.Of(new(196, 96, 66)), 5, 5);

    /// <param name="pulls">It points at the hook, else at the drill.</param>
    public static void Lever(Painter p, bool pulls)
    {
        var x = pulls ? 950 : 886;
        p.Strand($"M918 448L{x} 392", Material.Steel.Color, 15);
        p.Ball(x, 384, 25, Enamel(new(206, 54, 48)));
    }

    public static void TurnedKey(Painter p)
    {
        using var place = p.At(410, 250, 70, 0.62f);
        p.Put(new Prop(TunnelThings.MotorKey), -40, 50, 120, Footing.Lying);
    }

    public static void Tarpaulin(Painter p) => p.Drape("M110 668C70 560 130 380 180 240C200 120 300 90 400 150"
        + "C520 230 600 180 700 190C820 200 950 240 984 330C1010 460 1000 600 1016 668C900 690 800 640 700 672"
        + "C600 690 500 640 400 672C300 690 200 650 110 668Z",
        new Material(new(118, 138, 116), Grain.Cloth), 22, "M330 150C310 300 240 460 220 640", "M470 214C480 340 420 500 400 650",
        "M660 200C690 330 650 500 690 650", "M830 230C850 380 880 520 850 650", "M950 310C930 420 960 540 950 650");
}
