using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Engine;

namespace BrindleCove.Content.Pell1.Level05;

public sealed partial class Level05Scene
{
    private void AtNetOnDoor()
    {
        var door = ZoomShot(19, cabin.Area("cabin door from inside", 214, 340, 178, 450), NetOnDoor.Ground);
        LeadsOn(door.Way("back through the door", engineRoom, 80, 120, 400, 640), 0);
        door.Area("cap", 1060, 90, 200, 150).Says(Line(121));
        toEngineRoom = LeadsOn(cabin.Way("into the engine room", engineRoom, 214, 340, 178, 330), 0).Hidden();
        var ball = door.Collectable(GlassBall, NetOnDoor.Ball).Shows(toEngineRoom);
        var net = door.Part(NetOnDoor.Net);
        net.Object.Require<Image>().TakesHits = false;
        cabin.FromAfar(172, 470, width: 202, ball, net);
    }
}

/// <summary>A net on the inside of the cabin door, and in it a ball of glass.</summary>
internal sealed class NetOnDoor() : SmallSet(ShipLight.Cabin, centimetre: 14, above: 2, far: 150)
{
    private static readonly NetOnDoor View = new();
    public static Painting Ground { get; } = View.Background("net-on-door");
    public static Painting Ball { get; } = View.Part("net-ball");
    public static Painting Net { get; } = View.Part("net");

    protected override void Behind(Painter p) => p.Beyond(EngineRoom.Ground, -1500, -560, 1.5f);

    protected override void Build(Set set)
    {
        var green = Material.Painted.Of(new(88, 136, 98)) with { Carved = 1 };
        set.Shape(c =>
        {
            c.Upright(green, new(28, 0, -9), new(100, 90, 6), 1.4f);
            c.Block(green.Lit(-0.28f), new(20, 0, -6.5f), new(66, 74, 2), 0.7f);
            c.Block(green.Lit(0.06f), new(20, 0, -5.6f), new(60, 68, 2.6f), 1.1f);
            foreach (var y in new[] { -22f, 22 })
                c.Rod(Material.Brass, 1.7f, 1.7f, 0, new(-21.4f, y - 5, -5), new(-21.4f, y + 5, -5));
            c.Bend(Material.Brass, 0.9f, 0.8f, 0, new(14.3f, -22, -4), new(14.3f, -22, 2), new(14.3f, -24, 4));
            using (c.At(14.3f, -22, -4, 0, 90))
                c.Turned(Material.Brass, "M0 0L3 0L2.4 -1.2L0 -1.2Z", 0.3f);
        });
        set.Put(Finds.Cap, 38, -14, -2, turn: -10);
        set.Apart("net-ball", ShipThings.GlassBall.Sculpture!, 14.3f, 11.4f, 7, scale: 1.9f);
        set.Apart("net", new(c =>
        {
            var cord = Makings.Cloth(new(206, 170, 116));
            (float Y, float Wide)[] rows = [(-21, 0.6f), (-14, 1.4f), (-7, 3.6f), (0, 7.6f), (7, 10), (13, 9.4f), (17, 5.6f), (18.6f, 0.8f)];
            for (var i = 0; i < 10; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / 10);
                c.Bend(cord, 0.42f, 0.42f, 0, [.. rows.Select(row => new Vector3(sin * row.Wide, row.Y, cos * row.Wide))]);
            }
            foreach (var (y, wide) in rows[1..^1])
                c.Hoop(cord.Lit(0.08f), y, wide, 0.44f);
            c.Bend(cord, 0.5f, 0.5f, 0, new(-0.4f, -20, 0), new(-2.1f, -25, -4), new(0, -27.8f, -5.6f), new(2.1f, -25, -4), new(0.4f, -20, 0));     // round the hook
            c.Ball(cord, new(0, 20, 0), new Vector3(1.5f, 1.8f, 1.5f));
            for (var i = -1; i <= 1; i++)
                c.Rod(cord, 0.4f, 0.2f, 0, new(0, 21, 0), new(i * 1.6f, 26, 0.6f));
        }), 14.3f, 4.4f, 7);
    }
}
