using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level06;

public sealed partial class Level06Scene
{
    private void AtGate()
    {
        var guard = station.Part(StationRoom.Lizard);
        var open = station.Part(StationRoom.GateOpen).Hidden();
        toScrapyard = LeadsOn(station.Way("into the scrapyard", scrapyard, 215, 330, 190, 330), 0).Sounds(HouseSounds.Footstep1)
            .Hidden();
        var gate = ZoomShot(0, station.Area("gate", 215, 330, 190, 330), Gate.Ground);
        gate.Area("hubcap on the gate", 885, 348, 256, 257).Says("Pell_L6_GateHubcap");
        var unlock = StepsIn(0, gate, inOrder: true);
        var padlock = SKRectI.Create(470, 400, 330, 350);
        var lizard = gate.Part(Gate.Lizard).Says(Line(0));
        var away = lizard.Object.Box!.Offset + new Vector2(720, 60);
        unlock.Click(lizard).Sounds(HouseSounds.Cloth)
            .Plays(1, clip => clip.Move(lizard, away, 0.1f, 0.9f, Ease.InQuad).Vanish(lizard, 0.7f, 1))
            .Hides(guard);
        unlock.Drop(GateKey, padlock).Says(Line(1)).Sounds(HouseSounds.LockOpens).Hides(gate).Shows(open, toScrapyard)
            .ThenCloses();
    }
}

/// <summary>Corrugated iron, a chain, a padlock. Somebody lies on it.</summary>
internal sealed class Gate() : CloseUp(DesertLight.Noon)
{
    private static readonly Gate View = new();
    public static Painting Ground { get; } = View.Background("gate-close-up");
    public static Painting Lizard { get; } = View.Part("gate-lizard");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            OpenAir.Corrugated(p, Whole, new(92, 152, 164), 54);
            p.Form(Paths.Rect(-10, 130, 1280, 64), Material.Iron.Lit(0.2f), 6);
            p.Form(Paths.Rect(560, -10, 46, 880), Material.Iron.Lit(0.1f), 6, upright: true);
            for (var i = 0; i < 9; i++)
                using (p.At(410 + i * 56, 436 + MathF.Sin(i * 0.8f) * 16, i % 2 * 90))
                    p.MetalRing(0, 0, 37, 21, Material.Steel);
            p.Put(new Prop(Padlocks.Heavy(Material.Brass)), 632, 742, 330, Footing.Hanging);
            DesertThings.Hubcap(p, 1020, 480, 130, new(206, 62, 50));
            p.Cut("padlock", 220, 500, 120, new(60, 110, 124), 3);
        });
        s.Apart("gate-lizard", p => p.Put(new Prop(DesertThings.Lizard) { Turn = -6 }, 640, 560, 150, Footing.Hanging));
    }
}
