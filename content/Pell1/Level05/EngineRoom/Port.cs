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
            p.Slats(Whole, Material.Steel.Of(new(122, 134, 148)), 96);
            p.Plate(new SKRect(180, 130, 760, 740), Material.Brass.Lit(-0.06f), 60, 12);
            p.Sign(Sign.Ear, Ear.X, Ear.Y - 30, 420, ShipLight.Copper);
            p.Fill(Paths.Rect(Ear.X - 60, 640, 120, 46), Tone.Shade, 8);
            p.Plate(new SKRect(860, 240, 1120, 640), Material.Iron.Lit(0.2f), 24, 9);
            p.Wheel(990, 440, 96, new(new(176, 54, 46), Grain.None, Gloss: 0.4f), 5);
        });
        s.Apart("port-drive", p => p.Put(ShipThings.PenDrive with { Turn = -90 }, Ear.X, 780, 68, Footing.Lying));
        s.Apart("port-guard", p =>
        {
            p.Plate(new SKRect(848, 228, 1132, 652), new(new(206, 150, 62), Grain.Metal, 1, 0.4f, 0.3f), 20, 10);
            for (var y = 270; y < 590; y += 80)
                p.Line(880, y + 60, 1100, y, new(54, 46, 52), 24);
        });
    }
}
