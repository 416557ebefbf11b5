using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level04;

public sealed partial class Level04Scene
{
    private void AtBilliardTable(Place way)
    {
        var netInRoom = lounge.Part(AquariumLounge.TableNet);
        var corner = ZoomShot(25, way.Area("corner pocket", 560, 650, 420, 130), CornerPocket.Ground);
        var unhook = StepsIn(24, corner);
        var net = corner.Collectable(PocketNet, CornerPocket.Net).Hidden();
        var hung = corner.Part(CornerPocket.Net, CornerPocket.Net.Place.X, CornerPocket.Net.Place.Y - 16);
        var hooks = CornerPocket.Hooks.Select(hook => corner.Part(hook)).ToArray();
        var all = corner.Over(CornerPocket.Net);
        unhook.Click(all).Plays(1.2f, clip =>
        {
            for (var i = 0; i < hooks.Length; i++)
                clip.Vanish(hooks[i], i * 0.26f, i * 0.26f + 0.1f)
                    .Shift(hung, 0, -(4 * i + 4), i * 0.26f, i * 0.26f + 0.2f)
                    .At(i * 0.26f, Sound(HouseSounds.LockNotch).Play);
        }).Hides([all, hung, .. hooks]).Shows(net);
        net.Hides(netInRoom);
        way.Collectable(Cue, AquariumLounge.Cue);
    }
}

/// <summary>A corner of the billiard table. Its net hangs on four hooks.</summary>
internal sealed class CornerPocket() : CloseUp(HotelLight.Lounge)
{
    private static readonly CornerPocket View = new();
    private static readonly int[] Places = [450, 566, 694, 810];

    public static Painting Ground { get; } = View.Background("corner-pocket");
    public static Painting Net { get; } = View.Part("corner-pocket-net");
    public static IReadOnlyList<Painting> Hooks { get; } = [.. Places.Select(x => View.Part($"corner-pocket-hook-{x}"))];

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Shape(Whole, HotelMaterials.NightWood.Lit(-0.1f));
            p.Form("M-20 -20L1280 -20L1280 240L-20 240Z", new(new(46, 148, 108), Grain.Cloth, 1, 0.8f), 4);
            p.Form(new SKRect(-20, 220, 1280, 420), HotelMaterials.Mahogany.Lit(0.14f), 26);
            p.Form(new SKRect(-20, 404, 1280, 520), HotelMaterials.Mahogany, 6);
            for (var x = 60f; x < 1260; x += 190)
                if (x is < 380 or > 860)
                    p.Engrave("game-icons:diamonds", x, 320, 40, HotelMaterials.Gold.Color.Lit(0.2f), 0, 1);
            using var hole = Paths.Parse("M400 240C410 180 850 180 860 240L846 400C780 440 480 440 414 400Z");
            p.Fill(hole, new(16, 14, 30));
            p.Hollow(hole, 30);
            p.Line(hole, HotelMaterials.Gold.Color.Lit(-0.1f), 14);
            p.Ball(220, 120, 64, new(new(236, 226, 204), Grain.None, Gloss: 0.6f));
            p.Ball(1010, 90, 64, new(new(206, 60, 56), Grain.None, Gloss: 0.6f));
        });
        s.Apart("corner-pocket-net", p => p.Put(HotelItems.PocketNet, 630, 830, 470, Footing.Hanging));
        foreach (var x in Places)
            s.Apart($"corner-pocket-hook-{x}", p =>
            {
                p.Ball(x, 372, 17, HotelMaterials.Gold);
                p.Strand($"M{x} 376C{x + 26} 396 {x + 16} 420 {x - 6} 412", HotelMaterials.Gold.Color, 10);
            });
    }
}
