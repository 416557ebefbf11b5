using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level05;

public sealed partial class Level05Scene
{
    private void AtGuestDrawer()
    {
        var drawer = ZoomShot(32, Private(cabin, "desk drawer", 25, 99, 676, 662, 84, 130), GuestDrawer.Ground);
        var unlock = StepsIn(32, drawer);
        var drive = drawer.Collectable(PenDrive, GuestDrawer.Drive).Hidden();
        drive.Taken.Calls(script.OnpendriveCollect);
        var front = drawer.Part(GuestDrawer.Front);
        unlock.Drop(SmallKey, SKRectI.Create(480, 200, 300, 280)).Says(Line(56)).Sounds(HouseSounds.DrawerOpen)
            .Plays(0.9f, clip => clip.Show(drive).Vanish(front, 0.3f));
    }
}

/// <summary>The drawer of somebody else: paper clips, and an empty pen drive.</summary>
internal sealed class GuestDrawer() : CloseUp(ShipLight.Cabin)
{
    private static readonly GuestDrawer View = new();
    public static Painting Ground { get; } = View.Background("guest-drawer");
    public static Painting Drive { get; } = View.Part("guest-drawer-drive");
    public static Painting Front { get; } = View.Part("guest-drawer-front");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.DrawerGround(Whole, Material.Mahogany, new SKColor(92, 66, 108));
            foreach (var (x, y, turn) in new[] { (360f, 300f, 20f), (460, 560, -40), (900, 330, 70),
                (960, 560, 10), (700, 250, -10) })
                p.Put(new Prop(Finds.Paperclip) { Turn = turn }, x, y + 40, 80, Footing.Lying);
        });
        s.Apart("guest-drawer-drive", p => p.Put(ShipThings.PenDrive with { Turn = -14 }, 640, 540, 130, Footing.Lying));
        s.Apart("guest-drawer-front", p =>
        {
            p.Form(new SKRect(-20, -20, 1280, 900), Material.Mahogany.Lit(0.06f), 6);
            p.Panel(new SKRect(60, 70, 1200, 790), Material.Mahogany.Lit(0.1f), 18);
            p.Keyhole(630, 330, 70, Material.Brass);
            p.Handle(630, 600, 420, Material.Brass);
        });
    }
}
