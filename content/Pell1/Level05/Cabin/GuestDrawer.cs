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
internal sealed class GuestDrawer() : SmallSet(ShipLight.Cabin, centimetre: 17, above: 60, far: 120)
{
    private static readonly GuestDrawer View = new();
    public static Painting Ground { get; } = View.Background("guest-drawer");
    public static Painting Drive { get; } = View.Part("guest-drawer-drive");
    public static Painting Front { get; } = View.Part("guest-drawer-front");

    protected override void Build(Set set)
    {
        set.Box(Material.Mahogany.Lit(0.06f), 0, 9, 0, 62, 38, 11, 2, new(new(104, 76, 118), Grain.Cloth));
        foreach (var (x, z, roll) in new[] { (-22f, -10f, 20f), (-17, 8, -40), (18, -9, 70), (22, 9, 10),
            (4, -12, -10), (-6, -11, 44) })
            set.Put(Set.Lying(Finds.Paperclip, roll), x, 9, z, scale: 0.6f);
        set.Put(Finds.RubberStamp, 24, 9, 0, turn: 30, scale: 0.8f);
        set.Apart("guest-drawer-drive", Set.Lying(ShipThings.PenDrive, -14), 0, 9, 3, scale: 0.8f);
    }

    protected override void Air(Scenery s) => s.Apart("guest-drawer-front", p =>
    {
        p.Form(new SKRect(-20, -20, 1280, 900), Material.Mahogany.Lit(0.06f), 6);
        p.Panel(new SKRect(60, 70, 1200, 790), Material.Mahogany.Lit(0.1f), 18);
        p.Keyhole(630, 330, 70, Material.Brass);
        p.Handle(630, 600, 420, Material.Brass);
    });
}
