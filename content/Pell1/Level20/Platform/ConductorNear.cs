using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level20;

public sealed partial class Level20Scene
{
    /// <summary>He has a key for her. But first things first: a whistle, a cap, and an elbow that bends.</summary>
    private void AtConductor()
    {
        var (capFar, stiffFar, salutesFar) = (platform.Part(PlatformRoom.Cap).Hidden(), platform.Part(PlatformRoom.Stiff), platform.Part(PlatformRoom.Salutes).Hidden());
        platform.Part(PlatformRoom.Waits);
        var conductor = ZoomShot(28, platform.Area(PlatformRoom.Conductor).Talks().SaysAfterwards("Pell_L20_AtEase"), ConductorNear.Ground).Refuses("Pell_L20_AtTheGate", Ticket);
        var dress = StepsIn(15, conductor);
        Thing[] salute = [conductor.Part(ConductorNear.Salute[0]), .. ConductorNear.Salute.Skip(1).Select(look => conductor.Part(look).Hidden())];
        Thing[] gives = [conductor.Part(ConductorNear.Gives[0]), conductor.Part(ConductorNear.Gives[1]).Hidden()];
        var (whistle, cap, oil) = (conductor.Part(ConductorNear.Whistle).Hidden(), conductor.Framed("above his head").Part(ConductorNear.Cap).Hidden(), conductor.Part(ConductorNear.Oil).Hidden());
        platform.FromAfar(1073, 596, width: 435, whistle);
        var key = conductor.Collectable(SquareKey, ConductorNear.Key).Hidden();

        dress.Drop(Whistle, ConductorNear.Mouth).Says(Line(28)).Sounds(PlatformSounds.Peep).Plays(0.6f, clip => clip.Appear(whistle, 0, 0.2f));
        dress.Drop(Cap, ConductorNear.Cap).Says(Line(29)).Sounds(HouseSounds.Cloth).Plays(0.7f, clip => clip.Show(cap).Shift(cap, 0, 90, 0, 0).Shift(cap, 0, 0, 0, 0.4f)).Shows(capFar);
        dress.Drop(OilCan, ConductorNear.Elbow).Says(Line(30)).Sounds(HouseSounds.WaterDrop).Plays(1, clip => clip.Appear(oil, 0, 0.2f));
        foreach (var step in dress.Steps)
            step.Started.Calls(script.DressConductor);
        dress.Automatic().Sounds(PlatformSounds.WindsUp).Plays(4, clip => clip.Show(whistle).Show(cap).Show(oil).Hide(oil, 1).Frames(salute, 1.1f, 1.7f).At(1.9f, Sound(PlatformSounds.Whistle).Play)
            .Hide(gives[0], 2.9f).Show(gives[1], 2.9f).Show(key, 2.9f)).Hides(stiffFar).Shows(salutesFar).Completed.Says(Line(31));
    }
}

/// <summary>He has stood here since the last train. Somebody has taken his cap.</summary>
internal sealed class ConductorNear() : PlatformNear(820, 560, centimetre: 7.9f, above: 4, far: 320)
{
    private const float Floor = 72;

    private static readonly ConductorNear View = new();
    public static Painting Ground { get; } = View.Background("tin-conductor-near");
    public static Painting[] Salute { get; } = [.. TinConductor.Salutes.Select((_, i) => View.Part($"arm-that-salutes-{i}"))];
    public static Painting[] Gives { get; } = [.. TinConductor.Gives.Select((_, i) => View.Part($"arm-that-gives-{i}"))];
    public static Painting Whistle { get; } = View.Part("whistle-in-his-mouth");
    public static Painting Cap { get; } = View.Part("cap-on-his-head");
    public static Painting Oil { get; } = View.Part("oil-on-his-elbow");
    public static Painting Key { get; } = View.Part("square-key-in-his-hand");

    /// <summary>Where things may be dropped.</summary>
    public static readonly SKRectI Mouth = SKRectI.Create(540, 230, 180, 130), Elbow = SKRectI.Create(830, 420, 200, 200);

    protected override void Build(Set set)
    {
        set.Put(TinConductor.Body, 0, Floor, 0, -4);
        set.Apart("whistle-in-his-mouth", new(c =>
        {
            using (c.At(TinConductor.Mouth.X, TinConductor.Mouth.Y, TinConductor.Mouth.Z, 66, 180, scale: 0.62f))
            using (c.At(-12, 11, 0))
                c.Put(HallFinds.Whistle);
        }), 0, Floor, 0, -4);
        set.Apart("cap-on-his-head", TinConductor.CapOn, 0, Floor, 0, -4);
        for (var i = 0; i < TinConductor.Gives.Length; i++)
            set.Apart($"arm-that-gives-{i}", TinConductor.Gives[i], 0, Floor, 0, -4);
        for (var i = 0; i < TinConductor.Salutes.Length; i++)
            set.Apart($"arm-that-salutes-{i}", TinConductor.Salutes[i], 0, Floor, 0, -4);
        set.Apart("oil-on-his-elbow", new(c =>
        {
            Material oil = new(new(246, 200, 96), Grain.None, 1, 0, 1);
            c.Ball(oil, new(33, -64, 9), new Vector3(3.6f, 2.2f, 1.6f));
            c.Bend(oil, 1.2f, 1.6f, 0.6f, new(34, -63, 9.4f), new(34.4f, -58, 9.4f), new(34.4f, -55, 9));
        }), 0, Floor, 0, -4);
        set.Apart("square-key-in-his-hand", PlatformFinds.SquareKey, -43, Floor - 54, 32, 0, 0, -8, 1.1f);
    }
}
