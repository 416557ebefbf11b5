using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level04;

public sealed partial class Level04Scene
{
    private void AtPipe()
    {
        var puddle = kitchen.Part(KitchenPassage.Puddle);
        var drop = Drips();
        var pipe = Zoom(17);
        var mends = StepsIn(16, pipe, inOrder: true);
        var drops = pipe.Group("drops");
        drops.Part(LeakingPipe.Wet);
        Falls(drops.Part(LeakingPipe.Drop), LeakingPipe.Fall, 1.4f);
        var ring = pipe.Part(LeakingPipe.Ring).Hidden();
        var loose = pipe.Part(LeakingPipe.Loose);
        var tight = pipe.Part(LeakingPipe.Tight).Hidden();
        var wrench = pipe.Part(LeakingPipe.Wrench).Hidden();
        mends.Drop(RubberRing, LeakingPipe.Joint).Says(Line(20)).Sounds(HouseSounds.Cloth).Plays(0.4f, clip => clip.Appear(ring));
        mends.Drop(Wrench, LeakingPipe.Joint).Says(Line(21)).SaysFirst(Line(20)).Sounds(HouseSounds.GearTurns)
            .Plays(1.6f, clip => clip.Appear(wrench, until: 0.2f).Vanish(loose, 0.4f, 0.9f).Appear(tight, 0.4f, 0.9f)
                .Fade(drops, 0, 0.9f, 1.2f).Vanish(wrench, 1.1f, 1.5f))
            .Hides(drops, pipe).ThenCloses().Started.Calls(script.BG3_StopWaterLeak);
        script.PipeIsDry.Hides(puddle, drop);
    }

    /// <summary>A drop every other second, into the puddle.</summary>
    private Thing Drips()
    {
        var drop = kitchen.Part(KitchenPassage.Drop, 882, 222);
        Falls(drop, 566, 2.2f);
        return drop;
    }

    /// <summary>It gathers, falls, and gathers again.</summary>
    private void Falls(Thing drop, int depth, float seconds)
    {
        var falls = drop.Object.Add<Animator>();
        falls.Entry = "falls";
        var ground = 0.6f + MathF.Sqrt(depth / 566f) * 0.7f;
        falls.Clip("falls", seconds).Looping().Fade(drop, 0, until: 0).Shift(drop, 0, 0, until: 0)
            .Fade(drop, 1, 0.2f, 0.5f).Shift(drop, 0, -depth, 0.6f, ground, Ease.InQuad)
            .Fade(drop, 0, ground, ground + 0.02f).At(ground, Sound(HouseSounds.WaterDrop).Play);
    }
}

/// <summary>A joint without its rubber ring. Below it hangs the switch of the dumb waiter.</summary>
internal sealed class LeakingPipe() : CloseUp(HotelLight.Kitchen)
{
    private static readonly LeakingPipe View = new();
    public static Painting Ground { get; } = View.Background("leaking-pipe");
    public static Painting Ring { get; } = View.Part("leaking-pipe-ring");
    public static Painting Loose { get; } = View.Part("leaking-pipe-loose");
    public static Painting Tight { get; } = View.Part("leaking-pipe-tight");
    public static Painting Wet { get; } = View.Part("leaking-pipe-wet");

    /// <summary>As it hangs at the joint. It falls onto the switch.</summary>
    public static Painting Drop { get; } = View.Part("leaking-pipe-drop");
    public const int Fall = 190;

    public static Painting Wrench { get; } = View.Part("leaking-pipe-wrench");

    public static readonly SKRectI Joint = SKRectI.Create(470, 200, 320, 340);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Blocks(Whole.Shrink(-20), HotelMaterials.CreamTile, 230, 165, 8, 0.5f, 0.1f, 8);
            p.Pipe(-40, 360, 560, 360, 150, Material.Copper);
            p.Pipe(700, 360, 1300, 360, 150, Material.Copper);
            p.Form(new SKRect(540, 316, 720, 404), Material.Copper.Lit(-0.3f), 8);
            p.Form(new SKRect(690, 262, 748, 458), Material.Brass, 14, upright: true);
            p.Plate(new SKRect(500, 690, 760, 900), Material.Iron.Lit(0.3f), 16, 6);
            p.Engrave("game-icons:power-lightning", 630, 780, 90, new(250, 206, 80), 0, 2);
        });
        s.Apart("leaking-pipe-ring",
            p => p.Form(new SKRect(646, 276, 690, 444), new(new(204, 62, 54), Grain.Leather, 0.7f, 0.4f, 0.15f),
                18, upright: true));
        s.Apart("leaking-pipe-loose", p => Nut(p, 400));
        s.Apart("leaking-pipe-tight", p => Nut(p, 520));
        s.Apart("leaking-pipe-drop", p =>
        {
            using var drop = Paths.Parse("M0 -50C16 -20 30 0 30 18C30 38 16 50 0 50C-16 50 -30 38 -30 18C-30 0 -16 -20 0 -50Z",
                606, 466, 0.8f);
            p.Form(drop, new(new(156, 200, 220), Grain.None, Gloss: 0.7f), 3, 4);
        });
        s.Apart("leaking-pipe-wet", p =>
        {
            using var wet = Paths.Parse("M520 688C560 700 700 700 742 688L742 720C700 740 560 740 520 720Z");
            p.Form(wet, new(new(156, 200, 220), Grain.None, Gloss: 0.5f), 3);
        });
        s.Apart("leaking-pipe-wrench", p => p.Put(HotelItems.Wrench with { Turn = -12 }, 630, 600, 520, Footing.Hanging));
    }

    private static void Nut(Painter p, float left)
    {
        var r = new SKRect(left, 244, left + 130, 476);
        p.Shadow(r, 14, radius: 10);
        p.Form(r, Material.Brass.Lit(0.04f), 10, upright: true);
        foreach (var y in new[] { 300f, 420 })
            p.Line(r.Left + 6, y, r.Right - 6, y, Material.Brass.Color.Lit(-0.6f), 6);
    }
}
