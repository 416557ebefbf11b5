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
        door.Collectable(Rag, CabinDoor.Rag).Taken.Calls(script.HintKey);
        var ajar = door.Part(CabinDoor.Ajar).Hidden();
        intoCabin = LeadsOn(door.Way("ajar", cabin, 716, 0, 540, 860), 0).Hidden();
        unlock.Says(Line(0)).Sounds(HouseSounds.KeyInLock).Plays(1, clip => clip.Appear(ajar, 0.4f))
            .Shows(intoCabin, LeadsOn(engineRoom.Way("into the cabin", cabin, 1510, 336, 186, 454), 0).Hidden())
            .Started.Calls(script.Hccopitkey_drag);
    }
}

/// <summary>The green door to the cabin: a wheel handle with a rag on it, and a big keyhole.</summary>
internal sealed class CabinDoor() : CloseUp(ShipLight.EngineRoom)
{
    private static readonly CabinDoor View = new();
    public static Painting Ground { get; } = View.Background("cabin-door");
    public static Painting Ajar { get; } = View.Part("cabin-door-ajar");
    public static Painting Rag { get; } = View.Part("cabin-door-rag");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            var green = Material.Painted.Of(new(82, 128, 92));
            p.Shape(Whole, green);
            p.Panel(new SKRect(60, 40, 1200, 320), green.Lit(0.06f), 16);
            p.Panel(new SKRect(60, 560, 1200, 900), green.Lit(0.06f), 16);
            p.Wheel(430, 440, 190, Material.Brass, 6);
            p.Plate(new SKRect(820, 300, 1020, 640), Material.Brass.Lit(-0.1f), 24, 9);
            p.Keyhole(920, 470, 70, Material.Brass);
            p.Swallow(920, 350, 60, new(84, 54, 34), 2);
        });
        s.Apart("cabin-door-rag", p => p.Put(ShipThings.Rag with { Turn = -8 }, 420, 620, 330, Footing.Hanging));
        s.Apart("cabin-door-ajar", p =>
        {
            using var gap = Paths.Polygon(new(760, -20), new(1290, -20), new(1290, 900), new(760, 900));
            p.Blend(gap, new SKPoint(0, 0), new SKPoint(0, 860), new(250, 186, 176), new(222, 150, 176), new(120, 84, 136));
            p.Shining(gap, 0.9f);
            p.Form(new SKRect(720, -20, 772, 900), Material.Painted.Of(new(82, 128, 92)), 6, upright: true);
            p.Later(q => q.Glow(1040, 420, 420, new(255, 190, 180), 0.3f));
        });
    }
}
