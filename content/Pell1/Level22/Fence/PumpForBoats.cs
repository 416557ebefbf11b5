using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level22;

public sealed partial class Level22Scene
{
    /// <summary>Whatever is there can be put on at once. The lever moves when all is there.</summary>
    private void AtFuelPump()
    {
        var pump = ZoomShot(6, fence.Area("fuel pump", FenceRoom.Pump), PumpForBoats.Ground);
        var fill = StepsIn(7, pump);
        var (rust, hose, empty, handle) = (pump.Part(PumpForBoats.Rust), pump.Part(PumpForBoats.Hose).Hidden(), pump.Part(PumpForBoats.Empty).Hidden(), pump.Part(PumpForBoats.Handle).Hidden());
        var full = pump.Collectable(FullCanister, PumpForBoats.Full).Hidden();
        var oiled = pump.Group("oiled").Hidden();
        var withHose = oiled.Group("with a hose").Hidden();
        var withCanister = withHose.Group("with a canister").Hidden();
        var lever = withCanister.Part(PumpForBoats.Handle).Hidden();
        fence.FromAfar(1276, 532, width: 454, hose, empty, full);
        fence.FromAfar(1255, 493, width: 454, handle);
        fill.Drop(PumpHandle, PumpForBoats.Axle).Says(Line(3)).Refuses(Line(67), Crank, WinchHandle).Sounds(HouseSounds.MetalClang).Plays(0.5f, clip => clip.Appear(handle, until: 0.3f)).Shows(lever);
        fill.Drop(OilCan, PumpForBoats.Rust).Says(Line(4)).Sounds(HouseSounds.WaterDrop).Plays(0.8f, clip => clip.Vanish(rust, 0.2f, 0.8f)).Shows(oiled);
        fill.Drop(FuelHose, PumpForBoats.Outlet).Says(Line(5)).Sounds(HouseSounds.GearTurns).Plays(0.5f, clip => clip.Appear(hose, until: 0.3f)).Shows(withHose);
        fill.Drop(Canister, PumpForBoats.Empty).Says(Line(6)).Sounds(HouseSounds.MetalClang).Plays(0.5f, clip => clip.Appear(empty, until: 0.3f)).Shows(withCanister);
        fill.Click(lever).Sounds(HouseSounds.GearTurns).Plays(2.4f, clip =>
        {
            clip.Hide(lever);
            for (var stroke = 0; stroke < 3; stroke++)
                clip.Turn(handle, 16, stroke * 0.7f, stroke * 0.7f + 0.35f, Engine.Ease.InOutSine).Turn(handle, 0, stroke * 0.7f + 0.35f, stroke * 0.7f + 0.7f, Engine.Ease.InOutSine)
                    .At(stroke * 0.7f + 0.3f, Sound(HouseSounds.WaterDrop).Play);
            clip.Appear(full, 2, 2.3f).Vanish(empty, 2.1f, 2.3f);
        });
    }
}

/// <summary>A square axle, a joint that squeals, an outlet, and room for a canister.</summary>
internal sealed class PumpForBoats() : FenceView(1430, 640, centimetre: 6.3f, above: 12, far: 320)
{
    private const float Floor = 50;

    private static readonly PumpForBoats View = new();
    public static Painting Ground { get; } = View.Background("pump-near");
    public static Painting Axle { get; } = View.Detail("square-axle");
    public static Painting Rust { get; } = View.Part("rusty-joint");
    public static Painting Outlet { get; } = View.Detail("outlet");
    public static Painting Handle { get; } = View.Part("handle-on-the-pump");
    public static Painting Hose { get; } = View.Part("hose-on-the-pump");
    public static Painting Empty { get; } = View.Part("canister-on-its-step");
    public static Painting Full { get; } = View.Part("full-canister");

    protected override void Build(Set set)
    {
        set.Reach = 22;
        Slabs(set, Floor, 360, 260);
        set.Shape(c =>
        {
            c.Block(FenceClay.Ground.Lit(0.1f), new(0, Floor - 4, 4), new(186, 10, 84), 2.4f);
            c.Block(FenceClay.Orange, new(0, -30, -6), new(76, 150, 44), 8);
            c.Block(FenceClay.Board, new(0, 20, -4), new(78, 44, 45), 7);
            c.Sign(FenceClay.Petrol, "anchor", new(0, 20, 19), 30, 1.4f);
            c.Gauge(Steel, Makings.White, new(-12, -34, 17), 15);
            c.Rod(Glaze(Red), 1, 0.7f, 0, new(-12, -34, 21), new(-21, -27, 21));
            c.Rod(Steel, 3, 3, 0, new(22, 0, 18), new(22, -32, 18));       // what goes up and down
            c.Block(Steel.Lit(-0.1f), new(22, 4, 18), new(13, 15, 8), 2);
            c.Block(Glaze(new(246, 206, 96)), new(-76, Floor - 12, 8), new(52, 7, 40), 2);
            foreach (var side in AnimalParts.Sides)
                c.Block(Glaze(new(246, 206, 96)).Lit(-0.2f), new(-76 + side * 20, Floor - 6, 8), new(5, 8, 34), 1);
        });
        set.Named("square-axle", new(c =>
        {
            using (c.At(0, 0, 0, nod: 90))
                c.Turned(Steel, "M0 0L8.4 0L7.6 -5L0 -5Z", 0.7f);
            c.Block(Steel.Lit(0.34f), new(0, 0, 8), new(6.4f, 6.4f, 9), 0.7f);
        }), 22, -38, 17);
        set.Apart("rusty-joint", new(c =>
        {
            for (var i = 0; i < 11; i++)
            {
                var (sin, cos) = MathF.SinCos(i * 2.4f);
                c.Ball(FenceClay.Rust.Lit(i % 3 * 0.06f - 0.1f), new(sin * 4.4f, cos * 5.4f, 4.6f), new Vector3(3 + i % 2, 3, 1.8f), i == 0 ? 0 : 0.5f);
            }
        }), 22, 3, 18);
        set.Named("outlet", new(c =>
        {
            c.Bend(Brass, 4, 4, 0, new(10, 0, 0), new(-4, 0, 0), new(-9, 3, 0), new(-10, 10, 0));
            c.Hoop(Brass.Lit(0.2f), 10, 4.6f, 1.4f, -10);
            c.Hoop(Brass.Lit(0.2f), 6, 4.6f, 0.9f, -10);
        }), -43, -24, 6);
        set.Apart("canister-on-its-step", FenceFinds.Canister, -78, Floor - 15.6f, 8, -8, scale: 0.96f);
        set.Apart("full-canister", FenceFinds.FullCanister, -78, Floor - 15.6f, 8, -8, scale: 0.96f);
        set.Apart("hose-on-the-pump", new(c =>
        {
            using var there = c.At(-12, 0, 0);
            c.Bend(YardFinds.Hose, 2.6f, 2.6f, 0, new(-41, -13, 6), new(-42, 2, 8), new(-50, 8, 14), new(-62, -2, 16), new(-62, -18, 12), new(-52, -20, 9), new(-52, -10, 8));
            using (c.At(-41, -12, 6))
                c.Turned(Steel.Lit(0.3f), "M0 0L4.6 0L4.6 -4L0 -4Z", 0.4f);
            using (c.At(-52, -8, 8))
                c.Turned(Brass, "M0 0L2 0L3.6 -4L3.6 -7L0 -7Z", 0.4f);
        }), 0, 0, 0);
        set.Apart("handle-on-the-pump", YardFinds.PumpHandle, 17.6f, -35.6f, 24, 0, 0, 62, 0.9f);
    }
}
