using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

public sealed partial class Level03Scene
{
    private void AtPianoLegs(ZoomShot seized)
    {
        var (piano, lifted) = (yard.Part(YardRoom.Piano), yard.Part(YardRoom.PianoInTheAir).Hidden());
        TapDecoration(lifted, ShakeEffect.ShakeRotation, QuaySounds.PianoHangs);
        var idle = yard.Area("lever of the empty hook", 440, 640, 120, 160).Says(Line(1));
        var lever = yard.Area("crane lever", 440, 640, 120, 160).Hidden();
        var legs = ZoomShot(1, yard.Area("piano before the door", 1060, 560, 410, 260), PianoLegs.Ground);
        legs.Area("hook", 580, 0, 120, 200).Says(Line(1));
        var strapped = legs.Part(PianoLegs.Strap).Hidden();
        StepsIn(2, legs).Drop(Strap, SKRectI.Create(180, 160, 900, 500)).Says(Line(0)).Refuses(Line(2)).Sounds(HouseSounds.Cloth)
            .Plays(0.7f, clip => clip.Appear(strapped)).Hides(legs, idle).Shows(lever).ThenCloses(1.2f);
        StepsOn(6, yard.Group("crane")).Click(lever).Sounds(QuaySounds.PianoRises)
            .Plays(2.6f, clip => clip.Vanish(piano, 0.2f, 1.4f).Appear(lifted, 1.2f, 2.4f))
            .Hides(lever).Shows(seized).Completed.Says(Line(3));
    }
}

/// <summary>A grand piano from near. Above it hangs an empty hook.</summary>
internal sealed class PianoLegs() : CloseUp(QuayLight.Yard)
{
    private static readonly PianoLegs View = new();
    public static Painting Ground { get; } = View.Background("piano-legs");
    public static Painting Strap { get; } = View.Part("piano-legs-strap");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Blocks(new SKRect(0, 0, 1260, 700), QuayMaterials.Brick.Lit(-0.14f), 170, 70, 10);
            Door(p);
            p.FloorGround(new SKRect(0, 690, 1260, 860), 260,
                (q, r) => q.Blocks(r, Material.Granite.Of(new(98, 106, 128)), 150, 90, 9, 0.5f, 0.2f, 20));
            p.Put(GrandPiano.Whole.Seen(-10, 8), 630, 806, 500);
            Hook(p, 640, 120);
        });
        s.Apart("piano-legs-strap", p =>
        {
            foreach (var x in new[] { 420f, 850 })
            {
                p.Strand($"M640 150L{x} 250", Material.Leather.Color.Lit(0.05f), 22);
                p.Form(Paths.Rect(x - 15, 236, 30, 280), Material.Leather.Lit(0.05f), 4, upright: true);
                p.Plate(Paths.Rect(x - 25, 330, 50, 44), Material.Brass, 6, 4);
            }
        });
    }

    /// <summary>The office door, as far as the piano lets it be seen.</summary>
    private static void Door(Painter p)
    {
        var door = new SKRect(350, -60, 910, 700);
        p.Plate(door.Shrink(-34), Material.Granite.Lit(-0.25f), 6, 8);
        p.Planks(door, Material.Painted.Of(new(54, 96, 108)), 140, upright: true, length: 3000);
        p.Hollow(door, 30);
    }

    private static void Hook(Painter p, float x, float y)
    {
        p.Strand($"M{x} -20L{x} {y - 60}", Material.Steel.Color, 14);
        p.Plate(Paths.Rect(x - 36, y - 90, 72, 70), new(new(206, 150, 62), Grain.Metal, 1, 0.4f, 0.3f), 12, 5);
        using var hook = Paths.Parse("M0 -22L0 16C30 22 34 60 0 62C-24 62 -34 44 -30 30", x, y);
        p.Line(hook, Tone.Shade.Fade(0.6f), 24);
        p.Line(hook, Material.Iron.Color.Lit(0.2f), 17);
        using (p.At(-2, -3))
            p.Line(hook, Material.Iron.Color.Lit(0.6f).Fade(0.7f), 4);
    }
}
