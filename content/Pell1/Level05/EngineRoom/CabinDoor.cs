using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level05;

public sealed partial class Level05Scene
{
    private void AtCabinDoor()
    {
        // It stays, for its keyhole is needed later.
        var door = ZoomShot(0, engineRoom.Area("cabin door", 1510, 336, 186, 454), CabinDoor.Ground).Stays();
        var unlock = StepsIn(0, door).Drop(CabinKey, SKRectI.Create(860, 380, 240, 260));
        door.Area("handwheel", 250, 260, 360, 360).Says("Pell_L5_Handwheel");
        var rag = door.Collectable(Rag, CabinDoor.Rag);
        rag.Taken.Calls(script.HintKey);
        var ajarInRoom = engineRoom.Part(EngineRoom.CabinDoorAjar).Hidden();
        engineRoom.FromAfar(1521, 501, width: 180, rag);
        var ajar = door.Part(CabinDoor.Ajar).Hidden();
        intoCabin = LeadsOn(door.Way("ajar", cabin, 716, 0, 540, 860), 0).Hidden();
        unlock.Says(Line(0)).Sounds(HouseSounds.KeyInLock).Plays(1, clip => clip.Appear(ajar, 0.4f))
            .Shows(ajarInRoom, intoCabin, LeadsOn(engineRoom.Way("into the cabin", cabin, 1510, 336, 186, 454), 0).Hidden())
            .Started.Calls(script.Hccopitkey_drag);
    }
}

/// <summary>The green door to the cabin: a wheel handle with a rag on it, and a big keyhole.</summary>
internal sealed class CabinDoor() : SmallSet(ShipLight.EngineRoom, centimetre: 14, above: 2, far: 150)
{
    private static readonly CabinDoor View = new();
    public static Painting Ground { get; } = View.Background("cabin-door");
    public static Painting Ajar { get; } = View.Part("cabin-door-ajar");
    public static Painting Rag { get; } = View.Part("cabin-door-rag");

    protected override void Build(Set set)
    {
        var green = Material.Painted.Of(new(84, 132, 94)) with { Carved = 1 };
        set.Shape(c =>
        {
            c.Upright(green, new(0, 0, -8), new(110, 80, 6), 0.6f);
            foreach (var (y, high) in new[] { (-44f, 60f), (43, 60) })
            {
                c.Upright(green.Lit(-0.28f), new(0, y, -5.5f), new(86, high, 2), 0.7f);
                c.Upright(green.Lit(0.06f), new(0, y, -4.6f), new(80, high - 5, 2.6f), 1.1f);
            }
        });
        set.Shape(c =>
        {
            using (c.At(-14.3f, 0.7f, 0))
            {
                c.Rod(Material.Brass, 2.4f, 2, 0, new(0, 0, -6), new(0, 0, 2));
                c.Ring(Material.Brass, new(0, 0, 1.6f), 12.4f, 1.25f);
                for (var i = 0; i < 3; i++)
                    using (c.At(0, 0, 1.6f, roll: i * 60 + 12))
                        c.Rod(Material.Brass.Lit(0.08f), 0.9f, 0.9f, 0, new(0, -12, 0), new(0, 12, 0));
                c.Ball(Material.Brass.Lit(0.1f), new(0, 0, 2.6f), new Vector3(3, 3, 2));
            }
            c.Block(Material.Brass.Lit(-0.06f), new(20.7f, 1.4f, -4), new(14, 25, 2.6f), 1.2f);
            c.Screws(20.7f, 1.4f, -2.6f, 10.4f, 21, 0.8f);
            using (c.At(20.7f, 3.4f, -2.8f))
            {
                c.Ring(Material.Brass.Lit(0.14f), default, 4.6f, 0.7f);
                c.Ball(Makings.Dark, new(0, -1, 0), new Vector3(2, 2, 0.7f));
                c.Cut(Makings.Dark, "M-0.9 -0.4L0.9 -0.4L1.9 4L-1.9 4Z", 1.2f, 0.2f);
            }
            using (c.At(20.7f, -6.6f, -2.4f, roll: 24, scale: 0.46f))
                c.Sign(Sign.Swallow, Makings.Glaze(new(74, 50, 44)));
        });
        set.Apart("cabin-door-rag", ShipThings.Rag.Sculpture!, -14.6f, 1.6f, 7, turn: -8, nod: 8, roll: -8, scale: 1.5f);
    }

    protected override void Air(Scenery s) => s.Apart("cabin-door-ajar", p =>
    {
        using var gap = Paths.Polygon(new(760, -20), new(1290, -20), new(1290, 900), new(760, 900));
        using (p.Inside(gap))
            p.Blurred(CabinRoom.Ground, -180, -330, 1.2f, 4);
        p.Shining(gap, 0.55f);
        p.Form(new SKRect(716, -20, 772, 900), Material.Painted.Of(new(84, 132, 94)), 8, upright: true);
        p.Later(q => q.Glow(1040, 420, 420, new(255, 190, 180), 0.25f));
    });
}
