using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

public sealed partial class Level03Scene
{
    private void AtShortLeg()
    {
        var (diskInRoom, pageInRoom) = (printRoom.Part(PrintRoom.DiskUnderLeg), printRoom.Part(PrintRoom.PageUnderLeg).Hidden());
        var leg = ZoomShot(22, printRoom.Area("short leg", 680, 690, 180, 200), ShortLeg.Ground);
        var wedge = StepsIn(16, leg);
        var slip = wedge.Drop(LastPage, SKRectI.Create(400, 480, 460, 300));
        var held = leg.Part(ShortLeg.Disk);
        var freed = leg.Collectable(HardDisk, ShortLeg.Disk).Hidden().Hides(diskInRoom).Shows(pageInRoom);
        var page = leg.Part(ShortLeg.Page).Hidden();
        leg.Part(ShortLeg.Leg);
        slip.Says(Line(33)).Refuses(Line(35)).Sounds(HouseSounds.Paper)
            .Plays(0.6f, clip => clip.Appear(page)).Hides(held).Shows(freed)
            .Completed.Says("Pell_L3_Wedge");
    }
}

/// <summary>The press would wobble, if there weren't a hard disk under its table.</summary>
internal sealed class ShortLeg() : CloseUp(QuayLight.PrintRoom)
{
    private static readonly ShortLeg View = new();
    public static Painting Ground { get; } = View.Background("short-leg");
    public static Painting Disk { get; } = View.Part("short-leg-disk");
    public static Painting Page { get; } = View.Part("short-leg-page");
    public static Painting Leg { get; } = View.Part("short-leg-leg");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Planks(new SKRect(0, 0, 1260, 600), Material.Oak.Lit(-0.5f), 150, length: 1600);
            p.FloorGround(new SKRect(0, 560, 1260, 860), 260,
                (q, r) => q.Blocks(r, Material.Granite.Of(new(128, 112, 104)), 230, 130, 6), 1.5f);
            p.Form(new SKRect(-20, -20, 1280, 90), Material.Oak.Lit(-0.06f), 6);
        });
        s.Apart("short-leg-disk", p => p.Put(QuayProps.HardDisk, 630, 752, 150));
        s.Apart("short-leg-page", p =>
        {
            // Folded so often that it is as thick as the disk.
            p.Form("M462 706L474 642L790 638L802 706Z", Material.Parchment.Of(new(240, 232, 212)), 3, 10);
            for (var i = 0; i < 5; i++)
                p.Line(466 + i * 2, 698 - i * 10, 798 - i * 2, 698 - i * 10, new SKColor(120, 100, 90).Fade(0.6f), 3);
        });
        s.Apart("short-leg-leg", p =>
        {
            p.Form(new SKRect(510, 60, 750, 640), Material.Oak.Lit(-0.1f), 8, upright: true);
            p.Form(new SKRect(490, 590, 770, 650), Material.Oak, 12);
        });
    }
}
