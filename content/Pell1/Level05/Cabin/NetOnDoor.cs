using BrindleCove.Content.Kit;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level05;

public sealed partial class Level05Scene
{
    private void AtNetOnDoor()
    {
        var door = ZoomShot(19, cabin.Area("cabin door from inside", 214, 340, 178, 450), NetOnDoor.Ground);
        LeadsOn(door.Way("back through the door", engineRoom, 80, 120, 400, 640), 0);
        toEngineRoom = LeadsOn(cabin.Way("into the engine room", engineRoom, 214, 340, 178, 450), 0).Hidden();
        door.Collectable(GlassBall, NetOnDoor.Ball).Shows(toEngineRoom);
        door.Part(NetOnDoor.Net).Object.Require<Image>().TakesHits = false;
    }
}

/// <summary>A net on the inside of the cabin door, and in it a ball of glass.</summary>
internal sealed class NetOnDoor() : CloseUp(ShipLight.Cabin)
{
    private static readonly NetOnDoor View = new();
    public static Painting Ground { get; } = View.Background("net-on-door");
    public static Painting Ball { get; } = View.Part("net-ball");
    public static Painting Net { get; } = View.Part("net");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            var green = Material.Painted.Of(new(82, 128, 92));
            p.Shape(Whole, green);
            p.Panel(new SKRect(420, 50, 1210, 820), green.Lit(0.06f), 18);
            using (var gap = Paths.Box(new SKRect(-10, -10, 330, 880)))
            {
                p.Blend(gap, new SKPoint(0, 0), new SKPoint(0, 860), new(250, 180, 130), new(176, 110, 84), new(40, 70, 92));
                p.Shining(gap, 0.7f);
            }
            p.Form(new SKRect(320, -20, 372, 900), green.Lit(-0.1f), 6, upright: true);
            p.Ball(830, 150, 22, Material.Brass);
        });
        s.Apart("net-ball", p => p.Put(ShipThings.GlassBall, 830, 640, 240, Footing.Free));
        s.Apart("net", p =>
        {
            for (var i = -4; i <= 4; i++)
            {
                p.Line(Paths.Parse($"M830 160C{830 + i * 56} 320 {830 + i * 60} 520 {830 + i * 22} 690"), new(206, 176, 124), 8);
                p.Line(Paths.Parse($"M{650 + i * 6} {440 + i * 52}"
                    + $"C760 {480 + i * 54} 900 {480 + i * 54} {1010 - i * 6} {440 + i * 52}"),
                    new(206, 176, 124), 8);
            }
        });
    }
}
