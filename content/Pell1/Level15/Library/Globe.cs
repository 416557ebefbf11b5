using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level15;

public sealed partial class Level15Scene
{
    private void AtGlobe()
    {
        var (open, shut) = (library.Part(LibraryRoom.GlobeOpen).Hidden(), library.Part(LibraryRoom.Globe));
        var globe = ZoomShot(12, library.Area("globe", 385, 620, 210, 310), GlobeView.Ground);
        var lift = StepsIn(1, globe);
        var lid = globe.Part(GlobeView.Open).Hidden();
        var gun = globe.Collectable(EmptyGun, GlobeView.Gun).Hidden();
        var north = globe.Part(GlobeView.North);
        lift.Click(north).Sounds(HouseSounds.DrawerOpen).Plays(0.8f, clip => clip.Show(gun).Shift(north, 0, 240, until: 0.7f).Vanish(north, 0.3f, 0.7f).Appear(lid, 0.2f, 0.6f)).Hides(shut).Shows(open).Started.Says(Line(19));
    }

    /// <summary>A gun, a nozzle and grease: only all three together are quiet.</summary>
    private void GreaseGunPanel()
    {
        var panel = Container(3, EmptyGun, LibraryPanels.Ground);
        var fill = StepsIn(6, panel, inOrder: true);
        var ready = Empties(EmptyGun, panel.Collectable(GreaseGun, LibraryPanels.GreaseGun).Hidden());
        var withNozzle = panel.Part(LibraryPanels.GunWithNozzle).Hidden();
        var bare = panel.Part(LibraryPanels.EmptyGun);
        fill.Drop(Nozzle, LibraryPanels.EmptyGun).Says(Line(20)).Sounds(HouseSounds.LockNotch).Plays(0.5f, clip => clip.Appear(withNozzle, until: 0.3f).Vanish(bare, 0.1f, 0.4f));
        fill.Drop(Grease, LibraryPanels.GunWithNozzle).Says(Line(60)).SaysFirst(Line(61)).Sounds(HouseSounds.WaterDrop).Plays(0.7f, clip => clip.Appear(ready, until: 0.4f).Vanish(withNozzle, 0.1f, 0.5f));
    }
}

/// <summary>It has a hinge at the equator.</summary>
internal sealed class GlobeView() : LibraryView(490, 740, centimetre: 13, above: 30, far: 170)
{
    private static readonly GlobeView View = new();
    public static Painting Ground { get; } = View.Background("globe");
    public static Painting Open { get; } = View.Part("lid-of-the-globe");
    public static Painting North { get; } = View.Part("globe-shut");
    public static Painting Gun { get; } = View.Part("grease-gun-on-velvet");

    protected override void Build(Set set)
    {
        const float foot = 76;
        set.Put(LibraryFurniture.GlobeStand, 0, foot, 0);
        set.Apart("lid-of-the-globe", LibraryFurniture.GlobeNorthOpen, 0, foot, 0);
        set.Shape(c =>
        {
            c.Block(Material.Velvet.Lit(0.16f), new(0, 17, 0), new(40, 3, 30), 1.4f);                           // a bed, made to measure
            foreach (var side in new[] { -1, 1 })
                c.Rod(Material.Velvet.Lit(0.26f), 1.1f, 1.1f, 0, new(-17, 15, side * 8), new(17, 15, side * 8));
        });
        set.Apart("grease-gun-on-velvet", LibraryThings.EmptyGun, 1, 16.6f, 1, turn: 12, scale: 1.05f);
        set.Apart("globe-shut", new(c =>
        {
            c.Put(LibraryFurniture.GlobeNorth);
            // Here be nobody.
            using (c.At(0, LibraryFurniture.GlobeMiddle, 0, turn: 8))
            using (c.At(0, 0, 0, nod: -14))
                c.Ball(LibraryThings.Gold, new(0, 0, 25.4f), new Vector3(1.3f, 1.3f, 0.8f));
        }), 0, foot, 0);
    }
}
