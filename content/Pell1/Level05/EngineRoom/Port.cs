using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level05;

public sealed partial class Level05Scene
{
    private ZoomShot AtPort(Place front)
    {
        // It waits for an answer.
        var port = ZoomShot(36, front.Area("port in the shutter", 866, 404, 232, 232).Hidden(), Port.Ground).Stays().Refuses("Pell_L5_AxeOnShutter", FireAxe);
        var ask = StepsIn(28, port);
        var ear = SKRectI.Create(180, 130, 580, 610);
        var write = ask.Drop(PenDrive, ear).Says(Line(29)).Refuses(Line(59)).Refuses("Pell_L5_AxeOnShutter", FireAxe).Sounds(ShipSounds.PortWhispers);
        var reply = ask.Drop(Answer, ear).Later().Says(Line(33)).Refuses(Line(59)).Refuses("Pell_L5_AxeOnShutter", FireAxe).Sounds(ShipSounds.PortWhispers);
        var question = port.Collectable(PenDrive, Port.Drive).Hidden();
        write.Plays(1.5f, clip => clip.Appear(question, until: 0.3f)).Started.Calls(script.Pendrivdargcenterdoor);
        write.Completed.Says(Line(31));
        var handle = port.Area("handle", 860, 240, 260, 400).Hidden();
        var guard = port.Part(Port.Guard);
        reply.Plays(1.2f, clip => clip.Vanish(guard, 0.6f)).Shows(handle).Started.Calls(script.updatependrivedrag);
        var turn = ask.Click(handle).Sounds(HouseSounds.GearTurns).Hides(handle).ThenCloses();
        turn.Started.Calls(script.dynamicSolvingONComplete);
        turn.Completed.Says(Line(34));
        return port;
    }
}

/// <summary>A steel shutter over the signs. In it is a port with a rim like an ear.</summary>
internal sealed class Port() : CloseUp(ShipLight.EngineRoom)
{
    private static readonly SKPoint Ear = new(470, 430);

    private static readonly Port View = new();
    public static Painting Ground { get; } = View.Background("port");
    public static Painting Drive { get; } = View.Part("port-drive");
    public static Painting Guard { get; } = View.Part("port-guard");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Planks(Whole, ShipLight.Petrol.Lit(0.24f), 118, upright: true);
            p.Sculpt((c, plan) =>
            {
                var (plate, box) = (new SKRect(180, 130, 760, 740), new SKRect(860, 240, 1120, 640));
                plan.Slab(c, Makings.Glaze(new(204, 178, 140)), plate, -1, 2, 1.6f);
                plan.Screws(c, plate, 44, 13, 2.1f);
                plan.Slab(c, Material.Brass, Paths.Rect(Ear.X - 76, 626, 152, 74), 1, 3, 0.8f);
                plan.Slab(c, Makings.Dark, Paths.Rect(Ear.X - 60, 641, 120, 44), 2, 3.2f, 0.2f);
                plan.Slab(c, Makings.Glaze(new(112, 130, 150)), box, -1, 2, 1.4f);
                plan.Screws(c, box, 26, 9, 2.1f);
            });
            p.Sign(Sign.Ear, Ear.X, Ear.Y - 50, 400, Makings.Glaze(new(226, 122, 92)));
            p.Wheel(990, 440, 96, new(new(196, 62, 52), Grain.None, Gloss: 0.4f), 5);
        });
        s.Apart("port-drive", p => p.Put(ShipThings.PenDrive with { Turn = -90 }, Ear.X, 780, 68, Footing.Lying));
        s.Apart("port-guard", p =>
        {
            var guard = new SKRect(848, 228, 1132, 652);
            p.Sculpt((c, plan) =>
            {
                plan.Slab(c, Makings.Glaze(new(244, 188, 70)), guard, 2, 5, 1.4f);
                plan.Screws(c, guard, 24, 10, 5);
                for (var y = 300; y < 620; y += 80)
                    plan.Bend(c, Makings.Dark, 12, (888, y + 40, 4.6f), (1092, y - 16, 4.6f));
            });
        });
    }
}
