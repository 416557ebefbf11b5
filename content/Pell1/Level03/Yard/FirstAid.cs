using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

public sealed partial class Level03Scene
{
    private void AtFirstAid()
    {
        var cupboard = ZoomShot(0, yard.Area("first-aid cupboard", 924, 324, 122, 150), FirstAid.Ground);
        var open = StepsIn(0, cupboard);
        var syringe = cupboard.Collectable(Syringe, FirstAid.Syringe, uses: 2).Hidden();
        var spirit = cupboard.Collectable(Spirit, FirstAid.Spirit).Hidden();
        var door = cupboard.Part(FirstAid.Door);
        open.Click(door).Sounds(HouseSounds.DoorOpen)
            .Plays(0.6f, clip => clip.Show(syringe).Show(spirit).Vanish(door));
    }
}

/// <summary>The white tin cupboard by the door: for people, and tonight for a lock.</summary>
internal sealed class FirstAid() : CloseUp(QuayLight.Yard)
{
    private static readonly Material Tin = Material.Painted.Of(new(226, 226, 216));
    private static readonly SKRect Body = new(220, 40, 1040, 820), Inside = Body.Shrink(36);

    private static readonly FirstAid View = new();
    public static Painting Ground { get; } = View.Background("first-aid");
    public static Painting Syringe { get; } = View.Part("first-aid-syringe");
    public static Painting Spirit { get; } = View.Part("first-aid-spirit");
    public static Painting Door { get; } = View.Part("first-aid-door");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Blocks(Whole, QuayMaterials.Brick, 230, 96, 13);
            p.Plate(Body, Tin, 14, 8);
            p.Shape(Inside, Tin.Lit(-0.3f), 6);
            p.Hollow(Inside, 44);
            p.Form(new SKRect(Inside.Left, 392, Inside.Right, 414), Tin.Lit(-0.05f), 2);
            Bandage(p, 400, 392, 126);
            Bandage(p, 540, 392, 96);
            p.Plate(new SKRect(660, 232, 900, 392), Tin.Lit(0.04f), 8, 4);
            p.Fill(new SKRect(764, 262, 796, 362), new(176, 50, 44), 3);
            p.Fill(new SKRect(730, 296, 830, 328), new(176, 50, 44), 3);
        });
        s.Apart("first-aid-syringe", p => p.Put(QuayProps.Syringe with { Turn = -12 }, 480, 690, 120, Footing.Lying));
        s.Apart("first-aid-spirit", p => p.Put(QuayProps.Spirit, 820, 776, 320));
        s.Apart("first-aid-door", p =>
        {
            p.Plate(Body.Shrink(10), Tin.Lit(0.04f), 12, 8);
            p.Panel(Body.Shrink(60), Tin.Lit(0.06f), 9);
            p.Fill(new SKRect(580, 250, 680, 610), new(176, 50, 44), 6);
            p.Fill(new SKRect(450, 380, 810, 480), new(176, 50, 44), 6);
            p.Worn(Body.Shrink(12), 12, new(128, 84, 66));
            p.Form(new SKRect(930, 396, 1070, 436), Material.Steel, 10);
            p.Ball(1000, 416, 26, Material.Steel.Lit(0.06f));
            QuayMaterials.Tag(p, 330, 210, -8, 4);
        });
    }

    /// <summary>A roll that stands on its end, its loose end pinned.</summary>
    private static void Bandage(Painter p, float x, float foot, float height)
    {
        var (gauze, top) = (Material.Linen.Of(new(236, 236, 228)), foot - height);
        p.Form($"M{x - 52} {top}L{x - 52} {foot - 12}C{x - 40} {foot + 2} {x + 40} {foot + 2} {x + 52} {foot - 12}"
            + $"L{x + 52} {top}Z",
            gauze, 4, 8, upright: true);
        for (var y = top + 26; y < foot - 16; y += 18)
            p.Line(Paths.Parse($"M{x - 50} {y}C{x - 36} {y + 11} {x + 36} {y + 11} {x + 50} {y}"),
                new SKColor(120, 126, 140).Fade(0.35f), 2.5f);
        foreach (var size in new[] { 52f, 34, 16 })
            using (var turn = Paths.Oval(new SKRect(x - size, top - size * 0.28f, x + size, top + size * 0.28f)))
            {
                p.Fill(turn, gauze.Color.Lit(0.1f));
                p.Line(turn, new SKColor(120, 126, 140).Fade(0.6f), 3);
            }
        p.Form($"M{x + 10} {top + 22}l10 4l0 38l-10 -3Z", Material.Steel, 2);
    }
}
