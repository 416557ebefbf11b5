using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

public sealed partial class Level03Scene
{
    private (ZoomShot Seized, Thing Dry) AtSeizedLock()
    {
        var open = yard.Part(YardRoom.DoorOpen).Hidden();
        toPassage = LeadsOn(yard.Way("side door", passage, 1160, 320, 220, 470), 0).Hidden();
        script.BG2Button.AddRange([open, toPassage]);
        var seized = ZoomShot(3, yard.Area("seized door", 1160, 320, 220, 470).Hidden(), SeizedLock.Ground);
        StepsIn(4, seized).Drop(Syringe, SKRectI.Create(520, 440, 220, 260)).Later().SaysFirst(Line(4)).Refuses(Line(6))
            .Hides(seized).Shows(injection).ThenCloses(0.2f).Started.Calls(script.NumberBagsyringe);
        var dry = seized.Area("empty syringe", 520, 440, 220, 260).Says(Line(4));
        return (seized, dry);
    }
}

/// <summary>The lock of the side door, white with salt, and a tiny swallow on it.</summary>
internal sealed class SeizedLock() : CloseUp(QuayLight.Yard)
{
    private static readonly SeizedLock View = new();
    public static Painting Ground { get; } = View.Background("seized-lock");

    protected override void Arrange(Scenery s) => s.OnBack(p => Paint(p, Whole));

    public static void Paint(Painter p, SKRect whole)
    {
        p.Planks(whole, Material.Painted.Of(new(54, 96, 108)), 250, upright: true, length: 3000);
        p.Form(new SKRect(-20, 86, 1280, 170), Material.Iron, 10);
        for (var x = 60; x < 1260; x += 190)
            p.Rivet(x, 128, 17, Material.Iron);
        var plate = new SKRect(400, 220, 860, 820);
        p.Plate(plate, Material.Brass.Lit(-0.16f), 30, 10);
        p.Rivets(plate, 40, 14, Material.Steel);
        p.Swallow(630, 340, 130, new(82, 52, 34), 3);
        p.Keyhole(630, 570, 74, Material.Brass.Lit(-0.05f));
        Salt(p, plate);
        p.Ball(1010, 520, 66, Material.Brass.Lit(-0.1f));
        p.Ball(1010, 520, 30, Material.Brass.Lit(-0.3f));
    }

    /// <summary>Crusts that grow from keyhole and edges.</summary>
    private static void Salt(Painter p, SKRect r)
    {
        var dice = p.Dice(r);
        for (var i = 0; i < 260; i++)
        {
            var (angle, reach) = (dice.Between(0, MathF.Tau), dice.Between(50, 150));
            var (x, y) = i < 150 ? (630 + MathF.Cos(angle) * reach * 0.72f, 590 + MathF.Sin(angle) * reach)
                : (dice.Between(r.Left, r.Right), i % 2 == 0 ? r.Bottom - dice.Between(0, 44) : r.Top + dice.Between(0, 30));
            p.Ball(x, y, dice.Between(3, 11),
                new Material(new SKColor(232, 236, 240).Lit(dice.Between(-0.16f, 0.1f)), Grain.None));
        }
    }
}
